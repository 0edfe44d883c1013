import { isPending } from '../../evidence/token-questions'
import { mapped } from '../../language/lists'
import type { ClauseMessage } from '../clause-message'
import {
  clausesByToken,
  type PublishedClauseScope,
  type SemanticClause,
  type SemanticClauseScope,
  type SemanticScopeIssue,
} from '../clause-scope'
import type { ResidualAnalysis } from './residual-findings'

/** The model with its leftovers, as the readings need it. */
export function publishClauseScope(
  message: ClauseMessage,
  model: SemanticClauseScope,
  analysis: ResidualAnalysis,
): PublishedClauseScope {
  const { peripheralResidualCandidates } = analysis
  return {
    residualRelationProofs: analysis.residualRelationProofs,
    ...model,
    clauses: mapped(model.clauses, (clause) => publishedClause(clause, analysis)),
    issues: [
      ...publishedIssues(model, analysis),
      ...roleFreeNotes(message, model, analysis),
      ...analysis.fracturedNumberIssues,
      ...analysis.groupingCueIssues,
    ],
    ...(peripheralResidualCandidates.length > 0 && { peripheralResidualCandidates }),
  }
}

function publishedClause(clause: SemanticClause, analysis: ResidualAnalysis): SemanticClause {
  const { residualRelationCandidateTokenIds, ...published } = clause
  const candidates = residualCandidates(clause, analysis)
  return {
    ...published,
    ...(candidates && { residualRelationCandidateTokenIds: candidates }),
  }
}

/** Who has leftovers without a role lists them behind its candidates. */
function residualCandidates(clause: SemanticClause, analysis: ResidualAnalysis): readonly string[] | undefined {
  const { clauseId, evidenceTokenIds, residualRelationCandidateTokenIds } = clause
  const leftovers = [
    ...(analysis.peripheralResidualIdsByClauseId.get(clauseId) ?? []),
    ...evidenceTokenIds.filter((id) => analysis.ownedPriceClosingIds.has(id)),
    ...evidenceTokenIds.filter((id) => analysis.roleFreeResidualIds.has(id)),
  ]
  if (!residualRelationCandidateTokenIds && leftovers.length === 0) return undefined
  const ids = new Set([...(residualRelationCandidateTokenIds ?? []), ...leftovers])
  return [...ids].filter((id) => !analysis.unresolvedAttributePriceGapIds.has(id))
}

function publishedIssues(
  { issues }: SemanticClauseScope,
  { unresolvedAttributePriceGapIds }: ResidualAnalysis,
): readonly SemanticScopeIssue[] {
  return mapped(issues, (issue) => {
    const splitsPrice =
      issue.code === 'unknown-business-surface' &&
      issue.evidenceTokenIds.some((id) => unresolvedAttributePriceGapIds.has(id))
    return splitsPrice ? { ...issue, coreRelationFact: true } : issue
  })
}

/** Unknown words that mean no business are noted, and block nothing. */
function roleFreeNotes(
  { tokens }: ClauseMessage,
  { clauses }: SemanticClauseScope,
  { roleFreeResidualIds }: ResidualAnalysis,
): readonly SemanticScopeIssue[] {
  const noted = tokens.filter((token) => isPending(token) && roleFreeResidualIds.has(token.id))
  if (noted.length === 0) return []

  const owners = clausesByToken(clauses, ({ evidenceTokenIds, residualRelationCandidateTokenIds = [] }) => [
    ...evidenceTokenIds,
    ...residualRelationCandidateTokenIds,
  ])
  return noted.map(({ id }) => ({
    code: 'unknown-business-surface',
    evidenceTokenIds: [id],
    clauseIds: clauseIdsOf(owners.get(id)),
    coreRelationFact: false,
  }))
}

const clauseIdsOf = (clauses: readonly SemanticClause[] = []): readonly string[] =>
  clauses.map(({ clauseId }) => clauseId)
