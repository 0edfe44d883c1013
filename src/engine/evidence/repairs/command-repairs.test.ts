import { expect, test } from 'vitest'
import type { SemanticEvidence } from '../evidence-token'
import { UNKNOWN_SURFACE } from '../evidence-token'
import { setUpScan } from '../scan-setup'
import { textOf, toldWithKnowledge, written } from '../tokens-for-tests'
import { commandRepairs } from './command-repairs'

function changed(tokens: readonly SemanticEvidence[], message = textOf(tokens)): readonly SemanticEvidence[] {
  return commandRepairs(tokens, setUpScan(message)).filter((token) => !tokens.includes(token))
}

const ORDER = '噪声〈 〉 号码〈02〉 介词〈各〉 金额〈10〉'
const PLACE = '{ontology.command.place}'

// All that is found here keeps the order open.
test.each([
  // A cancel word that no token holds
  ['01各10撤\n02', '号码〈01〉 介词〈各〉 金额〈10〉', ''],
  ['01各10撤', '号码〈01〉 介词〈各〉 金额〈10〉 噪声〈撤〉', ''],

  // A place word glued to a number
  ['01买呢', '号码〈01〉 噪声〈买呢〉', `噪声 place-order〈买〉${PLACE}`],
  ['01买', '号码〈01〉 噪声〈买〉', ''],
  ['01买5组', '号码〈01〉 噪声〈买5组〉', ''],
  ['01买02各10', `号码〈01〉 命令 place-order〈买〉${PLACE} ${ORDER.replace('噪声〈 〉 ', '')}`, ''],
  ['01买 02', `号码〈01〉 命令 place-order〈买〉${PLACE} 噪声〈 〉 号码〈02〉`, ''],

  // Letters glued to a number
  ['ab12', '噪声〈ab〉 号码〈12〉', '噪声〈ab12〉'],
  ['lI12', '噪声〈lI〉 号码〈12〉', ''],
  ['ab12', '噪声〈ab〉 号码〈12〉{structure.number-amount-pair}', ''],
])('%s: %s', (message, note, expected) => {
  const open = changed(written(note, message), message).filter(({ raw }) => raw !== '呢')
  expect(toldWithKnowledge(open)).toBe(expected)
  for (const { kind, coverage } of open) if (kind === '噪声') expect(coverage).toEqual(UNKNOWN_SURFACE)
})

test('letters and number are one token', () => {
  const tokens = written('噪声〈ab〉 号码〈12〉 噪声〈cd〉 号码〈34〉')
  expect(toldWithKnowledge(commandRepairs(tokens, setUpScan('ab12cd34')))).toBe('噪声〈ab12〉 噪声〈cd34〉')
})
