// Not built yet.
import type { DeclarantRow } from '../../ledger/declarants/declarant-rows'
import type { FoundOrders, OrderQueryOptions } from '../../ledger/views/order-search'
import type { ListedDeclarant, Page } from './page-state'

/** People as the lists show them. */
export function presentDeclarants(page: Page, rows: readonly DeclarantRow[]): readonly ListedDeclarant[] {
  return []
}

/** What the filters of the orders screen leave. */
export function orderQueryScope(page: Page, ids?: readonly string[]): OrderQueryOptions {
  return {}
}

export function searchScope(page: Page, ids?: readonly string[]): FoundOrders {
  return { orderIds: [] }
}

export function orderListRows(page: Page): readonly ListedDeclarant[] {
  return []
}
