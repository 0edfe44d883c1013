/*
 * Checks when 平 between a zodiac and an amount is read as the play 平特一肖 with its price. What
 * stands before the zodiac and behind the price decides, so most cases vary one of the two. The
 * reader runs alone first, then behind compactPingOrders.
 */
import { expect, test } from 'vitest'
import { cpuMs } from '../../../../tests/cpu-time'
import { scanWith } from '../scan-for-tests'
import type { Scan } from '../scan-setup'
import { told } from '../tokens-for-tests'
import { compactPingOrders } from './compact-ping-orders'
import { compactPingPrices } from './compact-ping-prices'

test.each([
  ['鼠平10', '玩法 平特一肖〈平〉 金额〈10〉'],
  ['鼠 平 买10斤', '玩法 平特一肖〈平〉 金额〈10〉 单位〈斤〉'],
  ['鼠平0', ''],

  // What stands behind the price
  ['鼠平10 x', ''],
  ['鼠平10\nx', '玩法 平特一肖〈平〉 金额〈10〉'],
  ['鼠平10@', ''],
  ['鼠平20。12 24', '玩法 平特一肖〈平〉 金额〈20〉'], // not 20.12
  ['鼠平10 狗平20x', '玩法 平特一肖〈平〉 金额〈10〉'],

  // What stands before the zodiac
  ['鼠牛平10', ''],
  ['鼠，牛平10', ''],
  ['鼠牛；虎平10', '玩法 平特一肖〈平〉 金额〈10〉'],
  ['鼠牛各5元，虎平10', '玩法 平特一肖〈平〉 金额〈10〉'],
  ['鼠特肖5，虎平10', '玩法 平特一肖〈平〉 金额〈10〉'],
  ['特肖鼠5 虎平10', '玩法 平特一肖〈平〉 金额〈10〉'],
  ['特肖鼠5&虎平10', ''],
  ['特肖鼠牛5，虎平10', ''],
  [
    '鼠平10元，牛平20元，狗平30元',
    '玩法 平特一肖〈平〉 金额〈10〉 单位〈元〉 玩法 平特一肖〈平〉 金额〈20〉 单位〈元〉 玩法 平特一肖〈平〉 金额〈30〉 单位〈元〉',
  ],

  ['鼠平10牛平20', '玩法 平特一肖〈平〉 金额〈10〉 玩法 平特一肖〈平〉 金额〈20〉'],

  // Behind the price of another order
  ['01各10平鼠牛各5', '玩法 平特一肖〈平〉'],
  ['01=10平鼠牛各5', '玩法 平特一肖〈平〉'],
  ['01.10平鼠牛各5', ''],

  ['平鼠10牛', '玩法 平特一肖〈平〉 金额〈10〉'],
  ['平鼠10x', ''],
  ['特平鼠10', ''], // 平 is the end of 特平

  ['鼠平特一肖10', '金额〈10〉'],
  ['鼠平特10，', '金额〈10〉'],
])('%j', (text, tokens) => expect(told(scanWith(text, compactPingPrices))).toBe(tokens))

/**
 * The order matters: in 鼠10 平 马20 the first step gives 平 to 鼠 at the price 10, and the second must
 * then leave 平 and 20 alone.
 */
const afterOrders = (scan: Scan): void => {
  compactPingOrders(scan)
  compactPingPrices(scan)
}

test.each([
  ['鼠10平 牛平20', '玩法 平特一肖〈平〉 金额〈10〉 玩法 平特一肖〈平〉 金额〈20〉'],
  ['鼠10 平 马20', '玩法 平特一肖〈平〉 金额〈10〉'], // 平 belongs to 鼠
])('%j, of which the step before has read a part', (text, tokens) =>
  expect(told(scanWith(text, afterOrders))).toBe(tokens),
)

test.each(['鼠平10,', '鼠牛平10,x', '鼠', ' ', '1', '鼠平1元 '])('thousands of %j take no time', (piece) => {
  const started = cpuMs()
  // An order with 各 in front and a good 鼠平10 at the end enclose the repeated piece, so the reader
  // has the long stretch between them to get through.
  scanWith(`鼠各10${piece.repeat(10_000 / piece.length)}x鼠平10`, compactPingPrices)
  expect(cpuMs() - started).toBeLessThan(1000)
})
