import type { DeclarantRow } from '../../ledger/declarants/declarant-rows'
import { groupedBy } from '../../ledger/facts/sums'
import { REGIONS, shortRegionName } from '../../ledger/records/draw-regions'
import type {
  Gate,
  SettlementDeclarantRow,
  SettlementOutcome,
  SettlementSummary,
} from '../../ledger/records/settlement-records'
import type { SettlementProjection } from '../../ledger/settlement/settlement-projection'
import { pricingNameMap } from '../shell/current-view'
import type { DetailProjection, DetailScreen, SettlementRow } from './detail-state'

/** A settled scope; with the rows of its orders where the worker has made them already. */
export interface SettledScope extends SettlementProjection {
  readonly detailOrderRows?: readonly DeclarantRow[]
}

/** What both panes show, worked out of a settled scope. */
export function detailProjection(
  { page, activeDetailIds }: Pick<DetailScreen, 'page' | 'activeDetailIds'>,
  settled: SettledScope,
): DetailProjection {
  const { health, detailRows, detailOrderRows } = settled
  const result = soundSettlement(settled)
  const names = new Map<unknown, string>(detailRows.map(({ id, name }) => [id, name]))
  return {
    version: page.intake.capture().version,
    single: activeDetailIds.length === 1,
    outcomes: outcomesOf(settled),
    result,
    settlementRows: settlementPricingRows(result.declarants, pricingNameMap(page)),
    settlementBlocked: result.gates.map((gate) => ({
      name: names.get(gate.declarantId) ?? '',
      text: settlementGateText(gate),
    })),
    invalidOrderCount: health.invalidOrderIds.length,
    settlementIssues: health.issues,
    settlementGates: result.gates.map(settlementGateText).join('\n'),
    waterExpanded: new Set(),
    ...(detailOrderRows && { detailOrderRows }),
    rendered: new Set(),
    scrolls: { orders: 0, settlement: 0 },
    orderModeScrolls: { default: 0, original: 0 },
  }
}

/** The people whose orders are all sound. */
export function eligibleDeclarants({ health, detailRows }: SettlementProjection): readonly string[] {
  const invalid = new Set(health.invalidDeclarantIds)
  return detailRows.map(({ id }) => id).filter((id) => !invalid.has(id))
}

/** An issue that belongs to nobody could be anybody's, so it holds up all. */
export function canSettle(settled: SettlementProjection): boolean {
  return eligibleDeclarants(settled).length > 0 && settled.health.issues.every(({ declarantId }) => declarantId)
}

/** Those with unsound orders are left out: the button for the review tells of them. */
function soundSettlement(settled: SettlementProjection): SettlementSummary {
  if (!canSettle(settled)) return { ok: false, gates: [], declarants: [] }
  const eligible = new Set<unknown>(eligibleDeclarants(settled))
  const { settlement } = settled
  return { ...settlement, gates: settlement.gates.filter(({ declarantId }) => eligible.has(declarantId)) }
}

/** By order id. An unsound order tells its reasons, also while nothing can be settled. */
function outcomesOf(settled: SettlementProjection): DetailProjection['outcomes'] {
  const outcomes = new Map<string, SettlementOutcome>()
  for (const outcome of canSettle(settled) ? settled.outcomes : []) {
    if (outcome.orderId) outcomes.set(outcome.orderId, outcome)
  }
  for (const gates of groupedBy(settled.health.issues, ({ orderId }) => orderId ?? '')) {
    const [{ orderId }] = gates
    if (orderId) outcomes.set(orderId, { orderId, ok: false, gates })
  }
  return outcomes
}

/** A sheet for each person, or for each of its odds. */
export function settlementPricingRows(
  rows: readonly SettlementDeclarantRow[],
  profileNames: ReadonlyMap<string, string>,
): readonly SettlementRow[] {
  return rows.flatMap((row): readonly SettlementRow[] => {
    const { pricingGroups, declarantId, declarantName } = row
    const [first, ...others] = pricingGroups
    if (!first) return [row]
    if (!others.length) return [{ ...row, pricingProfileId: first.pricingProfileId }]
    return pricingGroups.map((group) => {
      const profile = profileNames.get(group.pricingProfileId) || '赔率配置缺失'
      return { ...group, declarantId, declarantName: `${declarantName} · ${profile}` }
    })
  })
}

/** Why somebody cannot be settled, in words. */
export function settlementGateText(gate: Gate): string {
  const issues = gate.issues?.length ? gate.issues : [gate]
  return [...new Set(issues.map(issueText))].join('；')
}

function issueText({ code, reason }: Gate): string {
  if (code !== 'missing-draw') return reason
  const region = REGIONS.find((name) => reason.startsWith(name))
  return `${region ? shortRegionName(region) : ''}未开奖`
}
