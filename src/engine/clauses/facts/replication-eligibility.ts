// Not built yet.

import type { SemanticEvidence } from '../../evidence/evidence-token'
import type { SemanticPostfixRegionReplicationFact } from '../../terms/region-replication'
import type { PublishedClauseScope, SemanticClauseScope } from '../clause-scope'

/** May the grouping of these clauses be copied for each region? */
export function isSemanticRegionReplicationParentTopologyEligible(
  clauseModel: SemanticClauseScope | PublishedClauseScope,
): boolean {
  return false
}

/** 01各10 新老: may the regions at the end copy every clause? */
export function isSemanticParallelPostfixReplicationEligible(
  sourceText: string,
  evidence: readonly SemanticEvidence[],
  clauseModel: SemanticClauseScope | PublishedClauseScope,
  fact: SemanticPostfixRegionReplicationFact,
): boolean {
  return false
}
