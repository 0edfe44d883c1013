import { expect, test } from 'vitest'
import type { WorkspaceState } from '../records/workspace-records'
import { createState } from '../workspace/workspace-state'
import { setDrawImpactSettings, setPlayRiskThresholds, setRiskLimit, setRiskRounding } from './common-settings'

const REGION = '新澳门六合彩'

test('every region has its own limit', () => {
  const { state } = setRiskLimit({ ...createState(), riskLimits: { 香港六合彩: 5 } }, REGION, 1000)
  expect(state.riskLimits).toEqual({ 香港六合彩: 5, [REGION]: 1000 })
  expect(setRiskLimit(state, REGION, null).state.riskLimits).toEqual({ 香港六合彩: 5, [REGION]: null })
})

test.each([
  [{ pingTe: 500, pingTail: 0 }, true],
  [{ pingTe: -1, pingTail: 0 }, false],
  [{ pingTe: 0, pingTail: Number.NaN }, false],
  [{ pingTe: Number.POSITIVE_INFINITY, pingTail: 0 }, false],
])('thresholds %j', (thresholds, isTaken) => {
  const workspace = createState()
  const answer = setPlayRiskThresholds(workspace, REGION, thresholds)
  if (isTaken) expect(answer.state.playThresholds).toEqual({ [REGION]: thresholds })
  else expect(answer).toEqual({ ok: false, state: workspace, reason: '请输入有效的非负金额' })
})

test('a setting that is taken again is no change', () => {
  const thresholds = { pingTe: 500, pingTail: 0 }
  const once = setPlayRiskThresholds(setRiskRounding(createState(), 10).state, REGION, thresholds).state
  expect(once.pendingHedgeRounding).toBe(10)
  expect(setPlayRiskThresholds(setRiskRounding(once, 10).state, REGION, thresholds).state).toBe(once)
})

test('the drawn numbers that count are set for everybody', () => {
  const workspace = createState()
  const settings = { version: 'draw-impact-v1', scopes: { 平特: 'regular' } }
  expect(setDrawImpactSettings(workspace, settings).state.drawImpactSettings.scopes).toMatchObject({
    平特: 'regular',
    平尾: 'all',
  })

  const unknownPlay = { ...settings, scopes: { 特码: 'all' } }
  const refusal = { ok: false, reason: '开奖号码影响玩法范围无效', state: workspace }
  expect(setDrawImpactSettings(workspace, unknownPlay)).toEqual(refusal)

  const damaged = { ...workspace, draws: null } as unknown as WorkspaceState
  expect(setDrawImpactSettings(damaged, settings)).toMatchObject({
    ok: false,
    reason: expect.stringMatching(/^开奖结果列表格式损坏/),
  })
})
