// Not built yet.

import type { CoverageRiskObservation } from '../../evidence/roles/coverage'
import type { ClauseMessage } from '../clause-message'
import type {
  PeripheralResidualIndexDiagnostics,
  PublishedScopeIssue,
  ScopePeripheralResidualCandidate,
  ScopeResidualRelationProof,
  SemanticClauseScope,
} from '../clause-scope'

/** What is left over around the priced clauses, and where it may belong. */
export interface ResidualAnalysis {
  readonly roleFreeResidualIds: ReadonlySet<string>
  /** Brackets that close a price. */
  readonly ownedPriceClosingIds: ReadonlySet<string>
  /** Unknown words between attributes and their price. */
  readonly unresolvedAttributePriceGapIds: ReadonlySet<string>
  readonly peripheralResidualCandidates: readonly ScopePeripheralResidualCandidate[]
  readonly peripheralResidualIdsByClauseId: ReadonlyMap<string, readonly string[]>
  readonly residualRelationProofs: readonly ScopeResidualRelationProof[]
  readonly fracturedNumberIssues: readonly PublishedScopeIssue[]
  readonly groupingCueIssues: readonly PublishedScopeIssue[]
  readonly riskObservations: readonly CoverageRiskObservation[]
  readonly indexDiagnostics: PeripheralResidualIndexDiagnostics
}

export function analyseResidualRelations(message: ClauseMessage, model: SemanticClauseScope): ResidualAnalysis {
  return {
    roleFreeResidualIds: new Set(),
    ownedPriceClosingIds: new Set(),
    unresolvedAttributePriceGapIds: new Set(),
    peripheralResidualCandidates: [],
    peripheralResidualIdsByClauseId: new Map(),
    residualRelationProofs: [],
    fracturedNumberIssues: [],
    groupingCueIssues: [],
    riskObservations: [],
    indexDiagnostics: { coreCount: 0, intervalVisitCount: 0, neighborComparisonCount: 0 },
  }
}
