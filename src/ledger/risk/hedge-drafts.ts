// Not built yet.

import type { Region } from '../records/draw-regions'
import type { IntegrityIssue, OrderScope } from '../records/integrity-records'
import type { Plan } from '../records/outcome'
import type { HedgeChange, SpecialHedgeDraft, SpecialRisk } from '../records/risk-records'
import type { DraftPendingItem, WorkspaceState } from '../records/workspace-records'
import { createState } from '../workspace/workspace-state'

const NOT_YET: SpecialHedgeDraft = { ok: false, reason: '尚未实现', current: null, adjusted: null, changes: [] }

/** Without a ratio the hedge that the loss limit asks for, else that part of every stake. */
export function previewSpecialHedges(
  state: WorkspaceState,
  region: Region,
  ratioPoints: number | null = null,
  scope?: OrderScope,
): SpecialHedgeDraft {
  return NOT_YET
}

/** The same on figures that the caller has worked out and audited. */
export function specialDraftFromScope(
  state: WorkspaceState,
  region: Region,
  ratioPoints: number | null,
  scope: OrderScope | undefined,
  scoped: WorkspaceState,
  special: SpecialRisk,
): SpecialHedgeDraft {
  return NOT_YET
}

/** What 平特 and 平尾 hold above their thresholds. */
export function previewPlayThresholdHedges(
  state: WorkspaceState,
  region: Region,
  scope?: OrderScope,
): Plan<{ changes: readonly HedgeChange[] }> {
  return { ok: true, changes: [] }
}

/** 1头各100: a hedge that the user typed. */
export type TypedHedge =
  | { readonly ok: true; readonly draft: { readonly region: Region; readonly changes: readonly HedgeChange[] } }
  | {
      readonly ok: false
      readonly message: string
      readonly issues?: readonly IntegrityIssue[]
      readonly pending?: readonly DraftPendingItem[]
    }

export function parseSpecialHedge(
  text: string,
  region: Region,
  state: WorkspaceState = createState(),
  scope?: OrderScope,
): TypedHedge {
  return { ok: false, message: '尚未实现' }
}
