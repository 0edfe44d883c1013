import { executableCapability } from '../../gameplay/gameplay-capabilities'
import { LatePattern, type Pattern, rangeOf } from '../../language/late-pattern'
import { DECORATION, type SourceRange, SPACE_OR_SIGN } from '../../language/source-text'
import { resolveAttributeFromRegistry } from '../../numbers/attribute-registry'
import type { TailShape } from '../finders/tail-relations'
import type { Findings } from '../findings'
import { GAMEPLAY_VOCABULARY_PATTERN, gameplayValue } from '../lexicon/gameplay-words'
import { matchAllWhen, matchAt, selectLexicalPattern } from '../lexicon/lexical-preflight'
import { compactPricingLexicalPattern, MARKED_PRICE, PER_SELECTION_MARKER_SURFACES } from '../lexicon/pricing-markers'
import { AMOUNT_TEXT, UNIT_TEXT } from '../lexicon/written-amounts'
import { pricingRangeBegunBefore, type Scan } from '../scan-setup'
import { type Captured, captured, overlaps, piecesOf, strongSegmentEnd, strongSegmentStart } from '../scan-text'

/** 012尾各5, 红绿波各5: tails or waves that share one word. */
export function compactAttributeRuns(scan: Scan, found: Findings): Partial<Findings> {
  const tailRuns = matchAllWhen(scan.scanText, scan.scanCharacters.has('尾'), TAIL_RUN)
    .map((match) => ({ digits: captured(match, 'digits'), suffix: captured(match, 'suffix') }))
    .filter((run) => isTailPool(scan, found.tailShapes, run))
  const waveRuns = matchAllWhen(scan.scanText, scan.scanCharacters.has('波'), WAVE_RUN)

  for (const run of tailRuns) pushTails(scan, run)
  for (const match of waveRuns) pushWaves(scan, captured(match, 'colours'))
  return {
    compactRunRanges: [
      ...tailRuns.map(({ digits, suffix }) => ({ start: digits.start, end: suffix.end })),
      ...waveRuns.map(rangeOf),
    ],
    compactTailRanges: tailRuns.flatMap(({ digits }) => piecesOf(digits, /\d/g)),
  }
}

/** Digits without anything between them, and their 尾. */
interface TailRun {
  readonly digits: Captured
  readonly suffix: Captured
}

const TAIL_RUN = /(?<!\d)(?<digits>\d{2,10})(?<suffix>尾数?)/dgu

/** 12尾 may mean the number 12, so two digits need a 0 in front or a word that proves the pool. */
function isTailPool(scan: Scan, tailShapes: readonly TailShape[], { digits, suffix }: TailRun): boolean {
  if (holdsTailsOfOrder(tailShapes, digits) || !areDistinctTails([...digits.text])) return false

  const before = { start: strongSegmentStart(scan.scanText, digits.start), end: digits.start }
  const behind = scan.scanText.slice(suffix.end, strongSegmentEnd(scan.scanText, suffix.end))
  const gameplay = gameplayAtEnd(scan, before)
  const isGoverned = gameplay !== undefined && takesNumberAttributes(gameplay)
  if (gameplay !== undefined && !isGoverned) return false
  if (/^[1-9]\d$/.test(digits.text) && !isGoverned && !PRICE_OF_EACH_NUMBER.test(behind)) return false

  const priceBehind = selectLexicalPattern(scan.scanText, PRICE_BEHIND)
  return priceBehind.test(behind) || matchFromLastMarker(scan, before, PRICE_BEFORE) !== undefined
}

/** 各数, 每个号 and the like: they price numbers, so 12尾 before them stands for numbers too. */
const PRICE_OF_EACH_NUMBER = new LatePattern(
  () =>
    `^${DECORATION}*${compactPricingLexicalPattern(
      PER_SELECTION_MARKER_SURFACES.filter((surface) => surface.length > 1 && /[数号码]/u.test(surface)),
    )}${DECORATION}*${AMOUNT_TEXT}`,
  'u',
)

const PRICE_BEHIND = new LatePattern(`^${SPACE_OR_SIGN}*${MARKED_PRICE}`, 'u')
const PRICE_BEFORE = new LatePattern(`${MARKED_PRICE}(?:\\s*${UNIT_TEXT})?${SPACE_OR_SIGN}*$`, 'uy')

function pushTails(scan: Scan, { digits, suffix }: TailRun): void {
  for (const digit of piecesOf(digits, /\d/g)) appendTail(scan, digit)
  scan.board.push('噪声', suffix, 'tail-slot-suffix', ['structure.compact-multiple-tails'])
}

/** 红绿波大: what follows shows that the run is a selection. */
const WAVE_RUN = /(?<colours>[红绿蓝]{2,3})波(?=[大小单双]|\d(?:[\s.。,，、]*\d)*[头尾]|[各每配加或和与\s]|$)/dgu

function pushWaves({ board }: Scan, colours: Captured): void {
  for (const { text, start, end } of piecesOf(colours, /./gu)) {
    const wave = { start, end: end === colours.end ? end + 1 : end }
    const normalized = `${text}波`
    board.put('属性', wave, normalized, ['ontology.attribute.wave', 'ontology.attribute.compact-wave-list'])
  }
}

// What later steps ask of lists of tails and heads too.

/** One digit of a list that has one 尾 for all. */
export function appendTail({ board }: Scan, { text, start, end }: Captured): void {
  const normalized = `${text}尾`
  board.put('属性', { start, end }, normalized, ['structure.compact-multiple-tails'])
}

/** Whether an order on tails has digits in this stretch. */
export const holdsTailsOfOrder = (tailShapes: readonly TailShape[], stretch: SourceRange): boolean =>
  tailShapes.some(({ tails }) => overlaps(stretch, tails))

export const areDistinctTails = (digits: readonly string[]): boolean =>
  new Set(digits).size === digits.length && digits.every((digit) => resolveAttributeFromRegistry(`${digit}尾`).ok)

/** The play whose name ends a stretch. */
export function gameplayAtEnd({ scanText }: Scan, { start, end }: SourceRange): string | undefined {
  const match = matchAt(scanText.slice(start, end), end - start, GAMEPLAY_AT_END)
  return match && gameplayValue(captured(match, 'gameplay').text)
}

const GAMEPLAY_AT_END = new RegExp(`(?<=(?<gameplay>${GAMEPLAY_VOCABULARY_PATTERN}|普通号码|号码|特)\\s*)`, 'duy')

/** Whether a play is on numbers that an attribute may stand for. */
export const takesNumberAttributes = (gameplay: string): boolean =>
  gameplay === '号码' || executableCapability(gameplay)?.selection.acceptedKinds.includes('number-attribute') === true

/** What a pattern with the flag y finds at the last price marker of a stretch. It sees nothing behind the stretch. */
export function matchFromLastMarker(
  scan: Scan,
  { start, end }: SourceRange,
  pattern: Pattern,
): RegExpExecArray | undefined {
  const marker = pricingRangeBegunBefore(scan, end)
  if (!marker || marker.start < start) return undefined
  const selected = selectLexicalPattern(scan.scanText, pattern)
  return matchAt(scan.scanText.slice(start, end), marker.start - start, selected)
}
