import { workspaceShapeIssue } from '../integrity/workspace-shape'
import { type Outcome, type Plan, refuse } from '../records/outcome'
import type { Ledger, WorkspaceState } from '../records/workspace-records'
import { consumeDestructivePlan, createDestructivePlan, type DestructivePlan } from '../workspace/two-step-plans'

/** 清空账单: everything that was ever booked, whatever the screen shows of it. */
export function previewClearLedger(workspace: WorkspaceState): Plan<DestructivePlan<'clear-ledger'>> {
  const shapeIssue = workspaceShapeIssue(workspace)
  if (shapeIssue !== null) return { ok: false, reason: shapeIssue }

  const { ledger, riskAdjustments = [], settlementHistory = [] }: Partial<WorkspaceState> = workspace
  const { orders = [], submissionSources = [] }: Partial<Ledger> = ledger ?? {}
  const counts = {
    orderCount: orders.length,
    sourceCount: submissionSources.length,
    riskAdjustmentCount: riskAdjustments.length,
    settlementCount: settlementHistory.length,
  }
  return createDestructivePlan('clear-ledger', {
    ...counts,
    hasRecords: Object.values(counts).some((count) => count > 0),
    snapshot: clearLedgerSnapshot(workspace),
  })
}

const clearLedgerSnapshot = ({ ledger, riskAdjustments, settlementHistory }: WorkspaceState): string =>
  JSON.stringify({ ledger, riskAdjustments, settlementHistory })

/**
 * People, odds and draws stay. So does the text in the editor, but not what ties it to orders that are gone: it is read
 * anew.
 */
export function confirmClearLedger(
  workspace: WorkspaceState,
  token: string,
): Outcome<{
  removedOrderCount: number
  removedSourceCount: number
  removedRiskAdjustmentCount: number
  removedSettlementCount: number
}> {
  const plan = consumeDestructivePlan(token, 'clear-ledger')
  if (!plan || workspaceShapeIssue(workspace) !== null || clearLedgerSnapshot(workspace) !== plan.snapshot) {
    return refuse(workspace, '账单已变化，请重新确认清空范围', { code: 'clear-ledger-stale' })
  }

  const state: WorkspaceState = {
    ...workspace,
    draftContext: null,
    pending: [],
    ledger: { ...workspace.ledger, orders: [], submissionSources: [] },
    riskAdjustments: [],
    settlementHistory: [],
    draftContinuation: null,
  }
  return {
    ok: true,
    state,
    removedOrderCount: plan.orderCount,
    removedSourceCount: plan.sourceCount,
    removedRiskAdjustmentCount: plan.riskAdjustmentCount,
    removedSettlementCount: plan.settlementCount,
  }
}
