import type { LedgerOrder } from '../records/order-records'

export const sumOf = (amounts: readonly number[]): number => amounts.reduce((sum, amount) => sum + amount, 0)

/** What was paid for an order; a damaged one may not say. */
export const stakeOf = ({ totalAmount }: LedgerOrder): number => Number(totalAmount) || 0

/** Rows with the same key together, in order of first appearance. */
export function groupedBy<Row>(
  rows: readonly Row[],
  keyOf: (row: Row) => unknown,
): readonly (readonly [Row, ...Row[]])[] {
  const groups = new Map<unknown, [Row, ...Row[]]>()
  for (const row of rows) {
    const key = keyOf(row)
    const group = groups.get(key)
    if (group) group.push(row)
    else groups.set(key, [row])
  }
  return [...groups.values()]
}

/** The order in which Chinese names stand in lists. */
export const CHINESE = new Intl.Collator('zh-CN')
