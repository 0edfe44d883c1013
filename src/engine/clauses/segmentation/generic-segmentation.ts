import {
  idsOf,
  isSelectionToken,
  SELECTION_KINDS,
  type SemanticEvidence,
  type Tokens,
} from '../../evidence/evidence-token'
import { tokenIndex } from '../../evidence/token-index'
import { isBlankNoise, isPlayOrSelection, isPositiveAmount } from '../../evidence/token-questions'
import { spanOf } from '../../evidence/token-ranges'
import { decimalValue } from '../../gameplay/exact-amounts'
import { executableCapability, resolveSemanticGameplayCapability } from '../../gameplay/gameplay-capabilities'
import { mapped, sole } from '../../language/lists'
import { EVERY_LINE_BREAK, STRONG_MARK } from '../../language/source-text'
import type { CanonicalEvidenceTerm } from '../../terms/canonical-term'
import { type ClauseMessage, lyingWithin } from '../clause-message'
import {
  createClause,
  createClauseScope,
  createPricingBinding,
  type ScopePricingBinding,
  type SemanticClause,
  type SemanticClauseScope,
  type SemanticScopeIssue,
} from '../clause-scope'
import { hasClosedBusinessSide, hasNegativeAmountPrefix, pricingTerms } from '../facts/clause-primitives'
import { boundaryFromTokens, followingUnit, isStrongMark, strongBoundaries } from '../facts/clause-tokens'
import { canonicalScopePricingBasis } from '../facts/selection-rules'
import { gameplayBoundaries, gameplayConflict, isSeparator, type SegmentBoundary } from './gameplay-boundaries'
import { markerPricedClauses } from './marker-priced-segments'
import {
  type ClausePart,
  clausesWithoutMarker,
  type PartPrice,
  readSegment,
  type SegmentFrame,
} from './segment-clauses'

/** What no layout knows, cut where plays, regions and prices part. Takes every message. */
export function genericClauseSegmentation(message: ClauseMessage): SemanticClauseScope {
  const boundaries = gameplayBoundaries(message)
  const parts = gameplayConflict(boundaries)
    ? [clauseOfAllPlays(message)]
    : segmentsBetween(message, boundaries).flatMap((frame) => clausesOfSegment(message, frame))

  const numbered = numberParts(parts)
  const clauses = mergeHeadings(mergePostfixGameplays(numbered.clauses, message), message)
  const { pricingBindings } = numbered
  const clauseIds = new Set(clauses.map(({ clauseId }) => clauseId))
  const issues = [
    // What was open in a merged clause is settled by its neighbour.
    ...numbered.issues.filter((issue) => issue.clauseIds.every((id) => clauseIds.has(id))),
    ...declaredTotals(message, pricingBindings),
  ]
  return createClauseScope({ parentScopeId: PARENT_ID, clauses, pricingBindings, issues })
}

const PARENT_ID = 'semantic-clause-parent-1'

function clausesOfSegment(message: ClauseMessage, frame: SegmentFrame): readonly ClausePart[] {
  const segment = readSegment(message, frame)
  return clausesWithoutMarker(segment) ?? markerPricedClauses(segment)
}

/** Where several boundaries begin at one place, that of a play holds, then that of a price. */
function segmentsBetween(message: ClauseMessage, betweenPlays: readonly SegmentBoundary[]): readonly SegmentFrame[] {
  const all = [...betweenPlays, ...implicitPricingBoundaries(message), ...regionBoundaries(message)]
  const boundaries = all
    .toSorted((a, b) => a.start - b.start)
    .filter(({ start }, place, sorted) => sorted[place - 1]?.start !== start)

  const opening: SegmentBoundary = { start: 0, kind: 'parent-start', tokens: [] }
  return mapped([opening, ...boundaries], ({ start, kind, tokens }, place) => ({
    start,
    end: boundaries[place]?.start ?? message.sourceText.length,
    boundaryEvidence: boundaryFromTokens(kind, tokens),
    boundaryStrength: place === 0 ? 'weak' : 'strong',
  }))
}

