/*
 * Tests how unknown words, brackets and grouping cues around priced clauses are published. Each
 * note given to clausesOf stands for one clause, and findings turns the resulting candidates,
 * proofs and blocking issues into short texts. The later tests look at the raw ids instead, where
 * evidence-4 is the first token behind the three tokens of an order.
 */
import { expect, test } from 'vitest'
import { createBlockingIssue, namedTokens } from '../clause-scope'
import { clausesOf } from './clauses-for-tests'
import { publishClauseScope } from './publish-clause-scope'

const OPEN = '噪声〈(〉{ontology.boundary.group}'
const CLOSE = '噪声〈)〉{ontology.boundary.group}'
const GROUPS = '噪声〈组〉{ontology.gameplay.group-banker-drag}'
const PRICE = '介词〈各〉{ontology.pricing.per-selection} 金额〈10〉'
/**
 * An order takes up three tokens, the number, 各 and the amount, which fixes the evidence numbers
 * used further down.
 */
const ORDER = `号码〈01〉 ${PRICE}`

/** What is said of the leftovers, with texts in place of ids. */
function findings(...notes: readonly string[]) {
  // The issues are filtered by coreRelationFact, so plain notes do not show up here and an empty
  // list means that nothing blocks.
  const { message, model } = clausesOf(...notes)
  const textOf = (ids: readonly string[]): string =>
    namedTokens(message.tokens, ids)
      .map(({ raw }) => raw)
      .join('')
  const published = publishClauseScope(message, model)
  return {
    candidates: published.peripheralResidualCandidates.map(
      ({ clauseId, evidenceTokenIds, neighboringClauseIds }) =>
        `${clauseId} ${textOf(evidenceTokenIds)} beside ${neighboringClauseIds.join()}`,
    ),
    proofs: published.residualRelationProofs.map(
      ({ clauseId, evidenceTokenIds, topology }) => `${clauseId} ${textOf(evidenceTokenIds)} ${topology}`,
    ),
    issues: published.issues
      .filter(({ coreRelationFact }) => coreRelationFact)
      .map(({ evidenceTokenIds, clauseIds }) => `${textOf(evidenceTokenIds)} ${clauseIds.join()}`),
  }
}

// Leftovers with the orders beside them, and why they belong there.
test.each([
  [[`${ORDER} 噪声〈谢谢〉`], ['clause-1 谢谢 beside clause-1'], ['clause-1 谢谢 peripheral-boundary']],
  [[ORDER, '噪声〈谢谢〉', ORDER], ['clause-2 谢谢 beside clause-1,clause-3'], ['clause-2 谢谢 peripheral-boundary']],
  [[ORDER, '噪声〈谢谢〉 彩种〈新澳〉'], [], ['clause-2 谢谢 role-attachment']],
  [[`号码〈01〉 噪声〈谢谢〉 ${PRICE}`], ['clause-1 谢谢 beside clause-1'], ['clause-1 谢谢 selection-price-gap']],
  [
    [`号码〈01〉 ${OPEN} ${PRICE} ${CLOSE}`], // the bracket behind the price is no leftover
    ['clause-1 ( beside clause-1'],
    ['clause-1 ( selection-price-gap', 'clause-1 ) peripheral-boundary'],
  ],
  [['噪声〈谢谢〉'], [], ['clause-1 谢谢 role-attachment']],
])('%s', (notes, candidates, proofs) => expect(findings(...notes)).toMatchObject({ candidates, proofs }))

test('a word between attributes and their price explains nothing', () => {
  expect(findings(`属性〈红波〉 噪声〈谢谢〉 ${PRICE}`)).toMatchObject({
    candidates: [],
    proofs: [],
  })
})

// A word that splits a number or announces groups blocks the clauses that it touches.
test.each([
  [[`号码〈01〉 噪声〈谢谢〉 号码〈02〉 ${PRICE}`], ['01谢谢02 clause-1']],
  [[ORDER, '噪声〈谢谢〉', ORDER], []],
  [[`号码〈01〉 噪声〈 〉 噪声〈谢谢〉 号码〈02〉 ${PRICE}`], []],
  [[`~${GROUPS} 噪声〈 〉`, ORDER], ['组01 clause-2']],
  [[`生肖〈鼠〉 ${PRICE}`, `~${GROUPS}`, `生肖〈牛〉 ${PRICE}`], ['组牛10 clause-3,clause-1']],
  [[`~${GROUPS} 噪声〈。〉`, ORDER], []],
  [[`${GROUPS} ${ORDER}`], []],
])('%s', (notes, issues) => expect(findings(...notes).issues).toEqual(issues))

test('what was reported for a clause counts as its own', () => {
  const { message, model } = clausesOf(ORDER, '~噪声〈谢谢〉')
  // The word belongs to no clause's evidence. Only this issue ties it to clause-1, and that is
  // enough to make it a candidate there.
  const issues = [createBlockingIssue('unknown-business-surface', ['evidence-4'], model.clauses.slice(0, 1))]
  const { clauses } = publishClauseScope(message, { ...model, issues })
  expect(clauses[0]?.residualRelationCandidateTokenIds).toEqual(['evidence-4'])
})

test('a leftover without a role is a candidate of its clause and a note', () => {
  const { message, model } = clausesOf(`${ORDER} 噪声〈谢谢〉`)
  const { clauses, issues, peripheralResidualCandidates } = publishClauseScope(message, model)
  expect(clauses[0]?.residualRelationCandidateTokenIds).toEqual(['evidence-4'])
  expect(issues).toEqual([
    {
      code: 'unknown-business-surface',
      evidenceTokenIds: ['evidence-4'],
      clauseIds: ['clause-1'],
      coreRelationFact: false,
    },
  ])
  expect(peripheralResidualCandidates).toHaveLength(1)
})

test('a note on a word between attributes and their price blocks the clause', () => {
  const note = {
    ...createBlockingIssue('unknown-business-surface', ['evidence-2'], [{ clauseId: 'clause-1' }]),
    coreRelationFact: false,
  }
  // The same note runs through two scopes that differ only in the selection: an attribute makes it
  // blocking, a number leaves it a note.
  const scopes = ['属性〈红波〉', '号码〈01〉'].map((selection) => {
    const { message, model } = clausesOf(`${selection} 噪声〈谢谢〉 ${PRICE}`)
    return publishClauseScope(message, { ...model, issues: [note] })
  })
  expect(scopes.map(({ issues }) => issues[0]?.coreRelationFact)).toEqual([true, false])
  // The undefined shows that the attribute clause came back without any list; a list whose entries
  // were all filtered out would be empty instead.
  expect(scopes.map(({ clauses }) => clauses[0]?.residualRelationCandidateTokenIds)).toEqual([
    undefined,
    ['evidence-2'],
  ])
})
