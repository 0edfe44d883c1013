/*
 * Pins which messages the recogniser reports as an ambiguous price and which it declines with
 * undefined.
 */
import { expect, test } from 'vitest'
import { inShort, NO_NESTED_BUILDS } from '../../messages-for-tests'
import { orderOf } from '../../segmentation/orders-for-tests'
import { ambiguousPrefixPricingParallelSelectionScope } from './ambiguous-prefix-price'

// The declined rows break one condition each: no plus, nothing behind the plus, a later amount, a
// region before 各, a second 各.
test.each([
  ['10各鼠+牛', '? 10 鼠 牛 | ! amount-scope-conflict〈10 各 鼠 牛〉'],
  ['特码10各鼠，牛加虎', '? 特码: 10 鼠 牛 虎 | ! amount-scope-conflict〈10 各 鼠 牛 虎〉'],
  ['10各鼠牛', undefined],
  ['10各鼠+', undefined],
  ['10各鼠+牛20元', undefined],
  ['10香港各鼠+牛', undefined],
  ['10各鼠+牛各', undefined],
])('%s', (text, expected) => {
  const message = orderOf(text)
  const model = ambiguousPrefixPricingParallelSelectionScope(message, NO_NESTED_BUILDS)
  expect(model && inShort(message, model)).toBe(expected)
})
