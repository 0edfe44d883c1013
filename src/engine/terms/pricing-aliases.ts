import {
  isSelectionToken,
  SELECTION_KINDS,
  type SemanticEvidence,
  type SemanticEvidenceKind,
} from '../evidence/evidence-token'
import { tokenIndex } from '../evidence/token-index'
import { isNoiseOrUnit, isOrderPart } from '../evidence/token-questions'
import { placeBeyond } from '../evidence/token-ranges'
import { executableCapability } from '../gameplay/gameplay-capabilities'
import { SEMANTIC_BUSINESS_VOCABULARY } from '../language/business-vocabulary'
import { semanticCompositionPricingAliases } from '../language/composed-pricing'
import type { KnowledgeId } from '../language/knowledge-ids'
import { oncePer } from '../language/once-per'
import { aliasMatch, type CanonicalPricingBasis } from './canonical-term'

/** A price word and the basis that it means. */
interface PricingAlias {
  readonly surface: string
  readonly canonicalValue: CanonicalPricingBasis
  readonly knowledgeId: KnowledgeId
}

/** Every price word, longest first; one word may stand for two bases. */
export const PRICING_ALIASES: readonly PricingAlias[] = pricingAliases()

/** Composed price words, which count only where the structure around them approves. */
export const COMPOSITION_PRICING_SURFACES: ReadonlySet<string> = new Set(
  semanticCompositionPricingAliases().map(({ surface }) => surface),
)

function pricingAliases(): readonly PricingAlias[] {
  const catalog = SEMANTIC_BUSINESS_VOCABULARY.flatMap(({ kind, terms, canonicalValue, vocabularyId }) =>
    kind === 'pricing' && isPricingBasis(canonicalValue)
      ? terms.map((surface) => ({ surface, canonicalValue, knowledgeId: vocabularyId }))
      : [],
  )
  const aliases = new Map<string, PricingAlias>()
  for (const alias of [...catalog, ...semanticCompositionPricingAliases()]) {
    const meaning = `${alias.surface} ${alias.canonicalValue}`
    if (!aliases.has(meaning)) aliases.set(meaning, alias)
  }
  return [...aliases.values()].sort((a, b) => b.surface.length - a.surface.length)
}

export function isPricingBasis(value: string | undefined): value is CanonicalPricingBasis {
  return (
    value === 'per-selection' ||
    value === 'per-source-group' ||
    value === 'per-generated-combination' ||
    value === 'per-order'
  )
}

/** A price word where a message says it. */
export interface WrittenPricingAlias {
  readonly alias: PricingAlias
  readonly tokens: readonly SemanticEvidence[]
}

/** The longest price word that begins with the token and may be read as a marker there. */
export function pricingAliasAt(
  ordered: readonly SemanticEvidence[],
  startIndex: number,
): WrittenPricingAlias | undefined {
  // The texts of ever longer runs of touching tokens, as far as a price word may reach.
  const texts: string[] = []
  let text = ''
  for (let place = startIndex; text.length < LONGEST_SURFACE; place += 1) {
    const token = ordered[place]
    if (!token || (place === startIndex ? !mayBeginPriceWord(token) : token.start !== ordered[place - 1]?.end)) break
    text += token.raw
    if (token.raw !== '') texts.push(text)
  }
  for (const surface of texts.reverse()) {
    const alias = ALIASES_BY_SURFACE.get(surface)?.find((word) =>
      contextualPricingStructureApproved(ordered, startIndex, word),
    )
    const tokens = alias && aliasMatch(ordered, startIndex, surface)
    if (tokens) return { alias, tokens }
  }
  return undefined
}

export const mayBeginPriceWord = ({ raw }: SemanticEvidence): boolean => INITIALS.has(raw.charAt(0))

const INITIALS: ReadonlySet<string> = new Set(PRICING_ALIASES.map(({ surface }) => surface.charAt(0)))
const LONGEST_SURFACE = PRICING_ALIASES[0]?.surface.length ?? 0
const ALIASES_BY_SURFACE = aliasesBySurface()

function aliasesBySurface(): ReadonlyMap<string, readonly PricingAlias[]> {
  const aliases = new Map<string, readonly PricingAlias[]>()
  for (const alias of PRICING_ALIASES) aliases.set(alias.surface, [...(aliases.get(alias.surface) ?? []), alias])
  return aliases
}

/** The basis that a marker brings along, whatever stands around it. */
export function pricingBasisFromKnowledge(token: SemanticEvidence): CanonicalPricingBasis | undefined {
  const { raw, normalized, knowledgeIds = [] } = token

  if (raw !== normalized && raw.replace(GAP_IN_WORD, '') === normalized) {
    const [alias, ...others] = ALIASES_BY_SURFACE.get(normalized) ?? []
    if (alias && others.length === 0) return alias.canonicalValue
  }
  if (knowledgeIds.includes('ontology.pricing.per-generated-combination.note')) return 'per-generated-combination'
  if (knowledgeIds.includes('ontology.pricing.per-source-group.shorthand')) return 'per-source-group'
  return undefined
}

/** 每 组, 每.组 */
const GAP_IN_WORD = /(?<=\p{Script=Han})[ \t.·．]+(?=\p{Script=Han})/gu

