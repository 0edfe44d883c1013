/*
 * Turns linked zodiac orders into a clause scope when each price belongs to certain groups, either
 * behind a title or, tier by tier, in front of one. Both recognisers take the titles from
 * linkedTitles, walk them in text order, gather one GroupOrder for each group and pass the list to
 * groupOrders. A moving start marks where the last price ended, so signs already priced are not
 * read again. Helpers refuse with undefined or an empty list, and one refused title makes the
 * recogniser give up the whole message.
 */
import { hasKnowledge, idsOf, isSelectionToken, type SemanticEvidence } from '../../../evidence/evidence-token'
import { isPositiveNumericToken } from '../../../evidence/roles/coverage'
import { hasSemanticExplicitPerNumberPricingRelation } from '../../../evidence/roles/per-number-pricing'
import { tokenIndex } from '../../../evidence/token-index'
import { areDistinct, isPositiveAmount, isSystemMark } from '../../../evidence/token-questions'
import { SENTENCE_MARK } from '../../../language/source-text'
import { type ClauseMessage, type ClauseRecogniser, lyingWithin } from '../../clause-message'
import { createClauseScope } from '../../clause-scope'
import { isCapabilityTrailingDiagnostic, sole } from '../../facts/clause-primitives'
import {
  followingUnit,
  hasClosedLocalSelectionBlockAfterExplicitRegionSwitch,
  holdsKnowledge,
} from '../../facts/clause-tokens'
import { amountTokens } from '../../facts/message-facts'
import { linkedZodiacCount } from '../../facts/selection-rules'

import { type GroupOrder, groupOrders, type LinkedTitle, linkedTitles, renamed } from './linked-zodiac-runs'

/** 二连肖鼠牛10虎兔20: behind the title, each amount prices the groups between the amount before it and itself. */
export const prefixLinkedZodiacLocalAmountsScope: ClauseRecogniser = (message) => {
  const { sourceText, tokens } = message
  const titles = linkedTitles(message, linkedZodiacCount)
  const [first] = titles
  // linkedTitles is empty as soon as one play in the message is not a linked one, so a missing
  // first title also stands for a mixed message.
  if (!first || holdsKnowledge(tokens, 'ontology.gameplay.postfix-zodiac-classifier')) return undefined
  // pricedBehind looks only behind titles. Without this test the first 鼠 of 鼠二连肖鼠牛10元 would drop
  // out of the order unnoticed.
  if (tokens.some((token) => isOrderPart(token) && token.end <= first.gameplay.start)) return undefined
  if (hasClosedLocalSelectionBlockAfterExplicitRegionSwitch(sourceText, tokens)) return undefined

  const orders: GroupOrder[] = []
  for (const title of titles) {
    // The third argument matters for one amount over several groups: 二连肖鼠牛虎兔10元 is refused when it
    // stands alone, but beside another title the same stretch gives two groups at 10 each.
    const priced = pricedBehind(message, title, titles.length === 1)
    if (!priced) return undefined
    orders.push(...priced)
  }
  return groupOrders('semantic-prefix-linked', message, orders, { firstStrength: 'weak', laterStrength: 'medium' })
}

const isOrderPart = (token: SemanticEvidence): boolean =>
  token.kind === '金额' || token.kind === '介词' || isSelectionToken(token)

