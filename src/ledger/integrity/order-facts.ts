// Not built yet.

import type { FactIssue } from '../records/integrity-records'
import type { RecognisedOrder } from '../records/order-records'

/** Why an order contradicts the rules of its play. */
export function formalOrderFactIssue(order: RecognisedOrder): string | null {
  return null
}

/** Why the engine would not book an order today. */
export function formalContractIssue(order: RecognisedOrder): string | null {
  return null
}

/** Region and facts of an order, asked once for each text within a prepared write. */
export function orderFactIntegrityIssue(order: RecognisedOrder): FactIssue | null {
  return computeOrderFactIntegrityIssue(order)
}

export function computeOrderFactIntegrityIssue(order: RecognisedOrder): FactIssue | null {
  return null
}
