import { type DeclarantRow, declarantRows } from '../../ledger/declarants/declarant-rows'
import { drawBusinessDateKey } from '../../ledger/draws/business-date'
import { activeOrders } from '../../ledger/facts/order-scope'
import { REGIONS, shortRegionName } from '../../ledger/records/draw-regions'
import { type FoundOrders, type GameplayOption, queryOrders } from '../../ledger/views/order-search'
import type { ViewQuery, WorkspaceView } from '../../ledger/views/workspace-view'
import { currentWorkspaceView, pricingNameMap, signatureOf } from './current-view'
import type { ListedDeclarant, OrderSearch, Page } from './page-state'

/** People as the lists show them. */
export function presentDeclarants(page: Page, rows: readonly DeclarantRow[]): readonly ListedDeclarant[] {
  const names = pricingNameMap(page)
  let places: ReadonlyMap<string, number> | undefined
  const placeOf = (orderId: string): number => {
    places ??= new Map(page.state.ledger.orders.map((order, place) => [order?.id, place]))
    return places.get(orderId) ?? page.state.ledger.orders.length
  }

  return rows.map(({ pricing, items, ...declarant }) => ({
    ...declarant,
    pricing: pricing.map((id) => [id, names.get(id) ?? id] as const),
    items: items
      .flatMap((group) => group.orderRows.map((row) => ({ ...row, group })))
      .sort((left, right) => placeOf(left.order.id) - placeOf(right.order.id)),
  }))
}

/** Those that the declarant accepted: the first is its own. */
export const visibleNicknames = ({
  nicknames: [, ...accepted],
}: Pick<ListedDeclarant, 'nicknames'>): readonly string[] => [
  ...new Set(accepted.map((nickname) => nickname.trim()).filter(Boolean)),
]

/** Takes all people anew out of the latest view. */
export function syncDomainDeclarants(page: Page): void {
  page.declarants = presentDeclarants(page, currentWorkspaceView(page).declarants)
  const { selectedDeclarant: selected } = page
  page.selectedDeclarant = page.declarants.find(({ id }) => id === selected?.id) ?? null
}

export type OrderFilter = Exclude<keyof OrderSearch, 'query'>

/** What the filters of the orders screen offer: only what some order has, behind the choice of all. */
export function orderFilterOptions(page: Page): Readonly<Record<OrderFilter, readonly GameplayOption[]>> {
  const { declarants, gameplays } = currentWorkspaceView(page)
  const people = declarants.filter(hasOrders).map(({ id, name }) => ({ value: id, label: name }))
  const regions = new Set(activeOrders(page.state).map(({ region }) => region))
  const offered = REGIONS.filter((region) => regions.has(region))
  return {
    declarantId: [{ value: '', label: '全部申报人' }, ...people],
    region: [{ value: '', label: '全部彩种' }, ...offered.map((value) => ({ value, label: shortRegionName(value) }))],
    gameplay: [{ value: '', label: '全部玩法' }, ...gameplays],
  }
}

const hasOrders = ({ orders }: DeclarantRow): boolean => orders > 0

/** What the orders screen searches for. A filter falls back to all when its choice is no longer offered. */
export function offeredSearch(page: Page): OrderSearch {
  const { query, ...filters } = page.ports.orders.search()
  const options = orderFilterOptions(page)
  const kept = (filter: OrderFilter): string =>
    options[filter].some(({ value }) => value === filters[filter]) ? filters[filter] : ''
  return { query: query.trim(), region: kept('region'), declarantId: kept('declarantId'), gameplay: kept('gameplay') }
}

/** Search text and filters together, as views and searches take them. */
export function orderQuery(page: Page, ids?: readonly string[]): Required<ViewQuery> {
  const { query, region, gameplay, declarantId } = offeredSearch(page)
  const declarantIds = declarantId ? (ids ?? [declarantId]).filter((id) => id === declarantId) : ids
  return { query, options: { region, gameplay, completeGroups: true, ...(declarantIds && { declarantIds }) } }
}

export function searchScope(page: Page, ids?: readonly string[]): FoundOrders {
  const { query, options } = orderQuery(page, ids)
  return queryOrders(page.state, query, options)
}

export function orderListRows(page: Page): readonly ListedDeclarant[] {
  const isSearching = Object.values(offeredSearch(page)).some(Boolean)
  const rows = isSearching ? foundRows(page) : currentWorkspaceView(page).declarants.filter(hasOrders)
  return presentDeclarants(page, rows)
}

function foundRows(page: Page): readonly DeclarantRow[] {
  const view = currentWorkspaceView(page)
  const signature = signatureOf(orderQuery(page))
  if (view.filteredDeclarants && view.listSignature === signature) return view.filteredDeclarants

  const search = `${signature} ${drawBusinessDateKey()}` // who won is another question every evening
  const last = lastSearches.get(view)
  if (last?.search === search) return last.rows
  const rows = declarantRows(page.state, searchScope(page), { includeDetails: false })
  lastSearches.set(view, { search, rows })
  return rows
}

/** A search goes through the whole ledger, and the list is drawn at every tap. */
const lastSearches = new WeakMap<WorkspaceView, { readonly search: string; readonly rows: readonly DeclarantRow[] }>()
