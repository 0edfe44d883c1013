import { currentDraw } from '../draws/current-draws'
import { attributes } from '../engine-access/engine'
import { selectedNumbers, specialNumberOrder } from '../facts/order-plays'
import { activeOrders } from '../facts/order-scope'
import { effectivePricing } from '../facts/pricing'
import { sumOf } from '../facts/sums'
import { DEFAULT_REGION, type Region } from '../records/draw-regions'
import type { IntegrityIssue, OrderScope } from '../records/integrity-records'
import type { SpecialHedgeDraft, SpecialRisk, SpecialRiskRow } from '../records/risk-records'
import type { WorkspaceState } from '../records/workspace-records'
import { specialLimitChanges } from './loss-limit-solver'
import { auditedRiskScope, finiteAmount } from './risk-scope'

/** What still lies on each special number after its hedges; the first place is empty, so that each has its own. */
function effectiveSpecialAmounts(state: WorkspaceState, region: Region): readonly number[] {
  const amounts = Array.from({ length: 50 }, () => 0)
  for (const order of activeOrders(state, region).filter(specialNumberOrder)) {
    for (const number of selectedNumbers(order)) amounts[number] = (amounts[number] ?? 0) + finiteAmount(order.amount)
  }

  const hedges = state.riskAdjustments.filter((batch) => batch.region === region && batch.family === 'special')
  for (const { number, amount } of hedges.flatMap(({ changes }) => changes)) {
    const stake = amounts[Number(number)]
    if (stake !== undefined) amounts[Number(number)] = Math.max(0, stake - finiteAmount(amount))
  }
  return amounts
}

/** The 49 numbers, the highest stake first. */
export function specialRows(state: WorkspaceState, region: Region): readonly SpecialRiskRow[] {
  const [, ...amounts] = effectiveSpecialAmounts(state, region)
  const total = sumOf(amounts)
  const pricing = effectivePricing(state, '特码')
  const profitOf = (amount: number) =>
    pricing ? total - amount * pricing.odds - (total * pricing.waterPercent) / 100 : null

  const numbers = amounts.map((amount, index) => ({ number: index + 1, amount, profit: profitOf(amount) }))
  // Sorting keeps equal numbers in their order; without odds that is all of them.
  const worstFirst = numbers.toSorted((left, right) => (left.profit ?? 0) - (right.profit ?? 0))
  return worstFirst
    .map(({ number, ...row }, index) => ({
      number: String(number).padStart(2, '0'),
      ...row,
      rank: index + 1,
      attributes: attributes(number),
    }))
    .sort((left, right) => right.amount - left.amount || Number(left.number) - Number(right.number))
}

export function specialRiskFromScope(scoped: WorkspaceState, region: Region): SpecialRisk {
  const rows = specialRows(scoped, region)
  const totalStake = sumOf(rows.map(({ amount }) => amount))
  const pricing = effectivePricing(scoped, '特码') ?? null
  const lossLimit = scoped.riskLimits[region] ?? null
  const pending = specialLimitChanges(rows, pricing, lossLimit, scoped.pendingHedgeRounding ?? 1)

  const drawn = currentDraw(scoped, region)?.numbers[6]
  const drawnRow = rows.find(({ number }) => Number(number) === drawn)
  const actualHousePL = totalStake === 0 ? 0 : (drawnRow?.profit ?? null)
  return { totalStake, pricing, lossLimit, rows, pending, actualHousePL }
}

type SpecialStatistics =
  | { readonly ok: true; readonly rows: readonly SpecialRiskRow[] }
  | { readonly ok: false; readonly rows: readonly never[]; readonly issues: readonly IntegrityIssue[] }

/** The special numbers of a region, once its orders have passed the audit. */
export function statistics(
  state: WorkspaceState,
  region: Region = DEFAULT_REGION,
  scope?: OrderScope,
): SpecialStatistics {
  const { ok, issues, scoped } = auditedRiskScope(state, region, scope)
  return ok ? { ok, rows: specialRows(scoped, region) } : { ok, rows: [], issues }
}

/** No hedge is suggested on orders that need a look first. */
export function unauditedSpecialDraft(issues: readonly IntegrityIssue[]): SpecialHedgeDraft {
  const reason = '当前范围含待核对订单，不能计算调单'
  return { ok: false, reason, issues, current: null, adjusted: null, changes: [] }
}
