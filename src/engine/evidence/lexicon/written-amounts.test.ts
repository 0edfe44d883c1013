/*
 * Fixes what counts as a written amount, where it begins in a text and what it is worth. Finding
 * and valuing are separate steps: the pattern picks a piece out of running text, while the value
 * functions take a piece that is already cut out and answer NaN when it has no value. The
 * remaining tests cover units, the end of an amount and amounts that may be drawn numbers.
 */
import { expect, test } from 'vitest'
import {
  AMOUNT_TEXT,
  chineseAmountValue,
  GROUPED_AMOUNT_BOUNDARY,
  isPossibleNumberPoolAmount,
  NON_AMOUNT_QUANTITY_UNIT_TEXT,
  semanticAmountValue,
  UNIT_TEXT,
} from './written-amounts'

// biome-ignore format: a table
test.each<[string, number]>([
  ['十', 10], ['5千', 5000], ['十五', 15], ['1万2', 12000], ['二十五', 25], ['1万12', 10012],
  ['一百五', 150], ['10万', 100000], ['一百零五', 105], ['一百十', 110], ['十5', 15], ['一千零五十', 1050],
  ['1千05', 1500], ['两千零三', 2003], ['1.5', 1.5], ['三千五', 3500], ['1,000', 1000], ['一万五', 15000],
  ['12,345.5', 12345.5], ['一万零五', 10005], ['三万五千二', 35200], ['1.5万', 15000], ['十二万', 120000], ['0.5万', 5000],
  ['两百万', 2000000], ['1.5十', 15], ['壹佰', 100], ['两点五百', 250], ['零', 0], ['十点零五', 10.05],
  ['两', 2], ['零点五', 0.5], ['三.五万', 35000],
])('%s is worth %d', (amount, value) => expect(chineseAmountValue(amount)).toBe(value))

// The fraction may not outrun its magnitude: 17.29拾 has two places where 拾 allows one. 三.五 fails
// though 三.五万 is 35000, and 20元 fails because no unit is stripped.
test.each([
  '15千',
  '1,00',
  '万',
  '一万万',
  '三.五',
  '百',
  '两点',
  '十十',
  '1.5点5',
  '17.29拾', // of 05.17.29拾元
  '五十点六九二', // less than a cent
  '200,200', // the same price twice
  '零五',
  '1,000万',
  '一百零',
  '一京',
  '一千零零五',
  '廿五',
  '一百一千',
  '20元',
])('%s is no amount', (text) => expect(chineseAmountValue(text)).toBeNaN())

test('what only the context makes an amount', () => {
  // 负 alone leaves an empty operand, which gives NaN; toEqual holds NaN equal to itself.
  const written = ['负20', '负 五十', 'l0', '千五', '10', '负']
  expect(written.map(semanticAmountValue)).toEqual([-20, -50, 10, 1500, 10, Number.NaN])
})

// Each amount with the place where it begins.
test.each([
  ['各10元', '10@1'],
  ['1.5万', '1.5万@0'],
  ['一共30', '30@2'],
  ['30一共', '30@0'],
  ['5十元', '5十@0'],
  ['1,000.5', '1,000.5@0'],
  ['12,13,100', '12@0 13@3 100@6'], // numbers, and not 13100
  ['十二点五', '十二点五@0'],
  ['1万2千', '1万2千@0'],
  ['22号一百44号二十', '22@0 一百@3 44@5 二十@8'],
  ['10亿', '10@0'],
  ['10亿5', '5@3'],
  ['10.5.6', '5.6@3'],
  ['5廿', ''],
  ['1O', ''], // 10, not 1
  ['10OK', '10@0'],
  ['50点', '50@0'],
  ['3.点5', '3@0 5@3'],
  ['8 千', '8@0 千@2'],
  ['两个', '两@0'],
])('amounts of %s', (text, amounts) => {
  // The index shows where the scan resumed: in 10.5.6 both 10 and 10.5 are refused because another
  // point and digit follow, so 5.6 at 3 is left.
  const found = Array.from(text.matchAll(new RegExp(AMOUNT_TEXT, 'gu')), (match) => `${match[0]}@${match.index}`)
  expect(found.join(' ')).toBe(amounts)
})

test('12, 十二 and 01.02.03 may be numbers', () => {
  // 01.50 fails since every part must be a number that can be drawn, and 50 is not.
  const written = ['12', '十二', '01.02.03', '1.5', '50', '0', '2点5', '01.50']
  expect(written.filter(isPossibleNumberPoolAmount)).toEqual(['12', '十二', '01.02.03', '1.5'])
})

test('units of money and of quantity', () => {
  const units = [...'元块米圆斤文蚊支井闷快亿#¥个注组门数']
  // Anchored at both ends, so a unit counts only as a whole. 门 is in neither set, as only context
  // makes it a unit.
  const matching = (piece: string) => units.filter((unit) => new RegExp(`^${piece}$`, 'u').test(unit)).join('')
  expect(matching(UNIT_TEXT)).toBe('元块米圆斤文蚊支井闷快#¥')
  expect(matching(NON_AMOUNT_QUANTITY_UNIT_TEXT)).toBe('个注组')
})

test('an amount has ended', () => {
  expect(['元', '，20', '', ' 5', '组', '5'].filter((rest) => GROUPED_AMOUNT_BOUNDARY.test(rest))).toEqual([
    '元',
    '，20',
    '',
    ' 5',
  ])
})
