import type { DraftContext } from './order-records'

/** A stretch of the submitted message, from which leftovers were cut. */
export interface DocumentRange {
  readonly start: number
  readonly end: number
  /** Never written. It keeps this range and `RetainedRange` apart for the compiler. */
  readonly [leftoversCountedFrom]?: 'document'
}

/** A stretch of the leftovers, as they stand in the editor. */
export interface RetainedRange {
  readonly start: number
  readonly end: number
  readonly [leftoversCountedFrom]?: 'retained-text'
}

declare const leftoversCountedFrom: unique symbol

/** Have the two any text in common? An emptied part has none with anything. */
export const overlaps = (one: DocumentRange, other: DocumentRange): boolean =>
  Math.max(one.start, other.start) < Math.min(one.end, other.end)

/** A part of the message that is still open. `start` and `end` count in the document, all else in the retained text. */
export interface Slot {
  readonly start: number
  readonly end: number
  readonly nickname: string
  /** What the cut took away and the part needs: 香港 above the line that it stood on. */
  readonly contextText: string
  readonly displayStart?: number
  readonly editorStart: number
  readonly editorEnd: number
  /** How the part read when it was kept. Once the user deletes it, it stands in the document again: orders may go by it. */
  readonly leftText?: string
  /** Deleted from the editor, name and all. */
  readonly isGone?: boolean
}

/** A booked message of the same text. */
export interface ContinuationGroup {
  readonly id: string
  readonly submissionGroupId: string
  readonly start?: number
  readonly end?: number
}

/** Where a booked order stands in the document. */
interface ContinuationAnchor {
  readonly id: string
  readonly start: number
  readonly end: number
}

/** Who a sender was when the leftovers were kept. */
export interface ContinuationBinding {
  readonly nickname: string
  readonly declarantId: string | null
  readonly pricingProfileId: string
}

/** Ties the leftovers in the editor to the message that they came from. */
export interface DraftContinuation {
  readonly version: 'android-draft-continuation.v1'
  readonly id: string
  readonly sourceId: string
  readonly document: string
  readonly retained: string
  readonly slots: readonly Slot[]
  readonly groups: readonly ContinuationGroup[]
  readonly originalContext: DraftContext | null
  /** The booked orders as JSON text: if they read otherwise now, the tie is broken. */
  readonly snapshot: string
  readonly anchors: readonly ContinuationAnchor[]
  readonly bindings: readonly ContinuationBinding[]
}
