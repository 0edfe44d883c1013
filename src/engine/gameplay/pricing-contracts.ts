export const SEMANTIC_PRICING_CONTRACT_VERSION = 'semantic-pricing-contract-v4'

/** How selections stand together. */
export type GroupingKind = 'single-selection-list' | 'fixed-groups' | 'system-combination' | 'banker-drag'

/** What a price is told for. */
export type PricingBasis = 'per-order' | 'per-selection' | 'per-source-group' | 'per-generated-combination'

/** What a price is paid for. */
export type PricingTarget =
  'order' | 'selection-items' | 'expanded-selection' | 'source-groups' | 'generated-combinations'

/** A grouping, a basis and a target that go together, and what the price is multiplied by. */
export interface SemanticPricingContract {
  readonly groupingKind: GroupingKind
  readonly basis: PricingBasis
  readonly target: PricingTarget
  readonly countSource: 'order' | 'selection-count' | 'source-group-count' | 'generated-combination-count'
}

interface SemanticPricingCounts {
  readonly selectionCount: number
  readonly sourceGroupCount: number
  readonly generatedCombinationCount: number
}

/** All that may be priced. The solver tries them in this order. */
export const SEMANTIC_PRICING_CONTRACTS: readonly SemanticPricingContract[] = [
  contract('single-selection-list', 'per-order', 'order', 'order'),
  contract('single-selection-list', 'per-selection', 'selection-items', 'selection-count'),
  contract('single-selection-list', 'per-selection', 'expanded-selection', 'selection-count'),
  contract('fixed-groups', 'per-source-group', 'source-groups', 'source-group-count'),
  contract('system-combination', 'per-generated-combination', 'generated-combinations', 'generated-combination-count'),
  contract('banker-drag', 'per-generated-combination', 'generated-combinations', 'generated-combination-count'),
]

function contract(
  groupingKind: GroupingKind,
  basis: PricingBasis,
  target: PricingTarget,
  countSource: SemanticPricingContract['countSource'],
): SemanticPricingContract {
  return { groupingKind, basis, target, countSource }
}

const CONTRACT_BY_KEY: ReadonlyMap<string, SemanticPricingContract> = new Map(
  SEMANTIC_PRICING_CONTRACTS.map((row) => [contractKey(row.groupingKind, row.basis, row.target), row]),
)

function contractKey(groupingKind: string, basis: string, target: string): string {
  return `${groupingKind}\0${basis}\0${target}`
}

export function resolveSemanticPricingContract(
  groupingKind: string,
  basis: string,
  target?: string,
): SemanticPricingContract | undefined {
  return target ? CONTRACT_BY_KEY.get(contractKey(groupingKind, basis, target)) : undefined
}

/** How many times the unit price is paid. */
export function semanticPricingContractCount(contract: SemanticPricingContract, counts: SemanticPricingCounts): number {
  switch (contract.countSource) {
    case 'order':
      return 1
    case 'selection-count':
      return counts.selectionCount
    case 'source-group-count':
      return counts.sourceGroupCount
    case 'generated-combination-count':
      return counts.generatedCombinationCount
    default:
      return contract.countSource satisfies never
  }
}
