import { afterEach, beforeEach, expect, test } from 'vitest'
import { connectEngine } from '../engine-access/engine'
import { bookedOrderForTests, engineForTests } from '../engine-access/engine-for-tests'
import type { RiskAdjustment, RiskPage } from '../records/risk-records'
import type { WorkspaceState } from '../records/workspace-records'
import { createState } from '../workspace/workspace-state'
import { riskScopedNormalized } from './risk-scope'
import { riskWorkspaceFromScope } from './risk-workspace'

const REGION = '新澳门六合彩'

beforeEach(() => connectEngine(engineForTests()))
afterEach(() => connectEngine(undefined))

const hedges = [
  {
    id: 'a',
    region: REGION,
    family: 'special',
    changes: [
      { number: '01', amount: 3 },
      { number: '02', amount: -1 },
    ],
  },
  {
    id: 'b',
    region: REGION,
    family: '平特',
    changes: [{ selection: '马', beforeEffectiveStakeAmount: 9, afterEffectiveStakeAmount: 2 }],
  },
  { id: 'c', region: '香港六合彩', family: '平尾', changes: [] },
] as unknown as readonly RiskAdjustment[]

function workspace(): WorkspaceState {
  const state = createState()
  const orders = [bookedOrderForTests({ gameplay: '二连肖', selections: ['猪', '狗'], totalAmount: 10 })]
  return {
    ...state,
    ledger: { ...state.ledger, orders },
    riskAdjustments: hedges,
    playThresholds: { [REGION]: { pingTe: 5, pingTail: 0 } },
  }
}

const LINKED = ['二连肖', '三连肖', '四连肖', '五连肖']
const ALL = [...LINKED, '二中二', '三中三', '三中二', '三中二全中', '特串', '连尾', '三连尾', '四连尾', '五连尾']

test.each<[RiskPage | 'all', boolean, readonly string[], readonly string[], number, readonly string[]]>([
  ['all', true, ['平特', '平尾'], ALL, 2, ['a 3', 'b 7']],
  ['special', true, [], [], 0, ['a 3']],
  ['ping', false, ['平特', '平尾'], [], 0, ['b 7']],
  ['zodiac', false, [], LINKED, 2, []],
  ['number', false, [], ['二中二', '三中三'], 0, []],
])('page %s', (page, hasSpecial, thresholdPlays, contentPlays, zodiacs, logs) => {
  const risk = riskWorkspaceFromScope(workspace(), REGION, page)
  expect(risk.special !== null).toBe(hasSpecial)
  expect(risk.thresholdPlays.map(({ play }) => play)).toEqual(thresholdPlays)
  expect(risk.contentPlays.map(({ betType }) => betType)).toEqual(contentPlays)
  expect(risk.linkedZodiacFrequencies).toHaveLength(zodiacs)
  expect([...risk.specialLogs, ...risk.playLogs].map(({ id, totalAmount }) => `${id} ${totalAmount}`)).toEqual(logs)
  expect(risk.thresholds).toEqual({ pingTe: 5, pingTail: 0 })
})

test('a scope narrows all pages', () => {
  const risk = riskWorkspaceFromScope(riskScopedNormalized(workspace(), { orderIds: [] }), REGION)
  expect(risk.contentPlays.every(({ playTotal }) => playTotal === 0)).toBe(true)
  expect(risk.specialLogs).toEqual([])
})
