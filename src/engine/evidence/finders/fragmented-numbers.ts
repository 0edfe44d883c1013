// Not built yet.

import type { SourceRange } from '../../language/source-text'
import type { SemanticEvidence } from '../evidence-token'

/** 0 7.1 9.31各6: between visible separators a blank inside two digits is a slip, not a boundary. */
export function fragmentedNumberSpacingEvidence(
  sourceText: string,
  scanText: string,
  evidence: readonly SemanticEvidence[],
  pricingRanges: readonly SourceRange[],
): readonly SemanticEvidence[] {
  return []
}
