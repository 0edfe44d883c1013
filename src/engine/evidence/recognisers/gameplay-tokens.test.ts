import { expect, test } from 'vitest'
import { cpuMs } from '../../../../tests/cpu-time'
import { nothingFound } from '../findings'
import { scanWith } from '../scan-for-tests'
import type { Scan } from '../scan-setup'
import { told, toldWithKnowledge } from '../tokens-for-tests'
import { gameplayTokens } from './gameplay-tokens'
import { sharedContext } from './shared-context'

const read = (text: string) => scanWith(text, (scan: Scan) => gameplayTokens(scan, nothingFound(sharedContext(scan))))

test.each([
  ['复式三中三', '噪声〈复式〉 玩法〈三中三〉'],
  ['平特', '玩法 平特一肖〈平特〉'],

  // A price that was typed with a blank
  ['鼠各1 0。', '金额 10〈1 0〉'],
  ['05各1 0元', '金额 10〈1 0〉'],
  ['1 0各1 0', '金额 10〈1 0〉'],
  ['红波各 1 0\n05', '金额 10〈1 0〉'],
  ['鼠各1 0 05', ''],
  ['鼠各5 5', ''], // or the price twice
  ['鼠各5      5', ''], // 各5 谢谢 5
  ['05各5 8，36', ''], // 8 is the first number of the next list
  ['05各5 8。', '金额 58〈5 8〉'],
  ['鼠各5 5.6尾各5', ''],
  ['鼠各0 0', ''],
  ['的各1 0', ''],
  ['12一1 0', '介词 各〈一〉 金额 10〈1 0〉'],
  ['1 2一1 0', '号码 12〈1 2〉 介词 各〈一〉 金额 10〈1 0〉'],
  ['10 5一1 0', '介词 各〈一〉 金额 10〈1 0〉'], // 10 and 5, never 1 and 05
  ['60一1 0', ''],
  ['12一0 0', ''],

  // A 一 in place of a dash
  ['01各号一50', '噪声 governed-input-method-connector〈一〉 金额〈50〉'],
  ['01各号一50斤', '噪声 governed-input-method-connector〈一〉 金额〈50〉'],
  ['01各号一50个', ''],
  ['01各号一5', ''],
  ['01各号一1000', ''],
  ['01各号一00', ''],
])('%j', (text, tokens) => expect(told(read(text))).toBe(tokens))

test('the 一 takes back what was read as a price that cannot be', () => {
  const tokens = scanWith('01各数一50', (scan) => {
    const operand = { start: 4, end: 7 }
    scan.board.append({ kind: '噪声', ...operand, normalized: 'malformed-mixed-amount' })
    gameplayTokens(scan, nothingFound(sharedContext(scan)))
  })
  expect(toldWithKnowledge(tokens)).toBe(
    '噪声 governed-input-method-connector〈一〉{ontology.boundary.input-method-han-one.context-closed} ' +
      '金额〈50〉{ontology.amount.governed-input-method-connector.context-closed}',
  )
})

test.each(['复', '1 ', '鼠各1 0,', '12一1 0,', '各号一50 ', '各号一50\n', ' ', '一 '])(
  'thousands of %j take no time',
  (piece) => {
    const started = cpuMs()
    read(`鼠各1${piece.repeat(10_000 / piece.length)}x`)
    expect(cpuMs() - started).toBeLessThan(1000)
  },
)
