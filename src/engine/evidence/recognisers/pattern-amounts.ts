import { resolveSemanticBusinessTerm } from '../../language/business-vocabulary'
import { resolveSemanticBusinessLanguageTerm } from '../../language/language-ontology'
import { LatePattern, type Pattern, rangeOf } from '../../language/late-pattern'
import { isBlank, LAYOUT_SPACE, matching, type SourceRange } from '../../language/source-text'
import { canBeDrawn, LEGAL_NUMBER } from '../../numbers/draw-numbers'
import { HAN_MAGNITUDES, HAN_NUMERALS } from '../../numbers/han-numerals'
import { hasKnowledge, type SemanticEvidence, type SemanticEvidenceKind } from '../evidence-token'
import type { Findings } from '../findings'
import { ATTRIBUTE_DIRECT_PATTERN, IMPLICIT_WEAK_CONNECTOR_ROLE_SURFACES, ZODIACS } from '../lexicon/attribute-words'
import { matchAllWhen, matchAllWithLexicalPreflight, matchAt } from '../lexicon/lexical-preflight'
import { UNIT_BEFORE_AMOUNT_PATTERN } from '../lexicon/pair-phrases'
import {
  AMOUNT_AND_UNIT_PATTERN,
  AMOUNT_EVIDENCE_PATTERNS,
  COMPLETE_PRICING_AMOUNT_BRIDGE_PATTERN,
  MARKED_AMOUNT_PATTERN,
  PRICING_AMOUNT_BRIDGE_PATTERN,
} from '../lexicon/price-patterns'
import { COMPOSITION_PRICING_BY_SURFACE, EACH_MARKER } from '../lexicon/pricing-markers'
import { AMOUNT, chineseAmountValue, semanticAmountValue, UNIT_TEXT } from '../lexicon/written-amounts'
import type { Scan } from '../scan-setup'
import {
  type Captured,
  captured,
  capturedIfAny,
  firstFrom,
  lastBefore,
  type MarkerRange,
  overlaps,
  strongSegmentStart,
} from '../scan-text'
import { closesPrice } from './amount-blocks'
import { amountDraft, isOpenForAmount } from './paired-amounts'
import { isPrice } from './shared-context'

/** 各文10, 各10文, 10文, 买10: any amount that is still open. */
export function patternAmounts(scan: Scan, found: Findings): void {
  amountsBehindUnits(scan, found)
  calculatedPrices(scan, found)

  const quantityEnds = endsByOffset(quantitiesBehindPrices(scan, found))
  for (const pattern of possiblePatterns(scan)) {
    for (const match of matchAllWithLexicalPreflight(found.amountEvidenceScanText, pattern)) {
      const price = writtenPrice(match)
      const isRefused =
        (quantityEnds.get(price.start) ?? Infinity) <= price.end ||
        isNumberOfNextPlay(scan, price) ||
        isNumeralOfWord(scan, found, price) ||
        isNumberToPlace(scan, found, price) ||
        isListOfLaterMarker(scan, found, price)
      if (!isRefused) appendPrice(scan, found, price)
    }
  }
}

function possiblePatterns({ hasMoneyUnit, hasWords }: Scan): readonly Pattern[] {
  if (hasMoneyUnit) return AMOUNT_EVIDENCE_PATTERNS
  return hasWords ? PATTERNS_WITHOUT_UNIT : [MARKED_AMOUNT_PATTERN]
}

const PATTERNS_WITHOUT_UNIT = AMOUNT_EVIDENCE_PATTERNS.filter((pattern) => pattern !== AMOUNT_AND_UNIT_PATTERN)

