// Not built yet.

import type { OrderScope } from '../records/integrity-records'
import type { LedgerOrder } from '../records/order-records'
import type { WorkspaceState } from '../records/workspace-records'

/** The ids that a scope allows; nothing when it does not narrow. */
export function optionalIdSet(
  scope: OrderScope | undefined,
  key: 'orderIds' | 'declarantIds',
): ReadonlySet<string> | undefined {
  return undefined
}

/** The active orders that a scope means, in ledger order. */
export function scopedActiveOrders(normalized: WorkspaceState, scope?: OrderScope): readonly LedgerOrder[] {
  return []
}

export function activeOrders(state: WorkspaceState, region?: string): readonly LedgerOrder[] {
  return []
}

/** The order of that id, if there is exactly one and it is active. */
export function uniqueActiveOrder(state: WorkspaceState, orderId: unknown): LedgerOrder | undefined {
  return undefined
}
