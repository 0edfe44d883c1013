export const SEMANTIC_PRICING_CONTRACT_VERSION = 'semantic-pricing-contract-v4'

/** How selections stand together. */
export type GroupingKind = 'single-selection-list' | 'fixed-groups' | 'system-combination' | 'banker-drag'

/** What a price is told for. */
export type PricingBasis = 'per-order' | 'per-selection' | 'per-source-group' | 'per-generated-combination'

/** What a price is paid for. */
export type PricingTarget =
  'order' | 'selection-items' | 'expanded-selection' | 'source-groups' | 'generated-combinations'

/** A grouping, a basis and a target that go together. */
export interface SemanticPricingContract {
  readonly groupingKind: GroupingKind
  readonly basis: PricingBasis
  readonly target: PricingTarget
}

/** All that may be priced. The solver tries them in this order. */
export const SEMANTIC_PRICING_CONTRACTS: readonly SemanticPricingContract[] = [
  contract('single-selection-list', 'per-order', 'order'),
  contract('single-selection-list', 'per-selection', 'selection-items'),
  contract('single-selection-list', 'per-selection', 'expanded-selection'),
  contract('fixed-groups', 'per-source-group', 'source-groups'),
  contract('system-combination', 'per-generated-combination', 'generated-combinations'),
  contract('banker-drag', 'per-generated-combination', 'generated-combinations'),
]

function contract(groupingKind: GroupingKind, basis: PricingBasis, target: PricingTarget): SemanticPricingContract {
  return { groupingKind, basis, target }
}

export const resolveSemanticPricingContract = (
  groupingKind: string,
  basis: string,
  target: string | undefined,
): SemanticPricingContract | undefined =>
  SEMANTIC_PRICING_CONTRACTS.find(
    (one) => one.groupingKind === groupingKind && one.basis === basis && one.target === target,
  )
