import { html, render } from 'lit-html'
import { scopeFilter } from '../../ledger/facts/order-scope'
import { positionAnchoredMenu, whenLeft } from '../controls/anchored-menu'
import { pressAndHold } from '../controls/press-and-hold'
import { pageElement } from '../shell/page-state'
import type { DetailScreen } from './detail-state'
import { startOrderDeletion } from './order-deletion'
import { startOrderEditor } from './order-editor'

const ROWS = '.detail-order'

/** 修改, 插入订单, 删除: the menu of a row that was held. Answers with what closes it; true when it was open. */
export function startOrderMenu(screen: DetailScreen): () => boolean {
  const openEditor = startOrderEditor(screen)
  const openDeletion = startOrderDeletion(screen)
  const menu = screen.page.section('orderGroupActions')
  /** Lets go of the row whose menu was opened last. */
  let release = (): void => {}

  /** Forgets the order only with an open menu: a dialog that it led to still needs it. */
  const close = (forget = true): boolean => {
    release()
    release = () => {}
    if (!menu.classList.contains('show')) return false
    menu.classList.remove('show')
    if (forget) screen.activeDetailOrder = undefined
    return true
  }
  const open = (row: HTMLElement): void => {
    release = showMenu(screen, row, () => close()) ?? release
  }
  menu.ariaLabel = '订单操作'
  const edit = (mode: 'edit' | 'insert') => () => {
    close(false)
    openEditor(mode)
  }
  const remove = (): void => {
    if (openDeletion()) close(false)
  }
  render(
    html`
      <button role="menuitem" id="editOrderGroup" @click=${edit('edit')}>修改</button>
      <button role="menuitem" id="insertOrderGroup" @click=${edit('insert')}>插入订单</button>
      <button role="menuitem" id="deleteOrderGroup" class="danger" @click=${remove}>删除</button>`,
    menu,
  )

  const list = pageElement('detailOrders')
  pressAndHold(list, { rows: ROWS, onTap: () => {}, onHold: open })
  list.addEventListener('keydown', (event) => {
    const row = event.target instanceof Element && event.target.closest<HTMLElement>(ROWS)
    if (!row || (event.key !== 'Enter' && event.key !== ' ')) return
    event.preventDefault()
    open(row)
  })
  return () => close()
}

/** Shows the menu of a row and answers with what lets go of it, or with nothing when the row means no order any more. */
function showMenu(screen: DetailScreen, row: HTMLElement, close: () => void): (() => void) | undefined {
  const { page, activeDetailPeople, activeDetailScope } = screen
  const { ownerId, orderId } = row.dataset
  const person = activeDetailPeople.find(({ id }) => id === ownerId)
  const entry = person?.items.find(({ id }) => id === orderId)
  if (!person || !entry || !scopeFilter(activeDetailScope)(entry.order)) return undefined

  close()
  page.selectedDeclarant = person
  screen.activeDetailOrder = entry
  const menu = page.section('orderGroupActions')
  menu.classList.add('show')
  positionAnchoredMenu(menu, row)
  row.classList.add('menu-open')
  const stopWatching = whenLeft(row, [menu], close)
  return () => {
    stopWatching()
    row.classList.remove('menu-open')
  }
}
