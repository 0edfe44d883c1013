// Not built yet.

import type { SemanticEvidence } from '../evidence-token'
import type { NumberAmountPairCandidate } from './number-amount-pair'

/** 05号10, 12x5, 12-60斤: pairs over seventeen connectors. */
export function localNumberAmountPairCandidates(
  scanText: string,
  existingEvidence: readonly SemanticEvidence[] = [],
): readonly NumberAmountPairCandidate[] {
  return []
}
