import { LatePattern, type Pattern } from '../../language/late-pattern'
import { SEMANTIC_NEUTRAL_CONNECTOR_ATOM_PATTERN } from '../../language/neutral-connectors'
import { LAYOUT_SPACE, LINE_BREAK_CHARACTER } from '../../language/source-text'
import {
  CONTROLLED_ZODIAC_ALIAS_CHARACTERS,
  CONTROLLED_ZODIAC_ALIAS_PATTERN,
  ZODIAC_SELECTION_ATOM_PATTERN,
  ZODIACS,
} from './attribute-words'
import { PRICING_AMOUNT_BRIDGE_PATTERN } from './price-patterns'
import { EACH_MARKER, MARKED_PRICE } from './pricing-markers'
import { AMOUNT_AND_UNIT, AMOUNT_TEXT } from './written-amounts'

const ATOM = SEMANTIC_NEUTRAL_CONNECTOR_ATOM_PATTERN

// Zodiacs.

/** Every zodiac of a text. */
export const ZODIAC_CHARACTER_PATTERN = new RegExp(`[${ZODIACS}]`, 'dgu')

/** Every look-alike of a zodiac. */
export const CONTROLLED_ZODIAC_ALIAS_REGEX = new RegExp(CONTROLLED_ZODIAC_ALIAS_PATTERN, 'dgu')

/** The rest of a list of zodiacs and its price, at the start of a text. */
export const CONTROLLED_ZODIAC_TRAILING_PRICING_PATTERN = new LatePattern(
  `^[${ZODIACS}${CONTROLLED_ZODIAC_ALIAS_CHARACTERS}\\s.,，、/\\-]*${EACH_MARKER}[\\s.,，、]*${AMOUNT_TEXT}`,
  'du',
)

/** 平鼠牛各10; groups `ping`, `zodiacs`, `amount` and, where written, `marker` and `unit`. */
export const SLOT_CONTROLLED_PING_ZODIAC_PATTERN = slotControlledPingZodiac()

function slotControlledPingZodiac(): Pattern {
  const zodiac = ZODIAC_SELECTION_ATOM_PATTERN
  const noWordBefore = '(?<![\\p{L}\\p{N}])'
  // In 平鼠,平牛 the second 平 begins no list of its own, else a long one would be read again from each of them.
  const ping = `${noWordBefore}(?<ping>平)(?<!${noWordBefore}平[\\s,，、]*${zodiac}[\\s,，、/]*平)`
  const zodiacs = `(?<zodiacs>${zodiac}(?:[\\s,，、/]*(?:平[\\s,，、]*)?${zodiac})*)`

  // White space may stand before, among and behind the atoms. Each blank fits in one place only, else long runs hang.
  const beforeMarker = `\\s*(?:(?!\\s)${ATOM}+)?`
  const beforeAmount = `\\s*(?:(?!\\s)${ATOM}+(?:${LINE_BREAK_CHARACTER}\\s*)?)?`
  const marker = `(?<marker>${EACH_MARKER})${PRICING_AMOUNT_BRIDGE_PATTERN}(?:-${LAYOUT_SPACE}*)?`
  const price = `(?:${beforeMarker}${marker}|${beforeAmount})${AMOUNT_AND_UNIT}`
  return new LatePattern(`${ping}[\\s,，、]*${zodiacs}${price}`, 'dgu')
}

/** 平虎肖: a play written around its zodiac; groups `ping`, `zodiac`, `postfix`. */
export const PING_ZODIAC_POSTFIX_GAMEPLAY_PATTERN = new LatePattern(
  `(?<![\\p{L}\\p{N}])(?<ping>平特一肖|平特|平肖|平)${ATOM}*(?<zodiac>[${ZODIACS}])${ATOM}*(?<postfix>特?肖)`,
  'dgu',
)

/** 鼠牛平各10; groups `zodiacs`, `ping`. */
export const COMPACT_POSTFIX_PING_ZODIAC_PATTERN = compactPostfixPing()

function compactPostfixPing(): Pattern {
  const zodiac = `[${ZODIACS}]`
  const separators = '[\\s,，。、]*'
  // Only the first zodiac begins a list, else a long one would be read again from each of them.
  const start = `(?=${zodiac})(?<!${zodiac}${separators})`
  const zodiacs = `(?<zodiacs>${zodiac}(?:${separators}${zodiac})+)`
  return new LatePattern(`${start}${zodiacs}\\s*(?<ping>平)(?=\\s*${MARKED_PRICE})`, 'dgu')
}

// Colours that share a word.

/** 红绿单各10; groups `colours` and `property`. 数 follows the property only behind 波 or 的. */
export const SHARED_COLOR_ATTRIBUTE_PATTERN = new LatePattern(
  '(?<colours>[红绿蓝]{2,3})(?:波?\\s*的\\s*|波?(?=.(?!数))|波\\s*(?=[单双]))(?<property>[大小单双])数?' +
    `(?=\\s*${MARKED_PRICE})`,
  'dgu',
)

/** 单的红绿各10; groups `property`, `colours`. */
export const REVERSED_SHARED_COLOR_ATTRIBUTE_PATTERN = new LatePattern(
  `(?<property>[大小单双])数?\\s*的\\s*(?<colours>[红绿蓝]{2,3})波?(?=\\s*${MARKED_PRICE})`,
  'dgu',
)

/** 红波,绿波的单各10; groups `waves`, `property`. */
export const EXPLICIT_SHARED_WAVE_ATTRIBUTE_PATTERN = new LatePattern(
  '(?<waves>[红绿蓝]波(?:\\s*[,，、]\\s*[红绿蓝]波){1,2})\\s*的\\s*(?<property>[大小单双])数?' +
    `(?=\\s*(?:[,，、]\\s*)?${MARKED_PRICE})`,
  'dgu',
)

/** 单双各10, 大小单双各10; group `pairs`. In 红单双 the colour belongs to both. */
export const COMPACT_OPPOSITE_ATTRIBUTE_PATTERN = new LatePattern(
  `(?<![红绿蓝兰波合大小单双])(?<pairs>(?:单双|大小)+)(?=\\s*${MARKED_PRICE})`,
  'dgu',
)
