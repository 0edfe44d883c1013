import { expect, test } from 'vitest'
import { cpuMs } from '../../../../tests/cpu-time'
import { scanWith } from '../scan-for-tests'
import { told, toldWithKnowledge } from '../tokens-for-tests'
import { compactPingOrders } from './compact-ping-orders'

test.each([
  // Behind the price
  ['鼠10平', '玩法 平特一肖〈平〉 金额〈10〉'],
  ['鼠、马各10元平', '玩法 平特一肖〈平〉 金额〈10〉 单位〈元〉'],
  ['特鼠,牛10平', '玩法 平特一肖〈平〉 金额〈10〉'], // the list begins behind 特鼠
  ['鼠马10平', ''], // is it the price of both?
  ['鼠10平特', '玩法 平特一肖〈平特〉 金额〈10〉'],
  ['鼠10 平特牛20', ''],

  // Before the zodiacs
  ['平鼠10', '玩法 平特一肖〈平〉 金额〈10〉'],
  ['平鼠平马10元', '玩法 平特一肖〈平〉 噪声 redundant-compact-ping-zodiac〈平〉 金额〈10〉 单位〈元〉'],
  ['平鼠50。12各5', '玩法 平特一肖〈平〉 金额〈50〉'],
  ['平鼠千五', '玩法 平特一肖〈平〉 金额 1500〈千五〉'],
  ['平鼠0', ''],
  ['平鼠10,20', ''],
  ['平鼠10;20', '玩法 平特一肖〈平〉 金额〈10〉'],
  ['平鼠 三中三', ''],
  ['鼠10 平 马20', '玩法 平特一肖〈平〉 金额〈10〉'],
  ['鼠10平马20', ''],

  // A number on the next line is no price.
  ['平鼠\n05各10', '玩法 平特一肖〈平〉'],
  ['平鼠\n05=10', '玩法 平特一肖〈平〉'],
  ['平鼠\n05号10', '玩法 平特一肖〈平〉'],
  ['平鼠\n50', '玩法 平特一肖〈平〉 金额〈50〉'],

  // Between price and zodiac, and behind the marker
  ['10元平鼠，', '金额〈10〉 单位〈元〉 玩法 平特一肖〈平〉'],
  ['10平鼠马', ''],
  ['鼠马各平10', '金额〈10〉 玩法 平特一肖〈平〉'],
  ['鼠各平10', ''],
])('%j', (text, tokens) => expect(told(scanWith(text, compactPingOrders))).toBe(tokens))

// Later steps ask by these ids whether the play has a price.
test.each([
  [
    '鼠10平',
    'structure.compact-ping-zodiac ontology.gameplay.compact-ping-local-price-relation structure.compact-ping-zodiac.context-closed',
  ],
  ['鼠0平', 'structure.compact-ping-zodiac ontology.gameplay.compact-ping-local-price-relation'],
  ['平鼠10', 'structure.compact-ping-zodiac structure.compact-ping-zodiac.context-closed'],
  ['平鼠\n05各10', 'structure.compact-ping-zodiac ontology.gameplay.compact-ping-unresolved-price'],
])('%j is proved by %s', (text, ids) =>
  expect(toldWithKnowledge(scanWith(text, compactPingOrders))).toContain(`玩法 平特一肖〈平〉{${ids}}`),
)

test.each(['鼠', '鼠,', '平鼠', '平鼠10 ', '1', ' ', ',', '鼠各'])('thousands of %j take no time', (piece) => {
  const started = cpuMs()
  scanWith(`平鼠${piece.repeat(10_000 / piece.length)}x平`, compactPingOrders)
  expect(cpuMs() - started).toBeLessThan(1000)
})
