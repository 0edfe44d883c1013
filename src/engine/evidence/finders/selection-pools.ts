import { LatePattern, matchesIn } from '../../language/late-pattern'
import { anyOf, INLINE_SPACE, type SourceRange } from '../../language/source-text'
import { isLegalNumber, LEGAL_NUMBER } from '../../numbers/draw-numbers'
import type { SemanticEvidence, SemanticEvidenceKind, Tokens } from '../evidence-token'
import { matchAllWithLexicalPreflight } from '../lexicon/lexical-preflight'
import { PRICING_AMOUNT_BRIDGE_PATTERN } from '../lexicon/price-patterns'
import { EACH_MARKER } from '../lexicon/pricing-markers'
import { AMOUNT, AMOUNT_TEXT, chineseAmountValue, ONTOLOGY_MONEY_UNITS, UNIT_TEXT } from '../lexicon/written-amounts'
import { captured, overlaps, strongSegmentEnd } from '../scan-text'
import { isClosedStake, localNumberAmountPairCandidates } from './local-pairs'
import { strongDelimitedSlashPairBoundary } from './local-price-ranges'
import type { NumberAmountPairCandidate } from './number-amount-pair'
import { playsCombination, pricesListBehind } from './selection-ranges'

/** 03 04 05各10: none of these numbers is the amount of its neighbour. */
export function postfixPerSelectionNumberPoolRanges(
  scanText: string,
  existingEvidence: Tokens,
): readonly SourceRange[] {
  const otherContent = existingEvidence.filter(isOtherContent)
  const pools: SourceRange[] = []
  let previousEnd = 0
  for (const price of matchAllWithLexicalPreflight(scanText, PRICE)) {
    const before = scanText.slice(previousEnd, price.index)
    previousEnd = price.index + price[0].length
    if (!(chineseAmountValue(captured(price, 'amount').text) > 0) || pricesListBehind(scanText, price.index)) continue

    const pool = before.slice(endOfPricedPairs(before)).split(FOREIGN_TO_POOL).at(-1) ?? ''
    const numbers = matchesIn(pool, /\d+/g)
    const [first, last] = [numbers[0], numbers.at(-1)]
    if (!first || !last || first === last || !numbers.every(([digits]) => isLegalNumber(digits))) continue

    const poolStart = price.index - pool.length
    const start = poolStart + first.index
    if (overlaps({ start, end: price.index }, otherContent)) continue
    pools.push({ start, end: poolStart + last.index + last[0].length })
  }
  return pools
}

const PRICE = new LatePattern(
  `${EACH_MARKER}${PRICING_AMOUNT_BRIDGE_PATTERN}${AMOUNT}${INLINE_SPACE}*(?:${UNIT_TEXT})?`,
  'dgu',
)

const FOREIGN_TO_POOL = /[^\d\s,，、.。;；:：!！?？#*※~—–\-'’‘]/u

/** Zodiacs, attributes, commands; a play other than on single numbers. With one of them the numbers are no such pool. */
const isOtherContent = (token: SemanticEvidence): boolean => OTHER_CONTENT.has(token.kind) || playsCombination(token)

const OTHER_CONTENT: ReadonlySet<SemanticEvidenceKind> = new Set([
  ...(['彩种', '生肖', '属性', '尾数', '撤销', '否定', '命令', '合计'] as const),
])

/** 12/5斤 03 04各10: the pool begins behind the last pair that has a price of its own. */
function endOfPricedPairs(text: string): number {
  if (!UNIT_OR_PRICE_CONNECTOR.test(text)) return 0
  const pairEnds = localNumberAmountPairCandidates(text)
    .filter((pair) => hasClearPrice(text, pair))
    .map(({ amount, unit = amount }) => unit.end)
  const hashPair = Array.from(text.matchAll(HASH_PAIR)).at(-1)
  return Math.max(
    pairEnds.findLast((end) => NUMBER_ALONE.test(text.slice(end))) ?? 0,
    hashPair ? hashPair.index + hashPair[0].length : 0,
    strongDelimitedSlashPairBoundary(text) ?? 0,
  )
}

/** By its unit or its connector. # is both, so 05#10# proves nothing. 12号 20 is a pair where a mark or the line ends it. */
function hasClearPrice(text: string, pair: NumberAmountPairCandidate): boolean {
  const { number, amount, unit } = pair
  const connector = pair.connector.text
  // Nobody writes a stake as 01, so 01井10 has one reading.
  if (connector === '井' && number.text.startsWith('0')) return true
  if (!unit && (connector === '号' || connector === '井' || connector === '#')) {
    return isClosedStake(text, amount.text, amount.end)
  }
  return (unit !== undefined && !(connector === '#' && unit.text === '#')) || PRICE_CONNECTORS.has(connector)
}

const PRICE_CONNECTORS: ReadonlySet<string> = new Set(['//', '=', 'x', 'X', '×', '乂', 'Ⅹ'])
const UNIT_OR_PRICE_CONNECTOR = new RegExp(`[号/=xX×乂Ⅹ#个]|${UNIT_TEXT}`, 'u')

const NUMBER_ALONE = new RegExp(`(?<!\\d)${LEGAL_NUMBER}(?!\\d)`)

const HASH_PAIR = new RegExp(
  `(?<!\\d)${LEGAL_NUMBER}\\s*#\\s*${AMOUNT_TEXT}\\s*` +
    anyOf([...ONTOLOGY_MONEY_UNITS.filter((unit) => unit !== '#'), ...'文蚊斤支井闷快¥']),
  'gu',
)

/** 12=5+13=18 goes on as a sum; such a pair is none. */
export function hasAmbiguousUnitlessEqualityContinuation(sourceText: string, pair: NumberAmountPairCandidate): boolean {
  const { connector, amount, unit } = pair
  if (unit || connector.text !== '=') return false
  return SUM_CONTINUATION.test(sourceText.slice(amount.end, strongSegmentEnd(sourceText, amount.end)))
}

const SUM_CONTINUATION = new RegExp(`^\\s*[+*/×xX-]\\s*${LEGAL_NUMBER}\\s*=\\s*\\d`)
