// Not built yet.

import type { PricingBasis } from '../gameplay/pricing-contracts'
import type { KnowledgeId } from './knowledge-ids'
import type { LanguageOntologyEntry, OntologyPricingTarget } from './ontology/ontology-entry'

export const SEMANTIC_LANGUAGE_COMPOSITION_GRAMMAR_VERSION = 'semantic-language-composition-grammar-v18-windows-r1'

export type ComposedPricingTarget = Exclude<OntologyPricingTarget, 'money-unit'>

/** The only bridge between what a pricing word applies to and the bases of the contracts. */
export const PRICING_TARGET_TO_CANONICAL: Readonly<Record<ComposedPricingTarget, PricingBasis>> = {
  'selection-items': 'per-selection',
  'source-groups': 'per-source-group',
  'generated-bets': 'per-generated-combination',
  order: 'per-order',
}

/** A price marker put together from registered words: 每一组, 1个号. */
export interface CompositionPricingAlias {
  readonly surface: string
  /** The registered word that it stands for, where it is another spelling of one. */
  readonly canonicalSurface?: string
  readonly canonicalValue: PricingBasis
  readonly pricingTarget: ComposedPricingTarget
  readonly knowledgeId: KnowledgeId
}

/** Every composed marker, longest first; always the same list. */
export function semanticCompositionPricingAliases(): readonly CompositionPricingAlias[] {
  return COMPOSITION_PRICING_ALIASES
}

export function buildCompositionPricingAliases(
  entries: readonly LanguageOntologyEntry[],
): readonly CompositionPricingAlias[] {
  return []
}

const COMPOSITION_PRICING_ALIASES = buildCompositionPricingAliases([])

/** Part of a pattern: the word before a declared total, such as 共. */
export const SEMANTIC_DECLARED_TOTAL_HEAD_PATTERN = '(?!)'
