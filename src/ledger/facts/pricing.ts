import { gameplayNameParts } from '../engine-access/engine'
import { now } from '../records/clock-and-ids'
import type { RecognisedOrder } from '../records/order-records'
import type { EffectivePricing } from '../records/risk-records'
import {
  DEFAULT_PRICING_PROFILE_ID,
  type PricingProfile,
  type PricingRule,
  type PricingTierOption,
  type WorkspaceState,
} from '../records/workspace-records'
import { canonicalOrderPlay, PLAYS } from './plays'

/** A bet type with the odds that it starts with. */
export interface PricingRow {
  readonly group: string
  readonly betType: string
  readonly odds?: number
  readonly waterPercent?: number
  readonly status?: PricingRule['status']
  readonly tierOptions?: readonly PricingTierOption[]
}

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
  if (group === undefined) return []
  const price = odds === undefined || waterPercent === undefined ? {} : { odds, waterPercent }
  return [{ group, betType, ...(betType === '特码' ? SPECIAL_TIERS : price) }]
})

export const PRICING_GROUPS: readonly string[] = [...new Set(PRICING_ROWS.map(({ group }) => group))]
export const PRICING_GROUP_BY_TYPE: ReadonlyMap<string, string> = new Map(
  PRICING_ROWS.map(({ betType, group }) => [betType, group]),
)
export const pricingFilterKeys: ReadonlySet<string> = new Set(PRICING_GROUP_BY_TYPE.keys())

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

/** Odds and water of a bet type; without an id those of the default profile. Nothing when one of the two is not set. */
export function effectivePricing(
  state: Pick<WorkspaceState, 'pricingProfiles'>,
  betType: string,
  profileId: string = DEFAULT_PRICING_PROFILE_ID,
): EffectivePricing | undefined {
  const rules = state.pricingProfiles.profiles.find(({ id }) => id === profileId)?.config?.rules ?? {}
  const ruleKey = RULE_OF_SHORT_NAME.get(betType) ?? betType
  const rule = Object.hasOwn(rules, ruleKey) ? rules[ruleKey] : undefined

  const odds = finite(rule?.odds)
  const waterPercent = finite(rule?.waterPercent)
  if (odds === undefined || odds <= 0 || waterPercent === undefined || waterPercent < 0) return undefined
  return { odds, waterPercent }
}

const RULE_OF_SHORT_NAME: ReadonlyMap<string, string> = new Map([
  ['平特', '平特一肖'],
  ['平特带主肖', '平特一肖带主肖'],
])

const finite = (value: unknown): number | undefined =>
  typeof value === 'number' && Number.isFinite(value) ? value : undefined

/** The bet type under which an order is found. */
export function orderFilterPricingKey(order: RecognisedOrder | undefined): string | undefined {
  const key = order && gameplayNameParts(canonicalOrderPlay(order.gameplay))?.pricingRuleKey
  return key !== undefined && pricingFilterKeys.has(key) ? key : undefined
}

/** The bet types whose water is counted as one: those of a group, but in 其他 each goes alone. */
export function settlementWaterBetType(betType: string): string {
  const group = PRICING_GROUP_BY_TYPE.get(betType) ?? GROUP_OF_SHORT_NAME.get(betType) ?? '其他'
  return group === '其他' ? betType : group
}

const GROUP_OF_SHORT_NAME: ReadonlyMap<string, string> = new Map([
  ['号码', '特码'],
  ['平特', '平特'],
  ['波色', '波色'],
])
