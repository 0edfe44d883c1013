/*
 * Checks that orders and questions keep pointing at the right words when they move from one text
 * to another. The first half carries them from the text the engine read back to what the sender
 * wrote, using a range map; the second carries them from the message into the leftovers shown in
 * the editor, using slots. Between the two stands the cutting of a text into segments, which both
 * directions use. Offsets are written out by hand, so changing a sample text means counting again.
 */
import { expect, test } from 'vitest'
import type { PendingReviewIssue } from '../../engine/orders/wire-records'
import { orderForTests } from '../engine-access/engine-for-tests'
import type { DraftPendingItem } from '../records/workspace-records'
import { questionForTests } from '../submission/leftovers-for-tests'
import { continuationDisplayItem, issueSegments, remapOrder, remapPending } from './carried-items'

/** The sender wrote 买 where the engine read 各, behind a label of ten characters that it read as four. */
const text = {
  source: '[图片：a.jpg]特码01买10，99买',
  // The label is 10 - 4 = 6 characters longer in the source, so 4 to 11 becomes 10 to 17.
  mapRange: (start: number, end: number) => ({ start: start + 6, end: end + 6 }),
  originalCreatedAt: '2026-06-15T04:00:00.000Z',
}

const at = (start: number, end: number) => ({ start, end, line: 1 })

/**
 * The last place given doubles as the main one; without any, it is the empty range at 0.
 */
const issue = (id: string, ...sourceRanges: PendingReviewIssue['sourceRanges'][number][]): PendingReviewIssue => ({
  id,
  code: 'invalid-number',
  reason: '?',
  suggestion: '?',
  sourceRange: sourceRanges.at(-1) ?? at(0, 0),
  sourceRanges,
})

test('an order stands where its sender wrote it, and so does his message', () => {
  const order = orderForTests({ start: 4, end: 11, sourceGroupRange: { start: 0, end: 15 } })
  // The texts are cut anew from the source, which is why 买 appears although the engine read 各.
  expect(remapOrder(order, text)).toEqual({
    ...order,
    start: 10,
    end: 17,
    sourceText: '特码01买10',
    sourceGroupText: text.source.slice(6),
    sourceGroupRange: { start: 6, end: 21 },
    originalCreatedAt: text.originalCreatedAt,
  })
})

/**
 * Its segments are empty on purpose: the filled ones expected after the move must have been
 * computed from the issue at 12 to 14.
 */
const question: DraftPendingItem = {
  id: 'question',
  nickname: '甲',
  start: 4,
  end: 15,
  sourceText: '特码01各10，99各',
  reason: '?',
  reasonCode: 'invalid-number',
  sourceRange: at(4, 15),
  presentation: {
    text: '特码01各10，99各',
    beforeIssue: '特码01各10，',
    issueText: '99',
    afterIssue: '各',
    segments: [],
    sourceRange: { start: 4, end: 15 },
    issueRange: { start: 12, end: 14 },
  },
  review: { code: '?', reason: '?', sourceRange: at(12, 14), issues: [issue('99', at(12, 14))] },
}

test('a question is shown in the words of its sender', () => {
  const { presentation, review, sourceRange } = remapPending(question, text)
  expect(sourceRange).toEqual(at(10, 21))
  expect(review).toEqual({ code: '?', reason: '?', sourceRange: at(18, 20), issues: [issue('99', at(18, 20))] })
  expect(presentation).toEqual({
    text: '特码01买10，99买',
    beforeIssue: '特码01买10，',
    issueText: '99',
    afterIssue: '买',
    segments: [
      { text: '特码01买10，', start: 10, end: 18, issueIds: [] },
      { text: '99', start: 18, end: 20, issueIds: ['99'] },
      { text: '买', start: 20, end: 21, issueIds: [] },
    ],
    sourceRange: { start: 10, end: 21 },
    issueRange: { start: 18, end: 20 },
  })
})

test('a text that stands nowhere to the letter is shown as the engine told it', () => {
  // Both ranges are null, so there is nothing to map and the presentation comes back unchanged,
  // even though the question around it is moved.
  const presentation = {
    text: '99',
    beforeIssue: '',
    issueText: '',
    afterIssue: '99',
    sourceRange: null,
    issueRange: null,
  }
  expect(remapPending({ ...question, presentation }, text).presentation).toEqual(presentation)
})

