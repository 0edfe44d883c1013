// Not built yet.

import type { FormalOrder, PendingReviewIssue, ReviewTextSegment } from '../../engine/orders/wire-records'
import type { RangeMap } from '../engine-access/presentation-patterns'
import type { RecognisedOrder } from '../records/order-records'
import type { DraftPendingItem } from '../records/workspace-records'

export type { RecognitionView } from '../records/workspace-records'

/** What it takes to carry an item of the engine back into the user's text. */
export interface RecognisedText {
  readonly source: string
  readonly mapRange: RangeMap
  readonly originalCreatedAt?: string
}

export function remapOrder(order: FormalOrder, text: RecognisedText): RecognisedOrder {
  return order
}

export function remapPending(item: DraftPendingItem, text: RecognisedText): DraftPendingItem {
  return item
}

/** The stretch of a text, cut wherever one of its questions begins or ends. */
export function issueSegments(
  text: string,
  range: { readonly start: number; readonly end: number },
  issues: readonly PendingReviewIssue[],
): readonly ReviewTextSegment[] {
  return []
}
