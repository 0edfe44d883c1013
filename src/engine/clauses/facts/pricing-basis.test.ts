import { expect, test } from 'vitest'
import { isSelectionToken } from '../../evidence/evidence-token'
import { messageOf } from '../messages-for-tests'
import type { ScopePricingBasis } from '../clause-scope'
import {
  collapseLocallyEquivalentPricingTerms,
  combinationMultiplicity,
  resolveCapabilityPricingBasis,
} from './pricing-basis'

type Marker = ScopePricingBasis | undefined

// The play has the last word over what the marker says.
test.each<[string, Marker, Marker]>([
  ['二连肖 3 复式', 'per-selection', 'per-generated-combination'],
  ['二连肖 4', 'per-selection', 'per-source-group'],
  ['二连肖 3', 'per-selection', 'per-selection'],
  ['二连肖 3', 'per-clause', 'per-clause'],
  ['二连肖 3', undefined, undefined],
  ['二连肖 0', undefined, undefined],
  ['五不中 4 复式', 'per-selection', 'per-source-group'],
  ['五不中 4', 'per-clause', 'per-clause'],
  ['特码 3', 'per-source-group', 'per-selection'],
  ['特码 3', 'per-clause', 'per-clause'],
  ['特码 1', 'per-clause', 'per-selection'],
  ['包红波 1', 'per-selection', 'per-selection'],
  ['包红波 1', 'per-source-group', 'per-source-group'],
  ['包红波 1', undefined, undefined],
  ['平尾 1', 'per-selection', 'per-clause'],
  ['constructor 3', 'per-clause', 'per-clause'],
])('%s, marked %s: %s', (order, marker, basis) => {
  const [play = '', count = '', system] = order.split(' ')
  const { tokens } = messageOf(`玩法〈${play}〉 ${'号码〈01〉 '.repeat(Number(count))}`)
  const selections = tokens.filter(isSelectionToken)
  expect(resolveCapabilityPricingBasis(tokens[0], selections, marker, system !== undefined)).toBe(basis)
})

test.each([
  [6, 3, 20],
  [3, 0, 1],
  [0, 0, 1],
  [2, 3, undefined],
  [49, 24, 63205303218876],
  [60, 30, undefined],
  [2.5, 1, undefined],
  [3, -1, undefined],
])('%d over %d is %s', (total, choose, count) => expect(combinationMultiplicity(total, choose)).toBe(count))

// Markers that come to the same for this order are one.
const EACH = '介词〈每个〉{pricing.per-selection}'
const GROUP = '介词〈每组〉{pricing.per-source-group}'
test.each([
  [`号码〈01〉 号码〈02〉 号码〈03〉 ${EACH} 金额〈10〉`, 'per-selection'],
])('%s', (note, bases) => {
  const { tokens, terms } = messageOf(note)
  console.log(terms)
  const gameplay = tokens.find(({ kind }) => kind === '玩法')
  const collapsed = collapseLocallyEquivalentPricingTerms(terms, tokens, gameplay)
  expect(collapsed.map(({ canonicalValue }) => canonicalValue).join(' ')).toBe(bases)
})
