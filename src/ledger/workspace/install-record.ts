import { createDefaultProfile, PRICING_ROWS, pricingRule } from '../facts/pricing'
import type { PricingProfile, PricingRule, ReplacementPreset } from '../records/workspace-records'

/** With what a new device starts. */
export interface InstallConfig {
  readonly format: 'vorlik-install-config.v1'
  readonly applicationId: string
  readonly defaultPricingProfile: PricingProfile
  readonly replacements: readonly ReplacementPreset[]
}

/** For the bet types that have no odds to start with. */
// biome-ignore format: a table
const OPENING_ODDS: ReadonlyMap<string, number> = new Map([
  ['特码', 47],
  ['特串', 120],
  ['连尾', 2.9], ['二连尾带零尾', 3.5], ['三连尾', 6], ['三连尾带零尾', 7.3], ['四连尾', 14],
  ['四连尾带零尾', 17], ['五连尾', 40], ['五连尾带零尾', 50],
  ['包红波', 2.5], ['包绿波', 2.6], ['包蓝波', 2.6],
  ['包单数', 1.9], ['包双数', 1.9], ['包大数', 1.9], ['包小数', 1.9],
  ['包合单', 1.9], ['包合双', 1.9],
  ['包红单', 5], ['包红双', 5], ['包红大', 5], ['包红小', 5], ['包绿单', 5], ['包绿双', 5], ['包绿大', 5],
  ['包绿小', 5], ['包蓝单', 5], ['包蓝双', 5], ['包蓝大', 5], ['包蓝小', 5],
  ['六肖中特', 1.9], ['平码', 7], ['正码特', 47],
])

const WATER_PERCENT = 4

/** What senders write, and what it means. Workspaces store the ids, so they never change. */
// biome-ignore format: a table
const PRESETS: readonly ReplacementPreset[] = [
  ...pack('replacement-preview', [
    ['01', '名', '各'], ['02', '篮', '蓝'], ['03', '兰', '蓝'], ['04', '莲', '连'], ['05', '🀄️', '中'],
    ['06', '联', '连'], ['07', '复三复四', '复试三连复试四连'], ['08', '新菜', '新澳'], ['09', '侍', '特'], ['10', '伍', '五'],
    ['12', 'O', '0'], ['13', 'o', '0'], ['14', '有', '连'], ['15', '单调', '各'], ['16', '免', '兔'],
    ['17', '拘', '狗'], ['18', '㺅', '猴'],
  ]),
  ...pack('replacement-1731', [
    ['01', '买', '各'], ['02', '下', '各'], ['03', '打', '各'], ['04', '压', '各'], ['05', '毒点', '各'],
    ['06', '单挑', '各'], ['09', '备', '各'], ['10', '落', '各'], ['11', '各個號碼', '各'], ['12', '宵', '肖'],
    ['13', 'tx', '特肖'], ['14', '六中', '六肖中特'], ['15', '六肖', '六肖中特'], ['18', '虹', '红'], ['22', 'σ', '0'],
    ['23', 'a', '元'], ['24', '式', '试'], ['25', '友', '连'], ['28', '链', '连'], ['30', '連', '连'],
    ['31', '通', '连'], ['32', '串串', '连肖'], ['33', '两肖', '二连'], ['34', '二尾中', '二连尾'], ['35', '乱碰', '特碰'],
    ['36', '混碰', '特碰'], ['37', '龍', '龙'], ['38', '馬', '马'], ['39', '侯', '猴'], ['40', '候', '猴'],
    ['42', '雞', '鸡'], ['44', '犳', '狗'], ['45', '猎', '猪'], ['46', '蜕', '蛇'], ['47', '薪', '新'],
    ['48', '旧', '老'], ['49', '巷', '港'], ['50', '广', '港'], ['51', 'hk', '港'], ['52', '奥', '澳'],
    ['53', '两边', '新老'], ['54', '三边', '新老港'], ['55', '二下', '新老'], ['56', '三下', '新老港'], ['57', '壹', '一'],
    ['58', '贰', '二'], ['59', '叁', '三'], ['60', '肆', '四'], ['62', '陸', '六'], ['63', '柒', '七'],
    ['64', '捌', '八'], ['65', '久', '九'], ['66', '玖', '九'], ['67', '井', ' '], ['68', '菜', ' '],
  ]),
]

function pack(
  name: string,
  rows: readonly (readonly [number: string, source: string, target: string])[],
): readonly ReplacementPreset[] {
  return rows.map(([number, source, target]) => ({ id: `${name}-${number}`, source, target, enabled: true }))
}

/** The default odds with every bet type priced. */
function openingProfile(): PricingProfile {
  const createdAt = '2026-09-08T18:33:44.584Z'
  const { config, ...profile } = createDefaultProfile()
  const rules = PRICING_ROWS.map((row): PricingRule => {
    const odds = row.odds ?? OPENING_ODDS.get(row.betType) ?? null
    return { ...pricingRule(row), status: 'configured', odds, waterPercent: WATER_PERCENT }
  })
  return {
    ...profile,
    createdAt,
    updatedAt: '2026-09-15T15:10:37.743Z',
    config: { ...config, updatedAt: createdAt, rules: Object.fromEntries(rules.map((rule) => [rule.betType, rule])) },
  }
}

export const AndroidInstallConfig: InstallConfig = {
  format: 'vorlik-install-config.v1',
  applicationId: 'com.vorlik.app',
  defaultPricingProfile: openingProfile(),
  replacements: PRESETS,
}
