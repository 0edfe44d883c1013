/*
 * Chooses the stretch of source text shown for an open item and marks the questions in it. It
 * tries the business range, then the placeholder, then the clause around the question, and cuts
 * blanks and the sender's name from the edges. Where the question's range does not fit the source,
 * or falls outside what is left, the observed order's own text is shown without a mark. Segments
 * are cut from the full source with its own offsets, so the draft must belong to that same source.
 */
import type { PastedRange } from '../../language/source-text'
import { liesWithin } from '../../recognition/source-positions'
import type { ReviewSourcePresentation, ReviewTextSegment } from '../wire-records'
import type { ManualOrderDraft } from './manual-order-drafts'
import { reviewIssueKey } from './review-contract'

/** The text shown for an open item, with its doubtful part. */
export function reviewSourcePresentation(
  source: string,
  draft: ManualOrderDraft,
  declarantNickname: string = draft.observed.nickname,
): ReviewSourcePresentation {
  const asked = draft.review.sourceRange
  if (!isRangeOf(source, asked)) return observedText(draft)

  const content = businessAround(source, draft) ?? clauseAround(source, asked)
  // Without any mark that ends a clause the text would be shown whole, and the question be lost in it.
  if (!content) return presentedRange(source, draft, asked.start, asked.end)

  const { start, end } = withoutSenderHead(source, trimmed(source, content), declarantNickname)
  // Cutting the head can cut off the question itself, for instance one about the name in 老王：05各10;
  // the observed text is shown then.
  return liesWithin(asked, { start, end }) ? presentedRange(source, draft, start, end) : observedText(draft)
}

const isRangeOf = (source: string, { start, end }: PastedRange): boolean =>
  0 <= start && start <= end && end <= source.length

/** The business that the question is about, else the placeholder. */
function businessAround(source: string, { review, sourceLocator }: ManualOrderDraft): PastedRange | undefined {
  const placeholder = sourceLocator && { start: sourceLocator.sourceStart, end: sourceLocator.sourceEnd }
  // A range is taken only if it fits the source and holds the whole question; otherwise the next
  // one is tried.
  return [review.businessSourceRange, placeholder].find(
    (range) => range && isRangeOf(source, range) && liesWithin(review.sourceRange, range),
  )
}

/** Nothing where the clause is the whole text. */
function clauseAround(source: string, asked: PastedRange): PastedRange | undefined {
  // The walk starts at the edges of the question, so boundary marks inside it do not cut it.
  let { start, end } = asked
  while (start > 0 && !CLAUSE_BOUNDARIES.has(source.charAt(start - 1))) start -= 1
  while (end < source.length && !CLAUSE_BOUNDARIES.has(source.charAt(end))) end += 1
  // Boundary marks themselves stay outside. In 01各10；老王特码05x，06各10。好 the question 10-13 grows to
  // 6-19, between ； and 。; the comma does not end a clause.
  return start === 0 && end === source.length ? undefined : { start, end }
}

const CLAUSE_BOUNDARIES: ReadonlySet<string> = new Set('\r\n；;。！？!?')

function trimmed(source: string, { start: from, end }: PastedRange): PastedRange {
  // The length left after trimming, counted back from the end of the source, gives the new start:
  // in a source of 5 characters with 2 leading blanks, 5 - 3 = 2.
  const start = source.length - source.slice(from).trimStart().length
  return { start, end: end > start ? start + source.slice(start, end).trimEnd().length : end }
}

/** 老王：01各10 without 老王, who is named beside it. */
function withoutSenderHead(source: string, { start, end }: PastedRange, declarantNickname: string): PastedRange {
  const nickname = declarantNickname.trim()
  const shown = source.slice(start, end)
  // The test for an empty nickname is needed because every text starts with an empty string; a
  // leading colon would then be cut as a head. A name without a colon behind it stays.
  const colon = nickname && shown.startsWith(nickname) ? HEAD_COLON.exec(shown.slice(nickname.length)) : null
  return { start: colon ? start + nickname.length + colon[0].length : start, end }
}

const HEAD_COLON = /^\s*[:：]\s*/u

function observedText({ observed }: ManualOrderDraft): ReviewSourcePresentation {
  const text = observed.sourceText.trim()
  // No position in the source is claimed here: the single segment has 0 for both offsets and no
  // issue.
  return {
    text,
    beforeIssue: '',
    issueText: '',
    afterIssue: text,
    segments: [{ text, start: 0, end: 0, issueIds: [] }],
  }
}

/** A stretch of the source, cut wherever a question begins or ends. */
function presentedRange(source: string, draft: ManualOrderDraft, start: number, end: number): ReviewSourcePresentation {
  const asked = draft.review.sourceRange
  const isInside = liesWithin(asked, { start, end })
  return {
    text: source.slice(start, end),
    beforeIssue: isInside ? source.slice(start, asked.start) : '',
    issueText: isInside ? source.slice(asked.start, asked.end) : '',
    afterIssue: source.slice(isInside ? asked.end : start, end),
    segments: segmentsOf(source, draft, { start, end }),
  }
}

function segmentsOf(source: string, { review }: ManualOrderDraft, shown: PastedRange): readonly ReviewTextSegment[] {
  const marks = review.issues.flatMap((issue) => {
    const issueId = reviewIssueKey(issue)
    // An empty range has no text to mark. Ranges that reach outside the shown stretch are left
    // out, so the cuts cannot go beyond it.
    return issue.sourceRanges
      .filter((range) => range.end > range.start && liesWithin(range, shown))
      .map(({ start, end }) => ({ issueId, start, end }))
  })
  // The shown stretch adds its own edges, so the segments cover it without gaps. The comparison
  // must be numeric, as the default sort would put 10 before 2.
  const cuts = [...new Set([shown, ...marks].flatMap(({ start, end }) => [start, end]))].toSorted((a, b) => a - b)
  const places = new Map(cuts.map((cut, place) => [cut, place]))
  // slice(1) shifts the places by one, so cuts[place] is the cut before end: segment n runs from
  // cut n to cut n + 1.
  const segments = cuts.slice(1).map((end, place) => ({ start: cuts[place] ?? end, end, issueIds: new Set<string>() }))
  for (const { issueId, start, end } of marks) {
    // With the cuts 0, 2, 6, 8, 10 a mark at 6-10 has the places 2 and 4 and so covers segments 2
    // and 3. Where marks overlap, a segment collects several ids.
    for (const { issueIds } of segments.slice(places.get(start), places.get(end))) issueIds.add(issueId)
  }
  return segments.map(({ start, end, issueIds }) => ({
    text: source.slice(start, end),
    start,
    end,
    issueIds: [...issueIds],
  }))
}
