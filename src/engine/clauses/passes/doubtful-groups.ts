import { hasSemanticExplicitPerNumberPricingRelation } from '../../evidence/roles/per-number-pricing'
import { executableCapability } from '../../terms/pricing-aliases'
import type { ClauseMessage, ModelPass } from '../clause-message'
import { createBlockingIssue, namedTokens, type SemanticClause, withIssues } from '../clause-scope'
import { sole } from '../facts/clause-primitives'
import { tokensWithin } from '../facts/clause-tokens'
import { acceptsSelection } from '../layouts/line-local/business-lines'

/** 三中三01.02.03各10, then 04.05各10: a group that lacks a number, or numbers of their own? Nobody can tell. */
export const askAboutListsBelowGroups: ModelPass = (message, model) => {
  const issues = model.clauses.flatMap((clause, place) => {
    const above = model.clauses[place - 1]
    if (!above || !mayBeGroups(message, clause, above)) return []
    const evidenceTokenIds = [...above.gameplayTokenIds, ...clause.selectionTokenIds]
    return [createBlockingIssue('pricing-basis-conflict', evidenceTokenIds, [clause.clauseId])]
  })
  return withIssues(model, issues)
}

function mayBeGroups({ tokens }: ClauseMessage, clause: SemanticClause, above: SemanticClause): boolean {
  const gameplay = sole(namedTokens(tokens, above.gameplayTokenIds))
  const capability = executableCapability(gameplay?.normalized)
  const isBelow = clause.relationsLinked && above.relationsLinked && clause.gameplayTokenIds.length === 0
  if (!isBelow || capability?.grouping.defaultKind !== 'fixed-groups') return false
  // 各号: the price is for each number, whatever stands above.
  if (hasSemanticExplicitPerNumberPricingRelation(namedTokens(tokens, clause.evidenceTokenIds))) return false

  const selections = namedTokens(tokens, clause.selectionTokenIds)
  const last = namedTokens(tokens, above.selectionTokenIds).at(-1)
  const between = tokensWithin(tokens, last?.end ?? 0, selections[0]?.start ?? 0)
  return (
    selections.length > 1 &&
    selections.every((selection) => acceptsSelection(capability, selection)) &&
    between.every(({ kind }) => kind !== '玩法' && kind !== '彩种')
  )
}
