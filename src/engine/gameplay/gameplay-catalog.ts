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
}

type GameplayCatalogStatus = 'catalog-only' | 'confirmed-category' | 'confirmed-structure' | 'ignored'

type CatalogSelectionKind =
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
  ...plays('基础/生肖', 'catalog-only', 'pending', [['平特一肖']]),
  // Groups of signs, or 复式 over more of them. Each group that 复式 makes holds the main sign or not by itself.
  ...plays('基础/生肖', 'catalog-only', 'pending', [
    ['二连肖', '二连肖复式 二肖 2肖'], ['三连肖', '三连肖复式 三肖 3肖 三全中三 三肖全中三'], ['四连肖', '四连肖复式 四肖 4肖'], ['五连肖', '五连肖复式 五肖 5肖'],
  ]),
  ...plays('基础/生肖', 'catalog-only', 'pending', [['特肖']]),
  // Played like the play before 带; selections with the main sign have odds of their own.
  ...plays('基础/生肖', 'confirmed-category', 'same-as-base', [
    ['平特一肖带主肖'], ['二连肖带主肖'], ['三连肖带主肖'], ['四连肖带主肖'], ['五连肖带主肖'], ['特肖带主肖'],
  ]),
  ...plays('基础/生肖', 'confirmed-structure', 'six-unique-zodiacs', [['六肖中特', '六肖 6肖']]),

  // 复式 takes three to twenty numbers, and the amount is for each group that it makes.
  ...plays('组合', 'confirmed-structure', 'exact-number-set', [['三中三', '三中三复式', 3]]),
  // Both among the first six numbers of the draw.
  ...plays('组合', 'confirmed-structure', 'exact-number-set', [['二中二', '', 2]]),
  // Two of three among the first six numbers of the draw win, all three win more.
  ...plays('组合', 'confirmed-structure', 'exact-number-set', [['三中二', '', 3]]),
  ...plays('组合', 'confirmed-structure', 'exact-number-set', [['三中二全中', '', 3]]),
  // Nobody may choose what is ignored.
  ...plays('组合', 'ignored', 'pending', [['二中特中平'], ['二中特中特']]),
  // One is the seventh number of the draw, the other among the first six.
  ...plays('组合', 'confirmed-structure', 'two-unique-numbers', [['特串']]),
  ...plays('组合', 'ignored', 'pending', [['特碰']]),

  // 包 bets once on the attribute of the seventh number; without it every number of the attribute is a bet.
  ...plays('属性/平码', 'confirmed-structure', 'special-property', [['包红波'], ['包绿波'], ['包蓝波']]),
  // The seventh number of the draw.
  ...plays('基础/生肖', 'confirmed-structure', 'exact-number-set', [['特码', '特别', 1]]),
  // 01 to 24 are 小. 合单 and 合双 go by the sum of both digits.
  ...plays('属性/平码', 'confirmed-structure', 'special-property', [
    ['包单数'], ['包双数'], ['包大数', packageAliases('大数')], ['包小数', packageAliases('小数')], ['包合单'], ['包合双'],
  ]),
  // Among the first six numbers of the draw.
  ...plays('属性/平码', 'confirmed-structure', 'number-set', [['平码', '独平']]),
  // The last digit of any of the seven numbers.
  ...plays('属性/平码', 'confirmed-structure', 'tail-set', [['平尾', '平特尾 特平尾']]),
  // Only the odds of 0尾 differ.
  ...plays('属性/平码', 'confirmed-category', 'same-as-base', [['平尾零尾']]),
  // Any of the seven numbers of the draw.
  ...plays('属性/平码', 'confirmed-structure', 'number-set', [['正码特']]),

  // None of the numbers is drawn.
  ...plays('不中', 'confirmed-structure', 'not-in-numbers', [
    ['五不中', '5不中', 5], ['六不中', '6不中', 6], ['七不中', '7不中', 7], ['八不中', '8不中', 8],
    ['九不中', '9不中', 9], ['十不中', '10不中', 10], ['十一不中', '11不中', 11], ['十二不中', '12不中', 12],
  ]),
  // Every digit ends one of the seven numbers.
  ...plays('尾数', 'confirmed-structure', 'linked-tails', [
    ['连尾', '二连尾 2连尾 两连尾', 2, '二连尾'], ['三连尾', '3连尾', 3], ['四连尾', '4连尾', 4], ['五连尾', '5连尾', 5],
  ]),
  ...plays('尾数', 'confirmed-category', 'linked-tails', [
    ['二连尾带零尾', '', 2], ['三连尾带零尾', '', 3], ['四连尾带零尾', '', 4], ['五连尾带零尾', '', 5],
  ]),
  // Colour and parity or size of the seventh number.
  ...plays('半波', 'confirmed-structure', 'special-property', [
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
