/*
 * Pins the exact text by which orders are compared. One full order fixes the keys and their
 * sequence, and small changes to it show the fallbacks and how null differs from undefined.
 */
import { expect, test } from 'vitest'
import { type SignedOrder, semanticCoreOrderBusinessSignature, semanticOrderResultSignature } from './result-signature'

const order = {
  id: 'semantic-order-1-0-8',
  nickname: '待确认',
  region: '香港六合彩',
  betType: '特码',
  selections: ['01', '02'],
  amountMarker: '各',
  amountPerSelection: 10,
  totalAmount: 20,
  sourceStart: 0,
  sourceEnd: 8,
}

test('an order is signed with its business, its sender and its place', () => {
  // The id of the order is not part of the text, and the absent combination fields are written out
  // as null.
  expect(semanticOrderResultSignature(order)).toBe(
    '{"region":"香港六合彩","gameplay":"特码","selections":["01","02"],"pricingBasis":"各","amount":10,"totalAmount":20,"combinationSize":null,"combinationCount":null,"generatedCombinations":null,"generatedCombinationBetTypes":null,"bankerSelections":null,"dragSelections":null,"nickname":"待确认","sourceRange":[0,8]}',
  )
})

// The mode wins over the amount marker, and "per-selection" stands only where both are absent.
test.each<[string, SignedOrder, string]>([
  ['复式 before 各', { ...order, mode: '复式' }, '"pricingBasis":"复式"'],
  ['neither', { ...order, amountMarker: undefined }, '"pricingBasis":"per-selection"'],
  ['an open amount', { ...order, amountPerSelection: null }, '"amount":null'],
  ['an unknown end', { ...order, sourceEnd: undefined }, '"sourceRange":[0,null]'],
])('%s', (_, changed, part) => expect(semanticOrderResultSignature(changed)).toContain(part))

test('an absent amount is not an open amount', () => {
  // JSON.stringify drops a key whose value is undefined but writes null, which keeps the two cases
  // apart.
  expect(semanticCoreOrderBusinessSignature({ selections: [] })).not.toContain('"amount"')
})
