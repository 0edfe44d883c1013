// Not built yet.

import type { Region } from '../records/draw-regions'
import { type Outcome, refuse } from '../records/outcome'
import type { DrawRecord, WorkspaceState } from '../records/workspace-records'

/** Seven different numbers from 1 to 49, in the order given. Raises on anything else. */
export function normalizedDrawNumbers(values: unknown): readonly number[] {
  throw new Error('请填写7个不重复的01至49号码')
}

const drawOperationVersions = new Map<string, number>()
let drawOperationSequence = 0

/** Counts what happens to the draws of a region, so that a fetched draw never undoes something newer. */
export function registerDrawOperation(regions: readonly Region[]): number {
  drawOperationSequence += 1
  for (const region of regions) drawOperationVersions.set(region, drawOperationSequence)
  return drawOperationSequence
}

export const drawOperationVersion = (region: Region): number => drawOperationVersions.get(region) ?? 0

/** The draw of the evening that counts now. */
export function currentDraw(state: WorkspaceState, region: string): DrawRecord | null {
  return null
}

export function setDraw(
  state: WorkspaceState,
  region: Region,
  issue: string,
  numbers: readonly (number | string)[],
): Outcome {
  return refuse(state, '尚未实现')
}

export function clearDraw(state: WorkspaceState, region: Region, expectedIssue: string): Outcome {
  return refuse(state, '尚未实现')
}
