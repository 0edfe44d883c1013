import { buildSemanticClauseScopesBase } from './clause-cascade'
import type { ClauseBuilders, ClauseMessage } from './clause-message'
import type { SemanticClauseScope } from './clause-scope'
import { buildSemanticClauseScopesInternal } from './internal-builder'

type ClauseBuilder = (message: ClauseMessage, build: ClauseBuilders) => SemanticClauseScope

/**
 * The two builders for one message. Layouts build the same stretches again and again, so each answer is kept for as
 * long as the pair lives.
 */
export function clauseBuilders(
  base: ClauseBuilder = buildSemanticClauseScopesBase,
  internal: ClauseBuilder = buildSemanticClauseScopesInternal,
): ClauseBuilders {
  const inputOf = inputKeys()
  const build: ClauseBuilders = {
    base: builtOnce(inputOf, (message) => base(message, build)),
    internal: builtOnce(inputOf, (message) => internal(message, build)),
  }
  return build
}

function builtOnce(
  inputOf: (message: ClauseMessage) => string,
  build: (message: ClauseMessage) => SemanticClauseScope,
): (message: ClauseMessage) => SemanticClauseScope {
  const answers = new Map<string, SemanticClauseScope | 'under way'>()
  return (message) => {
    const input = inputOf(message)
    const known = answers.get(input)
    // A layout may only build less than it was given; else the build would never end.
    if (known === 'under way') throw new Error('A clause build was entered again with its own message')
    if (known) return known

    answers.set(input, 'under way')
    const model = build(message)
    answers.set(input, model)
    return model
  }
}

/** All that a build depends on. Tokens and terms count as the objects that they are: copies may share an id. */
function inputKeys(): (message: ClauseMessage) => string {
  const numbers = new Map<object, number>()
  const numberOf = (item: object): number => {
    const known = numbers.get(item)
    if (known === undefined) numbers.set(item, numbers.size)
    return known ?? numbers.size - 1
  }
  return ({ sourceText, tokens, terms, allowCapabilityAtomicGraph, allowClosedPrefixSplit }) =>
    [
      allowCapabilityAtomicGraph,
      allowClosedPrefixSplit,
      tokens.map(numberOf).join(),
      terms.map(numberOf).join(),
      sourceText,
    ].join('|')
}
