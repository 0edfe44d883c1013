/*
 * Cuts a message into the stretches that can each hold an order. Noise tokens are sorted first
 * into those that part orders and those that merely stand inside one; the ranges between the cuts
 * then become lines, and ranges without any part of an order are dropped. A first line that is
 * nothing but a play is set aside as heading for the rest. The boundary tokens are kept in the
 * layout, so that boundariesBetween can later name the evidence for a cut.
 */
import { hasKnowledge, SELECTION_KINDS, type SemanticEvidence } from '../../../evidence/evidence-token'
import { tokenIndex } from '../../../evidence/token-index'
import { isNoise, isOrderPart, isPriceMarker } from '../../../evidence/token-questions'
import { resolveSemanticGameplayCapability } from '../../../gameplay/gameplay-capabilities'
import { oncePer } from '../../../language/once-per'
import { LINE_BREAK_CHARACTER, type SourceRange } from '../../../language/source-text'
import { isPricingTerm } from '../../../terms/canonical-term'
import { type ClauseMessage, lyingWithin } from '../../clause-message'
import { hasClosedBusinessSide, sole } from '../../facts/clause-primitives'
import { positiveAmounts, selectionTokens, tokensWithoutNoise } from '../../facts/message-facts'
import { type BusinessLine, gameplaysOf, selectionsOf } from '../line-local/business-lines'

import { isPairMarker } from '../sequential/priced-amounts'

/** A message cut wherever one order may end and another begin. */
export interface IndependentLineBlockLayout {
  readonly message: ClauseMessage
  /** The stretches that hold business; one written line may be several. */
  readonly businessLines: readonly BusinessLine[]
  /** A play alone before them, which they may take. */
  readonly leadingContextLine: BusinessLine | undefined
  /** The noise between the stretches, and some that turned out to part nothing. */
  readonly observableBoundaryTokens: readonly SemanticEvidence[]
}

export function independentLineBlocks(message: ClauseMessage): IndependentLineBlockLayout {
  const observableBoundaryTokens = boundaryTokens(message)
  // Ranges can be empty, as behind a closing ；, and the filter removes them. Their boundary tokens
  // stay in the layout.
  const lines = rangesBetween(observableBoundaryTokens, message)
    .map((range): BusinessLine => ({ range, tokens: lyingWithin(message.tokens, range.start, range.end) }))
    .filter(({ tokens }) => tokens.some(isOrderPart))

  const [first, ...others] = lines
  // Only the first line can be a heading; a lone play further down stays a business line.
  const isHeading = first !== undefined && isLonePlay(first)
  return {
    message,
    businessLines: isHeading ? others : lines,
    leadingContextLine: isHeading ? first : undefined,
    observableBoundaryTokens,
  }
}

const isLonePlay = (line: BusinessLine): boolean =>
  gameplaysOf(line).length === 1 &&
  selectionsOf(line).length === 0 &&
  tokenIndex(line.tokens).ofKind('金额').length === 0

function boundaryTokens(message: ClauseMessage): readonly SemanticEvidence[] {
  const noise = tokenIndex(message.tokens).ofKind('噪声')
  // Exactly one dash run in the whole message may cut. With two of them it is unclear what they
  // part, and neither does.
  const governedRepeatedDash = sole(noise.filter(isRepeatedDashBoundary))
  const partingDash =
    governedRepeatedDash && repeatedDashHasIndependentPricingSides(governedRepeatedDash, message)
      ? governedRepeatedDash
      : undefined
  // A line break or semicolon cuts without any condition, while a comma or full stop must first
  // prove that an order ends there.
  return noise.filter(
    (token) =>
      LINE_END.test(token.raw) || token === partingDash || (LIST_MARK.test(token.raw) && closesOrder(token, message)),
  )
}

/**
 * Not anchored: a noise token that merely contains a break or a semicolon is a cut as a whole.
 */
const LINE_END = new RegExp(`${LINE_BREAK_CHARACTER}|[;；]`, 'u')
const LIST_MARK = /[,，、。]/

/** 01各10----02各20: a dash run that may stand for a line of its own. */
export const isRepeatedDashBoundary = (token: SemanticEvidence): boolean =>
  isNoise(token) && /^[-—–]{2,}$/.test(token.raw.trim())

/** A priced order ends at the dash, and all that makes another follows. */
function repeatedDashHasIndependentPricingSides({ start, end }: SemanticEvidence, message: ClauseMessage): boolean {
  const index = tokenIndex(message.tokens)
  const markers = index.ofKind('介词')
  // Each condition rules out a dash inside an order. 01——01各10 fails because a number, not a
  // price, stands before the dash; 01各10——02 fails because neither a price word nor an amount
  // follows.
  return (
    isPriceEnd(tokenIndex(tokensWithoutNoise(message)).before(start)) &&
    index.before(start, ...SELECTION_KINDS) !== undefined &&
    markers.some((token) => token.end <= start && isPriceMarker(token)) &&
    index.after(end, ...SELECTION_KINDS) !== undefined &&
    markers.some((token) => token.start >= end && (isPriceMarker(token) || isPairMarker(token))) &&
    tokenIndex(positiveAmounts(message)).after(end) !== undefined
  )
}

