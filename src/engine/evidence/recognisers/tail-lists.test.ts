import { expect, test } from 'vitest'
import { cpuMs } from '../../../../tests/cpu-time'
import { nothingFound } from '../findings'
import { scanWith } from '../scan-for-tests'
import type { Scan } from '../scan-setup'
import { told } from '../tokens-for-tests'
import { sharedContext } from './shared-context'
import { tailLists } from './tail-lists'

const readTails = (scan: Scan): void => tailLists(scan, nothingFound(sharedContext(scan)))

test.each([
  ['1.3.5尾各10', '属性 1尾〈1〉 属性 3尾〈3〉 属性 5尾〈5〉 噪声 tail-slot-suffix〈尾〉'],
  ['2、4、尾各5', '属性 2尾〈2〉 属性 4尾〈4〉 噪声 selection-separator〈、〉 噪声 tail-slot-suffix〈尾〉'],
  ['各5元，2、4尾数', '属性 2尾〈2〉 属性 4尾〈4〉 噪声 tail-slot-suffix〈尾数〉'],
  ['12、3、4尾各5', '属性 3尾〈3〉 属性 4尾〈4〉 噪声 tail-slot-suffix〈尾〉'],
  ['1.1.3尾各10', ''],
  ['1.3尾', ''],
  ['1.3尾各0', ''],
  ['1 3尾各5', ''],
  ['1。3尾各5', ''],
  ['各.1.3尾各5', ''], // 1.3 is the amount
  ['平1.3尾各5', ''], // an order of 平尾

  ['特码1.3尾各10', '属性 1尾〈1〉 属性 3尾〈3〉 噪声 tail-slot-suffix〈尾〉'],
  ['平码1.3尾各10', ''],
  ['平码01 02各10,1.3尾', ''],
])('%j', (text, tokens) => expect(told(scanWith(text, readTails))).toBe(tokens))

test('the list takes the place of what was read as 5尾', () => {
  const afterSlot = (scan: Scan): void => {
    scan.board.push('属性', { start: 2, end: 4 }, '5尾')
    readTails(scan)
  }
  expect(told(scanWith('1.5尾各10', afterSlot))).toBe('属性 1尾〈1〉 属性 5尾〈5〉 噪声 tail-slot-suffix〈尾〉')
})

test.each(['1,', '1,2尾', '各5,1,2尾', '、', '1 ', ' '])('thousands of %j take no time', (piece) => {
  const started = cpuMs()
  scanWith(`1${piece.repeat(10_000 / piece.length)}`, (scan) =>
    tailLists(scan, nothingFound({ ...sharedContext(scan), tailShapes: [] })),
  )
  expect(cpuMs() - started).toBeLessThan(1000)
})
