// Not built yet.

import type { SemanticEvidence } from '../evidence-token'

/** 复式 … 10组: the count of the generated bets, not a number or a price. */
export function resolveGeneratedCombinationCountRoles(
  tokens: readonly SemanticEvidence[],
): readonly SemanticEvidence[] {
  return tokens
}
