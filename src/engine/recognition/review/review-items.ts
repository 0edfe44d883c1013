/*
 * Turns the failed clauses of a recognition into the question items that a person answers. Work
 * runs in two steps: pendingClassified makes raw items clause by clause, widening each question to
 * the business around it and cutting off booked orders; normalizePendingClassified then merges
 * equal questions, sorts them by width and drops repeated ones. Both steps need the same pipeline,
 * since the second looks up clause ranges by the ids that the first stored as reviewGroupId. For
 * one message alone, a slim context is kept by message id, and rendering puts new clauses into it
 * and runs both steps again. Ranges are start-inclusive, end-exclusive offsets into the whole
 * pasted text, except for a diagnostic's owned range.
 */
import { overlaps, sharing } from '../../evidence/scan-text'
import { countWhile, listsByKey } from '../../language/lists'
import { oncePer } from '../../language/once-per'
import { type PastedRange, rangeAround } from '../../language/source-text'
import {
  framesByTokenId,
  type SemanticFrameRole,
  type SemanticMessageUnderstanding,
  type SemanticRoleFrameEntry,
} from '../../readings/message-understanding'
import { contextTokenIds, hasDrawConflict, isTitlePrefix, tellsPrice, withOwnWords } from '../own-words'
import type {
  CompletedPrimaryRecognition,
  MessageRange,
  SemanticClauseOutcome,
  SemanticNonBusinessEntry,
  UnknownSurfaceDiagnostic,
} from '../recognition-records'
import { type ClassifiedMessage, ordersByMessage, type ReviewSourceRange, type SemanticOrder } from '../session-records'
import {
  createSemanticSourceLineResolver,
  createSourceRangeContainmentIndex,
  type LineResolver,
  liesWithin,
  placeOf,
  placesOfOrders,
} from '../source-positions'
import { atomicReviewIssues } from './issue-collection'
import { issueReason } from './issue-reasons'
import { type AtomicReviewIssue, framesOfMessage, hasDetail, rangeOfIssue, regionsBeside } from './review-frames'

/** Questions as the items that the user works through. */

/** A question about a failed clause, with all that helps to answer it. */
type PendingReviewItem = Required<ClassifiedMessage>

/** What review items are made from: a whole recognition, or what was kept of one message of it. */
export interface SemanticPendingDiagnosticContext {
  readonly pipeline: {
    readonly clauses: readonly SemanticClauseOutcome[]
    /**
     * Read only for whether it is empty, so a context for one message can carry the whole list.
     */
    readonly contradictoryMessages: readonly MessageRange[]
    readonly nonBusiness: readonly Pick<SemanticNonBusinessEntry, 'sourceMessageId' | 'reasonCode'>[]
    readonly unknownSurfaces: readonly UnknownSurfaceDiagnostic[]
    readonly understood: readonly (Pick<SemanticMessageUnderstanding, 'sourceMessageId' | 'roleFrame'> & {
      readonly candidateIR: {
        readonly tokens: readonly { readonly evidenceTokenId: string; readonly raw: string }[]
      }
    })[]
  }
}

