import { oncePerLifetime } from '../../language/once-per'
import type { SemanticOrder } from '../../recognition/session-records'

/** An edit moves all orders behind it. They say what they said, so nothing is asked about them again. */

type OrderPlace = Required<Pick<SemanticOrder, 'id' | 'groupId' | 'sourceLine'>> &
  Pick<SemanticOrder, 'sourceStart' | 'sourceEnd'>

export function movedOrder(order: SemanticOrder, place: OrderPlace): SemanticOrder {
  const moved = { ...order, ...place }
  ORIGINALS.set(moved, originalOf(order))
  return moved
}

/** A question about what an order says, never about its place. It keeps its zodiac table, so the answer stands. */
export function oncePerOrder<Answer>(answer: (order: SemanticOrder) => Answer): (order: SemanticOrder) => Answer {
  const answerOnce = oncePerLifetime(answer)
  return (order) => answerOnce(originalOf(order))
}

const ORIGINALS = new WeakMap<SemanticOrder, SemanticOrder>()

const originalOf = (order: SemanticOrder): SemanticOrder => ORIGINALS.get(order) ?? order
