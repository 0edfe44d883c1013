/*
 * Turns the evidence and the clause scope of a message into one set of lookups, so that facts can
 * be found by token id or clause id without searching the message again for each clause. Tokens
 * are first given their place and sorted by kind; clauses are then joined to their tokens,
 * canonical terms, issues and controls, and the questions about regions are answered from the
 * region tokens found. Token lists keep the order of the evidence, and orderedTokens brings loose
 * ids back into that order. Only the lookups by clause and token together are filled later, when a
 * clause is first asked about.
 */
import { lyingWithin } from '../../clauses/clause-message'
import type {
  PublishedClauseScope,
  ScopePeripheralResidualCandidate,
  ScopePricingBinding,
  ScopeResidualRelationProof,
  SemanticClause,
  SemanticScopeIssue,
} from '../../clauses/clause-scope'
import { hasKnowledge, type SemanticEvidence, type Tokens } from '../../evidence/evidence-token'
import { semanticRoleFreeOpaqueResidualIds } from '../../evidence/roles/role-free-residuals'
import { sourceFromSemanticEvidence } from '../../evidence/roles/selection-sources'
import { grouped, listsByKey, mapped } from '../../language/lists'
import { candidatesByTokenId, type SemanticCandidateIr, type SemanticCandidateToken } from '../../terms/candidate-ir'
import { type CanonicalEvidenceTerm, type CanonicalEvidenceTerms, sourceIdsOf } from '../../terms/canonical-term'
import { canonicalizeEvidenceTerms } from '../../terms/canonicalize-terms'
import { distinctRegions } from '../../terms/region-replication'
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
  /**
   * Worked out from the evidence when left out. When given they are used as they are, so their
   * source ids have to be ids of the same evidence.
   */
  readonly canonicalTerms?: CanonicalEvidenceTerms
  /** Regions of an earlier heading of the same sender; an empty list where nobody can tell them. */
  readonly inheritedRegions?: readonly string[] | undefined
  /** The sender wrote 三中三 alone in a message beside this one, which names no play. */
  readonly isPlayInDoubt?: boolean | undefined
}

/** What all clauses of a message share, worked out once. Lists keep the order of the evidence. */
export interface MessageContext {
  readonly evidence: Tokens
  readonly scope: PublishedClauseScope
  readonly candidateIR: SemanticCandidateIr
  readonly inheritedRegions: readonly string[]
  /** A message before said 香港的: for the order before it, or for this one? */
  readonly isRegionInDoubt: boolean
  readonly isPlayInDoubt: boolean
  readonly canonicalTerms: CanonicalEvidenceTerms
  /** The message as its tokens cover it, with blanks between. */
  readonly writtenSource: string

  /**
   * Where two bindings share an id, the last one stands.
   */
  readonly bindingsById: ReadonlyMap<string, ScopePricingBinding>
  /**
   * Lists, because several bindings can name the same amount token.
   */
  readonly bindingsByAmountTokenId: ReadonlyMap<string, readonly ScopePricingBinding[]>
  /**
   * Offers nothing but get, which goes through the place of the id instead of a second map of
   * tokens.
   */
  readonly evidenceTokenById: Pick<ReadonlyMap<string, SemanticEvidence>, 'get'>
  /**
   * The index in the evidence, not an offset in the text.
   */
  readonly evidenceOrderById: ReadonlyMap<string, number>
  /** Tokens on which some canonical term rests. */
  readonly ownedCanonicalIds: ReadonlySet<string>

  readonly clausesById: ReadonlyMap<string, SemanticClause>
  /**
   * Gameplay and selection ids count as well as evidence ids, so a heading token named by several
   * clauses leads to all of them.
   */
  readonly clauseIdsByEvidenceTokenId: ReadonlyMap<string, readonly string[]>
  readonly tokensByClauseId: ReadonlyMap<string, Tokens>
  readonly canonicalTermsByClauseId: ReadonlyMap<string, CanonicalEvidenceTerms>
  /** An issue that names no clause concerns every clause, but a note on words without a role only those around them. */
  readonly scopeIssuesByClauseId: ReadonlyMap<string, readonly SemanticScopeIssue[]>
  /** Such a note stands anywhere in the message. */
  readonly hasMessageNote: boolean
  readonly relationProofsByClauseId: ReadonlyMap<string, readonly ScopeResidualRelationProof[]>
  readonly relationProofsOf: FactsOfToken<ScopeResidualRelationProof>
  readonly controlTokenIdsByClauseId: ReadonlyMap<string, readonly string[]>

