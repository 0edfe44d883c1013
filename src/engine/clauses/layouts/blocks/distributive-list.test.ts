import { expect, test } from 'vitest'
import { inShort, messageOf, NO_NESTED_BUILDS } from '../../messages-for-tests'
import { clausesOf as coveredClausesOf } from '../../passes/clauses-for-tests'
import { orderOf } from '../../segmentation/orders-for-tests'
import { confirmedIndependentSelectionChildrenScope } from './distributive-list'

const each = (gameplay: string, selections: string, amount = 5): string =>
  [...selections].map((selection) => `${gameplay}: ${selection} = ${amount} per-clause`).join(' | ')

test.each([
  ['特肖鼠牛虎各5', each('特肖', '鼠牛虎')],
  ['特肖各5鼠牛虎', each('特肖', '鼠牛虎')],
  ['特肖鼠，牛 虎各5元共15', `${each('特肖', '鼠牛虎')} | declared-total-ignored〈共15〉`],
  ['特肖鼠鼠各5', each('特肖', '鼠鼠')], // the same sign may be played twice
  ['特码鼠牛各5', undefined], // one order with several signs
  ['特肖鼠各5', undefined],
  ['特肖鼠牛每组5', undefined],
  ['特肖鼠牛5元', undefined],
  ['特肖鼠牛各0', undefined],
  ['特肖鼠01各5', undefined],
  ['特肖鼠+牛各5', undefined],
  ['特肖鼠-牛各5', undefined],
  ['特肖鼠。牛各5', undefined],
  ['特肖鼠甲乙牛各5', undefined],
  ['香港特肖鼠牛各5老澳', undefined],
])('%j', (text, expected) => {
  const message = orderOf(text)
  const model = confirmedIndependentSelectionChildrenScope(message, NO_NESTED_BUILDS)
  expect(model && inShort(message, model)).toBe(expected)
})
