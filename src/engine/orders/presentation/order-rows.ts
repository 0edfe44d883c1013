/*
 * Groups orders by message, words a line for each and folds the lines into rows. A line without a
 * prefix continues the row before it, so lines and orders must come in the same sequence and
 * number; otherwise every line becomes a row of its own. Within a row, orders of one selection
 * with equal totals melt into a single segment, and other orders keep one segment each, with a
 * common price on the last. Ranges are computed from the orders' places in the text and are always
 * well formed.
 */
import { mapped } from '../../language/lists'
import type { PastedRange } from '../../language/source-text'
import { ordersByMessage, type SemanticOrder } from '../../recognition/session-records'
import type { OrderPresentationItem, OrderPresentationRow, OrderPresentationSegment } from '../wire-records'
import { type OrderWords, type PresentationLine, wordsOfOrder } from './order-text'

/** Orders by sender's message, and those that share a prefix or a price in one row. */

export interface PresentationOrderGroup {
  readonly id: string
  readonly nickname: string
  /**
   * Taken from the first order as the message lists them, before sorting; other orders of the
   * group may name another region.
   */
  readonly region: string
  readonly orders: readonly SemanticOrder[]
}

export function groupOrdersForPresentation(orders: readonly SemanticOrder[]): readonly PresentationOrderGroup[] {
  return Array.from(ordersByMessage(orders), ([id, members]) => {
    const { nickname, region } = members[0]
    // The copy made by toSorted leaves the list of the message untouched.
    return { id, nickname, region, orders: members.length > 1 ? members.toSorted(byPlaceInMessage) : members }
  })
}

/**
 * A missing index counts as 1. The sort is stable, so orders with equal indexes keep the sequence
 * they came in.
 */
const byPlaceInMessage = (a: SemanticOrder, b: SemanticOrder): number =>
  (a.groupOrderIndex ?? 1) - (b.groupOrderIndex ?? 1)

/** A line for each order. One that repeats the prefix of the line before leaves it out. */
export function formatRecognizedOrderGroupLines(orders: readonly SemanticOrder[]): readonly PresentationLine[] {
  // A prefix always contains a slash and so never equals this empty start: the first line is sure
  // to state its prefix, which compactRows needs.
  let previous = ''
  return mapped(orders, (order) => {
    const { prefix, body: bodyText, line: canonicalText } = wordsOfOrder(order)
    // Only the line directly before counts. 特码, 特肖, 特码 states the prefix three times and gives
    // three rows.
    const isRepeated = prefix === previous
    previous = prefix
    return {
      displayText: isRepeated ? bodyText : canonicalText,
      canonicalText,
      prefixText: isRepeated ? null : prefix,
      bodyText,
    }
  })
}

/** A row for each line with a prefix and those after it without one. */
export function compactRows(
  orders: readonly SemanticOrder[],
  lines: readonly PresentationLine[],
): readonly OrderPresentationRow[] {
  // With unequal counts a line cannot be assigned to its order with certainty, so nothing is
  // merged. Lines beyond the last order get undefined.
  if (orders.length !== lines.length) return lines.map((line, index) => unmergedRow(line, orders[index], index))

  const rows: { prefix: string; orders: [PresentedOrder, ...PresentedOrder[]] }[] = []
  for (const [index, order] of orders.entries()) {
    const line = lines[index]
    if (!line) continue
    const presented = { order, line, parts: wordsOfOrder(order) }
    if (line.prefixText !== null) {
      rows.push({ prefix: line.prefixText, orders: [presented] })
      continue
    }
    const row = rows.at(-1)
    // A line that continues a row came first, so there is no prefix to show it under.
    if (!row) throw new Error('PRESENTATION_ROW_PREFIX_MISSING')
    row.orders.push(presented)
  }
  return mapped(rows, ({ prefix, orders: members }) => rowOf(prefix, members))
}

interface PresentedOrder {
  readonly order: SemanticOrder
  readonly line: PresentationLine
  readonly parts: OrderWords
}

/**
 * Never empty, so the first order can be read without a check.
 */
type RowOrders = readonly [PresentedOrder, ...PresentedOrder[]]

function rowOf(prefix: string, orders: RowOrders): OrderPresentationRow {
  // The two ways of sharing exclude each other: equal totals need the mode total throughout, a
  // shared price refuses it for the first order.
  const segments = sharesOneTotal(orders) ? [segmentOfEqualTotals(orders)] : segmentsOf(orders)
  return {
    id: idsOf(orders).join(':'),
    prefix,
    body: segments.map(({ body, sharedPricing }) => body + (sharedPricing ?? '')).join(' '),
    canonicalText: canonicalTextOf(orders),
    sourceRange: enclosingRange(mapped(orders, ({ order }) => order)),
    segments,
  }
}

const idsOf = (orders: RowOrders): readonly string[] => mapped(orders, ({ order }) => order.id)

const canonicalTextOf = (orders: RowOrders): string => orders.map(({ line }) => line.canonicalText).join('\n')

/** 01-02 03各数10: each order by itself, and a price that holds for all behind the last. */
function segmentsOf(orders: RowOrders): readonly OrderPresentationSegment[] {
  const isShared = sharesPricing(orders)
  return mapped(orders, ({ order, line, parts }, index) => {
    // With a shared price the body leaves the price out; otherwise bodyText already includes it
    // and sharedPricing stays null, so that joining the two never shows a price twice.
    const body = isShared ? parts.compactBody : line.bodyText
    return {
      id: order.id,
      body,
      sharedPricing: isShared && index === orders.length - 1 ? parts.pricing : null,
      canonicalText: line.canonicalText,
      items: [itemOf(order, line, body)],
    }
  })
}

