// Not built yet.
import type { AtomicReviewIssue, ClauseReview, ReviewFindings } from './review-frames'

/** Words that nobody could place. */

/** One question for each unknown word of the clause. */
export function collectUnknownEvidenceIssues(
  review: ClauseReview,
  found: ReviewFindings,
): readonly AtomicReviewIssue[] {
  return []
}

/** 1,00: of the unknown words, those that are a damaged amount. */
export function collectInvalidAmountFormatIssues(
  review: ClauseReview,
  found: ReviewFindings,
): readonly AtomicReviewIssue[] {
  return []
}

/** The unknown words, then what stands open inside and beside the clause. */
export function collectPeripheralReviewIssues(
  review: ClauseReview,
  found: ReviewFindings,
): readonly AtomicReviewIssue[] {
  return []
}
