import { idsOf, isSelectionToken, type SemanticEvidence } from '../../evidence/evidence-token'
import { tokenIndex } from '../../evidence/token-index'
import { selectionSource } from '../../terms/selection-operands'
import type { ClauseMessage, ModelPass } from '../clause-message'
import {
  amountIdsOf,
  createBlockingIssue,
  namedTokens,
  type SemanticClause,
  type SemanticClauseScope,
  withIssues,
} from '../clause-scope'
import { tokensWithoutNoise, unresolvedNoise } from '../facts/message-facts'

/** 大数各10，除48: what is taken away was part of an order before, which must not be booked whole. */
export const askAboutReducedOrders: ModelPass = (message, model) => {
  const issues = unresolvedNoise(message).flatMap((word) => {
    const taken = takenAwayBy(message, word)
    if (!taken) return []
    return reducedOrders(message, model, word, taken).map(({ clauseId }) =>
      createBlockingIssue('unknown-business-surface', idsOf([word, taken]), [clauseId]),
    )
  })
  return withIssues(model, issues)
}

/** 01各10，香港也要: the orders before are meant for one more draw, not for that one instead. */
export const askAboutAddedRegions: ModelPass = ({ sourceText, tokens }, model) => {
  const regions = tokenIndex(tokens).ofKind('彩种')
  const region = regions.find((named, place) => isAdded(sourceText, named, regions[place - 1]))
  if (!region) return model

  const earlier = model.clauses.filter(({ sourceRange }) => sourceRange.start < region.start)
  if (earlier.length === 0) return model

  const clauseIds = earlier.map(({ clauseId }) => clauseId)
  return withIssues(model, [createBlockingIssue('unknown-business-surface', [region.id], clauseIds)])
}

/** 香港也要, 老澳同上. In 新老同 both draws are named, and the orders are for these two. */
function isAdded(
  sourceText: string,
  { start, end }: SemanticEvidence,
  previous: SemanticEvidence | undefined,
): boolean {
  const behind = sourceText.slice(end, end + 8)
  const isJoined = previous !== undefined && !/[\p{L}\p{N}]/u.test(sourceText.slice(previous.end, start))
  return ALSO.test(behind) || (THE_SAME.test(behind) && !isJoined)
}

const ALSO = /^\s*也/
const THE_SAME = /^\s*同[上买样]?\s*(?:$|[\n,，。])/

/** 除48, 48除外 */
function takenAwayBy(message: ClauseMessage, word: SemanticEvidence): SemanticEvidence | undefined {
  if (!REDUCTION.test(word.raw)) return undefined
  const others = tokenIndex(tokensWithoutNoise(message))
  const taken = word.raw.startsWith('除外') ? others.before(word.start) : others.after(word.end)
  return taken && isSelectionToken(taken) ? taken : undefined
}

/** 12.24各10，其中12各20, 01各10 不对 20: what was said before is not meant as it stands. */
export const REDUCTION = /^(?:除|减|扣|剔|排除|去掉|不含|不包|没有|其中|当中)|^(?:不对|应该是?|应为)$/

/** The last order that holds what is taken away, or else those that the last price before it belongs to. */
function reducedOrders(
  { tokens }: ClauseMessage,
  model: SemanticClauseScope,
  word: SemanticEvidence,
  taken: SemanticEvidence,
): readonly SemanticClause[] {
  const earlier = model.clauses.filter(({ sourceRange }) => sourceRange.end <= Math.min(word.start, taken.start))
  const holding = earlier.findLast(({ selectionTokenIds }) =>
    namedTokens(tokens, selectionTokenIds).some((selection) => holds(selection, taken)),
  )
  if (holding) return [holding]

  const lastAmount = tokenIndex(tokens).before(word.start, '金额')
  return earlier.filter((clause) => lastAmount && amountIdsOf(model, clause).includes(lastAmount.id))
}

const holds = (selection: SemanticEvidence, taken: SemanticEvidence): boolean =>
  selection.normalized === taken.normalized ||
  selectionSource(selection)?.expandedValues.includes(taken.normalized) === true
