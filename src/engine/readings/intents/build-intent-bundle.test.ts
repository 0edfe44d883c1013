import { expect, test } from 'vitest'
import { buildSemanticIntentBundle } from './build-intent-bundle'

test('a scope without tokens places an order that lacks everything but its region', () => {
  const scope = { id: 's', sourceText: '', sourceStart: 0, sourceEnd: 0, evidenceTokenIds: [], complete: false }
  const bundle = buildSemanticIntentBundle([], [scope])

  expect(bundle.bundleId).toBe('semantic-intent-s')
  expect(bundle.command.action.value).toBe('place-order')
  expect(bundle.regions.map(({ region }) => region.value)).toEqual(['新澳门六合彩'])
  expect(bundle.completeness).toBe('incomplete')
  expect(bundle.projection.blockedBy).toEqual([
    'missing-gameplay',
    'missing-selection',
    'group-boundary-unresolved',
    'missing-amount',
    'pricing-basis-unresolved',
  ])
})
