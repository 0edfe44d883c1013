import { buildSemanticMessageUnderstanding, type SemanticMessageUnderstanding } from '../readings/message-understanding'
import { createRecognitionFeedbackRecord, type RecognitionFeedbackRecord } from './diagnostics/feedback-record'
import { clauseOutcomesOf, unknownSurfacesOf, withoutTrailingRegionCounts } from './messages/clause-outcomes'
import { withWrongTotals } from './messages/declared-totals'
import { analyseMessages } from './messages/message-analyses'
import { messageEnvelopeEntries, nonBusinessEntries, segmentMessages } from './messages/message-segments'
import { rangeOfMessage, withPendingDiagnostics } from './messages/pending-diagnostics'
import { isProjected } from './messages/projection-verdict'
import { messageHeadingFact, walkRegionHeadings } from './messages/region-headings'
import { withTurnedOrders } from './messages/turned-orders'
import type { PrimaryRecognitionOptions, SemanticMessageAnalysis, SemanticMessageSegment } from './recognition-records'

export const SEMANTIC_PRIMARY_RECOGNITION_LOGIC_VERSION = 'semantic-primary-recognition-logic-v44-windows-r1'

interface RecognitionOptions extends PrimaryRecognitionOptions {
  /** "disabled" does nothing; anything but "formal" only marks the result as a diagnostic one. */
  readonly mode?: string
  readonly caseId?: string
  readonly feedbackStore?: { add(record: RecognitionFeedbackRecord): void }
}

/** Reads a whole pasted text: every step that its messages take, in their order. */
export function runSemanticPrimaryRecognition(sourceText: string, options: RecognitionOptions = {}) {
  if (!enabled(options.mode)) return DISABLED

  const segments = segmentMessages(sourceText, options)
  const messageHeadings = segments.map(messageHeadingFact)
  const headings = walkRegionHeadings(messageHeadings)
  const nonBusiness = nonBusinessEntries(segments)
  const analyses = analyseMessages(segments, headings)

  const everyOutcome = withTurnedOrders(clauseOutcomesOf(analyses), segments)
  const outcomes = withWrongTotals(withoutTrailingRegionCounts(everyOutcome, analyses), analyses, sourceText)
  const clauses = withPendingDiagnostics(outcomes, analyses, options)
  const hasFailed = () => !isProjected(sourceText, analyses, clauses, nonBusiness)
  const feedback = recordFeedback(sourceText, analyses, hasFailed, options)

  const isFormal = options.mode === undefined || options.mode === 'formal'
  return {
    schemaVersion: 'semantic-primary-recognition-v3',
    status: 'completed' as const,
    caseId: options.caseId ?? ANONYMOUS_CASE,
    executionRole: isFormal ? 'formal-authority' : 'development-diagnostic',
    testOnly: !isFormal,
    readOnly: !isFormal,
    persisted: false,
    containsSourceText: false,
    mayAffectRecognitionResult: isFormal,
    canWriteFormalLedger: false,
    pipeline: {
      unknownSurfaces: unknownSurfacesOf(analyses),
      contradictoryMessages: analyses.filter(({ gateAudit }) => gateAudit.length > 0).map(rangeOfMessage),
      understood: understandings(segments, analyses),
      messageEnvelopes: messageEnvelopeEntries(segments),
      messageHeadings,
      nonBusiness,
      clauses,
    },
    feedback,
  }
}

const enabled = (mode: string | undefined): boolean => mode !== 'disabled'

const ANONYMOUS_CASE = 'semantic-primary-anonymous'

const DISABLED = {
  schemaVersion: 'semantic-primary-recognition-v3',
  status: 'disabled',
  reasonCode: 'semantic-primary-recognition-disabled',
  testOnly: true,
  readOnly: true,
  persisted: false,
  containsSourceText: false,
  mayAffectRecognitionResult: false,
  canWriteFormalLedger: false,
} as const

/** Messages that are no business are retold too. */
function understandings(
  segments: readonly SemanticMessageSegment[],
  analyses: readonly SemanticMessageAnalysis[],
): readonly SemanticMessageUnderstanding[] {
  const analysed = new Set(analyses.map(({ sourceMessageGroupId }) => sourceMessageGroupId))
  return [
    ...analyses.map(({ understanding }) => understanding),
    ...segments
      .filter(({ sourceMessageGroupId }) => !analysed.has(sourceMessageGroupId))
      .map(buildSemanticMessageUnderstanding),
  ]
}

/** Only for a caller who collects failures. */
function recordFeedback(
  sourceText: string,
  analyses: readonly SemanticMessageAnalysis[],
  hasFailed: () => boolean,
  { caseId = ANONYMOUS_CASE, feedbackStore }: RecognitionOptions,
) {
  if (!feedbackStore || !hasFailed()) return { created: false, storage: 'none' }

  const record = createRecognitionFeedbackRecord(sourceText, {
    feedbackId: caseId,
    semanticPipelines: analyses.map(({ formalPipeline, projections }) => ({ ...formalPipeline, projections })),
  })
  feedbackStore.add(record)
  return { created: true, storage: 'memory-only', record }
}
