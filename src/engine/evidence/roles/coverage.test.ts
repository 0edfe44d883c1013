import { expect, test } from 'vitest'
import { written } from '../tokens-for-tests'
import {
  AMOUNT_WRAPPER_PAIRS,
  classifySemanticEvidenceCoverage,
  MAX_PRICING_BASIS_SURFACE_LENGTH,
  semanticCoverageBlockingTokens,
  sourceSeparatorClosesBeforeGameplay,
  sourceSeparatorIsTerminal,
} from './coverage'

// What a token is when nothing around it explains it.
test.each([
  ['金额〈10〉', 'consumed recognized-business-evidence'],
  ['噪声〈的〉', 'approved-annotation approved-annotation-surface'],
  ['噪声〈“今晚”〉', 'approved-annotation approved-annotation-surface'],
  ['噪声〈【今晚】〉', 'diagnostic-pending unknown-business-surface'], // people group with these brackets
  ['噪声〈123〉', 'diagnostic-pending unknown-business-surface'],
  ['噪声〈12〉', 'consumed contextual-numeric-evidence'],
  ['噪声〈买〉{ontology.command.place}', 'diagnostic-pending unknown-business-surface'],
  [
    '噪声〈买〉{ontology.command.place ontology.command.place.context-closed}',
    'approved-annotation context-closed-place-order-verb',
  ],
  ['噪声〈组〉{ontology.pricing.context-target}', 'diagnostic-pending unknown-business-surface'],
  ['噪声〈小〉{ontology.attribute.short}', 'diagnostic-pending unknown-business-surface'], // 小马 01各10 is not for 马
  ['噪声〈去哪〉', 'diagnostic-pending unknown-business-surface'],
])('%s', (note, expected) => {
  const coverages = written(note).map(classifySemanticEvidenceCoverage)
  expect(coverages.map(({ classification, reason }) => `${classification} ${reason}`)).toEqual([expected])
})

test('a token is judged by its own coverage first', () => {
  const unknown = written('噪声〈去哪〉')
  const settled = unknown.map((token) => ({
    ...token,
    coverage: { classification: 'consumed', reason: 'proved' } as const,
  }))
  expect(semanticCoverageBlockingTokens(unknown)).toEqual(unknown)
  expect(semanticCoverageBlockingTokens(settled)).toEqual([])
})

// Does an order end before this text, at its end and before another play?
test.each([
  ['', true, true],
  ['，# ', true, true],
  [' 澳门 ', true, true],
  [' . ', false, true],
  ['共', false, false],
])('"%s" ends an order', (separator, atEnd, beforeGameplay) => {
  const text = `10${separator}特码`
  expect(sourceSeparatorIsTerminal(text, 2, 2 + separator.length)).toBe(atEnd)
  expect(sourceSeparatorClosesBeforeGameplay(text, 2, 2 + separator.length, true)).toBe(beforeGameplay)
})

test('the words of the language give wrappers and the length of a price word', () => {
  expect([...AMOUNT_WRAPPER_PAIRS].map((pair) => pair.join(''))).toEqual(['()', '（）', '[]', '［］', '【】'])
  expect(MAX_PRICING_BASIS_SURFACE_LENGTH).toBe(4)
})
