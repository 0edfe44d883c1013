/*
 * Recognises a number, a per-selection price word and a list with a plus in it, where the number
 * can be read as the price or as one more selection. Messages that do not fit leave by early
 * returns. The rest get one open clause without a pricing binding and a blocking issue that points
 * at it, so the scope records the conflict instead of choosing a reading.
 */
import { idsOf, type SemanticEvidence } from '../../../evidence/evidence-token'
import { tokenIndex } from '../../../evidence/token-index'
import { type ClauseRecogniser, lyingWithin } from '../../clause-message'
import { createBlockingIssue, createClause, createClauseScope } from '../../clause-scope'
import { sole } from '../../facts/clause-primitives'
import { boundaryFromTokens, boundaryTokensBetween } from '../../facts/clause-tokens'
import { selectionTokens } from '../../facts/message-facts'
import { termsOf } from '../pools/shared-system-pool'

/** 10各01+02: the number before 各 may be the price of the others, or one of them. */
export const ambiguousPrefixPricingParallelSelectionScope: ClauseRecogniser = (message) => {
  const { tokens, terms } = message
  const price = sole(termsOf(terms, 'pricing.per-selection'))
  if (!price) return undefined

  const { start, end } = price.sourceRange
  const number = tokenIndex(tokens).before(start, '号码')
  const selections = selectionTokens(message).filter((selection) => selection.start >= end)
  const last = selections.at(-1)
  // The last selection is compared with its own end, an empty stretch, so the trailing plus of
  // 10各鼠+ joins nothing. One plus is enough: 10各鼠，牛加虎 passes although a comma parts the first two.
  const isJoined = selections.some((selection, place) =>
    boundaryTokensBetween(tokens, selection.end, selections[place + 1]?.start ?? selection.end).some(isPlus),
  )
  // An amount behind 各 can be the price itself, as in 10各鼠+牛20元, and then this conflict does not
  // arise.
  if (!number || !last || !isJoined || tokenIndex(tokens).after(end, '金额')) return undefined
  if (!lyingWithin(tokens, number.end, start).every(({ kind }) => kind === '噪声')) return undefined

  const parentScopeId = 'semantic-prefix-pricing-parallel-parent-1'
  // The number is listed among the selections, so 10各鼠+牛 gives 10, 鼠 and 牛 over the range 0 to 6.
  const clause = createClause({
    clauseId: 'semantic-prefix-pricing-parallel-ambiguous-1',
    parentScopeId,
    sourceRange: { start: number.start, end: last.end },
    evidenceTokenIds: idsOf(tokens),
    gameplayTokenIds: idsOf(tokenIndex(tokens).ofKind('玩法')),
    selectionTokenIds: idsOf([number, ...selections]),
    pricingBindingIds: [],
    boundaryEvidence: boundaryFromTokens('parent-start', []),
    boundaryStrength: 'weak',
    contextBindingSource: 'none',
    relationsLinked: false,
  })
  const evidenceTokenIds = [number.id, ...price.sourceTokenIds, ...idsOf(selections)]
  return createClauseScope({
    parentScopeId,
    clauses: [clause],
    pricingBindings: [],
    issues: [createBlockingIssue('amount-scope-conflict', evidenceTokenIds, [clause.clauseId])],
  })
}

const isPlus = ({ raw }: SemanticEvidence): boolean => /^[加+＋]$/.test(raw)
