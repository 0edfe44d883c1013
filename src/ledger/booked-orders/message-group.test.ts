/*
 * Checks how a message is gathered from a ledger and when it is refused. workspaceWith builds a
 * small workspace with two orders of one group around a foreign one, and each test bends the
 * second order, the source or the people. The first tests go through orderMessageGroup; the last
 * puts orderEditGroup beside it, which adds conditions on the person and the price.
 */
import { expect, test } from 'vitest'
import { bookedOrderForTests } from '../engine-access/engine-for-tests'
import type { LedgerOrder, SubmissionSource } from '../records/order-records'
import type { Books } from '../records/workspace-records'
import { createState } from '../workspace/workspace-state'
import { orderEditGroup, orderMessageGroup } from './message-group'

const booked = { submissionSourceId: 'source', submissionGroupId: 'message', groupId: 'group' }

/** Two orders of one message around another one. */
function workspaceWith(
  second: Partial<LedgerOrder> = {},
  source: Partial<SubmissionSource> = {},
  declarants: readonly string[] = ['declarant-甲'],
): Books {
  const state = createState()
  // The middle order has the same source and message id and differs by groupId, so it shows that
  // groupId decides who belongs. It also makes the positions 0 and 2, which are places in the
  // whole ledger.
  const members = [{ id: 'a' }, { id: 'other', groupId: 'elsewhere' }, { id: 'b', ...second }]
  const orders = members.map((member) => bookedOrderForTests({ ...booked, ...member }))
  const submissionSources = [{ id: 'source', originalText: '甲:\n01各10', ...source }]
  const people = declarants.map((id) => ({ id, name: '甲', nicknames: ['甲'] }))
  const ledger = { ...state.ledger, orders, submissionSources }
  return { ...state, declarants: people, ledger } as unknown as Books
}

test('a message is all orders of its group, and its snapshot tells every change', () => {
  const group = orderMessageGroup(workspaceWith(), 'b')
  expect(group).toMatchObject({ ok: true, anchor: { id: 'b' }, orderIds: ['a', 'b'], positions: [0, 2] })

  const snapshots = [workspaceWith(), workspaceWith({ amount: 11 }), workspaceWith({}, { batchId: 'batch' })]
    .map((workspace) => orderMessageGroup(workspace, 'b'))
    .map((found) => found.ok && found.expectedSnapshot)
  // Equal snapshots would collapse in the set, so three entries mean that a changed amount and a
  // changed source field each read differently from the plain workspace.
  expect(new Set(snapshots).size).toBe(3)
})

const DISAGREE = '原单成员的状态、申报人或来源归属不一致，请先核对'
const NO_SOURCE = '原单来源不存在或不唯一，请先核对'

// The rows follow the order of the checks in orderMessageGroup: each one passes the checks before
// its own and fails there.
test.each<[string, Books, string]>([
  ['an empty ledger', createState(), '当前台账没有可修改的原单'],
  ['twins', workspaceWith({ id: 'a' }), '所选原单不存在、已停用或编号不唯一'],
  ['a settled member', workspaceWith({ status: 'settled' }), DISAGREE],
  ['a member of somebody else', workspaceWith({ declarantId: 'declarant-乙' }), DISAGREE],
  ['a source that is gone', workspaceWith({}, { id: 'another' }), NO_SOURCE],
  ['two texts', workspaceWith({ sourceGroupText: '02各5' }), '原单成员保存的完整原文不一致，请先核对来源'],
  [
    'a deleted message',
    workspaceWith({}, { deletedSubmissionGroupIds: ['message'] }),
    '原单来源组已删除，不能复用旧来源恢复',
  ],
])('%s gives no message', (_what, workspace, reason) =>
  expect(orderMessageGroup(workspace, 'a')).toEqual({ ok: false, reason }),
)

test('only a message of one person at one price can be typed anew', () => {
  expect(orderEditGroup(workspaceWith(), 'a').ok).toBe(true)
  const twoPrices = workspaceWith({ pricingProfileId: 'other' })
  expect(orderMessageGroup(twoPrices, 'a').ok).toBe(true)
  expect(orderEditGroup(twoPrices, 'a')).toMatchObject({
    reason: '原单使用多个赔率配置，无法安全确定重算后每笔订单的配置',
  })
  expect(orderEditGroup(workspaceWith({}, {}, []), 'a')).toMatchObject({
    reason: '原单申报人或赔率配置不存在或不唯一，请先核对',
  })
})
