// Not built yet.

import type { ParentSettlement, PayoutRow } from '../records/settlement-records'

/** A sheet as lines for the chat. */
export function settlementDetail(
  declarantName: string,
  parents: readonly ParentSettlement[],
  total: number,
  water: number,
  payoutRows: readonly PayoutRow[],
  house: number,
): readonly string[] {
  return []
}
