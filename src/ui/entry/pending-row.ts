import { html, nothing, type TemplateResult } from 'lit-html'
import type { PendingNavigationItem } from '../../engine/orders/wire-records'
import type { DraftPendingItem } from '../../ledger/records/workspace-records'
import { breakable } from '../controls/line-breaks'
import type { TextRange } from './entry-state'
import { placeButton, type ShowPlace } from './recognised-pieces'

interface PendingRowContext {
  /** The place of the question among those that are shown. */
  readonly index: number
  /** The way from question to question. */
  readonly targets: readonly PendingNavigationItem[]
  readonly text: string
  readonly attachmentEditor: TemplateResult | undefined
  readonly show: ShowPlace
}

/** A question with its places. */
export function pendingRow(item: DraftPendingItem, context: PendingRowContext): TemplateResult {
  const { index, targets, text, attachmentEditor, show } = context
  const body = item.sourceText || text.slice(item.start, item.end) || '原文待确认'
  const issues = pendingReviewIssues(item)
  const target = targets.findIndex(({ pendingIndex }) => pendingIndex === index)
  const place = { ...placeOf(issues[0]?.sourceRange ?? item), target }
  const name = `待确认 ${item.presentation?.text || body}。定位问题原文`
  const reasons = issues.map((issue, issueIndex) => {
    const issueTarget = targets.findIndex((stop) => stop.pendingIndex === index && stop.issueIndex === issueIndex)
    return html`${issueIndex ? '；' : nothing}${issueView(issue, issueTarget, context)}`
  })
  const press = ({ target }: Event): void => {
    const hasOwnPurpose = target instanceof Element && target.closest('button, .attachment-editor')
    if (!hasOwnPurpose) show(place) // the empty space beside the buttons
  }
  return html`
    <div class="pending-row" data-pending-index=${index} @click=${press}>
      ${placeButton(place, snippet(item, body), show, name)}
      <p class="reasons"><span class="caption">原因</span> ${reasons}</p>
      ${attachmentEditor}
    </div>`
}

/** The text with its doubtful parts marked. */
function snippet({ presentation }: DraftPendingItem, body: string): unknown {
  if (!presentation) return breakable(body)
  const { segments, beforeIssue, issueText, afterIssue } = presentation
  if (segments?.length) return segments.map(({ text, issueIds }) => (issueIds.length ? marked(text) : breakable(text)))
  return html`${breakable(beforeIssue)}${issueText ? marked(issueText) : nothing}${breakable(afterIssue)}`
}

const marked = (text: string): TemplateResult => html`<mark>${breakable(text)}</mark>`

interface ReviewIssue {
  readonly reason: string
  readonly sourceRange: TextRange
  readonly sourceRanges: readonly TextRange[]
}

/** What is asked about an item; there is always something. */
function pendingReviewIssues(item: DraftPendingItem): readonly ReviewIssue[] {
  if (item.review?.issues?.length) return item.review.issues
  const sourceRange = item.presentation?.issueRange ?? { start: item.start, end: item.end }
  return [{ reason: item.reason, sourceRange, sourceRanges: [sourceRange] }]
}

const conciseReviewReason = (reason: string): string => reason.trim() || '待确认'

function issueView(
  { reason, sourceRange, sourceRanges }: ReviewIssue,
  target: number,
  { text, show }: PendingRowContext,
): TemplateResult {
  const shown = conciseReviewReason(reason)
  const button = placeButton({ ...placeOf(sourceRange), target }, shown, show, `${shown}。定位问题内容`)
  if (sourceRanges.length < 2) return button

  const places = sourceRanges.map((range, index) => {
    const name = sourceRanges.length === 2 ? `${index ? '后' : '前'}面的` : `第${index + 1}处`
    const place = placeButton({ ...placeOf(range), target }, name + text.slice(range.start, range.end), show)
    return html`${index ? ' / ' : nothing}${place}`
  })
  return html`${button}<span role="group" aria-label="分别定位">（${places}）</span>`
}

const placeOf = ({ start, end }: TextRange) => ({ start, end, label: 'pending' }) as const

/** A picture or another attachment, whose text the user can type in. */
export const isAttachmentPending = ({ processingKind, reasonCode }: DraftPendingItem): boolean =>
  processingKind === 'non-text' || reasonCode === 'non-text-placeholder'
