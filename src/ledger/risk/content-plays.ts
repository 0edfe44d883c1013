import type { Zodiac } from '../../engine/numbers/zodiac-table'
import { displayedSelections } from '../facts/order-plays'
import { activeOrders } from '../facts/order-scope'
import { canonicalOrderPlay } from '../facts/plays'
import { CHINESE, groupedBy, sumOf } from '../facts/sums'
import { ledgerRefusal } from '../integrity/order-facts'
import { playedNumber } from '../integrity/single-play-facts'
import type { Region } from '../records/draw-regions'
import type { LedgerOrder } from '../records/order-records'
import { type Plan, refused } from '../records/outcome'
import type {
  ContentPlayRisk,
  ContentPlayRow,
  LinkedZodiacFrequency,
  UnresolvedRiskOrder,
} from '../records/risk-records'
import type { WorkspaceState } from '../records/workspace-records'
import { type RiskJudge, riskHouseProfit, riskJudges } from './house-profit'
import { finiteAmount } from './risk-scope'

/** The plays on combinations, as they are listed. */
// biome-ignore format: a table
export const CONTENT_PLAYS: readonly string[] = [
  '二连肖', '三连肖', '四连肖', '五连肖',
  '二中二', '三中三', '三中二', '三中二全中', '特串',
  '连尾', '三连尾', '四连尾', '五连尾',
]

/** Every combination of the linked plays with its stake; without types, those of all of them. */
export function contentPlays(
  state: WorkspaceState,
  region: Region,
  selectedTypes: readonly string[] = CONTENT_PLAYS,
): readonly ContentPlayRisk[] {
  if (!selectedTypes.length) return []
  const judgeOf = riskJudges(state, region)
  const members = new Map(
    groupedBy(activeOrders(state, region), contentPlayOf).map((own) => [contentPlayOf(own[0]), own]),
  )
  return CONTENT_PLAYS.filter((betType) => selectedTypes.includes(betType)).map((betType) => {
    const orders = members.get(betType) ?? []
    return {
      betType,
      ...contentRows(betType, orders, judgeOf),
      playTotal: sumOf(orders.map(({ totalAmount }) => finiteAmount(totalAmount))),
      actualHousePL: riskHouseProfit(state, region, orders),
    }
  })
}

/** The play without what only changes its odds: 二连尾带零尾 is 连尾. */
const contentPlayOf = ({ gameplay }: LedgerOrder): string =>
  canonicalOrderPlay(canonicalOrderPlay(gameplay).replace(/带(?:主肖|零尾)$/, ''))

/** What was bet on one combination. */
interface Content {
  readonly selections: readonly string[]
  readonly orderIds: Set<string>
  readonly judges: Set<RiskJudge>
  stake: number
}

function contentRows(
  betType: string,
  orders: readonly LedgerOrder[],
  judgeOf: (order: LedgerOrder) => RiskJudge,
): Pick<ContentPlayRisk, 'rows' | 'unresolvedOrders'> {
  const contents = new Map<string, Content>()
  const unresolvedOrders: UnresolvedRiskOrder[] = []
  for (const order of orders) {
    const resolved = combinationsOf(betType, order)
    if (resolved.ok) addContents(contents, order, resolved.combinations, judgeOf(order))
    else unresolvedOrders.push(unresolved(order, resolved.reason))
  }

  const sorted = [...contents].sort(
    ([leftKey, left], [rightKey, right]) => right.stake - left.stake || CHINESE.compare(leftKey, rightKey),
  )
  const rows = sorted.map(([, { selections, stake, orderIds, judges }]): ContentPlayRow => {
    const won = [...judges].some((judge) => judge(betType, selections))
    return { selections, contentStake: stake, orderIds: [...orderIds], won }
  })
  return { rows, unresolvedOrders }
}

function combinationsOf(betType: string, order: LedgerOrder): RiskCombinations {
  if (betType === '二中二' || betType === '三中三') return numberRiskCombinations(order)
  const reason = ledgerRefusal(order)
  if (reason !== null) return { ok: false, reason }
  const { selections, generatedCombinations } = order
  return { ok: true, combinations: generatedCombinations?.length ? generatedCombinations : [selections] }
}

function addContents(
  contents: Map<string, Content>,
  order: LedgerOrder,
  combinations: readonly (readonly string[])[],
  judge: RiskJudge,
): void {
  const stake = combinations.length > 1 ? order.amount : order.totalAmount
  for (const combination of combinations) {
    const selections = combination.toSorted((left, right) => placeOf(left) - placeOf(right))
    const key = JSON.stringify(selections)
    const content = contents.get(key) ?? { selections, orderIds: new Set(), judges: new Set(), stake: 0 }
    content.stake += stake
    content.orderIds.add(order.id)
    content.judges.add(judge)
    contents.set(key, content)
  }
}

/** The signs in the order of the years, all else by its number. */
const placeOf = (value: string): number => ZODIAC_PLACES.get(value) ?? Number.parseInt(value, 10)

const ZODIAC_YEARS: readonly Zodiac[] = ['鼠', '牛', '虎', '兔', '龙', '蛇', '马', '羊', '猴', '鸡', '狗', '猪']
const ZODIAC_PLACES: ReadonlyMap<string, number> = new Map(ZODIAC_YEARS.map((zodiac, place) => [zodiac, place]))

