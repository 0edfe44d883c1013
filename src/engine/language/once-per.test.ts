import { expect, test, vi } from 'vitest'
import { beginMessage, oncePer, oncePerLifetime } from './once-per'

test('each object is asked once, also where the answer is nothing', () => {
  const find = vi.fn((list: readonly number[], wanted: number) => list.find((value) => value === wanted))
  const findOnce = oncePer(find)
  const list = [1, 2]
  expect([findOnce(list, 3), findOnce(list, 3), findOnce([1, 3], 3)]).toEqual([undefined, undefined, 3])
  expect(find).toHaveBeenCalledTimes(2)
})

test('the next message lets go of what was found out, but for what outlives it', () => {
  const count = vi.fn((list: readonly number[]) => list.length)
  const list = [1, 2]
  const ask = (countOnce: (list: readonly number[]) => number): number => {
    count.mockClear()
    countOnce(list)
    beginMessage()
    countOnce(list)
    return count.mock.calls.length
  }
  expect([ask(oncePer(count)), ask(oncePerLifetime(count))]).toEqual([2, 1])
})
