// Not built yet.

import type { SemanticEvidence } from '../../evidence/evidence-token'
import type {
  SemanticGameplayIntent,
  SemanticGroupingIntent,
  SemanticPricingIntent,
  SemanticSelectionIntent,
} from './intent-bundle'

/** The play, given what selection, grouping and price have proved. The solver's choice comes as `selectedGameplay`. */
export function constrainGameplayIntentByCapabilities(
  gameplay: SemanticGameplayIntent,
  selection: SemanticSelectionIntent | undefined,
  grouping: SemanticGroupingIntent | undefined,
  pricing: SemanticPricingIntent | undefined,
  evidence: readonly SemanticEvidence[],
  allowUniqueResolution: boolean,
  selectedGameplay?: string,
): SemanticGameplayIntent {
  return gameplay
}
