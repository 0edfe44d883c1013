/*
 * Builds a message and its clause model from a written note, runs the pass over both and compares
 * the result in the shorthand of inShort. The table varies what stands in front of a priced line,
 * or between the two. The second test looks at the ranges, ids and issue count behind such a
 * split.
 */
import { expect, test } from 'vitest'
import { createBlockingIssue } from '../clause-scope'
import { inShort } from '../messages-for-tests'
import { clausesOf } from './clauses-for-tests'
import { retainUnresolvedZeroPricePrefix } from './zero-price-prefix'

const WORD = '噪声〈某某〉'
const BUY = '命令 place-order〈买〉'
const ORDER = '号码〈01〉 介词〈各〉 金额〈10〉'
/**
 * An open clause, the priced clause and the issue, parted by bars. The issue quotes the amount as
 * written, so the row with 0.0 needs another ending.
 */
const APART = '?  | 01 = 10 per-selection | ! unknown-business-surface〈某某 0〉'
const WHOLE = '01 = 10 per-selection'

// Only a whole prefix stands apart, and only before a priced line.
test.each([
  [`${WORD} ${BUY} 金额〈0〉 介词〈一个号〉 噪声〈；〉 ${ORDER}`, APART],
  [`${WORD} ${BUY} 金额〈0.0〉 介词〈一个数〉 噪声〈 〉 噪声〈\n〉 ${ORDER}`, APART.replace('0〉', '0.0〉')],
  [`${WORD} ${BUY} 金额〈5〉 介词〈一个号〉 噪声〈；〉 ${ORDER}`, WHOLE],
  [`${WORD} ${BUY} 金额〈0〉 金额〈5〉 介词〈一个号〉 噪声〈；〉 ${ORDER}`, WHOLE],
  [`${WORD} ${BUY} 介词〈一个号〉 金额〈0〉 噪声〈；〉 ${ORDER}`, WHOLE],
  [`${WORD} ${BUY} 号码〈02〉 金额〈0〉 介词〈一个号〉 噪声〈；〉 ${ORDER}`, '02 01 = 10 per-selection'],
  [`${WORD} ${BUY} 金额〈0〉 介词〈一个号〉 噪声〈吧〉 噪声〈；〉 ${ORDER}`, WHOLE],
  [`${BUY} ${WORD} 金额〈0〉 介词〈一个号〉 噪声〈；〉 ${ORDER}`, WHOLE],
  [`${WORD} ${BUY} 金额〈0〉 介词〈一个号〉 ${ORDER}`, WHOLE],
])('%s', (note, apart) => {
  const { message, model } = clausesOf(note)
  expect(inShort(message, retainUnresolvedZeroPricePrefix(message, model))).toBe(apart)
})

test('the priced line keeps its own tokens, and one issue replaces what was said of the word', () => {
  const { message, model } = clausesOf(`${WORD} ${BUY} 金额〈0〉 介词〈一个号〉 噪声〈；〉 ${ORDER}`)
  const reported = { ...model, issues: [createBlockingIssue('missing-amount', ['evidence-1'], ['clause-1'])] }
  const { clauses, childScopeIds, issues } = retainUnresolvedZeroPricePrefix(message, reported)

  const texts = clauses.map(({ sourceRange }) => message.sourceText.slice(sourceRange.start, sourceRange.end))
  // 某某买0一个号 fills places 0 to 7, which the new clause id repeats. The ； at place 7 lies in neither
  // text.
  expect(texts).toEqual(['某某买0一个号', '01各10'])
  expect(childScopeIds).toEqual(['semantic-unresolved-zero-price-prefix:0:7', 'clause-1'])
  // The ； is evidence-5, so the priced clause keeps it as evidence although its range only starts
  // at 01.
  expect(clauses[1]?.evidenceTokenIds).toEqual(['evidence-5', 'evidence-6', 'evidence-7', 'evidence-8'])
  expect(issues).toHaveLength(1)
})
