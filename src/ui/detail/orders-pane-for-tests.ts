/*
 * Puts the detail's scrolling content into the page and fills it for browser tests, in one of two
 * ways. `openWindows` sets up bare row windows with plain rows, while `openOrders` books the
 * people's orders, opens the page on those books and mounts the real orders pane. Both replace the
 * former content.
 */
import { html } from 'lit-html'
import { repeat } from 'lit-html/directives/repeat.js'
import type { SettlementOutcome } from '../../ledger/records/settlement-records'
import { booksForTests } from '../../ledger/workspace/books-for-tests'
import { openPage } from '../shell/open-page-for-tests'
import type { ListedDeclarant } from '../shell/page-state'
import * as orders from './detail-orders'
import { closedDetail, type DetailScreen, type OrderDetailMode } from './detail-state'
import { AndroidDetailWindow, type RowWindow } from './row-window'
import { settlementEvents } from './settlement-actions'

export { orders }

/** The content of the detail, 400 px high, with its orders pane. */
function openContent(): { readonly content: HTMLElement; readonly pane: HTMLElement } {
  const [content, pane] = [document.createElement('div'), document.createElement('div')]
  // The fixed height with `overflow: auto` makes this the element that scrolls.
  Object.assign(content, { id: 'detailContent' }).style.cssText = 'height: 400px; overflow: auto'
  pane.id = 'detailOrders'
  content.append(pane)
  document.getElementById('declarantDetail')?.classList.add('show')
  // Replacing the children keeps the ids unique when a test opens windows twice.
  document.getElementById('declarantDetail')?.replaceChildren(content)
  return { content, pane }
}

/** Windows of so many rows below one another. Every row is 70 px high, though 50 are assumed. */
export function openWindows(counts: readonly number[], virtual = true): readonly RowWindow[] {
  const { content, pane } = openContent()
  const hosts = counts.map(() => Object.assign(document.createElement('div'), { className: 'detail-order-window' }))
  pane.append(...hosts)
  return hosts.map((host, list) => {
    // The key names the window and the row: `2-99` is the last of 100 rows in the third window.
    const key = (index: number): string => `${list}-${index}`
    // The `tabindex` lets a row take the focus, which the keyboard tests rely on.
    const row = (id: string) => html`<div data-order-id=${id} tabindex="0" style="height: 70px">${id}</div>`
    return AndroidDetailWindow.create({
      ...{ host, container: content, count: counts[list] ?? 0, virtual, key },
      render: (start, end) => {
        // `end` is exclusive: in the first window, 3 to 6 gives 0-3, 0-4 and 0-5.
        const ids = Array.from({ length: end - start }, (_, place) => key(start + place))
        // Keyed by id, so a row that stays in the range keeps its element, and with it its focus,
        // when the range moves.
        return html`${repeat(ids, (id) => id, row)}`
      },
    })
  })
}

/** The orders pane of these people, in books that hold just their orders. */
export async function openOrders(
  people: readonly ListedDeclarant[],
  mode: OrderDetailMode = 'default',
  outcomes: readonly (readonly [id: string, outcome: SettlementOutcome])[] = [],
): Promise<DetailScreen> {
  const { pricingProfiles } = booksForTests()
  // Every profile gets the same id and name, whatever the books began with.
  const profiles = pricingProfiles.profiles.map((profile) => ({ ...profile, id: 'high', name: '高赔' }))
  const booked = people.flatMap(({ items }) => items.map(({ order }) => order))
  const { page } = await openPage(booksForTests(booked, { pricingProfiles: { ...pricingProfiles, profiles } }))
  openContent()
  const screen: DetailScreen = {
    ...closedDetail(page),
    ...{ activeOrderDetailMode: mode, activeDetailPeople: people, show: () => {}, reopen: () => {} },
    // A getter, because `screen` can't be read yet while its own object literal is being
    // evaluated.
    get on() {
      return settlementEvents(screen)
    },
  }
  // The sequences are worked out from the people on the screen before the windows are mounted.
  orders.refreshDetailSequences(screen)
  orders.mountDetailWindows(screen, people, new Map(outcomes), people.length === 1)
  return screen
}
