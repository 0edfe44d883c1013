// Not built yet.
import type { SourceRange } from '../../language/source-text'
import type { SemanticPendingExclusionBaseline } from '../diagnostics/exclusion-baseline'
import type {
  EvidenceScanner,
  MessageExclusionObservation,
  PrimaryRecognitionOptions,
  SemanticClauseOutcome,
  SemanticExclusionProof,
  SemanticMessageAnalysis,
  SemanticPendingDiagnosticTask,
} from '../recognition-records'

/** Looks at failed clauses again, now or when the caller has time. */

/** Proofs of equal messages by clause place and gap; null where the search found none. */
export type ExclusionProofCache = Map<string, readonly SemanticExclusionProof[] | null>

export interface PendingDiagnosticInput {
  readonly sourceMessageId: string
  readonly sourceRange: SemanticPendingDiagnosticTask['sourceRange']
  readonly sourceText: string
  readonly baseline: SemanticPendingExclusionBaseline
  readonly outcomes: readonly SemanticClauseOutcome[]
  readonly inheritedRegions?: readonly string[]
  readonly scanner?: EvidenceScanner
  readonly proofCache?: ExclusionProofCache
  readonly observe?: (observation: MessageExclusionObservation) => void
}

export function pendingDiagnosticTask(input: PendingDiagnosticInput): SemanticPendingDiagnosticTask {
  return { sourceMessageId: input.sourceMessageId, sourceRange: input.sourceRange, refine: () => [] }
}

/** The same outcomes; the failed ones know what they own and, unless put off, what may be left out. */
export function withPendingDiagnostics(
  outcomes: readonly SemanticClauseOutcome[],
  analyses: readonly SemanticMessageAnalysis[],
  options: PrimaryRecognitionOptions,
): readonly SemanticClauseOutcome[] {
  return outcomes
}

/** A place in the whole text as a place in its message. */
export function inMessage(range: SemanticClauseOutcome['sourceRange'], messageStart: number): SourceRange {
  return { start: range.start - messageStart, end: range.end - messageStart }
}
