// Not built yet.
import { html, type TemplateResult } from 'lit-html'
import type { RiskPagePreview } from '../../ledger/records/risk-records'
import type { StatisticsScreen } from './statistics-state'

/** The page of 特码. */
export function specialPage(screen: StatisticsScreen, preview: RiskPagePreview): TemplateResult {
  return html``
}
