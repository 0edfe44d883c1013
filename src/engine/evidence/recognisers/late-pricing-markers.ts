import { LatePattern, matchesIn, type Pattern, rangeOf } from '../../language/late-pattern'
import { mapped } from '../../language/lists'
import { masked, matching, type SourceRange } from '../../language/source-text'
import { onlyCut } from '../../numbers/spoken-numbers'
import { hasKnowledge } from '../evidence-token'
import { terminalHanOneSelectionConnectorRanges } from '../finders/selection-ranges'
import type { Findings } from '../findings'
import { ANY_ZODIAC, ZODIACS } from '../lexicon/attribute-words'
import { GAMEPLAY_VOCABULARY_PATTERN } from '../lexicon/gameplay-words'
import { matchAllWhen, matchedPlaces } from '../lexicon/lexical-preflight'
import { CONTROLLED_NUMBER_ALIAS_REGEX } from '../lexicon/pair-phrases'
import { PRICING_AMOUNT_BRIDGE_PATTERN } from '../lexicon/price-patterns'
import {
  compactPricingLexicalPattern,
  LEADING_EACH_MARKER_PATTERN,
  REPEATED_CLASSIFIER_PRICING_SURFACES,
} from '../lexicon/pricing-markers'
import { AMOUNT_TEXT, PRICE_TEXT, UNIT_TEXT } from '../lexicon/written-amounts'
import { eachMarkersIn, type Scan } from '../scan-setup'
import { captured, lastBefore, type MarkerRange, overlaps } from '../scan-text'
import { tokenIndex } from '../token-index'

/** 各10=30 is a total; then the price markers still uncovered: 鼠牛数10文, 1.2.3一个10文, 各一个10, 各号, 押. */
export function latePricingMarkers(scan: Scan, found: Findings): Partial<Findings> {
  const connectors = mapped(found.pairedAmounts, ({ connector }) => connector)
  const noMarkers = [...found.annotationRanges, ...connectors, ...scan.nonBusinessDoorRanges]

  totalsBehindEquals(scan, found, connectors)
  countsBehindZodiacs(scan)
  markersWith('各一个', ONE_OF_EACH, scan, noMarkers)
  quantitiesBehindPrices(scan)
  repeatedClassifiers(scan)
  markersWith('各号', EACH_NUMBER, scan, noMarkers)
  markersBesidePlays(scan)
  remainingMarkers(scan, noMarkers)
  return numberBounds(scan, found)
}

/** 各10文=30: what the selections cost together. */
function totalsBehindEquals(
  scan: Scan,
  { amountEvidenceScanText }: Findings,
  connectors: readonly SourceRange[],
): void {
  const { board, scanCharacters, sourceText } = scan
  if (!scanCharacters.has('=')) return

  const amounts = tokenIndex(board.tokens.filter(({ kind }) => kind === '金额'))
  for (const match of matchesIn(amountEvidenceScanText, TOTAL_BEHIND_EQUALS)) {
    const total = rangeOf(match)
    if (overlaps({ start: total.start, end: total.start + 1 }, connectors)) continue

    const amount = amounts.before(total.start)
    if (!amount || hasKnowledge(amount, 'ontology.amount.equals-operand')) continue
    if (!UNIT_OR_BLANK.test(sourceText.slice(amount.end, total.start))) continue

    const normalized = sourceText.slice(total.start, total.end).replace(/\s+/gu, '')
    board.put('合计', total, normalized)
  }
}

const TOTAL_BEHIND_EQUALS = new LatePattern(`=\\s*${AMOUNT_TEXT}(?!\\d)`, 'gu')
const UNIT_OR_BLANK = new RegExp(`^\\s*(?:${UNIT_TEXT}\\s*)?$`, 'u')

