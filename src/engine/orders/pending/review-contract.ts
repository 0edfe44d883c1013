// Not built yet.
import type { ClassifiedMessage, SemanticOrder } from '../../recognition/session-records'
import type { PendingReviewContract, ProcessingKind } from '../wire-records'
import type { NonTextSourceLocator } from './non-text-placeholders'
import { pendingReviewReasonCode } from './review-issue-codes'

/** What an open item asks, what it blocks and what goes on without it. */

export interface PendingReviewInput {
  readonly orders: readonly SemanticOrder[]
  readonly observed: SemanticOrder
  readonly processingKind: ProcessingKind
  readonly sourceLocator?: NonTextSourceLocator
  readonly diagnosticReasonCodes?: readonly string[]
  readonly semanticReasonCodes?: readonly string[]
  readonly formalEligibilityDenied?: boolean
  readonly linkedOrderIds?: readonly string[]
  /** At least one, where given. */
  readonly reviewMessages?: readonly ClassifiedMessage[]
}

export function buildPendingReviewContract(input: PendingReviewInput): PendingReviewContract {
  const { observed, processingKind } = input
  const start = observed.sourceStart ?? 0
  const sourceRange = { start, end: observed.sourceEnd ?? start, line: observed.sourceLine }
  const reason = '内容无法识别'
  const code = pendingReviewReasonCode({ processingKind, reason })
  const asked = { code, reason, sourceRange, suggestion: '' }
  return {
    issues: [{ id: `${observed.id}:${code}:${start}-${sourceRange.end}`, sourceRanges: [sourceRange], ...asked }],
    ...asked,
    businessSourceRange: sourceRange,
    blockedOrderIds: [],
    preservedSiblingOrderIds: [],
  }
}
