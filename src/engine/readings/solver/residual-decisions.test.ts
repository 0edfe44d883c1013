/*
 * Pins down the verdict that residualDecisions gives on leftover tokens. Notes are written as
 * kind〈raw〉{knowledge id}; contextOf turns them into a message, and solved yields the clause
 * solutions that the verdicts are computed from. A table varies the leftover, its place and the
 * clause left open, and two further tests set a leftover or an issue by hand.
 */
import { expect, test } from 'vitest'
import type { RawClauseSolution } from './constraint-plan'
import { contextOf, rawsOf, solved } from './contexts-for-tests'
import type { MessageContext } from './message-context'
import { residualDecisions } from './residual-decisions'

const EACH = '介词〈各〉{pricing.per-selection} 金额〈10〉'
/**
 * Three tokens, so in a message that starts with this order evidence-3 is the amount 10 and
 * evidence-4 is whatever follows.
 */
const ORDER = `号码〈01〉 ${EACH}`
const OPENING = '噪声〈（〉{ontology.boundary.group}'
const CLOSING = '噪声〈）〉{ontology.boundary.group}'

const ISOLATED = 'nonbusiness-isolated'
const UNKNOWN = 'unresolved-business'

function decided(message: MessageContext, solutions: readonly RawClauseSolution[], onPremise?: ReadonlySet<string>) {
  return residualDecisions(solutions, onPremise ?? new Set(), message).map(
    ({ evidenceTokenIds, classification }) => `${rawsOf(message, evidenceTokenIds)} ${classification}`,
  )
}

// 〈哈哈〉 stays isolated even with clause-1 open, so its verdict does not rest on a closed order. The
// lone 〈）〉 does depend on the others: opening clause-3 turns it unresolved.
test.each<[readonly string[], open: string, readonly string[]]>([
  [[`${ORDER} 噪声〈哈哈〉`], '', [`〈哈哈〉 ${ISOLATED}`]],
  [[`${ORDER} 噪声〈哈哈〉`], 'clause-1', [`〈哈哈〉 ${ISOLATED}`]],
  [[`${ORDER} 噪声〈买〉`], '', [`〈买〉 ${UNKNOWN}`]],
  [[`${ORDER} 噪声〈再五十〉`], '', [`〈再五十〉 ${UNKNOWN}`]], // another stake?
  // A bracket of nobody means nothing once all that is beside it is closed, and every token has its place.
  [[ORDER, CLOSING], '', [`〈）〉 ${ISOLATED}`]],
  [[ORDER, CLOSING, ORDER], 'clause-3', [`〈）〉 ${UNKNOWN}`]],
  [[`彩种 香港六合彩〈香港〉 ${ORDER}`, CLOSING], '', [`〈）〉 ${UNKNOWN}`]], // nobody plays in 香港
  [[`${ORDER} 合计〈共10〉`, CLOSING], '', [`〈）〉 ${ISOLATED}`]],
  [[`${ORDER} 单位〈元〉 期数〈三期〉`, CLOSING], '', [`〈）〉 ${ISOLATED}`]],
  [[ORDER, '期数〈三期〉', CLOSING], '', [`〈）〉 ${UNKNOWN}`]],
  // Between selections and price it belongs to the order, whatever becomes of others.
  [[`号码〈01〉 ${OPENING} ${EACH}`, ORDER], 'clause-2', [`〈（〉 ${ISOLATED}`]],
])('%j with "%s" open', (notes, open, decisions) => {
  const message = contextOf(notes, { pending: ['）', '（', '买', '哈哈', '再五十'] })
  const { solutions, onPremise } = solved(message, open)
  expect(decided(message, solutions, onPremise)).toEqual(decisions)
})

test('the price of an order is business', () => {
  const message = contextOf([ORDER])
  // The amount is made a leftover by hand; the pricing still names it, which must win over
  // isolation.
  const solutions = solved(message).solutions.map((solution) => ({
    ...solution,
    provisionalResidualIds: ['evidence-3'],
  }))
  expect(decided(message, solutions)).toEqual(['〈10〉 business-consumed'])
})

// The issue lists no clause. Its evidence-3 is not pending and drops out, and clause-2 adds no
// second verdict because evidence-4 lies in clause-1.
test('a doubtful token that an issue names for the whole message stays open where it lies', () => {
  const message = contextOf([`${ORDER} 噪声〈买〉`, ORDER], {
    pending: ['买'],
    issues: [
      {
        code: 'unknown-business-surface',
        evidenceTokenIds: ['evidence-3', 'evidence-4'],
        clauseIds: [],
        coreRelationFact: false,
      },
    ],
  })
  expect(decided(message, solved(message).solutions)).toEqual([`〈买〉 ${UNKNOWN}`])
})
