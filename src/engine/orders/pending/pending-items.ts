// Not built yet.
import type { SemanticRecognitionSession } from '../../recognition/session-records'
import type { NavigablePendingItem, PendingItem, PendingNavigationItem } from '../wire-records'
import type { ManualOrderDraft } from './manual-order-drafts'

/** The open items, and the way from question to question. */

export function pendingOf(
  drafts: readonly ManualOrderDraft[],
  session: SemanticRecognitionSession,
  sourceText: string,
): readonly PendingItem[] {
  return []
}

export function pendingNavigationItems(
  source: string,
  pending: readonly NavigablePendingItem[],
): PendingNavigationItem[] {
  return []
}

/** Where the user stands after the text was read again; -1 is before the first question. */
export function blockingItemAnchorIndex(
  active: PendingNavigationItem | null | undefined,
  nextItems: readonly PendingNavigationItem[],
): number {
  return -1
}
