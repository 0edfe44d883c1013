import { expect, test } from 'vitest'
import type { SemanticEvidence } from '../../evidence/evidence-token'
import { textOf, told, written } from '../../evidence/tokens-for-tests'
import type { KnowledgeId } from '../../language/knowledge-ids'
import { priceTermOn } from '../../terms/canonical-term'
import { messageOf } from '../messages-for-tests'
import {
  amountRelationEnd,
  contextualTerminalAmount,
  hasClosedBusinessSide,
  hasNegativeAmountPrefix,
  isCapabilityTrailingDiagnostic,
  pricingTerms,
  strictPostfixSelectionPerSelectionAmount,
} from './clause-primitives'

const short = (token: SemanticEvidence | undefined): string => told(token ? [token] : [])

test('price terms are those that lie whole in the window', () => {
  const { terms } = messageOf(
    '介词〈复式〉{grouping.system-combination} 号码〈01〉 介词〈每个〉{pricing.per-selection} 金额〈10〉',
  )
  expect(pricingTerms(terms, 0, 5)).toEqual([])
  expect(pricingTerms(terms, 0, 6).map(({ concept }) => concept)).toEqual(['pricing.per-selection'])
})

test('a side is closed when it holds a selection and an amount', () => {
  const tokens = written('玩法〈特码〉 号码〈01〉 金额〈0〉')
  expect(hasClosedBusinessSide(tokens, 0, 5)).toBe(true)
  expect(hasClosedBusinessSide(tokens, 0, 4)).toBe(false)
  expect(hasClosedBusinessSide(tokens, 4, 5)).toBe(false)
})

// 鼠牛10元一个
test.each([
  ['生肖〈鼠〉 生肖〈牛〉 噪声〈 〉 金额〈10〉 单位〈元〉', '金额〈10〉'],
  ['玩法〈特肖〉 生肖〈鼠〉 金额〈10〉', '金额〈10〉'],
  ['玩法〈二连肖〉 生肖〈鼠〉 生肖〈牛〉 金额〈10〉', ''], // the play is not priced by selection
  ['生肖〈鼠〉 生肖〈牛〉 噪声〈,〉 金额〈10〉', ''],
  ['生肖〈鼠〉 金额〈10〉 单位〈块〉 单位〈元〉', ''],
  ['生肖〈鼠〉 金额〈0〉', ''],
  ['生肖〈鼠〉 号码〈01〉 金额〈10〉', ''],
  ['号码〈1〉 号码〈02〉 属性〈3尾〉 金额〈10〉', '金额〈10〉'],
  ['号码〈12〉 属性〈3尾〉 金额〈10〉', ''],
  ['号码〈50〉 金额〈10〉', ''],
  ['属性〈无名〉 金额〈10〉', ''],
])('%s一个', (note, expected) => {
  const tokens = written(`${note} 介词〈一个〉`)
  const marker = tokens.at(-1)
  if (!marker) throw new Error('The note ends with a marker')
  const amount = (...knowledgeIds: KnowledgeId[]) => {
    const { start, end } = marker
    const term = {
      termId: 'price',
      ...priceTermOn([marker], 'per-selection', { knowledgeIds, sourceRange: { start, end } }),
    }
    return strictPostfixSelectionPerSelectionAmount(tokens, term, tokens.slice(0, -1))
  }
  expect(short(amount('ontology.pricing.per-selection.postfix-quantity'))).toBe(expected)
  expect(amount('ontology.pricing.per-selection')).toBeUndefined()
})

// What may follow a closed amount.
test.each([
  ['合计〈共50〉', true],
  ['单位〈元〉', true],
  ['期数〈10组〉{ontology.declaration.generated-combination-count}', true],
  ['号码〈01〉', false],
  ['噪声〈。〉', true],
  ['噪声〈〉', true],
  ['噪声〈澳门〉{ontology.region.contextual-short}', true],
  ['噪声〈各组〉{ontology.boundary.weak}', false],
  ['噪声〈好的〉{ontology.annotation.discourse-particle ontology.boundary.weak}', true],
  ['噪声〈好的〉{ontology.boundary.weak ontology.command.place}', false],
  ['噪声〈好的〉', true],
])('%s: %s', (note, expected) => expect(written(note).map(isCapabilityTrailingDiagnostic)).toEqual([expected]))

// The amount of a segment without a marker.
test.each([
  ['玩法〈五不中〉 号码〈01〉 金额〈10〉', '金额〈10〉'],
  ['玩法〈五不中〉 号码〈01〉 金额〈10〉 号码〈02〉', ''],
  ['玩法〈平尾〉 尾数〈3〉 金额〈10〉 号码〈02〉', '金额〈10〉'],
  ['噪声〈包〉 属性〈大数〉 金额〈10〉', '金额〈10〉'],
  ['属性〈大数〉 金额〈10〉', ''],
  ['属性〈大数〉 金额〈50〉', '金额〈50〉'],
  ['属性〈大数〉 号码〈30〉', ''],
  ['属性〈大数〉 号码〈100〉 单位〈元〉', '号码〈100〉'],
  ['属性〈红波〉{ontology.attribute.wave} 号码〈30〉', '号码〈30〉'],
  ['属性〈红波〉{ontology.attribute.wave} 号码〈30〉 号码〈31〉', ''],
  ['玩法〈二连肖〉 生肖〈鼠〉 生肖〈牛〉 号码〈100〉 合计〈共100〉 噪声〈 。〉', '号码〈100〉'],
  ['玩法〈二连肖〉 生肖〈鼠〉 生肖〈牛〉 噪声〈 〉 号码〈100〉', ''],
  ['玩法〈二连肖〉 生肖〈鼠〉 生肖〈牛〉 号码〈40〉', ''],
  ['生肖〈鼠〉 号码〈100〉', ''],
])('%s', (note, expected) => expect(short(contextualTerminalAmount(written(note)))).toBe(expected))

// 01 -10 takes money off, 01-10 does not.
test.each([
  ['噪声〈 -〉', true],
  ['噪声〈 〉 噪声〈–〉 噪声〈 〉', true],
  ['噪声〈-〉', false],
  ['噪声〈- -〉', true],
  ['介词〈各〉 噪声〈 〉 噪声〈-〉', false],
  ['噪声〈 \n〉 噪声〈-〉', false],
  ['噪声〈 〉 介词〈各〉 噪声〈-〉', false],
  ['', false],
])('号码〈01〉 %j 金额〈10〉', (note, expected) => {
  const tokens = written(`号码〈01〉 ${note} 金额〈10〉`)
  const amount = tokens.at(-1)
  expect(amount && hasNegativeAmountPrefix(tokens, amount)).toBe(expected)
})

// 鼠10，平: the play behind the price owns it.
test.each([
  ['噪声〈, 〉 玩法〈平〉{ontology.gameplay.compact-ping-local-price-relation}', 6],
  ['噪声〈, 〉 玩法〈平〉', 3],
  ['噪声〈好〉 玩法〈平〉{ontology.gameplay.compact-ping-local-price-relation}', 3],
  ['号码〈01〉 玩法〈平〉{ontology.gameplay.compact-ping-local-price-relation}', 3],
  ['', 3],
])('鼠10%s', (note, end) => {
  const tokens = written(`生肖〈鼠〉 金额〈10〉 ${note}`)
  const [, amount] = tokens
  expect(amount && amountRelationEnd(textOf(tokens), tokens, amount)).toBe(end)
})
