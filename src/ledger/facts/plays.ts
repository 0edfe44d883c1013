/*
 * Holds the table of plays and finds a play by the name that an order carries. Each line of the
 * table gives shared traits and then names, some with odds and water; plays() turns it into one
 * Play per name, and BY_NAME indexes them all. A lookup first brings the name into its canonical
 * form and then asks the index, so the spellings that canonicalOrderPlay knows lead to one entry.
 * The table is built while the module loads, before the lines below it have run, so plays() has to
 * stay a hoisted function declaration.
 */
import type { DrawnNumbers } from '../records/workspace-records'

/** What is bet on, and what of it wins. The judges answer for every kind, so nothing is booked that cannot be settled. */
export type PlayKind = SingleKind | LinkedKind

/**
 * Single does not mean one selection: missed-numbers has sizes from 5 to 12, and isLinked still
 * says no to it.
 */
export type SingleKind =
  ('numbers' | 'distinct-numbers' | 'missed-numbers') | ('zodiacs' | 'six-zodiacs' | 'tails' | 'colours' | 'package')

/** Bet on in groups of `size`. */
const LINKED_KINDS = [
  ...(['linked-zodiacs', 'linked-tails', 'linked-numbers'] as const),
  ...(['two-of-three', 'three-of-three', 'special-pair'] as const),
] as const

/**
 * Taken from the array, so a kind added there joins both this type and the check in isLinked.
 */
export type LinkedKind = (typeof LINKED_KINDS)[number]

/**
 * Uses some because includes on this typed tuple would accept no other argument than a LinkedKind.
 */
export const isLinked = (kind: PlayKind): kind is LinkedKind => LINKED_KINDS.some((linked) => linked === kind)

interface Play {
  /**
   * Must be unique in the table, since a later play of the same name would replace the earlier one
   * in BY_NAME.
   */
  readonly name: string
  readonly kind: PlayKind
  /** How many selections are one bet. */
  readonly size: number
  /** The drawn numbers that count by the play's own rule. */
  readonly drawn: 'special' | DrawnNumbers
  /** The play whose setting decides about them, where the user may. Stored settings name it, so it may never go. */
  readonly setting?: string
  /** The group in which its odds are listed; nothing when it is paid at those of others. */
  readonly group?: string
  /**
   * In the table a name has both odds and water or neither; if one were missing, its pricing row
   * would start without the other too.
   */
  readonly odds?: number
  readonly waterPercent?: number
}

