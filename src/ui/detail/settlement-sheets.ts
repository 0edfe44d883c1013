// Not built yet.
import { html, type TemplateResult } from 'lit-html'
import type { DetailScreen, SettlementRow } from './detail-state'

/** A sheet as it will be pasted into the chat. */
export function settlementDisplayMarkup(screen: DetailScreen, row: SettlementRow): TemplateResult {
  return html``
}

export function settlementDisplayText(screen: DetailScreen, row: SettlementRow): string {
  return row.copyText
}

export function renderSettlementPane(screen: DetailScreen): void {}
