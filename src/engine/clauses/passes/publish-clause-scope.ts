import { isPending } from '../../evidence/token-questions'
import { mapped } from '../../language/lists'
import type { ClauseMessage } from '../clause-message'
import {
  clausesByToken,
  type PublishedClause,
  type PublishedClauseScope,
  type PublishedScopeIssue,
  type SemanticClause,
  type SemanticClauseScope,
} from '../clause-scope'
import type { ResidualAnalysis } from './residual-findings'

/** The working form, told as the readings need it. */
export function publishClauseScope(
  message: ClauseMessage,
  model: SemanticClauseScope,
  analysis: ResidualAnalysis,
): PublishedClauseScope {
  const { controlScopes, ...scope } = model
  const { peripheralResidualCandidates } = analysis
  return {
    residualRelationProofs: analysis.residualRelationProofs,
    ...scope,
    clauses: mapped(model.clauses, (clause) => publishedClause(clause, analysis)),
    issues: [
      ...publishedIssues(model, analysis),
      ...roleFreeNotes(message, model, analysis),
      ...analysis.fracturedNumberIssues,
      ...analysis.groupingCueIssues,
    ],
    ...(controlScopes && {
      controlScopes: controlScopes.map(({ coreRelationFact, ...published }) => published),
    }),
    ...(peripheralResidualCandidates.length > 0 && { peripheralResidualCandidates }),
  }
}

function publishedClause(clause: SemanticClause, analysis: ResidualAnalysis): PublishedClause {
  const { relationsLinked, residualRelationCandidateTokenIds, ...published } = clause
  const candidates = residualCandidates(clause, analysis)
  return {
    relationState: relationsLinked ? 'roles-linked' : 'roles-incomplete',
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
): readonly PublishedScopeIssue[] {
  return mapped(issues, ({ coreRelationFact, ...issue }) => {
    const splitsPrice =
      issue.code === 'unknown-business-surface' &&
      issue.evidenceTokenIds.some((id) => unresolvedAttributePriceGapIds.has(id))
    return { factScope: coreRelationFact || splitsPrice ? 'core-relation' : 'supplemental', ...issue }
  })
}

/** Unknown words that mean no business are noted, and block nothing. */
function roleFreeNotes(
  { tokens }: ClauseMessage,
  { clauses }: SemanticClauseScope,
  { roleFreeResidualIds }: ResidualAnalysis,
): readonly PublishedScopeIssue[] {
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
    factScope: 'supplemental',
  }))
}

const clauseIdsOf = (clauses: readonly SemanticClause[] = []): readonly string[] =>
  clauses.map(({ clauseId }) => clauseId)
