/*
 * Sets out what is expected of the three risk setters, each called on a fresh workspace: values
 * are kept per region, bad amounts are refused with the state handed back, and a repeated value
 * yields the same object.
 */
import { expect, test } from 'vitest'
import { createState } from '../workspace/workspace-state'
import { setPlayRiskThresholds, setRiskLimit, setRiskRounding } from './risk-settings'

const REGION = '新澳门六合彩'

test('every region has its own limit', () => {
  const { state } = setRiskLimit({ ...createState(), riskLimits: { 香港六合彩: 5 } }, REGION, 1000)
  expect(state.riskLimits).toEqual({ 香港六合彩: 5, [REGION]: 1000 })
  // Null is expected to stay as a value under the region; toEqual would fail if the key were
  // dropped.
  expect(setRiskLimit(state, REGION, null).state.riskLimits).toEqual({ 香港六合彩: 5, [REGION]: null })
})

// Zero counts as valid, and one bad member is enough to refuse the pair.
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
  // toBe compares identity, so an equal copy of the state would fail.
  expect(setPlayRiskThresholds(setRiskRounding(once, 10).state, REGION, thresholds).state).toBe(once)
})
