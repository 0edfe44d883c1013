// Not built yet.

import type { LedgerOrder, SubmissionSource } from '../records/order-records'
import type { Plan } from '../records/outcome'
import type { WorkspaceState } from '../records/workspace-records'

/** All orders that were booked from one message. */
export interface OrderMessageGroup {
  /** The order that the user chose. */
  readonly anchor: LedgerOrder
  readonly orders: readonly LedgerOrder[]
  readonly positions: readonly number[]
  readonly source: SubmissionSource
  readonly groupId: string
  readonly orderIds: readonly string[]
  /** Reads otherwise as soon as one of them, its place or its source changes. */
  readonly expectedSnapshot: string
}

export function orderMessageGroup(workspace: WorkspaceState, orderId: string): Plan<OrderMessageGroup> {
  return { ok: false, reason: '尚未实现' }
}

/** The same for a message whose whole text is known, so that it can be typed anew. */
export function orderEditGroup(
  workspace: WorkspaceState,
  orderId: string,
): Plan<OrderMessageGroup & { readonly sourceText: string }> {
  return { ok: false, reason: '尚未实现' }
}
