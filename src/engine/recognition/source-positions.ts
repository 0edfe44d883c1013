import { countWhile } from '../language/lists'
import { oncePer } from '../language/once-per'
import { EVERY_LINE_BREAK, type PastedRange } from '../language/source-text'
import type { ClassifiedMessage, SemanticOrder, SemanticRecognitionSession } from './session-records'

/** Offsets to lines, and what lies in given ranges. */

/** The 1-based line of an offset. */
export type LineResolver = (offset: number) => number

/** Lines as the user counts them: CR LF is one break. */
export function createSemanticSourceLineResolver(sourceText: string): LineResolver {
  const lineStarts = [0]
  EVERY_LINE_BREAK.lastIndex = 0
  while (EVERY_LINE_BREAK.test(sourceText)) lineStarts.push(EVERY_LINE_BREAK.lastIndex)
  return (offset) => countWhile(lineStarts, (start) => start <= offset)
}

/** Answers, in their old order, the items that lie wholly inside one of the ranges asked for. */
export function createSourceRangeContainmentIndex<Item>(
  items: readonly Item[],
  rangeOf: (item: Item) => PastedRange,
): (ranges: readonly PastedRange[]) => readonly Item[] {
  const inTextOrder = () =>
    items
      .map((item, place) => ({ item, place, range: rangeOf(item) }))
      .filter(({ range }) => !Number.isNaN(range.start) && !Number.isNaN(range.end))
      .sort((a, b) => a.range.start - b.range.start)

  let placed: ReturnType<typeof inTextOrder> | undefined
  return (ranges) => {
    placed ??= inTextOrder()
    const inside: typeof placed = []
    for (const { start, end } of ranges) {
      const to = countWhile(placed, ({ range }) => range.start <= end)
      for (let index = countWhile(placed, ({ range }) => range.start < start); index < to; index += 1) {
        const entry = placed[index]
        if (entry && entry.range.end <= end) inside.push(entry)
      }
    }
    return (ranges.length > 1 ? [...new Set(inside)] : inside).sort((a, b) => a.place - b.place).map(({ item }) => item)
  }
}

export const liesWithin = (inner: PastedRange, outer: PastedRange): boolean =>
  inner.start >= outer.start && inner.end <= outer.end

export function placeOf(item: SemanticOrder | ClassifiedMessage): PastedRange {
  const { sourceStart: start = 0, sourceEnd: end = start } = item
  return ('businessSourceRange' in item && item.businessSourceRange) || { start, end }
}

// All questions about a message share them.
export const placesOfOrders = oncePer((orders: readonly SemanticOrder[]) => orders.map(placeOf))

/**
 * The place of the message that holds it, among all; -1 for what stands before the first. A message that begins with 二十八号 is
 * read as 28号, one character later than its question.
 */
export const messageIndexAt = (messages: SemanticRecognitionSession['orderGroups'], start = 0): number =>
  countWhile(messages, ({ sourceStart }) => sourceStart <= start + 1) - 1

/** Each question in a line reads it whole. */
export const LONGEST_LINE = 500
