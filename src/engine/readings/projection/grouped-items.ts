import { combinations, generateBankerDragCombinations } from '../../evidence/roles/banker-drag-groups'
import type { SemanticSelectionGroup } from '../../evidence/roles/bracket-groups'
import { mapped } from '../../language/lists'
import { currentMainZodiac } from '../../numbers/attribute-contexts'
import type { SemanticBankerDragGroup } from '../../terms/banker-drag-facts'
import { generateSemanticPoolCombinations } from '../../terms/pool-combinations'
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

/** Lists, fixed groups, 复式 and 胆拖: selections that stand for themselves. */
export function projectGroups(resolved: ResolvedBundle): ScopedProjectionResult {
  const outcomes = groupedItems(resolved)
  const reason = outcomes.find((outcome) => typeof outcome === 'string')
  if (reason !== undefined) return projectionFailure(reason)

  const items = outcomes.filter((outcome) => typeof outcome !== 'string')
  return projected(resolved, resolved.gameplay, items)
}

/** The items, or in place of one the reason why it cannot be told. */
function groupedItems(resolved: ResolvedBundle): readonly (NormalizedBusinessItem | string)[] {
  const { groupingKind, grouping } = resolved
  switch (groupingKind) {
    case 'banker-drag':
      return [bankerDrag(resolved)]
    case 'fixed-groups':
      return grouping.groups.map((group) => fixedGroup(resolved, group))
    case 'system-combination':
      return [writtenSystem(resolved)]
    case 'single-selection-list':
      return selectionLists(resolved)
    default:
      return groupingKind satisfies never
  }
}

// Lists and groups

/** 01.02各10. 家禽每肖10 is a bet for each sign of the family, as if the signs were written. */
function selectionLists(resolved: ResolvedBundle): readonly (NormalizedBusinessItem | string)[] {
  const { group, selection, gameplay } = resolved
  const selections = groupSelections(resolved, group.selectionTokenIds)
  const isWhole = selections.length === selection.items.length
  // Signs that are linked are groups, even if there is but one.
  if (!isWhole || LINKED_ZODIACS.test(gameplay)) return ['invalid-selection-group']

  const isFamily = /^(?:特肖|平特一肖)$/.test(gameplay) && selections.length > group.selectionTokenIds.length
  if (!isFamily) return [selectionList(resolved, selections, group.groupId)]
  return selections.map((sign) => selectionList(resolved, [sign], `${group.groupId}-${sign}`))
}

function selectionList(
  resolved: ResolvedBundle,
  selections: readonly string[],
  groupId: string,
): NormalizedBusinessItem {
  const { gameplay, target } = resolved
  const count = target === 'order' ? 1 : selections.length
  return {
    businessItemId: itemId(resolved, groupId),
    kind: 'selection-list',
    // 特码05 17各10 马20: a sign is 特肖 below 特码, too.
    gameplay: /^特[码肖]$/.test(gameplay) ? withMainZodiac(gameplay, selections) : gameplay,
    selections,
    ...itemBets(resolved, count),
  }
}

/** 三中三 01.02.03/04.05.06各组10 */
function fixedGroup(resolved: ResolvedBundle, group: SemanticSelectionGroup): NormalizedBusinessItem | string {
  const { gameplay } = resolved
  const selections = groupSelections(resolved, group.selectionTokenIds)
  if (selections.length === 0) return 'invalid-selection-group'
  return {
    businessItemId: itemId(resolved, group.groupId),
    kind: 'fixed-group',
    gameplay: LINKED_ZODIACS.test(gameplay) ? withMainZodiac(gameplay, selections) : gameplay,
    selections,
    ...itemBets(resolved, 1),
  }
}

const LINKED_ZODIACS = /^平?[二三四五]连肖(?:带主肖)?$/

/** The main zodiac has odds of its own. */
const withMainZodiac = (gameplay: string, zodiacs: readonly string[]): string =>
  zodiacs.includes(currentMainZodiac()) && !gameplay.endsWith('带主肖')
    ? `${gameplay.replace('码', '肖')}带主肖`
    : gameplay

// 复式

