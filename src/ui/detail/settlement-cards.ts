// Not built yet.
import { html, type TemplateResult } from 'lit-html'
import type { DetailScreen, SettlementRow } from './detail-state'

/** A sheet as a card, to be shared as a picture. */
export function formSettlementCard(screen: DetailScreen, row: SettlementRow): TemplateResult {
  return html``
}
