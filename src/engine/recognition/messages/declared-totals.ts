import { isSelectionToken, type SemanticEvidence } from '../../evidence/evidence-token'
import { declaredTotal } from '../../evidence/lexicon/written-amounts'
import { lineFeedLine } from '../../evidence/scan-text'
import { isRegion } from '../../evidence/token-questions'
import { exactSum } from '../../gameplay/exact-amounts'
import { LEANING_OF_LINE, mayTellOfDailyLife, messageLeaningOf } from '../../language/message-leaning'
import { oncePerText } from '../../language/once-per'
import { byPlace } from '../../language/source-text'
import { SUMMED_UP } from '../../language/total-words'
import { isSelectionCount } from '../../terms/canonical-term'
import { outcomesOfMessage, type SemanticClauseOutcome, type SemanticMessageAnalysis } from '../recognition-records'
import { turnedOutcome } from './clause-outcomes'

/**
 * 05 17各10 共30, 05 17各10 共3个: the orders stand as they are written, and whoever sums them up otherwise is asked. A sender may sum up
 * several messages, and each draw by itself.
 */
export function withWrongTotals(
  outcomes: readonly SemanticClauseOutcome[],
  analyses: readonly SemanticMessageAnalysis[],
  sourceText: string,
): readonly SemanticClauseOutcome[] {
  const ordered = outcomes.toSorted(byPlace)
  const held = new Set<SemanticClauseOutcome>()
  const wrong = analyses.flatMap((analysis) => {
    const declarations = analysis.evidence.filter((token) => token.kind === '合计' || isCount(token))
    if (declarations.length === 0) return []
    const orders = ordered.filter(({ nickname }) => nickname === analysis.nickname)
    // 哦对，40 in a later message is in no sum of this one.
    const isInSum = ({ sourceRange }: SemanticClauseOutcome): boolean => sourceRange.start < analysis.sourceEnd
    if (orders.length === 0 || orders.some((order) => !order.projection.ok && isInSum(order))) return []

    return declarations.flatMap((token) => {
      const end = token.start + token.raw.trimEnd().length
      const total = declaredTotal(token)
      const place = analysis.sourceOffset + token.start
      const measureOf = isSelectionCount(token) ? sizeOf : stakeOf
      const moved = ordersMovedBy(token, analysis, analyses, orders)
      const isExplained =
        !Number.isFinite(total) ||
        (COUNTS_GROUPS.test(analysis.text.slice(end - 1, end + 4)) &&
          (total <= exactSum(orders.flatMap(countOf)) || /复[式试]/u.test(analysis.text))) ||
        (COUNTS_ORDERS.test(sourceText.slice(analysis.sourceOffset + end - 1)) &&
          total <= orders.flatMap(betsIn).length) ||
        (measureOf === sizeOf && analysis.evidence.filter(isSelectionToken).length === total) ||
        (moved.length > 0
          ? exactSum(moved.flatMap(({ order }) => stakeOf(order))) === total
          : sumsUpTalk(sourceText, place, total, orders) ||
            costsBeside(sourceText, place).some((cost) =>
              isSumBeside(place, total - cost, orders, sourceText, measureOf),
            ))
      if (isExplained) return []
      for (const { order } of moved) held.add(order)
      return [...moved.map(({ question }) => question), turnedOutcome(analysis, { start: token.start, end })]
    })
  })
  return wrong.length > 0 ? [...outcomes.filter((outcome) => !held.has(outcome)), ...wrong] : outcomes
}

/** 香港50 below 平特鸡100, and no other draw above: one more bet there, or was the 鸡 meant for it? */
function ordersMovedBy(
  total: SemanticEvidence,
  { evidence, sourceOffset, sourceMessageGroupId }: SemanticMessageAnalysis,
  analyses: readonly SemanticMessageAnalysis[],
  orders: readonly SemanticClauseOutcome[],
) {
  const draw = evidence.find((token) => isRegion(token) && token.end === total.start)
  const parts = draw ? analyses.filter((part) => part.sourceMessageGroupId === sourceMessageGroupId) : []
  const isNamedAbove = parts.some((part) =>
    part.evidence.some((token) => isRegion(token) && part.sourceOffset + token.end < sourceOffset + total.start),
  )
  if (isNamedAbove) return []
  return parts.flatMap((part) =>
    outcomesOfMessage(orders, part)
      .filter(({ region }) => region === draw?.normalized)
      .map((order) => {
        const { start, end } = order.sourceRange
        return {
          order,
          question: turnedOutcome(part, { start: start - part.sourceOffset, end: end - part.sourceOffset }),
        }
      }),
  )
}

