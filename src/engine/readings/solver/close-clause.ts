// Not built yet.

import type { ClauseFacts } from './clause-facts'
import type { RawClauseSolution } from './constraint-plan'
import type { MessageContext } from './message-context'
import type { EnumeratedCandidates } from './rejection-checks'

/** Closed when exactly one business reading is left. Nothing is ranked: a reading stands or it does not. */
export function closeClause(
  clause: ClauseFacts,
  enumerated: EnumeratedCandidates,
  message: MessageContext,
): RawClauseSolution {
  return {
    clauseId: clause.clause.clauseId,
    state: 'incomplete',
    candidates: enumerated.candidates,
    provisionalResidualIds: [...clause.nonBlockingEvidenceIds],
    viableCandidateCount: 0,
    rawViableCandidateCount: 0,
    equivalentCandidateIds: [],
    rejectedLedger: [],
    failureReasonCode: 'unsupported-structure',
    projectionFailureReasonCode: 'unsupported-structure',
  }
}
