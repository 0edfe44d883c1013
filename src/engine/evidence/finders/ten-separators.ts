import { LatePattern } from '../../language/late-pattern'
import { oncePerText } from '../../language/once-per'
import { BLANK } from '../../language/source-text'
import { HAN_NUMERALS } from '../../numbers/han-numerals'
import { execWithLexicalPreflight, matchAllWithLexicalPreflight } from '../lexicon/lexical-preflight'
import { PRICING_AMOUNT_BRIDGE_PATTERN } from '../lexicon/price-patterns'
import { EACH_MARKER } from '../lexicon/pricing-markers'
import { REGION_WORD } from '../lexicon/region-words'
import { AMOUNT_TEXT, chineseAmountValue } from '../lexicon/written-amounts'
import { strongSegmentEnd, strongSegmentStart } from '../scan-text'

/** 05十12各10: every 十 between numbers that is no price of its own. */
export function numericFlankedChineseTenOffsets(text: string): ReadonlySet<number> {
  const separators = new Set<number>()
  if (!text.includes('十')) return separators

  let prices: PricedNumbers = { end: 0, arePriced: false }
  for (const { index: ten } of text.matchAll(FLANKED_TEN)) {
    const segmentEnd = strongSegmentEnd(text, ten)
    // A 十 among numbers that have been read already is what they are.
    if (ten + 1 >= prices.end) prices = readPricedNumbers(text, ten + 1, segmentEnd)
    if (!prices.arePriced && !isLastOfPricedNumbers(text, ten, segmentEnd)) separators.add(ten)
  }
  return separators
}

const FLANKED_TEN = new RegExp(`十(?<=\\d${BLANK}*十)(?=${BLANK}*\\d{1,2}(?!\\d))`, 'gu')

/** Those among them that separate the numbers of a priced pool. */
export const governedChineseTenNumberPoolSeparators = oncePerText((text): ReadonlySet<number> => {
  const separators = new Set<number>()
  const flanked = numericFlankedChineseTenOffsets(text)
  if (flanked.size === 0) return separators

  const prices = matchAllWithLexicalPreflight(text, PRICE)
  const pools = Array.from(text.matchAll(NUMBER_POOL), ({ index, 0: pool }) => ({ end: index + pool.length }))
  for (const ten of flanked) {
    const price = prices.find(({ index }) => index > ten)
    const pool = pools.find(({ end }) => end > ten)
    if (price && pool && price.index <= pool.end) separators.add(ten)
  }
  return separators
})

const PRICE = new LatePattern(`${EACH_MARKER}${BLANK}*${AMOUNT_TEXT}`, 'dgu')
const NUMBER_POOL = /[ \t\d.,，、十-]+/g

/** Numbers that have their price in Han numerals: 12二十 13三十. */
interface PricedNumbers {
  readonly end: number
  /** The last of them is a price beyond doubt, and so are those before it. */
  readonly arePriced: boolean
}

function readPricedNumbers(text: string, start: number, segmentEnd: number): PricedNumbers {
  let rest = text.slice(start, segmentEnd)
  for (let next = PRICED_NUMBER.exec(rest); next; next = NEXT_PRICED_NUMBER.exec(rest)) {
    const { price = '' } = next.groups ?? {}
    if (!(chineseAmountValue(price) > 0)) break
    rest = rest.slice(next[0].length)
    const isPrice = !(price === '十' ? NUMBER_OR_MARKER : MARKER).test(rest)
    if (isPrice) return { end: segmentEnd - rest.length, arePriced: true }
  }
  return { end: segmentEnd - rest.length, arePriced: false }
}

const NUMBER_AND_PRICE = `\\d{1,2}${BLANK}*(?<price>[${HAN_NUMERALS}]+)`
const PRICED_NUMBER = new RegExp(`^${BLANK}*${NUMBER_AND_PRICE}`, 'u')
const NEXT_PRICED_NUMBER = new RegExp(`^${BLANK}+${NUMBER_AND_PRICE}`, 'u')

/** 05十 17二十各5: 二十 has a price itself. Behind 十 a number may go on with the list: 05十12十08各5. */
const MARKER = new LatePattern(`^${BLANK}*${EACH_MARKER}`, 'u')
const NUMBER_OR_MARKER = new LatePattern(`^${BLANK}*(?:\\d|${EACH_MARKER})`, 'u')

/** 01各10 05十 12香港: behind a priced pair, and with only a number and a region to follow, 十 is the price of 05. */
function isLastOfPricedNumbers(text: string, ten: number, segmentEnd: number): boolean {
  if (!NUMBER_AND_REGION.test(text.slice(ten + 1, segmentEnd))) return false
  const before = text.slice(strongSegmentStart(text, ten), ten)
  return execWithLexicalPreflight(before, PRICE_AND_NUMBER) !== undefined
}

const NUMBER_AND_REGION = new LatePattern(`^${BLANK}+\\d{1,2}${BLANK}*${REGION_WORD}${BLANK}*$`, 'u')
const PRICE_AND_NUMBER = new LatePattern(
  `${EACH_MARKER}${PRICING_AMOUNT_BRIDGE_PATTERN}${AMOUNT_TEXT}${BLANK}+\\d{1,2}${BLANK}*$`,
  'u',
)
