import { idsOf, isSelectionToken, type SemanticEvidence, type Tokens } from '../../evidence/evidence-token'
import { projectSemanticCapabilityTailSelections } from '../../evidence/roles/selection-checks'
import { tokenIndex } from '../../evidence/token-index'
import { isPositiveAmount, isSystemMark } from '../../evidence/token-questions'
import { spanOf } from '../../evidence/token-ranges'
import type { GameplayCapability } from '../../gameplay/capability-rules'
import { resolveSemanticGameplayCapability } from '../../gameplay/gameplay-capabilities'
import { sole } from '../../language/lists'
import { oncePer } from '../../language/once-per'
import { ONLY_COLON, type SourceRange, SPACE_BUT_CR_LF } from '../../language/source-text'
import type { CanonicalEvidenceTerm, CanonicalEvidenceTerms } from '../../terms/canonical-term'
import { COMPOSITION_PRICING_SURFACES } from '../../terms/pricing-aliases'
import { type ClauseMessage, lyingWithin } from '../clause-message'
import type {
  ClauseBoundaryEvidence,
  ClauseBoundaryStrength,
  ClauseDraft,
  PricingBindingDraft,
  SemanticScopeIssue,
} from '../clause-scope'
import { contextualTerminalAmount, hasNegativeAmountPrefix, pricingTerms } from '../facts/clause-primitives'
import { clauseEvidence, hasSemanticParagraphBarrier } from '../facts/clause-tokens'
import { type SemanticTerminalPricing, uniqueLocalContentPricing } from '../facts/content-pricing'
import { collapseLocallyEquivalentPricingTerms, resolveCapabilityPricingBasis } from '../facts/pricing-basis'
import { canonicalScopePricingBasis } from '../facts/selection-rules'
import { explicitGameplayTerminalPricing } from '../facts/terminal-pricing'
import { HEADING_KINDS } from './gameplay-boundaries'

/** A stretch of the message between two boundaries. */
export interface SegmentFrame extends SourceRange {
  readonly boundaryEvidence: ClauseBoundaryEvidence
  readonly boundaryStrength: ClauseBoundaryStrength
}

/** A clause that has no number yet: priced, or open for a reason. */
export type ClausePart = PartMembers & ({ readonly price: PartPrice } | { readonly issue: PartIssue })

export type PartMembers = Omit<ClauseDraft, 'clauseId' | 'parentScopeId' | 'pricingBindingIds' | 'relationsLinked'>

/** Without a term, the place of the amount tells the price. */
export type PartPrice = Pick<PricingBindingDraft, 'term' | 'basis' | 'amount' | 'unit'>

type PartIssue = Pick<SemanticScopeIssue, 'code' | 'evidenceTokenIds'>

/** A segment, and what its clauses are made from. */
export interface Segment extends SegmentFrame {
  readonly message: ClauseMessage
  readonly tokens: Tokens
  /** Its own plays, or the heading above it. */
  readonly gameplays: Tokens
  /** The heading above it, where it names no play. */
  readonly heading: SemanticEvidence | undefined
  /** Of its only play. */
  readonly capability: GameplayCapability | undefined
  /** Its price markers. */
  readonly terms: CanonicalEvidenceTerms
}

export function readSegment(message: ClauseMessage, frame: SegmentFrame): Segment {
  const { start, end } = frame
  const tokens = lyingWithin(message.tokens, start, end)
  const own = tokenIndex(tokens).ofKind('玩法')
  const heading = own.length > 0 ? undefined : headings(message.tokens).findLast((play) => play.end <= start)
  const gameplays = heading ? [heading] : own
  const gameplay = sole(gameplays)
  const capability = resolveSemanticGameplayCapability(gameplay?.normalized)
  const terms = collapseLocallyEquivalentPricingTerms(pricingTerms(message.terms, start, end), tokens, gameplay)
  return { message, tokens, gameplays, heading, capability, terms, ...frame }
}

/** Plays on lines that hold no order. */
const headings = oncePer((tokens: Tokens): Tokens => {
  const index = tokenIndex(tokens)
  return index.ofKind('玩法').filter(({ line }) => index.onLine(line).every(({ kind }) => HEADING_KINDS.has(kind)))
})

/** The clause of a segment whose price does not hang on the place of a marker; nothing where it does. */
export function clausesWithoutMarker(segment: Segment): readonly ClausePart[] | undefined {
  const [term, ...otherTerms] = segment.terms
  if (!term) return unmarkedClauses(segment)
  return otherTerms.length === 0 ? clausesPricedByContent(segment, term) : undefined
}

/** 三中三01.02.03 50, or an order without a price. */
function unmarkedClauses(segment: Segment): readonly ClausePart[] {
  const content = segment.tokens.filter((token) => token.kind === '玩法' || isSegmentSelection(token, segment))
  if (content.length === 0) return []

  const price = unmarkedPrice(segment)
  const issue = { code: 'missing-amount', evidenceTokenIds: idsOf(content) } as const
  const members = wholeSegment(segment, price?.amount)
  return [price ? { price, ...members } : { issue, ...members }]
}

function unmarkedPrice(segment: Segment): SemanticTerminalPricing | undefined {
  const { tokens, capability } = segment
  // A price word that no term explains could say anything of the amount.
  if (tokens.some(({ kind, raw }) => kind === '介词' && COMPOSITION_PRICING_SURFACES.has(raw))) return undefined

  const projected = projectSemanticCapabilityTailSelections(tokens, capability)
  const pricing = explicitGameplayTerminalPricing(projected)
  if (pricing) return pricing
  const amount = contextualTerminalAmount(projected)
  return amount ? { amount, basis: 'per-clause' } : leadingPrice(segment)
}

