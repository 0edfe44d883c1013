import { expect, test } from 'vitest'
import type { SemanticClauseScope } from '../../clause-scope'
import { closedClause, inShort, nestedBuilds } from '../../messages-for-tests'
import { orderOf } from '../../segmentation/orders-for-tests'
import { postfixRegionBusinessSequenceScope } from './postfix-region-orders'

test.each([
  ['01各10香港 02各20老澳', '01 = 10 per-selection | 02 = 20 per-selection'],
  ['01各10香港 02各20老澳 03', undefined],
  ['01各10\n香港02各20老澳', undefined], // 香港 leads its line
  ['01各10 香港02各20老澳', undefined], // and here the order behind it
  ['01各10香港 02老澳', undefined],
  ['01各10香港', undefined],
])('a region behind each run of orders: %s', (text, clauses) => {
  const message = orderOf(text)
  const model = postfixRegionBusinessSequenceScope(message, nestedBuilds(closedClause))
  expect(model && inShort(message, model)).toBe(clauses)
})

test('each run is built alone and comes back to its place', () => {
  const built: string[] = []
  const message = orderOf('01各10香港 02各20老澳')
  const model = postfixRegionBusinessSequenceScope(
    message,
    nestedBuilds((run) => {
      built.push(run.sourceText)
      return closedClause(run)
    }),
  )
  expect(built).toEqual(['01各10', ' 02各20'])
  const [, second] = model?.clauses ?? []
  const region = message.tokens.find(({ raw }) => raw === '香港')?.id
  expect(second).toMatchObject({
    clauseId: 'semantic-postfix-region-clause-2',
    sourceRange: { start: 7, end: 13 },
    pricingBindingIds: ['semantic-postfix-region-7-nested-price'],
    boundaryEvidence: { kind: 'region-postfix-boundary', tokenIds: [region], sourceRange: { start: 5, end: 7 } },
    boundaryStrength: 'strong',
  })
  expect(second?.evidenceTokenIds.at(-1)).toBe(message.tokens.at(-1)?.id)
})

test.each<[string, (model: SemanticClauseScope) => SemanticClauseScope]>([
  [
    'a run with an open clause',
    (model) => ({ ...model, clauses: model.clauses.map((clause) => ({ ...clause, relationsLinked: false })) }),
  ],
  [
    'a price for all of a run',
    (model) => ({
      ...model,
      pricingBindings: model.pricingBindings.map((price) => ({ ...price, targetClauseId: model.parentScopeId })),
    }),
  ],
  ['a clause without a price', (model) => ({ ...model, pricingBindings: [] })],
])('%s leaves the message to others', (_, changed) => {
  const build = nestedBuilds((run) => changed(closedClause(run)))
  expect(postfixRegionBusinessSequenceScope(orderOf('01各10香港 02各20老澳'), build)).toBeUndefined()
})
