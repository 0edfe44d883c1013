import { expect, test } from 'vitest'
import { setUpScan } from '../scan-setup'
import { textOf, told, written } from '../tokens-for-tests'
import { lastPasses, unfinishedWords } from './last-passes'

/** What becomes of some tokens; the others stay as they are. An open question is told by its reason. */
function changes(note: string): string {
  const tokens = written(note)
  const scan = setUpScan(textOf(tokens))
  const last = lastPasses(tokens, scan)
  return unfinishedWords(last.tokens, scan, last)
    .filter((token, place) => JSON.stringify(token) !== JSON.stringify(tokens[place]))
    .map((token) => {
      const isOpen = token.coverage?.classification === 'diagnostic-pending'
      return told([token]) + (isOpen ? ` ${token.coverage.reason}` : '')
    })
    .join(', ')
}

const EACH = '介词〈各〉{ontology.pricing.per-selection}'
const ORDER = `号码〈01〉 ${EACH} 金额〈10〉`
const OLD_MACAU = '彩种 老澳门六合彩〈老〉'
const UNKNOWN = '噪声〈老〉 unknown-business-surface'

test.each([
  [`${ORDER} 噪声〈\n〉 噪声〈老〉`, OLD_MACAU],
  [`${ORDER} 噪声〈\n〉 噪声〈老〉 噪声〈\n〉 号码〈02〉`, ''], // it heads what follows
  [`${ORDER} 噪声〈\n〉 噪声〈老〉 号码〈02〉`, ''],
  // Each line begins with its draw.
  [`彩种〈新〉 ${ORDER} 噪声〈\n〉 彩种〈老〉 噪声〈 〉 号码〈02〉`, ''],
  [`噪声〈老〉 噪声〈\n〉 ${ORDER}`, ''],
  ['玩法〈特码〉 号码〈01〉 金额〈10〉 噪声〈\n〉 噪声〈老〉', OLD_MACAU],
  // It may belong to the line before, and nobody can tell.
  ['号码〈01〉 金额〈10〉 噪声〈\n〉 噪声〈老〉', UNKNOWN],
  [`${ORDER} 噪声〈 〉 号码〈02〉 噪声〈\n〉 噪声〈老〉`, UNKNOWN],
  [`否定〈不要〉 ${ORDER} 噪声〈\n〉 噪声〈老〉`, UNKNOWN],
  [`${ORDER} 噪声〈\n\n〉 噪声〈老〉`, ''],
])('老 on a line below: %j', (note, expected) => expect(changes(note)).toBe(expected))

const POOL = '号码〈01〉 噪声〈.〉 号码〈02〉'

test.each([
  [`${POOL} 噪声〈.〉 噪声〈100〉 ${EACH} 金额〈5〉`, '号码〈100〉 invalid-number-selection'],
  [`${POOL} 噪声〈 〉 金额〈100〉 ${EACH} 金额〈5〉`, '号码〈100〉 invalid-number-selection'],
  [`号码〈01〉 噪声〈 〉 噪声〈100〉 ${EACH} 金额〈5〉`, ''],
  [`${EACH} 金额〈100〉 噪声〈 〉 ${POOL} ${EACH} 金额〈5〉`, ''],
  [`生肖〈鼠〉 金额〈100〉 噪声〈 〉 ${POOL} ${EACH} 金额〈5〉`, ''],
  [`属性〈单数〉 金额〈100〉 噪声〈，〉 ${POOL} ${EACH} 金额〈5〉`, ''],
  [
    `号码〈03〉 噪声〈 〉 金额〈100〉{ontology.amount.capability-terminal-bare} 噪声〈，〉 ${POOL} ${EACH} 金额〈5〉`,
    '',
  ],
])('a number too long for its list: %s', (note, expected) => expect(changes(note)).toBe(expected))

test.each([
  ['噪声〈红黑〉 属性〈大〉', '噪声〈红黑〉 unknown-business-surface'],
  ['噪声〈黑〉 属性〈大〉', ''],
  ['噪声〈红黑〉 噪声〈\n〉 属性〈大〉', ''],
  [`属性〈大〉 噪声〈+〉 ${EACH} 金额〈10〉`, '介词 parallel-union〈+〉 missing-selection-operand'],
  [`属性〈大〉 噪声〈+〉 属性〈小〉 ${EACH} 金额〈10〉`, ''],
])('what hangs on an attribute: %s', (note, expected) => expect(changes(note)).toBe(expected))
