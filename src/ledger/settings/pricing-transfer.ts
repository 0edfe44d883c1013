/*
 * Turns chosen pricing profiles into a transfer object and merges such an object back into the
 * registry. Text from a file goes through parsePricingProfilesTransfer, which checks size, JSON
 * and then shape; the result goes with an identity to preparePricingProfilesImport, which adds new
 * profiles beside the old ones. Export builds its object from the registry and runs it through the
 * same parser, so both directions obey one set of limits. The checks share a set of names that
 * fills up as profiles pass, and the import fills a set of taken names in the same way.
 */
import { isRecord } from '../records/frozen-records'
import { type Outcome, type Plan, type Refusal, refuse, refused } from '../records/outcome'
import type { PricingProfile, PricingRule, PricingTierOption, WorkspaceState } from '../records/workspace-records'
import { operation } from '../workspace/workspace-state'

export const PRICING_TRANSFER_MAX_BYTES = 1024 * 1024
export const PRICING_TRANSFER_TOO_LARGE = '赔率配置文件超过 1 MB'
const PRICING_TRANSFER_FORMAT = 'vorlik-pricing-profiles'

/** The file in which odds go from device to device. */
export interface PricingTransfer {
  readonly format: typeof PRICING_TRANSFER_FORMAT
  readonly version: 1
  readonly profiles: readonly {
    readonly name: string
    readonly rules: Readonly<Record<string, PricingRule>>
  }[]
}

/** Made once for each file, so that preview and confirmation give the same profiles. */
export interface PricingImportIdentity {
  readonly token: string
  readonly now: string
}

interface Rename {
  readonly from: string
  readonly to: string
}

export function parsePricingProfilesTransfer(text: string): Plan<{ transfer: PricingTransfer }> {
  // The limit counts UTF-8 bytes, not characters: a Chinese character takes three, so about
  // 350,000 of them already fill it. It comes before JSON.parse, so that oversized text is never
  // parsed.
  if (typeof text !== 'string' || new TextEncoder().encode(text).length > PRICING_TRANSFER_MAX_BYTES) {
    return refused(PRICING_TRANSFER_TOO_LARGE)
  }

  let transfer: PricingTransfer
  try {
    // The declared type is only a promise at this point, for JSON.parse returns whatever the text
    // holds. It becomes true once validatePricingTransfer has returned null.
    transfer = JSON.parse(text)
  } catch {
    return refused('赔率配置文件不是有效 JSON')
  }
  const issue = validatePricingTransfer(transfer)
  return issue === null ? { ok: true, transfer } : refused(issue)
}

/** The first thing that is wrong with a file, in words for the user. */
function validatePricingTransfer(transfer: unknown): string | null {
  const isSupported =
    hasMembers(transfer, ['format', 'version', 'profiles']) &&
    transfer.format === PRICING_TRANSFER_FORMAT &&
    transfer.version === 1
  const profiles: unknown = isSupported ? transfer.profiles : undefined
  if (!Array.isArray(profiles) || !isWithin(profiles.length, 1, 100)) {
    return '不是支持的Kestrune赔率配置文件（版本或数量无效）'
  }

  // One set for the whole file: profileIssue adds each name that it accepts, so a second profile
  // of the same name is refused.
  const names = new Set<string>()
  for (const profile of profiles) {
    const issue = profileIssue(profile, names)
    if (issue !== null) return issue
  }
  return null
}

/** A record with all members that it must have, and none but those that it may have. */
function hasMembers<Name extends string>(
  value: unknown,
  required: readonly Name[],
  allowed: readonly string[] = required,
): value is Readonly<Record<Name, unknown>> {
  return (
    isRecord(value) &&
    required.every((name) => Object.hasOwn(value, name)) &&
    Object.keys(value).every((name) => allowed.includes(name))
  )
}

const isWithin = (count: number, least: number, most: number): boolean => count >= least && count <= most

