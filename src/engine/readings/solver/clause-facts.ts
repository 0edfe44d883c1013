/*
 * Works out what holds for a clause however it is read: its selections, prices, plays and regions,
 * and the flags that strike out all its readings at once. It builds on finished ClauseEvidence,
 * because many checks depend on which tokens were set aside, and adds its answers to that same
 * record. Plays and pool sizes are judged inside the clause, whereas rival amounts, grouping cues
 * behind a price and regions need the message around it. Draws that no order takes are settled
 * once per message, and each clause then looks itself up in the result.
 */
import {
  isPriceOf,
  pricesOf,
  type ScopePricingBinding,
  type SemanticClause,
  type SemanticScopeIssue,
} from '../../clauses/clause-scope'
import { hasKnowledge, SELECTION_KINDS, type SemanticEvidence, type Tokens } from '../../evidence/evidence-token'
import { tokenIndex } from '../../evidence/token-index'
import { isPending } from '../../evidence/token-questions'
import { decimalValue, validateSemanticBoundPriceAmounts } from '../../gameplay/exact-amounts'
import type { PricingBasis } from '../../gameplay/pricing-contracts'
import type { SemanticBusinessKnowledgeEntry } from '../../language/business-knowledge'
import { SEMANTIC_DEFAULT_REGION } from '../../language/draws'
import { mapped } from '../../language/lists'
import { oncePer } from '../../language/once-per'
import { SPACE_BUT_CR_LF } from '../../language/source-text'
import type { SemanticCandidateSurfaceFacts } from '../../terms/candidate-ir'
import { type CanonicalEvidenceTerms, isGroupingTerm, sourceIdsOf } from '../../terms/canonical-term'
import type { SemanticRegionContextCandidate } from '../facts/parallel-regions'
import { resolveSemanticRegionContextCandidates } from '../facts/region-context'
import { type RegionGap, regionGaps } from '../facts/region-gaps'
import {
  gameplayCandidates,
  isEachNumberMarker,
  isPartOfPrice,
  knowledgeFor,
  mappedBindingBasis,
  regionCandidates,
} from './candidate-readings'
import type { ClauseEvidence } from './clause-evidence'
import type { MessageContext } from './message-context'

/** What every reading of a clause shares, and what rejects them all alike. */
export interface ClauseFacts extends ClauseEvidence {
  /**
   * Without any token that stands for five choose four, even if the clause lists it as a
   * selection.
   */
  readonly sourceSelectionTokens: Tokens
  readonly knowledge: readonly SemanticBusinessKnowledgeEntry[]
  readonly fiveChooseFourPoolReasons: readonly string[]
  /**
   * The prices in scope that belong to this very clause. Amounts, bases and price checks all start
   * from these.
   */
  readonly localBindings: readonly ScopePricingBinding[]
  /**
   * Without repeats, in the order in which the prices first use them.
   */
  readonly bindingBases: readonly PricingBasis[]
  readonly boundPriceReasons: readonly string[]
  readonly gameplayCandidateTokens: Tokens
  readonly gameplays: readonly string[]
  /** One reading or none. */
  readonly regions: readonly (readonly string[])[]
  /**
   * Several draws behind an order, in a clause that has neither a selection nor a price of its
   * own.
   */
  readonly unresolvedPostfixRegions: boolean
  /** Those that block. */
  readonly scopedIssues: readonly SemanticScopeIssue[]
  /** A word about grouping that no term explains. */
  readonly groupingGapAffectsClause: boolean
  readonly hardCommandBlockers: readonly string[]
  readonly hasUnresolvedUnknown: boolean
  /**
   * Asks neither whether the word is a weak symbol nor whether it was set aside, so it can be true
   * where hasUnresolvedUnknown is false.
   */
  readonly hasAttachedUnknownSurface: boolean
  /**
   * A blocking issue over an unknown word names this clause or one of its local tokens.
   */
  readonly hasCoreUnknownScopeFact: boolean
  /** 01各10，20: a second amount right behind the price. */
  readonly competingLocalPrice: boolean
  /**
   * Also true for every clause when the message as a whole is in doubt about its region.
   */
  readonly messageRegionConflict: boolean
}

