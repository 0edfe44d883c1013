/*
 * Covers how reasons are merged into one sentence, which reason and rule id a single message gets,
 * and how several messages become one order.
 */
import { expect, test } from 'vitest'
import { groupedClassifiedMessageOrder, mergeReviewReasons } from './review-orders'
import { messageAt, sessionOf } from './sessions-for-tests'

// Quotes are gathered only where all the verdicts agree; a second verdict keeps the reasons whole,
// with ； between them. Repeats and blanks drop out.
test.each([
  [['“05x”无法识别', '“y”无法识别', '“05x”无法识别'], '“05x”、“y”无法识别'],
  [['“a”和“b”无法识别', '“c”无法识别'], '“a”和“b”、“c”无法识别'],
  [['“05x”无法识别', '“55”不在01至49内'], '“05x”无法识别；“55”不在01至49内'],
  [['没写金额', '', '没写金额'], '没写金额'],
  [[''], '内容无法识别'],
])('%j in one sentence', (reasons, merged) => expect(mergeReviewReasons(reasons)).toBe(merged))

// In the third row both the kind and the code fit a rule, and the kind wins.
test.each([
  [{ kind: '撤销待人工核查' }, '无法确定要撤销哪笔订单', 'cancellation'],
  [
    { kind: '玩法冲突待人工核查', conflictingBetTypes: ['特码', '平码'] },
    '同时出现特码、平码，无法确定按哪一种处理',
    'gameplay-conflict',
  ],
  [{ kind: '彩种关联待人工核查', reviewReasonCode: 'invalid-number-token' }, '彩种冲突', 'region-conflict'],
  [{ reviewReasonCode: 'software-contract-error' }, '订单处理失败', 'internal'],
  [{ reviewReasonCode: 'invalid-number-token', issueText: '55' }, '“55”无法识别', 'invalid-number'],
  [{ reviewReason: '没写金额' }, '没写金额', 'unknown'],
] as const)('%j', (members, reason, rule) => {
  const { warnings, errors, ruleIds } = groupedClassifiedMessageOrder(
    sessionOf('55'),
    [messageAt('55', '55', members)],
    0,
  )
  // Spreading both lists also shows that the reason stands in just one of them.
  expect([...warnings, ...errors]).toEqual([reason])
  expect(ruleIds).toEqual([`manual-draft-from-${rule}`])
})

test('the questions of a clause are one item over all their places; one error makes it an error', () => {
  const text = '老王：\n特码05x\n各10y'
  // The later place is listed first on purpose: line and text must come from the smallest line and
  // start, while the merged reason keeps the order given.
  const questions = [
    messageAt(text, '10y', { issueSourceStart: text.indexOf('y'), issueText: 'y' }),
    messageAt(text, '05x', { reviewReasonCode: 'invalid-number-token' }),
  ]
  // Index 2 gives the number 3 in the id. Only the second message has an error code, yet the whole
  // sentence moves to errors.
  expect(groupedClassifiedMessageOrder(sessionOf(text), questions, 2)).toMatchObject({
    id: 'session-manual-review-group-3',
    sourceLine: 2,
    sourceText: '05x\n各10y',
    errors: ['“y”、“05x”无法识别'],
    warnings: [],
    ruleIds: ['manual-draft-from-unknown', 'manual-draft-from-invalid-number'],
  })
})
