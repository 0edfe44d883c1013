// Not built yet.

import type { DraftContext } from '../records/order-records'
import type { WorkspaceState } from '../records/workspace-records'

/** Time and zodiac table of a draft, kept until it is booked or emptied. Raises when its table cannot be had. */
export function draftContext(
  state: WorkspaceState,
  sourceText: string,
  override?: DraftContext | null,
): DraftContext | null {
  return null
}
