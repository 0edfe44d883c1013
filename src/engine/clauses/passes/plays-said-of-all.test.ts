/*
 * Checks that 牛5, which has no play of its own, is played as 特肖 like 鼠5 before it and keeps its
 * price.
 */
import { expect, test } from 'vitest'
import { inShort } from '../messages-for-tests'
import { clausesOf } from './clauses-for-tests'
import { playSignsAlike } from './plays-said-of-all'

test('signs that a word has torn from their list are played as it is', () => {
  const { message, model } = clausesOf('玩法〈特肖〉 生肖〈鼠〉 金额〈5〉', '生肖〈牛〉 金额〈5〉')
  expect(inShort(message, playSignsAlike(message, model))).toBe(
    '特肖: 鼠 = 5 per-selection | 特肖: 牛 = 5 per-selection',
  )
})
