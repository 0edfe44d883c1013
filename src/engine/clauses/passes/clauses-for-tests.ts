import { classifySemanticEvidenceCoverage } from '../../evidence/roles/coverage'
import { spanOf } from '../../evidence/token-ranges'
import { written } from '../../evidence/tokens-for-tests'
import { type ClauseMessage, withTokens } from '../clause-message'
import { createClauseScope, type SemanticClauseScope } from '../clause-scope'
import { closedClause, messageOf } from '../messages-for-tests'

export interface WrittenClauses {
  readonly message: ClauseMessage
  readonly model: SemanticClauseScope
}

/**
 * A message with the coverage that its tokens have by themselves. Each note is one clause with its own price for each
 * selection, linked when it has both; what a note with a "~" before it describes belongs to no clause.
 */
export function clausesOf(...notes: readonly string[]): WrittenClauses {
  const whole = messageOf(notes.map((note) => note.replace('~', '')).join(' '))
  const tokens = whole.tokens.map((token) => ({ ...token, coverage: classifySemanticEvidenceCoverage(token) }))
  const message = withTokens(whole, tokens)

  let place = 0
  const models = notes.flatMap((note, index) => {
    const owned = tokens.slice(place, place + written(note.replace('~', '')).length)
    place += owned.length
    return note.startsWith('~') ? [] : [clauseOf(withTokens(message, owned), index + 1)]
  })
  const model = createClauseScope({
    parentScopeId: 'parent',
    clauses: models.flatMap(({ clauses }) => clauses),
    pricingBindings: models.flatMap(({ pricingBindings }) => pricingBindings),
    issues: [],
  })
  return { message, model }
}

function clauseOf(message: ClauseMessage, number: number): Pick<SemanticClauseScope, 'clauses' | 'pricingBindings'> {
  const { clauses, pricingBindings } = closedClause(message)
  return {
    clauses: clauses.map((clause) => ({
      ...clause,
      clauseId: `clause-${number}`,
      sourceRange: spanOf(message.tokens),
      pricingBindingIds: pricingBindings.map(() => `price-${number}`),
      relationsLinked: clause.selectionTokenIds.length > 0 && pricingBindings.length > 0,
    })),
    pricingBindings: pricingBindings.map((binding) => ({
      ...binding,
      bindingId: `price-${number}`,
      targetClauseId: `clause-${number}`,
    })),
  }
}
