import { namesBet } from '../../intake/review-policy'
import { turnsOnlyEarlierOrder } from '../../language/talk'
import type { SemanticRecognitionSession } from '../session-records'

/**
 * 先别急, 没钱，等我中了再说: whoever plays himself takes back only what he played before. But a bookkeeper refuses the orders of others.
 */
export function withoutPlayersTalk(session: SemanticRecognitionSession): SemanticRecognitionSession {
  const { classified, orders, orderGroups, sourceText } = session
  const firstOrders = new Map(orders.toReversed().map(({ nickname, sourceStart = 0 }) => [nickname, sourceStart]))
  return {
    ...session,
    classified: classified.filter(({ reviewStatus, nickname, sourceStart: start = 0 }) => {
      if (reviewStatus === undefined || start >= (firstOrders.get(nickname) ?? 0)) return true
      const message = orderGroups.findLast(({ sourceStart }) => sourceStart <= start)
      const said = sourceText.slice(message?.sourceStart, message?.sourceEnd)
      return !turnsOnlyEarlierOrder(said) || namesBet(said)
    }),
  }
}
