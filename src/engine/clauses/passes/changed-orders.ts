import { idsOf, isSelectionToken, type SemanticEvidence } from '../../evidence/evidence-token'
import { tokenIndex } from '../../evidence/token-index'
import { isOrderPart } from '../../evidence/token-questions'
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
    // 05 17各10，其中17买20: in place of the 10, or on top of it?
    const isPart = /^[其当]中/u.test(word.raw)
    const changed = model.clauses.filter(({ selectionTokenIds }) => isPart && selectionTokenIds.includes(taken.id))
    const asked = [...new Set([...reducedOrders(message, model, word, taken), ...changed])]
    return asked.map(({ clauseId }) =>
      createBlockingIssue('unknown-business-surface', idsOf([word, taken]), [clauseId]),
    )
  })
  return withIssues(model, issues)
}

/** 01各10，香港也要: the orders before are not all meant for that draw alone. */
export const askAboutAddedRegions: ModelPass = ({ sourceText, tokens }, model) => {
  const region = regionOfSomeOrders(sourceText, tokens)
  if (!region) return model

  const earlier = model.clauses.filter(({ sourceRange }) => sourceRange.start < region.start)
  if (earlier.length === 0) return model

  const clauseIds = earlier.map(({ clauseId }) => clauseId)
  return withIssues(model, [createBlockingIssue('unknown-business-surface', [region.id], clauseIds)])
}

/** A region that is added to that of the orders before it, or takes its place for one of them. */
export function regionOfSomeOrders(
  sourceText: string,
  tokens: readonly SemanticEvidence[],
): SemanticEvidence | undefined {
  const regions = tokenIndex(tokens).ofKind('彩种')
  const business = regions.length > 0 ? tokens.filter(isOrderPart) : []
  return regions.find((region, place) => {
    const behind = business.filter(({ start }) => start >= region.end)
    if (behind.length === 0 && (isOneMore(sourceText, region) || namesOrderAgain(business))) return true
    // 香港也要一样的号，各20 is an order of its own.
    const hasPrice = behind.some(({ kind, line }) => kind === '金额' && line === region.line)
    return !hasPrice && isAdded(sourceText, region, regions[place - 1])
  })
}

/** 还有香港, 第一个香港 */
const isOneMore = (sourceText: string, { start }: SemanticEvidence): boolean =>
  ONE_MORE.test(sourceText.slice(Math.max(0, start - LONGEST_LINK), start))

const ONE_MORE = /(?:^|[\s,，。])(?:还有|另外|加上?|外加|第[一二三四五六]个是?)$/
const LONGEST_LINK = 5

/** 05 17各10，平特鸡50，鸡是香港的 */
function namesOrderAgain(business: readonly SemanticEvidence[]): boolean {
  const [named, ...earlier] = business.toReversed()
  return (
    named !== undefined &&
    named.kind !== '金额' &&
    earlier.some(({ kind }) => kind === '金额') &&
    earlier.some(({ kind, normalized }) => kind === named.kind && normalized === named.normalized)
  )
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
  const taken = /^[除例]外/u.test(word.raw) ? others.before(word.start) : others.after(word.end)
  return taken && isSelectionToken(taken) ? taken : undefined
}

/** 12.24各10，其中12各20, 01各10 不对 20: what was said before is not meant as it stands. */
export const REDUCTION =
  /^(?:除|例外|减|扣|剔|排除|去掉|撇|丢|拿[走掉]|不含|不包|没有|其中|当中)|^(?:不对|应该是?|应为)$/

/** The last order that holds what is taken away, or else those that the last price before it belongs to. */
function reducedOrders(
  { tokens }: ClauseMessage,
  model: SemanticClauseScope,
  word: SemanticEvidence,
  taken: SemanticEvidence,
): readonly SemanticClause[] {
  const earlier = model.clauses.filter(({ sourceRange }) => sourceRange.end <= Math.min(word.start, taken.start))
  const holding = earlier.findLast(({ selectionTokenIds }) =>
    namedTokens(tokens, selectionTokenIds).some((selection) => holdsSelection(selection, taken)),
  )
  const lastAmount = tokenIndex(tokens).before(word.start, '金额')
  const amountIds = holding ? amountIdsOf(model, holding) : idsOf(lastAmount ? [lastAmount] : [])
  return earlier.filter((clause) => amountIdsOf(model, clause).some((id) => amountIds.includes(id)))
}

export const holdsSelection = (selection: SemanticEvidence, taken: SemanticEvidence): boolean =>
  selection.normalized === taken.normalized ||
  selectionSource(selection)?.expandedValues.includes(taken.normalized) === true
