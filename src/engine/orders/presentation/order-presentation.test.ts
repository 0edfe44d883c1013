/*
 * Checks how orders become groups and rows, and how finished groups are reworded for the screen.
 * The first tests send three hand-made orders of one text through the builder and look at sorting,
 * shared prices and the barriers that split rows. The last one skips the builder and hands
 * ready-made groups to the rewording step, so that it can try prefixes and plays directly.
 */
import { expect, test } from 'vitest'
import { orderAt } from '../pending/sessions-for-tests'
import type { OrderPresentationItem } from '../wire-records'
import { buildRecognizedOrderPresentation, inWordsOfScreen } from './order-presentation'

/**
 * The orders start at 0, 6 and 12 and are five characters long; the ranges and barriers below rely
 * on these places.
 */
const TEXT = '01各10 02各10 03各10'
const [first, second, third] = [
  orderAt(TEXT, '01各10', { id: 'a', groupOrderIndex: 1 }),
  orderAt(TEXT, '02各10', { id: 'b', groupOrderIndex: 2, selections: ['02'] }),
  orderAt(TEXT, '03各10', { id: 'c', groupOrderIndex: 3, selections: ['03'] }),
]

// Screens and ledger compare presentations by their JSON text, so the order of the members counts too.
test('two orders of a message in one row', () => {
  const [prefix, ab] = ['香港/特码', '香港/特码 01各数10\n香港/特码 02各数10']
  const [a, b] = [
    { start: 0, end: 5 },
    { start: 6, end: 11 },
  ]
  const [textA, textB] = ab.split('\n')
  const itemA = { orderId: 'a', prefix, body: '01各数10', compactBody: '01', canonicalText: textA, sourceRange: a }
  const itemB = {
    orderId: 'b',
    prefix: null,
    body: '02各数10',
    compactBody: '02',
    canonicalText: textB,
    sourceRange: b,
  }
  // The shared price stands on the last segment alone: 01, then 02 with 各数10 behind it, gives the
  // row body 01 02各数10.
  const segments = [
    { id: 'a', body: '01', sharedPricing: null, canonicalText: textA, items: [itemA] },
    { id: 'b', body: '02', sharedPricing: '各数10', canonicalText: textB, items: [itemB] },
  ]
  const sourceRange = { start: 0, end: 11 }
  const row = { id: 'a:b', prefix, body: '01 02各数10', canonicalText: ab, sourceRange, segments }
  const group = { id: 'message', nickname: '老王', canonicalText: ab, sourceRange, rows: [row] }
  const presentation = { version: 'order-presentation.v2', groups: [group] }
  // The orders go in reversed, so the result also depends on the sort by groupOrderIndex.
  expect(JSON.stringify(buildRecognizedOrderPresentation([second, first]))).toBe(JSON.stringify(presentation))
})

test('messages stay apart, and an order without one stands alone', () => {
  // Without a groupId the order is grouped under its own id, b. The other two become neighbours
  // and share a price, although 02 stands between them in the text.
  const { groupId: _, ...alone } = second
  const { groups } = buildRecognizedOrderPresentation([third, alone, first])
  expect(groups.map(({ id, rows }) => [id, ...rows.map(({ body }) => body)])).toEqual([
    ['message', '01 03各数10'],
    ['b', '02各数10'],
  ])
})

// 7 to 12 parts the second and third order, since it starts after 6 and ends no later than 12. 5
// to 7 ends beyond the second order's start at 6, so it parts nothing. 6 to 6 would pass that
// comparison, but is dropped beforehand because it is empty.
test.each([
  ['between two orders', { start: 7, end: 12 }, ['01 02各数10', '03各数10']],
  ['over the start of an order', { start: 5, end: 7 }, ['01 02 03各数10']],
  ['without a length', { start: 6, end: 6 }, ['01 02 03各数10']],
])('a barrier %s', (_, barrier, bodies) => {
  const [group] = buildRecognizedOrderPresentation([first, second, third], [barrier]).groups
  expect(group?.rows.map(({ body }) => body)).toEqual(bodies)
  // Lines are worded anew for each run, so the first item behind a barrier carries the prefix
  // again instead of null.
  expect(group?.rows.map(({ segments }) => segments[0]?.items[0]?.prefix)).toEqual(bodies.map(() => '香港/特码'))
})

const sourceRange = { start: 0, end: 0 }

const item = (orderId: string, prefix: string | null, compactBody: string): OrderPresentationItem => ({
  orderId,
  prefix,
  body: `${compactBody}各10`,
  compactBody,
  canonicalText: `${prefix ?? '新澳'} ${compactBody}各10`,
  sourceRange,
})

test.each([
  ['新澳/特码', '特码单数', '新澳/特码'],
  ['新澳/平特', '平特一肖带主肖', '新澳/平特'],
  ['新澳/二连肖带主肖', '二连肖带主肖', '新澳/二连肖'],
])('%s of the play %s is shown as %s', (prefix, betType, shown) => {
  const items = [item('1', prefix, '甲'), item('2', null, '乙')]
  const segments = items.map((part, index) => ({
    id: part.orderId,
    body: part.compactBody,
    sharedPricing: index === 0 ? null : '各10',
    canonicalText: part.canonicalText,
    items: [part],
  }))
  // The empty body goes in on purpose: the expected 甲 乙各10 can come only from the reworded
  // segments.
  const row = { id: '1:2', prefix, body: '', canonicalText: '', sourceRange, segments }
  const group = { id: 'message', nickname: '小莫', canonicalText: '', sourceRange, rows: [row] }
  const orders = [
    { id: '1', betType },
    { id: '2', betType },
  ]

  const [displayed] = inWordsOfScreen([group], orders)[0]?.rows ?? []
  expect(displayed).toMatchObject({ prefix: shown, body: '甲 乙各10' })
  expect(displayed?.segments.map(({ items: [part] }) => [part?.prefix, part?.displayText])).toEqual([
    [shown, `${prefix} 甲各10`],
    [null, '新澳 乙各10'],
  ])
})
