import { rangeAround } from '../../language/source-text'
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
  isBankerDragOverlap,
} from './grouping-issues'
import {
  type AtomicReviewIssue,
  type ClauseReview,
  clauseReview,
  inWholeText,
  issueAt,
  type ReviewCheck,
  type ReviewFindings,
  rangeOfIssue,
  type SurfaceOfToken,
} from './review-frames'
import {
  collectDuplicateSelectionIssues,
  collectGameplayConflictIssues,
  collectInvalidSelectionIssues,
  isDuplicateSelection,
} from './selection-issues'
import { collectInvalidAmountFormatIssues } from './unknown-evidence-issues'

/** What holds whatever else is wrong with the clause. */
const INDEPENDENT_CHECKS: readonly ReviewCheck[] = [
  collectActionIssues,
  collectCancellationIssues,
  collectNonPositiveAmountIssues,
  collectUnitPriceLimitIssues,
  collectInvalidSelectionIssues,
  collectDuplicateSelectionIssues,
]

/** How the parts of the clause fit together. */
const STRUCTURAL_CHECKS: readonly ReviewCheck[] = [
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
const CLOSING_CHECKS: readonly ReviewCheck[] = [collectInvalidAmountFormatIssues]

/** The questions about one failed clause, each once, in text order. */
export function atomicReviewIssues(
  clause: SemanticClauseOutcome,
  sourceText: string,
  frameByTokenId: ReadonlyMap<string, SemanticRoleFrameEntry>,
  surfaceOfToken: SurfaceOfToken,
  softwareContractError: boolean,
  plannedMessage: boolean,
  nonBlockingSourceRanges: ReadonlySet<string>,
): readonly AtomicReviewIssue[] {
  const review = clauseReview(
    clause,
    sourceText,
    frameByTokenId,
    surfaceOfToken,
    plannedMessage,
    nonBlockingSourceRanges,
  )
  if (softwareContractError || !review) return [issueAt(clause.sourceRange, 'software-contract-error')]

  // Every finding writes its members in one order, so equal ones have equal JSON.
  const distinct = new Map(collectAtomicReviewIssues(review).map((issue) => [JSON.stringify(issue), issue]))
  const issues = [...distinct.values()].sort(byPlace)
  return issues.length > MOST_QUESTIONS ? asOneQuestion(issues) : issues
}

/** Nobody answers more about one order, and each question names the places of all that ask the same. */
const MOST_QUESTIONS = 200

/** Over all their places; with their reason where they share it. */
function asOneQuestion(issues: readonly AtomicReviewIssue[]): readonly AtomicReviewIssue[] {
  const [first] = issues
  if (!first) return []
  const range = rangeAround(issues.map(rangeOfIssue))
  const isShared = issues.every(({ reasonCode, prompt }) => reasonCode === first.reasonCode && prompt === first.prompt)
  return [
    isShared ? { ...first, sourceStart: range.start, sourceEnd: range.end } : issueAt(range, 'semantic-ambiguity'),
  ]
}

const byPlace = (a: AtomicReviewIssue, b: AtomicReviewIssue): number =>
  a.sourceStart - b.sourceStart || a.sourceEnd - b.sourceEnd

function collectAtomicReviewIssues(review: ClauseReview): readonly AtomicReviewIssue[] {
  const proved = provedExclusions(review)
  if (proved.length > 0) return proved

  const early = checked(review, INDEPENDENT_CHECKS, (independent) => ({ independent, structural: [] }))
  const structural = checked(review, STRUCTURAL_CHECKS, (found) => ({ independent: early, structural: found }))
  const late = checked(review, CLOSING_CHECKS, (found) => ({ independent: [...early, ...found], structural }))

  const issues = withIndependentIssues([...early, ...late], structural)
  return issues.length > 0 ? issues : collectFallbackReviewIssues(review)
}

/** The clause closes without these characters; so they are all there is to ask. */
function provedExclusions(review: ClauseReview): readonly AtomicReviewIssue[] {
  const { exclusionProof = [], reasonCodes } = review.diagnostic
  if (review.plannedMessage || reasonCodes.includes('pricing-basis-conflict')) return []
  return exclusionProof.map(({ sourceRange, prompt }) =>
    issueAt(inWholeText(review, sourceRange), 'unconsumed-number-text', { prompt }),
  )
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

/** A number on both sides of 拖 stands there twice, but need not be told twice. */
function withIndependentIssues(
  independent: readonly AtomicReviewIssue[],
  structural: readonly AtomicReviewIssue[],
): readonly AtomicReviewIssue[] {
  const overlapping = new Set(structural.filter(isBankerDragOverlap).map(({ tokenId }) => tokenId))
  const others = independent.filter((issue) => !isDuplicateSelection(issue) || !overlapping.has(issue.tokenId))
  return [...others, ...structural]
}