function profileIssue(profile: unknown, names: Set<string>): string | null {
  // The order matters: hasMembers makes the members readable, and isName proves the name a string
  // before the set is asked for it.
  if (
    !hasMembers(profile, ['name', 'rules']) ||
    !isName(profile.name) ||
    names.has(profile.name) ||
    !isRecord(profile.rules)
  ) {
    return '赔率配置名称无效、重复或字段不完整'
  }
  names.add(profile.name)

  const rules = Object.entries(profile.rules)
  if (!isWithin(rules.length, 1, 500)) return '赔率玩法数量无效'
  return rules.every(([betType, rule]) => isName(betType) && isRule(rule, betType)) ? null : '赔率玩法字段无效'
}

/** What can be read on screen and told apart there, and means nothing to the program. */
function isName(value: unknown): value is string {
  // The length is in UTF-16 units, as in freeName. Under the u flag, Cs matches only half of a
  // surrogate pair that stands alone, so whole emoji pass; Cc and Cf refuse control characters and
  // invisible marks such as a zero-width joiner.
  return (
    typeof value === 'string' &&
    value === value.trim() &&
    isWithin(value.length, 1, 100) &&
    !/[\p{Cc}\p{Cf}\p{Cs}]/u.test(value) &&
    !RESERVED_NAMES.has(value)
  )
}

/**
 * Bet types are checked by isName too and become keys of a rules object, where these names would
 * clash with what objects inherit.
 */
const RESERVED_NAMES: ReadonlySet<string> = new Set(['__proto__', 'prototype', 'constructor'])

function isRule(rule: unknown, betType: string): boolean {
  if (!hasMembers(rule, RULE_MEMBERS, [...RULE_MEMBERS, 'tierOptions'])) return false
  const { status, includesPrincipal, odds, waterPercent, tierOptions = [] }: Partial<Record<string, unknown>> = rule
  // A rule must repeat its own key as betType. Null odds or water pass only while the status is
  // not configured: pending with null odds is taken, configured with null odds is not.
  return (
    rule.betType === betType &&
    STATUSES.has(status) &&
    includesPrincipal === true &&
    (odds === null ? status !== 'configured' : isOdds(odds)) &&
    (waterPercent === null ? status !== 'configured' : isWater(waterPercent)) &&
    Array.isArray(tierOptions) &&
    tierOptions.length <= 100 &&
    tierOptions.every(isTierOption)
  )
}

const RULE_MEMBERS = ['betType', 'status', 'includesPrincipal', 'odds', 'waterPercent'] as const
const STATUSES: ReadonlySet<unknown> = new Set(['configured', 'pending', 'tier-selection-required'])

const isTierOption = (option: unknown): boolean =>
  hasMembers(option, ['odds', 'waterPercent']) && isOdds(option.odds) && isWater(option.waterPercent)

/**
 * Water may be 0 but odds may not: 0 passes isWater and fails here, 0.5 passes both.
 */
const isOdds = (value: unknown): boolean => isWater(value) && value !== 0
const isWater = (value: unknown): boolean => typeof value === 'number' && Number.isFinite(value) && value >= 0

/** The profiles in the order of the registry. What the file may not hold is refused here, not at the next device. */
export const exportPricingProfiles = operation(
  (state, profileIds: readonly string[]): Plan<{ transfer: PricingTransfer }> => {
    // The set drops repeated ids, so its size can be compared with the number of profiles found.
    // Fewer profiles than ids means that one of them is gone, and nothing is exported then; an
    // empty choice is refused as well.
    const selected = new Set(profileIds)
    const profiles = state.pricingProfiles.profiles.filter(({ id }) => selected.has(id))
    if (!selected.size || profiles.length !== selected.size) return refused('所选配置已变化，请重新选择')

    const transfer: PricingTransfer = {
      format: PRICING_TRANSFER_FORMAT,
      version: 1,
      profiles: profiles.map(({ name, config }) => ({ name, rules: copyPricingTransferRules(config.rules) })),
    }
    // Writing and reading back applies the size limit to the text and the shape rules to what JSON
    // keeps. NaN odds, for example, turn into null and are refused on a configured rule.
    return parsePricingProfilesTransfer(JSON.stringify(transfer))
  },
  damagedRegistry,
)

/**
 * Must stay a function declaration: operation is called above while the module loads, when a const
 * down here could not be read yet.
 */
function damagedRegistry(workspace: WorkspaceState): Refusal {
  return refuse(workspace, '赔率配置注册表损坏，请先核对')
}

