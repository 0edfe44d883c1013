import { expect, test } from 'vitest'
import { cpuMs } from '../../../../tests/cpu-time'
import { scanWith } from '../scan-for-tests'
import type { Scan } from '../scan-setup'
import { told } from '../tokens-for-tests'
import { postfixRegions } from './postfix-regions'

const readRegions = (scan: Scan): void =>
  postfixRegions(scan, { annotationRanges: [], hasRegionCandidate: true, directRegionRanges: [] })

test.each([
  ['03 07香各20', '彩种 香港六合彩〈香〉'],
  ['03、07 老 各号：20元 共40。', '彩种 老澳门六合彩〈老〉'],
  ['猴03 07香各20', ''],
  ['03 50香各20', ''],
  ['香各20', ''],
  ['03 07香各20 多谢', ''], // the price does not close the order
  ['03 07香各0', ''],
  ['鼠各5\n03香各20\n牛各5', '彩种 香港六合彩〈香〉'],

  ['05 08各10澳门新', '彩种 新澳门六合彩〈澳门新〉'],
  ['鼠澳门新各10', '彩种 新澳门六合彩〈澳门新〉'],
  ['红波澳门新各0', ''],
  ['05 08澳门新', ''],
  ['05各10\n澳门新', ''], // the order stands in another segment
])('%j', (text, tokens) => expect(told(scanWith(text, readRegions))).toBe(tokens))

test('澳门新 yields to a region that was named before it', () => {
  const afterHongKong = (scan: Scan): void => {
    scan.board.push('彩种', { start: 0, end: 2 }, '香港六合彩')
    readRegions(scan)
  }
  expect(told(scanWith('香港05各10\n08各10澳门新', afterHongKong))).toBe('彩种 香港六合彩〈香港〉')
})

test.each(['香各20', '05香', '05各十澳门新', '澳门新', '05 ', '各5 '])('thousands of %j take no time', (piece) => {
  const started = cpuMs()
  scanWith(`05${piece.repeat(10_000 / piece.length)}澳门新`, readRegions)
  expect(cpuMs() - started).toBeLessThan(1000)
})
