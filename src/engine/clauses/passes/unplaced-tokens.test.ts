/*
 * Shows which clauses a doubtful token is charged to and which of them are offered it as a
 * candidate. The helper builds message and model from notes, lets a test change the model, runs
 * the pass and turns token ids back into raw text. Later tests cover tokens that need no report,
 * words shared by orders with one price, and unknown prefixes.
 */
import { expect, test } from 'vitest'
import type { SemanticEvidence } from '../../evidence/evidence-token'
import { withTokens } from '../clause-message'
import { createBlockingIssue, namedTokens, type SemanticClauseScope } from '../clause-scope'
import { prefilterMessage } from '../prefilter/evidence-prefilter'
import { clausesOf } from './clauses-for-tests'
import { placeUnownedTokens } from './unplaced-tokens'

const PRICE = '介词〈各〉{ontology.pricing.per-selection} 金额〈10〉'
const ORDER = `号码〈01〉 ${PRICE}`

function placed(notes: readonly string[], change = (model: SemanticClauseScope): SemanticClauseScope => model) {
  const { message, model } = clausesOf(...notes)
  // The changed model is handed back with the result, so that a test can check by identity that
  // the pass left it alone.
  const changed = change(model)
  const result = placeUnownedTokens(prefilterMessage(message), changed)
  const raws = (ids: readonly string[] = []): string =>
    namedTokens(message.tokens, ids)
      .map(({ raw }) => raw)
      .join(' ')
  const issues = result.issues.map(
    ({ evidenceTokenIds, clauseIds }) => `${raws(evidenceTokenIds)}: ${clauseIds.join(' ')}`,
  )
  // One entry for each clause in the result, including those made for a token alone; an empty
  // string means that nothing is offered.
  const candidates = result.clauses.map((clause) => raws(clause.residualRelationCandidateTokenIds))
  return { message, model: changed, result, issues: issues.join(' | '), candidates }
}

// Each doubtful token with the clauses that it is charged to, then what each clause is offered.
test.each([
  [[ORDER, '~噪声〈每门〉'], '每门: clause-1', ['']],
  [[ORDER, '~噪声〈。〉 噪声〈每门〉'], '每门: semantic-diagnostic-clause-1', ['', '']],
  [['~噪声〈每门〉'], '每门: ', []],
  [[ORDER, '~噪声〈买〉', ORDER], '买: clause-3', ['', '']], // of two neighbours the later
  [['号码〈01〉', '~噪声〈5个〉', '号码〈02〉'], '5个: clause-1', ['', '']], // a number rather belongs to the earlier
  [[`号码〈01〉 噪声〈5个〉 ${PRICE}`], '5个: clause-1', ['']],
  [[`${ORDER} 噪声〈5个〉`], '5个: semantic-diagnostic-clause-1', ['', '']], // the order was complete before it
  [[`号码〈01〉 噪声〈%〉 号码〈02〉 ${PRICE}`], '%: clause-1', ['%']],
])('%j', (notes, issues, candidates) => {
  // Being charged and being offered differ: 每门 behind an order is charged to clause-1 but not
  // offered to it, while % between 01 and 02 is both.
  expect(placed(notes)).toMatchObject({ issues, candidates })
})

test('what is explained already is not reported', () => {
  // The order takes evidence-1 to evidence-3, so evidence-4 is 每门 in this change and in the next.
  const noteTotal = (model: SemanticClauseScope): SemanticClauseScope => ({
    ...model,
    issues: [{ ...createBlockingIssue('declared-total-ignored', ['evidence-4'], []), coreRelationFact: false }],
  })
  const offer = (model: SemanticClauseScope): SemanticClauseScope => ({
    ...model,
    clauses: model.clauses.map((clause) => ({ ...clause, residualRelationCandidateTokenIds: ['evidence-4'] })),
  })
  for (const change of [noteTotal, offer]) {
    const { model, result } = placed([ORDER, '~噪声〈每门〉'], change)
    expect(result).toBe(model)
  }
  const greeting = placed([ORDER, '~噪声〈谢谢〉'])
  expect(greeting.result).toBe(greeting.model)
  // 123 is evidence-2. It has to be made a selection by hand, because the exception for glued
  // tails looks only at the selections of a 二连尾 clause.
  const tails = placed([`玩法〈二连尾〉 噪声〈123〉 ${PRICE}`], (model) => ({
    ...model,
    clauses: model.clauses.map((clause) => ({ ...clause, selectionTokenIds: ['evidence-2'] })),
  }))
  expect(tails.result).toBe(tails.model)
})

test('a word in front of attributes with one price belongs to each of them', () => {
  // Both clauses are given the binding of the second, clause-4, which makes them siblings by
  // price. Without this change the word 买 reaches only clause-2, the nearest one.
  const share = (model: SemanticClauseScope): SemanticClauseScope => ({
    ...model,
    clauses: model.clauses.map((clause) => ({ ...clause, pricingBindingIds: ['price-4'] })),
  })
  const notes = ['~噪声〈买〉', '属性〈红波〉', '~噪声〈,〉', `属性〈绿波〉 ${PRICE}`]
  expect(placed(notes, share).issues).toBe('买: clause-2 clause-4')
  expect(placed(notes).issues).toBe('买: clause-2')
})

test('an unknown prefix belongs to the attribute that it touches', () => {
  const PREFIX = '噪声〈大大〉{ontology.attribute.unresolved-attached-prefix}'
  const { message, model } = clausesOf(`${ORDER} ${PREFIX}`, `属性〈红波〉 ${PRICE}`)
  // The coverage is set by hand so that the prefix is among the tokens that block; its knowledge
  // alone says only how it attaches.
  const doubtful = (token: SemanticEvidence): SemanticEvidence => ({
    ...token,
    coverage: { classification: 'diagnostic-pending', reason: 'unknown-business-surface' },
  })
  const tokens = message.tokens.map((token) => (token.raw === '大大' ? doubtful(token) : token))
  const result = placeUnownedTokens(prefilterMessage(withTokens(message, tokens)), model)
  // The prefix is written in the note of the first order, yet the attribute behind it decides.
  expect(result.issues.map(({ clauseIds }) => clauseIds)).toEqual([['clause-2']])
})
