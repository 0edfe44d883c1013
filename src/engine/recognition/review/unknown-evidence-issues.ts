/*
 * Turns the words that a clause left open into review issues, each with a place, a reason code and
 * sometimes a prompt. Unknown evidence is handled first. The peripheral collector then adds
 * pending frames inside the clause and next to its priced range, leaving out tokens that already
 * have a question. Noise inside the clause is asked about only under narrow conditions, and noise
 * beside it is dropped.
 */
import { isPending } from '../../evidence/token-questions'
import { countWhile } from '../../language/lists'
import { oncePer } from '../../language/once-per'
import type { SemanticRoleFrameEntry } from '../../readings/message-understanding'
import type { SemanticUnknownEvidence } from '../recognition-records'
import { liesWithin } from '../source-positions'
import {
  type AtomicReviewIssue,
  type ClauseReview,
  inWholeText,
  issueAt,
  issueOver,
  quoted,
  type ReviewIssueCode,
  surfaceOf,
  textAt,
} from './review-frames'
import { isInvalidHead } from './selection-issues'

/** Words that nobody could place. */

/** One question for each unknown word of the clause. */
export const collectUnknownEvidenceIssues = oncePer((review: ClauseReview): readonly AtomicReviewIssue[] =>
  review.diagnostic.unknownEvidence.map((item) => unknownEvidenceIssue(review, item)),
)

function unknownEvidenceIssue(
  review: ClauseReview,
  { tokenId, sourceRange }: SemanticUnknownEvidence,
): AtomicReviewIssue {
  const frame = review.frameByTokenId.get(tokenId)
  // The frame's own range wins; without a frame, the evidence's range is first converted to a
  // place in the whole text. Code and prompt are both chosen from the text at this same range, so
  // they fit the place shown.
  const range = frame?.sourceRange ?? inWholeText(review, sourceRange)
  const text = textAt(review, range)
  return issueAt(range, unknownEvidenceCode(review, text, frame), {
    tokenId,
    prompt: unknownEvidencePrompt(review, text, frame),
  })
}

function unknownEvidenceCode(
  { diagnostic, understood, plannedMessage }: ClauseReview,
  text: string,
  frame: SemanticRoleFrameEntry | undefined,
): ReviewIssueCode {
  // The order decides where several cases apply: a damaged amount keeps its code even in a planned
  // message, and 05买 in a planned message becomes planned-bet-intent although its amount is
  // missing.
  if (frame && isDamagedAmount(frame)) return 'invalid-amount-format'
  if (plannedMessage) return 'planned-bet-intent'
  if (diagnostic.reasonCodes.includes('missing-amount') && NUMBER_TO_PLACE.test(text)) return 'missing-amount'
  return understood.has('selection') ? 'unconsumed-number-text' : 'semantic-ambiguity'
}

/** 1,00 or 5千百. */
const isDamagedAmount = (frame: SemanticRoleFrameEntry): boolean =>
  frame.role === 'amount' &&
  isPending(frame) &&
  DAMAGED_AMOUNTS.some(
    ([reason, knowledgeId]) => frame.coverage?.reason === reason && frame.knowledgeIds.includes(knowledgeId),
  )

/**
 * Reason and knowledge id must match within one pair; a reason from one row with an id from the
 * other does not count.
 */
const DAMAGED_AMOUNTS = [
  ['invalid-thousands-grouping', 'ontology.amount.invalid-thousands-grouping'],
  ['malformed-mixed-amount', 'ontology.amount.malformed-mixed-operand'],
] as const

/** 05买: a number, a verb, and no amount. */
const NUMBER_TO_PLACE = /^[0-9]{1,2}\s*[买下投]$/

function unknownEvidencePrompt(
  { amountScopeAmbiguity }: ClauseReview,
  text: string,
  frame: SemanticRoleFrameEntry | undefined,
): string | undefined {
  // This has to come before the five-digit rule below: 01205 with an unclear amount scope is told
  // as amount and number run together, not as unrecognizable.
  if (amountScopeAmbiguity && /^[0-9]{4,}$/.test(text)) return `${quoted(text)}金额与号码未隔开`
  // Each digit from 5 to 9 is named, so 57 under an invalid head gives 5头、7头不存在. No frame, a valid
  // head or no such digit gives an empty list, and the last rule decides.
  const heads = (frame && isInvalidHead(frame) && text.match(/[5-9]/g)) || []
  if (heads.length > 0) return `${heads.map((head) => `${head}头`).join('、')}不存在`
  return /^[0-9]{5,}$/.test(text) ? `${quoted(text)}无法识别` : undefined
}

/** 1,00: of the unknown words, those that are a damaged amount. */
export const collectInvalidAmountFormatIssues = (review: ClauseReview): readonly AtomicReviewIssue[] =>
  collectUnknownEvidenceIssues(review).filter(({ reasonCode }) => reasonCode === 'invalid-amount-format')

