/*
 * Turns orders into groups by message, with rows in which neighbouring orders share a prefix and,
 * where possible, a price. Recognized orders go straight to the builder, which sorts them by
 * message, cuts each message into runs at the barriers and lets every run form its rows. Stored
 * orders are first gathered by message and converted back, under the attributes of their message,
 * and then take the same path without barriers. In the display style a second pass rewords
 * prefixes, bodies and prices but leaves the canonical texts alone.
 */
import { listsByKey } from '../../language/lists'
import type { PastedRange } from '../../language/source-text'
import type { SemanticOrder } from '../../recognition/session-records'
import { semanticOrderOf, underOwnAttributes } from '../formal/formal-order'
import { gameplayDisplayPrefix, gameplayNameParts } from '../formal/gameplay-naming'
import type {
  FormalOrder,
  OrderPresentation,
  OrderPresentationGroup,
  OrderPresentationItem,
  OrderPresentationRow,
  OrderPresentationSegment,
  PresentationStyle,
} from '../wire-records'
import {
  compactRows,
  enclosingRange,
  formatRecognizedOrderGroupLines,
  groupOrdersForPresentation,
  type PresentationOrderGroup,
} from './order-rows'
import { formatRecognizedOrderDisplayText, wordsOfOrder } from './order-text'

/** The orders as the screen shows them. */

const ORDER_PRESENTATION_VERSION = 'order-presentation.v2'

/** Orders on both sides of a barrier never share a row. */
export function buildRecognizedOrderPresentation(
  orders: readonly SemanticOrder[],
  reviewBarriers: readonly PastedRange[] = [],
): OrderPresentation {
  // Empty, negative or non-integer ranges are dropped here, because the comparison of places
  // further down does not check them.
  const barriers = reviewBarriers.filter(isStretch)
  return {
    version: ORDER_PRESENTATION_VERSION,
    groups: groupOrdersForPresentation(orders).map((group) => presentedGroup(group, barriers)),
  }
}

function presentedGroup(
  { id, nickname, orders }: PresentationOrderGroup,
  barriers: readonly PastedRange[],
): OrderPresentationGroup {
  // The group's text and range cover all orders of the message, while rows are built run by run. A
  // run words its own lines, so its first line always has a prefix and can open a row.
  return {
    id,
    nickname,
    canonicalText: orders.map((order) => wordsOfOrder(order).line).join('\n'),
    sourceRange: enclosingRange(orders),
    rows: runsBetween(barriers, orders).flatMap((run) => compactRows(run, formatRecognizedOrderGroupLines(run))),
  }
}

const isStretch = ({ start, end }: PastedRange): boolean =>
  Number.isSafeInteger(start) && Number.isSafeInteger(end) && 0 <= start && start < end

/** The orders of a message in runs that no barrier parts. */
function runsBetween(
  barriers: readonly PastedRange[],
  orders: readonly SemanticOrder[],
): readonly (readonly SemanticOrder[])[] {
  const runs: SemanticOrder[][] = []
  for (const order of orders) {
    // Only the last order of the latest run is compared with the next one; a barrier between them
    // closes that run for good.
    const run = runs.at(-1)
    const previous = run?.at(-1)
    const isParted = previous && barriers.some((barrier) => liesBetween(barrier, previous, order))
    if (run && !isParted) run.push(order)
    else runs.push([order])
  }
  return runs
}

/**
 * Just the starts of the two orders count. With starts 6 and 12, a barrier from 7 to 12 parts them
 * even though it overlaps the words of the first; one ending at 13 does not. An order without a
 * start is never parted from its neighbour.
 */
const liesBetween = (
  barrier: PastedRange,
  { sourceStart: before }: SemanticOrder,
  { sourceStart: after }: SemanticOrder,
): boolean => before !== undefined && after !== undefined && before < barrier.start && barrier.end <= after

/** Stored orders again. Each message is read by the zodiac table of its first order. */
export function presentFormalOrders(
  orders: readonly FormalOrder[],
  style: PresentationStyle = 'canonical',
): OrderPresentation {
  const messages = listsByKey(orders.map((order) => [[order.groupId], order]))
  return {
    version: ORDER_PRESENTATION_VERSION,
    groups: Array.from(messages.values(), (message) => messageGroups(message, style)).flat(),
  }
}

