import { isSelectionToken } from '../../evidence/evidence-token'
import { scanOrderEvidence } from '../../evidence/scan-order-evidence'
import { refusesOrder } from '../../intake/remarks-on-orders'
import { includesBet } from '../messages/remarks-on-bets'
import type { ClassifiedMessage, SemanticOrder, SemanticRecognitionSession } from '../session-records'
import { placeOf, withoutCostsTold } from './costs-told'
import { ownershipReviewItem } from './session-adapter'

/** What somebody else answers to an order: its cost asks nothing, and 龙满了 holds it. */
export const withAnswersHeard = (session: SemanticRecognitionSession): SemanticRecognitionSession =>
  withRefusedOrders(withoutCostsTold(session))

function withRefusedOrders(session: SemanticRecognitionSession): SemanticRecognitionSession {
  const { classified, orders, sourceText } = session
  const refusals = classified.filter(
    ({ reviewDetailReasonCodes: reasons, text }) => reasons?.includes('remark-on-order') && refusesOrder(text, orders),
  )
  const refused = new Set(refusals.flatMap((refusal) => ordersRefused(refusal, orders)))
  if (refused.size === 0) return session
  const questions = [...refused].flatMap((order) => {
    const ownershipReview = { reason: 'remark-on-order', headerRange: placeOf(order) } as const
    const asked = { ...order, envelopeId: order.groupId ?? '', sourceRange: placeOf(order), ownershipReview }
    return ownershipReviewItem(asked, sourceText, () => order.sourceLine) ?? []
  })
  return {
    ...session,
    orders: orders.filter((order) => !refused.has(order)),
    classified: [...classified, ...questions],
  }
}

/** Of each bet that the answer names, the last order before it, and where it names a sender, his. */
function ordersRefused(answer: ClassifiedMessage, orders: readonly SemanticOrder[]): readonly SemanticOrder[] {
  const { text, nickname } = answer
  const before = orders.filter((order) => order.nickname !== nickname && placeOf(order).end <= placeOf(answer).start)
  const ofNamed = before.filter((order) => text.includes(order.nickname))
  return scanOrderEvidence(text)
    .filter(isSelectionToken)
    .flatMap(
      (bet) => (ofNamed.length > 0 ? ofNamed : before).findLast(({ selections }) => includesBet(selections, bet)) ?? [],
    )
}
