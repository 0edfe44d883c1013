/*
 * Builds the contract of one open order: the questions it raises, where each stands in the source,
 * the order it blocks and the sibling orders that stay usable. Questions come from the review
 * messages where these are given, else from the observed order's own errors, warnings and codes.
 * Repeated questions are folded into issues, and the first issue also supplies the code, reason,
 * suggestion and range of the contract itself. Siblings are looked up through an index of the
 * orders array, which also holds the lists of sound orders already worked out, so the array must
 * not change between calls.
 */
import { enter } from '../../language/lists'
import { oncePer } from '../../language/once-per'
import { type PastedRange, rangeAround } from '../../language/source-text'
import type { ClassifiedMessage, ReviewSourceRange, SemanticOrder } from '../../recognition/session-records'
import type { PendingReviewCode, PendingReviewContract, PendingReviewIssue, ProcessingKind } from '../wire-records'
import type { NonTextSourceLocator } from './non-text-placeholders'
import { pendingReviewReasonCode } from './review-issue-codes'
import { settlementEligibility } from './review-orders'

/** What an open item asks, what it blocks and what goes on without it. */

export interface PendingReviewInput {
  readonly orders: readonly SemanticOrder[]
  readonly observed: SemanticOrder
  readonly processingKind: ProcessingKind
  readonly sourceLocator?: NonTextSourceLocator
  readonly diagnosticReasonCodes?: readonly string[]
  readonly semanticReasonCodes?: readonly string[]
  readonly formalEligibilityDenied?: boolean
  readonly linkedOrderIds?: readonly string[]
  /** At least one, where given. */
  readonly reviewMessages?: readonly ClassifiedMessage[]
}

export function buildPendingReviewContract(input: PendingReviewInput): PendingReviewContract {
  const { observed, orders, processingKind, reviewMessages } = input
  // Stands in for offsets that a message lacks, and for the business range where no message brings
  // one.
  const ownRange = observedRange(input)
  const reviewGroupId = reviewMessages?.[0]?.reviewGroupId
  const questions = reviewMessages?.map((message) => messageQuestion(message, processingKind, ownRange)) ?? [
    observedQuestion(input, ownRange),
  ]
  // An empty group id counts as none here, so the issue ids then start with the observed order's
  // id.
  const issues = issuesOf(questions, reviewGroupId || observed.id)
  const [first] = issues
  // Reached with an empty reviewMessages array: only a missing one falls back to the observed
  // order's question.
  if (!first) throw new Error('An open item asks at least one question')

  // The first issue is the first one asked, not the earliest in the text, since the issues keep
  // the order of the questions. Below, an observed order that is not among the orders blocks
  // nothing.
  const { code, reason, suggestion, sourceRange } = first
  return {
    issues,
    code,
    reason,
    suggestion,
    sourceRange,
    businessSourceRange: rangeOfBusiness(reviewMessages) ?? ownRange,
    ...(reviewGroupId && { reviewGroupId }),
    blockedOrderIds: orderIndex(orders).placesById.has(observed.id) ? [observed.id] : [],
    preservedSiblingOrderIds: preservedSiblings(input),
  }
}

// Questions

interface Question {
  readonly code: PendingReviewCode
  readonly reason: string
  readonly range: ReviewSourceRange
}

function messageQuestion(
  message: ClassifiedMessage,
  processingKind: ProcessingKind,
  ownRange: ReviewSourceRange,
): Question {
  // The whole text stands in where no issue text is set, both in the default reason and in the
  // rules that test the issue text.
  const { line, text, issueText = text, reviewReasonCode, reviewDetailReasonCodes = [] } = message
  const reason = message.reviewReason ?? `“${issueText}”无法识别`
  return {
    code: pendingReviewReasonCode({
      processingKind,
      reason,
      issueText,
      diagnosticReasonCodes: reviewReasonCode ? [reviewReasonCode] : [],
      semanticReasonCodes: reviewDetailReasonCodes,
      unboundDeclarant: reviewReasonCode === UNBOUND_DECLARANT,
    }),
    reason,
    range: {
      start: message.issueSourceStart ?? message.sourceStart ?? ownRange.start,
      end: message.issueSourceEnd ?? message.sourceEnd ?? ownRange.end,
      line,
    },
  }
}

