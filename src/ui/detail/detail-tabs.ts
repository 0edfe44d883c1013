import { html, type TemplateResult } from 'lit-html'
import { sketchIcon } from '../controls/icons'
import { type DetailTab, type LayerName, pageElement } from '../shell/page-state'
import { releaseDetailWindows, scheduleDetailWindows } from './detail-orders'
import { type DetailScreen, isDetailStale, type OrderDetailMode } from './detail-state'

export function setDetailTab(screen: DetailScreen, name: DetailTab): void {
  const { page, activeDetailTab, detailProjection } = screen
  const content = pageElement('detailContent')
  if (detailProjection?.rendered.has(activeDetailTab)) detailProjection.scrolls[activeDetailTab] = content.scrollTop
  if (!detailProjection?.rendered.has(name) && isDetailStale(screen)) {
    screen.reopen(name) // which comes back here with what is true now
    return
  }

  screen.activeDetailTab = name
  const isOrders = name === 'orders'
  page.section('declarantDetail').classList.toggle('show-order-modes', isOrders)
  for (const id of ['detailEditHint', 'detailOrderModes', 'detailSearchForm']) pageElement(id).hidden = !isOrders
  pageElement('detailTitle').textContent = isOrders ? '订单详情' : settlementTitle(screen)
  markChosen(screen, 'data-detail-tab', name)
  markChosen(screen, 'data-detail-order-mode', screen.activeOrderDetailMode)
  pageElement('detailOrders').classList.toggle('active', isOrders)
  pageElement('detailSettlement').classList.toggle('active', !isOrders)

  screen.show() // after its pane is there to be measured
  showShareActions(screen)
  content.scrollTop = detailProjection?.scrolls[name] ?? 0
  if (isOrders) scheduleDetailWindows(screen)
}

const settlementTitle = ({ page, activeDetailIds }: DetailScreen): string =>
  activeDetailIds.length === 1 ? page.selectedDeclarant?.name || '申报人' : '订单兑奖'

function markChosen({ page }: DetailScreen, attribute: string, chosen: string): void {
  for (const button of page.section('declarantDetail').querySelectorAll(`[${attribute}]`)) {
    const isChosen = button.getAttribute(attribute) === chosen
    button.classList.toggle('active', isChosen)
    button.setAttribute('aria-selected', String(isChosen))
  }
}

/** The button for the whole detail goes where every form card has its own. */
export function showShareActions(screen: DetailScreen): void {
  const { activeDetailTab, activeSettlementDisplay, detailProjection } = screen
  const hasOnlyCards =
    activeDetailTab === 'settlement' &&
    activeSettlementDisplay === 'form' &&
    detailProjection !== undefined &&
    detailProjection.settlementRows.length > 0 &&
    !detailProjection.settlementBlocked.length &&
    !detailProjection.settlementIssues.length
  pageElement('detailShareActions').hidden = hasOnlyCards
}

/** Each mode keeps its own place in the list. */
function setOrderMode(screen: DetailScreen, mode: OrderDetailMode): void {
  const { detailProjection, activeOrderDetailMode } = screen
  if (!detailProjection || mode === activeOrderDetailMode) return
  const content = pageElement('detailContent')
  detailProjection.orderModeScrolls[activeOrderDetailMode] = content.scrollTop
  screen.activeOrderDetailMode = mode
  detailProjection.rendered.delete('orders')
  markChosen(screen, 'data-detail-order-mode', mode)
  screen.show()
  content.scrollTop = detailProjection.orderModeScrolls[mode]
}

const searchField = (): HTMLInputElement => pageElement('detailSearch') as HTMLInputElement

export const detailSearchText = (): string => searchField().value.trim()

export function emptyDetailSearch(): void {
  searchField().value = ''
  pageElement('clearDetailSearch').hidden = true
}

function searchDetail(screen: DetailScreen): void {
  pageElement('clearDetailSearch').hidden = !detailSearchText()
  const { detailProjection } = screen
  if (!detailProjection) return
  detailProjection.rendered.delete('orders')
  detailProjection.scrolls.orders = 0
  if (screen.activeDetailTab !== 'orders') return
  screen.show()
  pageElement('detailContent').scrollTop = 0
}

/** Whatever was begun in the detail is void from here on. True when it was open. */
export function closeDetail(screen: DetailScreen): boolean {
  const isOpen = screen.page.section('declarantDetail').classList.contains('show')
  screen.detailEpoch += 1
  for (const layer of DETAIL_LAYERS) screen.page.section(layer).classList.remove('show')
  emptyDetailSearch()
  screen.activeDetailOrder = undefined
  releaseDetailWindows(screen)
  screen.detailProjection = undefined
  screen.activeDetailPeople = []
  return isOpen
}

const DETAIL_LAYERS: readonly LayerName[] = [
  'declarantDetail',
  'orderGroupActions',
  'orderEditModal',
  'orderDeleteModal',
]

/** Tabs, modes and search; drawn once, like the frame around them. */
export const detailTabs = (screen: DetailScreen): TemplateResult => html`
  <div class="tabs" role="tablist">
    <button role="tab" data-detail-tab="settlement" @click=${() => setDetailTab(screen, 'settlement')}>订单兑奖</button>
    <button role="tab" data-detail-tab="orders" @click=${() => setDetailTab(screen, 'orders')}>订单详情</button>
  </div>
  <div class="detail-tools">
    <div class="modes" id="detailOrderModes" role="tablist">
      <button role="tab" data-detail-order-mode="default" @click=${() => setOrderMode(screen, 'default')}>默认详情</button>
      <button role="tab" data-detail-order-mode="original" @click=${() => setOrderMode(screen, 'original')}>原单详情</button>
    </div>
    <form class="search" id="detailSearchForm" role="search" @submit=${endSearch}>
      ${sketchIcon('search')}
      <input
        class="field"
        id="detailSearch"
        placeholder="搜索"
        aria-label="搜索订单"
        @input=${() => searchDetail(screen)}
        @focus=${() => searchField().setAttribute('placeholder', '')}
        @blur=${() => searchField().setAttribute('placeholder', '搜索')}
      />
      <button
        class="word"
        type="button"
        id="clearDetailSearch"
        aria-label="清除搜索"
        hidden
        @click=${() => clearSearch(screen)}
      >×</button>
    </form>
  </div>`

function clearSearch(screen: DetailScreen): void {
  searchField().value = ''
  searchDetail(screen)
  searchField().focus()
}

function endSearch(event: Event): void {
  event.preventDefault()
  searchField().blur() // closes the keyboard of the phone
}
