/*
 * Turns the clause model into its published form by sorting out the tokens that no role explains.
 * It derives the business cores first, then the brackets they own, then the leftovers and the
 * clauses beside them, and each step feeds the next. The collected residuals then extend the
 * clauses, raise some notes to blocking, add notes and issues, and yield one proof for each
 * leftover of a clause. Unknown words between attributes and their price are kept out of
 * candidates and proofs throughout.
 */
import { hasKnowledge, idsOf, type SemanticEvidence, type Tokens } from '../../evidence/evidence-token'
import {
  isSemanticSelectionPriceBoundaryCandidate,
  semanticResidualHasFracturedNumericNeighbors,
  semanticRoleFreeOpaqueResidualIds,
} from '../../evidence/roles/role-free-residuals'
import { tokenIndex } from '../../evidence/token-index'
import { isPending } from '../../evidence/token-questions'
import { semanticClauseBoundaryStrength } from '../../language/language-ontology'
import { eachOnce, enter, mapped } from '../../language/lists'
import { rangeAround, type SourceRange } from '../../language/source-text'
import { sourcesOf } from '../../terms/canonical-term'
import type { ClauseMessage } from '../clause-message'
import {
  amountIdsOf,
  clausesByToken,
  createBlockingIssue,
  createNote,
  namedTokens,
  type PublishedClauseScope,
  pricesOf,
  type ScopePeripheralResidualCandidate,
  type ScopeResidualRelationProof,
  type SemanticClause,
  type SemanticClauseScope,
  type SemanticScopeIssue,
} from '../clause-scope'
import { tokensWithoutNoise, unresolvedNoise } from '../facts/message-facts'
import {
  type BusinessCore,
  businessCores,
  CoreNeighbours,
  findLeftovers,
  LETTER,
  type Leftovers,
  ownedWrappers,
  priceGapOf,
  touching,
} from './residual-cores'

/** What is left over around the priced clauses, and where it may belong. */
interface Residuals {
  /**
   * Ids of unknown words that carry no role. They may be noted without blocking anything.
   */
  readonly roleFreeIds: ReadonlySet<string>
  /** Brackets that close a price. */
  readonly priceClosingIds: ReadonlySet<string>
  /** Unknown words between attributes and their price. */
  readonly attributePriceGapIds: ReadonlySet<string>
  /**
   * Keyed by clause id. A clause yields at most one candidate, which holds all its leftovers
   * together.
   */
  readonly candidates: ReadonlyMap<string, ScopePeripheralResidualCandidate>
}

/** The model as the readings need it: with its leftovers, and the notes and doubts that these give rise to. */
export function publishClauseScope(message: ClauseMessage, model: SemanticClauseScope): PublishedClauseScope {
  // The order is fixed by the data: the wrappers need the cores, the leftovers need both, and the
  // candidates need the leftovers.
  const cores = businessCores(message, model)
  const wrappers = ownedWrappers(message, cores)
  const roleFreeIds = semanticRoleFreeOpaqueResidualIds(message.tokens, message.terms)
  const leftovers = findLeftovers(message, cores, wrappers, roleFreeIds)
  const candidates = peripheralCandidates(message, model, leftovers, new CoreNeighbours(cores))
  const residuals = {
    roleFreeIds,
    priceClosingIds: wrappers.priceClosingIds,
    attributePriceGapIds: leftovers.unresolvedAttributePriceGapIds,
    candidates: new Map(candidates.map((found) => [found.clauseId, found])),
  }
  // Every part is built from the incoming model and not from the clauses extended here. That is
  // why provenTokens gathers the candidates and leftovers again by itself.
  return {
    ...model,
    clauses: mapped(model.clauses, (clause) => withLeftovers(clause, residuals)),
    issues: [
      ...mapped(model.issues, (issue) =>
        splitsPrice(issue, residuals) ? { ...issue, coreRelationFact: true } : issue,
      ),
      ...roleFreeNotes(message, model, residuals),
      ...fracturedNumberIssues(message, model, cores, leftovers),
      ...groupingCueIssues(message, model),
    ],
    residualRelationProofs: residualRelationProofs(message, model, residuals),
    peripheralResidualCandidates: candidates,
  }
}

