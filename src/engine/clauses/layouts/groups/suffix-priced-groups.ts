/*
 * Reads a list of selections under one play and one price as groups of the play's fixed size.
 * pricedRun collects and checks the facts, isWrittenInGroups asks whether the text really shows
 * groups, and areSeparateOrders then decides between an order for each group and one order for
 * all. The steps must run in this sequence, because the later ones rely on a list that is not
 * empty and divides into whole groups. The PricedRun carries the facts between them, and a failure
 * in the first two steps gives undefined.
 */
import { hasKnowledge, idsOf, type SemanticEvidence, type Tokens } from '../../../evidence/evidence-token'
import { isSemanticExplicitPerNumberPricingSurface } from '../../../evidence/roles/per-number-pricing'
import { tokenIndex } from '../../../evidence/token-index'
import { areDistinct, isDrawNumber, isPositiveAmount } from '../../../evidence/token-questions'
import { spanOf } from '../../../evidence/token-ranges'
import type { GameplayCapability } from '../../../gameplay/capability-rules'
import { executableCapability } from '../../../gameplay/gameplay-capabilities'
import { inStretches, sole } from '../../../language/lists'
import { sourcesOf, termsOf } from '../../../terms/canonical-term'
import { detectSharedParentScope } from '../../../terms/shared-parent'
import type { ClauseMessage, ClauseRecogniser } from '../../clause-message'
import type { SemanticClauseScope } from '../../clause-scope'
import { boundaryTokensBetween, holdsKnowledge, soleSelectionKind } from '../../facts/clause-tokens'
import { type FixedGroupSeparatorTopology, resolveFixedGroupSeparatorTopology } from '../../facts/fixed-group-runs'
import { amountTokens, onlyGameplay, selectionTokens, systemTerms } from '../../facts/message-facts'
import { type SiblingOrder, sharedPrice, siblingOrders } from '../sibling-orders'

/** 三中三 01.02.03/04.05.06每组10: groups of the size that the play asks for, and one price. */
export const confirmedFixedGroupsWithSharedSuffixScope: ClauseRecogniser = (message) => {
  const run = pricedRun(message)
  if (!run || !isWrittenInGroups(message, run)) return undefined
  return areSeparateOrders(message, run) ? orderForEachGroup(message, run) : orderForAllGroups(message, run)
}

/** Selections that make whole groups under the only play and the only price. */
interface PricedRun {
  readonly gameplay: SemanticEvidence
  readonly family: GameplayCapability['family']
  /**
   * Never zero, so dividing the list by it is sound.
   */
  readonly groupSize: number
  readonly selections: Tokens
  /** From the first selection to the last. */
  readonly text: string
  /**
   * Undefined for number attributes, and where the separators do not resolve to groups. Later
   * steps must then find other proof of groups or cut by count.
   */
  readonly topology: FixedGroupSeparatorTopology | undefined
  readonly amount: SemanticEvidence
}

function pricedRun(message: ClauseMessage): PricedRun | undefined {
  const { sourceText, tokens, terms } = message
  const gameplay = onlyGameplay(message)
  const amount = sole(amountTokens(message))
  const hasBankers =
    termsOf(terms, 'grouping.banker-boundary', 'grouping.drag-boundary').length > 0 ||
    holdsKnowledge(tokens, 'ontology.gameplay.group-banker-drag')
  // A banker or drag mark is looked for both among the terms and in the knowledge of the tokens.
  // Either one refuses the message, as does a 复 mark.
  if (hasBankers || !gameplay || !amount || systemTerms(message).length > 0) return undefined

  // The empty object stands in for a play without an executable capability, so that both fields
  // are undefined and the next check refuses it.
  const { family, grouping } = executableCapability(gameplay.normalized) ?? {}
  const groupSize = grouping?.fixedGroupSize
  if (!family || !groupSize) return undefined

  const selections = selectionTokens(message)
  const kind = soleSelectionKind(selections)
  const valueCount = new Set(selections.map(({ normalized }) => normalized)).size
  // An empty list has remainder 0 and would pass the division, but its 0 distinct values are fewer
  // than the group size. This keeps empty lists away from spanOf below.
  if (!kind || selections.length % groupSize > 0 || valueCount < groupSize || !isPositiveAmount(amount)) {
    return undefined
  }
  // Signs that resolve to a shared parent are left alone here: 二连肖鼠牛，虎兔各10 gives undefined, while
  // the same signs parted by spaces go on.
  if (kind === 'zodiac' && detectSharedParentScope(sourceText, tokens)?.state === 'resolved') return undefined

  const { start, end } = spanOf(selections)
  const topology =
    kind === 'number-attribute'
      ? undefined
      : resolveFixedGroupSeparatorTopology(sourceText, selections, groupSize, tokens, false)
  return { gameplay, family, groupSize, selections, text: sourceText.slice(start, end), topology, amount }
}

