// Not built yet.

import { auditOrderIntegrity } from '../integrity/integrity-audit'
import type { Region } from '../records/draw-regions'
import type { IntegrityIssue, OrderScope } from '../records/integrity-records'
import type { SpecialRisk, SpecialRiskRow } from '../records/risk-records'
import type { WorkspaceState } from '../records/workspace-records'
import { riskScopedState } from './risk-scope'

/** What still lies on each special number after its hedges; the first place is empty, so that each has its own. */
export function effectiveSpecialAmounts(state: WorkspaceState, region: Region): readonly number[] {
  return Array.from({ length: 50 }, () => 0)
}

export function specialRows(state: WorkspaceState, region: Region): readonly SpecialRiskRow[] {
  return []
}

export function specialRiskFromScope(scoped: WorkspaceState, region: Region): SpecialRisk {
  const rows = specialRows(scoped, region)
  return { totalStake: 0, pricing: null, lossLimit: null, rows, pending: [], actualHousePL: null }
}

export type SpecialStatistics =
  | { readonly ok: true; readonly rows: readonly SpecialRiskRow[] }
  | { readonly ok: false; readonly rows: readonly never[]; readonly issues: readonly IntegrityIssue[] }

/** The special numbers of a region, once its orders have passed the audit. */
export function statistics(
  state: WorkspaceState,
  region: Region = '新澳门六合彩',
  scope?: OrderScope,
): SpecialStatistics {
  const { ok, issues } = auditOrderIntegrity(state, { ...scope, region })
  return ok ? { ok, rows: specialRows(riskScopedState(state, scope), region) } : { ok, rows: [], issues }
}
