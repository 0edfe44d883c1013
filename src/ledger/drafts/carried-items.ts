import type { FormalOrder, PendingReviewIssue, ReviewTextSegment } from '../../engine/orders/wire-records'
import type { RangeMap } from '../engine-access/presentation-patterns'
import {
  type DocumentRange,
  type DraftContinuation,
  overlaps,
  type RetainedRange,
  type Slot,
} from '../records/continuation-records'
import type { RecognisedOrder } from '../records/order-records'
import type { DraftPendingItem, DraftPendingReview } from '../records/workspace-records'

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
  const review = item.review && movedReview(item.review, (range) => remapRange(range, text))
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

const textAt = (text: string, { start, end }: Range): string => text.slice(start, end)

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
    sourceText: textAt(text.source, range),
    ...(group && { sourceGroupText: textAt(text.source, group), sourceGroupRange: group }),
    ...(originalCreatedAt !== undefined && { originalCreatedAt }),
  }
}

/** The questions of an item, each of their places carried along. */
function movedReview(
  review: DraftPendingReview,
  move: <Place extends Range>(place: Place) => Place,
): DraftPendingReview {
  const { sourceRange, businessSourceRange, issues } = review
  return {
    ...review,
    sourceRange: move(sourceRange),
    ...(businessSourceRange && { businessSourceRange: move(businessSourceRange) }),
    ...(issues && {
      issues: issues.map((issue) => ({
        ...issue,
        sourceRange: move(issue.sourceRange),
        sourceRanges: issue.sourceRanges.map((range) => move(range)),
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
  return { ...presentation, ...textsAround(text.source, sourceRange, issueRange, issues) }
}

/** A stretch of a text, and what of it is asked about. */
const textsAround = (text: string, sourceRange: Range, issueRange: Range, issues: readonly PendingReviewIssue[]) => ({
  text: textAt(text, sourceRange),
  beforeIssue: text.slice(sourceRange.start, issueRange.start),
  issueText: textAt(text, issueRange),
  afterIssue: text.slice(issueRange.end, sourceRange.end),
  segments: issueSegments(text, sourceRange, issues),
  sourceRange,
  issueRange,
})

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

/** What orders and questions have of places and texts; orders lack the last three. */
type Placed = Pick<
  DraftPendingItem,
  'start' | 'end' | 'sourceText' | 'sourceGroupRange' | 'sourceRange' | 'review' | 'presentation'
>

/** An order or question of the message, with its places in the leftovers as they stand in the editor. */
export function continuationDisplayItem<Item extends Placed>(
  item: Item,
  { retained, slots }: Pick<DraftContinuation, 'retained' | 'slots'>,
): Item {
  const { sourceRange, sourceGroupRange, presentation } = item
  // What is shown around a question may reach into another part; the question itself does not.
  const slot = onlyPart(slots, presentation?.sourceRange ?? item) ?? onlyPart(slots, issueRange(item))
  if (!slot) return item

  const place = shown(slot, { start: item.start, end: item.end })
  const body = { start: slot.editorStart, end: slot.editorEnd }
  const display = { start: slot.displayStart ?? slot.editorStart, end: slot.editorEnd }
  const review = item.review && shownReview(item.review, slot, display)
  const asked = review?.sourceRange ?? (presentation?.issueRange ? shown(slot, presentation.issueRange) : place)
  return {
    ...item,
    ...place,
    sourceText: textAt(retained, place),
    ...(sourceRange && { sourceRange: shown(slot, sourceRange) }),
    ...(sourceGroupRange && { sourceGroupRange: body, sourceGroupText: textAt(retained, body) }),
    ...(review && { review }),
    ...(presentation && {
      presentation: {
        ...presentation,
        ...textsAround(retained, display, { start: asked.start, end: asked.end }, review?.issues ?? []),
      },
    }),
  }
}

/** The words that a question is about. */
export const issueRange = ({ review, presentation, sourceRange, start, end }: Placed): DocumentRange =>
  review?.sourceRange ?? presentation?.issueRange ?? sourceRange ?? { start, end }

function onlyPart(slots: readonly Slot[], range: DocumentRange): Slot | undefined {
  const [slot, ...others] = slots.filter((part) => overlaps(part, range))
  return others.length ? undefined : slot
}

/** A place of the message as the part shows it; what lies outside of the part is not shown. */
function shown<Place extends { readonly start: number; readonly end: number }>(slot: Slot, place: Place): Place {
  const inEditor = (offset: number) => Math.min(Math.max(offset, slot.start), slot.end) - slot.start + slot.editorStart
  return { ...place, start: inEditor(place.start), end: inEditor(place.end) }
}

function shownReview(review: DraftPendingReview, slot: Slot, display: RetainedRange): DraftPendingReview {
  const { businessSourceRange, ...moved } = movedReview(review, (place) => shown(slot, place))
  return { ...moved, ...(businessSourceRange && { businessSourceRange: { ...businessSourceRange, ...display } }) }
}
