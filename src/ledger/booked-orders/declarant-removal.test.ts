/*
 * Checks the removal of declarants, or of chosen orders of theirs, from preview to confirmation.
 * Small builders make a workspace of three people in which ids equal names, and results are
 * squeezed into short strings so that a table row shows the plan and what is left. The later tests
 * cover the refusals of the preview and the changes in between that make a token stale.
 */
import { afterEach, beforeEach, expect, test } from 'vitest'
import { connectEngine } from '../engine-access/engine'
import { bookedOrderForTests, engineForTests } from '../engine-access/engine-for-tests'
import type { LedgerOrder } from '../records/order-records'
import type { WorkspaceState } from '../records/workspace-records'
import { booksForTests, declarantForTests } from '../workspace/books-for-tests'
import { confirmDeleteDeclarantsOrders, type Deletion, previewDeleteDeclarantsOrders } from './declarant-removal'

// The connection is shared by the whole module, so it is made before each test and undone after
// it.
beforeEach(() => connectEngine(engineForTests()))
afterEach(() => connectEngine(undefined))

const person = (name: string) => declarantForTests(name, { id: name })

const order = (id: string, name: string, members: Partial<LedgerOrder> = {}) =>
  bookedOrderForTests({ id, groupId: id, nickname: name, declarantId: name, ...members })

/**
 * All three people are there whatever the orders say, so 丙 can stand for somebody without any.
 */
const withOrders = (...orders: readonly LedgerOrder[]): WorkspaceState =>
  booksForTests(orders, { declarants: ['甲', '乙', '丙'].map(person) })

const workspace = withOrders(order('1', '甲'), order('2', '乙'), order('3', '甲'))

/**
 * A refused preview gives an empty token here.
 */
const tokenOf = (removal: Deletion) => {
  const preview = previewDeleteDeclarantsOrders(workspace, removal)
  return preview.ok ? preview.token : ''
}

const told = ({ declarants, ledger }: WorkspaceState) =>
  [declarants.map(({ name }) => name).join(''), ledger.orders.map(({ id }) => id).join('')].join(' ')

// The plan reads as names, order ids and total: 甲 13 20 means orders 1 and 3 at 10 each. Repeated
// and unknown ids drop out. Names follow the selection, hence 丙甲, while removed ids follow the
// workspace, hence 甲 before 丙. No match in the region leaves the ids empty, which is why that plan
// has two spaces.
test.each<[removal: Deletion, planned: string, expected: string, removedDeclarantIds: readonly string[]]>([
  [{ people: ['甲', '甲', 'nobody'] }, '甲 13 20', '乙丙 2', ['甲']],
  [{ people: ['丙', '甲'] }, '丙甲 13 20', '乙 2', ['甲', '丙']],
  [{ ordersOf: ['甲', '乙'], scope: { orderIds: ['3', '2'] } }, '甲乙 23 20', '甲乙丙 1', []],
  [{ ordersOf: ['甲'], scope: { region: '香港六合彩' } }, '甲  0', '甲乙丙 123', []],
  [{ ordersOf: ['甲'], scope: {} }, '甲 13 20', '甲乙丙 2', []],
])('of %j go %s; what stays is %s', (removal, planned, expected, removedDeclarantIds) => {
  const preview = previewDeleteDeclarantsOrders(workspace, removal)
  if (!preview.ok) throw new Error(preview.reason)
  expect([preview.declarantNames.join(''), preview.orderIds.join(''), preview.totalAmount].join(' ')).toBe(planned)
  // The first count is of people who will go, the second of people selected. They differ when only
  // orders are deleted: 0 against 2 for 甲乙.
  expect(preview).toMatchObject({
    declarantCount: removedDeclarantIds.length,
    selectedDeclarantCount: preview.ids.length,
    orderCount: preview.orderIds.length,
  })

  const answer = confirmDeleteDeclarantsOrders(workspace, preview.token)
  expect(told(answer.state)).toBe(expected)
  expect(answer).toMatchObject({
    ok: true,
    deletionMode: 'people' in removal ? 'declarants' : 'scoped-orders',
    removedDeclarantIds,
    removedDeclarantCount: removedDeclarantIds.length,
    removedOrderCount: preview.orderCount,
  })
  // The token is spent, even for the workspace it was made from.
  expect(confirmDeleteDeclarantsOrders(workspace, preview.token).ok).toBe(false)
})

