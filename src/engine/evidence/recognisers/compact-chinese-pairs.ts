/*
 * Finds candidates by pattern, drops those that their price or surroundings do not bear out, and
 * writes the rest as tokens on the scan's board. The board is all that the three readers share,
 * and what stands on it already counts: a pair gives way to tokens other than plain noise, while
 * the two readers of attributes first remove older tokens of certain kinds that lie within their
 * stretch.
 */
import { decimalText } from '../../gameplay/exact-amounts'
import { LatePattern } from '../../language/late-pattern'
import type { SourceRange } from '../../language/source-text'
import { matching } from '../../language/source-text'
import { NUMBER_FROM_ELEVEN, ONE_TO_NINE, STAKE } from '../../language/written-prices'
import { LEGAL_NUMBER } from '../../numbers/draw-numbers'
import { decimalDigits, HAN_NUMERALS } from '../../numbers/han-numerals'
import { slotValue } from '../../numbers/slot-values'
import { hasKnowledge, type SemanticEvidenceKind } from '../evidence-token'
import { ZODIACS } from '../lexicon/attribute-words'
import { matchAllWhen, matchAt } from '../lexicon/lexical-preflight'
import { PRICING_AMOUNT_BRIDGE_PATTERN } from '../lexicon/price-patterns'
import { EACH_MARKER } from '../lexicon/pricing-markers'
import { AMOUNT, AMOUNT_TEXT, semanticAmountValue, UNIT, UNIT_TEXT } from '../lexicon/written-amounts'
import { eachMarkersIn, pricingRangeFrom, type Scan } from '../scan-setup'
import { captured, overlaps } from '../scan-text'

/** 12二十元, 单+鼠牛各10, 1.2头单各5: a Han amount right behind its number; size and parity that belong to others. */
export function compactChinesePairs(scan: Scan): void {
  chinesePairs(scan)
  attributesBesideZodiacs(scan)
  headsWithOneProperty(scan)
}

/** 08五文 12十文, 十七50. In 各12五文 the number is the amount of 各. */
function chinesePairs(scan: Scan): readonly SourceRange[] {
  const { amountScanText, board } = scan
  const matches = [
    ...matchAllWhen(amountScanText, scan.hasMoneyUnit, CHINESE_PAIR),
    ...matchAllWhen(amountScanText, scan.hasWords, SPOKEN_NUMBER),
  ]
  // Worked out only when there is a candidate, since it goes through the markers of the whole
  // text. In 各12五文 it holds 12, which overlaps the number of the pair 12五文, so that pair is
  // dropped.
  const explicitAmounts = matches.length > 0 ? amountsBehindMarkers(amountScanText) : []
  const pairs: SourceRange[] = []
  for (const match of matches) {
    const number = captured(match, 'number')
    const amount = captured(match, 'amount')
    const unit = captured(match, 'unit')
    const value = semanticAmountValue(amount.text)
    if (!Number.isInteger(value) || value <= 0 || overlaps(number, explicitAmounts)) continue
    // A pair written in an earlier round counts as well, so text that both patterns match is not
    // written twice.
    if (board.isClaimed(amount) || isRead(scan, { start: number.start, end: amount.end })) continue

    const pair = { start: number.start, end: unit.end }
    // Whatever still overlaps the number or the amount here is noise, as the check above has
    // passed. It has to go before the new tokens are put in its place.
    if (board.overlapsAny(pair)) board.removeWhere((token) => token.kind === '噪声' && overlaps(token, [pair]))
    // Later matches and readers that ask for claimed amounts now find this one taken.
    board.claimAmount(amount)
    pairs.push(pair)

    const knowledgeIds = ['structure.number-amount-pair'] as const
    // An empty range where the amount begins: the text has no 各, but the pair means that the
    // amount goes on this number.
    const marker = { start: amount.start, end: amount.start }
    // Two digits are the normal form: 8 一千文 gives 08.
    const normalized = slotValue('number', number.text, (decimalDigits(number.text) ?? '').padStart(2, '0'))
    board.put('号码', place(number), normalized, knowledgeIds)
    board.put('介词', marker, '各', knowledgeIds)
    board.put('金额', place(amount), decimalText(value))
    // The unit is optional in SPOKEN_NUMBER, so 十七50 has an empty one and gets no token for it.
    if (unit.text) board.put('单位', place(unit), unit.text)
  }
  return pairs
}

/**
 * The lookbehind keeps a match from starting inside a longer run of digits, such as at the 0 of
 * 50五文. The unit is required: 08五 is no pair.
 */
const CHINESE_PAIR = matching('dgu')`
  (?<!\d)(?<number>${LEGAL_NUMBER})\s*(?<amount>[${HAN_NUMERALS}]+)\s*${UNIT}
`

/**
 * The reverse case, a spoken number and an amount that starts with a digit. As the unit may be
 * missing, a boundary must stand in front and the end of the text, a line or a clause behind.
 */
