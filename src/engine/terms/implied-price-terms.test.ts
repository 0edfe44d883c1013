/*
 * Runs the passes of implied-price-terms over short notes and checks which basis they find and on
 * which piece of text. A note is spelled as a row of tokens, each with its kind, its text in 〈〉
 * and, where a pass asks for it, a knowledge id in {}. Most of the tables go through pricesOf,
 * which turns the terms into one string, so an empty expected string means that the pass leaves
 * the note unpriced.
 */
import { expect, test } from 'vitest'
import { textOf, written } from '../evidence/tokens-for-tests'
import type { TermPass } from './canonical-term'
import {
  amountsBeforeUnit,
  loneSelectionAmount,
  numberAmountPairMarkers,
  placeOrderPrices,
  specialNumberPrices,
} from './implied-price-terms'

/** The bases that a pass finds, each with the text that says so. */
function pricesOf(pass: TermPass, note: string): string {
  const tokens = written(note)
  const text = textOf(tokens)
  // The second argument stands for terms found earlier. It is empty, so no row here covers a gap
  // that already holds a price.
  return pass(tokens, [])
    .map(({ canonicalValue, sourceRange }) => `${canonicalValue}〈${text.slice(sourceRange.start, sourceRange.end)}〉`)
    .join(' ')
}

test.each([
  ['号码〈12〉 介词〈=〉{structure.number-amount-pair} 金额〈50〉', 'per-selection〈=〉'],
  ['号码〈12〉 介词〈=〉{structure.number-amount-pair} 号码〈13〉 金额〈50〉', ''],
  ['号码〈12〉 金额〈5〉 介词〈=〉{structure.number-amount-pair} 金额〈50〉', ''],
])('%s', (note, prices) => expect(pricesOf(numberAmountPairMarkers, note)).toBe(prices))

// A verb prices the selections; only a play of fixed groups, and exactly one group of it, is priced whole.
test.each([
  ['号码〈12〉 命令 place-order〈买〉 金额〈50〉', 'per-selection〈买〉'],
  ['号码〈12〉 号码〈24〉 噪声〈一共〉 命令 place-order〈买〉 金额〈90〉', ''], // 90 for both together
  ['玩法〈包红波〉 属性〈红波〉 命令 place-order〈买〉 金额〈50〉', ''], // one stake for the package
  ['玩法〈三中三〉 号码〈01〉 号码〈02〉 号码〈03〉 命令 place-order〈买〉 金额〈50〉', 'per-source-group〈买〉'],
  [
    '玩法〈三中三〉 号码〈01〉 号码〈02〉 号码〈03〉 号码〈04〉 命令 place-order〈买〉 金额〈50〉',
    'per-selection〈买〉',
  ],
  [
    '玩法〈三中三〉 噪声〈复式〉{grouping.system-combination} 号码〈01〉 号码〈02〉 号码〈03〉 命令 place-order〈买〉 金额〈50〉',
    'per-selection〈买〉',
  ],
])('%s', (note, prices) => expect(pricesOf(placeOrderPrices, note)).toBe(prices))

test('a verb that is also a pair marker is the source of one term', () => {
  // Both 买 tokens cover the same character of 12买50, one as a verb and one as a connector. The
  // pass must join them as two sources of a single term, not return two terms.
  const tokens = written(
    '号码〈12〉 命令 place-order〈买〉 介词〈买〉{structure.number-amount-pair} 金额〈50〉',
    '12买50',
  )
  expect(numberAmountPairMarkers(tokens, []).map(({ sourceTokenIds }) => sourceTokenIds)).toEqual([
    ['evidence-2', 'evidence-3'],
  ])
})

// In 05 directly followed by 10元 the price lies on an empty range, hence 〈〉. One blank between
// them is enough to lose the price, because the two no longer touch and a blank is no sign.
test.each([
  [specialNumberPrices, '号码〈12〉 玩法〈特码〉{structure.special-number-amount} 金额〈50〉', 'per-selection〈特码〉'],
  [specialNumberPrices, '号码〈12〉 玩法〈特码〉{structure.special-number-amount} 介词〈各〉 金额〈50〉', ''],

  [amountsBeforeUnit, '号码〈05〉 噪声〈号〉 金额〈10〉 单位〈元〉', 'per-selection〈号〉'],
  [amountsBeforeUnit, '号码〈05〉 金额〈10〉 单位〈元〉', 'per-selection〈〉'],
  [amountsBeforeUnit, '号码〈05〉 噪声〈 〉 金额〈10〉 单位〈元〉', ''],
  [amountsBeforeUnit, '号码〈05〉 噪声〈号〉 金额〈10〉 噪声〈\n〉 单位〈元〉', ''],
  [amountsBeforeUnit, '号码〈50〉 噪声〈.〉 金额〈10〉 单位〈元〉', ''], // no draw has a 50
  [amountsBeforeUnit, '号码〈05〉 噪声〈.〉 金额〈1.5〉 单位〈元〉', ''],
  [amountsBeforeUnit, '号码〈05〉 噪声〈.〉 号码〈06〉 噪声〈.〉 金额〈10〉 单位〈元〉', ''], // a list, not a price
  [amountsBeforeUnit, '号码〈05〉 噪声〈，〉 号码〈06〉 噪声〈.〉 金额〈10〉 单位〈元〉', 'per-selection〈.〉'],

  [loneSelectionAmount, '号码〈05〉 噪声〈，〉 金额〈10〉 单位〈元〉', 'per-selection〈，〉'],
  [loneSelectionAmount, '号码〈05〉 号码〈06〉 噪声〈，〉 金额〈10〉 单位〈元〉', ''],
  [loneSelectionAmount, '号码〈05〉 噪声〈。〉 号码〈06〉 噪声〈，〉 金额〈10〉 单位〈元〉', 'per-selection〈，〉'],
  [loneSelectionAmount, '玩法〈特码〉 号码〈05〉 噪声〈，〉 金额〈10〉 单位〈元〉', ''],
  [loneSelectionAmount, '属性〈红波〉 噪声〈，〉 金额〈10〉 单位〈元〉', ''], // 包红波 is one order
  [loneSelectionAmount, '号码〈05〉 噪声〈，〉 金额〈10〉', ''],
])('%o: %s', (pass, note, prices) => expect(pricesOf(pass, note)).toBe(prices))
