/*
 * Checks three helpers on short token notes: matching a word across touching tokens, reading
 * declared totals and counts, and merging price terms of one basis. The merge table cuts its
 * expected texts out of the joined token text by the ranges of the terms, so a wrong range fails
 * as plainly as a wrong id.
 */
import { expect, test } from 'vitest'
import { textOf, written } from '../evidence/tokens-for-tests'
import {
  aliasMatch,
  type CanonicalEvidenceTerms,
  type CanonicalPricingBasis,
  collapseEquivalentPricingTerms,
  declarations,
  priceTermOn,
} from './canonical-term'

// A price word may be cut into tokens that touch, but never end inside one.
test.each([
  ['噪声〈复式〉', 1],
  ['噪声〈复〉 噪声〈式〉', 2],
  ['噪声〈复式三〉', undefined],
  ['噪声〈复〉 噪声〈 〉 噪声〈式〉', undefined],
  ['噪声〈复〉', undefined],
])('%s as 复式', (note, length) => expect(aliasMatch(written(note), 0, '复式')?.length).toBe(length))

test('a declared total without knowledge is one by its kind', () => {
  const found = declarations(
    written('合计〈共50〉 期数 selection-count:5:码〈共5码〉{ontology.declaration.selection-count}'),
    [],
  )
  // 共50 carries no knowledge, so the fallback id stands in for it. The count keeps the id of its
  // own token.
  expect(found.map(({ canonicalValue, knowledgeIds }) => [canonicalValue, ...knowledgeIds])).toEqual([
    ['共50', 'ontology.pricing.declared-total'],
    ['selection-count:5:码', 'ontology.declaration.selection-count'],
  ])
})

// One price term per marker; the last column tells what is left of them.
test.each([
  ['介词〈各〉 噪声〈、〉 介词〈各〉', 'per-selection per-selection', 'canonical-1〈各、各〉'],
  ['介词〈各〉 号码〈01〉 介词〈各〉', 'per-selection per-selection', 'canonical-1〈各〉 canonical-2〈各〉'],
  ['介词〈各〉 介词〈各组〉', 'per-selection per-source-group', 'canonical-1〈各〉 canonical-2〈各组〉'],
])('%s', (note, bases, left) => {
  const ordered = written(note)
  const markers = ordered.filter(({ kind }) => kind === '介词')
  const terms: CanonicalEvidenceTerms = markers.map((marker, place) => ({
    termId: `canonical-${place + 1}`,
    ...priceTermOn([marker], bases.split(' ')[place] as CanonicalPricingBasis),
  }))
  // In the first row 、 is a mere separator, so the range 0 to 1 grows to 0 to 3 under the first
  // id. In the second 01 stands between, and in the third the bases differ, so both terms stay.
  const collapsed = collapseEquivalentPricingTerms(terms, ordered)
  const textIn = ({ start, end }: { start: number; end: number }) => textOf(ordered).slice(start, end)
  expect(collapsed.map(({ termId, sourceRange }) => `${termId}〈${textIn(sourceRange)}〉`).join(' ')).toBe(left)
})