/** 特码 三中三01.02.03各5: nothing parts the plays, so the message is one clause, closed only where a price is plain. */
function clauseOfAllPlays(message: ClauseMessage): ClausePart {
  const tokens = message.tokens.filter(({ kind }) => kind !== '合计')
  const gameplays = tokenIndex(tokens).ofKind('玩法')
  const members = {
    sourceRange: spanOf(tokens),
    evidenceTokenIds: idsOf(tokens),
    gameplayTokenIds: idsOf(gameplays),
    selectionTokenIds: idsOf(tokens.filter(isSelectionToken)),
    boundaryEvidence: boundaryFromTokens('parent-start', []),
    boundaryStrength: 'weak',
    contextBindingSource: 'explicit-local',
  } as const

  const areExecutable = gameplays.every(({ normalized }) => executableCapability(normalized))
  const price = areExecutable ? onlyPrice(message, tokens) : undefined
  return price
    ? { ...members, price }
    : { ...members, issue: { code: 'gameplay-conflict', evidenceTokenIds: idsOf(gameplays) } }
}

/** The amount that is the price whatever play is meant. */
function onlyPrice(message: ClauseMessage, tokens: Tokens): PartPrice | undefined {
  const amount = sole(tokenIndex(tokens).ofKind('金额'))
  const lastSelection = tokens.findLast(isSelectionToken)
  if (!amount || !lastSelection || !isPositiveAmount(amount) || hasNegativeAmountPrefix(tokens, amount))
    return undefined

  const { start, end } = spanOf(tokens)
  const unit = followingUnit(tokens, amount, end)
  const terms = pricingTerms(message.terms, start, end)
  const term = sole(terms)
  if (term) {
    const basis = canonicalScopePricingBasis(term.canonicalValue) ?? 'per-clause'
    return isPricedBy(term, amount, tokens) ? { term, basis, amount, unit } : undefined
  }
  const isTerminal =
    terms.length === 0 &&
    amount.start >= lastSelection.end &&
    (unit !== undefined || decimalValue(amount.normalized) > 49) &&
    tokens.every((token) => token.start < amount.end || ['单位', '彩种', '噪声'].includes(token.kind))
  return isTerminal ? { basis: 'per-clause', amount, unit } : undefined
}

const isPricedBy = (
  { sourceRange: { end } }: CanonicalEvidenceTerm,
  amount: SemanticEvidence,
  tokens: Tokens,
): boolean => amount.start >= end && !lyingWithin(tokens, end, amount.start).some(isPlayOrSelection)

type NumberedParts = Pick<SemanticClauseScope, 'clauses' | 'pricingBindings' | 'issues'>

function numberParts(parts: readonly ClausePart[]): NumberedParts {
  const pricingBindings: ScopePricingBinding[] = []
  const issues: SemanticScopeIssue[] = []
  const clauses = mapped(parts, (part, place) => {
    const clauseId = `semantic-clause-${place + 1}`
    const bindingId = `scope-pricing-binding-${pricingBindings.length + 1}`
    const isPriced = 'price' in part
    if (isPriced) pricingBindings.push(priceOf(clauseId, bindingId, part.price))
    else issues.push({ clauseIds: [clauseId], coreRelationFact: true, ...part.issue })

    const pricingBindingIds = isPriced ? [bindingId] : []
    return createClause({ clauseId, parentScopeId: PARENT_ID, pricingBindingIds, relationsLinked: isPriced, ...part })
  })
  return { clauses, pricingBindings, issues }
}

const priceOf = (targetClauseId: string, bindingId: string, price: PartPrice): ScopePricingBinding =>
  createPricingBinding({
    bindingId,
    kind: 'local-clause',
    targetClauseId,
    sourceRole: price.term ? 'canonical-pricing-marker' : 'contextual-terminal-amount',
    ...price,
  })

