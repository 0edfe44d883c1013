import {
  hasKnowledge,
  isSelectionToken,
  type SemanticEvidence,
  type SemanticEvidenceKind,
  type Tokens,
} from '../../evidence/evidence-token'
import { tokenIndex } from '../../evidence/token-index'
import { hasNumberLabel, isDrawNumber, isPositiveAmount } from '../../evidence/token-questions'
import { standsAmong } from '../../evidence/token-ranges'
import { decimalValue } from '../../gameplay/exact-amounts'
import { resolveSemanticGameplayCapability } from '../../gameplay/gameplay-capabilities'
import { sole } from '../../language/lists'
import { COLON, INLINE_SPACE } from '../../language/source-text'
import { resolveAttributeFromRegistry } from '../../numbers/attribute-registry'
import type { CanonicalEvidenceTerms } from '../../terms/canonical-term'
import { attributeFamily } from '../../terms/selection-operands'
import { lyingWithin } from '../clause-message'
import type { ScopePricingBasis } from '../clause-scope'
import { hasNegativeAmountPrefix } from './clause-primitives'
import { followingUnit } from './clause-tokens'

/** The amount of a segment, and what it pays for. */
export interface SemanticTerminalPricing {
  readonly amount: SemanticEvidence
  readonly basis: ScopePricingBasis
}

/** 01 50: without a marker, the content alone tells the price of each selection. */
export function uniqueLocalContentPricing(
  segmentTokens: Tokens,
  canonicalTerms: CanonicalEvidenceTerms = [],
): SemanticTerminalPricing | undefined {
  const index = tokenIndex(segmentTokens)
  const segment = {
    tokens: segmentTokens,
    terms: canonicalTerms,
    gameplays: index.ofKind('玩法'),
    selections: segmentTokens.filter(isSelectionToken),
    amounts: index.ofKind('金额'),
  }
  if (isPricedInAnotherWay(segment)) return undefined

  const price = segment.amounts.length > 0 ? writtenPrice(segment) : barePrice(segment)
  const isPrice = price && !hasNegativeAmountPrefix(segmentTokens, price)
  return isPrice ? { amount: price, basis: 'per-selection' } : undefined
}

interface Segment {
  readonly tokens: Tokens
  readonly terms: CanonicalEvidenceTerms
  readonly gameplays: Tokens
  readonly selections: Tokens
  readonly amounts: Tokens
}

/** Where the play prices something else than its selections, or where no single price can be told. */
function isPricedInAnotherWay({ tokens, gameplays, selections, amounts }: Segment): boolean {
  const ofKind = (kind: SemanticEvidenceKind) => tokenIndex(tokens).ofKind(kind)
  if (gameplays.length > 1 || ofKind('撤销').length > 0 || ofKind('否定').length > 0) return true
  if (ofKind('单位').length > 1) return true

  const gameplay = sole(gameplays)
  if (gameplay) {
    const { family, pricing } = resolveSemanticGameplayCapability(gameplay.normalized) ?? {}
    const isPerSelection = pricing?.allowedBases.includes('per-selection') ?? true
    return family === 'package-attribute' || !isPerSelection || ofKind('尾数').length > 0
  }
  // 红波100 buys the whole colour, as 包红波 does.
  const content = sole(selections)
  const amount = sole(amounts)
  const implied = content?.kind === '属性' ? resolveSemanticGameplayCapability(`包${content.normalized}`) : undefined
  const isPackage = implied?.support === 'executable' && implied.family === 'package-attribute'
  return isPackage && amount !== undefined && decimalValue(amount.normalized) > 49
}

function writtenPrice(segment: Segment): SemanticEvidence | undefined {
  const { tokens, gameplays, selections, amounts } = segment
  const amount = sole(amounts)
  const [selection, ...others] = selections
  if (!amount || !selection) return undefined
  if (others.length === 0) {
    return isPositiveAmount(amount) && isPricedAlone(selection, amount, tokens) ? amount : undefined
  }

  const areNumbers = selections.every(isDrawNumber)
  if (areNumbers && hasKnowledge(amount, 'ontology.amount.local-chinese-terminal')) return amount
  // 红波50、牛: the 50 is for the whole colour.
  if (gameplays.length > 0 || standsAmong(amount, selections) || !isPositiveAmount(amount)) return undefined
  return isUnion(segment) || (areNumbers && closesList(amount, selections, tokens)) ? amount : undefined
}

/** 鼠10. An attribute needs more: 红波10 could also buy the whole colour. */
function isPricedAlone(selection: SemanticEvidence, amount: SemanticEvidence, tokens: Tokens): boolean {
  if (selection.kind !== '属性' || hasKnowledge(selection, 'ontology.attribute.zodiac-family')) return true
  if (tokens.some((token) => token.kind === '介词' && hasKnowledge(token, 'pricing.per-selection'))) return true
  const isDecimal = /[.．]\p{Nd}/u.test(amount.raw)
  return hasUnit(amount, tokens) && (isDecimal || attributeFamily(selection) === 'number-tail')
}

