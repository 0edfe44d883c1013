// Not built yet.

import type { Region } from '../records/draw-regions'
import type { OrderScope } from '../records/integrity-records'
import type { RiskPage, RiskWorkspace } from '../records/risk-records'
import type { WorkspaceState } from '../records/workspace-records'
import { riskScopedState } from './risk-scope'

/** The figures of one page or of all, without asking whether the orders are sound. */
export function riskWorkspaceFromScope(
  scoped: WorkspaceState,
  region: Region,
  page: RiskPage | 'all' = 'all',
): RiskWorkspace {
  return {
    special: null,
    thresholds: { pingTe: 0, pingTail: 0 },
    thresholdPlays: [],
    contentPlays: [],
    linkedZodiacFrequencies: [],
    specialLogs: [],
    playLogs: [],
  }
}

export function riskWorkspaceOfScope(state: WorkspaceState, region: Region, scope?: OrderScope): RiskWorkspace {
  return riskWorkspaceFromScope(riskScopedState(state, scope), region)
}
