/*
 * Checks which runs of digits before 尾 and of colours before 波 are split into single attributes,
 * and that long texts stay fast. An empty expectation means that the run was left alone, as 112尾
 * is for its repeated digit.
 */
import { expect, test } from 'vitest'
import { cpuMs } from '../../../../tests/cpu-time'
import { nothingFound } from '../findings'
import { scanWith } from '../scan-for-tests'
import type { Scan } from '../scan-setup'
import { told } from '../tokens-for-tests'
import { compactAttributeRuns } from './compact-attribute-runs'
import { sharedContext } from './shared-context'

/**
 * The reader asks the findings which digits an order on tails has taken, so it gets the context of
 * the same scan.
 */
const readRuns = (scan: Scan) => compactAttributeRuns(scan, nothingFound(sharedContext(scan)))

test.each([
  ['012尾各5', '属性 0尾〈0〉 属性 1尾〈1〉 属性 2尾〈2〉 噪声 tail-slot-suffix〈尾〉'],
  ['各5元 012尾数', '属性 0尾〈0〉 属性 1尾〈1〉 属性 2尾〈2〉 噪声 tail-slot-suffix〈尾数〉'],
  ['123尾', ''],
  ['112尾各5', ''],
  ['01234567890尾各5', ''],

  // Two digits may be a number.
  ['12尾各5', ''],
  ['01尾各5', '属性 0尾〈0〉 属性 1尾〈1〉 噪声 tail-slot-suffix〈尾〉'],
  ['12尾各号5', '属性 1尾〈1〉 属性 2尾〈2〉 噪声 tail-slot-suffix〈尾〉'],
  ['号码12尾各5', '属性 1尾〈1〉 属性 2尾〈2〉 噪声 tail-slot-suffix〈尾〉'],
  ['特码 12尾各5', '属性 1尾〈1〉 属性 2尾〈2〉 噪声 tail-slot-suffix〈尾〉'],
  ['平码12尾各5', ''],
  ['平码123尾各5', ''],
  ['平123尾各5', ''], // an order of 平尾

  ['红绿波大各10', '属性 红波〈红〉 属性〈绿波〉'],
  ['红绿蓝波1.2头各10', '属性 红波〈红〉 属性 绿波〈绿〉 属性〈蓝波〉'],
  ['红绿波', '属性 红波〈红〉 属性〈绿波〉'],
  ['红绿波段', ''],
])('%j', (text, tokens) => expect(told(scanWith(text, readRuns))).toBe(tokens))

test.each(['012尾', '各5012尾', '各 ', '红绿波1,', '红', '尾', ' '])('thousands of %j take no time', (piece) => {
  const started = cpuMs()
  // The piece fills about 10,000 characters: 012尾 comes 2,500 times. With no tail orders, the time
  // is that of the patterns and price checks.
  scanWith(`012尾${piece.repeat(10_000 / piece.length)}012尾`, (scan) =>
    compactAttributeRuns(scan, nothingFound({ ...sharedContext(scan), tailShapes: [] })),
  )
  expect(cpuMs() - started).toBeLessThan(1000)
})
