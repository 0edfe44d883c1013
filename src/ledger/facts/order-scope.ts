import type { OrderScope } from '../records/integrity-records'
import type { LedgerOrder } from '../records/order-records'
import type { WorkspaceState } from '../records/workspace-records'

/** The ids that a scope allows; nothing when it does not narrow. */
export function optionalIdSet(
  scope: OrderScope | undefined,
  key: 'orderIds' | 'declarantIds',
): ReadonlySet<string> | undefined {
  if (!scope || !Object.hasOwn(scope, key)) return undefined
  const ids: unknown = scope[key]
  return new Set(Array.isArray(ids) ? ids.filter((id) => typeof id === 'string') : [])
}

/** Tells whether a scope means an order. */
export function scopeFilter(scope?: OrderScope): (order: LedgerOrder) => boolean {
  const orderIds = optionalIdSet(scope, 'orderIds')
  const declarantIds = optionalIdSet(scope, 'declarantIds')
  // A damaged ledger may hold nothing where an order should be; only a scope that does not narrow means that too.
  return (order) =>
    (orderIds?.has(order?.id) ?? true) &&
    (declarantIds?.has(order?.declarantId) ?? true) &&
    (!scope?.region || order?.region === scope.region)
}

/** The active orders that a scope means, in ledger order. */
export function scopedActiveOrders(normalized: WorkspaceState, scope?: OrderScope): readonly LedgerOrder[] {
  return activeOrders(normalized).filter(scopeFilter(scope))
}

export function activeOrders(state: WorkspaceState, region?: string): readonly LedgerOrder[] {
  // A damaged ledger may hold nothing where an order should be.
  return state.ledger.orders.filter((order) => order?.status === 'active' && (!region || order.region === region))
}

/** The order of that id, if there is exactly one and it is active. */
export function uniqueActiveOrder(state: WorkspaceState, orderId: unknown): LedgerOrder | undefined {
  const [order, ...twins] = state.ledger.orders.filter((candidate) => candidate?.id === orderId)
  return order?.status === 'active' && !twins.length ? order : undefined
}
