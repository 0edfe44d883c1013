import type { GameplayCapability } from '../../gameplay/capability-rules'
import {
  decimalText,
  decimalValue,
  semanticCountedAmountMatches,
  validateSemanticBoundPriceAmounts,
} from '../../gameplay/exact-amounts'
import {
  resolveSemanticGameplayCapability,
  validateSemanticCapabilitySelectionCount,
} from '../../gameplay/gameplay-capabilities'
import type { KnowledgeId } from '../../language/knowledge-ids'
import {
  DECLARED_SUBTOTAL_SEPARATOR_NOISE,
  HOLDS_SENTENCE_MARK,
  INLINE_SPACE,
  ONLY_SPACE_OR_PUNCTUATION,
  RESERVED_BUSINESS_SYMBOL,
  SENTENCE_MARK,
  SENTENCE_OR_LINE_END,
} from '../../language/source-text'
import { resolveAttributeFromRegistry, resolveZodiacSelectionFromRegistry } from '../../numbers/attribute-registry'
import {
  createEvidenceToken,
  hasKnowledge,
  isSelectionToken,
  type SemanticEvidence,
  type SemanticEvidenceKind,
  type Tokens,
  withKnowledge,
} from '../evidence-token'
import { isBlank, isBlankNoise, isNumberOrAmount, isPositiveAmount, isSystemMark, valuesOf } from '../token-questions'
import { placeBeyond } from '../token-ranges'
import { countCombinations } from './banker-drag-groups'
import { isPerSelectionPricingToken } from './coverage-diagnostics'
import { hasSemanticExplicitPerNumberPricingRelation } from './per-number-pricing'
import { isGroupOf, type SemanticCoreSelectionKind } from './selection-checks'

/** How many priced items a subtotal counts; nothing where that cannot be proved. */
export function declaredSubtotalSelectionCount(
  selections: Tokens,
  capability: GameplayCapability | undefined,
  marker: SemanticEvidence,
): number | undefined {
  const kind = commonKind(selections)
  const values = valuesOf(selections)
  // 特肖鼠牛各10 are two bets, 特肖鼠牛各号10 as many as the signs have numbers.
  const isBetForEach =
    capability?.grouping.independentSelectionChildrenAllowed && !hasSemanticExplicitPerNumberPricingRelation([marker])
  if (isBetForEach && kind && capability.selection.acceptedKinds.includes(kind)) {
    const isKnown = kind === 'zodiac' ? resolveZodiacSelectionFromRegistry(values).ok : values.every(isDigit)
    return isKnown ? selections.length : undefined
  }
  if (capability && !capability.grouping.allowedKinds.includes('single-selection-list')) return undefined
  // A number told twice is paid twice; the numbers of signs and attributes count once.
  if (kind === 'number') return isGroupOf('number', values, 'not-applicable') ? selections.length : undefined
  return numbersNamedBy(selections)?.size
}

/** 三中三复式01 02 03 04=40各组10, 01 02=40元，每个20: the sum of the order, told before the price of one. */
export function resolvePrepriceSystemSubtotalRoles(tokens: Tokens): Tokens {
  if (!tokens.some(isEqualsSign)) return tokens

  const rewritten = new Map<SemanticEvidence, SemanticEvidence>()
  for (const [place, sign] of tokens.entries()) {
    const sum = isEqualsSign(sign) ? sumBeforePrice(tokens, place) : undefined
    if (!sum) continue

    const count = priceCount(orderBefore(tokens, place), sum.marker) ?? Number.NaN
    if (!semanticCountedAmountMatches(sum.price, count, decimalValue(sum.token.normalized))) continue

    rewritten.set(sign, asDeclaration(sign, '噪声', 'declared-subtotal-marker'))
    rewritten.set(sum.token, asDeclaration(sum.token, '合计', sum.token.normalized))
  }
  return withRewritten(tokens, rewritten)
}

