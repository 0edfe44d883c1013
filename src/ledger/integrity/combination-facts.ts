// Not built yet.

import type { RecognisedOrder } from '../records/order-records'

/** Why combinations, bankers and drags cannot stand. */
export function combinationFactIssue(order: RecognisedOrder): string | null {
  return null
}
