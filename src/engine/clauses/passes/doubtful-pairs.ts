import { hasKnowledge, type SemanticEvidence } from '../../evidence/evidence-token'
import { tokenIndex } from '../../evidence/token-index'
import type { ClauseMessage, ModelPass } from '../clause-message'
import { createBlockingIssue, namedTokens, type SemanticClause, withIssues } from '../clause-scope'

/** 16-5 above 48-30元: two numbers of one list, or 16 for 5? Both lines look the same, so nobody can tell. */
export const askAboutLinesLikePairs: ModelPass = (message, model) => {
  const issues = model.clauses
    .filter((clause) => clause.relationsLinked && holdsLineLikePair(message, clause))
    .map(({ clauseId, selectionTokenIds }) =>
      createBlockingIssue('pricing-basis-conflict', selectionTokenIds, [clauseId]),
    )
  return withIssues(model, issues)
}

function holdsLineLikePair({ sourceText, tokens }: ClauseMessage, clause: SemanticClause): boolean {
  const connector = namedTokens(tokens, clause.evidenceTokenIds).find(isPairConnector)
  if (!connector) return false

  const selections = tokenIndex(namedTokens(tokens, clause.selectionTokenIds))
  if (selections.onLine(connector.line).length !== 1) return false
  const earlierLines = new Set(selections.ofKind('号码').map(({ line }) => line))
  return [...earlierLines].some((line) => {
    const [number, amount, ...others] = selections.onLine(line)
    const isPair = number !== undefined && amount !== undefined && others.length === 0
    return isPair && sourceText.slice(number.end, amount.start).trim() === connector.raw.trim()
  })
}

/** The - of 48-30元 */
const isPairConnector = (token: SemanticEvidence): boolean =>
  token.kind === '介词' && hasKnowledge(token, 'structure.number-amount-pair') && /^\s*[^\p{L}\s]+\s*$/u.test(token.raw)
