// Not built yet.

import type { SourceRange } from '../../language/source-text'
import type { SemanticEvidence } from '../evidence-token'
import type { SemanticSelectionGroupReason } from './selection-checks'

export const SEMANTIC_SELECTION_GROUP_FACTS_LOGIC_VERSION = 'semantic-selection-group-facts-logic-v7-windows-r1'

export interface SemanticGroupRangeFacts {
  readonly hasDelimiter: boolean
  readonly balanced: boolean
  readonly unmatchedOpening: boolean
  readonly nested: boolean
  /** Each matched pair with its brackets, in the order in which the pairs close. */
  readonly ranges: readonly SourceRange[]
}

export interface SemanticFixedGroup {
  readonly groupId: string
  readonly parentGroupId?: string
  readonly selectionTokenIds: readonly string[]
  readonly boundaryKind: 'parentheses' | 'brackets' | 'line-break' | 'separator' | 'scope'
  readonly sourceRange: SourceRange
}

export interface SemanticFixedGroupBuild {
  readonly groups: readonly SemanticFixedGroup[]
  readonly reasonCodes: readonly SemanticFixedGroupReason[]
}

export type SemanticFixedGroupReason =
  'group-boundary-unresolved' | 'fixed-group-size-mismatch' | SemanticSelectionGroupReason

/** (01 02)各5: brackets that only decorate a list with its own price. */
export function semanticSelectionSurfaceWrapperTokenIds(evidence: readonly SemanticEvidence[]): ReadonlySet<string> {
  return new Set()
}

/** Brackets, and amounts in them, whose grouping must not be passed over. */
export function semanticConflictingSelectionWrapperTokenIds(
  evidence: readonly SemanticEvidence[],
): ReadonlySet<string> {
  return new Set()
}

export function matchedSemanticGroupRanges(sourceText: string): SemanticGroupRangeFacts {
  return { hasDelimiter: false, balanced: true, unmatchedOpening: false, nested: false, ranges: [] }
}

/** The brackets that hold one group each; none when any group has another size. */
export function semanticSelectionContainerRanges(
  sourceText: string,
  selections: readonly SemanticEvidence[],
  groupSize: number,
): readonly SourceRange[] {
  return []
}

/** Cuts numbers into groups of the size that the play asks for, and tells where that fails. */
export function fixedGroupsFromNumberTokens(
  sourceText: string,
  numbers: readonly SemanticEvidence[],
  groupSize: number,
  parentGroupId?: string,
  boundaryEvidence: readonly SemanticEvidence[] = numbers,
): SemanticFixedGroupBuild {
  return { groups: [], reasonCodes: ['fixed-group-size-mismatch'] }
}

export function validateSemanticFixedGroupCount(
  count: number,
  size: number,
): readonly ('selection-insufficient' | 'selection-extra')[] {
  if (count === size) return []
  return count < size ? ['selection-insufficient'] : ['selection-extra']
}
