import { expect, test } from 'vitest'
import { inShort, nestedBuilds } from '../../messages-for-tests'
import { genericClauseSegmentation } from '../../segmentation/generic-segmentation'
import { orderOf } from '../../segmentation/orders-for-tests'
import { closedPrefixThenResidualBusinessScope } from './closed-prefix'

const SINGLE = '特码: 01 = 10 per-selection'

test.each([
  ['特码01各10，三中三02.03.04每组20', `${SINGLE} | 三中三: 02 03 04 = 20 per-source-group`],
  [
    '三中三01.02.03每组10，04.05.06',
    '三中三: 01 02 03 = 10 per-source-group | ? 三中三: 04 05 06 | ! missing-amount〈三中三 04 05 06〉',
  ],
  ['01各10，三中三02.03.04每组20', undefined],
  // Nobody knows which of two amounts is meant.
  ['特码01各10，三中三02.03.04每组20 30元', `${SINGLE} | 三中三: 02 03 04 | ! amount-scope-conflict〈20 30〉`],
  // The play and the price prove the tails, though no layout knows them.
  [
    '二连尾3尾5尾10元，三中三02.03.04每组20',
    '二连尾: 3尾 5尾 = 10 per-source-group | 三中三: 02 03 04 = 20 per-source-group',
  ],
])('%j', (text, expected) => {
  const message = orderOf(text)
  const model = closedPrefixThenResidualBusinessScope(message, nestedBuilds(genericClauseSegmentation))
  expect(model && inShort(message, model)).toBe(expected)
})

test('both parts stand under one parent, the rest behind a strong boundary', () => {
  const message = orderOf('三中三01.02.03每组10，04.05.06')
  const model = closedPrefixThenResidualBusinessScope(message, nestedBuilds(genericClauseSegmentation))
  const parentScopeId = 'semantic-closed-prefix-parent-1'
  expect(model).toMatchObject({
    parentScopeId,
    clauses: [
      {
        clauseId: 'semantic-closed-prefix-clause-1',
        parentScopeId,
        pricingBindingIds: ['semantic-closed-prefix-pricing-1'],
        boundaryStrength: 'weak',
      },
      {
        clauseId: 'semantic-closed-prefix-suffix-clause-1',
        parentScopeId,
        sourceRange: { start: 16, end: 24 },
        boundaryEvidence: { kind: 'independent-strong-boundary', sourceRange: { start: 15, end: 16 } },
        boundaryStrength: 'strong',
        contextBindingSource: 'inherited-parent',
      },
    ],
    pricingBindings: [{ targetClauseId: 'semantic-closed-prefix-clause-1' }],
    issues: [{ clauseIds: ['semantic-closed-prefix-suffix-clause-1'] }],
  })
})