// biome-ignore format: a table
export const PLAYS: readonly Play[] = [
  ...plays({ group: '特码', kind: 'numbers', drawn: 'special' }, ['特码']),
  ...plays({ group: '特肖', kind: 'zodiacs', drawn: 'special' }, ['特肖', 11, 8], ['特肖带主肖', 10, 8]),
  ...plays({ group: '平特', kind: 'zodiacs', drawn: 'all', setting: '平特' }, ['平特一肖', 2, 5], ['平特一肖带主肖', 1.76, 5]),
  ...plays({ group: '平尾', kind: 'tails', drawn: 'all', setting: '平尾' }, ['平尾', 1.75, 3], ['平尾零尾', 2, 3]),
  ...plays({ group: '连肖', kind: 'linked-zodiacs', size: 2, drawn: 'all', setting: '二连肖' }, ['二连肖', 4, 8], ['二连肖带主肖', 3.5, 8]),
  ...plays({ group: '连肖', kind: 'linked-zodiacs', size: 3, drawn: 'all', setting: '三连肖' }, ['三连肖', 10, 8], ['三连肖带主肖', 8.5, 8]),
  ...plays({ group: '连肖', kind: 'linked-zodiacs', size: 4, drawn: 'all', setting: '四连肖' }, ['四连肖', 30, 8], ['四连肖带主肖', 25, 8]),
  ...plays({ group: '连肖', kind: 'linked-zodiacs', size: 5, drawn: 'all', setting: '五连肖' }, ['五连肖', 100, 8], ['五连肖带主肖', 85, 8]),
  ...plays({ group: '连码', kind: 'linked-numbers', size: 3, drawn: 'regular', setting: '三中三' }, ['三中三', 600, 8]),
  ...plays({ group: '连码', kind: 'linked-numbers', size: 2, drawn: 'regular', setting: '二中二' }, ['二中二', 60, 8]),
  ...plays({ group: '连码', kind: 'two-of-three', size: 3, drawn: 'regular', setting: '三中二' }, ['三中二', 20, 8]),
  ...plays({ group: '连码', kind: 'three-of-three', size: 3, drawn: 'regular', setting: '三中二' }, ['三中二全中', 90, 8]),
  ...plays({ group: '连码', kind: 'special-pair', size: 2, drawn: 'regular' }, ['特串']),
  ...plays({ group: '不中', kind: 'missed-numbers', size: 5, drawn: 'all', setting: '五不中' }, ['五不中', 2, 3]),
  ...plays({ group: '不中', kind: 'missed-numbers', size: 6, drawn: 'all', setting: '六不中' }, ['六不中', 2.4, 3]),
  ...plays({ group: '不中', kind: 'missed-numbers', size: 7, drawn: 'all', setting: '七不中' }, ['七不中', 2.9, 3]),
  ...plays({ group: '不中', kind: 'missed-numbers', size: 8, drawn: 'all', setting: '八不中' }, ['八不中', 3.5, 3]),
  ...plays({ group: '不中', kind: 'missed-numbers', size: 9, drawn: 'all', setting: '九不中' }, ['九不中', 4.2, 3]),
  ...plays({ group: '不中', kind: 'missed-numbers', size: 10, drawn: 'all', setting: '十不中' }, ['十不中', 5, 3]),
  ...plays({ group: '不中', kind: 'missed-numbers', size: 11, drawn: 'all', setting: '十一不中' }, ['十一不中', 6.2, 3]),
  ...plays({ group: '不中', kind: 'missed-numbers', size: 12, drawn: 'all', setting: '十二不中' }, ['十二不中', 7, 3]),
  ...plays({ group: '连尾', kind: 'linked-tails', size: 2, drawn: 'all', setting: '二连尾' }, ['连尾'], ['二连尾带零尾']),
  ...plays({ group: '连尾', kind: 'linked-tails', size: 3, drawn: 'all', setting: '三连尾' }, ['三连尾'], ['三连尾带零尾']),
  ...plays({ group: '连尾', kind: 'linked-tails', size: 4, drawn: 'all', setting: '四连尾' }, ['四连尾'], ['四连尾带零尾']),
  ...plays({ group: '连尾', kind: 'linked-tails', size: 5, drawn: 'all', setting: '五连尾' }, ['五连尾'], ['五连尾带零尾']),
  ...plays({ group: '波色', kind: 'package', drawn: 'special' }, ['包红波'], ['包绿波'], ['包蓝波']),
  ...plays({ group: '单双数', kind: 'package', drawn: 'special' }, ['包单数'], ['包双数'], ['包大数'], ['包小数']),
  ...plays({ group: '合单双', kind: 'package', drawn: 'special' }, ['包合单'], ['包合双']),
  ...plays({ group: '半波', kind: 'package', drawn: 'special' },
    ['包红单'], ['包红双'], ['包红大'], ['包红小'], ['包绿单'], ['包绿双'], ['包绿大'], ['包绿小'], ['包蓝单'], ['包蓝双'], ['包蓝大'], ['包蓝小']),
  ...plays({ group: '其他', kind: 'six-zodiacs', drawn: 'special' }, ['六肖中特']),
  ...plays({ group: '其他', kind: 'distinct-numbers', drawn: 'regular', setting: '平码' }, ['平码']),
  ...plays({ group: '其他', kind: 'distinct-numbers', drawn: 'all', setting: '正码特' }, ['正码特']),
  ...plays({ kind: 'zodiacs', drawn: 'all', setting: '平特' }, ['平特'], ['平特带主肖']),
  ...plays({ kind: 'colours', drawn: 'special' }, ['波色']),
]

/**
 * What the names of one line share. Size may be left out, and odds and water belong to each name.
 */
type Traits = Omit<Play, 'name' | 'size' | 'odds' | 'waterPercent'> & { readonly size?: number }

/**
 * With the traits of 平特, the row ['平特一肖', 2, 5] becomes a play of size 1 with odds 2 and water 5;
 * ['特码'] becomes one without either key.
 */
function plays(
  traits: Traits,
  ...rows: readonly (readonly [name: string, odds?: number, waterPercent?: number])[]
): readonly Play[] {
  // The default size stands before the traits so that a size given there wins. Spreading false
  // adds nothing, so odds or water not given leave no key behind.
  return rows.map(([name, odds, waterPercent]) => ({
    size: 1,
    ...traits,
    name,
    ...(odds !== undefined && { odds }),
    ...(waterPercent !== undefined && { waterPercent }),
  }))
}

/**
 * Knows canonical names only: 平特二连肖 is no key here, so look plays up through findPlay.
 */
const BY_NAME: ReadonlyMap<string, Play> = new Map(PLAYS.map((play) => [play.name, play]))

/** A play by any of its names. */
export const findPlay = (name: unknown): Play | undefined => BY_NAME.get(canonicalOrderPlay(name))

/** The play by which it is calculated: 平特二连肖 is 二连肖. */
export function canonicalOrderPlay(value: unknown): string {
  // Without the fallback, String would turn null into the word 'null'.
  const play = String(value ?? '').trim()
  // At most one of the first three groups matches and the others insert nothing, so 平肖三连带主肖
  // becomes 三连肖带主肖. A name that does not match comes back trimmed but otherwise unchanged. 二连尾
  // needs its own case because the table lists that play as 连尾.
  return play === '二连尾' ? '连尾' : play.replace(LINKED_ZODIACS, '$1$2$3连肖$4')
}

/**
 * Takes 平二连肖, 平特二连肖, 平肖二连 and 二连平肖, from two to five, with or without 带主肖. A plain 二连肖 does not
 * match and needs no change.
 */
const LINKED_ZODIACS = /^(?:平特?([二三四五])连肖|平肖([二三四五])连|([二三四五])连平肖)(带主肖)?$/
