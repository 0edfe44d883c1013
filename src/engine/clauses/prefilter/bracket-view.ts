/*
 * Matches the brackets of the source text twice. The first round shows which tokens lie in a
 * matched range; with that and the place of the order, decorating tokens are chosen and masked,
 * and the second round gives the answer.
 */
import { hasKnowledge, type SemanticEvidence } from '../../evidence/evidence-token'
import { matchedSemanticGroupRanges, type SemanticGroupRangeFacts } from '../../evidence/roles/bracket-groups'
import { isSemanticPeripheralRoleFreeResidual } from '../../evidence/roles/role-free-residuals'
import { masked } from '../../language/source-text'
import { orderTokens } from '../facts/message-facts'
import type { PrefilteredMessage } from './evidence-prefilter'

/** The brackets of the message without those that only decorate it. */
export function explicitGroupTopology({ message, core }: PrefilteredMessage): SemanticGroupRangeFacts {
  const observed = matchedSemanticGroupRanges(message.sourceText)
  if (!observed.hasDelimiter) return observed

  // A bracket that a core term is built on carries meaning, so it never counts as standing apart.
  const termSources = new Set(core.terms.flatMap(({ sourceTokenIds }) => sourceTokenIds))
  const order = orderTokens(message)
  // Without any order tokens the bounds become infinite the wrong way round, so every bracket lies
  // outside the order.
  const orderStart = order[0]?.start ?? Number.POSITIVE_INFINITY
  const orderEnd = order.reduce((latest, { end }) => Math.max(latest, end), Number.NEGATIVE_INFINITY)

  /** A bracket outside the order. One that opens in front of it may hold the whole order. */
  const standsApart = (token: SemanticEvidence): boolean =>
    BRACKET.test(token.raw) &&
    (token.start >= orderEnd || (token.end <= orderStart && !OPENING.test(token.raw))) &&
    !termSources.has(token.id) &&
    isSemanticPeripheralRoleFreeResidual(token)

  const decoration = message.tokens.filter((token) => {
    const isMatched = observed.ranges.some(({ start, end }) => token.start >= start && token.end <= end)
    const isWrapper = hasKnowledge(token, 'ontology.boundary.selection-surface-wrapper')
    // Inside a matched range only wrappers go, and only if the whole text is balanced. In
    // 三中三(01)10( the last bracket starts at 9, where the order ends, so it is masked and the pair
    // stays.
    return isMatched ? observed.balanced && isWrapper : isWrapper || standsApart(token)
  })
  return matchedSemanticGroupRanges(masked(message.sourceText, decoration))
}

export const BRACKET = /[()（）[\]【】]/
const OPENING = /[(（[【]/
