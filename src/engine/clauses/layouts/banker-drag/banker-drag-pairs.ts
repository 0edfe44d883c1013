import { idsOf, type SemanticEvidence, type Tokens } from '../../../evidence/evidence-token'
import { areDistinct, isNumber, isPositiveAmount } from '../../../evidence/token-questions'
import { spanOf } from '../../../evidence/token-ranges'
import type { GameplayCapability } from '../../../gameplay/capability-rules'
import { executableCapability } from '../../../gameplay/gameplay-capabilities'
import { sole } from '../../../language/lists'
import { oncePer } from '../../../language/once-per'
import {
  type CanonicalEvidenceTerm,
  type CanonicalEvidenceTerms,
  sourcesOf,
  termsOf,
} from '../../../terms/canonical-term'
import {
  resolveSemanticPoolCombinationFacts,
  type SemanticPoolCombinationFacts,
} from '../../../terms/pool-combinations'
import { type ClauseMessage, type ClauseRecogniser, lyingWithin } from '../../clause-message'
import type { SemanticClauseScope } from '../../clause-scope'
import { boundaryTokensBetween } from '../../facts/clause-tokens'
import { amountTokens, onlyGameplay, selectionTokens, systemTerms } from '../../facts/message-facts'
import { type SiblingOrder, sharedPrice, siblingOrders } from '../sibling-orders'

/** 二中二 01.02拖03.04各10: bankers that stand for one another. 二连肖 鼠拖牛，虎拖兔各10: pairs. */
export const confirmedBankerDragPairsScope: ClauseRecogniser = oncePer((message) => {
  const order = draggedOrder(message)
  return order && (ordersOnOneDrag(message, order) ?? ordersOfPairs(message, order))
})

/** The only play, with bankers and drags under the only price. */
interface DraggedOrder {
  readonly gameplay: SemanticEvidence
  readonly capability: GameplayCapability
  readonly chooseCount: number
  /** 拖, each time that it stands in the message. */
  readonly marks: CanonicalEvidenceTerms
  readonly prices: CanonicalEvidenceTerms
  readonly amount: SemanticEvidence
}

function draggedOrder(message: ClauseMessage): DraggedOrder | undefined {
  const { terms } = message
  const gameplay = onlyGameplay(message)
  const amount = sole(amountTokens(message))
  const marks = termsOf(terms, 'grouping.drag-boundary')
  if (!gameplay || !amount || marks.length === 0) return undefined
  if (systemTerms(message).length > 0 || !isPositiveAmount(amount)) return undefined

  const capability = executableCapability(gameplay.normalized)
  const { allowedKinds = [], chooseCount } = capability?.grouping ?? {}
  const takesPairs = chooseCount === 2 && marks.length > 1 && allowedKinds.includes('system-combination')
  const prices = termsOf(
    terms,
    'pricing.per-source-group',
    'pricing.per-generated-combination',
    'pricing.per-selection',
  )
  if (!capability || !chooseCount || prices.length === 0) return undefined
  if (!takesPairs && !allowedKinds.includes('banker-drag')) return undefined
  return { gameplay, capability, chooseCount, marks, prices, amount }
}

/** 三中三 01.02拖03.04.05各10 */
function ordersOnOneDrag(message: ClauseMessage, order: DraggedOrder): SemanticClauseScope | undefined {
  const { sourceText, tokens, terms } = message
  const { gameplay, chooseCount, marks, amount } = order
  const mark = sole(marks)
  if (!mark) return undefined

  const { start, end } = mark.sourceRange
  const selections = selectionTokens(message)
  // 32-30 二中二17拖18.19各10: what stands before the title is no banker, if one follows it.
  const titled = gameplay.end <= start ? lyingWithin(selections, gameplay.end, start) : []
  const bankers = titled.length > 0 ? titled : lyingWithin(selections, 0, start)
  const drags = lyingWithin(selections, end, amount.start >= end ? amount.start : sourceText.length)
  const bankerTerms = termsOf(terms, 'grouping.banker-boundary')
  const areAlternatives = chooseCount === 2 && bankers.length > 1 && bankerTerms.length === 0
  const dragsNeeded = chooseCount - (areAlternatives ? 1 : bankers.length)
  if (dragsNeeded < 1 || drags.length < dragsNeeded || !areSidesApart(bankers, drags)) return undefined

  const { price, priceIds } = priceOf(message, order)
  const groups = areAlternatives ? bankers.map((banker) => [banker]) : [bankers]
  const orders = groups.map((group): SiblingOrder => {
    const selected = [...group, ...drags]
    return {
      gameplay,
      selections: selected,
      sourceRange: spanOf(selected),
      evidenceTokenIds: [...idsOf([gameplay, ...selected]), ...sourcesOf([mark, ...bankerTerms]), ...priceIds],
      price,
    }
  })
  return siblingOrders('semantic-capability-banker-drag', orders, {
    laterStrength: 'medium',
    tokens,
    ...(areAlternatives && { grouping: 'banker-alternative-drag-pool' }),
  })
}

