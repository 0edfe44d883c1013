import { expect, test, vi } from 'vitest'
import { beginMessage, oncePer, oncePerLifetime, oncePerPlace, oncePerText } from './once-per'

test('each object is asked once, also where the answer is nothing', () => {
  const find = vi.fn((list: readonly number[], wanted: number) => list.find((value) => value === wanted))
  const findOnce = oncePer(find)
  const list = [1, 2]
  expect([findOnce(list, 3), findOnce(list, 3), findOnce([1, 3], 3)]).toEqual([undefined, undefined, 3])
  expect(find).toHaveBeenCalledTimes(2)
})

test('each place of an object is asked once', () => {
  const isLast = vi.fn((place: number, list: readonly number[]) => place === list.length - 1)
  const isLastOnce = oncePerPlace(isLast)
  const list = [1, 2]
  const places = [isLastOnce(0, list), isLastOnce(1, list), isLastOnce(0, list), isLastOnce(0, [1])]
  expect(places).toEqual([false, true, false, true])
  expect(isLast).toHaveBeenCalledTimes(3)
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

test('the latest 256 short texts are remembered, and the latest 8 long ones', () => {
  const judge = vi.fn((text: string) => text === 'a0')
  const remembered = oncePerText(judge)
  const asksAgain = (text: string) => {
    judge.mockClear()
    remembered(text)
    return judge.mock.calls.length > 0
  }

  for (let index = 0; index < 256; index++) remembered(`a${index}`)
  expect(asksAgain('a0')).toBe(false)
  expect(remembered('a0')).toBe(true)
  remembered('one more')
  expect(asksAgain('a0')).toBe(false) // asked about since, so a1 had to go
  expect(asksAgain('a2')).toBe(false)
  expect(asksAgain('a1')).toBe(true)

  const [longest, tooLong] = ['x'.repeat(256), 'x'.repeat(257)]
  expect([longest, longest, tooLong, tooLong].map(asksAgain)).toEqual([true, false, true, false])
  for (let index = 0; index < 7; index++) remembered(tooLong + index)
  expect([tooLong, `${tooLong}7`, tooLong].map(asksAgain)).toEqual([false, true, true])
})
