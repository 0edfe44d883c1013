import { idsOf, type Tokens } from '../../evidence/evidence-token'
import { semanticCoverageBlockingTokens } from '../../evidence/roles/coverage'
import { isPlayOrSelection } from '../../evidence/token-questions'
import { decimalValue } from '../../gameplay/exact-amounts'
import type { SourceRange } from '../../language/source-text'
import { type CanonicalEvidenceTerm, isPricingTerm, sourcesOf, termsOf } from '../../terms/canonical-term'
import { type ClauseMessage, lyingWithin } from '../clause-message'
import {
  createBlockingIssue,
  createIsolatedClause,
  issueWithEach,
  type ScopePricingBinding,
  type SemanticClause,
  type SemanticClauseScope,
  type SemanticScopeIssueCode,
  withClauses,
  withIssues,
} from '../clause-scope'
import { isStrongBoundary } from '../facts/clause-tokens'
import { amountTokens } from '../facts/message-facts'
import type { CorrectionPass, PrefilteredMessage } from '../prefilter/evidence-prefilter'
import type { PricedMarker } from '../prefilter/priced-markers'
import { freeClauseIds } from './withheld-tokens'

/** The model without the prices of these clauses, which are open from then on. */
export function withoutPrices(model: SemanticClauseScope, clauseIds: ReadonlySet<string>): SemanticClauseScope {
  const isWithdrawn = ({ targetClauseId = '' }: ScopePricingBinding): boolean => clauseIds.has(targetClauseId)
  const withdrawnIds = new Set(model.pricingBindings.filter(isWithdrawn).map(({ bindingId }) => bindingId))
  return {
    ...model,
    clauses: model.clauses.map((clause) => {
      if (!clauseIds.has(clause.clauseId)) return clause
      const pricingBindingIds = clause.pricingBindingIds.filter((id) => !withdrawnIds.has(id))
      return { ...clause, pricingBindingIds, relationsLinked: false }
    }),
    pricingBindings: model.pricingBindings.filter((binding) => !isWithdrawn(binding)),
  }
}

/** 01.02各。03各10: selections whose marker has no amount leave the clause. */
export const splitIncompletePricingPrefixes: CorrectionPass = (filtered, model) => {
  const boundIds = new Set(model.pricingBindings.map(({ canonicalTermId }) => canonicalTermId))
  const markers = filtered.message.terms.filter(isPricingTerm)
  const bound = markers.filter(({ termId }) => boundIds.has(termId))
  const nextId = freeClauseIds(model, 'semantic-incomplete-pricing-prefix-clause')
  const prefixes: SemanticClause[] = []
  let { clauses } = model

  for (const marker of markers) {
    if (boundIds.has(marker.termId)) continue
    const owner = clauses.find((clause) => clause.relationsLinked && holds(clause.sourceRange, marker))
    const [priced] = owner ? lyingWithin(bound, marker.sourceRange.end, owner.sourceRange.end) : []
    const cut = owner && priced && cutBehind(filtered, owner, marker, priced)
    if (!cut) continue

    const selectionTokenIds = idsOf(cut.preceding)
    const prefix = createIsolatedClause(model, {
      clauseId: nextId(),
      sourceRange: { start: cut.start, end: marker.sourceRange.end },
      evidenceTokenIds: [...selectionTokenIds, ...marker.sourceTokenIds],
      selectionTokenIds,
    })
    prefixes.push(prefix)
    clauses = clauses.map((clause) => (clause === owner ? behindPrefix(owner, cut.restStart, prefix) : clause))
  }
  if (prefixes.length === 0) return model

  return withClauses({ ...model, clauses }, prefixes, issueWithEach(prefixes, 'missing-amount'))
}

/** What the clauses cost is open from then on, for this reason. */
function withPricesOpen(
  model: SemanticClauseScope,
  clauses: readonly SemanticClause[],
  code: SemanticScopeIssueCode,
  tokenIds: readonly string[],
): SemanticClauseScope {
  const clauseIds = new Set(clauses.map(({ clauseId }) => clauseId))
  return withIssues(withoutPrices(model, clauseIds), [createBlockingIssue(code, tokenIds, clauses)])
}

