import { splitWechatMessageEnvelopes, UNPROVEN_SENDER_NICKNAME } from '../../intake/sender-envelopes'
import { countWhile } from '../../language/lists'
import type { PastedRange } from '../../language/source-text'
import type { SemanticRecognitionSession } from '../../recognition/session-records'
import { sourceSlice } from '../formal/formal-order'
import type {
  NavigablePendingItem,
  PendingItem,
  PendingNavigationItem,
  PendingPresentation,
  PendingReviewContract,
  ReviewSourcePresentation,
} from '../wire-records'
import type { ManualOrderDraft } from './manual-order-drafts'
import { reviewIssueKey } from './review-contract'
import { reviewSourcePresentation } from './review-source'

/** The open items, and the way from question to question. */

/** One item for each stretch of a sender's text, in the order of the drafts. */
export function pendingOf(
  drafts: readonly ManualOrderDraft[],
  session: SemanticRecognitionSession,
  sourceText: string,
): readonly PendingItem[] {
  const questions = new Map<string, Question>()
  for (const draft of drafts) {
    const { observed, sourceLocator } = draft
    const { sourceStart, sourceEnd } = sourceLocator ?? observed
    const slice = sourceSlice(sourceText, sourceStart, sourceEnd, observed.sourceText)
    const nickname = nicknameOf(draft, session, slice)
    const key = [nickname, slice.start, slice.end, slice.sourceText].join('|')
    const asked = questions.get(key)
    questions.set(key, { draft: asked ? alsoShowing(asked.draft, draft) : draft, nickname, slice })
  }
  return [...questions.values()].map(({ draft, nickname, slice }) => pendingItem(draft, nickname, slice, sourceText))
}

interface Question {
  readonly draft: ManualOrderDraft
  readonly nickname: string
  readonly slice: SourceSlice
}

/** 平特虎07/ 平尾2尾: the "/" keeps two orders open. It is asked about once, and both are shown with all else that they ask. */
function alsoShowing(draft: ManualOrderDraft, { review: other }: ManualOrderDraft): ManualOrderDraft {
  const [first, second] = [draft.review.businessSourceRange, other.businessSourceRange]
  const businessSourceRange = {
    start: Math.min(first.start, second.start),
    end: Math.max(first.end, second.end),
    line: Math.min(first.line, second.line),
  }
  const asked = new Set(draft.review.issues.map(reviewIssueKey))
  const issues = [...draft.review.issues, ...other.issues.filter((issue) => !asked.has(reviewIssueKey(issue)))]
  return { ...draft, review: { ...draft.review, issues, businessSourceRange } }
}

type SourceSlice = ReturnType<typeof sourceSlice>

function pendingItem(draft: ManualOrderDraft, nickname: string, slice: SourceSlice, sourceText: string): PendingItem {
  const { observed, review } = draft
  const presentation = reviewSourcePresentation(sourceText, draft, nickname)
  return {
    id: draft.id,
    groupId: observed.groupId ?? '',
    groupOrderIndex: observed.groupOrderIndex ?? 1,
    nickname,
    ...slice,
    presentation: Object.assign({}, presentation, exactRanges(presentation, review, sourceText)),
    processingKind: draft.processingKind,
    reason: review.reason,
    reasonCode: review.code,
    suggestion: review.suggestion,
    sourceRange: { start: slice.start, end: slice.end, line: review.sourceRange.line },
    blockedOrderIds: review.blockedOrderIds,
    preservedSiblingOrderIds: review.preservedSiblingOrderIds,
    review,
  }
}

/** Who sent it. The name of a picture's sender may stand only in the message that the picture is. */
function nicknameOf(
  { processingKind, observed, sourceLocator }: ManualOrderDraft,
  { classified }: SemanticRecognitionSession,
  { start, end }: PastedRange,
): string {
  if (processingKind !== 'non-text') return observed.nickname.trim() || UNPROVEN_SENDER_NICKNAME
  const picture = () =>
    classified.find(
      ({ kind, sourceStart, sourceEnd = Infinity }) => kind === '图片占位' && sourceStart === start && sourceEnd <= end,
    )
  return sourceLocator?.nickname.trim() || proven(picture()?.nickname) || proven(observed.nickname.trim()) || '未注明'
}

const proven = (nickname = ''): string => (nickname === UNPROVEN_SENDER_NICKNAME ? '' : nickname)

