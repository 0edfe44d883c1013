import { decimalText } from '../../gameplay/exact-amounts'
import type { KnowledgeId } from '../../language/knowledge-ids'
import type { Pattern } from '../../language/late-pattern'
import { ANY_LINE_BREAK, INLINE_SPACE, LAYOUT_SPACE, matching, type SourceRange } from '../../language/source-text'
import { LEGAL_NUMBER } from '../../numbers/draw-numbers'
import { HAN_MAGNITUDES, HAN_NUMERALS } from '../../numbers/han-numerals'
import { CONTROLLED_NUMBER_CANDIDATE_PATTERN, IMPLICIT_WEAK_CONNECTOR_ROLE_SURFACES } from '../lexicon/attribute-words'
import { GAMEPLAY_VOCABULARY_PATTERN, GAMEPLAY_VOCABULARY_TERMS } from '../lexicon/gameplay-words'
import { matchAllWithLexicalPreflight, matchAt } from '../lexicon/lexical-preflight'
import { MIXED_PRICING_OPERAND_PATTERN, PRICING_AMOUNT_BRIDGE_PATTERN } from '../lexicon/price-patterns'
import {
  AMOUNT_ATOM_CHARACTER,
  AMOUNT_CHARACTER,
  semanticAmountValue,
  UNIT_TEXT,
  UNSUPPORTED_AMOUNT_NUMERALS,
} from '../lexicon/written-amounts'
import { pricingRangeBegunBefore, pricingRangeFrom, type Scan } from '../scan-setup'
import { type Captured, captured, type MarkerRange, piecesWithin } from '../scan-text'

/** 各1.5万, 各1.2.3, 各五五: what stands behind a price marker, where it is more than a plain amount or none at all. */
export function markerOperands(scan: Scan): void {
  completeOperands(scan)
  if (!HAN_NUMERAL.test(scan.amountScanText)) return
  mixedOperands(scan)
  chineseOperands(scan)
}

/** 各1.5万 is 15000, 各1.2.3 is no amount. A plain operand is left to those who know what stands around it. */
function completeOperands(scan: Scan): void {
  for (const marker of scan.lexicalPricingRanges) {
    const numeral = operandBehind(scan, marker, COMPLETE_NUMERIC_OPERAND)
    if (!numeral) continue

    const written = operandBeforeNextWord(scan, numeral)
    const boundary = numbersBehindPrice(scan, written)
    if (boundary && hasValue(boundary.ownedAmount)) continue

    const operand = boundary ? { text: boundary.ownedAmount, start: written.start, end: boundary.separator } : written
    if (isPool(scan, marker, operand)) continue
    if (!boundary && isPlainOperand(operand.text) && !holdsMagnitudeApart(scan, operand)) continue

    if (hasValue(operand.text)) appendAmount(scan, operand, 'ontology.amount.complete-decimal-magnitude')
    else appendMalformed(scan, operand, 'malformed-mixed-amount')
  }
}

/** Its group `operand` is what the marker prices with, well formed or not. */
const COMPLETE_NUMERIC_OPERAND = new RegExp(
  `^${PRICING_AMOUNT_BRIDGE_PATTERN}(?<operand>(?:负[\\p{Zs}\\t]*)?[${AMOUNT_ATOM_CHARACTER}]+` +
    `(?:[,.点]+[${AMOUNT_ATOM_CHARACTER}]+)*(?:\\s+[${HAN_MAGNITUDES}]+)?)`,
  'du',
)

const POOL_NUMBER = `(?:\\d+|${CONTROLLED_NUMBER_CANDIDATE_PATTERN})(?:[\\p{Zs}\\t]*号)?`
const POOL_SEPARATOR = '[\\p{Zs}\\t.,，、:：/\\-]'
const COMMA_SIBLING_POOL = new RegExp(`^${POOL_NUMBER}(?:${POOL_SEPARATOR}+${POOL_NUMBER})*${POOL_SEPARATOR}*$`, 'u')