const SPOKEN_NUMBER = matching('dgu')`
  (?<=^|[\s,，.。;；]|码|买|[港澳]门?)
  (?<number>[零〇][${ONE_TO_NINE}]|${NUMBER_FROM_ELEVEN})(?<amount>(?=\d)${STAKE})(?<unit>(?:${UNIT_TEXT})?)
  (?=\s*(?:$|[,，。;；\n]))
`

const place = ({ start, end }: SourceRange): SourceRange => ({ start, end })

const amountsBehindMarkers = (text: string): readonly SourceRange[] =>
  eachMarkersIn(text).flatMap(({ end }) => {
    // The pattern is sticky, so it reads only from the end of the marker; a marker without an
    // amount there adds nothing.
    const match = matchAt(text, end, AMOUNT_BEHIND)
    return match ? [captured(match, 'amount')] : []
  })

const AMOUNT_BEHIND = new LatePattern(`${PRICING_AMOUNT_BRIDGE_PATTERN}${AMOUNT}`, 'duy')

/** Noise may stand there; it goes when the pair is written down. */
const isRead = ({ board }: Scan, range: SourceRange): boolean =>
  board.overlapsAny(range) &&
  board.tokens.some(
    (token) =>
      overlaps(token, [range]) &&
      (token.kind !== '噪声' || hasKnowledge(token, 'ontology.amount.malformed-mixed-operand')),
  )

/** 单+鼠牛各10: all odd numbers, and those of the zodiacs. */
function attributesBesideZodiacs(scan: Scan): void {
  for (const match of matchAllWhen(scan.scanText, scan.hasSizeParitySurface, ATTRIBUTE_PLUS_ZODIACS)) {
    const attribute = captured(match, 'attribute')
    const operator = captured(match, 'operator')
    // Older readings of 单+ go first, else they would stand beside the new ones. The zodiacs are
    // only looked ahead at, so their tokens stay.
    removeWithin(scan, { start: attribute.start, end: operator.end }, ['属性', '噪声', '介词'])
    scan.board.push('属性', attribute, `${attribute.text}数`)
    scan.board.push('介词', operator, 'parallel-union', ['ontology.relation.parallel'])
  }
}

/**
 * No letter or digit may stand before the attribute, which rules out 红单+鼠. Without 各 and an amount
 * behind the zodiacs nothing matches.
 */
const ATTRIBUTE_PLUS_ZODIACS = new LatePattern(
  `(?<![\\p{L}\\p{N}])(?<attribute>[大小单双])\\s*(?<operator>[+加])` +
    `(?=(?:\\s*[${ZODIACS}])+\\s*${EACH_MARKER}${PRICING_AMOUNT_BRIDGE_PATTERN}${AMOUNT_TEXT})`,
  'dgu',
)

/** 1.2头单各5: the odd numbers of head 1 and those of head 2. */
function headsWithOneProperty(scan: Scan): void {
  for (const match of matchAllWhen(scan.scanText, scan.scanCharacters.has('头'), HEADS_AND_PROPERTY)) {
    const end = match.index + match[0].length
    const behind = matchAt(scan.scanText, end, WHITE_SPACE)?.[0] ?? ''
    // The price marker must follow the property with nothing but white space between. 1.2头单5 has
    // no marker and is left alone.
    if (pricingRangeFrom(scan, end)?.start !== end + behind.length) continue

    removeWithin(scan, { start: match.index, end }, ['号码', '属性', '噪声'])
    const { text: heads, start } = captured(match, 'heads')
    const { text: property } = captured(match, 'property')
    for (const { index, 0: head } of heads.matchAll(/\d/g)) {
      // The list ends in a digit, so the last head is at its last index. In 1.2头单 the heads are at
      // 0 and 2: 1头单 covers 0 to 1, and 2头单 covers 2 to 5, with the shared word.
      const isLast = index === heads.length - 1
      const range = { start: start + index, end: isLast ? end : start + index + 1 }
      scan.board.push('属性', range, `${head}头${property}`)
    }
  }
}

/**
 * Optional as a whole, so 12头 is a list of two heads just as 1.2头 is.
 */
const HEAD_SEPARATOR = '(?:\\s*[.,、/\\\\-]\\s*)?'

// Only the first digit begins a list, else a long one would be read again from each of them.
const HEADS_AND_PROPERTY = matching('dgu')`
  (?=[0-4])(?<![0-4]${HEAD_SEPARATOR})(?<heads>[0-4](?:${HEAD_SEPARATOR}[0-4])+)\s*头\s*(?<property>[大小单双])
`
const WHITE_SPACE = /\s*/uy

function removeWithin({ board }: Scan, { start, end }: SourceRange, kinds: readonly SemanticEvidenceKind[]): void {
  // Only tokens wholly inside the stretch go; one that reaches over its edge stays.
  board.removeWhere((token) => kinds.includes(token.kind) && token.start >= start && token.end <= end)
}
