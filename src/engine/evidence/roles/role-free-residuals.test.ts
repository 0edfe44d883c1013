import { expect, test } from 'vitest'
import type { SemanticEvidence } from '../evidence-token'
import { written } from '../tokens-for-tests'
import {
  isSemanticPeripheralRoleFreeResidual,
  isSemanticRoleFreeOpaqueResidual,
  isSemanticSelectionPriceBoundaryCandidate,
  semanticDecoratedOpaqueAttachmentCandidate,
  semanticRoleFreeOpaqueResidualIds,
  semanticSelectionPriceAttachmentCandidate,
} from './role-free-residuals'

const only = (note: string): SemanticEvidence => {
  const [token] = written(note)
  if (!token) throw new Error(`No token in ${note}`)
  return token
}

// At the right the leftovers that mean nothing, so that an order may close without them.
test.each([
  ['生肖〈鼠〉 噪声〈好的〉 介词〈各〉', '好的'],
  ['生肖〈鼠〉 噪声〈的双〉 介词〈各〉', ''], // only some of its numbers
  ['生肖〈鼠〉 噪声〈三个〉 金额〈150〉', ''], // for each, or for all?
  ['噪声〈好的〉{ontology.command.place}', ''],
  ['噪声〈好=〉 噪声〈《好》〉 噪声〈好%〉 噪声〈 〉', ''], // signs that people calculate and group with, and blanks
  ['属性〈红波〉 噪声〈好的〉 介词〈各〉', ''], // it may narrow the attribute
  ['噪声〈老板〉 生肖〈鼠〉 生肖〈牛〉 介词〈各〉 金额〈10〉', '老板'],
  ['生肖〈鼠〉 噪声〈还有〉 号码〈01〉 介词〈各〉 金额〈10〉', '还有'],
  ['生肖〈马〉 噪声〈上到〉 噪声〈 〉 生肖〈龙〉 噪声〈哥〉', '上到|哥'], // chat, for nothing has a price
  ['号码〈05〉 噪声〈尾巴〉', ''], // it may make a tail of the number
  ['彩种〈新澳〉 噪声〈abc12〉 噪声〈\n〉', 'abc12'],
  ['噪声〈123〉 噪声〈\n〉 噪声〈Ⅻ5〉', ''],
  ['号码〈01〉 噪声〈\n〉 噪声〈abc12〉', ''], // it may be the next selection
  ['噪声〈abc12〉 噪声〈\n〉 介词〈各〉{pricing.per-selection}', ''],
  ['噪声〈abc12〉 噪声〈\n〉 介词〈各〉', 'abc12'],
  ['生肖〈鼠〉 噪声〈⼦〉 生肖〈牛〉', ''], // a radical that looks like 子
  ['玩法〈特肖〉 噪声〈⼦〉 生肖〈牛〉', ''],
  ['玩法〈特码〉 噪声〈⼦〉 号码〈01〉', '⼦'],
  ['噪声〈@〉 噪声〈晓明〉 噪声〈 @〉 噪声〈晓红〉', '@|晓明| @'], // a name before another @ calls nobody to act
  ['噪声〈@〉 噪声〈，〉 噪声〈晓明〉', '@|，'],
  ['噪声〈@〉 噪声〈\n〉 噪声〈晓明〉', '@|晓明'],
  ['号码〈1〉 噪声〈好〉 号码〈2〉', ''], // a number torn apart
  ['号码〈1〉 噪声〈好〉 生肖〈鼠〉', '好'],
  ['号码〈01〉 介词〈各〉 噪声〈二十十二〉 介词〈各〉 金额〈10〉', ''], // a price and a number
  ['噪声〈去〉 号码〈01〉', ''],
  ['噪声〈去〉 金额〈10〉', '去'],
])('%s', (note, expected) => {
  const tokens = written(note)
  const ids = semanticRoleFreeOpaqueResidualIds(tokens)
  const residuals = tokens.filter(({ id }) => ids.has(id))
  expect(residuals.map(({ raw }) => raw).join('|')).toBe(expected)
  expect(tokens.filter((token) => isSemanticRoleFreeOpaqueResidual(token, tokens))).toEqual(residuals)
})

test('a leftover that a term rests on is none', () => {
  const tokens = written('生肖〈鼠〉 噪声〈好的〉 介词〈各〉')
  const term = { concept: 'pricing.basis', sourceTokenIds: ['evidence-2'], sourceRange: { start: 1, end: 3 } }
  expect(semanticRoleFreeOpaqueResidualIds(tokens, [term]).size).toBe(0)
})

// What takes no operand may stand at the edge of an order.
test.each([
  ['噪声〈(〉{ontology.boundary.group}', true, true],
  ['噪声〈【〉', true, false],
  ['噪声〈好的〉', true, false],
  ['噪声〈=〉', false, false],
  ['噪声〈&〉', false, false],
  ['噪声〈@〉', false, false],
  ['噪声〈(〉{ontology.boundary.group ontology.pricing.context-target}', false, false],
])('%s', (note, isPeripheral, mayPartPrice) => {
  expect(isSemanticPeripheralRoleFreeResidual(only(note))).toBe(isPeripheral)
  expect(isSemanticSelectionPriceBoundaryCandidate(only(note))).toBe(mayPartPrice)
})

test.each([
  ['噪声〈号：〉{ontology.selection.number-label}', '：'],
  ['噪声〈号：〉', '号：'],
  ['噪声〈号=〉{ontology.selection.number-label}', undefined],
  ['噪声〈注：〉{ontology.selection.number-label}', undefined],
  ['噪声〈号〉{ontology.selection.number-label}', undefined],
  ['介词〈：〉', undefined],
])('%s ties a price to its selection', (note, expected) => {
  expect(semanticSelectionPriceAttachmentCandidate(only(note))).toBe(expected)
})

test.each([
  ['【好的】', true],
  ['(好的)', true],
  ['【好的)', false],
  ['((好的))', false],
  ['()', false],
  ['(鼠)', false],
])('%s is a word in brackets that means nothing', (raw, expected) => {
  expect(semanticDecoratedOpaqueAttachmentCandidate(only(`噪声〈${raw}〉`))).toBe(expected)
})
