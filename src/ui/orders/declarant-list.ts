/*
 * Draws the people of the orders screen with their toolbar and bulk buttons, and answers taps and
 * holds on the rows. The selection on the screen object decides the mode: undefined means that a
 * tap opens a person, while a set, even an empty one, means that a tap picks. Handlers store a new
 * selection and call show() on the screen instead of drawing themselves. Opening, settling and
 * deleting are passed on to the ports of the page.
 */
import { html, render, type TemplateResult } from 'lit-html'
import { repeat } from 'lit-html/directives/repeat.js'
import { amountText } from '../../ledger/facts/amounts'
import { openContextMenu } from '../controls/anchored-menu'
import { selectionRing, sketchIcon } from '../controls/icons'
import { pressAndHold } from '../controls/press-and-hold'
import { type Picked, pickAllButton, stillIn, withToggled } from '../controls/selection'
import { orderIntegrityNotice } from '../shell/integrity-dialog'
import { offeredSearch, orderListRows, searchScope, visibleNicknames } from '../shell/listed-declarants'
import { type DetailTab, type ListedDeclarant, type OrderSearch, type Page, pageElement } from '../shell/page-state'
import { renderOrderFilters } from './order-filters'

/** What the orders screen remembers. */
export interface OrdersScreen {
  readonly page: Page
  /**
   * Replaced at each drawing by what offeredSearch returns, so a value set here lasts only until
   * then.
   */
  search: OrderSearch
  /** Nothing while a tap opens a person. */
  pickedDeclarants: Picked | undefined
  show(): void
}

/** The list, and every control that depends on it. */
export function renderDeclarants(screen: OrdersScreen): void {
  const { page } = screen
  screen.search = offeredSearch(page)
  renderOrderFilters(page, screen.search)

  const people = orderListRows(page)
  const ids = people.map(({ id }) => id)
  // Picks are matched against the rows now listed. An undefined selection stays undefined, so
  // drawing never starts the selection mode.
  const picked = screen.pickedDeclarants && stillIn(screen.pickedDeclarants, ids)
  // Stored before the toolbar and the bulk buttons are drawn, since both read it from the screen
  // and would otherwise count the old picks.
  screen.pickedDeclarants = picked

  pageElement('clearOrderSearch').hidden = !screen.search.query
  pageElement('orderEmpty').hidden = people.length > 0
  render(toolbar(screen, people.length), pageElement('declarantToolbar'))
  render(bulkButtons(screen, ids), pageElement('bulkActions'))
  // Rows are keyed by id, so a row element stays with its person when the order of the list
  // changes.
  render(
    repeat(
      people,
      ({ id }) => id,
      (person) => declarantRow(person, picked),
    ),
    pageElement('declarantList'),
  )
}

/**
 * With nobody listed the button is disabled, but not while picking: otherwise a search without
 * results would leave no way out of the mode here.
 */
const toolbar = (screen: OrdersScreen, count: number): TemplateResult => {
  const { page, pickedDeclarants: picked } = screen
  return html`
    <span id="selectionStatus" role="status"
      >${picked ? `已选 ${picked.size} 人` : `共 ${count} 人`}</span
    >
    ${orderIntegrityNotice(page)}
    <button
      class="word"
      id="editDeclarants"
      ?disabled=${!count && !picked}
      @click=${() => setDeclarantEditMode(screen, !picked)}
    >
      ${picked ? '完成' : '选择'}
    </button>`
}

const bulkButtons = (screen: OrdersScreen, ids: readonly string[]): TemplateResult => {
  // Outside the selection mode an empty set stands in, so the count is 0 and the buttons that need
  // a pick are disabled.
  const picked = screen.pickedDeclarants ?? new Set()
  const { size: count } = picked
  return html`
    ${pickAllButton(ids, picked, (next) => pick(screen, next))}
    <button class="button" id="deleteDeclarants" ?disabled=${!count} @click=${() => deleteSelected(screen)}>删除</button>
    <button
      class="button"
      id="viewDeclarants"
      ?disabled=${!count}
      @click=${() => openSelectedDetails(screen, 'orders')}
    >
      详情
    </button>
    <button
      class="button next"
      id="settleDeclarants"
      ?disabled=${!count}
      @click=${() => openSelectedSettlement(screen)}
    >
      兑奖
    </button>`
}

