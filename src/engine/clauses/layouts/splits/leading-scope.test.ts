import { expect, test } from 'vitest'
import { told } from '../../../evidence/tokens-for-tests'
import type { ClauseMessage } from '../../clause-message'
import type { SemanticClauseScope } from '../../clause-scope'
import { closedClause, inShort, NO_NESTED_BUILDS, nestedBuilds } from '../../messages-for-tests'
import { clausesOf } from '../../passes/clauses-for-tests'
import { composeIndependentLeadingScope } from './leading-scope'

const OWNED = '玩法〈二连肖〉 生肖〈鼠〉 生肖〈牛〉 金额〈20〉'
const OWNED_CLAUSE = '二连肖: 鼠 牛 = 20 per-selection'

test('the text before the layout keeps its own price and its open questions', () => {
  const { message, model } = clausesOf('~号码〈01〉 金额〈10〉', OWNED)
  const withQuestion = (prefix: ClauseMessage): SemanticClauseScope => ({
    ...closedClause(prefix),
    issues: [{ code: 'missing-amount', evidenceTokenIds: [], clauseIds: ['nested-clause'], coreRelationFact: true }],
  })
  const composed = composeIndependentLeadingScope(message, nestedBuilds(withQuestion), model)
  expect(composed && inShort(message, composed)).toBe(`01 = 10 per-selection | ${OWNED_CLAUSE} | ! missing-amount〈〉`)
  expect(composed).toMatchObject({
    childScopeIds: ['parent-leading-clause-1', 'clause-2'],
    clauses: [{ parentScopeId: 'parent', pricingBindingIds: ['parent-leading-pricing-1'] }, {}],
    pricingBindings: [{ targetClauseId: 'parent-leading-clause-1' }, {}],
    issues: [{ clauseIds: ['parent-leading-clause-1'] }],
  })
})

test.each([[[OWNED]], [['~彩种〈香港〉 噪声〈：〉', OWNED]]])('nothing to put in front: %j', (notes) => {
  const { message, model } = clausesOf(...notes)
  expect(composeIndependentLeadingScope(message, NO_NESTED_BUILDS, model)).toBe(model)
})

test.each([
  ['groups under one parent', { parentGrouping: { kind: 'number-amount-pairs', childClauseIds: [] } }],
  ['a control of the whole text', { controlScopes: [{}] }],
  ['a selection that no clause holds', { clauses: [] }],
])('earlier text that cannot stand alone: %s', (_, members) => {
  const { message, model } = clausesOf('~号码〈01〉 金额〈10〉', OWNED)
  const build = nestedBuilds((prefix) => Object.assign(closedClause(prefix), members))
  expect(composeIndependentLeadingScope(message, build, model)).toBeUndefined()
})

test('a play that the scan inferred is not lent to the text before it', () => {
  const { message, model } = clausesOf('~号码〈01〉 金额〈10〉', '玩法 二连肖〈〉 生肖〈鼠〉 生肖〈牛〉 金额〈20〉')
  const seen: string[] = []
  const build = nestedBuilds((prefix) => {
    seen.push(told(prefix.tokens))
    return closedClause(prefix)
  })
  composeIndependentLeadingScope(message, build, model)
  expect(seen).toEqual(['号码〈01〉 金额〈10〉'])
})
