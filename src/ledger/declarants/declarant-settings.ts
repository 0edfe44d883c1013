// Not built yet.

import type { Declarant } from '../records/order-records'
import { type Outcome, refuse } from '../records/outcome'
import type { WorkspaceState } from '../records/workspace-records'

/** Name and nicknames have operations of their own. */
export type DeclarantPatch = Partial<Omit<Declarant, 'id' | 'name' | 'nicknames'>>

export function updateDeclarant(workspace: WorkspaceState, declarantId: string, patch: DeclarantPatch): Outcome {
  return refuse(workspace, '尚未实现')
}

export function setDrawImpactSettings(workspace: WorkspaceState, value: unknown): Outcome {
  return refuse(workspace, '尚未实现')
}
