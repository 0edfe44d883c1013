import { expect, test } from 'vitest'
import { written } from '../../evidence/tokens-for-tests'
import { prepared } from './prepared-for-tests'
import { selectionIntent } from './selection-intent'
import { shapeFacts } from './shape-facts'

const EACH = '介词〈各〉{pricing.per-selection ontology.pricing.per-selection} 金额〈10〉'

const numbers = (...values: string[]): string => values.map((value) => `号码〈${value}〉`).join(' ')

const intentOf = (note: string) => {
  const evidence = prepared(written(note))
  return selectionIntent(evidence, shapeFacts(evidence))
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
  expect(`${selectionKind}: ${items.map(({ normalizedValue }) => normalizedValue).join(' ')}`).toBe(told)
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
  const { state, reasonCodes } = intentOf(note)
  expect([state, ...reasonCodes].join(' ')).toBe(told)
})
