// Not built yet.

import type { SemanticEvidence } from '../../evidence/evidence-token'
import type { CanonicalEvidenceTerms } from '../../terms/canonical-term'
import type { ScopePricingBasis } from '../clause-scope'

/** What one unit of the amount pays for, by what the play allows. */
export function resolveCapabilityPricingBasis(
  gameplayToken: SemanticEvidence | undefined,
  selections: readonly SemanticEvidence[],
  canonicalBasis: ScopePricingBasis | undefined,
  systemCombination: boolean,
): ScopePricingBasis | undefined {
  return canonicalBasis
}

/** How many ways there are to choose; nothing when there is none or too many. */
export function combinationMultiplicity(total: number, choose: number): number | undefined {
  return undefined
}

/** 每组各10: several markers that say the same become one; else they stay as they are. */
export function collapseLocallyEquivalentPricingTerms(
  terms: CanonicalEvidenceTerms,
  segmentTokens: readonly SemanticEvidence[],
  gameplayToken?: SemanticEvidence,
): CanonicalEvidenceTerms {
  return terms
}