/** 鼠牛数10文: 数 is 各, unless more than zodiacs stand before it. */
function countsBehindZodiacs(scan: Scan): void {
  const { board, scanText } = scan
  for (const { index: start } of matchAllWhen(scanText, scan.scanCharacters.has('数'), COUNT_BEFORE_PRICE)) {
    const amount = board.tokens.findLast(({ kind, end }) => kind === '金额' && end <= start)
    const unit = amount && board.tokens.find((token) => token.kind === '单位' && token.start === amount.end)
    const selections = scanText.slice(unit?.end ?? amount?.end ?? 0, start).replace(/[\s,.;；/]+/gu, '')
    if (ONLY_ZODIACS.test(selections)) appendMarker(scan, { start, end: start + 1 })
  }
}

const COUNT_BEFORE_PRICE = new RegExp(`数(?=\\s*${AMOUNT_TEXT}\\s*${UNIT_TEXT})`, 'gu')
const ONLY_ZODIACS = new RegExp(`^[${ZODIACS}]+$`, 'u')

function appendMarker({ board }: Scan, { start, end }: SourceRange): void {
  board.put('介词', { start, end }, '各', ['ontology.pricing.per-selection'])
}

function markersWith(
  word: string,
  pattern: Pattern,
  { board, scanText }: Scan,
  excluded: readonly SourceRange[],
): void {
  board.addMatches('介词', matchAllWhen(scanText, scanText.includes(word), pattern), () => '各', excluded)
}

const ONE_OF_EACH = new RegExp(`各一个(?=\\s*${AMOUNT_TEXT})`, 'gu')
const EACH_NUMBER = /各号码?/gu

/** 各5文一个. */
function quantitiesBehindPrices(scan: Scan): void {
  for (const match of matchAllWhen(scan.scanText, scan.scanText.includes('一个'), QUANTITY_BEHIND_PRICE)) {
    const { start, end } = captured(match, 'marker')
    if (!scan.board.tokens.some((token) => token.start <= start && token.end >= end)) appendMarker(scan, { start, end })
  }
}

const QUANTITY_BEHIND_PRICE = matching('dgu')`
  各\s*${AMOUNT_TEXT}\s*(?:${UNIT_TEXT}\s*)?(?<marker>一个)(?=[\s,.;；/]|$)
`

/** 鼠牛号号10. */
function repeatedClassifiers({ board, scanText, hasZodiacSurface }: Scan): void {
  for (const match of matchAllWhen(scanText, hasZodiacSurface, REPEATED_CLASSIFIER_BEHIND_ZODIAC)) {
    board.push('介词', captured(match, 'marker'), '各号', [
      'ontology.pricing.per-selection',
      'pricing.per-selection',
      'ontology.pricing.per-selection.repeated-classifier',
    ])
  }
}

const REPEATED_CLASSIFIER = compactPricingLexicalPattern(REPEATED_CLASSIFIER_PRICING_SURFACES)
const REPEATED_CLASSIFIER_PATTERN = new RegExp(REPEATED_CLASSIFIER, 'gu')
const REPEATED_CLASSIFIER_BEHIND_ZODIAC = new LatePattern(
  `${ANY_ZODIAC}[\\s.,、]*(?<marker>${REPEATED_CLASSIFIER})` + `(?=\\s*(?::\\s*)?${PRICE_TEXT}(?:[\\s,.;；!！?？]|$))`,
  'dgu',
)

/** 三中三一个10: the marker that only the play before it makes one. */
function markersBesidePlays({ board, gameplayAdjacentPricingRanges }: Scan): void {
  for (const marker of gameplayAdjacentPricingRanges) {
    const isKnown = board.tokens.some(
      ({ kind, start, end }) => kind === '介词' && start === marker.start && end === marker.end,
    )
    if (!isKnown) board.push('介词', marker, marker.surface)
  }
}

