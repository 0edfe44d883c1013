/*
 * Draws the orders pane as lists of rows by person and odds profile, and puts each list into a
 * window that can leave rows far from the view unmounted. Mounting renders empty placeholders
 * first, then fills them through AndroidDetailWindow. What has to outlast a call, such as message
 * numbers, windows and measured heights, stays in screen.ordersPane. Numbers have to be refreshed
 * before mounting, because the mount takes hold of the map as it is then. Without a register
 * callback the same markup holds all rows at once.
 */
import { html, render, type TemplateResult } from 'lit-html'
import { activeOrders } from '../../ledger/facts/order-scope'
import { pricingNameMap } from '../shell/current-view'
import { type ListedDeclarant, type OrderRow, pageElement } from '../shell/page-state'
import { detailOrdersMarkup, messageTotals } from './detail-rows'
import { type DetailProjection, type DetailScreen, fontScale, isDetailStale } from './detail-state'
import { detailOriginalOrdersMarkup, originalDetailEntries } from './original-rows'
import { AndroidDetailWindow } from './row-window'

/** Numbers the messages of each person and odds profile. The whole ledger counts, so a search changes no number. */
export function refreshDetailSequences(screen: DetailScreen): void {
  // The outer key is a person with an odds profile, the inner key a message, and its value the
  // message's number. Orders of messages g1, g1, g2 in one list get 1, 1, 2.
  const lists = new Map<string, Map<string, number>>()
  const numbers = new Map<string, number>()
  for (const { id, groupId, declarantId, pricingProfileId } of activeOrders(screen.page.state)) {
    // Written as JSON the two ids stay apart; plainly joined, "a" with "bc" would equal "ab" with
    // "c".
    const list = JSON.stringify([declarantId, pricingProfileId])
    const messages = lists.get(list) ?? new Map<string, number>()
    // An order without a group counts as a message of its own.
    const message = groupId || id
    // The size is read before the message is added, so the first one gets 1. A known message keeps
    // its number even when others came between.
    const number = messages.get(message) ?? messages.size + 1
    lists.set(list, messages.set(message, number))
    numbers.set(id, number)
  }
  // The map is replaced, not changed: windows mounted earlier go on showing the numbers they were
  // given.
  screen.ordersPane.detailSequenceByOrder = numbers
}

/** More rows than these are mounted only near the view. */
const MOST_ROWS_AT_ONCE = 120

export function mountDetailWindows(
  screen: DetailScreen,
  people: readonly ListedDeclarant[],
  outcomes: DetailProjection['outcomes'],
  single: boolean,
): void {
  const pane = screen.ordersPane
  const [host, container] = [pageElement('detailOrders'), pageElement('detailContent')]
  // The scroll position and the focused row are read before the old rows go, and put back at the
  // end.
  const { scrollTop } = container
  const focusedId = focusedRow(host)?.getAttribute('data-order-id')
  releaseDetailWindows(screen)

  const isOriginal = screen.activeOrderDetailMode === 'original'
  const lists: ListedDeclarant[] = []
  // Called while the template is being built, in the order of the page, so the nth placeholder
  // belongs to lists[n]. The windows below rely on that.
  const register = (part: ListedDeclarant): TemplateResult => {
    lists.push(isOriginal ? { ...part, items: originalDetailEntries(part.items) } : part)
    return html`<div class="detail-order-window" data-detail-window=${lists.length - 1}></div>`
  }
  render(ordersByPerson(screen, people, outcomes, single, register), host)

  // Rows are counted over all lists together: 121 rows in many short lists already switch every
  // list to virtual.
  const virtual = lists.reduce((count, { items }) => count + items.length, 0) > MOST_ROWS_AT_ONCE
  // A guess in pixels for one row: 50 at a font scale of 1.2 gives 60.
  const estimate = (isOriginal ? 74 : 50) * fontScale()
  const markup = isOriginal ? detailOriginalOrdersMarkup : detailOrdersMarkup
  const numbers = pane.detailSequenceByOrder
  // The original mode leaves the set empty, which makes alignDetailPrefixes return at once.
  pane.detailPrefixLabels = new Set(isOriginal ? [] : people.flatMap(({ items }) => items.map(({ prefix }) => prefix)))
  // A list is far when more than two view heights of estimated rows stand above it. With a view of
  // 700 and lists of 30 rows at 50, the second list has 1500 above it, more than 1400. The first
  // list has 0 above it and is never far.
  const farBelowPx = 2 * container.clientHeight
  let heightAbovePx = 0
  pane.detailWindows = Array.from(host.querySelectorAll<HTMLElement>('.detail-order-window')).flatMap((host, index) => {
    const list = lists[index]
    if (!list) return []
    // Summed over the whole list, so a window that starts in the middle of a message still shows
    // its full total.
    const groups = messageTotals(list.items)
    const isFar = virtual && heightAbovePx > farBelowPx
    heightAbovePx += list.items.length * estimate
    return AndroidDetailWindow.create({
      host,
      container,
      virtual,
      estimate,
      isFar,
      count: list.items.length,
      measured: pane.rowHeights[screen.activeOrderDetailMode],
      key: (index) => list.items[index]?.id ?? '',
      render: (start, end) => markup(list, outcomes, numbers, { start, end, groups }),
      // Alignment gives up while no prefix is mounted, so each render gives it another try. The
      // stored measure key keeps repeats cheap.
      onRender: () => alignDetailPrefixes(screen),
    })
  })
  // A host of another size may mean another font or scale, which calls for measuring again.
  pane.resizes = new ResizeObserver(() => alignDetailPrefixes(screen))
  pane.resizes.observe(host)

  container.scrollTop = scrollTop
  scheduleDetailWindows(screen)
  // A row that is not mounted now is not found, and the focus is then not restored. Focusing must
  // not scroll, or the position set above would be lost.
  if (focusedId) rowWithId(host, focusedId)?.focus({ preventScroll: true })
}

