/*
 * Splits a message into one order per price and joins the results under a single parent. The text
 * is first cut behind each price, tails may borrow an earlier play, and the list is checked for
 * orders whose play is in doubt. Then each stretch is built alone and must be closed, own all its
 * plays and suit the play's selection rules. It is all or nothing: if one check fails, the model
 * passed in is returned unchanged.
 */
import { idsOf, type SemanticEvidence } from '../../../evidence/evidence-token'
import { projectSemanticCapabilityTailSelections } from '../../../evidence/roles/selection-checks'
import { tokenIndex } from '../../../evidence/token-index'
import { validateSemanticCapabilitySelectionCount } from '../../../gameplay/gameplay-capabilities'
import type { SourceRange } from '../../../language/source-text'
import { executableCapability } from '../../../terms/pricing-aliases'
import { type ClauseBuilders, type ClauseMessage, cut } from '../../clause-message'
import { createClauseScope, namedTokens, type SemanticClause, type SemanticClauseScope } from '../../clause-scope'
import { amountRelationEnd, sole } from '../../facts/clause-primitives'
import { boundaryFromTokens, boundaryTokensBetween, followingUnit } from '../../facts/clause-tokens'
import { controlTokens, gameplayTokens, positiveAmounts, selectionTokens } from '../../facts/message-facts'
import { adoptNestedModel, isClosedModel } from '../../nested-models'
import { acceptsSelection } from '../line-local/business-lines'
import { termsOf } from '../pools/shared-system-pool'
import { isGroupingTerm } from './segment-handoffs'

/**
 * 特码05 100, 鼠100平, 包红波50: where no layout closes a message of several plays, but each price closes an order that
 * names its own, the orders stand beside one another.
 */
export function titledOrders(
  message: ClauseMessage,
  build: ClauseBuilders,
  model: SemanticClauseScope,
): SemanticClauseScope {
  // Unknown words have to be refused here, because the cutting looks only at what follows a price.
  // In 鼠100平 谢谢老板 牛50平 the space would pass as the gap, and the words would slip into the second
  // order.
  if (isWhole(message, model) || controlTokens(message).length > 0 || message.tokens.some(isUnknown)) return model

  const orders = pricedStretches(message)?.map((range) => ({ range, local: orderAt(message, range) }))
  if (!orders || !areTitled(orders.map(({ local }) => local))) return model

  const parentScopeId = 'semantic-titled-orders-parent-1'
  const parts: SemanticClauseScope[] = []
  for (const [place, { range, local }] of orders.entries()) {
    const nested = build.internal({ ...local, allowClosedPrefixSplit: false })
    const isOrder = isWhole(local, nested) && nested.clauses.every((clause) => takesSelections(local, clause))
    if (!isOrder || nested.sharedParent) return model

    const before = orders[place - 1]?.range
    // The first order has none before it and so no boundary. For later ones this is the gap that
    // was skipped, which holds no tokens where the next 包 alone parts them.
    const boundary = before && boundaryTokensBetween(message.tokens, before.end, range.start)
    parts.push(
      adoptNestedModel(nested, {
        offset: range.start,
        parentScopeId,
        // Each order is numbered by itself when it is built, so the place goes into the new ids to
        // keep them distinct under the common parent: the first clause of the second order becomes
        // semantic-titled-order-2-clause-1.
        clauseId: (_, index) => `semantic-titled-order-${place + 1}-clause-${index + 1}`,
        bindingId: (_, index) => `semantic-titled-order-${place + 1}-pricing-${index + 1}`,
        groupingId: (id) => `semantic-titled-order-${place + 1}-${id}`,
        strongBoundary: boundary && boundaryFromTokens('independent-strong-boundary', boundary),
        takesParentPrices: true,
      }),
    )
  }
  // The joined scope has room for one parent grouping, so two of them cannot be merged without
  // losing one.
  const groupings = parts.flatMap(({ parentGrouping }) => parentGrouping ?? [])
  if (groupings.length > 1) return model
  return createClauseScope({
    parentScopeId,
    clauses: parts.flatMap(({ clauses }) => clauses),
    pricingBindings: parts.flatMap(({ pricingBindings }) => pricingBindings),
    parentGrouping: groupings[0],
    issues: parts.flatMap(({ issues }) => issues),
  })
}

/** 平尾3尾100，5尾200: tails without a play go on with the one before them. */
function orderAt(message: ClauseMessage, range: SourceRange): ClauseMessage {
  const order = cut(message, range)
  // In 平尾3尾100，5尾200 the second stretch has only a tail, so the nearest play before it, 平尾, is
  // lent. The lent play then counts as the order's own when the titles are checked. If the nearest
  // play is of another family, nothing is lent.
  const goesOn = gameplayTokens(order).length === 0 && selectionTokens(order).every(({ kind }) => kind === '尾数')
  const gameplay = goesOn ? tokenIndex(message.tokens).before(range.start, '玩法') : undefined
  return gameplay && executableCapability(gameplay.normalized)?.family === 'ping-tail'
    ? cut(message, range, { lent: [gameplay] })
    : order
}

