import { roundHalfUp } from '../facts/amounts'
import { sumOf } from '../facts/sums'
import type { EffectivePricing, HedgeChange, SpecialRiskRow } from '../records/risk-records'

/** The least hedge after which no special number costs the house more than the limit. The highest stakes come first. */
export function specialLimitChanges(
  rows: readonly SpecialRiskRow[],
  pricing: EffectivePricing | null,
  limit: number | null,
  unit: number,
): readonly HedgeChange[] {
  if (!pricing || !isAboveZero(limit) || !isAboveZero(pricing.odds)) return []
  const terms = { odds: pricing.odds, retained: 1 - pricing.waterPercent / 100, limit }
  const isExceeded = rows.some(({ profit }) => profit !== null && profit < -limit - BINARY_DUST)
  if (!isExceeded || !Number.isFinite(terms.retained)) return []

  const stakes = rows.filter(({ amount }) => amount > 0)
  const ceiling = commonCeiling(stakes, terms)
  const cut = stakes.map(({ number, amount }) => {
    const excess = exactSpecialHedgeAmount(Math.max(0, amount - ceiling))
    return { number, amount, hedge: Math.min(amount, excess) }
  })
  const hedged = sufficientHedges(cut, terms).filter(({ hedge }) => hedge > 0)
  // Solved to the yuan and only then rounded: so a rounded hedge may exceed the stake.
  const changes = hedged.map(({ number, hedge }) => ({ number, amount: hedge }))
  return roundSpecialHedgeChanges(changes, unit)
}

/** What binary fractions may add to an amount. */
const BINARY_DUST = 1e-9

const isAboveZero = (value: number | null): value is number => value !== null && Number.isFinite(value) && value > 0

interface LimitTerms {
  readonly odds: number
  /** The part of every stake that is left after water. */
  readonly retained: number
  readonly limit: number
}

/** The height to which the largest stakes must all be cut, so that any of them, if drawn, costs just the limit. */
function commonCeiling(stakes: readonly SpecialRiskRow[], { odds, retained, limit }: LimitTerms): number {
  let ceiling = 0
  let uncut = sumOf(stakes.map(({ amount }) => amount))
  for (const [index, { amount }] of stakes.entries()) {
    uncut -= amount
    // What a yuan on each of the cut numbers costs when one of them is drawn.
    const cost = odds - retained * (index + 1)
    if (cost <= 0) continue

    ceiling = Math.max(0, (limit + retained * uncut) / cost)
    if (ceiling >= (stakes[index + 1]?.amount ?? 0)) break
  }
  return ceiling
}

interface HedgedStake {
  readonly number: string
  readonly amount: number
  readonly hedge: number
}

/** Each hedge takes from what the house earns on all other numbers, so these may need a little more in turn. */
function sufficientHedges(
  stakes: readonly HedgedStake[],
  { odds, retained, limit }: LimitTerms,
): readonly HedgedStake[] {
  if (retained < 0) return stakes

  let hedged = stakes
  for (let pass = 0; pass < MAX_PASSES; pass++) {
    const earned = retained * sumOf(hedged.map(({ amount, hedge }) => amount - hedge))
    const next = hedged.map((stake) => {
      const needed = exactSpecialHedgeAmount(Math.max(0, (odds * stake.amount - earned - limit) / odds))
      return { ...stake, hedge: Math.max(stake.hedge, Math.min(stake.amount, needed)) }
    })
    if (next.every(({ hedge }, index) => hedge === hedged[index]?.hedge)) break
    hedged = next
  }
  return hedged
}

const MAX_PASSES = 10_000

/** To a whole yuan upwards, but for what binary fractions add. */
function exactSpecialHedgeAmount(raw: number): number {
  return Math.ceil(raw - BINARY_DUST)
}

/** To the nearest multiple of 10 or 100; what becomes nothing is dropped. */
function roundSpecialHedgeChanges(changes: readonly HedgeChange[], unit: number | null): readonly HedgeChange[] {
  if (unit !== 10 && unit !== 100) return changes
  return changes
    .map((change) => ({ ...change, amount: roundHalfUp(change.amount / unit) * unit }))
    .filter(({ amount }) => amount > 0)
}
