// Not built yet.
import type { SemanticEvidence } from '../evidence-token'
import type { SharedContext } from '../recognisers/shared-context'
import type { Scan } from '../scan-setup'

/** Split and joined markers. */
export function markerRepairs(
  tokens: readonly SemanticEvidence[],
  scan: Scan,
  found: SharedContext,
): readonly SemanticEvidence[] {
  return tokens
}

/** 各10元一个号; 连 behind the price of bracketed zodiacs. Pairs behind a classifier are settled by then. */
export function lateMarkerRepairs(tokens: readonly SemanticEvidence[], scan: Scan): readonly SemanticEvidence[] {
  return tokens
}
