// Not built yet.

import { AndroidBuildEdition, type BuildEdition } from '../records/build-edition'
import type { Plan } from '../records/outcome'
import type { WorkspaceState } from '../records/workspace-records'

export const REPLACEMENT_PRESET_PACK_VERSION = 4

/** The first workspace of a device. The record is taken as it comes and proven here. */
export function createInstallState(
  installConfig: unknown,
  edition: Partial<BuildEdition> | undefined = AndroidBuildEdition,
): Plan<{ state: WorkspaceState }> {
  return { ok: false, reason: '尚未实现' }
}

/** Offers new presets to a workspace, which is taken exactly as it was stored. */
export function prepareReplacementPresetUpgrade(
  stored: WorkspaceState,
  installConfig: unknown,
): Plan<{ changed: boolean; state: WorkspaceState }> {
  return { ok: true, changed: false, state: stored }
}
