import { gameplayNameLabel } from '../engine-access/engine'
import { amountText } from '../facts/amounts'
import { groupedBy, sumOf } from '../facts/sums'
import type { PayoutRow, SettlementDetail, SettlementSheet, WaterRow } from '../records/settlement-records'
import { columns } from './balanced-columns'

/** A line of a sheet, as it is pasted into the chat. */
export interface SheetLine {
  readonly kind: 'name' | 'orders' | 'water' | 'payout' | 'result'
  readonly text: string
}

export function settlementLines(sheet: Omit<SettlementSheet, 'copyLines' | 'copyText'>): readonly SheetLine[] {
  const { declarantName, orderCount, orderAmountExpression, orderTotal, totalWater, payoutRows, houseProfitLoss } =
    sheet
  const deductions = [totalWater, ...payoutRows.map(({ payoutAmount }) => payoutAmount)]
  return [
    { kind: 'name', text: `申报人:${declarantName}` },
    { kind: 'orders', text: '订单金额明细:' },
    { kind: 'orders', text: `${orderAmountExpression}=${amountText(orderTotal)}（共${orderCount}条）` },
    { kind: 'water', text: `水钱:${amountText(totalWater)}` },
    ...payoutRows.map((row) => ({ kind: 'payout', text: payoutLine(row) }) as const),
    { kind: 'result', text: resultText(orderTotal, deductions, houseProfitLoss) },
  ]
}

/** 最终盈亏:100-4-47=49 */
export const resultText = (total: number, deductions: readonly number[], profit: number): string =>
  `最终盈亏:${[total, ...deductions].map(amountText).join('-')}=${amountText(profit)}`

/** 特码:10+20=30×47=1410 */
function payoutLine(row: PayoutRow): string {
  const { betType, winningStakeExpression, winningStakeAmount, effectiveOdds, payoutAmount } = row
  const stake = `${winningStakeExpression}=${amountText(winningStakeAmount)}`
  return `${gameplayNameLabel(betType)}:${stake}×${effectiveOdds}=${amountText(payoutAmount)}`
}

/** 100+50 */
export const amountExpression = (amounts: readonly number[]): string => amounts.map(amountText).join('+')

/** A sheet as a card. */
export interface SettlementForm {
  readonly name: string
  readonly groups: readonly FormGroup[]
  readonly total: number
  readonly water: number
  readonly payouts: readonly {
    readonly betType: string
    readonly stake: number
    readonly odds: number
    readonly amount: number
  }[]
  readonly profit: number
}

export interface FormGroup {
  readonly id: string
  readonly sequence: number
  readonly amount: number
  readonly wins: readonly { readonly betType: string; readonly amount: number }[]
}

export interface FormLine {
  readonly text: string
  /** In pixels, where the line only fits when it is written smaller. */
  readonly fontSize?: number
}

/** A box for each message, then the sums of the sheet. */
export function project(
  row: SettlementSheet,
  gameplayLabel: (betType: string) => string,
  name: string = row.declarantName,
): SettlementForm {
  const messages = groupedBy(row.details, ({ parentOrderId }) => parentOrderId)
  const detailsOf = new Map(messages.map((details) => [details[0].parentOrderId, details]))
  return {
    name,
    groups: row.parentOrders.map(({ parentOrderId, totalAmount }, index) => ({
      id: parentOrderId,
      sequence: index + 1,
      amount: totalAmount,
      wins: winsOf(detailsOf.get(parentOrderId) ?? [], gameplayLabel),
    })),
    total: row.orderTotal,
    water: row.totalWater,
    payouts: row.payoutRows.map(({ betType, winningStakeAmount, effectiveOdds, payoutAmount }) => ({
      betType: gameplayLabel(betType),
      stake: winningStakeAmount,
      odds: effectiveOdds,
      amount: payoutAmount,
    })),
    profit: row.houseProfitLoss,
  }
}

/** Bet types that go by one name on screen are one win. */
function winsOf(details: readonly SettlementDetail[], gameplayLabel: (betType: string) => string): FormGroup['wins'] {
  const wins = details
    .flatMap(({ pricingSlices }) => pricingSlices)
    .filter(({ won, winningStakeAmount }) => won && winningStakeAmount > 0)
    .map(({ betType, winningStakeAmount }) => ({ betType: gameplayLabel(betType), amount: winningStakeAmount }))
  return groupedBy(wins, ({ betType }) => betType).map((same) => ({
    betType: same[0].betType,
    amount: sumOf(same.map(({ amount }) => amount)),
  }))
}

/** What was won, in as many lines as its box needs. A category must not be torn apart, so it is written smaller. */
export function winningLines(
  value: string,
  maxWidth: number,
  measure: (text: string) => number,
  baseFontSize: number,
): readonly FormLine[] {
  const width = measure(value)
  if (width <= maxWidth) return [{ text: value }]
  if (/带主肖|零尾/.test(value)) {
    return [{ text: value, fontSize: Math.floor(((baseFontSize * maxWidth) / width) * 100) / 100 }]
  }

  const lines: FormLine[] = []
  let text = ''
  for (const character of value) {
    if (text && measure(text + character) > maxWidth) {
      lines.push({ text })
      text = ''
    }
    text += character
  }
  return [...lines, { text }]
}

/** 特码水:1000×0.04 + 500×0.06=70 */
export function waterBreakdownLines(
  rows: readonly WaterRow[],
  gameplayLabel: (betType: string) => string = (betType) => betType,
): readonly string[] {
  return groupedBy(rows, ({ betType }) => betType).map((own) => {
    const [{ betType }] = own
    const label = (gameplayLabel(betType) || betType).replace(/全中$/, '')
    const terms = groupedBy(own, ({ waterRatePercent }) => String(waterRatePercent)).map((same) => {
      const stake = sumOf(same.map(({ validStakeAmount }) => validStakeAmount))
      return `${written(stake)}×${written(same[0].waterRatePercent / 100)}`
    })
    return `${label}水:${terms.join(' + ')}=${sumOf(own.map(({ waterAmount }) => waterAmount))}`
  })
}

/** 0.1 and 0.2 are 0.3, though as binary fractions they are a little more. */
const written = (value: number): string => String(Number(value.toFixed(12)))

/** The text of a sheet with the breakdown behind its line 水钱, if that is open. */
export const textWithWaterBreakdown = (
  sheet: readonly SheetLine[],
  lines: readonly string[],
  expanded: boolean,
): string => sheet.flatMap(({ kind, text }) => (expanded && kind === 'water' ? [text, ...lines] : text)).join('\n')

export const AndroidFormSettlement = Object.freeze({
  project,
  winningLines,
  columns,
  waterBreakdownLines,
  textWithWaterBreakdown,
})
