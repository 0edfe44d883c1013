/*
 * Finds selections and plays that cannot stand: heads or numbers that do not exist, numbers
 * repeated within a group, and rival plays in one clause. The checks read a ClauseReview and
 * return new issues; those that also get the earlier findings use them to avoid asking twice, or
 * to look for repeats where an action keeps the clause open. The codes set on the issues matter
 * beyond their text, since the predicates here read them back to tell whether a selection is
 * damaged.
 */
import { isPending } from '../../evidence/token-questions'
import { resolveSemanticGameplayCapability } from '../../gameplay/gameplay-capabilities'
import { countsOf } from '../../language/lists'
import type { SemanticRoleFrameEntry } from '../../readings/message-understanding'
import type { SemanticUnknownEvidence } from '../recognition-records'
import { hasUnresolvedAction, isActionIssue } from './command-issues'
import {
  type AtomicReviewIssue,
  type ClauseReview,
  framesOf,
  hasDetail,
  inWholeText,
  isBlockedBy,
  issueAt,
  issueOver,
  joinedRoleRange,
  notInRange,
  numberOf,
  type ReviewCheck,
  type ReviewFindings,
  selectionKindOf,
  surfaceOf,
  textAt,
} from './review-frames'

/** Numbers, zodiacs and plays that cannot stand. */

/** 50, or 7头. */
export const collectInvalidSelectionIssues: ReviewCheck = (review, found) => {
  const asked = new Set(found.independent.filter(isActionIssue).map(({ tokenId }) => tokenId))
  const issues = [...numbersBesideInvalidHead(review), ...invalidNumberEvidence(review)]
  const covered = new Set([...found.independent, ...issues].map(({ tokenId }) => tokenId))
  // The two groups give way differently. Heads and unknown words yield only to an action issue
  // about the same token, numbers out of range to any independent issue and to the first group as
  // well. So a 50 that is already told as unknown is not asked about again.
  return [
    ...issues.filter(({ tokenId }) => !asked.has(tokenId)),
    ...numbersOutOfRange(review).filter(({ tokenId }) => !covered.has(tokenId)),
  ]
}

/** 3头7头各10: the numbers of the heads that exist wait for the one that does not. */
const numbersBesideInvalidHead = ({ localSelectionFrames }: ClauseReview): readonly AtomicReviewIssue[] =>
  localSelectionFrames
    .filter(({ knowledgeIds }) => knowledgeIds.includes('ontology.attribute.number-head.mixed-invalid-pool'))
    .map((frame) =>
      issueOver(frame, 'semantic-ambiguity', {
        prompt: `${frame.normalizedValue}与非法头数同池，需确认`,
        detail: 'invalid-number-selection',
      }),
    )

/** With one number that is none, all unknown words of the clause are told. */
function invalidNumberEvidence(review: ClauseReview): readonly AtomicReviewIssue[] {
  const { unknownEvidence } = review.diagnostic
  if (!unknownEvidence.some(isInvalidNumber)) return []
  return unknownEvidence.map((item) => {
    const frame = review.frameByTokenId.get(item.tokenId)
    // Frame ranges already count from the start of the pasted text; the range of the evidence must
    // be converted first.
    const range = frame?.sourceRange ?? inWholeText(review, item.sourceRange)
    const text = textAt(review, range)
    // Without a frame, a head or a matching digit, the empty list leaves head undefined. For 7头
    // the digit is 7, and the prompt reads 7头不存在.
    const [head] = (frame && isInvalidHead(frame) && surfaceOf(review, frame).match(/[5-9]/)) || []
    // Only one or two plain digits get this prompt. For 123 it stays undefined, and the item later
    // takes the general reason for its code.
    const outOfRange = isInvalidNumber(item) && /^[0-9]{1,2}$/.test(text) ? notInRange(text) : undefined
    return issueAt(range, isInvalidNumber(item) ? 'invalid-number-token' : 'semantic-ambiguity', {
      tokenId: item.tokenId,
      prompt: head ? `${head}头不存在` : outOfRange,
      detail: item.reasonCode,
    })
  })
}

const isInvalidNumber = ({ reasonCode }: SemanticUnknownEvidence): boolean => reasonCode === 'invalid-number-token'

export const isInvalidHead = ({ knowledgeIds }: SemanticRoleFrameEntry): boolean =>
  knowledgeIds.includes('ontology.attribute.number-head.invalid')

/** 50, where play or price are known and the number is what keeps the clause open. */
function numbersOutOfRange(review: ClauseReview): readonly AtomicReviewIssue[] {
  const { diagnostic, understood, frameByTokenId } = review
  const isUnderstood = (['gameplay', 'pricing'] as const).some((role) => understood.get(role)?.evidenceTokenIds.length)
  // Being out of range is not enough: the diagnostic must name it as a blocker, or the question
  // would miss what really holds the clause up.
  if (!isUnderstood || !isBlockedBy(diagnostic, 'invalid-number-selection')) return []
  // The digits are tested first, so that zodiacs do not count as numbers. 1 and 49 pass, 0 and 50
  // are asked about.
  return framesOf(understood.get('selection')?.evidenceTokenIds, frameByTokenId)
    .filter((frame) => /^[0-9]+$/.test(frame.normalizedValue) && (numberOf(frame) < 1 || numberOf(frame) > 49))
    .map((frame) =>
      issueOver(frame, 'invalid-number-token', {
        prompt: notInRange(textAt(review, frame.sourceRange)),
        detail: 'invalid-number-selection',
      }),
    )
}

