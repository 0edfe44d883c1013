import { LatePattern } from '../../language/late-pattern'
import { BLANK, type SourceRange } from '../../language/source-text'
import { LEGAL_NUMBER } from '../../numbers/draw-numbers'
import { longestFirst } from '../../numbers/surface-order'
import type { Tokens } from '../evidence-token'
import { PACKAGE_NUMBER_SIZE_CLASSIFIER_PATTERN } from '../lexicon/attribute-words'
import { matchAllWithLexicalPreflight } from '../lexicon/lexical-preflight'
import { EACH_MARKER } from '../lexicon/pricing-markers'
import {
  AMOUNT,
  AMOUNT_AND_UNIT,
  AMOUNT_CHARACTER,
  AMOUNT_TEXT,
  CONTEXTUAL_POSTFIX_PRICE_UNIT_SURFACES,
} from '../lexicon/written-amounts'
import { type Captured, captured, capturedIfAny, strongSegmentStart } from '../scan-text'
import { hasPositiveValue } from './number-amount-pair'
import { matchesOfLists, playsCombination } from './selection-ranges'

export interface PackageAmount {
  readonly amount: Captured
  readonly unit?: Captured | undefined
}

/** 门 at the start of a stretch, as the unit of the price before it. */
export function leadingContextualPostfixPriceUnitRange(
  text: string,
  localStart: number,
  localEnd: number,
): SourceRange | undefined {
  const separators = /^[\s,，、]*/.exec(text.slice(localStart, localEnd))?.[0] ?? ''
  const start = localStart + separators.length
  const unit = POSTFIX_PRICE_UNITS.find((surface) => text.startsWith(surface, start))
  return unit === undefined ? undefined : { start, end: start + unit.length }
}

const POSTFIX_PRICE_UNITS = longestFirst(CONTEXTUAL_POSTFIX_PRICE_UNIT_SURFACES)

/** 01-02-03各10. Under a play on several numbers the hyphens mean something else. */
export function hyphenSelectionListEvidence(scanText: string, existingEvidence: Tokens): readonly SourceRange[] {
  const combinations = existingEvidence.filter(playsCombination)
  return matchesOfLists(scanText, JOINED_NUMBERS, PRICED_JOINED_NUMBERS).flatMap((match) => {
    const { start, end } = captured(match, 'list')
    const segmentStart = strongSegmentStart(scanText, start)
    const belongsToPlay = combinations.some((play) => play.start >= segmentStart && play.end <= start)
    return belongsToPlay ? [] : [{ start, end }]
  })
}

const NUMBERS = '(?<!\\d)\\d+(?:\\s*[+—–-]+\\s*\\d+)+'
const JOINED_NUMBERS = new RegExp(NUMBERS, 'gu')
const PRICED_JOINED_NUMBERS = new LatePattern(
  `(?<list>${NUMBERS})\\s*(?:[—–-]+\\s*)?(?:${EACH_MARKER}|个)\\s*${AMOUNT_TEXT}(?!\\d)`,
  'duy',
)

/** Where the last pair such as 01/20 ends that a strong break closes. */
export function strongDelimitedSlashPairBoundary(scanText: string): number | undefined {
  if (!scanText.includes('/')) return undefined
  return matchAllWithLexicalPreflight(scanText, CLOSED_SLASH_PAIR)
    .map((match) => captured(match, 'amount'))
    .findLast(({ text }) => hasPositiveValue(text))?.end
}

const CLOSED_SLASH_PAIR = new LatePattern(
  `(?<!\\d)${LEGAL_NUMBER}[ \\t.]*/${BLANK}*${AMOUNT}` +
    `(?![${AMOUNT_CHARACTER}]|\\.\\d)(?=${BLANK}*[\\r\\n\\u2028\\u2029;；!！?？])`,
  'dgu',
)

/** The price of each 包: 包大数共20斤. */
export function exactPackageAmountRanges(amountScanText: string): readonly PackageAmount[] {
  if (!amountScanText.includes('包')) return []
  return matchAllWithLexicalPreflight(amountScanText, PRICED_PACKAGE).map((match) => ({
    amount: captured(match, 'amount'),
    unit: capturedIfAny(match, 'unit'),
  }))
}

const PRICED_PACKAGE = new LatePattern(
  `包(?:[红绿蓝]波|[红绿蓝]?[大小单双]|[大小单双]数|合[单双]|${PACKAGE_NUMBER_SIZE_CLASSIFIER_PATTERN})` +
    `\\s*(?:共\\s*)?${AMOUNT_AND_UNIT}`,
  'dgu',
)