  readonly candidateTokenById: ReadonlyMap<string, SemanticCandidateToken>
  /** Amounts that may compete with the price before them. */
  readonly followupAmounts: Tokens

  readonly allMessageRegionTokens: Tokens
  readonly messageRegionValues: readonly string[]
  readonly observedBusinessClauseCount: number
  /** Infinite in a message without business. */
  readonly firstMessageBusinessStart: number
  readonly approvedParallelMessageRegions: boolean
  /**
   * False with fewer than two region tokens, whatever else the message says.
   */
  readonly explicitParallelPrefixOverride: boolean
  /** The parallel regions before or behind the whole message. */
  readonly parallelHeading: SemanticRegionContextCandidate | undefined
  /**
   * Empty when the message has no region token.
   */
  readonly postfixRegionTokenIds: ReadonlySet<string>

  readonly cancellationTokens: Tokens
  readonly roleFreeResidualIds: ReadonlySet<string>
  readonly residualCandidates: readonly ScopePeripheralResidualCandidate[]
  readonly residualCandidatesOf: FactsOfToken<ScopePeripheralResidualCandidate>
  /**
   * Gathered over all clauses: it tells that some candidate holds the token, not in which clause.
   */
  readonly peripheralCandidateIds: ReadonlySet<string>
  /** Of several candidates that name one clause the last. */
  readonly peripheralIdsByClause: ReadonlyMap<string, readonly string[]>
}

/**
 * Order matters in the first steps: the role-free residuals need the canonical terms, and the
 * counts and region questions further down need the sorted tokens. The scope has to belong to the
 * same evidence, since the two are joined by token id.
 */
export function messageContext(evidence: Tokens, scope: PublishedClauseScope, options: SolverOptions): MessageContext {
  // The default hides whether regions were given at all, so isRegionInDoubt below reads the
  // options again: undefined gives no doubt, an empty list gives doubt, and a list with 香港六合彩
  // gives none.
  const { candidateIR, inheritedRegions = [], isPlayInDoubt = false } = options
  const { clauses, pricingBindings, residualRelationProofs, peripheralResidualCandidates } = scope
  const canonicalTerms = options.canonicalTerms ?? canonicalizeEvidenceTerms(evidence)
  const roleFreeResidualIds = semanticRoleFreeOpaqueResidualIds(evidence, canonicalTerms)
  const tokens = sortedOut(evidence)
  const relationProofsByClauseId = byClause(residualRelationProofs)
  const { allMessageRegionTokens: regions, firstMessageBusinessStart } = tokens
  const members = membersOfClauses(evidence, scope, canonicalTerms)
  // Merges everything into the object that sortedOut made, which nobody else holds. The parts
  // share no key; if one were added twice, the later part would silently win.
  return Object.assign(tokens, members, issuesOfClauses(evidence, scope, roleFreeResidualIds), {
    evidence,
    scope,
    candidateIR,
    inheritedRegions,
    isRegionInDoubt: options.inheritedRegions?.length === 0,
    isPlayInDoubt,
    canonicalTerms,
    writtenSource: sourceFromSemanticEvidence(evidence),

    bindingsById: lastByKey(pricingBindings, ({ bindingId }) => bindingId),
    bindingsByAmountTokenId: grouped(pricingBindings, ({ amountSourceTokenId }) => amountSourceTokenId),
    ownedCanonicalIds: sourceIdsOf(canonicalTerms),

    clausesById: lastByKey(clauses, clauseIdOf),
    relationProofsByClauseId,
    relationProofsOf: factsOfToken(relationProofsByClauseId),
    controlTokenIdsByClauseId: controlTokenIds(scope),

    candidateTokenById: candidatesByTokenId(candidateIR),

    messageRegionValues: distinctRegions(regions),
    observedBusinessClauseCount: clauses.filter((clause) => observesBusiness(clause, tokens)).length,
    approvedParallelMessageRegions: isGovernedSemanticParallelRegionPrefix(regions),
    explicitParallelPrefixOverride:
      regions.length > 1 && hasSemanticParallelRegionPrefixOverride(evidence, firstMessageBusinessStart),
    parallelHeading: regions.length > 1 ? parallelRegions(evidence, scope, roleFreeResidualIds) : undefined,
    postfixRegionTokenIds: regions.length > 0 ? semanticOwnedPostfixRegionTokenIds(evidence, scope) : NO_IDS,

    roleFreeResidualIds,
    residualCandidates: peripheralResidualCandidates,
    residualCandidatesOf: factsOfToken(byClause(peripheralResidualCandidates)),
    peripheralCandidateIds: new Set(peripheralResidualCandidates.flatMap(({ evidenceTokenIds }) => evidenceTokenIds)),
    peripheralIdsByClause: new Map(
      peripheralResidualCandidates.map(({ clauseId, evidenceTokenIds }) => [clauseId, evidenceTokenIds]),
    ),
  })
}

