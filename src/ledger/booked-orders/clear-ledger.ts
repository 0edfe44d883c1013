/*
 * Empties the ledger in two steps. The preview counts the records and stores the counts with a
 * snapshot under a token; the confirmation takes the plan back by that token and clears only if
 * the same records still give the same snapshot. Neither step alters the workspace it is given:
 * the cleared one is a new object.
 */
import { type Outcome, type Refusal, refuse } from '../records/outcome'
import type { Ledger, WorkspaceState } from '../records/workspace-records'
import { consumeDestructivePlan, createDestructivePlan, type DestructivePlan } from '../workspace/two-step-plans'
import { operation } from '../workspace/workspace-state'

/** 清空账单: everything that was ever booked, whatever the screen shows of it. */
export const previewClearLedger = operation((state): DestructivePlan<'clear-ledger'> & { readonly ok: true } => {
  const { ledger, riskAdjustments, settlementHistory } = state
  // A ledger that lacks one of its lists counts as having none of that kind.
  const { orders = [], submissionSources = [] }: Partial<Ledger> = ledger
  const counts = {
    orderCount: orders.length,
    sourceCount: submissionSources.length,
    riskAdjustmentCount: riskAdjustments.length,
    settlementCount: settlementHistory.length,
  }
  return createDestructivePlan('clear-ledger', {
    ...counts,
    hasRecords: Object.values(counts).some((count) => count > 0),
    snapshot: clearLedgerSnapshot(state),
  })
})

/**
 * Covers the records that will go and leaves out the draft, so typing between the two steps does
 * no harm.
 */
const clearLedgerSnapshot = ({ ledger, riskAdjustments, settlementHistory }: WorkspaceState): string =>
  JSON.stringify({ ledger, riskAdjustments, settlementHistory })

/**
 * People, odds and draws stay. So does the text in the editor, but not what ties it to orders that are gone: it is read
 * anew.
 */
export const confirmClearLedger = operation((workspace, token: string): ClearedLedger => {
  // The plan is taken before the comparison, so a stale token is spent as well and a new preview
  // is needed.
  const plan = consumeDestructivePlan(token, 'clear-ledger')
  if (!plan || clearLedgerSnapshot(workspace) !== plan.snapshot) return stale(workspace)

  const state = {
    ...workspace,
    draftContext: null,
    pending: [],
    ledger: { ...workspace.ledger, orders: [], submissionSources: [] },
    riskAdjustments: [],
    settlementHistory: [],
    draftContinuation: null,
  }
  // The plan's counts still hold, since the snapshots were equal.
  return {
    ok: true,
    state,
    removedOrderCount: plan.orderCount,
    removedSourceCount: plan.sourceCount,
    removedRiskAdjustmentCount: plan.riskAdjustmentCount,
    removedSettlementCount: plan.settlementCount,
  }
}, stale)

/**
 * Also handed to the operation as its own refusal, which gives a damaged workspace the same
 * answer.
 */
function stale(workspace: WorkspaceState): Refusal {
  return refuse(workspace, '账单已变化，请重新确认清空范围', { code: 'clear-ledger-stale' })
}

type ClearedLedger = Outcome<{
  removedOrderCount: number
  removedSourceCount: number
  removedRiskAdjustmentCount: number
  removedSettlementCount: number
}>
