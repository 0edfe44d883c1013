import type { ClauseMessage, ModelPass } from '../clause-message'
import { createBlockingIssue, namedTokens, pricesOf, type SemanticClause, withIssues } from '../clause-scope'

/** 各10, and below it 01 02 03: a price in front of a list is not for its first number alone. */
export const askAboutCutLists: ModelPass = (message, model) => {
  const issues = model.clauses.flatMap((clause, place) => {
    const rest = model.clauses[place + 1]
    const isCut =
      rest !== undefined &&
      clause.relationsLinked &&
      rest.pricingBindingIds.length === 0 &&
      pricesOf(model, clause).some(({ amountSourceTokenId }) => isCutBehind(message, amountSourceTokenId, clause, rest))
    return isCut ? [createBlockingIssue('pricing-basis-conflict', clause.selectionTokenIds, [clause.clauseId])] : []
  })
  return withIssues(model, issues)
}

/** Price, selections and the rest of their list. */
function isCutBehind(
  { sourceText, tokens }: ClauseMessage,
  amountId: string,
  clause: SemanticClause,
  rest: SemanticClause,
): boolean {
  const [amount] = namedTokens(tokens, [amountId])
  const selections = namedTokens(tokens, clause.selectionTokenIds)
  const [first, last] = [selections.at(0), selections.at(-1)]
  const [next] = namedTokens(tokens, rest.selectionTokenIds)
  if (!amount || !first || !last || !next) return false
  return (
    amount.end <= first.start && next.kind === last.kind && ONLY_SEPARATORS.test(sourceText.slice(last.end, next.start))
  )
}

const ONLY_SEPARATORS = /^[ \t\u3000.,，、/-]+$/
