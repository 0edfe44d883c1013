// Not built yet.

import type { SemanticBusinessBlock, SemanticBusinessBlockIr } from '../../clauses/business-blocks'
import type {
  PublishedClauseScope,
  PublishedScopeIssue,
  ScopePeripheralResidualCandidate,
  ScopePricingBinding,
} from '../../clauses/clause-scope'
import type { SemanticEvidence } from '../../evidence/evidence-token'
import type { SemanticCandidateIr, SemanticCandidateToken } from '../../terms/candidate-ir'
import type { CanonicalEvidenceTerms } from '../../terms/canonical-term'
import { canonicalizeEvidenceTerms } from '../../terms/canonicalize-terms'
import type { SemanticRegionContextCandidate } from '../facts/parallel-regions'

export interface SolverOptions {
  readonly candidateIR: SemanticCandidateIr
  readonly businessBlocks: SemanticBusinessBlockIr
  readonly canonicalTerms?: CanonicalEvidenceTerms
  /** Regions of an earlier heading of the same sender. */
  readonly inheritedRegions?: readonly string[] | undefined
}

/** What all clauses of a message share, worked out once. Lists keep the order of the evidence. */
export interface MessageContext {
  readonly evidence: readonly SemanticEvidence[]
  readonly scope: PublishedClauseScope
  readonly candidateIR: SemanticCandidateIr
  readonly inheritedRegions: readonly string[]
  readonly canonicalTerms: CanonicalEvidenceTerms
  /** The message as its tokens cover it, with blanks between. */
  readonly writtenSource: string

  readonly bindingsById: ReadonlyMap<string, ScopePricingBinding>
  readonly evidenceTokenById: ReadonlyMap<string, SemanticEvidence>
  readonly evidenceOrderById: ReadonlyMap<string, number>
  /** Of several tokens at one offset the last. */
  readonly atStart: ReadonlyMap<number, SemanticEvidence>
  readonly atEnd: ReadonlyMap<number, SemanticEvidence>
  /** Tokens on which some canonical term rests. */
  readonly ownedCanonicalIds: ReadonlySet<string>

  readonly clauseIdsByEvidenceTokenId: ReadonlyMap<string, readonly string[]>
  readonly tokensByClauseId: ReadonlyMap<string, readonly SemanticEvidence[]>
  readonly canonicalTermsByClauseId: ReadonlyMap<string, CanonicalEvidenceTerms>
  readonly businessBlockByClauseId: ReadonlyMap<string, SemanticBusinessBlock>
  /** An issue that names no clause concerns every clause. */
  readonly scopeIssuesByClauseId: ReadonlyMap<string, readonly PublishedScopeIssue[]>
  readonly controlTokenIdsByClauseId: ReadonlyMap<string, readonly string[]>

  readonly candidateTokenById: ReadonlyMap<string, SemanticCandidateToken>
  readonly unknownCandidateTokens: readonly SemanticCandidateToken[]
  /** Those that are more than a weak symbol. */
  readonly strongUnknownCandidateTokens: readonly SemanticCandidateToken[]
  readonly invalidNumberCandidateTokens: readonly SemanticCandidateToken[]

  readonly regionRoleTokenIds: ReadonlySet<string>
  readonly allMessageRegionTokens: readonly SemanticEvidence[]
  readonly messageRegionValues: readonly string[]
  readonly observedBusinessClauseCount: number
  /** Infinite in a message without business. */
  readonly firstMessageBusinessStart: number
  readonly approvedParallelMessageRegions: boolean
  readonly explicitParallelPrefixOverride: boolean
  /** The parallel regions before or behind the whole message. */
  readonly parallelHeading?: SemanticRegionContextCandidate
  readonly postfixRegionTokenIds: ReadonlySet<string>

  readonly cancellationTokens: readonly SemanticEvidence[]
  readonly roleFreeResidualIds: ReadonlySet<string>
  readonly residualCandidates: readonly ScopePeripheralResidualCandidate[]
  readonly peripheralCandidateIds: ReadonlySet<string>
  /** Of several candidates that name one clause the last. */
  readonly peripheralIdsByClause: ReadonlyMap<string, readonly string[]>
}

export function messageContext(
  evidence: readonly SemanticEvidence[],
  scope: PublishedClauseScope,
  options: SolverOptions,
): MessageContext {
  return {
    evidence,
    scope,
    candidateIR: options.candidateIR,
    inheritedRegions: options.inheritedRegions ?? [],
    canonicalTerms: options.canonicalTerms ?? canonicalizeEvidenceTerms(evidence),
    writtenSource: '',
    bindingsById: new Map(),
    evidenceTokenById: new Map(),
    evidenceOrderById: new Map(),
    atStart: new Map(),
    atEnd: new Map(),
    ownedCanonicalIds: new Set(),
    clauseIdsByEvidenceTokenId: new Map(),
    tokensByClauseId: new Map(),
    canonicalTermsByClauseId: new Map(),
    businessBlockByClauseId: new Map(),
    scopeIssuesByClauseId: new Map(),
    controlTokenIdsByClauseId: new Map(),
    candidateTokenById: new Map(),
    unknownCandidateTokens: [],
    strongUnknownCandidateTokens: [],
    invalidNumberCandidateTokens: [],
    regionRoleTokenIds: new Set(),
    allMessageRegionTokens: [],
    messageRegionValues: [],
    observedBusinessClauseCount: 0,
    firstMessageBusinessStart: Number.POSITIVE_INFINITY,
    approvedParallelMessageRegions: false,
    explicitParallelPrefixOverride: false,
    postfixRegionTokenIds: new Set(),
    cancellationTokens: [],
    roleFreeResidualIds: new Set(),
    residualCandidates: scope.peripheralResidualCandidates ?? [],
    peripheralCandidateIds: new Set(),
    peripheralIdsByClause: new Map(),
  }
}

/** The tokens of some ids, each once, as they stand in the evidence; unknown ids are left out. */
export function orderedTokens(message: MessageContext, ids: Iterable<string>): readonly SemanticEvidence[] {
  return []
}
