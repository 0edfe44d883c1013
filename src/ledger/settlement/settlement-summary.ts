import { wholeYuan } from '../facts/amounts'
import { PRICING_ROWS } from '../facts/pricing'
import { CHINESE, groupedBy, sumOf } from '../facts/sums'
import type { IntegrityReport } from '../records/integrity-records'
import type { Declarant, LedgerOrder } from '../records/order-records'
import type {
  Gate,
  ParentSettlement,
  PayoutRow,
  SettlementDeclarantRow,
  SettlementDetail,
  SettlementOutcome,
  SettlementSheet,
  SettlementSummary,
  WaterRow,
} from '../records/settlement-records'
import type { WorkspaceState } from '../records/workspace-records'
import {
  type AllocationLine,
  payoutKey,
  payoutOf,
  type SettlementAllocation,
  type WaterGroup,
  waterOf,
} from './money-allocation'
import { amountExpression, settlementLines } from './settlement-form'

/** A sheet for each declarant of the orders, or what holds them up. */
export function settlementSummary(
  normalized: WorkspaceState,
  orders: readonly LedgerOrder[],
  health: IntegrityReport,
  resolvedById: ReadonlyMap<string, SettlementOutcome>,
  allocations: ReadonlyMap<string, SettlementAllocation>,
): SettlementSummary {
  if (!orders.length) {
    return { ok: false, gates: [{ code: 'no-formal-orders', reason: '没有可兑奖的正式订单' }], declarants: [] }
  }

  const gates: Gate[] = [...health.issues]
  const declarants: SettlementDeclarantRow[] = []
  const ordersByDeclarant = new Map(groupedBy(orders, ownerOf).map((own) => [ownerOf(own[0]), own]))
  for (const declarant of normalized.declarants) {
    const own = ordersByDeclarant.get(declarant.id)
    // What is wrong with the invalid ones stands among the gates already.
    if (!own || health.invalidDeclarantIds.includes(declarant.id)) continue

    const allocation = allocations.get(declarant.id)
    const gate = ordersGate(declarant, own, resolvedById)
    if (gate) gates.push(gate)
    else if (allocation) {
      const row = declarantRow(declarant, allocation)
      if (isRepresentable(row)) declarants.push(row)
      else gates.push(overflowGate(declarant))
    }
  }
  return { ok: !gates.length, gates, declarants }
}

const ownerOf = ({ declarantId }: LedgerOrder): string => declarantId

/** One order that cannot be settled holds up its declarant. */
function ordersGate(
  declarant: Declarant,
  own: readonly LedgerOrder[],
  resolvedById: ReadonlyMap<string, SettlementOutcome>,
): Gate | undefined {
  const issues = own.flatMap(({ id }) => resolvedById.get(id)?.gates ?? [])
  const [first] = issues
  if (!first) return undefined

  const reasons = new Set(issues.map(({ reason }) => reason))
  return { code: first.code, declarantId: declarant.id, reason: [...reasons].join('；'), issues }
}

const overflowGate = ({ id }: Declarant): Gate => ({
  code: 'calculation-overflow',
  declarantId: id,
  reason: '金额汇总超出可表示范围，未完成兑奖',
})

function isRepresentable({ details, ...sheet }: SettlementSheet): boolean {
  const orders = details.flatMap(({ waterAmount, payout, profit }) => [waterAmount, payout, profit])
  return [sheet.orderTotal, sheet.totalWater, sheet.totalPayout, sheet.houseProfitLoss, ...orders].every(
    Number.isFinite,
  )
}

/** A sheet over all orders, and one for each odds profile that prices some of them. */
function declarantRow(declarant: Declarant, allocation: SettlementAllocation): SettlementDeclarantRow {
  const { details, lines, waterGroups } = allocation
  const profileIds = [...new Set(lines.map(({ pricingProfileId }) => pricingProfileId))]
  const pricingGroups = profileIds.map((pricingProfileId) => {
    const isOfProfile = (row: { readonly pricingProfileId?: string }) => row.pricingProfileId === pricingProfileId
    const own = details.filter(isOfProfile)
    const sheet = sheetOf(declarant, {
      details: own,
      lines: lines.filter(isOfProfile),
      waterGroups: waterGroups.filter(isOfProfile),
    })
    return { pricingProfileId, orderIds: own.map(({ orderId }) => orderId), ...sheet }
  })
  return { ...sheetOf(declarant, allocation), pricingGroups }
}

