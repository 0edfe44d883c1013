/*
 * Deletes declarants with their orders, or only some active orders of theirs, in two steps. The
 * preview settles who and what is meant and stores ids and snapshots under a token; the
 * confirmation spends the token, compares the stored texts with the present workspace and then
 * builds a new one. Two rules run through both steps: orders that are not active stay, and nobody
 * is removed while an order of his would be left behind.
 */
import { scopedActiveOrders } from '../facts/order-scope'
import { stakeOf } from '../facts/sums'
import { jsonOf } from '../records/frozen-records'
import type { OrderScope } from '../records/integrity-records'
import type { LedgerOrder } from '../records/order-records'
import { type Outcome, type Plan, type PlanRefusal, type Refusal, refuse } from '../records/outcome'
import type { WorkspaceState } from '../records/workspace-records'
import {
  consumeDestructivePlan,
  createDestructivePlan,
  type DestructivePlan,
  type DestructivePlans,
} from '../workspace/two-step-plans'
import { operation } from '../workspace/workspace-state'

/** Somebody has orders that are no longer active. They are kept, and so is he. */
interface RetainedOrdersRefusal extends PlanRefusal {
  /**
   * Lets a caller tell this refusal from a bad selection, which has no code.
   */
  readonly code: 'declarant-has-retained-orders'
  /**
   * Counts orders; one person may account for several of them.
   */
  readonly retainedOrderCount: number
  /**
   * Each person once, in the order in which the ledger first shows such an order.
   */
  readonly blockedDeclarantIds: readonly string[]
}

/** People with all that is theirs, or only orders of theirs. */
export type Deletion =
  { readonly people: readonly string[] } | { readonly ordersOf: readonly string[]; readonly scope: OrderScope }

/**
 * Checks the selection first, then the orders that forbid a removal, and plans last, so a refusal
 * never leaves a plan behind.
 */
export const previewDeleteDeclarantsOrders = operation((state, removal: Deletion): Preview => {
  const deletesPeople = 'people' in removal
  const declarantIds = deletesPeople ? removal.people : removal.ordersOf
  // Unknown ids fall out and repeated ones merge, in the order given: 甲, 甲, nobody becomes 甲.
  const selected = new Set(declarantIds.filter((id) => state.declarants.some((declarant) => declarant.id === id)))
  const people = [...selected].flatMap((id) => state.declarants.filter((declarant) => declarant.id === id))
  // More people than ids means that two share an id. An empty selection is refused as well.
  if (!selected.size || people.length !== selected.size) {
    return { ok: false, reason: '请选择有效且编号唯一的申报人' }
  }

  // Only the removal of people is blocked by these; a deletion of orders simply does not select
  // them.
  const retained = deletesPeople
    ? state.ledger.orders.filter(({ declarantId, status }) => selected.has(declarantId) && status !== 'active')
    : []
  if (retained.length) return retainedOrdersRefusal(retained)

  const ids = [...selected]
  // People go with all of their active orders, so no scope applies. The filter by owner keeps a
  // scope from reaching orders of somebody not selected.
  const orders = scopedActiveOrders(state, deletesPeople ? undefined : removal.scope).filter(({ declarantId }) =>
    selected.has(declarantId),
  )
  // Orders are recorded one by one in both modes. The snapshot of people is added when they are to
  // go, because then an order booked meanwhile must stop the deletion too.
  return createDestructivePlan('delete-declarants', {
    ids,
    deletionMode: deletesPeople ? 'declarants' : 'scoped-orders',
    declarantCount: deletesPeople ? ids.length : 0,
    selectedDeclarantCount: ids.length,
    declarantNames: people.map(({ name }) => name),
    orderIds: orders.map(({ id }) => id),
    orderSnapshots: orders.map(jsonOf),
    orderCount: orders.length,
    totalAmount: orders.reduce((sum, order) => sum + stakeOf(order), 0),
    declarantSnapshot: deletesPeople ? declarantDeletionSnapshot(state, ids) : null,
  })
})