/** The questions of all failed clauses. */
export function pendingClassified(
  result: SemanticPendingDiagnosticContext,
  sourceText: string,
  orders: readonly SemanticOrder[],
  lineNumber: LineResolver,
): readonly PendingReviewItem[] {
  const { clauses, nonBusiness, unknownSurfaces, understood } = result.pipeline
  const failed = clauses.filter(hasFailed)
  if (failed.length === 0) return []

  // Holds only when exactly one of the clauses handed in has failed and some message is
  // contradictory. With two failed clauses it is false for both, whatever the contradictions.
  const isSoftwareFault = failed.length === 1 && result.pipeline.contradictoryMessages.length > 0
  const planned = nonBusiness.filter(({ reasonCode }) => reasonCode === 'non-order-command')
  const plannedMessageIds = new Set(planned.map(({ sourceMessageId }) => sourceMessageId))
  const trailingNoise = new Set(unknownSurfaces.filter(isTrailingNoise).map(rangeKey))
  const messages = new Map(understood.map((message) => [message.sourceMessageId, message]))
  const ordersOfMessages = ordersByMessage(orders)
  // A message without an understood entry gets no frames, and its failed clauses still go through
  // the same steps.
  const framesById = (id: string) => framesByTokenId(messages.get(id)?.roleFrame ?? NO_FRAMES)
  // Failed clauses by message, each without a title that belongs to the next one. Their words
  // count as taken, so that one open clause does not draw in the words of another. The range of
  // the clause at hand is in the list as well.
  const openRanges = listsByKey(
    failed.map(({ sourceMessageId: id, sourceRange }) => [
      [id],
      withoutNextTitle(sourceRange, framesOfMessage(framesById(id))),
    ]),
  )

  return failed.flatMap((clause) => {
    const message = messages.get(clause.sourceMessageId)
    const frameByTokenId = framesById(clause.sourceMessageId)
    const issues = atomicReviewIssues(
      clause,
      sourceText,
      frameByTokenId,
      (id) => message && surfacesById(message).get(id),
      isSoftwareFault,
      plannedMessageIds.has(clause.sourceMessageId),
      trailingNoise,
    )
    // Orders are linked by message group, while frames and open ranges go by message id.
    const linkedOrders = ordersOfMessages.get(clause.sourceMessageGroupId) ?? []
    // The widening starts from everything the clause is known to cover: its own range, its unknown
    // words and the words in question, which may lie outside the other two.
    const own = rangeAround([clause.sourceRange, ...ownedRange(clause), ...issues.map(rangeOfIssue)])
    const isBooked = (range: PastedRange): boolean => overlaps(range, placesOfOrders(linkedOrders))
    // The two tests differ for the clause's own words: its open range makes them taken, but not
    // booked. Widening a single group further down needs the looser test, or a price inside the
    // clause's own range would be refused.
    const isTaken = (range: PastedRange): boolean =>
      isBooked(range) || overlaps(range, openRanges.get(clause.sourceMessageId) ?? [])
    const context = contextRanges(clause, frameByTokenId)
    // The order of these steps matters. Rival draws are sought beside the told range, so that must
    // be complete first, and the next title is cut last because the draws may move the end.
    const told = rangeAround([withFreeWords(own, frameByTokenId, isTaken), ...context])
    const draws = rivalDraws(clause, told, frameByTokenId, linkedOrders)
    const business = withoutNextTitle(rangeAround([told, ...draws]), framesOfMessage(frameByTokenId))
    return issues
      .map((issue) => {
        // Only the asked range of the issue grows here. The business was worked out from the range
        // before, and reviewItem joins both again.
        if (!isGroupAmongOrders(issue, clause, linkedOrders)) return issue
        const { start, end } = withFreeWords(rangeOfIssue(issue), frameByTokenId, isBooked)
        return { ...issue, sourceStart: start, sourceEnd: end }
      })
      .map((issue) => reviewItem({ clause, issue, business, context, linkedOrders, sourceText, lineNumber }))
  })
}

const hasFailed = ({ projection }: SemanticClauseOutcome): boolean => !projection.ok

const isTrailingNoise = ({ blocksRecognition, level }: UnknownSurfaceDiagnostic): boolean =>
  !blocksRecognition && level === 'trailing-noise'

/**
 * Offsets count from the start of the pasted text, and the set is looked up by this exact form.
 * Range objects would not do as keys, since a Set compares objects by identity.
 */
const rangeKey = ({ sourceRange: { start, end } }: UnknownSurfaceDiagnostic): string => `${start}:${end}`

type UnderstoodMessage = SemanticPendingDiagnosticContext['pipeline']['understood'][number]

/**
 * Stands in for the role frames of a message that has no understood entry.
 */
const NO_FRAMES: readonly SemanticRoleFrameEntry[] = []

/** What the sender wrote for each token; few checks ask. */
const surfacesById = oncePer(
  ({ candidateIR }: UnderstoodMessage): ReadonlyMap<string, string> =>
    new Map(candidateIR.tokens.map(({ evidenceTokenId, raw }) => [evidenceTokenId, raw])),
)

// One item

