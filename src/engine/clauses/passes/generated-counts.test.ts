import { expect, test } from 'vitest'
import { createClauseScope, type SemanticClauseScope } from '../clause-scope'
import { closedClause, messageOf } from '../messages-for-tests'
import { prefilterMessage } from '../prefilter/evidence-prefilter'
import { checkGeneratedCounts } from './generated-counts'

/** The message as one clause that ends behind its price, which is paid for each combination. */
function pricedPool(note: string) {
  const message = messageOf(note)
  const whole = closedClause(message)
  const price = message.tokens.findIndex(({ kind }) => kind === '金额')
  const owned = message.tokens.slice(0, price + 1)
  const model: SemanticClauseScope = createClauseScope({
    ...whole,
    clauses: whole.clauses.map((clause) => ({
      ...clause,
      sourceRange: { start: 0, end: owned.at(-1)?.end ?? 0 },
      evidenceTokenIds: owned.map(({ id }) => id),
    })),
    pricingBindings: whole.pricingBindings.map((binding) => ({ ...binding, basis: 'per-generated-combination' })),
  })
  return { message, filtered: prefilterMessage(message), model }
}

const COUNT = '{ontology.declaration.generated-combination-count}'
const SUFFIX = '噪声〈组〉{ontology.declaration.generated-combination-count-suffix}'
const FOUR = '号码〈01〉 号码〈02〉 号码〈03〉 号码〈04〉'

// In June 2026 马 has five numbers, 01 among them.
test.each([
  [`玩法〈三中三〉 ${FOUR} 金额〈10〉 期数 4〈共4〉${COUNT}`, '', ''],
  [`玩法〈三中三〉 ${FOUR} 金额〈10〉 期数 5〈共5〉${COUNT} ${SUFFIX}`, '共5', 'declared-total-ignored'],
  [`玩法〈二连肖〉 生肖〈马〉 生肖〈羊〉 生肖〈猴〉 金额〈10〉 期数 3〈共3〉${COUNT}`, '', ''],
  [`玩法〈三中三〉 ${FOUR} 金额〈10〉 玩法〈特码〉 期数 5〈共5〉${COUNT}`, '', ''],
  [`玩法〈特码〉 ${FOUR} 金额〈10〉 期数 5〈共5〉${COUNT}`, '', ''],
])('%s', (note, joined, issue) => {
  const { message, filtered, model } = pricedPool(note)
  const checked = checkGeneratedCounts(filtered, model)
  const ends = [model, checked].map(({ clauses }) => clauses[0]?.sourceRange.end)
  expect(message.sourceText.slice(...ends)).toBe(joined)
  expect(checked.issues.map(({ code }) => code).join()).toBe(issue)
})
