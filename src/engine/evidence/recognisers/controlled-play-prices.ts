import { LatePattern } from '../../language/late-pattern'
import { INLINE_SPACE, type SourceRange } from '../../language/source-text'
import { createEvidenceToken, type EvidenceDraft, type SemanticEvidenceRoleCandidate } from '../evidence-token'
import { postfixPerSelectionNumberPoolRanges } from '../finders/selection-pools'
import { matchAllWhen } from '../lexicon/lexical-preflight'
import { PRICING_AMOUNT_BRIDGE_PATTERN } from '../lexicon/price-patterns'
import { EXPLICIT_PRICING_SIBLING_LEGAL_NUMBER as LEGAL_NUMBER } from '../lexicon/priced-siblings'
import { CONTROLLED_PLAY_PRICING_SURFACE } from '../lexicon/pricing-markers'
import { CONTEXTUAL_REGION_PATTERN, DIRECT_REGION_PATTERN } from '../lexicon/region-words'
import { AMOUNT_TEXT, chineseAmountValue, LOCAL_PRICE_END, UNIT_TEXT } from '../lexicon/written-amounts'
import { isPositiveAmount } from '../roles/coverage-diagnostics'
import { lineHasBlockingPlayContext, pricingRangeFrom, type Scan } from '../scan-setup'
import { type Captured, captured, capturedIfAny, lineFeedLine, type MarkerRange } from '../scan-text'
import { piecesOf } from './compact-attribute-runs'
import { isNumberList } from './control-words'
import { WHOLE_AMOUNT } from './implied-prices'
import { amountDraft, nearestBefore } from './paired-amounts'
import { matchAt } from './shared-context'

/** 01,02打10 and 10文打01,02: between plain numbers and an amount, 打 says 各. */
export function controlledPlayPrices(scan: Scan): void {
  if (!scan.scanText.includes(CONTROLLED_PLAY_PRICING_SURFACE)) return
  pricesBehindPools(scan)
  pricesOfLaterNumbers(scan)
  pricesBeforePools(scan)
}

const MARKER = `(?<marker>${CONTROLLED_PLAY_PRICING_SURFACE})`
const PRICE = `${WHOLE_AMOUNT}(?:\\s*(?<unit>${UNIT_TEXT}))?`

/** 01,02打10. */
function pricesBehindPools(scan: Scan): void {
  const { amountScanText } = scan
  for (const match of matchAllWhen(amountScanText, true, POOL_AND_PRICE)) {
    const line = matchedLine(match)
    const pool = poolBeforePrice(scan, line, captured(match, 'pool'))
    if (!pool || !isPlayPrice(match) || lineHasBlockingPlayContext(scan, line)) continue

    // 10打1,2,3 may also mean ten for each of the three.
    const rest = amountScanText.slice(line.end, lineFeedLine(amountScanText, line.end).end)
    if (isLocalNumberPool(rest) && !capturedIfAny(match, 'unit')) continue

    pushControlledSelectionSeparators(scan, pool)
    pushControlledPlayPricing(scan, match, 'left-content-right-amount')
  }
}

const POOL_AND_PRICE = new LatePattern(`(?<=^|\\n)(?<pool>[^\\n]*?)${MARKER}[\\s.。]*${PRICE}${LOCAL_PRICE_END}`, 'dgu')

/** In 01,02各10 06.07打20 the pool begins behind the price that was read before. */
function poolBeforePrice({ amountScanText, board }: Scan, line: SourceRange, written: Captured): Captured | undefined {
  if (isLocalNumberPool(written.text)) return written

  const { end } = written
  const tokens = board.tokens.filter((token) => token.start >= line.start && token.end <= end)
  const amount = nearestBefore(tokens.filter(isPositiveAmount), end)
  if (!amount) return undefined

  const markers = tokens.filter(({ kind }) => kind === '介词')
  const marker = nearestBefore(markers, amount.start)
  const isMarked = marker !== undefined && /^\s*$/u.test(amountScanText.slice(marker.end, amount.start))
  if (!isMarked || !tokens.some((token) => token.kind === '号码' && token.end <= marker.start)) return undefined

  const unit = tokens.find(({ kind, start }) => kind === '单位' && start === amount.end)
  const start = (unit ?? amount).end
  const text = amountScanText.slice(start, end)
  return isLocalNumberPool(text) ? { text, start, end } : undefined
}

/** 01 02各10 05打20: behind a list with its price, 05 has its own. */
function pricesOfLaterNumbers(scan: Scan): void {
  const { amountScanText, sourceText } = scan
  let line: SourceRange = { start: 0, end: -1 }
  let firstMarker: MarkerRange | undefined
  for (const match of matchAllWhen(sourceText, true, NUMBER_AND_PRICE)) {
    const number = captured(match, 'number')
    const marker = captured(match, 'marker')
    if (number.start > line.end) {
      line = lineFeedLine(amountScanText, number.start)
      firstMarker = markerOfFirstPool(scan, line)
    }
    const before = sourceText.slice(0, number.start)
    if (!firstMarker || !matchAt(before, firstMarker.end, AMOUNT_BEHIND_MARKER) || !isPlayPrice(match)) continue

    const { end } = lineFeedLine(amountScanText, marker.start)
    const surface = sourceText.slice(line.start, end)
    if (lineHasBlockingPlayContext(scan, { start: line.start, end, surface })) continue

    const text = sourceText.slice(number.end, marker.start)
    pushControlledSelectionSeparators(scan, { text, start: number.end, end: marker.start })
    pushControlledPlayPricing(scan, match, 'left-content-right-amount')
  }
}

