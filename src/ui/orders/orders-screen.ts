// Not built yet.
import { html, render } from 'lit-html'
import type { OrdersPort, Page } from '../shell/page-state'
import { type OrdersScreen, renderDeclarants, setDeclarantEditMode } from './declarant-list'
import { NO_SEARCH } from './order-filters'

export function startOrders(page: Page): OrdersPort {
  render(FRAME, page.section('orders'))
  const screen: OrdersScreen = {
    page,
    search: NO_SEARCH,
    declarantEditMode: false,
    selectedDeclarantIds: [],
    show: () => renderDeclarants(screen),
  }
  return {
    renderDeclarants: screen.show,
    setDeclarantEditMode: (on, options) => setDeclarantEditMode(screen, on, options),
    search: () => screen.search,
  }
}

// The board of the draws draws itself in `drawBoard`, its button in the header included.
const FRAME = html`
  <div id="drawBoard"></div>
  <div id="orderList"></div>
`
