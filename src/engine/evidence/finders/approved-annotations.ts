import type { KnowledgeId } from '../../language/knowledge-ids'
import { LatePattern, rangeOf } from '../../language/late-pattern'
import { mapped } from '../../language/lists'
import type { SourceRange } from '../../language/source-text'
import { LEGAL_NUMBER } from '../../numbers/draw-numbers'
import { type EvidenceDraft, UNKNOWN_SURFACE } from '../evidence-token'
import { ATTRIBUTE_DIRECT_PATTERN, ATTRIBUTE_FULL_SET_QUANTIFIER_PATTERN, ZODIACS } from '../lexicon/attribute-words'
import { GAMEPLAY_VOCABULARY_PATTERN } from '../lexicon/gameplay-words'
import {
  execWithLexicalPreflight,
  matchAllWhen,
  matchAllWithLexicalPreflight,
  matchAt,
} from '../lexicon/lexical-preflight'
import { PRICING_AMOUNT_BRIDGE_PATTERN } from '../lexicon/price-patterns'
import { EACH_MARKER } from '../lexicon/pricing-markers'
import { APPROVED_PREFIX_ANNOTATION_PATTERN, DIRECT_REGION_PATTERN } from '../lexicon/region-words'
import { AMOUNT, semanticAmountValue, TOTAL_TEXT, UNIT_TEXT } from '../lexicon/written-amounts'
import { captured, strongSegmentEnd, strongSegmentStart } from '../scan-text'

/** 第3场, 今晚 before an order. */
export function approvedPrefixAnnotationEvidence(sourceText: string, scanText: string): readonly EvidenceDraft[] {
  const isPrefix = ({ start, end }: SourceRange): boolean =>
    isApprovedBusinessPrefixSlot(sourceText, scanText, start) && hasFollowingBusinessSurface(scanText, end)
  const rounds = mapped(matchAllWhen(scanText, scanText.includes('场'), ROUND), rangeOf)
  const words = mapped(matchAllWithLexicalPreflight(scanText, PREFIX_WORD), rangeOf).filter(isPrefix)
  return [
    ...mapped(rounds.filter(isPrefix), (range) => note(range, 'approved-leading-round-annotation', ROUND_IDS)),
    // In 01各10 第3场鼠各10 nobody plays the 3.
    ...rounds.filter((range) => scanText[range.start] === '第' && !isPrefix(range)).map(unknownRound),
    ...mapped(words, (range) => note(range, 'approved-business-prefix-annotation', PREFIX_IDS)),
  ]
}

const ROUND_IDS = ['ontology.annotation.leading-round', 'ontology.annotation.leading-round.context-closed'] as const
const PREFIX_IDS = [
  'ontology.annotation.approved-business-prefix',
  'ontology.annotation.approved-business-prefix.context-closed',
] as const

const unknownRound = (range: SourceRange): EvidenceDraft => ({
  ...note(range, 'unresolved-business-modifier', ['ontology.command.unresolved-business-modifier']),
  coverage: UNKNOWN_SURFACE,
})

const NUMERAL = '[一二两三四五六七八九十百]'
const ROUND = new RegExp(`(?:第\\s*)?(?:\\d{1,3}|(?<!${NUMERAL})${NUMERAL}+)\\s*场`, 'gu')
const PREFIX_WORD = new RegExp(APPROVED_PREFIX_ANNOTATION_PATTERN, 'gu')

/** Does an order begin here, apart from region names and separators? */
function isApprovedBusinessPrefixSlot(sourceText: string, scanText: string, start: number): boolean {
  const opening = matchAt(scanText, strongSegmentStart(sourceText, start), OPENING)
  return opening !== undefined && opening.index + opening[0].length >= start
}

/** Does order text follow? */
function hasFollowingBusinessSurface(scanText: string, end: number): boolean {
  return BUSINESS_SURFACE.test(scanText.slice(end))
}

const SEPARATOR = '[\\s.,，、:：;；!！?？~—–\\-\\\\/|]'
const OPENING = new LatePattern(`(?:${DIRECT_REGION_PATTERN}|${SEPARATOR})*`, 'iuy')
const BUSINESS_SURFACE = new LatePattern(
  `^${SEPARATOR}*(?:${DIRECT_REGION_PATTERN}|[\\d特${ZODIACS}]|${GAMEPLAY_VOCABULARY_PATTERN}|${ATTRIBUTE_DIRECT_PATTERN})`,
  'u',
)

