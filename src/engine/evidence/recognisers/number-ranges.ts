import { resolveSemanticGameplayCapability } from '../../gameplay/gameplay-capabilities'
import { LatePattern } from '../../language/late-pattern'
import { mapped } from '../../language/lists'
import { oncePer } from '../../language/once-per'
import { isWithin, masked, type SourceRange } from '../../language/source-text'
import { LEGAL_NUMBER } from '../../numbers/draw-numbers'
import { type EvidenceDraft, hasKnowledge, pending } from '../evidence-token'
import type { Findings } from '../findings'
import { execWithLexicalPreflight, matchedPlaces } from '../lexicon/lexical-preflight'
import { MARKED_PRICE } from '../lexicon/pricing-markers'
import { UNIT_TEXT } from '../lexicon/written-amounts'
import type { Scan } from '../scan-setup'
import { type Captured, lineFeedLine, piecesOf } from '../scan-text'
import { followsPriceMarker } from './shared-context'

/** 1到10各5: all numbers from 1 to 10. A 到 beside a number that names no such range keeps the order open. */
export function numberRanges(scan: Scan): Partial<Findings> {
  const lines = linesWithRangeWords(scan)
  const text = lines.length > 0 ? textWithoutNotes(scan) : ''
  const ranges = lines.flatMap((line) => provenRanges(scan, text, line))

  pushRanges(scan, ranges)
  const proven = new Set(
    scan.board.tokens.filter(({ normalized }) => normalized === 'inclusive-range').map(({ start }) => start),
  )
  for (const line of lines) unprovenWords(scan, proven, line)
  return { provenSelectionRangeSpans: mapped(ranges, ({ start, end }) => ({ start, end })) }
}

const RANGE_WORD = /[到至]/gu
/** 3到5尾 names tails, not numbers. */
const RANGE = new RegExp(`(?<!\\d)${LEGAL_NUMBER}\\s*(?:号\\s*)?[到至]\\s*${LEGAL_NUMBER}(?!\\d|\\s*[尾头段])`, 'gu')

function linesWithRangeWords({ scanText }: Scan): readonly SourceRange[] {
  const lines: SourceRange[] = []
  for (const { index } of scanText.matchAll(RANGE_WORD)) {
    if (index >= (lines.at(-1)?.end ?? 0)) lines.push(lineFeedLine(scanText, index))
  }
  return lines
}

/** 165期 1到10各5 共50: the draw and the total say nothing about the range. */
const textWithoutNotes = ({ amountScanText, board }: Scan): string =>
  masked(
    amountScanText,
    board.tokens.filter(({ kind }) => kind === '合计' || kind === '期数'),
  )

/**
 * The ranges of a line, if each 到 on it names one and nothing on it could give them another meaning. 01各10到20 tells a
 * price.
 */
function provenRanges(scan: Scan, text: string, line: SourceRange): readonly Captured[] {
  const surface = text.slice(line.start, line.end)
  const ranges = piecesOf({ ...line, text: surface }, RANGE)
  const isProven =
    ranges.length === surface.match(RANGE_WORD)?.length &&
    !OTHER_MEANING.test(surface.replace(PRICED_NUMBERS, '')) &&
    ranges.every((range) => isAscending(range) && !followsPriceMarker(scan, range.start)) &&
    playsSingleNumbers(scan, withPriceLine(text, line))
  return isProven ? ranges : []
}

const OTHER_MEANING = /[期年月日总共拖托胆=×*÷]|合计|复[式试]/u

/** 29=16 01到05各25: the sign belongs to 29. */
const PRICED_NUMBERS = /(?=\d)(?<![到至]\s*|\d)\d{1,2}=\d+(?!\d|\s*[到至])/gu

function isAscending({ text }: Captured): boolean {
  const [first, last] = text.split(/\D+/u)
  return Number(first) <= Number(last)
}

