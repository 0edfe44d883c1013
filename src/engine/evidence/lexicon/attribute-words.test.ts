/*
 * Runs the attribute, zodiac and number patterns over short sample texts and compares every match
 * in order. The pieces are plain strings or patterns with a source, so each test compiles its own
 * global expression. Samples mix words that must be found with near misses that must be left out.
 */
import { expect, test } from 'vitest'
import {
  ATTRIBUTE_DIRECT_PATTERN,
  CONTROLLED_NUMBER_CANDIDATE_PATTERN,
  IMPLICIT_WEAK_CONNECTOR_ROLE_SURFACES,
  NUMBER_ATTRIBUTE_SLOT_PATTERN,
  PACKAGE_NUMBER_SIZE_CLASSIFIER_PATTERN,
  SINGLE_ATTRIBUTE_PATTERN,
  ZODIAC_ATTRIBUTE_ALIAS_PATTERN,
  ZODIAC_SELECTION_ATOM_PATTERN,
  ZODIACS,
} from './attribute-words'

test('the zodiacs', () => expect([...ZODIACS].sort()).toEqual([...'鼠牛虎兔龙蛇马羊猴鸡狗猪'].sort()))

// 篮波 stays out although 兰波 is found, and 大 alone is too short for the direct pattern.
test.each([
  [
    'direct',
    ATTRIBUTE_DIRECT_PATTERN,
    '红单数 合数单 篮波 兰波 家禽肖 綠雙 1头单 大',
    '红单 合数单 兰波 家禽肖 綠雙 1头单',
  ],
  ['of one character', SINGLE_ATTRIBUTE_PATTERN, '大金红琴鼠', '大 金 琴'],
  ['for several zodiacs', ZODIAC_ATTRIBUTE_ALIAS_PATTERN, '家禽生肖 野兽 画', '家禽生肖 野兽'],
  ['of size', PACKAGE_NUMBER_SIZE_CLASSIFIER_PATTERN, '大号 小号 大数', '大号 小号'],
])('attributes %s', (_, piece, text, found) => {
  expect(text.match(new RegExp(piece, 'gu'))?.join(' ')).toBe(found)
})

test('an attribute or the number of a head or tail', () => {
  expect('12 尾 三头 红波 尾'.match(new RegExp(NUMBER_ATTRIBUTE_SLOT_PATTERN.source, 'gu'))).toEqual([
    '12 尾',
    '三头',
    '红波',
  ])
})

// 十二 comes back whole, never as 十, and 05 is no candidate because it is already plain digits.
test('numbers and zodiacs in other writings', () => {
  expect('十二 l5 比6 1o 05'.match(new RegExp(CONTROLLED_NUMBER_CANDIDATE_PATTERN, 'gu'))).toEqual([
    '十二',
    'l5',
    '比6',
    '1o',
  ])
  // Look-alikes are tried before the bare characters, so 兔子 is not cut to 兔.
  expect('兔子免馬牛人'.match(new RegExp(ZODIAC_SELECTION_ATOM_PATTERN, 'gu'))).toEqual(['兔子', '免', '馬', '牛'])
})

// With lengths falling, a last length of 1 proves that no surface is empty.
test('words with a role stand longest first and are never empty', () => {
  const lengths = IMPLICIT_WEAK_CONNECTOR_ROLE_SURFACES.map((surface) => surface.length)
  expect(lengths).toEqual(lengths.toSorted((a, b) => b - a))
  expect(lengths.at(-1)).toBe(1)
  const words = ['新澳', '特码', '鼠', '红波', '各号', '元', '撤销', '家禽', '枚']
  expect(words.filter((word) => !IMPLICIT_WEAK_CONNECTOR_ROLE_SURFACES.includes(word))).toEqual([])
})
