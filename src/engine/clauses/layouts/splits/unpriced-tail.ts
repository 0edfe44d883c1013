/*
 * Keeps selections that stand below the last price and belong to no clause, by adding an open
 * clause and an issue that blocks. The first function decides whether there is such a tail, from
 * the end of the last price, the selections already owned and the line break between. The second
 * builds the clause and can be called on its own, with selections chosen elsewhere. Neither
 * changes the model it gets: the result is that same model or a new scope.
 */
import { idsOf, type SemanticEvidence } from '../../../evidence/evidence-token'
import { tokenIndex } from '../../../evidence/token-index'
import { ANY_LINE_BREAK } from '../../../language/source-text'
import type { ClauseMessage } from '../../clause-message'
import { createBlockingIssue, createClauseScope, namedTokens, type SemanticClauseScope } from '../../clause-scope'
import { sourceRange } from '../../facts/clause-tokens'
import { selectionTokens } from '../../facts/message-facts'
import { openClause } from './interrupted-heading'

/** 三中三01.02.03 10, and 04.05 on the next line: selections below the last price stay, as a clause without one. */
export function preserveUnpricedTrailingSelections(
  message: ClauseMessage,
  model: SemanticClauseScope,
): SemanticClauseScope {
  const { sourceText, tokens } = message
  const priceEnd = lastPriceEnd(message, model)
  // Leaving out owned selections also makes the pass repeatable: after one run the tail clause
  // holds them, and nothing is left to add.
  const owned = new Set(model.clauses.flatMap(({ selectionTokenIds }) => selectionTokenIds))
  const selections = selectionTokens(message).filter(({ start, id }) => start >= priceEnd && !owned.has(id))
  const [first] = selections
  // An amount token behind the first selection stops this whatever its value, so 02 followed by 0
  // gets no tail.
  if (!first || tokenIndex(tokens).after(first.start, '金额')) return model
  return ANY_LINE_BREAK.test(sourceText.slice(priceEnd, first.start))
    ? withUnpricedTail(model, tokens, selections)
    : model
}

/** The model with a clause that begins at the first of these selections and takes all the tokens behind it. */
export function withUnpricedTail(
  model: SemanticClauseScope,
  tokens: readonly SemanticEvidence[],
  selections: readonly SemanticEvidence[],
): SemanticClauseScope {
  const [first] = selections
  if (!first) return model

  const { parentScopeId, clauses, issues } = model
  // Tokens of every kind from the first selection on belong to the tail. In 特码, line break, 02平码
  // the play is thus 平码, while 特码 stays outside.
  const tail = tokens.filter(({ start }) => start >= first.start)
  const clause = openClause({
    clauseId: `${parentScopeId}-unpriced-tail`,
    parentScopeId,
    sourceRange: sourceRange(tail, 0, 0),
    evidenceTokenIds: idsOf(tail),
    gameplayTokenIds: idsOf(tail.filter(({ kind }) => kind === '玩法')),
    selectionTokenIds: idsOf(selections),
  })
  const issue = createBlockingIssue('missing-amount', idsOf(tail), [clause.clauseId])
  return createClauseScope({ ...model, clauses: [...clauses, clause], issues: [...issues, issue] })
}

/**
 * Takes the furthest end, whatever the order of the bindings; without a price it is 0, and the
 * whole text counts as behind it.
 */
const lastPriceEnd = ({ tokens }: ClauseMessage, { pricingBindings }: SemanticClauseScope): number =>
  namedTokens(
    tokens,
    pricingBindings.map(({ amountSourceTokenId }) => amountSourceTokenId),
  ).reduce((latest, { end }) => Math.max(latest, end), 0)
