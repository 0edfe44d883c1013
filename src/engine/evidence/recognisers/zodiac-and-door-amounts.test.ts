/*
 * Runs the recogniser on short texts and compares the tokens on the board with a written
 * expectation. Each row of the table gives the text, the tokens that are on the board beforehand,
 * and the tokens expected afterwards. The middle column matters because several readers
 * reinterpret or respect tokens that are already there: 虎兔连10 gains a play when 10 is known as 号码,
 * but none when it is known as 介词.
 */
import { expect, test } from 'vitest'
import { cpuMs } from '../../../../tests/cpu-time'
import { nothingFound } from '../findings'
import { scanWith } from '../scan-for-tests'
import { told, toldWithKnowledge, written } from '../tokens-for-tests'
import { zodiacAndDoorAmounts } from './zodiac-and-door-amounts'

const read = (text: string, known: string) =>
  scanWith(text, (scan) => {
    for (const token of written(known, text)) scan.board.append(token)
    zodiacAndDoorAmounts(scan, nothingFound())
  })

test.each([
  ['鼠和牛', '噪声〈鼠和〉', '噪声〈鼠和〉 生肖〈鼠〉 生肖〈牛〉'],

  ['05各10件', '号码〈05〉', '号码〈05〉 金额〈10〉 单位〈件〉'],
  ['05\n各10件', '号码〈05〉', '号码〈05〉'],

  ['05二10元，', '', '介词 各〈二〉'],
  ['05二10', '', ''],
  ['50二10元', '', ''],

  ['虎兔连10', '号码〈10〉', '生肖〈虎〉 生肖〈兔〉 玩法 二连肖〈连〉 金额〈10〉'],
  ['虎兔龙连1,000共1000，', '', '生肖〈虎〉 生肖〈兔〉 生肖〈龙〉 玩法 三连肖〈连〉 金额 1000〈1,000〉'],
  ['虎虎连10', '号码〈10〉', '号码〈10〉 生肖〈虎〉 生肖〈虎〉'],
  ['虎兔连10', '介词〈10〉', '介词〈10〉 生肖〈虎〉 生肖〈兔〉'],
  ['虎兔连10元香港', '金额〈10〉', '生肖〈虎〉 生肖〈兔〉 玩法 二连肖〈连〉 金额〈10〉'],
  ['虎兔连各10', '介词〈各〉', '介词〈各〉 生肖〈虎〉 生肖〈兔〉 玩法 二连肖〈连〉'],
  ['虎兔连肖各10', '介词〈各〉', '介词〈各〉 生肖〈虎〉 生肖〈兔〉 玩法 二连肖〈连肖〉'],
  ['虎兔 龙蛇连各10', '介词〈各〉', '介词〈各〉 生肖〈虎〉 生肖〈兔〉 生肖〈龙〉 生肖〈蛇〉 玩法 连肖〈连〉'], // in twos or in fours

  ['08号加20', '介词〈加〉 号码〈20〉', '命令 place-order〈加〉 金额〈20〉'],
  ['08号加20', '号码〈20〉', '金额〈20〉'],

  [
    '鼠牛数各10',
    '介词〈数〉 介词〈各〉 号码〈10〉',
    '介词 各数〈数〉 噪声 redundant-per-number-marker〈各〉 金额〈10〉 生肖〈鼠〉 生肖〈牛〉',
  ],
  ['鼠牛数10', '号码〈10〉', '金额〈10〉 生肖〈鼠〉 生肖〈牛〉 介词 各数〈数〉'],
  ['01数10', '号码〈10〉', '号码〈10〉'],
  ['鼠数10，03特码5', '号码〈10〉 号码〈03〉 玩法〈特码〉', '号码〈10〉 号码〈03〉 玩法〈特码〉 生肖〈鼠〉'],
])('%j with %j', (text, known, tokens) => expect(told(read(text, known))).toBe(tokens))

test('a zodiac is not read twice', () => {
  const tokens = scanWith('猴子猴', (scan) => {
    // This token covers 0 to 2, so the 猴 at 0 is skipped and the one at 2 is still read.
    scan.board.append({ kind: '生肖', start: 0, end: 2, normalized: '猴' })
    zodiacAndDoorAmounts(scan, nothingFound())
  })
  expect(toldWithKnowledge(tokens)).toBe('生肖 猴〈猴子〉 生肖〈猴〉')
})

// The text ends with 件, 二, 连 and 加, so the readers that wait for these characters do run over the
// long middle part.
test.each(['鼠、', '鼠', '01门 ', '1', ' ', ','])('thousands of %j take no time', (piece) => {
  const started = cpuMs()
  read(`鼠${piece.repeat(10_000 / piece.length)}数10x件二连加`, '')
  expect(cpuMs() - started).toBeLessThan(1000)
})
