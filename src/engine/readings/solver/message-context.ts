import type { SemanticBusinessBlock, SemanticBusinessBlockIr } from '../../clauses/business-blocks'
import { lyingWithin } from '../../clauses/clause-message'
import type {
  PublishedClause,
  PublishedClauseScope,
  PublishedControlScope,
  PublishedScopeIssue,
  ScopePeripheralResidualCandidate,
  ScopePricingBinding,
  ScopeResidualRelationProof,
} from '../../clauses/clause-scope'
import { semanticScopeIssueIsCoreFact } from '../../clauses/clause-scope'
import { extentOf } from '../../clauses/passes/residual-cores'
import type { SemanticEvidence } from '../../evidence/evidence-token'
import { semanticRoleFreeOpaqueResidualIds } from '../../evidence/roles/role-free-residuals'
import { sourceFromSemanticEvidence } from '../../evidence/roles/selection-sources'
import { oncePer } from '../../language/once-per'
import type { SemanticCandidateIr, SemanticCandidateToken } from '../../terms/candidate-ir'
import type { CanonicalEvidenceTerms } from '../../terms/canonical-term'
import { canonicalizeEvidenceTerms } from '../../terms/canonicalize-terms'
import {
  hasSemanticParallelRegionPrefixOverride,
  isGovernedSemanticParallelRegionPrefix,
  type SemanticRegionContextCandidate,
  semanticGovernedParallelRegionHeadingCandidate,
  semanticGovernedParallelRegionSuffixCandidate,
  semanticOwnedPostfixRegionTokenIds,
} from '../facts/parallel-regions'

export interface SolverOptions {
  readonly candidateIR: SemanticCandidateIr
  readonly businessBlocks: SemanticBusinessBlockIr
  readonly canonicalTerms?: CanonicalEvidenceTerms
  /** Regions of an earlier heading of the same sender; an empty list where nobody can tell them. */
  readonly inheritedRegions?: readonly string[] | undefined
}

/** What all clauses of a message share, worked out once. Lists keep the order of the evidence. */
export interface MessageContext {
  readonly evidence: readonly SemanticEvidence[]
  readonly scope: PublishedClauseScope
  readonly candidateIR: SemanticCandidateIr
  readonly inheritedRegions: readonly string[]
  /** A message before said 香港的: for the order before it, or for this one? */
  readonly isRegionInDoubt: boolean
  readonly canonicalTerms: CanonicalEvidenceTerms
  /** The message as its tokens cover it, with blanks between. */
  readonly writtenSource: string

  readonly bindingsById: ReadonlyMap<string, ScopePricingBinding>
  readonly bindingsByAmountTokenId: ReadonlyMap<string, readonly ScopePricingBinding[]>
  readonly evidenceTokenById: ReadonlyMap<string, SemanticEvidence>
  readonly evidenceOrderById: ReadonlyMap<string, number>
  /** Tokens on which some canonical term rests. */
  readonly ownedCanonicalIds: ReadonlySet<string>

  readonly clausesById: ReadonlyMap<string, PublishedClause>
  readonly clauseIdsByEvidenceTokenId: ReadonlyMap<string, readonly string[]>
  readonly tokensByClauseId: ReadonlyMap<string, readonly SemanticEvidence[]>
  readonly canonicalTermsByClauseId: ReadonlyMap<string, CanonicalEvidenceTerms>
  readonly businessBlockByClauseId: ReadonlyMap<string, SemanticBusinessBlock>
  /** An issue that names no clause concerns every clause, but a note on words without a role only those around them. */
  readonly scopeIssuesByClauseId: ReadonlyMap<string, readonly PublishedScopeIssue[]>
  /** Such a note stands anywhere in the message. */
  readonly hasMessageNote: boolean
  readonly relationProofsByClauseId: ReadonlyMap<string, readonly ScopeResidualRelationProof[]>
  readonly relationProofsOf: FactsOfToken<ScopeResidualRelationProof>
  readonly controlTokenIdsByClauseId: ReadonlyMap<string, readonly string[]>

  readonly candidateTokenById: ReadonlyMap<string, SemanticCandidateToken>
  readonly unknownCandidateTokens: readonly SemanticCandidateToken[]
  /** Those that are more than a weak symbol. */
  readonly strongUnknownCandidateTokens: readonly SemanticCandidateToken[]
  readonly invalidNumberCandidateTokens: readonly SemanticCandidateToken[]

