import { hasKnowledge, idsOf, isSelectionToken, type SemanticEvidence } from '../../../evidence/evidence-token'
import type { SemanticGroupRangeFacts } from '../../../evidence/roles/bracket-groups'
import { isPositiveAmount } from '../../../evidence/roles/coverage-diagnostics'
import { tokenIndex } from '../../../evidence/token-index'
import { resolveSemanticGameplayCapability } from '../../../gameplay/gameplay-capabilities'
import { ANY_LINE_BREAK, type SourceRange } from '../../../language/source-text'
import { type CanonicalEvidenceTerm, isPricingTerm } from '../../../terms/canonical-term'
import { type ClauseBuilders, type ClauseMessage, cut, lyingWithin } from '../../clause-message'
import { createClause, createClauseScope, createPricingBinding, type SemanticClauseScope } from '../../clause-scope'
import { sole } from '../../facts/clause-primitives'
import { boundaryFromTokens, followingUnit } from '../../facts/clause-tokens'
import { onlyGameplay } from '../../facts/message-facts'
import { adoptNestedModel } from '../../nested-models'

/** 三中三(01.02.03, then (04.05.06)各10 on its own line: one bracket never closes, one group is whole. */
export function locallyIsolatedBalancedFixedGroupAfterUnmatchedOpeningScope(
  message: ClauseMessage,
  _build: ClauseBuilders,
  topology: SemanticGroupRangeFacts,
): SemanticClauseScope | undefined {
  const { tokens } = message
  const gameplay = onlyGameplay(message)
  const opening = strayOpening(message, topology)
  if (!gameplay || !opening) return undefined

  const capability = resolveSemanticGameplayCapability(gameplay.normalized)
  const groupSize = capability?.support === 'executable' ? capability.grouping.fixedGroupSize : undefined
  const candidates = topology.ranges.filter(({ start }) => start > opening.start)
  const group = sole(candidates.flatMap((range) => pricedGroup(message, range, groupSize) ?? []))
  if (!group) return undefined

  const stray = lyingWithin(tokens, opening.start, group.start).filter((token) => token !== gameplay)
  const parentScopeId = 'semantic-unmatched-fixed-group-parent-1'
  const strayClause = createClause({
    clauseId: 'semantic-unmatched-fixed-group-clause-1',
    parentScopeId,
    sourceRange: { start: opening.start, end: group.start },
    evidenceTokenIds: idsOf(stray),
    gameplayTokenIds: [],
    selectionTokenIds: idsOf(stray.filter(isSelectionToken)),
    pricingBindingIds: [],
    boundaryEvidence: boundaryFromTokens('parent-start', []),
    boundaryStrength: 'weak',
    contextBindingSource: 'none',
    relationsLinked: false,
  })
  const groupClause = createClause({
    clauseId: 'semantic-isolated-fixed-group-clause-1',
    parentScopeId,
    sourceRange: { start: group.start, end: group.end },
    evidenceTokenIds: [
      gameplay.id,
      ...idsOf(lyingWithin(tokens, group.start, group.end)),
      ...group.term.sourceTokenIds,
    ],
    gameplayTokenIds: [gameplay.id],
    selectionTokenIds: idsOf(group.selections),
    pricingBindingIds: [GROUP_PRICE_ID],
    boundaryEvidence: boundaryFromTokens('independent-strong-boundary', group.edge),
    boundaryStrength: 'strong',
    contextBindingSource: 'inherited-parent',
    relationsLinked: true,
  })
  const { term, amount, unit } = group
  const binding = createPricingBinding({
    bindingId: GROUP_PRICE_ID,
    kind: 'local-clause',
    targetClauseId: groupClause.clauseId,
    term,
    basis: 'per-source-group',
    amount,
    unit,
    sourceRole: 'canonical-pricing-marker',
  })
  return createClauseScope({
    parentScopeId,
    clauses: [strayClause, groupClause],
    pricingBindings: [binding],
    issues: [unknownSurface(stray, strayClause.clauseId)],
  })
}

const GROUP_PRICE_ID = 'semantic-isolated-fixed-group-pricing-1'

