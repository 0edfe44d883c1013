/*
 * Finds the question for a clause that is still open, so that it does not go back without one. The
 * functions in QUESTIONS read the same ClauseReview in turn, and the first list that is not empty
 * is the answer, so their order decides when several would apply. Narrow causes such as an
 * unsupported play stand ahead of vague ones such as an unclear order. If all stay silent,
 * lastResort turns the reason codes of the diagnosis into a code, a place and a prompt.
 */
import { isPending } from '../../evidence/token-questions'
import { decimalValue } from '../../gameplay/exact-amounts'
import { oncePer } from '../../language/once-per'
import type { PastedRange } from '../../language/source-text'
import type { SemanticRoleFrameEntry } from '../../readings/message-understanding'
import type { ReviewKind } from '../session-records'
import { amountAnchor, isBareNumberList, missingAmountOfEachNumber, SPACE_OR_HYPHEN } from './grouping-issues'
import { reviewReasonCode } from './issue-reasons'
import {
  type AtomicReviewIssue,
  type ClauseReview,
  capabilityOf,
  framesBehind,
  framesOf,
  issueAt,
  issueOver,
  joinedRoleRange,
  numberOf,
  quoted,
  type ReviewIssueCode,
  surfaceOf,
  textAt,
} from './review-frames'
import { rivalGameplayIssues } from './selection-issues'
import {
  collectPeripheralReviewIssues,
  collectUnknownEvidenceIssues,
  isZeroAmountSurface,
  openFrames,
} from './unknown-evidence-issues'

/** The question when no check speaks. */

/** Never without an answer. */
export function collectFallbackReviewIssues(review: ClauseReview): readonly AtomicReviewIssue[] {
  // Issues of two questions are never mixed: the return ends the loop, so a later question may
  // count on the earlier ones having found nothing.
  for (const question of QUESTIONS) {
    const issues = question(review)
    if (issues.length > 0) return issues
  }
  return lastResort(review)
}

/** The first that has something to ask is heard. */
const QUESTIONS: readonly ((review: ClauseReview) => readonly AtomicReviewIssue[])[] = [
  unsupportedGameplay,
  plannedOrder,
  amountWithoutSelection,
  zeroBehindPrice,
  rivalRegions,
  unknownDraw,
  (review) => rivalGameplayIssues(review),
  unclearOrder,
  collectPeripheralReviewIssues,
]

function unsupportedGameplay(review: ClauseReview): readonly AtomicReviewIssue[] {
  const { normalizedValues = [], evidenceTokenIds } = review.understood.get('gameplay') ?? {}
  // A play without a capability counts as unsupported too, since undefined is not 'executable'. 号码
  // is passed over. If all plays are supported this is undefined, no frame has that value, and the
  // question stays silent.
  const unsupported = normalizedValues.find(
    (gameplay) => gameplay !== '号码' && capabilityOf(gameplay)?.support !== 'executable',
  )
  const frame = framesOf(evidenceTokenIds, review.frameByTokenId).find(
    ({ normalizedValue }) => normalizedValue === unsupported,
  )
  if (!frame) return []
  const prompt = `${quoted(textAt(review, frame.sourceRange))}玩法暂不支持`
  return [issueOver(frame, 'gameplay-validation', { prompt })]
}

/** 能不能下05各10: the word that makes it a plan or a question. */
function plannedOrder(review: ClauseReview): readonly AtomicReviewIssue[] {
  // Only the first unknown piece is used, and only in a message marked as planned; without one
  // there is nothing to ask here.
  const [unknown] = review.plannedMessage ? collectUnknownEvidenceIssues(review) : []
  if (!unknown) return []

  const message = review.clause.sourceMessageRange
  // The search covers the whole message, because the word may stand outside the clause.
  // match.index counts from the start of the message: with the message at 10 and 能不能 at index 2,
  // the place is 12 to 15.
  const match = PLANNED_OR_QUESTION_SURFACE_PATTERN.exec(textAt(review, message))
  const start = match ? message.start + match.index : unknown.sourceStart
  const range = { start, end: match ? start + match[0].length : unknown.sourceEnd }
  const { tokenId } = unknown
  const prompt = `${quoted(textAt(review, range))}表示计划或询问，未作为订单`
  return [issueAt(range, 'planned-bet-intent', { ...(tokenId !== undefined && { tokenId }), prompt })]
}

