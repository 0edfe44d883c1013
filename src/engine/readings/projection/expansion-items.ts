/*
 * Turns a resolved bundle whose selections are derived from what was written into one business
 * item. The kind of derivation picks a builder, which checks that the pricing fits and returns
 * either an item or a reason code as a plain string. The entry function wraps that result as a
 * projection or a failure, and passes on undefined when the bundle does not belong here. Where
 * combinations are drawn, the builders rely on the helpers from the grouped items.
 */
import type { GroupingKind, PricingBasis } from '../../gameplay/pricing-contracts'
import type { SemanticSelectionSource } from '../../terms/selection-operands'
import type { TailMode } from '../intents/intent-bundle'
import {
  type Derivation,
  groupSelections,
  itemBets,
  itemId,
  type NormalizedBusinessItem,
  projected,
  projectionFailure,
  type ResolvedBundle,
  type ScopedProjectionResult,
} from './business-structure'
import { combinationBetTypes, generatedCombinations, systemCombination } from './grouped-items'

/** Packages, tails, unions, zodiacs and attributes: selections that stand for more than is written. */
export function projectExpansion(resolved: ResolvedBundle): ScopedProjectionResult | undefined {
  const item = expansionItem(resolved)
  if (item === undefined) return undefined
  // The structure takes its play from the item, not from the bundle, so 平尾0尾10 is 平尾零尾 on both
  // levels.
  return typeof item === 'string' ? projectionFailure(item) : projected(resolved, item.gameplay, [item])
}

/** The item, or why there is none; nothing where the selections stand for themselves. */
function expansionItem(resolved: ResolvedBundle): NormalizedBusinessItem | string | undefined {
  // The first three kinds of derivation decide alone; the later branches also look at the
  // selection kind.
  const { selectionKind: kind, derivation } = resolved.selection
  if (derivation?.kind === 'package-attribute-reference') return packageAttribute(resolved, derivation)
  if (derivation?.kind === 'tail-selection') return tailSelection(resolved, derivation)
  if (derivation?.kind === 'parallel-selection-expansion') return parallelSelection(resolved, derivation)

  if (derivation?.kind === 'zodiac-expansion' && kind === 'zodiac') return zodiacExpansion(resolved, derivation)

  const isAttribute = derivation?.kind === 'attribute-expansion' || derivation?.kind === 'attribute-expression'
  // A number attribute has to end here with an item or a reason, even if nothing was derived from
  // it. A package attribute does so only when it was expanded into numbers; other selections are
  // left to the caller as undefined.
  if (kind !== 'number-attribute' && !(kind === 'package-attribute' && isAttribute)) return undefined
  // Tested before the numbers, so the pricing reason wins when both are missing.
  if (resolved.target !== 'expanded-selection') return 'attribute-pricing-unresolved'
  return isAttribute ? attributeNumbers(resolved, derivation) : 'attribute-expansion-unavailable'
}

/** 包红波100 */
function packageAttribute(
  resolved: ResolvedBundle,
  { packageSelection }: Derivation<'package-attribute-reference'>,
): NormalizedBusinessItem | string {
  const { group, target } = resolved
  // A package is a single bet, 包红波100 being 1 × 100 = 100, so a price for anything but the order
  // cannot apply.
  if (target !== 'order') return 'pricing-basis-mismatch'
  return {
    businessItemId: itemId(resolved, group.groupId),
    kind: 'package-attribute',
    gameplay: resolved.gameplay,
    selections: [packageSelection],
    ...itemBets(resolved, 1),
  }
}

// Tails

/** 平尾5尾100, 三连尾123尾各组10, 复式二连尾123尾各组10 */
function tailSelection(
  resolved: ResolvedBundle,
  { tailMode, chooseCount }: Derivation<'tail-selection'>,
): NormalizedBusinessItem | string {
  const { selection, groupingKind, basis, group } = resolved
  const [tailGrouping, tailBasis] = TAIL_PRICES[tailMode]
  // Grouping and basis must both fit the tail mode; a match in one of them is not enough.
  if (groupingKind !== tailGrouping || basis !== tailBasis) return 'pricing-basis-mismatch'

  const tails = selection.items.map(({ normalizedValue }) => normalizedValue)
  if (tailMode === 'linked-tail-system') return linkedTailSystem(resolved, tails, chooseCount)
  // All tails together are one combination and one bet: 三连尾1尾2尾3尾10 is 1 × 10, not 3 × 10.
  return {
    businessItemId: itemId(resolved, group.groupId),
    kind: 'tail-selection',
    gameplay: tails.includes('0') ? withZeroTail(resolved.gameplay, tailMode) : resolved.gameplay,
    selections: tails,
    chooseCount,
    generatedCombinations: [tails],
    ...itemBets(resolved, 1),
  }
}

/**
 * The grouping and the pricing basis that each tail mode requires. The Record type makes the
 * compiler ask for an entry when a mode is added.
 */
