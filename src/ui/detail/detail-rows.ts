// Not built yet.
import { html, type TemplateResult } from 'lit-html'
import type { ListedDeclarant } from '../shell/page-state'
import type { DetailProjection } from './detail-state'

/** Some of the rows, with the totals that each message has among all of them. */
export interface RowRange {
  readonly start: number
  readonly end: number
  readonly groups: ReadonlyMap<string, { readonly total: number; readonly lastIndex: number }>
}

/** A row per order. */
export function detailOrdersMarkup(
  person: ListedDeclarant,
  outcomes: DetailProjection['outcomes'],
  range?: RowRange,
): TemplateResult {
  return html``
}
