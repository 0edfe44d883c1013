import { expect, test } from 'vitest'
import { scanWith } from '../scan-for-tests'
import { setUpScan } from '../scan-setup'
import { told } from '../tokens-for-tests'
import { doorRoles } from './door-roles'

const UNIT = '噪声 approved-contextual-postfix-price-unit〈门〉'

test.each([
  ['01各10门', UNIT],
  ['05号10门', UNIT],
  ['01各0门', ''],
  ['01各10门口', ''],

  ['新澳各10元\n', '彩种 新澳门六合彩〈新澳〉 介词〈各〉 金额〈10〉 单位〈元〉'],
  ['鼠各5\n港 各 5', '彩种 香港六合彩〈港〉 介词〈各〉 金额〈5〉'],
  ['新澳各10 01.02', '彩种 新澳门六合彩〈新澳〉 介词〈各〉 金额〈10〉'],
  ['01 新澳各10', ''],
  ['新澳各10人', ''],
  ['新澳各0', ''],
])('%j', (text, tokens) => expect(told(scanWith(text, doorRoles))).toBe(tokens))

test('later steps learn where 门 closes a price', () =>
  expect(doorRoles(setUpScan('01各10门')).contextualPostfixPriceUnitRanges).toEqual([{ start: 5, end: 6 }]))