const TAIL_PRICES: Readonly<Record<TailMode, readonly [GroupingKind, PricingBasis]>> = {
  'ping-tail': ['single-selection-list', 'per-order'],
  'linked-tail-fixed': ['fixed-groups', 'per-source-group'],
  'linked-tail-system': ['system-combination', 'per-generated-combination'],
}

/**
 * A linked play that already ends in 带零尾 is kept, so the suffix is not doubled.
 */
function withZeroTail(gameplay: string, tailMode: TailMode): string {
  if (tailMode === 'ping-tail') return '平尾零尾'
  return gameplay.endsWith('带零尾') ? gameplay : `${gameplay}带零尾`
}

/**
 * Tails 0 1 2 taken two at a time give 3 combinations, so 各10 comes to 30. The item keeps the
 * plain play, because only some combinations may hold the tail 0; their categories are listed
 * beside them.
 */
function linkedTailSystem(
  resolved: ResolvedBundle,
  tails: readonly string[],
  chooseCount: number,
): NormalizedBusinessItem | string {
  const { grouping, group, gameplay } = resolved
  // Without pools the group must still select as many values as there are tails, or one was lost
  // on the way. With pools this count is not compared, as the combinations are then drawn from the
  // pools.
  const isWhole =
    grouping.selectionPools !== undefined || groupSelections(resolved, group.selectionTokenIds).length === tails.length
  if (grouping.chooseCount !== chooseCount || !isWhole) return 'invalid-selection-group'

  const combinations = generatedCombinations(resolved, tails, chooseCount)
  if (combinations.length === 0) return 'invalid-selection-group'
  return {
    businessItemId: itemId(resolved, group.groupId),
    kind: 'tail-selection',
    gameplay,
    selections: tails,
    chooseCount,
    generatedCombinations: combinations,
    // The odds know two linked tails as 连尾.
    ...combinationBetTypes(gameplay === '二连尾' ? '连尾' : gameplay, combinations),
    ...itemBets(resolved, combinations.length),
  }
}

// Numbers of which each is a bet

/** 01加鼠加红波各10 */
function parallelSelection(
  resolved: ResolvedBundle,
  { operator, sources, expandedValues }: Derivation<'parallel-selection-expansion'>,
): NormalizedBusinessItem | string {
  if (resolved.target !== 'expanded-selection') return 'pricing-basis-mismatch'

  // A range may be a single source, but a union needs at least two. As the minimum is never 0, an
  // empty list of sources cannot pass through every() below.
  const fewest = operator === 'inclusive-range' ? 1 : 2
  // One source that is empty or in doubt refuses the whole union. Dropping just that source would
  // leave an order with fewer bets than were written.
  const isProved = (source: SemanticSelectionSource): boolean => source.expandedValues.length > 0 && !source.isDoubtful
  const isSound = expandedValues.length > 0 && sources.length >= fewest && sources.every(isProved)
  if (!isSound) return 'unsupported-structure'

  return betsOnEach(resolved, 'parallel-selection-expansion', expandedValues)
}

/** 鼠牛各数10; under 复式 the numbers of the signs are a pool. */
function zodiacExpansion(
  resolved: ResolvedBundle,
  { expandedValues }: Derivation<'zodiac-expansion'>,
): NormalizedBusinessItem | string {
  if (expandedValues.length === 0) return 'unsupported-structure'
  // Has to come before the target check, which applies to numbers that are bets one by one. Under
  // 复式 the combinations are the bets: 鼠牛 has 8 numbers, which make 8 × 7 / 2 = 28 pairs.
  if (resolved.groupingKind === 'system-combination') return systemCombination(resolved, expandedValues)
  if (resolved.target !== 'expanded-selection') return 'pricing-basis-mismatch'

  return betsOnEach(resolved, 'zodiac-expansion', expandedValues)
}

/** 红波的大数各数10, 单数各数10 */
function attributeNumbers(
  resolved: ResolvedBundle,
  derivation: Derivation<'attribute-expression' | 'attribute-expansion'>,
): NormalizedBusinessItem | string {
  const isExpression = derivation.kind === 'attribute-expression'
  // The set counts a repeated number as one bet and keeps the order of first appearance.
  const numbers = new Set(isExpression ? derivation.resolvedValues : derivation.expandedValues)
  if (numbers.size === 0) {
    // The two kinds fail for different reasons: attributes that share no number, or an attribute
    // with no numbers to show.
    return isExpression ? 'attribute-expression-empty-intersection' : 'attribute-expansion-unavailable'
  }
  return betsOnEach(resolved, derivation.kind, [...numbers])
}

/** An item whose numbers are bets of their own. */
const betsOnEach = (
  resolved: ResolvedBundle,
  kind: NormalizedBusinessItem['kind'],
  selections: readonly string[],
): NormalizedBusinessItem => ({
  businessItemId: itemId(resolved, resolved.group.groupId),
  kind,
  gameplay: resolved.gameplay,
  selections,
  ...itemBets(resolved, selections.length),
})
