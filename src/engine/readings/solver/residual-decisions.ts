import type { ScopePeripheralResidualCandidate } from '../../clauses/clause-scope'
import { isSelectionToken, type SemanticEvidence } from '../../evidence/evidence-token'
import { frozen } from '../../numbers/frozen'
import type { CanonicalConcept } from '../../terms/canonical-term'
import {
  type CoreCandidateDecision,
  type RawClauseSolution,
  SEMANTIC_MESSAGE_CONSTRAINT_SOLVER_LOGIC_VERSION,
  type SemanticResidualDecision,
  SOLVER_AUTHORITY,
} from './constraint-plan'
import { hasRole } from './leftover-attachments'
import { listsByKey, type MessageContext } from './message-context'

/** The verdict on every leftover token, once all clauses have been tried: neighbours can explain one another's. */
export function residualDecisions(
  rawSolutions: readonly RawClauseSolution[],
  peripheralPremiseClauseIds: ReadonlySet<string>,
  message: MessageContext,
): readonly SemanticResidualDecision[] {
  const ownership = ownershipOf(rawSolutions, peripheralPremiseClauseIds, message)
  const idsOfClause = residualIds(message)
  return frozen(
    rawSolutions.flatMap((solution) => {
      const provisional = new Set(solution.provisionalResidualIds)
      return [...new Set([...provisional, ...idsOfClause(solution.clauseId)])].map((id) =>
        residualDecision({ id, solution, isProvisional: provisional.has(id) }, ownership, message),
      )
    }),
  )
}

/** Beside what a clause set aside: the doubtful tokens of its issues, and its risks. */
function residualIds(message: MessageContext): (clauseId: string) => readonly string[] {
  const { scope, clausesById, clauseIdsByEvidenceTokenId, scopeIssuesByClauseId, evidenceTokenById } = message
  const isPending = (id: string): boolean =>
    evidenceTokenById.get(id)?.coverage?.classification === 'diagnostic-pending'
  const riskIds = listsByKey(
    scope.riskObservations.map(({ evidenceTokenId: id }) => [clauseIdsByEvidenceTokenId.get(id) ?? [], id]),
  )
  return (clauseId) => {
    const own = new Set(clausesById.get(clauseId)?.evidenceTokenIds)
    return [
      ...(scopeIssuesByClauseId.get(clauseId) ?? []).flatMap((issue) => issue.evidenceTokenIds.filter(isPending)),
      ...(riskIds.get(clauseId) ?? []).filter((id) => own.has(id)),
    ]
  }
}

/** A leftover in one clause. */
interface Residual {
  readonly id: string
  readonly solution: RawClauseSolution
  /** The clause has set it aside. */
  readonly isProvisional: boolean
}

function residualDecision(
  residual: Residual,
  ownership: MessageOwnership,
  message: MessageContext,
): SemanticResidualDecision {
  const { id, solution } = residual
  const { clauseId } = solution
  const [candidate] = message.residualCandidatesOf(clauseId, id)
  const [classification, reasonCode] = verdict(residual, candidate, ownership, message)
  return {
    decisionId: `solver-residual:${clauseId}:${id}`,
    clauseId,
    evidenceTokenIds: [id],
    neighboringClauseIds: candidate?.neighboringClauseIds ?? [clauseId],
    diagnosticOnly: candidate?.diagnosticOnly ?? false,
    classification,
    relationProofIds: message.relationProofsOf(clauseId, id).map(({ proofId }) => proofId),
    reasonCodes: [reasonCode],
    authority: SOLVER_AUTHORITY,
    authorityVersion: SEMANTIC_MESSAGE_CONSTRAINT_SOLVER_LOGIC_VERSION,
  }
}

function verdict(
  { id, solution, isProvisional }: Residual,
  candidate: ScopePeripheralResidualCandidate | undefined,
  ownership: MessageOwnership,
  message: MessageContext,
): readonly [SemanticResidualDecision['classification'], reasonCode: string] {
  const decision = solution.state === 'closed' ? solution.coreCandidateDecision : undefined
  const isLocallyOwned = decision !== undefined && isProvisional
  const isMessageOwned =
    ownership.allBusinessOwned && (candidate?.neighboringClauseIds.every((id) => ownership.closedById.has(id)) ?? false)
  const isRoleFree = isProvisional && message.roleFreeResidualIds.has(id)
  const isAllowed =
    isRoleFree ||
    (isLocallyOwned && (isMessageOwned || !ownership.premiseClauseIds.has(solution.clauseId))) ||
    (candidate?.diagnosticOnly === true && (isMessageOwned || ownership.priceGapIds.has(id)))
  if (!isAllowed) {
    const reasonCode = message.evidenceTokenById.get(id)?.coverage?.reasonCode
    return ['unresolved-business', reasonCode ?? 'unresolved-business-relation']
  }

  const isPrice = solution.coreCandidateDecision?.pricing.bindings.some((price) => price.amountSourceTokenId === id)
  if (isPrice || ownership.termSourceIds.has(id)) return ['business-consumed', 'owned-business-role']
  return isRoleFree && !isLocallyOwned && !isMessageOwned
    ? ['nonbusiness-isolated', 'independent-nonbusiness-role-identity']
    : ['nonbusiness-isolated', 'core-and-attachment-uniquely-resolved']
}

