import { mapped } from '../../language/lists'
import { currentMainZodiac } from '../../numbers/attribute-contexts'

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
