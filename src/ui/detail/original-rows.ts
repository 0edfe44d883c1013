/*
 * Draws a person's orders as the messages they were sent in, one row for each. Orders with the
 * same group id are folded into the first of them, which carries them all in `originalEntries`;
 * text and wins are then read from that list. The message text is marked with its hits only when
 * it is known whole, and the wins of the single orders follow it.
 */
import { html, type TemplateResult } from 'lit-html'
import { repeat } from 'lit-html/directives/repeat.js'
import { groupedBy } from '../../ledger/facts/sums'
import { shortRegionName } from '../../ledger/records/draw-regions'
import type { ListedDeclarant, OrderRow } from '../shell/page-state'
import { allRows, detailWinningText, messageNumber, messageTotal, type RowRange, rowFrame } from './detail-rows'
import type { DetailProjection, MessageNumbers } from './detail-state'
import { markedText, originalWinningParts } from './winning-highlights'

/** The first row of each message, with all its rows. */
export const originalDetailEntries = (items: readonly OrderRow[]): readonly OrderRow[] =>
  groupedBy(items, ({ group }) => group.id).map((rows) => ({ ...rows[0], originalEntries: rows }))

/** A row per message. With a range the rows of the person are messages already. */
export function detailOriginalOrdersMarkup(
  person: ListedDeclarant,
  outcomes: DetailProjection['outcomes'],
  numbers: MessageNumbers,
  range?: RowRange,
): TemplateResult {
  // A caller with a range must fold the orders first, or `start` and `end` would count orders
  // instead of messages.
  const messages = range ? person.items : originalDetailEntries(person.items)
  const { start, end, groups } = range ?? allRows(messages)
  // `place` counts from the start of the slice: with `start` 10, place 2 is message 12.
  const row = (message: OrderRow, place: number): TemplateResult => {
    // A message goes by the id of its first order, so the numbers must be keyed by that id.
    const number = numbers.get(message.id) ?? 1
    const label = `第${number}组原单，长按修改或删除`
    return rowFrame(
      person,
      message,
      { endsMessage: start + place < messages.length - 1, label },
      html`
        ${messageNumber(number)}
        <div class="detail-original">${sourceText(message, outcomes)}${winningTexts(message, outcomes)}</div>
        ${messageTotal(message, number, groups.get(message.group.id)?.total ?? 0)}`,
    )
  }
  return html`${repeat(messages.slice(start, end), ({ id }) => id, row)}`
}

function sourceText(message: OrderRow, outcomes: DetailProjection['outcomes']): TemplateResult {
  const entries = entriesOf(message)
  const { text, complete } = originalGroupText(entries)
  // A text that is not known whole is shown without marks, even when it is the order's own.
  if (!complete) return html`<div class="detail-source detail-original-missing">${text}</div>`
  const parts = originalWinningParts(text, entries, outcomes)
  return html`<div class="detail-source">${markedText(parts, 'detail-original-hit')}</div>`
}

/**
 * A row that was not folded stands for itself alone.
 */
const entriesOf = (message: OrderRow): readonly OrderRow[] => message.originalEntries ?? [message]

/** The message as it was sent; old ledgers do not always hold it whole. */
export function originalGroupText(entries: readonly OrderRow[]): { readonly text: string; readonly complete: boolean } {
  const [first, ...others] = entries.map(({ order }) => order)
  const text = first?.sourceGroupText
  // A lone order passes with any text that isn't blank; with several, one differing copy is enough
  // to fail.
  if (text?.trim() && others.every(({ sourceGroupText }) => sourceGroupText === text)) return { text, complete: true }
  // The order's own text can stand in only when it is the sole one: for two orders, 01各5 would
  // hide the other.
  if (first?.sourceText?.trim() && !others.length) return { text: first.sourceText, complete: false }
  return { text: '该组完整原文未保存，无法还原', complete: false }
}

/**
 * Each winning order adds its own line, so one message can name two regions.
 */
const winningTexts = (message: OrderRow, outcomes: DetailProjection['outcomes']): readonly TemplateResult[] =>
  entriesOf(message).flatMap(({ id, order, categoryTag }) => {
    // An order without an outcome yields an empty object here and is passed over below.
    const { ok, detail } = outcomes.get(id) ?? {}
    if (!ok || !detail?.won || !detail.winningText) return []
    const text = `${shortRegionName(order.region)}${detailWinningText(detail.winningText, categoryTag)}`
    return [html`<small class="detail-original-status is-win" data-outcome-order-id=${id}>${text}</small> `]
  })
