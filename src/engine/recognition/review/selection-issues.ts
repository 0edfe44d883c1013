// Not built yet.
import type { AtomicReviewIssue, ClauseReview, ReviewFindings } from './review-frames'

/** Numbers, zodiacs and plays that cannot stand. */

/** 50, or 7头. */
export function collectInvalidSelectionIssues(
  review: ClauseReview,
  found: ReviewFindings,
): readonly AtomicReviewIssue[] {
  return []
}

/** 05.05 in one group. */
export function collectDuplicateSelectionIssues(
  review: ClauseReview,
  found: ReviewFindings,
): readonly AtomicReviewIssue[] {
  return []
}

/** Two plays for the same numbers. */
export function collectGameplayConflictIssues(
  review: ClauseReview,
  found: ReviewFindings,
): readonly AtomicReviewIssue[] {
  return []
}
