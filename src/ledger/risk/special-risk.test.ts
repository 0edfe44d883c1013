import { afterEach, beforeEach, expect, test, vi } from 'vitest'
import { connectEngine } from '../engine-access/engine'
import { engineForTests } from '../engine-access/engine-for-tests'
import type { LedgerOrder } from '../records/order-records'
import type { RiskAdjustment, SpecialRisk } from '../records/risk-records'
import type { WorkspaceState } from '../records/workspace-records'
import { chooseSpecialTier } from '../settings/pricing-profiles'
import { booksForTests, DRAW_FOR_TESTS } from '../workspace/books-for-tests'
import { specialRiskFromScope, statistics } from './special-risk'

const REGION = '新澳门六合彩'

beforeEach(() => {
  vi.setSystemTime('2026-10-17T21:35:00+08:00')
  connectEngine(engineForTests())
})
afterEach(() => connectEngine(undefined))

/** 特码 at 47 and 4 percent of water; 07 is drawn. */
const workspaceOf = (...orders: Partial<LedgerOrder>[]): WorkspaceState =>
  chooseSpecialTier(booksForTests(orders, { draws: [DRAW_FOR_TESTS] }), 'default-pricing-profile', {
    ...{ odds: 47, waterPercent: 4 },
  }).state

const hedged = (state: WorkspaceState, number: string, amount: number): WorkspaceState => ({
  ...state,
  riskAdjustments: [{ region: REGION, family: 'special', changes: [{ number, amount }] } as unknown as RiskAdjustment],
})

/** `07 300 -13716 #1`: stake, what the house keeps if it is drawn, rank. */
const told = ({ rows }: SpecialRisk, count: number) =>
  rows.slice(0, count).map(({ number, amount, profit, rank }) => `${number} ${amount} ${profit} #${rank}`)

test('an empty ledger', () => {
  const risk = specialRiskFromScope({ ...workspaceOf(), draws: [] }, REGION)
  expect(risk).toMatchObject({ totalStake: 0, actualHousePL: 0, lossLimit: null, pending: [] })
  expect(risk.rows).toHaveLength(49)
  expect(told(risk, 2)).toEqual(['01 0 0 #1', '02 0 0 #2'])
  expect(risk.rows[48]).toMatchObject({ number: '49', rank: 49, attributes: { zodiac2026: '马' } })
})

const stakes = workspaceOf(
  { selections: ['12', '07'], amount: 100 },
  { selections: ['07'], amount: 200 },
  { selections: ['08'], amount: 500, region: '香港六合彩' },
  { selections: ['08'], amount: 500, status: 'settled' },
  { selections: ['08'], amount: 500, gameplay: '平码' },
)

test('the highest stake first', () => {
  const risk = specialRiskFromScope(stakes, REGION)
  expect(told(risk, 3)).toEqual(['07 300 -13716 #1', '12 100 -4316 #2', '01 0 384 #3'])
  expect(risk).toMatchObject({ totalStake: 400, actualHousePL: -13716, pricing: { odds: 47, waterPercent: 4 } })
})

test('a hedge takes no more than there is', () => {
  const risk = specialRiskFromScope(hedged(stakes, '12', 150), REGION)
  expect(risk.totalStake).toBe(300)
  expect(told(risk, 2)).toEqual(['07 300 -13812 #1', '01 0 288 #2'])
})

test('without odds the numbers have their own order, and no profit', () => {
  const risk = specialRiskFromScope({ ...stakes, pricingProfiles: booksForTests().pricingProfiles }, REGION)
  expect(told(risk, 3)).toEqual(['07 300 null #7', '12 100 null #12', '01 0 null #1'])
  expect(risk).toMatchObject({ pricing: null, pending: [], actualHousePL: null })
})

test('statistics are told only of sound orders', () => {
  const isUnowned = {
    ok: false,
    rows: [],
    issues: expect.arrayContaining([expect.objectContaining({ code: 'invalid-declarant' })]),
  }
  expect(statistics({ ...stakes, declarants: [] })).toEqual(isUnowned)
  expect(statistics(stakes, '老澳门六合彩')).toMatchObject({ ok: true, rows: { length: 49 } })
})
