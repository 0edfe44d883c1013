import type { FormalOrder, PendingReviewIssue, ReviewTextSegment } from '../../engine/orders/wire-records'
import type { RangeMap } from '../engine-access/presentation-patterns'
import type { RecognisedOrder } from '../records/order-records'
import type { DraftPendingItem, DraftPendingReview } from '../records/workspace-records'

export type { RecognitionView } from '../records/workspace-records'

/** What it takes to carry an item of the engine back into the user's text. */
export interface RecognisedText {
  readonly source: string
  readonly mapRange: RangeMap
  readonly originalCreatedAt?: string
}

export function remapOrder(order: FormalOrder, text: RecognisedText): RecognisedOrder {
  return remap(order, text)
}

export function remapPending(item: DraftPendingItem, text: RecognisedText): DraftPendingItem {
  const { sourceRange, presentation } = item
  const review = item.review && remapReview(item.review, text)
  return {
    ...remap(item, text),
    ...(sourceRange && { sourceRange: remapRange(sourceRange, text) }),
    ...(presentation && { presentation: remapPresentation(presentation, review?.issues ?? [], text) }),
    ...(review && { review }),
  }
}

type Range = Pick<RecognisedOrder, 'start' | 'end'>

const remapRange = <Found extends Range>(range: Found, { mapRange }: RecognisedText): Found => ({
  ...range,
  ...mapRange(range.start, range.end),
})

const textAt = ({ source }: RecognisedText, { start, end }: Range): string => source.slice(start, end)

/** What orders and questions have in common. */
function remap<Item extends Range & Pick<DraftPendingItem, 'sourceGroupRange'>>(
  item: Item,
  text: RecognisedText,
): Item {
  const range = text.mapRange(item.start, item.end)
  const group = item.sourceGroupRange && remapRange(item.sourceGroupRange, text)
  const { originalCreatedAt } = text
  return {
    ...item,
    ...range,
    sourceText: textAt(text, range),
    ...(group && { sourceGroupText: textAt(text, group), sourceGroupRange: group }),
    ...(originalCreatedAt !== undefined && { originalCreatedAt }),
  }
}

function remapReview(review: DraftPendingReview, text: RecognisedText): DraftPendingReview {
  const { sourceRange, businessSourceRange, issues } = review
  return {
    ...review,
    sourceRange: remapRange(sourceRange, text),
    ...(businessSourceRange && { businessSourceRange: remapRange(businessSourceRange, text) }),
    ...(issues && {
      issues: issues.map((issue) => ({
        ...issue,
        sourceRange: remapRange(issue.sourceRange, text),
        sourceRanges: issue.sourceRanges.map((range) => remapRange(range, text)),
      })),
    }),
  }
}

type Presentation = NonNullable<DraftPendingItem['presentation']>

/** Shows what the sender wrote, not what a preset made of it. Without ranges nobody can tell where it stands. */
function remapPresentation(
  presentation: Presentation,
  issues: readonly PendingReviewIssue[],
  text: RecognisedText,
): Presentation {
  if (!presentation.sourceRange || !presentation.issueRange) return presentation

  const sourceRange = remapRange(presentation.sourceRange, text)
  const issueRange = remapRange(presentation.issueRange, text)
  return {
    ...presentation,
    text: textAt(text, sourceRange),
    beforeIssue: textAt(text, { start: sourceRange.start, end: issueRange.start }),
    issueText: textAt(text, issueRange),
    afterIssue: textAt(text, { start: issueRange.end, end: sourceRange.end }),
    segments: issueSegments(text.source, sourceRange, issues),
    sourceRange,
    issueRange,
  }
}

/** The stretch of a text, cut wherever one of its questions begins or ends. */
export function issueSegments(
  text: string,
  range: { readonly start: number; readonly end: number },
  issues: readonly PendingReviewIssue[],
): readonly ReviewTextSegment[] {
  const marks = issues.flatMap(({ id, sourceRanges }) =>
    sourceRanges
      .filter(({ start, end }) => range.start <= start && start < end && end <= range.end)
      .map(({ start, end }) => ({ id, start, end })),
  )
  const cuts = [...new Set([range, ...marks].flatMap(({ start, end }) => [start, end]))].toSorted((a, b) => a - b)
  const segmentAt = new Map(cuts.map((cut, index) => [cut, index]))
  const idsOf = cuts.slice(1).map(() => new Set<string>())
  for (const { id, start, end } of marks) {
    for (const ids of idsOf.slice(segmentAt.get(start), segmentAt.get(end))) ids.add(id)
  }
  return idsOf.map((ids, index) => {
    const [start = 0, end = 0] = cuts.slice(index, index + 2)
    return { text: text.slice(start, end), start, end, issueIds: [...ids] }
  })
}
