/*
 * Settles what the messages of a chat do to its orders. Told costs go first, so that the later
 * steps see only real bets. Orders that are refused, told again or in doubt then leave the booked
 * ones and come back as questions beside the refusals.
 */
import { overlaps } from '../../evidence/scan-text'
import type { SemanticRecognitionSession } from '../session-records'
import { createSemanticSourceLineResolver, placeOf } from '../source-positions'
import { mayMeanPlayAbove, withAllItHolds } from './additions'
import { withoutCostsTold } from './costs-told'
import { takesWhatIsAsked } from './keepers-talk'
import { ordersToldAgain } from './orders-told-again'
import { refusalsIn } from './refused-orders'
import { remarkOnOrder } from './session-adapter'

/** What is said to an order: its cost asks nothing, 龙满了 holds it, 对，49号50 confirms it, and what may add to it is asked about. */
export function withAnswersHeard(heard: SemanticRecognitionSession): SemanticRecognitionSession {
  const session = withoutCostsTold(heard)
  const { orders, sourceText } = session
  const toldAgain = ordersToldAgain(session)
  // Orders told again are taken out beforehand, so no refusal is matched with them.
  const refusals = refusalsIn({ ...session, orders: orders.filter((order) => !toldAgain.has(order)) })
  // As a set, it asks only once about an order held for two reasons.
  const held = new Set([
    ...refusals.flatMap(({ refused }) => refused),
    ...toldAgain,
    ...orders.filter((order) => mayMeanPlayAbove(order, session, refusals) || takesWhatIsAsked(order, session)),
  ])
  const lineNumber = createSemanticSourceLineResolver(sourceText)
  const questions = [
    ...Array.from(held, (order) => ({ ...order, envelopeId: order.groupId ?? '', sourceRange: placeOf(order) })),
    ...refusals,
  ].flatMap((asked) => remarkOnOrder(asked, sourceText, lineNumber) ?? [])
  const left = { ...session, orders: orders.filter((order) => !held.has(order)) }
  const answers = refusals.map(({ sourceRange }) => sourceRange)
  // What overlaps a refusal gives way to the question made of that refusal.
  const classified = session.classified.filter((item) => !overlaps(placeOf(item), answers))
  // Each question is completed against left, where held orders are no longer booked.
  return { ...left, classified: [...classified, ...questions].map((question) => withAllItHolds(question, left)) }
}
