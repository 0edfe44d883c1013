import { expect, test } from 'vitest'
import { inShort } from '../messages-for-tests'
import { clausesOf } from './clauses-for-tests'
import { playAllAsSaid, playSignsAlike } from './plays-said-of-all'

// What is said of all rules the signs without a play of their own.
test.each([
  ['噪声〈都是〉 玩法 平特一肖〈平特〉', '平特: 虎 = 50 per-selection'],
  ['玩法 平特一肖〈平特〉', '虎 = 50 per-selection'],
])('虎50 兔50 %s', (title, first) => {
  const { message, model } = clausesOf('生肖〈虎〉 金额〈50〉', `生肖〈兔〉 金额〈50〉 ${title}`)
  expect(inShort(message, playAllAsSaid(message, model)).split(' | ')[0]).toBe(first)
})

test('signs that a word has torn from their list are played as it is', () => {
  const { message, model } = clausesOf('玩法〈特肖〉 生肖〈鼠〉 金额〈5〉', '生肖〈牛〉 金额〈5〉')
  expect(inShort(message, playSignsAlike(message, model))).toBe(
    '特肖: 鼠 = 5 per-selection | 特肖: 牛 = 5 per-selection',
  )
})
