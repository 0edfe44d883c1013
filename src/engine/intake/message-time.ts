import { LatePattern, placesIn } from '../language/late-pattern'
import { escapeRegexSurface, LAYOUT_SPACE, type SourceRange, WEEKDAY } from '../language/source-text'

// Shapes only, for a time just marks the head of a message: 99:99 is a clock and 13月45日 a date.
const LAYOUT = `${LAYOUT_SPACE}*`

const CLOCK = `\\d{1,2}${LAYOUT}:${LAYOUT}\\d{1,2}(?:${LAYOUT}:${LAYOUT}\\d{1,2})?`
/** Behind a date a clock may break off at a colon: 1月5日 9: */
const DATED_CLOCK = `\\d{1,2}${LAYOUT}:(?:${LAYOUT}\\d{1,2})?(?:${LAYOUT}:(?:${LAYOUT}\\d{1,2})?)?`
const PART_OF_DAY = '上午|下午|凌晨|早上|中午|晚上|傍晚'
const DAY_PERIOD = `(?:${PART_OF_DAY})${LAYOUT}`

const CHINESE_DATE = `(?:\\d{4}${LAYOUT}年${LAYOUT})?\\d{1,2}${LAYOUT}月${LAYOUT}\\d{1,2}${LAYOUT}日`
const RELATIVE_DATE = `(?:[今昨前]天|${WEEKDAY})`
/** 2026/06/14 周日, 2026/06/14(周日) */
export const WEEKDAY_BEHIND_DATE = `[(（]?${WEEKDAY}[)）]?`
const FULL_NUMERIC_DATE = '(?:\\d{4}[-/.]\\d{1,2}[-/.]\\d{1,2}|\\d{1,2}[-/.]\\d{1,2}[-/.]\\d{4},?)'
const NUMERIC_DATE = `(?:${FULL_NUMERIC_DATE}|\\d{1,2}[-/]\\d{1,2})`

const STAMP = `(?:${datePrefix(NUMERIC_DATE)}(?:${DAY_PERIOD})?${DATED_CLOCK}|(?:${DAY_PERIOD})?${CLOCK})(?:${LAYOUT}[AaPp][Mm])?`
/** 12:30 and 01-05 9:30 may be bets: a date in digits needs its year, a bare clock its part of the day. */
const SELF_IDENTIFYING_STAMP = `(?:${datePrefix(FULL_NUMERIC_DATE)}(?:${DAY_PERIOD})?${DATED_CLOCK}|${DAY_PERIOD}${CLOCK})(?:${LAYOUT}[AaPp][Mm])?`
/** In brackets of any kind, the closing one free to be another or to be missing. */
const UNPROVEN_WRAPPED = `[\\p{Ps}<]${LAYOUT}${STAMP}(?:${LAYOUT}[\\p{Pe}>])?`

/** How times are written in copied chats. All but the hint are asked on the glyph view of a trimmed text. */
export const MESSAGE_TIME_GRAMMAR = {
  /** The whole text is a time stamp, bare or in matching brackets. */
  timestamp: new RegExp(`^(?:${STAMP}|${wrapped(STAMP)})$`, 'u'),
  /** The whole text is a time stamp in brackets that need not match. */
  unprovenWrapped: new RegExp(`^${UNPROVEN_WRAPPED}$`, 'u'),
  /** The text begins with a date. */
  datePrefix: new RegExp(`^${datePrefix(NUMERIC_DATE)}`, 'u'),
  /** The whole text is a clock without date. */
  clockOnly: new RegExp(`^${CLOCK}$`, 'u'),
  /** A digit before a colon: the cheap question that comes first, on the text as written. */
  clockHint: new RegExp(`[0-9０-９]${LAYOUT}[:：]`, 'u'),
} as const satisfies Readonly<Record<string, RegExp>>

/**
 * Every time stamp behind a blank or in brackets that a blank or the end follows, from left to right. The blanks before
 * it belong to it.
 */
export const qqClocks = (glyphView: string): readonly SourceRange[] => placesIn(glyphView, QQ_CLOCK)

const QQ_CLOCK = new LatePattern(
  `(?:(?<!${LAYOUT_SPACE})${LAYOUT_SPACE}+${STAMP}|${wrapped(STAMP)}|${UNPROVEN_WRAPPED})(?=${LAYOUT_SPACE}|$)`,
  'gu',
)

/** 下午 3:20, 昨天 12:01: a whole text that nobody can take for a bet. */
export const SELF_IDENTIFYING_TIMESTAMP_PATTERN = new LatePattern(
  `^(?:${SELF_IDENTIFYING_STAMP}|${wrapped(SELF_IDENTIFYING_STAMP)})${LAYOUT}[:：]?$`,
  'u',
)

/** The cheap question before that. 小周 20:12 tells no day. */
export const SELF_IDENTIFYING_TIME_HINT = new RegExp(
  `${PART_OF_DAY}|[今昨前]天|星期|周[一二三四五六日天]|[0-9０-９][年月]|[0-9０-９][-/.／．－][0-9０-９]`,
  'u',
)

/** The text with digits, colons and strokes in their narrow form, place for place. */
export function messageTimestampGlyphView(value: string): string {
  return value.replace(/[０-９：／．－]/gu, (wide) => wide.normalize('NFKC'))
}

function datePrefix(numericDate: string): string {
  const date = `(?:(?:${CHINESE_DATE}|${RELATIVE_DATE})${LAYOUT}|${numericDate}(?:${LAYOUT_SPACE}+|[Tt]${LAYOUT}|(?=[(（])))`
  return `${date}(?:${WEEKDAY_BEHIND_DATE}${LAYOUT})?`
}

function wrapped(stamp: string): string {
  const inBrackets = ['[]', '【】', '()', '（）', '［］'].map((pair) => {
    const [opening, closing] = Array.from(pair, escapeRegexSurface)
    return `${opening}${LAYOUT}${stamp}${LAYOUT}${closing}`
  })
  return `(?:${inBrackets.join('|')})`
}
