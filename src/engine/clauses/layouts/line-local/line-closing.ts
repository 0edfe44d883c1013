// Not built yet.

import type { SemanticEvidence } from '../../../evidence/evidence-token'
import type { SemanticTerminalPricing } from '../../facts/content-pricing'
import type { BusinessLine } from './business-lines'

/** A line whose selections, play and price belong together. */
export interface ClosedLine extends BusinessLine {
  /** On the line, or inherited from before it. */
  readonly gameplay?: SemanticEvidence
  /** 复式 words that belong to the play. */
  readonly groupingContext: readonly SemanticEvidence[]
  readonly pricing: SemanticTerminalPricing
  readonly selections: readonly SemanticEvidence[]
  readonly unit?: SemanticEvidence
  readonly region?: SemanticEvidence
}
