/*
 * Checks how orders are put back together into the messages they came from: which text counts as
 * whole, which orders share a row, and what that row shows.
 */
import { expect, test } from 'vitest'
import { viewText } from '../controls/view-for-tests'
import { personForTests, wonForTests } from './order-rows-for-tests'
import { detailOriginalOrdersMarkup, originalDetailEntries, originalGroupText } from './original-rows'

const LOST = '该组完整原文未保存，无法还原'

// In turn: two orders agree on the message; two orders disagree; one order has a blank message but
// its own text; one order has neither.
test.each<[texts: [own: string, message: string][], text: string, complete: boolean]>([
  [[['01各5', '01各5\n02各5'], ['02各5', '01各5\n02各5']], '01各5\n02各5', true], // biome-ignore format: a table
  [[['01各5', '01各5'], ['02各5', '02各5']], LOST, false], // biome-ignore format: a table
  [[['01各5', ' ']], '01各5', false],
  [[['', '']], LOST, false],
])('%j', (texts, text, complete) => {
  const { items } = personForTests(texts.map(([sourceText, sourceGroupText]) => ({ sourceText, sourceGroupText })))
  expect(originalGroupText(items)).toEqual({ text, complete })
})

test('a message is one row with all that won in it and its whole total', () => {
  const sourceGroupText = '01各5\n香港02各5'
  // The first and third orders share group `a` though `b` stands between them, so they must still
  // meet in one row.
  const person = personForTests([
    { groupId: 'a', sourceText: '01各5', sourceGroupText, totalAmount: 5 },
    { groupId: 'b', sourceGroupText: '平特虎5', totalAmount: 9 },
    ...[{ groupId: 'a', region: '香港六合彩' as const, sourceText: '02各5', sourceGroupText, totalAmount: 5 }],
  ])
  expect(originalDetailEntries(person.items).map(({ id, originalEntries }) => [id, originalEntries?.length])).toEqual([
    ['0', 2],
    ['1', 1],
  ])

  // The outcomes are keyed by order, the numbers by the first order of a message. Message '1' has
  // no number here and falls back to 1.
  const outcomes = new Map([['0', wonForTests('01')], ['2', wonForTests('02')]]) // biome-ignore format: a table
  const [first = '', second = ''] = viewText(detailOriginalOrdersMarkup(person, outcomes, new Map([['0', 4]])))
    .split('<div class="detail-order')
    .slice(1)
  // Another message follows the first, so it has the end mark; the second is last and has none.
  expect(first).toMatch(/^ detail-message-end".*aria-label="第4组原单，长按修改或删除"/)
  // The split cut the opening tag in two, so its rest goes first, then all other tags. The total
  // is 5 + 5 = 10.
  expect(first.replace(/^[^>]*>|<[^>]*>/g, ' ').replace(/\s+/g, ' ')).toBe(
    ' 4 01 各5 香港02各5 新澳中10特码 香港中10特码 ¥10 ',
  )
  expect(second).toMatch(/^" .*平特虎5.*¥9/)
})
