import type { ClassifiedMessage, SemanticOrder, SemanticRecognitionSession } from '../../recognition/session-records'
import { createSourceRangeContainmentIndex } from '../../recognition/source-positions'
import type { PendingReviewContract, ProcessingKind } from '../wire-records'
import {
  containsOnlyNonTextPlaceholders,
  extractNonTextSourceLocators,
  type NonTextSourceLocator,
  type NonTextSubtype,
} from './non-text-placeholders'
import { buildPendingReviewContract, type PendingReviewInput } from './review-contract'
import {
  formalEligibilityReviewOrder,
  groupClassifiedReviewMessages,
  groupedClassifiedMessageOrder,
  nonTextMessageOrder,
  settlementEligibility,
} from './review-orders'

/** One draft for everything that the user must look at. */

export interface ManualOrderDraft {
  readonly id: string
  readonly processingKind: ProcessingKind
  readonly sourceLocator?: NonTextSourceLocator
  readonly observed: SemanticOrder
  readonly review: PendingReviewContract
}

/** In text order; on one line, pictures come last. */
export function createManualOrderDrafts(session: SemanticRecognitionSession): readonly ManualOrderDraft[] {
  const { orders } = session
  const observations = [...observedOrders(orders), ...observedMessages(session), ...observedPlaceholders(session)]
  return observations.toSorted(byPlace).map((observation) => {
    const { observed, processingKind, sourceLocator } = observation
    return {
      id: `manual-draft-${observed.id}`,
      processingKind,
      ...(sourceLocator && { sourceLocator }),
      observed,
      review: buildPendingReviewContract({ orders, ...observation }),
    }
  })
}

type Observation = Omit<PendingReviewInput, 'orders'>

const byPlace = (a: Observation, b: Observation): number =>
  a.observed.sourceLine - b.observed.sourceLine ||
  (a.sourceLocator?.sourceStart ?? 0) - (b.sourceLocator?.sourceStart ?? 0)

// Orders

function observedOrders(orders: readonly SemanticOrder[]): readonly Observation[] {
  const refused = orders.filter((order) => !isIncomplete(order) && !settlementEligibility(order).eligible)
  return [
    ...orders.filter(isIncomplete).map((observed): Observation => ({ observed, processingKind: 'order-review' })),
    ...refused.map(
      (order): Observation => ({
        observed: formalEligibilityReviewOrder(order),
        processingKind: 'order-review',
        formalEligibilityDenied: true,
      }),
    ),
  ]
}

const isIncomplete = (order: SemanticOrder): boolean =>
  order.status !== '已识别' ||
  order.region === '待确认' ||
  !order.betType.trim() ||
  order.selections.length === 0 ||
  order.amountPerSelection === null ||
  order.totalAmount === null ||
  order.warnings.length > 0 ||
  order.errors.length > 0

// Messages

function observedMessages(session: SemanticRecognitionSession): readonly Observation[] {
  const asked = session.classified.filter(
    ({ kind, text }) => REVIEW_KINDS.has(kind) && !containsOnlyNonTextPlaceholders(text),
  )
  return groupClassifiedReviewMessages(asked).map(({ messages }, index) => ({
    observed: groupedClassifiedMessageOrder(session, messages, index),
    processingKind: processingKindOf(messages),
    diagnosticReasonCodes: messages.flatMap(({ reviewReasonCode = [] }) => reviewReasonCode),
    semanticReasonCodes: [...new Set(messages.flatMap(({ reviewDetailReasonCodes = [] }) => reviewDetailReasonCodes))],
    linkedOrderIds: union(messages.flatMap(({ linkedOrderIds }) => (linkedOrderIds ? [linkedOrderIds] : []))),
    reviewMessages: messages,
  }))
}

/** All questions about a message share one list of its orders, which stays that list. */
function union(lists: readonly (readonly string[])[]): readonly string[] {
  const [first = [], ...others] = new Set(lists)
  return others.length > 0 ? [...new Set([first, ...others].flat())] : first
}

const REVIEW_KINDS: ReadonlySet<string> = new Set([
  '无法识别',
  '撤销指令',
  '撤销待人工核查',
  '玩法冲突待人工核查',
  '彩种关联待人工核查',
])

function processingKindOf(messages: readonly ClassifiedMessage[]): ProcessingKind {
  if (messages.some(({ kind }) => kind === '撤销待人工核查')) return 'cancellation'
  return messages.some(({ kind }) => kind === '玩法冲突待人工核查') ? 'gameplay-conflict' : 'unknown'
}

// Placeholders

/** A picture may always be an order; a voice message or a sticker among chat is chat. */
function observedPlaceholders(session: SemanticRecognitionSession): readonly Observation[] {
  const locators = extractNonTextSourceLocators(session.sourceText, session.semanticMessageHeadings)
  if (locators.length === 0) return []

  const locatorsWithin = createSourceRangeContainmentIndex(
    locators.filter(({ subtype }) => CHAT_SUBTYPES.has(subtype)),
    ({ sourceStart, sourceEnd }) => ({ start: sourceStart, end: sourceEnd }),
  )
  const chat = new Set(locatorsWithin(provenChat(session)))
  return locators
    .filter((locator) => !chat.has(locator))
    .map((sourceLocator) => ({
      observed: nonTextMessageOrder(session, sourceLocator),
      processingKind: 'non-text',
      sourceLocator,
    }))
}

const CHAT_SUBTYPES: ReadonlySet<NonTextSubtype> = new Set(['语音', '表情/贴纸', '表情', '贴纸'])

/** Messages that were read as they were pasted and found to be chat. */
const provenChat = ({ classified, sourceText }: SemanticRecognitionSession) =>
  classified.flatMap(({ kind, reviewStatus, text, sourceStart: start, sourceEnd: end }) => {
    const isChat = (kind === '图片占位' || kind === '聊天消息') && reviewStatus !== '待人工核查'
    if (!isChat || start === undefined || end === undefined) return []
    return sourceText.slice(start, end) === text ? { start, end } : []
  })
