// Not built yet.

import type { SemanticEvidence } from '../../../evidence/evidence-token'
import type { SourceRange } from '../../../language/source-text'

/** A stretch between two cuts of the message, with the tokens that lie in it. */
export interface PricedLine {
  readonly range: SourceRange
  readonly tokens: readonly SemanticEvidence[]
}