export function clauseFacts(evidence: ClauseEvidence, message: MessageContext): ClauseFacts {
  const { clause, tokens, localTokens, localCanonicalTerms, nonBlockingEvidenceIds } = evidence
  const sourceSelectionTokens = selectionsOf(evidence)
  const knowledge = knowledgeFor(tokens)

  const localBindings = pricesOf(message.scope, clause).filter((binding) => isPriceOf(binding, clause.clauseId))
  const amounts = amountsOf(localBindings, message)
  const bindingBases = [...new Set(localBindings.map(({ basis }) => mappedBindingBasis(basis)))]
  // Signs as selections together with a marker for each number. In that case 肖 is no play but a
  // label for the signs before it.
  const explicitZodiacPerNumberLabel =
    sourceSelectionTokens.some(({ kind }) => kind === '生肖') && tokens.some(isEachNumberMarker)

  // Tokens are only ever dropped here, so an equal length below proves that all were kept and the
  // knowledge can be used again.
  const gameplayCandidateTokens = withoutIdlePlayWords(evidence, explicitZodiacPerNumberLabel)
  const { sharedParent } = message.scope

  const clauseScopeIssues = message.scopeIssuesByClauseId.get(clause.clauseId) ?? []
  // The blocking issues are a part of all issues of the clause. The check for unresolved words
  // still gets the full list, since it has its own test for what is open.
  const scopedIssues = clauseScopeIssues.filter((issue) => isBlocking(issue, nonBlockingEvidenceIds))
  // Writes into the evidence itself. The helpers below are called before anything is written, so
  // they see it as clauseEvidence left it.
  return Object.assign(evidence, {
    sourceSelectionTokens,
    knowledge,
    fiveChooseFourPoolReasons: hasWrongPoolSize(evidence, sourceSelectionTokens.length)
      ? ['system-selection-pool-insufficient']
      : [],
    localBindings,
    bindingBases,
    boundPriceReasons: validateSemanticBoundPriceAmounts(mapped(localBindings, ({ amount }) => amount)),
    gameplayCandidateTokens,
    gameplays: gameplayCandidates(
      gameplayCandidateTokens,
      sourceSelectionTokens,
      gameplayCandidateTokens.length === tokens.length ? knowledge : knowledgeFor(gameplayCandidateTokens),
      localCanonicalTerms,
      sharedParent?.state === 'resolved' ? sharedParent.canonicalGameplay : undefined,
      bindingBases,
    ),
    regions: regionReadings(evidence, message),
    unresolvedPostfixRegions:
      sourceSelectionTokens.length === 0 && localBindings.length === 0 && isSeveralRegionsBehindOrder(evidence),
    scopedIssues,
    groupingGapAffectsClause:
      localTokens.some((token) => isUnexplainedGroupingCue(token, localCanonicalTerms)) ||
      amounts.some((amount) => isFollowedByGroupingCue(amount, message)),
    hardCommandBlockers: isCancelled(evidence, message) ? ['cancellation-requires-manual-confirmation'] : [],
    hasUnresolvedUnknown: hasUnresolvedUnknown(evidence, clauseScopeIssues, message),
    hasAttachedUnknownSurface: clause.evidenceTokenIds.some(
      (id) => surfaceFacts(id, message)?.unknownBusinessSurface ?? false,
    ),
    hasCoreUnknownScopeFact: scopedIssues.some((issue) => isUnknownWordOf(evidence, issue)),
    competingLocalPrice: amounts.some((amount) => isFollowedByRival(amount, message)),
    messageRegionConflict: message.isRegionInDoubt || hasRegionConflict(nonBlockingEvidenceIds, message),
  })
}

const surfaceFacts = (id: string, message: MessageContext): SemanticCandidateSurfaceFacts | undefined =>
  message.candidateTokenById.get(id)?.surfaceFacts

// Selections and prices

function selectionsOf({ clause, tokens }: ClauseEvidence): Tokens {
  // A token for five choose four describes the pool. Counted as a selection, it would make six out
  // of five signs.
  const ids = new Set(clause.selectionTokenIds)
  return tokens.filter((token) => ids.has(token.id) && !hasKnowledge(token, 'structure.five-choose-four'))
}

