import { currentDraw } from '../draws/current-draws'
import { drawImpactScope } from '../facts/draw-impact'
import { factPricingKey } from '../facts/order-plays'
import { effectivePricing } from '../facts/pricing'
import type { Region } from '../records/draw-regions'
import type { LedgerOrder } from '../records/order-records'
import type { PricingSlice } from '../records/settlement-records'
import type { DrawRecord, ImpactScope, WorkspaceState } from '../records/workspace-records'
import { orderOutcome, partOfOrder } from '../settlement/order-outcome'
import { pricingOutcomeSlices } from '../settlement/pricing-slices'

/** What the house keeps of these orders at the default odds; nothing when one of them cannot be told. */
export function riskHouseProfit(state: WorkspaceState, region: Region, orders: readonly LedgerOrder[]): number | null {
  const staked = orders.filter(({ totalAmount }) => totalAmount > 0)
  if (!staked.length) return 0
  const draw = currentDraw(state, region)
  if (!draw) return null

  let profit = 0
  for (const order of staked) {
    const slices = slicesOf(order, draw, drawImpactScope(state, order))
    if (!slices) return null
    for (const { betType, validStakeAmount, winningStakeAmount } of slices) {
      const pricing = effectivePricing(state, factPricingKey(order, betType))
      if (!pricing) return null
      profit += validStakeAmount - (validStakeAmount * pricing.waterPercent) / 100 - winningStakeAmount * pricing.odds
    }
  }
  return profit
}

function slicesOf(order: LedgerOrder, draw: DrawRecord, scope: ImpactScope): readonly PricingSlice[] | undefined {
  const outcome = orderOutcome(order, draw, scope)
  if (!outcome.ok) return undefined
  try {
    return pricingOutcomeSlices(order, draw, outcome, scope)
  } catch {
    return undefined
  }
}

/** Tells whether a play on these selections wins. */
export type RiskJudge = (play: string, selections: readonly string[]) => boolean

/**
 * The judge of each order. Orders with the same zodiac table, for which the same drawn numbers count, have the same one;
 * so whoever keeps judges in a set asks no question twice.
 */
export function riskJudges(state: WorkspaceState, region: Region): (order: LedgerOrder) => RiskJudge {
  const draw = currentDraw(state, region)
  const judges = new Map<string, RiskJudge>()
  return (order) => {
    const scope = drawImpactScope(state, order)
    const key = JSON.stringify([scope, order.attributeContextId])
    const judge = judges.get(key) ?? ((play, selections) => riskSelectionWon(draw, play, selections, scope, order))
    judges.set(key, judge)
    return judge
  }
}

/** Would these selections alone win, by the zodiac table of the order that they stand for? */
function riskSelectionWon(
  draw: DrawRecord | null,
  play: string,
  selections: readonly string[],
  scope: ImpactScope,
  order: LedgerOrder,
): boolean {
  if (!draw) return false
  const outcome = orderOutcome(partOfOrder(order, play, selections, 1), draw, scope)
  return outcome.ok && outcome.won
}
