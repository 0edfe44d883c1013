import { idsOf, isSelectionToken, type SemanticEvidence, type Tokens } from '../evidence/evidence-token'
import { tokenIndex } from '../evidence/token-index'
import { decimalValue } from '../gameplay/exact-amounts'
import { eachOnce, enter, listsByKey, mapped } from '../language/lists'
import { oncePer } from '../language/once-per'
import { byPlace, type SourceRange } from '../language/source-text'
import type { CanonicalEvidenceTerm, CanonicalEvidenceTerms } from '../terms/canonical-term'
import type { SemanticPoolCombinationFacts } from '../terms/pool-combinations'
import type { SharedParentReasonCode } from '../terms/shared-parent'

// A message cut into clauses, each with its price. Layouts, builders and passes hand one another a
// `SemanticClauseScope`; what leaves this room, a `PublishedClauseScope`, also tells where leftovers may belong.

/** Enters the logic fingerprint of the engine. */
export const SEMANTIC_CLAUSE_SCOPE_LOGIC_VERSION = 'semantic-clause-scope-logic-v265-windows-r1'

/** What one unit of the amount pays for. A canonical "per-order" price is "per-clause" here. */
export type ScopePricingBasis = 'per-clause' | 'per-selection' | 'per-source-group' | 'per-generated-combination'

export type ClauseBoundaryKind =
  | 'parent-start'
  | 'shared-child-boundary'
  | 'independent-strong-boundary'
  | 'independent-local-pricing'
  | 'region-postfix-boundary'
  | 'region-prefix-switch'
  | 'gameplay-switch-period'
  | 'gameplay-switch-strong-boundary'

export type ClauseBoundaryStrength = 'weak' | 'medium' | 'strong'

/** Where a clause has its play and price from. */
type ContextBindingSource = 'explicit-local' | 'inherited-parent' | 'none'

/** How a clause is separated from what precedes it. */
export interface ClauseBoundaryEvidence {
  readonly kind: ClauseBoundaryKind
  readonly tokenIds: readonly string[]
}

export interface SemanticClause {
  readonly clauseId: string
  readonly parentScopeId: string
  readonly sourceRange: SourceRange
  /** Every token that the clause owns, separators and units among them. */
  readonly evidenceTokenIds: readonly string[]
  /** An inherited heading may stand outside `sourceRange`. */
  readonly gameplayTokenIds: readonly string[]
  readonly selectionTokenIds: readonly string[]
  readonly pricingBindingIds: readonly string[]
  readonly boundaryEvidence: ClauseBoundaryEvidence
  readonly boundaryStrength: ClauseBoundaryStrength
  readonly contextBindingSource: ContextBindingSource
  /** Selections, play and price are proved to belong together. */
  readonly relationsLinked: boolean
  /** Tokens without business meaning that may still prove to belong to the clause. */
  readonly residualRelationCandidateTokenIds?: readonly string[]
  readonly poolCombinationFacts?: ClausePoolCombinationFacts
}

interface ClausePoolCombinationFacts {
  readonly gameplay: string
  readonly facts: SemanticPoolCombinationFacts
}

/** An amount that prices a clause, or several that share it. */
export interface ScopePricingBinding {
  readonly bindingId: string
  readonly kind: 'local-clause' | 'shared-parent'
  /** The priced clause or, for a shared price, the parent scope. Absent only where amount segments share a price. */
  readonly targetClauseId?: string
  /** The clauses that share the price. */
  readonly targetChildClauseIds?: readonly string[]
  readonly canonicalTermId?: string
  readonly basis: ScopePricingBasis
  readonly amount: number
  readonly amountSourceTokenId: string
  readonly unitSourceTokenId?: string
  readonly sourceRole: 'canonical-pricing-marker' | 'contextual-terminal-amount' | 'shared-parent-suffix'
}

export type SemanticScopeIssueCode =
  | 'unknown-business-surface'
  | 'cancellation-requires-manual-confirmation'
  | 'missing-amount'
  | 'missing-selection'
  | 'amount-scope-conflict'
  | 'gameplay-conflict'
  | 'declared-total-ignored'
  | 'declared-total-not-bindable'
  | 'pricing-basis-conflict'
  | SharedParentReasonCode

export interface SemanticScopeIssue {
  readonly code: SemanticScopeIssueCode
  readonly evidenceTokenIds: readonly string[]
  /** The clauses concerned; none named means the whole message. */
  readonly clauseIds: readonly string[]
  /** The issue blocks the clauses that it names; otherwise it is a note. */
  readonly coreRelationFact: boolean
}

/** Ties several clauses into one business structure. */
export interface SemanticParentGrouping {
  readonly kind:
    | 'multi-tier-linked-zodiac'
    | 'multi-tier-fixed-groups'
    | 'multi-source-banker-drag'
    | 'banker-alternative-drag-pool'
    | 'number-amount-pairs'
  readonly childClauseIds: readonly string[]
}

