// Not built yet.
import type { TemplateResult } from 'lit-html'
import type { RecognisedOrder } from '../../ledger/records/order-records'
import type { DraftPendingItem } from '../../ledger/records/workspace-records'
import type { TextRange } from './entry-state'

/** A part of the result; those of one sender are merged into a message. */
export interface RecognisedPiece extends TextRange {
  /** Where it is shown, when that is not its start. */
  readonly position?: number
  readonly nickname: string
  /** Absent for a question. */
  readonly groupKey?: number
  readonly orderIds: readonly string[]
  readonly recognised: boolean
  readonly views: readonly TemplateResult[]
}

export function mergeComparisonPieces(pieces: readonly RecognisedPiece[], text: string): readonly RecognisedPiece[] {
  return pieces
}

export function entryGroupAmount(
  message: RecognisedPiece,
  orders: readonly RecognisedOrder[],
  pending: readonly DraftPendingItem[],
): { readonly cents: number; readonly unresolved: boolean; readonly valid: boolean } {
  return { cents: 0, unresolved: false, valid: false }
}

export function entryAmount(cents: number): string {
  return ''
}
