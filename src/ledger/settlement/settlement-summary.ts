// Not built yet.

import type { IntegrityReport } from '../records/integrity-records'
import type { LedgerOrder } from '../records/order-records'
import type {
  ParentSettlement,
  PayoutRow,
  SettlementDetail,
  SettlementOutcome,
  SettlementSummary,
} from '../records/settlement-records'
import type { WorkspaceState } from '../records/workspace-records'
import type { AllocationLine, SettlementAllocation } from './money-allocation'

/** A sheet for each declarant of the orders, or what holds them up. */
export function settlementSummary(
  normalized: WorkspaceState,
  orders: readonly LedgerOrder[],
  health: IntegrityReport,
  resolvedById: ReadonlyMap<string, SettlementOutcome>,
  allocations: ReadonlyMap<string, SettlementAllocation>,
): SettlementSummary {
  return { ok: true, gates: [], declarants: [] }
}

export function parentSettlements(details: readonly SettlementDetail[]): readonly ParentSettlement[] {
  return []
}

export function payoutSettlementRows(lines: readonly AllocationLine[]): readonly PayoutRow[] {
  return []
}
