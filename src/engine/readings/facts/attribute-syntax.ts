// Not built yet.

import type { SemanticEvidence } from '../../evidence/evidence-token'
import type { CanonicalEvidenceTerms } from '../../terms/canonical-term'

export interface AttributeSelectionContext {
  /** A package play (包) is asked for. */
  readonly packageRequested: boolean
  /** 1 2 3尾: single digits were read as tails. */
  readonly inferredTailUnion: boolean
  /** Both sides of 胆拖 come from the attribute registry. */
  readonly authorityBankerDragShapeApproved: boolean
}

/** Which readings of its attributes the written form of an order allows. */
export interface AttributeSyntax {
  /** Every number of the selection is priced. */
  readonly exactEachNumberPricing: boolean
  /** It is, by a marker that says so: 每个号. */
  readonly controlledEachNumberPricing: boolean
  /** 鼠+3尾. */
  readonly parallelSelectionSyntax: boolean
  /** 01+鼠+红波. */
  readonly explicitParallelSetUnionSyntax: boolean
  readonly zodiacAttributeIntersectionTerms: CanonicalEvidenceTerms
  /** 鼠牛的单数. */
  readonly zodiacAttributeIntersectionSyntax: boolean
  /** Attributes among other selections, and nothing says how they belong together. */
  readonly ambiguousAttributeScope: boolean
  readonly attributeAtomTerms: CanonicalEvidenceTerms
  readonly attributeOperatorTerms: CanonicalEvidenceTerms
  readonly attributeExpressionTerms: CanonicalEvidenceTerms
  /** 红波绿波的1头2头: two groups of one family each, intersected. */
  readonly groupedAttributeIntersectionSyntax: boolean
  readonly explicitTailAttributeUnion: boolean
  /** Heads, 红单绿双, 单双, or 1头单 2头单. */
  readonly explicitHeadAttributeUnion: boolean
  readonly attributeExpressionRequested: boolean
  /** A package with more than one attribute. */
  readonly attributeExpressionScopeConflict: boolean
  /** One attribute alone, to be read as its numbers. */
  readonly attributeExpansionRequested: boolean
  /** A zodiac attribute as 六肖中特. */
  readonly zodiacPackageRequested: boolean
  readonly ambiguousPackageZodiacSurface: boolean
}

export function attributeSyntax(
  ordered: readonly SemanticEvidence[],
  selectionTokens: readonly SemanticEvidence[],
  canonicalTerms: CanonicalEvidenceTerms,
  context: AttributeSelectionContext,
): AttributeSyntax {
  return {
    exactEachNumberPricing: false,
    controlledEachNumberPricing: false,
    parallelSelectionSyntax: false,
    explicitParallelSetUnionSyntax: false,
    zodiacAttributeIntersectionTerms: [],
    zodiacAttributeIntersectionSyntax: false,
    ambiguousAttributeScope: false,
    attributeAtomTerms: [],
    attributeOperatorTerms: [],
    attributeExpressionTerms: [],
    groupedAttributeIntersectionSyntax: false,
    explicitTailAttributeUnion: false,
    explicitHeadAttributeUnion: false,
    attributeExpressionRequested: false,
    attributeExpressionScopeConflict: false,
    attributeExpansionRequested: false,
    zodiacPackageRequested: false,
    ambiguousPackageZodiacSurface: false,
  }
}
