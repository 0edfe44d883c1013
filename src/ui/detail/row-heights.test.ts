/*
 * Compares the sums of row heights with plain addition, at the edges between rows, with no rows,
 * and after heights change.
 */
import { expect, test } from 'vitest'
import { createHeights } from './row-heights'

test('an offset on the edge of two rows belongs to the lower one', () => {
  const heights = createHeights(3, 50)
  // Three rows of 50 end at 150, so 150 and beyond give 3, the count.
  expect([-1, 0, 49.9, 50, 149, 150, 1000].map(heights.find)).toEqual([0, 0, 0, 1, 2, 3, 3])
  expect(heights.prefix(2)).toBe(100)
})

test('no rows', () => {
  const heights = createHeights(0, 50)
  expect([heights.total(), heights.find(10)]).toEqual([0, 0])
})

test('sums follow every measured height', () => {
  const heights = createHeights(13, 50)
  const values = Array<number>(13).fill(50)
  // Row 4 is set twice: 51 must replace 70, not add to it.
  for (const [index, height] of [
    [4, 70],
    [12, 44],
    [0, 98],
    [4, 51],
  ] as const) {
    heights.set(index, height)
    values[index] = height
  }
  // Zero, NaN and indexes outside 0 to 12 must change nothing, so `values` stays as it is.
  for (const [index, height] of [
    [3, 0],
    [3, Number.NaN],
    [13, 60],
    [-1, 60],
  ] as const)
    heights.set(index, height)

  let top = 0
  values.forEach((height, index) => {
    expect([heights.prefix(index), heights.find(top), heights.find(top + height - 1)]).toEqual([top, index, index])
    top += height
  })
  expect(heights.total()).toBe(top)
})
