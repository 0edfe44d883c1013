/*
 * Runs the two recognisers for linked zodiac prices, one for a title with amounts behind its
 * groups, one for groups with the title and amount behind them. The tables feed written orders
 * through orderOf and compare the short form of the model with the expected text, where undefined
 * means that the layout refuses the order. Two further tests look inside the model, at the pricing
 * basis and at the ids and ranges.
 */
import { expect, test } from 'vitest'
import { inShort, messageOf, NO_NESTED_BUILDS } from '../../messages-for-tests'
import { orderOf } from '../../segmentation/orders-for-tests'
import { multiTierLinkedZodiacScope, prefixLinkedZodiacLocalAmountsScope } from './linked-zodiac-tiers'

const GROUPED = '[multi-tier-linked-zodiac]'
const pair = (zodiacs: string, amount: number): string => `二连肖: ${zodiacs} = ${amount} per-source-group`

// Refusals differ in cause: 鼠牛虎 leaves one sign over in groups of two, 鼠鼠 repeats a sign, and a
// full stop or line feed before the last price breaks the order off.
test.each([
  ['二连肖鼠牛10元', `${pair('鼠 牛', 10)} | ${GROUPED}`],
  ['二连肖鼠牛，虎兔10元鼠虎20元', `${pair('鼠 牛', 10)} | ${pair('虎 兔', 10)} | ${pair('鼠 虎', 20)} | ${GROUPED}`],
  ['香港二连肖鼠牛10元二连肖虎兔各20元。', `${pair('鼠 牛', 10)} | ${pair('虎 兔', 20)} | ${GROUPED}`],
  ['二连肖鼠牛虎兔10元', undefined], // one amount for several groups
  ['二连肖鼠牛虎10元兔鼠20元', undefined],
  ['二连肖鼠鼠10元虎兔20元', undefined],
  ['二连肖鼠牛10元虎兔', undefined],
  ['二连肖鼠牛10元二连肖虎兔', undefined],
  ['二连肖鼠牛01 10元', undefined],
  ['鼠二连肖鼠牛10元', undefined],
  ['二连肖鼠牛。10元', undefined],
  ['二连肖鼠牛10元\n虎兔20元', undefined],
  ['二连肖鼠牛10元特肖虎20元', undefined],
])('%j: an amount behind its groups', (text, expected) => {
  const message = orderOf(text)
  const model = prefixLinkedZodiacLocalAmountsScope(message, NO_NESTED_BUILDS)
  expect(model && inShort(message, model)).toBe(expected)
})

// 每个号 stands before 10 only, so the search for markers, which starts anew behind each amount,
// finds none for 20.
test('a price for each number holds for the groups before it', () => {
  const message = messageOf(
    '玩法〈二连肖〉 生肖〈鼠〉 生肖〈牛〉 介词〈每个号〉{pricing.per-selection} 金额〈10〉 生肖〈虎〉 生肖〈兔〉 金额〈20〉',
  )
  const model = prefixLinkedZodiacLocalAmountsScope(message, NO_NESTED_BUILDS)
  expect(model?.pricingBindings).toMatchObject([
    { basis: 'per-selection', sourceRole: 'canonical-pricing-marker' },
    { basis: 'per-source-group', sourceRole: 'contextual-terminal-amount' },
  ])
})

// In 虎，兔 the comma does not part the signs, while the blank in 鼠牛 虎兔 does. 鼠牛二连肖10元 is refused
// because a single order makes no tiers.
test.each([
  ['鼠牛 虎兔二连肖10元', `${pair('鼠 牛', 10)} | ${pair('虎 兔', 10)} | ${GROUPED}`],
  ['鼠牛二连肖各10/虎，兔二连肖20 共30', `${pair('鼠 牛', 10)} | ${pair('虎 兔', 20)} | ${GROUPED}`],
  ['鼠牛二连肖10元', undefined],
  ['鼠牛虎兔二连肖10元', undefined],
  ['鼠牛 虎兔 鼠二连肖10元', undefined],
  ['鼠牛 虎兔二连肖10 20', undefined],
  ['鼠牛 虎兔二连肖买10元', undefined],
  ['鼠牛 虎兔二连肖10 元', undefined], // the unit does not touch the amount
  ['鼠牛 虎兔二连肖10元 鼠虎', undefined],
  ['鼠牛 虎兔复二连肖10元', undefined],
])('%j: groups, then their title and its amount', (text, expected) => {
  const message = orderOf(text)
  const model = multiTierLinkedZodiacScope(message, NO_NESTED_BUILDS)
  expect(model && inShort(message, model)).toBe(expected)
})

test('tiers go by the names of plain clauses, and reach to the end of the message', () => {
  // The closing mark lies behind the last price, so the grouping reaches text.length only if its
  // range is stretched.
  const text = '鼠牛二连肖各10元，虎兔二连肖20。'
  expect(multiTierLinkedZodiacScope(orderOf(text), NO_NESTED_BUILDS)).toMatchObject({
    parentScopeId: 'semantic-clause-parent-1',
    clauses: [
      { clauseId: 'semantic-clause-1', parentScopeId: 'semantic-clause-parent-1' },
      { clauseId: 'semantic-clause-2', boundaryStrength: 'medium' },
    ],
    pricingBindings: [
      { bindingId: 'scope-pricing-binding-1', sourceRole: 'canonical-pricing-marker' },
      { bindingId: 'scope-pricing-binding-2', sourceRole: 'contextual-terminal-amount' },
    ],
    parentGrouping: {
      groupingId: 'semantic-multi-tier-linked-grouping-1',
      sourceRange: { start: 0, end: text.length },
    },
  })
})
