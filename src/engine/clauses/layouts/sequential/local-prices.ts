/*
 * Reads messages whose prices follow one another without a play above them. One recogniser blocks
 * the message when an amount may hide the next number. The other cuts the text after each price,
 * so that every span holds the selections in front of its price, and turns each span into a clause
 * with one binding. It accepts the row as a whole or not at all: one span without a selection or a
 * tie to its price makes it decline.
 */
import { hasKnowledge, idsOf, isSelectionToken, type SemanticEvidence } from '../../../evidence/evidence-token'
import { tokenIndex } from '../../../evidence/token-index'
import { isPlaceCommand } from '../../../evidence/token-questions'
import type { SourceRange } from '../../../language/source-text'
import { type ClauseMessage, type ClauseRecogniser, lyingWithin } from '../../clause-message'
import { createBlockingIssue, createClause, createClauseScope, createPricingBinding } from '../../clause-scope'
import {
  ambiguousAmountThenNumberToken,
  boundaryFromTokens,
  boundaryTokensBetween,
  followingUnit,
  holdsKnowledge,
} from '../../facts/clause-tokens'
import { positiveAmounts } from '../../facts/message-facts'

/** 01各1002各5: an amount that runs into the next number. Nobody can read the rest before that is settled. */
export const ambiguousCompactAmountBoundaryScope: ClauseRecogniser = ({ tokens }) => {
  const amount = ambiguousAmountThenNumberToken(tokens)
  if (!amount) return undefined

  const parentScopeId = 'semantic-ambiguous-compact-amount-parent-1'
  // The clause covers the amount alone and stays unlinked, without selections or bindings, so
  // nothing around the amount is taken as settled. The blocking issue below points to it.
  const clause = createClause({
    clauseId: 'semantic-ambiguous-compact-amount-clause-1',
    parentScopeId,
    sourceRange: { start: amount.start, end: amount.end },
    evidenceTokenIds: [amount.id],
    gameplayTokenIds: [],
    selectionTokenIds: [],
    pricingBindingIds: [],
    boundaryEvidence: boundaryFromTokens('parent-start', []),
    boundaryStrength: 'weak',
    contextBindingSource: 'none',
    relationsLinked: false,
  })
  return createClauseScope({
    parentScopeId,
    clauses: [clause],
    pricingBindings: [],
    issues: [createBlockingIssue('amount-scope-conflict', [amount.id], [clause.clauseId])],
  })
}

/** 01号10 02号20: one priced selection after another, without a play. */
export const completeSequentialLocalPricingScope: ClauseRecogniser = (message) => {
  const { tokens } = message
  const index = tokenIndex(tokens)
  const isRow = holdsKnowledge(tokens, 'ontology.relation.number-hao-amount')
  const hasMore = OTHER_BUSINESS.some((kind) => index.ofKind(kind).length > 0)
  // A single price is no row, and a play, cancellation, negation or total would change what the
  // prices mean, so one such token is enough to decline.
  if (!isRow || hasMore || positiveAmounts(message).length < 2) return undefined

  const spans = localSpans(message)
  const end = spans.at(-1)?.end ?? 0
  // Behind the last price only a region or noise may follow. A further 03 would belong to no span
  // and would be lost without a word, so it makes the row decline.
  const isWhole = tokens.every(({ kind, start }) => start < end || kind === '彩种' || kind === '噪声')
  if (!isWhole || !spans.every(isPriced)) return undefined

  const parentScopeId = 'semantic-sequential-local-parent-1'
  const orders = spans.map((span, place) => {
    const previous = spans[place - 1]
    const clauseId = `semantic-sequential-local-clause-${place + 1}`
    const bindingId = `semantic-sequential-local-pricing-${place + 1}`
    // The span begins where the previous price ended and may open with a blank or a region; the
    // clause begins at its first selection. In 01号10元 02号20 the second span is 6 to 12, its clause
    // 7 to 12.
    const start = span.selections[0]?.start ?? span.start
    const clause = createClause({
      clauseId,
      parentScopeId,
      sourceRange: { start, end: span.end },
      evidenceTokenIds: idsOf([...span.tokens, index.before(span.end, '彩种')]),
      gameplayTokenIds: [],
      selectionTokenIds: idsOf(span.selections),
      pricingBindingIds: [bindingId],
      boundaryEvidence: previous
        ? boundaryFromTokens('independent-strong-boundary', boundaryTokensBetween(tokens, previous.end, start))
        : boundaryFromTokens('parent-start', []),
      boundaryStrength: previous ? 'strong' : 'weak',
      contextBindingSource: 'explicit-local',
      relationsLinked: true,
    })
    const binding = createPricingBinding({
      bindingId,
      kind: 'local-clause',
      targetClauseId: clauseId,
      basis: 'per-selection',
      amount: span.amount,
      unit: span.unit,
      sourceRole: 'canonical-pricing-marker',
    })
    return { clause, binding }
  })
  return createClauseScope({
    parentScopeId,
    clauses: orders.map(({ clause }) => clause),
    pricingBindings: orders.map(({ binding }) => binding),
    issues: [],
  })
}

const OTHER_BUSINESS = ['玩法', '撤销', '否定', '合计'] as const

/** From the price before to the end of its own. */
interface LocalSpan extends SourceRange {
  readonly amount: SemanticEvidence
  readonly unit: SemanticEvidence | undefined
  readonly tokens: readonly SemanticEvidence[]
  readonly selections: readonly SemanticEvidence[]
}

function localSpans(message: ClauseMessage): readonly LocalSpan[] {
  const { sourceText, tokens } = message
  const prices = positiveAmounts(message).map((amount) => {
    // The unit belongs to the price, so the next span starts behind 元 and not in front of it.
    const unit = followingUnit(tokens, amount, sourceText.length)
    return { amount, unit, end: (unit ?? amount).end }
  })
  return prices.map((price, place) => {
    // Spans meet without a gap, the first starting at 0, so text between two prices falls to the
    // later one. This relies on the amounts coming in source order.
    const start = prices[place - 1]?.end ?? 0
    const own = lyingWithin(tokens, start, price.end)
    return { ...price, start, tokens: own, selections: own.filter(isSelectionToken) }
  })
}

/**
 * A selection beside a bare amount is not enough: 02 followed by 20 could be two numbers. A unit,
 * a preposition, a place command or the knowledge on the amount has to tie them together.
 */
const isPriced = ({ amount, unit, tokens, selections }: LocalSpan): boolean =>
  selections.length > 0 &&
  (unit !== undefined ||
    tokens.some((token) => token.kind === '介词' || isPlaceCommand(token)) ||
    hasKnowledge(amount, 'ontology.amount.single-zodiac-local-bare'))
