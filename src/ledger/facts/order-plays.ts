// Not built yet.

import type { FormalOrder } from '../../engine/orders/wire-records'
import type { RecognisedOrder } from '../records/order-records'

/** What an edit of a message or of its leftovers may change in an order. */
export const editableFactKeys = [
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
  return false
}

/** The play by which it is calculated: 平特二连肖 is 二连肖. */
export function canonicalOrderPlay(value: unknown): string {
  return String(value ?? '').trim()
}

/** The bet type whose odds count. */
export function pricingPlay(order: RecognisedOrder): string {
  return canonicalOrderPlay(order.gameplay)
}

/** The bet type of a part of an order: 波色 on 红 alone is 包红波. */
export function factPricingKey(order: RecognisedOrder, play: string): string {
  return play
}

export function orderCategoryTag(order: RecognisedOrder): '带主肖' | '零尾' | null {
  return null
}

/** What stands before the selections of an order: 香港/二连肖. */
export function prefix(order: RecognisedOrder): string {
  return ''
}

export function selectedNumbers(order: RecognisedOrder): readonly number[] {
  return []
}

export function displayedSelections(order: RecognisedOrder): readonly string[] {
  return []
}

export function specialNumberOrder(order: RecognisedOrder): boolean {
  return order.gameplay === '特码'
}

/** 二中二 between two pools of numbers. */
export function numberBankerPool(order: RecognisedOrder): boolean {
  return false
}
