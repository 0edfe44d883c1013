// Not built yet.

import type { ClauseMessage } from '../clause-message'
import {
  type PublishedClauseScope,
  type SemanticClauseScope,
  semanticClauseHasLinkedRelations,
  semanticScopeIssueFactScope,
} from '../clause-scope'
import type { ResidualAnalysis } from './residual-findings'

/** The working form, told as the readings need it. */
export function publishClauseScope(
  message: ClauseMessage,
  model: SemanticClauseScope,
  analysis: ResidualAnalysis,
): PublishedClauseScope {
  const { controlScopes, ...scope } = model
  return {
    ...scope,
    clauses: model.clauses.map((clause) => {
      const { relationsLinked, ...published } = clause
      return {
        ...published,
        relationState: semanticClauseHasLinkedRelations(clause) ? 'roles-linked' : 'roles-incomplete',
      }
    }),
    issues: model.issues.map((issue) => {
      const { coreRelationFact, ...published } = issue
      return { ...published, factScope: semanticScopeIssueFactScope(issue) }
    }),
    ...(controlScopes && {
      controlScopes: controlScopes.map(({ coreRelationFact, ...published }) => published),
    }),
    riskObservations: analysis.riskObservations,
    residualRelationProofs: analysis.residualRelationProofs,
    residualRelationGaps: [],
    peripheralResidualIndexDiagnostics: analysis.indexDiagnostics,
  }
}
