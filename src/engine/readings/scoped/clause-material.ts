// Not built yet.

import type { PublishedClause, PublishedClauseScope, ScopePricingBinding } from '../../clauses/clause-scope'
import type { SemanticEvidence } from '../../evidence/evidence-token'
import type { CanonicalEvidenceTerms } from '../../terms/canonical-term'
import type { SemanticRegionReplicationContext } from '../facts/parallel-regions'
import { buildSemanticIntentBundle } from '../intents/build-intent-bundle'
import type { SemanticIntentBundle } from '../intents/intent-bundle'
import type { SemanticClosedDecision } from '../solver/constraint-plan'

/** What all clauses of a message share while their bundles are made. */
export interface ScopedMessage {
  readonly sourceText: string
  readonly evidence: readonly SemanticEvidence[]
  readonly clauseScope: PublishedClauseScope
  readonly canonicalTerms: CanonicalEvidenceTerms
  readonly tokensById: ReadonlyMap<string, SemanticEvidence>
  readonly regionTokens: readonly SemanticEvidence[]
  readonly postfixRegionTokenIds: ReadonlySet<string>
  /** 共10组. */
  readonly declaredCountTokens: readonly SemanticEvidence[]
  readonly bindingsById: ReadonlyMap<string, ScopePricingBinding>
  readonly regionReplication?: SemanticRegionReplicationContext
  readonly decisionsByClauseId: ReadonlyMap<string, SemanticClosedDecision>
  /** A sender's name in front of his lines. */
  readonly repeatedNicknamePrefixes: ReadonlySet<string>
}

/** What one clause brings: exactly the evidence that its decision stands on. */
export interface ClauseMaterial {
  readonly clause: PublishedClause
  readonly decision?: SemanticClosedDecision
  readonly keptBindings: readonly ScopePricingBinding[]
  readonly inheritedTokenIds: readonly string[]
  readonly localEvidence: readonly SemanticEvidence[]
  /** What lies in the clause, without set-aside tokens and names. */
  readonly gateEvidence: readonly SemanticEvidence[]
  readonly intentScopeId: string
  /** With the grouping that the solver decided. */
  readonly bundle: SemanticIntentBundle
}

export function clauseMaterial(clause: PublishedClause, message: ScopedMessage): ClauseMaterial {
  const decision = message.decisionsByClauseId.get(clause.clauseId)
  return {
    clause,
    ...(decision && { decision }),
    keptBindings: [],
    inheritedTokenIds: [],
    localEvidence: [],
    gateEvidence: [],
    intentScopeId: `scoped-intent-${clause.clauseId}`,
    bundle: buildSemanticIntentBundle([], [], []),
  }
}
