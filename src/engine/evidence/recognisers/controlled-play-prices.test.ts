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

test.each([
  [
    '10文打1,2.-3。',
    '噪声 selection-separator〈,〉 噪声 selection-separator〈.-〉 介词 各〈打〉 金额〈10〉 单位〈文〉',
  ],
  ['05各20；10文打1', '介词 各〈打〉 金额〈10〉 单位〈文〉'],
  ['100打1', '介词 各〈打〉 金额〈100〉'],
  ['10打1', ''], // ten for one, or one for the number 10
  ['10.5文打1', ''],
  ['1000文打1', ''],
  ['10文打1=2', ''],
  ['10文打1好', ''],
  ['取消10文打1', ''],
])('%j', (text, tokens) => expect(told(read(text))).toBe(tokens))

test('the direction tells later steps that the numbers stand behind the price', () => {
  const directions = read('10文打1').flatMap(({ roleCandidates = [] }) =>
    roleCandidates.map(({ relationDirection }) => relationDirection),
  )
  expect(directions).toEqual(['left-amount-right-content', 'left-amount-right-content'])
})

test('what was read before stays', () =>
  expect(told(read('10元打1', '噪声 x〈打〉'))).toBe('噪声 x〈打〉 金额〈10〉 单位〈元〉'))

test.each(['打', '10文打01 ', ' ', '\n', '10打', '10元\n', '.'])('thousands of %j take no time', (piece) => {
  const started = cpuMs()
  read(`10文打${piece.repeat(10_000 / piece.length)}x`)
  expect(cpuMs() - started).toBeLessThan(1000)
})