/** 鼠牛各10，二连肖: a play alone behind a priced clause belongs to it. */
function mergePostfixGameplays(
  clauses: readonly SemanticClause[],
  { tokens }: ClauseMessage,
): readonly SemanticClause[] {
  return mergeNeighbours(clauses, (previous, clause) => {
    const between = lyingWithin(tokens, previous.sourceRange.end, clause.sourceRange.start)
    const isPostfix =
      isBareGameplay(clause) &&
      previous.relationsLinked &&
      between.every(({ kind, raw }) => kind === '噪声' && /^[\s,，、。;；.!！?？]*$/.test(raw))
    if (!isPostfix) return undefined
    return createClause({
      ...previous,
      sourceRange: { start: previous.sourceRange.start, end: clause.sourceRange.end },
      evidenceTokenIds: [...previous.evidenceTokenIds, ...idsOf(between), ...clause.evidenceTokenIds],
      gameplayTokenIds: [...previous.gameplayTokenIds, ...clause.gameplayTokenIds],
      contextBindingSource: 'explicit-local',
    })
  })
}

/** 特码, and 特码01各10 on the next line: a heading that the clause below it repeats. */
function mergeHeadings(clauses: readonly SemanticClause[], message: ClauseMessage): readonly SemanticClause[] {
  return mergeNeighbours(clauses, (heading, clause, isFirst) => {
    if (!isBareGameplay(heading) || !repeatsHeading(heading, clause, message)) return undefined
    const { residualRelationCandidateTokenIds = [] } = clause
    return createClause({
      ...clause,
      sourceRange: { start: heading.sourceRange.start, end: clause.sourceRange.end },
      evidenceTokenIds: [...heading.evidenceTokenIds, ...clause.evidenceTokenIds],
      residualRelationCandidateTokenIds: [...residualRelationCandidateTokenIds, ...heading.evidenceTokenIds],
      boundaryEvidence: isFirst ? boundaryFromTokens('parent-start', []) : clause.boundaryEvidence,
    })
  })
}

function repeatsHeading(
  heading: SemanticClause,
  clause: SemanticClause,
  { sourceText, tokens }: ClauseMessage,
): boolean {
  const index = tokenIndex(tokens)
  const gameplayOf = ({ gameplayTokenIds: [id = ''] }: SemanticClause) => index.withId(id)?.normalized
  const isHeadingToken = (token: SemanticEvidence | undefined): boolean =>
    token !== undefined && (token.kind === '玩法' || isBlankNoise(token))
  const text = sourceText.slice(heading.sourceRange.start, clause.sourceRange.start)
  return (
    clause.relationsLinked &&
    clause.contextBindingSource === 'explicit-local' &&
    clause.gameplayTokenIds.length === 1 &&
    gameplayOf(heading) === gameplayOf(clause) &&
    heading.evidenceTokenIds.every((id) => isHeadingToken(index.withId(id))) &&
    text.match(EVERY_LINE_BREAK)?.length === 1
  )
}

/** Nothing but a play. */
const isBareGameplay = (clause: SemanticClause): boolean =>
  !clause.relationsLinked &&
  clause.gameplayTokenIds.length === 1 &&
  clause.selectionTokenIds.length === 0 &&
  clause.pricingBindingIds.length === 0

/** Each clause in turn with the one before it, which may already hold others. Ids stay as they are. */
function mergeNeighbours(
  clauses: readonly SemanticClause[],
  merge: (previous: SemanticClause, clause: SemanticClause, isFirst: boolean) => SemanticClause | undefined,
): readonly SemanticClause[] {
  const merged: SemanticClause[] = []
  for (const clause of clauses) {
    const previous = merged.at(-1)
    const both = previous && merge(previous, clause, merged.length === 1)
    if (both) merged.pop()
    merged.push(both ?? clause)
  }
  return merged
}

/** 共50: the sum of an order is not its price. */
function declaredTotals(
  { tokens }: ClauseMessage,
  pricingBindings: readonly ScopePricingBinding[],
): readonly SemanticScopeIssue[] {
  const totals = tokenIndex(tokens).ofKind('合计')
  if (totals.length === 0) return []
  const isPriced = pricingBindings.length > 0
  const code = isPriced ? 'declared-total-ignored' : 'declared-total-not-bindable'
  return [{ code, evidenceTokenIds: idsOf(totals), clauseIds: [], coreRelationFact: !isPriced }]
}

