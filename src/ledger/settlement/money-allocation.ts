// Not built yet.

import type { PricingSlice, SettlementDetail } from '../records/settlement-records'

/** A slice of a settled order with its share of whole yuan. */
export interface AllocationLine extends PricingSlice {
  readonly orderId: string
  readonly waterAmount: number
  /** Only where it won. */
  readonly payoutAmount?: number
}

/** Slices whose water is counted and rounded as one. */
export interface WaterGroup {
  readonly betType: string
  readonly pricingProfileId: string
  readonly validStakeAmount: number
  readonly waterRatePercent: number
  readonly lines: readonly AllocationLine[]
}

export interface SettlementAllocation {
  /** The details that were handed in, with whole amounts. */
  readonly details: readonly SettlementDetail[]
  readonly lines: readonly AllocationLine[]
  readonly waterGroups: readonly WaterGroup[]
}

/** Shares out the rounded water and payout of one declarant, so that the shares add up. */
export function allocateSettlementMoney(details: readonly SettlementDetail[]): SettlementAllocation {
  return { details, lines: [], waterGroups: [] }
}
