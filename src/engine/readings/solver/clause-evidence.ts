/*
 * Parts the tokens of one clause into those that its reading must explain and those that it may
 * leave aside. The clause is first gathered as written, with its price, marker, selections and
 * span; from that come the separators, the torn price and the connectors. Only then can the
 * non-blocking tokens be collected, and whatever is left over becomes the local tokens and terms.
 * Work that many clauses would repeat, such as finding the separators of a shared price, is
 * remembered per issue or per list of selections.
 */
import { lyingWithin } from '../../clauses/clause-message'
import {
  namedTokens,
  pricesOf,
  type ScopePricingBinding,
  type SemanticClause,
  type SemanticScopeIssue,
} from '../../clauses/clause-scope'
import { semanticFixedSelectionSeparatorTokenIds } from '../../clauses/facts/fixed-group-runs'
import { touching } from '../../clauses/passes/residual-cores'
import { hasKnowledge, idsOf, type SemanticEvidence, type Tokens } from '../../evidence/evidence-token'
import { semanticExplicitPricingConnectorIds } from '../../evidence/roles/price-connectors'
import { semanticResidualHasFracturedNumericNeighbors } from '../../evidence/roles/role-free-residuals'
import type { GameplayCapability } from '../../gameplay/capability-rules'
import { resolveSemanticGameplayCapability } from '../../gameplay/gameplay-capabilities'
import { mapped, sole } from '../../language/lists'
import { oncePer } from '../../language/once-per'
import { rangeAround } from '../../language/source-text'
import {
  type CanonicalConcept,
  type CanonicalEvidenceTerm,
  type CanonicalEvidenceTerms,
  isPricingTerm,
} from '../../terms/canonical-term'
import { type ClauseCore, independentlyObservedAttachment, selectionsUnderPrice } from './leftover-attachments'
import { type MessageContext, NO_IDS, orderedTokens } from './message-context'

/** The tokens of a clause, parted into those that its reading must account for and those that do not block it. */
export interface ClauseEvidence extends ClauseCore {
  /** In the order in which they were set aside; published with the solution. */
  readonly nonBlockingEvidenceIds: ReadonlySet<string>
  /** Brackets between the selections and their price. */
  readonly selectionPriceGapIds: ReadonlySet<string>
  /**
   * The tokens of the clause that were not set aside, in their old order.
   */
  readonly localTokens: Tokens
  readonly localTokenIds: ReadonlySet<string>
  /**
   * A term stays while at least one of its source tokens is local, and goes only when all of them
   * are set aside.
   */
  readonly localCanonicalTerms: CanonicalEvidenceTerms
  /** The clause closes only if a leftover at its edge proves to be no business. */
  readonly restsOnPeripheralPremise: boolean
}

export function clauseEvidence(clause: SemanticClause, message: MessageContext): ClauseEvidence {
  const core = clauseCore(clause, message)
  const aside = setAside(core, message)
  const localTokens = core.tokens.filter(({ id }) => !aside.nonBlockingEvidenceIds.has(id))
  const localTokenIds = new Set(localTokens.map(({ id }) => id))
  const localCanonicalTerms = core.clauseCanonicalTerms.filter(({ sourceTokenIds }) =>
    sourceTokenIds.some((id) => localTokenIds.has(id)),
  )
  // Writes into the core instead of a copy, so the core and the returned evidence are one object.
  return Object.assign(core, aside, { localTokens, localTokenIds, localCanonicalTerms })
}

// The core

/** A clause of which nobody has asked yet what parts its selections and what ties them to their price. */
type WrittenClause = Omit<ClauseCore, 'fixedSeparatorIds' | 'fracturedPriceRelation' | 'localPricingConnectorIds'>

/**
 * All three answers are worked out before any of them is written, so each sees only the written
 * clause and none can lean on another.
 */
function clauseCore(clause: SemanticClause, message: MessageContext): ClauseCore {
  const written = writtenClause(clause, message)
  // To spread so many members into a new record takes longer than to work them out.
  return Object.assign(written, {
    fixedSeparatorIds: fixedSeparatorIds(written, message),
    fracturedPriceRelation: isPriceFractured(written, message),
    localPricingConnectorIds: localPricingConnectorIds(written, message),
  })
}

