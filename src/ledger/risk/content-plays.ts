/*
 * Spreads the active orders of a region over the combinations they bet on and adds up the stakes,
 * so that equal combinations from different orders meet in one row. contentPlays groups the orders
 * by play, and contentRows fills a map keyed by the sorted combination; an order whose
 * combinations cannot be had goes to unresolvedOrders instead. The judges from riskJudges decide
 * what won, and are asked once all orders of a play are in. linkedZodiacFrequencies runs
 * afterwards, on rows that contentPlays gave.
 */
import type { Zodiac } from '../../engine/numbers/zodiac-table'
import { displayedSelections } from '../facts/order-plays'
import { activeOrders } from '../facts/order-scope'
import { canonicalOrderPlay } from '../facts/plays'
import { CHINESE, groupedBy, sumOf } from '../facts/sums'
import { ledgerRefusal } from '../integrity/order-facts'
import type { Region } from '../records/draw-regions'
import type { LedgerOrder } from '../records/order-records'
import type {
  ContentPlayRisk,
  ContentPlayRow,
  LinkedZodiacFrequency,
  UnresolvedRiskOrder,
} from '../records/risk-records'
import type { WorkspaceState } from '../records/workspace-records'
import { type RiskJudge, riskHouseProfit, riskJudges } from './house-profit'
import { numberRiskCombinations, type RiskCombinations } from './number-combinations'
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
  // An empty choice gives nothing, while leaving the argument out gives all plays.
  if (!selectedTypes.length) return []
  const judgeOf = riskJudges(state, region)
  const members = new Map(
    groupedBy(activeOrders(state, region), contentPlayOf).map((own) => [contentPlayOf(own[0]), own]),
  )
  // Filtering the fixed list keeps its order and drops unknown or repeated types. A play without
  // orders still gets its entry, with no rows and a total of 0.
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
  /**
   * Orders that share a judge add it once, so it is asked at most once per row.
   */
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
    // One judge that says yes marks the whole row, even where other orders on it are judged
    // differently.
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
  // Without a stored list the selections are one combination: 5 and 6 of a 二连尾 give the single
  // pair 5-6.
  return { ok: true, combinations: generatedCombinations?.length ? generatedCombinations : [selections] }
}

function addContents(
  contents: Map<string, Content>,
  order: LedgerOrder,
  combinations: readonly (readonly string[])[],
  judge: RiskJudge,
): void {
  // With several combinations, amount is the stake on each, so three pairs at 10 bring 10 to each
  // row and not the 30 of the order. A single combination takes the whole total.
  const stake = combinations.length > 1 ? order.amount : order.totalAmount
  for (const combination of combinations) {
    // toSorted leaves the order's own list alone. 猪-鼠-马 and 鼠-马-猪 both become 鼠-马-猪 and so share a
    // key.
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
  // Typed as unknown because a damaged order may hold something other than a list here, which then
  // gives an empty one.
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
      // The full stake goes to each sign of the row: 10 on 马-猪 add 10 to both, so the signs
      // together exceed what was bet.
      stakes.set(zodiac, (stakes.get(zodiac) ?? 0) + contentStake)
    }
  }

  const judgeOf = riskJudges(state, region)
  // The rows carry no judges, so the linked orders are read again to get at theirs.
  const orders = activeOrders(state, region).filter((order) => isLinkedZodiacs(contentPlayOf(order)))
  const frequencies = [...stakes].map(([zodiac, includedStake]) => {
    const judges = new Set(orders.filter((order) => displayedSelections(order).includes(zodiac)).map(judgeOf))
    // Asked as a 平特 bet on the sign alone, so 马 can be won while the pair 马-猪 is lost.
    return { zodiac, includedStake, won: [...judges].some((judge) => judge('平特', [zodiac])) }
  })
  return frequencies.sort((left, right) => right.includedStake - left.includedStake)
}

const isLinkedZodiacs = (betType: string): boolean => betType.endsWith('连肖')