/** 01 02 03: 10元 */
function closesList(amount: SemanticEvidence, selections: Tokens, tokens: Tokens): boolean {
  const last = selections.at(-1)
  return (
    last !== undefined &&
    amount.start >= last.end &&
    hasUnit(amount, tokens) &&
    SPACE_OR_COLON.test(textBetween(last, amount, tokens))
  )
}

const hasUnit = (amount: SemanticEvidence, tokens: Tokens): boolean =>
  followingUnit(tokens, amount, Number.POSITIVE_INFINITY) !== undefined

const textBetween = (previous: SemanticEvidence, next: SemanticEvidence, tokens: Tokens): string =>
  lyingWithin(tokens, previous.end, next.start)
    .map(({ raw }) => raw)
    .join('')

const SPACE_OR_COLON = new RegExp(`^(?:${INLINE_SPACE}+|${INLINE_SPACE}*${COLON}${INLINE_SPACE}*)$`, 'u')

/** Several selections that are one list of numbers, so that the price can only be for each. */
function isUnion({ tokens, terms, selections }: Segment): boolean {
  return (
    tokens.some(
      (token) => token.kind === '介词' && hasKnowledge(token, 'ontology.pricing.per-selection.contextual-play'),
    ) ||
    isJoinedByOperator(tokens, terms) ||
    isCompactTailList(selections) ||
    isListOfNumbersAndAttributes(selections, tokens) ||
    isAttributeWithZodiacs(selections)
  )
}

/** 红波和01, 01到10 */
function isJoinedByOperator(tokens: Tokens, terms: CanonicalEvidenceTerms): boolean {
  const end = tokens.reduce((latest, token) => Math.max(latest, token.end), 0)
  return lyingWithin(terms, tokens[0]?.start ?? 0, end).some(
    ({ concept, canonicalValue }) =>
      (concept === 'selection.parallel-operator' && canonicalValue === 'parallel-union') ||
      (concept === 'selection.range-operator' && canonicalValue === 'inclusive-ascending-range'),
  )
}

/** 135尾 */
const isCompactTailList = (selections: Tokens): boolean =>
  selections.length >= 3 &&
  selections.every(
    (token) =>
      token.kind === '属性' &&
      /^\d尾$/.test(token.normalized) &&
      hasKnowledge(token, 'structure.compact-multiple-tails'),
  )

/** 红波，01，02 */
function isListOfNumbersAndAttributes(selections: Tokens, tokens: Tokens): boolean {
  const attributes = selections.filter(({ kind }) => kind === '属性')
  const numbers = selections.filter(({ kind }) => kind === '号码')
  if (attributes.length === 0 || numbers.length === 0) return false
  if (attributes.length + numbers.length < selections.length || !attributes.every(isRegistered)) return false

  return selections.every((next, place) => {
    const previous = selections[place - 1]
    return !previous || /[,，、]/.test(textBetween(previous, next, tokens))
  })
}

/** 红波鼠牛 */
function isAttributeWithZodiacs([attribute, ...zodiacs]: Tokens): boolean {
  return attribute?.kind === '属性' && isRegistered(attribute) && zodiacs.every(({ kind }) => kind === '生肖')
}

/** 鼠20: the only number beside one other selection is its price. */
function barePrice({ tokens, gameplays, selections }: Segment): SemanticEvidence | undefined {
  const price = sole(selections.filter(({ kind }) => kind === '号码'))
  const content = sole(selections.filter(({ kind }) => kind !== '号码'))
  const value = decimalValue(price?.normalized ?? '')
  if (!price || !content || !(value > 0) || hasNumberLabel(tokens, price)) return undefined

  // 特码28 兔: the play takes both.
  const isPlayedNumber = resolveSemanticGameplayCapability(sole(gameplays)?.normalized)?.family === 'number-single'
  if (isPlayedNumber && isDrawNumber(price) && price.start < content.start) return undefined

  if (gameplays.length === 0) {
    const [first, second] = price.start < content.start ? [price, content] : [content, price]
    const between = lyingWithin(tokens, first.end, second.start)
    if (between.some(({ kind, raw }) => kind === '噪声' && raw.trim() === '//')) return undefined
  }
  if (content.kind !== '属性') return price
  const isPricedByNumber =
    hasKnowledge(content, 'ontology.attribute.zodiac-family') || attributeFamily(content) === 'source-number-attribute'
  return value <= 49 && isPricedByNumber ? price : undefined
}

const isRegistered = ({ normalized }: SemanticEvidence): boolean => resolveAttributeFromRegistry(normalized).ok