/** 01 02 03各5 15: a bare number behind a priced order that repeats its sum. */
export function resolveSequentialBareSubtotalRoles(tokens: Tokens, sourceText: string): Tokens {
  const rewritten = new Map<SemanticEvidence, SemanticEvidence>()
  let gameplay: SemanticEvidence | undefined
  let selections: SemanticEvidence[] = []
  let orderStart = 0

  for (let place = 0; place < tokens.length; place += 1) {
    const token = tokens[place]
    if (!token || place < orderStart) continue
    if (token.kind === '玩法') gameplay = token
    if (isSelectionToken(token)) selections.push(token)
    if (selections.length === 0 || !(isPerSelectionPricingToken(token) || isGroupPriceMarker(token))) continue

    const amountPlace = placeBeyond(isBlank, tokens, place + 1)
    const amount = tokens[amountPlace]
    if (!amount || !isPositiveAmount(amount)) continue

    const follower = numberBehindPrice(tokens, amountPlace, amount)
    const before = tokens.slice(orderStart, place)
    const meaning = follower && meaningOf(follower, { selections, gameplay, marker: token, amount, before }, sourceText)
    selections = []
    orderStart = amountPlace + 1

    if (follower && meaning === 'second-price') {
      rewritten.set(follower.token, withKnowledge(follower.token, 'ontology.amount.competing-unpriced-followup'))
    } else if (follower && meaning === 'subtotal') {
      for (const [original, restated] of restatedSum(follower)) rewritten.set(original, restated)
      orderStart = follower.place + 1
    }
  }
  return withRewritten(tokens, rewritten)
}

// Counts

const SELECTION_KIND_OF: ReadonlyMap<SemanticEvidenceKind, SemanticCoreSelectionKind> = new Map([
  ['号码', 'number'],
  ['生肖', 'zodiac'],
  ['尾数', 'tail'],
])

/** The kind that all selections share; nothing for attributes. */
function commonKind(selections: Tokens): SemanticCoreSelectionKind | undefined {
  const [first] = selections
  return first && selections.every(({ kind }) => kind === first.kind) ? SELECTION_KIND_OF.get(first.kind) : undefined
}

const isDigit = (text: string): boolean => /^\d$/.test(text)

/** All numbers of zodiacs, or of attributes and tails; nothing for other mixtures or an unknown name. */
function numbersNamedBy(selections: Tokens): ReadonlySet<string> | undefined {
  if (commonKind(selections) === 'zodiac') {
    const zodiacs = resolveZodiacSelectionFromRegistry(valuesOf(selections))
    return zodiacs.ok ? new Set(zodiacs.expandedValues) : undefined
  }
  const numbers = new Set<string>()
  for (const { kind, normalized } of selections) {
    if (kind !== '属性' && kind !== '尾数') return undefined
    const attribute = resolveAttributeFromRegistry(kind === '尾数' ? `${normalized}尾` : normalized)
    if (!attribute.ok) return undefined
    for (const number of attribute.expandedValues) numbers.add(number)
  }
  return numbers.size > 0 ? numbers : undefined
}

// A sum before the price

const isEqualsSign = ({ raw }: SemanticEvidence): boolean => /^=$/.test(raw.trim())

/** What stands behind the equals sign: the sum, perhaps with its unit, then the marker and the price. */
function sumBeforePrice(
  tokens: Tokens,
  sign: number,
): { readonly token: SemanticEvidence; readonly marker: SemanticEvidence; readonly price: number } | undefined {
  const visibleFrom = (place: number) => placeBeyond(isSubtotalSeparator, tokens, place)
  const sumPlace = visibleFrom(sign + 1)
  const unitPlace = visibleFrom(sumPlace + 1)
  const unit = tokens[unitPlace]
  const markerPlace = unit && isMoneyUnit(unit) ? visibleFrom(unitPlace + 1) : unitPlace

  const token = tokens[sumPlace]
  const marker = tokens[markerPlace]
  const unitPrice = tokens[visibleFrom(markerPlace + 1)]
  if (token?.kind !== '金额' || marker?.kind !== '介词' || unitPrice?.kind !== '金额') return undefined

  const price = decimalValue(unitPrice.normalized)
  return validateSemanticBoundPriceAmounts([price]).length === 0 ? { token, marker, price } : undefined
}

/** How many prices an order comes to. */
function priceCount(order: Tokens, marker: SemanticEvidence): number | undefined {
  if (isGroupPriceMarker(marker)) return generatedCombinationCount(order)
  const capability = resolveSemanticGameplayCapability(order.find(({ kind }) => kind === '玩法')?.normalized)
  const selections = order.filter(isSelectionToken)
  // 05=10，各10：06 07: one number has no sum.
  return isPerSelectionPricingToken(marker) && selections.length > 1
    ? declaredSubtotalSelectionCount(selections, capability, marker)
    : undefined
}

