// Not built yet.

import type { RawClauseSolution, SemanticResidualDecision } from './constraint-plan'
import type { MessageContext } from './message-context'

/** The verdict on every leftover token, once all clauses have been tried: neighbours can explain one another's. */
export function residualDecisions(
  rawSolutions: readonly RawClauseSolution[],
  peripheralPremiseClauseIds: ReadonlySet<string>,
  message: MessageContext,
): readonly SemanticResidualDecision[] {
  return []
}
