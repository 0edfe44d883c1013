import { expect, test } from 'vitest'
import { written } from '../../evidence/tokens-for-tests'
import { prepareEvidence } from './prepared-evidence'
import { selectionIntent } from './selection-intent'
import { shapeFacts } from './shape-facts'

const EACH = '介词〈各〉{pricing.per-selection ontology.pricing.per-selection} 金额〈10〉'
const EACH_NUMBER = '介词〈各数〉{pricing.per-selection ontology.pricing.per-selection} 金额〈10〉'
const TO = '介词 inclusive-range〈到〉{ontology.selection.number-range}'

const numbers = (...values: string[]): string => values.map((value) => `号码〈${value}〉`).join(' ')

const intentOf = (note: string) => {
  const prepared = prepareEvidence(written(note), [])
  return selectionIntent(prepared, shapeFacts(prepared))
}

// The kind and the items of a selection that stands.
test.each([
  [`${numbers('01', '02')} ${EACH}`, 'number: 01 02'],
  [`玩法〈特肖〉 生肖〈鼠〉 生肖〈牛〉 ${EACH}`, 'zodiac: 鼠 牛'],
  ['玩法〈二连尾〉 尾数 3〈3尾〉 尾数 5〈5尾〉 金额〈10〉', 'tail: 3 5'],
  [`属性〈红波〉 ${EACH}`, 'number-attribute: 红波'],
  ['噪声〈包〉 属性〈红波〉 金额〈10〉', 'package-attribute: 红波'],
  [`属性〈1头〉 噪声〈.〉 属性〈2头〉 ${EACH}`, 'parallel-source: 1头 2头'],
  [`属性〈红波〉 噪声〈的〉 属性〈大数〉 ${EACH}`, 'number-attribute: 红波 大数'],
  [`玩法〈二中二〉 号码〈01〉 噪声〈拖〉 生肖〈马〉 ${EACH}`, 'parallel-source: 01 马'],
  // In 2026 these are the numbers of 马.
  ['玩法〈六不中〉 号码〈02〉 生肖〈马〉 金额〈10〉', 'number: 02 01 13 25 37 49'],
])('%s is %s', (note, told) => {
  const { state, selectionKind, items, reasonCodes } = intentOf(note)
  expect([state, reasonCodes]).toEqual(['resolved', []])
  expect(`${selectionKind.value}: ${items.map(({ normalizedValue }) => normalizedValue).join(' ')}`).toBe(told)
})

test.each([
  ['金额〈10〉', 'unresolved missing-selection'],
  ['玩法〈二连尾〉 尾数 3〈3尾〉 金额〈10〉', 'unsupported tail-shape-unsupported'],
  [`玩法〈特肖〉 ${numbers('01')}`, 'unsupported explicit-zodiac-gameplay-selection-mismatch'],
  [`玩法〈三连肖〉 ${numbers('01', '02', '03')}`, 'unsupported gameplay-selection-kind-mismatch'],
  [`生肖〈鼠〉 属性〈红波〉 ${EACH}`, 'ambiguous attribute-mixed-scope-unresolved'],
  [`属性〈单数〉 噪声〈 〉 属性〈双数〉 ${EACH}`, 'unresolved attribute-expression-operator-unresolved'],
  [`属性〈红波〉 噪声〈的〉 属性〈绿波〉 ${EACH}`, 'unsupported attribute-expression-empty-intersection'],
  [`属性〈怪数〉 ${EACH}`, 'unsupported attribute-expansion-unavailable'],
])('%s is %s', (note, told) => {
  const { state, selectionKind, reasonCodes } = intentOf(note)
  expect([state, ...reasonCodes].join(' ')).toBe(told)
  expect([selectionKind.state, ...selectionKind.reasonCodes].join(' ')).toBe(told)
})

test.each([
  [`${numbers('01')} ${TO} ${numbers('05')} ${EACH_NUMBER}`, 'deduplicate'],
  [`玩法〈三中三〉 ${numbers('01', '02', '03')}`, 'reject'],
  [`玩法〈三中三〉 ${numbers('01')} 噪声〈拖〉 ${numbers('02', '03')} ${EACH}`, 'preserve'],
  [`玩法〈特码〉 ${numbers('01', '01')} ${EACH}`, 'preserve'],
])('a number told twice in %s: %s', (note, policy) => expect(intentOf(note).duplicatePolicy).toBe(policy))

// Diagnostics group failures by what the engine would have to learn.
test.each([
  [`${numbers('01')} ${EACH}`, undefined],
  [`玩法〈特肖〉 生肖〈鼠〉 ${EACH}`, 'selection.explicit-zodiac-gameplay'],
  [`玩法〈二中二〉 生肖〈牛〉 噪声〈拖〉 生肖〈马〉 ${EACH}`, 'selection.zodiac-banker-drag-expansion'],
  [`生肖〈鼠〉 属性〈红波〉 ${EACH}`, 'selection.attribute-mixed-scope'],
])('%s asks for %s', (note, capability) => expect(intentOf(note).diagnosticCapabilityRefs?.[0]).toBe(capability))
