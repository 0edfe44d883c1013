import { parseDrawImpactSettings } from '../facts/draw-impact'
import { workspaceShapeIssue } from '../integrity/workspace-shape'
import { type Outcome, refuse } from '../records/outcome'
import type { WorkspaceState } from '../records/workspace-records'
import { normalizeState } from '../workspace/workspace-state'

/** Which drawn numbers count for each play, for everybody who has not switched it off. */
export function setDrawImpactSettings(workspace: WorkspaceState, value: unknown): Outcome {
  const shapeIssue = workspaceShapeIssue(workspace)
  if (shapeIssue !== null) return refuse(workspace, shapeIssue)

  try {
    const drawImpactSettings = parseDrawImpactSettings(value)
    return { ok: true, state: { ...normalizeState(workspace), drawImpactSettings } }
  } catch (error) {
    return refuse(workspace, error instanceof Error ? error.message : String(error))
  }
}
