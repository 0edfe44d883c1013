import { expect, test } from 'vitest'
import { nothingFound } from '../findings'
import { scanWith } from '../scan-for-tests'
import { told } from '../tokens-for-tests'
import { sharedContext } from './shared-context'
import { zodiacPackages } from './zodiac-packages'

test.each([
  ['包家禽10斤', '属性〈家禽〉 玩法 六肖中特〈包〉 金额〈10〉'],
  ['家禽包10', '属性〈家禽〉 玩法 六肖中特〈包〉 金额〈10〉'],
  ['包家禽', '属性〈家禽〉 玩法 六肖中特〈包〉'],
  ['家禽10', '属性〈家禽〉 玩法 六肖中特〈家禽〉 金额〈10〉'],
  ['家禽各肖10', '属性〈家禽〉 玩法 特肖〈家禽〉 介词〈各肖〉'],
  ['家禽各10肖', '属性〈家禽〉 玩法 特肖〈家禽〉 介词〈各〉'],
  ['家禽每个号10肖', ''], // prices numbers
  ['家禽10，000', '属性〈家禽〉 玩法 六肖中特〈家禽〉 金额〈10〉'], // what stands behind ， is no part of a price

  ['家禽', ''],
  ['家禽、野兽10', ''], // the price of a list
  ['特码家禽10', ''], // an order of 特码
  ['家禽二连肖鼠牛10', ''], // the 二 names the play
  ['家禽\n18 19各10', ''], // a list
  ['特码家禽包10', '属性〈家禽〉 玩法 六肖中特〈包〉 金额〈10〉'],
  ['特码01各5家禽10', '属性〈家禽〉 玩法 六肖中特〈家禽〉 金额〈10〉'],

  ['大数包100，', '金额〈100〉'],
  ['大数包50。12', '金额〈50〉'],
  ['大号包100斤', '金额〈100〉'],
  ['绿波包300香港', '金额〈300〉'],
  ['红波包50 合双包80', '金额〈50〉 金额〈80〉'],
  ['大数包0', ''],
])('%s', (text, tokens) => {
  expect(told(scanWith(text, (scan) => zodiacPackages(scan, nothingFound(sharedContext(scan)))))).toBe(tokens)
})
