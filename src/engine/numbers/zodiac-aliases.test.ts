import { expect, test } from 'vitest'
import {
  getZodiacAttributeAlias,
  MATCHABLE_ZODIAC_ATTRIBUTE_ALIASES,
  resolveZodiacAttributeAlias,
} from './zodiac-aliases'
import type { Zodiac } from './zodiac-table'

test.each<[alias: string, zodiacs: string | undefined, anchor?: Zodiac]>([
  ['白边肖', '鼠牛虎鸡狗猪'],
  ['才子', '龙虎猪'], // as the word tells them, not as the years go
  ['家禽', '牛马羊鸡狗猪', '鼠'],
  ['六合', undefined],
  ['六合', '龙鸡', '鸡'],
  ['三合肖', '兔羊猪', '猪'],
  ['土肖', undefined], // in doubt
  ['生肖', undefined, '猪'],
  ['变', undefined],
  ['变肖', '虎猴'],
  [' 家禽', undefined],
  ['constructor', undefined],
])('%s is %s', (alias, zodiacs, anchor) => {
  expect(resolveZodiacAttributeAlias(alias, anchor)?.join('')).toBe(zodiacs)
})

test('words in doubt are known, but not read in messages', () => {
  expect(getZodiacAttributeAlias('土肖')?.pendingReason).toBe('根表前后定义不一致')
  const words = MATCHABLE_ZODIAC_ATTRIBUTE_ALIASES.map(({ alias }) => alias)
  expect([words.length, new Set(words).size]).toEqual([248, 248])
  expect([words[0], words[7], words.at(-1)]).toEqual(['春东风生肖', '白边生肖', '书'])
  expect(words).not.toContain('土肖')
})

test('whoever changes an answer changes nothing else', () => {
  resolveZodiacAttributeAlias('家禽')?.pop()
  expect(resolveZodiacAttributeAlias('家禽')).toHaveLength(6)
})
