import { namesBet } from '../../intake/review-policy'
import { turnsOnlyEarlierOrder } from '../../language/talk'
import type { ClassifiedMessage, SemanticRecognitionSession } from '../session-records'

/**
 * 先别急, 没钱，等我中了再说: whoever plays himself takes back only what he played before. But a bookkeeper refuses the orders of others.
 */
export function withoutPlayersTalk(session: SemanticRecognitionSession): SemanticRecognitionSession {
  const { classified, orders } = session
  const firstOrders = new Map(orders.toReversed().map(({ nickname, sourceStart = 0 }) => [nickname, sourceStart]))
  const isOfPlayer = ({ reviewStatus, nickname, text, sourceStart = 0 }: ClassifiedMessage): boolean =>
    reviewStatus !== undefined &&
    sourceStart < (firstOrders.get(nickname) ?? 0) &&
    turnsOnlyEarlierOrder(text) &&
    !namesBet(text)
  return { ...session, classified: classified.filter((item) => !isOfPlayer(item)) }
}
