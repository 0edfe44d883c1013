import { expect, test } from 'vitest'
import type { SemanticEvidence } from '../evidence-token'
import { textOf, toldWithKnowledge, written } from '../tokens-for-tests'
import {
  isNumberOfNextOrder,
  resolveFixedLinkedTailSelectionLineRoles,
  resolvePostfixFixedSourceLineRoles,
  resolvePostfixSystemPoolRoles,
  resolveRepeatedFixedZodiacBareAmountRoles,
} from './postfix-lines'

type Pass = (tokens: readonly SemanticEvidence[], sourceText: string) => readonly SemanticEvidence[]

/** What a pass makes of some tokens; the others stay as they are. */
function changes(pass: Pass, note: string): string {
  const tokens = written(note)
  return toldWithKnowledge(pass(tokens, textOf(tokens)).filter((token) => !tokens.includes(token)))
}

const PAIR = '介词〈,〉{structure.number-amount-pair}'
const WEAK = '噪声〈,〉{ontology.boundary.weak}'
const NEXT_LINE = '噪声〈\n〉'

const group = (first: number) => `号码〈0${first}〉 ${PAIR} 金额〈${first + 1}〉 噪声〈,〉 号码〈0${first + 2}〉`
const ownedGroup = (first: number) =>
  `${WEAK} 号码 0${first + 1}〈${first + 1}〉{ontology.grouping.postfix-fixed-source-line}`
const TITLE = '玩法〈三中三〉 介词〈各组〉{pricing.per-source-group} 金额〈10〉'

test.each([
  [
    [group(1), group(4), TITLE],
    [ownedGroup(1), ownedGroup(4)],
  ],
  [[group(1), '', `彩种〈香港〉 ${TITLE}`], [ownedGroup(1)]],
  [[`${group(1)} 噪声〈 〉 ${TITLE}`], [ownedGroup(1)]],
  [[group(1), `${group(4)} 噪声〈,〉 号码〈07〉`, group(7), TITLE], [ownedGroup(7)]], // four numbers are no group
  [[group(1), `${TITLE} 噪声〈 〉 金额〈20〉`], []],
  [[group(1), `${TITLE} ${NEXT_LINE} 金额〈20〉`], [ownedGroup(1)]],
  [[group(1), '玩法〈三中三〉 介词〈各〉{pricing.per-selection} 金额〈10〉'], []],
  [[group(1), `玩法〈三中三〉 介词〈各组〉{pricing.per-source-group} ${NEXT_LINE} 金额〈10〉`], []],
  [[group(1).replaceAll(',', ':'), TITLE], []],
])('groups above their title: %j', (lines, expected) => {
  const note = lines.join(` ${NEXT_LINE} `)
  expect(changes(resolvePostfixFixedSourceLineRoles, note)).toBe(expected.join(' '))
})

const MARK = '噪声〈复式〉{grouping.system-combination}'
const SYSTEM = `${MARK} 玩法〈三中三〉 介词〈各组〉{pricing.per-generated-combination} 金额〈10〉`
const pool = (amount: string) =>
  `号码〈01〉 ${PAIR} 金额〈${amount}〉{structure.number-amount-pair ontology.amount.equals-operand} 号码〈03〉`

test.each([
  [`${pool('2')} ${NEXT_LINE} ${SYSTEM}`, `${WEAK} 号码 02〈2〉`],
  [`${group(4)} ${NEXT_LINE} ${pool('2')} ${NEXT_LINE} ${SYSTEM}`, `${WEAK} 号码 02〈2〉`],
  [`${pool('3')} ${NEXT_LINE} ${SYSTEM}`, ''],
  [`${pool('50')} ${NEXT_LINE} ${SYSTEM}`, ''],
  [`${pool('2')} 生肖〈鼠〉 ${NEXT_LINE} ${SYSTEM}`, ''],
  [`${pool('2')} ${NEXT_LINE} 噪声〈买〉 ${SYSTEM}`, ''],
  [`${pool('2')} ${NEXT_LINE} ${SYSTEM} ${MARK}`, ''],
  [`${pool('2')} ${NEXT_LINE} ${SYSTEM.replace('金额', '号码〈05〉 金额')}`, ''],
])('a pool above its system: %j', (note, expected) => {
  expect(changes(resolvePostfixSystemPoolRoles, note)).toBe(expected)
})

