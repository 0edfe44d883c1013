import { expect, test } from 'vitest'
import { createEvidenceToken, cutEvidenceToken, hasKnowledge, hasKnowledgeOf, withKnowledge } from './evidence-token'

test('a token shows what the message says, on the line where it begins', () => {
  const token = cutEvidenceToken('01\r\n０２', 'evidence-1', { kind: '号码', start: 4, end: 6, normalized: '02' })
  expect(token).toEqual({ id: 'evidence-1', kind: '号码', raw: '０２', normalized: '02', line: 2, start: 4, end: 6 })
})

test('members without a value are not written: snapshots compare tokens by their JSON text', () => {
  const token = cutEvidenceToken('鼠', 'evidence-1', { kind: '生肖', start: 0, end: 1, normalized: '鼠' })
  const same = createEvidenceToken({ ...token, knowledgeIds: [], roleCandidates: [], coverage: undefined })
  expect(JSON.stringify(same)).toBe(JSON.stringify(token))
  expect(Object.keys(same)).toEqual(Object.keys(token))
})

test('knowledge is asked by id and family, and added once', () => {
  const token = cutEvidenceToken('各', 'evidence-1', { kind: '介词', start: 0, end: 1, normalized: '各' })
  const marker = withKnowledge(token, 'pricing.per-selection', 'ontology.pricing.per-selection')
  expect(withKnowledge(marker, 'pricing.per-selection')).toBe(marker)
  expect(marker.knowledgeIds).toEqual(['pricing.per-selection', 'ontology.pricing.per-selection'])
  expect(hasKnowledge(marker, 'pricing.per-source-group', 'pricing.per-selection')).toBe(true)
  expect([marker, token].map((one) => hasKnowledgeOf(one, 'ontology.pricing.'))).toEqual([true, false])
})
