// Not built yet.

import type { Region } from '../records/draw-regions'
import type { OrderScope } from '../records/integrity-records'
import type { HedgeChange } from '../records/risk-records'
import type { WorkspaceState } from '../records/workspace-records'

/** What a suggestion was made from and what it says. It serves only while both still hold. */
export interface HedgeDraft {
  readonly basis: string
  readonly changes: string
  readonly allowCapped: boolean
}

/** All that a suggestion rests on, as JSON text. */
export function hedgeBasis(
  state: WorkspaceState,
  region: Region,
  scope?: OrderScope,
  preparedScope?: WorkspaceState,
): string {
  return ''
}

export function hedgeChangesKey(changes: readonly HedgeChange[]): string {
  return ''
}

/** Hands out a suggestion with its token; an empty one needs none. */
export function stampHedgeChanges(
  state: WorkspaceState,
  region: Region,
  changes: readonly HedgeChange[],
  scope?: OrderScope,
  preparedScope?: WorkspaceState,
  allowCapped = false,
): readonly HedgeChange[] {
  return changes
}

export function hedgeDraftOf(token: string): HedgeDraft | undefined {
  return undefined
}

/** Takes back suggestions that were confirmed, or only looked at. */
export function withdrawHedgeDrafts(tokens: Iterable<string | undefined>): void {}
