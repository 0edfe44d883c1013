// Not built yet.
import type { PastedRange } from '../../language/source-text'
import type { SemanticOrder } from '../../recognition/session-records'
import type { FormalOrder, OrderPresentation, PresentationStyle } from '../wire-records'

/** The orders as the screen shows them. */

/** Orders on both sides of a barrier never share a row. */
export function buildRecognizedOrderPresentation(
  orders: readonly SemanticOrder[],
  reviewBarriers: readonly PastedRange[] = [],
): OrderPresentation {
  return { version: 'order-presentation.v2', groups: [] }
}

/** Stored orders, each read under its own zodiac table. */
export function presentFormalOrders(
  orders: readonly FormalOrder[],
  style: PresentationStyle = 'canonical',
): OrderPresentation {
  return { version: 'order-presentation.v2', groups: [] }
}