/** Without two points, a numeral whose value is not sure, or a magnitude beside a point or comma. */
const isPlainOperand = (operand: string): boolean =>
  !/[.点].*[.点]/su.test(operand) &&
  !UNSUPPORTED_NUMERAL.test(operand) &&
  !(/[.点,]/u.test(operand) && MAGNITUDE.test(operand))

/** 各8 千: whoever took the 8 alone would book a thousandth. In 各8 万事如意 a word begins. */
const holdsMagnitudeApart = ({ amountScanText }: Scan, { text, end }: Captured): boolean =>
  MAGNITUDE_APART.test(text) && !WORD_GOES_ON.test(amountScanText.slice(end, end + 2))

const MAGNITUDE_APART = new RegExp(`${LAYOUT_SPACE}[百千万佰仟]+$`, 'u')
const WORD_GOES_ON = new RegExp(`^(?!${UNIT_TEXT})\\p{Script=Han}`, 'u')

const UNSUPPORTED_NUMERAL = new RegExp(`[${UNSUPPORTED_AMOUNT_NUMERALS}]`, 'u')
const MAGNITUDE = new RegExp(`[${HAN_MAGNITUDES}]`, 'u')

/** 各10,01,02各5: the comma that ends the first price. */
function numbersBehindPrice(scan: Scan, operand: Captured): CommaPriceBoundary | undefined {
  if (!operand.text.includes(',')) return undefined
  const sibling = pricingRangeFrom(scan, operand.end)
  return sibling && commaPriceOperandBoundary(scan, operand.start, sibling.start, /^=$/u.test(sibling.surface))
}

/** 10元一个 01.02各5: numbers behind a marker that has its price already, or priced by the marker behind them. */
function isPool(scan: Scan, marker: MarkerRange, operand: Captured): boolean {
  const pool = NUMBER_POOL.exec(operand.text)
  const { price } = pool?.groups ?? {}
  if (pool && !price && standsBehindPrice(scan, marker)) return true

  const next = pool && pricingRangeFrom(scan, operand.end)
  if (!next || !POOL_SEPARATORS.test(scan.amountScanText.slice(operand.end, next.start))) return false
  return price ? hasValue(price) : holdsLineBreak(scan, { start: marker.end, end: operand.start })
}

const NUMBER_POOL = new RegExp(`^(?<price>[${HAN_NUMERALS}]*)\\d{1,2}(?:[.,，、/-]+\\d{1,2})+$`, 'u')
const POOL_SEPARATORS = /^[.,，、/-]*$/u

/** 10元一个: a quantity behind a price with its unit tells what the price is for. */
export const standsBehindPrice = ({ amountScanText }: Scan, { start, surface }: MarkerRange): boolean =>
  /[一1]|^每/u.test(surface) && matchAt(amountScanText, start, PRICE_BEFORE) !== undefined

/** Tried at one place, backwards from it. The last character of an amount is an amount too. */
const PRICE_BEFORE = new RegExp(`(?<=[${AMOUNT_CHARACTER}]\\s*${UNIT_TEXT}\\s*)`, 'uy')

/** 各五01.02各10: digits and Han numerals in one run, which may be two things or nothing sure. */
function mixedOperands(scan: Scan): void {
  for (const match of matchAllWithLexicalPreflight(scan.amountScanText, MIXED_PRICING_OPERAND_PATTERN)) {
    const written = captured(match, 'operand')
    if (!isMixed(written.text)) continue

    const operand = operandBeforeNextWord(scan, written)
    if (!isMixed(operand.text) || endsInsideWord(scan, operand)) continue

    const price = priceOfEarlierNumbers(scan, operand)
    const isPrice = price && semanticAmountValue(price.text) > 0
    if (isPrice) appendAmount(scan, price, 'ontology.amount.local-chinese-terminal')
    else if (!hasValue(operand.text)) appendMalformed(scan, operand, 'malformed-mixed-amount')
  }
}

