import type { Pattern } from '../language/late-pattern'
import { LatePattern, matchesIn, rangeOf } from '../language/late-pattern'
import { countWhile, mapped } from '../language/lists'
import { normalizeSemanticBoundaryGlyphs } from '../language/neutral-connectors'
import { oncePer, oncePerText } from '../language/once-per'
import { anyOf, type PastedRange, type SourceRange } from '../language/source-text'
import { numberAttributeRecognitionNames } from '../numbers/number-groups'
import { ZODIAC_ATTRIBUTE_WORDS } from '../numbers/zodiac-aliases'

/** A stretch of a message together with its text as the scan reads it. */
export interface MarkerRange extends SourceRange {
  readonly surface: string
}

/** What a named group of a match holds, and where. */
export interface Captured extends SourceRange {
  readonly text: string
}

/**
 * The message in one writing: colons, commas and stops in their narrow form. Each character
 * takes the place of one, so a place found here is the same place in the message.
 */
export function normalizedText(text: string): string {
  return normalizeSemanticBoundaryGlyphs(text)
    .replace(WIDE_FORMS, (wide) => NARROW_FORMS.get(wide) ?? wide)
    .replace(KEYCAP_DIGIT, (digit) => CIRCLED_DIGITS.charAt(Number(digit)))
    .replace(/(?<!\d)各/gu, (each, place: number, plain: string) => (placesOrder(plain, place) ? '买' : each))
    .replace(EACH_BEHIND_TOTAL, '为')
    .replace(ONE_GROUP, '一')
}

/** 05 12共买150 comes as 05 12共各150, for the replacements make 各 of every word that places an order. */
const EACH_BEHIND_TOTAL = /(?<=[共总]|合计)各(?=\s{0,3}\d)/gu

/** 二连肖 鼠牛 1组50, 二中二 05.18 1组50: behind signs, or apart from a list with dots, the 1 is no number. */
const ONE_GROUP = /1(?=组\s?\d)(?<=(?:[鼠牛虎兔龙蛇马羊猴鸡狗猪尾]\s?|\d\d\.\d\d[ ,])1)/gu

/** So 下05 12各50 comes as 各05 12各50. Before an order, with nothing selected that it could price, 各 places it. */
function placesOrder(text: string, place: number): boolean {
  EACH_BEFORE_ORDER.lastIndex = place
  return EACH_BEFORE_ORDER.test(text)
}

const EACH_BEFORE_ORDER = new LatePattern(eachBeforeOrder, 'uy')

function eachBeforeOrder(): string {
  const nothingSelected = '[^\\d\\n鼠牛虎兔龙蛇马羊猴鸡狗猪单双大小红蓝绿头尾各每]'
  const pricedBefore = `各\\d{1,6}[元块]?[\\s,.;!]{1,4}${nothingSelected}{0,8}`
  const numbers = '\\d{1,2}(?:[\\s.,、/-]{1,3}\\d{1,2}){0,60}[尾头]?[\\s.,、]{0,3}'
  const playAndOrder = '(?:[二三四五](?:中|连)|[五六七八九十]不中|特码|平特|复[式试])[^各每\\n]{1,200}'
  const price = '各(?:个|号|数|组)?\\s?\\d'
  // 家禽各10，06各5: the word selects numbers.
  const groups = anyOf([...numberAttributeRecognitionNames(), ...ZODIAC_ATTRIBUTE_WORDS])
  return `(?<=^${nothingSelected}{0,20}|${pricedBefore})各(?<!${groups}各)(?=[\\s:,]{0,3}(?:${numbers}|${playAndOrder})${price})`
}

const NARROW_FORMS: ReadonlyMap<string, string> = new Map([
  ['：', ':'],
  ['，', ','],
  ['·', '.'],
  ['。', '.'],
])

const WIDE_FORMS = new RegExp(`[${[...NARROW_FORMS.keys()].join('')}]`, 'gu')

/** 01各1️⃣0️⃣: the marks part the digits, so the 1 would be a price of its own. Circled, they are no digits. */
const KEYCAP_DIGIT = /\d(?=\uFE0F?\u20E3)/gu
const CIRCLED_DIGITS = '⓪①②③④⑤⑥⑦⑧⑨'

/** The scan text in which 。 and ， stand as written: they end an amount, while "." and "," may be part of it. */
export function buildAmountScanText(sourceText: string, scanText: string): string {
  return scanText.replace(/[.,]/g, (narrow, offset: number) => {
    const written = sourceText.charAt(offset)
    return written === '。' || written === '，' ? written : narrow
  })
}

/** The line of a place, counted from 1. CR LF breaks once, at its LF. */
export const lineForOffset = (text: string, offset: number): number =>
  countWhile(marksOf(text).lineBreaks, (lineBreak) => lineBreak < offset) + 1

/** Where the stretch between two hard stops begins in which the place lies. */
export function strongSegmentStart(text: string, offset: number): number {
  const { strongBoundaries } = marksOf(text)
  const last = strongBoundaries[countWhile(strongBoundaries, (boundary) => boundary < offset) - 1]
  return last === undefined ? 0 : last + 1
}

/** Where that stretch ends; a hard stop at the place itself ends it there. */
export function strongSegmentEnd(text: string, offset: number): number {
  const { strongBoundaries } = marksOf(text)
  return strongBoundaries[countWhile(strongBoundaries, (boundary) => boundary < offset)] ?? text.length
}

