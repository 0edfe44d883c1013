import { decimalText, decimalValue } from '../../gameplay/exact-amounts'
import { resolveSemanticGameplayCapability } from '../../gameplay/gameplay-capabilities'
import { LatePattern } from '../../language/late-pattern'
import { oncePer } from '../../language/once-per'
import { isLegalNumber } from '../../numbers/draw-numbers'
import {
  APPROVED_ANNOTATION,
  CONSUMED,
  createEvidenceToken,
  hasKnowledge,
  hasKnowledgeOf,
  isSelectionToken,
  SELECTION_KINDS,
  type SemanticEvidence,
  type SemanticEvidenceKind,
  type Tokens,
  VALIDATED_COUNT,
  withKnowledge,
} from '../evidence-token'
import { hasSemanticExplicitPerNumberPricingRelation } from '../roles/per-number-pricing'
import { isGroupOf, projectSemanticCapabilityTailSelections } from '../roles/selection-checks'
import { asAmount, withRewritten } from '../roles/subtotals'
import type { Scan } from '../scan-setup'
import { isBlankBetween, strongSegmentEnd, strongSegmentStart } from '../scan-text'
import { hasToken, tokenIndex } from '../token-index'
import { withRepairsOf } from '../token-list'
import { isDrawNumber, isPositiveAmount, valuesOf } from '../token-questions'
import { tokensWithin } from '../token-ranges'

/** What only the finished prices around it can tell: a number left over, a total, tails, 组. */
export function lateTotalsAndTails(tokens: Tokens, { sourceText }: Scan): Tokens {
  const siblings = withUnpricedSiblings(tokens, sourceText)
  const totals = withIsolatedTotal(withCountedTotals(siblings, sourceText), sourceText)
  return withGroupShorthands(withLinkedTails(totals), sourceText)
}

const isApprovedNote = ({ kind, coverage }: SemanticEvidence): boolean =>
  kind === '噪声' && coverage?.classification === 'approved-annotation'

// 01各10 02各20 8

/** A number behind orders that have their prices is the next selection, and its own price is missing. */
function withUnpricedSiblings(tokens: Tokens, sourceText: string): Tokens {
  return withRepairsOf('金额', tokens, (amount) =>
    hasKnowledge(amount, 'ontology.amount.competing-unpriced-followup') &&
    isLegalNumber(amount.raw) &&
    sourceText.slice(amount.end, strongSegmentEnd(sourceText, amount.end)).trim() === '' &&
    standsBehindClosedPrices(amount, tokens)
      ? asSelection(amount)
      : undefined,
  )
}

/** What looked like an amount is the next number to be played. */
export function asSelection(amount: SemanticEvidence): SemanticEvidence {
  const canonicalValue = amount.raw.padStart(2, '0')
  return createEvidenceToken(amount, {
    kind: '号码',
    normalized: canonicalValue,
    roleCandidates: [{ role: 'selection', canonicalValue, confidence: 'structural' }],
  })
}

function standsBehindClosedPrices(amount: SemanticEvidence, tokens: Tokens): boolean {
  const index = tokenIndex(tokens)
  const prices = index.onLine(amount.line).filter(({ kind, end }) => kind === '金额' && end <= amount.start)
  const last = prices.at(-1)
  if (!last) return false

  const hasNumberFrom = (offset: number, price: SemanticEvidence): boolean => {
    const number = tokenIndex(drawNumbers(tokens)).after(offset)
    const marker = index.before(price.start, '介词')
    return number !== undefined && marker !== undefined && number.end <= marker.start
  }
  const previous = prices.at(-2)
  if (previous && hasNumberFrom(0, previous) && hasNumberFrom(previous.end, last)) return true

  const marker = tokenIndex(perNumberMarkers(tokens)).before(last.start)
  return marker !== undefined && index.before(marker.start, '属性') !== undefined
}

const drawNumbers = oncePer((tokens: Tokens) => tokens.filter(isDrawNumber))

const perNumberMarkers = oncePer((tokens: Tokens) =>
  tokens.filter(({ kind, raw }) => kind === '介词' && /^(?:各[号数]|每个?号)$/.test(raw)),
)

// 01各50 02各100。150

