/*
 * Classifies each leftover token of a message as consumed by business, isolated from it, or
 * unresolved. It first works out from all clause solutions what the closed clauses own, then walks
 * the solutions and judges every leftover against that shared, read-only picture. A leftover is
 * unresolved unless a reason to let it pass is found, so a new kind of token blocks by default.
 * The solutions must therefore be complete for the whole message before the call; a partial list
 * would make the message look more settled, or less, than it is.
 */
import type { ScopePeripheralResidualCandidate, SemanticScopeIssue } from '../../clauses/clause-scope'
import { isSelectionToken, type SemanticEvidence } from '../../evidence/evidence-token'
import { holdsNumeral } from '../../evidence/roles/role-free-residuals'
import { hasRole, isPending } from '../../evidence/token-questions'
import { oncePer } from '../../language/once-per'
import { type CanonicalConcept, sourceIdsOf } from '../../terms/canonical-term'
import type { CoreCandidateDecision, RawClauseSolution, SemanticResidualDecision } from './constraint-plan'
import { type MessageContext, NO_IDS } from './message-context'

/** The verdict on every leftover token, once all clauses have been tried: neighbours can explain one another's. */
export function residualDecisions(
  rawSolutions: readonly RawClauseSolution[],
  peripheralPremiseClauseIds: ReadonlySet<string>,
  message: MessageContext,
): readonly SemanticResidualDecision[] {
  // Needed before the first verdict, since a bracket in clause-2 may be harmless only because
  // clause-1 is closed.
  const ownership = ownershipOf(rawSolutions, peripheralPremiseClauseIds, message)

  const decisions: SemanticResidualDecision[] = []
  for (const solution of rawSolutions) {
    const { provisionalResidualIds } = solution
    const decide = (id: string, isProvisional: boolean): void => {
      decisions.push(residualDecision({ id, solution, isProvisional }, ownership, message))
    }
    // What the clause set aside comes first and is left out of the second list, so no token is
    // judged in both roles by one clause.
    for (const id of provisionalResidualIds) decide(id, true)
    for (const id of otherResidualIds(solution, message)) decide(id, false)
  }
  return decisions
}

/** Beside what a clause set aside: the doubtful tokens of its issues, and its own. */
function otherResidualIds(
  { clauseId, provisionalResidualIds }: RawClauseSolution,
  message: MessageContext,
): ReadonlySet<string> {
  const { clausesById, clauseIdsByEvidenceTokenId, tokensByClauseId, scopeIssuesByClauseId } = message
  const issues = scopeIssuesByClauseId.get(clauseId)
  const pending = tokensByClauseId.get(clauseId)?.filter(isPending) ?? []
  if (!issues && pending.length === 0) return NO_IDS

  // What lies in another clause is decided there.
  const isDecidedHere = (id: string): boolean => clauseIdsByEvidenceTokenId.get(id)?.includes(clauseId) ?? true
  // A token that lies in no clause counts as decided here, so each clause whose issues name it
  // gives its own verdict.
  const ids = new Set(issues?.flatMap((issue) => pendingIdsOf(issue, message).filter(isDecidedHere)))
  if (pending.length > 0) {
    // Pending tokens found under the clause count only if the clause itself lists them as
    // evidence; an unknown clause gives an empty set and adds none.
    const own = new Set(clausesById.get(clauseId)?.evidenceTokenIds)
    for (const { id } of pending) if (own.has(id)) ids.add(id)
  }
  for (const id of provisionalResidualIds) ids.delete(id)
  return ids
}

/** An issue of the whole message is asked about by each clause. */
const pendingIdsOf = oncePer((issue: SemanticScopeIssue, { evidenceTokenById }: MessageContext) =>
  issue.evidenceTokenIds.filter((id) => isPending(evidenceTokenById.get(id))),
)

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
  // Only the first candidate is used. Without one, the clause is its own sole neighbour and the
  // decision is not diagnostic.
  const candidate = message.residualCandidatesOf(clauseId, id)[0]
  return {
    clauseId,
    evidenceTokenIds: [id],
    neighboringClauseIds: candidate?.neighboringClauseIds ?? [clauseId],
    diagnosticOnly: candidate?.diagnosticOnly ?? false,
    classification: classificationOf(residual, candidate, ownership, message),
  }
}