const isMixed = (operand: string): boolean => /\d/.test(operand) && HAN_NUMERAL.test(operand)

const HAN_NUMERAL = new RegExp(`[${HAN_NUMERALS}]`, 'u')

/** The operand up to the marker, total or play that begins inside it: 各5一共10, 各10三中三, 各一百,三中三. */
function operandBeforeNextWord(scan: Scan, operand: Captured): Captured {
  const isInside = ({ start }: SourceRange): boolean => start > operand.start && start < operand.end
  const reachesOut = (range: SourceRange): boolean => isInside(range) && range.end > operand.end

  const marker = pricingRangeBegunBefore(scan, operand.end)
  const ends = [
    ...(marker && reachesOut(marker) ? [marker] : []),
    ...scan.lexicalDeclaredTotalRanges.filter(isInside),
    ...gameplayWordsFrom(scan, operand).filter(reachesOut),
  ].map(({ start }) => start)
  if (ends.length === 0) return operand

  const text = scan.scanText.slice(operand.start, Math.min(...ends)).replace(/[,.点]+$/u, '')
  return { text, start: operand.start, end: operand.start + text.length }
}

/** Words for plays in an operand and over its end, with one character more, which some of them look at. */
const gameplayWordsFrom = ({ scanText }: Scan, { start, end }: SourceRange): readonly SourceRange[] =>
  piecesWithin(scanText, { start, end: end + LONGEST_GAMEPLAY_WORD + 1 }, GAMEPLAY_WORD)

const GAMEPLAY_WORD = new RegExp(GAMEPLAY_VOCABULARY_PATTERN, 'gu')
const LONGEST_GAMEPLAY_WORD = GAMEPLAY_VOCABULARY_TERMS[0]?.length ?? 0

/** 各10一起: the Han digit begins an ordinary word. */
function endsInsideWord({ amountScanText }: Scan, { text, end }: Captured): boolean {
  return (
    /^\d+(?:\.\d+)?[零〇一二两三四五六七八九]+$/u.test(text) &&
    /^\p{Script=Han}/u.test(amountScanText.slice(end, end + 2)) &&
    !['头', ...IMPLICIT_WEAK_CONNECTOR_ROLE_SURFACES].some((surface) => amountScanText.startsWith(surface, end))
  )
}

/** 各五01.02各10: 五 prices what stands before it, for the next marker on the line prices the numbers. */
function priceOfEarlierNumbers(scan: Scan, operand: Captured): Captured | undefined {
  const { price = '', numbers = '' } = PRICE_AND_NUMBERS.exec(operand.text)?.groups ?? {}
  if (!numbers) return undefined
  const next = pricingRangeFrom(scan, operand.start + price.length + numbers.length)
  if (!next || holdsLineBreak(scan, { start: operand.end, end: next.start })) return undefined
  return { text: price, start: operand.start, end: operand.start + price.length }
}

const PRICE_AND_NUMBERS = matching('u')`
  ^(?<price>[${HAN_NUMERALS}]+)(?<numbers>${LEGAL_NUMBER}(?:[.,，、/-]+${LEGAL_NUMBER})*)
`

/** 各五五, 各五五10: Han numerals without a value, by themselves or before digits. */
function chineseOperands(scan: Scan): void {
  for (const marker of scan.lexicalPricingRanges) {
    const numerals = operandBehind(scan, marker, CHINESE_OPERAND)
    if (numerals && !hasValue(numerals.text)) appendMalformed(scan, numerals, 'malformed-chinese-amount')

    const mixed = operandBehind(scan, marker, CHINESE_THEN_DIGITS)
    if (!mixed || hasValue(mixed.text) || priceOfEarlierNumbers(scan, mixed)) continue

    const isKnown = scan.board.tokens.some(
      ({ normalized, start, end }) =>
        start === mixed.start && end === mixed.end && normalized === 'malformed-mixed-amount',
    )
    if (!isKnown) appendMalformed(scan, mixed, 'malformed-mixed-amount')
  }
}

