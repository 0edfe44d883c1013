// Not built yet.

import type { SemanticClauseScope } from './clause-scope'

/** How the caller of a nested build names what comes back. */
export interface NestedModelFrame {
  /** Where the stretch begins in the message of the caller. */
  readonly offset: number
  readonly parentScopeId: string
  /** By the id that the nested build gave, and the place in its list. */
  clauseId(nestedId: string, index: number): string
  bindingId(nestedId: string, index: number): string
  groupingId?(nestedId: string): string
}

/** The answer of a nested build under the ids and offsets of its caller. Ids that it does not know stay. */
export function adoptNestedModel(model: SemanticClauseScope, frame: NestedModelFrame): SemanticClauseScope {
  return model
}
