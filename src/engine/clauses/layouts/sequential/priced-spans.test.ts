import { expect, test } from 'vitest'
import { withKnowledge } from '../../../evidence/evidence-token'
import { type ClauseMessage, withTokens } from '../../clause-message'
import { messageOf } from '../../messages-for-tests'
import { orderOf } from '../../segmentation/orders-for-tests'
import { pricedAmounts } from './priced-amounts'
import { pricedSequence } from './priced-spans'

const sequenceOf = (message: ClauseMessage) => pricedSequence(message, pricedAmounts(message, false) ?? [])

/** An order whose commas are known to part selections. */
function listOf(text: string): ClauseMessage {
  const message = orderOf(text)
  const tokens = message.tokens.map((token) =>
    token.raw === '，' ? withKnowledge(token, 'ontology.boundary.weak') : token,
  )
  return withTokens(message, tokens)
}

/** Each span as "play: selections = price". */
const spansOf = (message: ClauseMessage) =>
  sequenceOf(message)?.spans.map(({ gameplay, selections, amount }) => {
    const order = `${selections.map(({ raw }) => raw).join(' ')} = ${amount.raw}`
    return gameplay ? `${gameplay.normalized}: ${order}` : order
  })

test.each([
  ['01.02各10 03各20', ['01 02 = 10', '03 = 20']],
  ['10元01.02 20元03 04', ['01 02 = 10', '03 04 = 20']], // the price of 03 04 stands before them
  ['买01各10 02各20', ['01 = 10', '02 = 20']],
  ['01，02//5 03//10', ['02 = 5', '03 = 10']], // a pair does not reach over a comma
  ['01，02//0元 03//10', ['01 02 = 0', '03 = 10']],
  ['买01，02//5 03//10', ['01 02 = 5', '03 = 10']],
  ['红波绿波各10 大数各20', ['红波 绿波 = 10', '大数 = 20']],
  ['红波，绿波各10 大数各20', undefined], // 红波 would be left without a price
  ['01各10元, 02各20元', ['01 = 10', '02 = 20']],
  ['01各10元 又 02各20元 03各30元', ['01 = 10', '02 = 20', '03 = 30']], // one clean gap is enough
  ['01每组10 02每组20', undefined], // no play has groups
])('every price closes its selections: %s', (text, spans) => {
  expect(spansOf(listOf(text))).toEqual(spans)
})

test.each([
  ['特肖鼠各10 牛各20', ['特肖: 鼠 = 10', '特肖: 牛 = 20']],
  ['特肖鼠各10 特码01各20', ['特肖: 鼠 = 10', '特码: 01 = 20']],
  ['特肖鼠各10 01各20', ['特肖: 鼠 = 10', '01 = 20']], // 特肖 takes no numbers
  ['特肖鼠各10 牛一个号20元', ['特肖: 鼠 = 10', '特肖: 牛 = 20']],
  ['特肖鼠各10\n牛各20\n虎各30', ['特肖: 鼠 = 10', '特肖: 牛 = 20', '特肖: 虎 = 30']],
  ['三中三01.02.03各10 04.05.06各20', ['三中三: 01 02 03 = 10', '三中三: 04 05 06 = 20']],
  ['三中三\n01.02.03各10 04.05各20', ['三中三: 01 02 03 = 10', '三中三: 04 05 = 20']], // a heading waits for the missing number
  ['01.02.03各10三中三 04.05各20', ['三中三: 01 02 03 = 10', '04 05 = 20']],
  ['三中三01.02.03各10 二连肖鼠牛各20', ['三中三: 01 02 03 = 10', '二连肖: 鼠 牛 = 20']],
  ['三中三二连肖鼠牛各10 虎兔各20', undefined],
  ['01.02.03各10三中三20元', undefined],
])('the play of each: %j', (text, spans) => {
  expect(spansOf(orderOf(text))).toEqual(spans)
})

test('under 平特 on the line above, bare signs are of that play', () => {
  const bare = '{ontology.amount.single-zodiac-local-bare}'
  const heading = '玩法 平特一肖〈平特〉 噪声〈\n〉{ontology.boundary.strong}'
  const signs = `生肖〈鼠〉 金额〈50〉${bare} 噪声〈 〉 生肖〈虎〉 金额〈20〉${bare}`
  expect(spansOf(messageOf(`${heading} ${signs}`))).toEqual(['平特一肖: 鼠 = 50', '平特一肖: 虎 = 20'])
})

test('a price that is told for numbers leaves the play', () => {
  const note = (marker: string) =>
    `玩法〈特肖〉 生肖〈鼠〉 介词〈各〉 金额〈10〉 生肖〈牛〉 介词〈${marker}〉 金额〈20〉`
  expect(spansOf(messageOf(note('各')))).toEqual(['特肖: 鼠 = 10', '特肖: 牛 = 20'])
  expect(spansOf(messageOf(note('各号')))).toEqual(['特肖: 鼠 = 10', '牛 = 20'])
})

test.each([
  ['老澳01各10 02各20', '老澳'],
  ['01各10 02各20 老澳', '老澳'],
  ['01各10 老澳02各20', 'none'],
  ['老澳01各10 香港02各20', 'none'],
  ['老澳01.02.03各10三中三 香港04.05.06各20三中三', undefined],
])('one region for all, or one for each title: %s', (text, region) => {
  const sequence = sequenceOf(orderOf(text))
  expect(sequence ? sequence.region?.raw : 'none').toBe(region)
})

test.each([
  ['01各10 02各20\n03 04', '03 04'],
  ['01各10 02各20 03 04', undefined], // nothing parts them from the last price
  ['01各10 02各20\n共30', ''],
])('business behind the last price: %j', (text, core) => {
  expect(
    sequenceOf(orderOf(text))
      ?.trailingCore.map(({ raw }) => raw)
      .join(' '),
  ).toBe(core)
})

test('a count of groups belongs to the last order', () => {
  const count = '期数〈1〉{ontology.declaration.generated-combination-count} 噪声〈组〉'
  const orders = '号码〈01〉 介词〈各〉 金额〈10〉 噪声〈 〉 号码〈02〉 介词〈各〉 金额〈20〉'
  expect(sequenceOf(messageOf(`${orders} 噪声〈，〉 ${count}`))?.trailingCore).toEqual([])
})
