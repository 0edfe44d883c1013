// Not built yet.

import type { SemanticBusinessBlock } from '../../clauses/business-blocks'
import type { PublishedScopeIssue, ScopePricingBinding } from '../../clauses/clause-scope'
import type { SemanticEvidence } from '../../evidence/evidence-token'
import type { PricingBasis } from '../../gameplay/pricing-contracts'
import type { SemanticBusinessKnowledgeEntry } from '../../language/business-knowledge'
import type { RegionReading } from './candidate-readings'
import type { ClauseEvidence } from './clause-evidence'
import type { MessageContext } from './message-context'

/** What every reading of a clause shares, and what rejects them all alike. */
export interface ClauseFacts extends ClauseEvidence {
  readonly candidateBlock?: SemanticBusinessBlock
  readonly sourceSelectionTokens: readonly SemanticEvidence[]
  readonly knowledge: readonly SemanticBusinessKnowledgeEntry[]
  readonly fiveChooseFourPoolReasons: readonly string[]
  readonly localBindings: readonly ScopePricingBinding[]
  readonly bindingBases: readonly PricingBasis[]
  readonly boundPriceReasons: readonly string[]
  readonly explicitZodiacPerNumberLabel: boolean
  readonly gameplayCandidateTokens: readonly SemanticEvidence[]
  readonly gameplays: readonly string[]
  /** One reading or none. */
  readonly regions: readonly RegionReading[]
  readonly unresolvedPostfixRegions: boolean
  readonly clauseScopeIssues: readonly PublishedScopeIssue[]
  /** Those that block. */
  readonly scopedIssues: readonly PublishedScopeIssue[]
  /** A word about grouping that no term explains. */
  readonly groupingGapAffectsClause: boolean
  readonly hardCommandBlockers: readonly string[]
  readonly unresolvedUnknownTokenIds: ReadonlySet<string>
  readonly hasAttachedUnknownSurface: boolean
  readonly hasCoreUnknownScopeFact: boolean
  /** 01各10，20: a second amount right behind the price. */
  readonly competingLocalPrice: boolean
  readonly invalidLocalNumberTokenIds: readonly string[]
  readonly messageRegionConflict: boolean
}

export function clauseFacts(evidence: ClauseEvidence, message: MessageContext): ClauseFacts {
  return {
    ...evidence,
    sourceSelectionTokens: [],
    knowledge: [],
    fiveChooseFourPoolReasons: [],
    localBindings: [],
    bindingBases: [],
    boundPriceReasons: [],
    explicitZodiacPerNumberLabel: false,
    gameplayCandidateTokens: [],
    gameplays: [],
    regions: [],
    unresolvedPostfixRegions: false,
    clauseScopeIssues: [],
    scopedIssues: [],
    groupingGapAffectsClause: false,
    hardCommandBlockers: [],
    unresolvedUnknownTokenIds: new Set(),
    hasAttachedUnknownSurface: false,
    hasCoreUnknownScopeFact: false,
    competingLocalPrice: false,
    invalidLocalNumberTokenIds: [],
    messageRegionConflict: false,
  }
}
