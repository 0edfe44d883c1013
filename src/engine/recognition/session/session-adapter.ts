import { lineFeedLine } from '../../evidence/scan-text'
import type { OwnershipReview } from '../../intake/sender-envelopes'
import { BARE_BET, holdsBareBet, holdsSlurredBet, OF_DAILY_LIFE, pricesSomething } from '../../language/bare-bets'
import { matchesIn, placesIn } from '../../language/late-pattern'
import { messageLeaningOf, tellsOfDailyLife } from '../../language/message-leaning'
import { masked, type PastedRange } from '../../language/source-text'
import { sumsTold } from '../../language/sums-told'
import { engineStartValues } from '../../numbers/start-values'
import { ZODIAC_TEXT } from '../../numbers/zodiac-table'
import type { SemanticClosureItem } from '../../readings/audit/post-closure-audit'
import { REGION_HEADING_SHORTHANDS, withoutHeadingMarks } from '../messages/non-business-messages'
import type {
  CompletedPrimaryRecognition,
  SemanticMessageEnvelopeEntry,
  SemanticNonBusinessRangeReason,
} from '../recognition-records'
import { normalizePendingClassified, pendingClassified } from '../review/review-items'
import type { AdaptedSession, ClassifiedMessage, NonBusinessKind } from '../session-records'
import { createSemanticSourceLineResolver, type LineResolver, placeOf } from '../source-positions'
import { formalOrders, ownRangesOfClauses } from './order-source-ranges'
import { holdsPlainBet } from './plain-bets'

/** A recognition as the session that the ledger is told of. */

export const SEMANTIC_RECOGNITION_SESSION_ADAPTER_VERSION = 'semantic-recognition-session-adapter-v61'

interface AdaptedRecognition {
  readonly session: AdaptedSession
  /** The closed business of each order. */
  readonly trace: readonly SemanticClosureItem[]
}

export function adaptSemanticRecognitionSession(
  result: CompletedPrimaryRecognition,
  sourceText: string,
  lineNumber: LineResolver = createSemanticSourceLineResolver(sourceText),
): AdaptedRecognition {
  const { orders, trace } = formalOrders(result, sourceText, lineNumber)
  const pendingReviews = pendingClassified(result, sourceText, orders, lineNumber)
  const questions = normalizePendingClassified(result, pendingReviews, sourceText, lineNumber)
  const answered = [
    ...orders.map(placeOf),
    ...ownRangesOfClauses(result).values(),
    ...questions.map(({ businessSourceRange }) => businessSourceRange),
  ]
  const classified = [
    ...questions,
    ...unansweredBets(result, sourceText, answered, lineNumber),
    // Of these nobody can tell the sender.
    ...result.pipeline.messageEnvelopes.flatMap((sent) => ownershipReviewItem(sent, sourceText, lineNumber) ?? []),
    ...nonBusinessClassified(result, textAsRead(result, sourceText), lineNumber),
  ]
  const { pipeline } = result
  const session = {
    sessionId: `semantic-session-${engineStartValues.now().getTime()}`,
    sourceText,
    orders,
    orderGroups: pipeline.messageEnvelopes.map(({ envelopeId, sourceRange: { start, end } }) => ({
      id: envelopeId,
      sourceStart: start,
      sourceEnd: end,
    })),
    classified: classified.toSorted((a, b) => (a.sourceStart ?? 0) - (b.sourceStart ?? 0)),
    semanticMessageHeadings: pipeline.messageHeadings,
    contradictoryMessages: pipeline.contradictoryMessages,
  }
  return { session, trace }
}

// What is no order

/**
 * 龙必须500元: nothing that may be a bet vanishes. What is in no order and no question, and was only taken for talk, is read once
 * more, and where something may be played for a stake, it is asked about.
 */
