// Not built yet.

import type { SemanticEvidence } from '../evidence-token'
import { type CanonicalTermSource, semanticRoleFreeOpaqueResidualIds } from './role-free-residuals'

export const SEMANTIC_CORE_CLOSURE_CONTRACT_VERSION = 'semantic-core-closure-v42'

/** The "=" and "/" that may glue the given selections to their price. */
export function semanticExplicitPricingConnectorIds(
  evidence: readonly SemanticEvidence[],
  selectionIds: readonly string[],
  pricingSourceIds: readonly string[],
  amountId: string,
  residualIds: ReadonlySet<string> = semanticRoleFreeOpaqueResidualIds(evidence),
): ReadonlySet<string> {
  return new Set()
}

/** The same for every amount of a message, each with the selections before it. */
export function semanticLocallyProvenPricingConnectorIds(
  evidence: readonly SemanticEvidence[],
  terms: readonly CanonicalTermSource[],
): ReadonlySet<string> {
  return new Set()
}