function writtenClause(clause: SemanticClause, message: MessageContext): WrittenClause {
  const { clauseId, evidenceTokenIds, gameplayTokenIds, selectionTokenIds } = clause
  const { scope } = message
  const clauseBindings = pricesOf(scope, clause)
  const binding = sole(clauseBindings)
  const clauseCanonicalTerms = message.canonicalTermsByClauseId.get(clauseId) ?? []
  const localSelectionTokens = orderedTokens(message, selectionTokenIds)
  const amountIds = mapped(clauseBindings, ({ amountSourceTokenId }) => amountSourceTokenId)
  // Tokens that an issue names count for the topology of the clause even where its own evidence
  // list lacks them.
  const issueTokenIds = issuesOf(clause, message).flatMap((issue) => tokenIdsOfIssue(clause, issue, message))
  // Only plays, selections and amounts span the core. Markers and noise do not widen it.
  const core = rangeAround(orderedTokens(message, gameplayTokenIds.concat(selectionTokenIds, amountIds)))
  return {
    clause,
    tokens: message.tokensByClauseId.get(clauseId) ?? [],
    clauseBindings,
    binding,
    pricingTerm: pricingTermOf(binding, clauseCanonicalTerms, clause),
    relationProofs: message.relationProofsByClauseId.get(clauseId) ?? [],
    localSelectionTokens,
    localTopologyTokens: orderedTokens(
      message,
      evidenceTokenIds.concat(clause.residualRelationCandidateTokenIds ?? [], issueTokenIds),
    ),
    clauseCanonicalTerms,
    topologyGameplayTokens: orderedTokens(message, gameplayTokenIds.concat(scope.sharedParent?.gameplayTokenId ?? [])),
    dragBoundary: termOf(clauseCanonicalTerms, 'grouping.drag-boundary'),
    selectionSpan: rangeAround(localSelectionTokens),
    coreStart: core.start,
    coreEnd: core.end,
  }
}

/** The price marker that the price names, or else the first that lies in the clause. */
function pricingTermOf(
  binding: ScopePricingBinding | undefined,
  terms: CanonicalEvidenceTerms,
  { evidenceTokenIds }: SemanticClause,
): CanonicalEvidenceTerm | undefined {
  // Without a binding this looks for an undefined id and finds nothing, so the search through the
  // clause's own markers follows.
  const named = terms.find(({ termId }) => termId === binding?.canonicalTermId)
  if (named) return named

  const markers = terms.filter(isPricingTerm)
  if (markers.length === 0) return undefined
  // A marker counts only if every one of its source tokens is evidence of this clause. One that
  // reaches into a neighbour is passed over.
  const clauseTokenIds = new Set(evidenceTokenIds)
  return markers.find(({ sourceTokenIds }) => sourceTokenIds.every((id) => clauseTokenIds.has(id)))
}

/** What the issue names for this clause. One of many clauses may name every token of the message: those inside count. */
function tokenIdsOfIssue(
  { sourceRange: { start, end } }: SemanticClause,
  issue: SemanticScopeIssue,
  message: MessageContext,
): readonly string[] {
  // An issue with exactly one clause is taken whole, even where its tokens lie outside the range.
  // With no clause or several, only the tokens inside the range are taken.
  return issue.clauseIds.length === 1
    ? issue.evidenceTokenIds
    : idsOf(lyingWithin(tokensOfIssue(issue, message), start, end))
}

/**
 * Put in order once per issue, so that many clauses can each cut their range from the same list.
 */
const tokensOfIssue = oncePer((issue: SemanticScopeIssue, message: MessageContext) =>
  orderedTokens(message, issue.evidenceTokenIds),
)

/**
 * Not cut to a clause: the ids may lie anywhere in the message, and setAside adds them as they
 * are.
 */
const roleFreeIdsOf = oncePer((issue: SemanticScopeIssue, { roleFreeResidualIds }: MessageContext) =>
  issue.evidenceTokenIds.filter((id) => roleFreeResidualIds.has(id)),
)