  readonly regionRoleTokenIds: ReadonlySet<string>
  readonly allMessageRegionTokens: readonly SemanticEvidence[]
  readonly messageRegionValues: readonly string[]
  readonly observedBusinessClauseCount: number
  /** Infinite in a message without business. */
  readonly firstMessageBusinessStart: number
  readonly approvedParallelMessageRegions: boolean
  readonly explicitParallelPrefixOverride: boolean
  /** The parallel regions before or behind the whole message. */
  readonly parallelHeading?: SemanticRegionContextCandidate
  readonly postfixRegionTokenIds: ReadonlySet<string>

  readonly cancellationTokens: readonly SemanticEvidence[]
  readonly roleFreeResidualIds: ReadonlySet<string>
  readonly residualCandidates: readonly ScopePeripheralResidualCandidate[]
  readonly residualCandidatesOf: FactsOfToken<ScopePeripheralResidualCandidate>
  readonly peripheralCandidateIds: ReadonlySet<string>
  /** Of several candidates that name one clause the last. */
  readonly peripheralIdsByClause: ReadonlyMap<string, readonly string[]>
}

export function messageContext(
  evidence: readonly SemanticEvidence[],
  scope: PublishedClauseScope,
  options: SolverOptions,
): MessageContext {
  const { candidateIR, inheritedRegions = [] } = options
  const canonicalTerms = options.canonicalTerms ?? canonicalizeEvidenceTerms(evidence)
  const roleFreeResidualIds = semanticRoleFreeOpaqueResidualIds(evidence, canonicalTerms)
  return {
    evidence,
    scope,
    candidateIR,
    inheritedRegions,
    isRegionInDoubt: options.inheritedRegions?.length === 0,
    canonicalTerms,
    writtenSource: sourceFromSemanticEvidence(evidence),
    bindingsById: new Map(scope.pricingBindings.map((binding) => [binding.bindingId, binding])),
    bindingsByAmountTokenId: listsByKey(
      scope.pricingBindings.map((binding) => [[binding.amountSourceTokenId], binding]),
    ),
    evidenceTokenById: new Map(evidence.map((token) => [token.id, token])),
    evidenceOrderById: new Map(evidence.map(({ id }, place) => [id, place])),
    ownedCanonicalIds: new Set(canonicalTerms.flatMap(({ sourceTokenIds }) => sourceTokenIds)),
    ...membersOfClauses(evidence, scope, canonicalTerms),
    ...factsOfClauses(scope, options.businessBlocks),
    ...issuesOfClauses(evidence, scope, roleFreeResidualIds),
    ...candidateTokens(candidateIR),
    ...messageRegions(evidence, scope, candidateIR, roleFreeResidualIds),
    cancellationTokens: evidence.filter(({ kind }) => kind === '撤销'),
    roleFreeResidualIds,
    ...peripheralResiduals(scope),
  }
}

type MembersOfClauses = Pick<
  MessageContext,
  'clauseIdsByEvidenceTokenId' | 'tokensByClauseId' | 'canonicalTermsByClauseId'
>

function membersOfClauses(
  evidence: readonly SemanticEvidence[],
  { clauses }: PublishedClauseScope,
  canonicalTerms: CanonicalEvidenceTerms,
): MembersOfClauses {
  const clauseIds = listsByKey(
    clauses.map(({ clauseId, evidenceTokenIds, gameplayTokenIds, selectionTokenIds }) => [
      [...evidenceTokenIds, ...gameplayTokenIds, ...selectionTokenIds],
      clauseId,
    ]),
  )
  const clausesOf = (id: string): readonly string[] => clauseIds.get(id) ?? []
  return {
    clauseIdsByEvidenceTokenId: clauseIds,
    tokensByClauseId: listsByKey(evidence.map((token) => [clausesOf(token.id), token])),
    canonicalTermsByClauseId: listsByKey(canonicalTerms.map((term) => [term.sourceTokenIds.flatMap(clausesOf), term])),
  }
}

type FactsOfClauses = Pick<
  MessageContext,
  | 'clausesById'
  | 'businessBlockByClauseId'
  | 'relationProofsByClauseId'
  | 'relationProofsOf'
  | 'controlTokenIdsByClauseId'
>