/**
 * Three routes lead out of unresolved: a provisional token free of any role, a numeral-free one
 * set aside by a closed clause, or a diagnostic candidate that the whole message or a price gap
 * explains. A closed clause on a peripheral premise cannot vouch for its own leftovers; it needs
 * the whole message owned as well.
 */
function classificationOf(
  { id, solution, isProvisional }: Residual,
  candidate: ScopePeripheralResidualCandidate | undefined,
  ownership: MessageOwnership,
  message: MessageContext,
): SemanticResidualDecision['classification'] {
  const token = message.evidenceTokenById.get(id)
  // An open clause claims nothing here, even if it carries a core decision.
  const decision = solution.state === 'closed' ? solution.coreCandidateDecision : undefined
  // 平特鸡50，再五十: what the order does not need may still be a sum.
  const isLocallyOwned = decision !== undefined && isProvisional && !(token && holdsNumeral(token))
  // The inner id is a clause, not the token. One neighbour missing from closedById is enough to
  // fail, and so is having no candidate.
  const isMessageOwned =
    ownership.allBusinessOwned && (candidate?.neighboringClauseIds.every((id) => ownership.closedById.has(id)) ?? false)
  const isAllowed =
    (isProvisional && message.roleFreeResidualIds.has(id)) ||
    (isLocallyOwned && (isMessageOwned || !ownership.premiseClauseIds.has(solution.clauseId))) ||
    (candidate?.diagnosticOnly === true && (isMessageOwned || ownership.priceGapIds.has(id)))
  if (!isAllowed) return 'unresolved-business'

  // Reached only by tokens already allowed, so being a price does not by itself rescue an
  // unresolved one.
  const isPrice = solution.coreCandidateDecision?.pricing.bindings.some((price) => price.amountSourceTokenId === id)
  return isPrice || ownership.termSourceIds.has(id) ? 'business-consumed' : 'nonbusiness-isolated'
}

/** What the closed clauses of a message have made of its tokens. */
interface MessageOwnership {
  /** Every clause with business is closed, and nothing that may mean business is left over. */
  readonly allBusinessOwned: boolean
  /**
   * Clauses without business are absent even when closed.
   */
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
  // Worked out before the early return, because telling consumed from isolated needs it even when
  // there are no candidates.
  const termSourceIds = termSources(message, (concept) => !concept.startsWith('declaration.'))
  // Only a leftover at the edge of a clause asks what the other clauses own.
  if (message.residualCandidates.length === 0) {
    return { allBusinessOwned: false, closedById: new Map(), premiseClauseIds, priceGapIds: NO_IDS, termSourceIds }
  }

  // A single diagnostic candidate takes its whole clause out of the business count, so a clause of
  // mere leftovers need not be closed for the message to be owned.
  const withoutBusiness = new Set(
    message.residualCandidates.filter(({ diagnosticOnly }) => diagnosticOnly).map(({ clauseId }) => clauseId),
  )
  const business = rawSolutions.filter(({ clauseId }) => !withoutBusiness.has(clauseId))
  const closedById = new Map(business.flatMap(closedDecision).map((decision) => [decision.clauseId, decision]))
  // The length check matters: every holds for an empty list, and a message without business would
  // otherwise count as closed.
  const isAllClosed = business.length > 0 && business.every(({ state }) => state === 'closed')
  return {
    allBusinessOwned: isAllClosed && isEverythingOwned([...closedById.values()], message),
    closedById,
    premiseClauseIds,
    priceGapIds: new Set(rawSolutions.flatMap((solution) => priceGapIds(solution, message))),
    termSourceIds,
  }
}

const closedDecision = ({ state, coreCandidateDecision }: RawClauseSolution): readonly CoreCandidateDecision[] =>
  state === 'closed' && coreCandidateDecision ? [coreCandidateDecision] : []

