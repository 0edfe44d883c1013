import { expect, test } from 'vitest'
import {
  resolveAtomicAttributeFromRegistry,
  resolveAttributeFromRegistry,
  resolveAttributeIntersectionFromRegistry,
  resolveGroupedAttributeIntersectionFromRegistry,
  resolveZodiacAttributeSelectionFromRegistry,
  resolveZodiacSelectionFromRegistry,
} from './attribute-registry'

/** The numbers, or why there are none. */
function told(
  resolution: ReturnType<
    | typeof resolveZodiacSelectionFromRegistry
    | typeof resolveAttributeFromRegistry
    | typeof resolveAttributeIntersectionFromRegistry
  >,
): string {
  if (!resolution.ok) return resolution.reason
  return ('resolvedValues' in resolution ? resolution.resolvedValues : resolution.expandedValues).join(' ')
}

const HE_DAN = '01 03 05 07 09 10 12 14 16 18 21 23 25 27 29 30 32 34 36 38 41 43 45 47 49'
const GREEN_EVEN = '06 16 22 28 32 38 44'

test.each([
  ['3尾', '03 13 23 33 43', 'number-tail'],
  ['0头', '01 02 03 04 05 06 07 08 09', 'number-head'],
  ['合单', HE_DAN, 'digit-sum-parity'],
  ['合数单', HE_DAN, 'digit-sum-parity'],
  ['绿双', GREEN_EVEN, 'half-wave'],
  ['7段', '43 44 45 46 47 48 49', 'source-number-attribute'],
  ['夫妻', '01 13 25 37 49 12 24 36 48', 'zodiac-attribute'],
])('%s: %s, %s', (attribute, codes, attributeFamily) => {
  const resolution = resolveAttributeFromRegistry(attribute)
  expect(told(resolution)).toBe(codes)
  expect(resolution).toMatchObject({ attributeFamily })
})

test.each(['六合', '土肖', '5头', '红波 ', '随便'])('%s is no attribute', (attribute) => {
  expect(told(resolveAttributeFromRegistry(attribute))).toBe('attribute-not-supported')
  expect(told(resolveAtomicAttributeFromRegistry(attribute))).toBe('attribute-not-supported')
})

test('signs are told where signs are asked for', () => {
  expect(told(resolveZodiacAttributeSelectionFromRegistry('家禽'))).toBe('牛 马 羊 鸡 狗 猪')
  expect(told(resolveZodiacAttributeSelectionFromRegistry('红波'))).toBe('attribute-not-supported')
})

test.each([
  [['羊', '鼠'], '12 24 36 48 07 19 31 43'],
  [['鼠', '鼠'], '07 19 31 43 07 19 31 43'],
  [['鼠', '龍'], 'zodiac-not-supported'],
  [[], 'zodiac-not-supported'],
])('the numbers of %j', (zodiacs, codes) => expect(told(resolveZodiacSelectionFromRegistry(zodiacs))).toBe(codes))

test.each([
  [['红波', '单数'], '01 07 13 19 23 29 35 45'],
  [['红波', '单数', '4头'], '45'],
  [['红波'], 'operand-count-unsupported'],
  [['红波', '蓝波'], 'empty-intersection'],
  [['红波', '家禽'], '01 08 12 13 18 24 30 34 45 46'],
  [['红波', '六合'], 'attribute-not-supported'],
])('what %j share', (attributes, codes) =>
  expect(told(resolveAttributeIntersectionFromRegistry(attributes))).toBe(codes),
)

test('each side of an intersection is a choice, and the left one gives the order', () => {
  const resolution = resolveGroupedAttributeIntersectionFromRegistry(['1头', '红波'], ['单数'])
  expect(told(resolution)).toBe('11 13 15 17 19 01 07 23 29 35 45')
  expect(resolution).toMatchObject({ canonicalAttributes: ['1头', '红波', '单数'] })
  expect(told(resolveGroupedAttributeIntersectionFromRegistry([], ['单数']))).toBe('operand-count-unsupported')
})
