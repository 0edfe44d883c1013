import { hasKnowledge, idsOf, type SemanticEvidence, type Tokens } from '../../../evidence/evidence-token'
import { tokenIndex } from '../../../evidence/token-index'
import { areDistinct, isPositiveAmount } from '../../../evidence/token-questions'
import { spanOf } from '../../../evidence/token-ranges'
import { decimalValue, semanticCountedAmountMatches } from '../../../gameplay/exact-amounts'
import { executableCapability } from '../../../gameplay/gameplay-capabilities'
import type { SourceRange } from '../../../language/source-text'
import { type CanonicalEvidenceTerm, type CanonicalEvidenceTerms, termsOf } from '../../../terms/canonical-term'
import { type ClauseMessage, type ClauseRecogniser, lyingWithin } from '../../clause-message'
import { issueWithEach } from '../../clause-scope'
import { boundaryTokensBetween, followingUnit, holdsKnowledge, soleSelectionKind } from '../../facts/clause-tokens'
import { resolveFixedGroupSeparatorTopology } from '../../facts/fixed-group-runs'
import { amountTokens, lastRegion, onlyGameplay, selectionTokens, systemTerms } from '../../facts/message-facts'
import { ignoredTotals, type SiblingOrder, siblingOrders } from '../sibling-orders'

/** 三中三 01.02.03/04.05.06 共2组各10=20, and more tiers like it. A tier whose sum is wrong stays open. */
export const confirmedFixedGroupDeclaredTiersScope: ClauseRecogniser = (message) => {
  const { tokens } = message
  const play = tieredPlay(message)
  if (!play) return undefined

  const tiers = tiersOf(message, play)
  const orders = tiers.flatMap((tier) =>
    tier.groups.length > 0 ? ordersOfTier(message, play, tier) : [openOrder(play, tier)],
  )
  const model = siblingOrders('semantic-declared-fixed-tier', orders, {
    laterStrength: 'medium',
    tokens,
    opening: orders[0]?.sourceRange.start,
    grouping: 'multi-tier-linked-zodiac',
  })
  const open = model.clauses.filter(({ relationsLinked }) => !relationsLinked)
  const sums = tokenIndex(tokens).ofKind('合计')
  return {
    ...model,
    issues: [
      ...issueWithEach(open, 'amount-scope-conflict'),
      ...ignoredTotals([...new Set([...play.counts, ...sums])]),
    ],
  }
}

/** The only play, with as many counts of groups as prices. */
interface TieredPlay {
  readonly gameplay: SemanticEvidence
  readonly groupSize: number
  readonly prices: CanonicalEvidenceTerms
  /** 共2组 */
  readonly counts: Tokens
  /** Selections, and no amount, stand before the play. */
  readonly isTitleBehind: boolean
}

function tieredPlay(message: ClauseMessage): TieredPlay | undefined {
  const { tokens, terms } = message
  const gameplay = onlyGameplay(message)
  const hasDrags = holdsKnowledge(tokens, 'selection-role.drag')
  if (hasDrags || systemTerms(message).length > 0 || !gameplay) return undefined

  const groupSize = executableCapability(gameplay.normalized)?.grouping.fixedGroupSize
  if (!groupSize) return undefined

  // 各 means each group where the play is taken in groups anyway.
  const prices = termsOf(terms, 'pricing.per-source-group', 'pricing.per-selection')
  const counts = tokenIndex(tokens)
    .ofKind('期数')
    .filter((token) => hasKnowledge(token, 'ontology.declaration.fixed-group-count'))
  if (prices.length === 0 || counts.length !== prices.length) return undefined

  const isBeforeTitle = ({ end }: SemanticEvidence): boolean => end <= gameplay.start
  const isTitleBehind = selectionTokens(message).some(isBeforeTitle) && !amountTokens(message).some(isBeforeTitle)
  return { gameplay, groupSize, prices, counts, isTitleBehind }
}

/** The groups under one price. */
interface Tier {
  /** Behind the tier before it. */
  readonly start: number
  readonly end: number
  readonly price: CanonicalEvidenceTerm
  readonly count: SemanticEvidence | undefined
  readonly stake: SemanticEvidence | undefined
  readonly unit: SemanticEvidence | undefined
  readonly total: SemanticEvidence | undefined
  /** What the tier sums up to, inside its total or behind "=". */
  readonly subtotal: SemanticEvidence | undefined
  readonly selections: Tokens
  /** None when the tier contradicts itself. */
  readonly groups: readonly Tokens[]
}

function tiersOf(message: ClauseMessage, play: TieredPlay): readonly Tier[] {
  const { gameplay, prices, counts, isTitleBehind } = play
  const tiers: Tier[] = []
  let start = isTitleBehind || counts.some(({ end }) => end <= gameplay.start) ? 0 : gameplay.end
  for (const [place, price] of prices.entries()) {
    const nextPrice = prices[place + 1]?.sourceRange.start ?? message.sourceText.length
    const tier = readTier(message, play, price, { start, end: nextPrice })
    tiers.push(tier)
    start = tier.end
  }
  return tiers
}

