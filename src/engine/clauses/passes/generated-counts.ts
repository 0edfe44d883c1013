import { hasKnowledge, type SemanticEvidence } from '../../evidence/evidence-token'
import { tokenIndex } from '../../evidence/token-index'
import { decimalValue } from '../../gameplay/exact-amounts'
import { resolveSemanticGameplayCapability } from '../../gameplay/gameplay-capabilities'
import { type ClauseMessage, lyingWithin } from '../clause-message'
import { createNote, extendedClause, type SemanticClause, type SemanticClauseScope, withIssues } from '../clause-scope'
import { gameplayTokens } from '../facts/message-facts'
import { combinationMultiplicity } from '../facts/pricing-basis'
import type { CorrectionPass, PrefilteredMessage } from '../prefilter/evidence-prefilter'

/** 三中三复式…各10共4组: a declared count joins its clause, with a note where it is wrong. */
export const checkGeneratedCounts: CorrectionPass = (filtered, model) =>
  filtered.message.tokens
    .filter((token) => token.kind === '期数' && hasKnowledge(token, 'ontology.declaration.generated-combination-count'))
    .reduce((checked, declaration) => placeCount(filtered, checked, declaration), model)

function placeCount(
  { message }: PrefilteredMessage,
  model: SemanticClauseScope,
  declaration: SemanticEvidence,
): SemanticClauseScope {
  const clause = clauseOfCount(message, model, declaration)
  if (!clause) return model

  const capability = resolveSemanticGameplayCapability(gameplayOf(message, clause)?.normalized)
  const chooseCount = capability?.grouping.fixedGroupSize
  if (!chooseCount) return model

  // A sign and one of its numbers count once.
  if (combinationMultiplicity(clause.selectionTokenIds.length, chooseCount) === decimalValue(declaration.normalized))
    return model

  const declared = extendedClause(clause, [declaration.id], [declaration.end])
  const clauses = model.clauses.map((known) => (known === clause ? declared : known))
  return withIssues({ ...model, clauses }, [
    createNote('declared-total-ignored', declared.evidenceTokenIds, [clause.clauseId]),
  ])
}

/** The clause with the last price for each combination, unless another play stands between. */
function clauseOfCount(
  message: ClauseMessage,
  { clauses, pricingBindings }: SemanticClauseScope,
  declaration: SemanticEvidence,
): SemanticClause | undefined {
  const prices = pricingBindings.flatMap(({ basis, amountSourceTokenId, targetClauseId }) => {
    if (basis !== 'per-generated-combination') return []
    const amount = tokenIndex(message.tokens).withId(amountSourceTokenId)
    const clause = clauses.find(({ clauseId }) => clauseId === targetClauseId)
    if (!amount || !clause || amount.end > declaration.start) return []
    const isParted = lyingWithin(gameplayTokens(message), amount.end, declaration.start).length > 0
    return isParted ? [] : [{ amount, clause }]
  })
  return prices.toSorted((a, b) => b.amount.end - a.amount.end)[0]?.clause
}

function gameplayOf(message: ClauseMessage, { gameplayTokenIds }: SemanticClause): SemanticEvidence | undefined {
  const ids = new Set(gameplayTokenIds)
  return gameplayTokens(message).find(({ id }) => ids.has(id))
}
