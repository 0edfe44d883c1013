// Not built yet.

import type { EffectivePricing, HedgeChange, SpecialRiskRow } from '../records/risk-records'

/** The least hedge after which no special number costs the house more than the limit. */
export function specialLimitChanges(
  rows: readonly SpecialRiskRow[],
  pricing: EffectivePricing | null,
  limit: number | null,
  unit: number,
): readonly HedgeChange[] {
  return []
}

/** To a whole yuan upwards, but for what binary fractions add. */
export function exactSpecialHedgeAmount(raw: number): number {
  return Math.ceil(raw - 1e-9)
}

export function roundSpecialHedgeChanges(changes: readonly HedgeChange[], unit: number | null): readonly HedgeChange[] {
  return changes
}