/** 10块：05 17 29 */
function leadingPrice({ message, tokens }: Segment): SemanticTerminalPricing | undefined {
  const [amount, unit, first, ...others] = tokens.filter(({ kind }) => kind !== '噪声')
  const isHeading = amount?.kind === '金额' && isPositiveAmount(amount) && unit?.kind === '单位'
  if (!isHeading || ![first, ...others].every((token) => token?.kind === '号码')) return undefined
  return ONLY_COLON.test(message.sourceText.slice(unit.end, first?.start))
    ? { amount, basis: 'per-selection' }
    : undefined
}

/** 01各10: one marker, and content that can only be priced in one way. */
function clausesPricedByContent(segment: Segment, term: CanonicalEvidenceTerm): readonly ClausePart[] | undefined {
  const { message, tokens, gameplays, capability } = segment
  const pricing =
    uniqueLocalContentPricing(projectSemanticCapabilityTailSelections(tokens, capability), message.terms) ??
    prefixZodiacSystemPricing(segment, term)
  if (!pricing) return undefined

  const { amount } = pricing
  const basis = resolveCapabilityPricingBasis(
    sole(gameplays),
    selectionsBeside(amount, segment),
    canonicalScopePricingBasis(term.canonicalValue),
    isSystemCombination(message, segment),
  )
  const price = { term, basis: basis ?? pricing.basis, amount, unit: unitInSameParagraph(amount, segment) }
  return [{ price, ...wholeSegment(segment, amount) }]
}

/** 三中二复式每组10 鼠牛: the signs stand behind their price. */
function prefixZodiacSystemPricing(segment: Segment, term: CanonicalEvidenceTerm): SemanticTerminalPricing | undefined {
  const { message, tokens, gameplays, capability } = segment
  const basis = canonicalScopePricingBasis(term.canonicalValue)
  if (capability?.canonicalGameplay !== '三中二' || basis !== 'per-source-group') return undefined

  const gameplay = sole(gameplays)
  const system = tokens.find(isSystemMark)
  const amount = sole(tokenIndex(tokens).ofKind('金额'))
  const zodiacs = tokenIndex(tokens).ofKind('生肖')
  const [firstZodiac] = zodiacs
  if (!gameplay || !system || !amount || !firstZodiac) return undefined
  if (!isPositiveAmount(amount) || hasNegativeAmountPrefix(tokens, amount)) return undefined

  const { start, end } = term.sourceRange
  const isInOrder = gameplay.end <= system.start && system.end <= start && end <= amount.start
  const gap = message.sourceText.slice(amount.end, firstZodiac.start)
  if (!isInOrder || gap === '' || !SPACE_ON_LINE.test(gap)) return undefined

  const order = new Set(idsOf([gameplay, system, amount, ...zodiacs]).concat(term.sourceTokenIds))
  const others = tokens.filter(({ id }) => !order.has(id))
  const isWholeOrder = others.every(({ kind, raw }) => kind === '噪声' && SPACE_ON_LINE.test(raw))
  return isWholeOrder ? { amount, basis } : undefined
}

const SPACE_ON_LINE = new RegExp(`^${SPACE_BUT_CR_LF}*$`, 'u')

function unitInSameParagraph({ end }: SemanticEvidence, { message, tokens }: Segment): SemanticEvidence | undefined {
  const [unit] = tokenIndex(tokens).ofKind('单位')
  if (!unit) return undefined
  const between = message.sourceText.slice(Math.min(end, unit.start), Math.max(end, unit.start))
  return hasSemanticParagraphBarrier(between) ? undefined : unit
}

// What the clauses of a segment share.

/** One clause for all that the segment says. */
export function wholeSegment(segment: Segment, amount?: SemanticEvidence): PartMembers {
  const { tokens, gameplays, heading, boundaryEvidence, boundaryStrength } = segment
  const evidence = clauseEvidence(tokens, segment.start, segment.end)
  return {
    sourceRange: spanOf(evidence),
    evidenceTokenIds: idsOf(heading ? [...evidence, heading] : evidence),
    gameplayTokenIds: idsOf(gameplays),
    selectionTokenIds: idsOf(selectionsBeside(amount, segment)),
    boundaryEvidence,
    boundaryStrength,
    contextBindingSource: gameplays.length > 0 ? 'explicit-local' : 'none',
  }
}

/** A bare amount may have been read as a number. */
const selectionsBeside = (amount: SemanticEvidence | undefined, segment: Segment): Tokens =>
  segment.tokens.filter((token) => token.id !== amount?.id && isSegmentSelection(token, segment))

/** 二连尾135: under a play of tails, a run of digits is a selection too. */
const isSegmentSelection = (token: SemanticEvidence, { capability }: Segment): boolean =>
  isSelectionToken(token) ||
  (capability?.family === 'linked-tail' && token.kind === '噪声' && /^\d{2,10}$/.test(token.raw))

/** Whether 复式 stands in the stretch. */
export const isSystemCombination = ({ terms }: ClauseMessage, { start, end }: SourceRange): boolean =>
  lyingWithin(terms, start, end).some(({ concept }) => concept === 'grouping.system-combination')
