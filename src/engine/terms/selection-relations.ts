// Not built yet.

import type { SemanticEvidence } from '../evidence/evidence-token'
import type { AttributeResolution } from '../numbers/attribute-registry'
import type { CanonicalEvidenceTerms } from './canonical-term'
import type { SemanticSelectionSourceUnion } from './selection-operands'

/** Enters the logic fingerprint of the engine. */
export const SEMANTIC_SELECTION_RELATION_FACTS_VERSION = 'semantic-selection-relation-facts-v18'

/** Which joined selections are written in an approved shape, and the numbers that each stands for. */
export interface SemanticSelectionRelationFacts {
  readonly unresolvedParallelOperatorSurface: boolean
  readonly mixedNumberZodiacSyntax: boolean
  readonly numberParallelUnion: boolean
  readonly parallelResolution?: SemanticParallelResolution
  readonly mixedNumberZodiacResolution?: AttributeResolution
  readonly notInResolution?: SemanticSelectionSourceUnion
  readonly genericParallelResolution?: SemanticSelectionSourceUnion
  readonly mixedNumberZodiacUnresolved: boolean
  readonly compactPingZodiacConflict: boolean
  readonly reasonCodes: readonly ('unknown-business-surface' | 'gameplay-not-uniquely-determined')[]
}

/** Zodiacs joined with tails: what each side stands for. */
export interface SemanticParallelResolution {
  readonly zodiac: AttributeResolution
  readonly attributes: readonly { readonly token: SemanticEvidence; readonly resolution: AttributeResolution }[]
}

/** What the caller already knows of the clause. */
export interface SelectionRelationContext {
  readonly explicitGameplay?: string | undefined
  /** An explicit price for each number. */
  readonly exactEachNumberPricing: boolean
  /** Zodiacs and tails side by side. */
  readonly parallelSelectionSyntax: boolean
  /** An explicit union of numbers, zodiacs and attributes. */
  readonly explicitParallelSetUnionSyntax: boolean
  readonly bankerDragSyntax?: boolean
}

/** 01加鼠加红波: how the selections of one clause are joined. */
export function resolveSemanticSelectionRelationFacts(
  ordered: readonly SemanticEvidence[],
  selectionTokens: readonly SemanticEvidence[],
  canonicalTerms: CanonicalEvidenceTerms,
  context: SelectionRelationContext,
): SemanticSelectionRelationFacts {
  return {
    unresolvedParallelOperatorSurface: false,
    mixedNumberZodiacSyntax: false,
    numberParallelUnion: false,
    mixedNumberZodiacUnresolved: false,
    compactPingZodiacConflict: false,
    reasonCodes: [],
  }
}
