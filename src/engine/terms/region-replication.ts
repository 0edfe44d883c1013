// Not built yet.

import type { SemanticEvidence } from '../evidence/evidence-token'
import type { SourceRange } from '../language/source-text'

/** Enters the logic fingerprint of the engine. */
export const SEMANTIC_REGION_REPLICATION_FACTS_VERSION = 'semantic-region-replication-facts-v28'

/** 01各10新 老02各10: one region closes the priced run before it, the next opens the run behind it. */
export interface SemanticRegionHandoff {
  readonly suffix: SemanticEvidence
  readonly prefix: SemanticEvidence
}

/** Regions at the end of a message, for each of which every order counts once. */
export interface SemanticPostfixRegionReplicationFact {
  readonly relation: 'parallel-region-suffix' | 'explicit-postfix-copy'
  /** A price behind the regions that the whole message shares. */
  readonly sharedSuffixPricingTokenIds?: readonly string[]
  readonly unresolvedTrailingSurface?: true
  readonly sourceRange: SourceRange
  readonly consumedTokenIds: readonly string[]
  readonly regionTokens: readonly SemanticEvidence[]
  readonly regions: readonly string[]
}

/** 新老港 above the orders: the regions of a heading that names several. */
export function semanticParallelRegionHeadingTokenIds(evidence: readonly SemanticEvidence[]): ReadonlySet<string> {
  return new Set()
}

/** Takes the whole message: a part of it cannot tell a hand-off from a list of regions. */
export function resolveSemanticRegionHandoffs(evidence: readonly SemanticEvidence[]): readonly SemanticRegionHandoff[] {
  return []
}

/** 01各10 新老: one copy of the orders for each region. */
export function resolveSemanticPostfixRegionReplicationFact(
  sourceText: string,
  evidence: readonly SemanticEvidence[],
): SemanticPostfixRegionReplicationFact | undefined {
  return undefined
}
