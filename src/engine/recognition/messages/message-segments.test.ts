import { expect, test, vi } from 'vitest'
import { scanMessages } from '../../evidence/scan-order-evidence'
import { told } from '../../evidence/tokens-for-tests'
import type { OwnershipReview } from '../../intake/sender-envelopes'
import type { PrimaryRecognitionOptions } from '../recognition-records'
import { messageEnvelopeEntries, nonBusinessEntries, segmentMessages } from './message-segments'

// Here a message is a line with its sender, "?" a sender in doubt, "1" a confirmation, and what stands in [ ] chat.
vi.mock('../../intake/sender-envelopes', async (original) => ({
  ...(await original<object>()),
  splitWechatMessageEnvelopes: (pasted: string) =>
    Array.from(pasted.matchAll(/^(?<nickname>.)：(?<text>.*)$/gmu), ({ index, groups = {} }) => {
      const { nickname = '', text = '' } = groups
      const sourceStart = index + 2
      const ownershipReview: OwnershipReview = {
        reason: 'unproven-sender',
        headerRange: { start: index, end: index + 1 },
      }
      return {
        nickname,
        text,
        sourceStart,
        sourceEnd: sourceStart + text.length,
        envelopeId: `envelope-${sourceStart}`,
        ...(nickname === '?' && { ownershipReview }),
      }
    }),
}))
vi.mock('../../intake/confirmation-replies', () => ({
  confirmationReplyRanges: (envelopes: readonly { text: string; sourceStart: number; sourceEnd: number }[]) =>
    envelopes.filter(({ text }) => text === '1').map(({ sourceStart: start, sourceEnd: end }) => ({ start, end })),
}))
vi.mock('./non-business-ranges', () => {
  const chat = (text: string) =>
    Array.from(text.matchAll(/\[.*?\]/g), ({ index, 0: { length } }) => ({
      start: index,
      end: index + length,
      reasonCode: 'non-text',
    }))
  return {
    semanticScopedAttachmentRanges: chat,
    semanticScopedNonBusinessRanges: chat,
    maskSemanticScopedNonBusinessRanges: (text: string) => text.replace(/\[.*?\]/g, ({ length }) => ' '.repeat(length)),
  }
})
vi.mock('./non-business-messages', () => ({
  semanticNonBusinessReasonCode: (text: string) => (text.includes('哈') ? 'ordinary-chat' : undefined),
  tellsSums: () => false,
}))

const segmentsOf = (pasted: string, options: PrimaryRecognitionOptions = {}) => segmentMessages(pasted, options)

test('a comma behind all that is said parts nothing', () => {
  expect(segmentsOf('01各10\n共10，')[0]?.analysisText).toBe('01各10\n共10')
})

test('a text without a sender is one message', () => {
  const segments = segmentsOf('01各10，02各20')
  expect(segments).toHaveLength(1)
  expect(segments[0]).toMatchObject({
    sourceOffset: 0,
    sourceEnd: 11,
    nickname: '待确认',
    sourceMessageGroupId: 'semantic-source-message-1-0-11',
    sourceMessageId: 'semantic-message-1-0-11',
  })
})

test('chat is neither scanned nor analysed, and equal messages are scanned once', () => {
  const scanned: string[] = []
  const evidenceScanner = (texts: readonly string[]) => {
    scanned.push(...texts)
    return scanMessages(texts)
  }
  const segments = segmentsOf('甲：[图]01各10\n乙：[像]01各10\n丙：[图]\n丙：1\n?：02各10', {
    evidenceScanner,
  })

  expect(scanned).toEqual(['   01各10', '   '])
  expect(segments.map(({ nonBusinessReasonCode }) => nonBusinessReasonCode)).toEqual(
    [undefined, undefined, 'non-text', 'reply-symbol', 'non-order-command'], //
  )
  expect(segments[1]).toMatchObject({ text: '[像]01各10', analysisText: '   01各10' })
  expect(told(segments[1]?.evidence ?? [])).toBe('号码〈01〉 介词〈各〉 金额〈10〉')
})

test('where the text was changed, only what confirmed before the change does so', () => {
  const reasons = (originalConfirmationReplyRanges: PrimaryRecognitionOptions['originalConfirmationReplyRanges']) =>
    segmentsOf('甲：1\n甲：1', originalConfirmationReplyRanges && { originalConfirmationReplyRanges }).map(
      ({ nonBusinessReasonCode }) => nonBusinessReasonCode,
    )
  expect(reasons(undefined)).toEqual(['reply-symbol', 'reply-symbol'])
  expect(reasons([{ start: 2, end: 3 }])).toEqual(['reply-symbol', undefined])
  expect(reasons([])).toEqual([undefined, undefined])
})

test('chat messages are told before the chat inside orders, a sender in doubt not at all', () => {
  const pasted = '甲：01各10[图]\n?：02各10\n乙：哈[像]'
  const segments = segmentsOf(pasted)
  const entries = nonBusinessEntries(segments).map(
    ({ nickname, reasonCode, sourceRange: { start, end } }) => `${nickname} ${reasonCode} ${pasted.slice(start, end)}`,
  )
  expect(entries).toEqual(['乙 ordinary-chat 哈[像]', '甲 non-text [图]'])

  const [order, doubtful] = messageEnvelopeEntries(segments)
  expect(order).toMatchObject({ envelopeId: 'envelope-2' })
  expect(order).not.toHaveProperty('ownershipReview')
  expect(doubtful).toMatchObject({ ownershipReview: { reason: 'unproven-sender' } })
})