/** 全部 before an attribute that is priced at once, or before its price: 07 29全部各10. */
export function approvedAttributeFullSetQuantifierEvidence(
  sourceText: string,
  scanText: string,
): readonly EvidenceDraft[] {
  const quantifiers = mapped(matchAllWhen(scanText, scanText.includes('全部'), QUANTIFIER), rangeOf)
  const approved = quantifiers.filter(({ start, end }) => {
    if (/[各每]/u.test(scanText.charAt(end))) return true
    if (!isApprovedBusinessPrefixSlot(sourceText, scanText, start)) return false
    const price = execWithLexicalPreflight(scanText.slice(end, strongSegmentEnd(scanText, end)), PRICED_ATTRIBUTE)
    return price !== undefined && !(semanticAmountValue(captured(price, 'amount').text) <= 0)
  })
  return mapped(approved, (range) => note(range, scanText.slice(range.start, range.end), QUANTIFIER_IDS))
}

const QUANTIFIER_IDS = [
  'ontology.selection.attribute-full-set-quantifier',
  'ontology.selection.attribute-full-set-quantifier.context-closed',
] as const

const QUANTIFIER = new RegExp(ATTRIBUTE_FULL_SET_QUANTIFIER_PATTERN, 'gu')
const PRICED_ATTRIBUTE = new LatePattern(
  `^\\s*${ATTRIBUTE_DIRECT_PATTERN}\\s*(?:${EACH_MARKER}${PRICING_AMOUNT_BRIDGE_PATTERN})+${AMOUNT}`,
  'du',
)

/** Angle brackets around a priced group: <01.02.03>各10, <鼠各10>. */
export function approvedAngleGroupBoundaryEvidence(scanText: string): readonly EvidenceDraft[] {
  if (!scanText.includes('<')) return []

  const prices = matchAllWithLexicalPreflight(scanText, PRICE)
  const openBrackets: number[] = []
  const boundaries: EvidenceDraft[] = []
  for (const { index, 0: bracket } of scanText.matchAll(/[<>]/gu)) {
    if (bracket === '<') {
      openBrackets.push(index)
      continue
    }
    const opening = openBrackets.pop()
    if (opening === undefined || !isPricedGroup(scanText, { start: opening + 1, end: index }, prices)) continue
    for (const start of [opening, index]) {
      boundaries.push(note({ start, end: start + 1 }, 'group-boundary', ANGLE_IDS))
    }
  }
  return boundaries
}

const ANGLE_IDS = ['ontology.boundary.group', 'ontology.boundary.angle-group.context-closed'] as const

/** Is what stands between two brackets priced there, or a list of numbers with nothing but its price behind it? */
function isPricedGroup(text: string, inner: SourceRange, prices: readonly RegExpExecArray[]): boolean {
  const group = text.slice(inner.start, inner.end)
  if (!SELECTION.test(group)) return false
  if (prices.some((price) => price.index >= inner.start && rangeOf(price).end <= inner.end)) return true

  const price = NUMBER_LIST.test(group) ? prices.find(({ index }) => index > inner.end) : undefined
  if (!price || /\S/u.test(text.slice(inner.end + 1, price.index))) return false
  return semanticAmountValue(captured(price, 'amount').text) > 0 && CLOSED_TAIL.test(text.slice(rangeOf(price).end))
}

const SELECTION = new RegExp(`[\\d${ZODIACS}]`, 'u')
const NUMBER_LIST = new RegExp(`^\\s*${LEGAL_NUMBER}(?:\\s*[:.,、/-]\\s*${LEGAL_NUMBER})+\\s*$`, 'u')
const PRICE = new LatePattern(`(?:${EACH_MARKER}|买|下注)\\s*${AMOUNT}`, 'dgu')

/** Behind the amount: its unit, a mark, a total, a region, and then the end of the clause. */
const CLOSED_TAIL = new LatePattern(
  [
    `^(?:\\s*${UNIT_TEXT})?`,
    '(?:\\s*[,:.;；!！?？])?',
    `(?:\\s*${TOTAL_TEXT}(?:\\s*${UNIT_TEXT})?)?`,
    `(?:\\s*(?:${DIRECT_REGION_PATTERN}|[新澳港香]))?`,
    '\\s*(?:[,.;；!！?？:\\n]|$)',
  ].join(''),
  'u',
)

/** 的生肖 behind a zodiac: 鼠的生肖各10. */
export const approvedZodiacSelectionLabelEvidence = (scanText: string): readonly EvidenceDraft[] =>
  mapped(matchAllWhen(scanText, scanText.includes('的生肖'), ZODIAC_LABEL), (label) =>
    note(rangeOf(label), 'zodiac-selection-label', ZODIAC_LABEL_IDS),
  )

const ZODIAC_LABEL_IDS = ['ontology.annotation.zodiac-selection-label.context-closed'] as const
const ZODIAC_LABEL = new LatePattern(`(?<=[${ZODIACS}])的生肖(?=\\s*${EACH_MARKER})`, 'gu')

const note = (range: SourceRange, normalized: string, knowledgeIds: readonly KnowledgeId[]): EvidenceDraft => ({
  kind: '噪声',
  normalized,
  ...range,
  knowledgeIds,
})
