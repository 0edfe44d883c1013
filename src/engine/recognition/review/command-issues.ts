import { isPending } from '../../evidence/token-questions'
import type { SemanticRoleFrameEntry } from '../../readings/message-understanding'
import {
  type AtomicReviewIssue,
  type ClauseReview,
  framesBehind,
  hasDetail,
  issueAt,
  issueOver,
  joinedRoleRange,
  numberOf,
  type ReviewFindings,
  surfaceOf,
} from './review-frames'

/** What the sender asks to change, where no order can be made of it. */

/** 暂停 or 再加: is the order to wait, or to grow? */
export function collectActionIssues(review: ClauseReview): readonly AtomicReviewIssue[] {
  return review.localFrames.flatMap((frame) => {
    if (frame.knowledgeIds.includes('ontology.command.suspend')) {
      return issueOver(frame, 'semantic-ambiguity', { prompt: '确认是否暂停', detail: 'suspend-order' })
    }
    if (!isModifier(frame) || surfaceOf(review, frame) !== '再加') return []
    return issueOver(frame, 'semantic-ambiguity', { prompt: '确认是否加钱', detail: 'additional-price-unresolved' })
  })
}

export const isActionIssue = (issue: AtomicReviewIssue): boolean =>
  hasDetail(issue, 'suspend-order', 'additional-price-unresolved')

const isModifier = ({ knowledgeIds }: SemanticRoleFrameEntry): boolean =>
  knowledgeIds.includes('ontology.command.unresolved-business-modifier')

/** 撤 without saying what. */
export function collectCancellationIssues(review: ClauseReview): readonly AtomicReviewIssue[] {
  const { diagnostic, understood, frameByTokenId } = review
  if (!diagnostic.reasonCodes.some((code) => code.includes('cancellation') || code.includes('command'))) return []

  const command = joinedRoleRange(understood.get('command')?.evidenceTokenIds, frameByTokenId)
  return command ? [issueAt(command, 'cancellation-request', { kind: '撤销待人工核查' })] : []
}

/** As long as it is open what to do with the order, its parts need no questions of their own. */
export const hasUnresolvedAction = ({ independent }: ReviewFindings): boolean =>
  independent.some((issue) => isActionIssue(issue) || issue.reasonCode === 'cancellation-request')

/** 01各10改成20元: the new price, from its verb to its unit. */
export function collectPriceAmendmentIssues(review: ClauseReview): readonly AtomicReviewIssue[] {
  const { concernedFrames, allAmountFrames } = review
  const correction = concernedFrames.find(
    (frame) => isPending(frame) && isModifier(frame) && CORRECTIONS.has(surfaceOf(review, frame)),
  )
  if (!correction || allAmountFrames.filter((amount) => numberOf(amount) > 0).length < 2) return []

  const amount = framesBehind(review, correction.sourceRange.end, SPACE).find((frame) =>
    allAmountFrames.includes(frame),
  )
  const unit = amount && framesBehind(review, amount.sourceRange.end, SPACE).find(isMoneyUnit)
  const { end } = (unit ?? amount ?? correction).sourceRange
  const { tokenId, sourceRange } = correction
  const prompt = '这句要求改价'
  return [issueAt({ start: sourceRange.start, end }, 'semantic-ambiguity', { tokenId, prompt, detail: AMENDMENT })]
}

export const isPriceAmendment = (issue: AtomicReviewIssue): boolean => hasDetail(issue, AMENDMENT)

const AMENDMENT = 'amendment-command'

const CORRECTIONS: ReadonlySet<string> = new Set(['改', '改成', '改为', '修改', '变更'])

const SPACE = /\s*/y

export const isMoneyUnit = ({ role, knowledgeIds }: SemanticRoleFrameEntry): boolean =>
  role === 'unit' || knowledgeIds.includes('ontology.amount.money-unit')
