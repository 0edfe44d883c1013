// Not built yet.

import { type Outcome, type Plan, refuse } from '../records/outcome'
import type { WorkspaceState } from '../records/workspace-records'

export type InsertionPosition = 'before' | 'after'

export interface OrderInsertion {
  readonly orderId: string
  readonly position: InsertionPosition
  readonly groupId: string
  readonly orderIds: readonly string[]
  readonly beforeOrderId: string
  readonly afterOrderId: string
  readonly declarantId: string
  readonly declarantName: string
  readonly pricingProfileId: string
  readonly expectedSnapshot: string
  /** New for each opened insertion, so that it is booked once. */
  readonly batchId: string
}

export function getOrderInsertion(
  workspace: WorkspaceState,
  orderId: string,
  position: InsertionPosition = 'after',
): Plan<OrderInsertion> {
  return { ok: false, reason: '尚未实现' }
}

export function insertOrderSource(
  workspace: WorkspaceState,
  orderId: string,
  text: string,
  options: Partial<Pick<OrderInsertion, 'expectedSnapshot' | 'position' | 'batchId'>> = {},
): Outcome<{ inserted: number; orderIds: readonly string[] }> {
  return refuse(workspace, '尚未实现')
}