/** Whether there are bankers, all numbers where there are several, and no selection stands twice. */
function areSidesApart(bankers: Tokens, drags: Tokens): boolean {
  const bankerValues = new Set(bankers.map(({ normalized }) => normalized))
  const dragNames = new Set(drags.map(({ kind, normalized }) => `${kind} ${normalized}`))
  return (
    bankers.length > 0 &&
    (bankers.length === 1 || bankers.every(isNumber)) &&
    !drags.some((drag) => isNumber(drag) && bankerValues.has(drag.normalized)) &&
    areDistinct(bankers) &&
    dragNames.size === drags.length
  )
}

/** A banker, and what is dragged behind it. */
interface Pair {
  readonly banker: SemanticEvidence
  readonly drags: Tokens
  readonly mark: CanonicalEvidenceTerm
}

/** 二中二 01拖02，03拖04.05各10 */
function ordersOfPairs(message: ClauseMessage, order: DraggedOrder): SemanticClauseScope | undefined {
  const { tokens } = message
  const { gameplay, capability } = order
  const pairs = order.chooseCount === 2 ? pairsOf(message, order) : []
  const paired = new Set(pairs.flatMap(({ banker, drags }) => [banker, ...drags]))
  if (pairs.length === 0 || paired.size < selectionTokens(message).length) return undefined

  const { price, priceIds } = priceOf(message, order)
  const orders = pairs.map(({ banker, drags, mark }): SiblingOrder => {
    const selections = [banker, ...drags]
    const range = spanOf(selections)
    const relations = boundaryTokensBetween(tokens, banker.end, range.end).filter((noise) => noise.knowledgeIds?.length)
    return {
      gameplay,
      selections,
      sourceRange: range,
      evidenceTokenIds: [...idsOf([gameplay, ...selections]), ...mark.sourceTokenIds, ...idsOf(relations), ...priceIds],
      price,
    }
  })
  const model = siblingOrders('semantic-confirmed-banker-drag', orders, {
    laterStrength: 'medium',
    tokens,
    grouping: 'multi-tier-linked-zodiac',
  })
  const pools = pairs.map(({ banker, drags, mark }) => {
    const selections = [banker, ...drags]
    const { start, end } = spanOf(selections)
    return resolveSemanticPoolCombinationFacts(lyingWithin(tokens, start, end), selections, [mark], capability)
  })
  return withPools(model, gameplay, pools)
}

/** Nothing when a 拖 lacks its banker or its drags. */
function pairsOf(message: ClauseMessage, { gameplay, marks, amount }: DraggedOrder): readonly Pair[] {
  const selections = selectionTokens(message)
  const isTitled = gameplay.end <= (marks[0]?.sourceRange.start ?? 0)
  const pairsByMark = marks.map((mark, place): readonly Pair[] => {
    const { start, end } = mark.sourceRange
    const next = marks[place + 1]?.sourceRange
    // The last selection before the next 拖 is the banker of that one.
    const dragsEnd = next
      ? (lyingWithin(selections, end, next.start).at(-1)?.start ?? next.start)
      : (isTitled ? amount : gameplay).start
    const drags = lyingWithin(selections, end, dragsEnd)
    if (drags.length === 0) return []

    const bankersStart = marks[place - 1]?.sourceRange.end ?? (isTitled ? gameplay.end : 0)
    const candidates = lyingWithin(selections, bankersStart, start)
    const bankers = place === 0 && candidates.every(isNumber) ? candidates : candidates.slice(-1)
    return bankers.map((banker) => ({ banker, drags, mark }))
  })
  return pairsByMark.every(({ length }) => length > 0) ? pairsByMark.flat() : []
}

/** Adds to each order the pools that prove it, where there are any. */
export function withPools(
  model: SemanticClauseScope,
  { normalized: gameplay }: SemanticEvidence,
  pools: readonly (SemanticPoolCombinationFacts | undefined)[],
): SemanticClauseScope {
  const clauses = model.clauses.map((clause, place) => {
    const facts = pools[place]
    return facts ? { ...clause, poolCombinationFacts: { gameplay, facts } } : clause
  })
  return { ...model, clauses }
}

const priceOf = (message: ClauseMessage, { prices, amount }: DraggedOrder) =>
  sharedPrice(
    message,
    { term: prices[0], basis: 'per-generated-combination', amount, sourceRole: 'shared-parent-suffix' },
    prices,
  )
