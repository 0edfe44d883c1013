// Not built yet.
import { html, type TemplateResult } from 'lit-html'
import type { PendingNavigationItem } from '../../engine/orders/wire-records'
import type { DraftPendingItem } from '../../ledger/records/workspace-records'

/** A question with its places. */
export function pendingRow(
  item: DraftPendingItem,
  targets: readonly PendingNavigationItem[],
  text: string,
  attachmentEntry?: TemplateResult,
): TemplateResult {
  return html``
}

export function isAttachmentPending(item: DraftPendingItem): boolean {
  return false
}
