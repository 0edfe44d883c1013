// Not built yet.

import type { SemanticEvidence } from '../evidence-token'

/** 鼠=10: the sign prices the selection before it. */
export function resolveLocalEqualsPricing(tokens: readonly SemanticEvidence[]): readonly SemanticEvidence[] {
  return tokens
}
