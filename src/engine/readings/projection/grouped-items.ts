// Not built yet.

import { projectionFailure, type ScopedProjectionResult } from './business-structure'
import type { ResolvedBundle } from './expansion-items'

/** Lists, fixed groups, 复式 and 胆拖: selections that stand for themselves. */
export function projectGroups(resolved: ResolvedBundle): ScopedProjectionResult {
  return projectionFailure('unsupported-structure')
}
