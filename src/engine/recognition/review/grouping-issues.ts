/*
 * Asks about amounts, about 拖 and about selections that do not fit their play. Each collector
 * reads a ClauseReview and returns the issues it finds, or an empty list. Some also read the
 * findings so far, to stay silent where there is already a question on the same words, so the drag
 * check has to come before the pool and grouping checks, and price amendments before the amount
 * scope check. The facts about pools are worked out in poolsOf and shared by the three checks that
 * must agree on them.
 */
import { isSemanticExplicitPerNumberPricingSurface } from '../../evidence/roles/per-number-pricing'
import { isPending } from '../../evidence/token-questions'
import type { GameplayCapability } from '../../gameplay/capability-rules'
import { SEMANTIC_MAX_UNIT_PRICE } from '../../gameplay/exact-amounts'
import { resolveSemanticGameplayCapability } from '../../gameplay/gameplay-capabilities'
import { AND } from '../../language/numbers-in-words'
import { oncePer } from '../../language/once-per'
import { ANY_LINE_BREAK, type PastedRange } from '../../language/source-text'
import { withoutLeadsAndThanks } from '../../language/talk'
import { resolveZodiacAttributeSelectionFromRegistry } from '../../numbers/attribute-registry'
import type { SemanticRoleFrameEntry } from '../../readings/message-understanding'
import type { SemanticDiagnosticRole } from '../recognition-records'
import { liesWithin } from '../source-positions'
import { hasUnresolvedAction, isMoneyUnit, isPriceAmendment } from './command-issues'
import {
  type AtomicReviewIssue,
  type ClauseReview,
  capabilityOf,
  failsFor,
  framesBehind,
  hasDetail,
  inWholeText,
  issueAt,
  issueOver,
  joinedRoleRange,
  numberOf,
  type ReviewCheck,
  type ReviewFindings,
  rangeOfFrames,
  selectionKindOf,
  surfaceOf,
  textAt,
} from './review-frames'
import { hasDamagedSelection } from './selection-issues'

/** Groups that do not fit their play, and amounts that fit no group. */

// Amounts

/** 各0. */
export function collectNonPositiveAmountIssues(review: ClauseReview): readonly AtomicReviewIssue[] {
  // Only zero and less are taken here; collectAmountScopeIssues takes the amounts above zero, so
  // no amount is asked about by both.
  return review.allAmountFrames
    .filter((amount) => numberOf(amount) <= 0)
    .map((amount) =>
      issueAt(withUnit(review, amount, isMoneyUnit), 'non-positive-amount', {
        tokenId: amount.tokenId,
        prompt: '金额要大于0',
        detail: 'non-positive-amount',
      }),
    )
}

function withUnit(
  review: ClauseReview,
  { sourceRange: { start, end } }: SemanticRoleFrameEntry,
  isUnit: (frame: SemanticRoleFrameEntry) => boolean,
): PastedRange {
  // The first frame that passes isUnit among those right behind ends the place; without one the
  // amount stands alone. In 0-元 the place grows from the 0 to the whole of 0-元.
  const unit = framesBehind(review, end, SPACE_OR_HYPHEN).find(isUnit)
  return { start, end: unit?.sourceRange.end ?? end }
}

/**
 * The star allows an empty gap, so 10元 counts as well as 10 元. With the y flag a match starts at
 * lastIndex and nowhere else, and lastIndex lives on in this shared object between uses.
 */
export const SPACE_OR_HYPHEN = /[\s-]*/y

/** An amount that nobody stakes. */
export function collectUnitPriceLimitIssues({
  diagnostic,
  allAmountFrames,
}: ClauseReview): readonly AtomicReviewIssue[] {
  const detail = 'amount-exceeds-limit'
  // The diagnosis has to name the limit first; the comparison below then only picks the amounts.
  // One that equals the limit is not picked.
  if (!diagnostic.reasonCodes.includes(detail)) return []
  return allAmountFrames
    .filter((amount) => numberOf(amount) > SEMANTIC_MAX_UNIT_PRICE)
    .map((amount) => issueOver(amount, 'semantic-ambiguity', { prompt: '单价超过100万元', detail }))
}

