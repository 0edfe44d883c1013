// Not built yet.
import type { PastedRange } from '../../language/source-text'
import { listsByKey } from '../../readings/solver/message-context'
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
import { formatRecognizedOrderDisplayText } from './order-text'

/** The orders as the screen shows them. */

/** Orders on both sides of a barrier never share a row. */
export function buildRecognizedOrderPresentation(
  orders: readonly SemanticOrder[],
  reviewBarriers: readonly PastedRange[] = [],
): OrderPresentation {
  return { version: 'order-presentation.v2', groups: [] }
}

/** Stored orders again. Each message is read by the zodiac table of its first order. */
export function presentFormalOrders(
  orders: readonly FormalOrder[],
  style: PresentationStyle = 'canonical',
): OrderPresentation {
  const messages = listsByKey(orders.map((order) => [[order.groupId], order]))
  return {
    version: 'order-presentation.v2',
    groups: Array.from(messages.values(), (message) => messageGroups(message, style)).flat(),
  }
}

function messageGroups(message: readonly FormalOrder[], style: PresentationStyle): readonly OrderPresentationGroup[] {
  const [first] = message
  if (!first) return []
  return underOwnAttributes(first, () => {
    const orders = message.map(semanticOrderOf)
    return style === 'display' ? displayedGroups(orders) : buildRecognizedOrderPresentation(orders).groups
  })
}

// The words of the screen

function displayedGroups(orders: readonly SemanticOrder[]): readonly OrderPresentationGroup[] {
  const named = orders.map((order) => ({
    ...order,
    betType: gameplayNameParts(order.betType)?.canonicalPlay ?? order.betType,
  }))
  const plays = new Map(named.map(({ id, betType }) => [id, betType]))
  const playOf: PlayOfItem = (item) => plays.get(item?.orderId ?? '') ?? ''
  return buildRecognizedOrderPresentation(named).groups.map((group) => ({
    ...group,
    rows: group.rows.map((row) => displayedRow(row, playOf)),
  }))
}

type PlayOfItem = (item: OrderPresentationItem | undefined) => string

function displayedRow(row: OrderPresentationRow, playOf: PlayOfItem): OrderPresentationRow {
  const segments = row.segments.map((segment) => displayedSegment(segment, playOf))
  return {
    ...row,
    prefix: displayedPrefix(row.prefix, playOf(row.segments[0]?.items[0])),
    body: segments.map(({ body, sharedPricing }) => body + (sharedPricing ?? '')).join(' '),
    segments,
  }
}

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
