import { expect, test } from 'vitest'
import type { GameplayCapability } from '../../gameplay/capability-rules'
import { resolveSemanticGameplayCapability } from '../../gameplay/gameplay-capabilities'
import type { SemanticEvidence } from '../evidence-token'
import { textOf, written } from '../tokens-for-tests'
import {
  capabilitySelectionKind,
  isContextClosedDecorativeNumberPoolBrace,
  isGovernedBankerDragNumberSeparator,
  isGovernedNeutralConnector,
  isPerSelectionPricingToken,
  isRoleFreePunctuationDiagnostic,
  terminalGroupingKind,
} from './coverage-diagnostics'

type Diagnostic = (sourceText: string, token: SemanticEvidence, evidence: readonly SemanticEvidence[]) => boolean

/** The leftovers of a message that the diagnostic explains. */
const explained = (diagnostic: Diagnostic, note: string): string => {
  const tokens = written(note)
  return tokens
    .filter((token) => diagnostic(textOf(tokens), token, tokens))
    .map(({ raw }) => raw)
    .join(' ')
}

const EACH = '介词〈各〉{pricing.per-selection}'

test.each([
  [`号码〈01〉 噪声〈、〉 生肖〈牛〉 ${EACH} 金额〈10〉`, '、'],
  [`号码〈01〉 噪声〈、〉 生肖〈牛〉 ${EACH} 金额〈10〉 撤销〈取消〉`, ''],
  [`号码〈01〉 噪声〈、〉 生肖〈牛〉 ${EACH} 金额〈10〉 噪声〈\n〉 撤销〈取消〉`, '、'], // another line
  [`号码〈01〉 噪声〈、〉 生肖〈牛〉 噪声〈\n〉 ${EACH} 金额〈10〉`, ''],
  [`号码〈01〉 噪声〈、〉 生肖〈牛〉 介词〈各〉 金额〈10〉`, ''], // 各 is not proved to price anything
  [`号码〈01〉 噪声〈、〉 生肖〈牛〉 ${EACH} 金额〈0〉`, ''],
  [`号码〈01〉 噪声〈.〉 号码〈02〉 ${EACH} 金额〈10〉`, ''], // may be a decimal
  [`噪声〈老〉 噪声〈、〉 生肖〈牛〉 ${EACH} 金额〈10〉`, ''],
  [`号码〈01〉 噪声〈%〉 生肖〈牛〉 ${EACH} 金额〈10〉`, '%'],
  [`号码〈01〉 噪声〈%%〉 生肖〈牛〉 ${EACH} 金额〈10〉`, ''],
  [`号码〈01〉 噪声〈+〉 生肖〈牛〉 ${EACH} 金额〈10〉`, ''],
])('punctuation on a complete line: %s', (note, expected) => {
  expect(explained(isRoleFreePunctuationDiagnostic, note)).toBe(expected)
})

const DRAG = '噪声 drag〈拖〉{selection-role.drag}'

test.each([
  [`玩法〈二中二〉 号码〈01〉 噪声〈，〉 号码〈02〉 ${DRAG} 号码〈03〉 噪声〈|〉 号码〈04〉 金额〈10〉`, '， |'],
  [`玩法〈二中二〉 号码〈01〉 噪声〈，〉 ${DRAG} 号码〈03〉`, ''],
  ['玩法〈二中二〉 号码〈01〉 噪声〈，〉 号码〈02〉', ''], // no 拖, no pools
  [`玩法〈二中二〉 号码〈01〉 噪声〈，〉 生肖〈鼠〉 ${DRAG} 号码〈03〉`, ''],
  [`玩法〈特码〉 号码〈01〉 噪声〈，〉 号码〈02〉 ${DRAG} 号码〈03〉`, ''],
  [`玩法〈三中三〉 号码〈01〉 噪声〈，〉 号码〈02〉 ${DRAG} 号码〈03〉`, ''], // three pools need two 拖
  [`玩法〈三中三〉 号码〈01〉 噪声〈，〉 号码〈02〉 ${DRAG} 号码〈03〉 ${DRAG} 号码〈04〉`, '，'],
  [`玩法〈三连肖〉 生肖〈鼠〉 噪声〈，〉 生肖〈牛〉 ${DRAG} 生肖〈虎〉 ${DRAG} 生肖〈兔〉`, '，'],
  // The next order begins behind the price.
  [`玩法〈二中二〉 号码〈01〉 ${DRAG} 号码〈02〉 金额〈10〉 号码〈03〉 噪声〈，〉 号码〈04〉`, ''],
])('separators inside a pool: %s', (note, expected) => {
  expect(explained((_, token, tokens) => isGovernedBankerDragNumberSeparator(token, tokens), note)).toBe(expected)
})

