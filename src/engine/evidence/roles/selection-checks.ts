// Not built yet.

import type { GameplayCapability } from '../../gameplay/capability-rules'
import type { SemanticEvidence } from '../evidence-token'
import type { CanonicalTermSource } from './role-free-residuals'

export interface SemanticTailSuffixProjection {
  readonly inferredTailUnion: boolean
  readonly tokens: readonly SemanticEvidence[]
}

export type SemanticCoreSelectionKind = 'number' | 'tail' | 'zodiac'

export type SemanticSelectionGroupReason =
  | 'invalid-number-selection'
  | 'tail-shape-unsupported'
  | 'explicit-zodiac-gameplay-selection-mismatch'
  | 'duplicate-selection-in-group'

/** 1.2.3.5尾 names four tails: the one 尾 counts for every digit before it. */
export function projectSemanticCoreTailSuffixSelections(
  tokens: readonly SemanticEvidence[],
  terms: readonly CanonicalTermSource[] = [],
): SemanticTailSuffixProjection {
  return { inferredTailUnion: false, tokens }
}

/** Under a tail play, numbers and runs of digits are tails. */
export function projectSemanticCapabilityTailSelections(
  tokens: readonly SemanticEvidence[],
  capability?: GameplayCapability,
): readonly SemanticEvidence[] {
  return tokens
}

/** Why the values of one group cannot stand; nothing when they may. */
export function validateSemanticCoreSelectionGroup(
  kind: SemanticCoreSelectionKind,
  values: readonly string[],
  uniqueness: 'required' | 'not-applicable',
): readonly SemanticSelectionGroupReason[] {
  return []
}
