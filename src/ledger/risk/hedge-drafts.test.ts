import { afterEach, beforeEach, expect, test } from 'vitest'
import type { FormalOrder, PendingItem } from '../../engine/orders/wire-records'
import { connectEngine } from '../engine-access/engine'
import { engineForTests, orderForTests } from '../engine-access/engine-for-tests'
import type { HedgeChange } from '../records/risk-records'
import type { HedgeRounding, WorkspaceState } from '../records/workspace-records'
import { setPlayRiskThresholds, setRiskLimit, setRiskRounding } from '../settings/common-settings'
import { parseSpecialHedge, previewPlayThresholdHedges, previewSpecialHedges } from './hedge-drafts'
import { fittingHedgeDraft, hedgeBasis } from './hedge-tokens'
import { workspaceOf } from './hedges-for-tests'

const REGION = '新澳门六合彩'

beforeEach(() => connectEngine(engineForTests()))
afterEach(() => connectEngine(undefined))

const told = (changes: readonly HedgeChange[]) =>
  changes.map(({ number, play = '', selection = '', amount }) => `${number ?? play + selection}=${amount}`).join(' ')

const stakes = [
  { selections: ['07'], amount: 300 },
  { selections: ['12'], amount: 100 },
]

test('what a limit asks for, and what is left then', () => {
  const draft = previewSpecialHedges(setRiskLimit(workspaceOf(...stakes), REGION, 1000).state, REGION)
  expect(draft).toMatchObject({
    ok: true,
    mode: 'limit',
    current: { total: 400, minProfit: -13700, maxProfit: 400 },
    adjusted: { total: 44, minProfit: -990, maxProfit: 44 },
    projectedRows: expect.arrayContaining([expect.objectContaining({ number: '07', amount: 22 })]),
  })
  expect(told(draft.changes)).toBe('07=278 12=78')
})

test.each<[number, string]>([
  [0.5, '07=150 12=50'],
  [0.004, '07=1'],
  [0.35, '07=105 12=35'],
  [1, '07=300 12=100'],
  [0, '请输入大于0且不超过1的调整点数'],
  [1.5, '请输入大于0且不超过1的调整点数'],
  [Number.NaN, '请输入大于0且不超过1的调整点数'],
])('the part %s of every stake: %s', (ratio, expected) => {
  const rounded = setRiskRounding(workspaceOf(...stakes), 100).state // serves only the limit
  const draft = previewSpecialHedges(rounded, REGION, ratio)
  expect(draft.ok ? told(draft.changes) : draft.reason).toBe(expected)
  expect(draft.current?.total).toBe(400)
})

test.each<[HedgeRounding, string, boolean]>([
  [null, '07=94', false],
  [100, '07=100', true],
])('rounded to %s, a hedge of 96 is %s', (unit, hedges, allowCapped) => {
  const limited = setRiskLimit(workspaceOf({ selections: ['07'], amount: 96 }), REGION, 100).state
  const workspace = setRiskRounding(limited, unit).state
  const { changes } = previewSpecialHedges(workspace, REGION)
  expect(told(changes)).toBe(hedges)
  const draft = fittingHedgeDraft(changes[0]?.draftToken ?? '', hedgeBasis(workspace, REGION), changes)
  expect(draft?.allowCapped).toBe(allowCapped)
})

test('what lies above a threshold, under one token', () => {
  const workspace = workspaceOf(
    { gameplay: '平特', selections: ['马', '牛'], amount: 60 },
    { gameplay: '平特带主肖', selections: ['马'], amount: 50 },
    { gameplay: '平尾', selections: ['3'], amount: 70 },
  )
  const hedgesAt = (pingTe: number, pingTail: number) => {
    const draft = previewPlayThresholdHedges(
      setPlayRiskThresholds(workspace, REGION, { pingTe, pingTail }).state,
      REGION,
    )
    return draft.ok ? draft.changes : []
  }
  expect(told(hedgesAt(60, 20))).toBe('平特马=50 平尾3=50')
  expect(new Set(hedgesAt(60, 20).map(({ draftToken }) => draftToken)).size).toBe(1)
  expect(told(hedgesAt(0, 70))).toBe('')
})

const asked = { start: 0, end: 2, sourceText: '什么', reason: '', reasonCode: '' } as unknown as PendingItem

test.each<[string, { orders?: readonly FormalOrder[]; pending?: readonly PendingItem[] }, string]>([
  [
    '07各100，07.12各5',
    {
      orders: [
        orderForTests({ selections: ['07'], amount: 100, region: '香港六合彩' }),
        orderForTests({ selections: ['07', '12'], amount: 5, start: 7 }),
      ],
    },
    '07=105 12=5',
  ],
  ['平特马10', { orders: [orderForTests({ gameplay: '平特', selections: ['马'] })] }, ''],
  ['特码07', { orders: [orderForTests({ selections: ['07'], amount: null })] }, ''],
  ['07各5 什么', { orders: [orderForTests({ selections: ['07'], amount: 5 })], pending: [asked] }, ''],
  ['什么', {}, ''],
])('typed %s: %s', (text, answer, hedges) => {
  connectEngine(engineForTests({ [text]: answer }))
  // Leftovers of a message stand in the editor, under a zodiac table that is no longer there.
  const leftovers = {
    draft: '剩下的',
    draftContext: { createdAt: '2025-01-01T00:00:00.000Z', attributeContextId: 'gone' },
    draftContinuation: { version: 'android-draft-continuation.v1', sourceId: 'gone' },
  }
  const typed = parseSpecialHedge(text, REGION, { ...workspaceOf(), ...leftovers } as unknown as WorkspaceState)
  expect(typed).toMatchObject(
    hedges
      ? { ok: true, draft: { region: REGION } }
      : { ok: false, message: '请输入可识别的号码或属性及金额，例如 1头各100' },
  )
  expect(typed.ok ? told(typed.draft.changes) : '').toBe(hedges)
})

test('no hedge is suggested on orders that need a look first', () => {
  const unsound = { ...workspaceOf(...stakes), declarants: [] }
  expect(previewSpecialHedges(unsound, REGION)).toMatchObject({ reason: '当前范围含待核对订单，不能计算调单' })
  expect(previewPlayThresholdHedges(unsound, REGION)).toMatchObject({ ok: false, issues: { length: 2 } })
  expect(parseSpecialHedge('07各5', REGION, unsound)).toMatchObject({ message: '当前范围含待核对订单，不能调单' })
  expect(previewSpecialHedges(unsound, '香港六合彩').ok).toBe(true)
})
