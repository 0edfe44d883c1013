/*
 * Recognises a message with one play and one positive amount and builds an order for each group of
 * its selections. The work is a chain of narrowing steps: the parts are gathered and foreign ones
 * refused, then the grouping and price basis are settled, then the selections are split and
 * counted, and last the text up to the order's end is checked for words nobody could read. A step
 * that fails ends the chain, so the caller gets a full model or undefined. The sequence matters,
 * since the splitting needs the grouping kind, and a group's range depends on how many groups were
 * proved. The steps share no state beyond the message and the order record handed along.
 */
import { hasKnowledge, idsOf, type SemanticEvidence, type Tokens } from '../../../evidence/evidence-token'
import { semanticCoverageBlockingTokens } from '../../../evidence/roles/coverage'
import { capabilitySelectionKind } from '../../../evidence/roles/coverage-diagnostics'
import {
  isSemanticExplicitZodiacPerNumberPricingSurface,
  semanticPricingTokenIdentity,
} from '../../../evidence/roles/per-number-pricing'
import { tokenIndex } from '../../../evidence/token-index'
import { areDistinct, isTailAttribute } from '../../../evidence/token-questions'
import { spanOf, standsAmong } from '../../../evidence/token-ranges'
import type { GameplayCapability, SelectionKind } from '../../../gameplay/capability-rules'
import { executableCapability, validateSemanticCapabilitySelectionCount } from '../../../gameplay/gameplay-capabilities'
import type { GroupingKind } from '../../../gameplay/pricing-contracts'
import { mapped, sole } from '../../../language/lists'
import { ANY_LINE_BREAK, type SourceRange } from '../../../language/source-text'
import { type CanonicalEvidenceTerm, sourcesOf, termsOf } from '../../../terms/canonical-term'
import { resolveSemanticSelectionRelationFacts } from '../../../terms/selection-relations'
import { detectSharedParentScope } from '../../../terms/shared-parent'
import type { ClauseMessage, ClauseRecogniser } from '../../clause-message'
import type { ScopePricingBasis } from '../../clause-scope'
import { hasNegativeAmountPrefix, pricingTerms } from '../../facts/clause-primitives'
import { boundaryTokensBetween } from '../../facts/clause-tokens'
import { resolveFixedGroupSeparatorTopology } from '../../facts/fixed-group-runs'
import { onlyGameplay, positiveAmounts, selectionTokens, systemTerms } from '../../facts/message-facts'
import {
  allowsBasis,
  collapseLocallyEquivalentPricingTerms,
  resolveCapabilityPricingBasis,
  usualBasis,
} from '../../facts/pricing-basis'
import { canonicalScopePricingBasis } from '../../facts/selection-rules'
import { ignoredTotals, type SiblingOrder, siblingOrders } from '../sibling-orders'

/** 三中三01.02.03 10元: one play and one amount, in whatever order they are written. */
export const resolveCapabilityAtomicGraphScope: ClauseRecogniser = (message) => {
  const { tokens } = message
  const order = pricedOrder(message)
  const groups = order ? provedGroups(message, order) : []
  // An empty list of groups means the play cannot take the selections as they are parted, and
  // refuses the message just as a missing order does.
  if (!order || groups.length === 0 || hasDoubtfulCore(message, order)) return undefined

  const { capability, term } = order
  const ranges = mapped(groups, (group) => rangeOfGroup(order, group, groups.length === 1))
  // Found once and repeated in each order, because play, price and region belong to all groups
  // alike.
  const relation = relationIds(message, order)
  // In 三中三01 02 03/04 05 06 10元 the groups span 3 to 11 and 12 to 20. The second one looks for its
  // boundary tokens from 11 to 12, where the slash stands; the first looks from 0 to 3.
  const orders = mapped(
    groups,
    (selections, place): SiblingOrder => ({
      gameplay: order.gameplay,
      selections,
      sourceRange: ranges[place] ?? spanOf(selections),
      evidenceTokenIds: [...idsOf(selections), ...relation],
      boundaryTokens: boundaryTokensBetween(tokens, ranges[place - 1]?.end ?? 0, spanOf(selections).start),
      price: {
        term,
        basis: order.basis,
        amount: order.amount,
        unit: order.unit,
        sourceRole: term ? 'canonical-pricing-marker' : 'contextual-terminal-amount',
      },
    }),
  )
  // 二连肖鼠牛 虎兔10元 gives two linked groups and so gets the grouping, while a single pair gets no
  // grouping key at all.
  const isLinked = capability.family === 'linked-zodiac' && groups.length > 1
  const model = siblingOrders('semantic-atomic-graph', orders, {
    laterStrength: 'medium',
    ...(isLinked && { grouping: 'multi-tier-linked-zodiac' }),
  })
  // A declared total such as 共10 does not stop the order; it comes back as an issue beside the
  // clauses.
  return { ...model, issues: ignoredTotals(tokenIndex(tokens).ofKind('合计')) }
}

