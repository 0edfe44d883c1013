// Not built yet.
import type { SemanticEvidence } from '../evidence-token'
import type { Scan } from '../scan-setup'

export interface DirectZodiacGameplays {
  /** The plays known before any zodiac was priced, in the order in which they were found. */
  readonly gameplayTokensForDirectZodiacAmount: readonly SemanticEvidence[]
}

/** 鼠10. */
export function singleZodiacAmounts(scan: Scan): DirectZodiacGameplays {
  return { gameplayTokensForDirectZodiacAmount: [] }
}
