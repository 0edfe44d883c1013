// Not built yet.

import type { DraftContext } from '../records/order-records'
import { type Outcome, refuse } from '../records/outcome'
import type { RecognitionView, WorkspaceState } from '../records/workspace-records'

export interface RecognitionOptions {
  /** Reads the text by itself, also when leftovers stand in the editor. */
  readonly ignoreContinuation?: boolean
  /** Time and zodiac table to read by, in place of the draft's. */
  readonly originalContext?: DraftContext | null
}

export type Recognition = Outcome<{
  view: RecognitionView
  recognitionSignature: string
  rulesVersion: string
}>

/** A text read by itself: draft orders, and questions about all that is none. */
export function recognizeFreshSource(
  state: WorkspaceState,
  source: string,
  options?: Pick<RecognitionOptions, 'originalContext'>,
): Recognition {
  return refuse(state, '尚未实现')
}