function messageGroups(message: readonly FormalOrder[], style: PresentationStyle): readonly OrderPresentationGroup[] {
  const [first] = message
  if (!first) return []
  // Conversion and wording both have to happen inside this callback, since the wording looks up
  // the numbers of zodiacs. The groups are built completely before it returns; a lazy result would
  // be read under other attributes.
  return underOwnAttributes(first, () => {
    const orders = message.map(semanticOrderOf)
    return style === 'display' ? displayedGroups(orders) : buildRecognizedOrderPresentation(orders).groups
  })
}

function displayedGroups(orders: readonly SemanticOrder[]): readonly OrderPresentationGroup[] {
  // The play is replaced before the rows are built, so titles and price sharing already follow the
  // canonical name. A play without name parts keeps its own. The same list then serves the
  // rewording, which finds plays by order id.
  const named = orders.map((order) => ({
    ...order,
    betType: gameplayNameParts(order.betType)?.canonicalPlay ?? order.betType,
  }))
  return inWordsOfScreen(buildRecognizedOrderPresentation(named).groups, named)
}

/** The same groups, with plays and prices as the screen names them. */
export function inWordsOfScreen(
  groups: readonly OrderPresentationGroup[],
  orders: readonly Pick<SemanticOrder, 'id' | 'betType'>[],
): readonly OrderPresentationGroup[] {
  const plays = new Map(orders.map(({ id, betType }) => [id, betType]))
  // A segment can be without items, as with a line that has no order; its play is then the empty
  // string.
  const playOf: PlayOfItem = (item) => plays.get(item?.orderId ?? '') ?? ''
  return groups.map((group) => ({ ...group, rows: group.rows.map((row) => displayedRow(row, playOf)) }))
}

type PlayOfItem = (item: OrderPresentationItem | undefined) => string

function displayedRow(row: OrderPresentationRow, playOf: PlayOfItem): OrderPresentationRow {
  const segments = row.segments.map((segment) => displayedSegment(segment, playOf))
  // The row prefix follows the play of the first order in the row. The body is joined again from
  // the reworded segments, so that the two cannot differ, while canonicalText passes through
  // unchanged.
  return {
    ...row,
    prefix: displayedPrefix(row.prefix, playOf(row.segments[0]?.items[0])),
    body: segments.map(({ body, sharedPricing }) => body + (sharedPricing ?? '')).join(' '),
    segments,
  }
}

/**
 * The segment's body and price follow its first item, but each item is reworded by its own play. A
 * null price stays null, as it means that the price is already in the body or on a later segment.
 */
function displayedSegment(segment: OrderPresentationSegment, playOf: PlayOfItem): OrderPresentationSegment {
  const play = playOf(segment.items[0])
  const { sharedPricing } = segment
  return {
    ...segment,
    body: formatRecognizedOrderDisplayText(segment.body, play),
    sharedPricing: sharedPricing === null ? null : formatRecognizedOrderDisplayText(sharedPricing, play),
    items: segment.items.map((item) => displayedItem(item, playOf(item))),
  }
}

/**
 * A null prefix is kept, since it marks an order that repeats the prefix before it. The reworded
 * full line goes into displayText, next to the untouched canonicalText: 每组10 becomes 各组10 for 二连肖.
 */
const displayedItem = (item: OrderPresentationItem, play: string): OrderPresentationItem => ({
  ...item,
  prefix: item.prefix === null ? null : displayedPrefix(item.prefix, play),
  body: formatRecognizedOrderDisplayText(item.body, play),
  compactBody: formatRecognizedOrderDisplayText(item.compactBody, play),
  displayText: formatRecognizedOrderDisplayText(item.canonicalText, play),
})

/** 特码 in a prefix can stand for a play that is sold as 特码 but has another title. */
const displayedPrefix = (prefix: string, play: string): string =>
  prefix.endsWith('/特码') ? prefix : gameplayDisplayPrefix(prefix, play)
