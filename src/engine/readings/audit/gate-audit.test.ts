/*
 * Runs whole messages through the real pipeline and checks which reason codes the gate audit gives
 * for the result. A message audited as it stands gives none here, so disagreements are made by
 * hand: the solver's solution of one message is joined to the bundles and projections of another,
 * or the projections alone are altered. Code lists are compared in order, so the sequence in which
 * the audit runs its checks is tested too.
 */
import { expect, test } from 'vitest'
import { runSemanticFormalMessagePipeline } from '../message-pipeline'
import { projectionFailure, type ScopedProjectionResult } from '../projection/business-structure'
import { auditSemanticRecognitionGates, type SemanticGateAuditInput } from './gate-audit'

const message = (text: string): SemanticGateAuditInput => runSemanticFormalMessagePipeline(text)

const gates = (input: SemanticGateAuditInput): readonly string[] =>
  auditSemanticRecognitionGates(input).map(({ reasonCode }) => reasonCode)

/** The solver's word on the one clause of a message, with the business that came of another. */
function retoldAs(text: string, otherText: string): SemanticGateAuditInput {
  const input = message(text)
  const { scoped, projections } = message(otherText)
  const clauseId = input.scope.clauses[0]?.clauseId ?? ''
  // The audit finds the solution of a bundle by clause id, so the foreign bundles must take over
  // this one. Their places stay as they were, and each still meets its own projection.
  const scopedBundles = scoped.scopedBundles.map((bundle) => ({ ...bundle, clauseId }))
  return { ...input, scoped: { ...scoped, scopedBundles }, projections }
}

test.each([
  ['特码01.02各10', '特码01.02各10', []],
  [
    '特码01.02各10',
    '特码01.03各20',
    [
      'solver-closed-materialized-selection-value-mismatch',
      'solver-closed-materialized-pricing-mismatch',
      'solver-closed-direct-selection-projection-mismatch',
    ],
  ],
  ['特码鼠各数10', '特码牛各数10', ['solver-closed-zodiac-expansion-mismatch']],
  [
    '三中三复式01.02.03.04各10',
    '特码01.02.03.04.05各10',
    [
      'solver-closed-materialized-selection-token-mismatch',
      'solver-closed-materialized-selection-value-mismatch',
      'solver-closed-materialized-grouping-mismatch',
      'solver-closed-materialized-pricing-mismatch',
    ],
  ],
  ['特码01.02各10', '特码01.02', ['solver-closed-intent-missing']],
  [
    '特码01.02',
    '特码01.02各10',
    ['unselected-solver-clause-materialized', 'projection-succeeded-without-solver-closure'],
  ],
])('%s, retold as %s', (text, otherText, found) => expect(gates(retoldAs(text, otherText))).toEqual(found))

test('signs are priced for each of their numbers to the last digit', () => {
  const input = message('特码马各数0.57') // in binary fractions five of them are 2.8499999999999996
  // Only the total of the structure changes and the items keep theirs, so a difference in the last
  // digit there must be enough for a mismatch.
  const cheaper = input.projections.map(
    (projection): ScopedProjectionResult =>
      projection.ok ? { ...projection, structure: { ...projection.structure, totalAmount: 0.57 * 5 } } : projection,
  )
  expect(gates(input)).toEqual([])
  expect(gates({ ...input, projections: cheaper })).toEqual(['solver-closed-zodiac-expansion-mismatch'])
})

test('an order for two regions is one clause, and fails as one', () => {
  const input = message('新老 08.16各20')
  const [first, second] = input.projections
  expect(first?.ok && second?.ok).toBe(true)

  const refused = projectionFailure('selection-incomplete', 'pricing-incomplete')
  // Both bundles of the clause hand on both reasons, 2 × 2 = 4 entries, as equal codes are not
  // merged.
  expect(gates({ ...input, projections: [refused, refused] })).toHaveLength(4)

  const broken: ScopedProjectionResult = {
    ...refused,
    internalContractFailure: { code: 'solver-closed-projection-contract-failure' },
  }
  // The contract failure takes the place of the two reasons, which leaves one entry for each
  // bundle.
  expect(gates({ ...input, projections: [broken, broken] })).toHaveLength(2)
})
