// Not built yet.
import type { ReviewIssueCode } from './review-frames'

/** The text of a question that brings none of its own. */
export function issueReason(issueText: string, reasonCode: ReviewIssueCode): string {
  return ''
}

/** The question that a failed clause comes down to. */
export function reviewReasonCode(reasonCodes: readonly string[]): ReviewIssueCode {
  return 'semantic-ambiguity'
}
