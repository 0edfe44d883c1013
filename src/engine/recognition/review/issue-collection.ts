// Not built yet.
import type { SemanticRoleFrameEntry } from '../../readings/message-understanding'
import type { SemanticClauseOutcome } from '../recognition-records'
import { collectActionIssues, collectCancellationIssues, collectPriceAmendmentIssues } from './command-issues'
import { collectFallbackReviewIssues } from './fallback-issues'
import {
  collectAmountScopeIssues,
  collectBankerDragIssues,
  collectMissingAmountIssues,
  collectNonPositiveAmountIssues,
  collectPerNumberPricingIssues,
  collectSelectionGroupingIssues,
  collectUnitPriceLimitIssues,
  collectUnresolvedPoolIssues,
} from './grouping-issues'
import {
  type AtomicReviewIssue,
  type ClauseReview,
  clauseReview,
  type ReviewCheck,
  type ReviewFindings,
} from './review-frames'
import {
  collectDuplicateSelectionIssues,
  collectGameplayConflictIssues,
  collectInvalidSelectionIssues,
} from './selection-issues'
import { collectInvalidAmountFormatIssues } from './unknown-evidence-issues'

/** What holds whatever else is wrong with the clause. */
export const INDEPENDENT_CHECKS: readonly ReviewCheck[] = [
  collectActionIssues,
  collectCancellationIssues,
  collectNonPositiveAmountIssues,
  collectUnitPriceLimitIssues,
  collectInvalidSelectionIssues,
  collectDuplicateSelectionIssues,
]

/** How the parts of the clause fit together. */
export const STRUCTURAL_CHECKS: readonly ReviewCheck[] = [
  collectBankerDragIssues,
  collectUnresolvedPoolIssues,
  collectPriceAmendmentIssues,
  collectAmountScopeIssues,
  collectPerNumberPricingIssues,
  collectSelectionGroupingIssues,
  collectMissingAmountIssues,
  collectGameplayConflictIssues,
]

/** Independent too, but heard last: the structural checks ask what was found before them. */
export const CLOSING_CHECKS: readonly ReviewCheck[] = [collectInvalidAmountFormatIssues]

/** The questions about one failed clause, each once, in text order. */
export function atomicReviewIssues(
  clause: SemanticClauseOutcome,
  sourceText: string,
  frameByTokenId: ReadonlyMap<string, SemanticRoleFrameEntry>,
  rawByTokenId: ReadonlyMap<string, string>,
  softwareContractError: boolean,
  plannedMessage: boolean,
  nonBlockingSourceRanges: ReadonlySet<string>,
): readonly AtomicReviewIssue[] {
  const review = clauseReview(clause, sourceText, frameByTokenId, rawByTokenId, plannedMessage, nonBlockingSourceRanges)
  return review ? collectAtomicReviewIssues(review) : []
}

function collectAtomicReviewIssues(review: ClauseReview): readonly AtomicReviewIssue[] {
  const early = checked(review, INDEPENDENT_CHECKS, (independent) => ({ independent, structural: [] }))
  const structural = checked(review, STRUCTURAL_CHECKS, (found) => ({ independent: early, structural: found }))
  const late = checked(review, CLOSING_CHECKS, (found) => ({ independent: [...early, ...found], structural }))

  const issues = [...early, ...late, ...structural]
  return issues.length > 0 ? issues : collectFallbackReviewIssues(review, { independent: [], structural: [] })
}

/** Each check sees what those before it found. */
function checked(
  review: ClauseReview,
  checks: readonly ReviewCheck[],
  findings: (found: readonly AtomicReviewIssue[]) => ReviewFindings,
): readonly AtomicReviewIssue[] {
  const found: AtomicReviewIssue[] = []
  for (const check of checks) found.push(...check(review, findings(found)))
  return found
}
