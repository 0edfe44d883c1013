/*
 * Decides which orders the detail covers, settles them and fills its header and panes. Opening
 * sets the scope and the projection on the shared screen object, then the header is written and
 * the overlay shown, and choosing a tab comes last. Panes are drawn on demand, once for each
 * projection, so replacing the projection is what makes them draw again. A view made beforehand
 * can save the settling, but only if it still matches the page.
 */
import { html, render } from 'lit-html'
import { declarantRows } from '../../ledger/declarants/declarant-rows'
import type { OrderScope } from '../../ledger/records/integrity-records'
import { settlementProjection } from '../../ledger/settlement/settlement-projection'
import { queryOrders } from '../../ledger/views/order-search'
import type { WorkspaceView, WorkspaceViewSelectors } from '../../ledger/views/workspace-view'
import { currentWorkspaceView, pricingNameMap, signatureOf } from '../shell/current-view'
import { orderQuery, presentDeclarants, searchScope, visibleNicknames } from '../shell/listed-declarants'
import { type DetailTab, type ListedDeclarant, type Page, pageElement } from '../shell/page-state'
import { alignDetailPrefixes, mountDetailWindows, refreshDetailSequences } from './detail-orders'
import { canSettle, detailProjection, eligibleDeclarants, type SettledScope } from './detail-projection'
import { type DetailProjection, type DetailScreen, isDetailStale } from './detail-state'
import { detailSearchText, emptyDetailSearch, setDetailTab } from './detail-tabs'
import { renderSettlementPane } from './settlement-sheets'

/**
 * Opens the detail of some people, or works it out anew in place. With `preserveScope` the user stays where he was, and
 * another scope takes the place of the old one only when it is given.
 */
export function openOrderDetailSelection(
  screen: DetailScreen,
  ids: readonly string[],
  tab: DetailTab = 'settlement',
  preserveScope = false,
  explicitScope?: OrderScope,
  view?: WorkspaceView,
): void {
  const startedAt = performance.now()
  const { page } = screen
  const overlay = page.section('declarantDetail')
  // A detail that is already open keeps its search text, also when it is reopened for other
  // people.
  if (!overlay.classList.contains('show')) emptyDetailSearch()

  // A scope that is given wins, then the old one if it is to be kept. Left undefined, the request
  // falls back to the search of the orders screen.
  const scope = explicitScope ?? (preserveScope ? screen.activeDetailScope : undefined)
  const prepared = view && preparedDetail(page, view, detailRequest(page, ids, scope))
  if (!preserveScope) {
    // A fresh opening counts the epoch up and puts both display modes back; working out in place
    // leaves them as the user set them.
    screen.detailEpoch += 1
    screen.activeSettlementDisplay = 'regular'
    screen.activeOrderDetailMode = 'default'
    screen.activeDetailExplicitScope = explicitScope !== undefined
    screen.activeDetailScope = prepared?.scope ?? explicitScope ?? searchScope(page, ids)
  } else if (explicitScope) screen.activeDetailScope = explicitScope
  screen.activeDetailIds = ids
  refreshDetailSequences(screen)

  const settled = prepared?.settled ?? settlementProjection(page.state, screen.activeDetailScope)
  // Must be read before the projection is replaced below, while the content still has its old
  // scroll position.
  const places = preserveScope ? placesOf(screen) : undefined
  // Stays empty until the orders pane is drawn, which fills in the people it shows.
  screen.activeDetailPeople = []
  // Null for several people, and also for a single id that is no longer listed.
  page.selectedDeclarant = (ids.length === 1 && page.declarants.find(({ id }) => id === ids[0])) || null
  screen.activeSettlementScope = { ...screen.activeDetailScope, declarantIds: eligibleDeclarants(settled) }
  // The places come last, so they override the fresh values of the new projection. On a fresh
  // opening they are undefined, and spreading that adds nothing.
  screen.detailProjection = { ...detailProjection(screen, settled), ...places }
  renderIdentity(screen, settled)
  offerSettlement(overlay, canSettle(settled))

  overlay.classList.add('show') // first, for the panes measure themselves
  // If the orders are not sound the orders tab opens whatever was asked for, so that the user sees
  // what needs checking.
  setDetailTab(screen, settled.health.ok ? tab : 'orders')
  const { orderIds } = screen.activeDetailScope
  page.feedback.metric({
    link: 'detail',
    stage: 'projection',
    milliseconds: performance.now() - startedAt,
    orders: Array.isArray(orderIds) ? orderIds.length : 0,
  })
}

/** What a view must have been asked for to hold this detail. Without a scope, the search of the orders screen counts. */
export const detailRequest = (
  page: Page,
  ids: readonly string[],
  scope?: OrderScope,
): NonNullable<WorkspaceViewSelectors['detail']> => (scope ? { scope } : orderQuery(page, ids))

interface PreparedDetail {
  readonly scope: OrderScope | undefined
  readonly settled: SettledScope
}

/** The detail out of a view, if that is still what the page shows. */
function preparedDetail(page: Page, view: WorkspaceView, request: object): PreparedDetail | undefined {
  const { state, detail, detailScope, detailSignature } = currentWorkspaceView(page)
  // Compares the objects by identity and the request by signature. A view of order `0` is thus
  // refused for a detail of order `1`, and a view made before the state was replaced is refused
  // too; the caller then settles anew.
  const isCurrent = detail === view.detail && state === page.state && detailSignature === signatureOf(request)
  return detail && isCurrent ? { scope: detailScope, settled: detail } : undefined
}

