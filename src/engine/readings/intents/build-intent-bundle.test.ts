import { expect, test } from 'vitest'
import { written } from '../../evidence/tokens-for-tests'
import { writtenIntents } from './build-intent-bundle'

test('a scope without tokens places an order that lacks everything but its region', () => {
  const scope = { id: 's', sourceText: '', sourceStart: 0, sourceEnd: 0, evidenceTokenIds: [], complete: false }
  const { command, regions, gameplay, selection, grouping } = writtenIntents([], [scope])
  expect(command.action.value).toBe('place-order')
  expect(regions.map(({ region }) => region.value)).toEqual(['新澳门六合彩'])
  expect([gameplay, selection, grouping].flatMap(({ reasonCodes }) => reasonCodes)).toEqual([
    'missing-gameplay',
    'missing-selection',
    'group-boundary-unresolved',
  ])
})

test('特码01.02各10 asks for two numbers under 特码', () => {
  const note =
    '玩法〈特码〉 号码〈01〉 号码〈02〉 介词〈各〉{pricing.per-selection ontology.pricing.per-selection} 金额〈10〉'
  const tokens = written(note)
  const evidenceTokenIds = tokens.map(({ id }) => id)
  const scope = { id: 's', sourceText: '', sourceStart: 0, sourceEnd: 9, evidenceTokenIds, complete: true }
  const group = { groupId: 'intent-group-1', boundaryKind: 'scope', sourceRange: { start: 2, end: 6 } }
  expect(writtenIntents(tokens, [scope])).toMatchObject({
    command: { action: { value: 'place-order' } },
    regions: [{ region: { value: '新澳门六合彩' } }],
    gameplay: { gameplay: { value: '特码' }, evidenceMode: 'explicit' },
    selection: { selectionKind: { value: 'number' }, items: [{ normalizedValue: '01' }, { normalizedValue: '02' }] },
    grouping: { groupingKind: { value: 'single-selection-list' }, groups: [group] },
    pricing: { unit: '元' },
  })
})
