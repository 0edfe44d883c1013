import { normalizeSemanticSlotValue, semanticControlledAliasSurfaces } from '../numbers/slot-values'

/** One play as the books list it. */
export interface GameplayCatalogEntry {
  readonly name: string
  readonly group: '基础/生肖' | '组合' | '属性/平码' | '不中' | '尾数' | '半波'
  readonly status: GameplayCatalogStatus
  readonly selectionKind: CatalogSelectionKind
  readonly expectedSelectionCount?: number
  readonly aliases?: readonly string[]
  readonly displayName?: string
  readonly oddsStatus: 'not-provided'
  readonly note?: string
}

export type GameplayCatalogStatus = 'catalog-only' | 'confirmed-category' | 'confirmed-structure' | 'ignored'

export type CatalogSelectionKind =
  | 'pending'
  | 'same-as-base'
  | 'six-unique-zodiacs'
  | 'exact-number-set'
  | 'two-unique-numbers'
  | 'number-set'
  | 'tail-set'
  | 'not-in-numbers'
  | 'linked-tails'
  | 'special-property'

/** Every play known by name. Whether messages may order it is told by its capability, not by its status here. */
// biome-ignore format: a table
export const GAMEPLAY_CATALOG: readonly GameplayCatalogEntry[] = [
  ...plays('基础/生肖', 'catalog-only', 'pending', '', [['平特一肖']]),
  ...plays('基础/生肖', 'catalog-only', 'pending', '支持后置固定组和连肖复式；复式生成的每一组各自判断是否含主肖马', [
    ['二连肖', '二连肖复式 二肖 2肖'], ['三连肖', '三连肖复式 三肖 3肖 三全中三 三肖全中三'], ['四连肖', '四连肖复式 四肖 4肖'], ['五连肖', '五连肖复式 五肖 5肖'],
  ]),
  ...plays('基础/生肖', 'catalog-only', 'pending', '', [['特肖']]),
  ...plays('基础/生肖', 'confirmed-category', 'same-as-base', '选择结构与基础玩法相同；主肖赔率不同，含主肖马的选择单独归入本类', [
    ['平特一肖带主肖'], ['二连肖带主肖'], ['三连肖带主肖'], ['四连肖带主肖'], ['五连肖带主肖'], ['特肖带主肖'],
  ]),
  ...plays('基础/生肖', 'confirmed-structure', 'six-unique-zodiacs', '十二生肖中选六个不同生肖', [['六肖中特', '六肖 6肖']]),

  ...plays('组合', 'confirmed-structure', 'exact-number-set', '单注三个不同号码；复式三至二十个不同号码，生成的每一组各计金额；赔率未提供', [['三中三', '三中三复式', 3]]),
  ...plays('组合', 'confirmed-structure', 'exact-number-set', '两个不同号码，都在前六个开奖号码中才中奖', [['二中二', '', 2]]),
  ...plays('组合', 'confirmed-structure', 'exact-number-set', '三个不同号码；前六个开奖号码中有两个为中二，三个都有为全中', [['三中二', '', 3]]),
  ...plays('组合', 'confirmed-structure', 'exact-number-set', '三中二三个号码全中时的赔率分类', [['三中二全中', '', 3]]),
  ...plays('组合', 'ignored', 'pending', '用户明确要求忽略，不支持也不可选择', [['二中特中平'], ['二中特中特']]),
  ...plays('组合', 'confirmed-structure', 'two-unique-numbers', '两个不同号码，不分先后；一个是特码、另一个是平码才中奖；赔率待确认', [['特串']]),
  ...plays('组合', 'ignored', 'pending', '用户明确要求忽略，不支持也不可选择', [['特碰']]),

  ...plays('属性/平码', 'confirmed-structure', 'special-property', '整单包波色，看第七个开奖号码；不带包字时展开成号码逐个下注', [['包红波'], ['包绿波'], ['包蓝波']]),
  ...plays('基础/生肖', 'confirmed-structure', 'exact-number-set', '特码是第七个开奖号码', [['特码', '特别', 1]]),
  ...plays('属性/平码', 'confirmed-structure', 'special-property', '整单包属性，看第七个开奖号码；01至24为小，25至49为大；合单合双看十位与个位之和', [
    ['包单数'], ['包双数'], ['包大数', packageAliases('大数')], ['包小数', packageAliases('小数')], ['包合单'], ['包合双'],
  ]),
  ...plays('属性/平码', 'confirmed-structure', 'number-set', '只看前六个开奖号码，不看第七个', [['平码', '独平']]),
  ...plays('属性/平码', 'confirmed-structure', 'tail-set', '尾数为0至9，看全部七个开奖号码', [['平尾', '平特尾 特平尾']]),
  ...plays('属性/平码', 'confirmed-category', 'same-as-base', '零尾为10、20、30、40；只有赔率单独分类，号码展开与平尾相同', [['平尾零尾']]),
  ...plays('属性/平码', 'confirmed-structure', 'number-set', '一个或多个不同号码；当晚七个开奖号码中有所选号码即中奖；赔率待确认', [['正码特']]),

  ...plays('不中', 'confirmed-structure', 'not-in-numbers', '号码个数固定，不得重复；七个开奖号码都不在其中才中奖', [
    ['五不中', '5不中', 5], ['六不中', '6不中', 6], ['七不中', '7不中', 7], ['八不中', '8不中', 8],
    ['九不中', '9不中', 9], ['十不中', '10不中', 10], ['十一不中', '11不中', 11], ['十二不中', '12不中', 12],
  ]),
  ...plays('尾数', 'confirmed-structure', 'linked-tails', '尾数个数固定，不得重复；所选尾数都在七个开奖号码的尾数中才中奖', [
    ['连尾', '二连尾 2连尾 两连尾', 2, '二连尾'], ['三连尾', '3连尾', 3], ['四连尾', '4连尾', 4], ['五连尾', '5连尾', 5],
  ]),
  ...plays('尾数', 'confirmed-category', 'linked-tails', '所选尾数含零尾时赔率单独分类，其余与同数连尾相同', [
    ['二连尾带零尾', '', 2], ['三连尾带零尾', '', 3], ['四连尾带零尾', '', 4], ['五连尾带零尾', '', 5],
  ]),
  ...plays('半波', 'confirmed-structure', 'special-property', '整单包半波；第七个开奖号码的波色与单双或大小都要符合', [
    ['包红单', '半波红单'], ['包红双', '半波红双'], ['包红大', '半波红大'], ['包红小', '半波红小'],
    ['包绿单', '半波绿单'], ['包绿双', '半波绿双'], ['包绿大', '半波绿大'], ['包绿小', '半波绿小'],
    ['包蓝单', '半波蓝单'], ['包蓝双', '半波蓝双'], ['包蓝大', '半波蓝大'], ['包蓝小', '半波蓝小'],
  ]),
]