/**
 * Undefined when the focus is outside the host, null when it is inside but on no row.
 */
const focusedRow = (host: HTMLElement): HTMLElement | null | undefined =>
  host.contains(document.activeElement) ? document.activeElement?.closest<HTMLElement>('.detail-order') : undefined

/**
 * Ids are compared as attributes instead of being put into a selector, so no character in them
 * needs escaping.
 */
const rowWithId = (host: HTMLElement, id: string): HTMLElement | undefined =>
  Array.from(host.querySelectorAll<HTMLElement>('.detail-order')).find(
    (row) => row.getAttribute('data-order-id') === id,
  )

type OrderList = (part: ListedDeclarant) => TemplateResult

function ordersByPerson(
  screen: DetailScreen,
  people: readonly ListedDeclarant[],
  outcomes: DetailProjection['outcomes'],
  single: boolean,
  register?: OrderList,
): TemplateResult {
  const sections = people.map((person) => {
    const orders = detailPricingOrdersMarkup(screen, person, outcomes, register)
    return single ? orders : html`<section class="detail-person"><h3>${person.name}</h3>${orders}</section>`
  })
  // 120 people make three blocks, of 50, 50 and 20.
  const blocks = Array.from({ length: Math.ceil(sections.length / PEOPLE_PER_BLOCK) }, (_, block) =>
    sections.slice(block * PEOPLE_PER_BLOCK, (block + 1) * PEOPLE_PER_BLOCK),
  )
  return html`${blocks.map((block) => html`<div class="detail-people">${block}</div>`)}`
}

/** The browser lays out each block by itself: with thousands of people a whole list takes longer than a frame. */
const PEOPLE_PER_BLOCK = 50

/** Rows by odds. Without `register` all rows are there, for a picture. */
export function detailPricingOrdersMarkup(
  screen: DetailScreen,
  person: ListedDeclarant,
  outcomes: DetailProjection['outcomes'],
  register: OrderList = everyRow(screen, outcomes),
): TemplateResult {
  // A Map keeps the order of insertion, so the profiles appear in the order of their first rows.
  const profiles = new Map<string, OrderRow[]>()
  for (const item of person.items) {
    const rows = profiles.get(item.order.pricingProfileId)
    if (rows) rows.push(item)
    else profiles.set(item.order.pricingProfileId, [item])
  }
  // With one profile, or no rows at all, there is neither a heading nor a button to delete by
  // odds.
  if (profiles.size < 2) return register(person)

  const names = pricingNameMap(screen.page)
  return html`${Array.from(profiles, ([id, items]) => {
    const name = names.get(id) ?? '赔率配置缺失'
    return html`<section class="detail-pricing">
      <header>
        <h4>${name}</h4>
        <button
          class="word"
          aria-label=${`删除${name}的全部订单`}
          @click=${() => askToDelete(screen, { ...person, items }, name)}
        >删除</button>
      </header>
      ${register({ ...person, items })}
    </section>`
  })}`
}

