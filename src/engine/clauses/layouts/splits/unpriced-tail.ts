// Not built yet.

import type { ClauseMessage } from '../../clause-message'
import type { SemanticClauseScope } from '../../clause-scope'

/** 三中三01.02.03 10 04.05: selections behind the last price stay, as a clause without one. */
export function preserveUnpricedTrailingSelections(
  message: ClauseMessage,
  model: SemanticClauseScope,
): SemanticClauseScope {
  return model
}
