/*
 * Deletes a booked message in two steps. The preview looks up the message of an order, adds it up
 * and puts its snapshot into a plan; the removal takes that plan by its token, looks the message
 * up again and goes on only if both snapshots are equal.
 */
import { stakeOf } from '../facts/sums'
import { type Outcome, type Plan, type Refusal, refuse } from '../records/outcome'
import type { WorkspaceState } from '../records/workspace-records'
import { consumeDestructivePlan, createDestructivePlan, type DestructivePlan } from '../workspace/two-step-plans'
import { operation } from '../workspace/workspace-state'
import { orderMessageGroup } from './message-group'

/** 删除原单: all orders of a message, also when they stand at different odds. */
export const previewOrderGroupDeletion = operation(
  (books, orderId: string): Plan<DestructivePlan<'delete-order-group'>> => {
    const group = orderMessageGroup(books, orderId)
    if (!group.ok) return group

    const { groupId, orderIds, orders, expectedSnapshot } = group
    return createDestructivePlan('delete-order-group', {
      orderId,
      groupId,
      orderIds,
      orderCount: orders.length,
      totalAmount: orders.reduce((sum, order) => sum + stakeOf(order), 0),
      expectedSnapshot,
    })
  },
)

/** The source remembers the message, so that it stays away when its text is submitted or imported again. */
export const removeOrderGroup = operation((books, token: string): Removed => {
  const plan = consumeDestructivePlan(token, 'delete-order-group')
  const group = plan && orderMessageGroup(books, plan.orderId)
  // An unknown token leaves `plan`, and with it `group`, without a value, so it ends here just
  // like a message that is gone or has changed.
  if (!group?.ok || group.expectedSnapshot !== plan?.expectedSnapshot) return stale(books)

  const { groupId, orderIds, source, submissionGroupId } = group
  // The `Set` keeps a group id from being listed twice, and a source without a list starts with an
  // empty one.
  const receipt = {
    ...source,
    deletedSubmissionGroupIds: [...new Set([...(source.deletedSubmissionGroupIds ?? []), submissionGroupId])],
  }
  const { ledger } = books
  const orders = ledger.orders.filter((order) => order.groupId !== groupId)
  // Compares by identity: `source` has to be the very object that stands in this ledger, or the
  // receipt would replace nothing.
  const submissionSources = ledger.submissionSources.map((other) => (other === source ? receipt : other))
  return {
    ok: true,
    state: { ...books, ledger: { ...ledger, orders, submissionSources } },
    removedOrderCount: orderIds.length,
    removedOrderIds: orderIds,
  }
}, stale)

function stale(workspace: WorkspaceState): Refusal {
  const reason = '原单成员、位置或来源已改变，删除预览已失效，请重新确认'
  return refuse(workspace, reason, { code: 'order-group-conflict' })
}

type Removed = Outcome<{ removedOrderCount: number; removedOrderIds: readonly string[] }>
