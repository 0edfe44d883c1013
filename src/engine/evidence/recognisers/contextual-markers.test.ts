import { expect, test } from 'vitest'
import { cpuMs } from '../../../../tests/cpu-time'
import { scanWith } from '../scan-for-tests'
import { setUpScan } from '../scan-setup'
import { told } from '../tokens-for-tests'
import { contextualMarkers, contextualNumberLabels } from './contextual-markers'

test.each([
  ['01.02名10', '介词 各〈名〉 金额〈10〉'],
  ['05名10斤', '介词 各〈名〉 金额〈10〉'],
  ['05名10', ''],
  ['05名10，03名10', ''], // the first price is no second number of the list behind it
  ['01.02名1,000人', ''],
  ['01.02名0', ''],
  ['特码 01.02名10', '介词 各〈名〉 金额〈10〉'],
  ['三中三 01.02名10', ''],
  ['三中三\n01.02名10', '介词 各〈名〉 金额〈10〉'],
  ['复式三中三\n01.02名10', ''],

  ['鼠牛吝数10', '介词 各〈吝数〉 金额〈10〉'],
  ['01吝数10', ''],
  ['🇲🇴01各10', '彩种 新澳门六合彩〈🇲🇴〉'],
  ['🇭🇰01各10', '彩种 香港六合彩〈🇭🇰〉'],
  ['老 🇲🇴01各10', '噪声 approved-region-decoration〈🇲🇴〉'],
  ['🇭🇰香港01各10', '噪声 approved-region-decoration〈🇭🇰〉'],
])('%j', (text, tokens) => expect(told(scanWith(text, contextualMarkers))).toBe(tokens))

test.each([
  ['鼠牛号10元', '介词 各〈号〉 金额〈10〉 单位〈元〉'],
  ['鼠牛号10。35 36', '介词 各〈号〉 金额〈10〉'],
  ['鼠牛号0', ''],
  ['鼠牛号10人', ''],

  ['5尾各号10号', '噪声 redundant-number-label-after-tail-price〈号〉'],
  ['5尾，01各号10号', '噪声 number-label-after-amount-unresolved〈号〉'],
  ['01各10号', '噪声 number-label-after-amount-unresolved〈号〉'],

  ['澳特 三中三 01.02.03各10', '彩种 新澳门六合彩〈澳〉 噪声 ignored-aote-special-heading〈特〉'],
  ['三中三 澳特01各10', ''],
  ['老澳特码01各10 三中三 02.03.04各10', ''],
  ['老澳特 三中三 01.02.03各10', '噪声 ignored-aote-special-heading〈特〉'],
])('%j', (text, tokens) => expect(told(scanWith(text, contextualNumberLabels))).toBe(tokens))

test.each([' ', '01 ', '1名1,', '鼠'])('thousands of %j take no time', (piece) => {
  const scan = setUpScan(`鼠名10 01${piece.repeat(10_000 / piece.length)} 名号吝数`)
  const started = cpuMs()
  contextualMarkers(scan)
  contextualNumberLabels(scan)
  expect(cpuMs() - started).toBeLessThan(1000)
})
