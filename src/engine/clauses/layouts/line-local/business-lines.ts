import { isSelectionToken, SELECTION_KINDS, type SemanticEvidence, type Tokens } from '../../../evidence/evidence-token'
import {
  isSemanticExplicitPerNumberPricingSurface,
  isSemanticExplicitZodiacPerNumberPricingSurface,
} from '../../../evidence/roles/per-number-pricing'
import { tokenIndex } from '../../../evidence/token-index'
import { isDrawNumber, isNoise, isOrderPart, isPending, isPositiveAmount } from '../../../evidence/token-questions'
import { placeBeyond } from '../../../evidence/token-ranges'
import { executableCapability } from '../../../gameplay/gameplay-capabilities'
import { oncePer } from '../../../language/once-per'
import type { SourceRange } from '../../../language/source-text'
import { type CanonicalEvidenceTerm, type CanonicalEvidenceTerms, isGroupingTerm } from '../../../terms/canonical-term'
import { resolveSelectionNumbers } from '../../../terms/selection-operands'
import { detectSharedParentScope } from '../../../terms/shared-parent'
import { type ClauseMessage, lyingWithin } from '../../clause-message'
import { pricingTerms } from '../../facts/clause-primitives'
import { followingUnit } from '../../facts/clause-tokens'
import { gameplayAtomicPhysicalLineRanges } from '../../facts/message-facts'
import {
  acceptsSelection,
  canonicalScopePricingBasis,
  isWholeNumberGroup,
  takesPricedList,
} from '../../facts/selection-rules'

/** A line of the message that holds business, with the tokens that lie in it. */
export interface BusinessLine {
  readonly range: SourceRange
  readonly tokens: Tokens
}

/** The lines with a play, a selection or an amount. 01.02各10 03.04各20 below another line is two of them. */
export const businessLines = oncePer((message: ClauseMessage): readonly BusinessLine[] => {
  const lines = gameplayAtomicPhysicalLineRanges(message)
  const pieces = lines.length > 1 ? lines.flatMap((line) => cutBehindPrices(message, line)) : lines
  return pieces
    .map((range) => ({ range, tokens: lyingWithin(message.tokens, range.start, range.end) }))
    .filter(({ tokens }) => tokens.some(isOrderPart))
})

/** Cuts a line behind each price that is told for every number of the list before it. */
function cutBehindPrices(message: ClauseMessage, line: SourceRange): readonly SourceRange[] {
  const tokens = lyingWithin(message.tokens, line.start, line.end)
  const terms = lyingWithin(message.terms, line.start, line.end)
  if (terms.some(isGroupingTerm) || tokens.some(isBracketNoise)) return [line]

  const pieces: SourceRange[] = []
  let { start } = line
  for (const amount of tokens.filter(isPositiveAmount)) {
    if (!tokenIndex(tokens).after(amount.end, ...SELECTION_KINDS)) break

    const price = pricingTerms(terms, start, amount.start).findLast(
      ({ canonicalValue, sourceRange }) =>
        canonicalScopePricingBasis(canonicalValue) === 'per-selection' &&
        lyingWithin(tokens, sourceRange.end, amount.start).every(isNoise),
    )
    const list = price && lyingWithin(tokens, start, price.sourceRange.start)
    const follower = tokenIndex(tokens).after(amount.end, '玩法')
    // Behind an amount that closes no list, every further list would hold two prices.
    if (!list || !isPricedList(message, list, price) || isGroupOf(follower, message, list, price)) break

    const end = placeBehindPrice(message, amount, line.end)
    pieces.push({ start, end })
    start = end
  }
  return [...pieces, { start, end: line.end }]
}