/** Whether the message shows that it means groups and no pool. */
function isWrittenInGroups({ tokens, terms }: ClauseMessage, run: PricedRun): boolean {
  const { groupSize, selections, text, topology, amount } = run
  // A single group counts only if the price comes first: 每组10三中三01.02.03 passes, and
  // 三中三01.02.03每组10 does not.
  const isPricedGroup = selections.length === groupSize && amount.end <= (selections[0]?.start ?? 0)
  if (topology && (isPricedGroup || topology.groups.length > 1)) return true

  // Only the wording 一组 is proof by itself. 每组10 behind one evenly dotted list is still refused.
  const isPricedByGroup = sourcesOf(termsOf(terms, 'pricing.per-source-group')).some(
    (id) => tokenIndex(tokens).withId(id)?.normalized === '一组',
  )
  // The text runs from the first selection to the last, so brackets around the whole list are not
  // seen, but those between two groups are, as in 01.02.03][04.05.06.
  return /[【】[\]]/.test(text) || /\d\s*[-–—]\s*\d/.test(text) || isPricedByGroup
}

/** Whether each group becomes an order of its own. */
function areSeparateOrders({ sourceText, tokens }: ClauseMessage, run: PricedRun): boolean {
  const { groupSize, selections } = run
  // A single group has nothing to be parted from and goes through orderForAllGroups, without a
  // grouping mark.
  if (selections.length === groupSize) return false
  switch (soleSelectionKind(selections)) {
    case 'zodiac':
      return true
    case 'number':
    case 'tail':
      // 一组 anywhere in the message overrules what the separators say, also when there is no
      // topology.
      return areIndependentGroups(tokens, run) || sourceText.includes('一组')
    default:
      return false
  }
}

function areIndependentGroups(tokens: Tokens, { topology, family, text }: PricedRun): boolean {
  if (!topology) return false
  // A closing delimiter with this knowledge settles the matter before brackets and repeated
  // numbers are looked at.
  if (tokens.some((token) => hasKnowledge(token, 'ontology.boundary.capability-closing-delimiter'))) return true

  const { groups, innerSignatures, outerSeparators } = topology
  const isOnLines = outerSeparators.every(({ signature }) => signature === 'line-break')
  const isAggregate =
    innerSignatures.every((signature) => signature === 'paired-container') || /[【】（）()[\]]/.test(text)
  // Brackets side by side hold the groups of one order: 三中三(01.02.03)(04.05.06) stays one list of
  // six. The exceptions are the not-in family, as in 五不中, and groups that are all parted by line
  // breaks.
  if (family !== 'not-in' && isAggregate && !isOnLines) return false

  // A number that stands twice may mean that the groups are cut at the wrong place.
  const isValid = groups.every(
    (group) => areDistinct(group) && group.every((token) => token.kind !== '号码' || isDrawNumber(token)),
  )
  // 01.02.02/04.05.06 repeats 02 in its first group, and the slash is too weak to prove the cut,
  // so it becomes one order. With ， in its place the groups stay separate despite the repeat.
  return isValid || outerSeparators.every(({ outerStrength, raw }) => outerStrength === 'strong' || /[,，、]/.test(raw))
}

/**
 * A per-group pricing term makes the source role a canonical marker. Without one, as in 各10, the
 * caller's role is used, which differs between separate orders and one joint order. The basis is
 * per-source-group in both cases.
 */
