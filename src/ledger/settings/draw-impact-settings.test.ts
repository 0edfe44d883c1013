import { expect, test } from 'vitest'
import type { WorkspaceState } from '../records/workspace-records'
import { createState } from '../workspace/workspace-state'
import { setDrawImpactSettings } from './draw-impact-settings'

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