const FILLER = `(?:${INLINE_SPACE}|[\\p{P}\\p{S}\\p{M}啊呀哦哇])*`
const CHINESE_OPERAND = new RegExp(`^${FILLER}(?<operand>[${HAN_NUMERALS}]+)(?=$|[\\s\\p{P}\\p{S}]|${UNIT_TEXT})`, 'du')
const CHINESE_THEN_DIGITS = new RegExp(`^${FILLER}(?<operand>[${HAN_NUMERALS}]+\\d+(?:\\.\\d+)?)`, 'du')

/** What a pattern finds right behind a marker. */
function operandBehind({ amountScanText }: Scan, { end }: MarkerRange, pattern: Pattern): Captured | undefined {
  const match = pattern.exec(amountScanText.slice(end))
  const operand = match && captured(match, 'operand')
  return operand ? { text: operand.text, start: end + operand.start, end: end + operand.end } : undefined
}

const hasValue = (operand: string): boolean => Number.isFinite(semanticAmountValue(operand))

const holdsLineBreak = ({ sourceText }: Scan, { start, end }: SourceRange): boolean =>
  ANY_LINE_BREAK.test(sourceText.slice(start, end))

function appendAmount(scan: Scan, { text, start, end }: Captured, knowledgeId: KnowledgeId): void {
  const normalized = decimalText(semanticAmountValue(text))
  scan.board.put('金额', { start, end }, normalized, [knowledgeId])
}

/** The money unit behind it is found by the id. */
function appendMalformed(
  scan: Scan,
  { start, end }: SourceRange,
  normalized: 'malformed-mixed-amount' | 'malformed-chinese-amount',
): void {
  const knowledgeIds: KnowledgeId[] = ['ontology.amount.malformed-mixed-operand']
  scan.board.put('噪声', { start, end }, normalized, knowledgeIds)
}

/** Where a price ends that runs on into a list of numbers: 各5,01,02各3. */
interface CommaPriceBoundary {
  /** Offset of the comma that ends the price. */
  readonly separator: number
  readonly ownedAmount: string
}

/**
 * The comma between the price at `start` and the numbers that the marker at `markerStart` prices: the first that does
 * not group digits, where nothing but numbers follows. With `commaFreePool` only the last comma can be it.
 */
export function commaPriceOperandBoundary(
  scan: Scan,
  start: number,
  markerStart: number,
  commaFreePool = false,
): CommaPriceBoundary | undefined {
  const surface = scan.amountScanText.slice(start, markerStart)
  const commas = Array.from(surface.matchAll(/[,，][^,，]*/gu), ({ index, 0: text }) => ({
    index,
    part: text.slice(1),
  }))
  // 各50,三中三11,44各20: the list belongs to the word before it, and has nothing to do with this price.
  if (!commas.every(({ part }) => holdsOnlyNumbers(part))) return undefined

  const boundary = commas
    .slice(commaFreePool ? -1 : 0)
    .find(({ index, part }) => COMMA_SIBLING_POOL.test(part) && !groupsDigits(surface.slice(index)))
  return boundary && { separator: start + boundary.index, ownedAmount: surface.slice(0, boundary.index) }
}

function holdsOnlyNumbers(part: string): boolean {
  const numbers = part.replace(/^[\p{Zs}\t.、:：/-]+/u, '')
  return numbers === '' || COMMA_SIBLING_POOL.test(numbers)
}

/** 1,000 and 1,00; but in 5，100，02各3 the wide comma and the list behind 100 make it a number. */
const groupsDigits = (fromComma: string): boolean =>
  /^.[\p{Zs}\t]*00/u.test(fromComma) ||
  /^,\d{3}(?!\d)/u.test(fromComma) ||
  /^，\d{3}(?!\d|[\p{Zs}\t.,，、:：/-]+\d)/u.test(fromComma)
