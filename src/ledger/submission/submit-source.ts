import { auditOrderIntegrity } from '../integrity/integrity-audit'
import { ledgerWriteIssue } from '../integrity/normalization-review'
import { continuationFailure, refuse } from '../records/outcome'
import type { Books, WorkspaceState } from '../records/workspace-records'
import { acceptedPricingByNickname } from '../workspace/nickname-ownership'
import { openBooks } from '../workspace/workspace-state'
import { submitContinuation } from './continuation-submission'
import { submitFresh } from './fresh-submission'
import {
  BATCH_CHANGED,
  batchConflict,
  batchIdOf,
  batchSource,
  type Submission,
  type SubmissionOptions,
  submitted,
} from './submission-facts'

/** Books what the text in the editor means, once; what is open stays there. */
export function submitSource(workspace: WorkspaceState, text: string, options: SubmissionOptions = {}): Submission {
  const writeIssue = ledgerWriteIssue(workspace)
  if (writeIssue !== null) return refuse(workspace, writeIssue, { code: 'normalization-review-required' })
  const pricing = acceptedPricingByNickname(workspace)
  if (!pricing.ok) return refuse(workspace, pricing.reason, { code: 'invalid-accepted-pricing' })

  // Only now: opened books have given a nickname of two people to one of them.
  const opened = openBooks(workspace)
  if (!opened.ok) return opened
  const { state } = opened
  const result = repeatedLeftovers(state, text, options) ?? leftovers(state, text, options)
  if (result && !('fresh' in result)) return result
  return submitFresh(result?.fresh ?? state, text, options, pricing.owners)
}

/** Leftovers that were booked already. */
function repeatedLeftovers(workspace: Books, text: string, options: SubmissionOptions): Submission | undefined {
  const batchId = batchIdOf(options)
  const receipts = workspace.ledger.submissionSources.flatMap(({ continuationBatches = [] }) => continuationBatches)
  const receipt = receipts.find((booked) =>
    batchId === undefined ? booked.batchId === null && booked.sourceText === text : booked.batchId === batchId,
  )
  if (!receipt) return undefined

  const [issue] = auditOrderIntegrity(workspace).issues
  if (issue) return continuationFailure(workspace, issue.reason)
  if (receipt.sourceText !== text) return continuationFailure(workspace, BATCH_CHANGED)
  // Without a question nothing of the text is left, though a save that was given up may have left it in the draft.
  const nothingLeft = { draft: '', draftContext: null, draftContinuation: null }
  return submitted(workspace.pending.length ? workspace : { ...workspace, ...nothingLeft })
}

/** Leftovers that are still tied to their message. Its own text may come once more while they are in the editor. */
function leftovers(
  workspace: Books,
  text: string,
  options: SubmissionOptions,
): ReturnType<typeof submitContinuation> | undefined {
  if (!workspace.draftContinuation) return undefined
  const source = batchSource(workspace, text, options)
  if (!source) return submitContinuation(workspace, text, options)
  return source.originalText === text ? undefined : batchConflict(workspace)
}
