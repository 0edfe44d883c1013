/*
 * Reads a message as blocks of lines, builds each block as a small message of its own and joins
 * the results under one parent scope. Line blocks come first and must be closed, or the whole
 * message is declined; residual blocks, which stand under a heading that cannot govern them,
 * follow and may keep open questions. The scope found so far is handed to each step, because new
 * ids count on from the lengths of its lists. Clauses are sorted by their place in the text only
 * at the end, so an id tells nothing about position.
 */
import type { SemanticEvidence } from '../../../evidence/evidence-token'
import { areDistinct } from '../../../evidence/token-questions'
import type { GameplayCapability } from '../../../gameplay/capability-rules'
import { resolveSemanticGameplayCapability } from '../../../gameplay/gameplay-capabilities'
import { oncePer } from '../../../language/once-per'
import { LINE_END_BUT_CR, type SourceRange } from '../../../language/source-text'
import { isPricingTerm } from '../../../terms/canonical-term'
import { type ClauseBuilders, type ClauseMessage, type ClauseRecogniser, cut, lyingWithin } from '../../clause-message'
import {
  createClause,
  createClauseScope,
  isPriceOf,
  namedTokens,
  type ScopePricingBinding,
  type SemanticClause,
  type SemanticClauseScope,
} from '../../clause-scope'
import { sole } from '../../facts/clause-primitives'
import { boundaryFromTokens, boundaryTokensBetween } from '../../facts/clause-tokens'
import { selectionTokens } from '../../facts/message-facts'
import { adoptNestedModel, isClosedModel } from '../../nested-models'
import { soleSelectionKind } from '../pools/shared-system-pool'
import { blockPartition, type LineBlock, type ResidualBlock } from './block-partition'

/** 特码01各10, then 三中三 with its groups on the lines below: a play on each block of lines, built on its own. */
export const explicitGameplayPhysicalBlocksScope: ClauseRecogniser = oncePer((message, build) => {
  const partition = blockPartition(message)
  if (!partition) return undefined

  const { blocks, residuals } = partition
  // The empty scope makes the first clause and the first price number 1.
  let found = createClauseScope({ parentScopeId: PARENT_ID, clauses: [], pricingBindings: [], issues: [] })
  for (const [place, block] of blocks.entries()) {
    const orders = ordersOfBlock({ message, build, found }, block, blocks[place - 1])
    // One block that is refused declines the whole message, so orders found before it are dropped
    // and no half-read result gets out.
    if (!orders) return undefined
    found = withOrders(found, orders)
  }
  for (const block of residuals) {
    const orders = ordersOfResidual({ message, build, found }, block)
    // Residual lines that yield no clause would vanish from the result without a trace, so the
    // layout declines instead.
    if (orders.clauses.length === 0) return undefined
    found = withOrders(found, orders)
  }
  // Only the clauses are sorted. Prices stay in the order of building, which does no harm because
  // they are matched to clauses by id.
  return createClauseScope({ ...found, clauses: found.clauses.toSorted(byPlace) })
})

const PARENT_ID = 'semantic-explicit-physical-block-parent-1'

/**
 * Start decides, then end. The id only settles equal ranges, and it is compared as text.
 */
const byPlace = (a: SemanticClause, b: SemanticClause): number =>
  a.sourceRange.start - b.sourceRange.start ||
  a.sourceRange.end - b.sourceRange.end ||
  (a.clauseId < b.clauseId ? -1 : 1)

/** The orders of a block, when they are all closed. Its notes stay behind. */
function ordersOfBlock(
  { message, build, found }: BlockScene,
  block: LineBlock,
  previous: LineBlock | undefined,
): SemanticClauseScope | undefined {
  // The block is built apart from the rest, so its model must be adopted with block.start as
  // offset before its ranges can be compared with tokens of the whole message.
  const local = cut(message, block)
  const model = build.base(local)
  if (!isClosedModel(local, model)) return undefined

  // Residual lines between two blocks are searched too, so their line ends become part of the
  // evidence. For the first block the search starts at 0, but its result is not used.
  const lineEnds = boundaryTokensBetween(message.tokens, previous?.end ?? 0, block.start).filter(({ raw }) =>
    LINE_END_BUT_CR.test(raw),
  )
  // The play is put on the clauses before adoption, because the shared parent lists its children
  // by the ids of the nested model, and those are replaced here.
  const orders = adoptNestedModel(underPlayOf(block, message, model), {
    offset: block.start,
    parentScopeId: PARENT_ID,
    // With two clauses found before, the first one of this block gets number 3.
    clauseId: (_, place) => `semantic-explicit-physical-block-clause-${found.clauses.length + place + 1}`,
    bindingId: (_, place) => `semantic-explicit-physical-block-pricing-${found.pricingBindings.length + place + 1}`,
    strongBoundary: previous && boundaryFromTokens('independent-strong-boundary', lineEnds),
  })
  // A clause without a price, or with selections that the play does not take, is left out here.
  // The comparison of lengths below then refuses the block.
  const clauses = orders.clauses.flatMap((clause) => {
    const price = orders.pricingBindings.find((binding) => isPriceOf(binding, clause.clauseId))
    const isTaken = isTakenBy(block.gameplay, message, clause)
    return price && isTaken ? [closedOrder(block.gameplay, message, clause, price)] : []
  })
  return clauses.length === orders.clauses.length ? { ...orders, clauses, issues: [] } : undefined
}