/** 01各10+5, 01各10×2倍, 01各10-20: what the price comes to is for the user to say. In 各10-02各5 a number follows. */
function calculatedPrices({ board, scanCharacters }: Scan, { amountEvidenceScanText }: Findings): void {
  if (!['*', '×', '+', '-', '~', '/'].some((sign) => scanCharacters.has(sign))) return
  for (const match of matchAllWithLexicalPreflight(amountEvidenceScanText, CALCULATED_PRICE)) {
    board.push('噪声', captured(match, 'price'), 'malformed-mixed-amount', ['ontology.amount.malformed-mixed-operand'])
  }
}

const CALCULATED_PRICE = new LatePattern(
  `${EACH_MARKER}${LAYOUT_SPACE}*(?<price>\\d+${LAYOUT_SPACE}*[*×+~/-]${LAYOUT_SPACE}*\\d+)` +
    `(?:倍|${UNIT_TEXT})?${LAYOUT_SPACE}*(?=$|\\n|[,，。;；!！](?!\\d))`,
  'dgu',
)

/** Where the range ends that holds a character. */
const endsByOffset = (ranges: readonly SourceRange[]): ReadonlyMap<number, number> =>
  new Map(
    ranges.flatMap(({ start, end }) =>
      Array.from({ length: end - start }, (_, index) => [start + index, end] as const),
    ),
  )

/** What one of the patterns has found. */
interface WrittenPrice extends SourceRange {
  readonly amount: Captured
  readonly unit: Captured | undefined
}

const writtenPrice = (match: RegExpExecArray): WrittenPrice => ({
  ...rangeOf(match),
  amount: captured(match, 'amount'),
  unit: capturedIfAny(match, 'unit'),
})

/** 各文10. In 各文0 the zero keeps its place, so that nobody reads it as a number. */
function amountsBehindUnits(scan: Scan, found: Findings): void {
  for (const match of matchAllWhen(found.amountEvidenceScanText, scan.hasMoneyUnit, UNIT_BEFORE_AMOUNT_PATTERN)) {
    const { amount, unit } = writtenPrice(match)
    if (!isOpenForAmount(scan, found, amount)) continue

    scan.board.claimAmount(amount)
    const value = chineseAmountValue(amount.text)
    if (isPrice(value)) appendAmount(scan, amount, value, unit)
  }
}

/** An explicit zero is written down as well: it leaves the order open. */
function appendPrice(scan: Scan, found: Findings, { start, amount, unit }: WrittenPrice): void {
  if (!isOpenForAmount(scan, found, amount) || isMalformed(scan, amount)) return

  scan.board.claimAmount(amount)
  const value = chineseAmountValue(amount.text)
  const isExplicit = unit || (firstFrom(found.pricingMarkerRanges, start)?.end ?? Infinity) <= amount.start
  if (isPrice(value) || (value === 0 && isExplicit)) appendAmount(scan, amount, value, unit)
}

function appendAmount(scan: Scan, amount: SourceRange, value: number, unit: Captured | undefined): void {
  scan.board.append(amountDraft(amount, value))
  if (unit) scan.board.put('单位', unit, unit.text)
}

const isMalformed = ({ board }: Scan, amount: SourceRange): boolean =>
  board.overlapsAny(amount) &&
  board.tokens.some(
    (token) => hasKnowledge(token, 'ontology.amount.malformed-mixed-operand') && overlaps(token, [amount]),
  )

/** 各5文 一个, 5文一个: the quantity tells what the price before it is for, and opens none of its own. */
function quantitiesBehindPrices(scan: Scan, found: Findings): readonly MarkerRange[] {
  const groupStakes = scan.board.tokens.filter((token) =>
    hasKnowledge(token, 'ontology.amount.fixed-group-prefix-stake', 'ontology.amount.postfix-per-selection-quantity'),
  )
  const groupMarkers = scan.board.tokens.filter((token) =>
    hasKnowledge(token, 'ontology.pricing.postfix-combination-group'),
  )
  return scan.lexicalPricingRanges.filter((marker) => {
    const { start, end, surface } = marker
    const followsStake = groupStakes.some(
      (stake) => stake.kind === '金额' && stake.end <= start && isBlank(scan.sourceText.slice(stake.end, start)),
    )
    if (followsStake) return true
    if (groupMarkers.some((token) => token.start === start && token.end === end)) return true
    if (/^[一1][个组]/u.test(surface) && !/[各每]/u.test(surface) && followsPrice(found, marker)) return true
    return closesPrice(scan, marker)
  })
}

