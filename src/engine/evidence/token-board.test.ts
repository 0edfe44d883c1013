import { expect, test } from 'vitest'
import { TokenBoard } from './token-board'
import { told } from './tokens-for-tests'

test('who claims a stretch first keeps it; removing gives it free', () => {
  const board = new TokenBoard('鼠牛各10')
  board.push('生肖', { start: 0, end: 1 }, '鼠')
  board.push('玩法', { start: 0, end: 2 }, '二连肖')
  board.push('介词', { start: 2, end: 3 }, '各', ['pricing.per-selection'])
  board.append({ kind: '噪声', start: 0, end: 2, normalized: 'ordinary-chat' })
  expect(told(board.tokens)).toBe('生肖〈鼠〉 介词〈各〉 噪声 ordinary-chat〈鼠牛〉')

  board.removeWhere(({ kind }) => kind === '噪声')
  board.push('生肖', { start: 1, end: 2 }, '牛')
  expect(told(board.tokens)).toBe('生肖〈鼠〉 介词〈各〉 生肖〈牛〉')
  expect(board.tokens.map(({ id }) => id)).toEqual(['evidence-1', 'evidence-2', 'evidence-4'])
})

test('a token without width blocks a stretch around it, not one beside it', () => {
  const board = new TokenBoard('12二十元')
  board.append({ kind: '介词', start: 2, end: 2, normalized: '各' })
  expect(board.overlapsAny({ start: 0, end: 2 })).toBe(false)
  expect(board.overlapsAny({ start: 2, end: 4 })).toBe(false)
  expect(board.overlapsAny({ start: 1, end: 3 })).toBe(true)
  board.removeWhere(() => true)
  expect(board.overlapsAny({ start: 1, end: 3 })).toBe(false)
})

test('a token is replaced where it stands, under its id', () => {
  const board = new TokenBoard('红波各10')
  const wave = board.append({ kind: '属性', start: 0, end: 1, normalized: '红波' })
  board.append({ kind: '介词', start: 2, end: 3, normalized: '各' })
  board.replace(wave, { ...wave, end: 2 })
  expect(told(board.tokens)).toBe('属性〈红波〉 介词〈各〉')
  expect(board.tokens[0]?.id).toBe(wave.id)
  expect(board.overlapsAny({ start: 1, end: 2 })).toBe(true)
  expect(() => board.replace(wave, wave)).toThrow()
})

test('every match outside the excluded ranges, read by its scan text and its written text', () => {
  const board = new TokenBoard('０１ ０２ ０３')
  board.addMatches('号码', '01 02 03'.matchAll(/\d+/g), (surface, raw) => `${surface}=${raw}`, [{ start: 3, end: 4 }])
  expect(told(board.tokens)).toBe('号码 01=０１〈０１〉 号码 03=０３〈０３〉')
})

test('claims of amounts', () => {
  const board = new TokenBoard('各10.5')
  for (const end of [3, 3, 6]) board.claimAmount({ start: 1, end })
  board.releaseAmount({ start: 1, end: 3 })
  expect(board.amountRanges).toHaveLength(2)
  board.releaseAmountsWithin({ start: 1, end: 5 })
  expect(board.amountRanges).toEqual([{ start: 1, end: 6 }])
  board.releaseAmount({ start: 1, end: 6 })
  board.claimAmount({ start: 4, end: 6 })
  expect([1, 3, 4].map((start) => board.isClaimed({ start, end: start + 1 }))).toEqual([false, false, true])
})
