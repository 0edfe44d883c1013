import { buildSemanticClauseScopesBase } from './clause-cascade'
import type { ClauseBuilders, ClauseMessage } from './clause-message'
import { createClauseScope, type SemanticClauseScope } from './clause-scope'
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
  const build: ClauseBuilders = {
    base: builtOnce((message) => base(message, build)),
    internal: builtOnce((message) => internal(message, build)),
  }
  return build
}

const NOTHING_BUILT = createClauseScope({ parentScopeId: 'unbuilt', clauses: [], pricingBindings: [], issues: [] })

interface Build {
  readonly message: ClauseMessage
  /** Missing while the build is under way. */
  model?: SemanticClauseScope
}

function builtOnce(
  build: (message: ClauseMessage) => SemanticClauseScope,
): (message: ClauseMessage) => SemanticClauseScope {
  // By the first token: a long message may hold one text a thousand times.
  const buildsFrom = new Map<object | undefined, Build[]>()
  return (message) => {
    const builds = buildsFrom.get(message.tokens[0]) ?? []
    const known = builds.find((earlier) => isSameInput(earlier.message, message))
    // 家禽二连肖鼠牛/10: a layout that asks for the very build that it serves gets nothing, and must do without.
    if (known) return known.model ?? NOTHING_BUILT

    const current: Build = { message }
    builds.push(current)
    buildsFrom.set(message.tokens[0], builds)
    current.model = build(message)
    return current.model
  }
}

/** All that a build depends on. */
const isSameInput = (one: ClauseMessage, other: ClauseMessage): boolean =>
  one.sourceText === other.sourceText &&
  holdSameItems(one.tokens, other.tokens) &&
  holdSameItems(one.terms, other.terms)

/** Tokens and terms count as the objects that they are: copies may share an id. */
const holdSameItems = (items: readonly object[], others: readonly object[]): boolean =>
  items === others || (items.length === others.length && items.every((item, place) => item === others[place]))
