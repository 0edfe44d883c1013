import type { SemanticEvidence, Tokens } from '../../evidence/evidence-token'
import { tokenIndex } from '../../evidence/token-index'
import { isOrderPart } from '../../evidence/token-questions'
import type { ModelPass } from '../clause-message'
import { createBlockingIssue, withIssues } from '../clause-scope'

/** 01各10，香港也要: the orders before are not all meant for that draw alone. */
export const askAboutAddedRegions: ModelPass = ({ sourceText, tokens }, model) => {
  const region = regionOfSomeOrders(sourceText, tokens)
  if (!region) return model

  const earlier = model.clauses.filter(({ sourceRange }) => sourceRange.start < region.start)
  if (earlier.length === 0) return model

  return withIssues(model, [createBlockingIssue('unknown-business-surface', [region.id], earlier)])
}

/** A region that is added to that of the orders before it, or takes its place for one of them. */
export function regionOfSomeOrders(sourceText: string, tokens: Tokens): SemanticEvidence | undefined {
  const regions = tokenIndex(tokens).ofKind('彩种')
  const business = regions.length > 0 ? tokens.filter(isOrderPart) : []
  return regions.find((region, place) => {
    const isBehind = ({ start }: SemanticEvidence): boolean => start >= region.end
    const isLast = business.findLast(isBehind) === undefined
    if (isLast && (isOneMore(sourceText, region) || namesOrderAgain(business))) return true
    // 香港也要一样的号，各20 is an order of its own.
    const isPriced = (token: SemanticEvidence): boolean => token.kind === '金额' && token.line === region.line
    return (
      isAdded(sourceText, region, regions[place - 1]) && !business.some((token) => isBehind(token) && isPriced(token))
    )
  })
}

/** 还有香港, 再买香港, 第一个香港, 都改为香港 */
const isOneMore = (sourceText: string, { start }: SemanticEvidence): boolean =>
  ONE_MORE.test(sourceText.slice(Math.max(0, start - LONGEST_LINK), start))

const ONE_MORE =
  /(?:[改换][成为到]?|(?:^|[\s,，。])(?:还有|另外|加上?|外加|包括|包含|[含连]|连同|[再也还][要来买打下写]|第[一二三四五六]个是?))$/
const LONGEST_LINK = 5

/** 05 17各10，平特鸡50，鸡是香港的 */
function namesOrderAgain(business: Tokens): boolean {
  const [named, ...earlier] = business.toReversed()
  return (
    named !== undefined &&
    named.kind !== '金额' &&
    earlier.some(({ kind }) => kind === '金额') &&
    earlier.some(({ kind, normalized }) => kind === named.kind && normalized === named.normalized)
  )
}

/** 香港也要, 老澳同上, 香港一样 再来一份. In 新老同 both draws are named, and the orders are for these two. */
function isAdded(
  sourceText: string,
  { start, end }: SemanticEvidence,
  previous: SemanticEvidence | undefined,
): boolean {
  const behind = sourceText.slice(end, end + 8)
  const isJoined = previous !== undefined && !/[\p{L}\p{N}]/u.test(sourceText.slice(previous.end, start))
  return /^\s*(?:也|一起)/.test(behind) || (THE_SAME.test(behind) && !isJoined)
}

const THE_SAME = /^\s*(?:同[上买样]?|[一照]样)(?:$|[\s,，。])/
