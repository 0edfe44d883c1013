// Not built yet.
import { html, type TemplateResult } from 'lit-html'
import type { ListedDeclarant } from '../shell/page-state'
import type { DetailProjection, DetailScreen } from './detail-state'

/** Rows by person and odds. Without `register` all rows are there, for a picture. */
export function detailPricingOrdersMarkup(
  screen: DetailScreen,
  person: ListedDeclarant,
  outcomes: DetailProjection['outcomes'],
  register?: (part: ListedDeclarant) => TemplateResult,
): TemplateResult {
  return html``
}

export function refreshDetailSequences(screen: DetailScreen): void {}

export function mountDetailWindows(
  screen: DetailScreen,
  people: readonly ListedDeclarant[],
  outcomes: DetailProjection['outcomes'],
  single: boolean,
): void {}

export function releaseDetailWindows(screen: DetailScreen): void {}

/** Rows may have changed their heights. */
export function scheduleDetailWindows(screen: DetailScreen): void {}

export function alignDetailPrefixes(screen: DetailScreen): void {}

/** Scrolls to an order; nothing when it is not listed. */
export function locateDetailOrder(screen: DetailScreen, id: string): HTMLElement | undefined {
  return undefined
}