/** 5复4 and its like tell how many signs the pool holds. */
function hasWrongPoolSize({ clause, tokens }: ClauseEvidence, selectionCount: number): boolean {
  // The size is the number behind the last colon. Declared as 4 it is wrong for five signs, and
  // declared as 13 it is wrong even for thirteen selections, as 12 is the most allowed.
  const isWrongSize = (id: string): boolean => {
    if (!id.startsWith('ontology.grouping.declared-system-pool-size:')) return false
    const size = decimalValue(id.slice(id.lastIndexOf(':') + 1))
    return size !== selectionCount || size < 2 || size > 12
  }
  // A declared size counts only on a play that the clause names. The mark of five choose four
  // counts on any token of the clause and wants exactly five selections.
  return tokens.some(
    (token) =>
      (token.knowledgeIds?.some(isWrongSize) && clause.gameplayTokenIds.includes(token.id)) ||
      (selectionCount !== 5 && hasKnowledge(token, 'structure.five-choose-four')),
  )
}

/**
 * An amount id without a token in the message is left out rather than kept as a hole.
 */
const amountsOf = (bindings: readonly ScopePricingBinding[], message: MessageContext): Tokens =>
  bindings.flatMap(({ amountSourceTokenId }) => message.evidenceTokenById.get(amountSourceTokenId) ?? [])

/** 01各10，20: nobody can tell which amount is meant. */
function isFollowedByRival(amount: SemanticEvidence, { followupAmounts, writtenSource }: MessageContext): boolean {
  if (followupAmounts.length === 0) return false
  // Only the nearest follow-up amount is tried; one further on cannot be the rival.
  const rival = tokenIndex(followupAmounts).after(amount.end)
  // In 01各10，20 the text between the amounts is the comma, which passes. Any word or line break in
  // between ends the matter.
  if (!rival || !RIVAL_GAP.test(writtenSource.slice(amount.end, rival.start))) return false
  // 08.26各30 60: at the end of the line, what several come to is no second price.
  const isSum = rival.kind === '合计' && rival.normalized !== amount.normalized
  // In 08.26各30 60 two numbers at 30 come to 60, so the sum is left alone. A sum equal to the
  // amount, or one with more text behind it on its line, still counts as a rival.
  return !isSum || !LINE_END.test(writtenSource.slice(rival.end))
}

/**
 * There is no m flag, so $ means the end of the text and line breaks have to be named.
 */
const LINE_END = new RegExp(`^${SPACE_BUT_CR_LF}*(?:[\\r\\n]|$)`, 'u')

/**
 * At least one character must stand between the amounts: one full-width comma or a space, then
 * only spaces. Line breaks are not among them.
 */
const RIVAL_GAP = new RegExp(`^(?:，|${SPACE_BUT_CR_LF})${SPACE_BUT_CR_LF}*$`, 'u')

// Plays and grouping

/** The tokens of the clause without the play words that do not speak for it. */
function withoutIdlePlayWords(
  { clause, tokens, nonBlockingEvidenceIds, localCanonicalTerms }: ClauseEvidence,
  explicitZodiacPerNumberLabel: boolean,
): Tokens {
  if (!tokens.some(({ kind }) => kind === '玩法')) return tokens

  // Where the clause names its plays, only those may speak for it. Where it names none, any play
  // word among its evidence may.
  const named = new Set(clause.gameplayTokenIds)
  const owned = new Set(clause.evidenceTokenIds)
  // All conditions must hold: a play word that was set aside or is part of the price says nothing
  // about the play.
  const speaks = (token: SemanticEvidence): boolean =>
    owned.has(token.id) &&
    (named.size === 0 || named.has(token.id)) &&
    !nonBlockingEvidenceIds.has(token.id) &&
    !isPartOfPrice(token, localCanonicalTerms) &&
    // 鼠牛肖各号10: here 肖 only says what kind of words stand before it.
    !(token.raw === '肖' && explicitZodiacPerNumberLabel)
  // Only play words can be dropped here. All other tokens stay, even those that were set aside.
  return tokens.filter((token) => token.kind !== '玩法' || speaks(token))
}

/** 01.02各10组 */
const isFollowedByGroupingCue = (amount: SemanticEvidence, { evidence, canonicalTerms }: MessageContext): boolean =>
  tokenIndex(evidence)
    .startingAt(amount.end)
    .some((token) => isUnexplainedGroupingCue(token, canonicalTerms))

/** 组 or 胆拖 that no term makes anything of. */
const isUnexplainedGroupingCue = (token: SemanticEvidence, terms: CanonicalEvidenceTerms): boolean =>
  token.kind === '噪声' &&
  !hasKnowledge(token, 'ontology.declaration.generated-combination-count-suffix') &&
  hasKnowledge(token, 'ontology.gameplay.group-banker-drag') &&
  !groupingTokenIds(terms).has(token.id)

