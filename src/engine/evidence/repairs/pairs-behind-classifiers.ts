// Not built yet.
import type { SemanticEvidence } from '../evidence-token'
import type { Scan } from '../scan-setup'

/** Number pairs behind 每号 and its price. */
export function pairsBehindClassifiers(tokens: readonly SemanticEvidence[], scan: Scan): readonly SemanticEvidence[] {
  return tokens
}
