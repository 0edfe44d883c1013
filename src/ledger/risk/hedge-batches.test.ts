/*
 * Exercises the confirming and restoring of hedges, for special numbers and for the plays 平特 and
 * 平尾. A confirmed hedge is spread over the stakes of concrete orders and appended to
 * riskAdjustments; a restore takes back the last one or all of them. Each success answers with a
 * new state to carry on from, and a refusal hands back the state it got. Amounts are either given
 * by hand or come from a preview, whose changes are tied to their draft.
 */
import { afterEach, beforeEach, expect, test } from 'vitest'
import { connectEngine } from '../engine-access/engine'
import { engineForTests } from '../engine-access/engine-for-tests'
import type { OrderScope } from '../records/integrity-records'
import type { HedgeChange, RiskAdjustment } from '../records/risk-records'
import type { WorkspaceState } from '../records/workspace-records'
import { setPlayRiskThresholds, setRiskLimit, setRiskRounding } from '../settings/common-settings'
import {
  confirmPlayRiskHedges,
  confirmSpecialHedges,
  restorePlayRiskHedges,
  restoreSpecialHedges,
} from './hedge-batches'
import { previewPlayThresholdHedges, previewSpecialHedges } from './hedge-drafts'
import { workspaceOf } from './hedges-for-tests'

const REGION = '新澳门六合彩'

beforeEach(() => connectEngine(engineForTests()))
afterEach(() => connectEngine(undefined))

/**
 * Number 07 has 300 in this region, 200 from the second place of a and 100 from b; the 900 of f
 * belong to another region and must not count. 马 has 110 under two names of one play, and tail 3
 * has 70.
 */
const workspace = workspaceOf(
  { id: 'a', selections: ['12', '07'], amount: 200 },
  { id: 'b', selections: ['07'], amount: 100 },
  { id: 'c', gameplay: '平特', selections: ['马'], amount: 60 },
  { id: 'd', gameplay: '平特带主肖', selections: ['马'], amount: 50 },
  { id: 'e', gameplay: '平尾', selections: ['3'], amount: 70 },
  { id: 'f', selections: ['07'], amount: 900, region: '香港六合彩' },
)

/** `07 a.1=200 b.0=50`: what was taken from which place of which order. */
const told = ({ family, allocations = [] }: RiskAdjustment) =>
  [family, ...allocations.map(({ orderId, selectionIndex, amount }) => `${orderId}.${selectionIndex}=${amount}`)].join(
    ' ',
  )

const hedge07 = (amount: number): readonly HedgeChange[] => [{ number: '07', amount }]

test('a hedge takes from the first orders first, and never twice', () => {
  const first = confirmSpecialHedges(workspace, REGION, hedge07(250), {})
  expect(first).toMatchObject({ ok: true, count: 1 })
  expect(first.state.riskAdjustments).toEqual([
    {
      id: expect.stringMatching(/^risk-/),
      region: REGION,
      family: 'special',
      changes: [{ number: '07', amount: 250 }],
      allocations: [
        { orderId: 'a', selectionIndex: 1, selection: '07', amount: 200, family: 'special' },
        { orderId: 'b', selectionIndex: 0, selection: '07', amount: 50, family: 'special' },
      ],
      orderIds: ['a', 'b'],
      orderSnapshots: Object.fromEntries(
        workspace.ledger.orders.slice(0, 2).map((order) => [order.id, JSON.stringify(order)]),
      ),
      confirmedAt: expect.any(String),
      text: '07=250',
    },
  ])

  // Of the 300 on 07, 250 are gone, so 50 are left and 60 is refused.
  const tooMuch = confirmSpecialHedges(first.state, REGION, hedge07(60), {})
  expect(tooMuch).toEqual({ ok: false, state: first.state, reason: '调单金额超过当前范围可抛余量' })
  // Two changes for one number share what is left: 20 and 30 just use up the 50, and are kept as
  // separate takings from b.
  const twice = [...hedge07(20), ...hedge07(30)]
  expect(confirmSpecialHedges(first.state, REGION, twice, {}).state.riskAdjustments.map(told)).toEqual([
    'special a.1=200 b.0=50',
    'special b.0=20 b.0=30',
  ])
})

/**
 * It has no allocations, so nothing tells which orders it took from.
 */
const OLD = { id: 'old', region: REGION, family: 'special', changes: [{ number: '07', amount: 5 }], confirmedAt: '' }

test.each<[string, readonly HedgeChange[], object, string]>([
  ['a damaged workspace', hedge07(5), { draws: {} }, '开奖结果列表格式损坏'],
  ['an unsound order', hedge07(5), { declarants: [] }, '当前范围含待核对订单，不能调单'],
  ['nothing', [], {}, '当前没有待确认调单'],
  ['an amount of nothing', hedge07(0), {}, '调单金额或玩法无效'],
  ['no amount', hedge07(Number.NaN), {}, '调单金额或玩法无效'],
  ['an old hedge on it', hedge07(5), { riskAdjustments: [OLD] }, '历史调单没有可验证的订单归属，请先恢复该项'],
  ['a number without stakes', [{ number: '08', amount: 5 }], {}, '调单金额超过当前范围可抛余量'],
  ['an unknown token', [{ number: '07', amount: 5, draftToken: 'x' }], {}, '调单草稿已失效，请重新计算'],
])('refused: %s', (_, changes, damage, reason) => {
  const state = { ...workspace, ...damage } as WorkspaceState
  const answer = confirmSpecialHedges(state, REGION, changes, {})
  expect(answer).toMatchObject({ ok: false, reason: expect.stringContaining(reason) })
  expect(answer.state).toBe(state)
})