/** Several groups under one play and one price; "ambiguous" when they cannot be told apart safely. */
interface ScopeSharedParent {
  readonly state: 'resolved' | 'ambiguous'
  readonly canonicalGameplay?: string
  readonly gameplayTokenId?: string
  readonly groupingId: string
}

/** Which stretch a cancel, a negation or a query governs. */
export interface SemanticControlScope {
  readonly ownership: 'message-wide-or-unresolved' | 'local-explicit-target'
  readonly evidenceTokenIds: readonly string[]
  readonly targetClauseIds: readonly string[]
}

export interface SemanticClauseScope {
  readonly parentScopeId: string
  readonly childScopeIds: readonly string[]
  readonly clauses: readonly SemanticClause[]
  readonly pricingBindings: readonly ScopePricingBinding[]
  readonly parentGrouping?: SemanticParentGrouping
  readonly issues: readonly SemanticScopeIssue[]
  readonly sharedParent?: ScopeSharedParent
  readonly controlScopes?: readonly SemanticControlScope[]
}

/** What the readings and the recognition work with. */
export interface PublishedClauseScope extends SemanticClauseScope {
  readonly residualRelationProofs: readonly ScopeResidualRelationProof[]
  readonly peripheralResidualCandidates: readonly ScopePeripheralResidualCandidate[]
}

/** Why a leftover token may stand where it stands: it belongs to this clause. */
export interface ScopeResidualRelationProof {
  readonly clauseId: string
  /** Exactly one. */
  readonly evidenceTokenIds: readonly string[]
  readonly topology: 'selection-price-gap' | 'peripheral-boundary' | 'role-attachment'
}

export interface ScopePeripheralResidualCandidate {
  readonly clauseId: string
  readonly evidenceTokenIds: readonly string[]
  readonly neighboringClauseIds: readonly string[]
  /** The clause has neither selection nor play nor price. */
  readonly diagnosticOnly: boolean
}

/** What a maker takes: an optional member may be given as `undefined` and is then left out. */
type Draft<Made, Optional extends keyof Made> = Omit<Made, Optional> & {
  readonly [Member in Optional]?: Made[Member] | undefined
}

type ClauseScopeDraft = Draft<
  Omit<SemanticClauseScope, 'childScopeIds'>,
  'parentGrouping' | 'sharedParent' | 'controlScopes'
>

/** Makes every model of the room. `{ ...model, clauses }` gives the same model with other clauses. */
export function createClauseScope(members: ClauseScopeDraft): SemanticClauseScope {
  const { parentScopeId, clauses, pricingBindings, parentGrouping, issues, sharedParent, controlScopes } = members
  return {
    parentScopeId,
    childScopeIds: mapped(clauses, ({ clauseId }) => clauseId),
    clauses,
    pricingBindings,
    ...(parentGrouping && { parentGrouping }),
    issues,
    ...(sharedParent && { sharedParent }),
    ...(controlScopes && { controlScopes }),
  }
}

export type ClauseDraft = Draft<SemanticClause, 'residualRelationCandidateTokenIds' | 'poolCombinationFacts'>

/** A clause that names each id once, where it is first given. */
export function createClause(members: ClauseDraft): SemanticClause {
  const { residualRelationCandidateTokenIds, poolCombinationFacts } = members
  return {
    clauseId: members.clauseId,
    parentScopeId: members.parentScopeId,
    sourceRange: members.sourceRange,
    evidenceTokenIds: eachOnce(members.evidenceTokenIds),
    gameplayTokenIds: eachOnce(members.gameplayTokenIds),
    selectionTokenIds: eachOnce(members.selectionTokenIds),
    pricingBindingIds: eachOnce(members.pricingBindingIds),
    boundaryEvidence: members.boundaryEvidence,
    boundaryStrength: members.boundaryStrength,
    contextBindingSource: members.contextBindingSource,
    relationsLinked: members.relationsLinked,
    ...(residualRelationCandidateTokenIds && {
      residualRelationCandidateTokenIds: eachOnce(residualRelationCandidateTokenIds),
    }),
    ...(poolCombinationFacts && { poolCombinationFacts }),
  }
}

/** The clause with further tokens, reaching at least to the given ends. */
export function extendedClause(
  clause: SemanticClause,
  tokenIds: readonly string[],
  ends: readonly number[],
): SemanticClause {
  const { start, end } = clause.sourceRange
  return createClause({
    ...clause,
    evidenceTokenIds: [...clause.evidenceTokenIds, ...tokenIds],
    sourceRange: { start, end: Math.max(end, ...ends) },
  })
}

