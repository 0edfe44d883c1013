import { LatePattern, type Pattern } from '../../language/late-pattern'
import { CLAUSE_END_CHARACTER, LAYOUT_SPACE, matching } from '../../language/source-text'
import { LEGAL_NUMBER } from '../../numbers/draw-numbers'
import { CONTROLLED_NUMBER_CANDIDATE_PATTERN } from './attribute-words'
import { GAMEPLAY_VOCABULARY_PATTERN } from './gameplay-words'
import { selectLexicalPattern } from './lexical-preflight'
import { PRICING_AMOUNT_BRIDGE_PATTERN } from './price-patterns'
import { EXPLICIT_PRICING_SIBLING_SELECTION } from './priced-siblings'
import { CONTROLLED_NUMBER_SLOT_PRICING_MARKER, EACH_MARKER, MARKED_PRICE } from './pricing-markers'
import {
  AMOUNT,
  AMOUNT_TEXT,
  CONTROLLED_AMOUNT_ALIAS_PATTERN,
  CONTROLLED_AMOUNT_VALUE_PATTERN,
  LOCAL_PRICE_END,
  UNIT,
  UNIT_TEXT,
} from './written-amounts'

/** A text with this at its end. It is read backwards from there, for what stands before a pair may be long. */
const textEndingWith = (piece: string): Pattern => new LatePattern(`$(?<=${piece})`, 'du')

// Around a pair of number and amount.

/** A text that ends with a price marker. */
export const LOCAL_PAIR_PRECEDED_BY_EACH_PATTERN = textEndingWith(`${EACH_MARKER}\\s*`)

/** =10 at the start of a text. */
export const LOCAL_PAIR_FOLLOWED_BY_EQUAL_AMOUNT_PATTERN = new RegExp(`^\\s*=\\s*${AMOUNT_TEXT}`, 'du')

/** -10 at the start of a text. */
export const LOCAL_PAIR_FOLLOWED_BY_COMPETING_AMOUNT_PATTERN = new RegExp(`^\\s*[-—–~]\\s*${AMOUNT_TEXT}`, 'du')

/** 号 or a price marker at the start of a text. In 每个5：08 the marker has its list behind it. */
export const NUMBER_LABEL_SELECTION_CONTINUATION_PATTERN = new LatePattern(
  `^[\\s.,，、。]*(?:号|${EACH_MARKER}(?!\\s*${AMOUNT_TEXT}(?:${UNIT_TEXT})?\\s*[:：]\\s*\\d))`,
  'du',
)

/** 斤 or 个 at the start of a text; group `unit`. */
export const TRAILING_UNIT_PATTERN = new RegExp(`^\\s*(?:[.。]\\s*)?(?<unit>${UNIT_TEXT}|个)`, 'du')

// Numbers in other writings, and their price.

/** l0元, or l0 where a price ends; groups `amount` and, where written, `unit`, which is no part of the match. */
export const CONTROLLED_TEN_AMOUNT_PATTERN = new LatePattern(
  `(?<amount>${CONTROLLED_AMOUNT_ALIAS_PATTERN})(?:(?=\\s*${UNIT})|${LOCAL_PRICE_END})`,
  'dgu',
)

/** A text that ends with a price marker and separators. */
export const CONTROLLED_AMOUNT_PRECEDED_BY_EACH_PATTERN = textEndingWith(`${EACH_MARKER}[\\s.,，、]*`)

/** Every number in another writing. */
export const CONTROLLED_NUMBER_ALIAS_REGEX = new RegExp(CONTROLLED_NUMBER_CANDIDATE_PATTERN, 'dgu')

const ITEM = `(?:\\d{1,2}|${CONTROLLED_NUMBER_CANDIDATE_PATTERN})`
const ITEM_SEPARATOR = '[,，、.*/\\\\\\-]'
const LABEL = `${LAYOUT_SPACE}*号`

/** A text that ends with a number of a list. */
export const CONTROLLED_NUMBER_PREVIOUS_ITEM_PATTERN = textEndingWith(
  `${ITEM}(?:(?:${LABEL})?\\s*${ITEM_SEPARATOR}\\s*|(?:${LAYOUT_SPACE}|[.。])*号${LAYOUT_SPACE}*)`,
)

/** The next number of a list, at the start of a text. */
export const CONTROLLED_NUMBER_NEXT_ITEM_PATTERN = new RegExp(`^\\s*${ITEM_SEPARATOR}\\s*${ITEM}`, 'du')

const CONTROLLED_NUMBER_TRAILING_MARKER = trailingMarker()

/** Numbers may touch: 0305. Their digits are taken one by one, for pairs of digits could be cut in countless ways. */
function trailingMarker(): string {
  const separators = `(?:\\s|${ITEM_SEPARATOR})*`
  const items = `(?:${separators}(?:\\d|${CONTROLLED_NUMBER_CANDIDATE_PATTERN})(?:${LABEL})?)*`
  return `(?:${LABEL})?${items}${separators}${CONTROLLED_NUMBER_SLOT_PRICING_MARKER}\\s*`
}

