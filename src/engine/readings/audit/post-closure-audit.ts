// Not built yet.

import type { SemanticGateLedgerEntry, SemanticGateStage } from './gate-audit'
import type { SignedOrder } from './result-signature'

/** One closed piece of business as a stage hands it on. */
export interface SemanticClosureItem {
  readonly closureId: string
  readonly businessSignature: string
}

export interface SemanticPostClosureCheckpoint {
  readonly stage: Extract<SemanticGateStage, 'projection' | 'adapter' | 'facade' | 'declarant-policy' | 'submission'>
  readonly items: readonly SemanticClosureItem[]
}

export interface SemanticPostClosureAudit {
  /** All blocking, all conflicts between stages. */
  readonly ledger: readonly SemanticGateLedgerEntry[]
  readonly adapterClosedOrderDeletionCount: number
  readonly adapterUnexpectedOrderAdditionCount: number
  readonly facadeClosedOrderDeletionCount: number
  readonly declarantPolicyClosedOrderDeletionCount: number
  readonly closedOrderSubmissionExclusionCount: number
  readonly postClosureBusinessSignatureDriftCount: number
  readonly postClosureOrderReorderingCount: number
  readonly readOnly: true
}

/** An order of the session, as far as the audit reads it. */
export interface AuditedOrder extends SignedOrder {
  readonly id: string
}

/** A review item, as far as the audit reads it. */
export interface AuditedReviewItem {
  readonly reviewReasonCode?: string | undefined
  readonly nickname?: string | undefined
  readonly sourceStart?: number | undefined
  readonly sourceEnd?: number | undefined
}

/** What every stage behind the projection handed on in one recognition. */
export interface SemanticAuthorityChainInput {
  readonly closureIds: readonly string[]
  readonly projection: readonly SemanticClosureItem[]
  readonly adapter: readonly SemanticClosureItem[]
  readonly resultClosureIds: readonly string[]
  readonly mappingResults: readonly SemanticClosureItem[]
  readonly formalAdapter: readonly SemanticClosureItem[]
  readonly adapterResults: readonly SemanticClosureItem[]
  readonly facadeOrders: readonly AuditedOrder[]
  readonly policyOrders: readonly AuditedOrder[]
  readonly policyClassified: readonly AuditedReviewItem[]
}

/** Whether the stages keep each closure as often as expected, unchanged, in its order, and add none. */
export function auditSemanticPostClosureAuthority(input: {
  readonly closureIds: readonly string[]
  readonly checkpoints: readonly SemanticPostClosureCheckpoint[]
}): SemanticPostClosureAudit {
  return nothingFound()
}

/** The same from the projection to the orders that would be submitted. */
export function auditSemanticRecognitionAuthorityChain(input: SemanticAuthorityChainInput): SemanticPostClosureAudit {
  return nothingFound()
}

const nothingFound = (): SemanticPostClosureAudit => ({
  ledger: [],
  adapterClosedOrderDeletionCount: 0,
  adapterUnexpectedOrderAdditionCount: 0,
  facadeClosedOrderDeletionCount: 0,
  declarantPolicyClosedOrderDeletionCount: 0,
  closedOrderSubmissionExclusionCount: 0,
  postClosureBusinessSignatureDriftCount: 0,
  postClosureOrderReorderingCount: 0,
  readOnly: true,
})
