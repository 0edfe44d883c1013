/*
 * Checks the column layout on chosen examples and then against brute force, which tries every cut
 * of small lists. Boxes are told apart by height alone, which is one line more than their display
 * lines.
 */
import { expect, test } from 'vitest'
import { columns } from './balanced-columns'

/** The heights of the boxes, column by column. */
const told = (heights: readonly number[], count: number) =>
  columns(
    heights.map((height) => ({ wins: [], displayLineCount: height - 1 })),
    count,
  ).map((column) => column.map(({ displayLineCount }) => displayLineCount + 1))

test.each([
  [
    [3, 1, 1, 2, 4],
    2,
    [
      [3, 1, 1],
      [2, 4],
    ],
  ],
  [[1, 1, 8], 2, [[1, 1], [8]]],
  [[2, 2], 9, [[2], [2]]],
  [[1, 2], 0, [[1, 2]]],
  [[1, 2], Number.NaN, [[1, 2]]],
  [[], 3, []],
])('boxes %j in %d columns', (heights, count, expected) => expect(told(heights, count)).toEqual(expected))

test('without a count of lines each win takes one', () => {
  // The tall box is 1 + 2 = 3 lines high and each low one 1, so three low boxes balance it.
  const [tall, low] = [{ wins: [1, 2] }, { wins: [] }]
  expect(columns([low, low, low, tall], 2)).toEqual([[low, low, low], [tall]])
})

/** Every way to cut a list, those with long first columns first. */
function* cuts(heights: readonly number[], count: number): Generator<readonly (readonly number[])[]> {
  if (count === 1) yield [heights]
  else {
    // The first column leaves at least one box for each of the others, so no cut has an empty
    // column.
    for (let end = heights.length - count + 1; end > 0; end--) {
      for (const rest of cuts(heights.slice(end), count - 1)) yield [heights.slice(0, end), ...rest]
    }
  }
}

test('no other cut is more even', () => {
  const heightsOf = (column: readonly number[]) => column.reduce((sum, height) => sum + height, 0)
  for (let seed = 0; seed < 3 ** 5; seed++) {
    // Reads the seed as five digits in base 3 and turns 0, 1, 2 into heights 1, 3, 5, so the 243
    // seeds cover every such list.
    const heights = Array.from({ length: 5 }, (_, box) => 1 + 2 * (Math.floor(seed / 3 ** box) % 3))
    for (const count of [2, 3, 4]) {
      const all = [...cuts(heights, count)].map((cut) => ({ cut, sums: cut.map(heightsOf) }))
      const highest = Math.min(...all.map(({ sums }) => Math.max(...sums)))
      // Evenness has two steps: the lowest possible highest column, and among those cuts the
      // highest possible lowest one. Where several are left, find takes the first, which is the
      // one with the longer first columns.
      const low = all.filter(({ sums }) => Math.max(...sums) === highest)
      const lowest = Math.max(...low.map(({ sums }) => Math.min(...sums)))
      expect(told(heights, count)).toEqual(low.find(({ sums }) => Math.min(...sums) === lowest)?.cut)
    }
  }
})
