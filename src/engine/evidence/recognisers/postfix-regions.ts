import { NEW_MACAU } from '../../language/draws'
import { LatePattern } from '../../language/late-pattern'
import { oncePer } from '../../language/once-per'
import type { SourceRange } from '../../language/source-text'
import { ATTRIBUTE_DIRECT_PATTERN, ZODIACS } from '../lexicon/attribute-words'
import { matchAllWithLexicalPreflight, selectLexicalPattern } from '../lexicon/lexical-preflight'
import { PRICING_AMOUNT_BRIDGE_PATTERN } from '../lexicon/price-patterns'
import { EACH_MARKER } from '../lexicon/pricing-markers'
import {
  CONTEXTUAL_REGION_PATTERN,
  POSTFIX_NEW_MACAU_REGION_PATTERN,
  resolveSemanticRegionSurface,
} from '../lexicon/region-words'
import { AMOUNT_TEXT, chineseAmountValue, UNIT_TEXT } from '../lexicon/written-amounts'
import type { Scan } from '../scan-setup'
import { captured, overlaps, strongSegmentEnd, strongSegmentStart } from '../scan-text'
import type { RegionPlaces } from './regions'
import type { AnnotationRanges } from './spaced-gameplays'

/** 03 07香各20, 05 08各10澳门新: a region behind the numbers or behind the whole order. */
export function postfixRegions(scan: Scan, found: AnnotationRanges & RegionPlaces): void {
  if (found.hasRegionCandidate) regionsBeforePrices(scan, found)
  newMacauBehindOrders(scan, found)
}

/** 03 07香各20: only numbers before the region, and only their price behind it. */
function regionsBeforePrices(scan: Scan, { annotationRanges }: AnnotationRanges): void {
  const { board, scanText, sourceText } = scan
  for (const { index: start, 0: surface } of matchAllWithLexicalPreflight(scanText, SHORT_REGION)) {
    const region = { start, end: start + surface.length }
    const price = closingPrice(scan, region.end)
    if (price === undefined || price <= 0 || overlaps(region, annotationRanges)) continue
    if (!ONLY_NUMBERS.test(scanText.slice(strongSegmentStart(sourceText, start), start))) continue

    board.push('彩种', region, resolveSemanticRegionSurface(surface), ['ontology.region.contextual-postfix-pricing'])
  }
}

const SHORT_REGION = new RegExp(CONTEXTUAL_REGION_PATTERN, 'giu')

const NUMBER = '(?<!\\d)(?:0?[1-9]|[1-4]\\d)(?!\\d)'
const LIST_SIGN = "[\\s,，、.．。;；:：!！?？#＃*※~～—–'’‘-]"
const ONLY_NUMBERS = new RegExp(`^${LIST_SIGN}*${NUMBER}(?:${LIST_SIGN}|${NUMBER})*$`, 'u')

/** 05 08各10澳门新, 05 08澳门新各10; not where another region was named before. */
function newMacauBehindOrders(scan: Scan, { annotationRanges }: AnnotationRanges): void {
  const { board, scanText, sourceText } = scan
  const regions = board.tokens.filter(({ kind }) => kind === '彩种')
  const otherRegions = regions.filter(({ normalized }) => normalized !== NEW_MACAU)

  for (const { index: start, 0: surface } of matchAllWithLexicalPreflight(scanText, NEW_MACAU_BEHIND)) {
    const region = { start, end: start + surface.length }
    const order = { start: strongSegmentStart(sourceText, start), end: start }
    const isPriced = holdsPrice(scan, order) || (closingPrice(scan, region.end) ?? 0) > 0
    if (!isPriced || !SELECTION.test(scanText.slice(order.start, order.end))) continue
    if (overlaps(region, annotationRanges) || overlaps(region, regions)) continue
    if (otherRegions.some(({ end }) => end <= start)) continue

    const knowledgeIds = [
      'ontology.region.postfix-new-macau',
      'ontology.region.postfix-new-macau.context-closed',
    ] as const
    board.append({ kind: '彩种', ...region, normalized: NEW_MACAU, knowledgeIds })
  }
}

const NEW_MACAU_BEHIND = new RegExp(POSTFIX_NEW_MACAU_REGION_PATTERN, 'gu')
const SELECTION = new LatePattern(`[\\d${ZODIACS}]|${ATTRIBUTE_DIRECT_PATTERN}`, 'u')

/** The value of a price that is all that follows in the segment, apart from its total; NaN where it has none. */
function closingPrice({ scanText, sourceText }: Scan, offset: number): number | undefined {
  const rest = scanText.slice(offset, strongSegmentEnd(sourceText, offset))
  const match = selectLexicalPattern(scanText, CLOSING_PRICE).exec(rest)
  return match ? chineseAmountValue(captured(match, 'amount').text) : undefined
}

const CLOSING_PRICE = new LatePattern(
  `^\\s*${EACH_MARKER}${PRICING_AMOUNT_BRIDGE_PATTERN}(?<amount>${AMOUNT_TEXT})(?:\\s*${UNIT_TEXT})?` +
    `(?:\\s*(?:共计?|合计|总计|总额)\\s*${AMOUNT_TEXT})?(?:\\s*[，,。.;；!！?？]+)?\\s*$`,
  'du',
)

/** Whether a stretch holds a price marker with its amount. */
export const holdsPrice = (scan: Scan, { start, end }: SourceRange): boolean =>
  writtenPrices(scan).some((price) => price.start >= start && price.end <= end)

const writtenPrices = oncePer(({ scanText }: Scan): readonly SourceRange[] =>
  matchAllWithLexicalPreflight(scanText, WRITTEN_PRICE).map(({ index, 0: surface }) => ({
    start: index,
    end: index + surface.length,
  })),
)

const WRITTEN_PRICE = new LatePattern(`${EACH_MARKER}\\s*${AMOUNT_TEXT}`, 'gu')