function writtenSystem(resolved: ResolvedBundle): NormalizedBusinessItem | string {
  const { grouping, group, selection } = resolved
  const values =
    grouping.selectionPools?.flatMap((pool) => pool.values) ?? groupSelections(resolved, group.selectionTokenIds)
  // A group that has lost a selection is no pool, and nothing can be drawn from it.
  return systemCombination(resolved, values.length === selection.items.length ? values : [])
}

/** 三中三复式 01.02.03.04各组10: every combination of the pool is a bet. */
export function systemCombination(
  resolved: ResolvedBundle,
  selectionPool: readonly string[],
): NormalizedBusinessItem | string {
  const { group, grouping, gameplay } = resolved
  const { chooseCount } = grouping
  if (chooseCount === undefined) return 'choose-count-missing'

  const drawn = generatedCombinations(resolved, selectionPool, chooseCount)
  if (drawn.length === 0) return 'invalid-selection-group'
  return {
    businessItemId: itemId(resolved, group.groupId),
    kind: 'system-combination',
    gameplay,
    selections: selectionPool,
    ...betsOnCombinations(resolved, chooseCount, drawn),
    ...combinationBetTypes(gameplay, drawn),
  }
}

/** One value from each pool, where the message has several; else every choice from the only one. */
export const generatedCombinations = (
  { grouping: { selectionPools } }: ResolvedBundle,
  values: readonly string[],
  chooseCount: number,
): readonly (readonly string[])[] =>
  selectionPools ? generateSemanticPoolCombinations(selectionPools) : combinations(values, chooseCount)

/** The odds category of each combination, where they can differ. */
export function combinationBetTypes(
  gameplay: string,
  drawn: readonly (readonly string[])[],
): Pick<NormalizedBusinessItem, 'generatedCombinationBetTypes'> {
  const generatedCombinationBetTypes = deriveGeneratedCombinationBetTypes(gameplay, drawn)
  return { ...(generatedCombinationBetTypes && { generatedCombinationBetTypes }) }
}

/** What 复式 and 胆拖 have in common. */
const betsOnCombinations = (resolved: ResolvedBundle, chooseCount: number, drawn: readonly (readonly string[])[]) => ({
  chooseCount,
  ...itemBets(resolved, drawn.length),
  generatedCombinations: drawn,
})

// 胆拖

interface DragOrder extends ResolvedBundle {
  readonly bankerDragGroup: SemanticBankerDragGroup
  readonly chooseCount: number
}

/** 二中二 01拖02.03各组10 */
function bankerDrag(resolved: ResolvedBundle): NormalizedBusinessItem | string {
  const { scopedBundle, grouping, selection } = resolved
  const { bankerDragGroup, chooseCount } = grouping
  if (scopedBundle.sharedParentGroupingId) return 'banker-drag-structure-conflict'
  if (!bankerDragGroup || chooseCount === undefined) return 'unsupported-structure'

  const order = { ...resolved, bankerDragGroup, chooseCount }
  const { derivation } = selection
  switch (derivation?.kind) {
    case 'authority-banker-drag-expansion':
      return authorityBankerDrag(order, derivation)
    case 'zodiac-banker-drag-expansion':
      return zodiacBankerDrag(order, derivation)
    case 'mixed-banker-drag-expansion':
      return mixedBankerDrag(order, derivation)
    default: {
      const bankers = groupSelections(resolved, bankerDragGroup.bankerSelectionTokenIds)
      const drags = groupSelections(resolved, bankerDragGroup.dragSelectionTokenIds)
      const drawn = generateBankerDragCombinations(bankers, drags, chooseCount)
      return drawn.length > 0 ? bankerDragItem(order, bankers, drags, drawn) : 'invalid-selection-group'
    }
  }
}

/** 鼠拖3尾: written numbers are bankers together, the numbers of a sign or an attribute one by one. */
function authorityBankerDrag(
  order: DragOrder,
  { banker, drag }: Derivation<'authority-banker-drag-expansion'>,
): NormalizedBusinessItem | string {
  const bankers = banker.expandedValues
  const areTogether = banker.sourceKind === 'number'
  const drags = areTogether ? without(drag.expandedValues, bankers) : drag.expandedValues
  const drawn = (areTogether ? [bankers] : bankers.map((value) => [value])).flatMap((set) =>
    generateBankerDragCombinations(set, without(drags, set), order.chooseCount),
  )
  return drawn.length > 0 ? bankerDragItem(order, bankers, drags, drawn) : 'invalid-selection-group'
}

