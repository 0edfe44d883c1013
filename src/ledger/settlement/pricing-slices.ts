import { mainZodiacForOrder } from '../engine-access/engine'
import { sameAmount } from '../facts/amounts'
import { pricingPlay, selectedNumbers } from '../facts/order-plays'
import { canonicalOrderPlay } from '../facts/plays'
import type { LedgerOrder } from '../records/order-records'
import type { DecidedOutcome, PricingSlice } from '../records/settlement-records'
import type { DrawRecord, ImpactScope } from '../records/workspace-records'
import { chosenValues, drawnBalls, zodiacsOf } from './outcome-rules'

/** An order split by bet type, still without odds. Raises when its parts do not make up its total. */
export function pricingOutcomeSlices(
  order: LedgerOrder,
  draw: DrawRecord,
  outcome: DecidedOutcome,
  scope?: ImpactScope,
): readonly PricingSlice[] {
  const play = canonicalOrderPlay(order.gameplay)
  if (play === '平特') return slicesByBetType(order, zodiacBets(order, draw, scope))
  if (play === '三中二') return slicesByBetType(order, threeNumberBets(order, draw, scope))

  const parts = outcome.slices ?? [{ fact: order, outcome }]
  return parts.map(({ fact, outcome: { winningStake } }) =>
    sliceOf(order, pricingPlay(fact), fact.totalAmount, winningStake),
  )
}

/** A part of an order that costs its amount once. */
interface UnitBet {
  readonly betType: string
  readonly won: boolean
}

/** The main zodiac has odds of its own. */
function zodiacBets(order: LedgerOrder, draw: DrawRecord, scope: ImpactScope): readonly UnitBet[] {
  const mainZodiac = mainZodiacForOrder(order)
  const drawn = zodiacsOf(drawnBalls(draw, scope).all, order)
  return chosenValues(order).map((zodiac) => ({
    betType: zodiac === mainZodiac ? '平特一肖带主肖' : '平特一肖',
    won: drawn.includes(zodiac),
  }))
}

/** Two of three numbers win, and all three win at better odds. */
function threeNumberBets(order: LedgerOrder, draw: DrawRecord, scope: ImpactScope): readonly UnitBet[] {
  const { regular } = drawnBalls(draw, scope)
  const combinations = order.generatedCombinations?.length ? order.generatedCombinations : [order.selections]
  return combinations.map((selections) => {
    const hits = selectedNumbers({ ...order, selections }).filter((number) => regular.includes(number)).length
    return { betType: hits === 3 ? '三中二全中' : '三中二', won: hits >= 2 }
  })
}

function slicesByBetType(order: LedgerOrder, bets: readonly UnitBet[]): readonly PricingSlice[] {
  const betTypes = [...new Set(bets.map(({ betType }) => betType))]
  const slices = betTypes.map((betType) => {
    const own = bets.filter((bet) => bet.betType === betType)
    const winners = own.filter(({ won }) => won)
    return sliceOf(order, betType, own.length * order.amount, winners.length * order.amount)
  })
  // What was paid beyond the single bets can only be told apart where all have the same odds.
  if (slices.length === 1) return slices.map((slice) => ({ ...slice, validStakeAmount: order.totalAmount }))

  const stake = slices.reduce((sum, { validStakeAmount }) => sum + validStakeAmount, 0)
  if (!sameAmount(order.totalAmount, stake)) throw new Error('这组订单的总额与各项金额不一致，请核对后兑奖')
  return slices
}

function sliceOf(
  { pricingProfileId }: LedgerOrder,
  betType: string,
  validStakeAmount: number,
  winningStakeAmount: number,
): PricingSlice {
  return {
    betType,
    validStakeAmount,
    winningStakeAmount,
    won: winningStakeAmount > 0,
    ...(pricingProfileId && { pricingProfileId }),
    effectiveOdds: null,
    waterRatePercent: null,
  }
}