/** The unknown words, then what stands open inside and beside the clause. */
export function collectPeripheralReviewIssues(review: ClauseReview): readonly AtomicReviewIssue[] {
  const unknown = collectUnknownEvidenceIssues(review)
  // An unknown word may also be a pending frame. Its token id is remembered here so that it is not
  // asked about twice.
  const told = new Set(unknown.map(({ tokenId }) => tokenId))
  const isUntold = ({ tokenId }: SemanticRoleFrameEntry): boolean => !told.has(tokenId)
  const local = openFrames(review.localFrames).filter(isUntold)
  return [
    ...unknown,
    ...local.filter((frame) => mayMatter(review, frame)).map(openWordIssue(review)),
    ...framesBeside(review).filter(isUntold).map(besideIssue(review)),
  ]
}

/** The frames that nobody could settle. Each clause of a message asks for those of the whole message. */
export const openFrames = oncePer((frames: readonly SemanticRoleFrameEntry[]) => frames.filter(isPending))

/**
 * Noise counts too where the clause has an unknown core and the noise looks like a part of it: ab元, a5. In
 * 鼠各1005各x y10 the price is in doubt, so that the whole clause is asked about.
 */
function mayMatter(review: ClauseReview, frame: SemanticRoleFrameEntry): boolean {
  if (!isNoise(review, frame)) return true
  const surface = surfaceOf(review, frame)
  const { reasonCodes } = review.diagnostic
  // Any digit is enough, as in a5, but letters need a unit right behind them: ab元 passes, while ab
  // and 啊 do not.
  const isLikeBusiness = /[0-9]/.test(surface) || LETTERS_AND_UNIT.test(surface)
  return (
    isLikeBusiness &&
    reasonCodes.includes('unknown-business-surface') &&
    !reasonCodes.includes('pricing-basis-conflict')
  )
}

/**
 * The key must match both ends exactly; a frame that only overlaps a noise range, or lies inside a
 * wider one, is not noise.
 */
const isNoise = ({ nonBlockingSourceRanges }: ClauseReview, { sourceRange }: SemanticRoleFrameEntry): boolean =>
  nonBlockingSourceRanges.has(`${sourceRange.start}:${sourceRange.end}`)

const openWordIssue =
  (review: ClauseReview) =>
  (frame: SemanticRoleFrameEntry): AtomicReviewIssue =>
    issueOver(frame, isZeroAmountSurface(surfaceOf(review, frame)) ? 'non-positive-amount' : 'semantic-ambiguity')

/** The open words that only blanks and punctuation part from the clause. */
function framesBeside(review: ClauseReview): readonly SemanticRoleFrameEntry[] {
  const { clause, orderedFrames, pricedRange } = review
  const areMarks = (start: number, end: number): boolean => SPACE_OR_MARKS.test(textAt(review, { start, end }))
  const open = openFrames(orderedFrames)
  // Skips the open words in front that something other than blanks and marks parts from the priced
  // range. The gap is measured up to that range, not to the clause.
  const first = countWhile(
    open,
    ({ sourceRange: { end } }) => end <= pricedRange.start && !areMarks(end, pricedRange.start),
  )
  // Counts on past words that start before the priced range ends, then stops at the first one
  // behind it with real text between. In 01各！0元又哦 the gap before 0元 is ！, so it is kept, but the
  // gap before 哦 is ！0元又, so it is not.
  const next = countWhile(
    open,
    ({ sourceRange: { start } }) => start < pricedRange.end || areMarks(pricedRange.end, start),
  )
  return open
    .slice(first, next)
    .filter((frame) => !liesWithin(frame.sourceRange, clause.sourceRange) && !isNoise(review, frame))
}

/**
 * An empty gap matches too, so a word that directly touches the priced range counts as beside it,
 * and so does one after a line break.
 */
const SPACE_OR_MARKS = /^[\s,，、;；:：.!！?？\\]*$/

function besideIssue(review: ClauseReview): (frame: SemanticRoleFrameEntry) => AtomicReviewIssue {
  const lacksAmount = review.diagnostic.reasonCodes.includes('missing-amount')
  return (frame) => {
    const { tokenId, sourceRange, coverage } = frame
    const surface = surfaceOf(review, frame)
    // 01各 元: the unit has lost its amount.
    const isUnitAlone = lacksAmount && MONEY_UNIT.test(surface)
    // The question reaches back to the start of the clause, so 元 behind 01各 is shown as 01各 元. A
    // unit in front, such as 块, already starts earlier and is shown alone.
    const start = isUnitAlone ? Math.min(review.clause.sourceRange.start, sourceRange.start) : sourceRange.start
    const openCode = isZeroAmountSurface(surface) ? 'non-positive-amount' : 'unknown-business-surface'
    const code = isUnitAlone ? 'missing-amount' : openCode
    const isInvalidNumber = coverage?.reasonCode === 'invalid-number-token'
    // An invalid number token overrides the other codes, but the range chosen above stays as it
    // is.
    return issueAt({ start, end: sourceRange.end }, isInvalidNumber ? 'invalid-number-token' : code, { tokenId })
  }
}

const MONEY_UNIT = /^[元米块快钱水点斤井文洋蚊]$/
const LETTERS_AND_UNIT = /^[A-Za-z]+[元米块快钱水点斤井文洋蚊]$/

/** 0, 0.0 or ００ 元. */
export const isZeroAmountSurface = (surface: string): boolean =>
  /^0+(?:\.0+)?[元米斤文]?$/.test(surface.normalize('NFKC').replace(/\s/g, ''))
