/*
 * Checks the two steps of clearing the ledger, a preview that counts and hands out a token and a
 * confirmation that spends it. One well-filled workspace serves as the starting point, and the
 * tests alter copies of it to see which changes between the two steps make the token stale. They
 * also pin what survives: declarants, limits, the draft text and its checkpoint.
 */
import { expect, test } from 'vitest'
import { bookedOrderForTests } from '../engine-access/engine-for-tests'
import type { WorkspaceState } from '../records/workspace-records'
import { createState } from '../workspace/workspace-state'
import { confirmClearLedger, previewClearLedger } from './clear-ledger'

/** An evening in the middle of things: all that clearing takes, and all that it must leave. */
const evening = {
  ...createState(),
  draft: '乙：特码02各10',
  draftContext: { createdAt: '2026-10-17T12:00:00.000Z', attributeContextId: 'c' },
  pending: [{ id: 'question' }],
  ledger: {
    contractVersion: 'android-ledger-facts.v1',
    orders: [bookedOrderForTests(), bookedOrderForTests({ id: 'old', status: 'settled' })],
    submissionSources: [{ id: 'source' }],
  },
  declarants: [{ id: 'declarant-甲', name: '甲', nicknames: ['甲'] }],
  riskAdjustments: [{ id: 'hedge' }],
  riskLimits: { 新澳门六合彩: 100 },
  settlementHistory: [{ id: 'settlement' }],
  draftContinuation: { sourceId: 'source' },
  draftCheckpointId: 'checkpoint',
} as unknown as WorkspaceState

/**
 * Gives the reason in place of a token when the preview refuses, so that the last test can check
 * its wording.
 */
const tokenOf = (workspace: WorkspaceState) => {
  const preview = previewClearLedger(workspace)
  return preview.ok ? preview.token : preview.reason
}

test('everything that was booked goes, the rest and the text in the editor stay', () => {
  const preview = previewClearLedger(evening)
  expect(preview).toMatchObject({
    orderCount: 2,
    sourceCount: 1,
    riskAdjustmentCount: 1,
    settlementCount: 1,
    hasRecords: true,
  })

  const token = preview.ok ? preview.token : ''
  // The spread of the evening makes this strict: a field not listed below it must come back
  // unchanged.
  expect(confirmClearLedger(evening, token)).toEqual({
    ok: true,
    state: {
      ...evening,
      draftContext: null,
      pending: [],
      ledger: { contractVersion: 'android-ledger-facts.v1', orders: [], submissionSources: [] },
      riskAdjustments: [],
      settlementHistory: [],
      draftContinuation: null,
    },
    removedOrderCount: 2,
    removedSourceCount: 1,
    removedRiskAdjustmentCount: 1,
    removedSettlementCount: 1,
  })
  // The workspace is the same as before, so the refusal shows that the token was used up.
  expect(confirmClearLedger(evening, token)).toMatchObject({ ok: false, code: 'clear-ledger-stale' })
})

// The first three changes touch what the snapshot holds. Typing does not, so the token remains
// good. A damaged workspace gets the same answer as a changed one.
test.each<[string, Partial<WorkspaceState>, boolean]>([
  [
    'an order was booked',
    { ledger: { ...evening.ledger, orders: [...evening.ledger.orders, bookedOrderForTests()] } },
    false,
  ],
  ['a hedge was taken back', { riskAdjustments: [] }, false],
  [
    'a settlement was confirmed',
    { settlementHistory: [...evening.settlementHistory, ...evening.settlementHistory] },
    false,
  ],
  ['the workspace is damaged', { draws: null } as unknown as WorkspaceState, false],
  ['somebody typed on', { draft: '' }, true],
])('meanwhile %s', (_what, change, isStillGood) => {
  const workspace = { ...evening, ...change }
  // The token comes from the untouched evening, the confirmation sees the changed copy.
  const answer = confirmClearLedger(workspace, tokenOf(evening))
  expect(answer.ok).toBe(isStillGood)
  if (!answer.ok) {
    // The refusal returns the workspace as it is now, not as it was at the preview.
    const refusal = {
      ok: false,
      reason: '账单已变化，请重新确认清空范围',
      code: 'clear-ledger-stale',
      state: workspace,
    }
    expect(answer).toEqual(refusal)
  }
})

test('an empty ledger has nothing to clear, a damaged one is not touched', () => {
  // An empty ledger is no refusal; the flag tells that there is nothing to remove.
  expect(previewClearLedger(createState())).toMatchObject({ ok: true, hasRecords: false })
  expect(tokenOf({ ...evening, draws: null } as unknown as WorkspaceState)).toMatch(/^开奖结果列表格式损坏/)
})
