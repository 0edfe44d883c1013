// Not built yet.

import type { Region } from '../records/draw-regions'
import type { LedgerOrder } from '../records/order-records'
import type { DrawRecord, ImpactScope, WorkspaceState } from '../records/workspace-records'

/** What the house keeps of these orders; nothing without a draw or without odds. */
export function riskHouseProfit(state: WorkspaceState, region: Region, orders: readonly LedgerOrder[]): number | null {
  return null
}

/** Would a bet on this alone win, by the zodiac table of the order that it stands for? */
export function riskSelectionWon(
  draw: DrawRecord | null,
  play: string,
  selection: string,
  scope: ImpactScope,
  attributeContextId: string,
): boolean {
  return false
}