/**
 * Collected once per list of terms, because the question comes up for token after token with the
 * same list.
 */
const groupingTokenIds = oncePer(
  (terms: CanonicalEvidenceTerms): ReadonlySet<string> => sourceIdsOf(terms.filter(isGroupingTerm)),
)

// Regions

/** A region of an earlier heading holds where the clause names none itself. */
function regionReadings({ clause }: ClauseEvidence, message: MessageContext): readonly (readonly string[])[] {
  const namesRegion = (id: string): boolean =>
    message.candidateTokenById.get(id)?.roles.some(({ role }) => role === 'region') ?? false
  // The heading comes before everything else, yet a single evidence token of the clause with the
  // role of a region is enough to pass it over.
  if (message.inheritedRegions.length > 0 && !clause.evidenceTokenIds.some(namesRegion)) {
    return [message.inheritedRegions]
  }
  // Two are enough to tell apart no region, one region and several.
  const [region, otherRegion] = message.allMessageRegionTokens
  // Only a message without any region gets the default. Once one is named somewhere, a clause that
  // cannot be given it does not fall back on this.
  if (!region) return [[SEMANTIC_DEFAULT_REGION]]
  // 香港 01各10，02各20: a message that opens with its only region is meant for it as a whole.
  if (!otherRegion && region === message.evidence[0]) return [[region.normalized]]
  // An order held back gets no reading at all, neither the default nor the draw of a neighbour.
  if (clausesBeforeUnusedRegions(message).has(clause)) return []
  return regionCandidates(message.evidence, clause, message.parallelHeading, message.postfixRegionTokenIds)
}

/** 01各10 香港 老澳 */
function isSeveralRegionsBehindOrder({ clause, tokens }: ClauseEvidence): boolean {
  // Compared by normalized name, so one draw written twice or in two ways is still a single
  // region.
  const regions = tokens.filter(({ kind }) => kind === '彩种').map(({ normalized }) => normalized)
  return clause.boundaryEvidence.kind === 'region-postfix-boundary' && new Set(regions).size > 1
}

/** A message with one order and several regions, which are not written as a list before it. */
function hasRegionConflict(nonBlockingEvidenceIds: ReadonlySet<string>, message: MessageContext): boolean {
  const { allMessageRegionTokens, approvedParallelMessageRegions, explicitParallelPrefixOverride } = message
  // With several orders the regions may belong to different ones, which is not for this check to
  // decide.
  if (message.observedBusinessClauseCount !== 1 || message.messageRegionValues.length < 2) return false
  // A parallel list is settled only if every one of its tokens was set aside for this clause. One
  // that remains leads on to the check of places.
  if (approvedParallelMessageRegions && allMessageRegionTokens.every(({ id }) => nonBlockingEvidenceIds.has(id))) {
    return false
  }
  const isGoverned = approvedParallelMessageRegions || explicitParallelPrefixOverride
  // Without approval or override, several regions are a conflict wherever they stand. With either,
  // all of them must end before the business of the message begins.
  return !isGoverned || allMessageRegionTokens.some(({ end }) => end > message.firstMessageBusinessStart)
}

// What keeps the clause open

const isBlocking = (issue: SemanticScopeIssue, nonBlockingEvidenceIds: ReadonlySet<string>): boolean =>
  issue.coreRelationFact &&
  (issue.code !== 'unknown-business-surface' || issue.evidenceTokenIds.some((id) => !nonBlockingEvidenceIds.has(id)))

const isUnknownWordOf = (
  { clause, localTokenIds }: ClauseEvidence,
  { code, clauseIds, evidenceTokenIds }: SemanticScopeIssue,
): boolean =>
  code === 'unknown-business-surface' &&
  (clauseIds.includes(clause.clauseId) || evidenceTokenIds.some((id) => localTokenIds.has(id)))

function isCancelled({ clause, localTokenIds }: ClauseEvidence, message: MessageContext): boolean {
  // A cancel may belong to the clause without being one of its local tokens, so the control tokens
  // assigned to the clause are asked too.
  const controls = message.controlTokenIdsByClauseId.get(clause.clauseId) ?? []
  return message.cancellationTokens.some(({ id }) => localTokenIds.has(id) || controls.includes(id))
}