test('questions about the same words are all told with them', () => {
  // The usable places cut 1 to 8 at 3, 4, 5, 6 and 7. Where a (1 to 4) and b (3 to 5) overlap, the
  // segment carries both ids. A place that ends past 8 or has no length is left out and makes no
  // cut.
  const issues = [
    issue('a', at(1, 4), at(6, 7)),
    issue('b', at(3, 5)),
    issue('beyond', at(6, 9)),
    issue('empty', at(2, 2)),
  ]
  const segments = issueSegments('0123456789', { start: 1, end: 8 }, issues)
  const lines = segments.map(({ text, start, issueIds }) => `${start}:${text}:${issueIds.join('+')}`)
  expect(lines).toEqual(['1:12:a', '3:3:a+b', '4:4:b', '5:5:', '6:6:a', '7:7:'])
})

// Of 香港\n01各10\n02 03 the last two words are open, and then 04 behind another order.
const retained = '甲:\n香港\n02 03\n\n甲:\n04'
/**
 * Start and end count in the message, the other numbers in the retained text. The first slot moves
 * 10 to 6, the second 22 to 16. With displayStart 3 the first also shows the line 香港, which lies
 * before its editable words.
 */
const slots = [
  { start: 10, end: 15, nickname: '甲', contextText: '香港\n', displayStart: 3, editorStart: 6, editorEnd: 11 },
  { start: 22, end: 24, nickname: '甲', contextText: '', displayStart: 16, editorStart: 16, editorEnd: 18 },
]
const shown = <Item extends Parameters<typeof continuationDisplayItem>[0]>(item: Item): Item =>
  continuationDisplayItem(item, { retained, slots })

test('a question is shown with all of its part, and with what the part needs above it', () => {
  const { presentation, review, ...question } = shown(questionForTests('甲', '03', 13, { start: 0, end: 15 }))
  // 13 lies three behind the slot's start at 10, hence 6 + 3 = 9.
  const issue = { start: 9, end: 11, line: 1 }
  expect(question).toMatchObject({ start: 9, end: 11, sourceText: '03', sourceRange: issue })
  expect(review).toMatchObject({
    sourceRange: issue,
    businessSourceRange: { start: 3, end: 11, line: 1 },
    issues: [{ sourceRange: issue, sourceRanges: [issue] }],
  })
  // The text begins at displayStart, so 香港 is shown ahead of the question, and the segments are
  // cut from that wider stretch.
  expect(presentation).toEqual({
    text: '香港\n02 03',
    beforeIssue: '香港\n02 ',
    issueText: '03',
    afterIssue: '',
    segments: [
      { text: '香港\n02 ', start: 3, end: 9, issueIds: [] },
      { text: '03', start: 9, end: 11, issueIds: ['missing-amount:13'] },
    ],
    sourceRange: { start: 3, end: 11 },
    issueRange: { start: 9, end: 11 },
  })
})

test('an order has the part for its message', () => {
  const order = orderForTests({ start: 10, sourceText: '02 03', sourceGroupRange: { start: 0, end: 24 } })
  // The group of 0 to 24 shrinks to the editable words of the slot, without the 香港 that a question
  // would show above them.
  const inPart = { start: 6, end: 11 }
  expect(shown(order)).toEqual({ ...order, ...inPart, sourceGroupRange: inPart, sourceGroupText: '02 03' })
})

test('what lies in no part or in two keeps its places, unless the question itself lies in one', () => {
  const booked = orderForTests({ start: 3, sourceText: '01各10' })
  const across = orderForTests({ start: 10, sourceText: '02 03 05各5 04' })
  // Identity is checked, not just equality: an item that no single slot claims is returned as the
  // same object.
  expect(shown(booked)).toBe(booked)
  expect(shown(across)).toBe(across)
  // What is shown around it, 10 to 24, touches both slots, so the choice falls back to the
  // question's own words at 22, which only the second slot holds.
  expect(shown(questionForTests('甲', '04', 22, { start: 10, end: 24 }))).toMatchObject({ start: 16, end: 18 })
})
