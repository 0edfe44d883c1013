import { expect, test } from 'vitest'
import { cpuMs } from '../../../../tests/cpu-time'
import { scanWith } from '../scan-for-tests'
import { setUpScan } from '../scan-setup'
import { told } from '../tokens-for-tests'
import { equalityAmounts } from './equality-amounts'

test.each([
  ['01=10、02=20', '金额〈10〉 金额〈20〉'],
  ['01=10，02=20', '金额〈10〉 金额〈20〉'],
  ['01=五十', '金额 50〈五十〉'],
  ['01=10/02/03', ''], // 10 may be a number too
  ['01==10', ''],
  ['=5组', ''],
  ['5=10亿', ''],

  // A price is no selection that "=" could price once more.
  ['01=20,30', '金额〈20〉'],
  ['鼠.牛 特肖 =20,30', '金额〈20〉'],
  ['各10=20,30', ''],
  ['各10=20', '金额〈20〉'],
  ['=20,30', ''],

  ['01各10AB', '噪声 approved-trailing-slot-noise〈AB〉'],
  ['01各10元去，02各5', '噪声 approved-trailing-slot-noise〈去〉'],
  ['01各10 HK', ''],
])('%s', (text, tokens) => expect(told(scanWith(text, equalityAmounts))).toBe(tokens))

test.each(['01=20、', '鼠', ' ', '1,'])('thousands of %j take no time', (piece) => {
  const scan = setUpScan(`01=10${piece.repeat(10_000 / piece.length)}x`)
  const started = cpuMs()
  equalityAmounts(scan)
  expect(cpuMs() - started).toBeLessThan(1000)
})
