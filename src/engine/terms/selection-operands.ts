// Not built yet.

import type { AttributeAuthorityRef } from '../numbers/attribute-registry'

/** Selections of several kinds that count as one list of numbers. */
export interface SemanticSelectionSourceUnion {
  readonly sources: readonly SemanticSelectionSource[]
  readonly expandedValues: readonly string[]
}

export interface SemanticSelectionSource {
  readonly sourceKind: 'number' | 'zodiac' | 'attribute'
  readonly sourceValues: readonly string[]
  readonly sourceTokenIds: readonly string[]
  readonly authorityRef?: AttributeAuthorityRef
  readonly attributeIntersection?: SemanticAttributeIntersection
  readonly expandedValues: readonly string[]
}

/** 红波大数: the numbers that are both. */
export interface SemanticAttributeIntersection {
  readonly operator: 'intersection'
  readonly operands: readonly SemanticIntersectionOperand[]
  readonly operatorCanonicalTermIds: readonly string[]
}

export interface SemanticIntersectionOperand {
  readonly canonicalAttribute: string
  readonly authorityRef: AttributeAuthorityRef
  readonly sourceTokenIds: readonly string[]
  readonly canonicalTermIds: readonly string[]
}