function followsPrice({ amountEvidenceScanText, pricingMarkerRanges }: Findings, { start }: MarkerRange): boolean {
  const marker = lastBefore(pricingMarkerRanges, start)
  const price = marker && CLOSED_PRICE.exec(amountEvidenceScanText.slice(marker.end, start))
  return !!price && semanticAmountValue(captured(price, 'amount').text) > 0
}

const CLOSED_PRICE = new LatePattern(
  `^${PRICING_AMOUNT_BRIDGE_PATTERN}${AMOUNT}` + `[\\s.,]*(?:${UNIT_TEXT}[\\s.,]*)?$`,
  'du',
)

/** A marker that ends its line, below it 三中三 05: the number belongs to the play. */
function isNumberOfNextPlay({ sourceText, board }: Scan, { start, amount }: WrittenPrice): boolean {
  if (!/^\d{1,2}$/.test(amount.text) || !canBeDrawn(Number(amount.text))) return false
  if (strongSegmentStart(sourceText, amount.start) <= start) return false
  return board.tokens.some(
    (token) =>
      token.kind === '玩法' &&
      token.start >= start &&
      token.end <= amount.start &&
      !isPriceWord(sourceText.slice(start, token.end)),
  )
}

const isPriceWord = (surface: string): boolean =>
  COMPOSITION_PRICING_BY_SURFACE.has(surface) || resolveSemanticBusinessTerm(surface, 'pricing') !== undefined

/** 各一起: the numeral begins an ordinary word. */
function isNumeralOfWord(scan: Scan, found: Findings, { amount }: WrittenPrice): boolean {
  const behind = found.amountEvidenceScanText.slice(amount.end)
  if (!CHINESE_NUMERAL.test(amount.text) || !/^\p{Script=Han}/u.test(behind)) return false
  if (IMPLICIT_WEAK_CONNECTOR_ROLE_SURFACES.some((surface) => behind.startsWith(surface))) return false

  const particle = resolveSemanticBusinessLanguageTerm(behind.charAt(0), 'boundary-punctuation')
  if (particle?.knowledgeId === 'ontology.annotation.discourse-particle') return false
  return !MAGNITUDE.test(amount.text) || isBeforeRealAmount(scan, found, amount)
}

const CHINESE_NUMERAL = new RegExp(`^[${HAN_NUMERALS}亿]+$`, 'u')
const MAGNITUDE = new RegExp(`[${HAN_MAGNITUDES}亿]`, 'u')

/** 各十分10: the amount of 各 follows behind the word. */
function isBeforeRealAmount({ board }: Scan, found: Findings, { start, end }: SourceRange): boolean {
  const { amountEvidenceScanText, pricingMarkerRanges } = found
  const word = matchAt(amountEvidenceScanText, end, WORD_BEFORE_NUMBER)
  const marker = word && lastBefore(pricingMarkerRanges, start)
  if (!marker || !COMPLETE_PRICING_AMOUNT_BRIDGE_PATTERN.test(amountEvidenceScanText.slice(marker.end, start)))
    return false

  const slot = { start: end, end: end + word[0].length }
  return !board.tokens.some((token: SemanticEvidence) => ENDS_PRICE_SLOT.has(token.kind) && overlaps(token, [slot]))
}

const WORD_BEFORE_NUMBER = /(?!还有|然后|再)\p{Script=Han}+\s*(?=\d)/uy