interface ItemParts {
  readonly clause: SemanticClauseOutcome
  readonly issue: AtomicReviewIssue
  /** The business that the clause is about. */
  readonly business: PastedRange
  /** The words by which it goes, wherever they stand. */
  readonly context: readonly PastedRange[]
  /**
   * The orders already booked for the clause's message group, possibly none. They are cut off at
   * the edges of the shown range, and their ids go into the item.
   */
  readonly linkedOrders: readonly SemanticOrder[]
  readonly sourceText: string
  readonly lineNumber: LineResolver
}

/**
 * Builds one item from one issue. What the issue brings itself goes first: its detail codes before
 * those of the diagnostic, its prompt before the general reason for its code.
 */
function reviewItem(parts: ItemParts): PendingReviewItem {
  const { clause, issue, business, context, linkedOrders, sourceText, lineNumber } = parts
  const { reasonCode, kind } = issue
  const { failureDiagnostic, sourceMessageRange } = clause
  // Must come first: line, issue text, stored offsets and the shown range all build on the widened
  // range. Cut from the narrower one, the text could end in the middle of a numeral.
  const asked = withWholeNumeral(rangeOfIssue(issue), sourceText)
  const { start: sourceStart, end: sourceEnd } = asked
  const issueText = sourceText.slice(sourceStart, sourceEnd)
  const interpretations = failureDiagnostic?.candidateInterpretations ?? []
  // What is shown spans the question and its business, but only the question and its context are
  // needed. Orders that lie outside the needed part are cut off together with all beyond them.
  const shown = besideOrders(rangeAround([asked, business]), rangeAround([asked, ...context]), linkedOrders)
  return {
    line: lineNumber(sourceStart),
    sourceStart,
    sourceEnd,
    nickname: clause.nickname,
    text: sourceText.slice(sourceMessageRange.start, sourceMessageRange.end),
    kind,
    reviewStatus: '待人工核查',
    reviewReasonCode: reasonCode,
    reviewDetailReasonCodes: issue.detailReasonCodes ?? failureDiagnostic?.reasonCodes ?? [],
    reviewReason: issue.prompt ?? issueReason(issueText, reasonCode),
    issueText,
    issueSourceStart: sourceStart,
    issueSourceEnd: sourceEnd,
    businessSourceRange: withLine(withWholeNumeral(shown, sourceText), lineNumber),
    reviewGroupId: clause.clauseId,
    linkedOrderIds: idsOfOrders(linkedOrders),
    candidateInterpretations: interpretations.map(({ role, value }) => `${role}:${value}`),
    conflictingBetTypes: interpretations.filter(({ role }) => role === 'gameplay').map(({ value }) => value),
  }
}

/** 四十九 is read as 49, which is a character shorter. */
function withWholeNumeral({ start, end }: PastedRange, sourceText: string): PastedRange {
  // Looks at the two characters around an edge. With an end between 四十 and 九 the pair is 十九, so
  // the end moves on by one. At either end of the text there is only one character, which cannot
  // match.
  const isCutAt = (offset: number) => WITHIN_NUMERAL.test(sourceText.slice(Math.max(0, offset - 1), offset + 1))
  return { start: isCutAt(start) ? start - 1 : start, end: isCutAt(end) ? end + 1 : end }
}

/**
 * Pairs that an edge may not part: 二, 三 or 四 before 十, and a digit after 零, 〇 or 十. Without the g
 * flag, test keeps no position between calls.
 */
const WITHIN_NUMERAL = /[二三四]十|[零〇十][一二三四五六七八九]/u

/** 二连肖鼠牛10 虎兔龙20: among orders of its play, a group is told by its price too. */
function isGroupAmongOrders(
  issue: AtomicReviewIssue,
  { failureDiagnostic }: SemanticClauseOutcome,
  orders: readonly SemanticOrder[],
): boolean {
  if (!hasDetail(issue, 'fixed-group-size-mismatch')) return false
  // Takes the values of all understood roles, not just of the play; one that equals the bet type
  // of a linked order is enough. Without a diagnostic there is nothing to compare and the answer
  // is false.
  const plays = failureDiagnostic?.understoodRoles.flatMap(({ normalizedValues }) => normalizedValues)
  return orders.some(({ betType }) => plays?.includes(betType))
}