function factsOfClauses(
  { clauses, residualRelationProofs }: PublishedClauseScope,
  { blocks, controlScopes = [] }: SemanticBusinessBlockIr,
): FactsOfClauses {
  const allClauseIds = clauses.map(({ clauseId }) => clauseId)
  const controlled = ({ ownership, targetClauseIds }: PublishedControlScope): readonly string[] =>
    ownership === 'message-wide-or-unresolved' ? allClauseIds : targetClauseIds
  return {
    clausesById: new Map(clauses.map((clause) => [clause.clauseId, clause])),
    businessBlockByClauseId: new Map(blocks.toReversed().map((block) => [block.clauseId, block])),
    relationProofsByClauseId: listsByKey(residualRelationProofs.map((proof) => [[proof.clauseId], proof])),
    relationProofsOf: factsOfToken(residualRelationProofs),
    controlTokenIdsByClauseId: listsByKey(
      controlScopes.flatMap((control) => control.evidenceTokenIds.map((id) => [controlled(control), id] as const)),
    ),
  }
}

/** A long chat has hundreds of notes and of clauses, and a note says nothing of a clause that it does not stand in. */
function issuesOfClauses(
  evidence: readonly SemanticEvidence[],
  { clauses, issues }: PublishedClauseScope,
  roleFreeResidualIds: ReadonlySet<string>,
): Pick<MessageContext, 'scopeIssuesByClauseId' | 'hasMessageNote'> {
  const isMessageNote = (issue: PublishedScopeIssue): boolean =>
    issue.clauseIds.length === 0 &&
    !semanticScopeIssueIsCoreFact(issue) &&
    issue.evidenceTokenIds.length > 0 &&
    issue.evidenceTokenIds.every((id) => roleFreeResidualIds.has(id))
  const notes = issues.filter(isMessageNote)
  const notedIds = new Set(notes.flatMap(({ evidenceTokenIds }) => evidenceTokenIds))
  const notedTokens = evidence.filter(({ id }) => notedIds.has(id))
  const clauseIdsAround = listsByKey(
    clauses.map(({ clauseId, sourceRange: { start, end } }) => [
      lyingWithin(notedTokens, start, end).map(({ id }) => id),
      clauseId,
    ]),
  )

  const allClauseIds = clauses.map(({ clauseId }) => clauseId)
  const clausesOf = (issue: PublishedScopeIssue): readonly string[] => {
    if (issue.clauseIds.length > 0) return issue.clauseIds
    if (!isMessageNote(issue)) return allClauseIds
    const around = issue.evidenceTokenIds.flatMap((id) => clauseIdsAround.get(id) ?? [])
    // One clause has to settle it.
    return around.length > 0 ? around : allClauseIds.slice(0, 1)
  }
  return {
    scopeIssuesByClauseId: listsByKey(issues.map((issue) => [clausesOf(issue), issue])),
    hasMessageNote: notes.length > 0,
  }
}

type CandidateTokens = Pick<
  MessageContext,
  'candidateTokenById' | 'unknownCandidateTokens' | 'strongUnknownCandidateTokens' | 'invalidNumberCandidateTokens'
>

function candidateTokens({ tokens }: SemanticCandidateIr): CandidateTokens {
  const unknown = tokens.filter(({ surfaceFacts }) => surfaceFacts.unknownBusinessSurface)
  return {
    candidateTokenById: new Map(tokens.map((token) => [token.evidenceTokenId, token])),
    unknownCandidateTokens: unknown,
    strongUnknownCandidateTokens: unknown.filter(({ surfaceFacts }) => !surfaceFacts.weakSymbol),
    invalidNumberCandidateTokens: tokens.filter(({ surfaceFacts }) => surfaceFacts.invalidNumber),
  }
}

type MessageRegions = Pick<
  MessageContext,
  | 'regionRoleTokenIds'
  | 'allMessageRegionTokens'
  | 'messageRegionValues'
  | 'observedBusinessClauseCount'
  | 'firstMessageBusinessStart'
  | 'approvedParallelMessageRegions'
  | 'explicitParallelPrefixOverride'
  | 'parallelHeading'
  | 'postfixRegionTokenIds'
>

