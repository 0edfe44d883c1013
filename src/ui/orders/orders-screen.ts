import { html, render, type TemplateResult } from 'lit-html'
import { prepareOrderSearch } from '../../ledger/views/order-search'
import { closeFlatSelect } from '../controls/flat-select'
import { searchForm } from '../controls/search-form'
import { type OrdersPort, type Page, pageElement } from '../shell/page-state'
import { type OrdersScreen, renderDeclarants, setDeclarantEditMode, startDeclarantList } from './declarant-list'
import { type FilterEvents, NO_SEARCH, orderFilterPanel, toggleOrderFilters } from './order-filters'

export function startOrders(page: Page): OrdersPort {
  const prepareSearch = searchPreparation(page)
  const screen: OrdersScreen = {
    page,
    search: NO_SEARCH,
    pickedDeclarants: undefined,
    show: () => {
      renderDeclarants(screen)
      if (page.section('orders').classList.contains('active')) prepareSearch()
    },
  }
  render(frame(screen), page.section('orders'))
  startDeclarantList(screen)
  return {
    renderDeclarants: screen.show,
    setDeclarantEditMode: (on) => setDeclarantEditMode(screen, on),
    search: () => screen.search,
  }
}

/** To put a whole ledger into words takes long, so it is done while the page has nothing else to do. */
function searchPreparation(page: Page): () => void {
  let asked = 0
  const prepare = (): void => {
    cancelIdleCallback(asked) // the list is drawn at every tap
    asked = requestIdleCallback((idle) => {
      if (!prepareOrderSearch(page.state, () => idle.timeRemaining() > 0)) prepare()
    })
  }
  return prepare
}

const searchField = (): HTMLInputElement => pageElement('orderSearch') as HTMLInputElement

function search(screen: OrdersScreen): void {
  screen.search = { ...screen.search, query: searchField().value }
  screen.show()
}

const filterEvents = (screen: OrdersScreen): FilterEvents => ({
  choose: (filter, value) => {
    screen.search = { ...screen.search, [filter]: value }
    setDeclarantEditMode(screen, false)
  },
  reset: () => {
    closeFlatSelect()
    searchField().value = ''
    screen.search = NO_SEARCH
    setDeclarantEditMode(screen, false)
  },
})

// Below the board of the draws. The search field is the user's: what he types is read, never written back.
const frame = (screen: OrdersScreen): TemplateResult => html`
  <div class="order-query">
    ${searchForm(SEARCH, () => search(screen), FILTERS_BUTTON)}
    ${orderFilterPanel(filterEvents(screen))}
  </div>
  <div id="declarantToolbar"></div>
  <div id="declarantList"></div>
  <p id="orderEmpty" hidden>没有找到相关申报人或订单</p>
  <div class="actions" id="bulkActions"></div>
`

const SEARCH = {
  className: 'order-search',
  id: 'orderSearch',
  label: '搜索订单',
  clearId: 'clearOrderSearch',
  clearLabel: '清空搜索',
  isEmpty: true,
}

const FILTERS_BUTTON = html`
  <button
    class="word"
    id="toggleOrderFilters"
    type="button"
    aria-controls="orderFilters"
    aria-expanded="false"
    @click=${toggleOrderFilters}
  >
    筛选
  </button>`
