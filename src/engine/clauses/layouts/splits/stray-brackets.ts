import { hasKnowledge, idsOf, isSelectionToken, type SemanticEvidence } from '../../../evidence/evidence-token'
import type { SemanticGroupRangeFacts } from '../../../evidence/roles/bracket-groups'
import { isPositiveAmount } from '../../../evidence/token-questions'
import { ANY_LINE_BREAK } from '../../../language/source-text'
import { type ClauseBuilders, type ClauseMessage, cut } from '../../clause-message'
import { createClause, createClauseScope, type SemanticClauseScope } from '../../clause-scope'
import { boundaryFromTokens } from '../../facts/clause-tokens'
import { adoptNestedModel } from '../../nested-models'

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
function strayOpening({ tokens }: ClauseMessage, { ranges }: SemanticGroupRangeFacts): SemanticEvidence | undefined {
  const matched = new Set(ranges.map(({ start }) => start))
  return tokens.find(({ kind, raw, start }) => kind === '噪声' && /^[（([【]$/.test(raw) && !matched.has(start))
}

const isStrongBoundary = (token: SemanticEvidence): boolean =>
  token.kind === '噪声' && hasKnowledge(token, 'ontology.boundary.strong')

const unknownSurface = (tokens: readonly SemanticEvidence[], clauseId: string) =>
  ({
    code: 'unknown-business-surface',
    evidenceTokenIds: idsOf(tokens),
    clauseIds: [clauseId],
    coreRelationFact: true,
  }) as const
