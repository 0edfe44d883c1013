/*
 * Turns a person's orders into rows in which neighbours of the same message share one number and
 * one total. A caller may ask for a part of the list: the rows are cut by the range, while
 * neighbours and totals still come from the whole list, so a part looks just as it would within
 * the whole. The frame, number and total are exported as separate pieces, for use by other kinds
 * of rows.
 */
import { html, nothing, type TemplateResult } from 'lit-html'
import { repeat } from 'lit-html/directives/repeat.js'
import { amountText } from '../../ledger/facts/amounts'
import type { SettlementOutcome } from '../../ledger/records/settlement-records'
import type { ListedDeclarant, OrderRow } from '../shell/page-state'
import type { DetailProjection, MessageNumbers } from './detail-state'
import { highlightedTextParts, markedText, selectionHighlightRanges } from './winning-highlights'

/** What each message comes to among the rows of a list, and which of them is its last. */
type MessageTotals = ReadonlyMap<string, { readonly total: number; readonly lastIndex: number }>

/** Some of the rows, with the totals that each message has among all of them. */
export interface RowRange {
  /**
   * The start is included and the end is not, as with slice.
   */
  readonly start: number
  readonly end: number
  readonly groups: MessageTotals
}

/** A row per order. */
export function detailOrdersMarkup(
  person: ListedDeclarant,
  outcomes: DetailProjection['outcomes'],
  numbers: MessageNumbers,
  range: RowRange = allRows(person.items),
): TemplateResult {
  const { items } = person
  const row = (entry: OrderRow, place: number): TemplateResult => {
    // The place counts within the slice. With a start of 1 the first row has place 0 but index 1,
    // and so finds items[0] before it.
    const index = range.start + place
    const [previous, next] = [items[index - 1], items[index + 1]]
    // Only neighbours are compared, so the rows of a message have to stand together; otherwise it
    // would start again further down.
    const startsMessage = previous?.group.id !== entry.group.id
    // The last row of the list does not count as an end, because nothing follows that it would
    // have to be set apart from.
    const endsMessage = next !== undefined && next.group.id !== entry.group.id
    const number = numbers.get(entry.id) ?? 1
    const group = range.groups.get(entry.group.id)
    const outcome = outcomes.get(entry.id)
    const category = detailCategoryLabel(entry.categoryTag)
    const parts = highlightedTextParts(entry.body, selectionHighlightRanges(entry.body, entry.order, outcome))
    return rowFrame(
      person,
      entry,
      { endsMessage, label: '订单，长按修改或删除' },
      html`
        ${startsMessage ? messageNumber(number) : html`<span class="detail-sequence" aria-hidden="true">${number}</span>`}
        <div class="detail-prefix">
          ${startsMessage || previous?.prefix !== entry.prefix ? html`<b>${entry.prefix}</b>` : nothing}
          ${verdict(entry, outcome)}
        </div>
        <div class="detail-text">
          ${category ? html`<span class="tag">${category}</span> ` : nothing}${markedText(parts, 'detail-order-hit')}
        </div>
        ${group?.lastIndex === index ? messageTotal(entry, number, group.total) : nothing}`,
    )
  }
  // Keyed by order id, so lit keeps the element of an order that stays in the range when the range
  // moves.
  return html`${repeat(items.slice(range.start, range.end), ({ id }) => id, row)}`
}

/** What won, or why nobody can tell. That the draw is still to come needs no words. */
function verdict({ categoryTag }: OrderRow, outcome: SettlementOutcome | undefined): TemplateResult | typeof nothing {
  if (!outcome) return nothing
  const { ok, detail, gates } = outcome
  // A settled order that won nothing shows no verdict.
  if (ok) {
    if (!detail?.won) return nothing
    const text = detailWinningText(detail.winningText, categoryTag)
    return html`<small class="detail-winning" title=${detail.matchedSelections.join('、')}>${text}</small>`
  }
  // An order with the gates missing-draw and missing-odds tells only the second; with missing-draw
  // alone it shows nothing.
  const reasons = gates.filter(({ code }) => code !== 'missing-draw').map(({ reason }) => reason)
  return reasons.length ? html`<small class="detail-review">${reasons.join('；')}</small>` : nothing
}

export const allRows = (rows: readonly OrderRow[]): RowRange => ({
  start: 0,
  end: rows.length,
  groups: messageTotals(rows),
})

/**
 * Rows of 0.1, 0.2 and 5 in one message give about 5.3 and a lastIndex of 2. Each further row
 * overwrites the index, so the total ends up at the last one.
 */
export function messageTotals(rows: readonly OrderRow[]): MessageTotals {
  const totals = new Map<string, { total: number; lastIndex: number }>()
  rows.forEach((row, lastIndex) => {
    const known = totals.get(row.group.id)?.total ?? 0
    // A row that stands for several original entries adds up all of them; another row counts
    // itself.
    const total = (row.originalEntries ?? [row]).reduce((sum, entry) => sum + entry.total, known)
    totals.set(row.group.id, { total, lastIndex })
  })
  return totals
}

/** Who holds a row finds its order by the data that it carries. */
export const rowFrame = (
  { id }: ListedDeclarant,
  { id: orderId, group, order }: OrderRow,
  { endsMessage, label }: { readonly endsMessage: boolean; readonly label: string },
  cells: TemplateResult,
): TemplateResult => html`<div
    class=${endsMessage ? 'detail-order detail-message-end' : 'detail-order'}
    role="button"
    tabindex="0"
    aria-label=${label}
    data-message-group=${group.id}
    data-owner-id=${id}
    data-order-id=${orderId}
    data-order-region=${order.region}
  >${cells}</div>`

export const messageNumber = (number: number): TemplateResult =>
  html`<span class="detail-sequence" aria-label=${`第${number}组`}>${number}</span>`

/**
 * The amount is made into text once, so the label read aloud and the visible total agree.
 */
export function messageTotal({ group }: OrderRow, number: number, total: number): TemplateResult {
  const amount = amountText(total)
  return html`<b class="detail-total" data-group-total=${group.id} aria-label=${`第${number}组，金额${amount}`}>¥${amount}</b>`
}

/** The category of a play, unless its name tells it already. */
const detailCategoryLabel = (value: string | null | undefined): string =>
  !value || TOLD_BY_NAME.has(value) ? '' : value

const TOLD_BY_NAME: ReadonlySet<string> = new Set(['带主肖', '零尾', '带零尾'])

/**
 * Cuts the category off the end where the play's name tells it already: "中10平特 · 带主肖" with 带主肖
 * becomes "中10平特". Other categories, and texts with another ending, stay whole.
 */
export function detailWinningText(text: string, category: string | null | undefined): string {
  const ending = ` · ${category}`
  return category && !detailCategoryLabel(category) && text.endsWith(ending) ? text.slice(0, -ending.length) : text
}
