import { mainZodiacForOrder } from '../engine-access/engine'
import { numberBankerPool } from '../facts/order-plays'
import { canonicalOrderPlay, type LinkedKind } from '../facts/plays'
import type { RecognisedOrder } from '../records/order-records'
import { isZodiac, playedNumber } from './single-play-facts'

/** A play whose selections are bet on in groups. */
interface CombinationPlay {
  readonly size: number
  /** A value as it is compared: 07 is 7 and 5尾 is 5; nothing when the play does not take it. */
  readonly read: (value: string) => string | undefined
  /** The bet type that pays for a group; nothing when it cannot be told. */
  readonly betType: (group: ReadonlySet<string>, play: string, order: RecognisedOrder) => string | undefined
  /** The groups of one order can have different bet types, so each must be told. */
  readonly hasSeveralBetTypes: boolean
}

type CombinationFamily = Omit<CombinationPlay, 'size'>

const linkedZodiacs: CombinationFamily = {
  read: (value) => (isZodiac(value) ? value : undefined),
  betType(group, play, order) {
    const mainZodiac = findMainZodiac(order)
    return mainZodiac && play.slice(0, '二连肖'.length) + (group.has(mainZodiac) ? '带主肖' : '')
  },
  hasSeveralBetTypes: true,
}

const linkedTails: CombinationFamily = {
  read: (value) => /^(\d)尾?$/.exec(value)?.[1],
  betType(group, play) {
    const plain = play.replace(/^二?连尾/, '二连尾').slice(0, '二连尾'.length)
    return group.has('0') ? `${plain}带零尾` : canonicalOrderPlay(plain)
  },
  hasSeveralBetTypes: true,
}

const linkedNumbers: CombinationFamily = {
  read: (value) => playedNumber(value)?.toString(),
  betType: (_group, play) => play,
  hasSeveralBetTypes: false,
}

const FAMILIES: Readonly<Record<LinkedKind, CombinationFamily>> = {
  'linked-zodiacs': linkedZodiacs,
  'linked-tails': linkedTails,
  'linked-numbers': linkedNumbers,
  'two-of-three': linkedNumbers,
  'three-of-three': linkedNumbers,
  'special-pair': linkedNumbers,
}

/** Why combinations, bankers and drags cannot stand. */
export function combinationFactIssue(order: RecognisedOrder, kind: LinkedKind, size: number): string | null {
  const play: CombinationPlay = { ...FAMILIES[kind], size }
  const selections = valuesOf(order.selections, play)
  if (!selections?.size) return '组合选择项为空、重复或不合法'
  const count = Number(order.combinationCount ?? 1)
  if (!isPaidFor(order, count)) return '组合数量或金额事实不一致'
  if (![undefined, null, 0, play.size].includes(order.combinationSize)) return '组合长度与玩法不一致'

  const stored = storedList(order.generatedCombinations)
  if (!stored) return '组合事实格式不合法'
  const lists = stored.length ? stored : [order.selections]
  if (lists.length !== count || (count === 1 && selections.size !== play.size)) return '组合数量或选择长度与玩法不一致'
  if (!lists.every((list) => Array.isArray(list) && list.length === play.size)) return '组合选择长度与玩法不一致'
  const groups = lists.flatMap((list) => valuesOf(storedList(list), play, selections) ?? [])
  if (groups.length !== count || holdsEqualSets(groups)) return '组合重复、非法或超出原选择范围'

  const facts = { order, play, selections, groups }
  return bankerIssue(facts) ?? betTypeIssue(facts)
}

interface CombinationFacts {
  readonly order: RecognisedOrder
  readonly play: CombinationPlay
  readonly selections: ReadonlySet<string>
  readonly groups: readonly ReadonlySet<string>[]
}

function isPaidFor({ amount, totalAmount }: RecognisedOrder, count: number): boolean {
  return Number.isInteger(count) && count >= 1 && Math.abs(Number(totalAmount) - Number(amount) * count) <= 1e-7
}

/** Empty when nothing was stored; nothing when it is no list. */
function storedList(value: unknown): readonly unknown[] | undefined {
  const list = value ?? []
  return Array.isArray(list) ? list : undefined
}

