// Not built yet.

import type { SemanticEvidence } from '../../evidence/evidence-token'
import type { CanonicalEvidenceTerm } from '../../terms/canonical-term'
import type { ClauseMessage } from '../clause-message'

export interface PricedMarker {
  readonly term: CanonicalEvidenceTerm
  readonly amount: SemanticEvidence
}

/** Each price marker with the amount that it directly prices. */
export function pricedMarkers(message: ClauseMessage): readonly PricedMarker[] {
  return []
}
