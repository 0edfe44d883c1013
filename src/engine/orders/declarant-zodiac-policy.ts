import { semanticCountedAmount } from '../gameplay/exact-amounts'
import { currentMainZodiac } from '../numbers/attribute-contexts'
import { isZodiac } from '../numbers/zodiac-table'
import type {
  AdaptedSession,
  ClassifiedMessage,
  DeclarantContext,
  DeclarantPolicySnapshot,
  SemanticOrder,
} from '../recognition/session-records'
import { createDeclarantPolicyResolver, type DeclarantPolicyResolution } from './declarant-policy'

/** 马各10: the zodiac itself, or each of its numbers, as agreed with the declarant. */
export function applyDeclarantZodiacPolicy(
  session: AdaptedSession,
  context: DeclarantContext | undefined,
): AdaptedSession {
  if (!context) return session
  const resolve = createDeclarantPolicyResolver(context)
  const decisions = session.orders.map((order) => decide(order, resolve(order.nickname)))
  const reviews = decisions.flatMap(({ review }) => review ?? [])
  return {
    ...session,
    orders: decisions.flatMap((decision) => decision.orders),
    classified: [...session.classified, ...reviews].toSorted((a, b) => (a.sourceStart ?? 0) - (b.sourceStart ?? 0)),
  }
}

interface PolicyDecision {
  readonly orders: readonly SemanticOrder[]
  readonly review?: ClassifiedMessage
}

function decide(order: SemanticOrder, resolution: DeclarantPolicyResolution): PolicyDecision {
  if (resolution.status === 'resolved') return { orders: ordersUnder(resolution.snapshot, order) }

  // What is open only for bare zodiacs holds up nothing else.
  const concernsOrder = resolution.reasonCode !== 'bare-zodiac-mode-pending' || isBareZodiacPolicyOrder(order)
  return { orders: [order], ...(concernsOrder && { review: unresolvedPolicy(order, resolution.reason) }) }
}

/** Whether the text bets on zodiacs without saying if the zodiacs or their numbers are meant. */
function isBareZodiacPolicyOrder({ betType, sourceSelectionSemantics: semantics }: SemanticOrder): boolean {
  return betType === '号码' && semantics?.kind === 'zodiac' && semantics.explicitPerNumberPricing !== true
}

function ordersUnder(snapshot: DeclarantPolicySnapshot, order: SemanticOrder): readonly SemanticOrder[] {
  const zodiacs = order.sourceSelectionSemantics?.sourceSelections ?? []
  const isBookedByZodiac =
    snapshot.bareZodiacOrderMode === 'zodiac' &&
    isBareZodiacPolicyOrder(order) &&
    zodiacs.length > 0 &&
    zodiacs.every(isZodiac)
  if (!isBookedByZodiac) return [{ ...order, declarantPolicySnapshot: snapshot }]

  // The main zodiac has odds of its own.
  const mainZodiac = currentMainZodiac()
  const parts = [
    zodiacs.filter((zodiac) => zodiac === mainZodiac),
    zodiacs.filter((zodiac) => zodiac !== mainZodiac),
  ].filter((selections) => selections.length > 0)
  return parts.map((selections, index) => ({
    ...order,
    id: `${order.id}-policy-${index + 1}`,
    betType: betTypeForSpecialZodiac(selections[0] ?? '', mainZodiac),
    selections,
    totalAmount:
      order.amountPerSelection === null ? null : semanticCountedAmount(order.amountPerSelection, selections.length),
    declarantPolicySnapshot: snapshot,
  }))
}

function betTypeForSpecialZodiac(zodiac: string, mainZodiac: string = currentMainZodiac()): string {
  return zodiac === mainZodiac ? '特肖带主肖' : '特肖'
}

function unresolvedPolicy(order: SemanticOrder, reason: string): ClassifiedMessage {
  const { sourceText, sourceStart = 0, sourceEnd = sourceStart + sourceText.length } = order
  return {
    line: order.sourceLine,
    sourceStart,
    sourceEnd,
    nickname: order.nickname,
    text: sourceText,
    kind: '无法识别',
    reviewStatus: '待人工核查',
    reviewReasonCode: 'declarant-policy-unresolved',
    reviewReason: `“${sourceText}”${reason}`,
    issueText: sourceText,
    issueSourceStart: sourceStart,
    issueSourceEnd: sourceEnd,
    candidateInterpretations: isBareZodiacPolicyOrder(order) ? ['按各数下单', '按生肖下单'] : [],
  }
}
