import {
  type DocumentRange,
  type DraftContinuation,
  overlaps,
  type RetainedRange,
  type Slot,
} from '../records/continuation-records'
import type { DraftPendingItem, DraftPendingReview } from '../records/workspace-records'
import { issueSegments } from './recognised-items'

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
  const issue = item.review?.sourceRange ?? presentation?.issueRange ?? item
  const slot = onlyPart(slots, presentation?.sourceRange ?? item) ?? onlyPart(slots, issue)
  if (!slot) return item

  const place = shown(slot, { start: item.start, end: item.end })
  const body = { start: slot.editorStart, end: slot.editorEnd }
  const display = { start: slot.displayStart ?? slot.editorStart, end: slot.editorEnd }
  const review = item.review && shownReview(item.review, slot, display)
  const issueRange = review?.sourceRange ?? (presentation?.issueRange ? shown(slot, presentation.issueRange) : place)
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
        text: textAt(retained, display),
        beforeIssue: textAt(retained, { start: display.start, end: issueRange.start }),
        issueText: textAt(retained, issueRange),
        afterIssue: textAt(retained, { start: issueRange.end, end: display.end }),
        segments: issueSegments(retained, display, review?.issues ?? []),
        sourceRange: display,
        issueRange: { start: issueRange.start, end: issueRange.end },
      },
    }),
  }
}

function onlyPart(slots: readonly Slot[], range: DocumentRange): Slot | undefined {
  const [slot, ...others] = slots.filter((part) => overlaps(part, range))
  return others.length ? undefined : slot
}

const textAt = (text: string, { start, end }: RetainedRange): string => text.slice(start, end)

/** A place of the message as the part shows it; what lies outside of the part is not shown. */
function shown<Place extends { readonly start: number; readonly end: number }>(slot: Slot, place: Place): Place {
  const inEditor = (offset: number) => Math.min(Math.max(offset, slot.start), slot.end) - slot.start + slot.editorStart
  return { ...place, start: inEditor(place.start), end: inEditor(place.end) }
}

function shownReview(review: DraftPendingReview, slot: Slot, display: RetainedRange): DraftPendingReview {
  const { sourceRange, businessSourceRange, issues } = review
  return {
    ...review,
    sourceRange: shown(slot, sourceRange),
    ...(businessSourceRange && { businessSourceRange: { ...businessSourceRange, ...display } }),
    ...(issues && {
      issues: issues.map((issue) => ({
        ...issue,
        sourceRange: shown(slot, issue.sourceRange),
        sourceRanges: issue.sourceRanges.map((range) => shown(slot, range)),
      })),
    }),
  }
}