type IsolatedClauseDraft = Pick<ClauseDraft, 'clauseId' | 'sourceRange' | 'evidenceTokenIds'> & Partial<ClauseDraft>

/** A clause beside the orders that nothing prices. It lists play and selections only if given. */
export const createIsolatedClause = (
  { parentScopeId }: Pick<SemanticClauseScope, 'parentScopeId'>,
  members: IsolatedClauseDraft,
): SemanticClause =>
  createClause({
    parentScopeId,
    gameplayTokenIds: [],
    selectionTokenIds: [],
    pricingBindingIds: [],
    boundaryEvidence: { kind: 'independent-strong-boundary', tokenIds: [] },
    boundaryStrength: 'strong',
    contextBindingSource: 'none',
    relationsLinked: false,
    ...members,
  })

/** A clause that no price closes, with all that the tokens say. */
export const createOpenClause = (
  model: Pick<SemanticClauseScope, 'parentScopeId'>,
  clauseId: string,
  sourceRange: SourceRange,
  tokens: Tokens,
): SemanticClause =>
  createIsolatedClause(model, {
    clauseId,
    sourceRange,
    evidenceTokenIds: idsOf(tokens),
    gameplayTokenIds: idsOf(tokens.filter(({ kind }) => kind === '玩法')),
    selectionTokenIds: idsOf(tokens.filter(isSelectionToken)),
  })

export interface PricingBindingDraft
  extends Pick<ScopePricingBinding, 'bindingId' | 'kind' | 'targetClauseId' | 'basis' | 'sourceRole'> {
  readonly targetChildClauseIds?: readonly string[] | undefined
  /** The price word that tells the basis. */
  readonly term?: CanonicalEvidenceTerm | undefined
  readonly amount: SemanticEvidence
  readonly unit?: SemanticEvidence | undefined
}

/** The price that an amount token tells. */
export function createPricingBinding(draft: PricingBindingDraft): ScopePricingBinding {
  const { bindingId, kind, targetClauseId, targetChildClauseIds, term, basis, amount, unit, sourceRole } = draft
  return {
    bindingId,
    kind,
    ...(targetClauseId !== undefined && { targetClauseId }),
    ...(targetChildClauseIds && { targetChildClauseIds }),
    ...(term && { canonicalTermId: term.termId }),
    basis,
    amount: decimalValue(amount.normalized),
    amountSourceTokenId: amount.id,
    ...(unit && { unitSourceTokenId: unit.id }),
    sourceRole,
  }
}

/** Whether the price is the clause's own or shared by it. */
export const isPriceOf = (binding: ScopePricingBinding, clauseId: string): boolean =>
  binding.targetClauseId === clauseId || (binding.targetChildClauseIds?.includes(clauseId) ?? false)

/** An issue that keeps the clauses open that it names, or the whole message when it names none. */
export const createBlockingIssue = (
  code: SemanticScopeIssueCode,
  evidenceTokenIds: readonly string[],
  clauses: readonly Pick<SemanticClause, 'clauseId'>[],
): SemanticScopeIssue => ({
  code,
  evidenceTokenIds: eachOnce(evidenceTokenIds),
  clauseIds: mapped(clauses, ({ clauseId }) => clauseId),
  coreRelationFact: true,
})

/** The same issue with each of them, about all that it holds. */
export const issueWithEach = (
  clauses: readonly SemanticClause[],
  code: SemanticScopeIssueCode,
): readonly SemanticScopeIssue[] =>
  mapped(clauses, (clause) => createBlockingIssue(code, clause.evidenceTokenIds, [clause]))

/** An issue that keeps nothing open. */
export const createNote = (
  code: SemanticScopeIssueCode,
  evidenceTokenIds: readonly string[],
  clauseIds: readonly string[] = [],
): SemanticScopeIssue => ({ code, evidenceTokenIds, clauseIds, coreRelationFact: false })

/** A message without clauses: one open question as a whole. */
export const questionedModel = (
  parentScopeId: string,
  code: SemanticScopeIssueCode,
  evidenceTokenIds: readonly string[],
): SemanticClauseScope =>
  createClauseScope({
    parentScopeId,
    clauses: [],
    pricingBindings: [],
    issues: [createBlockingIssue(code, evidenceTokenIds, [])],
  })

/** Nobody can tell which price the selections of the clause have. */
export const createPriceDoubt = (clause: SemanticClause): SemanticScopeIssue =>
  createBlockingIssue('pricing-basis-conflict', clause.selectionTokenIds, [clause])

/** The model with further findings. */
export const withIssues = (model: SemanticClauseScope, issues: readonly SemanticScopeIssue[]): SemanticClauseScope =>
  issues.length > 0 ? { ...model, issues: [...model.issues, ...issues] } : model

