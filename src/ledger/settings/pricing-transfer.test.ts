import { expect, test } from 'vitest'
import { createDefaultProfile } from '../facts/pricing'
import type { WorkspaceState } from '../records/workspace-records'
import { createState } from '../workspace/workspace-state'
import {
  exportPricingProfiles,
  PRICING_TRANSFER_MAX_BYTES,
  type PricingTransfer,
  parsePricingProfilesTransfer,
  preparePricingProfilesImport,
} from './pricing-transfer'

const rule = { betType: '特肖', status: 'configured', includesPrincipal: true, odds: 11, waterPercent: 8 }
const profile = (name: unknown, rules: unknown = { 特肖: rule }) => ({ name, rules })
const file = (...profiles: readonly unknown[]) => ({ format: 'vorlik-pricing-profiles', version: 1, profiles })
const fileWith = (members: object) => file(profile('甲', { 特肖: { ...rule, ...members } }))
const many = (count: number) => Array.from({ length: count }, (_, index) => index)

const UNSUPPORTED = '不是支持的Kestrune赔率配置文件（版本或数量无效）'
const BAD_PROFILE = '赔率配置名称无效、重复或字段不完整'
const BAD_RULE = '赔率玩法字段无效'

const parsed = (text: string) => {
  const answer = parsePricingProfilesTransfer(text)
  return answer.ok ? answer.transfer : answer.reason
}

test.each<[string, unknown]>([
  ['a hundred profiles', file(...many(100).map((number) => profile(`甲${number}`)))],
  ['an emoji in a name', file(profile('甲🐎'))],
  ['a bet type that nobody knows', file(profile('甲', { 新玩法: { ...rule, betType: '新玩法' } }))],
  ['a rule without a price', fileWith({ status: 'pending', odds: null, waterPercent: null })],
  ['much water', fileWith({ waterPercent: 250 })],
  ['a choice of odds', fileWith({ tierOptions: [{ odds: 45, waterPercent: 0 }] })],
])('%s may stand in a file', (_what, content) => {
  expect(parsed(JSON.stringify(content))).toEqual(content)
})

test.each<[string, unknown, string]>([
  ['a list', [file(profile('甲'))], UNSUPPORTED],
  ['nothing', null, UNSUPPORTED],
  ['a version in words', { ...file(profile('甲')), version: '1' }, UNSUPPORTED],
  ['more than there is', { ...file(profile('甲')), orders: [] }, UNSUPPORTED],
  ['no profile', file(), UNSUPPORTED],
  ['too many profiles', file(...many(101).map((number) => profile(`甲${number}`))), UNSUPPORTED],
  ['two profiles of one name', file(profile('甲'), profile('甲')), BAD_PROFILE],
  ['a blank behind a name', file(profile('甲 ')), BAD_PROFILE],
  ['a long name', file(profile('甲'.repeat(101))), BAD_PROFILE],
  ['an invisible joiner', file(profile('甲\u200D乙')), BAD_PROFILE],
  ['a name of the language', file(profile('constructor')), BAD_PROFILE],
  ['an id', file({ ...profile('甲'), id: 'p' }), BAD_PROFILE],
  ['rules in a list', file(profile('甲', [rule])), BAD_PROFILE],
  ['no rule', file(profile('甲', {})), '赔率玩法数量无效'],
  [
    'too many rules',
    file(profile('甲', Object.fromEntries(many(501).map((key) => [`r${key}`, rule])))),
    '赔率玩法数量无效',
  ],
  ['a rule under another key', file(profile('甲', { 特码: rule })), BAD_RULE],
  ['odds without the stake', fileWith({ includesPrincipal: false }), BAD_RULE],
  ['configured without odds', fileWith({ odds: null }), BAD_RULE],
  ['odds of nothing', fileWith({ odds: 0 }), BAD_RULE],
  ['odds in words', fileWith({ odds: '11' }), BAD_RULE],
  ['an unknown status', fileWith({ status: 'toString' }), BAD_RULE],
  ['an unknown member', fileWith({ group: '特肖' }), BAD_RULE],
  ['a choice without water', fileWith({ tierOptions: [{ odds: 45, waterPercent: null }] }), BAD_RULE],
])('%s is refused', (_what, content, reason) => {
  expect(parsed(JSON.stringify(content))).toBe(reason)
})

test('a key that would reach into every record is refused', () => {
  const text = JSON.stringify(file(profile('甲'))).replaceAll('特肖', '__proto__')
  expect(parsed(text)).toBe(BAD_RULE)
})

