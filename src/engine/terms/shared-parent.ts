// Not built yet.

import type { SemanticEvidence } from '../evidence/evidence-token'
import type { KnowledgeId } from '../language/knowledge-ids'
import type { SourceRange } from '../language/source-text'

/** Enters the logic fingerprint of the engine. */
export const SEMANTIC_SHARED_PARENT_SCOPE_VERSION = 'semantic-shared-parent-scope-v6'

export type SharedParentReasonCode =
  | 'shared-parent-target-missing'
  | 'shared-parent-gameplay-conflict'
  | 'shared-parent-heterogeneous-groups'
  | 'shared-parent-amount-conflict'
  | 'shared-parent-amount-missing'

/** Several groups that share one play and one price, or why they cannot be told apart safely. */
export type SemanticSharedParent = ResolvedSharedParent | AmbiguousSharedParent

export interface ResolvedSharedParent {
  readonly state: 'resolved'
  /** Absent where the play follows from the size of the groups. */
  readonly gameplayTokenId?: string
  readonly canonicalGameplay: string
  readonly pricingBasis: 'per-source-group' | 'per-selection'
  readonly amountTokenId: string
  readonly unitTokenId?: string
  readonly amount: number
  readonly groups: readonly SemanticSharedParentGroup[]
  readonly knowledgeIds: readonly KnowledgeId[]
  readonly reasonCodes: readonly []
}

export interface AmbiguousSharedParent {
  readonly state: 'ambiguous'
  readonly groups: readonly []
  readonly evidenceTokenIds: readonly string[]
  readonly knowledgeIds: readonly KnowledgeId[]
  /** Exactly one. */
  readonly reasonCodes: readonly SharedParentReasonCode[]
}

export interface SemanticSharedParentGroup {
  readonly selectionTokenIds: readonly string[]
  readonly boundaryTokenIds: readonly string[]
  readonly sourceRange: SourceRange
}

/** 二连肖 鼠牛/虎兔各10: groups under one price. */
export function detectSharedParentScope(
  sourceText: string,
  evidence: readonly SemanticEvidence[],
): SemanticSharedParent | undefined {
  return undefined
}
