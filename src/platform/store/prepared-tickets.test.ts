import { expect, test } from 'vitest'
import { createState } from '../../ledger/workspace/workspace-state'
import { consumePrepared, issueTicket } from './prepared-tickets'

const expected = createState()
const next = createState()
const refused = 'Invalid prepared transaction'

test('a ticket is good for one write, of the very workspace that it was prepared for', () => {
  const ticket = issueTicket({ expected, next })
  expect(Object.isFrozen(ticket)).toBe(true)
  expect(() => consumePrepared(ticket, { ...expected })).toThrow(refused)
  expect(() => consumePrepared({}, expected)).toThrow(refused)

  expect(consumePrepared(ticket, expected)).toBe(next)
  expect(() => consumePrepared(ticket, expected)).toThrow(refused)
})

test('a write that was overtaken is refused', () => {
  let isCurrent = false
  const ticket = issueTicket({ expected, next, isCurrent: () => isCurrent })
  expect(() => consumePrepared(ticket, expected)).toThrow(refused)
  isCurrent = true
  expect(consumePrepared(ticket, expected)).toBe(next)
})
