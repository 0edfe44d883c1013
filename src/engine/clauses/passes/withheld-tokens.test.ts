/*
 * Checks how region words after the orders are either offered to every clause or set apart with an
 * issue, and how free clause ids are counted. The helper runs the pass on a message built from
 * notes, with the region suffix added as the last one.
 */
import { expect, test } from 'vitest'
import { namedTokens } from '../clause-scope'
import { inShort } from '../messages-for-tests'
import { prefilterMessage } from '../prefilter/evidence-prefilter'
import { clausesOf } from './clauses-for-tests'
import { freeClauseIds, replicatePostfixRegions } from './withheld-tokens'

const EACH = '介词〈各〉{ontology.pricing.per-selection}'
const ORDER = `号码〈01〉 ${EACH} 金额〈10〉`
const OTHER = `号码〈02〉 ${EACH} 金额〈20〉`
const NEW_AND_OLD =
  '彩种 新澳门六合彩〈新〉{ontology.region.parallel-old-new} 彩种 老澳门六合彩〈老〉{ontology.region.parallel-old-new}'

function corrected(...notes: readonly string[]) {
  const { message, model } = clausesOf(...notes)
  return { message, result: replicatePostfixRegions(prefilterMessage(message), model) }
}

// What each clause is offered, and what is said of the rest.
test.each([
  ['01各10新老', [ORDER], '新老', ''],
  ['01各10 02各20新老', [ORDER, OTHER], '新老 | 新老', ''],
  ['谢谢 on a line of its own', [ORDER, '~噪声〈\n〉 噪声〈谢谢〉 噪声〈\n〉'], '新老', ''],
  ['01各10 02各新老', [ORDER, `号码〈02〉 ${EACH}`], ' |  | ', '! unknown-business-surface〈新 老〉'],
])('%s', (_, notes, offered, issue) => {
  // The ~ keeps the suffix from making a clause of its own, so a further clause in the result
  // comes from the pass.
  const { message, result } = corrected(...notes, `~${NEW_AND_OLD}`)
  const candidates = result.clauses.map(({ residualRelationCandidateTokenIds: ids = [] }) =>
    namedTokens(message.tokens, ids)
      .map(({ raw }) => raw)
      .join(''),
  )
  expect(candidates.join(' | ')).toBe(offered)
  // The clauses are emptied so that the short form shows the issues alone.
  expect(inShort(message, { ...result, clauses: [] })).toBe(issue)
})

test('regions that copy nothing stand apart, once however often the message is built', () => {
  const { message, result } = corrected(ORDER, `号码〈02〉 ${EACH}`, `~${NEW_AND_OLD}`)
  expect(result.childScopeIds.at(-1)).toBe('semantic-unresolved-parallel-postfix-region-clause-1')
  // The second run finds the fixed clause id and returns its input, so neither clause nor issue is
  // doubled.
  expect(replicatePostfixRegions(prefilterMessage(message), result)).toBe(result)
})

test('ids that a nested build has used are left out', () => {
  const { model } = clausesOf(ORDER)
  const clauses = ['unit-2', 'unit-3', 'order-1'].flatMap((clauseId) =>
    model.clauses.map((clause) => ({ ...clause, clauseId })),
  )
  const next = freeClauseIds({ ...model, clauses }, 'unit')
  // unit-1 is free, as order-1 belongs to another family; 2 and 3 are taken, so 4 follows. Asking
  // twice from 5 gives 5, then 6, because ids handed out count as taken.
  expect([next(), next(), next(5), next(5)]).toEqual(['unit-1', 'unit-4', 'unit-5', 'unit-6'])
})