function messageRegions(
  evidence: readonly SemanticEvidence[],
  scope: PublishedClauseScope,
  { tokens }: SemanticCandidateIr,
  roleFreeResidualIds: ReadonlySet<string>,
): MessageRegions {
  const withRegionRole = tokens.filter(({ roles }) => roles.some(({ role }) => role === 'region'))
  const regionRoleTokenIds = new Set(withRegionRole.map(({ evidenceTokenId }) => evidenceTokenId))
  const allMessageRegionTokens = evidence.filter(({ id }) => regionRoleTokenIds.has(id))
  const firstMessageBusinessStart = extentOf(evidence.filter(isMessageBusiness)).start
  const parallelHeading =
    semanticGovernedParallelRegionHeadingCandidate(evidence, roleFreeResidualIds) ??
    semanticGovernedParallelRegionSuffixCandidate(evidence, scope)

  const observesBusiness = (clause: PublishedClause): boolean =>
    clause.selectionTokenIds.length > 0 ||
    clause.gameplayTokenIds.length > 0 ||
    clause.pricingBindingIds.length > 0 ||
    clause.evidenceTokenIds.some((id) => regionRoleTokenIds.has(id))
  return {
    regionRoleTokenIds,
    allMessageRegionTokens,
    messageRegionValues: [...new Set(allMessageRegionTokens.map(({ normalized }) => normalized))],
    observedBusinessClauseCount: scope.clauses.filter(observesBusiness).length,
    firstMessageBusinessStart,
    approvedParallelMessageRegions: isGovernedSemanticParallelRegionPrefix(allMessageRegionTokens),
    explicitParallelPrefixOverride: hasSemanticParallelRegionPrefixOverride(evidence, firstMessageBusinessStart),
    ...(parallelHeading && { parallelHeading }),
    postfixRegionTokenIds: semanticOwnedPostfixRegionTokenIds(evidence, scope),
  }
}

const isMessageBusiness = ({ kind, coverage }: SemanticEvidence): boolean =>
  kind !== '彩种' && kind !== '噪声' && coverage?.classification !== 'approved-annotation'

type PeripheralResiduals = Pick<
  MessageContext,
  'residualCandidates' | 'residualCandidatesOf' | 'peripheralCandidateIds' | 'peripheralIdsByClause'
>

function peripheralResiduals({ peripheralResidualCandidates = [] }: PublishedClauseScope): PeripheralResiduals {
  return {
    residualCandidates: peripheralResidualCandidates,
    residualCandidatesOf: factsOfToken(peripheralResidualCandidates),
    peripheralCandidateIds: new Set(peripheralResidualCandidates.flatMap(({ evidenceTokenIds }) => evidenceTokenIds)),
    peripheralIdsByClause: new Map(
      peripheralResidualCandidates.map(({ clauseId, evidenceTokenIds }) => [clauseId, evidenceTokenIds]),
    ),
  }
}

/** What is known of a token in a clause. */
type FactsOfToken<Fact> = (clauseId: string, evidenceTokenId: string) => readonly Fact[]

/** Hundreds of clauses may each know something of the same thousand tokens, so an index for each clause. */
function factsOfToken<Fact extends { readonly clauseId: string; readonly evidenceTokenIds: readonly string[] }>(
  facts: readonly Fact[],
): FactsOfToken<Fact> {
  const byClause = listsByKey(facts.map((fact) => [[fact.clauseId], fact]))
  const byToken = oncePer((ofClause: readonly Fact[]) =>
    listsByKey(ofClause.map((fact) => [fact.evidenceTokenIds, fact])),
  )
  return (clauseId, evidenceTokenId) => {
    const ofClause = byClause.get(clauseId)
    return (ofClause && byToken(ofClause).get(evidenceTokenId)) ?? []
  }
}

/** Under each key the items that name it, in their order; one that names it twice stands there once. */
export function listsByKey<Item>(
  entries: readonly (readonly [keys: readonly string[], item: Item])[],
): ReadonlyMap<string, readonly Item[]> {
  const lists = new Map<string, Item[]>()
  for (const [keys, item] of entries) {
    for (const key of new Set(keys)) {
      const list = lists.get(key)
      if (list) list.push(item)
      else lists.set(key, [item])
    }
  }
  return lists
}

/** The tokens of some ids, each once, as they stand in the evidence; unknown ids are left out. */
export function orderedTokens(message: MessageContext, ids: Iterable<string>): readonly SemanticEvidence[] {
  const placeOf = ({ id }: SemanticEvidence): number => message.evidenceOrderById.get(id) ?? -1
  return [...new Set(ids)]
    .flatMap((id) => message.evidenceTokenById.get(id) ?? [])
    .toSorted((a, b) => placeOf(a) - placeOf(b))
}