/** Where the user was, for the detail that takes the place of this one. */
function placesOf({ detailProjection, activeDetailTab }: DetailScreen): Partial<DetailProjection> | undefined {
  if (!detailProjection) return undefined
  const { waterExpanded, orderModeScrolls, scrolls } = detailProjection
  const { scrollTop } = pageElement('detailContent')
  // The position of the tab on screen is read from the document, while those of the other tabs
  // come from what was stored.
  return { waterExpanded, orderModeScrolls, scrolls: { ...scrolls, [activeDetailTab]: scrollTop } }
}

function renderIdentity(screen: DetailScreen, { detailRows }: SettledScope): void {
  const { page, activeDetailIds } = screen
  const isSingle = activeDetailIds.length === 1
  const name = page.selectedDeclarant?.name || '申报人'
  pageElement('openDeclarantSettings').hidden = !isSingle
  pageElement('detailName').textContent = isSingle ? name : `已选 ${activeDetailIds.length} 位申报人`
  // `Array.from` splits by code point, so a first character outside the basic plane is not cut in
  // half. A name such as `bob` gives `B`.
  pageElement('detailAvatar').textContent = isSingle ? (Array.from(name)[0] ?? '').toUpperCase() : '单'
  if (page.selectedDeclarant) {
    renderDeclarantIntro(screen, page.selectedDeclarant)
    return
  }
  // Here `orders` is a number in each row, and the sum covers the people together.
  const count = detailRows.reduce((sum, { orders }) => sum + orders, 0)
  showIntro(isSingle ? '' : `共 ${count} 笔订单`, '')
}

function renderDeclarantIntro({ page }: DetailScreen, person: ListedDeclarant): void {
  const accepted = visibleNicknames(person)
  showIntro(accepted.length ? `已接纳：${accepted.join('、')}` : '', detailPricingCaption(page, person))
}

function showIntro(nicknames: string, pricing: string): void {
  const line = pageElement('detailNicknames')
  line.hidden = !nicknames
  line.textContent = nicknames
  pageElement('detailPricing').textContent = pricing
}

function detailPricingCaption(page: Page, person: ListedDeclarant): string {
  const { multiPricingEnabled, allowedPricingProfileIds, pricingProfileId } = person
  // The allowed profiles count only while several are enabled; otherwise it is the person's own
  // one. The set drops duplicates, so an id is named once.
  const ids = new Set(multiPricingEnabled ? allowedPricingProfileIds : [pricingProfileId])
  const names = pricingNameMap(page)
  // An unknown id is named as missing in its place. An empty list joins to an empty text, which
  // the second fallback turns into the same words.
  return `赔率配置：${Array.from(ids, (id) => names.get(id) ?? MISSING_PRICING).join('、') || MISSING_PRICING}`
}

const MISSING_PRICING = '赔率配置缺失'

function offerSettlement(overlay: HTMLElement, isOffered: boolean): void {
  const tab = overlay.querySelector<HTMLButtonElement>('[data-detail-tab="settlement"]')
  if (!tab) return
  tab.disabled = !isOffered
  tab.title = isOffered ? '' : '请先核对订单内容'
}

/** Draws a pane once for each projection. */
export function ensureDetailPane(screen: DetailScreen, name: DetailTab): void {
  const { detailProjection } = screen
  if (!detailProjection || detailProjection.rendered.has(name)) return
  if (isDetailStale(screen)) {
    // Returns without marking the old projection, since reopening puts a new one in its place.
    screen.reopen(name) // which draws the pane
    return
  }
  if (name === 'orders') renderOrdersPane(screen, detailProjection)
  else renderSettlementPane(screen)
  // Marked after drawing, so a pane whose drawing throws is tried again at the next call.
  detailProjection.rendered.add(name)
}

function renderOrdersPane(screen: DetailScreen, { detailOrderRows, outcomes, single }: DetailProjection): void {
  const { page, activeDetailScope: scope } = screen
  const query = detailSearchText()
  // Rows prepared beforehand cover the whole scope, so they serve only without a query. A search
  // works out its rows again for the orders found.
  const rows = query
    ? declarantRows(page.state, { ...scope, orderIds: foundOrderIds(screen, query) })
    : (detailOrderRows ?? declarantRows(page.state, scope))
  const people = presentDeclarants(page, rows)
  // The pictures of the detail draw from this list too, so after a search they hold the orders
  // found.
  screen.activeDetailPeople = people
  mountDetailWindows(screen, people, outcomes, single)
  // Comes after mounting, because it puts its text into the same pane.
  if (query && !people.some(({ items }) => items.length)) {
    render(html`<p class="detail-nothing-found">没有匹配的订单</p>`, pageElement('detailOrders'))
  }
  alignDetailPrefixes(screen)
}

/**
 * Spreading the scope of the detail into the query keeps hits from outside it away.
 */
const foundOrderIds = ({ page, activeDetailScope }: DetailScreen, query: string): readonly string[] =>
  queryOrders(page.state, query, { ...activeDetailScope, completeGroups: true }).orderIds
