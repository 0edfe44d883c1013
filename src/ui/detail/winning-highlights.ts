// Not built yet.
import type { LedgerOrder } from '../../ledger/records/order-records'
import type { SettlementOutcome } from '../../ledger/records/settlement-records'
import type { OrderRow } from '../shell/page-state'

export interface TextPart {
  readonly text: string
  readonly won: boolean
}

/** What won, marked in the text of one order. */
export function selectionHighlightRanges(
  text: string,
  order: LedgerOrder,
  outcome: SettlementOutcome | undefined,
): readonly (readonly [start: number, end: number])[] {
  return []
}

export function highlightedTextParts(
  text: string,
  ranges: readonly (readonly [start: number, end: number])[],
): readonly TextPart[] {
  return [{ text, won: false }]
}

/** What won, marked in the text of the whole message. */
export function originalWinningParts(
  text: string,
  entries: readonly OrderRow[],
  outcomes: ReadonlyMap<string, SettlementOutcome>,
): readonly TextPart[] {
  return [{ text, won: false }]
}
