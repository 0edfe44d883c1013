// Not built yet.

import type { DocumentRange } from '../records/continuation-records'
import type { RecognisedOrder } from '../records/order-records'
import type { Plan } from '../records/outcome'
import type { DraftPendingItem } from '../records/workspace-records'

/** A part of the text that stays behind, before it has a place in the editor. */
export interface PendingSlot extends DocumentRange {
  readonly nickname: string
  readonly contextText: string
}

export function pendingSlots(
  document: string,
  pending: readonly DraftPendingItem[],
  accepted: readonly RecognisedOrder[],
): Plan<{ slots: readonly PendingSlot[] }> {
  return { ok: true, slots: [] }
}