/** The model with the play of the block on all orders behind its heading, and on the groups that share it. */
function underPlayOf(
  { start, end, gameplay }: LineBlock,
  message: ClauseMessage,
  model: SemanticClauseScope,
): SemanticClauseScope {
  if (!gameplay) return model

  const [firstSelection] = lyingWithin(selectionTokens(message), start, end)
  // A play counts as heading only when it ends before the first selection of the block. Standing
  // further back, it reaches just the clauses that name it or share it.
  const isHeading = firstSelection !== undefined && gameplay.end <= firstSelection.start
  const { sharedParent } = model
  // A shared parent may hold the play itself while its groups name none. Those groups are found
  // through the list of children.
  const children = sharedParent?.gameplayTokenId === gameplay.id ? sharedParent.childClauseIds : []
  const clauses = model.clauses.map((clause) => {
    const { clauseId, evidenceTokenIds, gameplayTokenIds } = clause
    const isGoverned = isHeading || children.includes(clauseId) || gameplayTokenIds.includes(gameplay.id)
    if (!isGoverned) return clause
    // The list of plays is replaced, not extended, so a governed clause ends up with exactly this
    // one play.
    return createClause({
      ...clause,
      evidenceTokenIds: [...evidenceTokenIds, gameplay.id],
      gameplayTokenIds: [gameplay.id],
    })
  })
  return createClauseScope({ ...model, clauses })
}

/** Whether the play of the block takes what the clause selects. A clause with a play of its own is not asked. */
function isTakenBy(
  gameplay: SemanticEvidence | undefined,
  { tokens }: ClauseMessage,
  { gameplayTokenIds, selectionTokenIds }: SemanticClause,
): boolean {
  if (!gameplay || !gameplayTokenIds.includes(gameplay.id)) return true

  const selections = namedTokens(tokens, selectionTokenIds)
  const kind = soleSelectionKind(selections)
  // A play without a known capability gets an empty list and so takes nothing. Selections without
  // one common kind are refused as well.
  const { acceptedKinds = [] } = resolveSemanticGameplayCapability(gameplay.normalized)?.selection ?? {}
  return kind !== undefined && acceptedKinds.includes(kind)
}

/**
 * Works on adopted clauses only, since rangeOfOrder compares the range of the clause with token
 * places in the whole message.
 */
const closedOrder = (
  heading: SemanticEvidence | undefined,
  message: ClauseMessage,
  clause: SemanticClause,
  price: ScopePricingBinding,
): SemanticClause =>
  createClause({
    ...clause,
    sourceRange: rangeOfOrder(heading, message, clause, price),
    evidenceTokenIds: [...clause.evidenceTokenIds, ...idsOfPrice(price)],
    contextBindingSource: 'explicit-local',
  })

/** From the first selection, where the clause began with the heading, to the end of a price that is its own. */
function rangeOfOrder(
  heading: SemanticEvidence | undefined,
  message: ClauseMessage,
  { sourceRange, selectionTokenIds }: SemanticClause,
  price: ScopePricingBinding,
): SourceRange {
  const selections = namedTokens(message.tokens, selectionTokenIds)
  // A price without a unit ends at its amount: 10元 ends behind 元, a bare 10 behind its digits.
  const [amount, unit = amount] = namedTokens(message.tokens, idsOfPrice(price))
  // Without this exit, an empty list of selections would make Math.min return Infinity as the
  // start.
  if (selections.length === 0 || !amount || !unit) return sourceRange

  const { start, end } = sourceRange
  const firstStart = Math.min(...selections.map((selection) => selection.start))
  const lastEnd = Math.max(...selections.map((selection) => selection.end))
  // For 特码03各5 at place 23, the heading covers 23 to 25 and 03 starts at 25. A clause that began
  // at 23 moves to 25 and reads 03各5.
  const isBehindHeading = start === heading?.start && heading.end <= firstStart
  const isOwnPrice = isToldForClause(price, message, heading, { start: lastEnd, end: amount.start })
  // Math.max keeps a clause that already reaches beyond its price from being cut short.
  return { start: isBehindHeading ? firstStart : start, end: isOwnPrice ? Math.max(end, unit.end) : end }
}

/** Whether nothing but its marker stands between the last selection and the amount. */
function isToldForClause(
  { sourceRole, canonicalTermId }: ScopePricingBinding,
  message: ClauseMessage,
  heading: SemanticEvidence | undefined,
  { start, end }: SourceRange,
): boolean {
  // In 鼠牛，虎兔每组10 the second group stands between 鼠牛 and the amount, so 鼠牛 does not stretch to the
  // price.
  if (lyingWithin(selectionTokens(message), start, end).length > 0) return false

  const { family } = resolveSemanticGameplayCapability(heading?.normalized) ?? {}
  // The marker must be the very term that the price was read from; another pricing term in the gap
  // proves nothing.
  const isMarked =
    sourceRole === 'canonical-pricing-marker' &&
    lyingWithin(message.terms, start, end).some((term) => term.termId === canonicalTermId && isPricingTerm(term))
  // Without a marker, a bare amount is accepted only under these two families, and not when the
  // price is a suffix of a shared parent.
  return (
    isMarked || (sourceRole !== 'shared-parent-suffix' && (family === 'direct-zodiac' || family === 'number-single'))
  )
}

