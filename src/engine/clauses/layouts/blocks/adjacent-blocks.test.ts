/*
 * Checks blocks that stand side by side, each with its play, selections and price. Short forms
 * show which texts are split and which are declined; two further tests look at the source ranges
 * and at the evidence that each block owns.
 */
import { expect, test } from 'vitest'
import { inShort, NO_NESTED_BUILDS } from '../../messages-for-tests'
import { orderOf } from '../../segmentation/orders-for-tests'
import { adjacentCapabilityAmountBlocksScope } from './adjacent-blocks'

const GROUPED = '[multi-tier-fixed-groups]'
const TWO = `三中三: 01 02 03 = 10 per-source-group | 二连肖: 鼠 牛 = 20 per-source-group | ${GROUPED}`

// Most declined texts spoil one block: no play, a zero amount, mixed kinds, too many or too few
// numbers, or 各 ahead of the next play. Unread text such as 甲乙 is tolerated.
test.each([
  ['三中三01 02 03 10元二连肖鼠牛20元', TWO],
  ['三中三01 02 03每组10。鼠牛二连肖20元01', TWO], // what follows the last price belongs to nobody yet
  ['三中三01 02 03 10元二连肖鼠牛', undefined],
  ['三中三01 02 03 10元04 05 06 20元', undefined],
  ['三中三01 02 03 0元二连肖鼠牛20元三中三01 02 03 10元', undefined],
  ['三中三01 02 03 04 05 06 10元二连肖鼠牛20元', undefined],
  ['三中三01 02 10元二连肖鼠牛20元', undefined],
  ['三中三01 02 03 10元各二连肖鼠牛20元', undefined],
  ['特码01鼠各10二连肖鼠牛20元', undefined],
  ['三中三01 02 03 10元组二连肖鼠牛20元', undefined],
  ['三中三01 02 03 10元甲乙二连肖鼠牛20元', TWO],

  // 特肖 takes each sign for itself.
  [
    '特肖鼠牛各10特码01各5',
    `特肖: 鼠 = 10 per-selection | 特肖: 牛 = 10 per-selection | 特码: 01 = 5 per-selection | ${GROUPED}`,
  ],
])('%j', (text, expected) => {
  const message = orderOf(text)
  const model = adjacentCapabilityAmountBlocksScope(message, NO_NESTED_BUILDS)
  expect(model && inShort(message, model)).toBe(expected)
})

// 特肖鼠牛各10 yields two overlapping ranges, one from 鼠 and one from 牛, both up to the amount. The
// three numbers of 三中三 end before their price, as they do when read alone.
test('an order reaches from its first selection to its price, or as far as it does alone', () => {
  const message = orderOf('鼠特肖10元 特肖鼠牛各10元 特码01 02各5元 三中三01 02 03 5元')
  const model = adjacentCapabilityAmountBlocksScope(message, NO_NESTED_BUILDS)
  expect(model?.clauses.map(({ sourceRange: { start, end } }) => message.sourceText.slice(start, end))).toEqual([
    '鼠特肖10',
    '鼠牛各10',
    '牛各10',
    '特码01 02各5',
    '01 02 03',
  ])
})

// The full stop follows the first price, so it falls into the second block. 香港 is evidence for
// both blocks, although it stands once.
test('a block owns its price, its noise and the region above', () => {
  const message = orderOf('香港三中三01 02 03每组10元。二连肖鼠牛20元')
  const model = adjacentCapabilityAmountBlocksScope(message, NO_NESTED_BUILDS)
  const rawOf = (id: string) => message.tokens.find((token) => token.id === id)?.raw
  expect(model?.clauses.map(({ evidenceTokenIds }) => evidenceTokenIds.map(rawOf).join(''))).toEqual([
    '三中三01020310每组元香港  ',
    '二连肖鼠牛20元香港。',
  ])
  // 每组 is a pricing marker, while the bare 20 has none and is bound as a contextual amount.
  expect(model).toMatchObject({
    clauses: [{ boundaryStrength: 'weak' }, { boundaryStrength: 'strong' }],
    pricingBindings: [{ sourceRole: 'canonical-pricing-marker' }, { sourceRole: 'contextual-terminal-amount' }],
  })
})
