/*
 * Rescues one side of a line end when a message holds an opening bracket without a partner. The
 * bracket is found by comparing bracket tokens with the matched ranges; the line end above it is
 * tried first, then one directly before a later group. The side without the bracket is built as a
 * message of its own and adopted only if it has a price and is closed. The other side becomes one
 * open clause with a blocking issue, so its content stays visible but is not settled.
 */
import { hasKnowledge, type SemanticEvidence } from '../../../evidence/evidence-token'
import type { SemanticGroupRangeFacts } from '../../../evidence/roles/bracket-groups'
import { isPositiveAmount } from '../../../evidence/token-questions'
import { ANY_LINE_BREAK } from '../../../language/source-text'
import { type ClauseBuilders, type ClauseMessage, cut, lyingWithin } from '../../clause-message'
import {
  createBlockingIssue,
  createOpenClause,
  type SemanticClause,
  type SemanticClauseScope,
  withClauses,
} from '../../clause-scope'
import { boundaryFromTokens } from '../../facts/clause-tokens'
import { adoptNestedModel, isClosedModel } from '../../nested-models'

/**
 * A bracket that never closes leaves sound what is whole on the lines beside it: 三中三01.02.03各10 above (04.05, or the
 * one group (03.04.05)每组10 below 三中三(01.02.
 */
export function closedBesideStrayBracket(
  message: ClauseMessage,
  build: ClauseBuilders,
  { ranges }: SemanticGroupRangeFacts,
): SemanticClauseScope | undefined {
  const matched = new Set(ranges.map(({ start }) => start))
  // A matched range starts at its own opening bracket, so a bracket token whose start is not among
  // those starts has no partner. Only the first such bracket is handled.
  const opening = message.tokens.find(({ raw, start }) => /^[（([【]$/.test(raw) && !matched.has(start))
  if (!opening) return undefined

  const lineEnds = message.tokens.filter(isLineEnd)
  const above = lineEnds.findLast(({ end }) => end <= opening.start)
  const [group, ...otherGroups] = ranges.filter(({ start }) => start > opening.start)
  // Below the bracket there must be exactly one matched group, and the line end must stop right
  // where it starts. In 三中三(01.02, line break, (03.04.05)每组10 the break covers 9 to 10 and the
  // group starts at 10. With no group, the comparison with undefined finds nothing.
  const below = otherGroups.length === 0 ? lineEnds.find(({ end }) => end === group?.start) : undefined
  return (
    (above && modelPartedAt(above, message, build, opening)) ?? (below && modelPartedAt(below, message, build, opening))
  )
}

const isLineEnd = (token: SemanticEvidence): boolean =>
  hasKnowledge(token, 'ontology.boundary.strong') && ANY_LINE_BREAK.test(token.raw)

/** The side of the line end without the bracket, when nothing is open there, and the other side as one open clause. */
function modelPartedAt(
  lineEnd: SemanticEvidence,
  message: ClauseMessage,
  build: ClauseBuilders,
  opening: SemanticEvidence,
): SemanticClauseScope | undefined {
  const upper = { start: 0, end: lineEnd.start }
  const lower = { start: lineEnd.end, end: message.sourceText.length }
  const [sound, stray] = opening.start < lineEnd.start ? [lower, upper] : [upper, lower]
  const strayTokens = lyingWithin(message.tokens, stray.start, stray.end)
  const plays = strayTokens.filter(({ kind }) => kind === '玩法')

  // A group below may need the play written before the stray bracket, so that side's plays are
  // lent to it. Lines above the bracket get none.
  const part = cut(message, sound, { lent: sound === lower ? plays : [] })
  const model = build.base(part)
  if (!part.tokens.some(isPositiveAmount) || !isClosedModel(part, model)) return undefined

  const parentScopeId = 'semantic-localized-unmatched-group-parent-1'
  const keep = (id: string): string => id
  // The part was built from its own text, so its positions are moved by the start of the kept
  // side, which is 0 for the upper one. Its ids can stay, as only one nested model is adopted.
  const closed = adoptNestedModel(model, { offset: sound.start, parentScopeId, clauseId: keep, bindingId: keep })
  const clauseId = 'semantic-localized-unmatched-group-clause-1'
  const strayClause: SemanticClause = {
    ...createOpenClause(closed, clauseId, stray, strayTokens),
    boundaryEvidence: boundaryFromTokens('independent-strong-boundary', [lineEnd]),
    contextBindingSource: 'explicit-local',
  }
  return withClauses(
    closed,
    [strayClause],
    [createBlockingIssue('unknown-business-surface', [opening.id], [strayClause])],
  )
}