/** Two amounts for the same numbers. A price that is only amended asks for itself. */
export function collectAmountScopeIssues(review: ClauseReview, found: ReviewFindings): readonly AtomicReviewIssue[] {
  const { amountScopeAmbiguity, allAmountFrames } = review
  // A zero is no rival: 10 and 0 leave one amount here, and the zero has its own question.
  const amounts = allAmountFrames.filter((amount) => numberOf(amount) > 0)
  // found.structural must already hold the price amendments, or an amended price is asked about
  // twice.
  if (!amountScopeAmbiguity || amounts.length < 2 || found.structural.some(isPriceAmendment)) return []

  const prompt = amounts.length === 2 ? '这笔写了两个金额' : `这笔写了${amounts.length}个金额`
  return [
    ...amounts.map((amount) =>
      issueAt(withUnit(review, amount, isUnit), 'semantic-ambiguity', {
        tokenId: amount.tokenId,
        prompt,
        detail: 'amount-scope-conflict',
      }),
    ),
    ...linesBeforeAmounts(review),
  ]
}

/**
 * Only the role counts here, while the zero check goes by isMoneyUnit; a unit known by knowledge
 * alone is not added to the place.
 */
const isUnit = ({ role }: SemanticRoleFrameEntry): boolean => role === 'unit'

/** Several lines and then the amounts: the last selection of each line but the last. */
function linesBeforeAmounts(review: ClauseReview): readonly AtomicReviewIssue[] {
  const { localSelectionFrames, allAmountFrames } = review
  // The first amount marks where the lines end; a selection behind it is left out.
  const firstAmount = allAmountFrames[0]?.sourceRange.start ?? 0
  const selections = localSelectionFrames.filter(({ sourceRange }) => sourceRange.end <= firstAmount)
  return selections
    .filter(({ sourceRange }, place) => {
      // The last selection has no next one and is never asked about: the amounts follow its line
      // directly. In 01.02, a line break, then 03各10 20, the gap behind 02 holds the break, so 02
      // alone is asked about.
      const next = selections[place + 1]
      return next && ANY_LINE_BREAK.test(textAt(review, { start: sourceRange.end, end: next.sourceRange.start }))
    })
    .map((frame) =>
      issueOver(frame, 'semantic-ambiguity', {
        prompt: '后面的金额有两个，需确认',
        detail: 'amount-scope-conflict',
      }),
    )
}

/** 各数 where it is unclear what a number costs. */
export function collectPerNumberPricingIssues(review: ClauseReview): readonly AtomicReviewIssue[] {
  const { clause, diagnostic, concernedFrames, ownedPricingIds } = review
  const detail = 'pricing-basis-conflict'
  if (!diagnostic.reasonCodes.includes(detail)) return []
  // A price word may be owned by the clause and yet stand outside its range, so either tie is
  // enough. Its surface must also state a price per number, or other price words would be asked
  // about.
  return concernedFrames
    .filter(
      (frame) =>
        frame.role === 'pricing-basis' &&
        (ownedPricingIds.has(frame.tokenId) || liesWithin(frame.sourceRange, clause.sourceRange)) &&
        isSemanticExplicitPerNumberPricingSurface(surfaceOf(review, frame)),
    )
    .map((frame) => issueOver(frame, 'semantic-ambiguity', { prompt: '计价意思不清', detail }))
}

/** Everything is there but the amount. */
export function collectMissingAmountIssues(review: ClauseReview, found: ReviewFindings): readonly AtomicReviewIssue[] {
  const { clause, diagnostic, allAmountFrames, localFrames } = review
  const { unknownEvidence, reasonCodes } = diagnostic
  // A pending word with an independent issue has its question already and does not hold back the
  // one about the amount.
  const told = new Set(found.independent.map(({ tokenId }) => tokenId))
  // The amount must be the sole gap. Invalid number tokens are allowed beside it; with other
  // unknown evidence, or a pending word not yet asked about, it is not certain that an amount is
  // what lacks, so the check stays silent.
  const isAllThatLacks =
    allAmountFrames.length === 0 &&
    unknownEvidence.every(({ reasonCode }) => reasonCode === 'invalid-number-token') &&
    !reasonCodes.includes('unknown-business-surface') &&
    !reasonCodes.includes('amount-exceeds-limit') &&
    reasonCodes.includes('missing-amount') &&
    localFrames.every((frame) => !isPending(frame) || told.has(frame.tokenId))
  if (!isAllThatLacks) return []

  if (isBareNumberList(review)) return missingAmountOfEachNumber(review)
  // The anchor is the last owned price word, else the last selection: in 05各 the question stands
  // at 各.
  const anchor = amountAnchor(review)
  return [
    anchor ? issueOver(anchor, 'missing-amount', NO_AMOUNT) : issueAt(clause.sourceRange, 'missing-amount', NO_AMOUNT),
  ]
}

