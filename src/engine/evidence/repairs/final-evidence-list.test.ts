import { expect, test } from 'vitest'
import type { SemanticEvidence } from '../evidence-token'
import { type Findings, nothingFound } from '../findings'
import { setUpScan } from '../scan-setup'
import { textOf, told, toldWithKnowledge, written } from '../tokens-for-tests'
import { finalEvidenceList } from './final-evidence-list'

const listOf = (tokens: readonly SemanticEvidence[], found: Partial<Findings> = {}) =>
  finalEvidenceList(tokens, setUpScan(textOf(tokens)), nothingFound(found))

test.each([
  [
    '生肖〈鼠〉 噪声〈 〉 玩法〈肖〉 介词〈各号〉 金额〈10〉',
    '生肖〈鼠〉 噪声〈 〉 玩法〈肖〉 介词 每号〈各号〉 金额〈10〉',
  ],
  [
    '生肖〈鼠〉 玩法〈肖〉 介词〈各号〉 噪声〈\n〉 金额〈10〉',
    '生肖〈鼠〉 玩法〈肖〉 介词〈各号〉 噪声〈\n〉 金额〈10〉',
  ],
  ['介词〈码 各〉', '介词〈码 各〉{ontology.selection.number-label}'],
  ['介词〈号各〉', '介词〈号各〉'],
  [
    '噪声 direct-zodiac-postfix-owned-by-ping-gameplay〈肖〉{gameplay.special-zodiac ontology.boundary.weak}',
    '噪声 direct-zodiac-postfix-owned-by-ping-gameplay〈肖〉{ontology.boundary.weak}',
  ],
  // The brackets around a name are part of it.
  ['噪声〈【〉 玩法〈三中三〉 噪声〈】〉 号码〈01〉', '玩法 三中三〈【三中三】〉 号码〈01〉'],
  ['噪声〈（〉 玩法〈三中三〉 号码〈01〉 噪声〈）〉', '噪声〈（〉 玩法〈三中三〉 号码〈01〉 噪声〈）〉'],
])('%j', (note, expected) => expect(toldWithKnowledge(listOf(written(note)))).toBe(expected))

test('marked numbers become amounts, and amounts that may hold the next number stay open', () => {
  const tokens = written('生肖〈鼠〉 号码〈120〉 金额〈1002〉')
  const residualBareZodiacAmountIds = new Set(['evidence-2'])
  const ambiguousCompactAmountIds = new Set(['evidence-2', 'evidence-3'])
  const [, bare, ambiguous] = listOf(tokens, { residualBareZodiacAmountIds, ambiguousCompactAmountIds })
  expect(bare).toMatchObject({ kind: '金额', coverage: { reason: 'single-zodiac-local-bare-amount' } })
  expect(ambiguous?.coverage).toEqual({ classification: 'diagnostic-pending', reason: 'amount-scope-conflict' })
})

test('what is said twice is dropped, and the ids close up', () => {
  const [play, inName, unit, outside] = written('玩法〈平尾零尾〉 尾数 0〈零〉 单位〈元〉 尾数 0〈0〉', '平尾零尾元0')
  if (!play || !inName || !unit || !outside) throw new Error('a token is missing')
  const list = listOf([play, inName, unit, outside], {
    derivedPingTailGameplays: [play],
    externalPingTailSelections: [outside],
  })
  expect(told(list)).toBe('玩法〈平尾零尾〉 单位〈元〉 尾数〈0〉')
  expect(list.map(({ id }) => id)).toEqual(['evidence-1', 'evidence-2', 'evidence-3'])
})
