import { hasKnowledge, type SemanticEvidence, type SemanticEvidenceKind } from '../evidence/evidence-token'
import { tokenIndex } from '../evidence/token-index'
import { everyWithin, spanOf } from '../evidence/token-ranges'
import type { KnowledgeId } from '../language/knowledge-ids'
import { mapped } from '../language/lists'
import type { SourceRange } from '../language/source-text'

/** Enters the logic fingerprint of the engine. */
export const SEMANTIC_EVIDENCE_CANONICAL_VERSION = 'semantic-evidence-canonical-v38-windows-r1'

/** What one unit of an amount pays for. */
export type CanonicalPricingBasis = 'per-selection' | 'per-source-group' | 'per-generated-combination' | 'per-order'

export type CanonicalConcept =
  | `pricing.${CanonicalPricingBasis}`
  | 'grouping.system-combination'
  | 'grouping.banker-boundary'
  | 'grouping.drag-boundary'
  | 'declaration.selection-count'
  | 'declaration.total-amount'
  | 'annotation.pricing-connector-candidate'
  | 'gameplay.special-zodiac'
  | 'gameplay.ping-te-zodiac'
  | 'gameplay.package'
  | 'gameplay.ping-tail'
  | 'gameplay.linked-tail'
  | 'gameplay.not-in-fixed'
  | 'selection.attribute-atom'
  | 'selection.attribute-operator'
  | 'selection.range-operator'
  | 'selection.parallel-operator'

/** What a stretch of tokens says about price, play, grouping or selection. */
export interface CanonicalEvidenceTerm {
  readonly termId: string
  readonly concept: CanonicalConcept
  readonly canonicalValue: string
  readonly sourceTokenIds: readonly string[]
  readonly knowledgeIds: readonly KnowledgeId[]
  /** Usually the span of the source tokens; for some operators the gap between two of them, which may be empty. */
  readonly sourceRange: SourceRange
}

/** The terms of one token list, sorted by start. */
export type CanonicalEvidenceTerms = readonly CanonicalEvidenceTerm[]

/** A term that a pass has found; the list numbers it. */
export type FoundTerm = Omit<CanonicalEvidenceTerm, 'termId'>

/** Reads the tokens, sorted by start, and the terms of earlier passes; answers the terms that it adds. */
export type TermPass = (ordered: readonly SemanticEvidence[], terms: CanonicalEvidenceTerms) => readonly FoundTerm[]

/** 复式: tokens that the scan has already marked as system combination. */
export const systemCombinationTokens: TermPass = (ordered) =>
  ordered
    .filter((token) => hasKnowledge(token, 'grouping.system-combination'))
    .map((token) => termOn([token], 'grouping.system-combination', 'system-combination'))

/** 共5码, 合计50: declared selection counts and totals, in token order. */
export const declarations: TermPass = (ordered) =>
  ordered
    .filter((token) => token.kind === '合计' || isSelectionCount(token))
    .map((token) => {
      if (isSelectionCount(token)) return termOn([token], 'declaration.selection-count', token.normalized)
      const knowledgeIds = knowledgeOf([token], 'ontology.pricing.declared-total')
      return termOn([token], 'declaration.total-amount', token.normalized, { knowledgeIds })
    })

export const isSelectionCount = (token: SemanticEvidence): boolean =>
  hasKnowledge(token, 'ontology.declaration.selection-count')

/** A connector that may yet turn out to price what stands before it. */
export const pricingConnectorCandidates: TermPass = (ordered) =>
  ordered
    .filter((token) => hasKnowledge(token, 'ontology.pricing.explicit-connector-candidate'))
    .map((token) => termOn([token], 'annotation.pricing-connector-candidate', token.normalized))

/** The touching tokens from `startIndex` on whose joined raw texts are exactly `surface`. */
export function aliasMatch(
  tokens: readonly SemanticEvidence[],
  startIndex: number,
  surface: string,
): readonly SemanticEvidence[] | undefined {
  const run: SemanticEvidence[] = []
  let text = ''
  while (text.length < surface.length) {
    const token = tokens[startIndex + run.length]
    const previous = run.at(-1)
    if (!token || (previous && previous.end !== token.start)) return undefined
    text += token.raw
    if (!surface.startsWith(text)) return undefined
    run.push(token)
  }
  return run
}

