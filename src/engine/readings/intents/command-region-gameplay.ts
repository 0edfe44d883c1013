// Not built yet.

import { SEMANTIC_DEFAULT_REGION } from '../../evidence/evidence-token'
import {
  evidenceRef,
  roleHypothesis,
  type SemanticCommandIntent,
  type SemanticGameplayIntent,
  type SemanticRegionIntent,
  value,
} from './intent-bundle'
import type { PreparedEvidence } from './prepared-evidence'
import type { ShapeFacts } from './shape-facts'

/** An order is placed unless the message cancels, asks or plans. */
export function commandIntent(prepared: PreparedEvidence, shape: ShapeFacts): SemanticCommandIntent {
  return {
    intentId: 'command-1',
    kind: 'command',
    state: 'resolved',
    action: value('resolved', 'place-order'),
    target: value('resolved', 'current-scope'),
    evidence: evidenceRef(prepared.ordered, prepared.scopes),
    knowledgeIds: [],
    reasonCodes: [],
    mayMutateFormalLedger: false,
  }
}

/** One for each scope, or one for the message when there is no scope. */
export function regionIntents(prepared: PreparedEvidence): readonly SemanticRegionIntent[] {
  const scopes = prepared.scopes.length > 0 ? prepared.scopes : [undefined]
  return scopes.map((scope, index) => ({
    intentId: `region-${index + 1}`,
    kind: 'region',
    state: 'resolved',
    region: value('resolved', SEMANTIC_DEFAULT_REGION),
    appliesToScopeIds: scope ? [scope.id] : [],
    evidence: evidenceRef([], scope ? [scope] : []),
    reasonCodes: [],
    roleHypothesis: roleHypothesis('region', SEMANTIC_DEFAULT_REGION, []),
  }))
}

/** Before it is narrowed by what the play can take. */
export function gameplayIntent(prepared: PreparedEvidence, shape: ShapeFacts): SemanticGameplayIntent {
  return {
    intentId: 'gameplay-1',
    kind: 'gameplay',
    state: 'unresolved',
    gameplay: value('unresolved', undefined, ['missing-gameplay']),
    evidenceMode: 'unresolved-from-content',
    candidateDiagnostics: [],
    candidateBlockedBy: ['missing-gameplay'],
    evidence: evidenceRef(prepared.ordered, prepared.scopes),
    reasonCodes: ['missing-gameplay'],
  }
}

/** 三连肖: what is known of linked plays. */
export function linkedKnowledgeIds(gameplay: string | undefined): readonly string[] {
  return []
}
