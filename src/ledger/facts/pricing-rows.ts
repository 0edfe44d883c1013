/*
 * Turns the table of plays into bet types with starting prices, and these into the rules of the
 * default profile. The groups, the lookup of a type's group, the filter keys, the profile and the
 * catalog all derive from PRICING_ROWS, so a change in PLAYS reaches every one of them. The
 * constants are worked out once at load, while each call of createDefaultProfile builds new rules.
 */
import { now } from '../records/clock-and-ids'
import {
  DEFAULT_PRICING_PROFILE_ID,
  type PricingProfile,
  type PricingRule,
  type PricingTierOption,
} from '../records/workspace-records'
import { PLAYS } from './plays'

/** A bet type with the odds that it starts with. */
export interface PricingRow {
  readonly group: string
  readonly betType: string
  readonly odds?: number
  readonly waterPercent?: number
  readonly status?: PricingRule['status']
  readonly tierOptions?: readonly PricingTierOption[]
}

/**
 * Every rule made for 特码 points to this same array of tiers, so it must not be changed in place.
 */
const SPECIAL_TIERS: Pick<PricingRow, 'status' | 'tierOptions'> = {
  status: 'tier-selection-required',
  tierOptions: [
    { odds: 45, waterPercent: 8 },
    { odds: 46, waterPercent: 6 },
    { odds: 47, waterPercent: 4 },
  ],
}

/** What has no odds is priced by the user. In the order in which they are shown. */
export const PRICING_ROWS: readonly PricingRow[] = PLAYS.flatMap(({ name: betType, group, odds, waterPercent }) => {
  // Drops 平特, 平特带主肖 and 波色, so 63 plays give 60 rows.
  if (group === undefined) return []
  const price = odds === undefined || waterPercent === undefined ? {} : { odds, waterPercent }
  return [{ group, betType, ...(betType === '特码' ? SPECIAL_TIERS : price) }]
})

/**
 * A Set keeps the order of first appearance, so 其他 comes last.
 */
export const PRICING_GROUPS: readonly string[] = [...new Set(PRICING_ROWS.map(({ group }) => group))]
export const PRICING_GROUP_BY_TYPE: ReadonlyMap<string, string> = new Map(
  PRICING_ROWS.map(({ betType, group }) => [betType, group]),
)
export const pricingFilterKeys: ReadonlySet<string> = new Set(PRICING_GROUP_BY_TYPE.keys())

/**
 * A status given by the row wins, as for 特码; otherwise the odds decide, so 特串 is pending and 平特一肖
 * configured. Missing values become null because JSON would drop undefined ones.
 */
export function pricingRule({ betType, status, odds, waterPercent, tierOptions }: PricingRow): PricingRule {
  return {
    betType,
    status: status ?? (odds === undefined ? 'pending' : 'configured'),
    includesPrincipal: true,
    odds: odds ?? null,
    waterPercent: waterPercent ?? null,
    tierOptions: tierOptions ?? [],
  }
}

const SEED_SOURCE = 'Android独立赔率种子 android-pricing-seed.v1'

export function createDefaultProfile(): PricingProfile {
  // Read once so that the three times of a new profile agree.
  const time = now()
  return {
    id: DEFAULT_PRICING_PROFILE_ID,
    name: '默认赔率',
    version: 'android-pricing-profile.v1',
    createdAt: time,
    updatedAt: time,
    config: {
      version: 'android-pricing.v1',
      revision: 1,
      updatedAt: time,
      source: SEED_SOURCE,
      rules: Object.fromEntries(PRICING_ROWS.map((row) => [row.betType, pricingRule(row)])),
    },
  }
}

/** From here the screens take the order of the groups and of the bet types. */
export const AndroidPricingCatalog = Object.freeze({
  source: SEED_SOURCE,
  version: 'android-pricing-seed.v1',
  groupOrder: PRICING_GROUPS,
  rules: PRICING_ROWS.map((row) => ({ group: row.group, ...pricingRule(row) })),
})
