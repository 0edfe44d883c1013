import { engineStartValues } from '../../numbers/start-values'
import type { SemanticMessageDiagnostic } from '../../recognition/recognition-records'
import type { SemanticRecognitionDiagnostics, SemanticRecognitionSession } from '../../recognition/session-records'
import { stageCounts } from '../recognition-entry'
import type { CachedMessage } from './message-cache'

/** Two sessions of the same millisecond differ in it. */
let incrementalSessionSequence = 0

/** Old and new messages, each at its place, as one session in the form of a whole recognition. */
export function mergeSession(
  sourceText: string,
  metadata: SemanticRecognitionSession,
  messages: readonly CachedMessage[],
  actualSourceScanCount: number,
): SemanticRecognitionSession {
  const diagnostics = gathered(messages, (message) => message.diagnostics ?? [])
  const { semanticDiagnostics } = metadata
  const now = engineStartValues.now()
  incrementalSessionSequence += 1

  // The messages stand in text order, and so does all that lies in them.
  return {
    ...metadata,
    sessionId: `intake-semantic-session-${now.getTime()}-${incrementalSessionSequence}`,
    createdAt: now.toISOString(),
    sourceText,
    cleanText: sourceText,
    orders: gathered(messages, ({ orders }) => orders),
    orderGroups: gathered(messages, ({ orderGroups }) => orderGroups),
    classified: gathered(messages, ({ classified }) => classified),
    semanticMessageDiagnostics: diagnostics,
    semanticMessageHeadings: messages.map(({ headingFact }) => headingFact).filter((fact) => fact !== undefined),
    ...(semanticDiagnostics && {
      semanticDiagnostics: countedAnew(semanticDiagnostics, diagnostics, actualSourceScanCount),
    }),
  }
}

const countedAnew = (
  { earliestFailureStage: _, ...known }: SemanticRecognitionDiagnostics,
  messages: readonly SemanticMessageDiagnostic[],
  sourceScanCount: number,
): SemanticRecognitionDiagnostics => ({ ...known, ...stageCounts(messages, sourceScanCount) })

/** `flatMap`, which is several times slower on so many short lists. */
function gathered<Source, Item>(sources: readonly Source[], itemsOf: (source: Source) => readonly Item[]): Item[] {
  const items: Item[] = []
  for (const source of sources) for (const item of itemsOf(source)) items.push(item)
  return items
}

/** Nothing of such a session may be reused, as when orders were lost or changed after their clauses had closed. */
export function hasGlobalIntegrityFailure({ semanticDiagnostics, classified }: SemanticRecognitionSession): boolean {
  if (!semanticDiagnostics || INTEGRITY_COUNTERS.some((counter) => semanticDiagnostics[counter] !== 0)) return true

  // A fault of the engine in any message is blamed for a clause that is the only one to fail.
  const { falseGateCount, layerContractConflictCount } = semanticDiagnostics
  return falseGateCount + layerContractConflictCount > 0 && failedClauseCount(classified) < 2
}

/** Of those that are asked about. Clause ids begin with the place of their message. */
const failedClauseCount = (classified: SemanticRecognitionSession['classified']): number =>
  new Set(classified.map(({ reviewGroupId = '' }) => reviewGroupId).filter((id) => /^\d/.test(id))).size

const INTEGRITY_COUNTERS = [
  'adapterClosedOrderDeletionCount',
  'adapterUnexpectedOrderAdditionCount',
  'facadeClosedOrderDeletionCount',
  'declarantPolicyClosedOrderDeletionCount',
  'closedOrderSubmissionExclusionCount',
  'postClosureBusinessSignatureDriftCount',
  'postClosureOrderReorderingCount',
] as const satisfies readonly (keyof SemanticRecognitionDiagnostics)[]
