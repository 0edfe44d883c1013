// Not built yet.
import { engineStartValues } from '../../numbers/start-values'
import type { CompletedPrimaryRecognition } from '../recognition-records'
import type { SemanticOrderClosureTrace, SemanticRecognitionSession } from '../session-records'
import { createSemanticSourceLineResolver, type LineResolver } from '../source-positions'
import { formalOrders } from './order-source-ranges'

/** A recognition as the session that the ledger is told of. */

export const SEMANTIC_RECOGNITION_SESSION_ADAPTER_VERSION = 'semantic-recognition-session-adapter-v61'

export interface SessionMetadata {
  readonly sessionId?: string
  readonly createdAt?: string
  readonly appVersion: string
  readonly rulesVersion: string
  readonly recognitionSignature: string
  /** What it raises is ignored. */
  readonly postClosureAuditTrace?: (trace: SemanticOrderClosureTrace) => void
}

export function adaptSemanticRecognitionSession(
  result: CompletedPrimaryRecognition,
  sourceText: string,
  metadata: SessionMetadata,
  lineNumber: LineResolver = createSemanticSourceLineResolver(sourceText),
): SemanticRecognitionSession {
  const { appVersion, rulesVersion, recognitionSignature } = metadata
  const now = engineStartValues.now()
  return {
    sessionId: metadata.sessionId ?? `semantic-session-${now.getTime()}`,
    createdAt: metadata.createdAt ?? now.toISOString(),
    appVersion,
    rulesVersion,
    recognitionSignature,
    recognitionEngine: 'semantic-primary',
    sourceText,
    cleanText: sourceText,
    orders: formalOrders(result, sourceText, lineNumber).orders,
    orderGroups: [],
    classified: [],
  }
}
