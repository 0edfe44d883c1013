import { LatePattern } from '../../language/late-pattern'
import { ANY_ZODIAC } from './attribute-words'
import { DIRECT_ZODIAC_COVER_VERB_PATTERN, PLACE_COMMAND_PATTERN, REPEAT_PLACE_MODIFIER_PATTERN } from './command-words'
import { DIRECT_ZODIAC_GAMEPLAY_PATTERN } from './gameplay-words'
import { AMOUNT_AND_UNIT } from './written-amounts'

const SEPARATORS = '[\\s,，。、·]*'

const SELECTIONS = `(?<selections>${ANY_ZODIAC}(?:${SEPARATORS}${ANY_ZODIAC})*)`
/** Only the first zodiac begins a list, else a long one would be read again from each of them. */
const LIST_START = `(?=${ANY_ZODIAC})(?<!${ANY_ZODIAC}${SEPARATORS})`

const PLACE = `(?:${PLACE_COMMAND_PATTERN}|${DIRECT_ZODIAC_COVER_VERB_PATTERN})`
/** 买, 再买 or 再, which takes the blanks behind it along. */
const ACTION = `(?<action>${REPEAT_PLACE_MODIFIER_PATTERN}\\s*(?:${PLACE}|(?!\\s))|${PLACE})`

const GAMEPLAY = `(?<gameplay>${DIRECT_ZODIAC_GAMEPLAY_PATTERN})`
const END = '(?:[,，、;；。!！?？\\n]|$)'

/** 虎狗买特肖10: groups `selections`, `action`, `gameplay`, `amount` and, where written, `unit`. */
export const DIRECT_ZODIAC_SELECTION_BEFORE_ACTION_PATTERN = new LatePattern(
  `${LIST_START}${SELECTIONS}\\s*${ACTION}\\s*${GAMEPLAY}\\s*${AMOUNT_AND_UNIT}(?=\\s*${END})`,
  'dgu',
)

/** 买特肖虎狗10: the same groups. */
export const DIRECT_ZODIAC_ACTION_BEFORE_SELECTION_PATTERN = new LatePattern(
  `${ACTION}\\s*${GAMEPLAY}\\s*${SELECTIONS}\\s*${AMOUNT_AND_UNIT}(?=\\s*${END})`,
  'dgu',
)

/** 虎狗特肖买10, and 一个号 may follow: the same groups. */
export const DIRECT_ZODIAC_SELECTION_GAMEPLAY_BEFORE_ACTION_PATTERN = new LatePattern(
  `${LIST_START}${SELECTIONS}\\s*${GAMEPLAY}\\s*${ACTION}\\s*${AMOUNT_AND_UNIT}` +
    `(?=\\s*(?:(?:一个(?:号码|[号数])?|一[号数码只])\\s*)?${END})`,
  'dgu',
)

/** Does an action hold 再 or the like? */
export const REPEAT_PLACE_MODIFIER_TEST_PATTERN = new RegExp(REPEAT_PLACE_MODIFIER_PATTERN, 'du')

/** Does an action hold 包? */
export const DIRECT_ZODIAC_COVER_VERB_TEST_PATTERN = new RegExp(DIRECT_ZODIAC_COVER_VERB_PATTERN, 'du')
