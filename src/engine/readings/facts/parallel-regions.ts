// Not built yet.

import type { PublishedClauseScope } from '../../clauses/clause-scope'
import type { SemanticEvidence } from '../../evidence/evidence-token'
import type { SourceRange } from '../../language/source-text'

/** Enters the logic fingerprint of the engine; stands for the rules here and in region-context. */
export const SEMANTIC_REGION_CONTEXT_SCHEMA_VERSION = 'semantic-region-context-v36'

/** How a region reaches a clause. */
export type RegionSource = 'explicit' | 'inherited' | 'default'

/** One region context of one clause. Two or three regions mean that the clause is played in each of them. */
export interface SemanticRegionContextCandidate {
  /** In the order in which they are written. */
  readonly regions: readonly string[]
  readonly source: RegionSource
  readonly evidenceTokenIds: readonly string[]
  /** "conflict" names one of several regions that contradict one another. */
  readonly state: 'viable' | 'conflict'
  readonly reasonCodes: readonly string[]
}

/** The regions into which every clause of a message is copied. */
export interface SemanticRegionReplicationContext {
  readonly groupingId:
    | 'semantic-parallel-postfix-region-replication-parent-1'
    | 'semantic-postfix-region-replication-parent-1'
    | 'semantic-region-replication-parent-1'
  readonly regionTokens: readonly SemanticEvidence[]
  /** The business and the region words. */
  readonly sourceRange: SourceRange
}

/** Two or three regions, none twice. */
export function isApprovedParallelRegionSequence(regions: readonly string[]): boolean {
  return false
}

/** 新|澳门: a region that stands twice is one name cut into touching pieces. */
export function duplicateRegionFragmentsAreGoverned(regionTokens: readonly SemanticEvidence[]): boolean {
  return false
}

/** 新澳特码 新澳特码 01各10: one heading written twice before the first selection. */
export function duplicateEquivalentRegionGameplayPrefixesAreGoverned(
  regionTokens: readonly SemanticEvidence[],
  evidence: readonly SemanticEvidence[],
): boolean {
  return false
}

/** 老新, 新香: these regions are meant side by side, before or behind the business. */
export function isGovernedSemanticParallelRegionPrefix(regionTokens: readonly SemanticEvidence[]): boolean {
  return false
}

/** A full region name on a later line takes the place of the parallel heading. */
export function hasSemanticParallelRegionPrefixOverride(
  evidence: readonly SemanticEvidence[],
  firstBusinessStart: number,
): boolean {
  return false
}

/** 老新 特码01各10. Without a set of leftovers, it takes those of the evidence alone. */
export function semanticGovernedParallelRegionHeadingCandidate(
  evidence: readonly SemanticEvidence[],
  roleFreeResidualIds?: ReadonlySet<string>,
): SemanticRegionContextCandidate | undefined {
  return undefined
}

/** 特码01各10 老新. */
export function semanticGovernedParallelRegionSuffixCandidate(
  evidence: readonly SemanticEvidence[],
  clauseScope: PublishedClauseScope,
): SemanticRegionContextCandidate | undefined {
  return undefined
}

/** The regions that clauses own because they stand behind their price. */
export function semanticOwnedPostfixRegionTokenIds(
  evidence: readonly SemanticEvidence[],
  clauseScope: PublishedClauseScope,
): ReadonlySet<string> {
  return new Set()
}

export function semanticRegionReplicationContext(
  sourceText: string,
  evidence: readonly SemanticEvidence[],
  clauseScope: PublishedClauseScope,
): SemanticRegionReplicationContext | undefined {
  return undefined
}
