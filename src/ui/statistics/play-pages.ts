// Not built yet.
import { html, type TemplateResult } from 'lit-html'
import type { RiskPagePreview } from '../../ledger/records/risk-records'
import type { StatisticsScreen } from './statistics-state'

/** 平特 and 平尾. */
export function pingPage(screen: StatisticsScreen, preview: RiskPagePreview): TemplateResult {
  return html``
}

/** 连肖. */
export function zodiacPage(screen: StatisticsScreen, preview: RiskPagePreview): TemplateResult {
  return html``
}

/** 连码. */
export function numberPage(screen: StatisticsScreen, preview: RiskPagePreview): TemplateResult {
  return html``
}
