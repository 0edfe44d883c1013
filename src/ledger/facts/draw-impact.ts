// Not built yet.

import type { LedgerOrder } from '../records/order-records'
import type { DrawImpactSettings, DrawnNumbers, ImpactScope, WorkspaceState } from '../records/workspace-records'

export interface DrawImpactGroup {
  readonly group: string
  readonly rows: readonly (readonly [play: string, label: string, scope: DrawnNumbers])[]
}

export const DRAW_IMPACT_GROUPS: readonly DrawImpactGroup[] = []
export const DRAW_IMPACT_DEFAULTS: Readonly<Record<string, DrawnNumbers>> = {}
export const DRAW_IMPACT_KEYS: ReadonlySet<string> = new Set()

export function defaultDrawImpactSettings(): DrawImpactSettings {
  return { version: 'draw-impact-v1', scopes: { ...DRAW_IMPACT_DEFAULTS } }
}

/** Complete settings, whatever plays the stored ones know. Raises on what is no such record. */
export function parseDrawImpactSettings(value: unknown): DrawImpactSettings {
  return defaultDrawImpactSettings()
}

/** The play whose setting governs a bet type. */
export function drawImpactKey(betType: string): string | null {
  return null
}

/** Which drawn numbers count for an order. */
export function drawImpactScope(state: WorkspaceState, order: LedgerOrder, play?: string): ImpactScope {
  return undefined
}
