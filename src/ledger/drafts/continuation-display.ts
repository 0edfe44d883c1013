// Not built yet.

import type { DraftContinuation } from '../records/continuation-records'
import type { RecognisedOrder } from '../records/order-records'
import type { DraftPendingItem } from '../records/workspace-records'

/** An order or question of the message, with its places in the leftovers as they stand in the editor. */
export function continuationDisplayItem<Item extends RecognisedOrder | DraftPendingItem>(
  item: Item,
  continuation: Pick<DraftContinuation, 'retained' | 'slots'>,
): Item {
  return item
}