function priceOf(
  message: ClauseMessage,
  { amount }: PricedRun,
  unmarkedRole: 'shared-parent-suffix' | 'contextual-terminal-amount',
) {
  const groupPrices = termsOf(message.terms, 'pricing.per-source-group')
  const perNumber = tokenIndex(message.tokens)
    .ofKind('介词')
    .filter(({ raw }) => isSemanticExplicitPerNumberPricingSurface(raw))
  const [term] = groupPrices
  const sourceRole = term ? 'canonical-pricing-marker' : unmarkedRole
  return sharedPrice(message, { term, basis: 'per-source-group', amount, sourceRole }, groupPrices, perNumber)
}

function orderForEachGroup(message: ClauseMessage, run: PricedRun): SemanticClauseScope {
  const { tokens } = message
  const { gameplay, groupSize, selections, topology } = run
  const { price, priceIds } = priceOf(message, run, 'shared-parent-suffix')
  // Without a topology the list is cut by count: six numbers with a group size of three make two
  // groups in the order of the text.
  const groups = topology?.groups ?? inStretches(selections, groupSize)
  // There may be hundreds of groups, so each names only the noise around them all and that before and in it.
  const selected = spanOf(selections)
  // Noise between the first and last selection is left out here, because each group adds its own
  // share of it below.
  const around = structuralNoise(message, run).filter(({ start, end }) => start < selected.start || end > selected.end)
  const orders = groups.map((group, place): SiblingOrder => {
    const range = spanOf(group)
    // The first group has no predecessor, so its search starts at offset 0 and finds what stands
    // before it in the message, such as the colon in 三中三:01.02.03.
    const boundaryTokens = boundaryTokensBetween(tokens, groups[place - 1]?.at(-1)?.end ?? 0, range.start)
    const separators = boundaryTokensBetween(tokens, range.start, range.end)
    // What leads up to the first group is evidence but not added to its residual candidates,
    // unless it is already among the noise around the groups. For later groups it is in both
    // lists.
    return {
      gameplay,
      selections: group,
      sourceRange: range,
      evidenceTokenIds: [...idsOf([gameplay, ...group, ...separators, ...boundaryTokens]), ...priceIds],
      residualRelationCandidateTokenIds: idsOf([...around, ...(place > 0 ? boundaryTokens : []), ...separators]),
      boundaryTokens,
      price,
    }
  })
  return siblingOrders('semantic-confirmed-fixed-zodiac', orders, {
    laterStrength: 'strong',
    grouping: 'multi-tier-linked-zodiac',
  })
}

function orderForAllGroups(message: ClauseMessage, run: PricedRun): SemanticClauseScope {
  const { gameplay, selections } = run
  const { price, priceIds } = priceOf(message, run, 'contextual-terminal-amount')
  // With a single order there is no repetition to avoid, so it cites all the structural noise at
  // once.
  const order: SiblingOrder = {
    gameplay,
    selections,
    sourceRange: spanOf(selections),
    evidenceTokenIds: [...idsOf([gameplay, ...selections, ...structuralNoise(message, run)]), ...priceIds],
    price,
  }
  return siblingOrders('semantic-confirmed-fixed-groups', [order], { laterStrength: 'weak' })
}

/** Noise that shows the groups: between the selections, and brackets around them. */
function structuralNoise({ tokens }: ClauseMessage, { selections, topology }: PricedRun): Tokens {
  const { start, end } = spanOf(selections)
  const isAngled = topology?.outerSeparators.some(({ signature }) => signature === 'repeated-angle-wrapper')
  const isContained = topology?.innerSignatures.every((signature) => signature === 'paired-container')
  // Brackets count wherever they stand in the message. Angle signs, slashes and spaces outside the
  // selections count only if the topology found wrappers of that sort, and only if the token holds
  // nothing else.
  return tokenIndex(tokens)
    .ofKind('噪声')
    .filter(
      (token) =>
        (token.start >= start && token.end <= end) ||
        /[【】（）()[\]]/.test(token.raw) ||
        (isAngled && /^[\s>＞/／]+$/.test(token.raw)) ||
        (isContained && /^[\s<>＜＞《》]+$/.test(token.raw)),
    )
}
