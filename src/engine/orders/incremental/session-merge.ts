// Not built yet.
import type { SemanticRecognitionSession } from '../../recognition/session-records'
import type { CachedMessage } from './message-cache'

/** Old and new messages as one session, in the form of a whole recognition. */
export function mergeSession(
  sourceText: string,
  metadata: SemanticRecognitionSession,
  messages: readonly CachedMessage[],
  actualSourceScanCount: number,
): { readonly session: SemanticRecognitionSession; readonly orderIdMap: ReadonlyMap<string, string> } {
  return { session: metadata, orderIdMap: new Map() }
}

/** Orders were lost or changed after their clauses had closed: nothing of this session may be reused. */
export function hasGlobalIntegrityFailure(session: SemanticRecognitionSession): boolean {
  return false
}
