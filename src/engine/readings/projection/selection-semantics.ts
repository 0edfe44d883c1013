// Not built yet.

import type { ScopedClauseBundle } from '../scoped/scoped-intent'
import type { NormalizedScopedBusinessStructure, ScopedProjectionResult } from './business-structure'

/** Tells each item how its selections were written, and settles the name of its play. */
export function attachStructuredSourceSelectionSemantics(
  projection: ScopedProjectionResult,
  scopedBundle: ScopedClauseBundle,
): ScopedProjectionResult {
  return projection
}

/** 01=10 02=10: pairs of one stake become one structure. */
export function coalesceNumberAmountPairStructures(
  structures: readonly NormalizedScopedBusinessStructure[],
): readonly NormalizedScopedBusinessStructure[] {
  return structures
}
