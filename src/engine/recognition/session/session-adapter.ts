import { exactSum } from '../../gameplay/exact-amounts'
import type { OwnershipReview } from '../../intake/sender-envelopes'
import { holdsBareBet } from '../../language/bare-bets'
import { matchesIn } from '../../language/late-pattern'
import { mapped } from '../../language/lists'
import { inOneWriting } from '../../language/one-writing'
import { masked, type PastedRange } from '../../language/source-text'
import { engineStartValues } from '../../numbers/start-values'
import type { SemanticClosureItem } from '../../readings/audit/post-closure-audit'
import { semanticOrderResultSignature } from '../../readings/audit/result-signature'
import { REGION_HEADING_SHORTHANDS, withoutHeadingMarks } from '../messages/non-business-messages'
import type {
  CompletedPrimaryRecognition,
  SemanticMessageEnvelopeEntry,
  SemanticNonBusinessRangeReason,
} from '../recognition-records'
import { normalizePendingClassified, pendingClassified, rangeOfOrder } from '../review/review-items'
import {
  type ClassifiedMessage,
  type NonBusinessKind,
  ordersByMessage,
  type SemanticOrder,
  type SemanticOrderClosureTrace,
  type SemanticOrderGroup,
  type SemanticRecognitionSession,
} from '../session-records'
import { createSemanticSourceLineResolver, type LineResolver } from '../source-positions'
import { formalOrders, ownRangesOfClauses } from './order-source-ranges'

/** A recognition as the session that the ledger is told of. */

export const SEMANTIC_RECOGNITION_SESSION_ADAPTER_VERSION = 'semantic-recognition-session-adapter-v61'

interface SessionMetadata {
  readonly sessionId?: string
  readonly createdAt?: string
  readonly appVersion: string
  readonly rulesVersion: string
  readonly recognitionSignature: string
  /** What it raises is ignored. */
  readonly postClosureAuditTrace?: (trace: SemanticOrderClosureTrace) => void
}

export function adaptSemanticRecognitionSession(
  result: CompletedPrimaryRecognition,
  sourceText: string,
  metadata: SessionMetadata,
  lineNumber: LineResolver = createSemanticSourceLineResolver(sourceText),
): SemanticRecognitionSession {
  const { orders, mappingTrace } = formalOrders(result, sourceText, lineNumber)
  tellTrace(metadata, { adapterResults: postClosureItems(orders), ...mappingTrace })

  const pendingReviews = pendingClassified(result, sourceText, orders, lineNumber)
  const questions = normalizePendingClassified(result, pendingReviews, sourceText, lineNumber)
  const answered = [
    ...orders.map(rangeOfOrder),
    ...ownRangesOfClauses(result).values(),
    ...questions.map(({ businessSourceRange }) => businessSourceRange),
  ]
  const classified = [
    ...questions,
    ...unansweredBets(result, sourceText, answered, lineNumber),
    ...ownershipReviews(result, sourceText, lineNumber),
    ...nonBusinessClassified(result, sourceText, lineNumber),
  ]
  const { appVersion, rulesVersion, recognitionSignature } = metadata
  const now = engineStartValues.now()
  return {
    sessionId: metadata.sessionId ?? `semantic-session-${now.getTime()}`,
    createdAt: metadata.createdAt ?? now.toISOString(),
    appVersion,
    rulesVersion,
    recognitionSignature,
    recognitionEngine: 'semantic-primary',
    sourceText,
    cleanText: sourceText,
    orders,
    orderGroups: orderGroups(result, sourceText, orders, lineNumber),
    classified: classified.toSorted(bySourceStart),
  }
}

function tellTrace({ postClosureAuditTrace }: SessionMetadata, trace: SemanticOrderClosureTrace): void {
  try {
    postClosureAuditTrace?.(trace)
  } catch {
    // Whoever listens cannot stop a recognition.
  }
}

const postClosureItems = (orders: readonly SemanticOrder[]): readonly SemanticClosureItem[] =>
  orders.map((order) => ({ closureId: order.id, businessSignature: semanticOrderResultSignature(order) }))

const bySourceStart = (a: { readonly sourceStart?: number }, b: { readonly sourceStart?: number }): number =>
  (a.sourceStart ?? 0) - (b.sourceStart ?? 0)

// What is no order

/** Messages of which nobody can tell the sender. */
const ownershipReviews = (
  { pipeline }: CompletedPrimaryRecognition,
  sourceText: string,
  lineNumber: LineResolver,
): readonly ClassifiedMessage[] =>
  pipeline.messageEnvelopes.flatMap((message) => ownershipReviewItem(message, sourceText, lineNumber) ?? [])

/**
 * 龙必须500元: nothing that may be a bet vanishes. What is in no order and no question, and was only taken for talk, is read once
 * more, and where something may be played for a stake, it is asked about.
 */
function unansweredBets(
  { pipeline: { messageEnvelopes, nonBusiness } }: CompletedPrimaryRecognition,
  sourceText: string,
  answered: readonly PastedRange[],
  lineNumber: LineResolver,
): readonly ClassifiedMessage[] {
  // Plans, accounts and attachments are known for what they are.
  const known = nonBusiness.filter(({ reasonCode }) => !TAKEN_FOR_TALK.has(reasonCode))
  const left = masked(inOneWriting(sourceText), [...answered, ...known.map(({ sourceRange }) => sourceRange)], '\n')
  return messageEnvelopes.flatMap((message) => {
    const { start, end } = message.sourceRange
    if (message.ownershipReview) return []
    return matchesIn(left.slice(start, end), SENTENCE).flatMap(({ index, 0: said }) => {
      const range = { start: start + index, end: start + index + said.length }
      const ownershipReview = { reason: 'remark-on-order', headerRange: range } as const
      const question = { ...message, sourceRange: range, ownershipReview }
      return (holdsBareBet(said) && ownershipReviewItem(question, sourceText, lineNumber)) || []
    })
  })
}

