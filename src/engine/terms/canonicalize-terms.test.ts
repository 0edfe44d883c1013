/*
 * Runs the whole chain of passes on small token lists and checks what a single pass cannot show:
 * the ids, the merging of prices found more than once, and a result that does not depend on the
 * order of the input.
 */
import { expect, test } from 'vitest'
import { written } from '../evidence/tokens-for-tests'
import { isPricingTerm } from './canonical-term'
import { canonicalizeEvidenceTerms } from './canonicalize-terms'

test('nothing says nothing', () => expect(canonicalizeEvidenceTerms([])).toEqual([]))

test('a marker that several passes read is one price, with all that they know', () => {
  const terms = canonicalizeEvidenceTerms(
    written('号码〈01〉 号码〈02〉 噪声〈 〉 金额〈10〉 单位〈元〉 介词〈一个〉{pricing.per-selection}'),
  )
  // Terms over the same range, 8 to 10, become one: it keeps the first id, names evidence-6 once
  // and joins their knowledge without repeats.
  expect(terms.filter(isPricingTerm)).toEqual([
    {
      termId: 'canonical-1',
      concept: 'pricing.per-selection',
      canonicalValue: 'per-selection',
      sourceTokenIds: ['evidence-6'],
      knowledgeIds: ['pricing.per-selection', 'ontology.pricing.per-selection.postfix-quantity'],
      sourceRange: { start: 8, end: 10 },
    },
  ])
})

test('the order of the tokens does not count, and they stay as they are', () => {
  const tokens = written('合计〈共50〉{ontology.pricing.declared-total} 号码〈01〉 介词〈各〉 金额〈10〉')
  const terms = canonicalizeEvidenceTerms(tokens)
  expect(canonicalizeEvidenceTerms(tokens.toReversed())).toEqual(terms)
  expect(terms.map(({ concept }) => concept)).toEqual(['declaration.total-amount', 'pricing.per-selection'])
})