/** Whether a word may be business and nothing explains it. */
function hasUnresolvedUnknown(
  { localTokens, nonBlockingEvidenceIds }: ClauseEvidence,
  issues: readonly SemanticScopeIssue[],
  message: MessageContext,
): boolean {
  // A weak symbol is not enough to keep an order open, even if its surface is unknown.
  const isStronglyUnknown = (id: string): boolean => {
    const facts = surfaceFacts(id, message)
    return facts?.unknownBusinessSurface === true && !facts.weakSymbol
  }
  // Looks tokens up in the message, since an issue may name some that are not among the local
  // ones. What was set aside stays closed.
  const isOpen = (id: string): boolean =>
    !nonBlockingEvidenceIds.has(id) && (isStronglyUnknown(id) || isPending(message.evidenceTokenById.get(id)))

  // Among the local tokens, a pending one counts only if it is noise or a conflicting wrapper.
  // Named by an issue over an unknown word, a pending token of any kind counts.
  return (
    localTokens.some(
      (token) =>
        isStronglyUnknown(token.id) ||
        (isPending(token) && (token.kind === '噪声' || token.coverage?.reason === 'conflicting-selection-wrapper')),
    ) ||
    issues.some(({ code, evidenceTokenIds }) => code === 'unknown-business-surface' && evidenceTokenIds.some(isOpen))
  )
}

// Regions that nobody uses

/** 01各10新老，香港02各5: where no order takes a draw that is named behind a price, that order must not go without it. */
const clausesBeforeUnusedRegions = oncePer((message: MessageContext): ReadonlySet<SemanticClause> => {
  const { evidence, scope, bindingsById, parallelHeading, postfixRegionTokenIds } = message
  const held = new Set<SemanticClause>()
  // Without a gap that could lose a draw, the clauses need not be indexed or walked at all.
  const gaps = regionGaps(evidence).filter(mayLoseRegion)
  if (gaps.length === 0) return held

  const index = tokenIndex(evidence)
  const { clauses } = scope
  // Leads from a selection to the index of its clause, so that the neighbours of a price in the
  // text can be turned into clauses. If two clauses share a selection, the later one wins.
  const places = new Map(clauses.flatMap(({ selectionTokenIds }, place) => selectionTokenIds.map((id) => [id, place])))
  // Without a selection this gives -1, where no clause stands. As a follower that means no
  // contexts, and as a start it means that the walk does not begin.
  const placeOf = (selection: SemanticEvidence | undefined): number => places.get(selection?.id ?? '') ?? -1
  const options = { parallelHeading, headingIndexed: true, postfixRegionTokenIds }
  const contextsOf = (clause: SemanticClause | undefined): readonly SemanticRegionContextCandidate[] =>
    clause ? resolveSemanticRegionContextCandidates(evidence, clause, options) : []

  for (const { amount, regions, next } of gaps) {
    const follower = clauses[placeOf(index.after(amount.end, ...SELECTION_KINDS))]
    // What the next order takes for itself is not left over from this price: in 01各10新老，香港02各5
    // that is 香港.
    const leadingIds = contextsOf(follower).flatMap(({ evidenceTokenIds }) => evidenceTokenIds)
    // If another order follows, only draws on the line of the price count as belonging behind it.
    // At the end of the message, those on later lines count as well.
    const closing = regions.filter(({ id, line }) => (!next || line === amount.line) && !leadingIds.includes(id))

    // The orders of that price, and those before them that take one of the draws.
    const last = placeOf(index.before(amount.start, ...SELECTION_KINDS))
    // Walks back from the order right before the amount. It stops at the first one that neither
    // shares this price nor takes one of the draws, so orders beyond it are not held for this gap.
    for (let place = last, clause = clauses[place]; clause; place -= 1, clause = clauses[place]) {
      const contexts = contextsOf(clause)
      const isReached =
        place === last ||
        clause.pricingBindingIds.some((id) => bindingsById.get(id)?.amountSourceTokenId === amount.id) ||
        contexts.some(({ evidenceTokenIds }) => closing.some(({ id }) => evidenceTokenIds.includes(id)))
      if (!isReached) break

      const draws = contexts.flatMap((context) => context.regions)
      // One draw that the order does not take is enough to hold it, even if it takes the others.
      // With no draws left over, nothing is held.
      if (closing.some(({ normalized }) => !draws.includes(normalized))) held.add(clause)
    }
  }
  return held
})

/** One region between two orders always goes to one of them. */
const mayLoseRegion = ({ amount, regions, next }: RegionGap): boolean =>
  !next || (regions.length > 1 && regions[0]?.line === amount.line)
