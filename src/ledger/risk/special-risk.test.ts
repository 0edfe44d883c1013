import { afterEach, beforeEach, expect, test, vi } from 'vitest'
import { connectEngine } from '../engine-access/engine'
import { bookedOrderForTests, engineForTests } from '../engine-access/engine-for-tests'
import type { LedgerOrder } from '../records/order-records'
import type { RiskAdjustment, SpecialRisk } from '../records/risk-records'
import type { DrawRecord, WorkspaceState } from '../records/workspace-records'
import { createState } from '../workspace/workspace-state'
import { specialRiskFromScope, statistics } from './special-risk'

const REGION = '新澳门六合彩'

beforeEach(() => {
  vi.setSystemTime('2026-10-17T21:35:00+08:00')
  connectEngine(engineForTests())
})
afterEach(() => connectEngine(undefined))

/** 特码 at 47 and 4 percent of water; 07 is drawn. */
function workspaceOf(...orders: Partial<LedgerOrder>[]): WorkspaceState {
  const state = createState()
  const [profile] = state.pricingProfiles.profiles
  const special = { betType: '特码', odds: 47, waterPercent: 4 }
  const draw = { region: REGION, issue: '290', drawDate: '2026-10-17', numbers: [1, 2, 3, 4, 5, 6, 7] }
  return {
    ...state,
    pricingProfiles: { profiles: [{ ...profile, config: { rules: { 特码: special } } }] },
    draws: [draw as unknown as DrawRecord],
    ledger: { ...state.ledger, orders: orders.map(bookedOrderForTests) },
  } as unknown as WorkspaceState
}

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
  const risk = specialRiskFromScope({ ...stakes, pricingProfiles: createState().pricingProfiles }, REGION)
  expect(told(risk, 3)).toEqual(['07 300 null #7', '12 100 null #12', '01 0 null #1'])
  expect(risk).toMatchObject({ pricing: null, pending: [], actualHousePL: null })
})

test('statistics are told only of sound orders', () => {
  const isUnowned = {
    ok: false,
    rows: [],
    issues: expect.arrayContaining([expect.objectContaining({ code: 'invalid-declarant' })]),
  }
  expect(statistics(stakes)).toEqual(isUnowned)
  expect(statistics(stakes, '老澳门六合彩')).toMatchObject({ ok: true, rows: { length: 49 } })
})