/**
 * One shared empty set, typed read-only because a change to it would show up wherever it is used.
 */
export const NO_IDS: ReadonlySet<string> = new Set()

/** The tokens of the message by what the solver asks of them. */
type SortedTokens = Pick<
  MessageContext,
  | ('evidenceTokenById' | 'evidenceOrderById' | 'followupAmounts' | 'cancellationTokens')
  | ('allMessageRegionTokens' | 'firstMessageBusinessStart')
>

/**
 * Gathers all of this in a single walk over the evidence, so each list comes out in evidence order
 * without sorting.
 */
function sortedOut(evidence: Tokens): SortedTokens {
  const evidenceOrderById = new Map<string, number>()
  const allMessageRegionTokens: SemanticEvidence[] = []
  const cancellationTokens: SemanticEvidence[] = []
  const followupAmounts: SemanticEvidence[] = []
  let firstMessageBusinessStart = Number.POSITIVE_INFINITY
  evidence.forEach((token, place) => {
    const { id, kind, start } = token
    // If an id were repeated, its last place would win, and get below would answer with that last
    // token.
    evidenceOrderById.set(id, place)
    // A token enters at most one of the three lists. An amount or total without the follow-up
    // knowledge enters none, though it can still mark the start of business.
    if (kind === '彩种') allMessageRegionTokens.push(token)
    else if (kind === '撤销') cancellationTokens.push(token)
    else if ((kind === '金额' || kind === '合计') && isFollowup(token)) followupAmounts.push(token)
    // Keeps the smallest start, not the first one met, so it does not depend on the tokens being
    // sorted by start.
    if (start < firstMessageBusinessStart && isMessageBusiness(token)) firstMessageBusinessStart = start
  })
  // An unknown id becomes place -1, where an array holds nothing, so get answers undefined as a
  // map would.
  return {
    evidenceTokenById: { get: (id) => evidence[evidenceOrderById.get(id) ?? -1] },
    evidenceOrderById,
    allMessageRegionTokens,
    cancellationTokens,
    followupAmounts,
    firstMessageBusinessStart,
  }
}

const isFollowup = (token: SemanticEvidence): boolean =>
  hasKnowledge(token, 'ontology.amount.competing-unpriced-followup')

/**
 * Regions, noise and approved annotations do not open the business of a message. Other kinds do, a
 * cancellation among them.
 */
const isMessageBusiness = ({ kind, coverage }: SemanticEvidence): boolean =>
  kind !== '彩种' && kind !== '噪声' && coverage?.classification !== 'approved-annotation'

/**
 * Works in three steps that build on each other: which clauses name a token id, then the tokens of
 * each clause, then its terms. A clause that names no token of the evidence gets no entry at all,
 * so readers have to expect undefined.
 */
