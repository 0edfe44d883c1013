// Not built yet.
import type { AtomicReviewIssue, ClauseReview, ReviewFindings } from './review-frames'

/** What the sender asks to change, where no order can be made of it. */

/** 先停 or 再加: is the order to wait, or to grow? */
export function collectActionIssues(review: ClauseReview, found: ReviewFindings): readonly AtomicReviewIssue[] {
  return []
}

/** 撤 without saying what. */
export function collectCancellationIssues(review: ClauseReview, found: ReviewFindings): readonly AtomicReviewIssue[] {
  return []
}

/** 改成20 behind a price. */
export function collectPriceAmendmentIssues(review: ClauseReview, found: ReviewFindings): readonly AtomicReviewIssue[] {
  return []
}