/** 号, 03号各10: the rest of a list and its price, at the start of a text. */
export const CONTROLLED_NUMBER_TRAILING_PRICING_PATTERN = new LatePattern(
  `^${CONTROLLED_NUMBER_TRAILING_MARKER}${CONTROLLED_AMOUNT_VALUE_PATTERN}`,
  'du',
)

/** 各10 at the start of a text. */
export const CONTROLLED_NUMBER_CONTINUED_PRICE_PATTERN = new LatePattern(
  `^\\s*${CONTROLLED_NUMBER_SLOT_PRICING_MARKER}\\s*${CONTROLLED_AMOUNT_VALUE_PATTERN}`,
  'du',
)

/** The whole text is the rest of a list and its marker. */
export const CONTROLLED_NUMBER_TRAILING_UNPRICED_MARKER_PATTERN = new LatePattern(
  `^${CONTROLLED_NUMBER_TRAILING_MARKER}$`,
  'du',
)

/** 4802各10 is 48 and 02; group `numbers`. */
export const CONCATENATED_TWO_NUMBER_PATTERN = new LatePattern(
  `(?<!\\d)(?<numbers>4802|1022)(?=(?:[\\s.,，、:：/\\-]+\\d+)*[\\s.,，、:：/\\-]*${MARKED_PRICE})`,
  'dgu',
)

// Prices, counts and stray words.

/** A text that ends with what "=" may price; group `selection`. */
export const EQUALITY_LEFT_SELECTION_PATTERN = textEndingWith(
  `(?<selection>\\d+|${EXPLICIT_PRICING_SIBLING_SELECTION})[ \\t]*`,
)

/** 、05号=10 at the start of a text. */
export const EQUALITY_FOLLOWING_OWNED_PRICE_PATTERN = new LatePattern(
  `^\\s*、\\s*\\d{1,2}\\s*(?:号\\s*)?(?:=|${EACH_MARKER})`,
  'du',
)

/** The whole text is an amount with what belongs to it. */
export const COMPLETE_LOCAL_PRICE_OPERAND_PATTERN = new LatePattern(
  `^${PRICING_AMOUNT_BRIDGE_PATTERN}${AMOUNT_TEXT}\\s*(?:${UNIT_TEXT}\\s*)?$`,
  'du',
)

/** 各10号: 号 means nothing here; group `label`. */
export const TRAILING_AMOUNT_NUMBER_LABEL_PATTERN = new LatePattern(
  `${MARKED_PRICE}\\s*(?<label>号)(?=\\s*(?:[,，;；。!！?？\\n]|$))`,
  'dgu',
)

/** 各10abc; groups `amount`, `noise`. */
export const TRAILING_SLOT_NOISE_PATTERN = new LatePattern(
  `(?:${EACH_MARKER}|[注=])\\s*${AMOUNT}\\s*(?:${UNIT_TEXT}\\s*)?` +
    '(?<noise>[A-Za-z]+|去)(?=\\s*(?:[。.;；,#\\n]|$))',
  'dgu',
)

/** 共3组10; group `count`. On the next line 二 may begin 二中二. */
export const DECLARED_FIXED_GROUP_COUNT_PATTERN = matching('dgu')`
  共\s*(?<count>\d+)(?=\s*组[^\S\n]*${AMOUNT_TEXT})
`

/** 三组各10; group `count`. */
export const CONTEXTUAL_DECLARED_FIXED_GROUP_COUNT_PATTERN = new LatePattern(
  '(?<count>(?<!\\d)\\d+|[一两二三四五六七八九]|[二三四五六七八九]?十[一二三四五六七八九]?)\\s*组' +
    `(?=\\s*(?:${GAMEPLAY_VOCABULARY_PATTERN}\\s*)?` +
    `(?:[（([【]|(?:[,，]\\s*)?(?:[每各按]组|组各|各)\\s*${AMOUNT_TEXT}))`,
  'dgu',
)

/** 05斤各10; group `number`. */
export const REVERSED_SELECTION_UNIT_BEFORE_PRICING_PATTERN = new LatePattern(
  `(?<!\\d)(?<number>${LEGAL_NUMBER})\\s*${UNIT_TEXT}(?=\\s*${MARKED_PRICE})`,
  'dgu',
)

/** 各斤10; groups `unit`, `amount`. */
export const UNIT_BEFORE_AMOUNT_PATTERN = new LatePattern(
  `${EACH_MARKER}\\s*${UNIT}\\s*${AMOUNT}(?=[\\s，,。;；]|$)`,
  'dgu',
)

/** 各10件; groups `marker`, `amount`, `unit`. */
export const CONTEXTUAL_JIAN_UNIT_PATTERN = new LatePattern(
  `(?<marker>${EACH_MARKER})\\s*${AMOUNT}\\s*(?<unit>件)(?=\\s*(?:${CLAUSE_END_CHARACTER}|$))`,
  'dgu',
)

/** 各12/50: the number behind a price marker is an amount. */
export function selectionConflictsWithExplicitPricingAmount(selectionStart: number, scanText: string): boolean {
  const endsWithMarker = selectLexicalPattern(scanText, LOCAL_PAIR_PRECEDED_BY_EACH_PATTERN)
  return endsWithMarker.test(scanText.slice(0, selectionStart))
}
