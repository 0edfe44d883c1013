import type { SemanticEvidence } from '../../evidence/evidence-token'
import { executableCapability } from '../../terms/pricing-aliases'
import type { ClauseMessage, ModelPass } from '../clause-message'
import { createBlockingIssue, namedTokens, type SemanticClause } from '../clause-scope'

/** 特码红波100: 100 in all, or 100 on each red number? Only a word such as 各 tells. */
export const askAboutBareAttributePrices: ModelPass = (message, model) => {
  const issues = model.clauses
    .filter((clause) => clause.relationsLinked && hasBareAttributePrice(message, clause))
    .map(({ clauseId, selectionTokenIds }) =>
      createBlockingIssue('pricing-basis-conflict', selectionTokenIds, [clauseId]),
    )
  return issues.length > 0 ? { ...model, issues: [...model.issues, ...issues] } : model
}

function hasBareAttributePrice(
  { tokens }: ClauseMessage,
  { gameplayTokenIds, selectionTokenIds, evidenceTokenIds }: SemanticClause,
): boolean {
  const [gameplay] = namedTokens(tokens, gameplayTokenIds)
  return (
    executableCapability(gameplay?.normalized)?.family === 'number-single' &&
    namedTokens(tokens, selectionTokenIds).some(({ kind }) => kind === '属性') &&
    !namedTokens(tokens, evidenceTokenIds).some(isPriceWord)
  )
}

/** A "=" ties a price to its selections, but does not say what it is for. */
const isPriceWord = ({ kind, raw }: SemanticEvidence): boolean => kind === '介词' && /\p{L}/u.test(raw)
