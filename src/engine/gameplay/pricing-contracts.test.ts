/*
 * Checks which triples of grouping, basis and target may be priced, and how often each price is
 * then paid. A triple outside the list yields no contract, and the row expects undefined.
 */
import { expect, test } from 'vitest'
import { resolveSemanticPricingContract, semanticPricingContractCount } from './pricing-contracts'

/**
 * The three counts differ from one another and from the 1 of a whole order, so a price multiplied
 * by the wrong count shows up.
 */
const COUNTS = { selectionCount: 5, sourceGroupCount: 2, generatedCombinationCount: 10 }

test.each([
  ['single-selection-list', 'per-order', 'order', 1],
  ['single-selection-list', 'per-selection', 'selection-items', 5],
  ['single-selection-list', 'per-selection', 'expanded-selection', 5],
  ['fixed-groups', 'per-source-group', 'source-groups', 2],
  ['system-combination', 'per-generated-combination', 'generated-combinations', 10],
  ['banker-drag', 'per-generated-combination', 'generated-combinations', 10],
  ['fixed-groups', 'per-selection', 'selection-items', undefined],
  ['unresolved', 'per-order', 'order', undefined],
  ['single-selection-list', 'per-order', '', undefined],
  ['single-selection-list', 'per-order', undefined, undefined],
])('%s, %s, %s: the price is paid %s times', (groupingKind, basis, target, times) => {
  const contract = resolveSemanticPricingContract(groupingKind, basis, target)
  expect(contract && semanticPricingContractCount(contract, COUNTS)).toBe(times)
})
