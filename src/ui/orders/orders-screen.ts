import { html, render, type TemplateResult } from 'lit-html'
import { prepareOrderSearch } from '../../ledger/views/order-search'
import { closeFlatSelect } from '../controls/flat-select'
import { sketchIcon } from '../controls/icons'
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
  render(frame(searchEvents(screen), filterEvents(screen)), page.section('orders'))
  startDeclarantList(screen)
  return {
    renderDeclarants: screen.show,
    setDeclarantEditMode: (on, options) => setDeclarantEditMode(screen, on, options),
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

interface SearchEvents {
  type(): void
  clear(): void
  submit(event: Event): void
}

const searchField = (): HTMLInputElement => pageElement('orderSearch') as HTMLInputElement

function searchEvents(screen: OrdersScreen): SearchEvents {
  const type = () => {
    screen.search = { ...screen.search, query: searchField().value }
    screen.show()
  }
  return {
    type,
    clear: () => {
      searchField().value = ''
      type()
      searchField().focus()
    },
    submit: (event) => {
      event.preventDefault()
      type()
      searchField().blur()
    },
  }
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
const frame = (on: SearchEvents, filters: FilterEvents): TemplateResult => html`
  <div class="order-query">
    <form class="order-search" role="search" @submit=${on.submit}>
      <div class="search-field">
        ${sketchIcon('search')}
        <input
          class="field"
          id="orderSearch"
          aria-label="搜索订单"
          enterkeyhint="search"
          autocomplete="off"
          @input=${on.type}
        />
        <button class="icon" id="clearOrderSearch" type="button" aria-label="清空搜索" hidden @click=${on.clear}>×</button>
      </div>
      <button class="word">搜索</button>
      <button
        class="word"
        id="toggleOrderFilters"
        type="button"
        aria-controls="orderFilters"
        aria-expanded="false"
        @click=${toggleOrderFilters}
      >
        筛选
      </button>
    </form>
    ${orderFilterPanel(filters)}
  </div>
  <div id="declarantToolbar"></div>
  <div id="declarantList"></div>
  <p id="orderEmpty" hidden>没有找到相关申报人或订单</p>
  <div class="actions" id="bulkActions"></div>
`