const issuesOf = ({ clauseId }: SemanticClause, message: MessageContext): readonly SemanticScopeIssue[] =>
  message.scopeIssuesByClauseId.get(clauseId) ?? []

const termOf = (terms: CanonicalEvidenceTerms, concept: CanonicalConcept): CanonicalEvidenceTerm | undefined =>
  terms.find((term) => term.concept === concept)

/** 01.5—10 */
function isPriceFractured({ binding, pricingTerm, tokens }: WrittenClause, { evidence }: MessageContext): boolean {
  // A clause without a single price has none to tear, and a marker such as 各 already shows where
  // the price begins.
  if (!binding || pricingTerm) return false

  const noise = tokens.filter(({ kind }) => kind === '噪声')
  const splitsNumber = (token: SemanticEvidence): boolean => {
    // The neighbours come from the whole message, so a dot at the edge of the clause is still
    // judged by what really stands beside it.
    const { before, after } = touching(evidence, token)
    return /^[.．]+$/.test(token.raw) && semanticResidualHasFracturedNumericNeighbors(before, after)
  }
  // Both signs are needed, a dash and a dot between parts of a number: in 01.5—10 the dot tears 01
  // from 5 and the dash stands before 10. Their places are not compared with each other.
  return noise.some(({ raw }) => /^[—–－-]+$/.test(raw)) && noise.some(splitsNumber)
}

function localPricingConnectorIds(core: WrittenClause, message: MessageContext): ReadonlySet<string> {
  const { clause, tokens, binding, pricingTerm } = core
  // Looking up all selections under the price is spared where the clause writes no candidate at
  // all.
  if (!binding || !tokens.some(isConnectorCandidate)) return NO_IDS

  // Other clauses may hang on the same price, so their selections are offered as well as the
  // clause's own.
  const relatedIds = selectionsUnderPrice(core, message).ids
  return semanticExplicitPricingConnectorIds(
    orderedTokens(message, [...tokens.map(({ id }) => id), ...relatedIds]),
    [...clause.selectionTokenIds, ...relatedIds],
    pricingTerm?.sourceTokenIds ?? [],
    binding.amountSourceTokenId,
    message.roleFreeResidualIds,
  )
}

const isConnectorCandidate = (token: SemanticEvidence): boolean =>
  hasKnowledge(token, 'ontology.pricing.explicit-connector-candidate')

// What parts the selections

/** Noise that parts groups, or the numbers of a list, means nothing else. */
const fixedSeparatorIds = (core: WrittenClause, message: MessageContext): ReadonlySet<string> =>
  core.binding ? new Set([...betweenGroupsUnderPrice(core, message), ...betweenListed(core, message)]) : NO_IDS

/** 三中三 01.02.03/04.05.06各10 where each group is a clause */
function betweenGroupsUnderPrice(core: WrittenClause, message: MessageContext): readonly string[] {
  const { clause, dragBoundary, localTopologyTokens, topologyGameplayTokens } = core
  // A drag does not fall into groups of a fixed size, and without a play no size is known.
  if (dragBoundary || topologyGameplayTokens.length === 0) return []

  return capabilitiesOf(topologyGameplayTokens).flatMap((capability) => {
    const size = fixedGroupSize(capability)
    if (size === undefined) return []

    // Asks about the selections of all groups under the price, not just this clause's. In 三中三
    // 01.02.03/04.05.06各10 a single group would show nothing of the slash between the two.
    const places = separatorPlaces(selectionsUnderPrice(core, message).tokens, size, message)
    if (places.size === 0) return []
    // The places cover the whole price, but a clause may set aside only what it holds itself,
    // among its topology tokens or at its boundary, like a slash that closes its group.
    const own = new Set([...localTopologyTokens.map(({ id }) => id), ...clause.boundaryEvidence.tokenIds])
    // Sorted by place in the list of separators, which need not be the order of the text. The -1
    // is never reached, since ids without a place are filtered out first.
    const placeOf = (id: string): number => places.get(id) ?? -1
    return [...own].filter((id) => places.has(id)).toSorted((a, b) => placeOf(a) - placeOf(b))
  })
}

