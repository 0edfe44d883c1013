import { idsOf, type SemanticEvidence, type Tokens } from '../../evidence/evidence-token'
import { semanticRoleFreeOpaqueResidualIds } from '../../evidence/roles/role-free-residuals'
import { isBlankNoise } from '../../evidence/token-questions'
import { masked } from '../../language/source-text'
import type { SemanticPostfixRegionReplicationFact } from '../../terms/region-replication'
import {
  createBlockingIssue,
  createClause,
  createClauseScope,
  createIsolatedClause,
  type SemanticClauseScope,
} from '../clause-scope'
import { boundaryFromTokens } from '../facts/clause-tokens'
import { isSemanticParallelPostfixReplicationEligible } from '../facts/replication-eligibility'
import type { CorrectionPass, PrefilteredMessage } from '../prefilter/evidence-prefilter'

/** 01各10 新老: regions that copy every clause join them; others stand apart. */
export const replicatePostfixRegions: CorrectionPass = (filtered, model) => {
  const { postfixRegionReplication: suffix } = filtered
  if (!suffix) return model
  if (!copiesEveryClause(filtered, model, suffix)) return withSuffixApart(model, suffix)

  const clauses = model.clauses.map((clause) =>
    createClause({
      ...clause,
      residualRelationCandidateTokenIds: [
        ...(clause.residualRelationCandidateTokenIds ?? []),
        ...suffix.consumedTokenIds,
      ],
    }),
  )
  return { ...model, clauses }
}

function copiesEveryClause(
  { message, core }: PrefilteredMessage,
  model: SemanticClauseScope,
  suffix: SemanticPostfixRegionReplicationFact,
): boolean {
  const { sourceText, tokens } = message
  if (isSemanticParallelPostfixReplicationEligible(sourceText, tokens, model, suffix)) return true

  // A greeting on a line of its own does not part the regions from the orders.
  const roleFreeIds = semanticRoleFreeOpaqueResidualIds(tokens, core.terms)
  if (roleFreeIds.size === 0) return false
  const text = masked(sourceText, withBlanksAround(tokens, roleFreeIds, suffix.sourceRange.start))
  const others = tokens.filter(({ id }) => !roleFreeIds.has(id))
  return isSemanticParallelPostfixReplicationEligible(text, others, model, suffix)
}

/** The leftovers, and the blanks on lines that hold nothing else before the suffix. */
function withBlanksAround(tokens: Tokens, leftoverIds: ReadonlySet<string>, suffixStart: number): Tokens {
  const isLeftover = ({ id }: SemanticEvidence): boolean => leftoverIds.has(id)
  const visible = tokens.filter((token) => token.start < suffixStart && !isBlankNoise(token))
  const leftoverLines = new Set(visible.filter(isLeftover).map(({ line }) => line))
  const businessLines = new Set(visible.filter((token) => !isLeftover(token)).map(({ line }) => line))
  return tokens.filter(
    (token) =>
      isLeftover(token) || (isBlankNoise(token) && leftoverLines.has(token.line) && !businessLines.has(token.line)),
  )
}

function withSuffixApart(
  model: SemanticClauseScope,
  { sourceRange, consumedTokenIds, regionTokens }: SemanticPostfixRegionReplicationFact,
): SemanticClauseScope {
  const clauseId = 'semantic-unresolved-parallel-postfix-region-clause-1'
  // A message that is built again without its heading comes here twice.
  if (model.clauses.some((clause) => clause.clauseId === clauseId)) return model

  const apart = createIsolatedClause(model, {
    clauseId,
    sourceRange,
    evidenceTokenIds: consumedTokenIds,
    boundaryEvidence: boundaryFromTokens('region-postfix-boundary', regionTokens),
  })
  return createClauseScope({
    ...model,
    clauses: [...model.clauses, apart],
    issues: [...model.issues, createBlockingIssue('unknown-business-surface', idsOf(regionTokens), [apart])],
  })
}

// What the passes make of tokens that they cannot place.

/**
 * Gives the ids of a family in their order, from 1 on or from the number asked for. It leaves out those that are taken:
 * a nested build may have sent the same clauses through the same pass.
 */
export function freeClauseIds({ clauses }: SemanticClauseScope, family: string): (from?: number) => string {
  const taken = new Set(clauses.map(({ clauseId }) => clauseId))
  let last = 0
  return (from = last + 1) => {
    last = from
    while (taken.has(`${family}-${last}`)) last += 1
    const id = `${family}-${last}`
    taken.add(id)
    return id
  }
}
