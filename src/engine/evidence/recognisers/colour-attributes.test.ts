/*
 * Runs the colour step on short priced messages and compares the tokens it leaves, an empty string
 * meaning that nothing may be read. The rows set a price against none, a price of 0, and a colour
 * or pair that follows 包 or another word. Further tests cover colours already read by an earlier
 * step and the time taken by very long messages.
 */
import { expect, test } from 'vitest'
import { cpuMs } from '../../../../tests/cpu-time'
import { nothingFound } from '../findings'
import { scanWith } from '../scan-for-tests'
import type { Scan } from '../scan-setup'
import { told, toldWithKnowledge } from '../tokens-for-tests'
import { colourAttributes } from './colour-attributes'
import { compactAttributeRuns } from './compact-attribute-runs'
import { sharedContext } from './shared-context'

const readColours = (scan: Scan) => colourAttributes(scan, nothingFound())

test.each([
  ['包号01 02各10', '玩法 号码〈包号〉'],
  ['包号01 02', ''],

  ['红绿各5', '属性 红波〈红〉 属性 绿波〈绿〉'],
  ['红色、蓝色 各5', '属性 红波〈红色〉 属性 蓝波〈蓝色〉'],
  ['红各0', ''],
  ['包红各5', '玩法 号码〈包〉 属性 红波〈红〉'],
  ['买红各5', ''],
  ['红肖各5', ''],

  ['红波单各5', '属性 单数〈单〉'],
  ['双号各5', '属性 双数〈双〉'],

  ['红绿单各5', '属性 红单〈红〉 属性〈绿单〉'],
  ['单的红绿各5', '属性 红单〈单的红〉 属性 绿单〈绿〉'],
  ['红波、绿波的大各5', '属性 红大〈红波、〉 属性 绿大〈绿波的大〉'],
  ['包红绿单各5', ''],

  ['单双各5', '属性 单数〈单〉 属性 双数〈双〉'],
  ['大小单双各5', '属性 大数〈大〉 属性 小数〈小〉 属性 单数〈单〉 属性 双数〈双〉'],
  ['红单双各5', ''],
  ['包单双各5', ''],
])('%j', (text, tokens) => expect(told(scanWith(text, readColours))).toBe(tokens))

test('a shared property takes the place of the single waves', () => {
  const afterRuns = (scan: Scan): void => {
    compactAttributeRuns(scan, nothingFound(sharedContext(scan)))
    readColours(scan)
  }
  // The proof shows which reading won: both tokens carry the knowledge of a colour joined with a
  // parity, and no single wave is left beside them.
  const proof = '{attribute.intersection.compact-color-parity}'
  expect(toldWithKnowledge(scanWith('红绿波单各5', afterRuns))).toBe(
    `属性 红单〈红〉${proof} 属性 绿单〈绿波单〉${proof}`,
  )
})

// Each piece fills about 10,000 characters between an opening 包号1红 and a closing 红 without a
// price. A pattern that started anew at each colour or digit and read to the end would take time
// that grows with the square of the length.
test.each(['红', '红 ', ' ', '包号1', '1', '红绿单各5 '])('thousands of %j take no time', (piece) => {
  const started = cpuMs()
  scanWith(`包号1红${piece.repeat(10_000 / piece.length)}红`, readColours)
  expect(cpuMs() - started).toBeLessThan(1000)
})
