import { html, render } from 'lit-html'
import { scopeFilter } from '../../ledger/facts/order-scope'
import { positionAnchoredMenu, whenLeft } from '../controls/anchored-menu'
import { pressAndHold } from '../controls/press-and-hold'
import { pageElement } from '../shell/page-state'
import type { DetailScreen } from './detail-state'
import { openOrderDeletion } from './order-deletion'
import { openOrderEditor } from './order-editor'

/** Lets go of the row whose menu was opened last. */
const releases = new WeakMap<DetailScreen, () => void>()

const ROWS = '.detail-order'

/** 修改, 插入订单, 删除: the menu of a row that was held. */
export function startOrderMenu(screen: DetailScreen): void {
  const menu = screen.page.section('orderGroupActions')
  menu.ariaLabel = '订单操作'
  const edit = (mode: 'edit' | 'insert') => () => {
    closeOrderGroupActions(screen, false)
    openOrderEditor(screen, mode)
  }
  const remove = (): void => {
    if (openOrderDeletion(screen)) closeOrderGroupActions(screen, false)
  }
  render(
    html`
      <button role="menuitem" id="editOrderGroup" @click=${edit('edit')}>修改</button>
      <button role="menuitem" id="insertOrderGroup" @click=${edit('insert')}>插入订单</button>
      <button role="menuitem" id="deleteOrderGroup" class="danger" @click=${remove}>删除</button>`,
    menu,
  )

  const list = pageElement('detailOrders')
  pressAndHold(list, { rows: ROWS, onTap: () => {}, onHold: (row) => openOrderActions(screen, row) })
  list.addEventListener('keydown', (event) => {
    const row = event.target instanceof Element && event.target.closest<HTMLElement>(ROWS)
    if (!row || (event.key !== 'Enter' && event.key !== ' ')) return
    event.preventDefault()
    openOrderActions(screen, row)
  })
}

function openOrderActions(screen: DetailScreen, row: HTMLElement): void {
  const { page, activeDetailPeople, activeDetailScope } = screen
  const { ownerId, orderId } = row.dataset
  const person = activeDetailPeople.find(({ id }) => id === ownerId)
  const entry = person?.items.find(({ id }) => id === orderId)
  if (!person || !entry || !scopeFilter(activeDetailScope)(entry.order)) return

  closeOrderGroupActions(screen)
  page.selectedDeclarant = person
  screen.activeDetailOrder = entry
  const menu = page.section('orderGroupActions')
  menu.classList.add('show')
  positionAnchoredMenu(menu, row)
  row.classList.add('menu-open')
  const stopWatching = whenLeft(row, [menu], () => closeOrderGroupActions(screen))
  releases.set(screen, () => {
    stopWatching()
    row.classList.remove('menu-open')
  })
}

/** True when the menu was open. Only then is its order forgotten: a dialog that it led to still needs it. */
export function closeOrderGroupActions(screen: DetailScreen, forget = true): boolean {
  releases.get(screen)?.()
  releases.delete(screen)
  const { classList } = screen.page.section('orderGroupActions')
  if (!classList.contains('show')) return false
  classList.remove('show')
  if (forget) screen.activeDetailOrder = undefined
  return true
}
