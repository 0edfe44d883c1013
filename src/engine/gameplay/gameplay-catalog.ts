import { normalizeSemanticSlotValue, semanticControlledAliasSurfaces } from '../numbers/slot-values'

/** One play as the books list it. */
export interface GameplayCatalogEntry {
  readonly name: string
  readonly aliases?: readonly string[]
  readonly displayName?: string
  /** Known by name, but nobody may choose it. */
  readonly isIgnored?: true
}

/** Every play known by name. What a play takes is told by its capability. */
// biome-ignore format: a table
export const GAMEPLAY_CATALOG: readonly GameplayCatalogEntry[] = [
  play('平特一肖'),
  // Groups of signs, or 复式 over more of them. Each group that 复式 makes holds the main sign or not by itself.
  play('二连肖', '二连肖复式 二肖 2肖'), play('三连肖', '三连肖复式 三肖 3肖 三全中三 三肖全中三'),
  play('四连肖', '四连肖复式 四肖 4肖'), play('五连肖', '五连肖复式 五肖 5肖'),
  play('特肖'),
  // Played like the play before 带; selections with the main sign have odds of their own.
  ...'平特一肖带主肖 二连肖带主肖 三连肖带主肖 四连肖带主肖 五连肖带主肖 特肖带主肖'.split(' ').map((name) => play(name)),
  play('六肖中特', '六肖 6肖 6肖中特'),

  // 复式 takes three to twenty numbers, and the amount is for each group that it makes.
  play('三中三', '三中三复式'),
  // Both among the first six numbers of the draw.
  play('二中二'),
  // Two of three among the first six numbers of the draw win, all three win more.
  play('三中二'), play('三中二全中'),
  { name: '二中特中平', isIgnored: true }, { name: '二中特中特', isIgnored: true },
  // One is the seventh number of the draw, the other among the first six.
  play('特串'),
  { name: '特碰', isIgnored: true },

  // 包 bets once on the attribute of the seventh number; without it every number of the attribute is a bet.
  play('包红波'), play('包绿波'), play('包蓝波'),
  // The seventh number of the draw.
  play('特码', '特别'),
  // 01 to 24 are 小. 合单 and 合双 go by the sum of both digits.
  play('包单数'), play('包双数'), play('包大数', packageAliases('大数')), play('包小数', packageAliases('小数')), play('包合单'), play('包合双'),
  // Among the first six numbers of the draw.
  play('平码', '独平'),
  // The last digit of any of the seven numbers. Only the odds of 0尾 differ.
  play('平尾', '平特尾 特平尾'), play('平尾零尾'),
  // Any of the seven numbers of the draw.
  play('正码特'),

  // None of the numbers is drawn.
  play('五不中', '5不中'), play('六不中', '6不中'), play('七不中', '7不中'), play('八不中', '8不中'),
  play('九不中', '9不中'), play('十不中', '10不中'), play('十一不中', '11不中'), play('十二不中', '12不中'),
  // Every digit ends one of the seven numbers.
  { ...play('连尾', '二连尾 2连尾 两连尾'), displayName: '二连尾' },
  play('三连尾', '3连尾'), play('四连尾', '4连尾'), play('五连尾', '5连尾'),
  play('二连尾带零尾'), play('三连尾带零尾'), play('四连尾带零尾'), play('五连尾带零尾'),
  // Colour and parity or size of the seventh number.
  ...['红', '绿', '蓝'].flatMap((colour) => ['单', '双', '大', '小'].map((half) => play(`包${colour}${half}`, `半波${colour}${half}`))),
]

/** The play of exactly this name or alias. */
export function getGameplayCatalogEntry(name: string): GameplayCatalogEntry | undefined {
  return ENTRY_BY_NAME.get(name)
}

const ENTRY_BY_NAME: ReadonlyMap<string, GameplayCatalogEntry> = new Map(
  GAMEPLAY_CATALOG.flatMap((entry) => [entry.name, ...(entry.aliases ?? [])].map((name) => [name, entry])),
)

/** Aliases are parted by blanks. */
function play(name: string, aliases = ''): GameplayCatalogEntry {
  return { name, ...(aliases && { aliases: aliases.split(' ') }) }
}

/** 包大号 and 包大號, for 大号 and 大號 are written for 大数. */
function packageAliases(attribute: string): string {
  return semanticControlledAliasSurfaces('attribute')
    .filter((surface) => /^[大小][号號]$/.test(surface))
    .filter((surface) => normalizeSemanticSlotValue('attribute', surface)?.normalizedValue === attribute)
    .map((surface) => `包${surface}`)
    .join(' ')
}