function readTier(
  message: ClauseMessage,
  play: TieredPlay,
  price: CanonicalEvidenceTerm,
  { start, end: nextPrice }: SourceRange,
): Tier {
  const { sourceText, tokens } = message
  const totals = tokenIndex(tokens).ofKind('合计')
  const isInTotal = (amount: SemanticEvidence): boolean =>
    totals.some((total) => amount.start >= total.start && amount.end <= total.end)

  const priceEnd = price.sourceRange.end
  // 1组各20: the count may be part of the price word.
  const [count] = lyingWithin(play.counts, start, priceEnd)
  const stake = lyingWithin(amountTokens(message), priceEnd, nextPrice).find((amount) => !isInTotal(amount))
  const unit = stake && followingUnit(tokens, stake, sourceText.length)
  const [total] = lyingWithin(totals, stake?.end ?? priceEnd, nextPrice)
  const subtotal = total
    ? lyingWithin(amountTokens(message), total.start, total.end)[0]
    : stake && equalsSubtotal(message, stake, (unit ?? stake).end, nextPrice)

  const written = { start, price, count, stake, unit, total, subtotal }
  const selections = selectionsOf(message, play, written, nextPrice)
  const priceTold = (total ?? subtotal ?? stake)?.end ?? nextPrice
  return {
    ...written,
    // Groups may stand behind their price; the next tier must not take them again.
    end: Math.max(priceTold, selections.at(-1)?.end ?? 0),
    selections,
    groups: isConsistent(written) ? groupsOf(message, selections, play.groupSize) : [],
  }
}

type WrittenTier = Omit<Tier, 'end' | 'selections' | 'groups'>

/** 各10元=20 */
function equalsSubtotal(
  message: ClauseMessage,
  stake: SemanticEvidence,
  stakeEnd: number,
  end: number,
): SemanticEvidence | undefined {
  return lyingWithin(amountTokens(message), stake.end + 1, end).find((amount) =>
    EQUALS_SIGN.test(message.sourceText.slice(stakeEnd, amount.start)),
  )
}

const EQUALS_SIGN = /^[\s,，]*=\s*$/

function selectionsOf(
  message: ClauseMessage,
  { gameplay, isTitleBehind }: TieredPlay,
  { start, price, count, stake, unit }: WrittenTier,
  nextPrice: number,
): Tokens {
  const selections = selectionTokens(message)
  const priceStart = price.sourceRange.start
  // 共2组三中三 01.02.03/04.05.06 各10
  if (count && count.end <= gameplay.start && !isTitleBehind) {
    return lyingWithin(selections, gameplay.end, priceStart)
  }
  // 共2组各10: 01.02.03/04.05.06
  if (count && stake && lyingWithin(selections, start, count.start).length === 0) {
    return lyingWithin(selections, (unit ?? stake).end, nextPrice)
  }
  return lyingWithin(selections, start, count?.start ?? priceStart)
}

/** Whether the tier has a count and a stake, and any subtotal is their product. */
function isConsistent({ count, stake, total, subtotal }: WrittenTier): boolean {
  if (!count || !stake || !isPositiveAmount(stake)) return false
  const [stakeValue, countValue] = [decimalValue(stake.normalized), decimalValue(count.normalized)]
  const sum = subtotal?.normalized ?? SUM_BEHIND_PRICE.exec(total?.raw ?? '')?.[1]
  return sum === undefined || semanticCountedAmountMatches(stakeValue, countValue, decimalValue(sum))
}

/** =30 sums up its own tier; 共30 may speak for the whole message. */
const SUM_BEHIND_PRICE = /^\s*=\s*(\d+(?:\.\d+)?)\s*$/

/** The groups that the message parts; none when it does not, or when one of them cannot be played. */
function groupsOf({ sourceText, tokens }: ClauseMessage, selections: Tokens, groupSize: number): readonly Tokens[] {
  if (!soleSelectionKind(selections) || selections.length % groupSize > 0) return []

  const topology = resolveFixedGroupSeparatorTopology(sourceText, selections, groupSize, tokens)
  const groups = topology?.groups ?? []
  return groups.every(areDistinct) ? groups : []
}

// Orders

function ordersOfTier(message: ClauseMessage, play: TieredPlay, tier: Tier): readonly SiblingOrder[] {
  const { tokens } = message
  const { gameplay, isTitleBehind } = play
  const { groups, count, price: term, stake, unit } = tier
  return groups.map((group, place) => {
    const { start, end } = spanOf(group)
    const isLast = place === groups.length - 1
    const wrapper =
      isLast && isTitleBehind
        ? boundaryTokensBetween(tokens, end, gameplay.start).filter(({ raw }) => BLANKS_OR_SLASHES.test(raw))
        : []
    const structure = [...boundaryTokensBetween(tokens, start, end), ...wrapper]
    return {
      gameplay,
      selections: group,
      sourceRange: { start, end: wrapper.at(-1)?.end ?? end },
      evidenceTokenIds: [
        ...idsOf([gameplay, ...group, ...structure, count]),
        ...term.sourceTokenIds,
        ...idsOf([stake, unit, lastRegion(message)]),
      ],
      residualRelationCandidateTokenIds: idsOf(structure),
      price: stake && { term, basis: 'per-source-group', amount: stake, unit, sourceRole: 'canonical-pricing-marker' },
    }
  })
}

const BLANKS_OR_SLASHES = /^[\s/／]+$/

/** A tier that contradicts itself, without a price. */
function openOrder({ gameplay }: TieredPlay, tier: Tier): SiblingOrder {
  const { end, selections, count, price, stake, total, subtotal } = tier
  return {
    gameplay,
    selections,
    sourceRange: { start: (selections[0] ?? count ?? price.sourceRange).start, end },
    evidenceTokenIds: [
      ...idsOf([gameplay, ...selections, count]),
      ...price.sourceTokenIds,
      ...idsOf([stake, total, subtotal]),
    ],
    price: undefined,
  }
}
