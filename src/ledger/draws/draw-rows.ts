// Not built yet.

import type { NumberAttributeRow } from '../../engine/numbers/number-rows'
import type { DrawRecord, WorkspaceState } from '../records/workspace-records'

export interface DrawRow extends DrawRecord {
  readonly balls: readonly {
    /** Two digits. */
    readonly number: string
    /** By the zodiac table of the draw's own evening. */
    readonly attributes: NumberAttributeRow
  }[]
}

export function drawRows(state: WorkspaceState): readonly DrawRow[] {
  return drawRowsNormalized(state)
}

export function drawRowsNormalized(normalized: Pick<WorkspaceState, 'draws'>): readonly DrawRow[] {
  return []
}