/**
 * Without the orders around what is needed. One between must be shown whole: in part it cannot be told from what is open,
 * and comes back to the user once it is booked.
 */
function besideOrders(shown: PastedRange, needed: PastedRange, orders: readonly SemanticOrder[]): PastedRange {
  // Say 0 to 20 is shown and 10 to 14 needed. An order at 2 to 6 ends before 10, so the start
  // becomes 6; one at 16 to 18 starts behind 14, so the end becomes 16. What remains is 6 to 16.
  const inside = sharing(shown, placesOfOrders(orders))
  const before = inside.filter(({ end }) => end <= needed.start)
  const behind = inside.filter(({ start }) => start >= needed.end)
  // Of several orders on one side, the one nearest to the needed part sets the edge. With none,
  // the shown edge stays.
  const start = Math.max(shown.start, ...before.map((order) => order.end))
  const end = Math.min(shown.end, ...behind.map((order) => order.start))
  // Orders that reach into the needed part are neither before nor behind it. They are joined in
  // whole, so the result may be wider than what was shown: with an order at 12 to 24, the range
  // above would end at 24.
  return rangeAround([{ start, end }, ...inside.filter((order) => !before.includes(order) && !behind.includes(order))])
}

// All questions about a message share them.
const idsOfOrders = oncePer((orders: readonly SemanticOrder[]) => orders.map(({ id }) => id))

/**
 * The line is that of the start, even where the range runs over several lines.
 */
const withLine = ({ start, end }: PastedRange, lineNumber: LineResolver): ReviewSourceRange => ({
  start,
  end,
  line: lineNumber(start),
})

/** The clause with the unknown words that belong to it. */
function ownedRange({ failureDiagnostic, sourceMessageRange }: SemanticClauseOutcome): readonly PastedRange[] {
  const owned = failureDiagnostic?.ownedSourceRange
  // A list rather than undefined, so that the caller can spread it without a check.
  if (!owned) return []
  // The owned range counts from the start of the message, the others from the start of the pasted
  // text. In a message that starts at 8, an owned range of 2 to 5 becomes 10 to 13.
  return [{ start: owned.start + sourceMessageRange.start, end: owned.end + sourceMessageRange.start }]
}

/** 18各0。平特狗: a title at the end of a clause is that of what it touches. */
function withoutNextTitle(range: PastedRange, frames: readonly SemanticRoleFrameEntry[]): PastedRange {
  // Counts the frames that start before the end of the range, which relies on frames in text
  // order. The last of them is the candidate. If there is none, the index is -1, the title is
  // undefined and the range comes back unchanged.
  const next = countWhile(frames, ({ sourceRange }) => sourceRange.start < range.end)
  const title = frames[next - 1]
  // The title must end exactly where the range ends, and a selection must start right there. In
  // 18各0。平特狗, with 平特 as title at 5 to 7 and 狗 at 7, a range of 0 to 7 shrinks to 0 to 5. A title
  // that starts the range stays, as cutting it would leave nothing.
  const isNext =
    title?.role === 'gameplay' &&
    title.sourceRange.start > range.start &&
    title.sourceRange.end === range.end &&
    frames[next]?.role === 'selection' &&
    frames[next]?.sourceRange.start === range.end
  return isNext ? { start: range.start, end: title.sourceRange.start } : range
}

/** 二连肖鼠牛10 虎兔龙20: the 20 is no price yet, but it belongs to the signs in question and to nothing else. */
function withFreeWords(
  own: PastedRange,
  frameByTokenId: ReadonlyMap<string, SemanticRoleFrameEntry>,
  isTaken: (range: PastedRange) => boolean,
): PastedRange {
  const isFree = (frame: SemanticRoleFrameEntry): boolean => {
    // Anything that does not start before the own range is judged as a price. In the example 20
    // stands behind 虎兔龙 and must tell a price, while a word in front must be a draw, a play or the
    // beginning of a title.
    const isBefore = frame.sourceRange.start < own.start
    const mayBelong = isBefore ? HEADING_ROLES.has(frame.role) || isTitlePrefix(frame) : tellsPrice(frame)
    return mayBelong && !isTaken(frame.sourceRange)
  }
  return withOwnWords(own, framesOfMessage(frameByTokenId), isFree)
}