/**
 * A gap proof may list tokens the clause did not set aside, hence the intersection. In 号码〈01〉 （ 各
 * 10 the bracket qualifies once it is provisional and the clause is closed.
 */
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
): ReadonlySet<string> => sourceIdsOf(canonicalTerms.filter(({ concept }) => holds(concept)))

function isEverythingOwned(decisions: readonly CoreCandidateDecision[], message: MessageContext): boolean {
  const regions = new Set(decisions.flatMap((decision) => decision.regions))
  const isRegionPlayed = ({ normalized }: SemanticEvidence): boolean => regions.has(normalized)
  // A region that is named but not played leaves business open: with 香港六合彩 named and absent from
  // the regions of the decisions, the message is not owned. An explicit parallel prefix override
  // lifts this check.
  if (!message.explicitParallelPrefixOverride && !message.allMessageRegionTokens.every(isRegionPlayed)) return false

  const { operandIds, ownedIds } = tokensOf(decisions)
  const totalIds = termSources(message, (concept) => concept === 'declaration.total-amount')
  return message.evidence.every((token) => {
    if (token.coverage?.classification === 'approved-annotation') return true
    // Stricter than mere ownership: a number or amount that a decision only cites as evidence,
    // without playing it, still fails the message.
    if (isSelectionToken(token) || token.kind === '金额') return operandIds.has(token.id)
    // Region tokens pass because they were checked above. A total passes if a decision owns it or
    // it is the source of a total-amount declaration; a kind not named here, such as 期数, must be
    // owned.
    return (
      token.kind === '彩种' ||
      ownedIds.has(token.id) ||
      (token.kind === '合计' && totalIds.has(token.id)) ||
      (token.kind === '噪声' && isHarmlessNoise(token, message))
    )
  })
}

/** What is played and for how much, and all that the decisions rest on. */
function tokensOf(decisions: readonly CoreCandidateDecision[]): Record<'operandIds' | 'ownedIds', ReadonlySet<string>> {
  const operandIds = new Set<string>()
  const ownedIds = new Set<string>()
  // For 01 各 10 元 the operands are 01 and 10. The unit 元 is owned but is no operand, as it is
  // neither played nor an amount.
  for (const { selection, evidenceTokenIds, pricing } of decisions) {
    for (const id of selection.sourceTokenIds) operandIds.add(id)
    for (const id of evidenceTokenIds.concat(selection.sourceTokenIds)) ownedIds.add(id)
    for (const { amountSourceTokenId, unitSourceTokenId } of pricing.bindings) {
      operandIds.add(amountSourceTokenId)
      ownedIds.add(amountSourceTokenId)
      if (unitSourceTokenId !== undefined) ownedIds.add(unitSourceTokenId)
    }
  }
  return { operandIds, ownedIds }
}

/** A boundary, or a leftover that says nothing. */
function isHarmlessNoise(token: SemanticEvidence, message: MessageContext): boolean {
  const { id, raw, coverage, knowledgeIds = [] } = token
  // A role may carry business meaning, so it outweighs all the checks below.
  if (hasRole(token)) return false

  const isPeripheral = message.peripheralCandidateIds.has(id)
  // Text with a digit could be a stake or a selection, so it must be unknown to the ontology,
  // peripheral and role-free all at once.
  if (/\p{N}/u.test(raw)) return knowledgeIds.length === 0 && isPeripheral && message.roleFreeResidualIds.has(id)
  if (knowledgeIds.length === 0) return true

  // Consumed structure may be any boundary, while a peripheral token may only be a group boundary.
  // One other knowledge id among them spoils either case.
  const isStructure = coverage?.classification === 'consumed' && coverage.reason === 'registered-structural-evidence'
  return (
    (isStructure && knowledgeIds.every((known) => known.startsWith('ontology.boundary.'))) ||
    (isPeripheral && knowledgeIds.every((known) => known === 'ontology.boundary.group'))
  )
}