// Where regions and prices part

/** 特码01各10香港: a region behind a closed order ends it; one with an order of its own opens the next. */
export function regionBoundaries(message: ClauseMessage): readonly SegmentBoundary[] {
  const { sourceText, tokens } = message
  const regions = tokenIndex(tokens).ofKind('彩种')
  const boundaries: SegmentBoundary[] = []
  let segmentStart = 0
  for (const [place, region] of regions.entries()) {
    if (!hasClosedBusinessSide(tokens, segmentStart, region.start)) continue

    const isSecond = lyingWithin(regions, segmentStart, region.start).some((token) => token !== region)
    const isSwitch = isSecond && hasOrderBehind(region, regions[place + 1]?.start ?? sourceText.length, message)
    segmentStart = isSwitch ? region.start : region.end
    const kind = isSwitch ? 'region-prefix-switch' : 'region-postfix-boundary'
    boundaries.push({ start: segmentStart, kind, tokens: [region] })
  }
  return boundaries
}

/** Up to the next strong mark; a mark right behind the region is passed over, for there it only closes a heading. */
function hasOrderBehind(region: SemanticEvidence, nextRegion: number, { sourceText, tokens }: ClauseMessage): boolean {
  const length = sourceText.slice(region.end, nextRegion).search(SENTENCE_END)
  if (hasClosedBusinessSide(tokens, region.end, length < 0 ? nextRegion : region.end + length)) return true

  const strongMarks = tokenIndex(strongBoundaries(tokens))
  const mark = strongMarks.after(region.end)
  if (!mark || sourceText.slice(region.end, mark.start).trim() !== '') return false
  const headingEnd = Math.min(strongMarks.after(mark.end)?.start ?? sourceText.length, nextRegion)
  return hasClosedBusinessSide(tokens, mark.end, headingEnd)
}

const SENTENCE_END = new RegExp(`${STRONG_MARK}|\\n`, 'u')

/** 特码01各10，02各20: behind the last play, a second order with its own price. */
export function implicitPricingBoundaries(message: ClauseMessage): readonly SegmentBoundary[] {
  const { sourceText, tokens, terms } = message
  const gameplays = tokenIndex(tokens).ofKind('玩法')
  const lastStart = gameplays.at(-1)?.start ?? 0

  return tokens.filter(isSeparator).flatMap((separator) => {
    const gameplay = gameplays.findLast(({ end }) => end <= separator.start)
    if (!gameplay || lastStart >= separator.end || !mayPartOrdersOf(gameplay, separator)) return []

    const selection = tokenIndex(tokens).after(separator.end, ...SELECTION_KINDS)
    const isParted =
      selection !== undefined &&
      isBehindPrice(separator, tokens) &&
      hasClosedBusinessSide(tokens, gameplay.start, separator.start) &&
      hasClosedBusinessSide(tokens, selection.start, sourceText.length) &&
      pricingTerms(terms, selection.start, sourceText.length).length === 1
    return isParted ? [{ start: selection.start, kind: 'independent-strong-boundary', tokens: [separator] }] : []
  })
}

/** Groups are parted by commas and blanks themselves. */
function mayPartOrdersOf(gameplay: SemanticEvidence, separator: SemanticEvidence): boolean {
  const { defaultKind } = resolveSemanticGameplayCapability(gameplay.normalized)?.grouping ?? {}
  return defaultKind !== 'fixed-groups' || isStrongMark(separator)
}

/** Noise and regions may stand between them. */
function isBehindPrice({ start }: SemanticEvidence, tokens: Tokens): boolean {
  const last = tokens.findLast(({ kind, end }) => end <= start && kind !== '噪声' && kind !== '彩种')
  return last?.kind === '金额' || last?.kind === '单位'
}
