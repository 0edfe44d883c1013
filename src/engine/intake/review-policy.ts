// Not built yet.
import { REACTION_LABEL } from './message-metadata'

/** What became of the text that is judged. */
export type ProcessingKind =
  | '无法识别'
  | '图片占位'
  | '撤销指令'
  | '撤销待人工核查'
  | '玩法冲突待人工核查'
  | '彩种关联待人工核查'
  | '聊天消息'
  | '确认消息'
  | '彩种提示'

export interface ReviewPolicyInput {
  readonly kind: ProcessingKind
  readonly text: string
  /** The text from which the item came has changed since. */
  readonly staleSourceReference?: boolean
}

export type ReviewReasonCode =
  | 'stale-source-reference'
  | 'reaction'
  | 'non-text'
  | 'reply-symbol'
  | 'cancellation'
  | 'gameplay-conflict'
  | 'region-conflict'
  | 'accounting-review-chat'
  | 'planned-or-question-order'
  | 'missing-order-fields'
  | 'system-message'
  | 'ordinary-chat'
  | 'suspected-order'

export interface ReviewSubmissionVerdict {
  /** The user must look at it before the orders are booked. */
  readonly isBlocking: boolean
  readonly reasonCode: ReviewReasonCode
}

/** Does an item block submission? */
export function reviewSubmissionPolicy(
  input: ReviewPolicyInput,
  reactionLabels: readonly string[] = REACTION_LABEL,
): ReviewSubmissionVerdict {
  const rule = REVIEW_RULES.find(({ holds }) => holds(input, reactionLabels))
  return rule
    ? { isBlocking: rule.isBlocking, reasonCode: rule.reasonCode }
    : { isBlocking: true, reasonCode: 'suspected-order' }
}

interface ReviewRule extends ReviewSubmissionVerdict {
  readonly holds: (input: ReviewPolicyInput, reactionLabels: readonly string[]) => boolean
}

/** The first rule that holds gives the verdict. */
const REVIEW_RULES: readonly ReviewRule[] = [
  blocks('stale-source-reference', ({ staleSourceReference = false }) => staleSourceReference),
  passes('reaction', ({ text }, labels) => isReaction(text, labels)),
  passes('non-text', ({ kind, text }) => kind === '图片占位' || isNonText(text)),
  passes('reply-symbol', ({ text }) => isReplySymbol(text)),
  blocks('cancellation', ({ kind, text }) => CANCELLATION_KINDS.has(kind) || cancels(text)),
  blocks('gameplay-conflict', ({ kind }) => kind === '玩法冲突待人工核查'),
  blocks('region-conflict', ({ kind }) => kind === '彩种关联待人工核查'),
  passes('accounting-review-chat', ({ text }) => disputesAccount(text) && !hasSuspectedOrderEvidence(text)),
  blocks('planned-or-question-order', ({ text }) => plansOrAsksForOrder(text)),
  blocks('missing-order-fields', ({ text }) => hasSuspectedOrderEvidence(text)),
  passes('system-message', ({ kind }) => CHAT_KINDS.has(kind)),
  passes('system-message', ({ kind, text }) => kind === '无法识别' && isSystemMessage(text)),
  passes('ordinary-chat', ({ kind }) => kind === '无法识别'),
]

function blocks(reasonCode: ReviewReasonCode, holds: ReviewRule['holds']): ReviewRule {
  return { isBlocking: true, reasonCode, holds }
}

function passes(reasonCode: ReviewReasonCode, holds: ReviewRule['holds']): ReviewRule {
  return { isBlocking: false, reasonCode, holds }
}

const CANCELLATION_KINDS: ReadonlySet<ProcessingKind> = new Set(['撤销指令', '撤销待人工核查'])

const CHAT_KINDS: ReadonlySet<ProcessingKind> = new Set(['聊天消息', '确认消息', '彩种提示'])

/** Whether a text without an order speaks of plays, numbers or prices. */
export function hasSuspectedOrderEvidence(text: string): boolean {
  return false
}

function isReaction(text: string, labels: readonly string[]): boolean {
  return false
}

function isNonText(text: string): boolean {
  return false
}

function isReplySymbol(text: string): boolean {
  return false
}

function cancels(text: string): boolean {
  return false
}

/** 算多了, 账不对: talk about money that is no order. */
function disputesAccount(text: string): boolean {
  return false
}

function plansOrAsksForOrder(text: string): boolean {
  return false
}

function isSystemMessage(text: string): boolean {
  return false
}

export const shouldDisplayReviewItem = ({ reasonCode }: ReviewSubmissionVerdict): boolean =>
  reasonCode !== 'reply-symbol' && reasonCode !== 'reaction'

/** What the list of open items asks of one. */
export interface DisplayedPendingItem {
  readonly sourceText?: string
  readonly reasonCode?: string
}

/** Whether the list of open items shows it: stickers and bare marks are left out. */
export function shouldDisplayPending(item: DisplayedPendingItem): boolean {
  return true
}
