/*
 * Looks words up in the consensus index and checks which roles come back and how sure they are,
 * given what stands on either side. The table flattens the candidates to role:confidence, in index
 * order, so a surface without any role gives an empty string. The last two tests look at a whole
 * candidate and at the choice of a role from an entry.
 */
import { expect, test } from 'vitest'
import { type LanguageConsensusContext, resolveSemanticLanguageConsensus, roleOf } from './language-consensus'
import { ontologyTerm } from './ontology/ontology-entry'

const PRICED = { leftRole: 'selection', rightRole: 'amount' }

test.each<[string, LanguageConsensusContext | undefined, string]>([
  ['新澳', undefined, 'region:explicit'],
  ['澳门', undefined, 'region:weak'],
  ['澳门', { uniqueClosure: true }, 'region:structural'],
  ['ＡＴ ', undefined, 'region:weak'],
  ['各', PRICED, 'pricing-relation:structural'],
  ['各', { leftRole: 'amount', rightRole: 'selection' }, 'pricing-relation:weak'],
  ['合计', PRICED, 'declared-total:weak'],
  ['个', undefined, 'quantity-declaration:weak'],
  ['元', undefined, 'money-unit:explicit'],
  ['（', undefined, 'annotation:explicit'], // the narrow form is registered too, with the same meaning
  ['门', undefined, 'region:weak quantity-declaration:weak'],
  ['买', undefined, ''],
  ['尾', undefined, ''],
  [' ', undefined, ''],
  ['constructor', undefined, ''],
])('%s between %j: %s', (surface, context, roles) => {
  // With undefined the context falls back to an empty one, which proves nothing, so a contextual
  // entry stays weak while a direct one is explicit regardless. "ＡＴ " is folded by NFKC and
  // trimmed before the lookup; a lone space is trimmed to nothing and finds no meaning.
  const candidates = resolveSemanticLanguageConsensus(surface, context)
  expect(candidates.map(({ role, confidence }) => `${role}:${confidence}`).join(' ')).toBe(roles)
})

test('a candidate tells where it comes from', () => {
  expect(resolveSemanticLanguageConsensus('各', PRICED)).toEqual([
    {
      role: 'pricing-relation',
      canonicalValue: 'per-selection',
      confidence: 'structural',
      knowledgeId: 'ontology.pricing.per-selection',
      sourceCategory: 'pricing-basis',
      governance: 'catalog-approved',
    },
  ])
})

test('a round is no annotation', () => {
  // The id says annotation, but the role hangs on the value: boundary punctuation whose
  // normalizedValue contains "round" is metadata.
  const round = ontologyTerm({
    knowledgeId: 'ontology.annotation.leading-round',
    category: 'boundary-punctuation',
    term: '第一轮',
    normalizedValue: 'leading-round-label',
    matchPolicy: 'contextual',
  })
  expect(roleOf(round)).toBe('metadata')
})
