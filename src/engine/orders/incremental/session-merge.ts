import { joined } from '../../language/lists'
import { engineStartValues } from '../../numbers/start-values'
import type { SemanticRecognitionSession } from '../../recognition/session-records'
import type { CachedMessage } from './message-cache'

/** Two sessions of the same millisecond differ in it. */
let incrementalSessionSequence = 0

/** Old and new messages, each at its place, as one session in the form of a whole recognition. */
export function mergeSession(
  sourceText: string,
  metadata: SemanticRecognitionSession,
  messages: readonly CachedMessage[],
): SemanticRecognitionSession {
  incrementalSessionSequence += 1

  // The messages stand in text order, and so does all that lies in them.
  return {
    ...metadata,
    sessionId: `intake-semantic-session-${engineStartValues.now().getTime()}-${incrementalSessionSequence}`,
    sourceText,
    orders: joined(messages, ({ orders }) => orders),
    orderGroups: messages.map(({ envelope }) => ({ id: envelope.envelopeId, ...rangeOf(envelope) })),
    classified: joined(messages, ({ classified }) => classified),
    semanticMessageHeadings: messages.map(({ headingFact }) => headingFact).filter((fact) => fact !== undefined),
    contradictoryMessages: messages
      .filter(({ isContradictory }) => isContradictory)
      .map(({ envelope }) => rangeOf(envelope)),
  }
}

const rangeOf = ({ sourceStart, sourceEnd }: CachedMessage['envelope']) => ({ sourceStart, sourceEnd })

/** Nothing of such a session may be reused, as when orders were lost or changed after their clauses had closed. */
export function hasGlobalIntegrityFailure(session: SemanticRecognitionSession): boolean {
  const { postClosureLedger, contradictoryMessages, classified } = session
  // A fault of the engine in any message is blamed for a clause that is the only one to fail.
  return postClosureLedger.length > 0 || (contradictoryMessages.length > 0 && failedClauseCount(classified) < 2)
}

/** Of those that are asked about. Clause ids begin with the place of their message. */
const failedClauseCount = (classified: SemanticRecognitionSession['classified']): number =>
  new Set(classified.map(({ reviewGroupId = '' }) => reviewGroupId).filter((id) => /^\d/.test(id))).size