/** 05.06.07 and nothing else: what each of them costs is asked at each. */
export const missingAmountOfEachNumber = ({ localSelectionFrames }: ClauseReview): readonly AtomicReviewIssue[] =>
  localSelectionFrames.map((frame) => issueOver(frame, 'missing-amount', NO_AMOUNT))

const NO_AMOUNT = { prompt: '没写金额', detail: 'missing-amount' }

/**
 * Leads, thanks and joining words between numbers do not make it more than a list, so they are
 * taken out before the test. One number is no list, whatever surrounds it.
 */
export const isBareNumberList = (review: ClauseReview): boolean =>
  review.localSelectionFrames.length > 1 &&
  /^[0-9.．,，、。;；\s]*$/.test(withoutLeadsAndThanks(textAt(review, review.clause.sourceRange).replace(JOINT, '，')))

/**
 * The digits are looked at but not consumed, so the word is replaced without its neighbours, and
 * in a chain of numbers each joint is found. At most one space may stand on either side.
 */
const JOINT = new RegExp(`(?<=\\d ?)${AND}(?= ?\\d)`, 'gu')

/** The word behind which the amount should stand. */
export const amountAnchor = ({
  concernedFrames,
  diagnosticOwnedIds,
  localSelectionFrames,
}: ClauseReview): SemanticRoleFrameEntry | undefined =>
  concernedFrames.findLast(({ role, tokenId }) => role === 'pricing-basis' && diagnosticOwnedIds.has(tokenId)) ??
  localSelectionFrames.at(-1)

// 拖

/** 拖 with nothing behind it, or the same number on both sides. */
export function collectBankerDragIssues(review: ClauseReview, found: ReviewFindings): readonly AtomicReviewIssue[] {
  const { concernedFrames, localFrames, localSelectionFrames } = review
  const drags = concernedFrames.filter((frame) => frame.role === 'grouping' && isDrag(frame))
  const [first] = drags
  if (!first) return []

  // Measured from the first 拖: one selection at or behind its end closes it.
  const isOpen = !localSelectionFrames.some(({ sourceRange }) => sourceRange.start >= first.sourceRange.end)
  // A damaged number may be the one that stands behind 拖, so nothing is called missing while there
  // is one.
  if (isOpen && !hasDamagedSelection(found)) {
    const { requiresOrderedPools, unresolvedPools } = poolsOf(review)
    const hasBanker = localFrames.some(({ knowledgeIds }) => knowledgeIds.includes('selection-role.banker'))
    // 胆05拖 where three pools are wanted: the question is how to part them.
    if (requiresOrderedPools && unresolvedPools && hasBanker) return []
    return [issueOver(first, 'missing-selection', { prompt: '‘拖’后没写号码', detail: 'missing-selection' })]
  }

  const overlapping = valuesOnBothSides(localSelectionFrames, drags)
  // Every place of the value is marked, so 05拖05.06 gives two issues, both on 05.
  return localSelectionFrames
    .filter(({ normalizedValue }) => overlapping.has(normalizedValue))
    .map((frame) =>
      issueOver(frame, 'gameplay-validation', {
        prompt: `‘拖’前后都有${textAt(review, frame.sourceRange)}`,
        detail: BANKER_DRAG_OVERLAP,
      }),
    )
}

/**
 * A value is on both sides if some 拖 fits between the end of its first place and the start of its
 * last.
 */
function valuesOnBothSides(
  selections: readonly SemanticRoleFrameEntry[],
  drags: readonly SemanticRoleFrameEntry[],
): ReadonlySet<string> {
  const extents = new Map<string, { readonly firstEnd: number; readonly lastStart: number }>()
  for (const frame of selections) {
    // 50 and 51 have no value yet; so they are not the same.
    if (isPending(frame)) continue
    const { start, end } = frame.sourceRange
    // A new value starts with its own end and start, so the minimum and maximum below hold from
    // the first frame on, in whatever order the frames come.
    const known = extents.get(frame.normalizedValue) ?? { firstEnd: end, lastStart: start }
    extents.set(frame.normalizedValue, {
      firstEnd: Math.min(known.firstEnd, end),
      lastStart: Math.max(known.lastStart, start),
    })
  }
  // In 05拖05 the first 05 ends at 2, 拖 is 2 to 3 and the last 05 starts at 3, so they are parted.
  // In 05.05拖06 the last 05 starts at 3 but 拖 ends at 6, so they are not. A value written once
  // ends after it starts, and no 拖 fits.
  const isParted = ({ firstEnd, lastStart }: { readonly firstEnd: number; readonly lastStart: number }): boolean =>
    drags.some(({ sourceRange }) => firstEnd <= sourceRange.start && sourceRange.end <= lastStart)
  return new Set(Array.from(extents).flatMap(([value, extent]) => (isParted(extent) ? value : [])))
}

