// Not built yet.
import type { AtomicReviewIssue, ClauseReview, ReviewFindings } from './review-frames'

/** Groups that do not fit their play, and amounts that fit no group. */

/** 各0. */
export function collectNonPositiveAmountIssues(
  review: ClauseReview,
  found: ReviewFindings,
): readonly AtomicReviewIssue[] {
  return []
}

/** An amount that nobody stakes. */
export function collectUnitPriceLimitIssues(review: ClauseReview, found: ReviewFindings): readonly AtomicReviewIssue[] {
  return []
}

/** 拖 with nothing behind it, or the same number on both sides. */
export function collectBankerDragIssues(review: ClauseReview, found: ReviewFindings): readonly AtomicReviewIssue[] {
  return []
}

/** Two 拖 in a play that has no three pools, or the other way round. */
export function collectUnresolvedPoolIssues(review: ClauseReview, found: ReviewFindings): readonly AtomicReviewIssue[] {
  return []
}

/** Two amounts for the same numbers. */
export function collectAmountScopeIssues(review: ClauseReview, found: ReviewFindings): readonly AtomicReviewIssue[] {
  return []
}

/** 各数 where it is unclear what a number costs. */
export function collectPerNumberPricingIssues(
  review: ClauseReview,
  found: ReviewFindings,
): readonly AtomicReviewIssue[] {
  return []
}

/** Too many, too few, or the wrong kind. */
export function collectSelectionGroupingIssues(
  review: ClauseReview,
  found: ReviewFindings,
): readonly AtomicReviewIssue[] {
  return []
}

/** Everything is there but the amount. */
export function collectMissingAmountIssues(review: ClauseReview, found: ReviewFindings): readonly AtomicReviewIssue[] {
  return []
}
