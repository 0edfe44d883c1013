// Not built yet.

import type { ScopedClauseBundle } from '../scoped/scoped-intent'
import { projectionFailure, type ScopedProjectionResult } from './business-structure'

/** Enters the logic fingerprint of the engine; stands for selection-semantics too. */
export const SEMANTIC_SCOPED_INTENT_PROJECTION_VERSION = 'semantic-scoped-intent-projection-v24'

/** One bundle as business items, or exactly one reason why not. */
export function projectScopedSemanticIntent(scopedBundle: ScopedClauseBundle): ScopedProjectionResult {
  return projectionFailure('unsupported-structure')
}
