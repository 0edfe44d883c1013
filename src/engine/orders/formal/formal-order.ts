/*
 * Turns a recognised order into the record that the ledger stores, turns such a record back into
 * an order, and audits stored records. Booking settles the name of the play first and derives the
 * formal facts from that name. The audit rebuilds the order, derives the same facts again and
 * compares them with the stored ones, so both sides must go through `formalFactsOf`.
 * Zodiac-dependent checks run under the attribute context named in the record, where that context
 * is known.
 */
import type { GameplayCapability } from '../../gameplay/capability-rules'
import { resolveSemanticGameplayCapability } from '../../gameplay/gameplay-capabilities'
import type { PricingBasis } from '../../gameplay/pricing-contracts'
import { withAnnualAttributeContext } from '../../numbers/attribute-contexts'
import type { SemanticOrder, SemanticOrderGroup } from '../../recognition/session-records'
import type { FormalFacts, FormalOrder, FormalOrderAudit } from '../wire-records'
import { gameplayNameParts } from './gameplay-naming'
import { oncePerOrder } from './moved-orders'
import {
  amountsEqual,
  evaluateFormalOrderSettlementEligibility,
  formalSettlementBetType,
} from './settlement-eligibility'

/** An order as the ledger books it, back again, and the audit of a stored one. */

/** The form in which an order leaves the engine. */
export function androidOrderOf(
  order: SemanticOrder,
  sourceText: string,
  group: SemanticOrderGroup | undefined,
  attributeContextId: string,
): FormalOrder {
  const { gameplay, formalFacts } = bookedPlayOf(order)
  const slice = sourceSlice(sourceText, order.sourceStart, order.sourceEnd, order.sourceText)
  const { sourceGroupText, sourceGroupRange } = sourceGroupOf(sourceText, group)
  // Optional members become null, an empty list or 1, so the record has the same members for every
  // order. An order without a group becomes a group of its own: its own id, and number 1 of 1.
  return {
    id: order.id,
    groupId: order.groupId ?? order.id,
    groupOrderIndex: order.groupOrderIndex ?? 1,
    groupOrderCount: order.groupOrderCount ?? 1,
    nickname: order.nickname,
    region: order.region,
    gameplay,
    formalFacts,
    attributeContextId,
    mode: order.mode ?? null,
    selections: order.selections,
    banker: order.bankerSelections ?? [],
    drag: order.dragSelections ?? [],
    combinationSize: order.combinationSize ?? null,
    combinationCount: order.combinationCount ?? null,
    generatedCombinations: order.generatedCombinations ?? [],
    generatedCombinationBetTypes: order.generatedCombinationBetTypes ?? [],
    amount: order.amountPerSelection,
    totalAmount: order.totalAmount,
    amountMarker: order.amountMarker ?? null,
    ruleIds: order.ruleIds,
    start: slice.start,
    end: slice.end,
    sourceText: slice.sourceText,
    sourceGroupText,
    sourceGroupRange,
    sourceSelectionSemantics: order.sourceSelectionSemantics ?? null,
    status: order.status,
    warnings: order.warnings,
    errors: order.errors,
  }
}

const bookedPlayOf = oncePerOrder((order): Pick<FormalOrder, 'gameplay' | 'formalFacts'> => {
  // The facts are derived from the settled name and not from `betType`, because the audit has only
  // the booked name to derive them from again.
  const gameplay = formalSettlementBetType(order)
  return { gameplay, formalFacts: formalFactsOf(order, gameplay) }
})

/** What kind of bet an order is, to be proved again whenever it is read. Raises where nobody may play it. */
export function formalFactsOf(
  order: Pick<SemanticOrder, 'mode' | 'sourceSelectionSemantics'>,
  gameplay: string,
): FormalFacts {
  const { capabilityId, family } = executableCapability(gameplay)
  // `bankerMode` is left out, not set to undefined, for other modes. The audit counts members, and
  // an undefined one would be lost in JSON and make the counts differ.
  return {
    version: 'android-formal-facts.v1',
    capabilityId,
    selectionKind: selectionKindOf(family),
    ...(order.mode === '胆拖' && { bankerMode: bankerModeOf(order) }),
  }
}