/**
 * Regions are compared by their raw value, because two unknown ones show the same prefix.
 * Comparing the pricing text covers unit and amount at once: 各数10 differs from 每组10 and from 各数20.
 * An open stake is never shared, so it stays visible on each order.
 */
function sharesPricing(orders: RowOrders): boolean {
  const { order: first, parts: firstParts } = orders[0]
  return (
    orders.length > 1 &&
    firstParts.mode !== 'total' &&
    orders.every(
      ({ order, parts }) =>
        order.region === first.region &&
        sharesPricingPlay(order, first) &&
        order.amountPerSelection !== null &&
        parts.formattedAmount.trim() !== '' &&
        parts.pricing === firstParts.pricing &&
        parts.compactBody !== '',
    )
  )
}

/** 带主肖 is a matter of odds, not of stakes. */
const sharesPricingPlay = (order: SemanticOrder, first: SemanticOrder): boolean =>
  order.betType === first.betType ||
  (order.mode === first.mode && linkedZodiacPlay(order.betType) === linkedZodiacPlay(first.betType))

/**
 * 二连肖带主肖 becomes 二连肖. The pattern spans the whole name, so 平特一肖带主肖 and 二连尾带零尾 stay as they are.
 */
const linkedZodiacPlay = (betType: string): string => betType.replace(/^([二三四五]连肖)带主肖$/, '$1')

/** 1尾-2尾-3尾各10: bets on one selection each, for the same total. */
function segmentOfEqualTotals(orders: RowOrders): OrderPresentationSegment {
  const [{ parts: first }] = orders
  const last = orders.length - 1
  // Each order has a single selection, so 共10 for each can be written once as 各10. All items but
  // the last carry a trailing hyphen: 1尾-, 2尾- and 3尾 in sequence read exactly like the segment
  // body.
  return {
    id: idsOf(orders).join(':'),
    body: orders.map(({ parts }) => parts.compactBody).join('-'),
    sharedPricing: `各${first.formattedAmount}`,
    canonicalText: canonicalTextOf(orders),
    items: orders.map(({ order, line, parts }, index) =>
      itemOf(order, line, index === last ? parts.compactBody : `${parts.compactBody}-`),
    ),
  }
}

function sharesOneTotal(orders: RowOrders): boolean {
  const first = orders[0].order
  // An open stake becomes 0 and fails the test for a positive amount below. Repeated ids also rule
  // merging out.
  const amount = first.amountPerSelection ?? 0
  return (
    orders.length > 1 &&
    Number.isFinite(amount) &&
    amount > 0 &&
    orders.every(
      ({ order, parts }) =>
        order.region === first.region &&
        order.betType === first.betType &&
        order.amountPerSelection === amount &&
        order.selections.length === 1 &&
        parts.mode === 'total' &&
        parts.compactBody !== '',
    ) &&
    new Set(idsOf(orders)).size === orders.length
  )
}

/**
 * The caller passes compactBody because it depends on the row: without a price when that is
 * shared, with a hyphen among equal totals, otherwise the full body.
 */
function itemOf(order: SemanticOrder, line: PresentationLine, compactBody: string): OrderPresentationItem {
  return {
    orderId: order.id,
    prefix: line.prefixText,
    body: line.bodyText,
    compactBody,
    canonicalText: line.canonicalText,
    sourceRange: sourceRangeOf(order),
  }
}

/** Lines that do not belong to the orders one by one stay apart, as they are. */
function unmergedRow(line: PresentationLine, order: SemanticOrder | undefined, index: number): OrderPresentationRow {
  const { canonicalText, prefixText, bodyText: body } = line
  // 香港/特码 01各数10 with the body 01各数10 leaves 香港/特码 once the space is trimmed. If the text does not
  // end with the body, all of it serves as prefix. A prefixText that is given takes precedence
  // over both.
  const prefix = canonicalText.endsWith(body)
    ? canonicalText.slice(0, canonicalText.length - body.length)
    : canonicalText
  // The index keeps the ids of equal lines apart.
  return {
    id: `unmerged:${index}:${canonicalText}`,
    prefix: prefixText ?? prefix.trimEnd(),
    body,
    canonicalText,
    sourceRange: enclosingRange(order ? [order] : []),
    segments: [
      {
        id: `unmerged-segment:${index}`,
        body,
        sharedPricing: null,
        canonicalText,
        items: order ? [itemOf(order, line, body)] : [],
      },
    ],
  }
}

// Places

function sourceRangeOf({ sourceStart = 0, sourceEnd }: SemanticOrder): PastedRange {
  // A missing or negative start becomes 0, and a missing end or one before the start becomes the
  // start. So -1 to 4 gives 0 to 4, and 6 without an end gives 6 to 6.
  const start = Math.max(sourceStart, 0)
  return { start, end: Math.max(sourceEnd ?? start, start) }
}

export function enclosingRange(orders: readonly SemanticOrder[]): PastedRange {
  let whole: PastedRange | undefined
  for (const order of orders) {
    const range = sourceRangeOf(order)
    whole = whole ? { start: Math.min(whole.start, range.start), end: Math.max(whole.end, range.end) } : range
  }
  // No orders give an empty range at 0. Otherwise the range runs from the smallest start to the
  // largest end, gaps included: 0 to 5 and 6 to 11 make 0 to 11.
  return whole ?? { start: 0, end: 0 }
}