/**
 * The row has no handler of its own: data-declarant is what startDeclarantList uses to find the
 * row and its person.
 */
function declarantRow(person: ListedDeclarant, picked: Picked | undefined): TemplateResult {
  const { id, name, orders } = person
  const amount = amountText(person.amount)
  return html`
    <button
      class="row ${picked?.has(id) ? 'selected' : ''}"
      data-declarant=${id}
      aria-label="${picked ? '选择' : '查看'}申报人${name}，共${orders}笔，金额${amount}"
    >
      ${selectionRing()}
      <span class="avatar">${firstCharacter(name).toUpperCase()}</span>
      <span class="declarant-name">${name}<small>${visibleNicknames(person).join('、')}</small></span>
      <span class="declarant-sum"><small>共${orders}笔</small><strong>¥${amount}</strong></span>
      ${sketchIcon('chevron')}
    </button>`
}

// Many names begin with an emoji; half of one would be shown as a box.
const firstCharacter = (name: string): string => [...name][0] ?? ''

/**
 * Turning the mode on starts with no picks, and turning it off drops them. The set and the class
 * on the section have to change together, or taps would pick while the rings are hidden.
 */
export function setDeclarantEditMode(screen: OrdersScreen, on: boolean): void {
  screen.pickedDeclarants = on ? new Set() : undefined
  screen.page.section('orders').classList.toggle('edit-mode', on) // rings and buttons are seen only then
  screen.show()
}

/** Taps and holds on the rows. */
export function startDeclarantList(screen: OrdersScreen): void {
  const { page } = screen
  // Looked up at the moment of the gesture, so a row whose person is gone from the page gives
  // undefined and is ignored.
  const personOf = ({ dataset: { declarant } }: HTMLElement) => page.declarants.find(({ id }) => id === declarant)
  pressAndHold(pageElement('declarantList'), {
    rows: '[data-declarant]',
    // No menu opens while people are being picked; there a row only toggles.
    mayHold: () => !screen.pickedDeclarants,
    onTap: (row) => {
      const person = personOf(row)
      if (!person) return
      if (screen.pickedDeclarants) pick(screen, withToggled(screen.pickedDeclarants, person.id))
      else openDeclarant(page, person)
    },
    onHold: (row) => {
      const person = personOf(row)
      if (person) openRowMenu(page, row, person)
    },
  })
}

function openRowMenu(page: Page, row: HTMLElement, person: ListedDeclarant): void {
  const openSettings = () => {
    // The settings call names no person, so the person has to be opened first.
    openDeclarant(page, person)
    page.ports.declarants.openDeclarantSettings()
  }
  openContextMenu(row, [
    { label: '设置', action: openSettings },
    { label: '删除', danger: true, action: () => page.ports.declarants.requestDeclarantDelete(person) },
  ])
}

const openDeclarant = ({ ports }: Page, { id }: ListedDeclarant): void => ports.detail.openOrderDetailSelection([id])

function pick(screen: OrdersScreen, picked: Picked): void {
  screen.pickedDeclarants = picked
  screen.show()
}

function openSelectedDetails(screen: OrdersScreen, tab: DetailTab): void {
  // The ids are taken before the mode is turned off, because that clears the selection they come
  // from.
  const ids = selectedIds(screen)
  if (!ids) return
  setDeclarantEditMode(screen, false)
  screen.page.ports.detail.openOrderDetailSelection(ids, tab)
}

const openSelectedSettlement = (screen: OrdersScreen): void => openSelectedDetails(screen, 'settlement')

/**
 * Unlike opening the details, this leaves the selection mode on, so the picks are still there
 * while the deletion is prepared.
 */
function deleteSelected(screen: OrdersScreen): void {
  const ids = selectedIds(screen)
  if (!ids) return
  const scope = searchScope(screen.page, ids)
  screen.page.ports.declarants.prepareDeclarantDeletion({ ordersOf: ids, scope })
}

/**
 * An undefined and an empty selection both end in the toast, and the caller stops. Otherwise it
 * gives a copy, which outlives the clearing of the set.
 */
function selectedIds({ page, pickedDeclarants: picked }: OrdersScreen): readonly string[] | undefined {
  if (picked?.size) return [...picked]
  page.showToast('请先选择申报人')
  return undefined
}