type Preview = Plan<DestructivePlan<'delete-declarants'>> | RetainedOrdersRefusal

const retainedOrdersRefusal = (retained: readonly LedgerOrder[]): RetainedOrdersRefusal => ({
  ok: false,
  reason: '所选申报人仍有关联的非活动订单，不能删除申报人；未删除任何订单',
  code: 'declarant-has-retained-orders',
  retainedOrderCount: retained.length,
  blockedDeclarantIds: [...new Set(retained.map(({ declarantId }) => declarantId))],
})

/** People and all of their orders, as they stand in the workspace. */
function declarantDeletionSnapshot({ declarants, ledger }: WorkspaceState, ids: readonly string[]): string {
  // Takes orders of any status, so a new, changed or settled one alters the text. Orders of other
  // people do not.
  const selected = new Set(ids)
  return JSON.stringify({
    declarants: declarants.filter(({ id }) => selected.has(id)),
    orders: ledger.orders.filter(({ declarantId }) => selected.has(declarantId)),
  })
}

export const confirmDeleteDeclarantsOrders = operation((state, token: string): Deleted => {
  // Spends the token before any comparison: after a refusal a new preview is needed.
  const plan = consumeDestructivePlan(token, 'delete-declarants')
  if (!plan) return stale(state)

  const { ids, deletionMode, declarantSnapshot } = plan
  const deletesPeople = deletionMode === 'declarants'
  if (deletesPeople && declarantDeletionSnapshot(state, ids) !== declarantSnapshot) return stale(state)

  if (!areOrdersAsPlanned(state, plan)) return stale(state)

  const planned = new Set(plan.orderIds)
  const orders = state.ledger.orders.filter(({ id }) => !planned.has(id))
  // Empty when only orders go. The check below then passes and all declarants stay.
  const removed = new Set(deletesPeople ? ids : [])
  const people = state.declarants.filter(({ id }) => removed.has(id))
  // A last guard before anything is built: each id must fit one person, and no remaining order may
  // point to somebody who is leaving.
  if (people.length !== removed.size || orders.some(({ declarantId }) => removed.has(declarantId))) return stale(state)

  const declarants = state.declarants.filter(({ id }) => !removed.has(id))
  return {
    ok: true,
    state: { ...state, declarants, ledger: { ...state.ledger, orders } },
    deletionMode,
    removedDeclarantIds: people.map(({ id }) => id),
    removedDeclarantCount: people.length,
    removedOrderCount: planned.size,
  }
}, stale)

/**
 * Returns the workspace untouched. It also answers when the operation itself turns the workspace
 * down.
 */
function stale(workspace: WorkspaceState): Refusal {
  return refuse(workspace, '删除预览已失效，请重新确认删除范围')
}

type Deleted = Outcome<{
  deletionMode: 'declarants' | 'scoped-orders'
  removedDeclarantIds: readonly string[]
  removedDeclarantCount: number
  removedOrderCount: number
}>

/** Each planned order must still be there, once, active and to the letter. */
function areOrdersAsPlanned(
  state: WorkspaceState,
  { orderIds, orderSnapshots }: DestructivePlans['delete-declarants'],
): boolean {
  // Ids and snapshots are parallel lists, joined here by position.
  const snapshots = new Map(orderIds.map((id, index) => [id, orderSnapshots[index]]))
  const present = state.ledger.orders.filter(({ id }) => snapshots.has(id))
  // Both counts are needed. With orders 1 and 3 planned and order 3 there twice, two are present
  // as expected, but only one id is distinct.
  const distinct = new Set(present.map(({ id }) => id))
  return (
    present.length === orderIds.length &&
    distinct.size === orderIds.length &&
    present.every((order) => order.status === 'active' && jsonOf(order) === snapshots.get(order.id))
  )
}
