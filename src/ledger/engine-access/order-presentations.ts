// Not built yet.

import type { CompletedWireResult, OrderPresentation } from '../../engine/orders/wire-records'
import type { RecognisedOrder } from '../records/order-records'
import type { RangeMap } from './presentation-patterns'

/** Orders as they are shown. Raises when the engine cannot present them. */
export function presentationForOrders(orders: readonly RecognisedOrder[]): OrderPresentation {
  return { version: 'order-presentation.v2', groups: [] }
}

/** The accepted orders of one recognition, with their places in the user's text. */
export function recognitionPresentation(
  raw: CompletedWireResult,
  orders: readonly RecognisedOrder[],
  mapRange: RangeMap,
): OrderPresentation {
  return { version: 'order-presentation.v2', groups: [] }
}
