import { expect, test } from 'vitest'
import type { SemanticClauseScope } from '../../clause-scope'
import { closedClause, inShort, messageOf, NO_NESTED_BUILDS, nestedBuilds } from '../../messages-for-tests'
import { orderOf } from '../../segmentation/orders-for-tests'
import { postfixRegionBusinessSequenceScope, singlePostfixRegionPricingScope } from './postfix-region-orders'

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

const REGION = '彩种〈香〉{ontology.region.contextual-postfix-pricing}'
const PRICE = '介词〈各〉{pricing.per-selection} 金额〈20〉 单位〈元〉'
const POOL = '号码〈03〉 噪声〈 〉 号码〈07〉'

test.each([
  [`${POOL} ${REGION} ${PRICE}`, '03 07 = 20 per-selection'],
  [`${POOL} ${REGION} ${PRICE} 合计〈共40〉`, '03 07 = 20 per-selection | declared-total-ignored〈共40〉'],
  [`玩法〈特码〉 ${POOL} ${REGION} ${PRICE}`, '特码: 03 07 = 20 per-selection'],
  [`玩法〈三中三〉 ${POOL} ${REGION} ${PRICE}`, undefined], // has no price for a single number
  [`${POOL} 玩法〈特码〉 ${REGION} ${PRICE}`, undefined],
  [`${POOL} 号码〈50〉 ${REGION} ${PRICE}`, undefined],
  [`${POOL} 生肖〈鼠〉 ${REGION} ${PRICE}`, undefined],
  [`${POOL} ${REGION} 号码〈08〉 ${PRICE}`, undefined],
  [`${POOL} ${REGION} ${PRICE} 金额〈5〉`, undefined],
  [`${POOL} ${PRICE} ${REGION}`, undefined],
  [`${POOL} 彩种〈香港〉 ${PRICE}`, undefined],
])('a region between numbers and price: %s', (note, clauses) => {
  const message = messageOf(note)
  const model = singlePostfixRegionPricingScope(message, NO_NESTED_BUILDS)
  expect(model && inShort(message, model)).toBe(clauses)
})