/** A large number alone at the end of the message, behind several prices, tells what they come to. */
function withIsolatedTotal(tokens: Tokens, sourceText: string): Tokens {
  const total = tokens.findLast((token) => token.kind !== '单位' && !isApprovedNote(token))
  if (!total || (total.kind !== '金额' && total.kind !== '号码') || !(decimalValue(total.normalized) > 49))
    return tokens

  const segmentStart = strongSegmentStart(sourceText, total.start)
  if (!/^[\s.]*$/.test(sourceText.slice(segmentStart, total.start))) return tokens

  const prices = tokens.filter((token) => isPositiveAmount(token) && token.end <= segmentStart)
  const lastPrice = prices.at(-1)
  if (!lastPrice || prices.length < 2) return tokens
  // 01各50 02各100。50: less than the prices come to, so it is something else.
  const least = prices.reduce((sum, { normalized }) => sum + decimalValue(normalized), 0)
  if (decimalValue(total.normalized) < least) return tokens
  if (tokensWithin(tokens, { start: lastPrice.end, end: total.start }).some(isSelectionToken)) return tokens

  const declared = createEvidenceToken({
    ...total,
    kind: '合计',
    normalized: `共${total.normalized}`,
    knowledgeIds: undefined,
    coverage: { classification: 'consumed', reason: 'declared-total-readonly' },
  })
  return withRewritten(tokens, new Map([[total, declared]]))
}

// 12.24.36各10，3个30元

/** So many numbers at the price before come to just that: a sum, and no bet on 03. */
function withCountedTotals(tokens: Tokens, sourceText: string): Tokens {
  if (!COUNT_AND_SUM.test(sourceText)) return tokens

  const index = tokenIndex(tokens)
  const rewritten = index
    .ofKind('号码')
    .flatMap((count): readonly (readonly [SemanticEvidence, SemanticEvidence])[] => {
      if (!COUNT_AND_SUM.test(sourceText.slice(count.start, count.start + 12))) return []
      const price = index.before(count.start, '金额')
      const sum = index.after(count.end, '金额', '合计')
      if (!price || !sum || index.after(price.end, ...SELECTION_KINDS) !== count) return []

      const start = index.before(price.start, '金额')?.end ?? 0
      const selections = tokensWithin(tokens, { start, end: price.start }).filter(isSelectionToken)
      const isCounted = selections.length === Number(count.raw) || selections.some(({ kind }) => kind !== '号码')
      const total = decimalValue(count.raw) * decimalValue(price.normalized)
      if (!isCounted || total !== decimalValue(sum.raw.replace(/[^\d.]/g, ''))) return []

      const words = tokensWithin(tokens, { start: count.start, end: sum.start })
      const declared = { ...sum, kind: '合计', normalized: `共${decimalText(total)}`, coverage: CONSUMED } as const
      return [...words.map((word) => [word, asCount(word)] as const), [sum, createEvidenceToken(declared)]]
    })
  return withRewritten(tokens, new Map(rewritten))
}

const COUNT_AND_SUM = new LatePattern(
  '(?<!\\d)[1-9]\\d?个(?:号码?|码|数)?\\s{0,3}(?:[一总合]?[共计]{1,2}\\s{0,3})?\\d',
  'u',
  /个/u,
)

const asCount = (token: SemanticEvidence): SemanticEvidence =>
  createEvidenceToken({
    ...token,
    ...VALIDATED_COUNT,
    coverage: APPROVED_ANNOTATION,
  })

// 三连尾 1 2 3各10

/** Numbers that fill exactly one group of a linked tail play are its tails. */
function withLinkedTails(tokens: Tokens): Tokens {
  if (!hasToken(tokens, '玩法', playsLinkedTails)) return tokens

  const markers = tokenIndex(tokens).ofKind('介词').filter(pricesGroup)
  return withRewritten(
    tokens,
    new Map(markers.flatMap((marker) => tailsBefore(marker, tokens).map((tail) => [tail.selection, tail.slot]))),
  )
}

const playsLinkedTails = ({ normalized }: SemanticEvidence): boolean =>
  resolveSemanticGameplayCapability(normalized)?.family === 'linked-tail'

