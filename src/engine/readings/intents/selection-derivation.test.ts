import { expect, test } from 'vitest'
import { written } from '../../evidence/tokens-for-tests'
import type { SemanticSelectionDerivation } from './intent-bundle'
import { prepared } from './prepared-for-tests'
import { selectionDerivation } from './selection-derivation'
import { shapeFacts } from './shape-facts'

const EACH = '介词〈各〉{pricing.per-selection ontology.pricing.per-selection} 金额〈10〉'
const EACH_NUMBER = '介词〈各数〉{pricing.per-selection ontology.pricing.per-selection} 金额〈10〉'
const TO = '介词 inclusive-range〈到〉{ontology.selection.number-range}'
const SYSTEM = '噪声〈复式〉{grouping.system-combination}'

const derivationOf = (note: string): SemanticSelectionDerivation | undefined => {
  const evidence = prepared(written(note))
  return selectionDerivation(evidence, shapeFacts(evidence))
}

// Kind, sources and numbers. In 2026 马 has 01 13 25 37 49 and 鼠 07 19 31 43.
test.each([
  [`玩法〈特肖〉 生肖〈鼠〉 ${EACH}`, 'nothing'],
  ['噪声〈包〉 属性〈红波〉 金额〈10〉', 'package-attribute-reference 红'],
  [`噪声〈包〉 属性〈5尾〉 ${EACH}`, 'attribute-expansion = 05 15 25 35 45'],
  [`噪声〈包〉 属性〈红单〉 ${EACH}`, 'attribute-expression 红波 单数 = 01 07 13 19 23 29 35 45'],

  ['玩法〈平尾〉 尾数 3〈3尾〉 金额〈10〉', 'ping-tail of 1'],
  ['玩法〈二连尾〉 尾数 3〈3尾〉 尾数 5〈5尾〉 金额〈10〉', 'linked-tail-fixed of 2'],
  [`玩法〈二连尾〉 ${SYSTEM} 尾数 3〈3尾〉 尾数 5〈5尾〉 尾数 7〈7尾〉 ${EACH}`, 'linked-tail-system of 2'],

  [
    `玩法〈二中二〉 属性〈5尾〉 噪声〈拖〉 号码〈06〉 号码〈07〉 ${EACH}`,
    'authority-banker-drag-expansion 05 15 25 35 45 | 06 07',
  ],
  // The banker is no partner of itself.
  [`玩法〈二中二〉 号码〈01〉 噪声〈拖〉 生肖〈马〉 ${EACH}`, 'mixed-banker-drag-expansion 01 | 13 25 37 49'],
  [
    `玩法〈二中二〉 生肖〈鼠〉 噪声〈拖〉 生肖〈马〉 ${EACH}`,
    'zodiac-banker-drag-expansion 07 19 31 43 | 01 13 25 37 49',
  ],

  // A head told twice is played once.
  [`属性〈4头〉 噪声〈.〉 属性〈4头〉 ${EACH}`, 'parallel-union 4头 4头 = 40 41 42 43 44 45 46 47 48 49'],
  [`属性〈3尾〉 噪声〈.〉 属性〈5尾〉 ${EACH_NUMBER}`, 'parallel-union 3尾 5尾 = 03 13 23 33 43 05 15 25 35 45'],
  [`号码〈01〉 ${TO} 号码〈03〉 噪声〈.〉 号码〈09〉 ${EACH_NUMBER}`, 'inclusive-range 01 03 09 = 01 02 03 09'],
  [`生肖〈鼠〉 噪声〈的〉 属性〈单数〉 ${EACH}`, 'intersection 鼠 单数 = 07 19 31 43'],
  // 13 is a number of 马 and has the tail 3: it is played twice.
  [`生肖〈马〉 噪声〈加〉 属性〈3尾〉 ${EACH_NUMBER}`, 'parallel-union 马 3尾 = 01 13 25 37 49 03 13 23 33 43'],
  [`号码〈02〉 噪声〈，〉 号码〈03〉 噪声〈，〉 生肖〈马〉 ${EACH}`, 'parallel-union 02 03 马 = 02 03 01 13 25 37 49'],

  [`玩法〈三中三〉 ${SYSTEM} 生肖〈鼠〉 ${EACH}`, 'zodiac-expansion 鼠 = 07 19 31 43'],
  [`属性〈5尾〉 ${EACH}`, 'attribute-expansion = 05 15 25 35 45'],
  [`属性〈红波〉 噪声〈的〉 属性〈5尾〉 ${EACH}`, 'attribute-expression 红波 5尾 = 35 45'],
])('%s: %s', (note, told) => expect(inShort(derivationOf(note))).toBe(told))

function inShort(derivation: SemanticSelectionDerivation | undefined): string {
  const join = (...lists: readonly (readonly string[])[]): string => lists.flat().join(' ')
  if (!derivation) return 'nothing'
  switch (derivation.kind) {
    case 'package-attribute-reference':
      return `${derivation.kind} ${derivation.packageSelection}`
    case 'tail-selection':
      return `${derivation.tailMode} of ${derivation.chooseCount}`
    case 'attribute-expansion':
      return `${derivation.kind} = ${join(derivation.expandedValues)}`
    case 'attribute-expression':
      return `${derivation.kind} ${join(derivation.canonicalAttributes)} = ${join(derivation.resolvedValues)}`
    case 'zodiac-expansion':
      return `${derivation.kind} ${join(derivation.sourceZodiacs)} = ${join(derivation.expandedValues)}`
    case 'parallel-selection-expansion': {
      const sources = derivation.sources.map(({ sourceValues }) => sourceValues)
      return `${derivation.operator} ${join(...sources)} = ${join(derivation.expandedValues)}`
    }
    case 'mixed-banker-drag-expansion':
      return `${derivation.kind} ${join(derivation.banker.sourceNumbers)} | ${join(derivation.drag.expandedValues)}`
    default:
      return `${derivation.kind} ${join(derivation.banker.expandedValues)} | ${join(derivation.drag.expandedValues)}`
  }
}
