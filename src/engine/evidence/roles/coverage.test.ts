import { expect, test } from 'vitest'
import { written } from '../tokens-for-tests'
import { classifySemanticEvidenceCoverage, semanticCoverageBlockingTokens } from './coverage'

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
