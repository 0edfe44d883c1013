/*
 * Decides whether regions written behind the orders may copy every clause of the message. The
 * region fact and the parent grouping are checked first, then each clause must be closed, and last
 * the text between the orders and the regions must hold nothing but decoration. Clauses refer to
 * their tokens by id, so the steps look the tokens up in the same evidence, and the source ranges
 * must belong to the same source text.
 */
import {
  hasKnowledge,
  type SemanticEvidence,
  type SemanticEvidenceKind,
  type Tokens,
} from '../../evidence/evidence-token'
import { isPending } from '../../evidence/token-questions'
import { isSemanticNeutralConnectorSurface } from '../../language/neutral-connectors'
import { masked, ONLY_DECORATION, rangeAround } from '../../language/source-text'
import type { SemanticPostfixRegionReplicationFact } from '../../terms/region-replication'
import { lyingWithin } from '../clause-message'
import { namedTokens, type SemanticClause, type SemanticClauseScope } from '../clause-scope'

/** May the grouping of these clauses be copied for each region? */
function isSemanticRegionReplicationParentTopologyEligible(clauseModel: SemanticClauseScope): boolean {
  const { parentGrouping, clauses } = clauseModel
  // Without a parent grouping there is no relation between clauses that a copy could break.
  if (!parentGrouping) return true
  const clauseIds = new Set(clauses.map(({ clauseId }) => clauseId))
  // The number of children is compared, not their ids: a grouping that covers 2 of 3 clauses is
  // refused.
  return COPIED_GROUPINGS.has(parentGrouping.kind) && parentGrouping.childClauseIds.length === clauseIds.size
}

/** Groupings whose children have prices of their own. */
const COPIED_GROUPINGS: ReadonlySet<string> = new Set([
  ...['multi-tier-linked-zodiac', 'multi-source-banker-drag', 'multi-tier-fixed-groups'],
])

/** 01各10 新老: may the regions at the end copy every clause? */
export function isSemanticParallelPostfixReplicationEligible(
  sourceText: string,
  evidence: Tokens,
  clauseModel: SemanticClauseScope,
  fact: SemanticPostfixRegionReplicationFact,
): boolean {
  const { clauses } = clauseModel
  if (!namesEachRegionOnce(fact)) return false
  if (!isSemanticRegionReplicationParentTopologyEligible(clauseModel)) return false

  // These tokens may be open questions without closing the way. They get no such pardon for naming
  // another region.
  const attached = attachmentCandidateIds(evidence, clauses)
  const isClosed = (clause: SemanticClause): boolean =>
    clause.relationsLinked &&
    clause.selectionTokenIds.length > 0 &&
    namedTokens(evidence, clause.evidenceTokenIds).every(
      (token) =>
        (attached.has(token.id) || !isOpenQuestion(token)) &&
        (token.kind !== '彩种' || fact.consumedTokenIds.includes(token.id)),
    )
  // The check of single clauses says nothing when there are none, so the text in front of the
  // regions is judged in that case too.
  return clauses.every(isClosed) && followsBusiness(sourceText, evidence, clauses, fact)
}

/**
 * Two regions told by three tokens are refused, as are a single region, more than three, or text
 * left unresolved behind them.
 */
const namesEachRegionOnce = (fact: SemanticPostfixRegionReplicationFact): boolean =>
  !fact.unresolvedTrailingSurface &&
  (fact.regions.length === 2 || fact.regions.length === 3) &&
  fact.regions.length === fact.regionTokens.length

/**
 * A cancel or a negation counts as open even when it was read without doubt.
 */
const isOpenQuestion = (token: SemanticEvidence): boolean =>
  isPending(token) || token.kind === '撤销' || token.kind === '否定'

/** Leftovers that may belong to a clause, and connectors between its selections. */
function attachmentCandidateIds(evidence: Tokens, clauses: readonly SemanticClause[]): ReadonlySet<string> {
  const owned = new Set(clauses.flatMap(({ evidenceTokenIds }) => evidenceTokenIds))
  const connectors = evidence.filter((token) => owned.has(token.id) && isPlainConnector(token))
  const betweenSelections = clauses.flatMap((clause) => {
    // The range runs from the first selection to the last, so the comma in 01，02 is found, but one
    // behind 02 is not.
    const selections = namedTokens(evidence, clause.selectionTokenIds)
    const { start, end } = rangeAround(selections)
    return lyingWithin(connectors, start, end)
  })
  return new Set([
    ...clauses.flatMap(({ residualRelationCandidateTokenIds = [] }) => residualRelationCandidateTokenIds),
    ...betweenSelections.map(({ id }) => id),
  ])
}

/**
 * A token with knowledge or a possible role means more than its surface, so even a neutral sign is
 * no plain connector then.
 */
const isPlainConnector = ({ kind, raw, knowledgeIds, roleCandidates, roleHypothesis }: SemanticEvidence): boolean =>
  kind === '噪声' &&
  !knowledgeIds?.length &&
  !roleCandidates?.length &&
  !roleHypothesis &&
  isSemanticNeutralConnectorSurface(raw)

/** Nothing that counts may stand between the orders and the regions. */
function followsBusiness(
  sourceText: string,
  evidence: Tokens,
  clauses: readonly SemanticClause[],
  fact: SemanticPostfixRegionReplicationFact,
): boolean {
  const business = clauses.flatMap(({ evidenceTokenIds, residualRelationCandidateTokenIds }) => {
    // A price behind the regions, shared by the orders, would move the end of the business past
    // their start. In 01 新老 各10 the gap must be measured from 01.
    const leftOut = new Set([...(residualRelationCandidateTokenIds ?? []), ...(fact.sharedSuffixPricingTokenIds ?? [])])
    return namedTokens(evidence, evidenceTokenIds).filter(({ id, kind }) => !leftOut.has(id) && !NO_BUSINESS.has(kind))
  })
  const { end } = rangeAround(business)
  const { start } = fact.sourceRange

  // Totals and registered notes are masked, so 共10 may stand in the gap while 左右 stays visible and
  // refuses the copy. The slice uses offsets of the source text, so masking must keep its length.
  const notes = lyingWithin(evidence, end, start).filter(
    (token) =>
      token.kind === '合计' ||
      (token.kind === '噪声' &&
        hasKnowledge(
          token,
          'ontology.annotation.trailing-slot-noise.context-closed',
          'ontology.selection.number-label',
        )),
  )
  return ONLY_DECORATION.test(masked(sourceText, notes).slice(end, start))
}

/**
 * Tokens of these kinds do not extend the orders, so noise behind a price stays in the gap and is
 * judged there.
 */
const NO_BUSINESS: ReadonlySet<SemanticEvidenceKind> = new Set(['噪声', '彩种', '合计'])
