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
