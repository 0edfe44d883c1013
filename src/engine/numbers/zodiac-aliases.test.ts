import { expect, test } from 'vitest'
import { isZodiacAttributeWord, ZODIAC_ATTRIBUTE_WORDS, zodiacsOfAttribute } from './zodiac-aliases'

test.each([
  ['白边肖', '鼠牛虎鸡狗猪'],
  ['才子', '龙虎猪'], // as the word tells them, not as the years go
  ['家禽', '牛马羊鸡狗猪'],
  ['六合', undefined], // groups of signs
  ['土肖', undefined], // in doubt
  ['生肖', undefined],
  ['变', undefined],
  ['变肖', '虎猴'],
  [' 家禽', undefined],
  ['constructor', undefined],
])('%s is %s', (word, zodiacs) => expect(zodiacsOfAttribute(word)?.join('')).toBe(zodiacs))

test('words in doubt are known, but not read in messages', () => {
  expect(['家禽', '六合', '土肖', '变'].map(isZodiacAttributeWord)).toEqual([true, true, true, false])
  const words = ZODIAC_ATTRIBUTE_WORDS
  expect([words.length, new Set(words).size]).toEqual([248, 248])
  expect([words[0], words[7], words.at(-1)]).toEqual(['春东风生肖', '白边生肖', '书'])
  expect(words).not.toContain('土肖')
})
