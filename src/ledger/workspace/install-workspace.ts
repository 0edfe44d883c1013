import { pricingFilterKeys } from '../facts/pricing'
import { AndroidBuildEdition, type BuildEdition } from '../records/build-edition'
import { clone, isRecord } from '../records/frozen-records'
import type { Plan } from '../records/outcome'
import { DEFAULT_PRICING_PROFILE_ID, type ReplacementPreset, type WorkspaceState } from '../records/workspace-records'
import type { InstallConfig } from './install-record'
import { createState } from './workspace-state'

const REPLACEMENT_PRESET_PACK_VERSION = 4

/** The first workspace of a device. The record is taken as it comes and proven here. */
export function createInstallState(
  installConfig: unknown,
  edition: Partial<BuildEdition> | undefined = AndroidBuildEdition,
): Plan<{ state: WorkspaceState }> {
  if (!isInstallConfig(installConfig, edition.applicationId ?? 'com.vorlik.app')) {
    return { ok: false, reason: '首装配置缺失或结构不合法，未创建业务数据' }
  }

  const { defaultPricingProfile, replacements } = clone(installConfig)
  const state = createState()
  return {
    ok: true,
    state: {
      ...state,
      pricingProfiles: { ...state.pricingProfiles, profiles: [defaultPricingProfile] },
      replacements,
      replacementPresetPackVersion: REPLACEMENT_PRESET_PACK_VERSION,
    },
  }
}

function isInstallConfig(value: unknown, applicationId: string): value is InstallConfig {
  return (
    APPLICATION_IDS.has(applicationId) &&
    hasOnly(value, ['format', 'applicationId', 'defaultPricingProfile', 'replacements']) &&
    value.format === 'vorlik-install-config.v1' &&
    value.applicationId === applicationId &&
    isDefaultProfile(value.defaultPricingProfile) &&
    arePresets(value.replacements)
  )
}

const APPLICATION_IDS: ReadonlySet<string> = new Set(['com.vorlik.app', 'com.vorlik.lite'])

/** A record without any member that nobody asked for. */
function hasOnly<Name extends string>(
  value: unknown,
  names: readonly Name[],
): value is Readonly<Partial<Record<Name, unknown>>> {
  const allowed: ReadonlySet<string> = new Set(names)
  return isRecord(value) && Object.keys(value).every((name) => allowed.has(name))
}

function isDefaultProfile(value: unknown): boolean {
  return (
    hasOnly(value, ['id', 'name', 'version', 'createdAt', 'updatedAt', 'config']) &&
    value.id === DEFAULT_PRICING_PROFILE_ID &&
    value.version === 'android-pricing-profile.v1' &&
    typeof value.name === 'string' &&
    value.name.trim() !== '' &&
    isPricingConfig(value.config)
  )
}

function isPricingConfig(value: unknown): boolean {
  return (
    hasOnly(value, ['version', 'revision', 'updatedAt', 'source', 'rules']) &&
    value.version === 'android-pricing.v1' &&
    Number.isSafeInteger(value.revision) &&
    Number(value.revision) >= 1 &&
    isRecord(value.rules) &&
    Object.keys(value.rules).length === pricingFilterKeys.size &&
    Object.entries(value.rules).every(([betType, rule]) => pricingFilterKeys.has(betType) && isRule(rule, betType))
  )
}

const isRule = (value: unknown, betType: string): boolean =>
  hasOnly(value, ['betType', 'status', 'includesPrincipal', 'odds', 'waterPercent', 'tierOptions']) &&
  value.betType === betType &&
  value.status === 'configured' &&
  value.includesPrincipal === true &&
  isPriced(value) &&
  Array.isArray(value.tierOptions) &&
  value.tierOptions.every((option) => hasOnly(option, ['odds', 'waterPercent']) && isPriced(option))

const isPriced = ({ odds, waterPercent }: { readonly odds?: unknown; readonly waterPercent?: unknown }): boolean =>
  isAmount(odds) && odds > 0 && isAmount(waterPercent) && waterPercent >= 0 && waterPercent <= 100

