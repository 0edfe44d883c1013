// Not built yet.

import type { SemanticEvidence } from '../../evidence/evidence-token'
import type { CanonicalEvidenceTerms } from '../../terms/canonical-term'
import type { ScopePricingBasis } from '../clause-scope'

/** The amount of a segment, and what it pays for. */
export interface SemanticTerminalPricing {
  readonly amount: SemanticEvidence
  readonly basis: ScopePricingBasis
}

/** 01 50: without a marker, the content alone tells the price of each selection. */
export function uniqueLocalContentPricing(
  segmentTokens: readonly SemanticEvidence[],
  canonicalTerms: CanonicalEvidenceTerms = [],
): SemanticTerminalPricing | undefined {
  return undefined
}
