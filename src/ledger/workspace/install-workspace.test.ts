import { expect, test } from 'vitest'
import type { ReplacementPreset, WorkspaceState } from '../records/workspace-records'
import { AndroidInstallConfig } from './install-record'
import { createInstallState, prepareReplacementPresetUpgrade } from './install-workspace'
import { createState } from './workspace-state'

const REFUSED = { ok: false, reason: '首装配置缺失或结构不合法，未创建业务数据' }
const pack = AndroidInstallConfig.replacements

test('the first workspace has every bet type priced, and all presets', () => {
  const installed = createInstallState(AndroidInstallConfig)
  if (!installed.ok) throw new Error(installed.reason)
  const { pricingProfiles, replacements, replacementPresetPackVersion } = installed.state
  const rules = Object.values(pricingProfiles.profiles[0]?.config.rules ?? {})
  const oddsOf = (play: string) => rules.find(({ betType }) => betType === play)?.odds

  expect(pricingProfiles.profiles).toHaveLength(1)
  expect(rules.filter(({ status, waterPercent }) => status === 'configured' && waterPercent === 4)).toHaveLength(60)
  expect(['特码', '特肖', '二连尾带零尾', '包蓝小', '正码特'].map(oddsOf)).toEqual([47, 11, 3.5, 5, 47])
  expect([replacements.length, replacementPresetPackVersion]).toEqual([72, 4])
  // Senders write the tile with a selector behind it that nobody sees.
  expect(replacements.find(({ target }) => target === '中')?.source).toBe('\u{1F004}\uFE0F')
})

test('a record is made for one edition', () => {
  const lite = { ...AndroidInstallConfig, applicationId: 'com.vorlik.lite' }
  expect(createInstallState(lite)).toEqual(REFUSED)
  expect(createInstallState(lite, { applicationId: 'com.vorlik.lite' }).ok).toBe(true)
  expect(createInstallState(AndroidInstallConfig, { applicationId: 'com.vorlik.lite' })).toEqual(REFUSED)
  expect(createInstallState(AndroidInstallConfig, {}).ok).toBe(true)
})

/** The shipped record with one member, named by its path, set to something else; undefined takes it out. */
function altered(path: string, value: unknown): unknown {
  const config = JSON.parse(JSON.stringify(AndroidInstallConfig))
  const names = path.split('.')
  const last = names.pop() ?? ''
  const holder = names.reduce((record, name) => record[name], config)
  if (value === undefined) delete holder[last]
  else holder[last] = value
  return config
}

const RULES = 'defaultPricingProfile.config.rules'

test.each([
  ['replacements.0.target', '', true],
  [`${RULES}.特码.waterPercent`, 100, true],
  [`${RULES}.特码.waterPercent`, 100.5, false],
  [`${RULES}.特码.odds`, '47', false],
  [`${RULES}.特码.status`, 'pending', false],
  [`${RULES}.特码.betType`, '特肖', false],
  [`${RULES}.特码.tierOptions.0.odds`, 0, false],
  [`${RULES}.特码.tierOptions.0.note`, '', false],
  [`${RULES}.特码`, undefined, false],
  [`${RULES}.号码`, {}, false],
  ['defaultPricingProfile.name', ' ', false],
  ['defaultPricingProfile.config.revision', 0, false],
  ['replacements', [], false],
  ['replacements.1.id', pack[0]?.id, false],
  ['replacements.1.source', pack[0]?.source, false],
  ['replacements.1.enabled', undefined, false],
  ['later', 1, false],
])('a record with %s %j: %s', (path, value, isSound) =>
  expect(createInstallState(altered(path, value)).ok).toBe(isSound),
)

const own = (source: string, members: Partial<ReplacementPreset> = {}): ReplacementPreset => ({
  id: `own-${source}`,
  source,
  target: '各',
  enabled: true,
  ...members,
})

function upgraded(replacements: unknown, version?: unknown) {
  const marker = version === undefined ? {} : { replacementPresetPackVersion: version }
  const stored = { ...createState(), replacements, ...marker } as unknown as WorkspaceState
  return { stored, ...prepareReplacementPresetUpgrade(stored, AndroidInstallConfig) }
}

test.each<[string, readonly ReplacementPreset[], number | undefined, number, string]>([
  ['a list of before there were packs', [own('名')], undefined, 71, '篮'],
  ['an empty list of then', [], 0, 72, '名'],
  ['the first pack', [own('名')], 1, 58, '免'],
  ['the second', [own('名')], 2, 57, '拘'],
  ['the third', [own('篮')], 3, 55, '买'], // 名 was deleted and stays away
  ['a list that the user emptied', [], 2, 0, ''],
  ['a list with nothing but what was withdrawn', [own('子', { target: '鼠' })], 3, 0, ''],
])('%s', (_what, presets, version, added, first) => {
  const answer = upgraded(presets, version)
  if (!answer.ok) throw new Error(answer.reason)
  const kept = presets.filter(({ target }) => target !== '鼠')

  expect(answer.changed).toBe(true)
  expect(answer.state.replacementPresetPackVersion).toBe(4)
  expect(answer.state.replacements.slice(0, kept.length)).toEqual(kept)
  expect(answer.state.replacements).toHaveLength(kept.length + added)
  expect(answer.state.replacements[kept.length]?.source ?? '').toBe(first)
})

test('a list that is up to date only loses what was withdrawn', () => {
  const current = upgraded([own('名')], 4)
  expect(current).toMatchObject({ ok: true, changed: false })
  expect('state' in current && current.state).toBe(current.stored)

  const withdrawn = upgraded([own('名'), own(' 子', { target: '鼠 ' })], 5)
  expect(withdrawn).toMatchObject({
    changed: true,
    state: { replacements: [own('名')], replacementPresetPackVersion: 5 },
  })
})

test('a preset never takes the id of another', () => {
  const taken = ['replacement-1731-01', 'replacement-1731-01-restored-1'].map((id) => own(id, { id }))
  const answer = upgraded(taken, 3)
  expect('state' in answer && answer.state.replacements[2]).toMatchObject({
    id: 'replacement-1731-01-restored-2',
    source: '买',
  })
})

test.each([
  [[], -1, '替换预设升级标记无效，原数据未改动'],
  [[], 1.5, '替换预设升级标记无效，原数据未改动'],
  [[], '4', '替换预设升级标记无效，原数据未改动'],
  [[], null, '替换预设升级标记无效，原数据未改动'],
  [undefined, 4, '原替换预设结构无法安全升级，原数据未改动'],
  [[own('')], 4, '原替换预设结构无法安全升级，原数据未改动'],
  [[{ ...own('名'), enabled: 'true' }], 4, '原替换预设结构无法安全升级，原数据未改动'],
])('%j with the marker %j is left alone', (presets, version, reason) =>
  expect(upgraded(presets, version)).toMatchObject({ ok: false, reason }),
)
