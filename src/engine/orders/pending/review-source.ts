// Not built yet.
import type { ReviewSourcePresentation } from '../wire-records'
import type { ManualOrderDraft } from './manual-order-drafts'

/** The text shown for an open item, with its doubtful part. */
export function reviewSourcePresentation(
  source: string,
  draft: ManualOrderDraft,
  declarantNickname: string = draft.observed.nickname,
): ReviewSourcePresentation {
  const text = draft.observed.sourceText
  return {
    text,
    beforeIssue: '',
    issueText: '',
    afterIssue: text,
    segments: [{ text, start: 0, end: 0, issueIds: [] }],
  }
}
