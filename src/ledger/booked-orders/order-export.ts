import type { LedgerOrder, SubmissionSource } from '../records/order-records'
import type { Ledger, WorkspaceState } from '../records/workspace-records'
import { normalizeState } from '../workspace/workspace-state'

/** The file in which orders go from device to device. */
interface OrderExportFile {
  readonly version: 'android-formal-orders.v2'
  readonly contractVersion: string
  readonly orders: readonly LedgerOrder[]
  readonly submissionSources: readonly SubmissionSource[]
}

/** The text of such a file: all orders of some people as they are stored, with the messages that they came from. */
export function exportDeclarants(state: WorkspaceState, declarantIds: readonly string[] = []): string {
  const { ledger } = normalizeState(state)
  // A ledger of another form is written as it is, and may lack its lists.
  const { orders = [], submissionSources = [] }: Partial<Ledger> = ledger
  const people = new Set(declarantIds)
  const chosen = orders.filter(({ declarantId }) => people.has(declarantId))
  const sourceIds = new Set(chosen.map(({ submissionSourceId }) => submissionSourceId))
  const file: OrderExportFile = {
    version: 'android-formal-orders.v2',
    contractVersion: ledger.contractVersion,
    orders: chosen,
    submissionSources: submissionSources.filter(({ id }) => sourceIds.has(id)),
  }
  return JSON.stringify(file, null, 2)
}
