import { LatePattern } from '../language/late-pattern'
import { oncePer } from '../language/once-per'
import { COLON, SPACE_OR_PUNCTUATION } from '../language/source-text'
import { HAN_NUMERALS } from '../numbers/han-numerals'
import { ZODIAC_TEXT } from '../numbers/zodiac-table'
import { PRICE_WORDS, surfaceFinder } from './heading-surfaces'

/** Lines of numbers between colons that end in a shared price, there or on the lines of the same kind under them. */
export const pricedColonChains = oncePer((lines: readonly string[]): ReadonlySet<number> => {
  const chains = new Set<number>()
  // Walking upwards: a line of numbers alone has the price of the line below.
  const isPriced = (index: number): boolean => chains.has(index) || beginsWithSharedPrice(lines[index] ?? '')
  for (let index = lines.length - 1; index >= 0; index--) {
    const line = lines[index] ?? ''
    const numbers = NUMBERS_BETWEEN_COLONS.exec(line)?.[0]
    if (numbers === undefined) continue
    const rest = line.slice(numbers.length)
    if (rest.trim() === '' ? isPriced(index + 1) : beginsWithSharedPrice(rest)) chains.add(index)
  }
  return chains
})

const NUMBERS_BETWEEN_COLONS = new RegExp(`^\\s*(?!\\d{4})\\d+(?:\\s*${COLON}\\s*\\d+)+(?:\\s*${COLON})?`, 'u')

const beginsWithSharedPrice = (text: string): boolean => priceWordsAt(text.normalize('NFKC').trim(), 0).length > 0

/** 20:15:32 over 特肖鸡100 tells when it was sent. Over 各10, 24各10 or 三中三20 it is three numbers. */
export const isClockOverOrder = (line: string, below: string): boolean =>
  CLOCK_WITH_SECONDS.test(line) && OPENS_ORDER.test(below) && !beginsWithSharedPrice(below)

const CLOCK_WITH_SECONDS = /^\s*(?:[01]?\d|2[0-3])(?:[:：][0-5]\d){2}\s*$/u
const OPENS_ORDER = new RegExp(`^\\s*\\p{L}(?:.*[${ZODIAC_TEXT}]|.*\\d[^\\d\\n]+\\d)`, 'u')

/** 各, 每个号: alone on a line, it belongs to an order. */
export const isPriceWord = (surface: string): boolean => PRICE_WORDS.includes(surface)

const priceWordsAt = surfaceFinder(PRICE_WORDS)

/** 01.02.03各: an order that waits for its price, so that the number below cannot be one of it. */
export function isExplicitlyUnpriced(content: readonly string[]): boolean {
  const text = content.join('\n').normalize('NFKC')
  return ENDS_BEFORE_PRICE.test(text) && !MARKER_WITH_PRICE.test(text)
}

const PER_NUMBER = '各[号数字]?'
const ENDS_BEFORE_PRICE = new LatePattern(`\\d\\s*(?:${PER_NUMBER}|[=/])${SPACE_OR_PUNCTUATION}*$`, 'u')
// = and / are punctuation themselves: only the first one of a run is looked for, or a long run would be slow.
const FIRST_PRICE_SIGN = `(?<!${SPACE_OR_PUNCTUATION})(?:(?![=/])${SPACE_OR_PUNCTUATION})*[=/]`
const MARKER_WITH_PRICE = new LatePattern(
  `(?:${PER_NUMBER}|${FIRST_PRICE_SIGN})${SPACE_OR_PUNCTUATION}*[\\d${HAN_NUMERALS}]`,
  'u',
)
