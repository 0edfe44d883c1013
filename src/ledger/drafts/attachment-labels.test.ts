/*
 * Checks how attachment labels are found in a chat text, what becomes of them as open questions,
 * and when one is part of a sender's name. The first table looks at the search alone; the second
 * feeds its result, together with a made-up question of the engine, into the settling step.
 * Expected values are condensed into short strings to keep each case on one row.
 */
import { expect, test } from 'vitest'
import type { DraftPendingItem } from '../records/workspace-records'
import { type AttachmentEnvelope, attachmentEnvelopes, isInSenderName, settledAttachments } from './attachment-labels'

const told = ({ sourceText, target, malformed }: AttachmentEnvelope) =>
  `${sourceText} as ${target}${malformed ? ', broken' : ''}`

// A broken label runs to the first closing bracket of either width, or to the end of its line, for
// which U+2028 counts too. In [图片：a [语音] it would swallow the whole label behind it and is
// therefore dropped. A time makes a label a name only if nothing but blanks follows.
test.each([
  ['[图片]', ['[图片] as [图片]']],
  ['看[图片：a b.jpg]和［附件 : 合同］', ['[图片：a b.jpg] as [图片]', '［附件 : 合同］ as [文件]']],
  ['[图片：a.jpg］01各10', ['[图片：a.jpg］ as [图片], broken']],
  ['[图片： ]', ['[图片： ] as [图片], broken']],
  ['[图片］', []],
  ['[视频：a\u2028[文件：b [视频：c\n01各10', ['[视频：a as [视频], broken', '[文件：b [视频：c as [文件], broken']],
  ['[图片：a [语音]', ['[语音] as [语音]']],
  ['[文件：a 01各10 ] [图片：b', ['[文件：a 01各10 ] as [文件]']], // only the first opened label of a line is looked at
  ['[图片]：01各10', []], // somebody calls himself so
  ['[图片：a] : 01各10', []],
  ['[图片] 21:30 \n01各10', []],
  ['[图片] 21:30 01各10', ['[图片] as [图片]']],
])('%s', (source, expected) => {
  const envelopes = attachmentEnvelopes(source)
  expect(envelopes.map(told)).toEqual(expected)
  // Places count from the start of the source, not of the line, which the case with two broken
  // labels on separate lines would reveal.
  for (const { start, end, sourceText } of envelopes) expect(source.slice(start, end)).toBe(sourceText)
})

/** A question of the engine about the first place where the words stand. */
function askedAbout(source: string, words: string, processingKind: string): DraftPendingItem {
  const start = source.indexOf(words)
  // Questions and labels are paired by equal start and end, so the words must cover the label
  // exactly.
  const place = { start, end: start + words.length }
  const told = {
    reason: '?',
    reasonCode: 'engine',
    review: { code: 'engine', reason: '?', sourceRange: { ...place, line: 1 } },
  }
  return { id: 'engine', nickname: '甲', ...place, sourceText: words, processingKind, ...told }
}

// The engine's question belongs to 甲 and the texts name others, so the nickname shows whether that
// question was kept or a new one added.
test.each<[source: string, words: string, kind: string, open: string, letGo: string]>([
  ['小明：\n[图片]', '', '', '小明 [图片] non-text-placeholder non-text', ''],
  ['小明 21:30\n看这个[图片：a]', '', '', '小明 [图片：a] non-text-placeholder non-text', ''],
  ['小明：01各10\n小红：看[图片]', '', '', '小红 [图片] non-text-placeholder non-text', ''],
  ['01各10\n[图片]', '', '', '未注明 [图片] non-text-placeholder non-text', ''],
  ['小明：[图片]', '[图片]', 'unknown', '甲 [图片] engine non-text', ''],
  ['小明：[图片：a', '[图片：a', 'unknown', '甲 [图片：a malformed-attachment-envelope non-text', ''],
  ['小明：[语音]', '', '', '', '[语音]'],
  ['小明：[语音]', '[语音]', 'non-text', '', '[语音]'],
  ['小明：[语音]', '[语音]', 'order-review', '甲 [语音] engine non-text', ''],
  ['小明：[语音：a', '', '', '小明 [语音：a non-text-placeholder non-text', ''],
])('%s, of which the engine asks about "%s" (%s)', (source, words, kind, open, letGo) => {
  const asked = words ? [askedAbout(source, words, kind)] : []
  const { pending, nonBusiness } = settledAttachments(source, attachmentEnvelopes(source), asked)

  const lines = pending.map((item) => [item.nickname, item.sourceText, item.reasonCode, item.processingKind].join(' '))
  expect(lines.join('\n')).toBe(open)
  expect(nonBusiness.map(({ sourceText }) => sourceText).join()).toBe(letGo)
  // A broken label replaces code and reason in the question and in its review, and both must
  // agree. Added questions have no review.
  for (const { review, reason, reasonCode } of pending)
    if (review) expect(review).toMatchObject({ reason, code: reasonCode })
})

// Who sends a picture is asked what it says; who calls himself by one is not.
test.each([
  ['小明[图片] 21:30\n01各10', '小明[图片]', true],
  ['01各10\n  [图片]小明：01各10', '[图片]小明', true],
  ['小明：[图片]', '小明', false],
  ['小明 21:30\n[图片]特码：01各10', '小明', false],
])('the picture in %j, sent by %s: part of a name %s', (source, sender, isName) => {
  const start = source.indexOf('[图片]')
  // Four is the length of [图片].
  expect(isInSenderName(source, { start, end: start + 4 }, new Set([sender]))).toBe(isName)
})
