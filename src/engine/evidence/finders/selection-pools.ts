// Not built yet.

import type { SourceRange } from '../../language/source-text'
import type { SemanticEvidence } from '../evidence-token'
import type { NumberAmountPairCandidate } from './number-amount-pair'

/** 03 04 05各10: none of these numbers is the amount of its neighbour. */
export function postfixPerSelectionNumberPoolRanges(
  scanText: string,
  existingEvidence: readonly SemanticEvidence[],
): readonly SourceRange[] {
  return []
}

/** 12=5+13=18 goes on as a sum; such a pair is none. */
export function hasAmbiguousUnitlessEqualityContinuation(sourceText: string, pair: NumberAmountPairCandidate): boolean {
  return false
}
