import type { FormalOrder } from '../../engine/orders/wire-records'

/** When a text was first read, and by which zodiac table; whatever is done with its orders later keeps to both. */
export interface DraftContext {
  readonly createdAt: string
  readonly attributeContextId: string
}

/** An order as recognition hands it to the ledger; its places count in the text that the user gave. */
export interface RecognisedOrder extends FormalOrder {
  readonly originalCreatedAt?: string
}

/** A booked order. It keeps all that was recognised, under ids of the ledger. */
export interface LedgerOrder extends RecognisedOrder {
  readonly amount: number
  readonly totalAmount: number
  /** Orders of old ledgers lack it and the three that follow. */
  readonly submissionSourceId?: string
  readonly submissionOrderId?: string
  readonly submissionGroupId?: string
  /** The key when it was booked. If the order gives another key now, its message was edited. */
  readonly submissionFactKey?: string
  readonly declarantId: string
  readonly pricingProfileId: string
  readonly createdAt: string
  readonly updatedAt: string
}

/** The receipt of one submitted text. */
export interface SubmissionSource {
  readonly id: string
  readonly originalText: string
  readonly originalContext: DraftContext | null
  readonly pricingProfileIdsByDeclarant: Readonly<Record<string, string>>
  readonly batchId?: string
  readonly fingerprint?: string
  readonly createdAt: string
  readonly continuationBatches?: readonly ContinuationReceipt[]
  /** Messages that were deleted and must not come back when the text is submitted again. */
  readonly deletedSubmissionGroupIds?: readonly string[]
}

interface ContinuationReceipt {
  readonly batchId: string | null
  readonly sourceText: string
}

export type BareZodiacOrderMode = 'expanded-numbers' | 'zodiac' | 'pending'

/** The person for whom orders are booked. */
export interface Declarant {
  readonly id: string
  readonly name: string
  /** First the sender name of its own, then those that it accepted. */
  readonly nicknames: readonly string[]
  readonly pricingProfileId: string
  readonly multiPricingEnabled: boolean
  readonly allowedPricingProfileIds: readonly string[]
  readonly bareZodiacOrderMode: BareZodiacOrderMode
  /** Absent means on. */
  readonly drawImpactEnabled?: boolean
}
