import { expect, test } from 'vitest'
import { setUpScan } from '../scan-setup'
import { textOf, told, toldWithKnowledge, written } from '../tokens-for-tests'
import { systemStakeRepairs } from './system-stake-repairs'

function changes(note: string): string {
  const tokens = written(note)
  const repaired = systemStakeRepairs(tokens, setUpScan(textOf(tokens)))
  return toldWithKnowledge(repaired.filter((token) => !tokens.includes(token)))
}

const numbers = (...values: readonly string[]) => values.map((value) => `号码〈${value}〉`).join(' 噪声〈 〉 ')
const POOL = numbers('01', '02', '03', '04')
const SYSTEM = '噪声〈复式〉{grouping.system-combination}'
const BARE = '{ontology.amount.postfix-system-bare-stake}'

test.each([
  [`${POOL} ${SYSTEM} 玩法〈三中三〉 号码〈05〉`, `金额 5〈05〉${BARE}`],
  [`${numbers('01', '02')} ${SYSTEM} 玩法〈三中三〉 号码〈10〉`, ''],
  [`${POOL} ${SYSTEM} 玩法〈三中三〉 ${numbers('10', '20')}`, ''],
  [`${POOL} 金额〈5〉 ${SYSTEM} 玩法〈三中三〉 号码〈10〉`, ''],
  // The second play would need a pool of its own.
  [`${POOL} ${SYSTEM} 玩法〈三中三〉 号码〈10〉 噪声〈\n〉 玩法〈二中二〉 号码〈20〉`, `金额〈10〉${BARE}`],
  [`${POOL} ${SYSTEM} 玩法〈三中三〉 噪声〈\n〉 玩法〈特码〉 号码〈20〉`, ''],
])('a stake behind pool and play: %s', (note, expected) => expect(changes(note)).toBe(expected))

test.each([
  [
    `${POOL} 玩法〈三中三〉 号码〈10〉 噪声〈 〉 玩法〈二中二〉 介词〈各〉 号码〈20〉 ${SYSTEM} 噪声〈。〉`,
    `金额〈10〉 金额〈20〉`,
  ],
  [`${POOL} 玩法〈三中三〉 号码〈10〉 噪声〈好〉 玩法〈二中二〉 号码〈20〉 ${SYSTEM}`, `金额〈20〉`],
  [`${POOL} 号码〈50〉 玩法〈三中三〉 号码〈10〉 ${SYSTEM}`, ''],
  [`${POOL} 玩法〈三中三〉 号码〈10〉 玩法〈特码〉 号码〈20〉 ${SYSTEM}`, ''],
  [`${POOL} 玩法〈三中三〉 号码〈10〉 ${SYSTEM} 噪声〈好〉`, ''],
])('a stake for each play on one pool: %s', (note, expected) => expect(changes(note)).toBe(expected))

const PREFIX = '{ontology.gameplay.linked-zodiac-heading-prefix}'

test.each([
  [`噪声〈平特〉${PREFIX} ${SYSTEM} 玩法〈三连肖〉`, `玩法〈三连肖〉${PREFIX}`],
  [`噪声〈平特〉${PREFIX} 玩法〈三连肖〉`, ''],
  [`噪声〈平特〉${PREFIX} 生肖〈鼠〉 ${SYSTEM} 玩法〈三连肖〉`, ''],
])('a word at the head of a system: %s', (note, expected) => expect(changes(note)).toBe(expected))

const SUM = '介词 各〈=〉{structure.number-amount-pair} 噪声〈 〉 金额〈40〉'
const PRICE = '介词〈各组〉{ontology.pricing.per-source-group} 金额〈10〉'

test.each([
  [`玩法〈三中三〉 ${SYSTEM} ${POOL} ${SUM} ${PRICE}`, '合计 共40〈= 40〉'],
  [`玩法〈三中三〉 ${SYSTEM} ${POOL} ${SUM} ${PRICE} ${PRICE}`, ''],
  [`玩法〈三中三〉 ${POOL} ${SUM} ${PRICE}`, ''],
  [`玩法〈三中三〉 ${SYSTEM} ${numbers('01', '02')} ${SUM} ${PRICE}`, ''],
])('the sum before the price: %s', (note, expected) => expect(changes(note)).toBe(expected))

test('the sum takes the place of its parts', () => {
  const tokens = written(`玩法〈二中二〉 ${SYSTEM} ${numbers('01', '02')} ${SUM} ${PRICE}`)
  expect(told(systemStakeRepairs(tokens, setUpScan(textOf(tokens))).slice(-4))).toBe(
    '合计 共40〈= 40〉 噪声〈 〉 介词〈各组〉 金额〈10〉',
  )
})
