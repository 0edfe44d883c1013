// Not built yet.
import type { SemanticEvidence } from '../evidence-token'
import type { Scan } from '../scan-setup'

export interface BareZodiacAmounts {
  /** Numbers above 49 beside a single zodiac: the final list makes them amounts. */
  readonly residualBareZodiacAmountIds: ReadonlySet<string>
}

/** 号各 cut in two; pairs line by line. */
export function numberLabels(
  tokens: readonly SemanticEvidence[],
  scan: Scan,
): BareZodiacAmounts & { readonly tokens: readonly SemanticEvidence[] } {
  return { tokens, residualBareZodiacAmountIds: new Set() }
}
