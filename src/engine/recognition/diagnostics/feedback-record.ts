// Not built yet.
import type { SemanticFormalMessagePipelineResult } from '../../readings/message-pipeline'
import type { ExpectedBusinessStructure, RecognitionFeedbackRecord } from '../recognition-records'

/** A failed recognition as a case for those who work on the rules. */

export const RECOGNITION_FEEDBACK_SCHEMA_VERSION = 'recognition-feedback-v2'

export interface RecognitionFeedbackOptions {
  readonly feedbackId: string
  readonly relatedFeedbackIds?: readonly string[]
  readonly createdAt?: string
  readonly expectedBusinessStructure?: ExpectedBusinessStructure
  readonly diagnostics?: {
    readonly layerGap?: { readonly observed: boolean; readonly layer: string; readonly reasonCodes: readonly string[] }
    readonly nonBusiness?: { readonly observed: boolean; readonly reasonCodes: readonly string[] }
    readonly manualConfirmation?: {
      readonly observed: boolean
      readonly reviewReferenceId: string
      readonly reasonCodes: readonly string[]
    }
  }
  readonly semanticPipelines?: readonly SemanticFormalMessagePipelineResult[]
  readonly recognitionInput?: unknown
}

/** Nothing until it is built; then always a record. */
export function createRecognitionFeedbackRecord(
  sourceText: string,
  options: RecognitionFeedbackOptions,
): RecognitionFeedbackRecord | undefined {
  return undefined
}
