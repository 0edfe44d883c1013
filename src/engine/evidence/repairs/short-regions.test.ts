/*
 * Checks when short names such as 港 or 老新 become regions, which depends on the order beside them.
 * Shorthand is turned into tokens and a matching text, goes through the whole chain of passes, and
 * the complete result is compared, so unchanged neighbours are pinned as well. Separate tests
 * cover the attached knowledge and the time for long messages.
 */
import { expect, test } from 'vitest'
import { cpuMs } from '../../../../tests/cpu-time'
import { setUpScan } from '../scan-setup'
import { textOf, told, toldWithKnowledge, written } from '../tokens-for-tests'
import { shortRegions } from './short-regions'

const repaired = (note: string) => {
  const tokens = written(note)
  return shortRegions(tokens, setUpScan(textOf(tokens)))
}

const ORDER = '号码〈01〉 介词〈各〉 金额〈10〉'
const NEW = '彩种 新澳门六合彩'
const OLD = '彩种 老澳门六合彩'
const HONG_KONG = '彩种 香港六合彩'

// A lone name needs a selection and a price in its context, without a negation. A price of 0
// proves nothing, while 12.10 counts as a selection by its form alone.
test.each([
  [`噪声〈港〉 ${ORDER}`, `${HONG_KONG}〈港〉 ${ORDER}`],
  ['噪声〈港〉 号码〈01〉 介词〈各〉 金额〈0〉', '噪声〈港〉 号码〈01〉 介词〈各〉 金额〈0〉'],
  // Prices that are still plain numbers.
  ['生肖〈虎〉 玩法〈平特〉 号码〈10〉 噪声〈港〉', `生肖〈虎〉 玩法〈平特〉 号码〈10〉 ${HONG_KONG}〈港〉`],
  ['金额〈12.10〉 单位〈元〉 噪声〈港〉', `金额〈12.10〉 单位〈元〉 ${HONG_KONG}〈港〉`],
  [`否定〈不要〉 噪声〈港〉 ${ORDER}`, `否定〈不要〉 噪声〈港〉 ${ORDER}`],
  // At the edge of the message a name is meant for all orders, between them only for its own segment.
  [
    `${ORDER} 噪声〈\n〉 噪声〈老〉 噪声〈\n〉 合计〈共10〉`,
    `${ORDER} 噪声〈\n〉 ${OLD}〈老〉 噪声〈\n〉 合计〈共10〉`,
  ],
  [`${ORDER} 噪声〈\n〉 噪声〈老〉 噪声〈\n〉 ${ORDER}`, `${ORDER} 噪声〈\n〉 噪声〈老〉 噪声〈\n〉 ${ORDER}`],
])('one name: %j', (note, tokens) => expect(told(repaired(note))).toBe(tokens))

// A run of names splits the noise around it: 老香 behind a blank leaves the blank as noise and gives
// two regions. Unknown words may follow only if a line break or decoration sets the names apart.
test.each([
  [`${ORDER} 噪声〈 老香〉`, `${ORDER} 噪声〈 〉 ${OLD}〈老〉 ${HONG_KONG}〈香〉`],
  [
    `${ORDER} 噪声〈 〉 ${OLD}〈老〉 噪声〈、新。〉`,
    `${ORDER} 噪声〈 〉 ${OLD}〈老〉 噪声〈、〉 ${NEW}〈新〉 噪声〈。〉`,
  ],
  [`${ORDER} 噪声〈 老新 〉 ${ORDER}`, `${ORDER} 噪声〈 〉 ${OLD}〈老〉 ${NEW}〈新〉 噪声〈 〉 ${ORDER}`],
  [`${ORDER} 噪声〈 老新 同买〉`, `${ORDER} 噪声〈 〉 ${OLD}〈老〉 ${NEW}〈新〉 噪声〈 同买〉`],
  [`${ORDER} 噪声〈\n老新哈哈〉`, `${ORDER} 噪声〈\n〉 ${OLD}〈老〉 ${NEW}〈新〉 噪声〈哈哈〉`],
  [`${ORDER} 噪声〈 老新哈哈〉`, `${ORDER} 噪声〈 老新哈哈〉`],
  // A name on the next line is the heading of its own order.
  [
    `${ORDER} 噪声〈老新\n〉 ${HONG_KONG}〈香港〉 ${ORDER}`,
    `${ORDER} ${OLD}〈老〉 ${NEW}〈新〉 噪声〈\n〉 ${HONG_KONG}〈香港〉 ${ORDER}`,
  ],
  // The order before them must be complete.
  ['号码〈01〉 介词〈各〉 金额〈0〉 噪声〈 老新〉', '号码〈01〉 介词〈各〉 金额〈0〉 噪声〈 老新〉'],
  [`噪声〈老新 〉 ${ORDER}`, `噪声〈老新 〉 ${ORDER}`],
  [
    '玩法〈特码〉 号码〈01〉 噪声〈,〉 号码〈02〉 噪声〈 〉 号码〈100〉 噪声〈\n老新〉',
    `玩法〈特码〉 号码〈01〉 噪声〈,〉 号码〈02〉 噪声〈 〉 号码〈100〉 噪声〈\n〉 ${OLD}〈老〉 ${NEW}〈新〉`,
  ],
  // Full names stay whole, and the same name twice is one.
  [`${ORDER} 噪声〈 老〉 ${NEW}〈新澳门〉`, `${ORDER} 噪声〈 老〉 ${NEW}〈新澳门〉`],
  [
    `${ORDER} ${HONG_KONG}〈香港〉 ${HONG_KONG}〈香港〉`,
    `${ORDER} ${HONG_KONG}〈香港〉 噪声 repeated-region-idempotent〈香港〉`,
  ],
])('several names: %j', (note, tokens) => expect(told(repaired(note))).toBe(tokens))

test('two names of one region are told as such', () => {
  const knowledge = '{ontology.region.parallel-old-new ontology.region.contextual-short'
  const duplicate = `${knowledge} ontology.region.parallel-sequence.duplicate}`
  expect(toldWithKnowledge(repaired(`${ORDER} 噪声〈 〉 噪声〈港香〉`))).toBe(
    `${ORDER} 噪声〈 〉 ${HONG_KONG}〈港〉${duplicate} ${HONG_KONG}〈香〉${duplicate}`,
  )
  // The closing brace right behind the second id shows that the duplicate mark is absent, since 港
  // and 新 are different regions.
  expect(toldWithKnowledge(repaired(`${ORDER} 噪声〈 〉 噪声〈港新〉`))).toContain(`${HONG_KONG}〈港〉${knowledge}}`)
})

// The first note has no price marker, so reading all earlier orders anew for each run would grow
// with the square of the length. The other two hold no selection that names could follow.
test.each(['玩法〈特码〉 号码〈01〉 噪声〈 老新 〉', '噪声〈老〉 噪声〈 〉', '噪声〈老新a〉'])(
  'thousands of %j take no time',
  (note) => {
    const tokens = written(Array.from({ length: 1500 }, () => note).join(' '))
    const scan = setUpScan(textOf(tokens))
    const started = cpuMs()
    shortRegions(tokens, scan)
    expect(cpuMs() - started).toBeLessThan(2000)
  },
)
