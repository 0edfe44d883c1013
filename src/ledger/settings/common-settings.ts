import { parseDrawImpactSettings } from '../facts/draw-impact'
import type { Region } from '../records/draw-regions'
import { type Outcome, refuse } from '../records/outcome'
import type { PlayThresholds } from '../records/risk-records'
import { type Books, type HedgeRounding, unlessChanged } from '../records/workspace-records'
import { operation } from '../workspace/workspace-state'

/** The loss that the user bears on one special number. Whoever calls has checked the value. */
export const setRiskLimit = operation(
  (state, region: Region, value: number | null): Outcome => ({ ok: true, state: withRiskLimit(state, region, value) }),
)

/** Whoever calls has checked the value. */
export const setRiskRounding = operation(
  (state, value: HedgeRounding): Outcome => ({
    ok: true,
    state: unlessChanged(state, { ...state, pendingHedgeRounding: value }),
  }),
)

export const setPlayRiskThresholds = operation((state, region: Region, thresholds: PlayThresholds): Outcome => {
  const isValid = Object.values(thresholds).every((threshold) => Number.isFinite(threshold) && threshold >= 0)
  if (!isValid) return refuse(state, '请输入有效的非负金额')
  return { ok: true, state: withPlayThresholds(state, region, thresholds) }
})

export function withRiskLimit(state: Books, region: Region, limit: number | null): Books {
  const riskLimits = unlessChanged(state.riskLimits, { ...state.riskLimits, [region]: limit })
  return unlessChanged(state, { ...state, riskLimits })
}

/** What is not named stays; without a threshold a play has 0. */
export function withPlayThresholds(state: Books, region: Region, thresholds: Partial<PlayThresholds>): Books {
  const before = state.playThresholds[region]
  const own = unlessChanged(before ?? {}, { pingTe: 0, pingTail: 0, ...before, ...thresholds })
  const playThresholds = unlessChanged(state.playThresholds, { ...state.playThresholds, [region]: own })
  return unlessChanged(state, { ...state, playThresholds })
}

/** Which drawn numbers count for each play, for everybody who has not switched it off. */
export const setDrawImpactSettings = operation((state, value: unknown): Outcome => {
  try {
    return { ok: true, state: { ...state, drawImpactSettings: parseDrawImpactSettings(value) } }
  } catch (error) {
    return refuse(state, error instanceof Error ? error.message : String(error))
  }
})
