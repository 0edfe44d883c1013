/*
 * Gives open questions the form of a SemanticOrder, from three sources: a formal order that cannot
 * be settled, a group of classified messages, and a non-text placeholder. Messages are first
 * grouped by clause; each becomes an order of its own through a table of rules, and the orders of
 * a group are then merged into one with a single combined reason. Orders made from messages and
 * placeholders share the same open values for region, selections, amounts and status. The
 * settlement check is exported too, so that other code asks through the same wrapper.
 */
import { listsByKey } from '../../language/lists'
import type { ClassifiedMessage, SemanticOrder, SemanticRecognitionSession } from '../../recognition/session-records'
import { oncePerOrder } from '../formal/moved-orders'
import { evaluateFormalOrderSettlementEligibility } from '../formal/settlement-eligibility'
import type { NonTextSourceLocator } from './non-text-placeholders'

/** What stands open, in the form of an order that the user can complete. */

interface ClassifiedReviewGroup {
  readonly key: string
  /** At least one. */
  readonly messages: readonly ClassifiedMessage[]
}

/** Every open item asks about the orders beside it. */
export const settlementEligibility = oncePerOrder(evaluateFormalOrderSettlementEligibility)

/** The order with the reason why it cannot be settled. */
export function formalEligibilityReviewOrder(order: SemanticOrder): SemanticOrder {
  const eligibility = settlementEligibility(order)
  // An order that can be settled comes back as the same object, untouched.
  if (eligibility.eligible) return order

  // Earlier warnings are dropped, while earlier errors stay ahead of the new reason. Code that
  // asks about the first error thus asks about the older one. The sets keep a repeated call from
  // adding the reason or the rule id twice.
  const { reason } = eligibility
  const ruleId = 'manual-draft-from-formal-order-eligibility'
  return {
    ...order,
    warnings: [],
    errors: [...new Set([...order.errors, reason])],
    ruleIds: [...new Set([...order.ruleIds, ruleId])],
    status: '待确认',
  }
}

/** What belongs to one clause is one item; a message without a group stands alone. */
export function groupClassifiedReviewMessages(
  messages: readonly ClassifiedMessage[],
): readonly ClassifiedReviewGroup[] {
  // The place in the key gives each ungrouped message a key of its own. An empty group id counts
  // as no group.
  const groups = listsByKey(
    messages.map((message, place) => [[message.reviewGroupId || `ungrouped-${place}`], message]),
  )
  return Array.from(groups, ([key, messages]) => ({ key, messages }))
}

/** `index` is the group's place among the groups, from 0. */
export function groupedClassifiedMessageOrder(
  session: SemanticRecognitionSession,
  messages: readonly ClassifiedMessage[],
  index: number,
): SemanticOrder {
  // Only a lone message keeps the id made here; a larger group replaces it below with the group's
  // id.
  const orders = messages.map((message, place) => classifiedMessageOrder(session, message, index + place))
  const [first, second] = orders
  if (!first) throw new Error('A review group has at least one message')
  // A lone message needs no merging and keeps its own text, which is the issue text where there is
  // one.
  if (!second) return first

  // A message without a start counts as 0, which stretches the item to the beginning of the
  // source.
  const sourceStart = Math.min(...messages.map((message) => message.sourceStart ?? 0))
  // A message without an end counts as the common start, so it cannot stretch the item.
  const sourceEnd = Math.max(...messages.map((message) => message.sourceEnd ?? sourceStart))
  const reason = mergeReviewReasons(orders.flatMap(({ errors, warnings }) => [...errors, ...warnings]))
  // The merged sentence can stand in one list only, so a single error decides for the whole group.
  const isError = orders.some(({ errors }) => errors.length > 0)
  // What is not replaced below, such as the nickname and the bet type, comes from the first
  // message.
  return {
    ...first,
    id: `${session.sessionId}-manual-review-group-${index + 1}`,
    sourceLine: Math.min(...orders.map(({ sourceLine }) => sourceLine)),
    sourceStart,
    sourceEnd,
    sourceText: session.sourceText.slice(sourceStart, sourceEnd),
    warnings: isError ? [] : [reason],
    errors: isError ? [reason] : [],
    ruleIds: [...new Set(orders.flatMap(({ ruleIds }) => ruleIds))],
  }
}

/** `index` is the message's place among the review groups, from 0. */
function classifiedMessageOrder(
  { sessionId }: SemanticRecognitionSession,
  message: ClassifiedMessage,
  index: number,
): SemanticOrder {
  const { line, sourceStart, sourceEnd, text, kind } = message
  // The rule sets the rule id even where the message brings its own reason; ownReason is only
  // asked without one.
  const { ruleId, ownReason } = REVIEW_RULES.find(({ holds }) => holds(message)) ?? UNKNOWN_TEXT
  const reason = message.reviewReason ?? ownReason(message)
  const isError = ERROR_CODES.has(message.reviewReasonCode)
  // Offsets are tested against undefined, not for truth, because 0 is a real position: the start
  // of the text. For the two conflict kinds the reason is shown as the bet type as well.
  return openOrder({
    id: `${sessionId}-manual-${line}-${index + 1}-${ruleId}`,
    sourceLine: line,
    ...(sourceStart !== undefined && { sourceStart }),
    ...(sourceEnd !== undefined && { sourceEnd }),
    sourceText: message.issueText ?? text,
    nickname: message.nickname,
    betType: kind === '玩法冲突待人工核查' || kind === '彩种关联待人工核查' ? reason : '',
    warnings: isError ? [] : [reason],
    errors: isError ? [reason] : [],
    ruleIds: [ruleId],
  })
}