/** The orders of one title; nothing when its signs do not make whole groups, each with an amount behind it. */
function pricedBehind(
  message: ClauseMessage,
  title: LinkedTitle,
  isOnlyTitle: boolean,
): readonly GroupOrder[] | undefined {
  const { sourceText, tokens } = message
  const { gameplay, groupSize, reach } = title
  // Reach is the start of the next title or the end of the message, which keeps the signs and
  // amounts of two titles apart.
  const selections = lyingWithin(tokens, gameplay.end, reach).filter(isSelectionToken)
  const amounts = lyingWithin(amountTokens(message), gameplay.end, reach)
  const last = amounts.at(-1)
  // A number among the signs refuses the title, since only 生肖 can fill its groups. The test for
  // last comes first because isBrokenOff needs an amount to measure from.
  if (!last || selections.some(({ kind }) => kind !== '生肖') || isBrokenOff(message, title, last)) return undefined
  // Several groups under the only amount: whether they share it is for others to tell.
  if (isOnlyTitle && amounts.length === 1 && selections.length > groupSize) return undefined

  const orders: GroupOrder[] = []
  let start = gameplay.end
  // Each amount takes the signs since the price before it. In 二连肖鼠牛，虎兔10元鼠虎20元 the first stretch
  // holds four signs, so two groups at 10, and the second holds 鼠虎 at 20. Two amounts in a row
  // leave an empty stretch, which refuses the title.
  for (const amount of amounts) {
    const groups = groupsOf(lyingWithin(selections, start, amount.start), groupSize)
    if (groups.length === 0) return undefined

    // Markers are sought in the same stretch as the signs, so a 每个号 before one amount does not
    // change the basis of the next.
    const markers = lyingWithin(tokenIndex(tokens).ofKind('介词'), start, amount.start)
    const unit = followingUnit(tokens, amount, sourceText.length)
    // The 彩种 is looked up from the title and not from the group, so all groups of a title cite the
    // same one as evidence.
    const region = tokenIndex(tokens).before(gameplay.start, '彩种')
    const price: GroupOrder['price'] = {
      basis: hasSemanticExplicitPerNumberPricingRelation(markers) ? 'per-selection' : 'per-source-group',
      amount,
      unit,
      sourceRole: markers.length > 0 ? 'canonical-pricing-marker' : 'contextual-terminal-amount',
    }
    orders.push(
      ...groups.map((group) => ({
        gameplay,
        selections: group,
        evidenceTokenIds: idsOf([gameplay, ...group, ...markers, amount, unit, region]),
        price,
      })),
    )
    // The unit belongs to the price just read, so the next stretch begins behind it, or behind the
    // amount when there is no unit.
    start = (unit ?? amount).end
  }
  return orders
}

/** Whether a sentence or a line ends between the title and its last price. */
function isBrokenOff(
  { sourceText, tokens }: ClauseMessage,
  { gameplay, reach }: LinkedTitle,
  lastAmount: SemanticEvidence,
): boolean {
  const behind = lyingWithin(tokens, lastAmount.end, reach)
  // A unit counts as part of the price if only blanks part it from the last amount.
  const unit = behind.find((token) => isMoneyUnit(token) && sourceText.slice(lastAmount.end, token.start).trim() === '')
  const priceEnd = (unit ?? lastAmount).end
  // When nothing but closing diagnostics follows the price, the text is searched only up to the
  // price, so a full stop at the very end does no harm. Otherwise the search runs on to the next
  // title or the end of the message.
  const isClosed = lyingWithin(behind, priceEnd, reach).every(isCapabilityTrailingDiagnostic)
  return SENTENCE_OR_LINE_END.test(sourceText.slice(gameplay.end, isClosed ? priceEnd : reach))
}

/**
 * A money unit can also arrive as 噪声 that carries the knowledge, so the kind alone would miss it.
 */
const isMoneyUnit = (token: SemanticEvidence): boolean =>
  token.kind === '单位' || (token.kind === '噪声' && hasKnowledge(token, 'ontology.amount.money-unit'))

/**
 * SENTENCE_MARK is put in as pattern source, so it must stay a valid expression under the u flag.
 */
const SENTENCE_OR_LINE_END = new RegExp(`${SENTENCE_MARK}|\\n`, 'u')

/** Whole groups, whatever parts their signs; none when a sign is left over or stands twice in its group. */
function groupsOf(zodiacs: readonly SemanticEvidence[], groupSize: number): readonly (readonly SemanticEvidence[])[] {
  // Three signs in groups of two leave a remainder of 1 and give no groups. The size is never 0
  // here, because linkedTitles drops titles without one.
  if (zodiacs.length % groupSize > 0) return []
  // Four signs in groups of two are cut at places 0 to 2 and 2 to 4. A sign may come back in
  // another group, as distinctness is tested within each group.
  const groups = Array.from({ length: zodiacs.length / groupSize }, (_, place) =>
    zodiacs.slice(place * groupSize, (place + 1) * groupSize),
  )
  return groups.every(areDistinct) ? groups : []
}

