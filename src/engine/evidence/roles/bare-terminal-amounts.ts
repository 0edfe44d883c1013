// Not built yet.

import type { SemanticEvidence } from '../evidence-token'
import type { SemanticCapabilityTerminalAmountRelation } from './fixed-group-topology'

/** The last bare number of a stretch is the price, where the play leaves no other reading. */
export function resolveSemanticCapabilityBareTerminalAmountRelations(
  sourceText: string,
  evidence: readonly SemanticEvidence[],
): readonly SemanticCapabilityTerminalAmountRelation[] {
  return []
}
