import { mapped } from '../../language/lists'
import type { SourceRange } from '../../language/source-text'
import { hasKnowledge, type SemanticEvidence, type Tokens } from '../evidence-token'
import { valuesOf } from '../token-questions'
import { validateSemanticCoreSelectionGroup } from './selection-checks'

interface SemanticBankerDragSourceGroups {
  readonly bankerTokens: Tokens
  readonly dragTokens: Tokens
}

type SemanticBankerDragReason =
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
  selections: Tokens,
  bankerRange?: SourceRange,
  dragRange?: SourceRange,
  gameplayEnd = 0,
): SemanticBankerDragSourceGroups {
  if (!bankerRange || !dragRange || bankerRange.end > dragRange.start) return { bankerTokens: [], dragTokens: [] }

  const between = (from: number, to: number) => selections.filter(({ start, end }) => start >= from && end <= to)
  return {
    bankerTokens: between(gameplayEnd, bankerRange.start),
    dragTokens: between(bankerRange.end, dragRange.start),
  }
}

/** Why the two sides cannot stand; nothing when they may. */
export function validateSemanticBankerDragSelections(
  bankers: Tokens,
  drags: Tokens,
  numbers: Tokens,
  chooseCount?: number,
): readonly SemanticBankerDragReason[] {
  const bankerValues = valuesOf(bankers)
  const dragValues = valuesOf(drags)
  const faults: readonly (readonly [holds: boolean, reason: SemanticBankerDragReason])[] = [
    [dragValues.some((value) => bankerValues.includes(value)), 'banker-drag-overlap'],
    [chooseCount !== undefined && bankers.length >= chooseCount, 'banker-count-not-less-than-choose-count'],
    [chooseCount !== undefined && drags.length < chooseCount - bankers.length, 'drag-selection-insufficient'],
    [
      validateSemanticCoreSelectionGroup('number', valuesOf(numbers), 'not-applicable').length > 0,
      'invalid-number-selection',
    ],
    [[bankerValues, dragValues].some(hasRepeats), 'duplicate-selection-in-group'],
  ]
  return faults.filter(([holds]) => holds).map(([, reason]) => reason)
}

/** How many ways there are to choose from the items. Every step is a whole number, so the count is exact. */
export function countCombinations(total: number, choose: number): number {
  if (!Number.isInteger(total) || !Number.isInteger(choose) || choose < 1 || total < choose) return 0

  const factors = Math.min(choose, total - choose)
  let count = 1
  for (let factor = 1; factor <= factors; factor += 1) count = (count * (total - factors + factor)) / factor
  return count
}

/** Every bet of a banker and drag order, the bankers first. */
export function generateBankerDragCombinations(
  bankers: readonly string[],
  drags: readonly string[],
  chooseCount: number,
): readonly (readonly string[])[] {
  return combinations(drags, chooseCount - bankers.length).map((chosen) => [...bankers, ...chosen])
}

/** Every choice of k items, in the order of the items: 12 13 14 23 … Orders are signed with this order. */
export function combinations<Item>(items: readonly Item[], k: number): readonly (readonly Item[])[] {
  if (k > items.length) return []
  if (k === 1) return mapped(items, (item) => [item])
  return items.flatMap((item, index) =>
    mapped(combinations(items.slice(index + 1), k - 1), (others) => [item, ...others]),
  )
}

const hasRepeats = (values: readonly string[]): boolean => new Set(values).size < values.length