/**
 * These codes make the reason an error; any other code, or none, makes it a warning. The element
 * type admits undefined so that a missing code can be looked up directly.
 */
const ERROR_CODES: ReadonlySet<string | undefined> = new Set(['invalid-number-token', 'software-contract-error'])

interface ReviewRule {
  readonly ruleId: string
  readonly holds: (message: ClassifiedMessage) => boolean
  /** The question where the message brings none. */
  readonly ownReason: (message: ClassifiedMessage) => string
}

/**
 * The shape, a quote followed by a verdict, matters: mergeReviewReasons splits it again to gather
 * several quotes before one verdict.
 */
const unreadable = ({ issueText, text }: ClassifiedMessage): string => `“${issueText ?? text}”无法识别`

/**
 * The fallback when no rule in the table holds, and the source of the unreadable-text reason for
 * the invalid number rule.
 */
const UNKNOWN_TEXT: ReviewRule = {
  ruleId: 'manual-draft-from-unknown',
  holds: () => true,
  ownReason: unreadable,
}

/** The first rule that holds says what a message is. */
const REVIEW_RULES: readonly ReviewRule[] = [
  {
    ruleId: 'manual-draft-from-cancellation',
    // Rules on the kind stand before those on the reason code, so a region conflict that also
    // carries 'invalid-number-token' stays a region conflict.
    holds: ({ kind }) => kind === '撤销待人工核查',
    ownReason: () => '无法确定要撤销哪笔订单',
  },
  {
    ruleId: 'manual-draft-from-gameplay-conflict',
    holds: ({ kind }) => kind === '玩法冲突待人工核查',
    ownReason: ({ conflictingBetTypes }) =>
      `同时出现${conflictingBetTypes?.join('、') ?? '多种玩法'}，无法确定按哪一种处理`,
  },
  {
    ruleId: 'manual-draft-from-region-conflict',
    holds: ({ kind }) => kind === '彩种关联待人工核查',
    ownReason: () => '彩种冲突',
  },
  {
    ...UNKNOWN_TEXT,
    ruleId: 'manual-draft-from-invalid-number',
    // Stands after the spread so that it replaces the condition of UNKNOWN_TEXT, which holds for
    // everything.
    holds: ({ reviewReasonCode }) => reviewReasonCode === 'invalid-number-token',
  },
  {
    ruleId: 'manual-draft-from-internal',
    holds: ({ reviewReasonCode }) => reviewReasonCode === 'software-contract-error',
    ownReason: () => '订单处理失败',
  },
]

/** “05x”无法识别 and “y”无法识别 as “05x”、“y”无法识别; others one after the other. */
export function mergeReviewReasons(reasons: readonly string[]): string {
  const distinct = [...new Set(reasons.filter(Boolean))]
  // A reason without quote and verdict gives an empty list, and so an undefined verdict.
  const quotes = distinct.map((reason) => QUOTE_AND_VERDICT.exec(reason) ?? [])
  const verdicts = new Set(quotes.map(([, , verdict]) => verdict))
  const [verdict] = verdicts
  // One shared verdict is needed. A plain reason beside a quoted one makes two verdicts, undefined
  // among them; plain reasons alone share undefined, which the last test turns away.
  if (distinct.length > 1 && verdicts.size === 1 && verdict) {
    return [...new Set(quotes.map(([, quote]) => quote))].join('、') + verdict
  }
  return distinct.join('；') || '内容无法识别'
}

/**
 * The greedy quote reaches to the last ”, as the verdict may hold no quote marks: “a”和“b”无法识别
 * splits into “a”和“b” and 无法识别. The s flag lets a quote run over line breaks.
 */
const QUOTE_AND_VERDICT = /^(“.+”)([^“”]+)$/su

export function nonTextMessageOrder(
  { sessionId }: SemanticRecognitionSession,
  { occurrenceIndex, sourceStart, sourceEnd, sourceLine, placeholder, nickname, subtype }: NonTextSourceLocator,
): SemanticOrder {
  const ruleId = 'manual-draft-from-non-text'
  // The placeholder itself becomes the source text, and the missing content is asked for as a
  // warning, not an error. An empty nickname is replaced just like a missing one.
  return openOrder({
    id: `${sessionId}-image-${occurrenceIndex}-${sourceStart}`,
    sourceLine,
    sourceStart,
    sourceEnd,
    sourceText: placeholder,
    nickname: nickname || '未注明',
    betType: '非文本待人工核查',
    warnings: [`含${subtype}占位，需人工补录原文`],
    errors: [],
    ruleIds: [ruleId],
  })
}

/**
 * Left out of openOrder's parameter type, so a caller that tries to set one of these in its
 * literal does not compile.
 */
type UnknownMembers = 'region' | 'selections' | 'amountPerSelection' | 'totalAmount' | 'status'

function openOrder(known: Omit<SemanticOrder, UnknownMembers>): SemanticOrder {
  // Unknown amounts are null, which keeps them apart from an amount of 0.
  return {
    region: '待确认',
    selections: [],
    amountPerSelection: null,
    totalAmount: null,
    status: '待确认',
    ...known,
  }
}
