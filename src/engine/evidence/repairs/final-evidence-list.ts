// Not built yet.
import type { SemanticEvidence } from '../evidence-token'
import type { Scan } from '../scan-setup'
import type { LayoutFacts } from './line-layouts'
import type { BareZodiacAmounts } from './number-labels'

/** Last rewrites, final ids. */
export function finalEvidenceList(
  tokens: readonly SemanticEvidence[],
  scan: Scan,
  found: LayoutFacts & BareZodiacAmounts,
): readonly SemanticEvidence[] {
  return tokens.map((token, index) => ({ ...token, id: `evidence-${index + 1}` }))
}
