import { expect, test } from 'vitest'
import { cpuMs } from '../../../../tests/cpu-time'
import { scanWith } from '../scan-for-tests'
import type { Scan } from '../scan-setup'
import { told, toldWithKnowledge } from '../tokens-for-tests'
import { impliedPrices } from './implied-prices'

test.each([
  ['注10', '介词 各组〈注〉 金额〈10〉'],
  ['每注10', ''],
  ['下注10', ''],
  ['01 02 组10元', '介词 各组〈组〉 金额〈10〉'],
  ['01 02 组1,000。', '介词 各组〈组〉 金额 1000〈1,000〉'],
  ['01 02 组1,000个', ''], // not 1 either
  ['3组10', ''],
  ['组10个', ''],

  ['三连 鼠 牛 虎 10', '金额〈10〉'],
  ['三连 鼠牛虎10、', '金额〈10〉'],
  ['四肖 鼠牛虎兔十', '金额 10〈十〉'],
  ['三连 鼠牛虎10撤', '金额〈10〉'],
  ['三连;鼠牛虎10', ''],
  ['鼠牛虎10', ''],

  // The next word says what the amount is.
  ['三连 鼠牛虎10\n各', ''],
  ['三连 鼠牛虎10#', ''],
  ['三连 鼠牛虎1,000斤', ''],

  // With a play behind it the amount may belong there, unless the order is numbered.
  ['三连 鼠牛虎10 平特 狗', ''],
  ['3连 鼠牛虎10 平特 狗', '金额〈10〉'],
  ['三连 鼠 牛 虎 10, 二连 狗猪', ''],

  ['鼠牛虎三连肖10', '金额〈10〉'],
  ['鼠牛虎兔三连0', '金额〈0〉'],
  ['鼠鼠虎三连10', ''],
  ['鼠牛三连10', ''],

  ['鼠牛平各10', '玩法 平特一肖〈平〉'],
])('%j', (text, tokens) => expect(told(scanWith(text, impliedPrices))).toBe(tokens))

test.each([
  ['平特 鼠 100', ' 金额〈100〉{structure.compact-ping-zodiac}'],
  ['平特 鼠 08', ''], // a number of its own
  ['平特 三连鼠牛虎100', ' 金额〈100〉{ontology.amount.linked-zodiac-terminal}'],
  ['平特 三连鼠牛虎10', ''],
  ['平特;鼠 100', ''],
])('behind 平特: %j', (text, price) => {
  const afterPlay = (scan: Scan) => {
    scan.board.push('玩法', { start: 0, end: 2 }, '平特一肖')
    impliedPrices(scan)
  }
  expect(toldWithKnowledge(scanWith(text, afterPlay))).toBe(`玩法 平特一肖〈平特〉${price}`)
})

test.each(['鼠10', '鼠', '鼠 ', ' ', '1,', '注1', '组1', '鼠牛10,', '1'])('thousands of %j take no time', (piece) => {
  const started = cpuMs()
  scanWith(`鼠牛${piece.repeat(10_000 / piece.length)}三连`, impliedPrices)
  expect(cpuMs() - started).toBeLessThan(1000)
})
