/*
 * Checks how amounts are shown, rounded, compared and read from typed text, mostly where binary
 * fractions or odd input would mislead.
 */
import { expect, test } from 'vitest'
import { amountText, roundHalfUp, sameAmount, typedNumber } from './amounts'

test.each([
  [0.1 + 0.2, '0.3'],
  [1.1 * 100, '110'],
  [-0, '0'],
  ['12.50', '12.5'],
  [1e21, '1e+21'],
  [2.5e-7, '2.5e-7'],
  [undefined, '—'],
  [Number.POSITIVE_INFINITY, '—'],
])('%s reads %s', (amount, text) => expect(amountText(amount)).toBe(text))

test('halves go up, for the house and against it', () => {
  expect([2.5, 2.4, -2.5, -2.6].map(roundHalfUp)).toEqual([3, 2, -2, -3])
})

test('amounts differ by what a person would see, however large they are', () => {
  expect(sameAmount(0.1 + 0.2, 0.3)).toBe(true)
  expect(sameAmount(3e9 * 1.1, 3.3e9)).toBe(true)
  // The tolerance grows with the amounts; at 3.3e9 it is about 0.00001, far less than 0.01.
  expect(sameAmount(3.3e9, 3.3e9 + 0.01)).toBe(false)
})

// `Number` alone would read '0x10' as 16; the pattern refuses it first.
test.each([
  [' ', null],
  ['.5', 0.5],
  ['1e3', 1000],
  ['0x10', Number.NaN],
  ['5元', Number.NaN],
])('%j is read as %s', (text, number) => expect(typedNumber(text)).toBe(number))