test.each([
  [
    `玩法〈二连尾〉 ${NEXT_LINE} 号码〈2〉 ${PAIR} 金额〈4〉`,
    `${WEAK} 号码 04〈4〉{ontology.selection.tail.fixed-capability-line}`,
  ],
  [`玩法〈二连尾〉 ${NEXT_LINE} 号码〈2〉 ${PAIR} 金额〈12〉`, ''],
  [`玩法〈二连尾〉 ${NEXT_LINE} 号码〈2〉 ${PAIR} 金额〈4〉 噪声〈,〉 号码〈6〉`, ''],
  [`玩法〈二连尾〉 玩法〈特码〉 号码〈2〉 ${PAIR} 金额〈4〉`, ''],
])('tails read as a pair: %j', (note, expected) => {
  expect(changes(resolveFixedLinkedTailSelectionLineRoles, note)).toBe(expected)
})

const TWO = '生肖〈鼠〉 生肖〈牛〉'
const STAKE = '{ontology.amount.fixed-zodiac-terminal-bare}'

test.each([
  [`玩法〈二连肖〉 ${TWO} 噪声〈 〉 号码〈10〉 ${TWO} 号码〈5〉`, `金额〈10〉${STAKE} 金额〈5〉${STAKE}`],
  [`玩法〈二连肖〉 ${TWO} 噪声〈=〉 金额〈10〉`, `金额〈10〉${STAKE}`],
  [`玩法〈二连肖〉 ${TWO} 噪声〈买〉 号码〈10〉`, ''],
  [`玩法〈二连肖〉 ${TWO} 号码〈05〉 介词〈各〉{pricing.per-selection} 金额〈10〉`, ''],
  [`玩法〈二连肖〉 ${TWO} ${TWO} 金额〈20〉 ${TWO} 号码〈10〉`, `金额〈10〉${STAKE}`], // 20 is for both groups
  [`玩法〈二连肖〉 ${MARK} ${TWO} 号码〈10〉`, ''],
  [`玩法〈三连肖〉 ${TWO} 号码〈10〉`, ''],
])('a stake behind each group: %j', (note, expected) => {
  expect(changes(resolveRepeatedFixedZodiacBareAmountRoles, note)).toBe(expected)
})

// The number after the signs may be their stake, or the first of a list with a price of its own.
test.each([
  ['鼠牛\n', '12', '.24.36各5', true],
  ['鼠牛 ', '10', ' 24各5', false],
  ['鼠牛 ', '12', ' 24各5', true], // nobody stakes 12
  ['鼠牛 ', '12', ' 24 36各5', true],
  ['鼠牛', '20', '；23,11各5', false],
  ['50\n虎兔', '30', ' 12各5', false],
  ['鼠牛 ', '05', '=10', true],
  ['鼠牛', '10', '，24各5', false],
  ['鼠牛 ', '50', ' 12.24各5', false],
  ['鼠牛 20 虎兔 ', '30', ' 01 02各5', false],
  ['鼠牛 ', '10', ' 虎兔 20', false],
  ['鼠\n', '12', '=10', true],
  ['鼠牛 ', '10', '=20', false], // 20 is the sum
  ['1. 鼠牛 ', '2', '. 虎兔', true],
  ['1、鼠牛；', '2', '、虎兔', true],
  ['鼠牛', '10', '.虎兔20', false],
  ['鼠 ', '50', ' 24各5', false],
])('%j %s %j', (before, number, behind, isNext) => {
  const end = before.length + number.length
  expect(isNumberOfNextOrder(before + number + behind, { start: before.length, end })).toBe(isNext)
})
