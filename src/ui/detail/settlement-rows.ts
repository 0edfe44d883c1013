// Not built yet.
import type { Gate, SettlementDeclarantRow } from '../../ledger/records/settlement-records'
import type { SettlementRow } from './detail-state'

/** A sheet for each person, or for each of its odds. */
export function settlementPricingRows(
  rows: readonly SettlementDeclarantRow[],
  profileNames: ReadonlyMap<string, string>,
): readonly SettlementRow[] {
  return rows
}

/** Why somebody cannot be settled, in words. */
export function settlementGateText(gate: Gate): string {
  return gate.reason
}
