// Not built yet.

import type { SemanticEvidence } from '../evidence-token'

/** A price marker or an amount: beside it a region word may only be context. */
export function isSemanticContextualRegionPricingEvidence(token: SemanticEvidence): boolean {
  return token.kind === '介词' || token.kind === '金额'
}

/** The registered surface of a price marker, whatever variant was written. */
export function semanticPricingTokenIdentity(token?: SemanticEvidence): string {
  return ''
}

/** 每个号, 各号码: a price for each single number. */
export function isSemanticExplicitPerNumberPricingSurface(surface: string): boolean {
  return false
}

/** 一号 too, which prices each number where only zodiacs are selected. */
export function isSemanticExplicitZodiacPerNumberPricingSurface(surface: string): boolean {
  return false
}

export function hasSemanticExplicitPerNumberPricingRelation(
  sourceTokens: readonly (SemanticEvidence | undefined)[],
  zodiacOnly = false,
  groupedTarget = false,
): boolean {
  return false
}
