/** Which orders are meant. What is left out does not narrow; a list without a text matches nothing. */
export interface OrderScope {
  readonly orderIds?: unknown
  readonly declarantIds?: unknown
  readonly region?: string
}

/** Why an order cannot stand as it is. */
export interface FactIssue {
  readonly code: string
  readonly reason: string
}

/** One finding of an audit. */
export interface IntegrityIssue extends FactIssue {
  readonly orderId: string | null
  readonly declarantId: string | null
  readonly region: string | null
  /** The whole submitted text if there is one, else the order's own. */
  readonly sourceText: string
  readonly orderSourceText: string
}

export interface IntegrityReport {
  readonly ok: boolean
  readonly orderCount: number
  readonly issues: readonly IntegrityIssue[]
  readonly invalidOrderIds: readonly (string | null)[]
  readonly invalidDeclarantIds: readonly (string | null)[]
}

/** What an audit found about one order. */
export interface OrderHealth {
  readonly ok: boolean
  readonly issues: readonly IntegrityIssue[]
}

/** May this ledger be written, and what of it needs a look first? */
export interface NormalizationReview {
  readonly ok: boolean
  readonly requiresReview: boolean
  readonly requiresUpgrade: boolean
  readonly entries: readonly NormalizationEntry[]
  readonly reason: string | null
}

export interface NormalizationEntry {
  readonly orderId: string
  readonly groupId: string
  readonly declarantId: string
  readonly gameplay: string
  readonly totalAmount: number
  readonly attributeContextId: string | null
  readonly status: 'requires-review' | 'unchanged'
  readonly problems: readonly string[]
}
