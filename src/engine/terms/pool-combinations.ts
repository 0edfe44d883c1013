// Not built yet.

import type { SemanticEvidence } from '../evidence/evidence-token'
import type { GameplayCapability } from '../gameplay/capability-rules'
import type { SourceRange } from '../language/source-text'
import type { AttributeAuthorityRef } from '../numbers/attribute-registry'
import type { CanonicalEvidenceTerms } from './canonical-term'

/** One value of each pool makes a bet. */
export interface SemanticPoolCombinationFacts {
  readonly pools: readonly SemanticSelectionPool[]
  readonly kind: 'number' | 'tail' | 'zodiac'
  readonly chooseCount: number
  readonly combinationCount: number
  /** Why the shape fails; empty when it is sound. */
  readonly reasonCodes: readonly string[]
}

export interface SemanticSelectionPool {
  readonly sourceTokenIds: readonly string[]
  readonly sourceValues: readonly string[]
  readonly sourceKind: 'zodiac' | 'number' | 'tail' | 'attribute'
  readonly values: readonly string[]
  readonly take: 1
  readonly sourceRange: SourceRange
  readonly authorityRefs: readonly AttributeAuthorityRef[]
}

/** 三中三 01.02拖03.04拖05: pools in their order; nothing when the order is not written as pools. */
export function resolveSemanticPoolCombinationFacts(
  evidence: readonly SemanticEvidence[],
  selections: readonly SemanticEvidence[],
  terms: CanonicalEvidenceTerms,
  capability?: GameplayCapability,
): SemanticPoolCombinationFacts | undefined {
  return undefined
}

/** Every combination of one value from each pool, the last pool varying fastest. */
export function generateSemanticPoolCombinations(
  pools: readonly Pick<SemanticSelectionPool, 'values'>[],
): readonly (readonly string[])[] {
  return []
}
