/*
 * Checks how orders and questions become pieces, how pieces merge into messages, and how amounts
 * are summed and written. The fixtures put two orders around a question on the middle line, and
 * their presentation comes from the test engine. Templates are flattened to words, so the
 * expectations read like the screen.
 */
import { expect, test } from 'vitest'
import { engineForTests, orderForTests } from '../../ledger/engine-access/engine-for-tests'
import type { DraftPendingItem } from '../../ledger/records/workspace-records'
import { tapButtons, viewText } from '../controls/view-for-tests'
import {
  entryAmount,
  entryGroupAmount,
  hasMessageHeaderBetween,
  mergeComparisonPieces,
  orderPieces,
  type RecognisedPiece,
  type SourcePlace,
} from './recognised-pieces'

/**
 * Each line has 7 characters and a line break, so the lines start at 0, 8 and 16. The ranges of
 * the fixtures and the expected places rest on this count.
 */
const TEXT = '特码01各10\n特码52各10\n特码03各10'
const first = orderForTests({ id: 'first' })
const third = orderForTests({ id: 'third', sourceText: '特码03各10', start: 16 })
const question = { id: 'question', nickname: '甲', start: 8, end: 15 } as DraftPendingItem
const presentation = JSON.parse(engineForTests().presentOrders(JSON.stringify([first, third])))
const shown = { orders: [first, third], pending: [], presentation }

const pieces = (recognition: Parameters<typeof orderPieces>[0]) => orderPieces(recognition, () => {})

/**
 * Tags become bars, and runs of bars and blanks one blank, so changes of markup alone don't break
 * the expectations.
 */
const words = (piece: RecognisedPiece) =>
  viewText(piece.views)
    .replace(/<[^>]*>/g, '|')
    .replace(/[| ]+/g, ' ')
    .trim()

test('a message is shown whole, but line by line around a question in its midst', () => {
  expect(pieces(shown).map(words)).toEqual(['特码 特码01各10 特码 特码03各10'])

  // The question starts at 8, inside the group's range from 0 to 23, which is what splits the
  // group into lines.
  const lines = pieces({ ...shown, pending: [question] })
  expect(lines.map((line) => [line.position, words(line)])).toEqual([
    [0, '特码 特码01各10'],
    [16, '特码 特码03各10'],
  ])
})

test('what is not shown leaves neither a row nor a message', () => {
  // The presentation still holds both orders here; the list of accepted orders alone decides what
  // is shown.
  expect(pieces({ ...shown, orders: [third] }).map(words)).toEqual(['特码 特码03各10'])
  expect(pieces({ ...shown, orders: [] })).toEqual([])
})

test('an order leads to its place in the source', () => {
  const places: SourcePlace[] = []
  const [piece] = orderPieces({ ...shown, orders: [third] }, (place) => places.push(place))
  expect(tapButtons(piece?.views)).toEqual(['特码03各10'])
  expect(places).toEqual([{ start: 16, end: 23, label: 'order' }])
  expect(viewText(piece?.views)).toContain('aria-label="定位原文 特码03各10"')
})

const piece = (members: Partial<RecognisedPiece>): RecognisedPiece => ({
  ...{ start: 0, end: 0, nickname: '甲', orderIds: [], views: [] },
  ...members,
})

// The number is the count of messages after merging. The second case differs from the first only
// by the header 甲： between the pieces, the last only by its group key.
test.each([
  ['a question behind the orders of its sender', '甲：01各10\n52各10', { nickname: '甲' }, 1],
  ['another message of the same sender', '甲：01各10\n甲：52各10', { nickname: '甲' }, 2],
  ['another sender', '甲：01各10\n52各10', { nickname: '乙' }, 2],
  ['another group of the same sender', '甲：01各10\n52各10', { groupKey: 1 }, 2],
])('%s', (_, text, members, messages) => {
  const pieces = [
    piece({ groupKey: 0, end: 8, orderIds: ['first'] }),
    piece({ start: text.indexOf('52'), end: text.length, ...members }),
  ]
  const merged = mergeComparisonPieces(pieces, text)
  expect(merged).toHaveLength(messages)
  expect(merged.at(-1)?.end).toBe(text.length)
})

// The name must open the line, blanks aside, and be followed directly by a time or a colon; a date
// in between doesn't count.
test.each([
  ['01各10\n  海哥 20:02\n', true],
  ['海哥：', true],
  ['海哥 :', true],
  ['海哥 2026年5月6日 20:02', false],
  ['问海哥：', false],
  ['海哥哥：', false],
])('%j begins a message of 海哥: %s', (text, begins) => {
  expect(hasMessageHeaderBetween(text, '海哥', 0, text.length)).toBe(begins)
})

// A nickname is anybody's text, and no pattern.
test('a nickname of signs', () => expect(hasMessageHeaderBetween('(.*：', '(.*', 0, 4)).toBe(true))

test('a message is summed up in whole cents, and unresolved while a question lies in it', () => {
  const orders = new Map([
    ['a', orderForTests({ totalAmount: 0.1 })],
    ['b', orderForTests({ totalAmount: 0.2 })],
    ['open', orderForTests({ totalAmount: null })],
  ])
  const amount = (orderIds: string[], end = 8) => entryGroupAmount({ start: 0, end, orderIds }, orders, [question])
  // The repeated b counts once and the unknown id is dropped: 10 + 20 = 30 cents. The message ends
  // at 8, where the question starts, and touching is not overlapping.
  expect(amount(['a', 'b', 'b', 'gone'])).toEqual({ cents: 30, unresolved: false, valid: true })
  // An order without an amount adds 0 cents but makes the sum invalid.
  expect(amount(['a', 'open'], TEXT.length)).toEqual({ cents: 10, unresolved: true, valid: false })
})

// Zeros go only behind the point: 12.30 becomes 12.3, while 100.00 keeps the zeros of its 100.
test.each([
  [1234, '12.34'],
  [1230, '12.3'],
  [1200, '12'],
  [10_000, '100'],
  [5, '0.05'],
])('%i cents read %s', (cents, text) => expect(entryAmount(cents)).toBe(text))
