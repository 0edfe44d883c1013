import { uniqueActiveOrder } from '../facts/order-scope'
import { integrityIndex } from '../integrity/integrity-audit'
import type { LedgerOrder, SubmissionSource } from '../records/order-records'
import { type Plan, refused } from '../records/outcome'
import type { Books, Ledger, RecognitionView } from '../records/workspace-records'

/** All orders that were booked from one message. */
export interface OrderMessageGroup {
  /** The order that the user chose. */
  readonly anchor: LedgerOrder
  readonly orders: readonly LedgerOrder[]
  readonly positions: readonly number[]
  readonly source: SubmissionSource
  /** The message within the text that was submitted. */
  readonly submissionGroupId: string
  readonly groupId: string
  readonly orderIds: readonly string[]
  /** Reads otherwise as soon as one of them, its place or its source changes. */
  readonly expectedSnapshot: string
}

export function orderMessageGroup(books: Books, orderId: string): Plan<OrderMessageGroup> {
  const { orders: booked = [] }: Partial<Ledger> = books.ledger
  if (!booked.length) return refused('当前台账没有可修改的原单')

  const anchor = uniqueActiveOrder(books, orderId)
  if (!anchor?.groupId) return refused('所选原单不存在、已停用或编号不唯一')

  const { groupId, submissionSourceId, submissionGroupId } = anchor
  const members = booked.flatMap((order, position) => (order.groupId === groupId ? [{ order, position }] : []))
  const orders = members.map(({ order }) => order)
  const index = integrityIndex(books)
  const isSound = ({ id, status }: LedgerOrder) => status === 'active' && index.orders.get(id)?.length === 1
  if (!orders.every((order) => isSound(order) && SHARED.every((key) => order[key] === anchor[key]))) {
    return refused('原单成员的状态、申报人或来源归属不一致，请先核对')
  }

  const [source, ...twins] = index.sources.get(submissionSourceId) ?? []
  if (typeof source?.originalText !== 'string' || twins.length || !submissionGroupId) {
    return refused('原单来源不存在或不唯一，请先核对')
  }

  const texts = orders.map(({ sourceGroupText }) => sourceGroupText)
  if (texts.some((text) => typeof text === 'string') && texts.some((text) => text !== texts[0])) {
    return refused('原单成员保存的完整原文不一致，请先核对来源')
  }
  if (source.deletedSubmissionGroupIds?.includes(submissionGroupId)) {
    return refused('原单来源组已删除，不能复用旧来源恢复')
  }

  return {
    ok: true,
    anchor,
    orders,
    positions: members.map(({ position }) => position),
    source,
    submissionGroupId,
    groupId,
    orderIds: orders.map(({ id }) => id),
    expectedSnapshot: JSON.stringify({ members, source }),
  }
}

/** What the orders of one message have in common. */
const SHARED = ['declarantId', 'nickname', 'submissionSourceId', 'submissionGroupId'] as const

/** The same for a message that can be typed anew: it is clear for whom and at which odds. */
export function orderEditGroup(books: Books, orderId: string): Plan<OrderMessageGroup> {
  const group = orderMessageGroup(books, orderId)
  if (!group.ok) return group

  const { declarantId, pricingProfileId } = group.anchor
  if (group.orders.some((order) => order.pricingProfileId !== pricingProfileId)) {
    return refused('原单使用多个赔率配置，无法安全确定重算后每笔订单的配置')
  }
  const { people, profiles } = integrityIndex(books)
  if (people.get(declarantId)?.length !== 1 || profiles.get(pricingProfileId)?.length !== 1) {
    return refused('原单申报人或赔率配置不存在或不唯一，请先核对')
  }
  return group
}

/** Was a text read as the orders of one message, with nothing left open? */
export const isOneWholeMessage = ({ orders, pending }: RecognitionView): boolean =>
  !pending.length && new Set(orders.map(({ groupId }) => groupId)).size === 1
