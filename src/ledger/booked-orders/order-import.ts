// Not built yet.

import { type Outcome, type Plan, refuse } from '../records/outcome'
import type { WorkspaceState } from '../records/workspace-records'
import type { DestructivePlan, ImportIssue } from '../workspace/two-step-plans'

/**
 * Answers each call with the same refusal and reads neither the state nor the text, so no plan and
 * no token come from here.
 */
export function previewImport(state: WorkspaceState, encoded: string): Plan<DestructivePlan<'import-orders'>> {
  return { ok: false, reason: '尚未实现' }
}

export function confirmImport(
  state: WorkspaceState,
  token: string,
): Outcome<{ inserted: number; duplicates: number; rejected: number; issues: readonly ImportIssue[] }> {
  return refuse(state, '尚未实现')
}
