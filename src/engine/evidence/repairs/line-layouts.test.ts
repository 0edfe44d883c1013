import { expect, test } from 'vitest'
import type { SemanticEvidence } from '../evidence-token'
import { setUpScan } from '../scan-setup'
import { textOf, told, written } from '../tokens-for-tests'
import { lineLayouts } from './line-layouts'

const layoutsOf = (tokens: readonly SemanticEvidence[], message = textOf(tokens)) =>
  lineLayouts(tokens, setUpScan(message), { resolvedEvidence: tokens })

/** What the repairs make of some tokens; the others stay as they are. */
const changes = (note: string, message?: string): string => {
  const tokens = written(note, message)
  return told(layoutsOf(tokens, message).tokens.filter((token) => !tokens.includes(token)))
}

/** A message in which nothing has its price yet. */
const unpriced = (message: string): string =>
  Array.from(message.matchAll(/(三中三)|([\d.]+)|(十)/g), ([word, gameplay, number]) =>
    gameplay ? `玩法〈${word}〉` : number ? `号码〈${word}〉` : `噪声〈${word}〉`,
  ).join(' ')

test.each([
  ['三中三\n01 02 03\n04 05 06  10', '金额〈10〉'],
  ['三中三\n\n01 02 03\n\n04 05 06  10', '金额〈10〉'],
  ['三中三\n01 02 03\n04 05 06  10\n三中三\n01 02 03\n04 05 06  20', '金额〈10〉 金额〈20〉'],
  ['三中三\n01 02 03\n \n04 05 06  10', ''],
  ['三中三\n01 02 03\n04 05 06 10', ''],
  ['三中三\n01 02 03  10', ''],
  ['三中三\n01 02 02\n04 05 06  10', ''],
  ['三中三 07\n01 02 03\n04 05 06  10', ''],
  ['05十100', '介词 各〈十〉 金额〈100〉'],
  ['05十0.5 元\n07', '介词 各〈十〉 金额〈0.5〉'],
  ['05十20', ''], // 20 may be a number
  ['05十100 07', ''],
  ['07 05十100', ''],
])('stakes without a marker: %j', (message, expected) => expect(changes(unpriced(message), message)).toBe(expected))

test('tails inside and outside the name of a play, and money units', () => {
  const note = '玩法〈平尾零尾〉 尾数 0〈零〉 尾数〈3〉 单位〈元〉{ontology.amount.money-unit} 单位〈注〉'
  const { derivedPingTailGameplays, externalPingTailSelections, resolvedMoneyUnitRanges } = layoutsOf(
    written(note, '平尾零尾3元注'),
  )
  expect(told(derivedPingTailGameplays)).toBe('玩法〈平尾零尾〉')
  expect(told(externalPingTailSelections)).toBe('尾数〈3〉')
  expect(resolvedMoneyUnitRanges).toEqual([{ start: 5, end: 6 }])
})
