import { now } from '../records/clock-and-ids'
import {
  DEFAULT_PRICING_PROFILE_ID,
  type PricingProfile,
  type PricingRule,
  type PricingTierOption,
} from '../records/workspace-records'

/** A bet type with the odds that it starts with. */
export interface PricingRow {
  readonly group: string
  readonly betType: string
  readonly odds?: number
  readonly waterPercent?: number
  readonly status?: PricingRule['status']
  readonly tierOptions?: readonly PricingTierOption[]
}

/** Odds and water in percent. What has none is priced by the user. In the order in which they are shown. */
// biome-ignore format: a table
export const PRICING_ROWS: readonly PricingRow[] = [
  {
    group: '特码', betType: '特码', status: 'tier-selection-required',
    tierOptions: [{ odds: 45, waterPercent: 8 }, { odds: 46, waterPercent: 6 }, { odds: 47, waterPercent: 4 }],
  },
  ...priced('特肖', [['特肖', 11, 8], ['特肖带主肖', 10, 8]]),
  ...priced('平特', [['平特一肖', 2, 5], ['平特一肖带主肖', 1.76, 5]]),
  ...priced('平尾', [['平尾', 1.75, 3], ['平尾零尾', 2, 3]]),
  ...priced('连肖', [
    ['二连肖', 4, 8], ['二连肖带主肖', 3.5, 8],
    ['三连肖', 10, 8], ['三连肖带主肖', 8.5, 8],
    ['四连肖', 30, 8], ['四连肖带主肖', 25, 8],
    ['五连肖', 100, 8], ['五连肖带主肖', 85, 8],
  ]),
  ...priced('连码', [['三中三', 600, 8], ['二中二', 60, 8], ['三中二', 20, 8], ['三中二全中', 90, 8]]),
  ...unpriced('连码', ['特串']),
  ...priced('不中', [
    ['五不中', 2, 3], ['六不中', 2.4, 3], ['七不中', 2.9, 3], ['八不中', 3.5, 3],
    ['九不中', 4.2, 3], ['十不中', 5, 3], ['十一不中', 6.2, 3], ['十二不中', 7, 3],
  ]),
  ...unpriced('连尾', ['连尾', '二连尾带零尾', '三连尾', '三连尾带零尾', '四连尾', '四连尾带零尾', '五连尾', '五连尾带零尾']),
  ...unpriced('波色', ['包红波', '包绿波', '包蓝波']),
  ...unpriced('单双数', ['包单数', '包双数', '包大数', '包小数']),
  ...unpriced('合单双', ['包合单', '包合双']),
  ...unpriced('半波', ['包红单', '包红双', '包红大', '包红小', '包绿单', '包绿双', '包绿大', '包绿小', '包蓝单', '包蓝双', '包蓝大', '包蓝小']),
  ...unpriced('其他', ['六肖中特', '平码', '正码特']),
]

export const PRICING_GROUPS: readonly string[] = [...new Set(PRICING_ROWS.map(({ group }) => group))]
export const PRICING_GROUP_BY_TYPE: ReadonlyMap<string, string> = new Map(
  PRICING_ROWS.map(({ betType, group }) => [betType, group]),
)
export const pricingFilterKeys: ReadonlySet<string> = new Set(PRICING_GROUP_BY_TYPE.keys())

function priced(
  group: string,
  rows: readonly (readonly [betType: string, odds: number, waterPercent: number])[],
): readonly PricingRow[] {
  return rows.map(([betType, odds, waterPercent]) => ({ group, betType, odds, waterPercent }))
}

function unpriced(group: string, betTypes: readonly string[]): readonly PricingRow[] {
  return betTypes.map((betType) => ({ group, betType }))
}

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