/** 买菜30，买米85，一共115 and 家里水电煤一共380 on a line without an order: what the rest of it comes to. But 刚下班，一共50 sums up the orders. */
function sumsUpTalk(text: string, place: number, total: number, orders: readonly SemanticClauseOutcome[]): boolean {
  const said = text.slice(lineFeedLine(text, place).start, place)
  if (orders.some(({ sourceRange: { start, end } }) => start < place && end > place - said.length)) return false
  const costs = said.match(COST) ?? []
  if (costs.length > 1 && exactSum(costs.map(Number)) === total) return true
  const part = costs.length > 0 ? said : said.slice(said.search(/[^，,]*$/u))
  // 车费20，一共100 may be paid with the orders.
  const isOfOrders = costsBeside(said, said.length).length > 1
  return !isOfOrders && messageLeaningOf(part.slice(-LONGEST_ACCOUNT).replace(SUMS_UP, '')) < LEANING_OF_LINE
}
const SUMS_UP = new RegExp(SUMMED_UP, 'u')
/** The 85 of 买米85, but neither 21:30 nor 10点 */
const COST = /(?<![\d:：.])\d{2,}(?:\.\d+)?(?![\d:：点小分天])/gu

/** 苹果15，一共35 below 05 17各10, 昨欠200 above it and 合计220 below: what else is paid with the orders, if anything */
const costsBeside = (text: string, place: number): readonly number[] => {
  const told = [...text.slice(Math.max(0, place - LONGEST_ACCOUNT), place + 20).matchAll(WORD_AND_SUM)]
  return [0, ...told.filter(([said]) => isPaidToo(said)).map(([, sum]) => Number(sum))]
}
const LONGEST_ACCOUNT = 200
/** Each total below them asks. */
const isPaidToo = oncePerText((said) => OWED.test(said) || mayTellOfDailyLife(said))
const WORD_AND_SUM =
  /(?<=(?:^|[\s，,。；;（(])(?:加上?)?)(?!加)[^\s\d，,。；;（(]{1,9}(\d{1,6})[元块米]?(?=[\s，,。；;）)]|今[天晚])/gu
const OWED = /欠|旧[账数]/u

const isCount = ({ knowledgeIds }: SemanticEvidence): boolean => !!knowledgeIds?.some((id) => id.endsWith('-count'))

/**
 * 共4组, 一共两样, 3组, 共三单: whoever counts fewer may count lines, but of more than there are some are missing. Only 复式 leaves the
 * count to the bookkeeper.
 */
const COUNTS_GROUPS = /^.?\s*[组注样]/u
const COUNTS_ORDERS = /^.?\s*个?[条单笔]/u

/**
 * Whether the last order before a place costs so much, or the last lines, and so on; or those with the one around it, or behind. In
 * 05=10，17=20，29=30，共50 nobody leaves out the first.
 */
function isSumBeside(
  place: number,
  total: number,
  orders: readonly SemanticClauseOutcome[],
  sourceText: string,
  measureOf: typeof stakeOf,
): boolean {
  const goesOn = (order: SemanticClauseOutcome, other = order): boolean =>
    other !== order && !/[\r\n。；;]/u.test(sourceText.slice(other.sourceRange.start, order.sourceRange.start))
  // Of 平特猴狗各20 nobody sums up the 狗 alone.
  const shares = (order: SemanticClauseOutcome, other = order): boolean => {
    const [start = 0, end = 0] = [order.sourceRange.start, other.sourceRange.start].toSorted((a, b) => a - b)
    return start < end && order.region === other.region && !/\d/u.test(sourceText.slice(start, end))
  }
  const before = orders.filter(({ sourceRange }) => sourceRange.end <= place).toReversed()
  // The last of them may end behind the sum: 平特鸡100，平特狗50，一共150，香港.
  const begun = orders.filter(({ sourceRange }) => sourceRange.start <= place).toReversed()
  const ofLastDraw = before.filter(({ region }) => region === before[0]?.region)
  // 12码120 below 鼠牛虎各10 and 平特鸡50 speaks of the numbers alone.
  const single = before.filter((order) => !before.some((other) => shares(order, other))).map((order) => [order])
  // 老王70：05 17各10，平特鸡50
  const [{ length } = ''] = sourceText.slice(place).split('\n', 1)
  const headed = orders.filter(({ sourceRange: { start } }) => start > place && start < place + length)
  return [before, ofLastDraw, before.length > 0 ? begun : orders, headed, ...single].some((summedUp) => {
    let sum = 0
    return summedUp.some((order, count) => {
      sum = exactSum([sum, ...measureOf(order)])
      const next = summedUp[count + 1]
      return sum === total && !shares(order, next) && (count === 0 || !goesOn(order, next))
    })
  })
}

const betsIn = ({ projection }: SemanticClauseOutcome) => (projection.ok ? projection.structure.businessItems : [])

export const stakeOf = (order: SemanticClauseOutcome) => betsIn(order).map(({ totalAmount }) => totalAmount)
const sizeOf = (order: SemanticClauseOutcome) => betsIn(order).map(({ selections }) => selections.length)
const countOf = (order: SemanticClauseOutcome) => betsIn(order).map(({ amount, totalAmount }) => totalAmount / amount)
