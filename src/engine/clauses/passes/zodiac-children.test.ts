/*
 * Runs the pass on notes with one price and checks when a list of signs or tails falls apart into
 * single orders. The table compares plays and selections, and the later tests check the ids that
 * tie each order to its price and the limit on long lists.
 */
import { expect, test } from 'vitest'
import { inShort } from '../messages-for-tests'
import { clausesOf } from './clauses-for-tests'
import { splitZodiacSelections } from './zodiac-children'

const PRICE = '介词〈各〉 金额〈10〉'
const SIGNS = '生肖〈鼠〉 生肖〈牛〉'

// A split needs one play that allows single selections, and a list of only signs or only tails. A
// second play or a number among the signs keeps the clause whole. 鼠 said twice gives two orders,
// because the parts are made per token and not per value.
test.each([
  [`玩法〈特肖〉 ${SIGNS} 生肖〈虎〉 ${PRICE}`, '特肖: 鼠 | 特肖: 牛 | 特肖: 虎'],
  [`玩法〈平尾〉 尾数〈5〉 尾数〈7〉 ${PRICE}`, '平尾: 5 | 平尾: 7'],
  [`玩法〈平尾〉 属性〈5尾〉 属性〈7尾〉 ${PRICE}`, '平尾: 5尾 | 平尾: 7尾'],
  [`玩法〈二连尾〉 尾数〈5〉 尾数〈7〉 ${PRICE}`, '二连尾: 5 7'],
  [`玩法〈特肖〉 生肖〈鼠〉 生肖〈鼠〉 ${PRICE}`, '特肖: 鼠 | 特肖: 鼠'],
  [`玩法〈特肖〉 生肖〈鼠〉 ${PRICE}`, '特肖: 鼠'],
  [`玩法〈二连肖〉 ${SIGNS} ${PRICE}`, '二连肖: 鼠 牛'],
  [`玩法〈特肖〉 玩法〈平特一肖〉 ${SIGNS} ${PRICE}`, '特肖 平特一肖: 鼠 牛'],
  [`玩法〈特肖〉 生肖〈鼠〉 号码〈01〉 ${PRICE}`, '特肖: 鼠 01'],
  [`${SIGNS} 介词〈每个号〉 金额〈10〉 玩法〈特肖〉`, '特肖: 鼠 牛'], // a price for the numbers of the signs
])('%s', (note, orders) => {
  const { message, model } = clausesOf(note)
  const split = inShort(message, splitZodiacSelections(message, model))
  // The same price on every clause is cut away, so any other price would stay in the text and fail
  // the row.
  expect(split.replaceAll(' = 10 per-selection', '')).toBe(orders)
})

test('each order has a price of its own and the amount in its text', () => {
  const { message, model } = clausesOf(`玩法〈特肖〉 ${SIGNS} ${PRICE}`)
  const { clauses, pricingBindings, childScopeIds } = splitZodiacSelections(message, model)
  expect(childScopeIds).toEqual(['clause-1-selection-evidence-2', 'clause-1-selection-evidence-3'])
  expect(pricingBindings.map(({ bindingId, targetClauseId }) => [bindingId, targetClauseId])).toEqual([
    ['price-1-selection-evidence-2', 'clause-1-selection-evidence-2'],
    ['price-1-selection-evidence-3', 'clause-1-selection-evidence-3'],
  ])
  // The play, 各 and 10 are shared by both orders; only evidence-2, the other sign, is left out.
  expect(clauses[1]?.evidenceTokenIds).toEqual(['evidence-1', 'evidence-3', 'evidence-4', 'evidence-5'])
})

test('a list without end stays whole', () => {
  // One more than the 100 singles that the pass will make.
  const { message, model } = clausesOf(`玩法〈特肖〉 ${'生肖〈鼠〉 '.repeat(101)} ${PRICE}`)
  // Identity matters here: a pass that changes no clause hands back the model it was given.
  expect(splitZodiacSelections(message, model)).toBe(model)
})
