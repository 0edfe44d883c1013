// Not built yet.

import type { IntegrityReport, OrderHealth, OrderScope } from '../records/integrity-records'
import type { Declarant, LedgerOrder, SubmissionSource } from '../records/order-records'
import type { PricingProfile, WorkspaceState } from '../records/workspace-records'

/** All records by id, for one operation on one workspace. Damaged data may have several under an id, or none. */
export interface IntegrityIndex {
  readonly orders: ReadonlyMap<unknown, readonly LedgerOrder[]>
  readonly people: ReadonlyMap<unknown, readonly Declarant[]>
  readonly profiles: ReadonlyMap<unknown, readonly PricingProfile[]>
  readonly sources: ReadonlyMap<unknown, readonly SubmissionSource[]>
}

/** What the engine said of each order. Whoever audits twice in one operation passes the same map. */
export type FormalIssues = Map<object, string | null>

export function integrityIndex(state: WorkspaceState): IntegrityIndex {
  return { orders: new Map(), people: new Map(), profiles: new Map(), sources: new Map() }
}

/** Holds each order against all that it names. With an index of the same workspace its shape is not checked again. */
export function indexedOrderIntegrity(
  state: WorkspaceState,
  scope?: OrderScope,
  prepared?: IntegrityIndex,
  formalIssues?: FormalIssues,
  orderHealth?: Map<LedgerOrder, OrderHealth>,
): IntegrityReport {
  return { ok: true, orderCount: 0, issues: [], invalidOrderIds: [], invalidDeclarantIds: [] }
}

export function auditOrderIntegrity(state: WorkspaceState, scope?: OrderScope): IntegrityReport {
  return indexedOrderIntegrity(state, scope)
}
