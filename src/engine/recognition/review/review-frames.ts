import { type RelationSelectionKind, relationSelectionKind } from '../../evidence/token-questions'
import type { GameplayCapability } from '../../gameplay/capability-rules'
import { decimalValue } from '../../gameplay/exact-amounts'
import { resolveSemanticGameplayCapability } from '../../gameplay/gameplay-capabilities'
import { canonicalPlayName } from '../../gameplay/play-names'
import { countWhile, mapped } from '../../language/lists'
import { oncePer } from '../../language/once-per'
import { byPlace, type PastedRange, rangeAround, type SourceRange } from '../../language/source-text'
import type { SemanticRoleFrameEntry } from '../../readings/message-understanding'
import type {
  SemanticClauseOutcome,
  SemanticDiagnosticRole,
  SemanticFailureDiagnostic,
  SemanticRoleObservation,
} from '../recognition-records'
import type { ReviewKind } from '../session-records'
import { liesWithin } from '../source-positions'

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

/** A failed clause as its checks see it. All lists of frames are in text order. */
export interface ClauseReview {
  readonly clause: SemanticClauseOutcome
  readonly sourceText: string
  readonly diagnostic: SemanticFailureDiagnostic
  readonly frameByTokenId: ReadonlyMap<string, SemanticRoleFrameEntry>
  readonly surfaceOfToken: SurfaceOfToken
  readonly plannedMessage: boolean
  /** Unknown words that do not matter, as "start:end". */
  readonly nonBlockingSourceRanges: ReadonlySet<string>
  /** Of several entries for a role, the last. */
  readonly understood: ReadonlyMap<SemanticDiagnosticRole, SemanticRoleObservation>
  /** The clause with its price, which may stand behind it: 鸡 in 平特鸡100. */
  readonly pricedRange: PastedRange
  /** All of the message. */
  readonly orderedFrames: readonly SemanticRoleFrameEntry[]
  /** Those inside the clause. */
  readonly localFrames: readonly SemanticRoleFrameEntry[]
  /** Those inside the clause, and those that its diagnostic names wherever they stand. */
  readonly concernedFrames: readonly SemanticRoleFrameEntry[]
  readonly localSelectionFrames: readonly SemanticRoleFrameEntry[]
  readonly allAmountFrames: readonly SemanticRoleFrameEntry[]
  readonly explicitGameplays: readonly string[]
  readonly diagnosticOwnedIds: ReadonlySet<string>
  readonly ownedPricingIds: ReadonlySet<string>
  /** It is open what the amounts are for. */
  readonly amountScopeAmbiguity: boolean
}

/** What the checks before have found; some keep still where the cause is already told. */
export interface ReviewFindings {
  /** Each true whatever else is wrong with the clause. */
  readonly independent: readonly AtomicReviewIssue[]
  readonly structural: readonly AtomicReviewIssue[]
}

export type ReviewCheck = (review: ClauseReview, found: ReviewFindings) => readonly AtomicReviewIssue[]

/** What was written for a token, by its id. */
export type SurfaceOfToken = (tokenId: string) => string | undefined

/** Nothing when the clause has no diagnostic. */
export function clauseReview(
  clause: SemanticClauseOutcome,
  sourceText: string,
  frameByTokenId: ReadonlyMap<string, SemanticRoleFrameEntry>,
  surfaceOfToken: SurfaceOfToken,
  plannedMessage: boolean,
  nonBlockingSourceRanges: ReadonlySet<string>,
): ClauseReview | undefined {
  const diagnostic = clause.failureDiagnostic
  if (!diagnostic) return undefined

  const { understoodRoles, candidateInterpretations, reasonCodes } = diagnostic
  const diagnosticOwnedIds = new Set(
    [...understoodRoles, ...candidateInterpretations].flatMap(({ evidenceTokenIds }) => evidenceTokenIds),
  )
  const orderedFrames = framesOfMessage(frameByTokenId)
  const localFrames = framesInside(orderedFrames, clause.sourceRange)
  const explicitGameplays = [
    ...new Set([
      ...candidateInterpretations.map(({ value }) => value),
      ...(understoodRoles.findLast(({ role }) => role === 'gameplay')?.normalizedValues ?? []),
    ]),
  ]
  const barePrice = priceOfWrongGroup(explicitGameplays, localFrames, sourceText)
  const isNoPrice = (tokenId: string): boolean => tokenId !== barePrice?.tokenId
  const understood = new Map(
    understoodRoles.map((observation) => [
      observation.role,
      { ...observation, evidenceTokenIds: observation.evidenceTokenIds.filter(isNoPrice) },
    ]),
  )
  const distantFrames = framesOf(diagnosticOwnedIds, frameByTokenId).filter(
    ({ sourceRange }) => !liesWithin(sourceRange, clause.sourceRange),
  )
  const hasAmountConflict = failsFor(diagnostic, 'amount-scope-conflict')
  const ownedPricingIds = new Set(understood.get('pricing')?.evidenceTokenIds)
  const priceEnd = Math.max(
    clause.sourceRange.end,
    ...framesOf(ownedPricingIds, frameByTokenId).map(({ sourceRange }) => sourceRange.end),
  )
  const followUps = hasAmountConflict ? followUpAmounts(priceEnd, sourceText, orderedFrames) : []
  return {
    clause,
    sourceText,
    diagnostic,
    frameByTokenId,
    surfaceOfToken,
    plannedMessage,
    nonBlockingSourceRanges,
    understood,
    pricedRange: { start: clause.sourceRange.start, end: priceEnd },
    orderedFrames,
    localFrames,
    concernedFrames: distantFrames.length > 0 ? inTextOrder([...localFrames, ...distantFrames]) : localFrames,
    localSelectionFrames: localFrames.filter(({ role, tokenId }) => role === 'selection' && isNoPrice(tokenId)),
    allAmountFrames: inTextOrder(
      [...localFrames, ...framesOf(ownedPricingIds, frameByTokenId), ...followUps].filter(
        (frame) =>
          frame === barePrice ||
          followUps.includes(frame) ||
          (frame.role === 'amount' && frame.tokenId !== diagnostic.declaredGroupCountTokenId),
      ),
    ),
    explicitGameplays,
    diagnosticOwnedIds,
    ownedPricingIds,
    amountScopeAmbiguity: hasAmountConflict || reasonCodes.includes('pricing-basis-conflict'),
  }
}

