// Not built yet.

import type { SemanticEvidence } from '../../evidence/evidence-token'
import type { SemanticFixedGroup } from '../../evidence/roles/bracket-groups'
import type { GameplayCapability } from '../../gameplay/capability-rules'
import type { GroupingKind } from '../../gameplay/pricing-contracts'
import type { SemanticBankerDragFacts } from '../../terms/banker-drag-facts'
import type { CanonicalEvidenceTerm } from '../../terms/canonical-term'
import type { SemanticPoolCombinationFacts } from '../../terms/pool-combinations'
import {
  resolveSemanticSelectionRelationFacts,
  type SemanticSelectionRelationFacts,
} from '../../terms/selection-relations'
import type { SemanticAttributeSelectionFacts } from '../facts/attribute-facts'
import type { AuthoritativeSelection } from './candidate-readings'
import type { ClauseFacts } from './clause-facts'
import type { MessageContext } from './message-context'

/** A clause under one play; the same for all its groupings, prices and regions. */
export interface GameplayFacts {
  readonly gameplay: string
  readonly capability?: GameplayCapability
  /** Tails where the play takes tails. */
  readonly selectionTokens: readonly SemanticEvidence[]
  readonly hasLocalDragBoundary: boolean
  readonly projectedSelections: readonly SemanticEvidence[]
  readonly inferredTailUnion: boolean
  readonly poolFacts?: SemanticPoolCombinationFacts
  readonly bankerDragFacts?: SemanticBankerDragFacts
  readonly attributeFacts?: SemanticAttributeSelectionFacts
  readonly unownedAttributeOperator?: CanonicalEvidenceTerm
  readonly relationFacts: SemanticSelectionRelationFacts
  readonly authoritativeSelection?: AuthoritativeSelection
  /** One value for each of `selectionTokens`. */
  readonly selectionValues: readonly string[]
  readonly groupingKinds: readonly GroupingKind[]
}

/** A clause under one play in one grouping. */
export interface GroupingFacts {
  readonly groupingKind: GroupingKind
  readonly selectionValueReasons: readonly string[]
  readonly fixedSourceGroups?: readonly SemanticFixedGroup[]
  readonly fixedGroupReasons: readonly string[]
  readonly bankerDragReasons: readonly string[]
  readonly missingBankerDragFacts: boolean
}

export function gameplayFacts(gameplay: string, clause: ClauseFacts, message: MessageContext): GameplayFacts {
  return {
    gameplay,
    selectionTokens: clause.sourceSelectionTokens,
    hasLocalDragBoundary: false,
    projectedSelections: clause.sourceSelectionTokens,
    inferredTailUnion: false,
    relationFacts: resolveSemanticSelectionRelationFacts(clause.localTokens, [], clause.localCanonicalTerms, {
      exactEachNumberPricing: false,
      parallelSelectionSyntax: false,
      explicitParallelSetUnionSyntax: false,
    }),
    selectionValues: clause.sourceSelectionTokens.map((token) => token.normalized),
    groupingKinds: [],
  }
}

export function groupingFacts(
  groupingKind: GroupingKind,
  play: GameplayFacts,
  clause: ClauseFacts,
  message: MessageContext,
): GroupingFacts {
  return {
    groupingKind,
    selectionValueReasons: [],
    fixedGroupReasons: [],
    bankerDragReasons: [],
    missingBankerDragFacts: false,
  }
}
