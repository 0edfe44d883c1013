// Not built yet.

import type { SemanticEvidence, SemanticEvidenceCoverage, SemanticEvidenceKind } from '../evidence/evidence-token'
import type { KnowledgeId } from '../language/knowledge-ids'
import type { PastedRange } from '../language/source-text'
import type { SlotNormalization } from '../numbers/slot-values'
import { buildSemanticCandidateIR, type SemanticCandidateIr, type SemanticCandidateRole } from '../terms/candidate-ir'
import type { ScopedSemanticIntent } from './scoped/scoped-intent'
import type { SemanticConstraintPlan } from './solver/constraint-plan'
import { type SemanticSolverSummary, solverSummaries, type ToleranceVerdict } from './solver-summaries'

/** Enters the logic fingerprint of the engine. */
export const SEMANTIC_MESSAGE_UNDERSTANDING_SCHEMA_VERSION = 'semantic-message-understanding-v3'

export interface MessageUnderstandingInput {
  readonly sourceMessageId: string
  /** Where the message starts in the pasted text. */
  readonly sourceOffset: number
  readonly evidence: readonly SemanticEvidence[]
  readonly scoped?: ScopedSemanticIntent
  readonly constraintPlan?: SemanticConstraintPlan
  readonly candidateIR?: SemanticCandidateIr
}

/** A message retold for reviewers and diagnostics. Its ranges lie in the pasted text; only the candidates' do not. */
export interface SemanticMessageUnderstanding {
  readonly schemaVersion: typeof SEMANTIC_MESSAGE_UNDERSTANDING_SCHEMA_VERSION
  readonly sourceMessageId: string
  readonly scanCount: 1
  readonly roleFrame: readonly SemanticRoleFrameEntry[]
  readonly candidateIR: SemanticCandidateIr
  readonly relationGraph: SemanticRelationGraph
  readonly solver: {
    readonly solutions: readonly SemanticSolverSummary[]
    readonly allBusinessBlocksDelayedUntilSolved: true
  }
  readonly contextualTolerance: readonly SemanticToleranceDecision[]
  readonly containsSourceText: false
  readonly readOnly: true
}

export type SemanticFrameRole =
  | 'region'
  | 'gameplay'
  | 'amount'
  | 'unit'
  | 'command'
  | 'pricing-basis'
  | 'selection'
  | 'metadata'
  | 'grouping'
  | 'boundary'
  | 'modifier'

/** One token and its role. */
export interface SemanticRoleFrameEntry {
  readonly frameId: string
  readonly tokenId: string
  readonly role: SemanticFrameRole
  readonly evidenceKind: SemanticEvidenceKind
  readonly sourceRange: PastedRange
  /** "unresolved-surface" for a token that is still pending. */
  readonly normalizedValue: string
  readonly candidateValues: readonly string[]
  readonly confidence: 'diagnostic' | 'structurally-unique' | 'explicit'
  readonly coverage?: SemanticEvidenceCoverage
  readonly knowledgeIds: readonly KnowledgeId[]
  readonly roleCandidates: readonly SemanticCandidateRole[]
}

export interface SemanticRelationGraph {
  readonly nodes: readonly SemanticRelationNode[]
  readonly edges: readonly SemanticRelationEdge[]
}

interface RelationNode<Kind extends string> {
  readonly nodeId: string
  readonly kind: Kind
  readonly sourceRange: PastedRange
}

export type SemanticRelationNode =
  | (RelationNode<'evidence'> & { readonly role: SemanticFrameRole; readonly tokenId: string })
  | (RelationNode<'business-block-candidate'> & { readonly bundleId: string })
  | (RelationNode<'scope'> & { readonly scopeId: string })
  | (RelationNode<'selection-group'> & { readonly groupId: string; readonly bundleId: string })
  | (RelationNode<'pricing-target'> & { readonly bundleId: string; readonly value: string })
  | (RelationNode<'default-policy'> & { readonly role: 'region'; readonly value: string })

export interface SemanticRelationEdge {
  readonly edgeId: string
  readonly relation:
    | 'bounded-by'
    | 'inherits'
    | 'belongs-to'
    | 'selects'
    | 'groups'
    | 'prices'
    | 'targets'
    | 'defaults-to'
    | 'applies-to'
    | 'replicates'
  readonly fromNodeId: string
  readonly toNodeId: string
  readonly evidenceTokenIds: readonly string[]
  readonly confidence: 'explicit' | 'inferred' | 'inherited' | 'default'
  readonly provenance: 'scope' | 'inheritance' | 'evidence' | 'intent' | 'default-policy'
}

/** Whether a normalised value, such as 1O read as 10, holds where it stands. */
export interface SemanticToleranceDecision extends ToleranceVerdict {
  readonly sourceRange: PastedRange
  readonly slot: SlotNormalization['slot']
  readonly confidence: SlotNormalization['confidence']
  readonly reasonCode:
    | 'slot-context-graph-accepted'
    | 'slot-context-insufficient'
    | 'slot-role-mismatch'
    | 'cross-slot-normalization-rejected'
  readonly leftRole?: SemanticFrameRole
  readonly rightRole?: SemanticFrameRole
  readonly knowledgeId: string
}

export function buildSemanticMessageUnderstanding(input: MessageUnderstandingInput): SemanticMessageUnderstanding {
  return {
    schemaVersion: SEMANTIC_MESSAGE_UNDERSTANDING_SCHEMA_VERSION,
    sourceMessageId: input.sourceMessageId,
    scanCount: 1,
    roleFrame: [],
    candidateIR: input.candidateIR ?? buildSemanticCandidateIR(input.evidence),
    relationGraph: { nodes: [], edges: [] },
    solver: {
      solutions: solverSummaries(input.scoped, input.constraintPlan, []),
      allBusinessBlocksDelayedUntilSolved: true,
    },
    contextualTolerance: [],
    containsSourceText: false,
    readOnly: true,
  }
}
