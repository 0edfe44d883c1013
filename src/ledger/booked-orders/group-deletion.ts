// Not built yet.

import { type Outcome, type Plan, refuse } from '../records/outcome'
import type { WorkspaceState } from '../records/workspace-records'
import type { DestructivePlan } from '../workspace/two-step-plans'

export function previewOrderGroupDeletion(
  workspace: WorkspaceState,
  orderId: string,
): Plan<DestructivePlan<'delete-order-group'>> {
  return { ok: false, reason: '尚未实现' }
}

export function removeOrderGroup(
  workspace: WorkspaceState,
  token: string,
): Outcome<{ removedOrderCount: number; removedOrderIds: readonly string[] }> {
  return refuse(workspace, '尚未实现')
}
