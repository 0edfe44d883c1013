// Not built yet.

import type { SemanticGroupRangeFacts } from '../../../evidence/roles/bracket-groups'
import type { ClauseBuilders, ClauseMessage } from '../../clause-message'
import type { SemanticClauseScope } from '../../clause-scope'

/** 三中三(01.02.03 (04.05.06)各10: one bracket never closes, one group is whole. */
export function locallyIsolatedBalancedFixedGroupAfterUnmatchedOpeningScope(
  message: ClauseMessage,
  build: ClauseBuilders,
  topology: SemanticGroupRangeFacts,
): SemanticClauseScope | undefined {
  return undefined
}

/** 三中三01.02.03各10 (04.05: what stands before the bracket is closed. */
export function locallyIsolatedClosedPrefixBeforeUnmatchedOpeningScope(
  message: ClauseMessage,
  build: ClauseBuilders,
  topology: SemanticGroupRangeFacts,
): SemanticClauseScope | undefined {
  return undefined
}
