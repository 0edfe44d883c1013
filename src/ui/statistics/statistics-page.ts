// Not built yet.
import type { RiskPagePreview } from '../../ledger/records/risk-records'
import type { StatisticsScreen } from './statistics-state'

/** One page asked for and drawn, while the screen is shown. */
export function renderStats(screen: StatisticsScreen): void {}

export function scheduleStatsRender(screen: StatisticsScreen): void {}

export function renderStatsProjection(screen: StatisticsScreen, preview: RiskPagePreview): void {}
