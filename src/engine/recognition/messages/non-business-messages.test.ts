import { expect, test, vi } from 'vitest'
import { cpuMs } from '../../../../tests/cpu-time'
import { scanOrderEvidence } from '../../evidence/scan-order-evidence'
import type { ReviewSubmissionVerdict } from '../../intake/review-policy'
import { semanticNonBusinessReasonCode } from './non-business-messages'

vi.mock('../../intake/review-policy', () => ({
  reviewSubmissionPolicy: ({ text }: { text: string }): ReviewSubmissionVerdict => {
    if (text === '收到') return { isBlocking: false, reasonCode: 'system-message' }
    if (text === '。。') return { isBlocking: false, reasonCode: 'reply-symbol' }
    if (/撤销|下注|我也要|马.*\d元/u.test(text)) return { isBlocking: true, reasonCode: 'missing-order-fields' }
    return { isBlocking: false, reasonCode: 'ordinary-chat' }
  },
  pointsToOtherOrder: (text: string): boolean => text === '我也要',
}))

test.each([
  [' @小王 ', 'reply-symbol'],
  ['@小王 01各10', undefined],
  ['我也要', undefined],
  ['x0', 'system-message'],
  ['Ｘ０ 。', 'system-message'],
  ['x01', 'ordinary-chat'],
  ['港彩？', 'system-message'],
  ['6月5日 香港', 'system-message'],
  ['香港、老澳门：', 'system-message'],
  ['香港01', undefined],
  ['收到', 'system-message'],
  ['你好', 'ordinary-chat'],
  ['充值500元', 'ordinary-chat'],
  ['下注500元', undefined],
  ['01', undefined],
  ['。。', 'reply-symbol'],
  ['撤销', undefined],
])('%j is %s', (text, reason) => expect(semanticNonBusinessReasonCode(text, scanOrderEvidence(text))).toBe(reason))

test('a long run of blanks behind x0 is read at once', () => {
  const begun = cpuMs()
  semanticNonBusinessReasonCode(`x0${' '.repeat(100_000)}a`, [])
  expect(cpuMs() - begun).toBeLessThan(1000)
})
