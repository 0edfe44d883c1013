/*
 * Builds a clause from a list of tokens: all of them become its evidence, and the plays and
 * selections among them are also listed by role.
 */
import { idsOf, isSelectionToken, type SemanticEvidence } from '../../evidence/evidence-token'
import type { SourceRange } from '../../language/source-text'
import type { SemanticClause, SemanticClauseScope } from '../clause-scope'
import { createIsolatedClause } from './withheld-tokens'

/** A clause that no price closes: it shows what cannot be booked. */
export function createOpenClause(
  model: SemanticClauseScope,
  clauseId: string,
  sourceRange: SourceRange,
  tokens: readonly SemanticEvidence[],
): SemanticClause {
  // An amount among the tokens stays plain evidence, since no price is handed over here.
  return createIsolatedClause(model, {
    clauseId,
    sourceRange,
    evidenceTokenIds: idsOf(tokens),
    gameplayTokenIds: idsOf(tokens.filter(({ kind }) => kind === '玩法')),
    selectionTokenIds: idsOf(tokens.filter(isSelectionToken)),
  })
}
