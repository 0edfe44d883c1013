import { expect, test } from 'vitest'
import { cpuMs } from '../../../../tests/cpu-time'
import { scanWith } from '../scan-for-tests'
import { told } from '../tokens-for-tests'
import { atPairs } from './at-pairs'

test.each([
  ['12@5', '号码〈12〉 介词 各〈@〉 金额〈5〉'],
  ['5 @ 1,000;', '号码 05〈5〉 介词 各〈@〉 金额 1000〈1,000〉'],
  ['46@20。05 06', '号码〈46〉 介词 各〈@〉 金额〈20〉'],
  ['鼠12@5', ''],
  ['50@5', ''],
  ['12@5号', ''],

  ['1@2@3各5', ''],
  ['1 @ 2 @ 3 @ 各5', ''],
  ['1@2 3@4 各5', '号码 01〈1〉 介词 各〈@〉 金额〈2〉'],

  // Dragged numbers with one price
  ['三中三 01拖02@03 04各10', ''],
  ['三中三 01拖02@10', '号码〈02〉 介词 各〈@〉 金额〈10〉'],
  ['三中三 01胆拖02@03 04各10', '号码〈02〉 介词 各〈@〉 金额 3〈03〉'],
  ['特码 01拖02@03 04各10', '号码〈02〉 介词 各〈@〉 金额 3〈03〉'],
  ['各10元\n三中三 01拖02@03', ''],
  ['01各10元\n三中三 01拖02@03', '号码〈02〉 介词 各〈@〉 金额 3〈03〉'],
])('%j', (text, tokens) => expect(told(scanWith(text, atPairs))).toBe(tokens))

test.each(['12@5 ', '1@', '1 @ ', '1 ', '@', '拖02@03 '])('thousands of %j take no time', (piece) => {
  const started = cpuMs()
  scanWith(`三中三${piece.repeat(10_000 / piece.length)}x`, atPairs)
  expect(cpuMs() - started).toBeLessThan(1000)
})
