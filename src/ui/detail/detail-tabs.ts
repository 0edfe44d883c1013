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

/** Whatever was begun in the detail is void from here on. */
export function closeDetail(screen: DetailScreen): void {
  screen.detailEpoch += 1
  for (const layer of DETAIL_LAYERS) screen.page.section(layer).classList.remove('show')
  emptyDetailSearch()
  screen.activeDetailOrder = undefined
  releaseDetailWindows(screen)
  screen.detailProjection = undefined
  screen.activeDetailPeople = []
}

const DETAIL_LAYERS: readonly LayerName[] = [
  'declarantDetail',
  'orderGroupActions',
  'orderEditModal',
  'orderDeleteModal',
]

/** Tabs, modes, search, closing. */
export function startDetailTabs(screen: DetailScreen): void {
  for (const tab of ['settlement', 'orders'] as const) {
    const button = screen.page.section('declarantDetail').querySelector(`[data-detail-tab="${tab}"]`)
    button?.addEventListener('click', () => setDetailTab(screen, tab))
  }
  for (const mode of ['default', 'original'] as const) {
    const button = pageElement('detailOrderModes').querySelector(`[data-detail-order-mode="${mode}"]`)
    button?.addEventListener('click', () => setOrderMode(screen, mode))
  }
  pageElement('closeDeclarantDetail').addEventListener('click', () => closeDetail(screen))

  const field = searchField()
  field.addEventListener('input', () => searchDetail(screen))
  field.addEventListener('focus', () => {
    field.placeholder = ''
  })
  field.addEventListener('blur', () => {
    field.placeholder = '搜索'
  })
  pageElement('clearDetailSearch').addEventListener('click', () => {
    field.value = ''
    searchDetail(screen)
    field.focus()
  })
  pageElement('detailSearchForm').addEventListener('submit', (event) => {
    event.preventDefault()
    field.blur() // closes the keyboard of the phone
  })
}
