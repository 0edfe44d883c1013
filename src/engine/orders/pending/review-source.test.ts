/*
 * Checks which stretch of the source is shown for an open item, where the question splits it, and
 * how the segments are cut. The first table writes the ranges as marks in the text, and the
 * expected strings use 〈 〉 in the same way.
 */
import { expect, test } from 'vitest'
import type { ClassifiedMessage } from '../../recognition/session-records'
import { createManualOrderDrafts } from './manual-order-drafts'
import { reviewSourcePresentation } from './review-source'
import { messageAt, sessionOf } from './sessions-for-tests'

/**
 * Only the first draft is looked at, so questions meant to be shown together need a common review
 * group.
 */
function shown(text: string, ...classified: readonly ClassifiedMessage[]) {
  const [draft] = createManualOrderDrafts(sessionOf(text, { classified }))
  if (!draft) throw new Error(`Nothing is asked about ${text}`)
  return reviewSourcePresentation(text, draft)
}

/** The question stands in 〈 〉, the business that was found for it in { }. */
test.each([
  ['01各10\n{  特码〈05x〉各10 }\n好', '特码〈05x〉各10'],
  ['01各10\n{ 老王 ： 特码〈05x〉各10 \n}好', '特码〈05x〉各10'], // the sender is named beside it
  ['{01各10}；老王特码〈05x〉，06各10。好', '老王特码〈05x〉，06各10'], // business elsewhere: the clause
  ['{01各10} 特码〈05x〉各10', '〈05x〉'], // one clause is all there is
  ['{好！〈老王〉：05各10}', '好！〈老王〉：05各10'],
  ['{〈老王〉：05各10}', '〈〉老王'], // the question is about what is not shown
])('%s', (marked, expected) => {
  const text = marked.replace(MARKS, '')
  // An offset is the length of the text before a mark, without the marks. In {01各10} 特码〈05x〉各10
  // the business is 0-5 and the question 8-11.
  const [start, end, from, to] = ['{', '}', '〈', '〉'].map((mark) => marked.split(mark)[0]?.replace(MARKS, '').length)
  const question = messageAt(text, text.slice(from, to), {
    businessSourceRange: { start: start ?? 0, end: end ?? 0, line: 1 },
  })
  const { beforeIssue, issueText, afterIssue } = shown(text, question)
  // Joining the three parts also proves that no text between them is lost or repeated.
  expect(`${beforeIssue}〈${issueText}〉${afterIssue}`).toBe(expected)
})

const MARKS = /[{}〈〉]/g

test('the text is cut wherever a question begins or ends', () => {
  const text = '05.06.05各x'
  // The shared group id makes one draft of the four questions below.
  const business = { businessSourceRange: { start: 0, end: text.length, line: 1 }, reviewGroupId: 'clause' }
  const at = (start: number, end: number, reviewReason: string) =>
    messageAt(text, text, { ...business, issueSourceStart: start, issueSourceEnd: end, reviewReason })
  // The two 重复 questions are one issue with two places. The two amount questions differ in wording
  // but share code and place, so their common key appears once in a segment.
  const { segments } = shown(text, at(0, 2, '重复'), at(6, 8, '重复'), at(6, 10, '没写金额'), at(6, 10, '缺少金额'))
  expect(segments.map(({ text, issueIds }) => [text, ...issueIds].join(' '))).toEqual([
    '05 duplicate-selection:0-2,6-8',
    '.06.',
    '05 duplicate-selection:0-2,6-8 missing-amount:6-10',
    '各x missing-amount:6-10',
  ])
})
