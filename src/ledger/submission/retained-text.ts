// Not built yet.

import type { LedgerOrder, RecognisedOrder, SubmissionSource } from '../records/order-records'
import { continuationFailure, type Outcome } from '../records/outcome'
import type { DraftPendingItem, WorkspaceState } from '../records/workspace-records'

/** What was left open, and all that ties it to what was booked. */
export interface Retention {
  /** The text in which the open items have their places. */
  readonly document: string
  readonly pending: readonly DraftPendingItem[]
  readonly source: SubmissionSource
  readonly orders: readonly LedgerOrder[]
  readonly accepted: readonly RecognisedOrder[]
}

/** Puts what was left open back into the draft. */
export function retainSubmission(state: WorkspaceState, retention: Retention): Outcome {
  return continuationFailure(state)
}
