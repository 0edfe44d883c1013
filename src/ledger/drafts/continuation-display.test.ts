import { expect, test } from 'vitest'
import { orderForTests } from '../engine-access/engine-for-tests'
import { questionForTests } from '../submission/leftovers-for-tests'
import { continuationDisplayItem } from './continuation-display'

// Of 香港\n01各10\n02 03 the last two words are open, and then 04 behind another order.
const retained = '甲:\n香港\n02 03\n\n甲:\n04'
const slots = [
  { start: 10, end: 15, nickname: '甲', contextText: '香港\n', displayStart: 3, editorStart: 6, editorEnd: 11 },
  { start: 22, end: 24, nickname: '甲', contextText: '', displayStart: 16, editorStart: 16, editorEnd: 18 },
]
const shown = <Item extends Parameters<typeof continuationDisplayItem>[0]>(item: Item): Item =>
  continuationDisplayItem(item, { retained, slots })

test('a question is shown with all of its part, and with what the part needs above it', () => {
  const { presentation, review, ...question } = shown(questionForTests('甲', '03', 13, { start: 0, end: 15 }))
  const issue = { start: 9, end: 11, line: 1 }
  expect(question).toMatchObject({ start: 9, end: 11, sourceText: '03', sourceRange: issue })
  expect(review).toMatchObject({
    sourceRange: issue,
    businessSourceRange: { start: 3, end: 11, line: 1 },
    issues: [{ sourceRange: issue, sourceRanges: [issue] }],
  })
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
  const inPart = { start: 6, end: 11 }
  expect(shown(order)).toEqual({ ...order, ...inPart, sourceGroupRange: inPart, sourceGroupText: '02 03' })
})

test('what lies in no part or in two keeps its places, unless the question itself lies in one', () => {
  const booked = orderForTests({ start: 3, sourceText: '01各10' })
  const across = orderForTests({ start: 10, sourceText: '02 03 05各5 04' })
  expect(shown(booked)).toBe(booked)
  expect(shown(across)).toBe(across)
  expect(shown(questionForTests('甲', '04', 22, { start: 10, end: 24 }))).toMatchObject({ start: 16, end: 18 })
})
