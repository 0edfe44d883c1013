/*
 * Turns a chat text into a session of orders and classified items, and hands unfinished messages
 * to a listener as tasks that can run later. The steps depend on each other: primary recognition
 * feeds the adapter, the declarant policy decides on the adapted orders, the audit sees both
 * stages, and only then are the tasks handed out. All of this happens under one zodiac table. A
 * task takes that table along, because it may run long after the call has returned.
 */
import { BEHIND_ALL_TEXT } from '../language/source-text'
import {
  activeAnnualAttributeContextId,
  captureAnnualAttributeContext,
  withAnnualAttributeContext,
  withCapturedAnnualAttributeContext,
} from '../numbers/attribute-contexts'
import type { AnnualAttributeContext } from '../numbers/zodiac-years'
import { auditSemanticRecognitionAuthorityChain } from '../readings/audit/post-closure-audit'
import { runSemanticPrimaryRecognition } from '../recognition/primary-recognition'
import type {
  CompletedPrimaryRecognition,
  EvidenceScanner,
  PrimaryRecognitionOptions,
  SemanticPendingDiagnosticTask,
} from '../recognition/recognition-records'
import {
  createSemanticPendingDiagnosticContextIndex,
  renderSemanticPendingDiagnosticMessage,
  type SemanticPendingDiagnosticContext,
} from '../recognition/review/review-items'
import { adaptSemanticRecognitionSession } from '../recognition/session/session-adapter'
import type {
  DeclarantContext,
  DeferredDiagnosticResult,
  DeferredDiagnosticTask,
  SemanticOrder,
  SemanticRecognitionSession,
} from '../recognition/session-records'
import {
  createSemanticSourceLineResolver,
  createSourceRangeContainmentIndex,
  type LineResolver,
} from '../recognition/source-positions'
import { applyDeclarantZodiacPolicy } from './declarant-zodiac-policy'
import { registeredSenderKeys } from './recognition-identity'

interface RecognitionEntryOptions {
  readonly engineTrace?: (engine: 'semantic-primary') => void
  /**
   * When given, even as an empty list, this takes the place of the keys drawn from the declarants
   * in the context.
   */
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
  // The whole reading stays inside this callback. A step moved outside it could work with another
  // table than the one whose id the session bears.
  return withAnnualAttributeContext(options.attributeContextId, () => recognizeActive(sourceText, context, options))
}

/** From the text to its session: every step, in its order. */
function recognizeActive(
  sourceText: string,
  context: DeclarantContext | undefined,
  options: RecognitionEntryOptions,
): SemanticRecognitionSession {
  tellEngine(options)
  const { result, deferredTasks } = primaryRecognition(sourceText, context, options)
  // One resolver serves both the adapter and the deferred tasks, so their line numbers count in
  // the same text.
  const lineNumber = createSemanticSourceLineResolver(sourceText)
  const { session: adapted, trace } = adaptSemanticRecognitionSession(result, sourceText, lineNumber)
  const decided = applyDeclarantZodiacPolicy(adapted, context)
  // The audit needs the orders from before and after the policy, so it must come after both steps
  // and take adapted and decided side by side.
  const postClosureLedger = auditSemanticRecognitionAuthorityChain({
    projection: trace,
    orders: adapted.orders,
    policyOrders: decided.orders,
    policyClassified: decided.classified,
  })
  const attributeContextId = activeAnnualAttributeContextId()
  // The new member stands first: added behind a spread, it would give each order a hidden class of its own.
  const orders = decided.orders.map((order) => ({ attributeContextId, ...order }))
  // The order of members matters: orders stands behind the spread to replace decided.orders, whose
  // entries were not given the table's id here.
  const session = { attributeContextId, postClosureLedger, ...decided, orders }
  // Comes last because each task picks its orders from the finished session.
  handOutDeferredTasks(deferredTasks, { result, session, lineNumber }, options)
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
  // Filled by the callback below while recognition runs. Without a listener that callback is not
  // passed on, and the list stays empty.
  const deferredTasks: SemanticPendingDiagnosticTask[] = []
  const { onPendingDiagnosticTask, originalConfirmationReplyRanges, semanticEvidenceScanner } = options
  const result = runSemanticPrimaryRecognition(sourceText, {
    registeredNicknameKeys: options.registeredNicknameKeys ?? registeredSenderKeys(context),
    caseId: 'semantic-formal-recognition',
    ...(originalConfirmationReplyRanges && { originalConfirmationReplyRanges }),
    ...(semanticEvidenceScanner && { evidenceScanner: semanticEvidenceScanner }),
    ...(onPendingDiagnosticTask && { deferPendingDiagnostics: (task) => deferredTasks.push(task) }),
  })
  // Also narrows the type: past this line the result is a completed one, as the later steps
  // require.
  if (result.status !== 'completed') throw new Error('semantic-primary-recognition-unavailable')
  return { result, deferredTasks }
}

