import { expect, test } from 'vitest'
import { normalizeSemanticSlotValue, type SlotName, semanticControlledAliasSurfaces } from './slot-values'

test.each<[slot: SlotName, written: string, normal: string | undefined]>([
  ['number', '12', undefined],
  ['zodiac', '鼠', undefined],
  ['attribute', '红波', undefined],
  ['amount', '10', undefined],

  ['number', '十', '10'],
  ['number', '一十五', '15'],
  ['number', '壹拾伍', '15'],
  ['number', '贰拾', '20'],
  ['number', '四十九', '49'],
  ['number', '五十', undefined],
  ['number', '零', undefined],
  ['number', '佰', undefined],
  ['number', '', undefined],

  ['number', '一', '01'],
  ['tail', '一', '1'],

  ['number', 'l6', '16'],
  ['number', 'O5', '05'],
  ['number', '1o', '10'],
  ['number', '4O', '40'],
  ['number', '5O', undefined],
  ['number', '0O', undefined],
  ['amount', '1o', '10'],
  ['amount', '|O', '10'],
  ['amount', '千五', '1500'],

  ['zodiac', '⻢', '马'],
  ['zodiac', '⾺', '马'],
  ['zodiac', '㔫', '龙'],
  ['zodiac', '猴子', '猴'],
  ['zodiac', '马骝', '猴'],

  ['attribute', '双', '双数'],
  ['attribute', '单', undefined],
  ['attribute', '兰', '蓝波'],
  ['attribute', '红色大', '红大'],
  ['attribute', '綠單', '绿单'],
  ['attribute', '雙數', '双数'],
  ['attribute', '两头', '2头'],
  ['attribute', '九尾', '9尾'],
])('%s %s is %s', (slot, written, normal) => {
  expect(normalizeSemanticSlotValue(slot, written)?.normalizedValue).toBe(normal)
})

test('patterns are made of every written form, longest first', () => {
  const lengths = semanticControlledAliasSurfaces('number').map(({ length }) => length)
  expect(lengths).toEqual(lengths.toSorted((a, b) => b - a))
})
