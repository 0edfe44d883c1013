// Not built yet.

import type { SemanticEvidence } from '../evidence-token'
import type { NumberAmountPairCandidate } from './number-amount-pair'

/** 12/50, 12//50, 12~50, 12买50. One impossible pair voids them all. */
export function numberAmountPairCandidates(scanText: string): readonly NumberAmountPairCandidate[] {
  return []
}

/** 01.02.03-50: the last number of a list, priced over another sign. */
export function changedTerminalConnectorNumberListAmountPairCandidates(
  scanText: string,
): readonly NumberAmountPairCandidate[] {
  return []
}

/** 01/20 02/30 at the end of the text. */
export function terminalSlashNumberAmountPairCandidates(scanText: string): readonly NumberAmountPairCandidate[] {
  return []
}

/** 05澳10. */
export function contextualMacauNumberAmountPairCandidates(sourceText: string): readonly NumberAmountPairCandidate[] {
  return []
}

/** 01 - 20 02 - 30. */
export function spacedNumberAmountPairCandidates(scanText: string): readonly NumberAmountPairCandidate[] {
  return []
}

/** 12。50元. */
export function fullStopNumberAmountPairCandidates(sourceText: string): readonly NumberAmountPairCandidate[] {
  return []
}

/** 08=20. */
export function equalsNumberAmountPairCandidates(
  scanText: string,
  existingEvidence: readonly SemanticEvidence[],
): readonly NumberAmountPairCandidate[] {
  return []
}

/** 12买50, where a place word connects. */
export function registeredPlaceActionNumberAmountPairCandidates(
  scanText: string,
): readonly NumberAmountPairCandidate[] {
  return []
}
