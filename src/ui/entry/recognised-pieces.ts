import { html, nothing, type TemplateResult } from 'lit-html'
import type {
  OrderPresentationGroup,
  OrderPresentationItem,
  OrderPresentationSegment,
} from '../../engine/orders/wire-records'
import type { RecognisedOrder } from '../../ledger/records/order-records'
import type { DraftPendingItem } from '../../ledger/records/workspace-records'
import { breakable } from '../controls/line-breaks'
import type { DisplayedRecognition, LocatedRange, TextRange } from './entry-state'

/** A part of the result; those of one sender are merged into a message. */
export interface RecognisedPiece extends TextRange {
  /** Where it is shown, when that is not its start. */
  readonly position?: number
  readonly nickname: string
  /** Absent for a question. */
  readonly groupKey?: number
  readonly orderIds: readonly string[]
  readonly views: readonly TemplateResult[]
}

export const NO_NICKNAME = '未注明'

/** The orders, message by message; where a question stands amid a message, line by line around it. */
export function orderPieces(
  { orders: recognised, pending, presentation }: DisplayedRecognition,
  show: ShowPlace,
): readonly RecognisedPiece[] {
  const orders: ShownOrders = { ids: new Set(recognised.map(({ id }) => id)), show }
  return presentation.groups.flatMap((group, groupKey) => {
    const { start, end } = group.sourceRange
    const isInterrupted = pending.some((item) => item.start > start && item.start < end)
    return isInterrupted ? linePieces(group, groupKey, orders) : groupPiece(group, groupKey, orders)
  })
}

/** The orders that are accepted, and what a tap on one of them does. */
interface ShownOrders {
  readonly ids: ReadonlySet<string>
  readonly show: ShowPlace
}

function linePieces(group: OrderPresentationGroup, groupKey: number, orders: ShownOrders): RecognisedPiece[] {
  // A line that points back into earlier text stays behind the lines before it.
  let position = group.sourceRange.start
  return group.rows.flatMap(({ prefix, segments }) =>
    segments.flatMap((segment) =>
      shownItems(segment, orders).map((item) => {
        const { start, end } = item.sourceRange
        position = Math.max(position, start)
        const line = orderRow(prefix, [orderButton(item, item.body, orders.show)])
        const nickname = group.nickname || NO_NICKNAME
        return { start, end, position, nickname, groupKey, orderIds: [item.orderId], views: [line] }
      }),
    ),
  )
}

function groupPiece(group: OrderPresentationGroup, groupKey: number, orders: ShownOrders): RecognisedPiece[] {
  const orderIds: string[] = []
  const views = group.rows.flatMap(({ prefix, segments }) => {
    const segmentViews = segments.flatMap((segment) => {
      const items = shownItems(segment, orders)
      orderIds.push(...items.map(({ orderId }) => orderId))
      const buttons = items.map((item) => orderButton(item, item.compactBody, orders.show))
      return items.length ? [html`${buttons}${segment.sharedPricing}`] : []
    })
    return segmentViews.length ? [orderRow(prefix, segmentViews)] : []
  })
  const { start, end } = group.sourceRange
  return views.length ? [{ start, end, nickname: group.nickname || NO_NICKNAME, groupKey, orderIds, views }] : []
}

const shownItems = ({ items }: OrderPresentationSegment, { ids }: ShownOrders) =>
  items.filter(({ orderId }) => ids.has(orderId))

const orderRow = (prefix: string, segments: readonly TemplateResult[]): TemplateResult => html`
  <p class="order-row">
    <span class="play">${prefix}</span>
    ${segments.map((segment) => html`<span class="segment">${segment}</span> `)}
  </p>`

const orderButton = (item: OrderPresentationItem, text: string, show: ShowPlace): TemplateResult =>
  placeButton(
    { ...item.sourceRange, label: 'order' },
    breakable(text),
    show,
    `定位原文 ${item.displayText || item.canonicalText}`,
  )

/** A place of the source that the result leads to. */
export interface SourcePlace extends LocatedRange {
  /** The question, by its place on the way from one to the next; -1 when it is not on it. */
  readonly target?: number
}

export type ShowPlace = (place: SourcePlace) => void

export const placeButton = (place: SourcePlace, text: unknown, show: ShowPlace, name?: string): TemplateResult =>
  html`<button
    class=${place.label === 'nickname' ? 'place sender' : 'place'}
    aria-label=${name ?? nothing}
    @click=${() => show(place)}
  >${text}</button>`

/** Joins what one sender wrote in one message. The pieces come in the order in which they are shown. */
export function mergeComparisonPieces(pieces: readonly RecognisedPiece[], text: string): readonly RecognisedPiece[] {
  const messages: RecognisedPiece[] = []
  for (const piece of pieces) {
    const last = messages.at(-1)
    if (last && isSameMessage(last, piece, text)) messages[messages.length - 1] = joined(last, piece)
    else messages.push(piece)
  }
  return messages
}

function isSameMessage(message: RecognisedPiece, piece: RecognisedPiece, text: string): boolean {
  if (message.nickname !== piece.nickname) return false
  if (message.groupKey !== undefined && piece.groupKey !== undefined) return message.groupKey === piece.groupKey
  return !hasMessageHeaderBetween(text, piece.nickname, message.end, piece.start)
}

const joined = (message: RecognisedPiece, piece: RecognisedPiece): RecognisedPiece => ({
  ...message,
  end: Math.max(message.end, piece.end),
  orderIds: [...message.orderIds, ...piece.orderIds],
  views: [...message.views, ...piece.views],
})

/** Whether the sender begins a new message there: 海哥 20:02, or 海哥： */
export function hasMessageHeaderBetween(text: string, nickname: string, from: number, to: number): boolean {
  if (from >= to || !nickname) return false
  return text
    .slice(from, to)
    .split('\n')
    .map((line) => line.trimStart())
    .some((line) => line.startsWith(nickname) && BEHIND_NICKNAME.test(line.slice(nickname.length)))
}

const BEHIND_NICKNAME = /^(?:\s+\d{1,2}:\d{2}|\s*[:：])/

/** What a message comes to; `unresolved` while a question about it is open. */
export function entryGroupAmount(
  message: Pick<RecognisedPiece, 'start' | 'end' | 'orderIds'>,
  orders: ReadonlyMap<string, RecognisedOrder>,
  pending: readonly DraftPendingItem[],
): { readonly cents: number; readonly unresolved: boolean; readonly valid: boolean } {
  const own = [...new Set(message.orderIds)].flatMap((id) => orders.get(id) ?? [])
  const cents = totalCents(own)
  return {
    cents,
    unresolved: pending.some(({ start, end }) => start < message.end && end > message.start),
    valid: own.every(({ totalAmount }) => totalAmount !== null) && Number.isSafeInteger(cents) && cents >= 0,
  }
}

export const totalCents = (orders: readonly RecognisedOrder[]): number =>
  orders.reduce((cents, { totalAmount }) => cents + Math.round((totalAmount ?? 0) * 100), 0)

/** 1234 cents read 12.34, and 1200 read 12. */
export const entryAmount = (cents: number): string =>
  (cents / 100)
    .toFixed(2)
    .replace(/\.00$/, '')
    .replace(/(\.\d)0$/, '$1')
