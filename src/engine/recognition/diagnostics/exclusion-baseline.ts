// Not built yet.
import type { SemanticEvidence } from '../../evidence/evidence-token'
import type { SourceRange } from '../../language/source-text'
import type { SemanticFormalMessagePipelineResult } from '../../readings/message-pipeline'
import type { ClauseSolutionState } from '../../readings/solver/constraint-plan'

/** What a message meant before anything was left out of it. Every range counts in the unchanged message. */

export interface PendingExclusionFact {
  readonly selections: readonly { readonly range: SourceRange; readonly value: string }[]
  readonly prices: readonly SourceRange[]
  readonly key: string
  readonly state: ClauseSolutionState
  /** Closed with one reading, every projection made, nothing against it in the gate audit. */
  readonly complete: boolean
  readonly business: string
}

export interface SemanticPendingExclusionBaseline {
  readonly evidence: readonly SemanticEvidence[]
  readonly clauses: readonly {
    readonly clauseId: string
    readonly sourceRange: SourceRange
    readonly residualRelationCandidateTokenIds?: readonly string[]
  }[]
  readonly residualDecisions: readonly {
    readonly clauseId: string
    readonly neighboringClauseIds: readonly string[]
    readonly evidenceTokenIds: readonly string[]
  }[]
  readonly facts: readonly PendingExclusionFact[]
}

/** A run on a changed text, with the way back to places in the message. */
export interface ExclusionTrial {
  readonly pipeline: SemanticFormalMessagePipelineResult
  readonly originalRange: (trialRange: SourceRange) => SourceRange
}

export function captureSemanticPendingExclusionBaseline(
  pipeline: SemanticFormalMessagePipelineResult,
): SemanticPendingExclusionBaseline {
  return { evidence: pipeline.evidence, clauses: [], residualDecisions: [], facts: [] }
}

/** The clause, widened by the unknown words that belong to it. */
export function semanticPendingDiagnosticOwnership(
  baseline: SemanticPendingExclusionBaseline,
  originalBlockRange: SourceRange,
): { readonly range: SourceRange; readonly ownedUnknown: readonly SemanticEvidence[] } {
  return { range: originalBlockRange, ownedUnknown: [] }
}

export function pendingExclusionFacts(
  pipeline: SemanticFormalMessagePipelineResult,
  originalRange: ExclusionTrial['originalRange'],
  baselineEvidence: readonly SemanticEvidence[],
): readonly PendingExclusionFact[] {
  return []
}
