import { expect, test } from 'vitest'
import { inTextOrder, tokenIndex } from './token-index'
import { told, written } from './tokens-for-tests'

const tokens = written('玩法〈二连肖〉 生肖〈鼠〉 噪声〈\n〉 生肖〈牛〉 介词〈各〉 金额〈10〉')
const index = tokenIndex(tokens)

test('nearest neighbours by place and kind', () => {
  const niu = index.startingAt(5)[0]
  expect(niu?.raw).toBe('牛')
  expect(index.before(5, '生肖', '玩法')?.raw).toBe('鼠')
  expect(index.before(5)?.raw).toBe('\n')
  expect(index.before(2)).toBeUndefined()
  expect(index.after(4, '金额', '介词')?.raw).toBe('各')
  expect(index.after(5)?.raw).toBe('牛')
  expect(index.after(9)).toBeUndefined()
})

test('by line, kind, edge and id', () => {
  expect(told(index.onLine(2))).toBe('生肖〈牛〉 介词〈各〉 金额〈10〉')
  expect(told(index.ofKind('生肖'))).toBe('生肖〈鼠〉 生肖〈牛〉')
  expect(told(index.endingAt(3))).toBe('玩法〈二连肖〉')
  expect(index.withId('evidence-5')?.raw).toBe('各')
})

test('a list has one index', () => expect(tokenIndex(tokens)).toBe(index))

test('a list out of order answers by the places in the text', () => {
  const reversed = tokens.toReversed()
  expect(tokenIndex(reversed).before(6, '生肖')?.raw).toBe('牛')
  expect(tokenIndex(reversed).after(0, '生肖')?.raw).toBe('鼠')
  expect(inTextOrder(reversed)).toEqual(tokens)
  expect(inTextOrder(tokens)).toBe(tokens)
})