/** The only play of a message with all selections and the only amount. */
interface AtomicOrder {
  readonly gameplay: SemanticEvidence
  readonly capability: GameplayCapability
  readonly selections: Tokens
  readonly amount: SemanticEvidence
  /**
   * Undefined when no unit or money word begins exactly where the amount ends.
   */
  readonly unit: SemanticEvidence | undefined
}

interface PricedOrder extends AtomicOrder {
  /**
   * The play's default, unless the message has a system term, which turns it into
   * system-combination.
   */
  readonly groupingKind: GroupingKind
  readonly basis: ScopePricingBasis
  /** The only price word, if there is one. */
  readonly term: CanonicalEvidenceTerm | undefined
}

/**
 * Gathers the parts and gives up on what belongs to another layout. It looks only at which tokens
 * there are and where they stand; price words and groups come later.
 */
function atomicOrder(message: ClauseMessage): AtomicOrder | undefined {
  const { tokens, terms } = message
  const gameplay = onlyGameplay(message)
  // A zero does not count, so 10元0元 keeps its 10, while 10元5元 has two positive amounts and leaves
  // no single one.
  const amount = sole(positiveAmounts(message))
  const capability = executableCapability(gameplay?.normalized)
  const selections = selectionTokens(message)
  const [first] = selections
  if (!gameplay || !amount || !capability || !first) return undefined

  const regions = tokenIndex(tokens).ofKind('彩种')
  // The leftmost of the three, since play, price and selections may come in different orders.
  const coreStart = Math.min(gameplay.start, amount.start, first.start)
  // A region has to end before the order begins: in 香港三中三01 02 03 10元 it ends at 2, where the play
  // starts. Without a region the test holds as well, because every is true for an empty list.
  const isLedByRegion = regions.length <= 1 && regions.every(({ end }) => end <= coreStart)
  const hasOtherOwner =
    termsOf(terms, 'grouping.banker-boundary', 'grouping.drag-boundary').length > 0 ||
    termsOf(terms, 'gameplay.special-zodiac').some(({ knowledgeIds }) =>
      knowledgeIds.includes('ontology.gameplay.postfix-zodiac-classifier'),
    )
  if (!isLedByRegion || hasOtherOwner || hasNegativeAmountPrefix(tokens, amount)) return undefined

  // 特码29.12各30 25: what stands behind the price is another order, or nobody knows what.
  if (standsAmong(amount, selections) || standsAmong(gameplay, selections)) return undefined
  // One selection that the play does not take refuses the whole message; it is not dropped from
  // the order.
  if (!selections.every((selection) => takesSelection(capability, selection))) return undefined

  // Only tokens that touch the amount can be its unit. A real unit token is preferred to noise
  // that is known as a money word.
  const behindAmount = tokenIndex(tokens).startingAt(amount.end)
  const unit =
    behindAmount.find(({ kind }) => kind === '单位') ??
    behindAmount.find((token) => token.kind === '噪声' && hasKnowledge(token, 'ontology.amount.money-unit'))
  return { gameplay, capability, selections, amount, unit }
}

/**
 * A tail attribute counts as a tail as soon as the play accepts tails; otherwise the general
 * classification decides. A selection without a kind is refused.
 */
