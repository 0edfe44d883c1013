// Not built yet.

/** Enters the logic fingerprint of the engine. */
export const GENERATED_COMBINATION_BET_TYPE_DERIVATION_VERSION = 'generated-combination-bet-type-derivation-v1'

export interface LinkedTailBetTypes {
  readonly base: string
  readonly withZero: string
}

/** 三连尾: 三连尾, and 三连尾带零尾 for a combination that holds the tail 0. */
export function linkedTailBetTypes(gameplay: string): LinkedTailBetTypes | undefined {
  return undefined
}

/**
 * 二连肖 鼠牛马复式: the odds category of each combination, by whether it holds the main zodiac or the tail 0.
 * Nothing where a play has one category for the whole order.
 */
export function deriveGeneratedCombinationBetTypes(
  gameplay: string,
  combinations: readonly (readonly string[])[],
): readonly string[] | undefined {
  return undefined
}