function membersOfClauses(
  evidence: Tokens,
  { clauses }: PublishedClauseScope,
  canonicalTerms: CanonicalEvidenceTerms,
): Pick<MessageContext, 'clauseIdsByEvidenceTokenId' | 'tokensByClauseId' | 'canonicalTermsByClauseId'> {
  const clauseIds = new Map<string, string[]>()
  for (const { clauseId, evidenceTokenIds, gameplayTokenIds, selectionTokenIds } of clauses) {
    // An id that is both evidence and selection of one clause comes up twice here. Both times fall
    // within the same clause, which is what lets enterOnce drop the second.
    evidenceTokenIds.concat(gameplayTokenIds, selectionTokenIds).forEach((id) => {
      enterOnce(clauseIds, id, clauseId)
    })
  }
  const tokens = new Map<string, SemanticEvidence[]>()
  // Walking the evidence on the outside puts an inherited heading before the clause's own tokens,
  // although the clause lists its gameplay ids after its evidence ids.
  evidence.forEach((token) => {
    for (const clauseId of clauseIds.get(token.id) ?? []) enterOnce(tokens, clauseId, token)
  })
  const terms = new Map<string, CanonicalEvidenceTerm[]>()
  for (const term of canonicalTerms) {
    // One source token in a clause is enough for the term to belong to it. A term resting on
    // tokens of two clauses is entered in both; one resting on two tokens of the same clause is
    // entered there once.
    for (const id of term.sourceTokenIds) {
      for (const clauseId of clauseIds.get(id) ?? []) enterOnce(terms, clauseId, term)
    }
  }
  return { clauseIdsByEvidenceTokenId: clauseIds, tokensByClauseId: tokens, canonicalTermsByClauseId: terms }
}

function controlTokenIds({
  clauses,
  controlScopes = [],
}: PublishedClauseScope): ReadonlyMap<string, readonly string[]> {
  if (controlScopes.length === 0) return NO_LISTS

  const allClauseIds = clauses.map(clauseIdOf)
  return listsByKey(
    controlScopes.flatMap(({ ownership, targetClauseIds, evidenceTokenIds }) => {
      // Message-wide ownership sets the listed targets aside: with clauses 1 to 3 and clause-1 as
      // the only target, the tokens still go to all three.
      const controlled = ownership === 'message-wide-or-unresolved' ? allClauseIds : targetClauseIds
      return evidenceTokenIds.map((id) => [controlled, id] as const)
    }),
  )
}

