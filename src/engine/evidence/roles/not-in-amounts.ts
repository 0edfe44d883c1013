// Not built yet.

import type { SemanticEvidence } from '../evidence-token'
import type { SemanticCapabilityTerminalAmountRelation } from './fixed-group-topology'

/** 五不中 01 02 03 04 05 10: one number more than the play takes is the price. */
export function resolveSemanticCapabilityTerminalAmountRelations(
  evidence: readonly SemanticEvidence[],
): readonly SemanticCapabilityTerminalAmountRelation[] {
  return []
}
