import { expect, test } from 'vitest'
import { createBlockingIssue, type SemanticClauseScope } from '../clause-scope'
import { clausesOf } from './clauses-for-tests'
import { publishClauseScope } from './publish-clause-scope'
import { analyseResidualRelations } from './residual-findings'

const PRICE = '介词〈各〉{ontology.pricing.per-selection} 金额〈10〉'

function publish(notes: readonly string[], members: Partial<SemanticClauseScope> = {}) {
  const { message, model } = clausesOf(...notes)
  const scope = { ...model, ...members }
  return publishClauseScope(message, scope, analyseResidualRelations(message, scope))
}

test('a leftover without a role is a candidate of its clause and a note', () => {
  const { clauses, issues, peripheralResidualCandidates } = publish([`号码〈01〉 ${PRICE} 噪声〈谢谢〉`])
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
    ...createBlockingIssue('unknown-business-surface', ['evidence-2'], ['clause-1']),
    coreRelationFact: false,
  }
  const scopes = ['属性〈红波〉', '号码〈01〉'].map((selection) =>
    publish([`${selection} 噪声〈谢谢〉 ${PRICE}`], { issues: [note] }),
  )
  expect(scopes.map(({ issues }) => issues[0]?.coreRelationFact)).toEqual([true, false])
  expect(scopes.map(({ clauses }) => clauses[0]?.residualRelationCandidateTokenIds)).toEqual([
    undefined,
    ['evidence-2'],
  ])
})