/** Damaged orders are listed too, so that they can be found. */
function unresolved(order: LedgerOrder, reason: string): UnresolvedRiskOrder {
  const selections: unknown = order.selections
  return {
    orderId: order.id,
    selections: Array.isArray(selections) ? selections.map(String) : [],
    totalAmount: order.totalAmount,
    reason,
  }
}

/** How much of the stake on linked zodiacs hangs on each sign. */
export function linkedZodiacFrequencies(
  state: WorkspaceState,
  region: Region,
  plays: readonly ContentPlayRisk[],
): readonly LinkedZodiacFrequency[] {
  const linked = plays.filter(({ betType }) => isLinkedZodiacs(betType))
  if (!linked.length) return []

  const stakes = new Map<Zodiac, number>()
  for (const { selections, contentStake } of linked.flatMap(({ rows }) => rows)) {
    for (const zodiac of ZODIAC_YEARS.filter((sign) => selections.includes(sign))) {
      stakes.set(zodiac, (stakes.get(zodiac) ?? 0) + contentStake)
    }
  }

  const judgeOf = riskJudges(state, region)
  const orders = activeOrders(state, region).filter((order) => isLinkedZodiacs(contentPlayOf(order)))
  const frequencies = [...stakes].map(([zodiac, includedStake]) => {
    const judges = new Set(orders.filter((order) => displayedSelections(order).includes(zodiac)).map(judgeOf))
    return { zodiac, includedStake, won: [...judges].some((judge) => judge('平特', [zodiac])) }
  })
  return frequencies.sort((left, right) => right.includedStake - left.includedStake)
}

const isLinkedZodiacs = (betType: string): boolean => betType.endsWith('连肖')

// Combinations of numbers

type RiskCombinations = Plan<{ readonly combinations: readonly (readonly string[])[] }>

/** The combinations of 二中二 and 三中三, spelt out where the order only tells its pool, or why they cannot be verified. */
export function numberRiskCombinations(order: LedgerOrder): RiskCombinations {
  const size = canonicalOrderPlay(order.gameplay) === '二中二' ? 2 : 3
  const { selections, generatedCombinations, combinationCount } = order
  if (!isEmptyList(generatedCombinations ?? [])) return verified(order, generatedCombinations)
  if (selections?.length === size && (combinationCount ?? 1) === 1) return verified(order, [selections])

  const spelt = speltOut(order, size)
  return spelt.ok ? verified({ ...order, generatedCombinations: spelt.combinations }, spelt.combinations) : spelt
}

const isEmptyList = (value: unknown): boolean => Array.isArray(value) && !value.length

function verified(order: LedgerOrder, combinations: readonly (readonly string[])[]): RiskCombinations {
  const issue = ledgerRefusal(order)
  return issue === null ? { ok: true, combinations } : refused(issue)
}

/** Bankers stand in every combination, and the drag fills the places that they leave. */
function speltOut(order: LedgerOrder, size: number): RiskCombinations {
  const { mode, selections: pool, amount, totalAmount, combinationCount } = order
  const bankers = order.banker ?? []
  const drag = order.drag ?? []
  const areLists = [pool, bankers, drag].every(Array.isArray)
  if (!areLists || pool.length > 49 || !MODES.has(mode)) return refused('缺少可验证的复式或胆拖组合明细')
  if (!isSoundPool(pool, bankers, drag) || bankers.length >= size) return refused('组合号码或胆拖内容不合法')
  if (!bankers.length && (drag.length || BANKER_MODES.has(mode))) return refused('胆拖选择事实不完整')

  const choices = choicesOf(bankers.length ? drag : pool, size - bankers.length)
  const isPaidFor = amount > 0 && Math.abs(amount * choices.length - totalAmount) <= 1e-7
  if (!choices.length || combinationCount !== choices.length || !isPaidFor) return refused('组合数量或每注金额无法核对')
  return { ok: true, combinations: choices.map((choice) => [...bankers, ...choice]) }
}

const BANKER_MODES: ReadonlySet<string | null> = new Set(['胆拖', 'banker'])
const MODES: ReadonlySet<string | null> = new Set(['复式', 'system', ...BANKER_MODES])

/** Every number is in the pool once, and is a banker or a drag at most. */
function isSoundPool(pool: readonly string[], bankers: readonly string[], drag: readonly string[]): boolean {
  const numbers = new Set(pool.map(numberOf))
  const sides = [...bankers, ...drag].map(numberOf)
  return (
    !numbers.has(undefined) &&
    numbers.size === pool.length &&
    new Set(sides).size === sides.length &&
    sides.every((number) => numbers.has(number))
  )
}

const numberOf = (value: unknown): number | undefined => (typeof value === 'string' ? playedNumber(value) : undefined)

/** Every choice of so many values, in their order. */
function choicesOf(values: readonly string[], size: number): readonly (readonly string[])[] {
  if (!size) return [[]]
  return values.flatMap((value, index) =>
    choicesOf(values.slice(index + 1), size - 1).map((others) => [value, ...others]),
  )
}
