import { expect, test } from 'vitest'
import { normalizeSemanticSlotValue, type SlotName, semanticControlledAliasSurfaces } from './slot-values'

test.each<[slot: SlotName, written: string, normal: string | undefined, reason?: string]>([
  ['number', '12', undefined],
  ['zodiac', '鼠', undefined],
  ['attribute', '红波', undefined],
  ['amount', '10', undefined],

  ['number', '十', '10', 'chinese-number-equivalent'],
  ['number', '一十五', '15', 'chinese-number-equivalent'],
  ['number', '壹拾伍', '15', 'chinese-number-equivalent'],
  ['number', '贰拾', '20', 'chinese-number-equivalent'],
  ['number', '四十九', '49', 'chinese-number-equivalent'],
  ['number', '五十', undefined],
  ['number', '零', undefined],
  ['number', '佰', undefined],
  ['number', '', undefined],

  ['number', '一', '01', 'chinese-number-equivalent'],
  ['tail', '一', '1', 'chinese-number-attribute-equivalent'],
  ['tail', '７', undefined],

  ['number', 'l6', '16', 'controlled-number-ocr'],
  ['number', 'O5', '05', 'controlled-number-ocr'],
  ['number', '1ｏ', '10', 'controlled-number-ocr'],
  ['number', '４Ｏ', '40', 'controlled-number-ocr'],
  ['number', '5O', undefined],
  ['number', '0O', undefined],
  ['amount', '1o', '10', 'controlled-amount-ocr'],
  ['amount', '|O', '10', 'controlled-amount-ocr'],
  ['amount', '千五', '1500', 'controlled-colloquial-amount'],

  ['number', '1２', '12', 'fullwidth-numeric-equivalent'],
  ['number', '０５', '05', 'fullwidth-numeric-equivalent'],
  ['number', '１．５', undefined],
  ['amount', '１０．50', '10.50', 'fullwidth-numeric-equivalent'],
  ['amount', '１，０００', undefined],
  ['attribute', '５', '5', 'fullwidth-numeric-equivalent'],
  ['attribute', '５５', undefined],

  ['zodiac', '⻢', '马', 'traditional-zodiac-equivalent'],
  ['zodiac', '⾺', '马', 'traditional-zodiac-equivalent'],
  ['zodiac', '㔫', '龙', 'controlled-zodiac-ocr'],
  ['zodiac', '猴子', '猴', 'colloquial-zodiac-equivalent'],
  ['zodiac', '马骝', '猴', 'colloquial-zodiac-equivalent'],

  ['attribute', '双', '双数', 'controlled-attribute-ocr'],
  ['attribute', '单', undefined],
  ['attribute', '兰', '蓝波', 'controlled-attribute-ocr'],
  ['attribute', '红色大', '红大', 'long-form-attribute-equivalent'],
  ['attribute', '綠單', '绿单', 'traditional-attribute-equivalent'],
  ['attribute', '雙數', '双数', 'traditional-attribute-equivalent'],
  ['attribute', '两头', '2头', 'chinese-number-attribute-equivalent'],
  ['attribute', '九尾', '9尾', 'chinese-number-attribute-equivalent'],
])('%s %s is %s', (slot, written, normal, reason) => {
  const found = normalizeSemanticSlotValue(slot, written)
  expect([found?.normalizedValue, found?.reasonCode]).toEqual([normal, reason])
})

test('what is found out is told with its proof, in this order', () => {
  expect(JSON.stringify(normalizeSemanticSlotValue('number', '壹'))).toBe(
    '{"slot":"number","rawValue":"壹","normalizedValue":"01","confidence":"high",' +
      '"reasonCode":"chinese-number-equivalent","knowledgeId":"ontology.selection.chinese-number-capability-slot"}',
  )
})

test('patterns are made of every written form, longest first', () => {
  const lengths = semanticControlledAliasSurfaces('number').map(({ length }) => length)
  expect(lengths).toEqual(lengths.toSorted((a, b) => b - a))
})
