// Not built yet.

import type { SemanticEvidence } from '../evidence/evidence-token'
import type { AttributeAuthorityRef } from '../numbers/attribute-registry'

/** What stands before or behind 拖, with the numbers that it means. */
export interface SemanticBankerDragSide {
  readonly sourceKind: 'number' | 'zodiac' | 'attribute'
  readonly sourceValues: readonly string[]
  readonly sourceTokenIds: readonly string[]
  readonly authorityRefs: readonly AttributeAuthorityRef[]
  readonly expandedValues: readonly string[]
}

/** 鼠, 3尾, 01 02: one side; nothing when its kinds are mixed or a value is unknown. */
export function resolveAuthorityBankerDragSide(
  tokens: readonly SemanticEvidence[],
): SemanticBankerDragSide | undefined {
  return undefined
}