/** Whether all plays named there are one and the same, and played on single numbers. */
function playsSingleNumbers({ board }: Scan, stretch: SourceRange): boolean {
  const plays = board.tokens
    .filter((token) => token.kind === '玩法' && isWithin(token, stretch))
    .map(({ normalized }) => resolveSemanticGameplayCapability(normalized))
  const names = new Set(plays.map((play) => play?.canonicalGameplay))
  return names.size <= 1 && plays.every((play) => play?.support === 'executable' && play.family === 'number-single')
}

/** The line with its price, where that stands alone on the next line or on the one before. */
function withPriceLine(text: string, line: SourceRange): SourceRange {
  // Beyond the edges of the message this is the line itself, which is more than a price.
  const next = lineFeedLine(text, line.end + 1)
  const previous = lineFeedLine(text, line.start - 1)
  if (isPriceLine(text, next)) return { start: line.start, end: next.end }
  return isPriceLine(text, previous) ? { start: previous.start, end: line.end } : line
}

const isPriceLine = (text: string, { start, end }: SourceRange): boolean =>
  execWithLexicalPreflight(text.slice(start, end), PRICE_LINE) !== undefined

const PRICE_LINE = new LatePattern(`^\\s*${MARKED_PRICE}\\s*(?:${UNIT_TEXT}\\s*)?(?:[，,。.;；#]+\\s*)?$`, 'u')

function pushRanges({ board }: Scan, ranges: readonly Captured[]): void {
  if (ranges.length === 0) return

  // 到10 may have been read as the price of the first number.
  const pairs = ranges.map(({ text, start, end }) => ({ start: start + text.search(/[到至]/u), end }))
  board.removeWhere(
    (token) => hasKnowledge(token, 'structure.number-amount-pair') && pairs.some((pair) => isWithin(token, pair)),
  )
  for (const range of ranges) {
    for (const number of piecesOf(range, /\d+/g)) {
      board.push('号码', number, number.text.padStart(2, '0'))
    }
    for (const word of piecesOf(range, RANGE_WORD)) {
      board.push('介词', word, 'inclusive-range', ['ontology.selection.number-range'])
    }
  }
}

/** 20到10, 1到50, 到10各5; but not 收到 and 梦到05 17各10. */
function unprovenWords(scan: Scan, proven: ReadonlySet<number>, line: SourceRange): void {
  const { amountScanText, board } = scan
  const text = amountScanText.slice(line.start, line.end)
  const words = piecesOf({ ...line, text }, holdsPrice(scan, line) ? WORD_BESIDE_NUMBER : WORD_BEHIND_NUMBER)
  for (const { start, end } of words) {
    if (proven.has(start)) continue
    const invalid = { ...INVALID_RANGE_WORD, start, end }
    board.append(invalid)
  }
}

const BEHIND_NUMBER = `[到至](?<=(?<!\\d)${LEGAL_NUMBER}\\s*.)`
const WORD_BEHIND_NUMBER = new RegExp(BEHIND_NUMBER, 'gu')
const WORD_BESIDE_NUMBER = new RegExp(`${BEHIND_NUMBER}|(?<!梦)[到至](?=\\s*${LEGAL_NUMBER}(?!\\d))`, 'gu')

const INVALID_RANGE_WORD: Omit<EvidenceDraft, 'start' | 'end'> = {
  kind: '介词',
  normalized: 'invalid-inclusive-range',
  knowledgeIds: ['ontology.selection.number-range.invalid'],
  coverage: pending('明确范围词未形成唯一合法升序号码范围', 'unknown-business-surface'),
}

/** Whether a stretch holds a price marker with its amount. */
const holdsPrice = (scan: Scan, stretch: SourceRange): boolean =>
  writtenPrices(scan).some((price) => isWithin(price, stretch))

const writtenPrices = oncePer(({ scanText }: Scan) => matchedPlaces(scanText, WRITTEN_PRICE))

const WRITTEN_PRICE = new LatePattern(MARKED_PRICE, 'gu')