/** 三中三 05.12 100, 六肖100: a bare number is a price only behind whole groups, but nobody plays the number 100. */
function priceOfWrongGroup(
  [play, ...otherPlays]: readonly string[],
  localFrames: readonly SemanticRoleFrameEntry[],
  sourceText: string,
): SemanticRoleFrameEntry | undefined {
  const groupSize = play && otherPlays.length === 0 ? capabilityOf(play)?.grouping.fixedGroupSize : undefined
  const selections = localFrames.filter(({ role }) => role === 'selection')
  const last = selections.at(-1)
  if (!groupSize || !last || localFrames.some(({ role }) => role === 'amount')) return undefined

  const separators = selections.map(({ sourceRange }, place) =>
    sourceText.slice(selections[place - 1]?.sourceRange.end ?? sourceRange.start, sourceRange.start),
  )
  const [separator = '', before] = separators.toReversed()
  const isApart = /^\s?$/.test(separator) && (numberOf(last) > 99 || before !== separator)
  const count = selections.length - 1
  const isWholeGroups = count > 0 && count % groupSize === 0
  return numberOf(last) > 49 && isApart && !isWholeGroups ? last : undefined
}

/** 01各10，20: the second amount, which no clause owns. */
const followUpAmounts = (
  priceEnd: number,
  sourceText: string,
  orderedFrames: readonly SemanticRoleFrameEntry[],
): readonly SemanticRoleFrameEntry[] =>
  framesBehind({ sourceText, orderedFrames }, priceEnd, SPACE_AND_PUNCTUATION).filter(({ knowledgeIds }) =>
    knowledgeIds.includes('ontology.amount.competing-unpriced-followup'),
  )

const SPACE_AND_PUNCTUATION = /[\s\p{P}]*/uy

// Frames

type Frames = readonly SemanticRoleFrameEntry[]

/** All failed clauses of a message share them. */
export const framesOfMessage = oncePer(
  (frameByTokenId: ReadonlyMap<string, SemanticRoleFrameEntry>): Frames => [...frameByTokenId.values()].sort(byPlace),
)

/** Each frame once. */
const inTextOrder = (frames: Iterable<SemanticRoleFrameEntry>): Frames => [...new Set(frames)].sort(byPlace)

/** Those whose token has a frame, in the order of the ids. */
export const framesOf = (
  tokenIds: Iterable<string> | undefined,
  frameByTokenId: ReadonlyMap<string, SemanticRoleFrameEntry>,
): Frames => Array.from(tokenIds ?? []).flatMap((id) => frameByTokenId.get(id) ?? [])

function framesInside(orderedFrames: Frames, range: PastedRange): Frames {
  const from = countWhile(orderedFrames, ({ sourceRange }) => sourceRange.start < range.start)
  const to = countWhile(orderedFrames, ({ sourceRange }) => sourceRange.start <= range.end)
  return orderedFrames.slice(from, to).filter(({ sourceRange }) => liesWithin(sourceRange, range))
}

/** Those that begin behind a place with nothing between but a run of certain characters, which a sticky pattern tells. */
export function framesBehind(
  { sourceText, orderedFrames }: Pick<ClauseReview, 'sourceText' | 'orderedFrames'>,
  offset: number,
  run: RegExp,
): Frames {
  run.lastIndex = offset
  const runLength = run.exec(sourceText)?.[0].length ?? 0
  const from = countWhile(orderedFrames, ({ sourceRange }) => sourceRange.start < offset)
  const to = countWhile(orderedFrames, ({ sourceRange }) => sourceRange.start <= offset + runLength)
  return orderedFrames.slice(from, to)
}

