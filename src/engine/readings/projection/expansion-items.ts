// Not built yet.

import type {
  GroupingKind,
  PricingBasis,
  PricingTarget,
  SemanticPricingContract,
} from '../../gameplay/pricing-contracts'
import type { SemanticGroupingIntent, SemanticPricingIntent, SemanticSelectionIntent } from '../intents/intent-bundle'
import type { ScopedClauseBundle } from '../scoped/scoped-intent'
import type { ScopedProjectionResult } from './business-structure'

/** A bundle whose every slot is resolved, ready to become business items. */
export interface ResolvedBundle {
  readonly scopedBundle: ScopedClauseBundle
  readonly knowledgeIds: readonly string[]
  readonly selection: SemanticSelectionIntent
  readonly grouping: SemanticGroupingIntent
  readonly pricing: SemanticPricingIntent
  readonly gameplay: string
  readonly amount: number
  readonly basis: PricingBasis
  readonly target: PricingTarget
  readonly groupingKind: GroupingKind
  readonly contract: SemanticPricingContract
  readonly selectionsByToken: ReadonlyMap<string, readonly string[]>
}

/** Packages, tails, unions, zodiacs and attributes: selections that stand for more than is written. */
export function projectExpansion(resolved: ResolvedBundle): ScopedProjectionResult | undefined {
  return undefined
}
