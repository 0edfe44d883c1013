import { expect, test } from 'vitest'
import { cpuMs } from '../../../../tests/cpu-time'
import {
  changedTerminalConnectorNumberListAmountPairCandidates,
  contextualMacauNumberAmountPairCandidates,
  fullStopNumberAmountPairCandidates,
  numberAmountPairCandidates,
  pricedListLinePairs,
  registeredPlaceActionNumberAmountPairCandidates,
  spacedNumberAmountPairCandidates,
  terminalSlashNumberAmountPairCandidates,
} from './connector-pairs'
import type { NumberAmountPairCandidate } from './number-amount-pair'

/** 12〈/〉5斤: what each pair takes for number, connector, amount and unit. */
const told = (text: string, pairs: readonly NumberAmountPairCandidate[]) =>
  pairs
    .map(({ end, number, connector, amount, unit }) => {
      const price = amount.text + (unit?.text ?? '')
      expect(text.slice(amount.start, end).replace(/\s/g, '')).toBe(price)
      return `${number.text}〈${connector.text}〉${price}`
    })
    .join(' ')

test.each([
  ['12/5 13/6', '12〈/〉5 13〈/〉6'],
  ['香港特码12/5，13/6。', '12〈/〉5 13〈/〉6'],
  ['12/5 13/6 老澳门六合彩', ''],
  ['12/30', ''], // may be two numbers
  ['01/02/03/04', ''], // may be four
  ['01/100/02/200', '01〈/〉100 02〈/〉200'],
  ['1.5.12/30', '12〈/〉30'],
  ['55.5.12/30', ''],
  ['60/10 12//5', ''], // 60 is no number, so nobody knows what the slashes mean
  ['12/5 13//0', ''],
  ['12//5 牛10', '12〈//〉5'],
  ['12/5 13/6 牛10', ''],
  ['12/5 13/6 牛包10元', '12〈/〉5 13〈/〉6'],
  ['12/5 13/6 01.02各5', '12〈/〉5 13〈/〉6'],
  ['12买50 13→5', '12〈买〉50 13〈→〉5'],
])('direct pairs: %s', (text, pairs) => {
  expect(told(text, numberAmountPairCandidates(text))).toBe(pairs)
})

test.each([
  ['01.05.09-20斤', '09〈-〉20斤'],
  ['01.05.15/20 。', '15〈/〉20'],
  ['01-05-09-20', ''],
  ['1.5。9-20', ''],
  ['05.09-20', ''],
  ['01.05.09-0', ''],
  ['01.05.09-20 牛10', ''],
])('a list that ends in another sign: %s', (text, pairs) => {
  expect(told(text, changedTerminalConnectorNumberListAmountPairCandidates(text))).toBe(pairs)
})

test.each([
  ['香港05 17 29/10\n06 18/20\n07/50\n共120', '29〈/〉10 18〈/〉20 07〈/〉50'],
  ['05-17-29=10\n06-18=20', '29〈=〉10 18〈=〉20'],
  ['05.17.29-10\n06.18.30-24', ''], // nobody stakes 24
  ['05-17-10\n06-18-20', ''], // three numbers each
  ['05 17/10\n06 18-20', ''],
  ['05 17/10\n06 18/20\n各5', ''],
  ['1、12/10\n2、24/20', '12〈/〉10 24〈/〉20'],
  ['12/10\n24/20', ''], // no lists
])('lists with a price on every line: %s', (text, pairs) => {
  expect(told(text, pricedListLinePairs(text, []))).toBe(pairs)
})

test.each([
  ['鼠10 12/5 13 / 6,14/7香港的。', '12〈/〉5 13〈/〉6 14〈/〉7'],
  ['55/5 13/6', '13〈/〉6'],
  // Otherwise 12, 5 and 13 would be played for 6 each.
  ['12/5 13/6，谢谢老板😀', '12〈/〉5 13〈/〉6'],
  ['12/5 13/6 一共11', '12〈/〉5 13〈/〉6'],
  ['12/5 13/6 各', ''],
  ['12/5 13/6 特串', ''],
  ['12/5', ''],
])('slash pairs at the end of the text: %s', (text, pairs) => {
  expect(told(text, terminalSlashNumberAmountPairCandidates(text))).toBe(pairs)
})

test.each([
  ['12.澳.50元', '12〈澳〉50元'],
  ['12澳50;13澳60', '12〈澳〉50 13〈澳〉60'],
  ['12澳50 13澳60', ''],
  ['12澳50牛', ''],
])('澳 between number and amount: %s', (text, pairs) => {
  expect(told(text, contextualMacauNumberAmountPairCandidates(text))).toBe(pairs)
})

test.each([
  ['12-5 13 - 60香港', '12〈-〉5 13〈-〉60'],
  ['老板，12~5 13-6，谢谢', '12〈~〉5 13〈-〉6'],
  ['12-5 13-6', ''], // may be four numbers
  ['12-5\n13-60', ''],
  ['12-60', ''],
])('pairs with blanks between them: %s', (text, pairs) => {
  expect(told(text, spacedNumberAmountPairCandidates(text))).toBe(pairs)
})

test.each([
  ['12。5斤 13。六元', '12〈。〉5斤 13〈。〉六元'],
  ['12。5', ''],
  ['55。5斤', ''],
])('a full stop between number and amount: %s', (text, pairs) => {
  expect(told(text, fullStopNumberAmountPairCandidates(text))).toBe(pairs)
})

test.each([
  ['88买50', '88〈买〉50'], // wrong numbers are told to the user later
  ['12.- 买50元共50', '12〈- 买〉50元'],
  ['12买50牛 13买0', '12〈买〉50'],
  ['12买50x', ''],
  ['05 17各50 买08 20各30', ''],
])('a place word between number and amount: %s', (text, pairs) => {
  expect(told(text, registeredPlaceActionNumberAmountPairCandidates(text))).toBe(pairs)
})

test('long runs do not hang the scan', () => {
  const started = cpuMs()
  for (const run of [' ', '1', ',', '1.', '1/1 ', '1-', '// ', '1=1,', '一']) {
    const text = `1${run.repeat(3000)}澳。`
    numberAmountPairCandidates(text)
    changedTerminalConnectorNumberListAmountPairCandidates(text)
    terminalSlashNumberAmountPairCandidates(text)
    pricedListLinePairs(text, [])
    contextualMacauNumberAmountPairCandidates(text)
    spacedNumberAmountPairCandidates(text)
    fullStopNumberAmountPairCandidates(text)
    registeredPlaceActionNumberAmountPairCandidates(text)
  }
  expect(cpuMs() - started).toBeLessThan(3000)
})
