// Not built yet.

import type { OrderHealth } from '../records/integrity-records'
import type { LedgerOrder } from '../records/order-records'
import type { SettlementOutcome } from '../records/settlement-records'
import type { DrawRecord, WorkspaceState } from '../records/workspace-records'

/** An order in money, not yet rounded, or what keeps it from being settled. */
export function settleOrderDetail(
  normalized: WorkspaceState,
  order: LedgerOrder,
  draw: DrawRecord | null,
  orderHealth: OrderHealth,
): SettlementOutcome {
  return { orderId: order.id, ok: false, gates: [] }
}
