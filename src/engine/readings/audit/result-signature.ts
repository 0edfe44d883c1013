/** What a signature reads of a formal order. */
export interface SignedOrder {
  readonly region?: string | null | undefined
  readonly betType?: string | null | undefined
  readonly selections: readonly string[]
  readonly mode?: string | null | undefined
  readonly amountMarker?: string | null | undefined
  readonly amountPerSelection?: number | null | undefined
  readonly totalAmount?: number | null | undefined
  readonly combinationSize?: number | null | undefined
  readonly combinationCount?: number | null | undefined
  readonly generatedCombinations?: readonly (readonly string[])[] | null | undefined
  readonly generatedCombinationBetTypes?: readonly string[] | null | undefined
  readonly bankerSelections?: readonly string[] | null | undefined
  readonly dragSelections?: readonly string[] | null | undefined
  readonly nickname?: string | null | undefined
  readonly sourceStart?: number | null | undefined
  readonly sourceEnd?: number | null | undefined
}

/** The business of an order with its sender and its place. */
export const semanticOrderResultSignature = (order: SignedOrder): string =>
  signature(order, order.nickname ?? null, [order.sourceStart ?? null, order.sourceEnd ?? null])

/** What an order says, without its sender and place. */
export const semanticCoreOrderBusinessSignature = (order: SignedOrder): string => signature(order, null, null)

/**
 * Equal business has an equal text, and only then. An absent region or amount leaves its key out; an absent combination
 * or sender is written as null.
 */
const signature = (
  order: SignedOrder,
  nickname: string | null,
  sourceRange: readonly [start: number | null, end: number | null] | null,
): string =>
  JSON.stringify({
    region: order.region,
    gameplay: order.betType,
    selections: order.selections,
    pricingBasis: order.mode ?? order.amountMarker ?? 'per-selection',
    amount: order.amountPerSelection,
    totalAmount: order.totalAmount,
    combinationSize: order.combinationSize ?? null,
    combinationCount: order.combinationCount ?? null,
    generatedCombinations: order.generatedCombinations ?? null,
    generatedCombinationBetTypes: order.generatedCombinationBetTypes ?? null,
    bankerSelections: order.bankerSelections ?? null,
    dragSelections: order.dragSelections ?? null,
    nickname,
    sourceRange,
  })
