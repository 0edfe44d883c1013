// Not built yet.

import type { SemanticEvidence } from '../evidence/evidence-token'
import type { GameplayCapability } from '../gameplay/capability-rules'
import type { SourceRange } from '../language/source-text'
import type { AttributeResolution } from '../numbers/attribute-registry'
import type { SemanticBankerDragSide } from './banker-drag-shapes'
import type { CanonicalEvidenceTerms } from './canonical-term'

/** Enters the logic fingerprint of the engine. */
export const SEMANTIC_BANKER_DRAG_FACTS_LOGIC_VERSION = 'semantic-banker-drag-facts-logic-v5'

/** Which way of writing banker and drag this is, and which tokens play the two roles. */
export interface SemanticBankerDragFacts {
  readonly bankerDragSyntax: boolean
  readonly zodiacBankerSourceTokens: readonly SemanticEvidence[]
  readonly zodiacDragSourceTokens: readonly SemanticEvidence[]
  readonly zodiacBankerDragSourceTokens: readonly SemanticEvidence[]
  readonly zodiacBankerDragRequested: boolean
  readonly zodiacBankerDragShapeApproved: boolean
  readonly zodiacBankerDragResolution?: { readonly banker: AttributeResolution; readonly drag: AttributeResolution }
  readonly mixedBankerNumberTokens: readonly SemanticEvidence[]
  readonly mixedDragZodiacTokens: readonly SemanticEvidence[]
  readonly mixedDragAttributeTokens: readonly SemanticEvidence[]
  readonly mixedBankerDragRequested: boolean
  readonly mixedBankerDragShapeApproved: boolean
  readonly mixedDragResolution?: AttributeResolution
  readonly authorityBankerDragRequested: boolean
  readonly authorityBankerDragShapeApproved: boolean
  readonly authorityBankerResolution?: SemanticBankerDragSide
  readonly authorityDragResolution?: SemanticBankerDragSide
  /** In the order raised; a code may stand twice. */
  readonly bankerDragReasonCodes: readonly string[]
  readonly bankerDragGroup?: SemanticBankerDragGroup
  readonly bankerTokens: readonly SemanticEvidence[]
  readonly dragTokens: readonly SemanticEvidence[]
}

export interface SemanticBankerDragGroup {
  readonly groupId: 'intent-banker-drag-group-1'
  readonly bankerBoundaryTermId?: string
  readonly dragBoundaryTermId: string
  readonly bankerRoleSource: 'explicit-boundary' | 'implicit-leading-selection' | 'implicit-leading-zodiac'
  readonly bankerSelectionTokenIds: readonly string[]
  readonly dragSelectionTokenIds: readonly string[]
  readonly sourceRange: SourceRange
}

/** 二中二 01拖02.03各10: bankers that enter every bet, and drags that complete it. */
export function resolveSemanticBankerDragFacts(
  ordered: readonly SemanticEvidence[],
  selectionTokens: readonly SemanticEvidence[],
  canonicalTerms: CanonicalEvidenceTerms,
  explicitGameplayCapability?: GameplayCapability,
): SemanticBankerDragFacts {
  return {
    bankerDragSyntax: false,
    zodiacBankerSourceTokens: [],
    zodiacDragSourceTokens: [],
    zodiacBankerDragSourceTokens: [],
    zodiacBankerDragRequested: false,
    zodiacBankerDragShapeApproved: false,
    mixedBankerNumberTokens: [],
    mixedDragZodiacTokens: [],
    mixedDragAttributeTokens: [],
    mixedBankerDragRequested: false,
    mixedBankerDragShapeApproved: false,
    authorityBankerDragRequested: false,
    authorityBankerDragShapeApproved: false,
    bankerDragReasonCodes: [],
    bankerTokens: [],
    dragTokens: [],
  }
}
