/*
 * Checks which tokens a clause may leave unexplained. Each case writes a message as tokens, with
 * the raw text in 〈〉 and knowledge ids in {}, has contextOf turn it into a context, and runs
 * clauseEvidence on each clause of its scope. What was set aside is compared as raw text in the
 * order of setting aside, so a change of that order fails here too. The last two tests read flags
 * of the first clause instead.
 */
import { expect, test } from 'vitest'
import type { SemanticScopeIssue } from '../../clauses/clause-scope'
import { type ClauseEvidence, clauseEvidence } from './clause-evidence'
import { contextOf, rawsOf } from './contexts-for-tests'
import type { MessageContext } from './message-context'

const EACH = '介词〈各〉{pricing.per-selection} 金额〈10〉'
const EACH_GROUP = '介词〈各组〉{pricing.per-source-group} 金额〈10〉'
const CONNECTOR = '噪声〈=〉{ontology.pricing.explicit-connector-candidate}'

const evidenceOf = (message: MessageContext): readonly ClauseEvidence[] =>
  message.scope.clauses.map((clause) => clauseEvidence(clause, message))

/**
 * Two clauses that set nothing aside give ' | ', not an empty string.
 */
const setAside = (message: MessageContext): string =>
  evidenceOf(message)
    .map(({ nonBlockingEvidenceIds }) => rawsOf(message, nonBlockingEvidenceIds))
    .join(' | ')

// What a reading need not account for.
test.each([
  [`号码〈01〉 噪声〈.〉 号码〈02〉 ${EACH}`, '〈.〉'],
  [`号码〈01〉 噪声〈.〉 号码〈02〉 金额〈10〉`, ''], // no list, as long as nobody says what the amount is for
  [`号码〈01〉 ${EACH} 噪声〈谢谢老板〉`, '〈谢谢老板〉'],
  [`号码〈01〉 ${EACH} 噪声〈买〉`, ''],
  // Groups show by what parts them.
  [
    `玩法〈二中二〉 号码〈01〉 噪声〈.〉 号码〈02〉 噪声〈，〉 号码〈03〉 噪声〈.〉 号码〈04〉 ${EACH_GROUP}`,
    '〈.〉〈.〉〈，〉',
  ],
  [`玩法〈二中二〉 号码〈01〉 噪声〈.〉 号码〈02〉 噪声〈.〉 号码〈03〉 噪声〈.〉 号码〈04〉 ${EACH_GROUP}`, ''],
  [
    `玩法〈二中二〉 噪声〈复式〉{grouping.system-combination} 号码〈01〉 噪声〈.〉 号码〈02〉 噪声〈.〉 号码〈03〉 金额〈10〉`,
    '〈.〉〈.〉',
  ],
  [`玩法〈二中二〉 号码〈01〉 噪声〈拖〉{selection-role.drag} 号码〈02〉 噪声〈.〉 号码〈03〉 ${EACH}`, ''],
  // "=" is set aside where it ties a price to its selections.
  [`号码〈01〉 ${CONNECTOR} ${EACH}`, '〈=〉'],
  [`号码〈01〉 ${CONNECTOR} 号码〈02〉 ${EACH}`, ''],
])('%s sets aside "%s"', (note, aside) => expect(setAside(contextOf([note]))).toBe(aside))

test('clauses under one price are groups of one list', () => {
  const notes = [
    '玩法〈二连肖〉 生肖〈鼠〉 生肖〈牛〉 噪声〈/〉{ontology.boundary.weak}',
    `生肖〈虎〉 生肖〈兔〉 ${EACH_GROUP}`,
  ]
  const { scope } = contextOf(notes)
  // One binding id for both clauses is what makes them groups of one list. Without it the 〈/〉 at
  // the end of the first clause stays to be accounted for.
  const sharedPrice = { clauses: scope.clauses.map((clause) => ({ ...clause, pricingBindingIds: ['price-2'] })) }

  expect(setAside(contextOf(notes))).toBe(' | ')
  expect(setAside(contextOf(notes, sharedPrice))).toBe('〈/〉 | ')
})

test('an unknown word among groups may be a selection', () => {
  const notes = [`玩法〈二中二〉 号码〈01〉 噪声〈.〉 号码〈02〉 噪声〈哈哈〉 ${EACH_GROUP}`]
  // Tokens are numbered from one over the whole message, so evidence-5 is 哈哈.
  const issue: SemanticScopeIssue = {
    code: 'unknown-business-surface',
    evidenceTokenIds: ['evidence-5'],
    clauseIds: [],
    coreRelationFact: true,
  }

  // 哈哈 comes first although it is written behind the dot, since the result does not follow the
  // text.
  expect(setAside(contextOf(notes, { pending: ['哈哈'] }))).toBe('〈哈哈〉〈.〉')
  expect(setAside(contextOf(notes, { pending: ['哈哈'], issues: [issue] }))).toBe('〈.〉')
  expect(setAside(contextOf(notes, { pending: ['哈哈'], issues: [{ ...issue, coreRelationFact: false }] }))).toBe(
    '〈哈哈〉〈.〉',
  )
})

test('01.5—10 is a torn price, unless a marker holds it together', () => {
  // Without a marker, both the dot inside 01.5 and the dash before 10 count. With 各 the price has
  // a term, and the noise is not looked at.
  const isTorn = (marker: string): boolean | undefined =>
    evidenceOf(contextOf([`号码〈01〉 噪声〈.〉 金额〈5〉 噪声〈—〉 ${marker} 金额〈10〉`]))[0]?.fracturedPriceRelation

  expect(isTorn('')).toBe(true)
  expect(isTorn('介词〈各〉{pricing.per-selection}')).toBe(false)
})

test('a bracket beside an order is set aside on a premise, a word without meaning is not', () => {
  const restsOnPremise = (leftover: string): boolean | undefined =>
    evidenceOf(contextOf([`号码〈01〉 ${EACH} ${leftover}`]))[0]?.restsOnPeripheralPremise

  expect(restsOnPremise('噪声〈[哈哈]〉')).toBe(true)
  expect(restsOnPremise('噪声〈哈哈〉')).toBe(false)
})