function unansweredBets(
  result: CompletedPrimaryRecognition,
  sourceText: string,
  answered: readonly PastedRange[],
  lineNumber: LineResolver,
): readonly ClassifiedMessage[] {
  const { messageEnvelopes, nonBusiness } = result.pipeline
  // Plans, accounts and attachments are known for what they are.
  const known = nonBusiness.filter(({ reasonCode }) => !TAKEN_FOR_TALK.has(reasonCode))
  const read = textAsRead(result, sourceText)
  const left = masked(read, [...answered, ...known.map(({ sourceRange }) => sourceRange)], '\n')
  return messageEnvelopes.flatMap((message) => {
    const { start, end } = message.sourceRange
    if (message.ownershipReview) return []
    const text = read.slice(start, end)
    const mayBePlayed = masked(left.slice(start, end), [...sumsTold(text), ...placesIn(text, OF_DAILY_LIFE)])
    return matchesIn(mayBePlayed, SENTENCE).flatMap(({ index, 0: said }) => {
      const sourceRange = { start: start + index, end: start + index + said.length }
      const above = text.slice(lineFeedLine(text, index).start, index)
      const isApart = !/[\p{L}\d]/u.test(above.slice(-1) + text.charAt(index + said.length))
      const isAddition = isApart && left.slice(start, start + index) !== text.slice(0, index)
      const phrases = said.split(/[，,]/u)
      const mayBeBet =
        (isAddition && phrases.some((phrase) => addsToOrder(phrase, above))) ||
        holdsSlurredBet(said) ||
        (holdsBareBet(said) && holdsBareBet(withoutDailyLife(said))) ||
        phrases.some(holdsPlainBet) ||
        [said, ...phrases].some(pricesSomething)
      return (mayBeBet && remarkOnOrder({ ...message, sourceRange }, sourceText, lineNumber)) || []
    })
  })
}

/** 老王说33也要 below an order, 梭哈33 behind it: beside a sign or a number, talk must be plain talk. But the 1尾 of 01 11各5 凑个1尾 adds none. */
const addsToOrder = (phrase: string, above: string): boolean => {
  const [bet] = NUMBER_OR_SIGN.exec(phrase) ?? []
  const least = NUMBER_AND_WORD.test(phrase) ? -1 : LEANING_OF_ADDED
  return bet !== undefined && !above.includes(bet) && messageLeaningOf(`◆${phrase}`) > least
}
/** 33候补 */
const NUMBER_AND_WORD = /^\s*[0-4]\d\p{L}{2,6}\s*$/u
const LEANING_OF_ADDED = 6
const NUMBER_OR_SIGN = new RegExp(
  `(?<![\\d:：.各每组]|尾号|每个|= ?)[0-4]?\\d(?![\\d:：.元块组个点])|(?<![（(【])[${ZODIAC_TEXT}]`,
  'u',
)

/** 米粉都要6块了，冇得钱搞大的: the 大 has no price. But 包水100 says nothing else. */
const withoutDailyLife = (said: string): string =>
  said.replace(/[^，,]+/gu, (clause) => (tellsOfDailyLife(clause) && !BARE_BET.test(clause) ? '' : clause))

/** With 龙哥 as no sign where he is one of the senders. */
function textAsRead({ pipeline }: CompletedPrimaryRecognition, sourceText: string): string {
  let end = 0
  const messages = pipeline.messageEnvelopes.map(({ sourceRange, text }) => {
    const before = sourceText.slice(end, sourceRange.start)
    end = sourceRange.end
    return before + text
  })
  return messages.join('') + sourceText.slice(end)
}

const TAKEN_FOR_TALK: ReadonlySet<string> = new Set(['ordinary-chat', 'system-message'])
const SENTENCE = /[^\s，,。！!？?；;](?:[^\r\n。！!？?；;]*[^\s，,。！!？?；;])?/gu

/** The question what somebody means: it may be a bet, or speak of one. */
export function remarkOnOrder(
  message: Omit<Parameters<typeof ownershipReviewItem>[0], 'ownershipReview'>,
  sourceText: string,
  lineNumber: LineResolver,
): ClassifiedMessage | undefined {
  const ownershipReview = { reason: 'remark-on-order', headerRange: message.sourceRange } as const
  return ownershipReviewItem({ ...message, ownershipReview }, sourceText, lineNumber)
}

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

/** Who sent a message, or whether anybody could read it, does not depend on what it says. */
export const isAboutSender = ({ reviewDetailReasonCodes: reasons = [] }: ClassifiedMessage): boolean =>
  reasons.some((reason) => reason in OWNERSHIP_REASONS && reason !== 'remark-on-order')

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