/** Where the shown text stands in the source, told only when it stands there to the letter. */
function exactRanges(
  { text, beforeIssue, issueText, afterIssue }: ReviewSourcePresentation,
  { sourceRange: { start, end } }: PendingReviewContract,
  sourceText: string,
): Pick<PendingPresentation, 'sourceRange' | 'issueRange'> {
  const shown = { start: start - beforeIssue.length, end: end + afterIssue.length }
  const isExact =
    shown.start >= 0 &&
    shown.end <= sourceText.length &&
    end >= start &&
    sourceText.slice(start, end) === issueText &&
    sourceText.slice(shown.start, shown.end) === text
  return isExact ? { sourceRange: shown, issueRange: { start, end } } : { sourceRange: null, issueRange: null }
}

// From question to question

/** One stop for each question, with keys by which it is found again after the text was edited. */
export function pendingNavigationItems(
  source: string,
  pending: readonly NavigablePendingItem[],
): PendingNavigationItem[] {
  const messageAt = messageResolver(source)
  const identities = occurrenceCounter()
  const fingerprints = occurrenceCounter()
  return pending.flatMap((item, pendingIndex) => {
    const { nickname = '', sourceText = '', processingKind = '', reasonCode = '' } = item
    const message = messageAt(item.start) ?? [nickname, 'ungrouped', item.start].join('\0')
    return questionsOf(item).map((question, issueIndex) => {
      const { code = reasonCode, reason = '', sourceRange, sourceRanges = [] } = question
      const ranges = sourceRanges.length > 0 ? sourceRanges : [sourceRange]
      const words = ranges.map(({ start, end }) => source.slice(start, end)).join('\u0001')
      // The first outlives other words of the item, the second another place in the text.
      const identity = identities(['draft', message, processingKind, code])
      const fingerprint = fingerprints(['draft', nickname, sourceText, processingKind, code, reason, words])
      return {
        runtimeKey: fingerprint,
        sourceIdentity: identity,
        sourceFingerprint: fingerprint,
        sourceStart: sourceRange.start,
        pendingIndex,
        issueIndex,
        start: sourceRange.start,
        end: sourceRange.end,
      }
    })
  })
}

type NavigableQuestion = NonNullable<NonNullable<NavigablePendingItem['review']>['issues']>[number]

/** An item without questions is one itself. */
function questionsOf({ start, end = start, presentation, review }: NavigablePendingItem): readonly NavigableQuestion[] {
  const issues = review?.issues ?? []
  return issues.length > 0 ? issues : [{ sourceRange: presentation?.issueRange ?? { start, end } }]
}

/** The message at a place: its sender, and which of his messages it is. */
function messageResolver(source: string): (start: number) => string | undefined {
  const numbered = occurrenceCounter()
  const messages = splitWechatMessageEnvelopes(source).map(({ nickname, sourceStart, sourceEnd }) => ({
    sourceStart,
    sourceEnd,
    identity: numbered([nickname]),
  }))
  return (start) => {
    const message = messages[countWhile(messages, ({ sourceEnd }) => sourceEnd < start)]
    return message && message.sourceStart <= start ? message.identity : undefined
  }
}

/** Makes a key of its parts and of how often it has met them. */
function occurrenceCounter(): (parts: readonly string[]) => string {
  const counts = new Map<string, number>()
  return (parts) => {
    const key = parts.join('\0')
    const count = (counts.get(key) ?? 0) + 1
    counts.set(key, count)
    return `${key}\0${count}`
  }
}

/** Where the user stands after the text was read again; -1 is before the first question. */
export function blockingItemAnchorIndex(
  active: PendingNavigationItem | null | undefined,
  nextItems: readonly PendingNavigationItem[],
): number {
  if (!active) return -1
  const { runtimeKey, sourceFingerprint, sourceIdentity } = active
  const found = nextItems.findIndex(
    (item) =>
      item.runtimeKey === runtimeKey ||
      (sourceFingerprint !== '' && item.sourceFingerprint === sourceFingerprint) ||
      // Further behind stands the next question of its kind, which takes its number once it is answered.
      (item.sourceIdentity === sourceIdentity && placeOf(item) <= placeOf(active)),
  )
  // Where the question is gone, the next step forward leads to the first one behind its place.
  return found >= 0 ? found : nextItems.filter((item) => placeOf(item) < placeOf(active)).length - 1
}

const placeOf = ({ sourceStart = Number.MAX_SAFE_INTEGER }: PendingNavigationItem): number => sourceStart