function executableCapability(gameplay: string): GameplayCapability {
  // Some names are looked up by the pricing key found in them; a name without one is looked up as
  // it stands.
  const capability = resolveSemanticGameplayCapability(gameplayNameParts(gameplay)?.pricingRuleKey ?? gameplay)
  // A play that is unknown and one that is known but not executable are refused alike.
  if (capability?.support !== 'executable') throw new Error(`正式玩法能力未登记：${gameplay}`)
  return capability
}

function selectionKindOf(family: GameplayCapability['family']): FormalFacts['selectionKind'] {
  switch (family) {
    case 'package-attribute':
      return 'package-attribute'
    case 'ping-tail':
    case 'linked-tail':
      return 'tail'
    case 'direct-zodiac':
    case 'linked-zodiac':
    case 'six-zodiac-fixed':
      return 'zodiac'
    // Families not listed above count as number bets, so a new family with another kind of
    // selection needs a case of its own.
    default:
      return 'number'
  }
}

/** Between pools each banker meets each drag; else the bankers stand in every combination. */
function bankerModeOf({
  sourceSelectionSemantics: semantics,
}: Pick<SemanticOrder, 'sourceSelectionSemantics'>): 'parallel-pools' | 'number-banker' {
  // Both marks must be present; an order without semantics counts as having ordinary bankers.
  const arePools = semantics?.sourceSelectionKind === 'parallel-source' && semantics.groupingKind === 'banker-drag'
  return arePools ? 'parallel-pools' : 'number-banker'
}

/** A range that may be missing or reach beyond the text. */
export function sourceSlice(
  sourceText: string,
  start: number | undefined,
  end: number | undefined,
  fallback: string,
): Pick<FormalOrder, 'start' | 'end' | 'sourceText'> {
  // The start is held within the text and the end between the start and the text's length. In a
  // text of 13 characters, 9 to 4 becomes 9 to 9, and an empty range like this one takes the
  // fallback text. A missing end has the same effect.
  const from = Math.min(Math.max(start ?? 0, 0), sourceText.length)
  const to = Math.min(Math.max(end ?? from, from), sourceText.length)
  return { start: from, end: to, sourceText: to > from ? sourceText.slice(from, to) : fallback }
}

/** The whole message that an order came in. */
function sourceGroupOf(
  sourceText: string,
  group: SemanticOrderGroup | undefined,
): Pick<FormalOrder, 'sourceGroupText' | 'sourceGroupRange'> {
  // A missing group or offset becomes -1, which fails the range check below. Unlike `sourceSlice`,
  // this does not clamp: a range that does not fit gives null for both members, so text and range
  // are present or absent together.
  const { sourceStart: start = -1, sourceEnd: end = -1 } = group ?? {}
  const isRange =
    Number.isInteger(start) && Number.isInteger(end) && 0 <= start && start < end && end <= sourceText.length
  return isRange
    ? { sourceGroupText: sourceText.slice(start, end), sourceGroupRange: { start, end } }
    : { sourceGroupText: null, sourceGroupRange: null }
}

/** A stored order in the form that the engine works on. */
export function semanticOrderOf(order: FormalOrder): SemanticOrder {
  // Null and empty members are left out, except the banker and drag lists, which stay even when
  // empty. The counts are compared with null, so a stored 0 is kept. Status, warnings and errors
  // are not read from the record but set afresh, which is why a ledger status such as "settled"
  // has no effect on the audit.
  return {
    id: order.id,
    groupId: order.groupId,
    groupOrderIndex: order.groupOrderIndex,
    groupOrderCount: order.groupOrderCount,
    nickname: order.nickname,
    region: order.region,
    betType: order.gameplay,
    ...(order.mode && { mode: order.mode }),
    selections: order.selections,
    bankerSelections: order.banker,
    dragSelections: order.drag,
    ...(order.combinationCount !== null && { combinationCount: order.combinationCount }),
    ...(order.combinationSize !== null && { combinationSize: order.combinationSize }),
    ...(order.generatedCombinations?.length && { generatedCombinations: order.generatedCombinations }),
    ...(order.generatedCombinationBetTypes?.length && {
      generatedCombinationBetTypes: order.generatedCombinationBetTypes,
    }),
    amountPerSelection: order.amount,
    ...(order.amountMarker && { amountMarker: order.amountMarker }),
    totalAmount: order.totalAmount,
    sourceStart: order.start,
    sourceEnd: order.end,
    sourceLine: 1,
    sourceText: order.sourceText,
    ...(order.sourceSelectionSemantics && { sourceSelectionSemantics: order.sourceSelectionSemantics }),
    ruleIds: order.ruleIds ?? [],
    warnings: [],
    errors: [],
    status: '已识别',
  }
}

