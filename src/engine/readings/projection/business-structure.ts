import type { SemanticSelectionGroup } from '../../evidence/roles/bracket-groups'
import type { SelectionKind } from '../../gameplay/capability-rules'
import { semanticCountedAmount } from '../../gameplay/exact-amounts'
import type { GroupingKind, PricingBasis, SemanticPricingContract } from '../../gameplay/pricing-contracts'
import { joined } from '../../language/lists'
import type { SemanticSelectionPool } from '../../terms/pool-combinations'
import type {
  SemanticGroupingIntent,
  SemanticSelectionDerivation,
  SemanticSelectionIntent,
} from '../intents/intent-bundle'
import type { ScopedClauseBundle } from '../scoped/scoped-intent'

/** The business of one clause in one region, or the one reason why it cannot be told. */
export type ScopedProjectionResult = ScopedProjection | ScopedProjectionFailure

interface ScopedProjection {
  readonly ok: true
  readonly structure: NormalizedScopedBusinessStructure
}

export interface ScopedProjectionFailure {
  readonly ok: false
  readonly reasonCodes: readonly string[]
  /** Present when the solver had closed the clause: then two stages disagree, and the message is not to blame. */
  readonly internalContractFailure?: { readonly code: 'solver-closed-projection-contract-failure' }
}

export interface NormalizedScopedBusinessStructure {
  readonly gameplay: string
  readonly groupingKind: GroupingKind
  readonly businessItems: readonly NormalizedBusinessItem[]
  readonly childBusinessCount: number
  readonly totalAmount: number
}

/** What an order plays. */
export interface BusinessSelections {
  /** Numbers 01 to 49, zodiac signs, tails 0 to 9, or a package. */
  readonly selections: readonly string[]
  // Only under 胆拖.
  readonly bankerSelections?: readonly string[]
  readonly dragSelections?: readonly string[]
  // Only where selections are combined.
  readonly generatedCombinations?: readonly (readonly string[])[]
  readonly generatedCombinationBetTypes?: readonly string[]
}

/** Later one formal order. */
export interface NormalizedBusinessItem extends BusinessSelections {
  readonly businessItemId: string
  readonly kind:
    | 'package-attribute'
    | 'tail-selection'
    | 'parallel-selection-expansion'
    | 'zodiac-expansion'
    | 'attribute-expression'
    | 'attribute-expansion'
    | 'fixed-group'
    | 'selection-list'
    | 'system-combination'
    | 'banker-drag'
    | 'zodiac-banker-drag'
  /** May differ from the play of the structure: 带主肖 is settled for each item. */
  readonly gameplay: string
  /** For one order, selection, group or combination, as the basis says. */
  readonly amount: number
  readonly sourcePricingBasis: PricingBasis
  /** How often the amount is paid, and what that comes to. */
  readonly childBusinessCount: number
  readonly totalAmount: number
  readonly combinationCount: number
  // Only where selections are combined.
  readonly chooseCount?: number
  readonly sourceSelectionSemantics?: ProjectedSourceSelectionSemantics
}

/** How the selections were written; one record for all items of a structure. */
export interface ProjectedSourceSelectionSemantics {
  readonly selectionPools?: readonly {
    readonly sourceKind: SemanticSelectionPool['sourceKind']
    readonly sourceSelections: readonly string[]
    readonly take: SemanticSelectionPool['take']
  }[]
  readonly selectionKind?: SelectionKind
  readonly sourceValues: readonly string[]
  readonly sourceTokenIds: readonly string[]
  readonly explicitPerNumberPricing?: true
  readonly controlledPerNumberPricing?: true
  readonly groupingKind: GroupingKind | 'unresolved'
  readonly pricingBasis: PricingBasis
}

export const projectionFailure = (...reasonCodes: readonly string[]): ScopedProjectionFailure => ({
  ok: false,
  reasonCodes: [...new Set(reasonCodes)],
})

/** A bundle whose every slot is resolved, ready to become business items. */
export interface ResolvedBundle extends SemanticPricingContract {
  readonly scopedBundle: ScopedClauseBundle
  readonly selection: SemanticSelectionIntent
  readonly grouping: SemanticGroupingIntent
  /** The only one, but for fixed groups. */
  readonly group: SemanticSelectionGroup
  readonly gameplay: string
  readonly amount: number
  readonly selectionsByToken: ReadonlyMap<string, readonly string[]>
}

export type Derivation<Kind extends SemanticSelectionDerivation['kind']> = Extract<
  SemanticSelectionDerivation,
  { readonly kind: Kind }
>

/** What the tokens of a group select. */
export const groupSelections = (
  { selectionsByToken }: ResolvedBundle,
  selectionTokenIds: readonly string[],
): readonly string[] => joined(selectionTokenIds, (id) => selectionsByToken.get(id) ?? [])

/** The items of a bundle as the business of its clause. */
export function projected(
  { groupingKind }: ResolvedBundle,
  gameplay: string,
  businessItems: readonly NormalizedBusinessItem[],
): ScopedProjection {
  return {
    ok: true,
    structure: {
      gameplay,
      groupingKind,
      businessItems,
      childBusinessCount: sumOver(businessItems, 'childBusinessCount'),
      totalAmount: sumOver(businessItems, 'totalAmount'),
    },
  }
}

const sumOver = (
  items: readonly NormalizedBusinessItem[],
  member: 'childBusinessCount' | 'combinationCount' | 'totalAmount',
): number => items.reduce((sum, item) => sum + item[member], 0)

// The members that items share

/** Every item starts with it: one that started with a spread would get a hidden class of its own. */
export const itemId = ({ scopedBundle }: ResolvedBundle, groupId: string): string =>
  `normalized-${scopedBundle.clauseId}-${groupId}`

/** The price of a bet, how many the item holds, and what they cost. */
export const itemBets = ({ amount, basis }: ResolvedBundle, count: number) => ({
  amount,
  sourcePricingBasis: basis,
  combinationCount: count,
  childBusinessCount: count,
  totalAmount: semanticCountedAmount(amount, count),
})
