// Not built yet.

import type { RecognisedOrder } from '../records/order-records'
import type { EffectivePricing } from '../records/risk-records'
import type { WorkspaceState } from '../records/workspace-records'

/** Odds and water of a bet type; without an id those of the default profile. Nothing when one of the two is not set. */
export function effectivePricing(
  state: WorkspaceState,
  betType: string,
  profileId?: string,
): EffectivePricing | undefined {
  return undefined
}

/** The bet type under which an order is found. */
export function orderFilterPricingKey(order: RecognisedOrder | undefined): string | undefined {
  return undefined
}

/** The bet types whose water is counted as one. */
export function settlementWaterBetType(betType: string): string {
  return betType
}
