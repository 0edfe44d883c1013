// Not built yet.

import type { LedgerOrder } from '../records/order-records'

/** The combinations of 二中二 and 三中三; nothing when they cannot be verified. */
export function numberRiskCombinations(order: LedgerOrder): readonly (readonly string[])[] | null {
  return null
}