function takesSelection(capability: GameplayCapability, selection: SemanticEvidence): boolean {
  const { acceptedKinds } = capability.selection
  const isTail = isTailAttribute(selection) && acceptedKinds.includes('tail')
  const kind: SelectionKind | undefined = isTail ? 'tail' : capabilitySelectionKind(selection, capability)
  return kind !== undefined && acceptedKinds.includes(kind)
}

/**
 * Adds the grouping kind and the price basis, each of which the play must allow. Two system terms,
 * or two price words that say different things, leave the reading open and give undefined.
 */
function pricedOrder(message: ClauseMessage): PricedOrder | undefined {
  const { sourceText, tokens, terms } = message
  const order = atomicOrder(message)
  if (!order || systemTerms(message).length > 1) return undefined

  const { gameplay, capability, selections } = order
  const { grouping } = capability
  const isSystem = systemTerms(message).length > 0
  const groupingKind = isSystem ? 'system-combination' : grouping.defaultKind
  if (!groupingKind || !grouping.allowedKinds.includes(groupingKind)) return undefined

  const prices = pricingTerms(terms, 0, sourceText.length)
  // Terms that mean the same here are merged first, so only a real second price statement is left
  // in otherTerms.
  const [term, ...otherTerms] = collapseLocallyEquivalentPricingTerms(prices, tokens, gameplay)
  if (otherTerms.length > 0) return undefined

  // Without a price word the play's usual basis applies: 三中三01 02 03 10元 is priced per source
  // group although nothing says so.
  const written = term ? canonicalScopePricingBasis(term.canonicalValue) : usualBasis(capability)
  const basis = resolveCapabilityPricingBasis(gameplay, selections, written, isSystem)
  if (!basis || !allowsBasis(capability, basis)) return undefined

  const priced: PricedOrder = { groupingKind, basis, term, ...order }
  // Asked last because it needs the price word. Such a union would otherwise be split into
  // selections that each carry the price, which is a different order.
  return isUnionOfNumbers(message, priced) ? undefined : priced
}

/** 特码01加鼠各10: together the selections stand for numbers, each of which has the price. */
function isUnionOfNumbers({ tokens, terms }: ClauseMessage, order: PricedOrder): boolean {
  const { gameplay, capability, selections, term } = order
  // 特码01+鼠各10 qualifies, having a number, a sign and a price word. 特码01鼠各10 does too, but has no
  // operator and is ruled out below.
  const mayBeUnion =
    capability.family === 'number-single' && selections.some(({ kind }) => kind !== '号码') && term !== undefined
  const operators = termsOf(terms, 'selection.parallel-operator')
  const joinsSelections = operators.every(({ sourceRange }) => standsAmong(sourceRange, selections))
  // The length is checked separately because joinsSelections is also true when there is no
  // operator.
  if (!mayBeUnion || operators.length === 0 || !joinsSelections) return false

  const { genericParallelResolution: union } = resolveSemanticSelectionRelationFacts(tokens, selections, terms, {
    explicitGameplay: gameplay.normalized,
    exactEachNumberPricing: true,
    parallelSelectionSyntax: false,
    explicitParallelSetUnionSyntax: true,
  })
  return union !== undefined && union.sources.length > 0
}

/** All selections as one group, or the groups that the message itself parts; none when the play cannot take them. */
function provedGroups(message: ClauseMessage, order: PricedOrder): readonly Tokens[] {
  // All or nothing: a repeated number, as in 01 02 02, or a wrong count in one group empties the
  // result, so no part of a message is ordered without the rest.
  const { capability, selections, groupingKind } = order
  // Only fixed groups are split. For other kinds, such as a system combination, the selections
  // stay together and their total is what the play must allow.
  const groups = groupingKind === 'fixed-groups' ? partedGroups(message, order) : [selections]
  const isPlayable = (group: Tokens): boolean =>
    areDistinct(group) && validateSemanticCapabilitySelectionCount(capability, group.length, groupingKind).ok
  return groups.every(isPlayable) ? groups : []
}

