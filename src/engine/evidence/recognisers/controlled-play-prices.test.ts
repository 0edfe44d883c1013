import { expect, test } from 'vitest'
import { cpuMs } from '../../../../tests/cpu-time'
import { scanWith } from '../scan-for-tests'
import { told, written } from '../tokens-for-tests'
import { controlledPlayPrices } from './controlled-play-prices'

const read = (text: string, known = '') =>
  scanWith(text, (scan) => {
    for (const token of written(known, text)) scan.board.append(token)
    controlledPlayPrices(scan)
  })

/** What is found besides the separators of the numbers. */
const prices = (text: string, known?: string) =>
  told(read(text, known).filter(({ normalized }) => normalized !== 'selection-separator'))

const PRICE_10 = '介词 各〈打〉 金额〈10〉'

test.each([
  ['1,2,3打10文', `${PRICE_10} 单位〈文〉`],
  ['01 02打10\n03打20', `${PRICE_10} 介词 各〈打〉 金额〈20〉`],
  ['01 02打10 共20', PRICE_10],
  ['1,2打1000', ''],
  ['1,2打1,000', ''],
  ['1,2打10.5', ''],
  ['1,2打10x', ''],
  ['1,50打10', ''],
  ['1,x打10', ''],
  ['1=2打10', ''],
  ['取消1,2打10', ''],

  // Behind numbers that are priced already
  ['01 02各10 05.打20', '介词 各〈打〉 金额〈20〉'],
  ['01各10 05打20', ''],
  ['01 02各10打20', ''],

  // The amount first
  ['10文打1,2,3。', `${PRICE_10} 单位〈文〉`],
  ['100打1,2,3', '介词 各〈打〉 金额〈100〉'],
  ['10打1,2,3', ''], // ten for each of three, or one for the number 10
  ['10文打1,2,3好', ''],
])('%j', (text, tokens) => expect(prices(text)).toBe(tokens))

test('the direction tells later steps on which side the numbers are', () => {
  const directions = (text: string) =>
    read(text).flatMap(({ roleCandidates = [] }) => roleCandidates.map(({ relationDirection }) => relationDirection))
  expect(directions('1打10')).toEqual(['left-content-right-amount', 'left-content-right-amount'])
  expect(directions('10文打1')).toEqual(['left-amount-right-content', 'left-amount-right-content'])
})

test('the signs between the numbers separate them', () =>
  expect(told(read('1,2.-3打10'))).toBe(`噪声 selection-separator〈,〉 噪声 selection-separator〈.-〉 ${PRICE_10}`))

test('a pool begins behind the price that was read before it', () => {
  const known = '号码〈01〉 号码〈02〉 介词〈各〉 金额〈10〉 单位〈元〉'
  expect(told(read('01 02各10元6.7打20', known))).toBe(
    `${known} 噪声 selection-separator〈.〉 介词 各〈打〉 金额〈20〉`,
  )
})

test.each([
  ['1,2打10', '玩法〈2打〉', '玩法〈2打〉'],
  ['1,2打10元', '噪声 x〈打〉', '噪声 x〈打〉 金额〈10〉 单位〈元〉'],
])('%j, where %s was read before', (text, known, tokens) => expect(prices(text, known)).toBe(tokens))

test.each(['打', '05打10 ', '1 ', ' ', '\n', '打10', '05打10\n', '10打', '10元\n', '.', '01 02各10 05打10 '])(
  'thousands of %j take no time',
  (piece) => {
    const started = cpuMs()
    read(`01 02各10 05打${piece.repeat(10_000 / piece.length)}x`)
    expect(cpuMs() - started).toBeLessThan(1000)
  },
)
