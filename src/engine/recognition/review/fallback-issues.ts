// Not built yet.
import type { AtomicReviewIssue, ClauseReview, ReviewFindings } from './review-frames'

/** The question when no check speaks. */

/** Never without an answer once it is built. */
export function collectFallbackReviewIssues(review: ClauseReview, found: ReviewFindings): readonly AtomicReviewIssue[] {
  return []
}
