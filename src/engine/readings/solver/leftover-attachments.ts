// Not built yet.

import type {
  PublishedClause,
  ScopePricingBinding,
  ScopeResidualRelationProof,
  SemanticParentGrouping,
} from '../../clauses/clause-scope'
import type { SemanticEvidence } from '../../evidence/evidence-token'
import type { CanonicalEvidenceTerm, CanonicalEvidenceTerms } from '../../terms/canonical-term'
import type { MessageContext } from './message-context'

/** The business core of a clause, around which leftovers may stand. */
export interface ClauseCore {
  readonly clause: PublishedClause
  readonly tokens: readonly SemanticEvidence[]
  readonly clauseEvidenceTokenIds: ReadonlySet<string>
  readonly clauseBindings: readonly ScopePricingBinding[]
  /** The price of the clause, when it has exactly one. */
  readonly binding?: ScopePricingBinding
  readonly pricingTerm?: CanonicalEvidenceTerm
  readonly relationProofs: readonly ScopeResidualRelationProof[]
  readonly localSelectionTokens: readonly SemanticEvidence[]
  readonly localTopologyTokens: readonly SemanticEvidence[]
  readonly clauseCanonicalTerms: CanonicalEvidenceTerms
  readonly topologyGameplayTokens: readonly SemanticEvidence[]
  /** Noise that separates written groups. */
  readonly fixedSeparatorIds: ReadonlySet<string>
  /** The selections of all clauses that share this price. */
  readonly relatedSelectionIds: readonly string[]
  readonly alternativeParent?: SemanticParentGrouping
  readonly dragBoundary?: CanonicalEvidenceTerm
  readonly selectionEnd: number
  readonly coreStart: number
  readonly coreEnd: number
  /** 01.5—10: a price torn apart by dots and dashes. */
  readonly fracturedPriceRelation: boolean
  /** "=" or "/" between the selections and their price. */
  readonly localPricingConnectorIds: ReadonlySet<string>
}

/** "selection-price-gap" is attached too, and opens a bracket between selections and price. */
export type LeftoverAttachment = 'refused' | 'attached' | 'selection-price-gap'

/** Whether a leftover token may stand in the clause without meaning anything there. */
export function independentlyObservedAttachment(
  token: SemanticEvidence,
  core: ClauseCore,
  message: MessageContext,
): LeftoverAttachment {
  return 'refused'
}
