import { parseDrawImpactSettings } from '../facts/draw-impact'
import { workspaceShapeIssue } from '../integrity/workspace-shape'
import type { Region } from '../records/draw-regions'
import { type Outcome, refuse } from '../records/outcome'
import type { PlayThresholds } from '../records/risk-records'
import { type HedgeRounding, unlessChanged, type WorkspaceState } from '../records/workspace-records'
import { normalizeState } from '../workspace/workspace-state'

/** The loss that the user bears on one special number. Whoever calls has checked the value. */
export function setRiskLimit(state: WorkspaceState, region: Region, value: number | null): Outcome {
  return { ok: true, state: withRiskLimit(normalizeState(state), region, value) }
}

/** Whoever calls has checked the value. */
export function setRiskRounding(state: WorkspaceState, value: HedgeRounding): Outcome {
  const normalized = normalizeState(state)
  return { ok: true, state: unlessChanged(normalized, { ...normalized, pendingHedgeRounding: value }) }
}

export function setPlayRiskThresholds(state: WorkspaceState, region: Region, thresholds: PlayThresholds): Outcome {
  const isValid = Object.values(thresholds).every((threshold) => Number.isFinite(threshold) && threshold >= 0)
  if (!isValid) return refuse(state, '请输入有效的非负金额')
  return { ok: true, state: withPlayThresholds(normalizeState(state), region, thresholds) }
}

export function withRiskLimit(state: WorkspaceState, region: Region, limit: number | null): WorkspaceState {
  const riskLimits = unlessChanged(state.riskLimits, { ...state.riskLimits, [region]: limit })
  return unlessChanged(state, { ...state, riskLimits })
}

/** What is not named stays; without a threshold a play has 0. */
export function withPlayThresholds(
  state: WorkspaceState,
  region: Region,
  thresholds: Partial<PlayThresholds>,
): WorkspaceState {
  const before = state.playThresholds[region]
  const own = unlessChanged(before ?? {}, { pingTe: 0, pingTail: 0, ...before, ...thresholds })
  const playThresholds = unlessChanged(state.playThresholds, { ...state.playThresholds, [region]: own })
  return unlessChanged(state, { ...state, playThresholds })
}

/** Which drawn numbers count for each play, for everybody who has not switched it off. */
export function setDrawImpactSettings(workspace: WorkspaceState, value: unknown): Outcome {
  const shapeIssue = workspaceShapeIssue(workspace)
  if (shapeIssue !== null) return refuse(workspace, shapeIssue)

  try {
    const drawImpactSettings = parseDrawImpactSettings(value)
    return { ok: true, state: { ...normalizeState(workspace), drawImpactSettings } }
  } catch (error) {
    return refuse(workspace, error instanceof Error ? error.message : String(error))
  }
}
