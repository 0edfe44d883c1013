// Not built yet.

import type { SemanticEvidence } from '../../../evidence/evidence-token'
import type { SourceRange } from '../../../language/source-text'

/** A line of the message that holds business, with the tokens that lie in it. */
export interface BusinessLine {
  readonly range: SourceRange
  readonly tokens: readonly SemanticEvidence[]
}
