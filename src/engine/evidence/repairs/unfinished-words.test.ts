import { expect, test } from 'vitest'
import { classifySemanticEvidenceCoverage } from '../roles/coverage'
import { setUpScan } from '../scan-setup'
import { textOf, told, written } from '../tokens-for-tests'
import { unfinishedWords } from './unfinished-words'

/** What becomes of some tokens; the others stay as they are. An open question is told by its reason. */
function changes(note: string): string {
  const tokens = written(note).map((token) => ({ ...token, coverage: classifySemanticEvidenceCoverage(token) }))
  return unfinishedWords(tokens, setUpScan(textOf(tokens)))
    .filter((token, place) => JSON.stringify(token) !== JSON.stringify(tokens[place]))
    .map((token) => {
      const isOpen = token.coverage?.classification === 'diagnostic-pending'
      return told([token]) + (isOpen ? ` ${token.coverage.reason}` : '')
    })
    .join(', ')
}

const EACH = '介词〈各〉{ontology.pricing.per-selection}'

test.each([
  ['噪声〈红黑〉 属性〈大〉', '噪声〈红黑〉 unknown-business-surface'],
  ['噪声〈黑〉 属性〈大〉', ''],
  ['噪声〈红黑〉 噪声〈\n〉 属性〈大〉', ''],
  ['噪声〈妖〉 属性〈红波〉 噪声〈的〉 属性〈单数〉', '噪声〈妖〉 unknown-business-surface'],
  ['噪声〈她要〉 属性〈红波〉 噪声〈的〉 属性〈单数〉', ''], // the words only lead to it
  ['噪声〈妖〉 属性〈红波〉', ''],
  [`属性〈大〉 噪声〈+〉 ${EACH} 金额〈10〉`, '介词 parallel-union〈+〉 missing-selection-operand'],
  [`属性〈大〉 噪声〈+〉 属性〈小〉 ${EACH} 金额〈10〉`, ''],
])('what hangs on an attribute: %s', (note, expected) => expect(changes(note)).toBe(expected))