/** 各, 每个号, 押: whatever no other step has read. */
function remainingMarkers({ board, scanText }: Scan, noMarkers: readonly SourceRange[]): void {
  const words = board.tokens.filter(({ kind }) => kind === '玩法' || kind === '属性')
  const markers = mapped([...matchedPlaces(scanText, ACTION_AS_MARKER), ...eachMarkersIn(scanText)], (marker) =>
    markerBehindWord(marker, words, scanText),
  )
  const excluded = [
    ...noMarkers,
    ...board.tokens.filter(({ kind }) => kind === '介词' || kind === '属性'),
    ...matchedPlaces(scanText, REPEATED_CLASSIFIER_PATTERN),
  ]
  for (const { start, end, surface } of markers.toSorted((a, b) => a.start - b.start)) {
    if (!overlaps({ start, end }, excluded)) board.put('介词', { start, end }, plainMarker(surface))
  }
}

/** 二连肖各, 单数各: 肖 and 数 belong to the word before, and the marker is 各. */
function markerBehindWord(marker: MarkerRange, words: readonly SourceRange[], scanText: string): MarkerRange {
  const word = overlaps(marker, words)
    ? words.find(({ start, end }) => start < marker.start && end > marker.start && end < marker.end)
    : undefined
  if (!word) return marker

  const rest = scanText.slice(word.end, marker.end).trimStart()
  const start = marker.end - rest.length
  const surface = LEADING_EACH_MARKER_PATTERN.exec(scanText.slice(start))?.[0]
  return surface ? { start, end: start + surface.length, surface } : marker
}

/** No price marker holds one of these characters. 加三中三 says that another order follows. */
const ACTION_AS_MARKER = new RegExp(`[压押]|加(?!\\s?(?:${GAMEPLAY_VOCABULARY_PATTERN}))`, 'gu')

const plainMarker = (surface: string): string =>
  /[ \t.]/.test(surface) ? surface.replace(/(?<=\p{Script=Han})[ \t.]+(?=\p{Script=Han})/gu, '') : surface

function numberBounds({ board, scanText }: Scan, found: Findings): Partial<Findings> {
  const { tokens } = board
  const explicitPricingAmountRanges = tokens.filter((token) => token.kind === '金额' && followsMarker(found, token))
  const textWithoutPlays = masked(
    scanText,
    tokens.filter(({ kind }) => kind === '玩法'),
  )
  return {
    explicitPricingAmountRanges,
    protectedAmountOperandRanges: [
      ...explicitPricingAmountRanges,
      ...mapped(found.pairedAmounts, ({ amount }) => amount),
      ...tokens.filter((token) => hasKnowledge(token, 'ontology.amount.malformed-mixed-operand')),
    ],
    terminalHanOneConnectors: terminalHanOneSelectionConnectorRanges(scanText, [...tokens]),
    controlledNumberMatches: matchedPlaces(textWithoutPlays, CONTROLLED_NUMBER_ALIAS_REGEX).flatMap((run) =>
      MAY_HOLD_PRICE.test(scanText.slice(Math.max(0, run.start - 1), run.end + 1)) ? run : numbersApart(run),
    ),
  }
}

/** 鸡十五十六各5, 三十三三十，05各10 */
const MAY_HOLD_PRICE = new RegExp(`^[各每=${ZODIACS}]|十[^各每号一]?$`, 'u')

/** 十五十六十七 holds three numbers. */
const numbersApart = ({ surface, start }: MarkerRange): readonly MarkerRange[] =>
  (onlyCut(surface) ?? [surface]).map((numeral, place, numerals) => {
    const own = start + numerals.slice(0, place).join('').length
    return { surface: numeral, start: own, end: own + numeral.length }
  })

/** 各10 */
function followsMarker({ amountEvidenceScanText, pricingMarkerRanges }: Findings, { start }: SourceRange): boolean {
  const marker = lastBefore(pricingMarkerRanges, start)
  return marker !== undefined && BRIDGE_AND_COMMAND.test(amountEvidenceScanText.slice(marker.end, start))
}

const BRIDGE_AND_COMMAND = new RegExp(`^${PRICING_AMOUNT_BRIDGE_PATTERN}$`, 'u')
