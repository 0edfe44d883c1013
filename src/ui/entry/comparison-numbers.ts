// Not built yet.
import type { ComparisonCandidate, EntryScreen } from './entry-state'

/** Numbers the blocks once the result has been painted, unless something newer came. */
export function scheduleComparisonPresentation(
  screen: EntryScreen,
  candidates: readonly ComparisonCandidate[],
  revision: number,
  token: number,
): void {}

/** The numbers no longer fit the text. */
export function retireComparison(screen: EntryScreen): void {}

export function selectComparison(screen: EntryScreen, number: number): void {}

export function startComparisonNumbers(screen: EntryScreen): void {}
