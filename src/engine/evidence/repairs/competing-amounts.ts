// Not built yet.
import type { SemanticEvidence } from '../evidence-token'
import type { Scan } from '../scan-setup'

/** A second amount without an owner. */
export function competingAmounts(tokens: readonly SemanticEvidence[], scan: Scan): readonly SemanticEvidence[] {
  return tokens
}