test.each([
  [`玩法〈特码〉 噪声〈{〉 号码〈01〉 噪声〈 〉 号码〈02〉 噪声〈}〉 ${EACH} 金额〈10〉`, '{ }'],
  [`噪声〈{〉 号码〈01〉 噪声〈}{〉 号码〈02〉 噪声〈}〉 ${EACH} 金额〈10〉`, '{ }{ }'],
  [`玩法〈二中二〉 噪声〈{〉 号码〈01〉 号码〈02〉 噪声〈}〉 ${EACH} 金额〈10〉`, ''], // there it could hold a group
  [`玩法〈特码〉 噪声〈{〉 号码〈01〉 噪声〈}〉 ${EACH} 金额〈10〉 金额〈20〉`, ''],
  [`玩法〈特码〉 噪声〈{〉 号码〈01〉 生肖〈鼠〉 噪声〈}〉 ${EACH} 金额〈10〉`, ''],
  [`玩法〈特码〉 噪声〈{〉 号码〈50〉 噪声〈}〉 ${EACH} 金额〈10〉`, ''],
  [`玩法〈特码〉 号码〈01〉 ${EACH} 噪声〈{〉 金额〈10〉 噪声〈}〉`, ''], // around the price
])('braces around a pool: %s', (note, expected) => {
  expect(explained(isContextClosedDecorativeNumberPoolBrace, note)).toBe(expected)
})

test.each([
  ['号码〈01〉 噪声〈，〉 生肖〈鼠〉', ''],
  ['号码〈01〉 噪声〈，〉 生肖〈鼠〉 金额〈10〉', '，'],
  ['号码〈01〉 噪声〈啊〉{ontology.annotation.discourse-particle} 介词〈各〉', '啊'],
  ['号码〈01〉 噪声〈啊〉{ontology.command.place} 介词〈各〉', ''],
  ['生肖〈鼠〉 噪声〈！，。〉 噪声〈。〉 生肖〈牛〉', '！，。'],
  ['号码〈01〉 噪声〈，〉 号码〈02〉', ''], // may be 1,02
  ['噪声〈老王〉 噪声〈，〉 生肖〈牛〉', ''],
  ['噪声〈，〉', ''],
  ['撤销〈取消〉 噪声〈，〉 生肖〈牛〉', ''],
])('neutral connectors: %s', (note, expected) => {
  expect(explained(isGovernedNeutralConnector, note)).toBe(expected)
})

const capabilityOf = (play: string): GameplayCapability => {
  const capability = resolveSemanticGameplayCapability(play)
  if (!capability) throw new Error(`${play} is no play`)
  return capability
}

test.each([
  ['特码', '号码〈01〉 生肖〈鼠〉 尾数〈5〉 属性〈红波〉 金额〈10〉', 'number zodiac tail number-attribute '],
  ['包红波', '属性〈红波〉', 'package-attribute'],
  ['平尾', '属性〈5尾〉', 'tail'],
])('what %s calls its selections', (play, note, expected) => {
  const kinds = written(note).map((token) => capabilitySelectionKind(token, capabilityOf(play)))
  expect(kinds.join(' ')).toBe(expected)
})

const BANKER = '噪声 banker〈胆〉{selection-role.banker}'
const SYSTEM = '噪声〈复式〉{grouping.system-combination}'

test.each([
  ['二中二', '号码〈01〉', 'fixed-groups'],
  ['二中二', `${BANKER} 号码〈01〉 ${DRAG}`, 'banker-drag'],
  ['二中二', `${BANKER} 号码〈01〉`, undefined],
  ['二中二', '噪声〈胆拖〉{grouping.banker-drag}', 'banker-drag'],
  ['二连肖', `${BANKER} ${DRAG}`, undefined],
  ['二中二', SYSTEM, 'system-combination'],
  ['特码', SYSTEM, undefined],
])('%s %s is grouped as %s', (play, note, expected) => {
  expect(terminalGroupingKind(written(note), capabilityOf(play))).toBe(expected)
})

test.each([
  [EACH, true],
  ['噪声〈个〉{ontology.pricing.per-selection}', true],
  ['介词〈组〉{pricing.per-source-group}', false],
  ['金额〈10〉{pricing.per-selection}', false],
])('%s prices every selection: %s', (note, expected) => {
  expect(written(note).map(isPerSelectionPricingToken)).toEqual([expected])
})
