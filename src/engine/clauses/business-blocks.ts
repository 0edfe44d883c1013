// Not built yet.

import type { SemanticEvidence, SemanticEvidenceKind } from '../evidence/evidence-token'
import type { SourceRange } from '../language/source-text'
import type { SemanticCandidateIr, SemanticCandidateRole } from '../terms/candidate-ir'
import type { PublishedClauseScope, PublishedControlScope, ScopePricingBasis } from './clause-scope'

/** Enters the logic fingerprint of the engine. */
export const SEMANTIC_BUSINESS_BLOCK_IR_SCHEMA_VERSION = 'semantic-business-block-ir-v4'

/** The clauses of a message as the solver asks for them. */
export interface SemanticBusinessBlockIr {
  readonly schemaVersion: typeof SEMANTIC_BUSINESS_BLOCK_IR_SCHEMA_VERSION
  /** One for each clause, in clause order. */
  readonly blocks: readonly SemanticBusinessBlock[]
  readonly controlScopes?: readonly PublishedControlScope[]
  readonly readOnly: true
}

export interface SemanticBusinessBlock {
  readonly blockId: string
  readonly clauseId: string
  readonly sourceRange: SourceRange
  readonly selectionAtoms: readonly SemanticSelectionAtom[]
  /** One when there is an atom, else none. */
  readonly selectionGroups: readonly SemanticSelectionGroupIr[]
  readonly pricingTargets: readonly SemanticPricingTarget[]
  readonly amountCandidateTokenIds: readonly string[]
  readonly regionCandidateTokenIds: readonly string[]
  readonly gameplayCandidateTokenIds: readonly string[]
}

export interface SemanticSelectionAtom {
  readonly atomId: string
  readonly evidenceTokenId: string
  readonly sourceRange: SourceRange
  readonly candidates: readonly SemanticSelectionCandidate[]
}

export interface SemanticSelectionCandidate {
  readonly kind: SemanticEvidenceKind
  readonly value: string
  readonly confidence: SemanticCandidateRole['confidence']
}

export type SemanticGroupingKindCandidate =
  'banker-drag' | 'system-combination' | 'single-selection-list' | 'fixed-groups'

export interface SemanticSelectionGroupIr {
  readonly groupId: string
  readonly atomIds: readonly string[]
  readonly kindCandidates: readonly SemanticGroupingKindCandidate[]
}

export interface SemanticPricingTarget {
  readonly pricingTargetId: string
  readonly bindingId: string
  readonly amount: number
  readonly basis: ScopePricingBasis
  readonly targetClauseIds: readonly string[]
  readonly evidenceTokenIds: readonly string[]
}

export function buildSemanticBusinessBlockIR(
  evidence: readonly SemanticEvidence[],
  scope: PublishedClauseScope,
  candidateIR: SemanticCandidateIr,
): SemanticBusinessBlockIr {
  return {
    schemaVersion: SEMANTIC_BUSINESS_BLOCK_IR_SCHEMA_VERSION,
    blocks: [],
    ...(scope.controlScopes && { controlScopes: scope.controlScopes }),
    readOnly: true,
  }
}