const isDrag = ({ knowledgeIds }: SemanticRoleFrameEntry): boolean => knowledgeIds.includes('selection-role.drag')

export const isBankerDragOverlap = (issue: AtomicReviewIssue): boolean => hasDetail(issue, BANKER_DRAG_OVERLAP)

const BANKER_DRAG_OVERLAP = 'banker-drag-overlap'

/**
 * Reads what collectBankerDragIssues has left in found.structural; asked before that check has
 * run, it finds nothing.
 */
const hasBankerDragIssue = ({ structural }: ReviewFindings): boolean =>
  structural.some((issue) => hasDetail(issue, 'missing-selection', BANKER_DRAG_OVERLAP))

interface PoolFacts {
  readonly dragCount: number
  /** The play takes three pools in their order, which two 拖 part. */
  readonly requiresOrderedPools: boolean
  /**
   * The diagnosis must name the conflict, and there must be more than one 拖 or a play with ordered
   * pools. One 拖 in another play never counts as unresolved.
   */
  readonly unresolvedPools: boolean
}

const poolsOf = oncePer(({ localFrames, explicitGameplays, diagnostic }: ClauseReview): PoolFacts => {
  const dragCount = localFrames.filter(isDrag).length
  // Without a 拖 there are no pools to put in order, so such a play is then left to the check of
  // the count.
  const requiresOrderedPools =
    dragCount > 0 &&
    explicitGameplays.some((play) => resolveSemanticGameplayCapability(play)?.grouping.dragRequiresOrderedPools)
  return {
    dragCount,
    requiresOrderedPools,
    unresolvedPools: (dragCount > 1 || requiresOrderedPools) && failsFor(diagnostic, 'banker-drag-structure-conflict'),
  }
})

/** One 拖 where the play takes three pools, or two that part them badly. */
export function collectUnresolvedPoolIssues(review: ClauseReview, found: ReviewFindings): readonly AtomicReviewIssue[] {
  const { dragCount, requiresOrderedPools, unresolvedPools } = poolsOf(review)
  const pools = rangeOfFrames(review.localSelectionFrames)
  // Without selections there is no place to ask at. A missing, repeated or damaged number has its
  // own question, and the pools cannot be judged before that is settled.
  if (!unresolvedPools || !pools || hasBankerDragIssue(found) || hasDamagedSelection(found)) return []

  // Three pools need two 拖. With one the prompt says so; with two or more the parting itself is in
  // question.
  const prompt = requiresOrderedPools && dragCount < 2 ? '需分成三组' : '分组不清'
  return [issueAt(pools, 'gameplay-validation', { prompt, detail: 'banker-drag-structure-conflict' })]
}

// Selections and their play

/** Too many, too few, or the wrong kind. */
export const collectSelectionGroupingIssues: ReviewCheck = (review, found) => {
  // Each of these is a question about the same words, and how many selections there are depends on
  // its answer.
  if (hasBankerDragIssue(found) || hasUnresolvedAction(found) || poolsOf(review).unresolvedPools) return []
  // At most one issue comes out: the first finding wins. The wrong kind goes before the count, and
  // a count with a damaged number in it would be off, so that check is skipped.
  const issue =
    severalZodiacBankers(review) ??
    wordThatIsNoZodiac(review) ??
    attributeWithoutZodiacs(review) ??
    (hasDamagedSelection(found) ? undefined : wrongSelectionCount(review))
  return issue ? [issue] : []
}

/** 二连肖鼠牛拖虎兔. */
function severalZodiacBankers(review: ClauseReview): AtomicReviewIssue | undefined {
  const bankers = review.diagnostic.multipleZodiacBankers
  if (!bankers) return undefined
  // The issue carries the first token only, and none if the evidence names none.
  const [tokenId] = bankers.evidenceTokenIds
  return issueAt(inWholeText(review, bankers.sourceRange), 'gameplay-validation', {
    ...(tokenId !== undefined && { tokenId }),
    prompt: '“拖”前有多个生肖',
    detail: 'multiple-zodiac-bankers-unsupported',
  })
}