/** What the closed clauses of a message have made of its tokens. */
interface MessageOwnership {
  /** Every clause with business is closed, and nothing that may mean business is left over. */
  readonly allBusinessOwned: boolean
  readonly closedById: ReadonlyMap<string, CoreCandidateDecision>
  readonly premiseClauseIds: ReadonlySet<string>
  /** Set aside by a closed clause between its selections and their price. */
  readonly priceGapIds: ReadonlySet<string>
  /** Terms that are more than a declaration rest on these. */
  readonly termSourceIds: ReadonlySet<string>
}

function ownershipOf(
  rawSolutions: readonly RawClauseSolution[],
  premiseClauseIds: ReadonlySet<string>,
  message: MessageContext,
): MessageOwnership {
  const withoutBusiness = new Set(
    message.residualCandidates.filter(({ diagnosticOnly }) => diagnosticOnly).map(({ clauseId }) => clauseId),
  )
  const business = rawSolutions.filter(({ clauseId }) => !withoutBusiness.has(clauseId))
  const closedById = new Map(business.flatMap(closedDecision).map((decision) => [decision.clauseId, decision]))
  const isAllClosed = business.length > 0 && business.every(({ state }) => state === 'closed')
  return {
    allBusinessOwned: isAllClosed && isEverythingOwned([...closedById.values()], message),
    closedById,
    premiseClauseIds,
    priceGapIds: new Set(rawSolutions.flatMap((solution) => priceGapIds(solution, message))),
    termSourceIds: termSources(message, (concept) => !concept.startsWith('declaration.')),
  }
}

const closedDecision = ({ state, coreCandidateDecision }: RawClauseSolution): readonly CoreCandidateDecision[] =>
  state === 'closed' && coreCandidateDecision ? [coreCandidateDecision] : []

function priceGapIds(solution: RawClauseSolution, message: MessageContext): readonly string[] {
  if (closedDecision(solution).length === 0) return []

  const provisional = new Set(solution.provisionalResidualIds)
  return (message.relationProofsByClauseId.get(solution.clauseId) ?? [])
    .filter(({ topology }) => topology === 'selection-price-gap')
    .flatMap(({ evidenceTokenIds }) => evidenceTokenIds)
    .filter((id) => provisional.has(id))
}

const termSources = (
  { canonicalTerms }: MessageContext,
  holds: (concept: CanonicalConcept) => boolean,
): ReadonlySet<string> =>
  new Set(canonicalTerms.filter(({ concept }) => holds(concept)).flatMap(({ sourceTokenIds }) => sourceTokenIds))

function isEverythingOwned(decisions: readonly CoreCandidateDecision[], message: MessageContext): boolean {
  const regions = new Set(decisions.flatMap((decision) => decision.regions))
  const isRegionPlayed = ({ normalized }: SemanticEvidence): boolean => regions.has(normalized)
  if (!message.explicitParallelPrefixOverride && !message.allMessageRegionTokens.every(isRegionPlayed)) return false

  const operandIds = new Set(decisions.flatMap(operandsOf))
  const ownedIds = new Set(decisions.flatMap(tokensOf))
  const totalIds = termSources(message, (concept) => concept === 'declaration.total-amount')
  return message.evidence.every((token) => {
    if (token.coverage?.classification === 'approved-annotation') return true
    if (isSelectionToken(token) || token.kind === '金额') return operandIds.has(token.id)
    return (
      token.kind === '彩种' ||
      ownedIds.has(token.id) ||
      (token.kind === '合计' && totalIds.has(token.id)) ||
      (token.kind === '噪声' && isHarmlessNoise(token, message))
    )
  })
}

/** What is played, and for how much. */
const operandsOf = (decision: CoreCandidateDecision): readonly string[] => [
  ...decision.selection.sourceTokenIds,
  ...decision.selectionTokenIds,
  ...decision.resolvedRoleAssignments.map(({ evidenceTokenId }) => evidenceTokenId),
  ...decision.pricing.bindings.map(({ amountSourceTokenId }) => amountSourceTokenId),
]

const tokensOf = (decision: CoreCandidateDecision): readonly string[] => [
  ...decision.evidenceTokenIds,
  ...decision.resolvedRoleAssignments.map(({ evidenceTokenId }) => evidenceTokenId),
  ...decision.pricing.bindings.flatMap(({ amountSourceTokenId, unitSourceTokenId }) => [
    amountSourceTokenId,
    ...(unitSourceTokenId === undefined ? [] : [unitSourceTokenId]),
  ]),
]

/** A boundary, or a leftover that says nothing. */
function isHarmlessNoise(token: SemanticEvidence, message: MessageContext): boolean {
  const { id, raw, coverage, knowledgeIds = [] } = token
  if (hasRole(token)) return false

  const isPeripheral = message.peripheralCandidateIds.has(id)
  if (/\p{N}/u.test(raw)) return knowledgeIds.length === 0 && isPeripheral && message.roleFreeResidualIds.has(id)
  if (knowledgeIds.length === 0) return true

  const isStructure = coverage?.classification === 'consumed' && coverage.reason === 'registered-structural-evidence'
  return (
    (isStructure && knowledgeIds.every((known) => known.startsWith('ontology.boundary.'))) ||
    (isPeripheral && knowledgeIds.every((known) => known === 'ontology.boundary.group'))
  )
}