/** 各、各10: price terms of one basis that overlap or have only separators between them become one. */
export function collapseEquivalentPricingTerms(
  terms: CanonicalEvidenceTerms,
  ordered: readonly SemanticEvidence[],
): CanonicalEvidenceTerms {
  const prices = terms
    .filter(isPricingTerm)
    .sort((a, b) => a.sourceRange.start - b.sourceRange.start || a.sourceRange.end - b.sourceRange.end)
  const runs: PriceRun[] = []
  for (const price of prices) {
    const run = runs.at(-1)
    if (run && goesOn(run, price, ordered)) {
      run.others.push(price)
      run.end = Math.max(run.end, price.sourceRange.end)
    } else {
      runs.push({ first: price, others: [], end: price.sourceRange.end })
    }
  }
  return [...terms.filter((term) => !isPricingTerm(term)), ...mapped(runs, joined)]
}

/** Price terms that say the same, one behind the other. */
interface PriceRun {
  readonly first: CanonicalEvidenceTerm
  readonly others: CanonicalEvidenceTerm[]
  end: number
}

function goesOn(run: PriceRun, price: CanonicalEvidenceTerm, ordered: readonly SemanticEvidence[]): boolean {
  if (run.first.concept !== price.concept) return false
  // Nothing lies between terms that overlap.
  const between = { start: run.end, end: price.sourceRange.start }
  return everyWithin(ordered, between, ({ kind, raw }) => kind === '噪声' && /^[\s.,，、/\\-]*$/.test(raw))
}

function joined({ first, others, end }: PriceRun): CanonicalEvidenceTerm {
  if (others.length === 0) return first

  const all = [first, ...others]
  return {
    ...first,
    sourceTokenIds: [...new Set(all.flatMap(({ sourceTokenIds }) => sourceTokenIds))],
    knowledgeIds: [...new Set(all.flatMap(({ knowledgeIds }) => knowledgeIds))],
    sourceRange: { start: first.sourceRange.start, end },
  }
}

// What the passes share.

export const tokensOf = (
  ordered: readonly SemanticEvidence[],
  kind: SemanticEvidenceKind,
): readonly SemanticEvidence[] => tokenIndex(ordered).ofKind(kind)

export const isPricingTerm = ({ concept }: FoundTerm): boolean => concept.startsWith('pricing.')

/** 复式, 胆拖 */
export const isGroupingTerm = ({ concept }: FoundTerm): boolean => concept.startsWith('grouping.')

export const isGameplayTerm = ({ concept }: FoundTerm): boolean => concept.startsWith('gameplay.')

/** The terms that say one of these. */
export const termsOf = (
  terms: CanonicalEvidenceTerms,
  ...concepts: readonly CanonicalConcept[]
): CanonicalEvidenceTerms => terms.filter(({ concept }) => concepts.includes(concept))

/** The ids of the tokens on which the terms rest, one after another. */
export const sourcesOf = (terms: CanonicalEvidenceTerms): readonly string[] =>
  terms.flatMap(({ sourceTokenIds }) => sourceTokenIds)

/** The same as a set. */
export function sourceIdsOf(terms: readonly FoundTerm[]): ReadonlySet<string> {
  const ids = new Set<string>()
  for (const { sourceTokenIds } of terms) for (const id of sourceTokenIds) ids.add(id)
  return ids
}

/** A term that rests on tokens. Unless told otherwise it has their knowledge and reaches from the first to the last. */
export function termOn(
  tokens: readonly SemanticEvidence[],
  concept: CanonicalConcept,
  canonicalValue: string,
  { knowledgeIds = knowledgeOf(tokens), sourceRange = spanOf(tokens) }: TermDetails = {},
): FoundTerm {
  const sourceTokenIds = mapped(tokens, ({ id }) => id)
  return { concept, canonicalValue, sourceTokenIds, knowledgeIds: [...new Set(knowledgeIds)], sourceRange }
}

type TermDetails = Partial<Pick<FoundTerm, 'knowledgeIds' | 'sourceRange'>>

/** The term of a price marker. */
export const priceTermOn = (
  tokens: readonly SemanticEvidence[],
  basis: CanonicalPricingBasis,
  details?: TermDetails,
): FoundTerm => termOn(tokens, `pricing.${basis}`, basis, details)

/** The knowledge of the tokens, or what is given behind them when they have none. */
export function knowledgeOf(
  tokens: readonly SemanticEvidence[],
  ...otherwise: readonly KnowledgeId[]
): readonly KnowledgeId[] {
  const known: KnowledgeId[] = []
  for (const { knowledgeIds } of tokens) if (knowledgeIds) known.push(...knowledgeIds)
  return known.length > 0 ? known : otherwise
}
