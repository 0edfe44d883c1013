import { expect, test, vi } from 'vitest'
import { cpuMs } from '../../../../tests/cpu-time'
import { scanOrderEvidence } from '../../evidence/scan-order-evidence'
import type { ReviewSubmissionVerdict } from '../../intake/review-policy'
import { maskSemanticScopedNonBusinessRanges, semanticScopedNonBusinessRanges } from './non-business-ranges'

vi.mock('../../intake/review-policy', () => ({
  reviewSubmissionPolicy: ({ text }: { text: string }): ReviewSubmissionVerdict => {
    if (text.includes('算错')) return { isBlocking: false, reasonCode: 'accounting-review-chat' }
    if (/准备下注|计划|是否/u.test(text)) return { isBlocking: true, reasonCode: 'planned-or-question-order' }
    if (/\d各/u.test(text)) return { isBlocking: true, reasonCode: 'missing-order-fields' }
    return { isBlocking: false, reasonCode: 'ordinary-chat' }
  },
}))

const chatIn = (text: string): string =>
  semanticScopedNonBusinessRanges(text, scanOrderEvidence(text))
    .map(({ start, end, reasonCode }) => `${reasonCode}〈${text.slice(start, end)}〉`)
    .join(' ')

test.each([
  ['[图片]01各10', 'non-text〈[图片]〉'],

  // Whole sentences, without the white space around them.
  ['01各10。上次算错了', 'accounting-review-chat〈上次算错了〉'],
])('chat in %j', (text, chat) => expect(chatIn(text)).toBe(chat))

test.each([
  ['01各10\n准备下注\n02各10。03各10', 'non-order-command〈准备下注\n02各10。03各10〉'],
  ['01各10准备下注', ''],
  ['01各10 准备下注02各20', 'non-order-command〈准备下注02各20〉'],
  ['01各10 计划02各20', ''], // 计划 speaks of no order behind it
  ['01各10是否收到', ''],
  ['01各0是否收到。02各10', 'non-order-command〈01各0是否收到〉'],
  ['01下注10元吗？ 02各10', 'non-order-command〈01下注10元吗〉'],
  ['01下注10元', ''],
  ['计划生育宣传 01各10', ''], // nothing is planned with the order
])('plans and questions in %j', (text, plans) => expect(chatIn(text)).toBe(plans))

test('what is masked keeps its length and its line breaks', () => {
  const ranges = [
    { start: 6, end: 10 },
    { start: 1, end: 8 },
  ]
  expect(maskSemanticScopedNonBusinessRanges('01\r\n😀\u202803各10', ranges)).toBe('0 \r\n      10')
})

test('long runs of one word or of blanks are read at once', () => {
  for (const text of ['下注'.repeat(50_000), `好${' '.repeat(100_000)}好`, `比分${' '.repeat(100_000)}`]) {
    const begun = cpuMs()
    semanticScopedNonBusinessRanges(text, [])
    expect(cpuMs() - begun).toBeLessThan(1000)
  }
})
