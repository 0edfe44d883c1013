// Not built yet.

import type { PublishedClauseScope } from '../../clauses/clause-scope'
import type { SemanticEvidence } from '../../evidence/evidence-token'
import type { CoverageRiskObservation } from '../../evidence/roles/coverage'
import type { SemanticCandidateIr } from '../../terms/candidate-ir'
import type { CanonicalEvidenceTerms } from '../../terms/canonical-term'
import type { ScopedProjectionResult } from '../projection/business-structure'
import type { ScopedBundleState, ScopedSemanticIntent } from '../scoped/scoped-intent'
import type {
  ClauseSolutionState,
  SEMANTIC_MESSAGE_CONSTRAINT_SOLVER_LOGIC_VERSION,
  SemanticConstraintPlan,
  SemanticResidualDecision,
} from '../solver/constraint-plan'

/** Enters the logic fingerprint of the engine. */
export const SEMANTIC_RECOGNITION_GATE_AUDIT_VERSION = 'semantic-recognition-gate-audit-v12'

/** The stages of recognition in their order. */
export const SEMANTIC_GATE_STAGES = [
  'evidence',
  'canonical',
  'candidate-ir',
  'scope',
  'solver',
  'intent-builder',
  'projection',
  'adapter',
  'facade',
  'declarant-policy',
  'submission',
] as const

export type SemanticGateStage = (typeof SEMANTIC_GATE_STAGES)[number]

export type SemanticGateCategory =
  | 'candidate-generator-fallback' // readings were dropped and the clause may still have closed
  | 'safety-hard-gate' // the clause was kept from closing
  | 'false-secondary-gate' // the projection judged a closed clause again
  | 'layer-contract-conflict' // two stages disagree about a decided clause

/** One gate that removed a reading or stopped a clause. */
export interface SemanticGateLedgerEntry {
  readonly clauseId: string
  readonly stage: SemanticGateStage
  readonly category: SemanticGateCategory
  readonly reasonCode: string
  readonly blocking: boolean
}

export interface SemanticGateAuditInput {
  readonly evidence: readonly SemanticEvidence[]
  readonly canonical: CanonicalEvidenceTerms
  readonly scope: PublishedClauseScope
  readonly candidateIR: SemanticCandidateIr
  readonly constraintPlan: SemanticConstraintPlan
  readonly scoped: ScopedSemanticIntent
  /** One for each scoped bundle. */
  readonly projections: readonly ScopedProjectionResult[]
}

/** How far each clause of a message came, and what stopped it. Ids, states and codes, never text. */
export interface SemanticGateAudit {
  readonly schemaVersion: typeof SEMANTIC_RECOGNITION_GATE_AUDIT_VERSION
  readonly funnel: readonly SemanticGateFunnelEntry[]
  readonly ledger: readonly SemanticGateLedgerEntry[]
  readonly counts: Readonly<Record<SemanticGateCategory, number>>
  readonly falseGateCount: number
  readonly contractConflictCount: number
  /** Clauses, not entries. */
  readonly closedProjectionDenialCount: number
  readonly closedProjectionContractFailureCount: number
  readonly readOnly: true
  readonly containsSourceText: false
}

export interface SemanticGateFunnelEntry {
  readonly clauseId: string
  readonly evidenceCore: { readonly gameplay: boolean; readonly selection: boolean; readonly amount: boolean }
  readonly canonicalTermCount: number
  readonly candidateIR: {
    readonly tokenCount: number
    readonly roleCount: number
    readonly hasSelectionRole: boolean
    readonly hasAmountRole: boolean
  }
  readonly scopeRelationsLinked: boolean
  readonly riskTrace: readonly SemanticGateRiskTrace[]
  readonly generatedCandidateCount: number
  readonly viableCandidateCount: number
  readonly solverState: ClauseSolutionState
  readonly intentState: ScopedBundleState | 'missing'
  readonly projectionState: 'succeeded' | 'failed' | 'missing'
  readonly earliestBlockingStage?: SemanticGateStage
}

/** What became of a doubtful token. */
export interface SemanticGateRiskTrace {
  readonly observationId: string
  readonly evidenceTokenId: string
  readonly origin: CoverageRiskObservation['origin']
  readonly sourceRule: string
  readonly relationProofIds: readonly string[]
  readonly relationGapIds: readonly string[]
  readonly firstRiskEscalationStage?: 'scope' | 'solver'
  readonly observedRelationLoss: boolean
  readonly residualDecisionId?: string
  readonly finalClassification?: SemanticResidualDecision['classification']
  readonly approvedBy?: SemanticResidualDecision['authority']
  readonly authorityVersion: typeof SEMANTIC_MESSAGE_CONSTRAINT_SOLVER_LOGIC_VERSION
  readonly candidateEliminationReasons: readonly string[]
}

export function auditSemanticRecognitionGates(input: SemanticGateAuditInput): SemanticGateAudit {
  return {
    schemaVersion: SEMANTIC_RECOGNITION_GATE_AUDIT_VERSION,
    funnel: [],
    ledger: [],
    counts: {
      'candidate-generator-fallback': 0,
      'safety-hard-gate': 0,
      'false-secondary-gate': 0,
      'layer-contract-conflict': 0,
    },
    falseGateCount: 0,
    contractConflictCount: 0,
    closedProjectionDenialCount: 0,
    closedProjectionContractFailureCount: 0,
    readOnly: true,
    containsSourceText: false,
  }
}
