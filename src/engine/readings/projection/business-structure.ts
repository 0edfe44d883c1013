import type { SelectionKind } from '../../gameplay/capability-rules'
import { semanticCountedAmount } from '../../gameplay/exact-amounts'
import type {
  GroupingKind,
  PricingBasis,
  PricingTarget,
  SemanticPricingContract,
} from '../../gameplay/pricing-contracts'
import type { AttributeAuthorityRef } from '../../numbers/attribute-registry'
import type { SemanticSelectionPool } from '../../terms/pool-combinations'
import type { SemanticSelectionSource } from '../../terms/selection-operands'
import {
  type SemanticGroupingIntent,
  type SemanticIntentGroup,
  type SemanticPricingScope,
  type SemanticSelectionDerivation,
  type SemanticSelectionIntent,
  type TailMode,
  uniqueKnowledgeIds,
} from '../intents/intent-bundle'
import { joined } from '../intents/lists-and-records'
import { clauseIntents, type ScopedClauseBundle } from '../scoped/scoped-intent'
import type { SemanticClosedDecision } from '../solver/constraint-plan'

const NORMALIZED_SCOPED_BUSINESS_STRUCTURE_SCHEMA_VERSION = 'normalized-scoped-business-structure-v1'

/** The business of one clause in one region, or the one reason why it cannot be told. */
export type ScopedProjectionResult = ScopedProjection | ScopedProjectionFailure

interface ScopedProjection {
  readonly ok: true
  readonly structure: NormalizedScopedBusinessStructure
}

export interface ScopedProjectionFailure {
  readonly ok: false
  readonly reasonCodes: readonly string[]
  readonly containsSourceText: false
  readonly mayAffectRecognitionResult: false
  /** Present when the solver had closed the clause: then two stages disagree, and the message is not to blame. */
  readonly internalContractFailure?: InternalContractFailure
}

interface InternalContractFailure {
  readonly code: 'solver-closed-projection-contract-failure'
  readonly decisionId: SemanticClosedDecision['decisionId']
  readonly selectedCandidateId: SemanticClosedDecision['selectedCandidateId']
  readonly projectionReasonCodes: readonly string[]
}

/**
 * Block ids are made of the JSON text of the items, so the members of an item are written in the order in which they
 * are declared here, and absent ones are left out.
 */
export interface NormalizedScopedBusinessStructure {
  readonly schemaVersion: typeof NORMALIZED_SCOPED_BUSINESS_STRUCTURE_SCHEMA_VERSION
  readonly knowledgeIds: readonly string[]
  readonly sourceClauseId: string
  readonly parentGroupingIntentId?: string
  readonly gameplay: string
  readonly groupingKind: GroupingKind
  readonly businessItems: readonly NormalizedBusinessItem[]
  readonly childBusinessCount: number
  readonly totalAmount: number
  readonly containsSourceText: false
  readonly mayAffectRecognitionResult: false
}

/** Later one formal order. */
export type NormalizedBusinessItem =
  | PackageAttributeItem
  | LinkedTailSystemItem
  | TailSelectionItem
  | ParallelSelectionItem
  | ZodiacExpansionItem
  | AttributeExpressionItem
  | AttributeExpansionItem
  | FixedGroupItem
  | SelectionListItem
  | SystemCombinationItem
  | BankerDragItem
  | ZodiacBankerDragItem

interface ItemHead<Kind extends string> {
  readonly businessItemId: string
  readonly sourceClauseId: string
  readonly kind: Kind
  /** May differ from the play of the structure: 带主肖 is settled for each item. */
  readonly gameplay: string
  /** Numbers 01 to 49, zodiac signs, tails 0 to 9, or a package. */
  readonly selections: readonly string[]
}

interface ItemPrice {
  /** For one order, selection, group or combination, as the basis says. */
  readonly amount: number
  readonly unit?: string
  readonly sourcePricingBasis: PricingBasis
}

interface ItemEnd {
  readonly declaredCombinationCount?: number
  readonly sourceSelectionSemantics?: ProjectedSourceSelectionSemantics
}

interface ItemGrouping {
  readonly parentGroupingIntentId: string
  readonly sourceGroupId: string
  readonly parentGroupId?: string
}

export interface PackageAttributeItem extends ItemHead<'package-attribute'>, ItemPrice, ItemEnd {
  readonly sourceAttribute: string
  readonly authorityRefs: readonly AttributeAuthorityRef[]
  // amount, unit, sourcePricingBasis
  readonly childBusinessCount: 1
  readonly totalAmount: number
  readonly combinationCount: 1
  readonly grouping: ItemGrouping
}

export interface LinkedTailSystemItem extends ItemHead<'tail-selection'>, ItemPrice, ItemEnd {
  readonly tailMode: 'linked-tail-system'
  readonly chooseCount: number
  readonly combinationCount: number
  readonly generatedCombinations: readonly (readonly string[])[]
  readonly generatedCombinationBetTypes?: readonly string[]
  // amount, unit, sourcePricingBasis
  readonly childBusinessCount: number
  readonly totalAmount: number
  readonly grouping: ItemGrouping
}

