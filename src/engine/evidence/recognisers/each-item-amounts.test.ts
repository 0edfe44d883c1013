import { expect, test } from 'vitest'
import { type Findings, nothingFound } from '../findings'
import { scanWith } from '../scan-for-tests'
import { type Scan, setUpScan } from '../scan-setup'
import { told } from '../tokens-for-tests'
import { eachItemAmounts } from './each-item-amounts'

const itemAmounts = (scan: Scan): Findings => nothingFound(eachItemAmounts(scan, nothingFound()))

test.each([
  ['各10个', '金额〈10〉 单位〈个〉'],
  ['各五十个，', '金额 50〈五十〉 单位〈个〉'],
  ['各10个新澳', '金额〈10〉 单位〈个〉'],
  ['各10个号', ''],
  ['10个', ''],

  ['各l0文', '金额 10〈l0〉 单位〈文〉'],
  ['各1O', '金额 10〈1O〉'],
  ['各,1o 文', '金额 10〈1o〉 单位〈文〉'],
  ['l0文', ''],
  ['各千五文', ''], // 1500 is left to the general readers
])('%j', (text, tokens) => expect(told(scanWith(text, itemAmounts))).toBe(tokens))

test.each(['各10个', '各l0文'])('%j: neither a blocked nor a claimed amount is read', (text) => {
  const amount = { start: 1, end: 3 }
  expect(scanWith(text, (scan) => eachItemAmounts(scan, nothingFound({ blockedBeforeAmounts: [amount] })))).toEqual([])

  const claimed = scanWith(text, (scan) => {
    scan.board.claimAmount(amount)
    itemAmounts(scan)
  })
  expect(claimed).toEqual([])
})

test('the text for the other readers lacks plays and totals', () => {
  const scan = setUpScan('三中三01各10共20')
  scan.board.push('玩法', { start: 0, end: 3 }, '三中三')
  scan.board.push('合计', { start: 8, end: 11 }, '共20')
  const { amountEvidenceScanText, pricingMarkerRanges } = itemAmounts(scan)
  expect(amountEvidenceScanText).toBe('   01各10\uFFFC\uFFFC\uFFFC')
  expect(pricingMarkerRanges).toEqual([{ start: 5, end: 6, surface: '各' }])
})