/** From the first to the last of these tokens; nothing when none has a frame. */
export function joinedRoleRange(
  tokenIds: Iterable<string> | undefined,
  frameByTokenId: ReadonlyMap<string, SemanticRoleFrameEntry>,
): PastedRange | undefined {
  return rangeOfFrames(framesOf(tokenIds, frameByTokenId))
}

export function rangeOfFrames(frames: Frames): PastedRange | undefined {
  return frames.length > 0 ? rangeAround(mapped(frames, ({ sourceRange }) => sourceRange)) : undefined
}

/** The regions between a stretch and the business on either side of it. */
export function regionsBeside(orderedFrames: Frames, { start, end }: PastedRange): readonly PastedRange[] {
  const regionsFrom = (place: number, step: 1 | -1): Frames => {
    const regions: SemanticRoleFrameEntry[] = []
    for (let frame = orderedFrames[place]; frame && !BUSINESS_ROLES.has(frame.role); frame = orderedFrames[place]) {
      if (frame.role === 'region') regions.push(frame)
      place += step
    }
    return regions
  }
  const before = countWhile(orderedFrames, ({ sourceRange }) => sourceRange.start < start) - 1
  const behind = countWhile(orderedFrames, ({ sourceRange }) => sourceRange.start < end)
  return [...regionsFrom(before, -1), ...regionsFrom(behind, 1)].map(({ sourceRange }) => sourceRange)
}

const BUSINESS_ROLES: ReadonlySet<string> = new Set(['selection', 'amount', 'gameplay', 'pricing-basis', 'command'])

/** The value of a frame as a number; NaN when it is none. */
export const numberOf = ({ normalizedValue }: SemanticRoleFrameEntry): number => decimalValue(normalizedValue)

/** What the sender wrote there. */
export const surfaceOf = (review: ClauseReview, { tokenId, sourceRange }: SemanticRoleFrameEntry): string =>
  review.surfaceOfToken(tokenId) ?? textAt(review, sourceRange)

export const selectionKindOf = ({ evidenceKind }: SemanticRoleFrameEntry): RelationSelectionKind | undefined =>
  relationSelectionKind({ kind: evidenceKind })

// Text

export const textAt = ({ sourceText }: Pick<ClauseReview, 'sourceText'>, { start, end }: PastedRange): string =>
  sourceText.slice(start, end)

/** A place in the message as one in the whole text. */
export const inWholeText = (
  { clause: { sourceMessageRange } }: ClauseReview,
  { start, end }: SourceRange,
): PastedRange => ({ start: start + sourceMessageRange.start, end: end + sourceMessageRange.start })

export const quoted = (text: string): string => `“${text}”`

/** 0517 may hold several numbers, or a price. */
export const notInRange = (number: string): string =>
  /^\d{4,}$/.test(number) ? `${quoted(number)}金额与号码未隔开` : `${number}不在01至49内`

// Causes

/** Whether one of the plays that come into question fails for this reason. */
export const isBlockedBy = ({ candidateInterpretations }: SemanticFailureDiagnostic, reasonCode: string): boolean =>
  candidateInterpretations.some(({ blockedBy }) => blockedBy.includes(reasonCode))

/** Whether the clause, or one of its possible plays, fails for this reason. */
export const failsFor = (diagnostic: SemanticFailureDiagnostic, reasonCode: string): boolean =>
  diagnostic.reasonCodes.includes(reasonCode) || isBlockedBy(diagnostic, reasonCode)

export const capabilityOf = (gameplay: string): GameplayCapability | undefined =>
  resolveSemanticGameplayCapability(gameplay) ?? resolveSemanticGameplayCapability(canonicalPlayName(gameplay))

// Findings

interface IssueNotes {
  readonly kind?: ReviewKind
  readonly tokenId?: string
  readonly prompt?: string | undefined
  readonly detail?: string
}

export function issueAt(
  { start, end }: PastedRange,
  reasonCode: ReviewIssueCode,
  { kind = '无法识别', tokenId, prompt, detail }: IssueNotes = {},
): AtomicReviewIssue {
  return {
    sourceStart: start,
    sourceEnd: end,
    reasonCode,
    kind,
    ...(tokenId !== undefined && { tokenId }),
    ...(prompt !== undefined && { prompt }),
    ...(detail !== undefined && { detailReasonCodes: [detail] }),
  }
}

/** A finding that rests on this one token. */
export const issueOver = (
  { sourceRange, tokenId }: SemanticRoleFrameEntry,
  reasonCode: ReviewIssueCode,
  notes: Pick<IssueNotes, 'prompt' | 'detail'> = {},
): AtomicReviewIssue => issueAt(sourceRange, reasonCode, { tokenId, ...notes })

export const rangeOfIssue = ({ sourceStart, sourceEnd }: AtomicReviewIssue): PastedRange => ({
  start: sourceStart,
  end: sourceEnd,
})

export const hasDetail = ({ detailReasonCodes }: AtomicReviewIssue, ...details: readonly string[]): boolean =>
  detailReasonCodes?.some((detail) => details.includes(detail)) ?? false
