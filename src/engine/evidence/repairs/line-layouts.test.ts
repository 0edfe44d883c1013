import { expect, test } from 'vitest'
import { hasKnowledge, type SemanticEvidence } from '../evidence-token'
import { nothingFound } from '../findings'
import { setUpScan } from '../scan-setup'
import { textOf, told, written } from '../tokens-for-tests'
import { lineLayouts } from './line-layouts'

const layoutsOf = (tokens: readonly SemanticEvidence[], message = textOf(tokens)) =>
  lineLayouts(tokens, setUpScan(message))

/** What the repairs make of some tokens; the others stay as they are. */
const changes = (note: string, message?: string): string => {
  const tokens = written(note, message)
  return told(layoutsOf(tokens, message).tokens.filter((token) => !tokens.includes(token)))
}

const labelled = (...numbers: readonly string[]): string =>
  numbers.map((number) => `号码〈${number}〉 生肖〈鼠〉`).join(' 噪声〈 〉 ')
const FOUR = labelled('01', '13', '25', '37')
const EACH_NUMBER = '介词〈各号〉{pricing.per-selection} 金额〈10〉'
const EACH = '介词〈各〉{pricing.per-selection} 金额〈10〉'
const LABELS = Array.from('鼠鼠鼠鼠', (zodiac) => `噪声 number-zodiac-label〈${zodiac}〉`).join(' ')

test.each([
  [`${FOUR} ${EACH_NUMBER}`, LABELS],
  [`${FOUR} ${EACH}`, ''], // the zodiacs may be bets of their own
  [`玩法〈平码〉 ${FOUR} ${EACH}`, LABELS],
  [`玩法〈特码〉 ${FOUR} ${EACH_NUMBER}`, ''], // which takes zodiacs too,
  [`玩法〈平码〉 生肖〈鼠〉 ${FOUR.slice(0, -' 生肖〈鼠〉'.length)} ${EACH}`, LABELS],
  [`生肖〈鼠〉 ${FOUR.slice(0, -' 生肖〈鼠〉'.length)} ${EACH_NUMBER}`, ''],
  [`${labelled('01')} ${EACH_NUMBER}`, ''],
  [`${labelled('01', '13', '25', '50')} ${EACH_NUMBER}`, ''],
  [`${FOUR.replace('生肖', '噪声〈,〉 生肖')} ${EACH_NUMBER}`, ''],
  [`${FOUR} 噪声〈\n〉 ${EACH_NUMBER}`, ''],
])('zodiacs that label numbers: %j', (note, expected) => expect(changes(note)).toBe(expected))

test.each([
  [labelled('01', '13', '25'), false],
  [FOUR, true],
])('三中三 of labelled numbers %s is a system: %s', (selections, isSystem) => {
  const [gameplay] = layoutsOf(written(`玩法〈三中三〉 ${selections} ${EACH}`)).tokens
  expect(gameplay && hasKnowledge(gameplay, 'grouping.system-combination')).toBe(isSystem)
})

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

test.each([
  ['1002', '号码〈05〉', ['evidence-2']],
  ['1050', '号码〈05〉', []],
  ['1002', '生肖〈鼠〉', []],
])('各%s-%s各10 may hold the next number', (amount, selection, ids) => {
  const note = `介词〈各〉{pricing.per-selection} 金额〈${amount}〉 噪声〈-〉 ${selection} ${EACH}`
  expect([...nothingFound(layoutsOf(written(note))).ambiguousCompactAmountIds]).toEqual(ids)
})

test('tails inside and outside the name of a play', () => {
  const { derivedPingTailGameplays, externalPingTailSelections } = nothingFound(
    layoutsOf(written('玩法〈平尾零尾〉 尾数 0〈零〉 尾数〈3〉', '平尾零尾3')),
  )
  expect(told(derivedPingTailGameplays)).toBe('玩法〈平尾零尾〉')
  expect(told(externalPingTailSelections)).toBe('尾数〈3〉')
})