/** 鼠牛 虎兔二连肖10，龙蛇马三连肖20: groups, then their title and its amount, tier after tier. */
export const multiTierLinkedZodiacScope: ClauseRecogniser = (message) => {
  const { sourceText, tokens } = message
  const titles = linkedTitles(message, linkedZodiacCount)
  // Each tier is priced per source group below, which leaves no room for a system mark anywhere in
  // the message.
  if (titles.length === 0 || tokens.some(isSystemMark)) return undefined

  const orders: GroupOrder[] = []
  let start = 0
  for (const title of titles) {
    // The end of one tier is the start of the next, so a title cannot reach back to groups that
    // are already priced.
    const tier = tierBefore(message, title, start)
    if (!tier) return undefined
    orders.push(...tier.orders)
    start = tier.end
  }
  // Behind the last price a total such as 共30 may stand, but a further sign like 鼠虎 would be left
  // without a title, so it refuses the message.
  const isClosed = lyingWithin(tokens, start, sourceText.length).every(({ kind }) => CLOSING_KINDS.has(kind))
  // Orders are counted and not titles: 鼠牛 虎兔二连肖10元 has one title but two orders, and passes.
  if (!isClosed || orders.length < 2) return undefined

  const model = groupOrders('semantic-multi-tier-linked', message, orders, {
    firstStrength: 'weak',
    laterStrength: 'medium',
  })
  const tiers = renamed(model, {
    parentScopeId: 'semantic-clause-parent-1',
    clauseId: (_, place) => `semantic-clause-${place + 1}`,
    bindingId: (_, place) => `scope-pricing-binding-${place + 1}`,
  })
  const grouping = tiers.parentGrouping
  // The range is stretched to the end of the message so that a total or closing mark behind the
  // last price still lies inside the grouping.
  const toTheEnd = { start: grouping?.sourceRange.start ?? 0, end: sourceText.length }
  return createClauseScope({ ...tiers, parentGrouping: grouping && { ...grouping, sourceRange: toTheEnd } })
}

/**
 * Before a title signs are expected and a total is not; behind the last price it is the other way
 * round. A total between two tiers therefore refuses the second one.
 */
const TIER_KINDS: ReadonlySet<string> = new Set(['噪声', '彩种', '生肖'])
const CLOSING_KINDS: ReadonlySet<string> = new Set(['噪声', '彩种', '合计'])

interface Tier {
  readonly orders: readonly GroupOrder[]
  /**
   * Where the price ends, with its unit if it has one; the search for the next tier starts here.
   */
  readonly end: number
}

/** The groups between the tier before and the title, with the only amount behind the title. */
function tierBefore(message: ClauseMessage, title: LinkedTitle, start: number): Tier | undefined {
  const { sourceText, tokens } = message
  const { gameplay, groupSize } = title
  const written = lyingWithin(tokens, start, gameplay.start)
  const groups = separateGroups(sourceText, tokenIndex(written).ofKind('生肖'))
  const amount = amountBehind(message, title)
  // The length is tested because every holds for an empty list, and a title without groups would
  // pass as whole.
  const isWhole = groups.length > 0 && groups.every((group) => group.length === groupSize && areDistinct(group))
  if (!isWhole || !amount || !written.every(({ kind }) => TIER_KINDS.has(kind))) return undefined

  const between = lyingWithin(tokens, gameplay.end, amount.start)
  if (!between.every(({ kind }) => kind === '介词' || kind === '噪声')) return undefined

  const markers = tokenIndex(between).ofKind('介词')
  const unit = followingUnit(tokens, amount, sourceText.length)
  // The source role follows the kind of the amount, not the markers as in pricedBehind: 各10元
  // counts as a canonical price, a bare 20 as a contextual one.
  const orders = groups.map(
    (group): GroupOrder => ({
      gameplay,
      selections: group,
      evidenceTokenIds: idsOf([...group, gameplay, ...markers, amount, unit]),
      price: {
        basis: 'per-source-group',
        amount,
        unit,
        sourceRole: amount.kind === '金额' ? 'canonical-pricing-marker' : 'contextual-terminal-amount',
      },
    }),
  )
  return { orders, end: (unit ?? amount).end }
}

/** Signs are parted by blanks and slashes. */
function separateGroups(
  sourceText: string,
  zodiacs: readonly SemanticEvidence[],
): readonly (readonly SemanticEvidence[])[] {
  const groups: SemanticEvidence[][] = []
  for (const zodiac of zodiacs) {
    const group = groups.at(-1)
    // Only blanks, line feeds and slashes part signs, so 虎，兔 stays one group and 鼠牛/虎兔 becomes
    // two. The first sign finds no group and opens one.
    const isJoined = group && !/[\s/]/.test(sourceText.slice(group.at(-1)?.end, zodiac.start))
    if (isJoined) group.push(zodiac)
    else groups.push([zodiac])
  }
  return groups
}

/** The only positive number before the next sign, written as an amount or bare. */
function amountBehind({ tokens }: ClauseMessage, { gameplay, reach }: LinkedTitle): SemanticEvidence | undefined {
  const behind = lyingWithin(tokens, gameplay.end, reach)
  // The next sign already belongs to the following tier, so numbers behind it are not candidates.
  // With 10 20 behind the title two candidates remain, and the tier has no amount.
  const nextZodiac = behind.find(({ kind }) => kind === '生肖')
  return sole(
    behind.filter(
      (token) =>
        (isPositiveAmount(token) || isPositiveNumericToken(token)) && token.end <= (nextZodiac?.start ?? reach),
    ),
  )
}