const PLANNED_OR_QUESTION_SURFACE_PATTERN = /是不是|能不能|准备|打算|计划|想|是否|可以/

function amountWithoutSelection(review: ClauseReview): readonly AtomicReviewIssue[] {
  // One selection or one piece of unknown evidence is enough to silence this. As there is no
  // number to point at, the whole clause is the place.
  const { clause, diagnostic, amountScopeAmbiguity, localSelectionFrames } = review
  const isAmountAlone =
    amountScopeAmbiguity &&
    localSelectionFrames.length === 0 &&
    diagnostic.reasonCodes.includes('unknown-business-surface') &&
    diagnostic.unknownEvidence.length === 0 &&
    hasObservedPositiveAmount(review)
  return isAmountAlone ? [issueAt(clause.sourceRange, 'semantic-ambiguity')] : []
}

/** A number may be an amount too. */
const hasObservedPositiveAmount = ({ localFrames }: ClauseReview): boolean =>
  localFrames.some(
    (frame) =>
      (frame.role === 'amount' && numberOf(frame) > 0) ||
      frame.roleCandidates.some(
        ({ role, canonicalValue }) => role === 'amount-value' && decimalValue(canonicalValue) > 0,
      ),
  )

/** 05各 0元: the zero that belongs to no clause. */
function zeroBehindPrice(review: ClauseReview): readonly AtomicReviewIssue[] {
  const { diagnostic, understood, frameByTokenId } = review
  const { normalizedValues = [], evidenceTokenIds } = understood.get('pricing') ?? {}
  const price = joinedRoleRange(evidenceTokenIds, frameByTokenId)
  // A price is open while one of its values is not a plain decimal: 各 is open, 10 and 2.5 are
  // settled.
  const isOpen = normalizedValues.some((value) => !/^[0-9]+(?:\.[0-9]+)?$/.test(value))
  if (!price || !isOpen || !diagnostic.reasonCodes.includes('missing-amount')) return []

  // The zero is sought behind the price rather than among the frames of the clause, as the clause
  // may end before it: in 05各 0元 it can stop at 各.
  const zero = framesBehind(review, price.end, SPACE_OR_HYPHEN).find((frame) =>
    isZeroAmountSurface(surfaceOf(review, frame)),
  )
  if (!zero) return []
  const prompt = `${quoted(textAt(review, zero.sourceRange))}金额必须大于0`
  return [issueOver(zero, 'non-positive-amount', { prompt })]
}

function rivalRegions({ diagnostic, understood, frameByTokenId }: ClauseReview): readonly AtomicReviewIssue[] {
  const { normalizedValues, evidenceTokenIds } = understood.get('region') ?? {}
  const regions = joinedRoleRange(evidenceTokenIds, frameByTokenId)
  // The set drops repeats, so 香港 written twice is one region and no conflict.
  if (!regions || new Set(normalizedValues).size < 2) return []

  const { reasonCodes, candidateInterpretations } = diagnostic
  const isAboutRegion = (code: string): boolean => code.includes('region')
  // A reason that names the region is enough. A blocked interpretation counts only while no amount
  // is missing; otherwise the regions would be asked about in place of the amount.
  const isCause =
    reasonCodes.some(isAboutRegion) ||
    (!reasonCodes.includes('missing-amount') &&
      candidateInterpretations.some(({ blockedBy }) => blockedBy.some(isAboutRegion)))
  return isCause ? [issueAt(regions, 'region-conflict', { kind: '彩种关联待人工核查' })] : []
}

/** 平特鸡100 越南六合彩: the word beside the order is all that holds it. */
function unknownDraw(review: ClauseReview): readonly AtomicReviewIssue[] {
  if (!review.diagnostic.reasonCodes.includes('unknown-business-surface')) return []
  return unknownDraws(review.orderedFrames, review).map((frame) => issueOver(frame, 'unknown-business-surface'))
}

/**
 * Only the end of the word counts, so 越南六合彩 and 六合彩 alone both match.
 */
