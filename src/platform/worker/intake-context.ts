// Not built yet.
import type { DraftFields, WorkspaceState } from '../../ledger/records/workspace-records'

/** The workspace at one moment. Requests have to show one. */
export interface IntakeCapture {
  readonly state: WorkspaceState
  readonly version: number
  readonly engine: string
  readonly annual: readonly string[]
}

/** The page's workspace and its version, which moves only with a change of the business, never with the draft. */
export interface IntakeContext {
  readonly state: WorkspaceState
  adopt(next: WorkspaceState): WorkspaceState
  patchDraft(patch: Partial<DraftFields>): WorkspaceState
  capture(): IntakeCapture
}

export function createContext(initial: WorkspaceState): IntakeContext {
  return {
    state: initial,
    adopt: () => initial,
    patchDraft: () => initial,
    capture: () => ({ state: initial, version: 0, engine: '', annual: [] }),
  }
}
