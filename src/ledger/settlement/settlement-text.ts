import { gameplayNameLabel } from '../engine-access/engine'
import { amountText } from '../facts/amounts'
import type { ParentSettlement, PayoutRow } from '../records/settlement-records'

/** A sheet as lines for the chat. */
export function settlementLines(
  declarantName: string,
  parents: readonly ParentSettlement[],
  total: number,
  water: number,
  payoutRows: readonly PayoutRow[],
  house: number,
): readonly string[] {
  const orders = amountExpression(parents.map(({ totalAmount }) => totalAmount))
  const deductions = [water, ...payoutRows.map(({ payoutAmount }) => payoutAmount)]
  return [
    `申报人:${declarantName}`,
    '订单金额明细:',
    `${orders}=${amountText(total)}（共${parents.length}条）`,
    `水钱:${amountText(water)}`,
    ...payoutRows.map(payoutLine),
    `最终盈亏:${[total, ...deductions].map(amountText).join('-')}=${amountText(house)}`,
  ]
}

/** 特码:10+20=30×47=1410 */
function payoutLine(row: PayoutRow): string {
  const { betType, winningStakeExpression, winningStakeAmount, effectiveOdds, payoutAmount } = row
  const stake = `${winningStakeExpression}=${amountText(winningStakeAmount)}`
  return `${gameplayNameLabel(betType)}:${stake}×${effectiveOdds}=${amountText(payoutAmount)}`
}

/** 100+50 */
export const amountExpression = (amounts: readonly number[]): string => amounts.map(amountText).join('+')
