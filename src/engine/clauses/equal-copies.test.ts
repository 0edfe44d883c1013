import { expect, test } from 'vitest'
import { written } from '../evidence/tokens-for-tests'
import { changedToken, freshCopies } from './equal-copies'

const [token] = written('号码〈01〉')
if (!token) throw new Error('The note has one token')

test('one outcome is one object, by whichever road it is reached', () => {
  const moved = changedToken(token, { start: 3, end: 5 })
  const movedTwice = changedToken(changedToken(token, { start: 8, end: 10 }), { start: 3, end: 5 })
  expect(movedTwice).toBe(moved)
  expect(moved).toEqual({ ...token, start: 3, end: 5 })
  expect(changedToken(moved, { start: token.start, end: token.end })).toBe(token)

  const coverage = { classification: 'consumed', reason: 'recognized-business-evidence' } as const
  const readAnew = changedToken(moved, { coverage: { ...coverage } })
  expect(changedToken(changedToken(token, { coverage: { ...coverage } }), { start: 3, end: 5 })).toBe(readAnew)
  expect(readAnew).not.toBe(moved)
})

test('tokens that only look alike stay apart', () => {
  const [stranger] = freshCopies([token])
  expect(stranger && changedToken(stranger, { start: 3 })).not.toBe(changedToken(token, { start: 3 }))
})
