// Not built yet.

import { type Outcome, type Plan, refuse } from '../records/outcome'
import type { WorkspaceState } from '../records/workspace-records'

export interface OrderGroupEdit {
  readonly sourceText: string
  readonly groupId: string
  readonly orderIds: readonly string[]
  readonly expectedSnapshot: string
}

export function getOrderGroupEdit(workspace: WorkspaceState, orderId: string): Plan<OrderGroupEdit> {
  return { ok: false, reason: '尚未实现' }
}

export function editOrderGroup(
  workspace: WorkspaceState,
  orderId: string,
  text: string,
  options: { readonly expectedSnapshot?: string } = {},
): Outcome<{ orderIds: readonly string[]; replacedOrderIds: readonly string[] }> {
  return refuse(workspace, '尚未实现')
}