/** The play of exactly this name or alias. */
export function getGameplayCatalogEntry(name: string): GameplayCatalogEntry | undefined {
  return ENTRY_BY_NAME.get(name)
}

const ENTRY_BY_NAME: ReadonlyMap<string, GameplayCatalogEntry> = new Map(
  GAMEPLAY_CATALOG.flatMap((entry) => [entry.name, ...(entry.aliases ?? [])].map((name) => [name, entry])),
)

/** Aliases are parted by blanks. The count stands where a play takes exactly so many selections. */
type Play = readonly [name: string, aliases?: string, expectedSelectionCount?: number, displayName?: string]

/** Plays that share all but their names and counts. */
function plays(
  group: GameplayCatalogEntry['group'],
  status: GameplayCatalogStatus,
  selectionKind: CatalogSelectionKind,
  note: string,
  family: readonly Play[],
): GameplayCatalogEntry[] {
  return family.map(([name, aliases, expectedSelectionCount, displayName]) => ({
    name,
    group,
    status,
    selectionKind,
    ...(expectedSelectionCount && { expectedSelectionCount }),
    ...(aliases && { aliases: aliases.split(' ') }),
    ...(displayName && { displayName }),
    oddsStatus: 'not-provided',
    ...(note && { note }),
  }))
}

/** 包大号 and 包大號, for 大号 and 大號 are written for 大数. */
function packageAliases(attribute: string): string {
  return semanticControlledAliasSurfaces('attribute')
    .filter((surface) => /^[大小][号號]$/.test(surface))
    .filter((surface) => normalizeSemanticSlotValue('attribute', surface)?.normalizedValue === attribute)
    .map((surface) => `包${surface}`)
    .join(' ')
}
