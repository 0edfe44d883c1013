// Not built yet.
import type { WorkspaceState } from '../../ledger/records/workspace-records'

/** Stands for a prepared write; it carries nothing, and only its identity counts. */
export type PreparedTicket = object

export interface PreparedWrite {
  /** The workspace that the write was prepared for. */
  readonly expected: WorkspaceState
  /** The next workspace, as it will be stored. */
  readonly encoded: string
  isCurrent?(): boolean
}

export function issueTicket(write: PreparedWrite): PreparedTicket {
  return Object.freeze({})
}

/** Redeems a ticket once and answers with the text to store; raises when it does not fit. */
export function consumePrepared(ticket: PreparedTicket, expected: WorkspaceState): string {
  throw new Error('Invalid prepared transaction')
}
