/*
 * Checks how a message splits into separately priced segments: first by the short form of the
 * scope, then by ids, ranges and boundaries, and last by the regions that the clauses end up
 * owning. The id test builds its segments with closedClause, while the others nest the generic
 * segmentation and so cover both recognisers working together.
 */
import { expect, test } from 'vitest'
import { closedClause, inShort, nestedBuilds } from '../../messages-for-tests'
import { genericClauseSegmentation } from '../../segmentation/generic-segmentation'
import { orderOf } from '../../segmentation/orders-for-tests'
import { independentlyClosedAmountSegmentsScope } from './amount-segments'

// %j prints the line break of a message as an escape, which keeps each test title on one line.
test.each([
  ['01.02各10\n03.04各20', '01 02 = 10 per-selection | 03 04 = 20 per-selection'],
  ['01.02各10元03.04各20', undefined],
  ['01各10\n02各20 30元', undefined],
])('%j', (text, expected) => {
  const message = orderOf(text)
  const model = independentlyClosedAmountSegmentsScope(message, nestedBuilds(genericClauseSegmentation))
  expect(model && inShort(message, model)).toBe(expected)
})

test('segments are numbered and parted by what stands between them', () => {
  const message = orderOf('01各10\n02各20')
  const model = independentlyClosedAmountSegmentsScope(message, nestedBuilds(closedClause))
  // 01各10 fills 0 to 5 and the line break 5 to 6, so the second clause starts at 6. The break is
  // evidence-4, and it appears both as the boundary and as a residual candidate of the clause
  // behind it.
  expect(model?.clauses).toMatchObject([
    { clauseId: 'semantic-amount-segment-1-clause-1', boundaryStrength: 'weak' },
    {
      clauseId: 'semantic-amount-segment-2-clause-1',
      parentScopeId: 'semantic-amount-segment-parent-1',
      sourceRange: { start: 6, end: 11 },
      pricingBindingIds: ['semantic-amount-segment-2-pricing-1'],
      boundaryEvidence: { kind: 'independent-strong-boundary', sourceRange: { start: 5, end: 6 } },
      boundaryStrength: 'strong',
      residualRelationCandidateTokenIds: ['evidence-4'],
    },
  ])
})

/** The regions that the clauses own, one for each clause. */
function ownedRegions(text: string): string | undefined {
  const message = orderOf(text)
  const rawOf = (id: string) => message.tokens.find((token) => token.id === id)?.raw ?? id
  // Shows the first owned region of a clause, or a dash where it has none; a message without a
  // model gives undefined.
  return independentlyClosedAmountSegmentsScope(message, nestedBuilds(genericClauseSegmentation))
    ?.clauses.map(({ ownedPostfixRegionTokenIds: [id] = [] }) => (id ? rawOf(id) : '-'))
    .join(' ')
}

// A region behind the last price holds for the lists before it, too, as long as they are one enumeration.
test.each([
  ['01各10，02各20，老澳', '老澳 老澳'],
  ['特码01各10，02各20，老澳', '老澳 老澳'],
  ['01各10。02各20，老澳', '- 老澳'],
  ['01各10，02各20。老澳', '- -'],
  ['香港 01各10 02各20 老澳 03各5', '- - -'], // the first region leads, so does 老澳
  ['01各10，香港 02各20', '- -'], // the comma parts 香港 from the price
  ['01各10，香港，02各20', '香港 -'],
  ['鼠各10，01各20，老澳', '- 老澳'],
])('%j', (text, expected) => expect(ownedRegions(text)).toBe(expected))
