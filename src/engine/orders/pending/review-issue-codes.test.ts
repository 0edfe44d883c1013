/*
 * Checks which code a question gets, from its Chinese wording alone, from wording with issue text,
 * and from flags and codes that outrank the wording. The last test bounds the time for a very long
 * reason.
 */
import { expect, test } from 'vitest'
import { cpuMs } from '../../../../tests/cpu-time'
import { type PendingReviewReason, pendingReviewReasonCode } from './review-issue-codes'

/**
 * The defaults match no rule, so each test sees only the effect of what it passes.
 */
const codeOf = (asked: Partial<PendingReviewReason>) =>
  pendingReviewReasonCode({ processingKind: 'unknown', reason: '', ...asked })

test.each([
  ['“50”不在01至49内', 'invalid-number'],
  ['金额要大于0', 'non-positive-amount'],
  ['这笔写了3个金额', 'amount-scope-conflict'],
  ['金额冲突，需要2个', 'amount-scope-conflict'], // the amount is named before the count
  ['金额不清\n彩种冲突', 'unknown-content'], // two sentences, two things
  ['没写金额', 'missing-amount'],
  ['‘拖’前后都有05', 'duplicate-selection'],
  ['每组3个号码，这里有4个', 'invalid-group-size'],
  ['少了1个号码', 'invalid-group-size'],
  ['马不是生肖', 'selection-type-conflict'],
  ['没写尾数', 'missing-selection'],
  ['这句要求改价', 'cancellation-command'],
  ['这笔写了两种玩法', 'gameplay-ambiguity'],
  ['内容无法识别', 'unknown-content'],
])('%s', (reason, code) => expect(codeOf({ reason })).toBe(code))

test('a count over zodiacs is a wrong kind, over digits a wrong number', () => {
  // The wording fits two rules. Zodiac signs in the issue text meet the earlier one; for 05 that
  // one fails, and 需要3个 meets the group size rule further down.
  const reason = '至少需要3个号码，当前只有0个'
  expect(codeOf({ reason, issueText: '鼠牛' })).toBe('selection-type-conflict')
  expect(codeOf({ reason, issueText: '05' })).toBe('invalid-group-size')
})

test('what the item is goes before what its text says', () => {
  const reason = '没写金额'
  expect(codeOf({ reason, processingKind: 'cancellation' })).toBe('cancellation-command')
  // Both rules hold here, and the unbound declarant stands higher in the table.
  expect(codeOf({ reason, processingKind: 'cancellation', unboundDeclarant: true })).toBe('unbound-declarant')
  expect(codeOf({ reason, formalEligibilityDenied: true })).toBe('formal-eligibility-denied')
  expect(codeOf({ reason, diagnosticReasonCodes: ['missing-selection'] })).toBe('missing-selection')
})

test('a long quoted text is read in one go', () => {
  const started = cpuMs()
  // The text has 40,000 places where a pattern such as 金额.*冲突 could start, each followed by a
  // search to the end of the line.
  expect(codeOf({ reason: '金额每组1个'.repeat(40_000) })).toBe('unknown-content')
  expect(cpuMs() - started).toBeLessThan(500)
})