/** JSON in, JSON out: a `FormalOrderAudit` of one `FormalOrder`. */
export function auditFormalOrder(encoded: string): string {
  // Text that is not JSON raises here and gives no verdict.
  const order: FormalOrder = JSON.parse(encoded)
  return JSON.stringify(underOwnAttributes(order, () => auditOrder(order)))
}

/** Reads an order by the zodiac table that it was taken under; where that is not known, by the one in force. */
export function underOwnAttributes<T>(
  { attributeContextId }: Pick<FormalOrder, 'attributeContextId'>,
  task: () => T,
): T {
  // The context is tried out before the task runs, so that an error raised by the task itself
  // reaches the caller and is not mistaken for an unknown context.
  return isKnownContext(attributeContextId) ? withAnnualAttributeContext(attributeContextId, task) : task()
}

function isKnownContext(contextId: string): boolean {
  if (!contextId) return false
  try {
    // An empty task is enough to find out: if the context cannot be entered, the call raises and
    // the id counts as unknown.
    return withAnnualAttributeContext(contextId, () => true)
  } catch {
    return false
  }
}

/**
 * The checks run from the general to the particular, and the first that fails gives the reason.
 * The name is settled before the facts and the capability are looked up by it, and the basis is
 * accepted before the total is worked out from it.
 */
function auditOrder(stored: FormalOrder): FormalOrderAudit {
  const order = semanticOrderOf(stored)
  const eligibility = evaluateFormalOrderSettlementEligibility(order)
  if (!eligibility.eligible) return { ok: false, reason: eligibility.reason }
  // The order may be settled, but not under its stored name; the verdict passes on the name that
  // it should be booked under.
  if (eligibility.betType !== stored.gameplay) {
    return { ok: false, reason: '正式玩法尚未规范化', suggestedGameplay: eligibility.betType }
  }
  if (!haveSameMembers(stored.formalFacts, formalFactsOf(order, stored.gameplay))) {
    return { ok: false, reason: '正式投注类型或分组契约不一致' }
  }

  const { pricing, grouping } = executableCapability(stored.gameplay)
  const semantics = stored.sourceSelectionSemantics
  // Both the pricing basis and the grouping must be allowed for this play, and a record without
  // semantics fails as well.
  const isFounded =
    semantics &&
    pricing.allowedBases.includes(semantics.pricingBasis) &&
    grouping.allowedKinds.some((kind) => kind === semantics.groupingKind)
  if (!isFounded) return { ok: false, reason: '正式计价或来源分组依据不完整' }

  // For 特码 01 02 at 10 this gives 2 × 10 = 20. `Number` is needed because the record was parsed
  // from JSON and its types are not checked.
  const expected = pricedCount(stored, semantics.pricingBasis) * Number(stored.amount)
  // An amount that is no number makes the product NaN, which is refused before the comparison.
  const isExact = Number.isFinite(expected) && amountsEqual(expected, Number(stored.totalAmount))
  return isExact ? { ok: true } : { ok: false, reason: '订单总额与正式计价基数不一致' }
}

function haveSameMembers(stored: FormalFacts | undefined, facts: FormalFacts): boolean {
  // Missing facts become an empty map, which can never have as many members as the expected facts.
  // Equal counts together with a match for each expected member also rule out extra ones, such as
  // a `bankerMode` on an order without bankers. The order of members does not matter.
  const members = new Map<string, unknown>(Object.entries(stored ?? {}))
  const expected = Object.entries(facts)
  return members.size === expected.length && expected.every(([name, value]) => members.get(name) === value)
}

/** How often the price of an order counts. */
function pricedCount({ selections, combinationCount }: FormalOrder, basis: PricingBasis): number {
  if (basis === 'per-selection') return selections.length
  // A missing combination count gives 0, so such an order fails unless its total is 0 too. Any
  // other basis counts the price once for the whole order.
  return basis === 'per-generated-combination' ? (combinationCount ?? 0) : 1
}
