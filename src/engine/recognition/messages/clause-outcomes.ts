// Not built yet.
import type { SemanticMessageUnderstanding } from '../../readings/message-understanding'
import type { SemanticClauseOutcome, SemanticMessageAnalysis, UnknownSurfaceDiagnostic } from '../recognition-records'

/** What became of every clause, in message order. */
export function clauseOutcomesOf(analyses: readonly SemanticMessageAnalysis[]): readonly SemanticClauseOutcome[] {
  return []
}

/** 港188 behind the orders of 香港 sums them up and is no order that failed. */
export function withoutTrailingRegionCounts(
  outcomes: readonly SemanticClauseOutcome[],
  analyses: readonly SemanticMessageAnalysis[],
): readonly SemanticClauseOutcome[] {
  return outcomes
}

export function unknownSurfacesOf(analyses: readonly SemanticMessageAnalysis[]): readonly UnknownSurfaceDiagnostic[] {
  return []
}

export function diagnosticRelationSignatures(
  understanding: SemanticMessageUnderstanding,
  evidenceTokenIds: readonly string[],
): readonly string[] {
  return []
}
