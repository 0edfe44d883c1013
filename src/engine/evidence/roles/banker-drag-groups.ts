// Not built yet.

import type { SourceRange } from '../../language/source-text'
import { hasKnowledge, type SemanticEvidence } from '../evidence-token'

export interface SemanticBankerDragSourceGroups {
  readonly bankerTokens: readonly SemanticEvidence[]
  readonly dragTokens: readonly SemanticEvidence[]
}

export type SemanticBankerDragReason =
  | 'banker-drag-overlap'
  | 'banker-count-not-less-than-choose-count'
  | 'drag-selection-insufficient'
  | 'invalid-number-selection'
  | 'duplicate-selection-in-group'

/** A number label never marks a banker. */
export function isSemanticNumberLabelEvidence(token: SemanticEvidence | undefined): boolean {
  return token !== undefined && hasKnowledge(token, 'ontology.selection.number-label.context-closed')
}

/** 01 02胆03 04 05拖: each mark stands behind its side. */
export function resolveSemanticBankerDragSourceGroups(
  selections: readonly SemanticEvidence[],
  bankerRange?: SourceRange,
  dragRange?: SourceRange,
  gameplayEnd = 0,
): SemanticBankerDragSourceGroups {
  return { bankerTokens: [], dragTokens: [] }
}

export function validateSemanticBankerDragSelections(
  bankers: readonly SemanticEvidence[],
  drags: readonly SemanticEvidence[],
  numbers: readonly SemanticEvidence[],
  chooseCount?: number,
): readonly SemanticBankerDragReason[] {
  return []
}

export function countCombinations(total: number, choose: number): number {
  return 0
}

export function countBankerDragCombinations(bankerCount: number, dragCount: number, chooseCount: number): number {
  return 0
}

/** Every bet of a banker and drag order, the bankers first. */
export function generateBankerDragCombinations(
  bankers: readonly string[],
  drags: readonly string[],
  chooseCount: number,
): readonly (readonly string[])[] {
  return []
}

/** Every choice of k items, in the order of the items: 12 13 14 23 … */
export function combinations<Item>(items: readonly Item[], k: number): readonly (readonly Item[])[] {
  return []
}
