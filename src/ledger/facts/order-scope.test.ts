/*
 * Checks which orders of one small ledger a scope leaves, and when an id alone is enough to find
 * an order. Each row of the table passes its scope to scopedActiveOrders and compares the ids that
 * remain, joined in ledger order.
 */
import { expect, test } from 'vitest'
import { bookedOrderForTests } from '../engine-access/engine-for-tests'
import type { WorkspaceState } from '../records/workspace-records'
import { scopedActiveOrders, uniqueActiveOrder } from './order-scope'

/**
 * The two orders called twin share an id, one active and one deleted: a scope still lists the
 * active one, while a lookup by id finds neither.
 */
const orders = [
  bookedOrderForTests({ id: 'a', declarantId: '甲' }),
  bookedOrderForTests({ id: 'b', declarantId: '乙', region: '香港六合彩' }),
  bookedOrderForTests({ id: 'c', declarantId: '乙' }),
  bookedOrderForTests({ id: 'gone', status: 'deleted' }),
  bookedOrderForTests({ id: 'twin' }),
  bookedOrderForTests({ id: 'twin', status: 'deleted' }),
]
const workspace = { ledger: { orders } } as unknown as WorkspaceState

test.each([
  ['no scope', undefined, 'a b c twin'],
  ['an empty scope', { region: '' }, 'a b c twin'],
  ['one person', { declarantIds: ['乙'] }, 'b c'],
  ['one person in one draw', { declarantIds: ['乙'], region: '香港六合彩' }, 'b'],
  ['orders by id, strangers among them', { orderIds: ['c', 'a', 'gone', 7] }, 'a c'],
  // Whoever chose nobody must never delete everybody's orders.
  ['an empty choice', { declarantIds: [] }, ''],
  ['a choice that got lost', { orderIds: undefined }, ''],
])('%s', (_scope, scope, ids) => {
  const found = scopedActiveOrders(workspace, scope).map(({ id }) => id)
  expect(found.join(' ')).toBe(ids)
})

test('an order is found by its id only if no other bears it and it still counts', () => {
  // An order found is truthy and undefined is not, so the filter keeps just the ids that lead to
  // an order.
  const found = ['a', 'gone', 'twin', 'nobody'].filter((id) => uniqueActiveOrder(workspace, id))
  expect(found).toEqual(['a'])
})
