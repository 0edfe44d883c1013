/*
 * Pins down the exact text that exportDeclarants writes, from a ledger with two orders of two
 * people and a source for each. The chosen person's settled order must be in it as stored, and the
 * other person's order and source must not.
 */
import { expect, test } from 'vitest'
import { bookedOrderForTests } from '../engine-access/engine-for-tests'
import type { WorkspaceState } from '../records/workspace-records'
import { createState } from '../workspace/workspace-state'
import { exportDeclarants } from './order-export'

test('a file holds the orders of the chosen people, whatever became of them, and only their sources', () => {
  const order = bookedOrderForTests({ submissionSourceId: 'a', status: 'settled' })
  const other = bookedOrderForTests({ id: 'other', declarantId: 'declarant-乙', submissionSourceId: 'b' })
  const [source, otherSource] = ['a', 'b'].map((id) => ({ id, originalText: id }))
  const { ledger, ...rest } = createState()
  const books = { ...ledger, orders: [other, order], submissionSources: [otherSource, source] }
  const state = { ...rest, ledger: books } as unknown as WorkspaceState

  const head = { version: 'android-formal-orders.v2', contractVersion: 'android-ledger-facts.v1' }
  const file = { ...head, orders: [order], submissionSources: [source] }
  expect(exportDeclarants(state, ['declarant-甲'])).toBe(JSON.stringify(file, null, 2))
  // Without ids the set of people is empty, which chooses nobody rather than everybody.
  expect(JSON.parse(exportDeclarants(state))).toEqual({ ...head, orders: [], submissionSources: [] })
})
