// Not built yet.

import type { SemanticEvidence } from '../evidence/evidence-token'
import type { KnowledgeId } from '../language/knowledge-ids'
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
export const systemCombinationTokens: TermPass = () => []

/** 共5码, 合计50: declared selection counts and totals, in token order. */
export const declarations: TermPass = () => []

/** A connector that may yet turn out to price what stands before it. */
export const pricingConnectorCandidates: TermPass = () => []

/** The touching tokens from `startIndex` on whose joined raw texts are exactly `surface`. */
export function aliasMatch(
  tokens: readonly SemanticEvidence[],
  startIndex: number,
  surface: string,
): readonly SemanticEvidence[] | undefined {
  return undefined
}

/** 各、各10: price terms of one basis that overlap or have only separators between them become one. */
export function collapseEquivalentPricingTerms(
  terms: CanonicalEvidenceTerms,
  ordered: readonly SemanticEvidence[],
): CanonicalEvidenceTerms {
  return terms
}
