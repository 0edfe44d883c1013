import { displayedSelections, pricingPlay } from '../facts/order-plays'
import { activeOrders } from '../facts/order-scope'
import { CHINESE, sumOf } from '../facts/sums'
import type { Region } from '../records/draw-regions'
import type { LedgerOrder } from '../records/order-records'
import type { RiskAdjustment, ThresholdPlay, ThresholdPlayRisk } from '../records/risk-records'
import type { WorkspaceState } from '../records/workspace-records'
import { partOfOrder } from '../settlement/order-outcome'
import { riskHouseProfit, riskJudges } from './house-profit'
import { finiteAmount } from './risk-scope'

/** The plays that are hedged as one. */
export const THRESHOLD_FAMILIES: Readonly<Record<ThresholdPlay, readonly string[]>> = {
  平特: ['平特', '平特带主肖'],
  平尾: ['平尾', '平尾零尾'],
}

/** What lies on each zodiac of 平特, or on each tail of 平尾. */
export function thresholdPlay(state: WorkspaceState, region: Region, play: ThresholdPlay): ThresholdPlayRisk {
  const judgeOf = riskJudges(state, region)
  const risks = selectionRisks(state, region, play)
  const selections = risks.map(({ selection, bets, effectiveStake }) => {
    const judges = new Set(bets.map(({ order }) => judgeOf(order)))
    return { selection, effectiveStake, won: [...judges].some((judge) => judge(play, [selection])) }
  })

  const remaining = risks.filter(({ effectiveStake }) => effectiveStake > 0).map(remainingOrders)
  const known = remaining.filter((orders) => orders !== undefined)
  const isKnown = known.length === remaining.length
  return {
    play,
    selections: selections.sort(
      (left, right) => right.effectiveStake - left.effectiveStake || CHINESE.compare(left.selection, right.selection),
    ),
    effectiveTotal: sumOf(selections.map(({ effectiveStake }) => effectiveStake)),
    housePL: isKnown ? riskHouseProfit(state, region, known.flat()) : null,
    profitUnavailableReason: isKnown ? null : '调单选择包含不同具体玩法，现有记录未确定扣减归属',
  }
}

/** One selection of one order. */
interface SelectionBet {
  readonly order: LedgerOrder
  readonly selection: string
  readonly selectionIndex: number
}

interface SelectionRisk {
  readonly selection: string
  readonly bets: readonly SelectionBet[]
  readonly hedges: readonly RiskAdjustment[]
  readonly stake: number
  /** After the hedges. */
  readonly effectiveStake: number
}

/** Also of selections that are hedged though nobody bets on them any more. */
function selectionRisks(state: WorkspaceState, region: Region, play: ThresholdPlay): readonly SelectionRisk[] {
  const members = activeOrders(state, region).filter(({ gameplay }) => THRESHOLD_FAMILIES[play].includes(gameplay))
  const allBets = members.flatMap((order) =>
    displayedSelections(order).map((selection, selectionIndex) => ({ order, selection, selectionIndex })),
  )
  const batches = state.riskAdjustments.filter((batch) => batch.region === region && batch.family === play)
  const hedged = batches.flatMap(({ changes }) => changes.flatMap(({ selection }) => selection ?? []))

  return [...new Set([...allBets.map(({ selection }) => selection), ...hedged])].map((selection) => {
    const bets = allBets.filter((bet) => bet.selection === selection)
    const hedges = batches.filter(({ changes }) => changes.some((change) => change.selection === selection))
    const changes = hedges.flatMap((batch) => batch.changes.filter((change) => change.selection === selection))
    const stake = sumOf(bets.map(({ order }) => finiteAmount(order.amount)))
    const effectiveStake = changes.reduce((left, { amount }) => Math.max(0, left - finiteAmount(amount)), stake)
    return { selection, bets, hedges, stake, effectiveStake }
  })
}

/** What the hedges left of each bet, as orders of their own; nothing when it cannot be told whose stake they took. */
function remainingOrders(risk: SelectionRisk): readonly LedgerOrder[] | undefined {
  const { selection, bets, hedges, stake, effectiveStake } = risk
  if (effectiveStake === stake || hedges.every(({ allocations }) => allocations)) {
    const hedgedOf = hedgedAmounts(hedges)
    return bets
      .map((bet) => partOfOrder(bet.order, bet.order.gameplay, [selection], bet.order.amount - hedgedOf(bet)))
      .filter(({ amount }) => amount > 0)
  }

  // It does not matter whose stake an old hedge took when all are paid alike.
  const [first, ...others] = bets.map(({ order }) => order)
  if (!first || others.some((order) => pricingPlay(order) !== pricingPlay(first))) return undefined
  return [partOfOrder(first, first.gameplay, [selection], effectiveStake)]
}

/** Tells what hedges took from a bet. */
function hedgedAmounts(hedges: readonly RiskAdjustment[]): (bet: SelectionBet) => number {
  const amounts = new Map<string, number>()
  for (const { orderId, selectionIndex, amount } of hedges.flatMap(({ allocations }) => allocations ?? [])) {
    const key = betKey(orderId, selectionIndex)
    amounts.set(key, (amounts.get(key) ?? 0) + amount)
  }
  return ({ order, selectionIndex }) => amounts.get(betKey(order.id, selectionIndex)) ?? 0
}

const betKey = (orderId: string, selectionIndex: number): string => `${selectionIndex} ${orderId}`
