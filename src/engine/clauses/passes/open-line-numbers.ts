import type { ModelPass } from '../clause-message'
import { createBlockingIssue, namedTokens, withIssues } from '../clause-scope'

/** 1.13.25各10 above 2.14.26各10: as long as the 1 may be played, the list behind it may not be whole. */
export const askAboutOpenLineNumbers: ModelPass = ({ tokens }, model) => {
  const numbers = tokens.filter(({ normalized }) => OPEN_NUMBERS.has(normalized))
  if (numbers.length === 0) return model

  const numberOfLine = new Map(numbers.map(({ line, id }) => [line, id]))
  const issues = model.clauses.flatMap(({ clauseId, selectionTokenIds }) => {
    const ids = new Set(namedTokens(tokens, selectionTokenIds).flatMap(({ line }) => numberOfLine.get(line) ?? []))
    return ids.size > 0 ? [createBlockingIssue('unknown-business-surface', [...ids], [clauseId])] : []
  })
  return withIssues(model, issues)
}

/** Of one numbered line alone, and of lines that do not count up: 30. 41. 43各10. */
const OPEN_NUMBERS: ReadonlySet<string> = new Set([
  'fixed-group-list-unproved-price',
  'fixed-group-list-sequence-conflict',
])