const isMoneyUnit = (token: SemanticEvidence): boolean =>
  (token.kind === '单位' || token.kind === '噪声') && hasKnowledge(token, 'ontology.amount.money-unit')

const isGroupPriceMarker = ({ kind, knowledgeIds = [] }: SemanticEvidence): boolean =>
  kind === '介词' && knowledgeIds.some((id) => /per-source-group|per-generated-combination/.test(id))

/** The order that an equals sign closes, line breaks included. */
function orderBefore(tokens: Tokens, sign: number): Tokens {
  return tokens.slice(placeBeyond((token) => !endsOrder(token), tokens, sign - 1, -1) + 1, sign)
}

const endsOrder = ({ kind, raw }: SemanticEvidence): boolean =>
  kind === '金额' || kind === '合计' || (kind === '噪声' && HOLDS_SENTENCE_MARK.test(raw))

/** How many combinations the pool of a system gives; nothing where the tokens are no system order. */
function generatedCombinationCount(order: Tokens): number | undefined {
  const [gameplay, ...otherGameplays] = order.filter(({ kind }) => kind === '玩法')
  if (otherGameplays.length > 0 || !order.some(isSystemMark)) return undefined

  const capability = resolveSemanticGameplayCapability(gameplay?.normalized)
  const chooseCount = capability?.grouping.chooseCount
  if (capability?.support !== 'executable' || chooseCount === undefined) return undefined
  if (!capability.grouping.allowedKinds.includes('system-combination')) return undefined

  const size = systemPoolSize(order, capability)
  if (!validateSemanticCapabilitySelectionCount(capability, size, 'system-combination').ok) return undefined
  return countCombinations(size, chooseCount)
}

/** How many items the combinations are drawn from; 0 where a selection or another word does not belong there. */
function systemPoolSize(order: Tokens, { family, selection }: GameplayCapability): number {
  const pool = order.filter(isSelectionToken)
  const kind = commonKind(pool)
  const values = valuesOf(pool)
  if (!kind || !selection.acceptedKinds.includes(kind) || !isGroupOf(kind, values, 'required')) return 0
  if (!order.every((token) => isSelectionToken(token) || standsBesidePool(token))) return 0
  if (family !== 'number-combination' || kind !== 'zodiac') return pool.length

  const zodiacs = resolveZodiacSelectionFromRegistry(values)
  return zodiacs.ok && isGroupOf('number', zodiacs.expandedValues, 'required') ? zodiacs.expandedValues.length : 0
}

const POOL_WORDS: readonly KnowledgeId[] = [
  'ontology.selection.quantifiers',
  'ontology.selection.number-label',
  'ontology.selection.number',
]

const standsBesidePool = (token: SemanticEvidence): boolean =>
  token.kind === '玩法' ||
  token.kind === '彩种' ||
  isSystemMark(token) ||
  (token.kind === '噪声' && (hasKnowledge(token, ...POOL_WORDS) || /^[\s.,，、]+$/.test(token.raw)))

const asDeclaration = (token: SemanticEvidence, kind: '噪声' | '合计', normalized: string): SemanticEvidence =>
  createEvidenceToken({
    ...token,
    kind,
    normalized,
    knowledgeIds: ['ontology.declaration.local-subtotal'],
    roleCandidates: undefined,
    roleHypothesis: undefined,
  })

// A sum behind the price

interface PricedOrder {
  readonly selections: Tokens
  readonly gameplay: SemanticEvidence | undefined
  readonly marker: SemanticEvidence
  readonly amount: SemanticEvidence
  /** All before the marker. */
  readonly before: Tokens
}

/** A number behind the price of an order, and what stands around it. */
interface PriceFollower {
  readonly token: SemanticEvidence
  readonly place: number
  /** All between the price and the number. */
  readonly between: Tokens
  /** The markers among them: 各5各15. */
  readonly markers: Tokens
  /** All between the number and the next business token, and that token. */
  readonly gap: Tokens
  readonly next: SemanticEvidence | undefined
  /** The rest of the message behind the number and its unit, where no business follows. */
  readonly tail: Tokens
}