/** The model with the orders of another behind its own. */
export const withOrdersBehind = (
  model: SemanticClauseScope,
  { clauses, pricingBindings, issues }: Pick<SemanticClauseScope, 'clauses' | 'pricingBindings' | 'issues'>,
): SemanticClauseScope =>
  createClauseScope({
    ...model,
    clauses: [...model.clauses, ...clauses],
    pricingBindings: [...model.pricingBindings, ...pricingBindings],
    issues: [...model.issues, ...issues],
  })

/** The model with clauses beside those that it has, and what is said of them. */
export const withClauses = (
  model: SemanticClauseScope,
  added: readonly SemanticClause[],
  issues: readonly SemanticScopeIssue[],
): SemanticClauseScope =>
  createClauseScope({
    ...model,
    clauses: [...model.clauses, ...added].toSorted(byPlace),
    issues: [...model.issues, ...issues],
  })

/** The amount and its unit. */
export const idsOfPrice = ({ amountSourceTokenId, unitSourceTokenId }: ScopePricingBinding): readonly string[] =>
  unitSourceTokenId === undefined ? [amountSourceTokenId] : [amountSourceTokenId, unitSourceTokenId]

/** The tokens that a record names, in its order. */
export function namedTokens(evidence: Tokens, ids: readonly string[]): Tokens {
  const [first] = ids
  if (first === undefined) return []
  if (ids.length > 1) return listsNamedIn(evidence)(ids)
  const token = tokenIndex(evidence).withId(first)
  return token ? [token] : []
}

/** Every pass names the tokens of every clause, so a list of several is looked up once. */
const listsNamedIn = oncePer((evidence: Tokens) => {
  const index = tokenIndex(evidence)
  return oncePer((ids: readonly string[]): Tokens => {
    const named: SemanticEvidence[] = []
    for (const id of ids) {
      const token = index.withId(id)
      if (token) named.push(token)
    }
    return named
  })
})

/** Which clauses name a token in one of their lists, each once and in the order of the model. */
export const clausesByToken = (
  clauses: readonly SemanticClause[],
  tokenIdsOf: (clause: SemanticClause) => readonly string[],
): ReadonlyMap<string, readonly SemanticClause[]> => listsByKey(clauses.map((clause) => [tokenIdsOf(clause), clause]))

/** The prices that a clause lists. */
export const pricesOf = (
  model: Pick<SemanticClauseScope, 'pricingBindings'>,
  { pricingBindingIds }: Pick<SemanticClause, 'pricingBindingIds'>,
): readonly ScopePricingBinding[] => {
  const known = bindingsById(model.pricingBindings)
  return pricingBindingIds.flatMap((id) => known.get(id) ?? [])
}

export const amountIdsOf = (...scope: Parameters<typeof pricesOf>): readonly string[] =>
  mapped(pricesOf(...scope), ({ amountSourceTokenId }) => amountSourceTokenId)

/** The model with a doubt about these clauses, and all that share their prices. */
export function withPriceDoubts(model: SemanticClauseScope, doubtful: readonly SemanticClause[]): SemanticClauseScope {
  const amounts = new Set(doubtful.flatMap((clause) => amountIdsOf(model, clause)))
  const sharing = model.clauses.filter(
    (clause) => clause.relationsLinked && amountIdsOf(model, clause).some((id) => amounts.has(id)),
  )
  return withIssues(model, sharing.map(createPriceDoubt))
}

/** Under each amount the clauses that list its price. */
export const clausesByAmount = oncePer((model: SemanticClauseScope) =>
  clausesByToken(model.clauses, (clause) => amountIdsOf(model, clause)),
)

const bindingsById = oncePer(
  (bindings: readonly ScopePricingBinding[]): ReadonlyMap<string, ScopePricingBinding> =>
    new Map(bindings.map((binding) => [binding.bindingId, binding])),
)

/** The terms that rest on tokens of the clause alone. */
export function termsOfClause(
  terms: CanonicalEvidenceTerms,
  { evidenceTokenIds }: Pick<SemanticClause, 'evidenceTokenIds'>,
): CanonicalEvidenceTerms {
  const owned = new Set(evidenceTokenIds)
  const places = evidenceTokenIds.flatMap((id) => termPlacesByFirstToken(terms).get(id) ?? [])
  return places
    .toSorted((a, b) => a - b)
    .flatMap((place) => terms[place] ?? [])
    .filter(({ sourceTokenIds }) => sourceTokenIds.every((id) => owned.has(id)))
}

const termPlacesByFirstToken = oncePer((terms: CanonicalEvidenceTerms): ReadonlyMap<string, readonly number[]> => {
  const places = new Map<string, number[]>()
  for (const [place, { sourceTokenIds }] of terms.entries()) {
    const [id = ''] = sourceTokenIds
    enter(places, id, place)
  }
  return places
})