const NUMBER_AND_PRICE = new LatePattern(
  `(?<!\\d)(?<number>${LEGAL_NUMBER})[\\s.。]*${MARKER}[\\s.。]*${PRICE}${LOCAL_PRICE_END}`,
  'dgu',
)
const AMOUNT_BEHIND_MARKER = new LatePattern(`${PRICING_AMOUNT_BRIDGE_PATTERN}${AMOUNT_TEXT}`, 'uy')

/** The marker that prices the first list of numbers on a line. */
function markerOfFirstPool(scan: Scan, { start, end }: SourceRange): MarkerRange | undefined {
  const tokens = scan.board.tokens
    .filter((token) => token.start >= start && token.end <= end)
    .map((token) => createEvidenceToken({ ...token, start: token.start - start, end: token.end - start }))
  const [pool] = postfixPerSelectionNumberPoolRanges(scan.sourceText.slice(start, end), tokens)
  return pool && pricingRangeFrom(scan, start + pool.end)
}

/** 10文打01,02. Without a unit, 10 may be a number. */
function pricesBeforePools(scan: Scan): void {
  for (const match of matchAllWhen(scan.amountScanText, true, PRICE_AND_POOL)) {
    const pool = withoutClosingMarks(captured(match, 'pool'))
    const isAmount = capturedIfAny(match, 'unit') !== undefined || amountOf(match) > 49
    if (!isLocalNumberPool(pool.text) || !isAmount || !isPlayPrice(match)) continue
    if (lineHasBlockingPlayContext(scan, matchedLine(match))) continue

    pushControlledSelectionSeparators(scan, pool)
    pushControlledPlayPricing(scan, match, 'left-amount-right-content')
  }
}

const PRICE_AND_POOL = new LatePattern(
  `(?<=^|\\n)${INLINE_SPACE}*(?:(?:${DIRECT_REGION_PATTERN}|${CONTEXTUAL_REGION_PATTERN})${INLINE_SPACE}*)?${PRICE}\\s*${MARKER}\\s*(?<pool>[^\\n]+)`,
  'dgu',
)

function withoutClosingMarks({ text: written, start }: Captured): Captured {
  const text = written.trimEnd().replace(CLOSING_MARKS, '').trimEnd()
  return { text, start, end: start + text.length }
}

const CLOSING_MARKS = /(?<![，,。.;；!！?？])[，,。.;；!！?？]+$/u

// What the three share

const matchedLine = ({ index, 0: surface }: RegExpExecArray): MarkerRange => ({
  start: index,
  end: index + surface.length,
  surface,
})

/** Whether a text is a list of numbers in which nothing is counted together. */
const isLocalNumberPool = (text: string): boolean => isNumberList(text) && !/[=×*÷]/u.test(text)

const amountOf = (match: RegExpExecArray): number => chineseAmountValue(captured(match, 'amount').text)

function isPlayPrice(match: RegExpExecArray): boolean {
  const value = amountOf(match)
  return Number.isInteger(value) && value >= 1 && value <= 999
}

function pushControlledSelectionSeparators({ board }: Scan, pool: Captured): void {
  for (const separator of piecesOf(pool, /[\p{P}\p{S}\p{M}]+/gu)) {
    board.push('噪声', separator, 'selection-separator', ['ontology.boundary.selection-separator'])
  }
}

/** Marker, amount and unit; each yields to what was read there before. */
function pushControlledPlayPricing(
  scan: Scan,
  match: RegExpExecArray,
  relationDirection: NonNullable<SemanticEvidenceRoleCandidate['relationDirection']>,
): void {
  const { start, end } = captured(match, 'marker')
  const amount = amountDraft(scan, captured(match, 'amount'), amountOf(match))
  const unit = capturedIfAny(match, 'unit')
  const shared = { confidence: 'structural', relationDirection } as const
  const drafts: readonly EvidenceDraft[] = [
    {
      kind: '介词',
      start,
      end,
      normalized: '各',
      knowledgeIds: ['ontology.pricing.per-selection', 'ontology.pricing.per-selection.contextual-play'],
      roleCandidates: [{ role: 'pricing-basis', canonicalValue: 'per-selection', ...shared }],
    },
    {
      ...amount,
      knowledgeIds: undefined,
      roleCandidates: [{ role: 'amount-value', canonicalValue: amount.normalized, ...shared }],
    },
    ...(unit ? [unitDraft(unit)] : []),
  ]
  for (const draft of drafts) if (!scan.board.overlapsAny(draft)) scan.board.append(draft)
}

const unitDraft = ({ text, start, end }: Captured): EvidenceDraft => ({
  kind: '单位',
  start,
  end,
  normalized: text,
  knowledgeIds: ['ontology.amount.money-unit'],
})
