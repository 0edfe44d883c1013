import { hasKnowledge, idsOf, type SemanticEvidence } from '../../../evidence/evidence-token'
import { tokenIndex } from '../../../evidence/token-index'
import { areDistinct } from '../../../evidence/token-questions'
import { executableCapability } from '../../../terms/pricing-aliases'
import { type ClauseMessage, type ClauseRecogniser, lyingWithin } from '../../clause-message'
import type { SemanticClauseScope } from '../../clause-scope'
import { sole } from '../../facts/clause-primitives'
import { followingUnit } from '../../facts/clause-tokens'
import { gameplayTokens, positiveAmounts, selectionTokens } from '../../facts/message-facts'
import { canonicalScopePricingBasis, linkedZodiacCount } from '../../facts/selection-rules'
import { termsOf } from '../pools/shared-system-pool'
import { type GroupOrder, groupOrders, renamed } from './linked-zodiac-runs'

/** 【鼠牛】【虎兔】各10一组连: the brackets tell the play. A priced selection may stand before them: 特肖鼠10. */
export const bracketedLinkedGroupsSharedSuffixScope: ClauseRecogniser = (message) => {
  const { sourceText, tokens, terms } = message
  const title = gameplayTokens(message).find((token) =>
    hasKnowledge(token, 'ontology.gameplay.bracketed-group-cardinality'),
  )
  const groupSize = title && linkedZodiacCount(title.normalized)
  if (!title || !groupSize) return undefined

  const brackets = [...sourceText.slice(0, title.start).matchAll(BRACKET_GROUP)]
  const groups = brackets.map(({ 0: { length }, index }) =>
    lyingWithin(tokenIndex(tokens).ofKind('生肖'), index, index + length),
  )
  const [first] = brackets
  const lastZodiac = groups.at(-1)?.at(-1)
  if (!first || !lastZodiac || groups.length < 2) return undefined
  if (!groups.every((group) => group.length === groupSize && areDistinct(group))) return undefined

  const amount = sole(lyingWithin(positiveAmounts(message), lastZodiac.end, title.start))
  const term = termsOf(terms, 'pricing.per-source-group').find(
    ({ sourceRange: { start, end } }) =>
      amount !== undefined && start >= lastZodiac.end && end > amount.end && end <= title.start,
  )
  if (!amount || !term) return undefined

  const orders = groups.map(
    (group): GroupOrder => ({
      gameplay: title,
      selections: group,
      evidenceTokenIds: [...idsOf([title, ...group]), ...term.sourceTokenIds, amount.id],
      price: { term, basis: 'per-source-group', amount, sourceRole: 'shared-parent-suffix' },
    }),
  )
  const leadingTitles = gameplayTokens(message).filter(({ end }) => end <= first.index)
  if (leadingTitles.length === 0) {
    return groupOrders(FAMILY, message, orders, { firstStrength: 'strong', laterStrength: 'strong' })
  }
  const leading = leadingOrder(message, leadingTitles, first.index)
  return leading && behindLeadingOrder(message, leading, orders)
}

const FAMILY = 'semantic-bracketed-linked'

const BRACKET_GROUP = /【[^【】]+】/gu

/** 特肖鼠10: one selection with its price. */
function leadingOrder(
  message: ClauseMessage,
  titles: readonly SemanticEvidence[],
  end: number,
): GroupOrder | undefined {
  const gameplay = sole(titles)
  const selection = gameplay && sole(lyingWithin(selectionTokens(message), gameplay.end, end))
  const amount = selection && sole(lyingWithin(positiveAmounts(message), selection.end, end))
  const basis = canonicalScopePricingBasis(executableCapability(gameplay?.normalized)?.pricing.defaultBasis ?? '')
  if (!gameplay || !selection || !amount || !basis) return undefined

  const unit = followingUnit(message.tokens, amount, message.sourceText.length)
  return {
    gameplay,
    selections: [selection],
    evidenceTokenIds: idsOf([gameplay, selection, amount, unit]),
    price: { basis, amount, unit, sourceRole: 'contextual-terminal-amount' },
  }
}

function behindLeadingOrder(
  message: ClauseMessage,
  leading: GroupOrder,
  orders: readonly GroupOrder[],
): SemanticClauseScope {
  const model = groupOrders(FAMILY, message, [leading, ...orders], {
    firstStrength: 'medium',
    laterStrength: 'strong',
    opening: leading.selections[0]?.start ?? 0,
  })
  return renamed(model, {
    clauseId: (id, place) => (place === 0 ? `${FAMILY}-leading-clause-1` : id),
    bindingId: (id, place) => (place === 0 ? `${FAMILY}-leading-pricing-1` : id),
  })
}