/**
 * Used when no review messages are given. The codes come from the input here, not from a message,
 * and only this path can yield the denied-eligibility code.
 */
function observedQuestion(input: PendingReviewInput, range: ReviewSourceRange): Question {
  const { observed, processingKind, diagnosticReasonCodes = [], semanticReasonCodes = [] } = input
  // Only one reason is asked: the first error, and a warning only where there is no error.
  const reason = observed.errors[0] ?? observed.warnings[0] ?? '内容无法识别'
  return {
    code: pendingReviewReasonCode({
      processingKind,
      reason,
      issueText: observed.sourceText,
      diagnosticReasonCodes,
      semanticReasonCodes,
      formalEligibilityDenied: input.formalEligibilityDenied ?? false,
      unboundDeclarant: diagnosticReasonCodes.includes(UNBOUND_DECLARANT),
    }),
    reason,
    range,
  }
}

const UNBOUND_DECLARANT = 'declarant-policy-unresolved'

// Issues

/** What is asked twice is one issue; some questions are about several places at once. */
function issuesOf(questions: readonly Question[], identity: string): readonly PendingReviewIssue[] {
  // A Map keeps insertion order, so the issues come out in the order in which they were first
  // asked.
  const asked = new Map<string, Question & { readonly ranges: ReviewSourceRange[] }>()
  for (const question of questions) {
    const { code, reason, range } = question
    // The place is part of the key except for the codes in ABOUT_SEVERAL_PLACES. The same
    // 'missing-amount' reason at 0-2 and 6-8 gives two issues, while the same
    // 'duplicate-selection' reason there gives one issue with two ranges.
    const key = [code, reason, ...(ABOUT_SEVERAL_PLACES.has(code) ? [] : [writtenRange(range)])].join('\0')
    const known = asked.get(key)
    if (known) known.ranges.push(range)
    else asked.set(key, { code, reason, range, ranges: [range] })
  }
  return Array.from(asked.values(), ({ code, reason, range, ranges }) => {
    // Sorting must come first, because isNewPlace compares a range only with the one before it.
    // The last place then becomes the issue's main range: 6-8 for an issue at 0-2 and 6-8.
    const sourceRanges = ranges.toSorted(byStartAndEnd).filter(isNewPlace)
    return {
      id: `${identity}:${reviewIssueKey({ code, sourceRanges })}`,
      code,
      reason,
      suggestion: pendingReviewSuggestion(code),
      sourceRange: sourceRanges.at(-1) ?? range,
      sourceRanges,
    }
  })
}

/**
 * Adding a code here merges its questions across the text, and changes the issue ids, which list
 * all the places.
 */
const ABOUT_SEVERAL_PLACES: ReadonlySet<PendingReviewCode> = new Set([
  'duplicate-selection',
  'amount-scope-conflict',
  'gameplay-ambiguity',
])

/** duplicate-selection:3-5,9-11 */
export function reviewIssueKey({ code, sourceRanges }: Pick<PendingReviewIssue, 'code' | 'sourceRanges'>): string {
  // Both the contract's issue ids and the segments of the shown text use this key, so the two have
  // to change together. The line is not part of it.
  return `${code}:${sourceRanges.map(writtenRange).join(',')}`
}

const writtenRange = ({ start, end }: PastedRange): string => `${start}-${end}`

/**
 * Ordered by start, and by end where the starts are equal; 0 means the same place, whatever the
 * line.
 */
const byStartAndEnd = (a: PastedRange, b: PastedRange): number => a.start - b.start || a.end - b.end

const isNewPlace = (range: PastedRange, place: number, sorted: readonly PastedRange[]): boolean => {
  const before = sorted[place - 1]
  return !before || byStartAndEnd(before, range) !== 0
}

function pendingReviewSuggestion(code: PendingReviewCode): string {
  return SUGGESTIONS[code]
}

/**
 * The Record type demands an entry for each code, so a new PendingReviewCode without a suggestion
 * does not compile.
 */