/** A long chat has hundreds of notes and of clauses, and a note says nothing of a clause that it does not stand in. */
function issuesOfClauses(
  evidence: Tokens,
  { clauses, issues }: PublishedClauseScope,
  roleFreeResidualIds: ReadonlySet<string>,
): Pick<MessageContext, 'scopeIssuesByClauseId' | 'hasMessageNote'> {
  if (issues.length === 0) return { scopeIssuesByClauseId: NO_LISTS, hasMessageNote: false }

  // All four conditions have to hold. The length test is needed because every() is true of an
  // empty list: an issue without clauses, tokens or core relation fact would otherwise pass for a
  // note and reach only the first clause instead of all.
  const isMessageNote = (issue: SemanticScopeIssue): boolean =>
    issue.clauseIds.length === 0 &&
    !issue.coreRelationFact &&
    issue.evidenceTokenIds.length > 0 &&
    issue.evidenceTokenIds.every((id) => roleFreeResidualIds.has(id))
  const notes = issues.filter(isMessageNote)
  const notedIds = new Set(notes.flatMap(({ evidenceTokenIds }) => evidenceTokenIds))
  const notedTokens = evidence.filter(({ id }) => notedIds.has(id))
  // Leads from a noted token to the clauses whose source range holds it. The position in the text
  // decides here, not the ids that the clause lists.
  const clauseIdsAround = listsByKey(
    clauses.map(({ clauseId, sourceRange: { start, end } }) => [
      lyingWithin(notedTokens, start, end).map(({ id }) => id),
      clauseId,
    ]),
  )

  const allClauseIds = clauses.map(clauseIdOf)
  // The first rule that fits decides: clauses named by the issue, then all clauses for anything
  // but a note, then the clauses around the noted tokens. Of three clauses, a note on a token
  // inside the second reaches clause-2 only, and one on a token outside every range falls to the
  // first.
  const clausesOf = (issue: SemanticScopeIssue): readonly string[] => {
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

/**
 * Unlike the start of business, a region token alone is enough here. An amount alone is not: it
 * counts only through a pricing binding.
 */
const observesBusiness = (clause: SemanticClause, { evidenceTokenById }: SortedTokens): boolean =>
  clause.selectionTokenIds.length > 0 ||
  clause.gameplayTokenIds.length > 0 ||
  clause.pricingBindingIds.length > 0 ||
  clause.evidenceTokenIds.some((id) => evidenceTokenById.get(id)?.kind === '彩种')

/**
 * A heading goes before a suffix; the suffix is looked for only when no heading is found.
 */
const parallelRegions = (
  evidence: Tokens,
  scope: PublishedClauseScope,
  roleFreeResidualIds: ReadonlySet<string>,
): SemanticRegionContextCandidate | undefined =>
  semanticGovernedParallelRegionHeadingCandidate(evidence, roleFreeResidualIds) ??
  semanticGovernedParallelRegionSuffixCandidate(evidence, scope)

/** What is known of a token in a clause. */
type FactsOfToken<Fact> = (clauseId: string, evidenceTokenId: string) => readonly Fact[]

/** Hundreds of clauses may each know something of the same thousand tokens, so an index for each clause. */
function factsOfToken<Fact extends { readonly evidenceTokenIds: readonly string[] }>(
  factsByClause: ReadonlyMap<string, readonly Fact[]>,
): FactsOfToken<Fact> {
  // Filled while the returned function is in use and kept as long as that function lives. Clauses
  // nobody asks about cost nothing.
  const indexes = new Map<string, ReadonlyMap<string, readonly Fact[]>>()
  return (clauseId, evidenceTokenId) => {
    const facts = factsByClause.get(clauseId)
    if (!facts) return []

    // Built at the first question about a clause and reused after that, so the facts of a clause
    // must be complete before anyone asks.
    const byToken = indexes.get(clauseId) ?? listsByKey(facts.map((fact) => [fact.evidenceTokenIds, fact]))
    indexes.set(clauseId, byToken)
    return byToken.get(evidenceTokenId) ?? []
  }
}

/** The tokens of some ids, each once, as they stand in the evidence; unknown ids are left out. */
export function orderedTokens({ evidence, evidenceOrderById }: MessageContext, ids: readonly string[]): Tokens {
  // An unknown id gets place -1, which lies before every real place.
  const places = mapped(ids, (id) => evidenceOrderById.get(id) ?? -1)
  // Ids mostly in order need no sorting. An unknown id behind a known one is a step back too, so
  // 0, -1, 2 is sorted to -1, 0, 2. The comparison has to be by number, as the default one would
  // put 10 before 9.
  if (places.some(goesBack)) places.sort((a, b) => a - b)

  const tokens: SemanticEvidence[] = []
  let latest = -1
  for (const place of places) {
    // Taking only places beyond the latest one drops repeats, which are neighbours by now, and
    // also -1, since latest starts there. Places 4, 1, 1 become 1, 1, 4 and give the tokens at 1
    // and 4.
    const token = place > latest && evidence[place]
    if (token) tokens.push(token)
    latest = place
  }
  return tokens
}

/**
 * Equal neighbours are no step back, so repeats alone do not cause a sort.
 */
const goesBack = (place: number, at: number, places: readonly number[]): boolean =>
  at > 0 && place < (places[at - 1] ?? place)

// Lists and maps

const NO_LISTS: ReadonlyMap<string, readonly never[]> = new Map()

interface OfClause {
  readonly clauseId: string
}

const clauseIdOf = ({ clauseId }: OfClause): string => clauseId

export const byClause = <Item extends OfClause>(items: readonly Item[]): ReadonlyMap<string, readonly Item[]> =>
  grouped(items, (item) => item.clauseId)

/**
 * A later item replaces an earlier one with the same key, but the key keeps the position of its
 * first entry when the map is walked.
 */
function lastByKey<Item>(items: readonly Item[], keyOf: (item: Item) => string): ReadonlyMap<string, Item> {
  const byKey = new Map<string, Item>()
  for (const item of items) byKey.set(keyOf(item), item)
  return byKey
}

/** For one item after the other, each under all of its keys. */
function enterOnce<Item>(lists: Map<string, Item[]>, key: string, item: Item): void {
  // Looks only at the last entry, which is enough as long as all keys of one item are entered
  // before the next item comes. Entering a, b, a under one key would leave a in the list twice.
  const list = lists.get(key)
  if (!list) lists.set(key, [item])
  else if (list[list.length - 1] !== item) list.push(item)
}
