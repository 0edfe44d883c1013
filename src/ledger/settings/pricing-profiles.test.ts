import { afterEach, beforeEach, expect, test } from 'vitest'
import { connectEngine } from '../engine-access/engine'
import { bookedOrderForTests, engineForTests } from '../engine-access/engine-for-tests'
import { createDefaultProfile, PRICING_ROWS } from '../facts/pricing'
import type { Declarant } from '../records/order-records'
import type { PricingRule, WorkspaceState } from '../records/workspace-records'
import { createState } from '../workspace/workspace-state'
import {
  addPricing,
  chooseSpecialTier,
  confirmDeletePricing,
  previewDeletePricing,
  pricingSnapshot,
  renamePricing,
  updatePricing,
} from './pricing-profiles'

beforeEach(() => connectEngine({ ...engineForTests(), gameplayNameLabel: (play) => `〈${play}〉` }))
afterEach(() => connectEngine(undefined))

/** The first is the default profile, the others have their names as ids. */
function workspaceOf(...names: readonly string[]): WorkspaceState {
  const state = createState()
  const profiles = names.map((name) => ({ ...createDefaultProfile(), id: name, name, updatedAt: 'long ago' }))
  const { pricingProfiles } = state
  return { ...state, pricingProfiles: { ...pricingProfiles, profiles: [...pricingProfiles.profiles, ...profiles] } }
}

const namesOf = ({ pricingProfiles }: WorkspaceState) => pricingProfiles.profiles.map(({ name }) => name).join(' ')

test('the snapshot names every bet type as the screens do', () => {
  const workspace = workspaceOf('甲')
  const { labels, ...registry } = pricingSnapshot(workspace)
  expect(registry).toEqual(workspace.pricingProfiles)
  expect(Object.entries(labels)).toEqual(PRICING_ROWS.map(({ betType }) => [betType, `〈${betType}〉`]))
})

test.each([
  ['甲', '甲2'],
  ['甲 ', '甲 '],
  ['', '赔率配置3'],
])('a copy called %j becomes %j', (name, expected) => {
  const workspace = workspaceOf('甲', '赔率配置', '赔率配置2')
  const answer = addPricing(workspace, '甲', name)
  const added = answer.state.pricingProfiles.profiles.at(-1)
  expect(added).toMatchObject({ name: expected, config: workspace.pricingProfiles.profiles[1]?.config })
  expect(added?.updatedAt).not.toBe('long ago')
  expect(answer).toMatchObject({ ok: true, profileId: added?.id })
  expect(added?.id).toMatch(/^pricing-\d+-/)
})

test('without a known source the first profile is copied', () => {
  const workspace = workspaceOf('甲')
  const [source, , added] = addPricing(workspace, 'gone', '乙').state.pricingProfiles.profiles
  expect(added?.config).toBe(source?.config)
})

test.each([
  ['甲', ' 丙 ', '默认赔率 丙 乙'],
  ['甲', '甲', '默认赔率 甲 乙'],
  ['default-pricing-profile', '丙', '丙 甲 乙'],
  ['甲', '乙', undefined],
  ['甲', ' ', undefined],
  ['gone', '丙', undefined],
])('renaming %s to %j gives %s', (id, name, expected) => {
  const workspace = workspaceOf('甲', '乙')
  const answer = renamePricing(workspace, id, name)
  expect(answer.ok).toBe(expected !== undefined)
  expect(namesOf(answer.state)).toBe(expected ?? namesOf(workspace))
})

const ruleOf = ({ pricingProfiles }: WorkspaceState, betType: string): PricingRule | undefined =>
  pricingProfiles.profiles[1]?.config.rules[betType]

test.each<[string, 'odds' | 'waterPercent', number | null, Partial<PricingRule> | string]>([
  ['特肖', 'odds', 12.5, { odds: 12.5, waterPercent: 8, status: 'configured' }],
  ['特肖', 'odds', null, { odds: null, waterPercent: 8, status: 'configured' }],
  ['特肖', 'waterPercent', 0, { odds: 11, waterPercent: 0 }],
  ['特肖', 'waterPercent', 150, { odds: 11, waterPercent: 150 }],
  ['特码', 'odds', 45, { odds: 45, waterPercent: null, status: 'tier-selection-required' }],
  ['特串', 'waterPercent', 8, { odds: null, waterPercent: 8, status: 'pending' }],
  ['特肖', 'odds', 0, '请输入有效的赔率或水位'],
  ['特肖', 'odds', Number.NaN, '请输入有效的赔率或水位'],
  ['特肖', 'waterPercent', -1, '请输入有效的赔率或水位'],
  ['constructor', 'odds', 2, '赔率配置不存在'],
])('%s with %s %s', (betType, field, value, expected) => {
  const workspace = workspaceOf('甲')
  const answer = updatePricing(workspace, '甲', betType, field, value)
  if (typeof expected === 'string') {
    expect(answer).toEqual({ ok: false, reason: expected, state: workspace })
    return
  }
  expect(ruleOf(answer.state, betType)).toMatchObject(expected)
  expect(answer.state.pricingProfiles.profiles[1]?.updatedAt).not.toBe('long ago')
  expect(answer.state.pricingProfiles.profiles[0]).toBe(workspace.pricingProfiles.profiles[0])
})

test('特码 is configured by one choice, or not at all', () => {
  const workspace = workspaceOf('甲')
  const chosen = { odds: 46, waterPercent: 6 }
  expect(ruleOf(chooseSpecialTier(workspace, '甲', chosen).state, '特码')).toMatchObject({
    ...chosen,
    status: 'configured',
  })
  expect(chooseSpecialTier(workspace, '甲', { odds: 46, waterPercent: -6 })).toMatchObject({
    ok: false,
    state: workspace,
  })
})

const declarant = (members: Partial<Declarant>) => ({ id: 'd', name: 'd', nicknames: ['d'], ...members }) as Declarant

test.each<[string, Partial<WorkspaceState>, string]>([
  ['nobody', {}, '默认赔率 乙'],
  ['somebody', { declarants: [declarant({ pricingProfileId: '甲' })] }, '配置正在使用'],
  ['somebody who may', { declarants: [declarant({ allowedPricingProfileIds: ['乙', '甲'] })] }, '配置正在使用'],
  [
    'a settled order',
    {
      ledger: { ...createState().ledger, orders: [bookedOrderForTests({ pricingProfileId: '甲', status: 'settled' })] },
    },
    '配置正在使用',
  ],
])('a profile that %s uses is deleted or not: %s', (_what, use, expected) => {
  const preview = previewDeletePricing(workspaceOf('甲', '乙'), '甲')
  if (!preview.ok) throw new Error(preview.reason)

  const workspace = { ...workspaceOf('甲', '乙'), ...use }
  const answer = confirmDeletePricing(workspace, preview.token)
  expect(answer.ok ? namesOf(answer.state) : answer.reason).toBe(expected)
  expect(confirmDeletePricing(workspace, preview.token)).toMatchObject({ ok: false, reason: '删除预览已失效' })
})

test('a preview tells whom the deletion concerns; the default profile is never deleted', () => {
  const declarants = [declarant({ pricingProfileId: '甲' }), declarant({ id: 'e', allowedPricingProfileIds: ['甲'] })]
  const workspace = { ...workspaceOf('甲'), declarants }
  expect(previewDeletePricing(workspace, '甲')).toMatchObject({ profileName: '甲', affectedDeclarants: 1 })
  for (const id of ['default-pricing-profile', 'gone']) {
    expect(previewDeletePricing(workspace, id)).toEqual({ ok: false, reason: '默认配置不能删除' })
  }
})
