import { expect, test } from 'vitest'
import { askAboutAddedRegions, askAboutReducedOrders } from './changed-orders'
import { clausesOf } from './clauses-for-tests'

const BIG = '属性〈大数〉 介词〈各〉 金额〈10〉'
const SMALL = '号码〈01〉 介词〈各〉 金额〈5〉'

// Which orders are asked about, by their number.
test.each([
  [[BIG, '噪声〈除〉 号码〈48〉'], '1'],
  [[BIG, '号码〈48〉 噪声〈除外〉'], '1'],
  [[BIG, SMALL, '噪声〈除〉 号码〈48〉'], '1'],
  [[BIG, SMALL, '噪声〈减〉 号码〈01〉 介词〈各〉 金额〈2〉'], '2'],
  [[BIG, SMALL, '噪声〈除〉 号码〈03〉'], '2'],
  [[BIG, SMALL, '噪声〈应该是〉 号码〈20〉'], '2'],
  [[BIG, '~噪声〈其中〉', '号码〈48〉 介词〈各〉 金额〈20〉'], '1,3'],
  [[SMALL, '~噪声〈没有了〉'], ''],
  [[SMALL, '噪声〈老王〉 号码〈01〉'], ''],
])('%j', (notes, asked) => {
  const { message, model } = clausesOf(...notes)
  const { issues } = askAboutReducedOrders(message, model)
  expect(issues.flatMap(({ clauseIds }) => clauseIds.map((id) => id.replace('clause-', ''))).join()).toBe(asked)
})

test.each([
  [[SMALL, '~彩种〈香港〉 噪声〈也要〉'], true],
  [[SMALL, '~彩种〈香港〉 噪声〈同上〉'], true],
  [[SMALL, '~彩种〈新〉 彩种〈老〉 噪声〈同买〉'], false], // both draws are named
  [[SMALL, '~彩种〈香港〉'], false],
  [['彩种〈香港〉 噪声〈也要〉 号码〈01〉 介词〈各〉 金额〈5〉'], false],
])('%j', (notes, isAsked) => {
  const { message, model } = clausesOf(...notes)
  expect(askAboutAddedRegions(message, model).issues.length > 0).toBe(isAsked)
})
