// Not built yet.
import type { PastedRange } from '../../language/source-text'
import type { SemanticRoleFrameEntry } from '../../readings/message-understanding'
import type { SemanticClauseOutcome, SemanticFailureDiagnostic, SemanticRoleObservation } from '../recognition-records'
import type { ReviewKind } from '../session-records'

/** The words that all review checks share. */

export type ReviewIssueCode =
  | 'invalid-number-token'
  | 'non-positive-amount'
  | 'invalid-amount-format'
  | 'planned-bet-intent'
  | 'gameplay-conflict'
  | 'region-conflict'
  | 'cancellation-request'
  | 'missing-amount'
  | 'missing-selection'
  | 'gameplay-validation'
  | 'software-contract-error'
  | 'semantic-ambiguity'
  | 'unconsumed-number-text'
  | 'unknown-business-surface'

/** One finding about a failed clause, at its place in the whole text. */
export interface AtomicReviewIssue {
  readonly sourceStart: number
  readonly sourceEnd: number
  readonly reasonCode: ReviewIssueCode
  readonly kind: ReviewKind
  readonly tokenId?: string
  readonly prompt?: string
  readonly detailReasonCodes?: readonly string[]
}

/** A failed clause as its checks see it. */
export interface ClauseReview {
  readonly clause: SemanticClauseOutcome
  readonly sourceText: string
  readonly diagnostic: SemanticFailureDiagnostic
  readonly frameByTokenId: ReadonlyMap<string, SemanticRoleFrameEntry>
  readonly rawByTokenId: ReadonlyMap<string, string>
  readonly plannedMessage: boolean
  /** Unknown words that do not matter, as "start:end". */
  readonly nonBlockingSourceRanges: ReadonlySet<string>
  /** Of several entries for a role, the last. */
  readonly understood: ReadonlyMap<string, SemanticRoleObservation>
  readonly orderedFrames: readonly SemanticRoleFrameEntry[]
  readonly localSelectionFrames: readonly SemanticRoleFrameEntry[]
  readonly allAmountFrames: readonly SemanticRoleFrameEntry[]
  /** The marker of a system combination, such as 复式. */
  readonly localSystemFrame?: SemanticRoleFrameEntry
  readonly explicitGameplays: readonly string[]
  readonly diagnosticOwnedIds: ReadonlySet<string>
  readonly ownedPricingIds: ReadonlySet<string>
  readonly hasObservedPositiveAmount: boolean
  readonly amountScopeAmbiguity: boolean
}

/** What the checks before have found; some keep still where the cause is already told. */
export interface ReviewFindings {
  /** Each true whatever else is wrong with the clause. */
  readonly independent: readonly AtomicReviewIssue[]
  readonly structural: readonly AtomicReviewIssue[]
}

export type ReviewCheck = (review: ClauseReview, found: ReviewFindings) => readonly AtomicReviewIssue[]

/** Nothing when the clause has no diagnostic. */
export function clauseReview(
  clause: SemanticClauseOutcome,
  sourceText: string,
  frameByTokenId: ReadonlyMap<string, SemanticRoleFrameEntry>,
  rawByTokenId: ReadonlyMap<string, string>,
  plannedMessage: boolean,
  nonBlockingSourceRanges: ReadonlySet<string>,
): ClauseReview | undefined {
  return undefined
}

/** From the first to the last of these tokens; nothing when none has a frame. */
export function joinedRoleRange(
  tokenIds: readonly string[],
  frameByTokenId: ReadonlyMap<string, SemanticRoleFrameEntry>,
): PastedRange | undefined {
  return undefined
}
