import { oncePer } from '../../language/once-per'

/** What orders and signatures call by one name. */
interface SignedFacts {
  readonly region?: string | null | undefined
  readonly selections: readonly string[]
  readonly totalAmount?: number | null | undefined
  readonly combinationSize?: number | null | undefined
  readonly combinationCount?: number | null | undefined
  readonly generatedCombinations?: readonly (readonly string[])[] | null | undefined
  readonly generatedCombinationBetTypes?: readonly string[] | null | undefined
  readonly bankerSelections?: readonly string[] | null | undefined
  readonly dragSelections?: readonly string[] | null | undefined
  readonly nickname?: string | null | undefined
}

/** The business of an order or of a projected item. */
export interface SemanticBusinessResultSignature extends SignedFacts {
  readonly gameplay?: string | null | undefined
  readonly pricingBasis?: string | null | undefined
  readonly amount?: number | null | undefined
  readonly sourceRange?: readonly [start: number | null, end: number | null] | null | undefined
}

/** What a signature reads of a formal order. */
export interface SignedOrder extends SignedFacts {
  readonly betType?: string | null | undefined
  readonly mode?: string | null | undefined
  readonly amountMarker?: string | null | undefined
  readonly amountPerSelection?: number | null | undefined
  readonly sourceStart?: number | null | undefined
  readonly sourceEnd?: number | null | undefined
}

/** Stages hand on most of an order as it is, and then nothing need be written out to see that it says the same. */
export const areEqualSignatures = (a: SemanticBusinessResultSignature, b: SemanticBusinessResultSignature): boolean =>
  a === b ||
  SIGNED_MEMBERS.every((name) => a[name] === b[name]) ||
  serializeSemanticBusinessResultSignature(a) === serializeSemanticBusinessResultSignature(b)

const SIGNED_MEMBERS = [
  'region',
  'gameplay',
  'selections',
  'pricingBasis',
  'amount',
  'totalAmount',
  'combinationSize',
  'combinationCount',
  'generatedCombinations',
  'generatedCombinationBetTypes',
  'bankerSelections',
  'dragSelections',
  'nickname',
  'sourceRange',
] as const satisfies readonly (keyof SemanticBusinessResultSignature)[]

/**
 * Equal business has an equal text, and only then. An absent region or amount leaves its key out; an absent combination
 * or sender is written as null.
 */
export function serializeSemanticBusinessResultSignature(signature: SemanticBusinessResultSignature): string {
  return JSON.stringify({
    region: signature.region,
    gameplay: signature.gameplay,
    selections: signature.selections,
    pricingBasis: signature.pricingBasis,
    amount: signature.amount,
    totalAmount: signature.totalAmount,
    combinationSize: signature.combinationSize ?? null,
    combinationCount: signature.combinationCount ?? null,
    generatedCombinations: signature.generatedCombinations ?? null,
    generatedCombinationBetTypes: signature.generatedCombinationBetTypes ?? null,
    bankerSelections: signature.bankerSelections ?? null,
    dragSelections: signature.dragSelections ?? null,
    nickname: signature.nickname ?? null,
    sourceRange: signature.sourceRange ?? null,
  })
}

/** A stage that leaves an order alone hands on the same record, which is signed once. */
export const semanticOrderResultSignature = oncePer(
  (order: SignedOrder): SemanticBusinessResultSignature => ({
    nickname: order.nickname,
    sourceRange: [order.sourceStart ?? null, order.sourceEnd ?? null],
    ...semanticCoreOrderBusinessSignature(order),
  }),
)

/** What an order says, without its sender and place. */
export const semanticCoreOrderBusinessSignature = (order: SignedOrder): SemanticBusinessResultSignature => ({
  region: order.region,
  gameplay: order.betType,
  selections: order.selections,
  pricingBasis: order.mode ?? order.amountMarker ?? 'per-selection',
  amount: order.amountPerSelection,
  totalAmount: order.totalAmount,
  combinationSize: order.combinationSize,
  combinationCount: order.combinationCount,
  generatedCombinations: order.generatedCombinations,
  generatedCombinationBetTypes: order.generatedCombinationBetTypes,
  bankerSelections: order.bankerSelections,
  dragSelections: order.dragSelections,
})
