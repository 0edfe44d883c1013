/*
 * Checks when words, numbers and prices add up to an order, from a loose reading that bears
 * unknown words to strict patterns for a whole text. The last test guards the loose reading
 * against patterns that backtrack over long runs.
 */
import { describe, expect, test } from 'vitest'
import { cpuMs } from '../../../tests/cpu-time'
import {
  COMPLETE_ENVELOPE_AMOUNT_PATTERN,
  hasTightNumberLabelPriceRelation,
  holdsOnlyKnownParts,
  holdsOrderStructure,
  punctuatedInlineContainsPricedBusiness,
} from './order-structure'

describe('order text', () => {
  // An unknown word is borne only behind a number to bet on, or behind a play with its selection,
  // and then a price must follow. So 01谢谢各10 passes, while 张三01各10 stops at its first character.
  // 张三24，10元 stops there too, but a separate pattern finds the number, the comma and the amount
  // with its unit.
  test.each([
    ['特码01', true],
    ['01.02各10', true],
    ['鼠牛各十', true],
    ['买鼠', true],
    ['01 02 03', false], // nothing says what for
    ['鼠10', false],
    ['特码', false],
    // Words that nobody knows
    ['01各10谢谢', true],
    ['01谢谢各10', true],
    ['特码鼠哈各10', true],
    ['鼠哈各10', false], // a name may begin with a sign
    ['张三01各10', false],
    ['01各谢谢', false],
    ['01谢谢10', false],
    // A price told by its unit
    ['张三24，10元', true],
    ['张三10号，20元', true],
    ['10号哈20元', true],
    ['10号鼠20元', false],
    ['10哈20元', false],
    ['10号哈20', false],
    ['马总', false],
    ['大海', false],
  ])('%s: %s', (text, expected) => expect(holdsOrderStructure(text)).toBe(expected))

  test('behind a draw period known words and numbers are enough', () => {
    // 鼠10 is no order above but passes here, for only an unknown character fails.
    expect(['01到12 13', '鼠10', '特码', '', '01 张三', '24，10元张'].map(holdsOnlyKnownParts)).toEqual([
      ...[true, true, true, true],
      ...[false, false],
    ])
  })
})

// Region words are skipped first, and the rest must fit as a whole. 特码 is not skipped, and only
// blanks may part label and price.
test.each([
  ['48号85', true],
  ['10.号十', true],
  ['10.号10斤', true],
  ['澳门，新48號 8.5元，11 12:13。', true],
  ['48号：85', false],
  ['48号85谢', false],
  ['特码48号85', false],
  ['48 85', false],
])('number, label and price in %s: %s', (text, expected) =>
  expect(hasTightNumberLabelPriceRelation(text)).toBe(expected),
)

// Selection and price are searched apart, so in 一个数5 the 5 serves as both.
test.each([
  ['。01各10', true],
  ['鼠、牛每个号 十', true],
  ['一个数5', true],
  ['红，数各5', true],
  ['各十', false],
  ['鼠各〇', false],
  ['01 10', false],
])('something to bet on and a price for each in %s: %s', (text, expected) =>
  expect(punctuatedInlineContainsPricedBusiness(text)).toBe(expected),
)

test.each([
  ['20', true],
  ['1.5 元', true],
  ['3百块', true],
  ['二十', true],
  ['1.元', false],
  ['20元多', false],
  ['元', false],
])('%s is a whole amount: %s', (text, expected) => expect(COMPLETE_ENVELOPE_AMOUNT_PATTERN.test(text)).toBe(expected))

test('long runs of blanks, digits and commas cost no more than their length', () => {
  // The x at the end makes a match fail late, when a pattern would try every split of the run.
  const runs = [' ', '1', ',', '1 ', ',3', '一'].map((unit) => unit.repeat(30_000))
  const started = cpuMs()
  for (const run of runs) for (const head of ['', '1号2', '1 2']) holdsOrderStructure(`${head}${run}x`)
  expect(cpuMs() - started).toBeLessThan(1_000)
})
