// Not built yet.

import type { LedgerOrder } from '../records/order-records'
import type { OrderOutcome } from '../records/settlement-records'
import type { DrawRecord, ImpactScope } from '../records/workspace-records'

export function orderOutcome(order: LedgerOrder, draw: DrawRecord, scope?: ImpactScope): OrderOutcome {
  return { ok: false, reason: '尚未实现' }
}

/** 中100特码, or 未中. */
export function winningText(play: string, outcome: OrderOutcome): string {
  return '未中'
}