const isPriceEnd = (token: SemanticEvidence | undefined): boolean =>
  token?.kind === '金额' || token?.kind === '单位' || token?.kind === '合计'

/** 01各10，02各20: a mark that in 01，02各10 only parts selections. */
function closesOrder(mark: SemanticEvidence, message: ClauseMessage): boolean {
  // Words of relation are skipped as well as noise, so one between the price and the mark does not
  // hide the price.
  const previous = tokenIndex(saidTokens(message)).before(mark.start)
  const next = tokenIndex(message.tokens).after(mark.end, '玩法', '金额', ...SELECTION_KINDS)
  // With nothing left to order behind the mark, a cut would only split off a remainder: 01各10，甲
  // stays whole.
  if (!next) return false
  // In 01，02，各10 a number stands before both marks, so neither cuts; in 01各10，02各20 the amount 10
  // does.
  if (isPriceEnd(previous)) return true
  // Without a price right before it, only a mark known as a strong boundary may cut, and then a
  // play has to stand next to it: ahead of a new order, or closing the group before.
  return (
    hasKnowledge(mark, 'ontology.boundary.strong') &&
    (next.kind === '玩法' || (previous?.kind === '玩法' && isPostfixOwnedGroup(previous, message)))
  )
}

/** All but noise and words of relation. */
const saidTokens = oncePer((message: ClauseMessage) =>
  tokensWithoutNoise(message).filter(({ kind }) => kind !== '介词'),
)

/** 01.02.03各组10三中三。: the first group of the message, closed by its play. */
function isPostfixOwnedGroup(gameplay: SemanticEvidence, message: ClauseMessage): boolean {
  const { family, grouping } = resolveSemanticGameplayCapability(gameplay.normalized) ?? {}
  // The amount has to come before the play, as in 123各10三中三; a play written in front of its
  // numbers finds none here.
  const price = tokenIndex(positiveAmounts(message)).before(gameplay.start)
  if (!price || family !== 'number-combination' || grouping?.defaultKind !== 'fixed-groups') return false
  // Counted from the start of the message, so a second group would find six numbers instead of
  // three and fail. 1235各10三中三 fails with four.
  return (
    selectionTokens(message).filter(({ end }) => end <= price.start).length === grouping.fixedGroupSize &&
    message.terms.some((term) => isPricingTerm(term) && term.sourceRange.end <= price.start)
  )
}

function rangesBetween(boundaries: readonly SemanticEvidence[], message: ClauseMessage): readonly SourceRange[] {
  const ranges: SourceRange[] = []
  let start = 0
  for (const boundary of boundaries) {
    // Searching from one character further on skips the boundary itself. Behind the last one the
    // message runs to its end.
    const nextBoundaryStart = tokenIndex(boundaries).after(boundary.start + 1)?.start ?? message.sourceText.length
    const region = openingRegion(message, start, boundary, nextBoundaryStart)
    // A region that opens the next line ends this range early, but the next one still starts
    // behind the boundary. In 香港01各10老澳 the range is 0 to 7, the break ends at 10, and 老澳 lies in
    // the gap.
    ranges.push({ start, end: (region ?? boundary).start })
    start = boundary.end
  }
  // The stretch behind the last boundary; for a message without boundaries it is the whole text.
  return [...ranges, { start, end: message.sourceText.length }]
}

/** 香港01各10 老澳, then 02各20: a region that ends a line and opens the next. */
function openingRegion(
  { sourceText, tokens }: ClauseMessage,
  lineStart: number,
  boundary: SemanticEvidence,
  nextBoundaryStart: number,
): SemanticEvidence | undefined {
  const region = tokenIndex(tokens).before(boundary.start, '彩种')
  // The region must touch the boundary but for blanks, and an earlier region must exist, or 老澳 in
  // 01各10老澳 would be taken from the only order it can belong to. Both sides have to be complete
  // orders: before a bare 02 it stays where it is.
  const opens =
    region !== undefined &&
    sourceText.slice(region.end, boundary.start).trim() === '' &&
    tokenIndex(tokens).before(region.start, '彩种') !== undefined &&
    hasClosedBusinessSide(tokens, lineStart, region.start) &&
    hasClosedBusinessSide(tokens, boundary.end, nextBoundaryStart)
  return opens ? region : undefined
}

/** The cuts between two lines. */
export const boundariesBetween = (
  { observableBoundaryTokens }: IndependentLineBlockLayout,
  previous: BusinessLine,
  { range }: BusinessLine,
): readonly SemanticEvidence[] => lyingWithin(observableBoundaryTokens, previous.range.end, range.start)
