/*
 * Builds the one `screen` object that the statistics share and returns the two calls open to the
 * rest of the app. Handlers and drawing functions receive this same object and change it in place,
 * so it must not be replaced by a copy.
 */
import { DEFAULT_REGION } from '../../ledger/records/draw-regions'
import type { Page, StatisticsPort } from '../shell/page-state'
import { playHedging } from './play-hedging'
import { riskCopies } from './risk-copies'
import { roundingSwitches } from './rounding-switches'
import { specialHedging } from './special-hedging'
import { renderStats, renderStatsProjection, scheduleStatsRender } from './statistics-page'
import type { StatisticsEvents, StatisticsScreen } from './statistics-state'

/** All that the pages of the statistics listen to. */
const events = (screen: StatisticsScreen): StatisticsEvents => ({
  ...specialHedging(screen),
  ...playHedging(screen),
  ...roundingSwitches(screen),
  ...riskCopies(screen),
})

export function startStatistics(page: Page): StatisticsPort {
  // Without a statistics screen both calls do nothing, so callers need not ask first.
  if (!page.primaryScreens.includes('stats')) return { renderStats: () => {}, forgetAfterClear: () => {} }

  let on: StatisticsEvents | undefined
  const screen: StatisticsScreen = {
    page,
    // Made at the first reading, since `events` needs the finished `screen`. Later readings return
    // the same handlers.
    get on() {
      on ??= events(screen)
      return on
    },
    selectedRiskRegion: DEFAULT_REGION,
    activeRiskTab: 'special',
    selectedRiskNumber: null,
    specialRatioPoints: null,
    pingPendingDrafts: [],
    requestedRiskRoundingUnit: page.state.pendingHedgeRounding,
    typed: {
      riskInputVersions: new Map(),
      riskInputDrafts: new Map(),
      clearedRiskInputs: new Map(),
      riskInputQueued: false,
    },
    frame: undefined,
    // The arrow looks up `screen` only when called, and can be passed bare to
    // `requestAnimationFrame`.
    show: () => renderStats(screen),
    showSoon: () => scheduleStatsRender(screen),
    showPreview: (preview) => renderStatsProjection(screen, preview),
  }

  return {
    renderStats: screen.showSoon,
    // The reset holds even while the section is inactive and `show` draws nothing.
    forgetAfterClear: () => {
      screen.pingPendingDrafts = []
      screen.selectedRiskNumber = null
      screen.show()
    },
  }
}