export interface TailSelectionItem extends ItemHead<'tail-selection'>, ItemPrice, ItemEnd {
  readonly tailMode: Exclude<TailMode, 'linked-tail-system'>
  readonly chooseCount: number
  readonly combinationCount: 1
  readonly generatedCombinations: readonly (readonly string[])[]
  // amount, unit, sourcePricingBasis
  readonly childBusinessCount: 1
  readonly totalAmount: number
  readonly grouping: ItemGrouping
}

export interface ParallelSelectionItem extends ItemHead<'parallel-selection-expansion'>, ItemPrice, ItemEnd {
  // amount, unit, sourcePricingBasis
  readonly childBusinessCount: number
  readonly totalAmount: number
  readonly grouping: ItemGrouping
  readonly operator: 'parallel-union' | 'intersection' | 'inclusive-range'
  readonly operatorCanonicalTermIds: readonly string[]
  readonly sourceTokenIds: readonly string[]
  readonly sources: readonly SemanticSelectionSource[]
  readonly expandedValues: readonly string[]
  readonly perSelectionAmount: number
  readonly combinationCount: number
}

export interface ZodiacExpansionItem extends ItemHead<'zodiac-expansion'>, ItemPrice, ItemEnd {
  // amount, unit, sourcePricingBasis
  readonly childBusinessCount: number
  readonly totalAmount: number
  readonly grouping: ItemGrouping
  readonly sourceZodiacs: readonly string[]
  readonly sourceTokenIds: readonly string[]
  readonly authorityRef: AttributeAuthorityRef
  readonly expansionCount: number
  readonly expandedValues: readonly string[]
  readonly perSelectionAmount: number
  readonly combinationCount: number
}

export interface AttributeExpressionItem extends ItemHead<'attribute-expression'>, ItemPrice, ItemEnd {
  // amount, unit, sourcePricingBasis
  readonly childBusinessCount: number
  readonly totalAmount: number
  readonly grouping: ItemGrouping
  readonly sourceAttributes: readonly string[]
  readonly canonicalAttributes: readonly string[]
  readonly operator: 'intersection'
  readonly sourceTokenIds: readonly string[]
  readonly canonicalTermIds: readonly string[]
  readonly operatorCanonicalTermIds: readonly string[]
  readonly authorityRefs: readonly AttributeAuthorityRef[]
  readonly expansionCount: number
  readonly resolvedValues: readonly string[]
  readonly perSelectionAmount: number
  readonly combinationCount: number
}

export interface AttributeExpansionItem extends ItemHead<'attribute-expansion'>, ItemPrice, ItemEnd {
  // amount, unit, sourcePricingBasis
  readonly childBusinessCount: number
  readonly totalAmount: number
  readonly grouping: ItemGrouping
  readonly canonicalAttribute: string
  readonly sourceTokenIds: readonly string[]
  readonly authorityRef: AttributeAuthorityRef
  readonly expansionCount: number
  readonly expandedValues: readonly string[]
  readonly perSelectionAmount: number
  readonly combinationCount: number
}

export interface FixedGroupItem extends ItemHead<'fixed-group'>, ItemPrice, ItemEnd {
  // amount, unit, sourcePricingBasis
  readonly combinationCount: 1
  readonly childBusinessCount: 1
  readonly totalAmount: number
  readonly grouping: ItemGrouping
}

export interface SelectionListItem extends ItemHead<'selection-list'>, ItemPrice, ItemEnd {
  // amount, unit, sourcePricingBasis
  readonly combinationCount: number
  readonly childBusinessCount: number
  readonly totalAmount: number
  readonly grouping: ItemGrouping
}

export interface SystemCombinationItem extends ItemHead<'system-combination'>, ItemPrice, ItemEnd {
  readonly selectionPool: readonly string[]
  readonly chooseCount: number
  readonly combinationCount: number
  readonly perCombinationAmount: number
  // amount, unit, sourcePricingBasis
  readonly childBusinessCount: number
  readonly totalAmount: number
  readonly generatedCombinations: readonly (readonly string[])[]
  readonly generatedCombinationBetTypes?: readonly string[]
  readonly grouping: ItemGrouping
}

export interface BankerDragItem extends ItemHead<'banker-drag'>, ItemPrice, ItemEnd {
  readonly bankerSelections: readonly string[]
  readonly dragSelections: readonly string[]
  // The next three only for numbers dragging a zodiac or an attribute.
  readonly dragSourceZodiacs?: readonly string[]
  readonly dragSourceTokenIds?: readonly string[]
  readonly dragExpandedValues?: readonly string[]
  readonly chooseCount: number
  readonly combinationCount: number
  readonly perCombinationAmount: number
  // amount, unit, sourcePricingBasis
  readonly childBusinessCount: number
  readonly totalAmount: number
  readonly generatedCombinations: readonly (readonly string[])[]
  readonly grouping: ItemGrouping
}