/** Who has leftovers without a role lists them behind its candidates. */
function withLeftovers(clause: SemanticClause, residuals: Residuals): SemanticClause {
  const { clauseId, evidenceTokenIds, residualRelationCandidateTokenIds } = clause
  // The order matters for the result, because the set below keeps the first place of each id:
  // earlier candidates, then peripheral leftovers, closing brackets and role-free words.
  const leftovers = [
    ...(residuals.candidates.get(clauseId)?.evidenceTokenIds ?? []),
    ...evidenceTokenIds.filter((id) => residuals.priceClosingIds.has(id)),
    ...evidenceTokenIds.filter((id) => residuals.roleFreeIds.has(id)),
  ]
  // A clause with neither old candidates nor leftovers is returned as it is, so its list stays
  // undefined and does not become empty.
  if (!residualRelationCandidateTokenIds && leftovers.length === 0) return clause
  const ids = new Set([...(residualRelationCandidateTokenIds ?? []), ...leftovers])
  // The filter runs over the whole list, so an id that the clause had listed before is dropped too
  // when it lies between attributes and their price.
  return {
    ...clause,
    residualRelationCandidateTokenIds: [...ids].filter((id) => !residuals.attributePriceGapIds.has(id)),
  }
}

/**
 * One such word among the evidence is enough. The caller then sets coreRelationFact, which turns a
 * mere note into a finding that blocks.
 */
const splitsPrice = ({ code, evidenceTokenIds }: SemanticScopeIssue, { attributePriceGapIds }: Residuals): boolean =>
  code === 'unknown-business-surface' && evidenceTokenIds.some((id) => attributePriceGapIds.has(id))

/** Unknown words that mean no business are noted, and block nothing. */
function roleFreeNotes(
  { tokens }: ClauseMessage,
  { clauses }: SemanticClauseScope,
  { roleFreeIds }: Residuals,
): readonly SemanticScopeIssue[] {
  const noted = tokens.filter((token) => isPending(token) && roleFreeIds.has(token.id))
  if (noted.length === 0) return []

  // A word counts for a clause that holds it as evidence or as a residual candidate. With several
  // such clauses the note names them all, and with none it is made without clause ids.
  const owners = clausesByToken(clauses, ({ evidenceTokenIds, residualRelationCandidateTokenIds = [] }) => [
    ...evidenceTokenIds,
    ...residualRelationCandidateTokenIds,
  ])
  return noted.map(({ id }) => {
    const clauseIds = owners.get(id)?.map(({ clauseId }) => clauseId)
    return createNote('unknown-business-surface', [id], clauseIds)
  })
}

/** The leftovers of each clause, with the orders beside them. */
function peripheralCandidates(
  { tokens }: ClauseMessage,
  model: SemanticClauseScope,
  leftovers: Leftovers,
  cores: CoreNeighbours,
): readonly ScopePeripheralResidualCandidate[] {
  if (leftovers.eligibleIds.size === 0) return []
  const reported = unknownIdsByClause(model)
  return model.clauses.flatMap((clause): readonly ScopePeripheralResidualCandidate[] => {
    const { clauseId } = clause
    const isLeftover = (id: string): boolean => leftovers.eligibleIds.has(id)
    const diagnosticOnly = isDiagnosticOnly(clause)
    // A clause without selection, play and price stands for its words alone. If one of them is no
    // leftover, such as the region in 谢谢新澳, the clause is no candidate.
    if (diagnosticOnly && !clause.evidenceTokenIds.every(isLeftover)) return []

    // Words reported as unknown for the clause count like its own evidence, even when no clause
    // holds them.
    const named = [...clause.evidenceTokenIds, ...(reported.get(clauseId) ?? [])]
    const evidenceTokenIds = [...new Set(named.filter(isLeftover))]
    if (evidenceTokenIds.length === 0) return []

    // All leftovers of the clause are measured as one stretch. With words at 0–2 and 7–9 it
    // reaches from 0 to 9, so a core at 2–7 is neither beside it nor around it.
    const extent = rangeAround(namedTokens(tokens, evidenceTokenIds))
    // The search inside a core is open only if each leftover may stand there. One that may not
    // closes it for the whole clause.
    const mayStandInside = evidenceTokenIds.every((id) => leftovers.insideIds.has(id))
    const neighbours = coresBeside(extent, cores) ?? (mayStandInside ? coreAround(extent, cores) : [])
    const neighboringClauseIds = neighbours.map((core) => core.clause.clauseId)
    return neighbours.length > 0 ? [{ clauseId, evidenceTokenIds, neighboringClauseIds, diagnosticOnly }] : []
  })
}

/**
 * Gives undefined and not an empty list when there is no neighbour, because the ?? of the caller
 * would accept an empty list and never look for a core around the leftovers.
 */
