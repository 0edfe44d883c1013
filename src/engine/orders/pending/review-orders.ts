// Not built yet.
import type { ClassifiedMessage, SemanticOrder, SemanticRecognitionSession } from '../../recognition/session-records'
import type { NonTextSourceLocator } from './non-text-placeholders'

/** What stands open, in the form of an order that the user can complete. */

export interface ClassifiedReviewGroup {
  readonly key: string
  /** At least one. */
  readonly messages: readonly ClassifiedMessage[]
}

/** The order with the reason why it cannot be settled. */
export function formalEligibilityReviewOrder(order: SemanticOrder): SemanticOrder {
  return order
}

export function groupClassifiedReviewMessages(
  messages: readonly ClassifiedMessage[],
): readonly ClassifiedReviewGroup[] {
  return []
}

/** `index` is the group's place among the groups, from 0. */
export function groupedClassifiedMessageOrder(
  session: SemanticRecognitionSession,
  messages: readonly ClassifiedMessage[],
  index: number,
): SemanticOrder {
  const [first] = messages
  return openOrder({
    id: `${session.sessionId}-manual-review-group-${index + 1}`,
    sourceLine: first?.line ?? 1,
    sourceText: first?.text ?? '',
    cleanText: first?.text ?? '',
    nickname: first?.nickname ?? '',
    betType: '',
  })
}

export function nonTextMessageOrder(session: SemanticRecognitionSession, locator: NonTextSourceLocator): SemanticOrder {
  return openOrder({
    id: `${session.sessionId}-image-${locator.occurrenceIndex}-${locator.sourceStart}`,
    sourceLine: locator.sourceLine,
    sourceStart: locator.sourceStart,
    sourceEnd: locator.sourceEnd,
    sourceText: locator.placeholder,
    cleanText: locator.placeholder,
    nickname: locator.nickname,
    betType: '',
  })
}

type KnownMembers =
  'id' | 'sourceLine' | 'sourceStart' | 'sourceEnd' | 'sourceText' | 'cleanText' | 'nickname' | 'betType'

function openOrder(known: Pick<SemanticOrder, KnownMembers>): SemanticOrder {
  return {
    ...known,
    region: '待确认',
    selections: [],
    amountPerSelection: null,
    totalAmount: null,
    originalUnit: '',
    confidence: 0,
    warnings: [],
    errors: [],
    parseTrace: [],
    ruleIds: [],
    status: '待确认',
  }
}
