// Not built yet.
import { activeAnnualAttributeContextId, withAnnualAttributeContext } from '../numbers/attribute-contexts'
import { auditSemanticRecognitionAuthorityChain } from '../readings/audit/post-closure-audit'
import { runSemanticPrimaryRecognition } from '../recognition/primary-recognition'
import type {
  CompletedPrimaryRecognition,
  EvidenceScanner,
  PrimaryRecognitionOptions,
  SemanticPendingDiagnosticTask,
} from '../recognition/recognition-records'
import { adaptSemanticRecognitionSession } from '../recognition/session/session-adapter'
import type {
  DeclarantContext,
  DeferredDiagnosticTask,
  SemanticOrderClosureTrace,
  SemanticRecognitionSession,
} from '../recognition/session-records'
import { createSemanticSourceLineResolver } from '../recognition/source-positions'
import { applyDeclarantZodiacPolicy } from './declarant-zodiac-policy'
import { APP_VERSION, RECOGNITION_SESSION_SIGNATURE, RULES_VERSION, registeredSenderKeys } from './recognition-identity'

export interface RecognitionEntryOptions {
  readonly engineTrace?: (engine: 'semantic-primary') => void
  readonly registeredNicknameKeys?: readonly string[]
  readonly onPendingDiagnosticTask?: (task: DeferredDiagnosticTask) => void
  readonly originalConfirmationReplyRanges?: PrimaryRecognitionOptions['originalConfirmationReplyRanges']
  readonly semanticEvidenceScanner?: EvidenceScanner
  readonly attributeContextId?: string
}

/** The one way into recognition, under the zodiac table asked for or the one in force. */
export function recognize(
  sourceText: string,
  context?: DeclarantContext,
  options: RecognitionEntryOptions = {},
): SemanticRecognitionSession {
  return withAnnualAttributeContext(options.attributeContextId, () => recognizeActive(sourceText, context, options))
}

/** From the text to its session: every step, in its order. */
export function recognizeActive(
  sourceText: string,
  context: DeclarantContext | undefined,
  options: RecognitionEntryOptions,
): SemanticRecognitionSession {
  tellEngine(options)
  const { result, deferredTasks } = primaryRecognition(sourceText, context, options)
  const { adapted, trace } = adaptedSession(result, sourceText)
  const diagnosed = withRecognitionDiagnostics(adapted, result)
  const decided = applyDeclarantZodiacPolicy(diagnosed, context)
  const audited = withPostClosureAudit(decided, adapted, trace)
  const session = withAttributeContextId(audited)
  handOutDeferredTasks(deferredTasks, result, session, options)
  return session
}

function tellEngine({ engineTrace }: RecognitionEntryOptions): void {
  try {
    engineTrace?.('semantic-primary')
  } catch {
    // Whoever listens cannot stop a recognition.
  }
}

function primaryRecognition(
  sourceText: string,
  context: DeclarantContext | undefined,
  options: RecognitionEntryOptions,
): {
  readonly result: CompletedPrimaryRecognition
  readonly deferredTasks: readonly SemanticPendingDiagnosticTask[]
} {
  const deferredTasks: SemanticPendingDiagnosticTask[] = []
  const { onPendingDiagnosticTask, originalConfirmationReplyRanges, semanticEvidenceScanner } = options
  const result = runSemanticPrimaryRecognition(sourceText, {
    registeredNicknameKeys: options.registeredNicknameKeys ?? registeredSenderKeys(context),
    caseId: 'semantic-formal-recognition',
    ...(originalConfirmationReplyRanges && { originalConfirmationReplyRanges }),
    ...(semanticEvidenceScanner && { evidenceScanner: semanticEvidenceScanner }),
    ...(onPendingDiagnosticTask && { deferPendingDiagnostics: (task) => deferredTasks.push(task) }),
  })
  if (result.status !== 'completed') throw new Error('semantic-primary-recognition-unavailable')
  return { result, deferredTasks }
}

function adaptedSession(
  result: CompletedPrimaryRecognition,
  sourceText: string,
): { readonly adapted: SemanticRecognitionSession; readonly trace: SemanticOrderClosureTrace } {
  let trace = EMPTY_TRACE
  const metadata = {
    appVersion: APP_VERSION,
    rulesVersion: RULES_VERSION,
    recognitionSignature: RECOGNITION_SESSION_SIGNATURE,
    postClosureAuditTrace: (told: SemanticOrderClosureTrace) => {
      trace = told
    },
  }
  const lineNumber = createSemanticSourceLineResolver(sourceText)
  const adapted = adaptSemanticRecognitionSession(result, sourceText, metadata, lineNumber)
  return { adapted, trace }
}

const EMPTY_TRACE: SemanticOrderClosureTrace = {
  closureIds: [],
  projection: [],
  adapter: [],
  resultClosureIds: [],
  mappingResults: [],
  formalAdapter: [],
  adapterResults: [],
}

function withRecognitionDiagnostics(
  session: SemanticRecognitionSession,
  { pipeline }: CompletedPrimaryRecognition,
): SemanticRecognitionSession {
  return {
    ...session,
    semanticMessageDiagnostics: pipeline.messageDiagnostics,
    semanticMessageHeadings: pipeline.messageHeadings,
    semanticDiagnostics: {
      sourceScanCount: pipeline.evidence.sourceScanCount,
      candidateTokenCount: 0,
      roleCandidateCount: 0,
      generatedConstraintCandidateCount: 0,
      rejectedConstraintCandidateCount: 0,
      closedClauseCount: 0,
      closedProjectionDenialCount: 0,
      falseGateCount: 0,
      layerContractConflictCount: 0,
      adapterClosedOrderDeletionCount: 0,
      adapterUnexpectedOrderAdditionCount: 0,
      facadeClosedOrderDeletionCount: 0,
      declarantPolicyClosedOrderDeletionCount: 0,
      closedOrderSubmissionExclusionCount: 0,
      postClosureBusinessSignatureDriftCount: 0,
      postClosureOrderReorderingCount: 0,
      pendingReasons: [],
    },
  }
}

/** Counts what happened to orders after their clauses had closed. */
function withPostClosureAudit(
  session: SemanticRecognitionSession,
  adapted: SemanticRecognitionSession,
  trace: SemanticOrderClosureTrace,
): SemanticRecognitionSession {
  const { ledger, readOnly, ...counts } = auditSemanticRecognitionAuthorityChain({
    ...trace,
    facadeOrders: adapted.orders,
    policyOrders: session.orders,
    policyClassified: session.classified,
  })
  const { semanticDiagnostics } = session
  return { ...session, ...(semanticDiagnostics && { semanticDiagnostics: { ...semanticDiagnostics, ...counts } }) }
}

function withAttributeContextId(session: SemanticRecognitionSession): SemanticRecognitionSession {
  const attributeContextId = activeAnnualAttributeContextId()
  return {
    ...session,
    attributeContextId,
    orders: session.orders.map((order) => ({ ...order, attributeContextId })),
  }
}

function handOutDeferredTasks(
  tasks: readonly SemanticPendingDiagnosticTask[],
  result: CompletedPrimaryRecognition,
  session: SemanticRecognitionSession,
  options: RecognitionEntryOptions,
): void {}
