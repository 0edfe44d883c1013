/*
 * Pins the arithmetic of prices down to the last digit: reading and writing decimal text,
 * multiplying by a count, comparing with a subtotal and adding up. The tables compare with toBe,
 * which holds NaN equal to NaN, so a refused input is an expected value like the others.
 */
import { expect, test } from 'vitest'
import {
  decimalText,
  decimalValue,
  exactSum,
  semanticCountedAmount,
  semanticCountedAmountMatches,
  validateSemanticBoundPriceAmounts,
} from './exact-amounts'

test.each([
  ['10', 10],
  ['0.5', 0.5],
  ['-10', -10],
  ['', Number.NaN], // nothing written is no amount, not even 0
  ['0x1', Number.NaN],
  ['1e5', Number.NaN],
  ['各', Number.NaN],
])('the number of "%s"', (text, value) => expect(decimalValue(text)).toBe(value))

test('a negative nothing is nothing', () => expect(decimalText(-0)).toBe('0'))

// 0.07 is 7 with exponent -2, so 100 of them are 700e-2, which reads back as 7, while plain
// multiplication gives 7.000000000000001.
test.each([
  [0.1, 3, 0.3],
  [0.07, 100, 7],
  [2.5, 0, 0],
  [1.5e-7, 2, 3e-7],
  [-2.5, 3, -7.5],
  [10, 2.5, Number.NaN],
  [10, -1, Number.NaN],
  [Number.NaN, 1, Number.NaN],
  [1e308, 10, Number.NaN],
  [1.5, Number.MAX_SAFE_INTEGER, 13510798882111486], // 13510798882111486.5 lies between two numbers
])('%d for each of %d is %d', (unitAmount, count, total) =>
  expect(semanticCountedAmount(unitAmount, count)).toBe(total),
)

test.each([
  [0.1, 3, 0.3, true],
  [0.5, 3, 1.4, false],
  [10, 3, 30, true],
  [10, 3, 30.000000000000004, false],
  [1e21, 3, 3e21, true],
  [0.5, 2.5, 1.25, false],
  [10, -1, -10, false],
  [Number.NaN, 1, Number.NaN, false],
])('%d for each of %d makes %d: %s', (unitAmount, count, subtotal, matches) =>
  expect(semanticCountedAmountMatches(unitAmount, count, subtotal)).toBe(matches),
)

// Plain addition from the left loses the 0.5 beside 1e21 and ends at 0. Here all three amounts are
// counted in tenths, which leaves 5 tenths.
test.each([
  [[0.1, 0.2], 0.3],
  [[1e21, 0.5, -1e21], 0.5],
  [[], 0],
  [[1, Number.NaN], Number.NaN],
])('the sum of %j is %d', (amounts, sum) => expect(exactSum(amounts)).toBe(sum))

test.each([
  [[], ['missing-amount']],
  [[10, 10], ['amount-scope-conflict']],
  [[0], ['non-positive-amount']],
  [[Number.NaN], ['non-positive-amount']],
  [[0.5], []],
  [[1_000_000], []],
  [[1_000_000.01], ['amount-exceeds-limit']],
])('%j as one price: %j', (amounts, reasons) => expect(validateSemanticBoundPriceAmounts(amounts)).toEqual(reasons))
