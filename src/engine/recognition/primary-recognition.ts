// Not built yet.
import { createRecognitionFeedbackRecord } from './diagnostics/feedback-record'
import { clauseOutcomesOf, unknownSurfacesOf, withoutTrailingRegionCounts } from './messages/clause-outcomes'
import { auditDeclaredTotals } from './messages/declared-totals'
import { analyseMessages } from './messages/message-analyses'
import { nonBusinessEntries, segmentMessages } from './messages/message-segments'
import { withPendingDiagnostics } from './messages/pending-diagnostics'
import { projectionVerdict } from './messages/projection-verdict'
import { messageHeadingFact, walkRegionHeadings } from './messages/region-headings'
import type {
  CompletedPrimaryRecognition,
  DisabledPrimaryRecognition,
  PrimaryRecognitionOptions,
  SemanticMessageAnalysis,
  SemanticPrimaryRecognitionResult,
  SemanticProjectionVerdict,
  SemanticRecognitionPipeline,
} from './recognition-records'

export const SEMANTIC_PRIMARY_RECOGNITION_LOGIC_VERSION = 'semantic-primary-recognition-logic-v44-windows-r1'

/** Reads a whole pasted text: every step that its messages take, in their order. */
export function runSemanticPrimaryRecognition(
  sourceText: string,
  options: PrimaryRecognitionOptions = {},
): SemanticPrimaryRecognitionResult {
  if (options.mode === 'disabled') return DISABLED

  const { segments, sourceScanCount } = segmentMessages(sourceText, options)
  const messageHeadings = segments.map(messageHeadingFact)
  const headings = walkRegionHeadings(messageHeadings)
  const nonBusiness = nonBusinessEntries(segments)
  const analyses = analyseMessages(segments, headings)

  const everyOutcome = clauseOutcomesOf(analyses)
  const outcomes = withoutTrailingRegionCounts(everyOutcome, analyses)
  const clauses = withPendingDiagnostics(outcomes, analyses, options)
  const declaredTotalDiagnostics = auditDeclaredTotals(sourceText, analyses, clauses)
  const unknownSurfaceDiagnostics = unknownSurfacesOf(analyses)
  const projection = projectionVerdict(sourceText, analyses, clauses, nonBusiness)
  const feedback = recordFeedback(sourceText, analyses, projection, options)

  const isFormal = options.mode === undefined || options.mode === 'formal'
  return {
    schemaVersion: 'semantic-primary-recognition-v3',
    status: 'completed',
    caseId: options.caseId ?? ANONYMOUS_CASE,
    executionRole: isFormal ? 'formal-authority' : 'development-diagnostic',
    testOnly: !isFormal,
    readOnly: !isFormal,
    persisted: false,
    containsSourceText: false,
    mayAffectRecognitionResult: isFormal,
    canWriteFormalLedger: false,
    sourceShape: { length: sourceText.length, lineCount: sourceText.split('\n').length },
    pipeline: {
      ...EMPTY_PIPELINE,
      evidence: { ...EMPTY_PIPELINE.evidence, sourceScanCount },
      scope: { ...EMPTY_PIPELINE.scope, unknownSurfaceDiagnostics },
      messageHeadings,
      declaredTotalDiagnostics,
      nonBusiness: { count: nonBusiness.length, messages: nonBusiness },
      clauses,
      projection,
    },
    feedback,
  }
}

const ANONYMOUS_CASE = 'semantic-primary-anonymous'

const DISABLED: DisabledPrimaryRecognition = {
  schemaVersion: 'semantic-primary-recognition-v3',
  status: 'disabled',
  reasonCode: 'semantic-primary-recognition-disabled',
  testOnly: true,
  readOnly: true,
  persisted: false,
  containsSourceText: false,
  mayAffectRecognitionResult: false,
  canWriteFormalLedger: false,
}

const EMPTY_PIPELINE: SemanticRecognitionPipeline = {
  evidence: { tokenCount: 0, kindSequence: [], sourceScanCount: 0 },
  canonical: { termCount: 0, concepts: [] },
  scope: { clauseCount: 0, pricingBindingCount: 0, issueCodes: [], unknownSurfaceDiagnostics: [] },
  intent: {
    state: 'incomplete',
    allClausesClosed: false,
    clauseStates: [],
    reasonCodes: [],
    closedProjectionDenialCount: 0,
  },
  gateAudit: {
    falseGateCount: 0,
    contractConflictCount: 0,
    counts: {
      'candidate-generator-fallback': 0,
      'safety-hard-gate': 0,
      'false-secondary-gate': 0,
      'layer-contract-conflict': 0,
    },
  },
  understanding: { messages: [], constraintPlans: [] },
  messageDiagnostics: [],
  messageEnvelopes: [],
  messageHeadings: [],
  declaredTotalDiagnostics: [],
  nonBusiness: { count: 0, messages: [] },
  clauses: [],
  projection: { succeeded: false, reasonCodes: [] },
}

/** Only for a caller who collects failures. */
function recordFeedback(
  sourceText: string,
  analyses: readonly SemanticMessageAnalysis[],
  projection: SemanticProjectionVerdict,
  { caseId = ANONYMOUS_CASE, feedbackStore, recognitionInput }: PrimaryRecognitionOptions,
): CompletedPrimaryRecognition['feedback'] {
  if (projection.succeeded || !feedbackStore) return { created: false, storage: 'none' }

  const record = createRecognitionFeedbackRecord(sourceText, {
    feedbackId: caseId,
    recognitionInput,
    semanticPipelines: analyses.map(({ formalPipeline, projections }) => ({ ...formalPipeline, projections })),
  })
  if (!record) return { created: false, storage: 'none' }
  feedbackStore.add(record)
  return { created: true, storage: 'memory-only', record }
}