/** 平特一肖猫各10. */
function wordThatIsNoZodiac(review: ClauseReview): AtomicReviewIssue | undefined {
  // A play that also takes numbers is left out, and so is one without a capability, as it has no
  // kinds.
  const takesZodiacsOnly = review.explicitGameplays.some((gameplay) => {
    const kinds = capabilityOf(gameplay)?.selection.acceptedKinds ?? []
    return kinds.includes('zodiac') && !kinds.includes('number')
  })
  if (!takesZodiacsOnly || review.localSelectionFrames.length > 0) return undefined

  // With no selection read, the first pending word is taken for the failed zodiac, as 猫 is above.
  // If nothing is pending, the next finding gets its turn.
  const word = review.localFrames.find(isPending)
  return (
    word &&
    issueOver(word, 'gameplay-validation', {
      prompt: `${surfaceOf(review, word)}不是生肖`,
      detail: 'gameplay-selection-kind-mismatch',
    })
  )
}

/** 六肖中特大数各10: these numbers are no zodiacs. */
function attributeWithoutZodiacs({
  explicitGameplays,
  localSelectionFrames,
}: ClauseReview): AtomicReviewIssue | undefined {
  if (!explicitGameplays.some((gameplay) => capabilityOf(gameplay)?.family === 'six-zodiac-fixed')) return undefined
  // An attribute with at least one zodiac passes here and is counted later by selectionCount.
  const attribute = localSelectionFrames.find((frame) => frame.evidenceKind === '属性' && zodiacCountOf(frame) === 0)
  return (
    attribute &&
    issueOver(attribute, 'gameplay-validation', {
      prompt: '这个属性无法确定唯一生肖集合',
      detail: 'attribute-expansion-unavailable',
    })
  )
}

/** 家禽 is several zodiacs, 大数 none. */
function zodiacCountOf({ normalizedValue }: SemanticRoleFrameEntry): number {
  const zodiacs = resolveZodiacAttributeSelectionFromRegistry(normalizedValue)
  // A failed lookup counts as zero, the same as an attribute without zodiacs, so both are asked
  // about.
  return zodiacs.ok ? zodiacs.expandedValues.length : 0
}

/** 二中二 with one number, or with three. */
function wrongSelectionCount(review: ClauseReview): AtomicReviewIssue | undefined {
  const { diagnostic, explicitGameplays } = review
  // With two plays, or none, there is no single count to hold the selections to.
  const [gameplay, ...otherGameplays] = explicitGameplays
  const capability = gameplay && otherGameplays.length === 0 ? capabilityOf(gameplay) : undefined
  if (!capability) return undefined

  const candidate = diagnostic.candidateInterpretations.find(({ value }) => value === gameplay)
  // A refusal over the count settles that the count is the matter. Without one, another reason may
  // excuse it; without a candidate the count is still checked.
  const isRefused = candidate?.blockedBy.some((code) => CARDINALITY_CODES.has(code)) ?? false
  if (!isRefused && candidate && isAboutSomethingElse(review, capability, candidate.blockedBy)) return undefined

  const isSystem = hasSystemMarker(review)
  const count = selectionCount(review, capability)
  const required = requiredCount(capability, isSystem)
  const name = SELECTION_NAMES.get(capability.family) ?? '号码'
  // A play may have no set count, and then no number of selections is wrong.
  if (required === undefined || count === required) return undefined
  if (count === 0) return noSelection(review, name)

  // Several whole groups are too many only where the play refuses them.
  const isTooMany = isRefused || (capability.grouping.fixedGroupSize !== undefined && count % required !== 0)
  // For 三中三 six numbers pass as two groups and seven do not, as 7 % 3 is 1. After a refusal six
  // are too many as well. 复式 draws its groups from a longer list, so there a surplus is never
  // asked about. Too few always goes on to the question.
  if (count > required && (isSystem || !isTooMany)) return undefined
  const selections = understoodRange(review, 'selection') ?? review.clause.sourceRange
  const play = understoodRange(review, 'gameplay')
  // 05 17 29三中三20 above 二中二各10: the list is played, and it is the second play that it does not fit.
  const isPlayedBefore =
    play && play.start > selections.end && /\d/u.test(textAt(review, { start: selections.end, end: play.start }))
  // In 05 06 07二中二各10 no digit stands between list and play, so the place stays on the list; so it
  // does where the play comes first.
  const place = isPlayedBefore ? { start: play.start, end: review.clause.sourceRange.end } : selections
  return issueAt(place, 'gameplay-validation', {
    prompt: count < required ? `少了${required - count}个${name}` : `每组${required}个${name}，这里有${count}个`,
    detail: 'fixed-group-size-mismatch',
  })
}

