// Not built yet.

import type { PricingBasis } from '../../gameplay/pricing-contracts'
import type { SemanticEvidence } from '../evidence-token'

/** An unknown relation between numbers and price stays whole, so that the user is asked about it. */
export function preserveUnknownNumericPricingRelations(
  tokens: readonly SemanticEvidence[],
  sourceText: string,
): readonly SemanticEvidence[] {
  return tokens
}

/** An "=" or "/" that may glue a price is marked; the solver decides. */
export function resolveGovernedExplicitPricingConnectors(
  tokens: readonly SemanticEvidence[],
): readonly SemanticEvidence[] {
  return tokens
}

/** An unknown word where only one basis of the price is possible. */
export function inferUnknownPricingBasis(tokens: readonly SemanticEvidence[]): readonly SemanticEvidence[] {
  return tokens
}

/** The one basis that the tokens before the marker admit. */
export function pricingBasisForUniqueTarget(
  tokens: readonly SemanticEvidence[],
  markerIndex: number,
): PricingBasis | undefined {
  return undefined
}
