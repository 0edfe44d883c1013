import { LatePattern } from '../../language/late-pattern'
import { BLANK, LINE_BREAK_CHARACTER, type SourceRange } from '../../language/source-text'
import { matchAllWhen } from '../lexicon/lexical-preflight'
import {
  CONTEXTUAL_NUMBER_LABEL_POSTFIX_PRICE_UNIT_PATTERN,
  CONTEXTUAL_POSTFIX_PRICE_UNIT_PATTERN,
} from '../lexicon/price-patterns'
import {
  CONTEXTUAL_REGION_PATTERN,
  DIRECT_REGION_PATTERN,
  REGION_CANDIDATE_PATTERN,
  resolveSemanticRegionSurface,
} from '../lexicon/region-words'
import { AMOUNT_TEXT, semanticAmountValue, UNIT_TEXT } from '../lexicon/written-amounts'
import type { Scan } from '../scan-setup'
import { captured } from '../scan-text'
import { isPrice, pushPrice } from './compact-ping-orders'

export interface PriceUnitRanges {
  /** Every 门 that only closes a price: 01各10门. */
  readonly contextualPostfixPriceUnitRanges: readonly SourceRange[]
}

/** 01各10门, and a region as a heading with its price. */
export function doorRoles(scan: Scan): PriceUnitRanges {
  const contextualPostfixPriceUnitRanges = doorsBehindPrices(scan)
  pricedRegionHeadings(scan)
  return { contextualPostfixPriceUnitRanges }
}

/** 01各10门, 05号10门: 门 is marked whatever else was read there. */
function doorsBehindPrices({ board, amountScanText, scanCharacters }: Scan): readonly SourceRange[] {
  return [CONTEXTUAL_POSTFIX_PRICE_UNIT_PATTERN, CONTEXTUAL_NUMBER_LABEL_POSTFIX_PRICE_UNIT_PATTERN]
    .flatMap((pattern) => matchAllWhen(amountScanText, scanCharacters.has('门'), pattern))
    .filter((match) => !(semanticAmountValue(captured(match, 'contextualPostfixPriceAmount').text) <= 0))
    .map((match) => {
      const { start, end } = captured(match, 'contextualPostfixPriceUnit')
      board.append({
        kind: '噪声',
        start,
        end,
        normalized: 'approved-contextual-postfix-price-unit',
        knowledgeIds: ['ontology.annotation.contextual-postfix-price-unit'],
      })
      return { start, end }
    })
}

/** 新澳各10 on a line of its own, or with numbers behind it. */
function pricedRegionHeadings(scan: Scan): void {
  const namesRegion = scan.scanText.search(REGION_CANDIDATE_PATTERN) >= 0
  for (const match of matchAllWhen(scan.scanText, namesRegion, PRICED_REGION_HEADING)) {
    const region = captured(match, 'region')
    const value = semanticAmountValue(captured(match, 'amount').text)
    if (!isPrice(value)) continue

    scan.board.push('彩种', region, resolveSemanticRegionSurface(region.text))
    scan.board.push('介词', captured(match, 'marker'), '各', [
      'ontology.pricing.per-selection',
      'pricing.per-selection',
    ])
    pushPrice(scan, match, value, 'ontology.amount.prefix-region-heading')
  }
}

const PRICED_REGION_HEADING = new LatePattern(
  `(?:^|[\\r\\n])${BLANK}*(?<region>${DIRECT_REGION_PATTERN}|${CONTEXTUAL_REGION_PATTERN})${BLANK}*(?<marker>各)` +
    `${BLANK}*(?<amount>${AMOUNT_TEXT})(?:${BLANK}*(?<unit>${UNIT_TEXT}))?` +
    `(?=${BLANK}*(?:${LINE_BREAK_CHARACTER}|\\d{1,2}(?:[.、,，]|$)|$))`,
  'dgiu',
)
