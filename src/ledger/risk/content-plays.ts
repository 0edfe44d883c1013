// Not built yet.

import type { Region } from '../records/draw-regions'
import type { ContentPlayRisk } from '../records/risk-records'
import type { WorkspaceState } from '../records/workspace-records'

/** Every combination of the linked plays with its stake; without types, those of all of them. */
export function contentPlays(
  state: WorkspaceState,
  region: Region,
  selectedTypes?: readonly string[],
): readonly ContentPlayRisk[] {
  return []
}
