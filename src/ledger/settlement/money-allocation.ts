import { wholeYuan } from '../facts/amounts'
import { settlementWaterBetType } from '../facts/pricing'
import { groupedBy, sumOf } from '../facts/sums'
import type { PricingSlice, SettlementDetail } from '../records/settlement-records'

/** A slice whose odds and water are known. */
interface PricedSlice extends PricingSlice {
  readonly pricingProfileId: string
  readonly effectiveOdds: number
  readonly waterRatePercent: number
}

/** A slice of a settled order with its share of whole yuan. */
export interface AllocationLine extends PricedSlice {
  readonly orderId: string
  readonly waterAmount: number
  /** Only where it won. */
  readonly payoutAmount?: number
}

/** Slices whose water is counted and rounded as one. */
export interface WaterGroup {
  readonly betType: string
  readonly pricingProfileId: string
  readonly validStakeAmount: number
  readonly waterRatePercent: number
  readonly lines: readonly AllocationLine[]
}

export interface SettlementAllocation {
  /** The details that were handed in, with whole amounts. */
  readonly details: readonly SettlementDetail[]
  readonly lines: readonly AllocationLine[]
  readonly waterGroups: readonly WaterGroup[]
}

/** Shares out the rounded water and payout of one declarant, so that the shares add up. */
export function allocateSettlementMoney(details: readonly SettlementDetail[]): SettlementAllocation {
  const waterShare = sharing(waterKey, (slice) => slice.validStakeAmount, waterOf)
  const payoutShare = sharing(payoutKey, (slice) => slice.winningStakeAmount, payoutOf)

  const settled = details.map((detail) => {
    const lines = detail.pricingSlices.filter(isPriced).map(
      (slice): AllocationLine => ({
        ...slice,
        orderId: detail.orderId,
        waterAmount: waterShare(slice),
        ...(slice.won && { payoutAmount: payoutShare(slice) }),
      }),
    )
    const water = sumOf(lines.map(({ waterAmount }) => waterAmount))
    const payout = sumOf(lines.map(({ payoutAmount = 0 }) => payoutAmount))
    return { lines, detail: { ...detail, ...moneyOf(detail.validStakeAmount, water, payout) } }
  })

  const lines = settled.flatMap((order) => order.lines)
  return {
    details: settled.map(({ detail }) => detail),
    lines,
    waterGroups: groupedBy(lines, waterKey).map(waterGroup),
  }
}

export function isPriced(slice: PricingSlice): slice is PricedSlice {
  return slice.effectiveOdds !== null && slice.waterRatePercent !== null
}

const waterKey = ({ pricingProfileId, betType, waterRatePercent }: PricedSlice): string =>
  JSON.stringify([pricingProfileId, settlementWaterBetType(betType), waterRatePercent])

/** Winning slices of one key are paid, and shown, as one. */
export const payoutKey = ({ pricingProfileId, betType, effectiveOdds }: PricedSlice): string =>
  JSON.stringify([pricingProfileId, betType, effectiveOdds])

/** Taken on the whole stake, won or not. */
export const waterOf = (stake: number, { waterRatePercent }: Pick<PricedSlice, 'waterRatePercent'>): number =>
  (stake * waterRatePercent) / 100

/** The odds include the stake. */
export const payoutOf = (stake: number, { effectiveOdds }: Pick<PricedSlice, 'effectiveOdds'>): number =>
  stake * effectiveOdds

/**
 * A group is rounded as a whole, and each slice gets what it adds to that. The stakes are summed, not the money: so the
 * last share always completes the very amount that the sheet shows for the group.
 */
function sharing(
  keyOf: (slice: PricedSlice) => string,
  stakeOf: (slice: PricedSlice) => number,
  money: (stake: number, slice: PricedSlice) => number,
): (slice: PricedSlice) => number {
  const groups = new Map<string, { readonly stake: number; readonly shared: number }>()
  return (slice) => {
    const key = keyOf(slice)
    const before = groups.get(key) ?? { stake: 0, shared: 0 }
    const stake = before.stake + stakeOf(slice)
    const shared = wholeYuan(money(stake, slice))
    groups.set(key, { stake, shared })
    return shared - before.shared
  }
}

function waterGroup(lines: readonly [AllocationLine, ...AllocationLine[]]): WaterGroup {
  const [{ betType, pricingProfileId, waterRatePercent }] = lines
  return {
    betType: settlementWaterBetType(betType),
    pricingProfileId,
    validStakeAmount: sumOf(lines.map(({ validStakeAmount }) => validStakeAmount)),
    waterRatePercent,
    lines,
  }
}

/** What the house takes in, gives back and keeps. */
export function moneyOf(stake: number, waterAmount: number, payout: number) {
  return { waterAmount, payout, payoutAmount: payout, profit: stake - waterAmount - payout }
}
