/*
 * Checks how rounded water and payouts are shared among orders. The cases cover the shares of
 * single orders, their sum over a whole group, and which slices are rounded together. Expected
 * shares depend on the order of the details, since each gets what it adds to the rounded running
 * total.
 */
import { expect, test } from 'vitest'
import { wholeYuan } from '../facts/amounts'
import type { SettlementDetail } from '../records/settlement-records'
import { allocateSettlementMoney, payoutOf, waterOf } from './money-allocation'

/** Orders of a single slice; each has won on all of its stake. */
const detailsOf = (
  betType: string,
  stakes: readonly number[],
  effectiveOdds: number,
  waterRatePercent: number,
  pricingProfileId = 'A',
) =>
  stakes.map((stake, index) => {
    // Winning and valid stake are equal, so the water and payout of a slice rest on the same sum.
    const amounts = { validStakeAmount: stake, winningStakeAmount: stake, won: true }
    const slice = { betType, ...amounts, pricingProfileId, effectiveOdds, waterRatePercent }
    // The cast is needed because only part of a SettlementDetail is filled in: the members that
    // the allocation reads.
    return { orderId: `${index}`, validStakeAmount: stake, pricingSlices: [slice] } as unknown as SettlementDetail
  })

// In the first row water runs up to 0.4, 0.8 and 1.2, rounded 0, 1 and 1, so the shares are 0, 1
// and 0. In the second, 1.9 becomes 2 and 28.5 becomes 29, which leaves 27 for the second order.
test.each<[string, readonly number[], number, number, readonly number[], readonly number[]]>([
  ['特码', [10, 10, 10], 47, 4, [0, 1, 0], [470, 470, 470]],
  ['包单数', [1, 14], 1.9, 0, [0, 0], [2, 27]], // 28.5 in all; added up share by share it would be a little less
  ['包单数', [15], 4.1, 4.1, [1], [62]], // 61.5, which no binary fraction is
])('%s on %j at %d and %d percent', (betType, stakes, odds, percent, water, payout) => {
  const { details, waterGroups } = allocateSettlementMoney(detailsOf(betType, stakes, odds, percent))

  expect(details.map(({ waterAmount }) => waterAmount)).toEqual(water)
  expect(details.map(({ payoutAmount }) => payoutAmount)).toEqual(payout)
  expect(details.map(({ profit }) => profit)).toEqual(
    stakes.map((stake, i) => stake - (water[i] ?? 0) - (payout[i] ?? 0)),
  )
  expect(waterGroups).toHaveLength(1)
})

test('the shares of a group add up to the amount that the sheet shows for it', () => {
  // Runs odds from 1.05 to 21 and water from 0.1 to 40 percent, with stakes that are partly
  // fractions, so that many totals fall close to a rounding edge.
  for (let step = 1; step <= 400; step++) {
    const [odds, percent] = [1 + step / 20, step / 10]
    const stakes = [0.1, 0.7, 5, step, 12.5, 3.3]
    const { details, waterGroups } = allocateSettlementMoney(detailsOf('特码', stakes, odds, percent))
    const sumOf = (key: 'waterAmount' | 'payoutAmount') => details.reduce((sum, detail) => sum + (detail[key] ?? 0), 0)

    // The stake of the water group serves for the payout too, because every slice here has won in
    // full and shares one bet type and odds.
    const total = waterGroups[0]?.validStakeAmount ?? 0
    expect(sumOf('waterAmount')).toBe(wholeYuan(waterOf(total, { waterRatePercent: percent })))
    expect(sumOf('payoutAmount')).toBe(wholeYuan(payoutOf(total, { effectiveOdds: odds })))
  }
})

test('water is counted per group of plays, payouts per bet type', () => {
  // The bet types and odds differ, but both plays map to 连肖 at 4 percent, so their water forms one
  // group of 10 + 10.
  const details = [...detailsOf('二连肖', [10], 4, 4), ...detailsOf('三连肖带主肖', [10], 8.5, 4)]
  const { waterGroups } = allocateSettlementMoney(details)
  expect(waterGroups.map(({ betType, validStakeAmount }) => [betType, validStakeAmount])).toEqual([['连肖', 20]])
})

// 10 at 1.05 and 5 percent are 10.5 and 0.5; rounded together, the second order would get what is left over.
test.each<[string, Parameters<typeof detailsOf>, readonly number[], readonly number[]]>([
  ['another play', ['包单数', [10], 1.05, 5], [1, 1], [11, 11]],
  ['another odds profile', ['特码', [10], 1.05, 5, 'B'], [1, 1], [11, 11]],
  ['other odds and water', ['特码', [10], 1.25, 25], [1, 3], [11, 13]],
])('%s is rounded apart', (_, other, water, payout) => {
  // The first order gets 11 and 1 on its own. In one group with an equal second order, 21 and 1
  // would leave that one 10 and 0. In the last row 12.5 and 2.5 round to 13 and 3.
  const { details } = allocateSettlementMoney([...detailsOf('特码', [10], 1.05, 5), ...detailsOf(...other)])
  expect(details.map(({ waterAmount }) => waterAmount)).toEqual(water)
  expect(details.map(({ payoutAmount }) => payoutAmount)).toEqual(payout)
})
