import { isSelectionToken } from '../../evidence/evidence-token'
import { scanOrderEvidence } from '../../evidence/scan-order-evidence'
import { refusesOrder } from '../../intake/remarks-on-orders'
import { includesBet } from '../messages/remarks-on-bets'
import type { ClassifiedMessage, SemanticOrder, SemanticRecognitionSession } from '../session-records'
import { asAddition, mayMeanPlayAbove } from './additions'
import { withoutCostsTold } from './costs-told'
import { placeOf } from './places'
import { ownershipReviewItem } from './session-adapter'

/** What is said to an order: its cost asks nothing, 龙满了 holds it, and what may add to it is asked about. */
export function withAnswersHeard(heard: SemanticRecognitionSession): SemanticRecognitionSession {
  const session = withoutCostsTold(heard)
  const { classified, orders, sourceText } = session
  const refusals = classified.filter(
    ({ reviewDetailReasonCodes: reasons, text }) => reasons?.includes('remark-on-order') && refusesOrder(text, orders),
  )
  const held = new Set([
    ...refusals.flatMap((refusal) => ordersRefused(refusal, orders)),
    ...orders.filter((order) => mayMeanPlayAbove(order, session)),
  ])
  const questions = [...held].flatMap((order) => {
    const ownershipReview = { reason: 'remark-on-order', headerRange: placeOf(order) } as const
    const asked = { ...order, envelopeId: order.groupId ?? '', sourceRange: placeOf(order), ownershipReview }
    return ownershipReviewItem(asked, sourceText, () => order.sourceLine) ?? []
  })
  const left = { ...session, orders: orders.filter((order) => !held.has(order)) }
  return { ...left, classified: [...classified, ...questions].map((question) => asAddition(question, left)) }
}

/** Of each bet that the answer names, the last order before it, else all that came right before it; where it names a sender, his. */
function ordersRefused(answer: ClassifiedMessage, orders: readonly SemanticOrder[]): readonly SemanticOrder[] {
  const { text, nickname } = answer
  const before = orders.filter((order) => order.nickname !== nickname && placeOf(order).end <= placeOf(answer).start)
  const ofNamed = before.filter((order) => text.includes(order.nickname))
  const meant = ofNamed.length > 0 ? ofNamed : before
  const bets = scanOrderEvidence(text).filter(isSelectionToken)
  if (bets.length > 0)
    return bets.flatMap((bet) => meant.findLast(({ selections }) => includesBet(selections, bet)) ?? [])
  if (FORGETS.test(text) || (meant === before && ONLY_CLOSES.test(text))) return []
  return meant.filter(({ groupId }) => groupId === meant.at(-1)?.groupId)
}

/** 忘了给你写, 写了，今晚不收了, 是号码还是金额？: the order itself may stand. */
const FORGETS = /[漏忘]|^[^封截]*没(?!赶|得)|还是|^(?:收[到了]|[写记]了)/u
/** 封了 tells everybody that nothing more is taken. */
const ONLY_CLOSES = /^(?!.*(?:[没不][写算记]|这.{0,2}不收))[^晚迟过超退]*(?:[封停截]|关机)/u