const isAmount = (value: unknown): value is number => typeof value === 'number' && Number.isFinite(value)

function arePresets(value: unknown): boolean {
  if (!Array.isArray(value) || !value.length) return false
  const isWhole = value.every(
    (row) => hasOnly(row, ['id', 'source', 'target', 'enabled']) && row.enabled !== undefined && isPreset(row),
  )
  return isWhole && areDistinct(value.map(({ id }) => id)) && areDistinct(value.map(({ source }) => source))
}

const areDistinct = (values: readonly unknown[]): boolean => new Set(values).size === values.length

/** A preset as it may be stored: an old one does not say that it is enabled. */
function isPreset(value: unknown): value is ReplacementPreset {
  const { id, source, target, enabled = true } = isRecord(value) ? value : {}
  return (
    [id, source, target].every((text) => typeof text === 'string') &&
    id !== '' &&
    source !== '' &&
    typeof enabled === 'boolean'
  )
}

/**
 * Offers new presets to a workspace, which is taken exactly as it was stored. What the user once had and deleted is not
 * offered again.
 */
export function prepareReplacementPresetUpgrade(
  stored: WorkspaceState,
  installConfig: unknown,
): Plan<{ changed: boolean; state: WorkspaceState }> {
  const installed = createInstallState(installConfig)
  if (!installed.ok) return installed

  const { replacementPresetPackVersion: version = 0, replacements } = stored
  if (!Number.isSafeInteger(version) || version < 0) {
    return { ok: false, reason: '替换预设升级标记无效，原数据未改动' }
  }
  if (!Array.isArray(replacements) || !replacements.every(isPreset)) {
    return { ok: false, reason: '原替换预设结构无法安全升级，原数据未改动' }
  }

  const kept = replacements.filter(({ source, target }) => !isRetiredReplacementPreset(source, target))
  if (version >= REPLACEMENT_PRESET_PACK_VERSION) {
    const changed = kept.length < replacements.length
    return { ok: true, changed, state: changed ? { ...stored, replacements: kept } : stored }
  }

  // Whoever emptied a list that came with presets wants none.
  const wantsPresets = version === 0 || kept.length > 0
  const offered = wantsPresets ? installed.state.replacements.filter((preset) => packOf(preset) > version) : []
  return {
    ok: true,
    changed: true,
    state: {
      ...stored,
      replacements: withMissingPresets(kept, offered),
      replacementPresetPackVersion: REPLACEMENT_PRESET_PACK_VERSION,
    },
  }
}

/** 子→鼠 did more harm than good and is no longer offered. */
export function isRetiredReplacementPreset(source: unknown, target: unknown): boolean {
  return String(source ?? '').trim() === '子' && String(target ?? '').trim() === '鼠'
}

/** The version of the pack that brought a preset. */
function packOf({ id, source }: ReplacementPreset): number {
  return id.startsWith('replacement-1731-') ? 4 : (LATER_SOURCES.get(source) ?? 1)
}

const LATER_SOURCES: ReadonlyMap<string, number> = new Map([
  ['免', 2],
  ['拘', 3],
  ['㺅', 3],
])

/** Adds the presets whose source the user has no preset for. */
function withMissingPresets(
  kept: readonly ReplacementPreset[],
  offered: readonly ReplacementPreset[],
): readonly ReplacementPreset[] {
  const sources = new Set(kept.map(({ source }) => source))
  const ids = new Set(kept.map(({ id }) => id))
  const missing = offered.filter(({ source }) => !sources.has(source))
  return [...kept, ...missing.map((preset) => ({ ...preset, id: freeId(preset.id, ids) }))]
}

/** The id itself, or the first that is free: replacement-1731-01-restored-1. It is taken from then on. */
function freeId(id: string, taken: Set<string>): string {
  let free = id
  for (let count = 1; taken.has(free); count++) free = `${id}-restored-${count}`
  taken.add(free)
  return free
}
