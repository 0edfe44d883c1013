/*
 * Checks how clauses, models and prices are made and looked up, on one small order that is read
 * once at load. The first two tests take its clause, amount and unit and vary them by spreading
 * into new records, while the third needs only bare terms that it builds itself.
 */
import { expect, test } from 'vitest'
import { written } from '../evidence/tokens-for-tests'
import type { CanonicalEvidenceTerm } from '../terms/canonical-term'
import { createClause, createClauseScope, createPricingBinding, isPriceOf, termsOfClause } from './clause-scope'
import { closedClause, messageOf } from './messages-for-tests'

const message = messageOf('号码〈01〉 介词〈各〉 金额 12.5〈12块5〉 单位〈元〉')
const model = closedClause(message)
const [clause] = model.clauses
/**
 * The places follow the order of the note: 号码 and 介词 are skipped, so a token added before 金额 would
 * shift both.
 */
const [, , amount, unit] = message.tokens
if (!clause || !amount) throw new Error('The note has a clause and an amount')

test('a model lists its clauses, and a clause each token once', () => {
  const second = createClause({
    ...clause,
    clauseId: 'second',
    evidenceTokenIds: ['b', 'a', 'b'],
    poolCombinationFacts: undefined,
  })
  expect(second.evidenceTokenIds).toEqual(['b', 'a'])
  expect(second).not.toHaveProperty('poolCombinationFacts')
  // The ids in childScopeIds come from the clauses given, not from the list that the spread model
  // brings along.
  expect(createClauseScope({ ...model, clauses: [second, clause], parentGrouping: undefined })).toEqual({
    ...model,
    clauses: [second, clause],
    childScopeIds: ['second', clause.clauseId],
  })
})

test('a price has the value of its amount, and belongs to all who share it', () => {
  const shared = createPricingBinding({
    bindingId: 'price',
    kind: 'shared-parent',
    targetClauseId: 'parent',
    targetChildClauseIds: ['first', 'second'],
    basis: 'per-source-group',
    amount,
    unit,
    sourceRole: 'shared-parent-suffix',
  })
  // The number is read from the normalized 12.5, not from the written 12块5.
  expect(shared).toMatchObject({ amount: 12.5, amountSourceTokenId: amount.id, unitSourceTokenId: unit?.id })
  expect(shared).not.toHaveProperty('canonicalTermId')
  expect(['first', 'second', 'third'].map((id) => isPriceOf(shared, id))).toEqual([true, true, false])

  // What is no decimal text is no price of nothing.
  const [unreadable] = written('金额〈十元〉')
  if (!unreadable) throw new Error('The note has an amount')
  // NaN keeps an unreadable amount apart from a real price of 0.
  expect(createPricingBinding({ ...shared, amount: unreadable, unit }).amount).toBeNaN()
})

test('a clause has the terms that rest on its own tokens, in their order', () => {
  const terms = ['2 3', '1', '3 4', '2'].map((tokens, place): CanonicalEvidenceTerm => {
    const sourceTokenIds = tokens.split(' ')
    const term = { concept: 'pricing.per-selection', canonicalValue: 'per-selection', knowledgeIds: [] } as const
    return { ...term, termId: `term-${place}`, sourceTokenIds, sourceRange: { start: 0, end: 1 } }
  })
  // Looked up by first token, 1, 3 and 2 give places 1, 2, 0 and 3; sorting restores the list
  // order, and term-2 drops out because token 4 is not owned.
  const termIds = termsOfClause(terms, { evidenceTokenIds: ['1', '3', '2'] }).map(({ termId }) => termId)
  expect(termIds).toEqual(['term-0', 'term-1', 'term-3'])
})
