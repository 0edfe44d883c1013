// Not built yet.

import type { Region } from '../records/draw-regions'
import type { ThresholdPlay, ThresholdPlayRisk } from '../records/risk-records'
import type { WorkspaceState } from '../records/workspace-records'

export function thresholdPlay(state: WorkspaceState, region: Region, play: ThresholdPlay): ThresholdPlayRisk {
  return { play, selections: [], effectiveTotal: 0, housePL: null, profitUnavailableReason: null }
}
