/*
 * Draws one open question as a row: its text with the doubtful parts marked, the reasons, and a
 * button for each place a reason is about. `reasonsOf` first gathers the issues of the item into
 * distinct reasons, and the first of them also decides where the text itself leads. Each press
 * ends in `show` with a place that carries the step of its issue, so the caller can move on from
 * there.
 */
import { html, nothing, type TemplateResult } from 'lit-html'
import type { DraftPendingItem } from '../../ledger/records/workspace-records'
import { breakable } from '../controls/line-breaks'
import type { PendingWay, TextRange } from './entry-state'
import { placeButton, type ShowPlace, type SourcePlace } from './recognised-pieces'

interface PendingRowContext extends Pick<PendingWay, 'stepOf'> {
  /** The place of the question among those that are shown. */
  readonly index: number
  /**
   * The whole text of the entry, which the ranges of items and issues count into.
   */
  readonly text: string
  readonly attachmentEditor: TemplateResult | undefined
  readonly show: ShowPlace
}

/** A question with its places. */
export function pendingRow(item: DraftPendingItem, context: PendingRowContext): TemplateResult {
  const { index, text, attachmentEditor, show } = context
  // An empty string counts as missing here, so the body falls through to the cut from the text and
  // then to the fixed wording.
  const body = item.sourceText || text.slice(item.start, item.end) || '原文待确认'
  const reasons = reasonsOf(item, context)
  const place = reasons[0]?.place ?? placeOf(item)
  const name = `待确认 ${item.presentation?.text || body}。定位问题原文`
  const press = ({ target }: Event): void => {
    // Presses on buttons bubble up to the row. Without this check a button for the second place
    // would be followed by a jump to the first, and a press in the attachment editor would lead
    // away from it.
    const hasOwnPurpose = target instanceof Element && target.closest('button, .attachment-editor')
    if (!hasOwnPurpose) show(place) // the empty space beside the buttons
  }
  return html`
    <div class="pending-row" data-pending-index=${index} @click=${press}>
      ${placeButton(place, snippet(item, body), show, name)}
      <p class="reasons"><span class="caption">原因</span> ${reasons.map((reason, at) => [at ? '；' : nothing, reasonView(reason, context)])}</p>
      ${attachmentEditor}
    </div>`
}

/** The text with its doubtful parts marked. */
function snippet({ presentation }: DraftPendingItem, body: string): unknown {
  if (!presentation) return breakable(body)
  const { segments, beforeIssue, issueText, afterIssue } = presentation
  // Segments, where there are some, win over the three parts before, in and after the issue. A
  // segment is marked if at least one issue refers to it.
  if (segments?.length) return segments.map(({ text, issueIds }) => (issueIds.length ? marked(text) : breakable(text)))
  return html`${breakable(beforeIssue)}${issueText ? marked(issueText) : nothing}${breakable(afterIssue)}`
}

const marked = (text: string): TemplateResult => html`<mark>${breakable(text)}</mark>`

interface Reason {
  readonly reason: string
  /** Where its button leads. */
  readonly place: SourcePlace
  /** All that it is about. */
  readonly places: readonly SourcePlace[]
}

/** What is asked about an item, equal reasons only once. */
function reasonsOf(item: DraftPendingItem, { index, stepOf }: PendingRowContext): readonly Reason[] {
  // An item without reviewed issues is treated as having a single one, made of its own reason and
  // range.
  const ownRange = item.presentation?.issueRange ?? item
  const own = { reason: item.reason, sourceRange: ownRange, sourceRanges: [ownRange] }
  const reasons = new Map<string, Reason>()
  for (const [issueIndex, issue] of (item.review?.issues?.length ? item.review.issues : [own]).entries()) {
    const target = stepOf(index, issueIndex)
    // A blank reason gets the general wording before the comparison, so two blank ones also become
    // one.
    const reason = issue.reason.trim() || '待确认'
    // The first issue with a reason sets where its button leads; later ones only add places. The
    // same reason at 3-5 and at 9-11 gives one entry that leads to 3-5 and lists both, each with
    // its own step.
    const { place = placeOf(issue.sourceRange, target), places = [] } = reasons.get(reason) ?? {}
    const more = issue.sourceRanges.map((range) => placeOf(range, target))
    reasons.set(reason, { reason, place, places: [...places, ...more] })
  }
  return [...reasons.values()]
}

function reasonView({ reason, place, places }: Reason, { text, show }: PendingRowContext): TemplateResult {
  const button = placeButton(place, reason, show, `${reason}。定位问题内容`)
  // A single place is already reached by the reason's own button.
  if (places.length < 2) return button

  const each = places.map((one, index) => {
    // Two places are told apart as front and back, three or more by number, in the order of the
    // list and not by their position in the text.
    const name = places.length === 2 ? `${index ? '后' : '前'}面的` : `第${index + 1}处`
    return html`${index ? ' / ' : nothing}${placeButton(one, name + text.slice(one.start, one.end), show)}`
  })
  return html`${button}<span role="group" aria-label="分别定位">（${each}）</span>`
}

/**
 * A target of -1 stands for a place that belongs to no step.
 */
const placeOf = ({ start, end }: TextRange, target = -1): SourcePlace => ({ start, end, label: 'pending', target })

/** A picture or another attachment, whose text the user can type in. */
export const isAttachmentPending = ({ processingKind, reasonCode }: DraftPendingItem): boolean =>
  processingKind === 'non-text' || reasonCode === 'non-text-placeholder'
