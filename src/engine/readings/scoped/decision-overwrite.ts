// Not built yet.

import type { SemanticIntentBundle } from '../intents/intent-bundle'
import type { ScopedMessage } from './clause-material'
import type { PricedClause } from './clause-pricing'

/** The bundle of a clause with the solver's decision written into selection, price, grouping, play and region. */
export function overwriteWithDecision(priced: PricedClause, message: ScopedMessage): SemanticIntentBundle {
  return priced.ordinaryBundle
}

/** The bundle in this region, whatever its words say. */
export function bundleForSolverRegion(
  bundle: SemanticIntentBundle,
  regionValue: string,
  scopeId: string,
): SemanticIntentBundle {
  return bundle
}
