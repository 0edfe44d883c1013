/*
 * Halving throws on the odd 3, so the group is treated again item by item: 2 and 4 keep their
 * halves, 3 becomes 0.
 */
import { expect, test } from 'vitest'
import { failingAlone, inGroups } from './groups'

test('what a stage fails on is given up alone', () => {
  const halves = (group: readonly number[]): readonly number[] =>
    group.map((item) => {
      if (item % 2 > 0) throw new Error(`${item} has no half`)
      return item / 2
    })
  expect(
    inGroups(
      [2, 3, 4],
      failingAlone(halves, () => 0),
    ),
  ).toEqual([1, 0, 2])
})
