import { expect, test } from 'vitest'
import { setUpScan } from '../scan-setup'
import { textOf, toldWithKnowledge, written } from '../tokens-for-tests'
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
