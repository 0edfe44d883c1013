// Not built yet.

import type { SemanticEvidence } from '../../evidence/evidence-token'
import type { GameplayCapability } from '../../gameplay/capability-rules'
import type { SemanticIntentBundle, SemanticPricingIntent } from '../intents/intent-bundle'
import type { ClauseMaterial, ScopedMessage } from './clause-material'

/** A clause with the price that its own bindings give. */
export interface PricedClause extends ClauseMaterial {
  /** As its play demands it. */
  readonly gatedPricing?: SemanticPricingIntent
  /** A plain list of numbers has its play 号码 here. */
  readonly ordinaryBundle: SemanticIntentBundle
  readonly gameplayCapability?: GameplayCapability
}

export function priceClause(material: ClauseMaterial, message: ScopedMessage): PricedClause {
  const gatedPricing = material.bundle.pricings[0]
  return { ...material, ...(gatedPricing && { gatedPricing }), ordinaryBundle: material.bundle }
}

/** The unit behind an amount; a word that counts selections is no unit of money. */
export function semanticPricingUnit(
  tokens: readonly SemanticEvidence[],
  unitTokenId: string | undefined,
  fallbackUnit: string | undefined,
): string | undefined {
  return fallbackUnit
}
