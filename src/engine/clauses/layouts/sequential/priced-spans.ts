// Not built yet.

import type { SemanticEvidence } from '../../../evidence/evidence-token'
import type { SourceRange } from '../../../language/source-text'

/** What one price closes. */
export interface PricedSpan extends SourceRange {
  readonly amount: SemanticEvidence
  readonly unit?: SemanticEvidence
  /** With the words that group the span, which may stand outside it. */
  readonly tokens: readonly SemanticEvidence[]
  readonly selections: readonly SemanticEvidence[]
  /** Selections before the price that no earlier span has claimed. */
  readonly precedingSelections: readonly SemanticEvidence[]
  readonly gameplay?: SemanticEvidence
  readonly localGameplayCount: number
  readonly isNumberAmountPair: boolean
  readonly amountFirst: boolean
  readonly explicitBracketGroup?: true
}
