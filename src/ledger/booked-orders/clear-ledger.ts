// Not built yet.

import { type Outcome, type Plan, refuse } from '../records/outcome'
import type { WorkspaceState } from '../records/workspace-records'
import type { DestructivePlan } from '../workspace/two-step-plans'

export function previewClearLedger(workspace: WorkspaceState): Plan<DestructivePlan<'clear-ledger'>> {
  return { ok: false, reason: '尚未实现' }
}

export function confirmClearLedger(
  workspace: WorkspaceState,
  token: string,
): Outcome<{
  removedOrderCount: number
  removedSourceCount: number
  removedRiskAdjustmentCount: number
  removedSettlementCount: number
}> {
  return refuse(workspace, '尚未实现')
}
