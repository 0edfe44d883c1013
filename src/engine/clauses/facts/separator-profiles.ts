// Not built yet.

import type { SemanticEvidence } from '../../evidence/evidence-token'
import type { RelationSelectionKind } from './selection-rules'

/** What stands between two selections, and whether it can end a group. */
export interface FixedGroupSeparatorProfile {
  readonly raw: string
  readonly signature: FixedGroupSeparatorSignature
  readonly outerStrength: 'strong' | 'weak' | 'none'
}

export type FixedGroupSeparatorSignature =
  | 'numbered-source-boundary'
  | 'line-break'
  | 'bracket-boundary'
  | 'adjacent-run'
  | 'wide-space'
  | 'space'
  | `wide-layout-symbol:${string}`
  | `symbol:${string}`
  | 'repeated-angle-wrapper'
  | 'paired-container'

export function fixedGroupSeparatorProfile(
  raw: string,
  gapTokens: readonly SemanticEvidence[],
  selectionKind: RelationSelectionKind | undefined,
  candidateSourceBoundary = false,
  completeTopologyCandidate = false,
): FixedGroupSeparatorProfile | undefined {
  return undefined
}

/** May this token stand between selections like this one? */
export function semanticSelectionSeparatorCandidate(token: SemanticEvidence, selection: SemanticEvidence): boolean {
  return false
}
