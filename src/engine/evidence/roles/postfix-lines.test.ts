import { expect, test } from 'vitest'
import type { SemanticEvidence } from '../evidence-token'
import { textOf, toldWithKnowledge, written } from '../tokens-for-tests'
import { isNumberOfNextOrder, resolveRepeatedFixedZodiacBareAmountRoles } from './postfix-lines'

type Pass = (tokens: readonly SemanticEvidence[], sourceText: string) => readonly SemanticEvidence[]

/** What a pass makes of some tokens; the others stay as they are. */
function changes(pass: Pass, note: string): string {
  const tokens = written(note)
  return toldWithKnowledge(pass(tokens, textOf(tokens)).filter((token) => !tokens.includes(token)))
}

const MARK = '噪声〈复式〉{grouping.system-combination}'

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