/** Draw and play stand above what is played, a price behind it. */
const HEADING_ROLES: ReadonlySet<SemanticFrameRole> = new Set(['region', 'gameplay'])

/** The words of the message by which the clause goes. */
function contextRanges(
  { failureDiagnostic, sourceMessageRange }: SemanticClauseOutcome,
  frameByTokenId: ReadonlyMap<string, SemanticRoleFrameEntry>,
): readonly PastedRange[] {
  if (!failureDiagnostic) return []
  // Ids without a frame drop out here, because flatMap flattens the empty list. Frames outside the
  // clause's message go too, so the context cannot stretch the shown range into another message.
  return Array.from(contextTokenIds(failureDiagnostic))
    .flatMap((id) => frameByTokenId.get(id) ?? [])
    .filter((frame) => !isTitlePrefix(frame) && liesWithin(frame.sourceRange, sourceMessageRange))
    .map(({ sourceRange }) => sourceRange)
}

/** 01各10老澳，香港 above 02各5: whoever answers must see the draws, and can take out the wrong one. */
function rivalDraws(
  { failureDiagnostic }: SemanticClauseOutcome,
  told: PastedRange,
  frameByTokenId: ReadonlyMap<string, SemanticRoleFrameEntry>,
  orders: readonly SemanticOrder[],
): readonly PastedRange[] {
  if (!failureDiagnostic || !hasDrawConflict(failureDiagnostic)) return []
  // A draw that lies wholly within a booked order belongs to that order and is no rival here.
  return regionsBeside(framesOfMessage(frameByTokenId), told).filter(
    (region) => !orders.some((order) => liesWithin(region, placeOf(order))),
  )
}

// Many items

/** One item where several clauses ask the same, the widest questions first. */
export function normalizePendingClassified(
  result: SemanticPendingDiagnosticContext,
  pendingReviews: readonly PendingReviewItem[],
  sourceText: string,
  lineNumber: LineResolver,
): readonly PendingReviewItem[] {
  if (pendingReviews.length === 0) return pendingReviews
  // Taken from all clauses of the pipeline, so a question can be traced back to its clause by
  // reviewGroupId.
  const clauseRanges = new Map(result.pipeline.clauses.map(({ clauseId, sourceRange }) => [clauseId, sourceRange]))
  // Reducing without a first value would throw on an empty list, but each group holds at least the
  // item that opened it.
  const merged = equalQuestions(pendingReviews, clauseRanges).map((items) =>
    items.reduce((kept, item) => mergedItem(kept, item, lineNumber)),
  )
  // Wider questions come first; at equal width, ambiguities come last, since true counts as 1. The
  // sort is stable, so other ties keep their order. The next step keeps the earlier of two like
  // questions, so this order decides which one stays, and it is also the order of the result.
  const sorted = merged.toSorted((a, b) => lengthOf(b) - lengthOf(a) || Number(isAmbiguity(a)) - Number(isAmbiguity(b)))
  // Marks are judged after the covered items are gone, so a mark yields only to a number that is
  // still asked about.
  return withoutStrayMarks(withoutCoveredItems(sorted), sourceText)
}

const lengthOf = ({ issueSourceStart, issueSourceEnd }: PendingReviewItem): number => issueSourceEnd - issueSourceStart

const isAmbiguity = ({ reviewReasonCode }: PendingReviewItem): boolean => reviewReasonCode === 'semantic-ambiguity'

/** Copies of a clause for several regions ask the same about the same characters. */
function equalQuestions(
  items: readonly PendingReviewItem[],
  clauseRanges: ReadonlyMap<string, PastedRange>,
): readonly (readonly PendingReviewItem[])[] {
  const questions: PendingReviewItem[][] = []
  // Holds the same arrays as the list above, by place. Pushing into a group found here therefore
  // also fills the one that is returned, and groups keep the order in which they first came up.
  const questionsAt = new Map<string, PendingReviewItem[][]>()
  for (const item of items) {
    const place = `${item.issueSourceStart}:${item.issueSourceEnd}`
    const here = questionsAt.get(place) ?? []
    // Compared with the first item of a group only, which is also the one whose wording survives
    // the merge.
    const equal = here.find(([first]) => first && asksTheSame(first, item) && mayBeOneClause(first, item, clauseRanges))
    if (equal) {
      equal.push(item)
    } else {
      const question = [item]
      questions.push(question)
      questionsAt.set(place, [...here, question])
    }
  }
  return questions
}

