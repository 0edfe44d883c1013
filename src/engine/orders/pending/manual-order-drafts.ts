// Not built yet.
import type { SemanticOrder, SemanticRecognitionSession } from '../../recognition/session-records'
import type { PendingReviewContract, ProcessingKind } from '../wire-records'
import type { NonTextSourceLocator } from './non-text-placeholders'

/** One draft for everything that the user must look at. */

export interface ExpectedDraftContent {
  readonly contentType: '待确认' | '订单'
  readonly region: string
  readonly betType: string
  readonly selections: readonly string[]
  readonly selectionsText: string
  readonly amountPerSelection: number | null
  readonly note: string
}

export interface ManualOrderDraft {
  readonly schemaVersion: 'manual-order-draft-v1'
  readonly id: string
  readonly createdAt: string
  readonly sessionId: string
  readonly sessionSourceText: string
  readonly processingKind: ProcessingKind
  readonly sourceLocator?: NonTextSourceLocator
  readonly observed: SemanticOrder
  readonly expected: ExpectedDraftContent
  readonly review: PendingReviewContract
}

export function createManualOrderDrafts(session: SemanticRecognitionSession): readonly ManualOrderDraft[] {
  return []
}