const unknownDraws = oncePer((frames: readonly SemanticRoleFrameEntry[], review: ClauseReview) =>
  openFrames(frames).filter((frame) => surfaceOf(review, frame).endsWith('六合彩')),
)

/** 大五百块, 来五百马, 香港同上: each word is known, but not what they say together. A run of digits is unclear by itself. */
function unclearOrder(review: ClauseReview): readonly AtomicReviewIssue[] {
  const { clause, localFrames } = review
  // A pending word with knowledge behind it is unclear whatever it says, as long as it has no
  // digit: 大 passes, 500 does not. Without knowledge it must be a sum in Han numerals or a word
  // for the same again, or other noise would raise this question.
  const isUnclear = localFrames.some(
    (frame) =>
      isPending(frame) &&
      (frame.knowledgeIds.length > 0 ? WITHOUT_DIGITS : HAN_SUM_OR_SAME).test(surfaceOf(review, frame)),
  )
  return isUnclear ? [issueAt(clause.sourceRange, 'semantic-ambiguity')] : []
}

const WITHOUT_DIGITS = /^\D*$/u
/**
 * The first branch needs 百, 千 or 万 anywhere and no digit, as in 大五百块; the second takes whole words
 * only: 同上, 一样, 同样 and 照样.
 */
const HAN_SUM_OR_SAME = /^\D*[百千万]\D*$|^(?:同上|[一同照]样)$/u

/** What the reasons of the failure come down to. */
function lastResort(review: ClauseReview): readonly AtomicReviewIssue[] {
  const { clause, diagnostic, allAmountFrames } = review
  const code = reviewReasonCode(diagnostic.reasonCodes)
  // A lone number does not pass isBareNumberList, so the list returned here is not empty and the
  // promise of an answer holds.
  if (code === 'missing-amount' && allAmountFrames.length === 0 && isBareNumberList(review)) {
    return missingAmountOfEachNumber(review)
  }

  const clauseText = textAt(review, clause.sourceRange)
  // 05.06 20 passes the pattern: a separator, at most two digits, a space, and a number at the
  // end. 05 20 has no separator and 05.06.20 no space, so they do not.
  const lacksMarker =
    code === 'missing-amount' &&
    diagnostic.candidateInterpretations.some(({ missingEvidence }) =>
      missingEvidence.includes('per-selection-pricing-marker'),
    ) &&
    LIST_AND_AMOUNT.test(clauseText)
  // Where the marker lacks, the list and its amount are both in doubt, so the place stays the
  // whole clause. Otherwise a missing amount is asked at the price word or the last number, and on
  // the clause if there is neither.
  const anchor = code === 'missing-amount' && !lacksMarker ? amountAnchor(review) : undefined
  const place: PastedRange = anchor?.sourceRange ?? clause.sourceRange
  // Words about amounts would not fit a question about missing numbers, so they are left out there
  // even if an amount conflict was diagnosed too.
  const prompt = code === 'missing-selection' ? undefined : amountPrompt(review, clauseText)
  return [
    issueAt(place, code, {
      kind: KINDS.get(code) ?? '无法识别',
      prompt: prompt ?? (lacksMarker ? `${quoted(clauseText)}缺少金额介词` : undefined),
    }),
  ]
}

/** 05.06 20: an amount stands there, but no word says that it is one. */
const LIST_AND_AMOUNT = /[0-9][.,，、/-][0-9]{1,2}\s+[0-9]+(?:\.[0-9]+)?\s*$/

function amountPrompt({ diagnostic, allAmountFrames }: ClauseReview, clauseText: string): string | undefined {
  // Either conflict opens the way to a prompt. More than one amount decides the wording first;
  // after that an open basis goes before an unclear scope.
  const isBasisOpen = diagnostic.reasonCodes.includes('pricing-basis-conflict')
  if (!isBasisOpen && !diagnostic.reasonCodes.includes('amount-scope-conflict')) return undefined
  if (allAmountFrames.length > 1) return '这笔写了两个金额'
  return isBasisOpen ? '计价意思不清' : `${quoted(clauseText)}无法确定号码对应的金额`
}

const KINDS: ReadonlyMap<ReviewIssueCode, ReviewKind> = new Map([
  ['gameplay-conflict', '玩法冲突待人工核查'],
  ['region-conflict', '彩种关联待人工核查'],
])
