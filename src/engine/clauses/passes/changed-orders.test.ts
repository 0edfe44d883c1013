/*
 * Checks that a draw named behind earlier orders raises an issue when 也要 or 同上 follows it, but not
 * when it stands alone or opens the message.
 */
import { expect, test } from 'vitest'
import { askAboutAddedRegions } from './changed-orders'
import { clausesOf } from './clauses-for-tests'

const SMALL = '号码〈01〉 介词〈各〉 金额〈5〉'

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
