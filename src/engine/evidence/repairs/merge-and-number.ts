// Not built yet.
import type { SemanticEvidence } from '../evidence-token'
import type { Scan } from '../scan-setup'

/** Merge, sort, first ids. */
export function mergeAndNumber(tokens: readonly SemanticEvidence[], scan: Scan): readonly SemanticEvidence[] {
  return tokens
    .toSorted((a, b) => a.start - b.start || a.end - b.end)
    .map((token, index) => ({ ...token, id: `evidence-${index + 1}` }))
}