function sheetOf({ id, name }: Declarant, { details, lines, waterGroups }: SettlementAllocation): SettlementSheet {
  const parentOrders = parentSettlements(details)
  const waterRows = waterGroups.map(waterRow)
  const payoutRows = payoutSettlementRows(lines)
  const orderTotal = sumOf(details.map(({ validStakeAmount }) => validStakeAmount))
  const totalWater = sumOf(waterRows.map(({ waterAmount }) => waterAmount))
  const totalPayout = sumOf(payoutRows.map(({ payoutAmount }) => payoutAmount))
  const houseProfitLoss = wholeYuan(orderTotal - totalWater - totalPayout)
  const sheet = {
    declarantId: id,
    declarantName: name,
    parentOrders,
    orderCount: parentOrders.length,
    orderAmountExpression: amountExpression(parentOrders.map(({ totalAmount }) => totalAmount)),
    orderTotal,
    totalWater,
    waterRows,
    payoutRows,
    totalPayout,
    houseProfitLoss,
    details,
  }
  const copyLines = settlementLines(sheet).map(({ text }) => text)
  return { ...sheet, copyLines, copyText: copyLines.join('\n') }
}

function waterRow({ lines: _lines, ...group }: WaterGroup): WaterRow {
  return { ...group, waterAmount: wholeYuan(waterOf(group.validStakeAmount, group)) }
}

function parentSettlements(details: readonly SettlementDetail[]): readonly ParentSettlement[] {
  return groupedBy(details, ({ parentOrderId }) => parentOrderId).map((own) => {
    const [status, ...others] = new Set(own.map(statusOf))
    return {
      parentOrderId: own[0].parentOrderId,
      childLineIds: own.map(({ orderId }) => orderId),
      totalAmount: sumOf(own.map(({ validStakeAmount }) => validStakeAmount)),
      status: status && !others.length ? status : 'partially-won',
    }
  })
}

/** An order of which only some bet types won has won in part; one winning combination wins its bet type. */
function statusOf({ won, pricingSlices }: SettlementDetail): ParentSettlement['status'] {
  const betTypes = new Set(pricingSlices.map(({ betType }) => betType))
  const winners = new Set(pricingSlices.filter((slice) => slice.won).map(({ betType }) => betType))
  if (winners.size > 0 && winners.size < betTypes.size) return 'partially-won'
  return won ? 'won' : 'lost'
}

function payoutSettlementRows(lines: readonly AllocationLine[]): readonly PayoutRow[] {
  const winners = lines.filter(({ won }) => won)
  return groupedBy(winners, payoutKey).map(payoutRow).sort(byBetType)
}

function payoutRow(lines: readonly [AllocationLine, ...AllocationLine[]]): PayoutRow {
  const [{ betType, effectiveOdds }] = lines
  const stakes = lines.map(({ winningStakeAmount }) => winningStakeAmount)
  const winningStakeAmount = sumOf(stakes)
  return {
    betType,
    effectiveOdds,
    winningStakeExpression: amountExpression(stakes),
    winningStakeAmount,
    payoutAmount: wholeYuan(payoutOf(winningStakeAmount, { effectiveOdds })),
  }
}

/** As the odds are listed; what has no line there, such as 波色, comes last. */
function byBetType(left: PayoutRow, right: PayoutRow): number {
  return placeOf(left) - placeOf(right) || CHINESE.compare(left.betType, right.betType)
}

const placeOf = ({ betType }: PayoutRow): number => PLACES.get(betType) ?? PLACES.size

const PLACES: ReadonlyMap<string, number> = new Map(PRICING_ROWS.map(({ betType }, place) => [betType, place]))
