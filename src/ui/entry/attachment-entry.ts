// Not built yet.
import { html, type TemplateResult } from 'lit-html'
import type { DraftPendingItem } from '../../ledger/records/workspace-records'
import type { EntryScreen } from './entry-state'

/** What a picture said, typed in. */
export function attachmentEntry(screen: EntryScreen, item: DraftPendingItem): TemplateResult {
  return html``
}
