/*
 * Checks the two recognisers for prices that follow one another without a play. The first must
 * stop at an amount that may have swallowed the next number; the second must split a row into one
 * clause per price or decline as a whole. Most messages are written as token notes, so the
 * knowledge on a token is set by hand.
 */
import { expect, test } from 'vitest'
import { inShort, messageOf, NO_NESTED_BUILDS } from '../../messages-for-tests'
import { ambiguousCompactAmountBoundaryScope, completeSequentialLocalPricingScope } from './local-prices'

test('an amount that may hold the next number leaves the message open', () => {
  const message = messageOf(
    '号码〈01〉 介词〈各〉 金额〈1002〉{ontology.amount.ambiguous-next-selection-boundary} 介词〈各〉 金额〈5〉',
  )
  const model = ambiguousCompactAmountBoundaryScope(message, NO_NESTED_BUILDS)
  // The clause has no selection and no price, and the issue names the amount, though a second
  // price follows.
  expect(model && inShort(message, model)).toBe('?  | ! amount-scope-conflict〈1002〉')
  expect(ambiguousCompactAmountBoundaryScope(messageOf('号码〈01〉 金额〈10〉'), NO_NESTED_BUILDS)).toBeUndefined()
})

/**
 * The knowledge on 号 is what admits a row at all; the row with 各 below lacks it and is declined.
 */
const order = (number: string, price: string): string =>
  `号码〈${number}〉 介词〈号〉{ontology.relation.number-hao-amount} 金额〈${price}〉`
const TWO_ORDERS = `${order('01', '10')} 单位〈元〉 噪声〈 〉 ${order('02', '20')}`
const TWO_CLAUSES = '01 = 10 per-selection | 02 = 20 per-selection'

test.each([
  [TWO_ORDERS, TWO_CLAUSES],
  [`${TWO_ORDERS} 彩种〈老澳〉`, TWO_CLAUSES],
  [`${TWO_ORDERS} 号码〈03〉`, undefined],
  [`${TWO_ORDERS} 合计〈共30〉`, undefined],
  [`玩法〈特码〉 ${TWO_ORDERS}`, undefined],
  [`${TWO_ORDERS} 单位〈元〉 金额〈5〉`, undefined], // nothing to pay for
  [`${order('01', '10')} 号码〈02〉 金额〈20〉`, undefined], // nothing ties 20 to 02
  [order('01', '10'), undefined],
  ['号码〈01〉 介词〈各〉 金额〈10〉 号码〈02〉 介词〈各〉 金额〈20〉', undefined],
])('%s', (note, clauses) => {
  const message = messageOf(note)
  const model = completeSequentialLocalPricingScope(message, NO_NESTED_BUILDS)
  expect(model && inShort(message, model)).toBe(clauses)
})

test('a region in front is the region of each order', () => {
  const message = messageOf(`彩种〈老澳〉 ${TWO_ORDERS}`)
  const model = completeSequentialLocalPricingScope(message, NO_NESTED_BUILDS)
  const region = message.tokens[0]?.id
  expect(model?.clauses.map(({ evidenceTokenIds }) => evidenceTokenIds.includes(region ?? ''))).toEqual([true, true])
  // The region, 01号10元 and a blank fill the first nine characters, so the second order runs from 9
  // to 14 and leaves out the region it still cites as evidence.
  expect(model?.clauses[1]?.sourceRange).toEqual({ start: 9, end: 14 })
})
