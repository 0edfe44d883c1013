// Not built yet.

import type { SemanticEvidence } from '../evidence-token'

/** 三中三 01 02 03=100: the sign prices the one group. */
export function resolveFixedGroupPostfixPricing(
  tokens: readonly SemanticEvidence[],
  sourceText: string,
): readonly SemanticEvidence[] {
  return tokens
}

export function isPerSourceGroupPricingEvidence(token: SemanticEvidence): boolean {
  return false
}