/** The values of a list as they are compared; nothing when one is foreign or there twice. */
function valuesOf(
  list: readonly unknown[] | undefined,
  { read }: CombinationPlay,
  allowed?: ReadonlySet<string>,
): ReadonlySet<string> | undefined {
  const values = new Set<string>()
  for (const written of list ?? []) {
    const value = typeof written === 'string' ? read(written) : undefined
    if (value === undefined || values.has(value) || allowed?.has(value) === false) return undefined
    values.add(value)
  }
  return values
}

const holdsEqualSets = (groups: readonly ReadonlySet<string>[]): boolean =>
  new Set(groups.map((group) => [...group].sort().join())).size !== groups.length

/** Bankers stand in every group; between two pools each group has one of them. */
function bankerIssue({ order, play, selections, groups }: CombinationFacts): string | null {
  const lists = [storedList(order.banker), storedList(order.drag)] as const
  if (lists.includes(undefined)) return '胆拖组合事实格式不合法'

  const [bankers, drags] = lists.map((list) => valuesOf(list, play, selections))
  const isPool = numberBankerPool(order)
  const isSound =
    bankers &&
    drags &&
    (isPool || bankers.size < play.size) &&
    [...bankers].every((banker) => !drags.has(banker)) &&
    groups.every((group) => [...bankers].filter((banker) => group.has(banker)).length === (isPool ? 1 : bankers.size))
  if (!isSound) return '胆拖组合与选择事实不一致'

  const mode: string | null = order.mode
  const hasSides = mode === '胆拖' || mode === 'banker' || bankers.size + drags.size > 0
  const isDivided = bankers.size > 0 && drags.size > 0 && bankers.size + drags.size === selections.size
  if (hasSides && !isDivided) return '胆拖选择事实不完整'

  const isSystem = mode === '复式' || mode === 'system' || bankers.size > 0
  const all = isPool
    ? bankers.size * combinationsOf(drags.size, play.size - 1)
    : combinationsOf(selections.size - bankers.size, play.size - bankers.size)
  const isComplete = groups.length === all || (!hasSides && areDrawnFromPools({ order, play, selections, groups }))
  return isSystem && groups.length > 1 && !isComplete ? '复式组合事实不完整' : null
}

/** 05拖12.23拖31.44: the groups are all those with one value of each pool. */
function areDrawnFromPools({ order, play, selections, groups }: CombinationFacts): boolean {
  const stored = storedList(order.sourceSelectionSemantics?.selectionPools) ?? []
  const pools = stored.map((pool) => {
    const written = storedList((pool as { readonly sourceSelections?: unknown } | null)?.sourceSelections)
    return [...(valuesOf(written, play, selections) ?? [])]
  })
  const pooled = pools.flat()
  return (
    pools.length === play.size &&
    pooled.length === selections.size &&
    new Set(pooled).size === selections.size &&
    groups.length === pools.reduce((count, pool) => count * pool.length, 1) &&
    groups.every((group) => pools.every((pool) => pool.some((value) => group.has(value))))
  )
}

/** How many groups of a size can be made of so many values. */
function combinationsOf(values: number, size: number): number {
  let count = 1
  for (let taken = 1; taken <= size; taken++) count *= (values - taken + 1) / taken
  return Math.round(count)
}

/** Odds depend on whether a group holds the main zodiac or the tail 0. */
function betTypeIssue({ order, play, groups }: CombinationFacts): string | null {
  const betTypes = storedList(order.generatedCombinationBetTypes)
  if (!betTypes) return '逐组玩法事实格式不合法'
  if (!betTypes.length) return play.hasSeveralBetTypes && groups.length > 1 ? '组合及逐组玩法事实不完整' : null
  if (betTypes.length !== groups.length) return '组合及逐组玩法事实不完整'

  const name = canonicalOrderPlay(order.gameplay)
  const areRight = groups.every((group, index) => betTypes[index] === play.betType(group, name, order))
  return areRight ? null : '逐组玩法类别与选择内容不一致'
}

function findMainZodiac(order: RecognisedOrder): string | undefined {
  try {
    return mainZodiacForOrder(order)
  } catch {
    return undefined
  }
}
