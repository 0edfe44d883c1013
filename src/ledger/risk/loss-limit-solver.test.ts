import { assert, integer, property, record, uniqueArray } from 'fast-check'
import { expect, test } from 'vitest'
import { sumOf } from '../facts/sums'
import type { EffectivePricing, HedgeChange, SpecialRiskRow } from '../records/risk-records'
import { specialLimitChanges } from './loss-limit-solver'

/** 07=300: stakes as the risk page lists them. */
function rowsOf(stakes: string, { odds, waterPercent }: EffectivePricing): readonly SpecialRiskRow[] {
  const rows = stakes.split(' ').map((stake) => ({ number: stake.slice(0, 2), amount: Number(stake.slice(3)) }))
  const kept = sumOf(rows.map(({ amount }) => amount)) * (1 - waterPercent / 100)
  return rows.map((row) => ({ ...row, profit: kept - row.amount * odds })) as unknown as readonly SpecialRiskRow[]
}

const told = (changes: readonly HedgeChange[]) => changes.map(({ number, amount }) => `${number}=${amount}`).join(' ')

test.each([
  ['07=300 12=100', 1000, 1, '07=278 12=78'],
  ['07=300 12=100', 1000, 10, '07=280 12=80'],
  ['07=300 12=100', 1000, 100, '07=300 12=100'],
  ['07=300 12=100', 20000, 1, ''], // no number costs that much
  ['07=300 12=100', 13700, 1, ''], // 07 costs just that
  ['07=96 12=0', 100, 1, '07=94'],
  ['07=96 12=0', 100, 100, '07=100'], // more than there is
  ['07=96 12=4', 100, 10, '07=90'],
  ['07=300 12=100', null, 1, ''],
  ['07=300 12=100', 0, 1, ''],
])('%s, at most %s lost, in steps of %s: %s', (stakes, limit, unit, hedges) => {
  const pricing = { odds: 47, waterPercent: 0 }
  expect(told(specialLimitChanges(rowsOf(stakes, pricing), pricing, limit, unit))).toBe(hedges)
})

test('no number costs more than the limit, and no hedge could be a yuan less', () => {
  const anyStakes = uniqueArray(integer({ min: 1, max: 5000 }), { minLength: 1, maxLength: 20 })
  const anyTerms = record({ odds: integer({ min: 40, max: 49 }), waterPercent: integer({ min: 0, max: 12 }) })
  assert(
    property(anyStakes, anyTerms, integer({ min: 1, max: 100_000 }), (amounts, pricing, limit) => {
      const highestFirst = amounts.toSorted((left, right) => right - left)
      const stakes = highestFirst.map((amount, index) => `${index + 10}=${amount}`).join(' ')
      const rows = rowsOf(stakes, pricing)
      const hedges = new Map(specialLimitChanges(rows, pricing, limit, 1).map(({ number, amount }) => [number, amount]))

      const left = rows.map(({ number, amount }) => amount - (hedges.get(number) ?? 0))
      const cost = (stake: number, total: number) =>
        stake * pricing.odds - total * (1 - pricing.waterPercent / 100) - limit
      expect(Math.max(...left.map((stake) => cost(stake, sumOf(left))))).toBeLessThan(1e-6)
      const hedged = left.filter((_, index) => hedges.has(rows[index]?.number ?? ''))
      for (const stake of hedged) expect(cost(stake + 1, sumOf(left) + 1)).toBeGreaterThan(-1e-6)
    }),
  )
})
