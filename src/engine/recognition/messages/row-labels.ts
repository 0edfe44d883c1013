import { GAMEPLAY_VOCABULARY_PATTERN } from '../../evidence/lexicon/gameplay-words'
import { type SourceRange, SPACE_BUT_CR_LF } from '../../language/source-text'

/** What only names the rows of an order: the 1. and 2. of a list, the 号码： of a form, and 6月14日. */
export const rowLabelsIn = (text: string): readonly SourceRange[] =>
  [...rowNumbersIn(text), ...(FORM.test(text) ? text.matchAll(FORM_LABEL) : []), ...text.matchAll(DATE)].map(
    ({ index, 0: label }) => ({ start: index, end: index + label.length }),
  )

const BLANKS = `${SPACE_BUT_CR_LF}*`
const DAY = '(?:20\\d\\d[年./-]\\d{1,2}[月./-]\\d{1,2}日?|\\d{1,2}月\\d{1,2}[日号])'
const WEEKDAY = '(?:星期|周)[一二三四五六日天]'
const CLOCK = '[上下中早晚]?[午上]?\\d{1,2}[:：]\\d\\d(?:[:：]\\d\\d)?'
/** 2026-06-14 周日 20:15. But 6月14号各10 has a price. */
const DATE = new RegExp(`^${BLANKS}${DAY}(?![\\d各每])(?:${BLANKS}${WEEKDAY})?(?:${BLANKS}${CLOCK})?[:：]?`, 'gmu')

/** 1. 05.17各10 and 2. 平特鸡100. Where no row begins with a play, each may be a list of numbers, and the scan decides. */
function rowNumbersIn(text: string): readonly RegExpExecArray[] {
  const rows = Array.from(text.matchAll(ROW))
  const isCounted =
    rows.length > 1 &&
    rows.every(({ groups: { ordinal = '' } = {} }, place) => ORDINALS[place]?.includes(ordinal) ?? false)
  return isCounted && rows.some(({ groups: { play } = {} }) => play) ? rows : []
}

const ORDINALS = Array.from('一二三四五六七八九十', (numeral, place) => [numeral, String(place + 1)])

/** At the head of a line, behind a mark, or behind a price: 05各10 2.平特鸡50 */
const ROW_BEGINS = `(?<=^${BLANKS}|[；;，,。]${SPACE_BUT_CR_LF}{0,3}|各\\d{1,6}[元块米]? {1,3})`
const ROW = new RegExp(
  `(?=[(（\\d一二三四五六七八九十])${ROW_BEGINS}[(（]?(?<ordinal>[1-9]\\d?|[一二三四五六七八九十])[.．、)）]` +
    `(?=${BLANKS}(?:(?<play>(?:复式)?(?:${GAMEPLAY_VOCABULARY_PATTERN}|包))|\\S))`,
  'gmu',
)

/** Tells how many numbers are listed, and is none of them. */
interface CountLabel extends SourceRange {
  /** It does not fit the list, so nobody knows what is missing. */
  readonly turnsOrder: boolean
}

/** 3码各10：05 17 29, 3个：05 17 29各10 */
export const countLabelsIn = (text: string): readonly CountLabel[] =>
  [COUNT_AND_PRICE, COUNT_AND_LIST]
    .flatMap((pattern) => Array.from(text.matchAll(pattern)))
    .map(({ index, 0: label, groups: { count = '', list = '' } = {} }) => ({
      start: index,
      end: index + label.length,
      // The list may end with its line, or go on below it.
      turnsOrder: [list, ...list.split('\n', 1)].every((numbers) => numbers.match(NUMBERS)?.length !== Number(count)),
    }))

const PRICE_AHEAD = '(?:[各每]个?)?\\d{1,6}[元块米]?[:：]'
const COUNT_AND_PRICE = new RegExp(
  `(?<![\\d.、])(?<count>\\d{1,2})(?:个?号?码|个号?)(?=${PRICE_AHEAD}\\s*(?<list>(?:\\d+(?!\\d*[码个])[\\s.,，、-]*)+))`,
  'gu',
)

const NUMBER = '(?:\\d{1,2}(?!\\d)|[二三四]?十[一二三四五六七八九]?|[一二三四五六七八九])'
const SEPARATOR = '(?:号[\\s.。,，、]{0,3}|[\\s.。,，、]{1,3})'
const COUNT_AND_LIST = new RegExp(
  `(?:[一总]?共)?(?<!\\d)(?<count>[1-9]\\d?)个(?:号码?|数字?|码)?[:：，,\\s]\\s?` +
    `(?=(?<list>${NUMBER}(?:${SEPARATOR}${NUMBER})*)${SEPARATOR}?[各每一])`,
  'gu',
)
const NUMBERS = /\d+|[一二三四五六七八九十]+/gu

/** 玩法：平特 above 号码：鸡 */
const FORM = /^玩法[:：].*[\r\n]+号码[:：]/mu
const FORM_LABEL = /^(?:玩法|号码|金额)[:：]/gmu
