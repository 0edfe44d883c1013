// Not built yet.

import type { SemanticEvidence } from '../../evidence/evidence-token'
import type { ScopePricingBasis } from '../clause-scope'

/** The names that plays use for what they take. */
export type RelationSelectionKind = 'number' | 'zodiac' | 'tail' | 'number-attribute'

/** 鼠10一个号: behind the price of a zodiac, these say that it holds for each of its numbers. */
export const TRAILING_ZODIAC_PER_NUMBER_SURFACES: ReadonlySet<string> = new Set()

/** Price words that are composed of others. */
export const COMPOSITION_PRICING_SURFACES: ReadonlySet<string> = new Set()

export function relationSelectionKind(token: SemanticEvidence): RelationSelectionKind | undefined {
  return undefined
}

/** The basis of a canonical price, as clauses name it. */
export function canonicalScopePricingBasis(canonicalValue: string): ScopePricingBasis | undefined {
  return undefined
}

/** 三连肖 takes 3; nothing for other plays. */
export function linkedZodiacCount(gameplay: string): number | undefined {
  return undefined
}

/** 三连尾 takes 3; nothing for other plays. */
export function linkedTailCount(gameplay: string): number | undefined {
  return undefined
}

/** 鼠10平: a play that owns the selection and the price in front of it. */
export function isLocallyOwnedPostfixGameplay(token: SemanticEvidence | undefined): boolean {
  return false
}
