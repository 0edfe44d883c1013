import { sumOf } from '../facts/sums'
import type { Region } from '../records/draw-regions'
import type { RiskAdjustment, RiskChange, RiskLogEntry, RiskPage, RiskWorkspace } from '../records/risk-records'
import type { WorkspaceState } from '../records/workspace-records'
import { createState } from '../workspace/workspace-state'
import { CONTENT_PLAYS, contentPlays, linkedZodiacFrequencies } from './content-plays'
import { finiteAmount } from './risk-scope'
import { specialRiskFromScope } from './special-risk'
import { thresholdPlay } from './threshold-plays'

/** What a page shows; with special numbers or threshold plays come their logs. */
interface PageContent {
  readonly special: boolean
  readonly threshold: boolean
  readonly content: readonly string[]
}

// biome-ignore format: a table
const PAGES: Readonly<Record<RiskPage | 'all', PageContent>> = {
  all:     { special: true,  threshold: true,  content: CONTENT_PLAYS },
  special: { special: true,  threshold: false, content: [] },
  ping:    { special: false, threshold: true,  content: [] },
  zodiac:  { special: false, threshold: false, content: ['二连肖', '三连肖', '四连肖', '五连肖'] },
  number:  { special: false, threshold: false, content: ['二中二', '三中三'] },
}

export const isRiskPage = (page: string): page is RiskPage => page !== 'all' && Object.hasOwn(PAGES, page)

/** The figures of one page or of all, without asking whether the orders are sound. */
export function riskWorkspaceFromScope(
  scoped: WorkspaceState,
  region: Region,
  page: RiskPage | 'all' = 'all',
): RiskWorkspace {
  const { special, threshold, content } = PAGES[page]
  const plays = contentPlays(scoped, region, content)
  const logs = scoped.riskAdjustments.filter((batch) => batch.region === region).map(logEntry)
  return {
    special: special ? specialRiskFromScope(scoped, region) : null,
    thresholds: scoped.playThresholds[region] ?? { pingTe: 0, pingTail: 0 },
    thresholdPlays: threshold ? [thresholdPlay(scoped, region, '平特'), thresholdPlay(scoped, region, '平尾')] : [],
    contentPlays: plays,
    linkedZodiacFrequencies: linkedZodiacFrequencies(scoped, region, plays),
    specialLogs: special ? logs.filter(({ family }) => family === 'special') : [],
    playLogs: threshold ? logs.filter(({ family }) => family !== 'special') : [],
  }
}

const logEntry = (batch: RiskAdjustment): RiskLogEntry => ({
  ...batch,
  totalAmount: sumOf(batch.changes.map((change) => Math.max(0, finiteAmount(hedgedAmount(change))))),
})

/** Old records tell only what lay there before and after. */
const hedgedAmount = (change: RiskChange): number =>
  change.amount ?? (change.beforeEffectiveStakeAmount ?? 0) - (change.afterEffectiveStakeAmount ?? 0)

/** While orders need a look: no figures, only the combinations, so that the orders can be found. */
export function diagnosticRiskWorkspace(
  scoped: WorkspaceState,
  region: Region,
  page: RiskPage | 'all' = 'all',
): RiskWorkspace {
  const plays = contentPlays({ ...scoped, draws: [] }, region, PAGES[page].content)
  return {
    ...riskWorkspaceFromScope(createState(), region, page),
    contentPlays: plays.map((play) => ({ ...play, actualHousePL: null })),
  }
}
