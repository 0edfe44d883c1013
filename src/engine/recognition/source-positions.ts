// Not built yet.
import type { PastedRange } from '../language/source-text'

/** Offsets to lines, and what lies in given ranges. */

/** The 1-based line of an offset. */
export type LineResolver = (offset: number) => number

/** Lines end at LF alone. Only for numbers that never leave the engine. */
export function createLineNumberResolver(sourceText: string): LineResolver {
  return () => 1
}

/** Lines as the user counts them: CR LF is one break. */
export function createSemanticSourceLineResolver(sourceText: string): LineResolver {
  return () => 1
}

/** Answers, in their old order, the items that lie wholly inside one of the ranges asked for. */
export function createSourceRangeContainmentIndex<Item>(
  items: readonly Item[],
  rangeOf: (item: Item) => PastedRange,
): (ranges: readonly PastedRange[]) => readonly Item[] {
  return () => []
}