/** 二中二各10, or 二连肖01.02各10. */
function noSelection(review: ClauseReview, name: string): AtomicReviewIssue {
  // Selections that count for nothing are of the wrong kind, and the question goes to them. Only
  // without any selection is something missing, and that is asked at the play or else on the
  // clause.
  const others = rangeOfFrames(review.localSelectionFrames)
  if (others) {
    const notes = { prompt: `这里要写${name}`, detail: 'gameplay-selection-kind-mismatch' }
    return issueAt(others, 'gameplay-validation', notes)
  }
  const place = understoodRange(review, 'gameplay') ?? review.clause.sourceRange
  return issueAt(place, 'missing-selection', { prompt: `没写${name}`, detail: 'missing-selection' })
}

const understoodRange = (
  { understood, frameByTokenId }: ClauseReview,
  role: SemanticDiagnosticRole,
): PastedRange | undefined => joinedRoleRange(understood.get(role)?.evidenceTokenIds, frameByTokenId)

/**
 * Each of these is a refusal over how many selections there are, so they alone let a whole
 * multiple of the group count as too many.
 */
const CARDINALITY_CODES: ReadonlySet<string> = new Set([
  'selection-insufficient',
  'fixed-group-size-mismatch',
  'selection-extra',
  'group-boundary-unresolved',
])

/**
 * A family that is not listed has its selections called 号码.
 */
const SELECTION_NAMES: ReadonlyMap<GameplayCapability['family'], string> = new Map([
  ['linked-zodiac', '生肖'],
  ['six-zodiac-fixed', '生肖'],
  ['linked-tail', '尾数'],
])

/** The play takes so many selections, and yet the count is not what keeps the clause open. */
function isAboutSomethingElse(
  review: ClauseReview,
  capability: GameplayCapability,
  blockedBy: readonly string[],
): boolean {
  const { localFrames, localSelectionFrames } = review
  // With 拖 the numbers form pools, and it is the price basis that is open, not the count.
  const isAboutDrag = blockedBy.includes('pricing-basis-conflict') && localFrames.some(isDrag)
  // selectionCount takes a word that stands for numbers as one, so a single word for many would
  // look like too few. If all selections fit the play and one of them is such a word, the count
  // proves nothing.
  const standsForNumbers =
    capability.family === 'number-combination' &&
    selectionCount(review, capability) === localSelectionFrames.length &&
    localSelectionFrames.some(({ evidenceKind }) => evidenceKind !== '号码')
  return isAboutDrag || standsForNumbers
}

/** 复式 and the like. */
const hasSystemMarker = ({ concernedFrames, diagnosticOwnedIds }: ClauseReview): boolean =>
  concernedFrames.some(
    ({ tokenId, knowledgeIds }) =>
      diagnosticOwnedIds.has(tokenId) && knowledgeIds.includes('grouping.system-combination'),
  )

/** How many of the selections the play can take. */
function selectionCount(
  { localSelectionFrames }: ClauseReview,
  { family, selection: { acceptedKinds } }: GameplayCapability,
): number {
  const counts = localSelectionFrames.map((frame) => {
    // Here an attribute counts as the zodiacs it stands for: one with five zodiacs and 鼠 beside it
    // make six. Any other frame counts as one, or as zero if its kind is unknown or not taken by
    // the play.
    if (family === 'six-zodiac-fixed' && frame.evidenceKind === '属性') return zodiacCountOf(frame)
    const kind = selectionKindOf(frame)
    return kind && acceptedKinds.includes(kind) ? 1 : 0
  })
  // Zero, from an empty list or from wrong kinds alone, sends wrongSelectionCount to noSelection.
  return counts.reduce((sum, count) => sum + count, 0)
}

function requiredCount({ grouping }: GameplayCapability, isSystem: boolean): number | undefined {
  const { fixedGroupSize, chooseCount, allowedKinds } = grouping
  // 复式 counts only where the play allows it. With a group size of 3 and a choice of 2, a drawn
  // play requires 2 and a plain one 3. If only one of the two is set it serves for both, and with
  // neither there is no set count.
  const isDrawn = isSystem && allowedKinds.includes('system-combination')
  return isDrawn ? (chooseCount ?? fixedGroupSize) : (fixedGroupSize ?? chooseCount)
}
