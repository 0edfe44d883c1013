// Not built yet.

import type { SemanticEvidence } from '../../evidence/evidence-token'
import type { FixedGroupSeparatorProfile, FixedGroupSeparatorSignature } from './separator-profiles'

/** 01.02.03/04.05.06: a run of selections proved to be groups of one size. */
export interface FixedGroupSeparatorTopology {
  readonly groups: readonly (readonly SemanticEvidence[])[]
  /** What parts the selections inside each group; empty for a single group. */
  readonly innerSignatures: readonly FixedGroupSeparatorSignature[]
  readonly outerSeparators: readonly FixedGroupSeparatorProfile[]
}

export function resolveFixedGroupSeparatorTopology(
  sourceText: string,
  selections: readonly SemanticEvidence[],
  groupSize: number,
  contextTokens: readonly SemanticEvidence[],
  validateGroupValues = true,
): FixedGroupSeparatorTopology | undefined {
  return undefined
}

/** The tokens that part the groups; one may stand twice. */
export function semanticFixedSelectionSeparatorTokenIds(
  sourceText: string,
  selections: readonly SemanticEvidence[],
  groupSize: number,
  contextTokens: readonly SemanticEvidence[],
  validateGroupValues = true,
): readonly string[] {
  return []
}