interface FinishedRecognition {
  readonly result: CompletedPrimaryRecognition
  readonly session: SemanticRecognitionSession
  readonly lineNumber: LineResolver
}

function handOutDeferredTasks(
  tasks: readonly SemanticPendingDiagnosticTask[],
  { result, session, lineNumber }: FinishedRecognition,
  { onPendingDiagnosticTask }: RecognitionEntryOptions,
): void {
  // Spares the two indexes below when nobody listens or nothing was put off.
  if (!onPendingDiagnosticTask || tasks.length === 0) return
  const contexts = createSemanticPendingDiagnosticContextIndex(result)
  // An order without a start gets -1, which is ahead of every offset in the text, so it cannot
  // count as lying within a task's range.
  const ordersWithin = createSourceRangeContainmentIndex(
    session.orders,
    ({ sourceStart = -1, sourceEnd = BEHIND_ALL_TEXT }) => ({ start: sourceStart, end: sourceEnd }),
  )
  // Captured once for all tasks while the session's table is at hand. When a task runs, another
  // table may be in force.
  const attributes = captureAnnualAttributeContext(session.attributeContextId)
  for (const task of tasks) {
    const context = contexts.get(task.sourceMessageId)
    // A task whose message has no context cannot be rendered later, so the listener is not told of
    // it.
    if (!context) continue
    // In '小莫：特码 01各10\n老王：特码 01.02' the task covers 15 to 23, so an order from the first line,
    // which ends at 11, is not handed to it.
    const orders = ordersWithin([task.sourceRange])
    const message = { task, context, sourceText: session.sourceText, orders, lineNumber, attributes }
    onPendingDiagnosticTask(deferredDiagnosticTask(message))
  }
}

interface DeferredMessage {
  readonly task: SemanticPendingDiagnosticTask
  readonly context: SemanticPendingDiagnosticContext
  readonly sourceText: string
  readonly orders: readonly SemanticOrder[]
  readonly lineNumber: LineResolver
  /** The numbers and zodiacs that the message was read by. */
  readonly attributes: AnnualAttributeContext | null
}

export function deferredDiagnosticTask(message: DeferredMessage): DeferredDiagnosticTask {
  // Let go when the task runs: whoever keeps it does not keep the message alive.
  let waiting: DeferredMessage | undefined = message
  // Copied out of the message, so the range can still be read after the run has let the message
  // go.
  return {
    sourceRange: message.task.sourceRange,
    run: () => {
      const taken = waiting
      // Cleared before the work starts, so even a run that throws leaves nothing for a second one.
      // Later calls find undefined and return it.
      waiting = undefined
      return taken && withCapturedAnnualAttributeContext(taken.attributes, () => refinedMessage(taken))
    },
  }
}

/** Nothing when the closer look found nothing to tell. */
function refinedMessage({
  task,
  context,
  sourceText,
  orders,
  lineNumber,
}: DeferredMessage): DeferredDiagnosticResult | undefined {
  const clauses = task.refine()
  // One clause with a non-empty proof is enough, and then all clauses are rendered, not just the
  // proved ones. A missing diagnostic, a missing proof and an empty proof count alike.
  if (!clauses.some(({ failureDiagnostic }) => failureDiagnostic?.exclusionProof?.length)) return undefined

  const classified = renderSemanticPendingDiagnosticMessage(context, clauses, sourceText, orders, lineNumber)
  // Keeps each id once, in the order of first appearance, and drops missing or empty ones: g1,
  // undefined, g1 becomes g1 alone.
  const reviewGroupIds = [...new Set(classified.map(({ reviewGroupId }) => reviewGroupId))].filter(Boolean)
  return { sourceRange: task.sourceRange, reviewGroupIds, classified }
}