const ENDS_PRICE_SLOT: ReadonlySet<SemanticEvidenceKind> = new Set([
  ...(['金额', '彩种', '玩法', '生肖', '属性', '尾数', '介词', '单位', '否定', '撤销', '命令'] as const),
])

/** 买12 13 10: ten for these, and not 12 for 13 and 10. In 买10 01 02 only the first can be a price, in 买12 13 14 none. */
function isNumberToPlace({ sourceText }: Scan, found: Findings, { start, amount, unit }: WrittenPrice): boolean {
  const { amountEvidenceScanText } = found
  const list = unit ? undefined : NUMBERS_BEHIND_WORD.exec(amountEvidenceScanText.slice(amount.start))
  const word = list && matchAt(amountEvidenceScanText, start, PLACE_WORD_AT_START)
  if (!word || matchAt(amountEvidenceScanText, start, BEHIND_ATTRIBUTE)) return false
  if (matchAt(amountEvidenceScanText, amount.start, DECIMAL_BEHIND_SELECTION)) return false

  const { first = '', last = '' } = list.groups ?? {}
  const isNoStake = word[0] !== '各' && Number(first) % 5 !== 0
  if (isNoStake || matchAt(sourceText, amount.start + list[0].length, TOTAL)) return true
  return first.startsWith('0') || first.includes('.') || (/^[1-9]\d*$/.test(last) && Number(last) % 5 === 0)
}

/** 1尾各2.5, 复式各2.5: the word prices what stands before it, and not 2 and 5. */
const DECIMAL_BEHIND_SELECTION = /(?<=(?:[尾头波大小单双金木水火土]|复[式试])\s{0,3}各\s{0,3})\d+\.\d(?![\d.])/uy

const NUMBERS_BEHIND_WORD = matching('u')`
  ^(?<first>${LEGAL_NUMBER}(?:\.${LEGAL_NUMBER})*)(?:(?:${LAYOUT_SPACE}|[.,，、])+(?<last>\d+))+
`
const TOTAL = new RegExp(`${LAYOUT_SPACE}*[一总合]?[共计]`, 'uy')
const PLACE_WORD_AT_START = new RegExp(`(?<![\\d${ZODIACS}尾头][\\s.,，、]*)(?:买|下注|各(?=[\\s\\d]))`, 'uy')
const BEHIND_ATTRIBUTE = new LatePattern(`(?<=${ATTRIBUTE_DIRECT_PATTERN}[\\s.,，、]*)`, 'uy')

/** 01各,02 各5, 三个号01 02各5, 01各 above 02 03各5: the second marker prices 02, and what stands with it. */
function isListOfLaterMarker({ board, sourceText }: Scan, found: Findings, { start, amount }: WrittenPrice): boolean {
  const { amountEvidenceScanText, pricingMarkerRanges } = found
  if (!/^\d+$/.test(amount.text)) return false

  const next = firstFrom(pricingMarkerRanges, amount.end)
  const isFirstOfList =
    /^0[1-9]$/.test(amount.text) &&
    (amountEvidenceScanText.charAt(start) === '个' || /[\s,，、。;；]/u.test(sourceText.charAt(amount.start - 1)))
  const toNextMarker = amountEvidenceScanText.slice(amount.end, next?.start)
  if (isFirstOfList && MORE_NUMBERS.test(toNextMarker)) return true
  if (!/[,，、]/u.test(amountEvidenceScanText.slice(start, amount.start))) return false
  return (
    next !== undefined &&
    isBlank(amountEvidenceScanText.slice(amount.end, next.start)) &&
    !board.tokens.some(
      (token) =>
        token.start === next.start &&
        token.end === next.end &&
        hasKnowledge(token, 'ontology.pricing.distributive-quantity'),
    )
  )
}

const MORE_NUMBERS = new LatePattern(
  `^(?:[.,，、-]|${LAYOUT_SPACE})+\\d[\\d.,，、\\p{Zs}\\t-]*(?:$|[\\r\\n。;；])`,
  'u',
)
