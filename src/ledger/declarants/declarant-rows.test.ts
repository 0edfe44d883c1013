/*
 * Checks how declarantRows arranges orders by person and message, which people a scope leaves in,
 * and how an order is shown. workspaceOf turns a short notation into a workspace and told turns
 * the rows back into one, so that most expectations fit on a line. The last tests look at the rows
 * themselves, for sound orders and for damaged ones.
 */
import { afterEach, beforeEach, expect, test } from 'vitest'
import { connectEngine } from '../engine-access/engine'
import { engineForTests } from '../engine-access/engine-for-tests'
import type { OrderScope } from '../records/integrity-records'
import type { LedgerOrder } from '../records/order-records'
import type { WorkspaceState } from '../records/workspace-records'
import { booksForTests, declarantForTests } from '../workspace/books-for-tests'
import { declarantRows } from './declarant-rows'

beforeEach(() => connectEngine(engineForTests()))
afterEach(() => connectEngine(undefined))

/** `甲1 乙2 甲1`: for whom each order was booked, and with which message. Each is for 10, its id is its place. */
function workspaceOf(orders: string, members: Partial<LedgerOrder> = {}): WorkspaceState {
  // Each word is taken apart by characters: '甲3' gives declarant 甲 and group 3, so both must be
  // one character long. The index also gives the number, 01 for the first order.
  const booked = orders.split(' ').map(([declarantId = '', groupId = ''], index) => ({
    ...{ declarantId, nickname: declarantId, groupId },
    ...{ sourceText: `特码0${index + 1}各10`, selections: [`0${index + 1}`], ...members },
  }))
  const person = (id: string) => declarantForTests(id, { id, pricingProfileId: 'A', allowedPricingProfileIds: ['A'] })
  return booksForTests(booked, { declarants: ['甲', '乙', '丙'].map(person) })
}

/** `甲 1:0+2 20`: 甲 has message 1 with the orders 0 and 2, and 20 in all. */
const told = (workspace: WorkspaceState, scope?: OrderScope) =>
  declarantRows(workspace, scope).map(({ name, items, amount, orders }) => {
    // The member orders counts messages: 甲 with the orders 0 and 2 in message 3 and order 3 in
    // message 1 has 2, not 3.
    expect(orders).toBe(items.length)
    const messages = items.map(({ id, orderRows }) => `${id}:${orderRows.map((row) => row.id).join('+')}`)
    return [name, ...messages, amount].join(' ')
  })

// Without a scope, or with just a region, people without orders stay in the list with 0. Once
// orders or people are named, those without a match are left out, as 丙 is in the fourth row.
// Orders keep their place in the ledger: asking for '3' and '2' still gives 2 first.
test.each<[OrderScope | undefined, readonly string[]]>([
  [undefined, ['甲 3:0+2 1:3 30', '乙 2:1 10', '丙 0']],
  [{ region: '香港六合彩' }, ['甲 0', '乙 0', '丙 0']],
  [{ orderIds: ['3', '2'] }, ['甲 3:2 1:3 20']],
  [{ declarantIds: ['乙', '丙'] }, ['乙 2:1 10']],
  [{ orderIds: [] }, []],
])('people with their messages in %j', (scope, expected) => {
  expect(told(workspaceOf('甲3 乙2 甲3 甲1'), scope)).toEqual(expected)
})

test('only active orders count', () => {
  expect(told(workspaceOf('甲1', { status: 'settled' }))).toEqual(['甲 0', '乙 0', '丙 0'])
})

test('each order is shown in the words of the engine, and a message as a whole', () => {
  // Two orders of one group make one item. Its presentation has both rows, while each order row
  // also has a presentation of its own.
  const [row] = declarantRows(workspaceOf('甲1 甲1'))
  const [message] = row?.items ?? []
  expect(row?.pricing).toEqual(['A'])
  expect(message?.presentation?.groups[0]?.rows).toHaveLength(2)
  expect(message?.orderRows).toMatchObject([
    { id: '0', total: 10, prefix: '特码', body: '特码01各10', presentation: { groups: [{ rows: [{ id: '0' }] }] } },
    { id: '1', total: 10, prefix: '特码', body: '特码02各10', presentation: { groups: [{ rows: [{ id: '1' }] }] } },
  ])
})

test.each([
  ['特码01各10', '特码01各10'],
  ['', '订单内容待核对'],
])('a damaged order is shown as it was written: %j', (sourceText, body) => {
  // With amounts that cannot be used, the order stays visible with its issue but adds 0 to the
  // sum. It has no presentation, and its body is its own text or, failing that, a fixed notice.
  const damaged = { amount: 0, totalAmount: 'ten', sourceText } as unknown as Partial<LedgerOrder>
  const [row] = declarantRows(workspaceOf('甲1', damaged))
  expect(row?.amount).toBe(0)
  expect(row?.items[0]?.presentation?.groups).toEqual([])
  expect(row?.items[0]?.orderRows).toEqual([
    {
      id: '0',
      order: expect.anything(),
      total: 0,
      prefix: '新澳/特码',
      body,
      integrityIssue: { code: 'invalid-amount', reason: '订单缺少有效金额' },
      categoryTag: null,
    },
  ])
})