/** 01拖鼠 */
function mixedBankerDrag(
  order: DragOrder,
  { banker, drag }: Derivation<'mixed-banker-drag-expansion'>,
): NormalizedBusinessItem | string {
  const bankers = banker.sourceNumbers
  const drags = without(drag.expandedValues, bankers)
  const drawn = generateBankerDragCombinations(bankers, drags, order.chooseCount)
  if (drawn.length === 0) return 'zodiac-banker-drag-authority-missing'
  return bankerDragItem(order, bankers, drags, drawn)
}

const bankerDragItem = (
  order: DragOrder,
  bankerSelections: readonly string[],
  dragSelections: readonly string[],
  drawn: readonly (readonly string[])[],
): NormalizedBusinessItem => ({
  businessItemId: itemId(order, order.bankerDragGroup.groupId),
  kind: 'banker-drag',
  gameplay: order.gameplay,
  selections: [...bankerSelections, ...dragSelections],
  bankerSelections,
  dragSelections,
  ...betsOnCombinations(order, order.chooseCount, drawn),
})

/** 鼠拖牛虎: each number of the one sign with each number of the others. */
function zodiacBankerDrag(
  order: DragOrder,
  { banker, drag }: Derivation<'zodiac-banker-drag-expansion'>,
): NormalizedBusinessItem | string {
  const isSound =
    order.chooseCount === 2 &&
    banker.sourceZodiacs.length === 1 &&
    drag.sourceZodiacs.length > 0 &&
    [banker, drag].every(({ expandedValues }) => expandedValues.length > 0)
  if (!isSound) return 'zodiac-banker-drag-authority-missing'

  const drawn = banker.expandedValues.flatMap((value) =>
    without(drag.expandedValues, [value]).map((other) => [value, other]),
  )
  return { ...bankerDragItem(order, banker.expandedValues, drag.expandedValues, drawn), kind: 'zodiac-banker-drag' }
}

const without = (values: readonly string[], others: readonly string[]): readonly string[] =>
  values.filter((value) => !others.includes(value))

// The odds categories of combinations

/** Enters the logic fingerprint of the engine. */
export const GENERATED_COMBINATION_BET_TYPE_DERIVATION_VERSION = 'generated-combination-bet-type-derivation-v1'

/**
 * 二连肖 鼠牛马复式: the odds category of each combination, by whether it holds the main zodiac or the tail 0.
 * Nothing where a play has one category for the whole order.
 */
export function deriveGeneratedCombinationBetTypes(
  gameplay: string,
  combinations: readonly (readonly string[])[],
): readonly string[] | undefined {
  const [, linkedZodiacs] = /^([二三四五]连肖)(?:带主肖)?$/.exec(gameplay) ?? []
  if (linkedZodiacs) {
    const mainZodiac = currentMainZodiac()
    return mapped(combinations, (zodiacs) => (zodiacs.includes(mainZodiac) ? `${linkedZodiacs}带主肖` : linkedZodiacs))
  }
  const linkedTails = linkedTailBetTypes(gameplay)
  return linkedTails && combinations.map((tails) => (tails.includes('0') ? linkedTails.withZero : linkedTails.base))
}

interface LinkedTailBetTypes {
  readonly base: string
  readonly withZero: string
}

/** 三连尾: 三连尾, and 三连尾带零尾 for a combination that holds the tail 0. */
function linkedTailBetTypes(gameplay: string): LinkedTailBetTypes | undefined {
  // The catalog calls two linked tails 连尾, and only with the tail 0 二连尾.
  if (gameplay === '连尾' || gameplay === '二连尾带零尾') return { base: '连尾', withZero: '二连尾带零尾' }

  const [, base] = /^([三四五]连尾)(?:带零尾)?$/.exec(gameplay) ?? []
  return base ? { base, withZero: `${base}带零尾` } : undefined
}