type Rules = Readonly<Record<string, PricingRule>>

function copyPricingTransferRules(rules: Rules): Rules {
  const copies = Object.entries(rules).map(([key, { betType, status, odds, waterPercent, tierOptions }]) => {
    // Members are named one by one, so anything else on a stored rule stays out; hasMembers would
    // refuse a file with an extra member.
    const rule: PricingRule = { betType, status, includesPrincipal: true, odds, waterPercent }
    return [key, tierOptions ? { ...rule, tierOptions: tierOptions.map(copyTierOption) } : rule] as const
  })
  return Object.fromEntries(copies)
}

const copyTierOption = ({ odds, waterPercent }: PricingTierOption): PricingTierOption => ({ odds, waterPercent })

/** Adds the profiles of a file. The same file under the same identity can be added only once. */
export const preparePricingProfilesImport = operation(
  (state, transfer: PricingTransfer, identity: PricingImportIdentity): Imported => {
    // Checked again although the parser has done so, because the transfer comes in as an argument
    // and need not come from the parser.
    const issue = validatePricingTransfer(transfer)
    if (issue !== null) return refuse(state, issue)
    if (!isIdentity(identity)) return refuse(state, '导入标识无效')

    const { profiles } = state.pricingProfiles
    const added = importedProfiles(transfer, identity, new Set(profiles.map(({ name }) => name)))
    // Ids are built from the token and the position in the file, so a second import under the same
    // identity meets its own ids here. A new token lets the same file in again, under changed
    // names.
    const ids = new Set(profiles.map(({ id }) => id))
    if (added.some(({ id }) => ids.has(id))) return refuse(state, '该导入操作已保存，请重新选择文件')

    // Pairs by position, which works because importedProfiles returns one profile for each in the
    // file, in the same order. Only names that had to change are left.
    const renames = transfer.profiles
      .map(({ name }, index) => ({ from: name, to: added[index]?.name ?? name }))
      .filter(({ from, to }) => from !== to)
    const pricingProfiles = { ...state.pricingProfiles, profiles: [...profiles, ...added] }
    return { ok: true, state: { ...state, pricingProfiles }, added, renames }
  },
  damagedRegistry,
)

type Imported = Outcome<{ added: readonly PricingProfile[]; renames: readonly Rename[] }>

const isIdentity = ({ token, now }: PricingImportIdentity): boolean =>
  /^[A-Za-z0-9-]{1,100}$/.test(token) && Number.isFinite(Date.parse(now))

function importedProfiles(
  { profiles }: PricingTransfer,
  { token, now }: PricingImportIdentity,
  taken: Set<string>,
): readonly PricingProfile[] {
  return profiles.map(({ name: wanted, rules }, index) => {
    // Each name given is taken at once, so later profiles avoid it too. With 甲 in the registry, a
    // file of 甲 and 甲（导入） gives 甲（导入） and then 甲（导入）（导入）.
    const name = freeName(wanted, taken)
    taken.add(name)
    return {
      id: `pricing-import-${token}-${index}`,
      name,
      version: 'android-pricing-profile.v1',
      createdAt: now,
      updatedAt: now,
      config: {
        version: 'android-pricing.v1',
        revision: 1,
        updatedAt: now,
        source: '导入赔率配置',
        rules: copyPricingTransferRules(rules),
      },
    }
  })
}

/** 甲, or else 甲（导入）, 甲（导入2） and so on, cut to the length of a name. */
function freeName(wanted: string, taken: ReadonlySet<string>): string {
  let name = wanted
  // Each try starts from the wanted name, so tails don't pile up. The first tail has 4 characters
  // and leaves 96 for the name, （导入2） has 5 and leaves 95.
  for (let number = 1; taken.has(name); number++) {
    const tail = number === 1 ? '（导入）' : `（导入${number}）`
    name = wanted.slice(0, 100 - tail.length).replace(HALF_A_CHARACTER, '') + tail
  }
  return name
}

/**
 * A cut can fall inside a surrogate pair. The half left over would make a name that isName
 * refuses, and the profile could not be exported again.
 */
const HALF_A_CHARACTER = /[\uD800-\uDBFF]$/