function coresBeside({ start, end }: SourceRange, cores: CoreNeighbours): readonly BusinessCore[] | undefined {
  const beside = [cores.lastEndingBy(start), cores.firstStartingFrom(end)].flatMap((core) => core ?? [])
  return beside.length > 0 ? beside : undefined
}

function coreAround({ start, end }: SourceRange, cores: CoreNeighbours): readonly BusinessCore[] {
  const core = cores.lastStartingBy(start)
  // The core has to reach to the end of the stretch as well. A core at 0–6 surrounds leftovers at
  // 2–4, but not leftovers at 4–8.
  return core && core.end >= end ? [core] : []
}

/**
 * Adding the three lengths asks whether all of them are empty.
 */
const isDiagnosticOnly = ({ selectionTokenIds, gameplayTokenIds, pricingBindingIds }: SemanticClause): boolean =>
  selectionTokenIds.length + gameplayTokenIds.length + pricingBindingIds.length === 0

/** What was reported as unknown, by the clauses that it was reported for. */
function unknownIdsByClause({ issues }: SemanticClauseScope): ReadonlyMap<string, readonly string[]> {
  const idsByClause = new Map<string, string[]>()
  for (const { code, clauseIds, evidenceTokenIds } of issues) {
    if (code !== 'unknown-business-surface') continue
    // An issue with several clauses enters each of its words under each of them; one without
    // clauses adds nothing.
    for (const clauseId of clauseIds) for (const id of evidenceTokenIds) enter(idsByClause, clauseId, id)
  }
  return idsByClause
}

/** 01某02: a word that splits a number or a list, unless it parts two whole orders. */
function fracturedNumberIssues(
  message: ClauseMessage,
  model: SemanticClauseScope,
  cores: readonly BusinessCore[],
  { eligibleIds }: Leftovers,
): readonly SemanticScopeIssue[] {
  // Only noise with letters or with a group boundary can split a number here. Other unresolved
  // signs are passed over.
  const unresolved = unresolvedNoise(message).filter(
    (token) => LETTER.test(token.raw) || hasKnowledge(token, 'ontology.boundary.group'),
  )
  if (unresolved.length === 0) return []

  // Only clauses that form a core can be whole orders, so the lookup is built from the cores and
  // not from all clauses.
  const { pricedBy, selectedBy } = clausesByRole(
    cores.map(({ clause }) => clause),
    model,
  )
  // In 01各10谢谢01各10 the 10 is priced by one clause and the second 01 is selected by another, so
  // the word parts them. Two numbers of the same clause, as in 01谢谢02, fail this test.
  const partsOrders = (token: SemanticEvidence, before: SemanticEvidence, after: SemanticEvidence): boolean => {
    const priced = pricedBy.get(before.id)
    const selected = selectedBy.get(after.id)
    return eligibleIds.has(token.id) && priced !== undefined && selected !== undefined && priced !== selected
  }

  const owners = clausesByToken(model.clauses, ({ evidenceTokenIds }) => evidenceTokenIds)
  return unresolved.flatMap((token) => {
    // Both sides must have a token that touches the word. A blank beside it takes that place and
    // is no number, so no issue arises.
    const { before, after } = touching(message.tokens, token)
    if (!before || !after || !semanticResidualHasFracturedNumericNeighbors(before, after)) return []
    if (partsOrders(token, before, after)) return []

    const ids = [before.id, token.id, after.id]
    // The set removes repeats, since the three tokens often share a clause. Filtering the model's
    // clauses by it puts the result in the order of the model, whichever token named a clause
    // first.
    const concerned = new Set(ids.flatMap((id) => owners.get(id) ?? []))
    const inOrder = model.clauses.filter((clause) => concerned.has(clause))
    return createBlockingIssue('unknown-business-surface', ids, inOrder)
  })
}

/** The clauses by the tokens that they price and select; of two clauses the later one counts. */
function clausesByRole(clauses: readonly SemanticClause[], model: SemanticClauseScope) {
  // A Map built from pairs lets a later pair replace an earlier one with the same key, which gives
  // the later clause precedence.
  const priced = clauses.flatMap((clause) =>
    pricesOf(model, clause).map((price) => [price.amountSourceTokenId, clause] as const),
  )
  const selected = clauses.flatMap((clause) => clause.selectionTokenIds.map((id) => [id, clause] as const))
  return { pricedBy: new Map(priced), selectedBy: new Map(selected) }
}