const pricesGroup = (marker: SemanticEvidence): boolean =>
  hasKnowledge(marker, 'ontology.pricing.per-source-group') ||
  (hasKnowledge(marker, 'ontology.pricing.per-selection') && !hasSemanticExplicitPerNumberPricingRelation([marker]))

interface TailSlot {
  readonly selection: SemanticEvidence
  readonly slot: SemanticEvidence
}

function tailsBefore(marker: SemanticEvidence, tokens: Tokens): readonly TailSlot[] {
  const index = tokenIndex(tokens)
  const gameplay = index.before(marker.start, '玩法')
  const capability = resolveSemanticGameplayCapability(gameplay?.normalized)
  if (!gameplay || capability?.family !== 'linked-tail') return []
  if ((index.before(marker.start, '彩种')?.start ?? 0) >= gameplay.end) return []

  const lastPrice = index.before(marker.start, '金额')
  const start = Math.max(gameplay.end, lastPrice && lastPrice.start >= gameplay.end ? lastPrice.end : 0)
  const local = tokensWithin(tokens, { start, end: marker.start })
  const selections = local.filter(({ kind }) => TAIL_SELECTIONS.has(kind))
  if (selections.every(({ kind }) => kind === '尾数')) return []
  if (!local.every((token) => selections.includes(token) || isApprovedNote(token))) return []

  const projected = projectSemanticCapabilityTailSelections(selections, capability)
  const slots = projected.flatMap((tail) => {
    const selection = selections.find(({ id }) => id === tail.id)
    if (!selection || tail.kind !== '尾数') return []
    const slot = createEvidenceToken({ ...tail, coverage: CONSUMED })
    return [{ selection, slot: withKnowledge(slot, 'ontology.selection.tail.capability-slot') }]
  })
  const digits = valuesOf(slots.map(({ slot }) => slot))
  const isOneGroup = projected.length === capability.grouping.fixedGroupSize && slots.length === projected.length
  return isOneGroup && isGroupOf('tail', digits, 'required') ? slots : []
}

const TAIL_SELECTIONS: ReadonlySet<SemanticEvidenceKind> = new Set(['号码', '属性', '尾数'])

// 三连肖 鼠牛虎组10

/** 组 behind one group or several prices each of them. */
function withGroupShorthands(tokens: Tokens, sourceText: string): Tokens {
  if (!sourceText.includes('组')) return tokens

  const rewritten = new Map<SemanticEvidence, SemanticEvidence>()
  for (const marker of tokenIndex(tokens).ofKind('噪声')) {
    const amount = marker.raw === '组' ? tokenIndex(tokens).after(marker.end, '号码', '金额') : undefined
    if (!amount || !isBlankBetween(sourceText, marker, amount) || !closesWholeGroups(marker, tokens)) continue

    const eachGroup = createEvidenceToken({
      ...marker,
      kind: '介词',
      normalized: '各组',
      knowledgeIds: ['ontology.pricing.per-source-group.shorthand'],
      coverage: CONSUMED,
    })
    rewritten.set(marker, eachGroup)
    rewritten.set(amount, withKnowledge(asAmount(amount, { coverage: CONSUMED }), 'ontology.amount.group-shorthand'))
  }
  return withRewritten(tokens, rewritten)
}

function closesWholeGroups(marker: SemanticEvidence, tokens: Tokens): boolean {
  const gameplay = tokenIndex(tokens).before(marker.start, '玩法')
  const grouping = resolveSemanticGameplayCapability(gameplay?.normalized)?.grouping
  if (!gameplay || grouping?.defaultKind !== 'fixed-groups') return false

  const group = tokensWithin(tokens, { start: gameplay.end, end: marker.start })
  const members = group.filter(({ kind }) => GROUP_MEMBERS.has(kind)).length
  return (
    members > 0 &&
    members % (grouping.fixedGroupSize ?? 0) === 0 &&
    !group.some((token) => NEVER_IN_GROUP.has(token.kind) || hasKnowledgeOf(token, 'grouping.'))
  )
}

const GROUP_MEMBERS: ReadonlySet<SemanticEvidenceKind> = new Set(['号码', '生肖', '尾数'])
const NEVER_IN_GROUP: ReadonlySet<SemanticEvidenceKind> = new Set(['金额', '介词', '否定', '撤销', '彩种'])