/** The tokens between the last amount or total before `startIndex` and `startIndex`. */
function localTokensBefore(ordered: readonly SemanticEvidence[], startIndex: number): readonly SemanticEvidence[] {
  const index = tokenIndex(ordered)
  const sum = index.before(ordered[startIndex]?.start ?? Number.POSITIVE_INFINITY, '金额', '合计')
  return ordered.slice(sum ? index.placeOf(sum) + 1 : 0, startIndex)
}

/** May the price word be read as a marker here? */
function contextualPricingStructureApproved(
  ordered: readonly SemanticEvidence[],
  startIndex: number,
  alias: PricingAlias,
): boolean {
  if (!COMPOSITION_PRICING_SURFACES.has(alias.surface)) return true
  const marker = ordered[startIndex]
  const word = aliasMatch(ordered, startIndex, alias.surface) ?? []
  if (!marker || word.some((token) => token.kind === '金额' || isSelectionToken(token))) return false

  const localStart = startIndex - localTokensBefore(ordered, startIndex).length
  const lastSelection = tokenIndex(ordered).before(marker.start, ...SELECTION_KINDS)
  const hasSelection =
    (lastSelection !== undefined && tokenIndex(ordered).placeOf(lastSelection) >= localStart) ||
    takesSelectionsOfLastPrice(ordered, startIndex) ||
    (alias.canonicalValue === 'per-generated-combination' && announcesCombinations(ordered, startIndex))
  return hasSelection && (alias.canonicalValue !== 'per-source-group' || behindClosedBrackets(ordered).has(marker))
}

/** 01.02各10 每数20: the selections of the price before it have this one too. */
function takesSelectionsOfLastPrice(ordered: readonly SemanticEvidence[], startIndex: number): boolean {
  const amount = ordered[placeBeyond(isNoiseOrUnit, ordered, startIndex - 1, -1)]
  if (amount?.kind !== '金额') return false
  const index = tokenIndex(ordered)
  const marker = index.before(amount.start, '介词')
  if (!marker || !index.before(marker.start, ...SELECTION_KINDS)) return false

  const next = placeBeyond((token) => !isOrderPart(token), ordered, startIndex + 1)
  return ordered[next]?.kind === '金额'
}

/** 每注10 三中三 01.02.03.04: price and play stand before the selections. */
function announcesCombinations(ordered: readonly SemanticEvidence[], startIndex: number): boolean {
  const amount = placeBeyond(isNoiseOrUnit, ordered, startIndex + 1)
  if (ordered[amount]?.kind !== '金额') return false
  const play = placeBeyond(isNoiseOrUnit, ordered, amount + 1)
  const selection = placeBeyond((token) => isNoiseOrUnit(token) || isPricedByCombination(token), ordered, play)
  const token = ordered[selection]
  return selection > play && token !== undefined && isSelectionToken(token)
}

const isPricedByCombination = ({ kind, normalized }: SemanticEvidence): boolean =>
  kind === '玩法' && allowsPricingBasis(normalized, 'per-generated-combination')

/** The tokens before which all brackets since the last amount or total are closed. */
const behindClosedBrackets = oncePer((ordered: readonly SemanticEvidence[]): ReadonlySet<SemanticEvidence> => {
  const found = new Set<SemanticEvidence>()
  let pairs = ALL_CLOSED
  for (const token of ordered) {
    if (pairs.every(({ depth }) => depth === 0)) found.add(token)
    const isSum = token.kind === '金额' || token.kind === '合计'
    pairs = isSum ? ALL_CLOSED : pairs.map((pair) => ({ ...pair, depth: depthBehind(token.raw, pair) }))
  }
  return found
})

/** How many brackets of one pair are open. */
interface BracketDepth {
  readonly opening: string
  readonly closing: string
  readonly depth: number
}

const ALL_CLOSED: readonly BracketDepth[] = [
  { opening: '（', closing: '）', depth: 0 },
  { opening: '(', closing: ')', depth: 0 },
  { opening: '[', closing: ']', depth: 0 },
]

/** NaN once a bracket has closed what was not open: nothing behind it puts that right. */
function depthBehind(text: string, { opening, closing, depth: before }: BracketDepth): number {
  let depth = before
  for (const character of text) {
    if (character === opening) depth += 1
    else if (character === closing) depth = depth > 0 ? depth - 1 : Number.NaN
  }
  return depth
}

// What the price passes share.

/** The last selection before the place, of the given kinds or of any, that has no amount behind it yet. */
export function unpricedSelection(
  ordered: readonly SemanticEvidence[],
  offset: number,
  ...kinds: readonly SemanticEvidenceKind[]
): SemanticEvidence | undefined {
  const index = tokenIndex(ordered)
  const selection = index.before(offset, ...(kinds.length > 0 ? kinds : SELECTION_KINDS))
  const amount = index.before(offset, '金额')
  return selection && amount && selection.start < amount.end ? undefined : selection
}

/** The next amount, unless a selection of the given kinds, or of any, stands before it. */
export function nextPrice(
  ordered: readonly SemanticEvidence[],
  offset: number,
  ...kinds: readonly SemanticEvidenceKind[]
): SemanticEvidence | undefined {
  const index = tokenIndex(ordered)
  const amount = index.after(offset, '金额')
  const selection = index.after(offset, ...(kinds.length > 0 ? kinds : SELECTION_KINDS))
  return selection && amount && selection.end <= amount.start ? undefined : amount
}

export const allowsPricingBasis = (gameplay: string, basis: CanonicalPricingBasis): boolean =>
  executableCapability(gameplay)?.pricing.allowedBases.includes(basis) ?? false