export interface ZodiacBankerDragItem extends ItemHead<'zodiac-banker-drag'>, ItemPrice, ItemEnd {
  readonly bankerSourceZodiacs: readonly string[]
  readonly dragSourceZodiacs: readonly string[]
  readonly bankerSourceTokenIds: readonly string[]
  readonly dragSourceTokenIds: readonly string[]
  readonly bankerAuthorityRef: AttributeAuthorityRef
  readonly dragAuthorityRef: AttributeAuthorityRef
  readonly bankerExpandedValues: readonly string[]
  readonly dragExpandedValues: readonly string[]
  readonly chooseCount: 2
  readonly combinationCount: number
  readonly perCombinationAmount: number
  // amount, unit, sourcePricingBasis
  readonly childBusinessCount: number
  readonly totalAmount: number
  readonly generatedCombinations: readonly (readonly string[])[]
  readonly grouping: ItemGrouping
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
  readonly derivationKind?: SemanticSelectionDerivation['kind']
  readonly explicitPerNumberPricing?: true
  readonly controlledPerNumberPricing?: true
  readonly groupingKind: GroupingKind | 'unresolved'
  readonly pricingBasis: PricingBasis
  readonly pricingSourceRole?: NonNullable<SemanticPricingScope['sourceRole']>
}

export const projectionFailure = (...reasonCodes: readonly string[]): ScopedProjectionFailure => ({
  ok: false,
  reasonCodes: [...new Set(reasonCodes)],
  containsSourceText: false,
  mayAffectRecognitionResult: false,
})

/** A bundle whose every slot is resolved, ready to become business items. */
export interface ResolvedBundle {
  readonly scopedBundle: ScopedClauseBundle
  readonly selection: SemanticSelectionIntent
  readonly grouping: SemanticGroupingIntent
  readonly group: SemanticIntentGroup
  /** Otherwise `group` is the first of several. */
  readonly hasOneGroup: boolean
  readonly gameplay: string
  readonly amount: number
  readonly unit: string | undefined
  readonly groupingKind: GroupingKind
  readonly basis: PricingBasis
  /** Tells the basis too: whatever is paid for has one basis in all contracts. */
  readonly target: PricingTarget
  readonly contract: SemanticPricingContract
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
  { scopedBundle, groupingKind }: ResolvedBundle,
  gameplay: string,
  businessItems: readonly NormalizedBusinessItem[],
): ScopedProjection {
  const { clauseId, parentGroupingId } = scopedBundle
  return {
    ok: true,
    structure: {
      schemaVersion: NORMALIZED_SCOPED_BUSINESS_STRUCTURE_SCHEMA_VERSION,
      knowledgeIds: projectionKnowledgeIds(scopedBundle),
      sourceClauseId: clauseId,
      ...(parentGroupingId && { parentGroupingIntentId: parentGroupingId }),
      gameplay,
      groupingKind,
      businessItems,
      childBusinessCount: sumOver(businessItems, 'childBusinessCount'),
      totalAmount: sumOver(businessItems, 'totalAmount'),
      containsSourceText: false,
      mayAffectRecognitionResult: false,
    },
  }
}

export const sumOver = (
  items: readonly NormalizedBusinessItem[],
  member: 'childBusinessCount' | 'combinationCount' | 'totalAmount',
): number => items.reduce((sum, item) => sum + item[member], 0)

function projectionKnowledgeIds({ bundle, sharedParentGroupingId }: ScopedClauseBundle): readonly string[] {
  const { gameplay, selection, grouping, pricing } = clauseIntents(bundle)
  return uniqueKnowledgeIds(
    gameplay.knowledgeIds ?? [],
    selection.knowledgeIds ?? [],
    grouping.knowledgeIds ?? [],
    pricing.knowledgeIds ?? [],
    sharedParentGroupingId ? ['scope.shared-parent'] : [],
  )
}

// The members that items share, in the order in which they stand there.

/** Every item starts with it: one that started with a spread would get a hidden class of its own. */
export const itemId = ({ scopedBundle }: ResolvedBundle, groupId: string): string =>
  `normalized-${scopedBundle.clauseId}-${groupId}`

export const itemHead = <Kind extends NormalizedBusinessItem['kind']>(
  { scopedBundle, gameplay }: ResolvedBundle,
  kind: Kind,
  selections: readonly string[],
): Omit<ItemHead<Kind>, 'businessItemId'> => ({ sourceClauseId: scopedBundle.clauseId, kind, gameplay, selections })

export const itemPrice = ({ amount, unit, basis }: ResolvedBundle): ItemPrice => ({
  amount,
  ...(unit && { unit }),
  sourcePricingBasis: basis,
})

/** How often the amount is paid, and what that comes to. */
export const itemStakes = <Count extends number>({ amount }: ResolvedBundle, childBusinessCount: Count) => ({
  childBusinessCount,
  totalAmount: semanticCountedAmount(amount, childBusinessCount),
})

export const itemGrouping = (
  { scopedBundle, grouping }: ResolvedBundle,
  { groupId, parentGroupId }: SemanticIntentGroup,
): ItemGrouping => ({
  parentGroupingIntentId: scopedBundle.parentGroupingId || scopedBundle.sharedParentGroupingId || grouping.intentId,
  sourceGroupId: groupId,
  ...(parentGroupId && { parentGroupId }),
})
