// Not built yet.

import type { CapabilityId } from '../gameplay/capability-rules'
import type { ScopedSemanticIntent } from './scoped/scoped-intent'
import type { ClauseSolutionState, SemanticConstraintPlan } from './solver/constraint-plan'

export type UnderstoodRole = 'region' | 'gameplay' | 'selection' | 'grouping' | 'pricing' | 'command'

/** What the solver said of one bundle, or of a clause that did not close. */
export interface SemanticSolverSummary {
  /** "pre-scoped:" and the clause id where there is no bundle. */
  readonly bundleId: string
  readonly clauseId: string
  readonly state: ClauseSolutionState
  readonly selectedCandidateId?: string
  readonly rankedCandidates: readonly SemanticRankedCandidate[]
  readonly rejectedCandidates: readonly SemanticRankedCandidate[]
  readonly projectionBlockers: readonly string[]
  readonly uniqueHighConfidence: boolean
}

export interface SemanticRankedCandidate {
  readonly candidateId: string
  readonly bundleId: string
  readonly gameplay: string
  readonly capabilityId?: CapabilityId
  readonly source: 'resolved-intent' | 'capability-constraint'
  /** 0 to 100. */
  readonly score: number
  readonly state: 'viable' | 'rejected'
  readonly satisfiedRoles: readonly UnderstoodRole[]
  readonly rejectedBy: readonly string[]
  readonly missingEvidence: readonly string[]
}

/** Whether a normalised value of a token may stand in its place. */
export interface ToleranceVerdict {
  readonly tokenId: string
  readonly status: 'accepted' | 'rejected'
}

export function solverSummaries(
  scoped: ScopedSemanticIntent | undefined,
  constraintPlan: SemanticConstraintPlan | undefined,
  tolerance: readonly ToleranceVerdict[],
): readonly SemanticSolverSummary[] {
  return []
}
