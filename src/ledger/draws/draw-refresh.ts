// Not built yet.

import { REGIONS, type Region } from '../records/draw-regions'
import type { Outcome } from '../records/outcome'
import type { DrawRecord, WorkspaceState } from '../records/workspace-records'

/** A draw as a service gives it. It comes from outside and is proven before it is stored. */
export interface ProviderDraw {
  readonly region: Region
  readonly issue: string
  readonly drawDate: string
  readonly numbers: readonly number[]
  readonly source?: string
  readonly updatedAt?: string
}

export interface DrawProvider {
  /** Nothing while the evening has no draw. A failure is an error with a `code`. */
  fetch(
    region: Region,
    options: { readonly expectedDate?: string; readonly signal?: AbortSignal | undefined },
  ): Promise<ProviderDraw | null>
}

export type DrawRegionResult =
  | { readonly ok: true; readonly region: Region; readonly source: string }
  | { readonly ok: false; readonly region: Region; readonly reason: string; readonly code: string }

/** What came of one region. It is merged by its identity: a copy of it is worth nothing. */
export interface PartialDrawRefresh {
  readonly origin: 'manual' | 'automatic'
  readonly signal: AbortSignal | undefined
  readonly draws: readonly DrawRecord[]
  readonly results: readonly DrawRegionResult[]
}

export interface DrawRefreshResult extends PartialDrawRefresh {
  /** The workspace as it stood when the refresh began, with the draws in it. */
  readonly state: WorkspaceState
  readonly cancelled?: true
}

export interface DrawRefreshOptions {
  readonly provider?: DrawProvider | undefined
  readonly origin?: 'manual' | 'automatic'
  readonly signal?: AbortSignal | undefined
  readonly onRegionResult?: (partial: PartialDrawRefresh) => unknown
}

export async function refreshDraws(
  state: WorkspaceState,
  { origin = 'manual', signal }: DrawRefreshOptions = {},
): Promise<DrawRefreshResult> {
  const failure = { ok: false, reason: 'Android开奖提供器未连接', code: 'provider-unavailable' } as const
  return { origin, signal, draws: [], results: REGIONS.map((region) => ({ ...failure, region })), state }
}

/** Takes over the draws of a refresh, region by region, unless something newer happened there meanwhile. */
export function applyDrawRefresh(state: WorkspaceState, result: PartialDrawRefresh): Outcome {
  return { ok: true, state }
}
