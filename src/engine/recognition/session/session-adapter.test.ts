/*
 * Checks how a finished recognition becomes the session's classified list, with made-up pipeline
 * entries in place of real parsing. Each test writes a short text, cuts messages out of it by
 * their words, and compares the kinds, order and places that come back.
 */
import { expect, test } from 'vitest'
import type {
  SemanticMessageEnvelopeEntry,
  SemanticNonBusinessEntry,
  SemanticRecognitionPipeline,
} from '../recognition-records'
import { recognised } from '../results-for-tests'
import { adaptSemanticRecognitionSession } from './session-adapter'

const sessionOf = (text: string, changed?: Partial<SemanticRecognitionPipeline>) =>
  adaptSemanticRecognitionSession(recognised(text, changed), text).session

/** A message of 甲 at these words. */
function messageAt(text: string, words: string) {
  // The first occurrence counts, so the words must not stand earlier in the text. In the second
  // test 老王 is found at 3 and gets the range 3 to 5.
  const start = text.indexOf(words)
  return {
    sourceMessageId: `message-${start}`,
    sourceRange: { start, end: start + words.length },
    nickname: '甲',
  }
}

const chatAt = (
  text: string,
  words: string,
  reasonCode: SemanticNonBusinessEntry['reasonCode'],
): SemanticNonBusinessEntry => ({
  ...messageAt(text, words),
  reasonCode,
})

test('what is chat is told by its kind, but a repeated 1 not at all', () => {
  const text = '港。\n[图片]\n撤回了一条消息\n1\n吃饭了'
  const messages = [
    chatAt(text, '港。', 'system-message'),
    chatAt(text, '[图片]', 'non-text'),
    chatAt(text, '撤回了一条消息', 'system-message'),
    chatAt(text, '1', 'reply-symbol'),
    chatAt(text, '吃饭了', 'ordinary-chat'),
  ]
  const { classified } = sessionOf(text, { clauses: [], nonBusiness: messages })
  expect(classified.map(({ line, kind, text }) => [line, kind, text])).toEqual([
    [1, '彩种提示', '港。'],
    [2, '图片占位', '[图片]'],
    [3, '确认消息', '撤回了一条消息'],
    [5, '聊天消息', '吃饭了'],
  ])
})

test('a message of a doubtful sender is one question about its head, and comes before chat at the same place', () => {
  const text = '好的\n老王 01各10'
  const envelope: SemanticMessageEnvelopeEntry = {
    ...messageAt(text, '老王 01各10'),
    text: '老王 01各10',
    envelopeId: 'envelope',
    ownershipReview: { reason: 'unproven-sender', headerRange: { start: 3, end: 5 } },
  }
  // Given in reverse, so that 好的 at 0 comes first only if the list is sorted. The question and the
  // chat 老王 both start at 3; the sort is stable, so the question stays ahead because it was put in
  // first.
  const messages = [chatAt(text, '老王', 'ordinary-chat'), chatAt(text, '好的', 'ordinary-chat')]
  const { classified } = sessionOf(text, {
    clauses: [],
    messageEnvelopes: [envelope],
    nonBusiness: messages,
  })
  expect(classified.map((item) => item.reviewReason ?? item.text)).toEqual(['好的', '确认是否昵称', '老王'])
  expect(classified[1]).toMatchObject({
    kind: '无法识别',
    text: '老王 01各10',
    issueText: '老王',
    reviewDetailReasonCodes: ['unproven-sender'],
    businessSourceRange: { start: 3, end: 11, line: 2 },
    reviewGroupId: 'envelope',
  })
})