const TAKEN_FOR_TALK: ReadonlySet<string> = new Set(['ordinary-chat', 'system-message'])
const SENTENCE = /[^\s。！!？?；;](?:[^\r\n。！!？?；;]*[^\s。！!？?；;])?/gu

/** The question whose message it is; nothing where that is known. */
export function ownershipReviewItem(
  {
    envelopeId,
    nickname,
    sourceRange: { start, end },
    ownershipReview,
  }: Pick<SemanticMessageEnvelopeEntry, 'envelopeId' | 'nickname' | 'sourceRange' | 'ownershipReview'>,
  sourceText: string,
  lineNumber: LineResolver,
): ClassifiedMessage | undefined {
  if (!ownershipReview || ownershipReview.reason === 'draw-of-list') return undefined
  const { reason, headerRange } = ownershipReview
  const line = lineNumber(start)
  return {
    line,
    sourceStart: start,
    sourceEnd: end,
    nickname,
    text: sourceText.slice(start, end),
    kind: '无法识别',
    reviewStatus: '待人工核查',
    reviewReasonCode: 'semantic-ambiguity',
    reviewDetailReasonCodes: [reason],
    reviewReason: OWNERSHIP_REASONS[reason],
    issueText: sourceText.slice(headerRange.start, headerRange.end),
    issueSourceStart: headerRange.start,
    issueSourceEnd: headerRange.end,
    businessSourceRange: { start, end, line },
    reviewGroupId: envelopeId,
  }
}

const OWNERSHIP_REASONS: Readonly<
  Record<Exclude<OwnershipReview['reason'], 'draw-of-list'> | 'invalid-timestamp', string>
> = {
  'invalid-timestamp': '日期或时间不正确',
  'nickname-or-period': '昵称或期数不清',
  'unproven-sender': '确认是否昵称',
  'missing-sender': '发送人不清',
  'remark-on-order': '这段意思不明确',
  'nickname-or-business-heading': '发送人或标题不清',
  'too-long': '这条消息超过1万字，请分成几条，每条前写上发送人',
}

/** Chat, and headings such as 香港. A repeated 1 that only confirms is not worth a word. */
const nonBusinessClassified = (
  { pipeline }: CompletedPrimaryRecognition,
  sourceText: string,
  lineNumber: LineResolver,
): readonly ClassifiedMessage[] =>
  pipeline.nonBusiness
    .filter(({ reasonCode }) => reasonCode !== 'reply-symbol')
    .map(({ sourceRange: { start, end }, nickname, reasonCode }) => {
      const text = sourceText.slice(start, end)
      return {
        line: lineNumber(start),
        sourceStart: start,
        sourceEnd: end,
        nickname,
        text,
        kind: nonBusinessKind(text, reasonCode),
      }
    })

function nonBusinessKind(text: string, reasonCode: SemanticNonBusinessRangeReason): NonBusinessKind {
  if (reasonCode === 'non-text') return '图片占位'
  if (REGION_HEADING_SHORTHANDS.has(withoutHeadingMarks(text))) return '彩种提示'
  return reasonCode === 'system-message' ? '确认消息' : '聊天消息'
}

// Orders by message

function orderGroups(
  { pipeline }: CompletedPrimaryRecognition,
  sourceText: string,
  orders: readonly SemanticOrder[],
  lineNumber: LineResolver,
): readonly SemanticOrderGroup[] {
  const messages = new Map(pipeline.messageEnvelopes.map(({ envelopeId, sourceRange }) => [envelopeId, sourceRange]))
  return Array.from(ordersByMessage(orders), ([id, members]): SemanticOrderGroup => {
    const { start, end } = messages.get(id) ?? rangeOfOrders(members)
    return {
      id,
      sourceLine: lineNumber(start),
      sourceStart: start,
      sourceEnd: end,
      sourceText: sourceText.slice(start, end),
      nickname: members[0].nickname,
      region: onlyRegion(members) ?? UNDETERMINED,
      childOrderIds: mapped(members, (order) => order.id),
      childOrderCount: members.length,
      totalAmount: totalOf(members),
      status: members.every(({ status }) => status === '已识别') ? '已识别' : UNDETERMINED,
    }
  }).toSorted(bySourceStart)
}

const UNDETERMINED = '待确认'

function rangeOfOrders(orders: readonly SemanticOrder[]): PastedRange {
  const start = Math.min(...orders.map(({ sourceStart = 0 }) => sourceStart))
  return { start, end: Math.max(...orders.map(({ sourceEnd = start }) => sourceEnd)) }
}

function onlyRegion(orders: readonly SemanticOrder[]): string | undefined {
  const region = orders[0]?.region
  return orders.every((order) => order.region === region) ? region : undefined
}

function totalOf(orders: readonly SemanticOrder[]): number | null {
  const totals = orders.map(({ totalAmount }) => totalAmount).filter((total) => total !== null)
  return totals.length < orders.length ? null : exactSum(totals)
}
