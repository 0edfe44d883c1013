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
])('%j', (text, tokens) => expect(told(scanWith(text, doorRoles))).toBe(tokens))

test('later steps learn where 门 closes a price', () =>
  expect(doorRoles(setUpScan('01各10门')).contextualPostfixPriceUnitRanges).toEqual([{ start: 5, end: 6 }]))
