// Not built yet.

import type { PublishedClause } from '../../clauses/clause-scope'
import type { SemanticEvidence } from '../../evidence/evidence-token'
import type { CanonicalEvidenceTerms } from '../../terms/canonical-term'
import type { ClauseCore } from './leftover-attachments'
import type { MessageContext } from './message-context'

/** The tokens of a clause, parted into those that its reading must account for and those that do not block it. */
export interface ClauseEvidence extends ClauseCore {
  /** In the order in which they were set aside; published with the solution. */
  readonly nonBlockingEvidenceIds: ReadonlySet<string>
  /** Brackets between the selections and their price. */
  readonly selectionPriceGapIds: ReadonlySet<string>
  readonly localTokens: readonly SemanticEvidence[]
  readonly localTokenIds: ReadonlySet<string>
  readonly localCanonicalTerms: CanonicalEvidenceTerms
  /** The clause closes only if a leftover at its edge proves to be no business. */
  readonly restsOnPeripheralPremise: boolean
}

export function clauseEvidence(clause: PublishedClause, message: MessageContext): ClauseEvidence {
  return {
    clause,
    tokens: [],
    clauseEvidenceTokenIds: new Set(clause.evidenceTokenIds),
    clauseBindings: [],
    relationProofs: [],
    localSelectionTokens: [],
    localTopologyTokens: [],
    clauseCanonicalTerms: [],
    topologyGameplayTokens: [],
    fixedSeparatorIds: new Set(),
    relatedSelectionIds: [],
    selectionEnd: Number.NEGATIVE_INFINITY,
    coreStart: Number.POSITIVE_INFINITY,
    coreEnd: Number.NEGATIVE_INFINITY,
    fracturedPriceRelation: false,
    localPricingConnectorIds: new Set(),
    nonBlockingEvidenceIds: new Set(),
    selectionPriceGapIds: new Set(),
    localTokens: [],
    localTokenIds: new Set(),
    localCanonicalTerms: [],
    restsOnPeripheralPremise: false,
  }
}