/** What parts all groups under a price, with its place. Hundreds of clauses may share the price and ask the same. */
function separatorPlaces(
  selections: Tokens,
  size: number,
  { writtenSource, evidence }: MessageContext,
): ReadonlyMap<string, number> {
  // The map belongs to this very list of selections, so clauses gain from it only when they pass
  // the same array. Source and evidence are not part of the key, hence one list must not serve two
  // messages.
  const bySize = separatorsBySize(selections)
  const known = bySize.get(size)
  if (known) return known

  const separators = semanticFixedSelectionSeparatorTokenIds(writtenSource, selections, size, evidence)
  // Repeated ids are dropped before numbering, so the places run from 0 without gaps.
  const places = new Map([...new Set(separators)].map((id, place) => [id, place]))
  bySize.set(size, places)
  return places
}

/**
 * The selections serve only as the key. The map starts empty and separatorPlaces fills it.
 */
const separatorsBySize = oncePer((_selections: Tokens) => new Map<number, ReadonlyMap<string, number>>())

/** 01.02.03各10, and the pool of 三中三复式01.02.03.04 */
function betweenListed(core: WrittenClause, { writtenSource }: MessageContext): readonly string[] {
  const { binding, pricingTerm, dragBoundary, clauseCanonicalTerms, localSelectionTokens, localTopologyTokens } = core
  const isPool = termOf(clauseCanonicalTerms, 'grouping.system-combination') !== undefined
  // A clause that names no play passes the last condition, because every holds for an empty list.
  // So 01.02.03各10 counts as a priced list, while the same numbers without a marker do not.
  const isPricedList =
    binding?.basis === 'per-selection' &&
    pricingTerm !== undefined &&
    !dragBoundary &&
    !termOf(clauseCanonicalTerms, 'grouping.banker-boundary') &&
    gameplayTokensOf(core).every(takesNumbers)
  // One number has nothing to part, and signs or other selections do not make a number list.
  const isNumberList = localSelectionTokens.length > 1 && localSelectionTokens.every(({ kind }) => kind === '号码')
  // A pool passes on its term alone: it needs no marker, and its selections may be of any kind.
  if (!isPool && !(isPricedList && isNumberList)) return []

  // The whole list is taken as one group, so 01.02.03 asks for separators with size 3 and not with
  // the group size of the play.
  const size = localSelectionTokens.length
  return semanticFixedSelectionSeparatorTokenIds(writtenSource, localSelectionTokens, size, localTopologyTokens, isPool)
}

/** The plays that the clause names itself. */
const gameplayTokensOf = ({ clause, topologyGameplayTokens }: WrittenClause): Tokens =>
  topologyGameplayTokens.filter(({ id }) => clause.gameplayTokenIds.includes(id))

/**
 * Plays without a known capability drop out here, so they never yield a group size.
 */
const capabilitiesOf = (gameplays: Tokens): readonly GameplayCapability[] =>
  gameplays.map(({ normalized }) => resolveSemanticGameplayCapability(normalized)).filter((play) => play !== undefined)

/** How many selections make a group, where the play is for groups first of all. */
const fixedGroupSize = ({ grouping }: GameplayCapability): number | undefined =>
  grouping.defaultKind === 'fixed-groups' ? grouping.fixedGroupSize : undefined

/**
 * An unknown play has no family and counts as not taking numbers, which keeps the separators of
 * its list from being set aside by the price alone.
 */
function takesNumbers({ normalized }: SemanticEvidence): boolean {
  const family = resolveSemanticGameplayCapability(normalized)?.family
  return family === 'number-single' || family === 'number-list'
}

// What does not block

type SetAside = Pick<ClauseEvidence, 'nonBlockingEvidenceIds' | 'selectionPriceGapIds' | 'restsOnPeripheralPremise'>

