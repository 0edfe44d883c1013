/*
 * Checks the short token notation both ways: a note that `written` reads and the telling functions
 * write again must come out unchanged, and a broken note or absent text must throw.
 */
import { expect, test } from 'vitest'
import { textOf, told, toldWithKnowledge, written } from './tokens-for-tests'

test.each([
  '玩法〈二连肖〉 生肖〈鼠〉 生肖〈牛〉 介词〈各〉{pricing.per-selection} 金额〈10〉',
  '介词 各组〈组〉 金额 10〈1️⃣0️⃣〉{ontology.amount.money-unit}',
  '号码〈12〉 介词 各〈〉 金额 20〈二十〉', // a connector that is meant, not written
  '噪声 group-boundary〈〈〉 生肖〈鼠〉 噪声 〈〉〉 噪声〈\n 〉', // brackets, an empty value, a line break
  '',
])('%s', (note) => expect(toldWithKnowledge(written(note))).toBe(note))

test('tokens are found in their message, also where they share their text', () => {
  const tokens = written('玩法〈平特〉 属性〈平〉 号码〈01〉 号码〈01〉', '平特\n01 01')
  // 平 is not found behind offset 2, so its search starts again at 0, where 平特 starts; the second
  // 01 is found behind the first, at 6.
  expect(tokens.map(({ start, end, line }) => [start, end, line])).toEqual([
    [0, 2, 1],
    [0, 1, 1],
    [3, 5, 2],
    [6, 8, 2],
  ])
  expect(textOf(tokens)).toBe('平特 01 01')
  expect(told(tokens)).toBe('玩法〈平特〉 属性〈平〉 号码〈01〉 号码〈01〉')
})

test.each(['生宵〈鼠〉', '生肖〈鼠', '生肖〈鼠〉 牛', '介词〈各〉{Pricing}'])('%s is no note', (note) =>
  expect(() => written(note)).toThrow(),
)

test('a token must stand in the message', () => expect(() => written('生肖〈牛〉', '鼠')).toThrow())
