// Not built yet.

import type { SemanticEvidence } from '../../../evidence/evidence-token'
import type { CanonicalEvidenceTerms } from '../../../terms/canonical-term'
import type { ClauseRecogniser } from '../../clause-message'
import {
  type ScopePricingBinding,
  SEMANTIC_CLAUSE_SCOPE_SCHEMA_VERSION,
  type SemanticClause,
  type SemanticClauseScope,
} from '../../clause-scope'

/** 三中三复式 01.02.03.04各10: one pool, one price. */
export const confirmedSharedSystemPoolScope: ClauseRecogniser = () => undefined

/** A pool that is seen and cannot be priced safely: the message stays open. */
export function systemPoolConflictScope(
  evidenceTokenIds: readonly string[],
  clauses: readonly SemanticClause[] = [],
  pricingBindings: readonly ScopePricingBinding[] = [],
): SemanticClauseScope {
  const clauseIds = clauses.map(({ clauseId }) => clauseId)
  return {
    schemaVersion: SEMANTIC_CLAUSE_SCOPE_SCHEMA_VERSION,
    parentScopeId: 'semantic-family-system-parent-1',
    childScopeIds: clauseIds,
    clauses,
    pricingBindings,
    issues: [
      {
        code: 'amount-scope-conflict',
        evidenceTokenIds: [...new Set(evidenceTokenIds)],
        clauseIds,
        coreRelationFact: true,
      },
    ],
    readOnly: true,
  }
}

/** 复式 and a leftover word in one token: nobody knows which pool is meant. */
export function unresolvedSystemCompoundTokens(
  evidence: readonly SemanticEvidence[],
  canonicalTerms: CanonicalEvidenceTerms,
): readonly SemanticEvidence[] {
  return []
}
