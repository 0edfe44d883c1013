import { expect, test } from 'vitest'
import type { SemanticEvidence } from '../evidence-token'
import { setUpScan } from '../scan-setup'
import { textOf, toldWithKnowledge, written } from '../tokens-for-tests'
import { commandRepairs } from './command-repairs'
import { UNKNOWN_SURFACE } from './marker-repairs'

function changed(tokens: readonly SemanticEvidence[], message = textOf(tokens)): readonly SemanticEvidence[] {
  return commandRepairs(tokens, setUpScan(message)).filter((token) => !tokens.includes(token))
}

const ORDER = '噪声〈 〉 号码〈02〉 介词〈各〉 金额〈10〉'
const PLACE = '{ontology.command.place}'

// All that is found here keeps the order open.
test.each([
  // A cancel word that no token holds
  [
    '01各10撤。',
    '号码〈01〉 介词〈各〉 金额〈10〉',
    '噪声 unresolved-trailing-command〈撤〉{ontology.command.trailing-cancel-short}',
  ],
  ['01各10撤\n02', '号码〈01〉 介词〈各〉 金额〈10〉', ''],
  ['01各10撤', '号码〈01〉 介词〈各〉 金额〈10〉 噪声〈撤〉', ''],

  // A place word glued to a number
  ['01买呢', '号码〈01〉 噪声〈买呢〉', `噪声 place-order〈买〉${PLACE}`],
  ['01买', '号码〈01〉 噪声〈买〉', ''],
  ['01买5组', '号码〈01〉 噪声〈买5组〉', ''],
  ['01买 02各10', `号码〈01〉 命令 place-order〈买〉${PLACE} ${ORDER}`, `命令 place-order〈01买〉${PLACE}`],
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

/** Lines of groups, then a play with a count of groups behind its marker. */
const priced = (kind: string, lines: readonly string[], rest = '') =>
  written(
    `${lines.map((line) => `${[...line].map((value) => `${kind}〈${value}〉`).join(' ')} 噪声〈\n〉`).join(' ')} ` +
      `玩法〈三中三〉{gameplay.three-in-three} 介词〈各〉{pricing.per-selection} 噪声〈十组〉${rest}`,
  ).map((token) => (token.raw === '十组' ? { ...token, coverage: UNKNOWN_SURFACE } : token))

const PRICE = '金额 10〈十〉 噪声 source-group-unit〈组〉' + '{ontology.annotation.context-closed}'
const LINKED = '玩法 三连肖〈三中三〉{gameplay.linked-3 ontology.gameplay.selection-type-directed-three-linked-zodiac}'

test.each([
  [priced('生肖', ['鼠牛虎', '兔龙蛇']), `${LINKED} ${PRICE}`],
  [priced('号码', ['123', '456']), PRICE],
  [priced('生肖', ['鼠牛虎', '兔龙蛇'], ' 介词〈各〉{pricing.per-selection} 噪声〈十组〉'), `${LINKED} ${PRICE}`],
  [priced('生肖', ['鼠牛虎']), ''],
  [priced('生肖', ['鼠牛', '虎兔龙蛇']), ''],
  [priced('生肖', ['鼠牛虎', '兔兔蛇']), ''],
])('a count of groups as price: %#', (tokens, expected) => expect(toldWithKnowledge(changed(tokens))).toBe(expected))
