import type { SemanticEvidence } from '../evidence/evidence-token'
import { hasSemanticExplicitPerNumberPricingRelation } from '../evidence/roles/per-number-pricing'
import { validateSemanticCoreSelectionGroup } from '../evidence/roles/selection-checks'
import { sourceFromSemanticEvidence } from '../evidence/roles/selection-sources'
import { tokenIndex } from '../evidence/token-index'
import type { GameplayCapability, GameplayFamily } from '../gameplay/capability-rules'
import { oncePer } from '../language/once-per'
import { LINE_BREAK_CHARACTER, type SourceRange } from '../language/source-text'
import type { AttributeAuthorityRef } from '../numbers/attribute-registry'
import { type CanonicalEvidenceTerms, spanOf, tokensWithin } from './canonical-term'
import { resolveSelectionNumbers } from './selection-operands'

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
  const drags = terms.filter(({ concept }) => concept === 'grouping.drag-boundary').map((term) => term.sourceRange)
  const kind = capability && POOL_KINDS.get(capability.family)
  if (drags.length === 0 || !kind) return undefined

  const { grouping, family } = capability
  const chooseCount = grouping.chooseCount ?? grouping.fixedGroupSize ?? 0
  // 二中二01拖02 03: a banker with its drags.
  if (family === 'number-combination' && drags.length === 1 && !grouping.dragRequiresOrderedPools) return undefined

  const sourceText = writtenText(evidence)
  if (chooseCount === 2 && isListOfPairs(sourceText, drags)) return undefined
  if (chooseCount > 2 && !grouping.dragRequiresOrderedPools && isRowForEachDrag(sourceText, drags, selections)) {
    return undefined
  }

  const stretches = stretchesBetween(drags, sourceText.length).map((stretch) => readStretch(stretch, selections, kind))
  const pools = stretches.flatMap(({ pool }) => pool ?? [])
  return { pools, kind, chooseCount, combinationCount: countCombinations(pools), reasonCodes: [] }
}
