import { GAMEPLAY_VOCABULARY_PATTERN } from '../../evidence/lexicon/gameplay-words'
import { UNIT_TEXT } from '../../evidence/lexicon/written-amounts'
import { LatePattern, matchesIn } from '../../language/late-pattern'
import { mapped } from '../../language/lists'
import { HOLDS_WORDS } from '../../language/source-text'
import { ZODIAC_TEXT } from '../../numbers/zodiac-table'

/** 平特鸡50，05 17二中二20: where an order ends, by where the next one begins that names its play at once or behind its list. */
export const jointsIn = (text: string): ReadonlyMap<number, number> =>
  new Map(mapped(matchesIn(text, JOINT), ({ index, groups: { gap = '' } = {} }) => [index + gap.length, index]))

/** What tells that a number is a stake: its unit, its size, or the word or sign before it. */
const STAKE = `${UNIT_TEXT}|(?:[=＝→>]|(?![和跟与加及号])\\p{L})\\s?[1-9]\\d{0,5}|[5-9]\\d|\\d{3}|[十百千][一二三四五六七八九]?`
const PARTED = '[\\s.,，、。;；|/~～_*+\\-－—和跟加与号]'
const NUMBERS = `[0-4]?\\d(?:(?<mark>${PARTED}{1,3})[0-4]?\\d(?:\\k<mark>[0-4]?\\d){0,12})?号?`
const SIGNS = `[${ZODIAC_TEXT}](?:${PARTED}{0,3}[${ZODIAC_TEXT}]){0,11}`
const DRAW = '(?:[新老]?澳门?|香?港)?'
const PLAY = `(?:复式)?(?:${GAMEPLAY_VOCABULARY_PATTERN}|平(?=[${ZODIAC_TEXT}]))`

const JOINT = new LatePattern(
  `(?<=${STAKE})(?<gap>(?:[^\\p{L}\\p{N}:：]|[哦哈呗吧昂还有再来加买写要帮给我今晚]|ok|谢谢)+)${DRAW}` +
    `(?:(?:${NUMBERS}\\s?|(?:${SIGNS}|\\d尾)[\\s,，]?)${PLAY}|${PLAY}(?=[\\s\\p{P}]{0,3}[\\d${ZODIAC_TEXT}]))`,
  'gu',
  HOLDS_WORDS,
)