function numberBehindPrice(tokens: Tokens, amountPlace: number, amount: SemanticEvidence): PriceFollower | undefined {
  const visibleFrom = (from: number) => placeBeyond(isBlankNoise, tokens, from)
  const isUnitAt = (at: number) => tokens[at]?.kind === '单位'

  let place = visibleFrom(amountPlace + 1)
  if (isUnitAt(place)) place = visibleFrom(place + 1)
  place = placeBeyond(isSubtotalSeparator, tokens, place)
  const markers: SemanticEvidence[] = []
  for (let marker = tokens[place]; marker && isPerSelectionPricingToken(marker); marker = tokens[place]) {
    markers.push(marker)
    place = visibleFrom(place + 1)
  }

  const token = tokens[place]
  if (!token || !isNumberOrAmount(token) || !Number.isFinite(decimalValue(token.normalized))) return undefined
  if (markers.length === 0 && token.start === amount.end) return undefined

  const behind = visibleFrom(place + 1)
  const label = tokens[behind]
  if (label && hasKnowledge(label, 'ontology.selection.number-label')) return undefined

  const hasUnit = isUnitAt(behind)
  const nextPlace = placeBeyond(({ kind }) => kind === '噪声' || kind === '单位', tokens, place + 1)
  const next = tokens[nextPlace]
  return {
    token,
    place,
    between: tokens.slice(amountPlace + 1, place),
    markers,
    gap: tokens.slice(place + 1, nextPlace),
    next,
    tail: next ? [] : tokens.slice(hasUnit ? behind + 1 : behind),
  }
}

const isSubtotalSeparator = ({ kind, raw }: SemanticEvidence): boolean =>
  kind === '噪声' && DECLARED_SUBTOTAL_SEPARATOR_NOISE.test(raw)

/** Whether the number repeats the sum of the order, or looks like another price of it; nothing when it is neither. */
function meaningOf(
  follower: PriceFollower,
  order: PricedOrder,
  sourceText: string,
): 'subtotal' | 'second-price' | undefined {
  const { selections, gameplay, marker, amount } = order
  const { token, between, markers, gap, next } = follower
  if (beginsNextOrder(follower, sourceText)) return undefined

  const value = decimalValue(token.normalized)
  const capability = resolveSemanticGameplayCapability(gameplay?.normalized)
  const count = declaredSubtotalSelectionCount(selections, capability, marker) ?? groupCount(order, follower)
  const isSum = count !== undefined && semanticCountedAmountMatches(decimalValue(amount.normalized), count, value)

  const isClose = between.every(keepsPriceOpen)
  // Behind a comma, 20 may be the next number and 100买08 the next order. But nobody plays 60 or 20块.
  const isApart = next === undefined || gap.some(({ raw }) => /[\n，,。]/u.test(raw))
  const isPlainSum = isApart && (value > 49 || gap[0]?.kind === '单位')
  const mayBePlayed = !isPlainSum && sourceText.slice(amount.end, token.start).includes('，')
  if (isClose && (!isSum || mayBePlayed)) {
    return token.kind === '金额' ? 'second-price' : undefined
  }
  if (isSum) {
    return markers.every((other) => hasKnowledge(other, 'ontology.pricing.distributive-quantity'))
      ? 'subtotal'
      : undefined
  }
  // People miscount. What is no number of the draw and stands before new selections is still a sum.
  const isMiscounted = markers.length === 0 && value > 49 && next !== undefined && isSelectionToken(next)
  return isMiscounted ? 'subtotal' : undefined
}

/** How many groups are priced. 二中二05.06 07.08各10 above 20, 21 and 各5: the 20 may be the next number. */
function groupCount({ selections, gameplay, before }: PricedOrder, { token, next }: PriceFollower): number | undefined {
  if (next && isSelectionToken(next) && decimalValue(token.normalized) <= 49) return undefined
  if (before.some(isSystemMark)) return generatedCombinationCount(before)
  const { fixedGroupSize } = resolveSemanticGameplayCapability(gameplay?.normalized)?.grouping ?? {}
  const drag = before.find(({ raw }) => /[拖托]/u.test(raw))
  if (!fixedGroupSize || !drag) return fixedGroupSize && selections.length / fixedGroupSize
  const bankers = selections.filter(({ start }) => start < drag.start).length
  return countCombinations(selections.length - bankers, fixedGroupSize - bankers)
}

const keepsPriceOpen = ({ kind, raw }: SemanticEvidence): boolean =>
  kind === '单位' || (kind === '噪声' && /^[\s，]*$/.test(raw))

