// Not built yet.

import type { GroupingKind, PricingBasis } from '../../gameplay/pricing-contracts'
import type { KnowledgeId } from '../../language/knowledge-ids'
import type { SemanticEvidence } from '../evidence-token'

/** A price that a play proves for the selections around it. */
export interface SemanticCapabilityTerminalAmountRelation {
  readonly gameplayTokenId: string
  readonly amountTokenId: string
  readonly selectionTokenIds: readonly string[]
  readonly groupingKind?: GroupingKind
  readonly basis: PricingBasis
  readonly relationDirection?: 'left-content-right-amount' | 'left-amount-right-content'
  readonly knowledgeIds?: readonly KnowledgeId[]
}

/** The number that the layout of a fixed group sets apart is its price. Wants tokens sorted by start. */
export function resolveSemanticFixedNumberGroupTopologyRelations(
  sourceText: string,
  ordered: readonly SemanticEvidence[],
): readonly SemanticCapabilityTerminalAmountRelation[] {
  return []
}