/** 05.05 in one group. */
export const collectDuplicateSelectionIssues: ReviewCheck = (review, found) => {
  const { explicitGameplays, diagnostic, understood, frameByTokenId } = review
  // With 号码 or 特码 alone, a repeated number is no fault. An empty list passes this test too, so
  // without an explicit play nothing is asked.
  if (explicitGameplays.every((gameplay) => gameplay === '号码' || gameplay === '特码')) return []

  const observedGroup = hasUnresolvedAction(found) ? independentlyObservedGroup(review) : undefined
  // Either source will do: a group observed in the words themselves, or a diagnostic that names
  // the repeat as a blocker. The observed group takes precedence below.
  if (!observedGroup && !isBlockedBy(diagnostic, DUPLICATE)) return []

  const group = observedGroup ?? framesOf(understood.get('selection')?.evidenceTokenIds, frameByTokenId)
  // 50 and 51 have no value yet; so they are not the same.
  const counts = countsOf(group.filter((frame) => !isPending(frame)).map(({ normalizedValue }) => normalizedValue))
  // Each occurrence is told, not just the second: 05.05 gives two questions, one at either place.
  return group
    .filter(({ normalizedValue }) => (counts.get(normalizedValue) ?? 0) > 1)
    .map((frame) =>
      issueOver(frame, 'gameplay-validation', {
        prompt: `${textAt(review, frame.sourceRange)}重复`,
        detail: DUPLICATE,
      }),
    )
}

export const isDuplicateSelection = (issue: AtomicReviewIssue): boolean => hasDetail(issue, DUPLICATE)

/**
 * Serves both as the blocker looked for in the diagnostic and as the detail written on the issue,
 * by which isDuplicateSelection finds it again.
 */
const DUPLICATE = 'duplicate-selection-in-group'

/** 三中三05.05.06各10先停: where an action keeps the clause open, the one group that stands before the price. */
function independentlyObservedGroup(review: ClauseReview): readonly SemanticRoleFrameEntry[] | undefined {
  const { clause, sourceText, understood, frameByTokenId, orderedFrames } = review
  const [gameplay, ...otherGameplays] = understood.get('gameplay')?.normalizedValues ?? []
  // A second play value leaves the capability undefined, and with it the whole group.
  const capability = otherGameplays.length === 0 ? resolveSemanticGameplayCapability(gameplay) : undefined
  const price = joinedRoleRange(understood.get('pricing')?.evidenceTokenIds, frameByTokenId)
  if (!capability || !price) return undefined

  const { grouping, selection } = capability
  // Repeats matter only to plays with groups of fixed size whose members must differ.
  if (grouping.defaultKind !== 'fixed-groups' || selection.uniqueness !== 'required') return undefined

  const group = framesOf(understood.get('selection')?.evidenceTokenIds, frameByTokenId).filter(
    ({ sourceRange }) => sourceRange.end <= price.start,
  )
  const isAccepted = (frame: SemanticRoleFrameEntry): boolean => {
    const kind = selectionKindOf(frame)
    return (kind === 'number' || kind === 'zodiac') && selection.acceptedKinds.includes(kind)
  }
  // The first member has nothing before it, so an empty slice is tested, which matches. For
  // 05.05.06 the other two gaps are one dot each.
  const isJoined = ({ sourceRange }: SemanticRoleFrameEntry, place: number): boolean =>
    LIST_GAP.test(sourceText.slice(group[place - 1]?.sourceRange.end ?? sourceRange.start, sourceRange.start))
  const isGrouped = orderedFrames.some(
    ({ role, sourceRange }) =>
      role === 'grouping' && sourceRange.start >= clause.sourceRange.start && sourceRange.end <= price.start,
  )
  // With a fixed size of 3, 05.05.06 is one group and is returned. A fourth number, a foreign word
  // in a gap or a grouping word before the price gives undefined instead.
  const isOneGroup = group.length === grouping.fixedGroupSize && group.every(isAccepted) && group.every(isJoined)
  return isOneGroup && !isGrouped ? group : undefined
}

/**
 * An empty gap is allowed, a line break is not, so a group cannot run over two lines.
 */
const LIST_GAP = /^[.、,，· \t]*$/

/** An invalid number or a repeated one: until it is mended, nobody can count the selections. */
export const hasDamagedSelection = ({ independent }: ReviewFindings): boolean =>
  independent.some((issue) => issue.reasonCode === 'invalid-number-token' || isDuplicateSelection(issue))

/** Two plays for the same numbers. */
export const collectGameplayConflictIssues = (review: ClauseReview): readonly AtomicReviewIssue[] =>
  review.diagnostic.reasonCodes.includes('gameplay-conflict') ? rivalGameplayIssues(review, 'gameplay-conflict') : []

/** A question for each play where there is more than one. */
export function rivalGameplayIssues(
  { understood, frameByTokenId }: ClauseReview,
  detail?: string,
): readonly AtomicReviewIssue[] {
  const { normalizedValues = [], evidenceTokenIds } = understood.get('gameplay') ?? {}
  // Counts different plays, not words: the same play written twice gives 1 and no question.
  // Without any play the count is 0.
  const count = new Set(normalizedValues).size
  if (count < 2) return []

  const prompt = count === 2 ? '这笔写了两种玩法' : `这笔写了${count}种玩法`
  const notes = { kind: '玩法冲突待人工核查', prompt, ...(detail && { detail }) } as const
  // One question for each word that names a play, so a play written twice beside another gives
  // three questions that speak of two plays.
  return framesOf(evidenceTokenIds, frameByTokenId).map(({ sourceRange }) =>
    issueAt(sourceRange, 'gameplay-conflict', notes),
  )
}