/** The orders of the lines that a heading cannot govern, open questions included. */
function ordersOfResidual({ message, build, found }: BlockScene, block: ResidualBlock): SemanticClauseScope {
  const local = cut(message, block)
  const model = build.base({ ...local, allowCapabilityAtomicGraph: false })
  const orders = adoptNestedModel(model, {
    offset: block.start,
    parentScopeId: PARENT_ID,
    // Residual ids have a name of their own but share the count with the line blocks.
    clauseId: (_, place) => `semantic-explicit-physical-residual-clause-${found.clauses.length + place + 1}`,
    bindingId: (_, place) => `semantic-explicit-physical-residual-pricing-${found.pricingBindings.length + place + 1}`,
  })
  const { gameplay } = block
  const capability = resolveSemanticGameplayCapability(gameplay.normalized)
  // All or nothing: one order that is not foreign keeps the heading on every clause of the
  // residual. 01.02各20 below 二连肖 gets free of it, while 01.02各20各30 is left in question and stays
  // under 二连肖.
  const endsHeading =
    capability !== undefined &&
    isClosedModel(local, model) &&
    orders.clauses.every((clause) => isForeignOrder(clause, pricesFor(clause, orders), message, capability))

  const clauses = orders.clauses.map((clause) => {
    const { evidenceTokenIds, sourceRange } = clause
    const priceTokens = namedTokens(message.tokens, pricesFor(clause, orders).flatMap(idsOfPrice))
    // The range is stretched to the end of the furthest price token. A clause without a price
    // keeps its end, since the spread then adds nothing.
    return createClause({
      ...clause,
      sourceRange: { ...sourceRange, end: Math.max(sourceRange.end, ...priceTokens.map(({ end }) => end)) },
      boundaryStrength: 'strong',
      ...(!endsHeading && {
        evidenceTokenIds: [...evidenceTokenIds, gameplay.id],
        gameplayTokenIds: [gameplay.id],
        contextBindingSource: 'inherited-parent',
      }),
    })
  })
  // The issues stay in, unlike those of a line block, so an open question reaches the caller.
  return { ...orders, clauses }
}

const pricesFor = (
  { clauseId }: SemanticClause,
  { pricingBindings }: SemanticClauseScope,
): readonly ScopePricingBinding[] => pricingBindings.filter((binding) => isPriceOf(binding, clauseId))

/** 鼠牛各10 below 三中三: closed in itself, and of a kind that the heading does not take. */
function isForeignOrder(
  { gameplayTokenIds, selectionTokenIds }: SemanticClause,
  prices: readonly ScopePricingBinding[],
  { tokens }: ClauseMessage,
  { selection }: GameplayCapability,
): boolean {
  const selections = namedTokens(tokens, selectionTokenIds)
  const kind = soleSelectionKind(selections)
  const price = sole(prices)
  // Every condition must hold before the heading is dropped. If there is no sole price, the chain
  // ends in false at price?.kind and the heading stays.
  return (
    gameplayTokenIds.length === 0 &&
    kind !== undefined &&
    !selection.acceptedKinds.includes(kind) &&
    areDistinct(selections) &&
    price?.kind === 'local-clause' &&
    price.basis === 'per-selection' &&
    price.sourceRole === 'canonical-pricing-marker' &&
    price.canonicalTermId !== undefined &&
    price.amount > 0
  )
}

// What the layouts of blocks share.

/** A message whose blocks are built one after the other. */
export interface BlockScene {
  /**
   * The whole message, not the cut block: adopted ranges and token ids are looked up in it.
   */
  readonly message: ClauseMessage
  readonly build: ClauseBuilders
  /** The orders of the blocks that were built before. Ids count on from there. */
  readonly found: SemanticClauseScope
}

/**
 * Returns a new scope and leaves both arguments as they were. The parent id comes from found, and
 * the new orders go to the end, which keeps the counting of ids right.
 */
export const withOrders = (found: SemanticClauseScope, orders: SemanticClauseScope): SemanticClauseScope =>
  createClauseScope({
    ...found,
    clauses: [...found.clauses, ...orders.clauses],
    pricingBindings: [...found.pricingBindings, ...orders.pricingBindings],
    issues: [...found.issues, ...orders.issues],
  })

/** The amount and its unit. */
export const idsOfPrice = ({ amountSourceTokenId, unitSourceTokenId }: ScopePricingBinding): readonly string[] =>
  unitSourceTokenId === undefined ? [amountSourceTokenId] : [amountSourceTokenId, unitSourceTokenId]