test('nobody goes who has settled orders; his active ones can', () => {
  const settled = { status: 'settled' }
  const mixed = withOrders(
    order('1', '乙', settled),
    order('2', '甲', settled),
    order('3', '乙', settled),
    order('4', '乙'),
  )
  // The count is of orders, 1 to 3, and not of people. The blocked ids follow the first such order
  // of each, so 乙 comes before 甲; 丙 has none and is not named.
  expect(previewDeleteDeclarantsOrders(mixed, { people: ['甲', '乙', '丙'] })).toEqual({
    ok: false,
    reason: '所选申报人仍有关联的非活动订单，不能删除申报人；未删除任何订单',
    code: 'declarant-has-retained-orders',
    retainedOrderCount: 3,
    blockedDeclarantIds: ['乙', '甲'],
  })
  // Deleting orders alone is not blocked by settled ones. They are passed over, and order 4
  // remains.
  expect(previewDeleteDeclarantsOrders(mixed, { ordersOf: ['乙'], scope: {} })).toMatchObject({
    ok: true,
    orderIds: ['4'],
  })
})

// In the last row one id fits two people, so it cannot tell who is meant.
test.each<[string, readonly string[], Partial<WorkspaceState>]>([
  ['nobody', [], {}],
  ['somebody unknown', ['nobody'], {}],
  ['two with one id', ['甲'], { declarants: [person('甲'), { ...person('甲'), name: '丁', nicknames: ['丁'] }] }],
])('%s cannot be selected', (_what, ids, change) => {
  const refusal = { ok: false, reason: '请选择有效且编号唯一的申报人' }
  expect(previewDeleteDeclarantsOrders({ ...workspace, ...change }, { people: ids })).toEqual(refusal)
})

/**
 * Taken from the workspace itself, so that unchanged orders match the preview to the letter. The
 * defaults only satisfy the type.
 */
const [first = order('1', '甲'), second = order('2', '乙'), third = order('3', '甲')] = workspace.ledger.orders
/**
 * The same id with another amount, 20 for 10: a check of ids alone would miss it.
 */
const repriced = { ...third, amount: 20, totalAmount: 20 }

// Undefined deletes the person 甲, a list deletes just those orders of 甲. For a person, any new
// order of hers matters; for a list, only the listed orders do, so a change to order 3 leaves a
// plan for order 1 good.
test.each<[string, readonly string[] | undefined, WorkspaceState, boolean]>([
  ['an order of hers was booked', undefined, withOrders(first, second, third, order('4', '甲')), false],
  [
    'she was renamed',
    undefined,
    { ...workspace, declarants: [{ ...person('甲'), name: '老甲' }, person('乙')] },
    false,
  ],
  ['an order of somebody else was booked', undefined, withOrders(first, second, third, order('4', '乙')), true],
  ['a planned order was changed', ['3'], withOrders(first, second, repriced), false],
  ['a planned order was deleted', ['3'], withOrders(first, second), false],
  ['a planned order was settled', ['3'], withOrders(first, { ...third, status: 'settled' }), false],
  ['a planned order is there twice', ['3'], withOrders(first, third, third), false],
  ['another order of hers was changed', ['1'], withOrders(first, second, repriced), true],
])('meanwhile %s', (_what, orderIds, present, isStillGood) => {
  // The token is made from the original workspace and confirmed against the present one.
  const answer = confirmDeleteDeclarantsOrders(
    present,
    tokenOf(orderIds ? { ordersOf: ['甲'], scope: { orderIds } } : { people: ['甲'] }),
  )
  expect(answer.ok).toBe(isStillGood)
  if (!answer.ok) {
    expect(answer).toEqual({ ok: false, reason: '删除预览已失效，请重新确认删除范围', state: present })
  }
})
