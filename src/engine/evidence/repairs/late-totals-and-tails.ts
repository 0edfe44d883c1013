// Not built yet.
import type { SemanticEvidence } from '../evidence-token'
import type { Scan } from '../scan-setup'

/** Totals, tails, 组. */
export function lateTotalsAndTails(tokens: readonly SemanticEvidence[], scan: Scan): readonly SemanticEvidence[] {
  return tokens
}
