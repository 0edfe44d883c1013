// Not built yet.

import type { LedgerOrder, SubmissionSource } from '../records/order-records'
import type { WorkspaceState } from '../records/workspace-records'

/** The file in which orders go from device to device. */
export interface OrderExportFile {
  readonly version: 'android-formal-orders.v2'
  readonly contractVersion: string
  readonly orders: readonly LedgerOrder[]
  readonly submissionSources: readonly SubmissionSource[]
}

/** The text of such a file. */
export function exportDeclarants(state: WorkspaceState, declarantIds: readonly string[] = []): string {
  return ''
}
