import { expect, test } from 'vitest'
import { cpuMs } from '../../../../tests/cpu-time'
import type { SourceRange } from '../../language/source-text'
import { type Findings, nothingFound } from '../findings'
import { scanWith } from '../scan-for-tests'
import { type Scan, setUpScan } from '../scan-setup'
import { told } from '../tokens-for-tests'
import { eachItemAmounts } from './each-item-amounts'
import { latePricingMarkers } from './late-pricing-markers'
import { patternAmounts } from './pattern-amounts'

const lateMarkers = (scan: Scan, annotationRanges: readonly SourceRange[] = []) =>
  latePricingMarkers(scan, nothingFound({ ...eachItemAmounts(scan, nothingFound()), annotationRanges }))

test.each([
  ['鼠牛数10文', '介词 各〈数〉'],
  ['鼠 牛 数10文', '介词 各〈数〉'],
  ['01数10文', ''],
  ['各一个10', '介词 各〈各一个〉'],
  ['鼠牛号号10', '介词 各号〈号号〉'],
  ['01各号10', '介词 各〈各号〉'],
  ['三中三一个10', '介词〈一个〉'],
  ['01每 个10', '介词 每个〈每 个〉'],
  ['01押10', '介词〈押〉'],
  ['鼠一门', ''],
])('%j', (text, tokens) => expect(told(scanWith(text, lateMarkers))).toBe(tokens))

test.each([
  ['玩法', '二连肖各10'],
  ['玩法', '二连肖 各10'],
  ['属性', '单数各10'],
] as const)('the marker behind a %s begins where that ends: %s', (kind, text) => {
  const markers = (scan: Scan) => {
    scan.board.push(kind, { start: 0, end: text.search(/ ?各/) }, text)
    lateMarkers(scan)
  }
  expect(told(scanWith(text, markers).slice(1))).toBe('介词〈各〉')
})

test('a marker in a note is none', () => {
  expect(scanWith('01各10', (scan) => lateMarkers(scan, [{ start: 2, end: 3 }]))).toEqual([])
})

/** All that the amounts and markers of a message are read as, where its plain amounts have been read before. */
function boundsOf(scan: Scan): Findings {
  const found = nothingFound(eachItemAmounts(scan, nothingFound()))
  patternAmounts(scan, found)
  return nothingFound(latePricingMarkers(scan, found))
}

test.each([
  ['01各10 = 30', '金额〈10〉 合计 =30〈= 30〉 介词〈各〉'],
  ['01各10文=30', '金额〈10〉 单位〈文〉 合计〈=30〉 介词〈各〉'],
  ['01各10 02=30', '金额〈10〉 介词〈各〉'],
  ['02=30', ''],
  ['各5文一个', '金额〈5〉 单位〈文〉 介词 各〈一个〉 介词〈各〉'],
])('%j', (text, tokens) => expect(told(scanWith(text, boundsOf))).toBe(tokens))

test('the readers of numbers learn which amounts have a marker, and where Han numerals stand', () => {
  const text = '三中三 十二 各10元，20元'
  const scan = setUpScan(text)
  scan.board.push('玩法', { start: 0, end: 3 }, '三中三')
  const { explicitPricingAmountRanges, controlledNumberMatches } = boundsOf(scan)
  expect(explicitPricingAmountRanges.map(({ start, end }) => text.slice(start, end))).toEqual(['10'])
  expect(controlledNumberMatches).toEqual([{ start: 4, end: 6, surface: '十二' }])
})

test.each(['各10 ', '10元=20 ', '鼠数10文 ', '号号', '各', ' ', '鼠 ', '一'])(
  'thousands of %j take no time',
  (piece) => {
    const started = cpuMs()
    scanWith(`鼠${piece.repeat(10_000 / piece.length)}x一个10文`, boundsOf)
    expect(cpuMs() - started).toBeLessThan(1000)
  },
)
