import { attributeContextAt, knownContext } from '../engine-access/engine'
import { now } from '../records/clock-and-ids'
import type { DraftContext } from '../records/order-records'
import type { WorkspaceState } from '../records/workspace-records'

/** Time and zodiac table of a draft, kept until it is booked or emptied. Raises when its table cannot be had. */
export function draftContext(
  state: WorkspaceState,
  sourceText: string,
  override?: DraftContext | null,
): DraftContext | null {
  const context = override ?? state.draftContext
  if (context) {
    if (!knownContext(context.attributeContextId)) throw new Error('原单年度依据不可验证，未改用当前年度')
    return context
  }
  if (!sourceText.trim()) return null

  const createdAt = now()
  return { createdAt, attributeContextId: attributeContextAt(Date.parse(createdAt)).id }
}