/** Whether each selection can be an order of its own, at the price behind them. */
function isPricedList(message: ClauseMessage, list: Tokens, price: CanonicalEvidenceTerm): boolean {
  const selections = list.filter(isSelectionToken)
  const [gameplay, ...others] = tokenIndex(list).ofKind('玩法')
  const capability = executableCapability(gameplay?.normalized)
  if (selections.length === 0 || !selections.every(isLegalPerNumberSource)) return false
  if (others.length > 0 || tokenIndex(list).ofKind('金额').length > 0) return false

  const takesZodiacs = capability?.family === 'direct-zodiac'
  const areZodiacsPriced = takesZodiacs || hasExplicitPerNumberPrice(message, [price])
  if (!areZodiacsPriced && selections.some(({ kind }) => kind === '生肖')) return false
  if (!gameplay) return true
  return (
    takesPricedList(capability) &&
    (takesZodiacs || capability.selection.acceptedKinds.includes('number')) &&
    selections.every((selection) => acceptsSelection(capability, selection))
  )
}

/** 01.02.03一个号10三中三: the numbers are a group of the play behind them. */
function isGroupOf(
  gameplay: SemanticEvidence | undefined,
  { sourceText }: ClauseMessage,
  list: Tokens,
  { sourceRange }: CanonicalEvidenceTerm,
): boolean {
  return (
    isWholeNumberGroup(executableCapability(gameplay?.normalized), list.filter(isSelectionToken)) &&
    isSemanticExplicitPerNumberPricingSurface(sourceText.slice(sourceRange.start, sourceRange.end))
  )
}

/** Behind the unit, and behind a region that belongs to the price. */
function placeBehindPrice({ sourceText, tokens }: ClauseMessage, amount: SemanticEvidence, lineEnd: number): number {
  const end = followingUnit(tokens, amount, lineEnd)?.end ?? amount.end
  const region = tokenIndex(tokens).after(end, '彩种')
  const isGlued = region && region.end <= lineEnd && sourceText.slice(end, region.start).trim() === ''
  return isGlued ? region.end : end
}

// What the line files share.

export const selectionsOf = oncePer(({ tokens }: BusinessLine) => tokens.filter(isSelectionToken))

export const positiveAmountsOf = oncePer(({ tokens }: BusinessLine) => tokens.filter(isPositiveAmount))

/** 二连肖鼠牛/虎兔10: groups on the line with one price. */
export const sharedParentOf = oncePer(({ tokens }: BusinessLine, { sourceText }: ClauseMessage) =>
  detectSharedParentScope(sourceText, tokens),
)

export const gameplaysOf = ({ tokens }: BusinessLine): Tokens => tokenIndex(tokens).ofKind('玩法')

export const isBracketNoise = (token: SemanticEvidence): boolean => isNoise(token) && /[()（）[\]【】]/.test(token.raw)

/** A number, or what stands for numbers: each of them may have the price. */
export const isLegalPerNumberSource = (token: SemanticEvidence): boolean => {
  if (token.kind === '号码') return isLegalNumberSelection(token)
  return (token.kind === '生肖' || token.kind === '属性') && resolveSelectionNumbers(token).ok
}

export const isLegalNumberSelection = (token: SemanticEvidence): boolean => !isPending(token) && isDrawNumber(token)

/** 鼠牛各号10: the price is meant for each number of a sign, not for the sign. */
export const hasExplicitPerNumberPrice = ({ sourceText }: ClauseMessage, terms: CanonicalEvidenceTerms): boolean =>
  terms.some(
    ({ sourceRange, knowledgeIds }) =>
      isSemanticExplicitZodiacPerNumberPricingSurface(sourceText.slice(sourceRange.start, sourceRange.end)) ||
      knowledgeIds.includes('ontology.pricing.zodiac-number-marker.context-closed'),
  )

/** The last token of a sorted list that has ended by the offset and passes. */
export function lastBefore(
  tokens: Tokens,
  offset: number,
  passes: (token: SemanticEvidence) => boolean = () => true,
): SemanticEvidence | undefined {
  const next = tokenIndex(tokens).after(offset + 1)
  const place = next ? tokenIndex(tokens).placeOf(next) : tokens.length
  return tokens[placeBeyond((token) => token.end > offset || !passes(token), tokens, place - 1, -1)]
}