/** Whether one stretch follows another with nothing but white space between. */
export const isBlankBetween = (text: string, before: SourceRange, after: SourceRange): boolean =>
  before.end <= after.start && text.slice(before.end, after.start).trim() === ''

/** The lines of a message as one sees them, without their breaks; an empty line is none. */
export const physicalLayoutLines = (sourceText: string): readonly MarkerRange[] =>
  mapped(matchesIn(sourceText, /[^\r\n\u2028\u2029]+/g), matchedRange)

/** The line around a place where only LF breaks lines. Not the same as a line that one sees. */
export function lineFeedLine(text: string, offset: number): SourceRange {
  const end = text.indexOf('\n', offset)
  return { start: offset === 0 ? 0 : text.lastIndexOf('\n', offset - 1) + 1, end: end < 0 ? text.length : end }
}

/**
 * Whether a stretch shares a character with one of the ranges. Neighbours that only touch do not overlap.
 * A long list is put in order at the first question, so its members stay as they are from then on.
 */
export function overlaps(range: SourceRange, ranges: readonly SourceRange[]): boolean
export function overlaps(range: PastedRange, ranges: readonly PastedRange[]): boolean
export function overlaps(range: AnyRange, ranges: readonly AnyRange[]): boolean {
  return ranges.length > LONG_LIST
    ? overlapsInOrder(range, inOrder(ranges))
    : ranges.some(({ start, end }) => range.start < end && range.end > start)
}

/** Those that share a character with the stretch. They are put in order at the first question, too. */
export function sharing<Range extends AnyRange>(stretch: AnyRange, among: readonly Range[]): readonly Range[]
export function sharing({ start, end }: AnyRange, among: readonly AnyRange[]): readonly AnyRange[] {
  const { ranges, reaches } = inOrder(among)
  const [from, to] = [countWhile(reaches, (reach) => reach <= start), countWhile(ranges, (range) => range.start < end)]
  return ranges.slice(from, to).filter((range) => range.end > start)
}

type AnyRange = SourceRange | PastedRange

export const shares = (one: SourceRange, other: SourceRange): boolean => one.start < other.end && one.end > other.start

const LONG_LIST = 16

interface OrderedRanges {
  readonly ranges: readonly AnyRange[]
  /** How far each range and those before it reach. */
  readonly reaches: readonly number[]
}

const inOrder = oncePer((unordered: readonly AnyRange[]): OrderedRanges => {
  const ranges = unordered.toSorted((a, b) => a.start - b.start)
  const reaches: number[] = []
  for (const { end } of ranges) reaches.push(Math.max(end, reaches.at(-1) ?? end))
  return { ranges, reaches }
})

function overlapsInOrder({ start, end }: AnyRange, { ranges, reaches }: OrderedRanges): boolean {
  const begun = countWhile(ranges, (range) => range.start < end)
  return (reaches[begun - 1] ?? start) > start
}

// For ranges in the order of the text that do not overlap one another, such as the matches of a pattern

/** The last one that ends at a place or before it. */
export const lastBefore = <Range extends SourceRange>(ranges: readonly Range[], offset: number): Range | undefined =>
  ranges[countWhile(ranges, ({ end }) => end <= offset) - 1]

/** The first one that begins at a place or behind it. */
export const firstFrom = <Range extends SourceRange>(ranges: readonly Range[], offset: number): Range | undefined =>
  ranges[countWhile(ranges, ({ start }) => start < offset)]

/** Text and place of a named group that is part of every match. The pattern needs the flag `d`. */
export function captured(match: RegExpExecArray, name: string): Captured {
  const group = capturedIfAny(match, name)
  if (!group) throw new Error(`The match has no group "${name}"`)
  return group
}

/** The same for a group that a match may lack. */
export function capturedIfAny(match: RegExpExecArray, name: string): Captured | undefined {
  const place = match.indices?.groups?.[name]
  const text = match.groups?.[name]
  return place && text !== undefined ? { text, start: place[0], end: place[1] } : undefined
}

export const matchedRange = (match: RegExpExecArray): MarkerRange => ({ surface: match[0], ...rangeOf(match) })

/** Every match in a captured stretch, at its place in the message. */
export const piecesOf = ({ text, start }: Omit<Captured, 'end'>, pattern: Pattern): readonly Captured[] =>
  mapped(matchesIn(text, pattern), ({ index, 0: piece }) => ({
    text: piece,
    start: start + index,
    end: start + index + piece.length,
  }))

/** The same in any stretch of a text. */
export const piecesWithin = (text: string, { start, end }: SourceRange, pattern: Pattern): readonly Captured[] =>
  piecesOf({ text: text.slice(start, end), start }, pattern)

interface TextMarks {
  readonly lineBreaks: readonly number[]
  readonly strongBoundaries: readonly number[]
}

const marksOf = oncePerText(
  (text): TextMarks => ({
    lineBreaks: offsetsOf(text, /[\n\u2028\u2029]|\r(?!\n)/g),
    strongBoundaries: offsetsOf(text, /[。;；!！\n\r\u2028\u2029]/g),
  }),
)

const offsetsOf = (text: string, pattern: RegExp): readonly number[] =>
  mapped(matchesIn(text, pattern), (match) => match.index)
