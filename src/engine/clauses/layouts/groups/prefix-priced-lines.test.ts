/*
 * Feeds texts with a price in front of the groups to the recogniser and compares a short rendering
 * of the scope with the expected one. Rows with undefined are texts that it must refuse as a
 * whole, such as plain dotted lines, a single group, a short group or a leftover number.
 */
import { expect, test } from 'vitest'
import { inShort, NO_NESTED_BUILDS } from '../../messages-for-tests'
import { orderOf } from '../../segmentation/orders-for-tests'
import { prefixPricedGroupedLinesScope } from './prefix-priced-lines'

const group = (numbers: string): string => `三中三: ${numbers} = 10 per-source-group`
const TWO_GROUPS = `${group('01 02 03')} | ${group('04 05 06')} | [multi-tier-linked-zodiac]`

test.each([
  ['三中三每组10\n(01.02.03)\n(04.05.06)', TWO_GROUPS],
  ['三中三每组10元(01.02.03)\n(04.05.06)', TWO_GROUPS],
  ['三中三每组10\n01+02+03\n 04＋05 + 06', TWO_GROUPS],
  ['三中三每组10\n01.02.03\n04.05.06', undefined],
  ['三中三每组10\n[01.02.03]\n[04.05.06]', undefined],
  ['三中三每组10\n(01.02.03)', undefined],
  ['三中三每组10\n(01.02.03)\n(04.05)', undefined],
  ['三中三每组10\n(01.02.03)\n(04.05.06)\n07', undefined],
  ['三中三每组0\n(01.02.03)\n(04.05.06)', undefined],
  ['三中三(01.02.03)每组10\n(04.05.06)', undefined],
  [
    '三中三每组10\n(01.02.03)\n(04.05.06.07)复',
    `${group('01 02 03')} | 三中三: 04 05 06 07 = 10 per-generated-combination | [multi-tier-linked-zodiac]`,
  ],
  ['三中三每组10复\n(01.02.03)\n(04.05.06.07)', undefined], // 复 is for its own line
  ['五不中每组10\n(01.02.03.04.05)\n(01.02.03.04.05.06)复', undefined], // 不中 takes no pools
])('%j', (text, expected) => {
  const message = orderOf(text)
  const model = prefixPricedGroupedLinesScope(message, NO_NESTED_BUILDS)
  // A refusal is undefined and skips inShort, so one table can hold accepted and refused texts.
  expect(model && inShort(message, model)).toBe(expected)
})

// The space behind the first bracket stays in its range, but \r\n does not, and the price line
// belongs to neither order.
test('an order is the whole line, without what ends it', () => {
  const text = '三中三每组10元\r\n(01.02.03) \r\n(04.05.06)'
  const model = prefixPricedGroupedLinesScope(orderOf(text), NO_NESTED_BUILDS)
  const lines = model?.clauses.map(({ sourceRange: { start, end } }) => text.slice(start, end))
  expect(lines).toEqual(['(01.02.03) ', '(04.05.06)'])
})
