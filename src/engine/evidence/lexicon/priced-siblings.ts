import { LatePattern, type Pattern } from '../../language/late-pattern'
import { BLANK, INLINE_SPACE, LIST_SEPARATOR_CHARACTER, SOFT_SEPARATOR_CHARACTER } from '../../language/source-text'
import { LEGAL_NUMBER } from '../../numbers/draw-numbers'
import { ANY_ZODIAC, ATTRIBUTE_DIRECT_PATTERN } from './attribute-words'
import { GAMEPLAY_VOCABULARY_PATTERN } from './gameplay-words'
import { GOVERNED_PRICING_CONNECTOR_ATOM_PATTERN, PRICING_AMOUNT_BRIDGE_PATTERN } from './price-patterns'
import { EACH_MARKER } from './pricing-markers'
import { AMOUNT, AMOUNT_TEXT, TOTAL_TEXT, UNIT, UNIT_TEXT } from './written-amounts'

// Pieces of patterns. Each is one unit, whatever stands beside it, and captures nothing.

/** What stands between two numbers of a list. */
export const EXPLICIT_PRICING_SIBLING_LIST_SEPARATOR = `(?:${BLANK}*${LIST_SEPARATOR_CHARACTER}${BLANK}*|\\s*/+\\s*|${BLANK}+)`

const SELECTION_SEPARATOR = `(?:${BLANK}|${SOFT_SEPARATOR_CHARACTER})*`

const ZODIACS_OR_ATTRIBUTE = `${ANY_ZODIAC}(?:${SELECTION_SEPARATOR}${ANY_ZODIAC})*|${ATTRIBUTE_DIRECT_PATTERN}`
const TAILS = `\\d(?:${SELECTION_SEPARATOR}\\d)*${BLANK}*尾`

/** 虎.狗, 红波, 1.2尾: a list of all but numbers. */
export const EXPLICIT_PRICING_SIBLING_SELECTION = `(?:${ZODIACS_OR_ATTRIBUTE}|${TAILS})`

const BOUNDARY = `(?<![\\p{L}\\p{N}/]|${LIST_SEPARATOR_CHARACTER})`
const GAMEPLAY = `(?<gameplay>${GAMEPLAY_VOCABULARY_PATTERN})`

/** 各10元, 各10门, 各10共20. A unit may touch the first number of the next list. */
const PRICE = [
  `(?<marker>${EACH_MARKER})${PRICING_AMOUNT_BRIDGE_PATTERN}${AMOUNT}`,
  `(?:${BLANK}*${UNIT})?`,
  `(?:${BLANK}*门)?`,
  `(?:${BLANK}*${TOTAL_TEXT})?`,
  `(?=$|[\\s,，、;；!！?？※]|(?<=${UNIT_TEXT})\\d)`,
].join('')

/** 01.02各10 and 虎.狗各5, in this order: groups `selections`, `marker`, `amount` and, where written, `gameplay` and `unit`. */
export const EXPLICIT_PRICING_SIBLING_PATTERNS: readonly [Pattern, Pattern] = [numberList(), otherList()]

function numberList(): Pattern {
  const more = `(?:${EXPLICIT_PRICING_SIBLING_LIST_SEPARATOR}${LEGAL_NUMBER})*`
  const start = `${BOUNDARY}(?=\\d)${notInsideList(LEGAL_NUMBER, EXPLICIT_PRICING_SIBLING_LIST_SEPARATOR)}`
  const beforePrice = `(?:@${BLANK}*)?(?:${GAMEPLAY}${BLANK}*)?(?:${GOVERNED_PRICING_CONNECTOR_ATOM_PATTERN}${BLANK}*)?`
  return new LatePattern(`${start}(?<selections>${LEGAL_NUMBER}${more})${BLANK}*${beforePrice}${PRICE}`, 'dgu')
}

/**
 * In 01 02 03 the last number begins no list of its own, else a long one would be read again from each blank. Two
 * numbers must stand before it, for the first may be the amount of the list before: 各 10 02各5.
 */
function notInsideList(member: string, separator: string): string {
  return `(?<!\\d${separator}(?<=\\s)${member}(?:${separator}${member}){0,9}${separator})`
}

function otherList(): Pattern {
  // A zodiac behind another begins no list of its own, else a long one would be read again from each of them.
  const start = `${BOUNDARY}(?!${ANY_ZODIAC}(?<=${BOUNDARY}${ANY_ZODIAC}${SELECTION_SEPARATOR}${ANY_ZODIAC}))`
  const tails = `${notInsideList('\\d', SELECTION_SEPARATOR)}${TAILS}`
  const selections = `(?<selections>${ZODIACS_OR_ATTRIBUTE}|${tails})`
  return new LatePattern(`${start}(?:${GAMEPLAY}[ \\t.,，、]*)?${selections}${BLANK}*${PRICE}`, 'dgu')
}

/** 01/20 before 05: a pair with its own price inside a list. */
export const EXPLICIT_PRICING_SIBLING_PRICED_PAIR = pricedPair()

function pricedPair(): RegExp {
  const stop = `${BLANK}*[。；;!！?？\\r\\n\\u2028\\u2029]+(?:${INLINE_SPACE}\\s*)?`
  return new RegExp(
    `(?<!\\d)${LEGAL_NUMBER}${BLANK}*/+${BLANK}*${LEGAL_NUMBER}(?:${BLANK}+|${stop})(?=${LEGAL_NUMBER}(?!\\d))`,
    'dgu',
  )
}

/** A play before the list; group `gameplay`. */
export const EXPLICIT_PRICING_SIBLING_PRECEDING_GAMEPLAY = new RegExp(GAMEPLAY, 'dgu')

/** Does a text already hold a price? */
export const EXPLICIT_PRICING_SIBLING_PRECEDING_PRICE = new LatePattern(
  `(?:${EACH_MARKER}|[每各按]组|组各)${PRICING_AMOUNT_BRIDGE_PATTERN}${AMOUNT_TEXT}`,
  'du',
)
