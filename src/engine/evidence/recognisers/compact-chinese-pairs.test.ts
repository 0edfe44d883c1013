/*
 * Checks pairs of a number and a Han amount, size or parity before zodiacs, and heads that share
 * one property, first on an empty board and then on one that has a token.
 */
import { expect, test } from 'vitest'
import { cpuMs } from '../../../../tests/cpu-time'
import { scanWith } from '../scan-for-tests'
import { told } from '../tokens-for-tests'
import { compactChinesePairs } from './compact-chinese-pairs'

test.each([
  ['08五文', '号码〈08〉 介词 各〈〉 金额 5〈五〉 单位〈文〉'],
  ['8 一千文', '号码 08〈8〉 介词 各〈〉 金额 1000〈一千〉 单位〈文〉'],
  ['50五文', ''],
  ['08五', ''],
  ['08零文', ''],
  ['各12五文', ''], // 12 is the amount of 各
  ['08五文买12十文', '号码〈08〉 介词 各〈〉 金额 5〈五〉 单位〈文〉 号码〈12〉 介词 各〈〉 金额 10〈十〉 单位〈文〉'],

  ['单+鼠牛各10', '属性 单数〈单〉 介词 parallel-union〈+〉'],
  ['大 加 鼠 牛各10', '属性 大数〈大〉 介词 parallel-union〈加〉'],
  ['红单+鼠各10', ''],
  ['单+鼠牛', ''],

  ['1.2头单各5', '属性 1头单〈1〉 属性〈2头单〉'],
  ['12头 双 各5', '属性 1头双〈1〉 属性 2头双〈2头 双〉'],
  ['1头单各5', ''],
  ['1.2头单5', ''],
])('%j', (text, tokens) => expect(told(scanWith(text, compactChinesePairs))).toBe(tokens))

// A number already read stops the pair, so only the old token stays. Noise gives way and the whole
// pair is written.
test.each([
  ['号码', '号码〈08〉'],
  ['噪声', '号码〈08〉 介词 各〈〉 金额 5〈五〉 单位〈文〉'],
] as const)('where 08 has been read as %s', (kind, tokens) => {
  const found = scanWith('08五文', (scan) => {
    // Must come before the reader, which looks at the board as it runs.
    scan.board.push(kind, { start: 0, end: 2 }, '08')
    compactChinesePairs(scan)
  })
  expect(told(found)).toBe(tokens)
})

test.each(['08五文 ', '大+鼠', '1,', '1', '1 ', '五'])('thousands of %j take no time', (piece) => {
  const started = cpuMs()
  // 头 in the tail lets the pattern for heads run on every text.
  scanWith(`单+${piece.repeat(10_000 / piece.length)}头x文`, compactChinesePairs)
  expect(cpuMs() - started).toBeLessThan(1000)
})
