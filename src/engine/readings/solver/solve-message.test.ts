/*
 * Checks how clause solutions and residual verdicts combine into a plan. Most tests take prepared
 * solutions through planOf, which lets them hold chosen clauses open; the last one runs the solver
 * from evidence and scope. The central rule is that a leftover can change the state of a clause
 * that was already closed.
 */
import { expect, test } from 'vitest'
import type { SemanticConstraintPlan } from './constraint-plan'
import { contextOf, rawsOf, solved } from './contexts-for-tests'
import type { MessageContext } from './message-context'
import { constraintPlan, solveSemanticMessageConstraints } from './solve-message'

const ORDER = '号码〈01〉 介词〈各〉{pricing.per-selection} 金额〈10〉'
const CLOSING = '噪声〈）〉{ontology.boundary.group}'

/**
 * With no clause named as open, the solutions are passed on just as solved gives them.
 */
function planOf(message: MessageContext, ...open: readonly string[]): SemanticConstraintPlan {
  const { solutions, onPremise } = solved(message, ...open)
  return constraintPlan(solutions, onPremise, message)
}

const states = ({ solutions }: SemanticConstraintPlan): string =>
  solutions.map(({ clauseId, state }) => `${clauseId} ${state}`).join(', ')

test('a clause of leftovers leaves the plan once they mean nothing; its decisions and counts stay', () => {
  const message = contextOf([ORDER, CLOSING], { pending: ['）'] })
  const plan = planOf(message)

  expect(states(plan)).toBe('clause-1 closed')
  // The verdict still points at clause-2, so a reader of the plan cannot assume that each decision
  // has a solution beside it.
  expect(plan.residualDecisions.map(({ clauseId }) => clauseId)).toEqual(['clause-2'])
})

test('an order beside a bracket opens again when another order of the message is open', () => {
  const message = contextOf([`${ORDER} ${CLOSING}`, `玩法〈特码〉 ${ORDER}`], { pending: ['）'] })
  expect(states(planOf(message))).toBe('clause-1 closed, clause-2 closed')

  // Same message as above; only clause-2 differs, yet clause-1 falls back to incomplete because
  // its bracket is no longer explained.
  const plan = planOf(message, 'clause-2')
  const [reopened] = plan.solutions
  expect(states(plan)).toBe('clause-1 incomplete, clause-2 incomplete')
  expect(reopened).toMatchObject({
    failureReasonCode: 'unsupported-structure',
    projectionFailureReasonCode: 'unknown-business-surface',
  })
  // Confirmation is asked for the bracket alone, not for the whole order.
  expect(rawsOf(message, reopened?.minimalConfirmation?.evidenceTokenIds ?? [])).toBe('〈）〉')
  // The key itself must be gone, so code that tests for its presence does not take the clause for
  // closed.
  expect(reopened).not.toHaveProperty('closedDecision')
})

test('one leftover that proves to be nothing keeps the order beside a bracket closed', () => {
  // The bracket is still unresolved here. What differs from the test before is 〈哈哈〉, whose
  // isolated verdict keeps clause-1 closed.
  const notes = [`${ORDER} ${CLOSING} 噪声〈哈哈〉`, `玩法〈特码〉 ${ORDER}`]
  const plan = planOf(contextOf(notes, { pending: ['）'] }), 'clause-2')

  expect(states(plan)).toBe('clause-1 closed, clause-2 incomplete')
  expect(plan.solutions[0]?.closedDecision?.residualDecisions.map(({ classification }) => classification)).toEqual([
    'unresolved-business',
    'nonbusiness-isolated',
  ])
})

/**
 * Only four parts of the context are handed over, so the solver has to derive the rest itself.
 */
function solve(...notes: readonly string[]): SemanticConstraintPlan {
  const { evidence, scope, candidateIR, canonicalTerms } = contextOf(notes)
  return solveSemanticMessageConstraints(evidence, scope, { candidateIR, canonicalTerms })
}

test('from tokens to the one reading of each clause', () => {
  // The dot between 01 and 02 does not split the selection, and the single amount 10 covers both.
  // 03 has no price, so clause-2 stays incomplete without reopening clause-1.
  const plan = solve(
    `玩法〈特码〉 号码〈01〉 噪声〈.〉 号码〈02〉 介词〈各〉{pricing.per-selection} 金额〈10〉`,
    '号码〈03〉',
  )

  expect(states(plan)).toBe('clause-1 closed, clause-2 incomplete')
  expect(plan.solutions[0]?.closedDecision).toMatchObject({
    regions: ['新澳门六合彩'],
    gameplay: '特码',
    selection: { sourceValues: ['01', '02'] },
    pricing: { amountValues: [10] },
  })
})
