import { expect, test, vi } from 'vitest'
import { oncePer } from './once-per'

test('each object is asked once, also where the answer is nothing', () => {
  const find = vi.fn((list: readonly number[], wanted: number) => list.find((value) => value === wanted))
  const findOnce = oncePer(find)
  const list = [1, 2]
  expect([findOnce(list, 3), findOnce(list, 3), findOnce([1, 3], 3)]).toEqual([undefined, undefined, 3])
  expect(find).toHaveBeenCalledTimes(2)
})
