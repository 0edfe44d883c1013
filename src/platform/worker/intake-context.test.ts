import { expect, test } from 'vitest'
import { isFrozen } from '../../ledger/records/frozen-records'
import type { LedgerOrder } from '../../ledger/records/order-records'
import type { WorkspaceState } from '../../ledger/records/workspace-records'
import { createState } from '../../ledger/workspace/workspace-state'
import { createContext, isCaptureOf, isCurrentCapture } from './intake-context'

const readBy = (...contexts: unknown[]): WorkspaceState => {
  const orders = contexts.map((attributeContextId) => ({ id: attributeContextId, attributeContextId }) as LedgerOrder)
  return { ...createState(), ledger: { ...createState().ledger, orders } }
}

test('the version moves with the business, not with the draft', () => {
  const context = createContext(createState())
  const versionOf = (next: Partial<WorkspaceState>) => {
    context.adopt({ ...context.state, ...next })
    return context.capture().version
  }
  expect(context.capture().version).toBe(1)
  expect(versionOf({ draft: '特码01各10', pending: [], draftCheckpointId: 'c' })).toBe(1)
  expect(versionOf({ ledger: { ...context.state.ledger } })).toBe(2)
  expect(versionOf({ replacementPresetPackVersion: 3 })).toBe(3)

  const { replacementPresetPackVersion, ...without } = context.state
  context.adopt(without)
  expect(context.capture().version).toBe(4)
})

test('a patch changes the draft and nothing else', () => {
  const context = createContext({ ...createState(), draftShareHandoffId: 'h' })
  const { ledger } = context.state
  const patch = { draft: '平特马10', draftShareHandoffId: null, ledger: null }
  expect(context.patchDraft(patch)).toBe(context.state)
  expect(context.state).toMatchObject({ draft: '平特马10', draftShareHandoffId: null })
  expect([context.state.ledger === ledger, context.capture().version]).toEqual([true, 1])
})

test('orders that come back from the storage as they were stay the same records', () => {
  const context = createContext(readBy('a', 'b'))
  const [first] = context.state.ledger.orders
  const stored = readBy('a', 'c')
  context.adopt({ ...stored, ledger: { ...stored.ledger, orders: stored.ledger.orders.toReversed() } })
  expect(context.state.ledger.orders.map((order) => order === first)).toEqual([false, true])
  expect(context.state).toEqual({ ...stored, ledger: { ...stored.ledger, orders: stored.ledger.orders.toReversed() } })
})

test('what was adopted can never change', () => {
  const context = createContext(readBy('a'))
  expect(isFrozen(context.state)).toBe(true)
  expect(() => context.adopt([] as unknown as WorkspaceState)).toThrow(new TypeError('Invalid context'))
  expect(context.state.ledger.orders).toHaveLength(1)
})

test.each([
  ['each table once, in order', readBy('马2026', 'B', '', 'a', 'B', undefined), ['B', 'a', '马2026']],
  ['a damaged ledger can still be shown', { ...readBy(), ledger: { orders: [null, 7] } }, []],
  ['and none at all', { ledger: null }, []],
])('%s', (_, workspace, annual) => {
  expect(createContext(workspace as unknown as WorkspaceState).capture().annual).toEqual(annual)
})

test('a capture speaks for the workspace that it shows, until another one is adopted', () => {
  const context = createContext(createState())
  const capture = context.capture()
  expect(isCaptureOf(capture, context.state)).toBe(true)
  expect(isCaptureOf({ ...capture }, context.state)).toBe(false)
  expect(isCurrentCapture(capture)).toBe(true)

  context.patchDraft({ draft: '马' })
  expect(isCaptureOf(capture, context.state)).toBe(false)
  expect(isCurrentCapture(capture)).toBe(false)
})
