import { engineStartValues } from '../../numbers/start-values'
import type { SemanticMessageDiagnostic } from '../../recognition/recognition-records'
import type { SemanticRecognitionDiagnostics, SemanticRecognitionSession } from '../../recognition/session-records'
import type { CachedMessage } from './message-cache'

/** Two sessions of the same millisecond differ in it. */
let incrementalSessionSequence = 0

/** Old and new messages as one session, in the form of a whole recognition. */
export function mergeSession(
  sourceText: string,
  metadata: SemanticRecognitionSession,
  messages: readonly CachedMessage[],
  actualSourceScanCount: number,
): { readonly session: SemanticRecognitionSession; readonly orderIdMap: ReadonlyMap<string, string> } {
  const numbered = messages
    .flatMap(({ orders }) => orders)
    .map((order, index) => {
      const { sourceStart = 0, sourceEnd = 0 } = order
      return { order, id: `semantic-order-${index + 1}-${sourceStart}-${sourceEnd}` }
    })
  const orderIdMap = new Map(numbered.map(({ order, id }) => [order.id, id]))
  const diagnostics = messages.flatMap((message) => message.diagnostics ?? [])
  const { semanticDiagnostics } = metadata
  const now = engineStartValues.now()
  incrementalSessionSequence += 1

  // The messages stand in text order, and so does all that lies in them.
  const session: SemanticRecognitionSession = {
    ...metadata,
    sessionId: `intake-semantic-session-${now.getTime()}-${incrementalSessionSequence}`,
    createdAt: now.toISOString(),
    sourceText,
    cleanText: sourceText,
    orders: numbered.map(({ order, id }) => ({ ...order, id })),
    orderGroups: messages
      .flatMap(({ orderGroups }) => orderGroups)
      .map((group) => ({ ...group, childOrderIds: mergedIds(group.childOrderIds, orderIdMap) })),
    classified: messages.flatMap(({ classified }) => classified).map((item) => withMergedOrderIds(item, orderIdMap)),
    semanticMessageDiagnostics: diagnostics,
    semanticMessageHeadings: messages.flatMap(({ headingFact }) => headingFact ?? []),
    ...(semanticDiagnostics && {
      semanticDiagnostics: mergedDiagnostics(semanticDiagnostics, diagnostics, actualSourceScanCount),
    }),
  }
  return { session, orderIdMap }
}

/** An item that names orders by their ids in the merged session. */
export function withMergedOrderIds<Item extends { readonly linkedOrderIds?: readonly string[] }>(
  item: Item,
  orderIdMap: ReadonlyMap<string, string>,
): Item {
  const { linkedOrderIds } = item
  return linkedOrderIds ? { ...item, linkedOrderIds: mergedIds(linkedOrderIds, orderIdMap) } : item
}

const mergedIds = (ids: readonly string[], orderIdMap: ReadonlyMap<string, string>): readonly string[] =>
  ids.map((id) => orderIdMap.get(id) ?? id)

function mergedDiagnostics(
  { earliestFailureStage: _, ...metadata }: SemanticRecognitionDiagnostics,
  messages: readonly SemanticMessageDiagnostic[],
  sourceScanCount: number,
): SemanticRecognitionDiagnostics {
  const sum = (count: (message: SemanticMessageDiagnostic) => number): number =>
    messages.reduce((total, message) => total + count(message), 0)
  const failureStage = earliestFailureStage(sum)
  return {
    ...metadata,
    sourceScanCount,
    candidateTokenCount: sum((message) => message.candidateTokenCount),
    roleCandidateCount: sum((message) => message.roleCandidateCount),
    generatedConstraintCandidateCount: sum((message) => message.generatedConstraintCandidateCount),
    rejectedConstraintCandidateCount: sum((message) => message.rejectedConstraintCandidateCount),
    closedClauseCount: sum((message) => message.closedClauseCount),
    closedProjectionDenialCount: sum((message) => message.closedProjectionDenialCount),
    falseGateCount: sum((message) => message.falseGateCount),
    layerContractConflictCount: sum((message) => message.layerContractConflictCount),
    ...(failureStage && { earliestFailureStage: failureStage }),
    pendingReasons: [...new Set(messages.flatMap(({ pendingReasons }) => pendingReasons))],
  }
}

/** The first stage that had nothing to hand on. */
function earliestFailureStage(
  sum: (count: (message: SemanticMessageDiagnostic) => number) => number,
): SemanticRecognitionDiagnostics['earliestFailureStage'] {
  if (sum(({ candidateTokenCount }) => candidateTokenCount) === 0) return 'evidence'
  if (sum(({ scopeClauseCount }) => scopeClauseCount) === 0) return 'scope'
  const isSolved = sum(({ closedClauseCount }) => closedClauseCount) > 0
  if (!isSolved && sum(({ constraintSolutionCount }) => constraintSolutionCount) > 0) return 'solver'
  return sum(({ closedProjectionDenialCount }) => closedProjectionDenialCount) > 0 ? 'projection' : undefined
}

/** Orders were lost or changed after their clauses had closed: nothing of this session may be reused. */
export function hasGlobalIntegrityFailure({ semanticDiagnostics }: SemanticRecognitionSession): boolean {
  return !semanticDiagnostics || INTEGRITY_COUNTERS.some((counter) => semanticDiagnostics[counter] !== 0)
}

const INTEGRITY_COUNTERS = [
  'adapterClosedOrderDeletionCount',
  'adapterUnexpectedOrderAdditionCount',
  'facadeClosedOrderDeletionCount',
  'declarantPolicyClosedOrderDeletionCount',
  'closedOrderSubmissionExclusionCount',
  'postClosureBusinessSignatureDriftCount',
  'postClosureOrderReorderingCount',
  // A fault of the engine in one message changes what is asked about another.
  'falseGateCount',
  'layerContractConflictCount',
] as const satisfies readonly (keyof SemanticRecognitionDiagnostics)[]
