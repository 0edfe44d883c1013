/*
 * Settles one order against a draw. The order must first pass its health check, then it is judged,
 * split into slices by bet type, given odds and turned into money. Failures up to that point
 * return gates and no detail. Missing odds are milder: the result is still `ok` and shows whether
 * the order won, but its money is null and `settlementReady` is false.
 */
import { presentationForOrders } from '../engine-access/order-presentations'
import { drawImpactScope } from '../facts/draw-impact'
import { displayedSelections, factPricingKey, pricingPlay } from '../facts/order-plays'
import { effectivePricing } from '../facts/pricing'
import { sumOf } from '../facts/sums'
import type { OrderHealth } from '../records/integrity-records'
import type { LedgerOrder } from '../records/order-records'
import type {
  DecidedOutcome,
  Gate,
  PricingSlice,
  SettlementDetail,
  SettlementOutcome,
} from '../records/settlement-records'
import type { DrawRecord, WorkspaceState } from '../records/workspace-records'
import { isPriced, moneyOf, payoutOf, waterOf } from './money-allocation'
import { orderOutcome, winningText } from './order-outcome'
import { pricingOutcomeSlices } from './pricing-slices'

/** An order in money, not yet rounded, or what keeps it from being settled. */
export function settleOrderDetail(
  normalized: WorkspaceState,
  order: LedgerOrder,
  draw: DrawRecord | null,
  orderHealth: OrderHealth,
): SettlementOutcome {
  const hasProfile = normalized.pricingProfiles.profiles.some(({ id }) => id === order.pricingProfileId)
  // Even where the odds were deleted, the user may see whether the order won.
  const onlyLacksOdds = !hasProfile && orderHealth.issues.every(({ code }) => code === 'missing-pricing-profile')
  // An unhealthy order goes on only if a draw exists and the lost profile is its sole trouble.
  // Without a draw its own issues are reported rather than the missing draw.
  if (!orderHealth.ok && !(draw && onlyLacksOdds)) return unsettled(order, orderHealth.issues)
  if (!draw) return unsettled(order, [{ code: 'missing-draw', reason: `${order.region}尚未录入当前开奖结果` }])

  // The same scope goes to the judgement and to the slices; with different ones their winning
  // stakes could disagree.
  const scope = drawImpactScope(normalized, order)
  const outcome = orderOutcome(order, draw, scope)
  if (!outcome.ok) return unsettled(order, [{ code: 'missing-settlement-rule', reason: outcome.reason }])

  let slices: readonly PricingSlice[]
  // Splitting throws when the parts do not make up the total. Here that becomes a gate, so the
  // caller gets a result for this order instead of an exception.
  try {
    slices = pricingOutcomeSlices(order, draw, outcome, scope).map((slice) => withPricing(normalized, order, slice))
  } catch (error) {
    const reason = error instanceof Error && error.message ? error.message : '订单计价类别无法确定'
    return unsettled(order, [{ code: 'invalid-order', reason }])
  }

  const detail = settlementDetailOf(order, outcome, slices)
  const { winningStakeAmount, waterAmount, payout, profit } = detail
  // Unknown money is null and counts as 0 here, so an order without odds passes; only infinite or
  // NaN amounts are stopped.
  if (![winningStakeAmount, waterAmount ?? 0, payout ?? 0, profit ?? 0].every(Number.isFinite)) {
    return unsettled(order, [{ code: 'calculation-overflow', reason: '金额计算超出可表示范围，未完成兑奖' }])
  }

  // One slice without odds is enough to hold the order back, and only the first such slice is
  // named.
  const unpriced = slices.find((slice) => !isPriced(slice))
  const gate = unpriced && {
    code: hasProfile ? 'missing-pricing' : 'missing-pricing-profile',
    reason: `${unpriced.betType}缺少有效赔率或水位`,
  }
  return { orderId: order.id, ok: true, settlementReady: !gate, gates: gate ? [gate] : [], detail }
}

const unsettled = ({ id }: LedgerOrder, gates: readonly Gate[]): SettlementOutcome => ({
  orderId: id,
  ok: false,
  gates,
})

function withPricing(state: WorkspaceState, order: LedgerOrder, slice: PricingSlice): PricingSlice {
  const { pricingProfileId } = slice
  // Odds are looked up by the bet type of the slice, as parts of one order can have different
  // odds. If none are found the slice keeps its nulls.
  const pricing = pricingProfileId && effectivePricing(state, factPricingKey(order, slice.betType), pricingProfileId)
  return pricing ? { ...slice, effectiveOdds: pricing.odds, waterRatePercent: pricing.waterPercent } : slice
}

function settlementDetailOf(
  order: LedgerOrder,
  outcome: DecidedOutcome,
  pricingSlices: readonly PricingSlice[],
): SettlementDetail {
  // An order without a group is its own parent.
  const { id: orderId, groupId, pricingProfileId, totalAmount } = order
  const { won, winningStake, matchedSelections, detail } = outcome
  const betType = pricingPlay(order)
  return {
    orderId,
    parentOrderId: groupId || orderId,
    presentation: presentationForOrders([order]),
    displayedSelections: displayedSelections(order),
    matchedSelections,
    winningText: winningText(betType, outcome),
    betType,
    validStakeAmount: totalAmount,
    outcome: won ? 'won' : 'lost',
    won,
    ...(pricingProfileId && { pricingProfileId }),
    pricingSlices,
    winningStakeAmount: winningStake,
    ...pricedMoney(totalAmount, pricingSlices),
    detail,
  }
}

/** All of it hangs on the odds of every slice. */
function pricedMoney(stake: number, slices: readonly PricingSlice[]) {
  const priced = slices.filter(isPriced)
  const [first] = priced
  // All or nothing: a sum over some slices would look like the result of the order. No slices at
  // all also means unknown money.
  if (!first || priced.length < slices.length) {
    return { effectiveOdds: null, waterRatePercent: null, ...UNKNOWN_MONEY }
  }

  // Water is reckoned on what was staked, payout on what won. With slices of 10 won from 10 and 10
  // won from 20, water goes by 10 and 20, payout by 10 and 10.
  const water = sumOf(priced.map((slice) => waterOf(slice.validStakeAmount, slice)))
  const payout = sumOf(priced.map((slice) => payoutOf(slice.winningStakeAmount, slice)))
  // The order shows the odds of its first slice; the sums above use those of each slice.
  const { effectiveOdds, waterRatePercent } = first
  return { effectiveOdds, waterRatePercent, ...moneyOf(stake, water, payout) }
}

/**
 * Null rather than 0, which would say that nothing is owed.
 */
const UNKNOWN_MONEY = { waterAmount: null, payout: null, payoutAmount: null, profit: null }