/**
 * Interpretations, conflicting plays and linked orders may differ between such copies, as
 * mergedItem unites them. The kind is not compared either; that of the first item stays.
 */
const asksTheSame = (a: PendingReviewItem, b: PendingReviewItem): boolean =>
  a.nickname === b.nickname &&
  a.text === b.text &&
  a.reviewReasonCode === b.reviewReasonCode &&
  a.reviewReason === b.reviewReason &&
  areEqual(a.reviewDetailReasonCodes, b.reviewDetailReasonCodes)

function mayBeOneClause(
  a: PendingReviewItem,
  b: PendingReviewItem,
  clauseRanges: ReadonlyMap<string, PastedRange>,
): boolean {
  // Two different clauses are held apart only when both ranges are known and do not overlap. A
  // missing range does not stand in the way of a merge.
  const [first, second] = [clauseRanges.get(a.reviewGroupId), clauseRanges.get(b.reviewGroupId)]
  return a.reviewGroupId === b.reviewGroupId || !first || !second || overlaps(first, [second])
}

/**
 * Order counts: the same codes in another order are not equal.
 */
const areEqual = (a: readonly string[], b: readonly string[]): boolean =>
  a.length === b.length && a.every((value, index) => value === b[index])

/**
 * The merged item keeps the clause id of the first, and the search for covered items goes by that
 * id. The line is looked up again because the joined business may start earlier.
 */
const mergedItem = (kept: PendingReviewItem, item: PendingReviewItem, lineNumber: LineResolver): PendingReviewItem => ({
  ...kept,
  businessSourceRange: withLine(rangeAround([kept.businessSourceRange, item.businessSourceRange]), lineNumber),
  linkedOrderIds: union(kept.linkedOrderIds, item.linkedOrderIds),
  candidateInterpretations: union(kept.candidateInterpretations, item.candidateInterpretations),
  conflictingBetTypes: union(kept.conflictingBetTypes, item.conflictingBetTypes),
})

/**
 * Items that share one list of order ids skip the copying and go on sharing it. Otherwise values
 * keep the order of first appearance: a, b joined with b, c gives a, b, c.
 */
const union = (kept: readonly string[], added: readonly string[]): readonly string[] =>
  kept === added ? kept : [...new Set([...kept, ...added])]

/** A question that lies over an earlier one of its clause and says nothing new. */
function withoutCoveredItems(sorted: readonly PendingReviewItem[]): readonly PendingReviewItem[] {
  const earlierByClause = new Map<string, PendingReviewItem[]>()
  return sorted.filter((item) => {
    const earlier = earlierByClause.get(item.reviewGroupId) ?? []
    // A partial overlap is enough. Since wider items come first, the narrower one is dropped.
    const isCovered = earlier.some(
      (other) => overlaps(rangeOfItem(other), [rangeOfItem(item)]) && saysTheSame(other, item),
    )
    // Recorded even when it is dropped, so later items are compared with it as well.
    earlier.push(item)
    earlierByClause.set(item.reviewGroupId, earlier)
    return !isCovered
  })
}

const rangeOfItem = ({ issueSourceStart, issueSourceEnd }: PendingReviewItem): PastedRange => ({
  start: issueSourceStart,
  end: issueSourceEnd,
})

/**
 * Stricter than asksTheSame about interpretations, because a covered item is dropped without its
 * own being merged in. Nickname and text are left out, as both items carry the same clause id.
 */
const saysTheSame = (a: PendingReviewItem, b: PendingReviewItem): boolean =>
  a.reviewReasonCode === b.reviewReasonCode &&
  a.reviewReason === b.reviewReason &&
  areEqual(a.reviewDetailReasonCodes, b.reviewDetailReasonCodes) &&
  areEqual(a.candidateInterpretations, b.candidateInterpretations)

