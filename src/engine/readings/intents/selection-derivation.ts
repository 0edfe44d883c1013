// Not built yet.

import type { SemanticSelectionDerivation } from './intent-bundle'
import type { PreparedEvidence } from './prepared-evidence'
import type { ShapeFacts } from './shape-facts'

/** How the selection came about, where it is more than the written list. */
export function selectionDerivation(
  prepared: PreparedEvidence,
  shape: ShapeFacts,
): SemanticSelectionDerivation | undefined {
  return undefined
}
