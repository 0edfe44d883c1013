import { executableCapability } from '../../gameplay/gameplay-capabilities'
import { countWhile } from '../../language/lists'
import { SENTENCE_MARK, type SourceRange } from '../../language/source-text'
import { resolveAttributeFromRegistry, resolveZodiacSelectionFromRegistry } from '../../numbers/attribute-registry'
import { type SemanticEvidence, type SemanticEvidenceKind, type Tokens, VALIDATED_COUNT } from '../evidence-token'
import { matchAllWhen } from '../lexicon/lexical-preflight'
import type { Scan } from '../scan-setup'
import { type Captured, captured, strongSegmentEnd } from '../scan-text'
import { rereadToken } from './zodiac-and-door-amounts'

/** 01.02.03 3码各10, 三中三4码复式01.02.03.04各5: a 3 or 4 that tells how many numbers there are is none of them. */
export function countsInDigits(scan: Scan): void {
  const { board, scanText } = scan
  const matches = matchAllWhen(scanText, /[码个]/u.test(scanText), COUNT_IN_DIGITS)
  if (matches.length === 0) return

  const places = orderPlaces(scan)
  for (const match of matches) {
    const count = captured(match, 'count')
    const unit = captured(match, 'unit')
    const number = places.numbers[countWhile(places.numbers, ({ start }) => start < count.start)]
    if (number?.start !== count.start) continue
    if (countsNumbersOfSigns(scan, places, count)) continue

    const counted = countedNumbers(scan, places, { start: count.start, end: unit.end })
    // 二中二05 17，06 18 2个各10 counts its groups.
    const title = board.tokens.findLast(({ kind, end }) => kind === '玩法' && end <= count.start)
    const { fixedGroupSize = 1 } = executableCapability(title?.normalized)?.grouping ?? {}
    const groupSize = scan.scanCharacters.has('复') ? 1 : fixedGroupSize
    const isRight = [1, groupSize].includes(counted.length / Number(count.text))
    if (
      isRight &&
      (isBeforeEach(scan, unit) || !(continuesList(scan, counted, number) || maySharePrice(scan, count, unit)))
    ) {
      rereadToken(scan, count, VALIDATED_COUNT)
      board.push('噪声', unit, 'number-label', ['ontology.selection.number-label'])
    } else if (
      isRight ||
      (/^个./u.test(unit.text) && counted.length > 0) ||
      (groupSize === 1 && isBeforeEach(scan, unit)) ||
      (isPriced(scan, unit) && count.text.length === 1 && counted.some(({ raw }) => raw.startsWith('0'))) ||
      (unit.text === '码' &&
        counted.length > 1 &&
        isWrittenApart(counted, count) &&
        !continuesList(scan, counted, number))
    ) {
      // 12 13 2码各5 may mean two numbers or 02 as well, 01.02 5个10 does not add up, and 49个号各1 names none.
      rereadToken(scan, count, { kind: '噪声', normalized: count.text })
    }
  }
}

/** 鼠牛虎12码各5: the three signs have twelve numbers. In 鼠牛虎11码各5 the 11 may be a slip or one more number. */
function countsNumbersOfSigns(scan: Scan, places: OrderPlaces, count: Captured): boolean {
  const listStart = priceEndBefore(places, count.start)
  const signs = scan.board.tokens.filter(
    ({ kind, start, end }) => (kind === '生肖' || kind === '属性') && start >= listStart && end <= count.start,
  )
  if (signs.length === 0) return false

  const size = numbersWithin(places, listStart, count.start).length + signs.reduce((sum, sign) => sum + sizeOf(sign), 0)
  const isRight = size === Number(count.text)
  const isBesideSign = signs.some(({ end }) => scan.scanText.slice(end, count.start).trim() === '')
  if (!isRight && !isBesideSign) return false

  rereadToken(scan, count, isRight ? VALIDATED_COUNT : { kind: '噪声', normalized: count.text })
  return true
}

function sizeOf({ kind, normalized }: SemanticEvidence): number {
  const numbers =
    kind === '生肖' ? resolveZodiacSelectionFromRegistry([normalized]) : resolveAttributeFromRegistry(normalized)
  return numbers.ok ? numbers.expandedValues.length : 0
}

/** 01.02.03 3个30元: 30 for each, or for all three? Three for 10 would be an odd price, so that 3个10元 is for each. */
function maySharePrice({ scanText }: Scan, count: Captured, unit: Captured): boolean {
  const [, amount] = /^\s{0,3}(\d{1,9})(?!\d|\.\d)/.exec(scanText.slice(unit.end, unit.end + 14)) ?? []
  return amount !== undefined && unit.text !== '码' && Number(amount) % Number(count.text) === 0
}

