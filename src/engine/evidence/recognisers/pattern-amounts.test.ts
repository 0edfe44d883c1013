import { expect, test } from 'vitest'
import { cpuMs } from '../../../../tests/cpu-time'
import { nothingFound } from '../findings'
import { scanWith } from '../scan-for-tests'
import type { Scan } from '../scan-setup'
import { told } from '../tokens-for-tests'
import { eachItemAmounts } from './each-item-amounts'
import { patternAmounts } from './pattern-amounts'

const openAmounts = (scan: Scan): void => patternAmounts(scan, nothingFound(eachItemAmounts(scan, nothingFound())))

test.each([
  ['各文10', '金额〈10〉 单位〈文〉'],
  ['01各5文', '金额〈5〉 单位〈文〉'],
  ['01各买5', '金额〈5〉'],
  ['5文', '金额〈5〉 单位〈文〉'],
  ['买50', '金额〈50〉'],

  // 12 is played, whatever 10 is.
  ['买12 10', ''],
  ['特码买12 24 36', ''],
  ['特码买10 24 36共60', ''],
  ['鼠买10，牛买20', '金额〈10〉 金额〈20〉'],
  ['买50 12', '金额〈50〉'],
  ['2尾各10 5尾各20', '金额〈10〉 金额〈20〉'],
  ['复式各2.5', '金额〈2.5〉'],
  ['1尾各2.5', '金额〈2.5〉'],

  ['01各10×2倍', '噪声 malformed-mixed-amount〈10×2〉'],
  ['01各10-02各5', '金额〈10〉 金额〈5〉'],

  // A zero that somebody has priced with stays visible.
  ['01各0', '金额〈0〉'],
  ['0文', '金额〈0〉 单位〈文〉'],
  ['买0', ''],

  // 一个 repeats the price before it and opens none.
  ['各5文 一个10', '金额〈5〉 单位〈文〉'],
  ['01 一个10', '金额〈10〉'],
  ['01 10元一个 02各20', '金额〈20〉 金额〈10〉 单位〈元〉'],
  ['01 10元每个\n02 03各20', '金额〈20〉 金额〈10〉 单位〈元〉'],
  ['鼠10元，每个5', '金额〈5〉 金额〈10〉 单位〈元〉'],

  ['各一起', ''],
  ['各一千文', '金额 1000〈一千〉 单位〈文〉'],
  ['各十块', '金额 10〈十〉 单位〈块〉'],
  ['各十分10', ''],

  ['01各,02 各5', '金额〈5〉'], // the second marker prices 02
  ['三个号01 02各5', '金额〈5〉'],
  ['01各05 02各5', '金额 5〈05〉 金额〈5〉'],
  ['01各\n05 02各5', '金额〈5〉'],
])('%j', (text, tokens) => expect(told(scanWith(text, openAmounts))).toBe(tokens))

test('各文0 keeps the place of the zero', () => {
  scanWith('各文0', (scan) => {
    openAmounts(scan)
    expect(scan.board.tokens).toEqual([])
    expect(scan.board.amountRanges).toEqual([{ start: 2, end: 3 }])
  })
})

// The play between marker and number: behind a line break the number is what is played.
test.each([
  ['01各\n三中三 05', ''],
  ['01各\n三中三 50', '金额〈50〉'],
  ['01各 三中三 05', '金额 5〈05〉'],
])('%j', (text, tokens) => {
  const found = scanWith(text, (scan) => {
    scan.board.push('玩法', { start: 4, end: 7 }, '三中三')
    openAmounts(scan)
  })
  expect(told(found.slice(1))).toBe(tokens)
})

test.each(['各10 ', '01各10元 一个 ', '各', '1', ' ', ',', '各,'])('thousands of %j take no time', (piece) => {
  const started = cpuMs()
  scanWith(`01各${piece.repeat(10_000 / piece.length)}x`, openAmounts)
  expect(cpuMs() - started).toBeLessThan(1000)
})