/** A token is set aside only when something shows that it plays no role in the clause. */
function setAside(core: ClauseCore, message: MessageContext): SetAside {
  // The order of the steps below matters twice. A set keeps the order of insertion, which is
  // published, and the later deletions overrule what earlier steps added.
  const { clause, tokens, relationProofs, fixedSeparatorIds, localPricingConnectorIds } = core
  const { roleFreeResidualIds } = message
  const issues = issuesOf(clause, message)
  const aside = new Set<string>()
  const selectionPriceGapIds = new Set<string>()
  // Besides answering, this notes each gap between selections and price. The set of gaps is
  // therefore complete only after both the related and the peripheral ids have been asked.
  const isAttached = (id: string): boolean => {
    const token = message.evidenceTokenById.get(id)
    const attachment = token && independentlyObservedAttachment(token, core, message)
    if (attachment === 'selection-price-gap') selectionPriceGapIds.add(id)
    return attachment !== undefined && attachment !== 'refused'
  }

  // Candidates of the clause come before those of its proofs, and a set asks for each id only
  // once.
  const related = new Set(clause.residualRelationCandidateTokenIds)
  for (const { evidenceTokenIds } of relationProofs) for (const id of evidenceTokenIds) related.add(id)
  for (const id of related) if (isAttached(id)) aside.add(id)
  for (const id of fixedSeparatorIds) aside.add(id)

  // Leftovers at the edge need an attachment too; being peripheral is not enough.
  const peripheralIds = (message.peripheralIdsByClause.get(clause.clauseId) ?? []).filter(isAttached)
  for (const id of peripheralIds) aside.add(id)
  // Tells edge leftovers that have a reason of their own from those that rest on a premise. With
  // no leftover at the edge, every holds and there is no premise.
  const isHarmless = (id: string): boolean =>
    roleFreeResidualIds.has(id) || selectionPriceGapIds.has(id) || fixedSeparatorIds.has(id)

  // A candidate such as "=" loses what the earlier steps granted and must earn it again as a
  // connector or a separator. In 01=02各10 it does neither, so the reading still has to account for
  // it.
  for (const { id } of tokens.filter(isConnectorCandidate)) {
    // What comes back stands last.
    aside.delete(id)
    if (localPricingConnectorIds.has(id) || fixedSeparatorIds.has(id)) aside.add(id)
  }
  // An id that is already in the set keeps its place, so only new ones are added at the end.
  for (const { id } of tokens) if (roleFreeResidualIds.has(id)) aside.add(id)
  for (const issue of issues) for (const id of roleFreeIdsOf(issue, message)) aside.add(id)

  // Stands behind all the additions, so that nothing can bring a conflicting wrapper back in.
  for (const { id, coverage } of tokens) {
    if (coverage?.reason === 'conflicting-selection-wrapper') aside.delete(id)
  }
  // Also behind all additions: an unknown word may have been set aside as attached or role-free
  // and has to come back out. Without issues there would be nothing to find.
  if (issues.length > 0) for (const id of unknownInGroups(core, message)) aside.delete(id)
  return {
    nonBlockingEvidenceIds: aside,
    selectionPriceGapIds,
    restsOnPeripheralPremise: !peripheralIds.every(isHarmless),
  }
}

/** Among groups, an unknown word may be a selection that nobody could read. */
function unknownInGroups(core: ClauseCore, message: MessageContext): readonly string[] {
  const { clause } = core
  // A play inherited from a resolved parent counts as grouped whatever its own default is;
  // otherwise a play named in the clause must be for fixed groups.
  const inGroups =
    message.scope.sharedParent?.state === 'resolved' ||
    capabilitiesOf(gameplayTokensOf(core)).some(({ grouping }) => grouping.defaultKind === 'fixed-groups')
  if (!inGroups) return []

  // An issue may name tokens of other clauses or tokens known for something else. Only those that
  // are themselves marked unknown and lie wholly inside the clause are taken.
  return issuesOf(clause, message)
    .filter((issue) => issue.code === 'unknown-business-surface' && issue.coreRelationFact)
    .flatMap(({ evidenceTokenIds }) => namedTokens(message.evidence, evidenceTokenIds))
    .filter(
      ({ coverage, start, end }) =>
        coverage?.reason === 'unknown-business-surface' &&
        start >= clause.sourceRange.start &&
        end <= clause.sourceRange.end,
    )
    .map(({ id }) => id)
}
