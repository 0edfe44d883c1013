import { expect, test } from 'vitest'
import { written } from '../tokens-for-tests'
import {
  hasSemanticExplicitPerNumberPricingRelation,
  isSemanticExplicitPerNumberPricingSurface,
  semanticPricingTokenIdentity,
} from './per-number-pricing'

// Whether a marker prices each number: always, behind zodiacs only, or never; then the same behind groups.
test.each([
  ['各号', 'always', 'always'],
  ['各一号', 'always', 'always'], // another spelling of 各号
  ['每个', 'always', 'never'], // behind groups, each of them
  ['每个各', 'always', 'never'],
  ['一号', 'zodiacs', 'zodiacs'],
  ['各', 'never', 'never'],
])('%s', (surface, behindList, behindGroups) => {
  const tokens = written(`介词〈${surface}〉{pricing.per-selection}`)
  const answer = (groupedTarget: boolean): string => {
    if (hasSemanticExplicitPerNumberPricingRelation(tokens, false, groupedTarget)) return 'always'
    return hasSemanticExplicitPerNumberPricingRelation(tokens, true, groupedTarget) ? 'zodiacs' : 'never'
  }
  expect([answer(false), answer(true)]).toEqual([behindList, behindGroups])
})

test('only a price marker for each selection can price each number', () => {
  const others = written('介词〈各号〉{ontology.pricing.per-source-group} 噪声〈各号〉{pricing.per-selection}')
  expect(hasSemanticExplicitPerNumberPricingRelation([undefined, ...others])).toBe(false)
})

test('one 各 at the end adds nothing', () => {
  expect(isSemanticExplicitPerNumberPricingSurface('号码各各')).toBe(true)
  expect(isSemanticExplicitPerNumberPricingSurface('号码各各各')).toBe(false)
})

test('a price marker is known by its registered surface, any other token by its own', () => {
  const [variant, unknown, amount] = written('介词 各〈1个号〉 介词 各〈地〉 金额 10〈十〉')
  expect([variant, unknown, amount, undefined].map(semanticPricingTokenIdentity)).toEqual(['一个号', '各', '十', ''])
})