/**
 * The items are those of one profile only, so the scope names just their orders and leaves the
 * person's other odds out.
 */
function askToDelete(screen: DetailScreen, { id, items }: ListedDeclarant, pricingName: string): void {
  const { page } = screen
  // The ids come from rows drawn earlier. If the workspace has moved on, the pane is drawn anew
  // and the user has to press again, so nothing is deleted on the strength of old rows.
  if (isDetailStale(screen)) {
    screen.reopen('orders')
    page.showToast('订单内容已更新，请再点删除')
    return
  }
  const orderIds = items.map(({ order }) => order.id)
  page.ports.declarants.prepareDeclarantDeletion({ ordersOf: [id], scope: { orderIds } }, pricingName)
}

function everyRow(screen: DetailScreen, outcomes: DetailProjection['outcomes']): OrderList {
  const markup = screen.activeOrderDetailMode === 'original' ? detailOriginalOrdersMarkup : detailOrdersMarkup
  return (part) => markup(part, outcomes, screen.ordersPane.detailSequenceByOrder)
}

/**
 * Mounting calls this too, before it draws. Clearing the measure key makes the next alignment
 * measure again even in the same font, since the labels may be others.
 */
export function releaseDetailWindows(screen: DetailScreen): void {
  const pane = screen.ordersPane
  for (const window of pane.detailWindows) window.close()
  pane.resizes?.disconnect()
  pane.detailWindows = []
  pane.detailPrefixLabels = new Set()
  pane.detailPrefixMeasureKey = ''
}

/** Rows may have changed their heights. */
export function scheduleDetailWindows(screen: DetailScreen): void {
  for (const window of screen.ordersPane.detailWindows) window.schedule()
}

/** Makes the column of the plays as wide as the widest of them. */
export function alignDetailPrefixes(screen: DetailScreen): void {
  const pane = screen.ordersPane
  if (!pane.detailPrefixLabels.size) return
  const host = pageElement('detailOrders')
  const prefix = host.querySelector('.detail-prefix > b')
  if (!prefix) return

  const scale = fontScale()
  const { fontWeight, fontSize, fontFamily } = getComputedStyle(prefix)
  const font = `${fontWeight} ${fontSize} ${fontFamily}`
  // Labels are not part of the key: they change only through a release, which empties it.
  const key = `${font}:${scale}`
  if (key === pane.detailPrefixMeasureKey) return
  pane.detailPrefixMeasureKey = key

  const pen = document.createElement('canvas').getContext('2d')
  if (!pen) return
  pen.font = font
  // At scale 1 the column is at least 60 wide, and widths go up to the next multiple of 4: a
  // widest label of 61.2 gives 64px.
  const widest = Math.max(60 * scale, ...Array.from(pane.detailPrefixLabels, (label) => pen.measureText(label).width))
  host.style.setProperty('--detail-prefix-width', `${Math.ceil(widest / 4) * 4}px`)
}

/** Scrolls to an order; nothing when it is not listed. */
export function locateDetailOrder(screen: DetailScreen, id: string): HTMLElement | undefined {
  // In the original mode one row stands for a whole message, so the order's own id may have no
  // row.
  const key = screen.activeOrderDetailMode === 'original' ? messageRowOf(screen, id) : id
  for (const window of screen.ordersPane.detailWindows) {
    const index = window.has(key)
    if (index >= 0) return window.scrollTo(index)
  }
  return undefined
}

/** The row that stands for the order's message. */
function messageRowOf({ activeDetailPeople }: DetailScreen, id: string): string {
  for (const { items } of activeDetailPeople) {
    const own = items.find((row) => row.id === id)
    if (!own) continue
    // The profile has to match as well, because orders of one message under different odds are
    // listed apart.
    const first = items.find(
      ({ group, order }) => group.id === own.group.id && order.pricingProfileId === own.order.pricingProfileId,
    )
    return first?.id ?? id
  }
  return id
}
