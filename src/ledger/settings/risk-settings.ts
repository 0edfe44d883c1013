// Not built yet.

import type { Region } from '../records/draw-regions'
import { type Outcome, refuse } from '../records/outcome'
import type { PlayThresholds } from '../records/risk-records'
import type { HedgeRounding, WorkspaceState } from '../records/workspace-records'

/** The loss that the user bears on one special number. Whoever calls has checked the value. */
export function setRiskLimit(state: WorkspaceState, region: Region, value: number | null): Outcome {
  return refuse(state, '尚未实现')
}

export function setRiskRounding(state: WorkspaceState, value: HedgeRounding): Outcome {
  return refuse(state, '尚未实现')
}

export function setPlayRiskThresholds(state: WorkspaceState, region: Region, thresholds: PlayThresholds): Outcome {
  return refuse(state, '尚未实现')
}
