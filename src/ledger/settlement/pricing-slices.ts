// Not built yet.

import type { LedgerOrder } from '../records/order-records'
import type { DecidedOutcome, PricingSlice } from '../records/settlement-records'
import type { DrawRecord, ImpactScope } from '../records/workspace-records'

/** An order split by bet type, still without odds. Raises when its parts do not make up its total. */
export function pricingOutcomeSlices(
  order: LedgerOrder,
  draw: DrawRecord,
  outcome: DecidedOutcome,
  scope?: ImpactScope,
): readonly PricingSlice[] {
  return []
}