test('the size counts in bytes and is tested before the text is read', () => {
  const text = JSON.stringify(file(profile('甲')))
  const bytes = new TextEncoder().encode(text).length
  expect(parsed(text + ' '.repeat(PRICING_TRANSFER_MAX_BYTES - bytes))).toEqual(JSON.parse(text))
  expect(parsed(text + ' '.repeat(PRICING_TRANSFER_MAX_BYTES - bytes + 1))).toBe('赔率配置文件超过 1 MB')
  expect(parsed('甲'.repeat(349_526))).toBe('赔率配置文件超过 1 MB')
  expect(parsed('甲')).toBe('赔率配置文件不是有效 JSON')
})

/** Profiles with their names as ids. */
function workspaceOf(...names: readonly string[]): WorkspaceState {
  const state = createState()
  const profiles = names.map((name) => ({ ...createDefaultProfile(), id: name, name }))
  return { ...state, pricingProfiles: { ...state.pricingProfiles, profiles } }
}

const exported = (workspace: WorkspaceState, ids: readonly string[]) => {
  const answer = exportPricingProfiles(workspace, ids)
  return answer.ok ? answer.transfer.profiles.map(({ name }) => name) : answer.reason
}

test.each<[readonly string[], unknown]>([
  [
    ['乙', '甲', '乙'],
    ['甲', '乙'],
  ],
  [[], '所选配置已变化，请重新选择'],
  [['甲', 'gone'], '所选配置已变化，请重新选择'],
])('exporting %j gives %j', (ids, expected) => {
  expect(exported(workspaceOf('甲', '乙', '丙'), ids)).toEqual(expected)
})

test('what no file may hold cannot be exported', () => {
  expect(exported(workspaceOf(' 甲'), [' 甲'])).toBe(BAD_PROFILE)
  expect(exported({ ...workspaceOf('甲'), draws: null } as unknown as WorkspaceState, ['甲'])).toBe(
    '赔率配置注册表损坏，请先核对',
  )
})

const identity = { token: 'T', now: '2026-10-17T12:00:00.000Z' }
const transferOf = (...names: readonly string[]) => file(...names.map((name) => profile(name))) as PricingTransfer

test('exported profiles come back with the same rules, and only once', () => {
  const workspace = workspaceOf('甲', '乙')
  const answer = exportPricingProfiles(workspace, ['甲', '乙'])
  if (!answer.ok) throw new Error(answer.reason)

  const imported = preparePricingProfilesImport(workspace, answer.transfer, identity)
  const [known] = workspace.pricingProfiles.profiles
  const config = { ...known?.config, updatedAt: identity.now, source: '导入赔率配置' }
  const common = { version: 'android-pricing-profile.v1', createdAt: identity.now, updatedAt: identity.now, config }
  const added = [
    { id: 'pricing-import-T-0', name: '甲（导入）', ...common },
    { id: 'pricing-import-T-1', name: '乙（导入）', ...common },
  ]
  const profiles = [...workspace.pricingProfiles.profiles, ...added]
  expect(imported).toEqual({
    ok: true,
    state: { ...workspace, pricingProfiles: { ...workspace.pricingProfiles, profiles } },
    added,
    renames: [
      { from: '甲', to: '甲（导入）' },
      { from: '乙', to: '乙（导入）' },
    ],
  })
  expect(preparePricingProfilesImport(imported.state, answer.transfer, identity)).toEqual({
    ok: false,
    reason: '该导入操作已保存，请重新选择文件',
    state: imported.state,
  })
})

const LONG = '甲'.repeat(100)
const LONG_WITH_EMOJI = `${'甲'.repeat(95)}🐎${'甲'.repeat(3)}`

test.each([
  [['甲'], ['乙'], ['乙']],
  [['甲', '甲（导入）'], ['甲'], ['甲（导入2）']],
  [['甲'], ['甲', '甲（导入）'], ['甲（导入）', '甲（导入）（导入）']],
  [[LONG], [LONG], [`${'甲'.repeat(96)}（导入）`]],
  [[LONG_WITH_EMOJI], [LONG_WITH_EMOJI], [`${'甲'.repeat(95)}（导入）`]], // no half of an emoji is left
])('beside %j the names %j become %j', (known, names, expected) => {
  const answer = preparePricingProfilesImport(workspaceOf(...known), transferOf(...names), identity)
  expect(answer.ok && answer.added.map(({ name }) => name)).toEqual(expected)
})

test.each([
  [{ token: 'T/1' }, '导入标识无效'],
  [{ token: '' }, '导入标识无效'],
  [{ now: 'today' }, '导入标识无效'],
])('an import under %j is refused', (members, reason) => {
  const workspace = workspaceOf('甲')
  const answer = preparePricingProfilesImport(workspace, transferOf('乙'), { ...identity, ...members })
  expect(answer).toEqual({ ok: false, reason, state: workspace })
})
