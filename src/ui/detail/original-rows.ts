// Not built yet.
import { html, type TemplateResult } from 'lit-html'
import type { ListedDeclarant, OrderRow } from '../shell/page-state'
import type { RowRange } from './detail-rows'
import type { DetailProjection } from './detail-state'

/** The first row of each message, with all its rows. */
export function originalDetailEntries(items: readonly OrderRow[]): readonly OrderRow[] {
  return items
}

/** A row per message. */
export function detailOriginalOrdersMarkup(
  person: ListedDeclarant,
  outcomes: DetailProjection['outcomes'],
  range?: RowRange,
): TemplateResult {
  return html``
}
