/** A box of a card; without a count each win takes a line. */
interface ColumnBox {
  readonly wins: readonly unknown[]
  readonly displayLineCount?: number
}

/** The boxes in order, in columns that are as even as they can be. */
export function columns<Box extends ColumnBox>(groups: readonly Box[], count: number): readonly (readonly Box[])[] {
  if (!groups.length) return []
  const columnCount = Math.min(Math.max(Math.floor(count) || 1, 1), groups.length)
  const heights = groups.map(({ wins, displayLineCount = wins.length }) => 1 + displayLineCount)
  const tops = topsOf(heights)
  const total = tops.at(-1) ?? 0

  // First the highest column gets as low as it can be, then the lowest one as high as that allows.
  const fits = (highest: number) => columnsNeeded(furthestEnds(tops, highest)) <= columnCount
  const furthest = furthestEnds(tops, firstNumber(Math.max(...heights), total, fits))
  const isTooHigh = (lowest: number) => !columnEnds(tops, furthest, lowest, columnCount)
  const lowest = firstNumber(1, Math.floor(total / columnCount) + 1, isTooHigh) - 1

  const ends = columnEnds(tops, furthest, lowest, columnCount) ?? []
  return ends.map((end, column) => groups.slice(ends[column - 1] ?? 0, end))
}

/** Where each box would begin if all stood in one column, and where the last one ends. */
function topsOf(heights: readonly number[]): readonly number[] {
  let top = 0
  return [0, ...heights.map((height) => (top += height))]
}

/** The first whole number of a range from which on something holds; for the last one it must. */
function firstNumber(from: number, to: number, holds: (value: number) => boolean): number {
  let [low, high] = [from, to]
  while (low < high) {
    const middle = Math.floor((low + high) / 2)
    if (holds(middle)) high = middle
    else low = middle + 1
  }
  return low
}

/** For each box, how far a column that begins with it can go. */
function furthestEnds(tops: readonly number[], highest: number): readonly number[] {
  let end = 0
  return tops.map((top) => {
    while ((tops[end + 1] ?? Number.POSITIVE_INFINITY) - top <= highest) end++
    return end
  })
}

function columnsNeeded(furthest: readonly number[]): number {
  const last = furthest.length - 1
  let needed = 0
  for (let end = 0; end < last; end = furthest[end] ?? last) needed++
  return needed
}

/** Where the columns end when each is as long as it can be; nothing when one of them would get too low. */
function columnEnds(
  tops: readonly number[],
  furthest: readonly number[],
  lowest: number,
  columnCount: number,
): readonly number[] | undefined {
  // For each box the ends of the columns that take it and all after it. No columns take what stands after the last one.
  let endsFrom: readonly (readonly number[] | undefined)[] = tops.map((_, box) =>
    box === tops.length - 1 ? [] : undefined,
  )
  for (let column = 0; column < columnCount; column++) endsFrom = withColumnBefore(endsFrom, tops, furthest, lowest)
  return endsFrom[0]
}

function withColumnBefore(
  endsFrom: readonly (readonly number[] | undefined)[],
  tops: readonly number[],
  furthest: readonly number[],
  lowest: number,
): readonly (readonly number[] | undefined)[] {
  let seen = 0
  let end = 0
  return tops.map((top, box) => {
    for (; seen <= (furthest[box] ?? 0); seen++) if (endsFrom[seen]) end = seen
    const others = endsFrom[end]
    return others && (tops[end] ?? 0) - top >= lowest ? [end, ...others] : undefined
  })
}
