import { tokenIndex } from '../../evidence/token-index'
import { executableCapability } from '../../terms/pricing-aliases'
import type { ClauseMessage, ModelPass } from '../clause-message'
import { createBlockingIssue, namedTokens, type SemanticClause, withIssues } from '../clause-scope'

/** 01 02 03 三中三10 04 05各20: the first number of a group, or the price of the group before the title? */
export const askAboutTitlesBetweenLists: ModelPass = (message, model) => {
  const issues = model.clauses.flatMap((clause, place) => {
    const list = model.clauses[place - 1]
    if (!list || list.pricingBindingIds.length > 0 || !mayPriceList(message, clause, list)) return []
    return [createBlockingIssue('pricing-basis-conflict', clause.selectionTokenIds, [clause.clauseId])]
  })
  return withIssues(model, issues)
}

function mayPriceList({ sourceText, tokens }: ClauseMessage, clause: SemanticClause, list: SemanticClause): boolean {
  const [title] = namedTokens(tokens, clause.gameplayTokenIds)
  const group = namedTokens(tokens, list.selectionTokenIds)
  const last = group.at(-1)
  if (!title || last?.kind !== '号码' || last.end > title.start || !clause.relationsLinked) return false

  const first = tokenIndex(tokens).after(title.end, '号码')
  return (
    group.length === executableCapability(title.normalized)?.grouping.fixedGroupSize &&
    first !== undefined &&
    // Nobody writes a price as 06.
    !first.raw.startsWith('0') &&
    BLANKS.test(sourceText.slice(last.end, title.start) + sourceText.slice(title.end, first.start))
  )
}

const BLANKS = /^[ \t\u3000]*$/
