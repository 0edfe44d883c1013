import type { OrderPresentation, OrderPresentationGroup, RecognitionWireResult } from '../../engine/orders/wire-records'
import { jsonOf, oncePerRecord } from '../records/frozen-records'
import type { RecognisedOrder } from '../records/order-records'
import { connectedEngine } from './engine'
import { intakeScope } from './intake-scope'
import {
  displayKey,
  displayPattern,
  laidOver,
  type PresentationCache,
  type RangeMap,
  retainPattern,
} from './presentation-patterns'

/** Orders as they are shown. Raises when the engine cannot present them. */
export function presentationForOrders(orders: readonly RecognisedOrder[]): OrderPresentation {
  const [order] = orders
  return order && orders.length === 1 ? presentationOf(order) : presented(orders)
}

/** Lists, searches and sheets show each order by itself. */
const presentationOf = oncePerRecord((order: RecognisedOrder) => presented([order]))

function presented(orders: readonly RecognisedOrder[]): OrderPresentation {
  const engine = connectedEngine()
  if (!engine) throw new Error('Android共享订单展示接口未加载，请同步当前离线Semantic制品')

  const ordersJson = `[${orders.map(jsonOf).join()}]`
  const presentation: OrderPresentation | null = JSON.parse(engine.presentOrders(ordersJson, 'display'))
  if (!Array.isArray(presentation?.groups)) throw new Error('Android共享订单展示协议不兼容')
  return presentation
}

/**
 * The accepted orders of one recognition, with their places in the user's text. While the user types most messages stay
 * as they were, and only the others are put into words again.
 */
export function recognitionPresentation(
  raw: RecognitionWireResult,
  orders: readonly RecognisedOrder[],
  mapRange: RangeMap,
): OrderPresentation {
  const { activeRecognitionPresentationCache: cache } = intakeScope()
  const messages = cache && recognisedMessages(raw, orders)
  if (!messages) return presentationForOrders(orders)

  const { shell } = cache
  const groups = shell && groupsFromPatterns(messages, cache, mapRange)
  if (groups) return { ...shell, groups }

  const presentation = presentationForOrders(orders)
  renewPatterns(cache, messages, presentation)
  return presentation
}

/** A message as the engine words it, and all of its orders. */
interface RecognisedMessage {
  readonly canonical: OrderPresentationGroup
  readonly key: string
  readonly orders: readonly RecognisedOrder[]
}

/** Nothing when an order was refused: the engine's groups then show more than there is. */
function recognisedMessages(
  raw: RecognitionWireResult,
  orders: readonly RecognisedOrder[],
): readonly RecognisedMessage[] | undefined {
  if ('error' in raw || raw.orders.length !== orders.length) return undefined

  const ordersById = new Map(orders.map((order) => [order.id, order]))
  const messages: RecognisedMessage[] = []
  for (const canonical of raw.presentation.groups) {
    const ids = orderIdsOf(canonical)
    const own = [...ids].flatMap((id) => ordersById.get(id) ?? [])
    if (!own.length || own.length !== ids.size) return undefined
    messages.push({ canonical, key: displayKey(canonical, own), orders: own })
  }
  return messages
}

const orderIdsOf = ({ rows }: OrderPresentationGroup): ReadonlySet<string> =>
  new Set(rows.flatMap(({ segments }) => segments.flatMap(({ items }) => items.map(({ orderId }) => orderId))))

/** Nothing when too much is new; then it is quicker to present all at once. */
function groupsFromPatterns(
  messages: readonly RecognisedMessage[],
  cache: PresentationCache,
  mapRange: RangeMap,
): readonly OrderPresentationGroup[] | undefined {
  const known = messages.map(({ canonical, key }) => {
    const pattern = cache.groups.get(key)
    return pattern && laidOver(canonical, pattern, mapRange)
  })
  const missing = known.filter((group) => !group).length
  if (missing > Math.max(8, Math.ceil(messages.length / 4))) return undefined

  const groups: OrderPresentationGroup[] = []
  for (const [index, message] of messages.entries()) {
    const group = known[index] ?? presentedAlone(message, cache, mapRange)
    if (!group) return undefined
    groups.push(group)
  }
  return groups
}

function presentedAlone(
  { canonical, key, orders }: RecognisedMessage,
  cache: PresentationCache,
  mapRange: RangeMap,
): OrderPresentationGroup | undefined {
  const [displayed, ...others] = presentationForOrders(orders).groups
  if (displayed?.id !== canonical.id || others.length) return undefined

  const pattern = displayPattern(displayed)
  const group = laidOver(canonical, pattern, mapRange)
  if (group) retainPattern(cache, key, pattern)
  return group
}

/** Only when both show the same messages in the same order. */
function renewPatterns(
  cache: PresentationCache,
  messages: readonly RecognisedMessage[],
  { groups, ...shell }: OrderPresentation,
): void {
  if (groups.length !== messages.length || groups.some(({ id }, index) => id !== messages[index]?.canonical.id)) return

  cache.shell = shell
  for (const [index, group] of groups.entries()) {
    const key = messages[index]?.key
    if (key !== undefined) retainPattern(cache, key, displayPattern(group))
  }
}
