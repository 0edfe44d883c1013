// Not built yet.

import type { SemanticEvidence, SemanticEvidenceCoverage } from '../evidence/evidence-token'
import type { SourceRange } from '../language/source-text'
import type { CanonicalEvidenceTerms } from './canonical-term'

/** Both enter the logic fingerprint of the engine. */
export const SEMANTIC_CANDIDATE_IR_SCHEMA_VERSION = 'semantic-candidate-ir-v1'
export const SEMANTIC_CANDIDATE_IR_LOGIC_VERSION = 'semantic-candidate-ir-logic-v6'

/** The roles that each token of a message may take, and how its plays compete. */
export interface SemanticCandidateIr {
  readonly schemaVersion: typeof SEMANTIC_CANDIDATE_IR_SCHEMA_VERSION
  /** Sorted by start, then end. */
  readonly tokens: readonly SemanticCandidateToken[]
  readonly gameplayRelations: readonly SemanticGameplayCandidateRelation[]
  readonly sourceScanCount: 1
  readonly rawSpanCount: number
  readonly roleCandidateCount: number
  readonly readOnly: true
}

export interface SemanticCandidateToken {
  readonly candidateTokenId: string
  readonly evidenceTokenId: string
  readonly span: SourceRange
  readonly raw: string
  readonly normalized: string
  readonly roles: readonly SemanticCandidateRole[]
  readonly overlapTokenIds: readonly string[]
  readonly context: SemanticCandidateContext
  readonly surfaceFacts: SemanticCandidateSurfaceFacts
}

export type SemanticCandidateRoleName =
  | 'region'
  | 'gameplay'
  | 'selection'
  | 'amount-value'
  | 'money-unit'
  | 'pricing-basis'
  | 'command'
  | 'metadata'
  | 'annotation'
  | 'boundary'
  | 'unknown'

export interface SemanticCandidateRole {
  readonly role: SemanticCandidateRoleName
  readonly canonicalValue: string
  readonly confidence: 'explicit' | 'diagnostic' | 'structural' | 'weak'
  readonly relationDirection?: 'left-content-right-amount' | 'left-amount-right-content'
  /** The proving tokens of a role hypothesis stand here too. */
  readonly knowledgeIds: readonly string[]
}

export interface SemanticCandidateContext {
  readonly previousTokenId?: string
  readonly nextTokenId?: string
  readonly canonicalTermIds: readonly string[]
  readonly coverage?: SemanticEvidenceCoverage
  readonly isOverlapping: boolean
}

export interface SemanticCandidateSurfaceFacts {
  readonly weakSymbol: boolean
  readonly neutralNoise: boolean
  readonly unknownBusinessSurface: boolean
  readonly invalidNumber: boolean
}

/** Two neighbouring plays: side by side, one refining the other, or rivals. */
export interface SemanticGameplayCandidateRelation {
  readonly relationId: string
  readonly kind: 'explicit-parallel' | 'structural-specialization' | 'local-competition'
  readonly gameplayTokenIds: readonly [left: string, right: string]
  readonly dominantGameplayTokenId?: string
  readonly evidenceTokenIds: readonly string[]
  readonly sourceRange: SourceRange
  readonly readOnly: true
}

export function buildSemanticCandidateIR(
  evidence: readonly SemanticEvidence[],
  canonical: CanonicalEvidenceTerms = [],
): SemanticCandidateIr {
  return {
    schemaVersion: SEMANTIC_CANDIDATE_IR_SCHEMA_VERSION,
    tokens: [],
    gameplayRelations: [],
    sourceScanCount: 1,
    rawSpanCount: evidence.length,
    roleCandidateCount: 0,
    readOnly: true,
  }
}
