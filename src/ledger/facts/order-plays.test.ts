import { afterEach, beforeEach, expect, test } from 'vitest'
import { connectEngine } from '../engine-access/engine'
import { engineForTests, orderForTests } from '../engine-access/engine-for-tests'
import {
  factPricingKey,
  numberBankerPool,
  prefix,
  pricingPlay,
  sameEditableFacts,
  selectedNumbers,
} from './order-plays'
import { canonicalOrderPlay } from './plays'

beforeEach(() =>
  connectEngine({ ...engineForTests(), gameplayDisplayPrefix: (prefix, play) => `${prefix}〈${play}〉` }),
)
afterEach(() => connectEngine(undefined))

test.each([
  ['平二连肖', '二连肖'],
  ['平特五连肖带主肖', '五连肖带主肖'],
  ['平肖三连带主肖', '三连肖带主肖'],
  [' 四连平肖 ', '四连肖'],
  ['二连尾', '连尾'],
  ['三连尾', '三连尾'],
  ['平特六连肖', '平特六连肖'], // nobody plays it
  [undefined, ''],
])('%s is calculated as %s', (play, canonical) => expect(canonicalOrderPlay(play)).toBe(canonical))

// Only the bare 平特 gets another name for pricing; the rest keep their canonical play.
test.each([
  ['平特', '平特一肖'],
  ['平特带主肖', '平特带主肖'],
  ['特码', '特码'],
  ['平特二连肖', '二连肖'],
])('%s is priced as %s', (gameplay, betType) => expect(pricingPlay(orderForTests({ gameplay }))).toBe(betType))

test('a single colour has odds of its own', () => {
  const green = orderForTests({ gameplay: '波色', selections: ['绿'] })
  expect(factPricingKey(green, '波色')).toBe('包绿波')
  // The colour counts only when the part being priced is 波色 itself, and only when it is the sole
  // selection, as the next line shows.
  expect(factPricingKey(green, '特码')).toBe('特码')
  expect(factPricingKey({ ...green, selections: ['绿', '红'] }, '波色')).toBe('波色')
})

test('only numbers of the draw are numbers', () => {
  // Duplicates and order are kept. '马' becomes NaN and '1.5' is no integer, so both drop out with
  // 0 and 50.
  expect(selectedNumbers(orderForTests({ selections: ['05', '49', '05', '0', '50', '马', '1.5'] }))).toEqual([5, 49, 5])
})

test('an order is headed by its draw and its play', () => {
  expect(prefix(orderForTests({ region: '老澳门六合彩', gameplay: '二连肖' }))).toBe('老澳/二连肖〈二连肖〉')
})

test('an edit is seen in what was ordered, not in where it stood', () => {
  const order = orderForTests({ selections: ['01', '02'] })
  // The id, the start and the source text are not among the compared members.
  expect(sameEditableFacts(order, { ...order, id: 'other', start: 9, sourceText: '01 02各10' })).toBe(true)
  // Members are compared as JSON text, so the same numbers in another order count as an edit.
  expect(sameEditableFacts(order, { ...order, selections: ['02', '01'] })).toBe(false)
  expect(sameEditableFacts(order, { ...order, formalFacts: { ...order.formalFacts, selectionKind: 'tail' } })).toBe(
    false,
  )
})

test('a damaged order is no pair of pools, and raises nothing', () => {
  // The play matches, so the check goes on to the null facts, where optional chaining yields false
  // instead of raising.
  expect(numberBankerPool(JSON.parse('{"gameplay":"二中二","formalFacts":null}'))).toBe(false)
})