/** 组01.02: a word that announces groups and was taken up by nobody. */
function groupingCueIssues(message: ClauseMessage, model: SemanticClauseScope): readonly SemanticScopeIssue[] {
  const { sourceText, tokens, terms } = message
  const cues = tokens.filter(isGroupingCue)
  if (cues.length === 0) return []

  // A cue is taken up when a clause holds it as evidence, boundary or residual candidate, or when
  // a term was read from it.
  const owned = new Set([
    ...model.clauses.flatMap((clause) => [
      ...clause.evidenceTokenIds,
      ...clause.boundaryEvidence.tokenIds,
      ...(clause.residualRelationCandidateTokenIds ?? []),
    ]),
    ...sourcesOf(terms),
  ])
  const { pricedBy, selectedBy } = clausesByRole(model.clauses, model)

  return cues.flatMap((cue) => {
    // Noise is skipped, so in 组 01 the number is found behind the blank. If the next token is no
    // selection of a clause, the lookup fails and the cue raises nothing.
    const selection = tokenIndex(tokensWithoutNoise(message)).after(cue.end)
    const clause = selection && selectedBy.get(selection.id)
    if (!clause || owned.has(cue.id)) return []
    // A strong boundary in the text between cue and selection, such as 。, means that the cue does
    // not announce that selection.
    if (semanticClauseBoundaryStrength(sourceText.slice(cue.end, selection.start)) === 'strong') return []

    // Here noise is not skipped: only an amount that touches the cue draws its clause in. In
    // 鼠各10组牛各10 the issue names 组, 牛 and the first 10, with the clause of 牛 before that of 鼠. If
    // both are one clause it is named once.
    const { before } = touching(tokens, cue)
    const priced = before?.kind === '金额' ? pricedBy.get(before.id) : undefined
    return before && priced
      ? createBlockingIssue('unknown-business-surface', [cue.id, selection.id, before.id], eachOnce([clause, priced]))
      : createBlockingIssue('unknown-business-surface', [cue.id, selection.id], [clause])
  })
}

const isGroupingCue = (token: SemanticEvidence): boolean =>
  token.kind === '噪声' && hasKnowledge(token, 'ontology.gameplay.group-banker-drag')

/** One for each clause and each leftover that belongs to it. */
function residualRelationProofs(
  message: ClauseMessage,
  model: SemanticClauseScope,
  residuals: Residuals,
): readonly ScopeResidualRelationProof[] {
  return model.clauses.flatMap((clause) => {
    const { clauseId } = clause
    const proven = provenTokens(message, model, clause, residuals)
    // The gap is needed only to place proven tokens, so it is not looked up for a clause without
    // any.
    const gap = proven.length > 0 ? priceGapOf(message, model, clause) : undefined
    return mapped(proven, (token): ScopeResidualRelationProof => {
      // The whole token has to lie within the gap. This comes before the question of candidates,
      // so a bracket between number and price is a gap even when its clause is a candidate.
      const isInGap = gap !== undefined && token.start >= gap.start && token.end <= gap.end
      // The clause decides and not the token: once it has a candidate, a closing bracket that is
      // not part of that candidate is placed at the boundary too.
      const besideOrInside = residuals.candidates.has(clauseId) ? 'peripheral-boundary' : 'role-attachment'
      return {
        clauseId,
        evidenceTokenIds: [token.id],
        topology: isInGap ? 'selection-price-gap' : besideOrInside,
      }
    })
  })
}

function provenTokens(
  { tokens }: ClauseMessage,
  model: SemanticClauseScope,
  clause: SemanticClause,
  { roleFreeIds, priceClosingIds, attributePriceGapIds, candidates }: Residuals,
): Tokens {
  const ownIds = candidates.get(clause.clauseId)?.evidenceTokenIds ?? []
  const { end: pricedUntil } = rangeAround(namedTokens(tokens, amountIdsOf(model, clause)))
  // A word that could be a boundary between selection and price counts only from the end of the
  // clause's amounts on. Role-free words and closing brackets count wherever they stand.
  const owned = namedTokens(tokens, clause.evidenceTokenIds).filter(
    (token) =>
      roleFreeIds.has(token.id) ||
      priceClosingIds.has(token.id) ||
      (token.start >= pricedUntil && isSemanticSelectionPriceBoundaryCandidate(token)),
  )
  // The same id may come from all three sources. The set keeps it once, so a token is not proven
  // twice for a clause.
  const ids = new Set([...(clause.residualRelationCandidateTokenIds ?? []), ...ownIds, ...idsOf(owned)])
  return namedTokens(tokens, [...ids]).filter(({ id }) => !attributePriceGapIds.has(id))
}
