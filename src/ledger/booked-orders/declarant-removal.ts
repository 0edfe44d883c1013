// Not built yet.

import type { OrderScope } from '../records/integrity-records'
import { type Outcome, type Plan, refuse } from '../records/outcome'
import type { WorkspaceState } from '../records/workspace-records'
import type { DestructivePlan } from '../workspace/two-step-plans'

/** Without a scope the people go with all their orders, with one only the orders that it means. */
export function previewDeleteDeclarantsOrders(
  workspace: WorkspaceState,
  declarantIds: readonly string[],
  scope?: OrderScope,
): Plan<DestructivePlan<'delete-declarants'>> {
  return { ok: false, reason: '尚未实现' }
}

export function confirmDeleteDeclarantsOrders(
  workspace: WorkspaceState,
  token: string,
): Outcome<{
  deletionMode: 'declarants' | 'scoped-orders'
  removedDeclarantIds: readonly string[]
  removedDeclarantCount: number
  removedOrderCount: number
}> {
  return refuse(workspace, '尚未实现')
}
