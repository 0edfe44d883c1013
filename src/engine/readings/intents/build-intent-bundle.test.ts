import { expect, test } from 'vitest'
import { written } from '../../evidence/tokens-for-tests'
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

test('特码01.02各10 asks for two numbers at 10 each, and nothing is open', () => {
  const note =
    '玩法〈特码〉 号码〈01〉 号码〈02〉 介词〈各〉{pricing.per-selection ontology.pricing.per-selection} 金额〈10〉'
  const tokens = written(note)
  const evidenceTokenIds = tokens.map(({ id }) => id)
  const scope = { id: 's', sourceText: '', sourceStart: 0, sourceEnd: 9, evidenceTokenIds, complete: true }
  const bundle = buildSemanticIntentBundle(tokens, [scope])

  const group = { groupId: 'intent-group-1', boundaryKind: 'scope', sourceRange: { start: 2, end: 6 } }
  expect(bundle).toMatchObject({
    command: { action: { value: 'place-order' } },
    regions: [{ region: { value: '新澳门六合彩' } }],
    gameplays: [{ gameplay: { value: '特码' }, evidenceMode: 'explicit' }],
    selections: [{ selectionKind: { value: 'number' }, items: [{ normalizedValue: '01' }, { normalizedValue: '02' }] }],
    groupings: [{ groupingKind: { value: 'single-selection-list' }, groups: [group] }],
    pricings: [{ amount: { value: 10 }, unit: '元', basis: { value: 'per-selection' }, target: 'selection-items' }],
    completeness: 'complete',
    issues: [],
    projection: { candidateEligible: false, blockedBy: [] },
  })
})

test('a conflict in one intent keeps the whole bundle open and is an issue of that intent', () => {
  const each = '介词〈各〉{pricing.per-selection ontology.pricing.per-selection}'
  const bundle = buildSemanticIntentBundle(written(`玩法〈特码〉 号码〈01〉 ${each} 金额〈10〉 金额〈20〉`), [])
  expect(bundle.completeness).toBe('ambiguous')
  expect(bundle.issues).toMatchObject([{ code: 'amount-scope-conflict', intentIds: ['pricing-1'] }])
})
