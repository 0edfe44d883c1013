import type { LedgerOrder, SubmissionSource } from '../../ledger/records/order-records'
import type { Ledger, WorkspaceState } from '../../ledger/records/workspace-records'

/** A workspace on its way to where an earlier one is held: orders and messages that stand there are named by their place. */
export interface WorkspaceChange extends Omit<WorkspaceState, 'ledger'> {
  readonly ledger: Omit<Ledger, 'orders' | 'submissionSources'> & {
    readonly orders: readonly (LedgerOrder | number)[]
    readonly submissionSources: readonly (SubmissionSource | number)[]
  }
}

export function changeSince({ ledger: held }: WorkspaceState, next: WorkspaceState): WorkspaceChange {
  const { ledger } = next
  const orders = named(held.orders, ledger.orders)
  return {
    ...next,
    ledger: { ...ledger, orders, submissionSources: named(held.submissionSources, ledger.submissionSources) },
  }
}

/** The workspace that a change leads to. It shares its records with the one that is held. */
export function changed({ ledger: held }: WorkspaceState, change: WorkspaceChange): WorkspaceState {
  const { ledger } = change
  const orders = found(held.orders, ledger.orders)
  return {
    ...change,
    ledger: { ...ledger, orders, submissionSources: found(held.submissionSources, ledger.submissionSources) },
  }
}

function named<Row extends object>(held: readonly Row[], rows: readonly Row[]): readonly (Row | number)[] {
  const places = new Map(held.map((row, place) => [row, place]))
  return rows.map((row) => places.get(row) ?? row)
}

function found<Row extends object>(held: readonly Row[], rows: readonly (Row | number)[]): readonly Row[] {
  return rows.map((row) => {
    const known = typeof row === 'number' ? held[row] : row
    if (!known) throw new Error('Recognition context unavailable')
    return known
  })
}