const holds = (range: SourceRange, { sourceRange }: CanonicalEvidenceTerm): boolean =>
  sourceRange.start >= range.start && sourceRange.end <= range.end

interface PrefixCut {
  /** The selections that have no amount, and where they begin. */
  readonly preceding: Tokens
  readonly start: number
  /** Where the selections begin that are priced. */
  readonly restStart: number
}

/** Where the clause falls apart: a strong boundary stands between the marker and the selections behind it. */
function cutBehind(
  { message, core }: PrefilteredMessage,
  { selectionTokenIds }: SemanticClause,
  { sourceRange: marker }: CanonicalEvidenceTerm,
  { sourceRange: priced }: CanonicalEvidenceTerm,
): PrefixCut | undefined {
  const owned = new Set(selectionTokenIds)
  const selections = core.tokens.filter(({ id }) => owned.has(id))
  const preceding = selections.filter(({ end }) => end <= marker.start)
  const [first] = preceding
  const [following] = lyingWithin(selections, marker.end, priced.start)
  if (!first || !following) return undefined

  const isParted = lyingWithin(core.tokens, marker.end, following.start).some(isStrongBoundary)
  const hasAmount = lyingWithin(amountTokens(core), first.start, marker.end).length > 0
  if (!isParted || hasAmount) return undefined

  const isDoubtful = semanticCoverageBlockingTokens(message.tokens).some(({ start }) => start >= marker.end)
  return isDoubtful ? undefined : { preceding, start: first.start, restStart: following.start }
}

function behindPrefix(owner: SemanticClause, start: number, prefix: SemanticClause): SemanticClause {
  const isKept = (id: string): boolean => !prefix.evidenceTokenIds.includes(id)
  return {
    ...owner,
    sourceRange: { start, end: owner.sourceRange.end },
    evidenceTokenIds: owner.evidenceTokenIds.filter(isKept),
    selectionTokenIds: owner.selectionTokenIds.filter(isKept),
  }
}

/** 10到01: a clause with a range that nobody can mean is open. */
export const rejectInvalidRanges: CorrectionPass = ({ core }, model) => {
  const operators = termsOf(core.terms, 'selection.range-operator')
  const ranges = operators.filter(({ canonicalValue }) => canonicalValue === 'invalid-inclusive-range')
  if (ranges.length === 0) return model

  const holders = model.clauses.filter(({ sourceRange }) => ranges.some((range) => holds(sourceRange, range)))
  return withPricesOpen(model, holders, 'unknown-business-surface', sourcesOf(ranges))
}

/** 每组各号10: markers that contradict one another leave the clause unpriced. */
export const rejectCompetingMarkers: CorrectionPass = (filtered, model) => {
  const conflicts = [...competingMarkers(filtered), ...filtered.incompatibleSharedAmountPricing]
  // Such a clause was cut off on purpose, so each price may well have its own.
  const isCutApart = model.clauses.some(
    ({ boundaryEvidence }) => boundaryEvidence.kind === 'independent-strong-boundary',
  )
  if (conflicts.length === 0 || isCutApart) return model

  const holders = model.clauses.filter(({ sourceRange: { start, end } }) =>
    conflicts.some(({ term }) => holds({ start: start - 1, end: end + 1 }, term)),
  )
  const tokenIds = conflicts.flatMap(({ term, amount }) => [...term.sourceTokenIds, amount.id])
  return withPricesOpen(model, holders, 'amount-scope-conflict', tokenIds)
}

/** 01各10每个20: two different amounts with no order between them. */
function competingMarkers({ message, pricedMarkers }: PrefilteredMessage): readonly PricedMarker[] {
  return pricedMarkers.flatMap((next, place) => {
    const current = pricedMarkers[place - 1]
    const isOther = current && decimalValue(current.amount.normalized) !== decimalValue(next.amount.normalized)
    return isOther && !hasOrderBetween(message, current.amount.end, next.term.sourceRange.start) ? [current, next] : []
  })
}

const hasOrderBetween = ({ tokens }: ClauseMessage, start: number, end: number): boolean =>
  lyingWithin(tokens, start, end).some(isPlayOrSelection)
