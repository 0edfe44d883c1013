// Not built yet.

import type { SourceRange } from '../../language/source-text'
import type { SemanticEvidence } from '../evidence-token'
import type { NumberAmountPairCandidate } from './number-amount-pair'

/** 05，60 alone: nothing but the short clause relates the two. */
export function implicitWeakNumberAmountPairCandidates(
  scanText: string,
  existingEvidence: readonly SemanticEvidence[],
): readonly NumberAmountPairCandidate[] {
  return []
}

/** The pairs that no note, list or role of the numbers speaks against, each once. Keys are those of `pairId`. */
export function resolveNumberAmountPairCandidates(
  candidates: readonly NumberAmountPairCandidate[],
  annotationRanges: readonly SourceRange[],
  hyphenSelectionLists: readonly SourceRange[],
  protectedRoleRanges: readonly SourceRange[] = [],
  sourceText = '',
  protectedPairIds: ReadonlySet<string> = new Set(),
): readonly NumberAmountPairCandidate[] {
  return candidates
}