/** Every selection, price and play has its clause. */
function isWhole(message: ClauseMessage, model: SemanticClauseScope): boolean {
  if (!isClosedModel(message, model)) return false
  const owned = new Set(
    model.clauses.flatMap(({ evidenceTokenIds, gameplayTokenIds }) => [...evidenceTokenIds, ...gameplayTokenIds]),
  )
  // A play counts as owned whether a clause lists it as its gameplay or merely as evidence.
  return idsOf(gameplayTokens(message)).every((id) => owned.has(id))
}

const isUnknown = ({ kind, coverage }: SemanticEvidence): boolean =>
  kind === '噪声' && coverage?.classification === 'diagnostic-pending'

/** 三中三 wants three numbers, or more of them where it combines them. */
function takesSelections({ tokens, terms }: ClauseMessage, clause: SemanticClause): boolean {
  const [gameplay, ...others] = namedTokens(tokens, clause.gameplayTokenIds)
  // A clause without a play has no rule to break and passes; one with several plays is refused, as
  // there is no single rule to count by.
  if (!gameplay || others.length > 0) return !gameplay

  const capability = executableCapability(gameplay.normalized)
  // A grouping word anywhere in the order overrides the play's default, and with it the count that
  // is allowed.
  const grouping = terms.some(isGroupingTerm) ? 'system-combination' : capability?.grouping.defaultKind
  const selections = projectSemanticCapabilityTailSelections(namedTokens(tokens, clause.selectionTokenIds), capability)
  return (
    capability !== undefined &&
    selections.every((selection) => acceptsSelection(capability, selection)) &&
    validateSemanticCapabilitySelectionCount(capability, selections.length, grouping).ok
  )
}

/** The text up to the end of each price; nothing where they are not clearly parted. */
function pricedStretches(message: ClauseMessage): readonly SourceRange[] | undefined {
  const { sourceText, tokens } = message
  const ranges: SourceRange[] = []
  let start = 0
  // In 05各10，包红波50，鼠20 the prices end at 5, 11 and 15, and each comma is skipped, which gives 0 to
  // 5, 6 to 11 and 12 to 15.
  for (const amount of positiveAmounts(message)) {
    const unit = followingUnit(tokens, amount, sourceText.length)
    const end = amountRelationEnd(sourceText, tokens, amount, unit?.end)
    const gap = ORDER_BOUNDARY.exec(sourceText.slice(end))?.[0]
    // An empty gap is valid, before 包 or at the end of the text, so only undefined means that
    // something else follows the price. A price that starts before the current stretch was already
    // taken in by the one before it.
    if (gap === undefined || amount.start < start) return undefined
    ranges.push({ start, end })
    start = end + gap.length
  }
  // One stretch is no split, and text left behind the last price would belong to no order.
  return ranges.length > 1 && start === sourceText.length ? ranges : undefined
}

/** In 包单100包大100 the next 包 is enough. */
const ORDER_BOUNDARY = /^(?:[\s,，、。.;；!！]+|(?=包)|$)/u

/** No order without a play could belong to that of another: to one above it, or to one that closes the next. */
function areTitled(orders: readonly ClauseMessage[]): boolean {
  // In 鼠100平，牛50 the first order has a play that may reach on, so 牛50 below it is in doubt and the
  // list is refused. In 05各10，包红波50 nothing reaches on and the next order opens with its play, so
  // 05 may stand without one.
  const reaching = orders.findIndex((order) => gameplayTokens(order).some(mayReachOn))
  return (
    orders.some(namesPlay) &&
    orders.every((order, place) => {
      const next = orders[place + 1]
      const isBelowPlay = reaching >= 0 && reaching < place
      return namesPlay(order) || !(isBelowPlay || (next && !opensWithPlay(next)))
    })
  )
}

/** 大数100 needs no word for its play. */
const namesPlay = (order: ClauseMessage): boolean =>
  gameplayTokens(order).length > 0 ||
  termsOf(order.terms, 'gameplay.package').length > 0 ||
  (sole(selectionTokens(order))?.kind === '属性' && !tokenIndex(order.tokens).has('介词'))

/** 包红波 has its selection in the word, so it says nothing of other orders. */
const mayReachOn = ({ normalized }: SemanticEvidence): boolean =>
  executableCapability(normalized)?.family !== 'package-attribute'

function opensWithPlay(order: ClauseMessage): boolean {
  const [gameplay] = gameplayTokens(order)
  const [selection] = selectionTokens(order)
  // In 鼠100平 the play comes after the selection, so it might also close an order above. Equal
  // starts count as opening, for a word that is both play and selection. An order lacking either
  // one passes.
  return !gameplay || !selection || gameplay.start <= selection.start
}