const ORDER_PART = new Set<SemanticEvidenceKind>(['介词', '金额', '玩法'])

/** 01各5 02 03各10: the bare number is a selection of what comes next. */
function beginsNextOrder({ token, gap, next }: PriceFollower, sourceText: string): boolean {
  if (token.kind !== '号码' || (next && hasKnowledge(next, 'ontology.amount.money-unit'))) return false
  // 01各5 05: no sum begins with a 0.
  if (token.raw.startsWith('0')) return true

  const surface = sourceText.slice(token.end, next?.start)
  const [sentence = ''] = surface.split(SENTENCE_OR_LINE_END, 1)
  if (RESERVED_BUSINESS_SYMBOL.test(sentence) || PRICED_LIST_OF_SENTENCES.test(sourceText.slice(token.start)))
    return true
  if ((next?.kind === '介词' || next?.kind === '命令') && surface.trim() === '') return true
  return (
    next !== undefined &&
    (isSelectionToken(next) || ORDER_PART.has(next.kind)) &&
    sentence === surface &&
    gap.every(joinsNumbers)
  )
}

/** 20。04。29各30: the same mark joins all numbers of the list. */
const PRICED_LIST_OF_SENTENCES = new RegExp(
  `^\\d{1,2}(?<mark>${SENTENCE_MARK})\\d{1,2}(?:\\k<mark>\\d{1,2})+号?${INLINE_SPACE}*[各每]`,
  'u',
)

const joinsNumbers = (token: SemanticEvidence): boolean =>
  token.kind === '噪声' &&
  (ONLY_SPACE_OR_PUNCTUATION.test(token.raw) || hasKnowledge(token, 'ontology.relation.number-chain-ordinal-connector'))

/** The sum, the markers that only repeat the price marker, and the words that end the message behind it. */
function restatedSum({
  token,
  markers,
  tail,
}: PriceFollower): readonly (readonly [SemanticEvidence, SemanticEvidence])[] {
  const normalized = decimalText(decimalValue(token.normalized))
  const sum = createEvidenceToken({ ...token, kind: '合计', normalized })
  return [
    [token, withKnowledge(sum, 'ontology.declaration.local-subtotal')],
    ...markers.map((marker) => {
      const note = createEvidenceToken({ ...marker, kind: '噪声', normalized: 'redundant-pricing-connector' })
      return [marker, withKnowledge(note, 'ontology.annotation.redundant-pricing-connector')] as const
    }),
    ...tail.filter(isVisible).map((word) => {
      const note = createEvidenceToken({ ...word, normalized: 'declared-subtotal-tail-annotation' })
      return [word, withKnowledge(note, 'ontology.annotation.declared-subtotal-tail')] as const
    }),
  ]
}

// What the role passes share.

/** The number as an amount. */
export const asAmount = (
  number: SemanticEvidence,
  changes: Parameters<typeof createEvidenceToken>[1] = {},
): SemanticEvidence =>
  createEvidenceToken(number, {
    kind: '金额',
    normalized: decimalText(decimalValue(number.normalized)),
    ...changes,
  })

/** The same where its place leaves no other reading. */
export const asProvedAmount = (number: SemanticEvidence): SemanticEvidence => {
  const amount = asAmount(number)
  return createEvidenceToken(amount, { roleHypothesis: { role: 'amount-value', canonicalValue: amount.normalized } })
}

/** The token as the amount that closes the order before it. */
export function asTerminalAmount(token: SemanticEvidence, knowledgeId: KnowledgeId): SemanticEvidence {
  const canonicalValue = decimalText(decimalValue(token.normalized))
  const amount = createEvidenceToken(token, {
    kind: '金额',
    normalized: canonicalValue,
    roleCandidates: [
      {
        role: 'amount-value',
        canonicalValue,
        confidence: 'structural',
        relationDirection: 'left-content-right-amount',
      },
    ],
  })
  return withKnowledge(amount, knowledgeId)
}

/** The list with some of its tokens in a new form; the very same list when there are none. */
export function withRewritten(tokens: Tokens, rewritten: ReadonlyMap<SemanticEvidence, SemanticEvidence>): Tokens {
  return rewritten.size === 0 ? tokens : tokens.map((token) => rewritten.get(token) ?? token)
}

const isVisible = (token: SemanticEvidence): boolean => !isBlank(token)