test('a suggestion serves once, alone, and takes the limit along', () => {
  const limited = setRiskLimit(workspaceOf({ selections: ['07'], amount: 96 }), REGION, 100).state
  const state = setRiskRounding(limited, 100).state
  // Two previews of one state are two drafts, and changes of both in one call are refused. That
  // refusal does not use up the first, which is confirmed next.
  const [{ changes }, other] = [previewSpecialHedges(state, REGION), previewSpecialHedges(state, REGION)]
  const stale = { ok: false, reason: '调单草稿已失效，请重新计算' }
  expect(confirmSpecialHedges(state, REGION, [...changes, ...other.changes])).toMatchObject(stale)

  // 96 are there, and rounding asks for 100.
  const confirmed = confirmSpecialHedges(state, REGION, changes, undefined, { clearRiskLimit: true })
  // Only the stake that exists is booked, while the text keeps the suggested 100.
  expect(confirmed.state.riskAdjustments.map(told)).toEqual(['special 0.0=96'])
  expect(confirmed.state.riskAdjustments[0]?.text).toBe('07=100')
  expect(confirmed.state.riskLimits).toEqual({ [REGION]: null })
  // This state still holds no hedge, so what refuses the second try is the used draft and not a
  // lack of stakes.
  expect(confirmSpecialHedges(state, REGION, changes)).toMatchObject(stale)
})

test('平特 and 平尾 are suggested together and confirmed one by one', () => {
  let { state } = setPlayRiskThresholds(workspace, REGION, { pingTe: 20, pingTail: 40 })
  for (const play of ['平特', '平尾']) {
    const draft = previewPlayThresholdHedges(state, REGION, {})
    const own = draft.ok ? draft.changes.filter((change) => change.play === play) : []
    const confirmed = confirmPlayRiskHedges(state, REGION, own, {})
    expect(confirmed).toMatchObject({ ok: true, count: 1 })
    state = confirmed.state
  }
  // 110 on 马 less the threshold of 20 makes 90, which is 60 from c and 30 from d; 70 on tail 3
  // less 40 makes 30.
  expect(state.riskAdjustments.map(told)).toEqual(['平特 c.0=60 d.0=30', '平尾 e.0=30'])
  expect(state.riskAdjustments[1]?.changes).toEqual([
    { selection: '3', amount: 30, beforeEffectiveStakeAmount: 30, afterEffectiveStakeAmount: 0 },
  ])

  // Here false takes back just the last hedge, and the threshold of its play drops to 0 while the
  // other stays. The final check starts from state again, not from last.state, and so finds both
  // hedges.
  const last = restorePlayRiskHedges(state, REGION, false, {})
  expect(last).toMatchObject({ ok: true, count: 1, families: ['平尾'] })
  expect(last.state.playThresholds).toEqual({ [REGION]: { pingTe: 20, pingTail: 0 } })
  expect(restorePlayRiskHedges(state, REGION, true, {})).toMatchObject({ count: 2, families: ['平特', '平尾'] })
})

/** 250 of 07, then 5 of 12 from the first order alone. */
function hedgedWorkspace(): WorkspaceState {
  const { state } = confirmSpecialHedges(setRiskLimit(workspace, REGION, 9).state, REGION, hedge07(250), {})
  return confirmSpecialHedges(state, REGION, [{ number: '12', amount: 5 }], {}).state
}

const { ledger } = workspace
/**
 * Order b gave to the first hedge but not to the second, so this edit blocks restoring all, yet
 * not restoring the last.
 */
const edit = {
  ledger: { ...ledger, orders: ledger.orders.map((order) => (order.id === 'b' ? { ...order, amount: 99 } : order)) },
}
const CHANGED = '调单目标或范围已改变，无法安全恢复'

// An empty scope is not the same as none: the old hedge can be restored with undefined, but is not
// found with {}. The scope of b alone is refused because the first hedge also took 200 from a.
test.each<[string, object, boolean, OrderScope | undefined, string]>([
  ['the last', {}, false, {}, '07=250'],
  ['all', {}, true, {}, ''],
  ['the last, after an edit of another order', edit, false, {}, '07=250'],
  ['all, after an edit', edit, true, {}, CHANGED],
  ['those of one order, which gave only a part', {}, true, { orderIds: ['b'] }, CHANGED],
  ['an old hedge', { riskAdjustments: [OLD] }, true, undefined, ''],
  ['an old hedge in a scope', { riskAdjustments: [OLD] }, true, {}, '没有可恢复的调单'],
  ['none', { riskAdjustments: [] }, true, {}, '没有可恢复的调单'],
])('restore %s', (_, difference, all, scope, expected) => {
  const state = { ...hedgedWorkspace(), ...difference }
  const answer = restoreSpecialHedges(state, REGION, all, scope)
  // Joins the texts of the hedges that remain, so an empty string says that none is left.
  expect(answer.ok ? answer.state.riskAdjustments.map(({ text }) => text).join(' ') : answer.reason).toBe(expected)
  // Even restoring one of two hedges clears the limit of 9 that hedgedWorkspace set.
  if (answer.ok) expect(answer.state.riskLimits).toEqual({ [REGION]: null })
  else expect(answer.state).toBe(state)
})