/**
 * 01.02.03 1个10元 is ten for each one, for who writes 03 would write 01. In 12.24 1个10 the 1 may be played. Without a
 * selection before it, it is.
 */
export function quantitiesOfOne(scan: Scan): void {
  const { board, scanText } = scan
  const matches = matchAllWhen(scanText, scan.scanCharacters.has('个'), ONE_ITEM)
  if (matches.length === 0) return

  const places = orderPlaces(scan)
  const signs = board.tokens
    .filter(({ kind }) => kind === '生肖' || kind === '属性')
    .toSorted((a, b) => a.start - b.start)
  for (const match of matches) {
    const one = captured(match, 'one')
    const priceEnd = priceEndBefore(places, one.start)
    const list = numbersWithin(places, priceEnd, one.start)
    const lastSign = signs[countWhile(signs, ({ end }) => end <= one.start) - 1]
    if (list.length === 0 && (lastSign?.start ?? -1) < priceEnd) continue

    const isForEach = list.some(({ raw }) => raw.startsWith('0'))
    rereadToken(scan, one, isForEach ? VALIDATED_COUNT : { kind: '噪声', normalized: one.text })
  }
}

const ONE_ITEM = /(?<!\d)(?<one>1)个(?=\s{0,3}[\d各每一])/dgu

/** 01.02.03 4码各5: who writes 03 would write 04. */
const isWrittenApart = (list: Tokens, { text }: Captured): boolean =>
  text.length === 1 && list.every(({ raw }) => raw.length === 2)

/** 12个10 and 12个号10 are the price of 12, but before 各 the words 个 and 个号 can only count. */
const isBeforeEach = ({ scanText }: Scan, { text, end }: Captured): boolean =>
  text.startsWith('个') && /^\s{0,3}(?:[各每]|一个)/u.test(scanText.slice(end, end + 5))

/** 01.02 5个10: who writes 02 would write 05. */
const isPriced = ({ scanText }: Scan, { text, end }: Captured): boolean =>
  text === '个' && /^\s{0,3}\d/.test(scanText.slice(end, end + 4))

const COUNT_IN_DIGITS = /(?<!\d)(?<count>[2-9]|[1-4]\d)\s*(?<unit>码|个(?:号码?|码|数)?)/dgu

/** What tells where an order begins and ends, each list in the order of the text. */
interface OrderPlaces {
  readonly numbers: Tokens
  readonly amounts: Tokens
  readonly sentenceEnds: readonly number[]
}

function orderPlaces({ board, sourceText }: Scan): OrderPlaces {
  const inOrder = (kind: SemanticEvidenceKind) =>
    board.tokens.filter((token) => token.kind === kind).toSorted((a, b) => a.start - b.start)
  return {
    numbers: inOrder('号码'),
    amounts: inOrder('金额'),
    sentenceEnds: Array.from(sourceText.matchAll(SENTENCE_MARKS), ({ index }) => index + 1),
  }
}

const SENTENCE_MARKS = new RegExp(SENTENCE_MARK, 'gu')

/** What stands before the count since the last price, be it on the lines above, or else up to the next price. */
function countedNumbers({ sourceText }: Scan, places: OrderPlaces, { start, end }: SourceRange): Tokens {
  const { amounts, sentenceEnds } = places
  const sentenceStart = sentenceEnds[countWhile(sentenceEnds, (place) => place <= start) - 1] ?? 0
  const before = numbersWithin(places, Math.max(priceEndBefore(places, start), sentenceStart), start)
  if (before.length > 0) return before

  const nextPrice = amounts[countWhile(amounts, (amount) => amount.start < end)]?.start ?? sourceText.length
  return numbersWithin(places, end, Math.min(nextPrice, strongSegmentEnd(sourceText, end)))
}

const numbersWithin = ({ numbers }: OrderPlaces, from: number, to: number): Tokens =>
  numbers.slice(
    countWhile(numbers, (number) => number.start < from),
    countWhile(numbers, (number) => number.end <= to),
  )

const priceEndBefore = ({ amounts }: OrderPlaces, offset: number): number =>
  amounts[countWhile(amounts, (amount) => amount.end <= offset) - 1]?.end ?? 0

/** 12 13 2码: written like the next number of the list, and none that the list has already. */
function continuesList({ sourceText }: Scan, list: Tokens, number: SemanticEvidence): boolean {
  const [previous, last] = list.slice(-2)
  if (!previous || !last || last.end > number.start) return false
  const isSeparatedAlike = sourceText.slice(previous.end, last.start) === sourceText.slice(last.end, number.start)
  return isSeparatedAlike && !list.some(({ normalized }) => normalized === number.normalized)
}
