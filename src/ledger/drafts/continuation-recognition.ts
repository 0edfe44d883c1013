// Not built yet.

import type { DraftContinuation } from '../records/continuation-records'
import type { LedgerOrder, RecognisedOrder } from '../records/order-records'
import { continuationFailure, type Outcome } from '../records/outcome'
import type { RecognitionView, WorkspaceState } from '../records/workspace-records'
import type { Recognition } from './fresh-recognition'

/** Leftovers read together with their message. */
export interface ContinuationReading {
  readonly continuation: DraftContinuation
  readonly view: RecognitionView
  readonly recognitionSignature: string
  readonly rulesVersion: string
  /** Which booked order each recognised one stands for. */
  readonly matched: ReadonlyMap<RecognisedOrder, LedgerOrder>
  readonly newFacts: readonly RecognisedOrder[]
  /** Messages of which a part is still open; their booked orders must not change. */
  readonly protectedGroupIds: ReadonlySet<string>
}

/** Once only the senders' names are left, the text counts as new. */
export type ContinuationRecognition = Outcome<ContinuationReading> | { readonly fresh: WorkspaceState }

export function continuationRecognition(workspace: WorkspaceState, text: string): ContinuationRecognition {
  return continuationFailure(workspace)
}

export function recognizeContinuation(workspace: WorkspaceState, text: string): Recognition {
  return continuationFailure(workspace)
}