function partedGroups(
  { sourceText, tokens }: ClauseMessage,
  { capability, selections }: PricedOrder,
): readonly Tokens[] {
  const groupSize = capability.grouping.fixedGroupSize
  // A play without a group size has nothing to split by and ends up with no groups, as do six
  // numbers with the same space between them all.
  const topology = groupSize && resolveFixedGroupSeparatorTopology(sourceText, selections, groupSize, tokens)
  if (!topology) return []
  if (capability.family === 'linked-zodiac') {
    // A resolved shared parent takes precedence, as in 二连肖鼠牛，虎兔各10. Linked signs return here, so
    // the rule on blank separators below does not touch them.
    return detectSharedParentScope(sourceText, tokens)?.state === 'resolved' ? [] : topology.groups
  }
  // Between zodiacs or tails a mark may as well part the selections of one group.
  const isOpenAir = topology.outerSeparators.every(
    ({ raw, signature }) => raw.trim() === '' || signature === 'line-break',
  )
  // Numbers may be parted by whatever mark the topology found, other selections only by blanks or
  // line breaks. The kind is read from the first selection alone.
  return selections[0]?.kind === '号码' || isOpenAir ? topology.groups : []
}

/** Something that nobody could read stands before the order is complete. */
function hasDoubtfulCore({ tokens }: ClauseMessage, order: AtomicOrder): boolean {
  // Only the end of the range is used. The sort works on a copy, so the order's own list stays as
  // it is.
  const { end } = wholeOrder(
    order,
    order.selections.toSorted((a, b) => a.end - b.end),
  )
  // In 三中三01 02 03 10元甲乙 the order ends at 15, where 甲乙 starts, so it does no harm. In 三中三01 02
  // 03甲乙10元 it starts at 11, before the end at 16, and the message is refused.
  return semanticCoverageBlockingTokens(tokens).some(({ start }) => start < end)
}

/** The group alone, or the whole order where play and price belong to what was selected. */
function rangeOfGroup(order: PricedOrder, group: Tokens, isOnlyGroup: boolean): SourceRange {
  // The range decides which text a clause covers: 三中三01 02 03 10元 covers 01 02 03 only, whereas
  // 鼠特肖10元 is covered from 0 to 6.
  const { gameplay, capability, amount, term } = order
  const span = spanOf(group)
  const isPostfixPrice =
    capability.family === 'direct-zodiac' &&
    group.length === 1 &&
    gameplay.start >= span.end &&
    amount.start >= gameplay.end
  const isPricedList = capability.family === 'number-single' && term !== undefined
  // A play that takes package attributes covers the whole order for each group; the other cases
  // need a single group, since several whole ranges would overlap.
  const isWhole =
    capability.selection.acceptedKinds.includes('package-attribute') ||
    (isOnlyGroup && (isPostfixPrice || isPricedList || ANY_LINE_BREAK.test(gameplay.raw)))
  return isWhole ? wholeOrder(order, group) : span
}

function wholeOrder({ gameplay, amount, unit }: AtomicOrder, selections: Tokens): SourceRange {
  // Play and amount may stand on either side of the selections, hence the minimum and maximum.
  // Where there is a unit it lies behind the amount and sets the end.
  const { start, end } = spanOf(selections)
  return {
    start: Math.min(gameplay.start, amount.start, start),
    end: Math.max(gameplay.end, (unit ?? amount).end, end),
  }
}

/** All that ties the selections to their play and price. */
function relationIds(message: ClauseMessage, { gameplay, amount, unit, term }: PricedOrder): readonly string[] {
  // The result is evidence only: it names the tokens that explain the order, including regions and
  // operators, and takes no part in deciding whether there is one.
  const { tokens, terms } = message
  const quantities = tokenIndex(tokens)
    .ofKind('介词')
    .filter(
      (token) =>
        hasKnowledge(token, 'ontology.pricing.distributive-quantity') ||
        isSemanticExplicitZodiacPerNumberPricingSurface(semanticPricingTokenIdentity(token)),
    )
  return [
    ...idsOf([gameplay, amount, unit]),
    ...(term?.sourceTokenIds ?? []),
    ...idsOf(quantities),
    ...sourcesOf(systemTerms(message)),
    ...sourcesOf(termsOf(terms, 'selection.range-operator', 'selection.attribute-operator')),
    ...idsOf(tokenIndex(tokens).ofKind('彩种')),
  ]
}
