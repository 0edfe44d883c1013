/*
 * Checks how many signs or tails a linked play takes, and which canonical prices clauses have a
 * basis for.
 */
import { expect, test } from 'vitest'
import { canonicalScopePricingBasis, linkedTailCount, linkedZodiacCount } from './selection-rules'

test.each([
  ['二连肖', 2, undefined],
  ['五连肖带主肖', 5, undefined],
  ['四连尾', undefined, 4],
  ['三中三', undefined, undefined],
  ['constructor', undefined, undefined],
])('%s', (gameplay, zodiacs, tails) => {
  expect(linkedZodiacCount(gameplay)).toBe(zodiacs)
  expect(linkedTailCount(gameplay)).toBe(tails)
})

test('only the name of a canonical price gives a basis', () => {
  expect(canonicalScopePricingBasis('per-order')).toBe('per-clause')
  expect(canonicalScopePricingBasis('per-source-group')).toBe('per-source-group')
  // The name that clauses use is no canonical price, so the mapping does not accept its own
  // result.
  expect(canonicalScopePricingBasis('per-clause')).toBeUndefined()
})
