/*
 * Runs the pricing functions over short written orders and compares what they return with tables
 * of expected results. The first table builds a play with a number of selections and checks which
 * basis wins over the marker. The second counts combinations. The third turns marker words into
 * price terms, lets them collapse and tells each remaining term as its value and the text it
 * covers.
 */
import { expect, test } from 'vitest'
import { isSelectionToken } from '../../evidence/evidence-token'
import { textOf, written } from '../../evidence/tokens-for-tests'
import { type CanonicalPricingBasis, priceTermOn } from '../../terms/canonical-term'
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
  // The third word is there for a system order alone: "二连肖 4" leaves it undefined, "二连肖 3 复式" does
  // not.
  const [play = '', count = '', system] = order.split(' ')
  // The same number is repeated because the resolver looks at how many selections there are, not
  // at which. A count of 0 leaves the play without a selection.
  const tokens = written(`玩法〈${play}〉 ${'号码〈01〉 '.repeat(Number(count))}`)
  const selections = tokens.filter(isSelectionToken)
  expect(resolveCapabilityPricingBasis(tokens[0], selections, marker, system !== undefined)).toBe(basis)
})

// Choosing none of 0 is one way, while 3 out of 2 is no way and gives nothing. 60 over 30 is about
// 1.18e17, above the largest safe integer of about 9.0e15, so it gives nothing too; 49 over 24
// still fits.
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

/** The markers of the tests and what each is for. */
const MARKERS = new Map<string, CanonicalPricingBasis>([
  ['每个', 'per-selection'],
  ['每组', 'per-source-group'],
  ['每注', 'per-generated-combination'],
  ['一共', 'per-order'],
])

// Markers that count the same for this order become one; others are left for the caller to report.
test.each([
  ['号码〈01〉 号码〈02〉 号码〈03〉 介词〈每个〉 介词〈每个〉 金额〈10〉', 'per-selection〈每个每个〉'],
  [
    '玩法〈三中三〉 号码〈01〉 号码〈02〉 号码〈03〉 介词〈每个〉 噪声〈，〉 介词〈每个〉 金额〈10〉',
    'per-source-group〈每个，每个〉',
  ],
  ['号码〈01〉 号码〈02〉 号码〈03〉 介词〈一共〉 介词〈每个〉 金额〈10〉', 'per-order〈一共〉 per-selection〈每个〉'],
  ['玩法〈特肖〉 生肖〈鼠〉 介词〈一共〉 介词〈每个〉 金额〈10〉', 'per-selection〈一共每个〉'],
  ['玩法〈平尾〉 尾数〈3〉 介词〈每个〉 介词〈一共〉 金额〈10〉', 'per-order〈每个一共〉'],
  ['玩法〈特码〉 号码〈01〉 介词〈每组〉 介词〈每个〉 金额〈10〉', 'per-source-group〈每组〉 per-selection〈每个〉'],
  [
    '玩法〈二连肖〉 噪声〈复式〉{grouping.system-combination} 生肖〈鼠〉 生肖〈牛〉 介词〈每注〉 介词〈一共〉 金额〈10〉',
    'per-generated-combination〈每注一共〉',
  ],
  ['号码〈01〉 介词〈每个〉 号码〈02〉 介词〈每个〉 金额〈10〉', 'per-selection〈每个〉 per-selection〈每个〉'],
  ['号码〈01〉 介词〈每个〉 金额〈10〉 介词〈每个〉', 'per-selection〈每个〉 per-selection〈每个〉'],
  ['号码〈01〉 介词〈每个〉 介词〈每个〉 金额〈10〉 金额〈5〉', 'per-selection〈每个〉 per-selection〈每个〉'],
])('%s', (note, expected) => {
  const tokens = written(note)
  // Tokens that are no marker yield no term. The term takes the id of its token, which lets the
  // last check compare term ids with source token ids.
  const terms = tokens.flatMap((token) => {
    const basis = MARKERS.get(token.raw)
    return basis ? [{ termId: token.id, ...priceTermOn([token], basis) }] : []
  })
  const gameplay = tokens.find(({ kind }) => kind === '玩法')
  const collapsed = collapseLocallyEquivalentPricingTerms(terms, tokens, gameplay)

  const text = textOf(tokens)
  // The slice shows the range of a term in the text, so a merged term must cover what stands
  // between its markers as well, as in 每个，每个.
  const told = collapsed.map(
    ({ canonicalValue, sourceRange: { start, end } }) => `${canonicalValue}〈${text.slice(start, end)}〉`,
  )
  expect(told.join(' ')).toBe(expected)
  // Each note has at least two markers, so a single term means that they were merged. Its concept
  // must follow the basis the play settled on, which may differ from the first marker: 一共每个 behind
  // 特肖 becomes per-selection.
  if (collapsed.length === 1) {
    expect(collapsed[0]?.concept).toBe(`pricing.${collapsed[0]?.canonicalValue}`)
    expect(collapsed[0]?.sourceTokenIds).toEqual(terms.map(({ termId }) => termId))
  }
})
