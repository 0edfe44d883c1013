import type { Zodiac } from '../../engine/numbers/zodiac-table'
import type { FormalOrder } from '../../engine/orders/wire-records'
import { gameplayDisplayPrefix, gameplayNameParts } from '../engine-access/engine'
import { shortRegionName } from '../records/draw-regions'
import type { RecognisedOrder } from '../records/order-records'
import { canonicalOrderPlay } from './plays'

/** The signs that an order may name. */
export const ZODIACS: readonly Zodiac[] = ['马', '蛇', '龙', '兔', '虎', '牛', '鼠', '猪', '狗', '鸡', '猴', '羊']

/** What an edit of a message or of its leftovers may change in an order. */
const editableFactKeys = [
  'region',
  'gameplay',
  'mode',
  'selections',
  'banker',
  'drag',
  'combinationSize',
  'combinationCount',
  'generatedCombinations',
  'generatedCombinationBetTypes',
  'sourceSelectionSemantics',
  'formalFacts',
  'attributeContextId',
  'amount',
  'totalAmount',
] as const satisfies readonly (keyof FormalOrder)[]

export function sameEditableFacts(left: RecognisedOrder, right: RecognisedOrder): boolean {
  return editableFactKeys.every((key) => JSON.stringify(left[key]) === JSON.stringify(right[key]))
}

/** The bet type whose odds count. */
export function pricingPlay(order: RecognisedOrder): string {
  const play = canonicalOrderPlay(order.gameplay)
  return play === '平特' ? '平特一肖' : play
}

/** The bet type of a part of an order: 波色 on 红 alone is 包红波. */
export function factPricingKey(order: RecognisedOrder, play: string): string {
  const [colour, ...others] = displayedSelections(order)
  return play === '波色' && colour !== undefined && !others.length ? `包${colour}波` : play
}

export function orderCategoryTag(order: RecognisedOrder): '带主肖' | '零尾' | null {
  return gameplayNameParts(order.gameplay)?.categoryTag ?? null
}

/** What stands before the selections of an order: 香港/二连肖. */
export function prefix(order: RecognisedOrder): string {
  return gameplayDisplayPrefix(`${shortRegionName(order.region)}/${order.gameplay}`, order.gameplay)
}

/** The numbers from 1 to 49 among the selections. */
export function selectedNumbers(order: RecognisedOrder): readonly number[] {
  return displayedSelections(order)
    .map(Number)
    .filter((number) => Number.isInteger(number) && number >= 1 && number <= 49)
}

/** Orders of damaged ledgers may have none. */
export function displayedSelections(order: Partial<RecognisedOrder>): readonly string[] {
  return order.selections ?? []
}

export function specialNumberOrder(order: RecognisedOrder): boolean {
  return order.gameplay === '特码'
}

/** 二中二 between two pools of numbers. */
export function numberBankerPool(order: RecognisedOrder): boolean {
  const { gameplay, formalFacts, sourceSelectionSemantics }: Partial<RecognisedOrder> = order
  return (
    canonicalOrderPlay(gameplay) === '二中二' &&
    formalFacts?.bankerMode === 'parallel-pools' &&
    sourceSelectionSemantics?.groupingKind === 'banker-drag' &&
    sourceSelectionSemantics.pricingBasis === 'per-generated-combination'
  )
}
