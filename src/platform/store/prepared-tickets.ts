import type { WorkspaceState } from '../../ledger/records/workspace-records'

/** Stands for a prepared write; it carries nothing, and only its identity counts. */
export type PreparedTicket = object

interface PreparedWrite {
  /** The workspace that the write was prepared for. */
  readonly expected: WorkspaceState
  /** The next workspace, as it will be stored. */
  readonly next: WorkspaceState
  /** Absent where nothing but the store's baseline can overtake the write. */
  isCurrent?(): boolean
}

// A write is forgotten with its ticket.
const prepared = new WeakMap<PreparedTicket, PreparedWrite>()

export function issueTicket(write: PreparedWrite): PreparedTicket {
  const ticket = Object.freeze({})
  prepared.set(ticket, write)
  return ticket
}

/** Redeems a ticket once and answers with the workspace to store; raises when it does not fit. */
export function consumePrepared(ticket: PreparedTicket, expected: WorkspaceState): WorkspaceState {
  const write = prepared.get(ticket)
  if (write?.expected !== expected || write.isCurrent?.() === false) throw new Error('Invalid prepared transaction')

  prepared.delete(ticket)
  return write.next
}
