// Not built yet.

import { type Outcome, refuse } from '../records/outcome'
import type { WorkspaceState } from '../records/workspace-records'

/** 子→鼠 did more harm than good and is no longer offered. */
export function isRetiredReplacementPreset(source: unknown, target: unknown): boolean {
  return String(source ?? '').trim() === '子' && String(target ?? '').trim() === '鼠'
}

export function addReplacement(state: WorkspaceState, source: string, target: string): Outcome {
  return refuse(state, '尚未实现')
}

export function updateReplacement(
  state: WorkspaceState,
  presetId: string,
  source: string,
  target: string,
): Outcome<{ replacementId: string }> {
  return refuse(state, '尚未实现')
}

export function deleteReplacement(state: WorkspaceState, presetId: string): Outcome {
  return refuse(state, '尚未实现')
}