/** 三中三01.02.03各10, then (04.05 on the next line: what stands before the bracket is closed. */
export function locallyIsolatedClosedPrefixBeforeUnmatchedOpeningScope(
  message: ClauseMessage,
  build: ClauseBuilders,
  topology: SemanticGroupRangeFacts,
): SemanticClauseScope | undefined {
  const { sourceText, tokens } = message
  const opening = strayOpening(message, topology)
  const boundary = opening && tokens.findLast((token) => token.end <= opening.start && isStrongBoundary(token))
  if (!boundary || !ANY_LINE_BREAK.test(boundary.raw)) return undefined

  const prefix = cut(message, { start: 0, end: boundary.start })
  const suffix = tokens.filter(({ start }) => start >= boundary.end)
  if (!prefix.tokens.some(isSelectionToken) || !prefix.tokens.some(isPositiveAmount)) return undefined
  const model = build.base({ ...prefix, allowCapabilityAtomicGraph: false })
  const isClosed =
    model.clauses.length > 0 &&
    model.clauses.every(({ relationsLinked }) => relationsLinked) &&
    !model.issues.some(({ coreRelationFact }) => coreRelationFact)
  if (!isClosed) return undefined

  const parentScopeId = 'semantic-localized-unmatched-group-parent-1'
  const keep = (id: string): string => id
  const closed = adoptNestedModel(model, { offset: 0, parentScopeId, clauseId: keep, bindingId: keep })
  const strayClause = createClause({
    clauseId: 'semantic-localized-unmatched-group-clause-1',
    parentScopeId,
    sourceRange: { start: boundary.end, end: sourceText.length },
    evidenceTokenIds: idsOf(suffix),
    gameplayTokenIds: idsOf(suffix.filter(({ kind }) => kind === '玩法')),
    selectionTokenIds: idsOf(suffix.filter(isSelectionToken)),
    pricingBindingIds: [],
    boundaryEvidence: boundaryFromTokens('independent-strong-boundary', [boundary]),
    boundaryStrength: 'strong',
    contextBindingSource: 'explicit-local',
    relationsLinked: false,
  })
  return createClauseScope({
    parentScopeId,
    clauses: [...closed.clauses, strayClause],
    pricingBindings: closed.pricingBindings,
    issues: [...closed.issues, unknownSurface([opening], strayClause.clauseId)],
  })
}

/** The first opening bracket that no other one closes. */
function strayOpening(
  { tokens }: ClauseMessage,
  { unmatchedOpening, ranges }: SemanticGroupRangeFacts,
): SemanticEvidence | undefined {
  if (!unmatchedOpening) return undefined
  const matched = new Set(ranges.map(({ start }) => start))
  return tokens.find(({ kind, raw, start }) => kind === '噪声' && /^[（([【]$/.test(raw) && !matched.has(start))
}

interface PricedGroup extends SourceRange {
  /** What parts it from the stray bracket. */
  readonly edge: readonly SemanticEvidence[]
  readonly selections: readonly SemanticEvidence[]
  readonly term: CanonicalEvidenceTerm
  readonly amount: SemanticEvidence
  readonly unit: SemanticEvidence | undefined
}

/** A group of the right size behind a strong boundary, with a price of its own. */
function pricedGroup(
  { sourceText, tokens, terms }: ClauseMessage,
  brackets: SourceRange,
  groupSize: number | undefined,
): PricedGroup | undefined {
  const edge = tokenIndex(tokens)
    .endingAt(brackets.start)
    .filter((token) => isStrongBoundary(token) || isBlankLineEnd(token))
  const selections = tokens.filter(
    (token) => isSelectionToken(token) && token.start > brackets.start && token.end < brackets.end,
  )
  const isComplete =
    selections.length === groupSize && new Set(selections.map(({ normalized }) => normalized)).size === groupSize
  if (edge.length === 0 || !isComplete) return undefined

  const follows = (from: number, start: number): boolean =>
    start >= from && ONLY_THIN_SEPARATORS.test(sourceText.slice(from, start))
  const term = terms.find((price) => isPricingTerm(price) && follows(brackets.end, price.sourceRange.start))
  const amount = term && tokens.find(({ kind, start }) => kind === '金额' && follows(term.sourceRange.end, start))
  if (!amount || !isPositiveAmount(amount)) return undefined

  const unit = followingUnit(tokens, amount, sourceText.length)
  const end = unit?.end ?? amount.end
  const holdsMore = lyingWithin(tokens, brackets.end, end).some(
    (token) => token.kind === '玩法' || isSelectionToken(token),
  )
  return holdsMore ? undefined : { start: brackets.start, end, edge, selections, term, amount, unit }
}

const isStrongBoundary = (token: SemanticEvidence): boolean =>
  token.kind === '噪声' && hasKnowledge(token, 'ontology.boundary.strong')

const isBlankLineEnd = ({ kind, raw }: SemanticEvidence): boolean =>
  kind === '噪声' && raw.trim() === '' && ANY_LINE_BREAK.test(raw)

const ONLY_THIN_SEPARATORS = /^[\s,，、;；:：]*$/

const unknownSurface = (tokens: readonly SemanticEvidence[], clauseId: string) =>
  ({
    code: 'unknown-business-surface',
    evidenceTokenIds: idsOf(tokens),
    clauseIds: [clauseId],
    coreRelationFact: true,
  }) as const