const SUGGESTIONS: Readonly<Record<PendingReviewCode, string>> = {
  'invalid-number': '将号码修正为01至49后重新识别',
  'missing-amount': '补充该子订单的正金额后重新识别',
  'non-positive-amount': '将金额修正为大于0的数值后重新识别',
  'amount-scope-conflict': '明确每个选择或来源组对应的金额后重新识别',
  'missing-selection': '补充该玩法的号码、生肖或属性内容后重新识别',
  'selection-type-conflict': '改用该玩法支持的选择类型后重新识别',
  'invalid-group-size': '按玩法要求补齐或减少每组选择数量后重新识别',
  'duplicate-selection': '移除同组重复选择后重新识别',
  'region-ambiguity': '明确该子订单所属彩种后重新识别',
  'gameplay-ambiguity': '明确玩法或分组边界后重新识别',
  'missing-sender': '在这段文字前写上发送人后重新识别',
  'unknown-content': '核对这段文字的意思后重新识别',
  'cancellation-command': '人工选择需要撤销或修改的正式订单',
  'non-text-content': '将图片、语音或附件内容补录为文字后重新识别',
  'unbound-declarant': '绑定或确认申报人后再提交',
  'formal-eligibility-denied': '修正玩法、选择内容或金额后重新识别',
}

// Places

/** Where the item itself stands. */
function observedRange({ observed, sourceLocator }: PendingReviewInput): ReviewSourceRange {
  const { sourceStart, sourceEnd, sourceText, sourceLine } = observed
  // The order's own offsets go before the locator's. With neither end known, the end is reckoned
  // from the text: start 3 and a text of 4 characters give 7.
  return {
    start: sourceStart ?? sourceLocator?.sourceStart ?? 0,
    end: sourceEnd ?? sourceLocator?.sourceEnd ?? (sourceStart ?? 0) + sourceText.length,
    line: sourceLine,
  }
}

function rangeOfBusiness(messages: readonly ClassifiedMessage[] = []): ReviewSourceRange | undefined {
  const ranges = messages.flatMap(({ businessSourceRange = [] }) => businessSourceRange)
  // Without this exit Math.min would give Infinity as the line; undefined lets the caller fall
  // back to the item's own range.
  if (ranges.length === 0) return undefined
  return { ...rangeAround(ranges), line: Math.min(...ranges.map(({ line }) => line)) }
}

// Orders

/** The sound orders of the same message: they can be booked all the same. */
function preservedSiblings({ observed, orders, linkedOrderIds = [] }: PendingReviewInput): readonly string[] {
  const { placesById, idsByGroup } = orderIndex(orders)
  // An order that is not in the list gets place -1, which reads as undefined and so has no group.
  const groupId = orders[placesById.get(observed.id) ?? -1]?.groupId
  // An item without a group finds no list here, as the index skips orders without one; only the
  // linked orders are left then.
  const ofGroup = idsByGroup.get(groupId ?? '')
  const siblings = soundOrders(ofGroup ? [...linkedOrderIds, ...ofGroup] : linkedOrderIds, orders)
  // The item is not its own sibling. Filtering makes a new array and leaves the list that is kept
  // in the index as it was.
  return siblings.includes(observed.id) ? siblings.filter((id) => id !== observed.id) : siblings
}

/** A message with a thousand orders and a thousand questions has one list of them, not a thousand. */
function soundOrders(ids: readonly string[], orders: readonly SemanticOrder[]): readonly string[] {
  const { placesById, soundIds } = orderIndex(orders)
  // Found by the identity of the ids array, not by its content: an equal copy is worked out
  // afresh.
  const known = soundIds.get(ids)
  if (known) return known

  // Ids become places so that the result follows the order of the orders. With a at 0 and c at 2,
  // the ids c, x, a give 2, -1, 0, sorted -1, 0, 2; the unknown x drops out and a, c remain.
  const found = Array.from(new Set(ids), (id) => placesById.get(id) ?? -1)
    .sort((a, b) => a - b)
    .flatMap((place) => orders[place] ?? [])
    .filter((order) => settlementEligibility(order).eligible)
    .map(({ id }) => id)
  soundIds.set(ids, found)
  return found
}

/** Every open item of a long chat asks for a few of all its orders. */
const orderIndex = oncePer((orders: readonly SemanticOrder[]) => {
  // If an id occurs twice, the later place wins.
  const placesById = new Map<string, number>()
  const idsByGroup = new Map<string, string[]>()
  orders.forEach(({ id, groupId }, place) => {
    placesById.set(id, place)
    if (!groupId) return
    enter(idsByGroup, groupId, id)
  })
  return { placesById, idsByGroup, soundIds: new WeakMap<readonly string[], readonly string[]>() }
})
