/*
 * Builds a declarant with listed order rows, and a winning settlement outcome, as input for tests.
 * Defaults come first and the caller's values are spread over them, so a test names just the
 * members it is about.
 */
import { bookedOrderForTests } from '../../ledger/engine-access/engine-for-tests'
import type { LedgerOrder } from '../../ledger/records/order-records'
import type { SettlementDetail, SettlementOutcome } from '../../ledger/records/settlement-records'
import { declarantForTests } from '../../ledger/workspace/books-for-tests'
import type { ListedDeclarant, OrderRow } from '../shell/page-state'

/** The declarant 甲 with these orders as the lists show them, each in the words of its sender. */
export function personForTests(
  orders: readonly Partial<LedgerOrder>[],
  row: Partial<OrderRow> = {},
  name = '甲',
): ListedDeclarant {
  const items = orders.map((members, index): OrderRow => {
    // Ids are the positions within one person, '0', '1' and so on, so two people share ids unless
    // `members` sets them.
    const order = bookedOrderForTests({ id: `${index}`, declarantId: name, ...members })
    const { id, groupId, gameplay: prefix, sourceText: body, totalAmount: total } = order
    // Each row gets a group object of its own with just its own total, even when two orders share
    // a `groupId`.
    const group = { id: groupId, total, orderRows: [] }
    return { id, order, total, prefix, body, group, categoryTag: null, ...row }
  })
  return {
    ...declarantForTests(name, { id: name }),
    ...{ pricing: [], items, amount: 0, orders: items.length },
  }
}

/** An order that won by these selections. */
export const wonForTests = (...matchedSelections: string[]): SettlementOutcome => ({
  ok: true,
  gates: [],
  detail: { won: true, matchedSelections, winningText: '中10特码' } as unknown as SettlementDetail,
})