/** =50: where the number is in question already, its sign needs no question of its own. */
function withoutStrayMarks(items: readonly PendingReviewItem[], sourceText: string): readonly PendingReviewItem[] {
  const numbers = items.filter(({ reviewReasonCode }) => reviewReasonCode === 'invalid-number-token')
  const numberStarts = new Set(numbers.map(({ issueSourceStart }) => issueSourceStart))
  const numberEnds = new Set(numbers.map(({ issueSourceEnd }) => issueSourceEnd))
  // Beside means touching. In =50 at 5 to 8, the sign ends at 6 and the number starts at 6, so the
  // sign is dropped; with a blank between them it would stay.
  const isBesideNumber = ({ issueSourceStart, issueSourceEnd }: PendingReviewItem): boolean =>
    numberEnds.has(issueSourceStart) || numberStarts.has(issueSourceEnd)
  return items.filter((item) => !(isAmbiguity(item) && isNumberMark(item, sourceText) && isBesideNumber(item)))
}

/**
 * Either nothing but equals signs or tildes, or one single letter of any script right before a
 * digit. At the end of the text charAt gives an empty string, which is no digit.
 */
const isNumberMark = ({ issueText, issueSourceEnd }: PendingReviewItem, sourceText: string): boolean =>
  EQUALS_OR_TILDES.test(issueText) || (/^\p{L}$/u.test(issueText) && /[0-9]/.test(sourceText.charAt(issueSourceEnd)))

const EQUALS_OR_TILDES = /^[=＝~～]+$/u

// One message again

/** By message id, for the messages with failed clauses. */
export function createSemanticPendingDiagnosticContextIndex(
  result: CompletedPrimaryRecognition,
): ReadonlyMap<string, SemanticPendingDiagnosticContext> {
  const { clauses, contradictoryMessages, nonBusiness, unknownSurfaces, understood } = result.pipeline
  // Messages without a failed clause get no entry, and the contexts hold failed clauses only.
  const failed = listsByKey(clauses.filter(hasFailed).map((clause) => [[clause.sourceMessageId], clause]))
  const chat = listsByKey(
    nonBusiness.map(({ sourceMessageId, reasonCode }) => [[sourceMessageId], { sourceMessageId, reasonCode }]),
  )
  const understoodById = listsByKey(understood.map((message) => [[message.sourceMessageId], message]))
  const unknownWithin = createSourceRangeContainmentIndex(unknownSurfaces, ({ sourceRange }) => sourceRange)
  return new Map(
    Array.from(failed, ([sourceMessageId, ofMessage]) => [
      sourceMessageId,
      {
        pipeline: {
          clauses: ofMessage,
          contradictoryMessages,
          nonBusiness: chat.get(sourceMessageId) ?? [],
          // All of them lie in the same message.
          unknownSurfaces: unknownWithin(ofMessage.slice(0, 1).map((clause) => clause.sourceMessageRange)),
          understood: (understoodById.get(sourceMessageId) ?? []).map(withoutReadings),
        },
      },
    ]),
  )
}

/** A context may wait long for its turn, so it holds no more than it needs. */
const withoutReadings = (message: SemanticMessageUnderstanding): UnderstoodMessage => ({
  sourceMessageId: message.sourceMessageId,
  roleFrame: message.roleFrame,
  candidateIR: { tokens: message.candidateIR.tokens.map(({ evidenceTokenId, raw }) => ({ evidenceTokenId, raw })) },
})

/** The items of one message again, once its clauses were looked at more closely. */
export function renderSemanticPendingDiagnosticMessage(
  context: SemanticPendingDiagnosticContext,
  clauses: readonly SemanticClauseOutcome[],
  sourceText: string,
  orders: readonly SemanticOrder[],
  lineNumber: LineResolver = createSemanticSourceLineResolver(sourceText),
): readonly PendingReviewItem[] {
  // A new object, so the kept context stays as it was and can be rendered again. Both steps below
  // must get it: with the former clauses, a new clause id would have no range, and questions of
  // separate clauses could be merged.
  const refined = { pipeline: { ...context.pipeline, clauses } }
  const pendingReviews = pendingClassified(refined, sourceText, orders, lineNumber)
  return normalizePendingClassified(refined, pendingReviews, sourceText, lineNumber)
}
