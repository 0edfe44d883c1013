// Not built yet.

import type { NormalizationReview } from '../records/integrity-records'
import type { WorkspaceState } from '../records/workspace-records'

export function auditLedgerNormalization(state: WorkspaceState): NormalizationReview {
  return { ok: true, requiresReview: false, requiresUpgrade: false, entries: [], reason: null }
}

/** Why nothing may be written before the ledger is upgraded. */
export function ledgerWriteIssue(state: WorkspaceState): string | null {
  const { requiresUpgrade, reason } = auditLedgerNormalization(state)
  return requiresUpgrade ? reason : null
}
