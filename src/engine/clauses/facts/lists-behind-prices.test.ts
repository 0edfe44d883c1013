import { expect, test } from 'vitest'
import { orderOf } from '../segmentation/orders-for-tests'
import { selectionsBehindPrice } from './lists-behind-prices'
import { amountTokens } from './message-facts'

test.each([
  ['各5元：09 18 27，33各10', '09 18 27'],
  ['各5元：09.18 33各10', '09 18'],
  ['各5元：09 33各10', '09'],
  ['各5元：09 18鼠牛各10', '09 18'],
  ['各5元：09 18特码27 33各10', '09 18'],
  ['各5元：09 18\n27 33各10', '09 18'],
  ['各5元：09 18 40/43各10', '09 18'], // the slash ties 40 to 43
  ['各5元：09 18、27各10', '09 18'],
  ['各5元：09 18，27，33各10', '09 18 27 33'], // 18 or 27 may be the last
  ['各5元：09 18，27 28，33各10', '09 18 27 28 33'],
])('the list behind the price in %j', (text, list) => {
  const message = orderOf(text)
  const [amount] = amountTokens(message)
  expect(
    amount &&
      selectionsBehindPrice(message, amount)
        .map(({ raw }) => raw)
        .join(' '),
  ).toBe(list)
})
