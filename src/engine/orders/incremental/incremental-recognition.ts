// Not built yet.
import type { DeferredDiagnosticTask, SemanticRecognitionSession } from '../../recognition/session-records'
import type { IncrementalRecognitionCounts } from '../wire-records'
import { cacheMessages, type IncrementalRecognitionCache } from './message-cache'

/** Reads again only what changed. */

export interface IncrementalRecognitionInput {
  readonly sourceText: string
  /** Equal where zodiac table and known senders are equal. */
  readonly contextSignature: string
  readonly registeredNicknameKeys?: readonly string[]
  readonly previous?: IncrementalRecognitionCache
  readonly recognizeSource: (
    text: string,
    onPendingDiagnosticTask?: (task: DeferredDiagnosticTask) => void,
  ) => SemanticRecognitionSession
  readonly onPendingDiagnosticTask?: (task: DeferredDiagnosticTask) => void
}

export interface IncrementalRecognitionResult {
  readonly session: SemanticRecognitionSession
  readonly cache: IncrementalRecognitionCache
  readonly counts: IncrementalRecognitionCounts
}

export function recognizeIntakeSourceIncrementally(input: IncrementalRecognitionInput): IncrementalRecognitionResult {
  const { sourceText, contextSignature, registeredNicknameKeys = [], recognizeSource, onPendingDiagnosticTask } = input
  const session = recognizeSource(sourceText, onPendingDiagnosticTask)
  const messages = cacheMessages(sourceText, session)
  const registeredNicknameSignature = JSON.stringify(registeredNicknameKeys)
  return {
    session,
    cache: { sourceText, registeredNicknameSignature, contextSignature, session, messages },
    counts: {
      changedMessages: messages.length,
      reusedMessages: 0,
      totalMessages: messages.length,
      fullRecognitionFallbacks: 1,
    },
  }
}
