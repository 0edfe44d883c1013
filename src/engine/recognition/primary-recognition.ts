import { joined, mapped } from '../language/lists'
import type { SemanticGateCategory } from '../readings/audit/gate-audit'
import { buildSemanticMessageUnderstanding } from '../readings/message-understanding'
import { createRecognitionFeedbackRecord } from './diagnostics/feedback-record'
import { clauseOutcomesOf, unknownSurfacesOf, withoutTrailingRegionCounts } from './messages/clause-outcomes'
import { auditDeclaredTotals, withoutRepeatedSums, withWrongTotals } from './messages/declared-totals'
import { analyseMessages, messageDiagnostic } from './messages/message-analyses'
import { messageEnvelopeEntries, nonBusinessEntries, segmentMessages } from './messages/message-segments'
import { withPendingDiagnostics } from './messages/pending-diagnostics'
import { intentSummary, projectionVerdict } from './messages/projection-verdict'
import { messageHeadingFact, walkRegionHeadings } from './messages/region-headings'
import { withTurnedOrders } from './messages/turned-orders'
import type {
  CompletedPrimaryRecognition,
  DisabledPrimaryRecognition,
  PrimaryRecognitionOptions,
  SemanticMessageAnalysis,
  SemanticMessageSegment,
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
  if (!enabled(options.mode)) return DISABLED

  const { segments, sourceScanCount } = segmentMessages(sourceText, options)
  const messageHeadings = segments.map(messageHeadingFact)
  const headings = walkRegionHeadings(messageHeadings)
  const nonBusiness = nonBusinessEntries(segments)
  const analyses = analyseMessages(segments, headings)

  const everyOutcome = withTurnedOrders(clauseOutcomesOf(analyses), analyses)
  const orders = withoutRepeatedSums(sourceText, withoutTrailingRegionCounts(everyOutcome, analyses))
  const outcomes = withWrongTotals(sourceText, orders, analyses)
  const clauses = withPendingDiagnostics(outcomes, analyses, options)
  const projection = () => projectionVerdict(sourceText, analyses, clauses, nonBusiness)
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
    // The getters tell how it went to whoever looks into a recognition; orders and questions need none of them.
    pipeline: {
      evidence: evidenceSummary(analyses, sourceScanCount),
      get canonical() {
        return canonicalSummary(analyses)
      },
      scope: scopeSummary(analyses),
      get intent() {
        return intentSummary(analyses, nonBusiness)
      },
      gateAudit: gateAuditSummary(analyses),
      understanding: understandingSummary(segments, analyses),
      messageDiagnostics: analyses.map(messageDiagnostic),
      messageEnvelopes: messageEnvelopeEntries(segments),
      messageHeadings,
      get declaredTotalDiagnostics() {
        return auditDeclaredTotals(sourceText, analyses, clauses)
      },
      nonBusiness: { count: nonBusiness.length, messages: nonBusiness },
      clauses,
      get projection() {
        return projection()
      },
    },
    feedback,
  }
}

const enabled = (mode: string | undefined): boolean => mode !== 'disabled'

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

const evidenceSummary = (
  analyses: readonly SemanticMessageAnalysis[],
  sourceScanCount: number,
): SemanticRecognitionPipeline['evidence'] => {
  const kindSequence = joined(analyses, ({ evidence }) => mapped(evidence, ({ kind }) => kind))
  return { tokenCount: kindSequence.length, kindSequence, sourceScanCount }
}

const canonicalSummary = (analyses: readonly SemanticMessageAnalysis[]): SemanticRecognitionPipeline['canonical'] => {
  const concepts = analyses.flatMap(({ canonical }) => canonical.map(({ concept }) => concept))
  return { termCount: concepts.length, concepts }
}

const scopeSummary = (analyses: readonly SemanticMessageAnalysis[]): SemanticRecognitionPipeline['scope'] => ({
  clauseCount: sumOver(analyses, ({ scope }) => scope.clauses.length),
  pricingBindingCount: sumOver(analyses, ({ scope }) => scope.pricingBindings.length),
  issueCodes: [...new Set(analyses.flatMap(({ scope }) => mapped(scope.issues, ({ code }) => code)))],
  unknownSurfaceDiagnostics: unknownSurfacesOf(analyses),
})

function gateAuditSummary(analyses: readonly SemanticMessageAnalysis[]): SemanticRecognitionPipeline['gateAudit'] {
  const countOf = (category: SemanticGateCategory): number =>
    sumOver(analyses, ({ gateAudit }) => gateAudit.counts[category])
  return {
    falseGateCount: sumOver(analyses, ({ gateAudit }) => gateAudit.falseGateCount),
    contractConflictCount: sumOver(analyses, ({ gateAudit }) => gateAudit.contractConflictCount),
    counts: {
      'candidate-generator-fallback': countOf('candidate-generator-fallback'),
      'safety-hard-gate': countOf('safety-hard-gate'),
      'false-secondary-gate': countOf('false-secondary-gate'),
      'layer-contract-conflict': countOf('layer-contract-conflict'),
    },
  }
}

/** Messages that are no business are retold too. */
function understandingSummary(
  segments: readonly SemanticMessageSegment[],
  analyses: readonly SemanticMessageAnalysis[],
): SemanticRecognitionPipeline['understanding'] {
  const analysed = new Set(analyses.map(({ sourceMessageGroupId }) => sourceMessageGroupId))
  return {
    messages: [
      ...analyses.map(({ understanding }) => understanding),
      ...segments
        .filter(({ sourceMessageGroupId }) => !analysed.has(sourceMessageGroupId))
        .map(buildSemanticMessageUnderstanding),
    ],
    constraintPlans: analyses.map(({ constraintPlan }) => constraintPlan),
  }
}

const sumOver = (
  analyses: readonly SemanticMessageAnalysis[],
  count: (analysis: SemanticMessageAnalysis) => number,
): number => analyses.reduce((sum, analysis) => sum + count(analysis), 0)

/** Only for a caller who collects failures. */
function recordFeedback(
  sourceText: string,
  analyses: readonly SemanticMessageAnalysis[],
  projection: () => SemanticProjectionVerdict,
  { caseId = ANONYMOUS_CASE, feedbackStore, recognitionInput }: PrimaryRecognitionOptions,
): CompletedPrimaryRecognition['feedback'] {
  if (!feedbackStore || projection().succeeded) return { created: false, storage: 'none' }

  const record = createRecognitionFeedbackRecord(sourceText, {
    feedbackId: caseId,
    recognitionInput,
    semanticPipelines: analyses.map(({ formalPipeline, projections }) => ({ ...formalPipeline, projections })),
  })
  feedbackStore.add(record)
  return { created: true, storage: 'memory-only', record }
}
