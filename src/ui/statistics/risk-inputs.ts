// Not built yet.
import type { RiskWorkspace } from '../../ledger/records/risk-records'
import { riskWorkspace } from '../../ledger/risk/risk-pages'
import { RISK_SCOPE, type StatisticsScreen } from './statistics-state'

export type RiskInputId = 'specialRiskLimit' | 'specialRiskRatio' | 'pingTeThreshold' | 'pingTailThreshold'

/** An input at one moment; it tells later whether the user typed on. */
export interface RiskInputTicket {
  readonly key: string
  readonly version: number
  readonly text: string
}

export function captureRiskInput(screen: StatisticsScreen, id: RiskInputId): RiskInputTicket {
  return { key: '', version: 0, text: '' }
}

export function riskInputValue(screen: StatisticsScreen, id: RiskInputId): string {
  return ''
}

/** After a page was drawn: shows what was typed for this region, else what is stored. */
export function syncRiskInput(screen: StatisticsScreen, id: RiskInputId, stored: number | null): void {}

/** Applies what was typed since the last frame. Everything that reads the risk does this first. */
export function flushSpecialInput(screen: StatisticsScreen): void {}

/** All pages of the chosen region, after an audit. */
export function riskData(screen: StatisticsScreen): RiskWorkspace {
  flushSpecialInput(screen)
  return riskWorkspace(screen.page.state, screen.selectedRiskRegion, RISK_SCOPE)
}
