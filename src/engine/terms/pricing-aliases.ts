// Not built yet.

import type { SemanticEvidence } from '../evidence/evidence-token'
import type { KnowledgeId } from '../language/knowledge-ids'
import type { CanonicalPricingBasis } from './canonical-term'

/** A price word and the basis that it means. */
export interface PricingAlias {
  readonly surface: string
  readonly concept: `pricing.${CanonicalPricingBasis}`
  readonly canonicalValue: CanonicalPricingBasis
  readonly knowledgeId: KnowledgeId
}

/** Every price word, longest first; one word may stand for two bases. */
export const PRICING_ALIASES: readonly PricingAlias[] = []

/** Composed price words, which count only where the structure around them approves. */
export const COMPOSITION_PRICING_SURFACES: ReadonlySet<string> = new Set()

export function pricingBasisFromKnowledge(token: SemanticEvidence): CanonicalPricingBasis | undefined {
  return undefined
}

/** 各各10: a second 各 behind the marker is a slip of the pen. */
export function toleratedDuplicateEachToken(
  ordered: readonly SemanticEvidence[],
  startIndex: number,
  matched: readonly SemanticEvidence[],
  surface: string,
): SemanticEvidence | undefined {
  return undefined
}

/** The tokens between the last amount or total before `startIndex` and `startIndex`. */
export function localTokensBefore(
  ordered: readonly SemanticEvidence[],
  startIndex: number,
): readonly SemanticEvidence[] {
  return []
}

/** May the price word be read as a marker here? */
export function contextualPricingStructureApproved(
  ordered: readonly SemanticEvidence[],
  startIndex: number,
  alias: PricingAlias,
): boolean {
  return false
}
