import { isSelectionToken, type SemanticEvidence } from '../../evidence/evidence-token'
import { shares } from '../../evidence/scan-text'
import { grouped } from '../../language/lists'
import { oncePer } from '../../language/once-per'
import type { SourceRange } from '../../language/source-text'
import { opensCorrection } from '../../language/talk'
import { selectionSource } from '../../terms/selection-operands'
import {
  outcomesOfMessage,
  type SemanticClauseOutcome,
  type SemanticMessageAnalysis,
  type SemanticMessageSegment,
} from '../recognition-records'
import { turnedOutcome } from './clause-outcomes'

/**
 * 平特鸡100先不写: what turns an order around speaks of the orders on its line. Behind the last order, or on a line of its
 * own, it speaks of the whole message.
 */
export function withTurnedOrders(
  outcomes: readonly SemanticClauseOutcome[],
  segments: readonly SemanticMessageSegment[],
  analyses: readonly SemanticMessageAnalysis[],
): readonly SemanticClauseOutcome[] {
  const changed = new Set(analyses.flatMap(changedOrders))
  if (changed.size === 0 && segments.every(({ turningRemarks = [] }) => turningRemarks.length === 0)) return outcomes
  const afterChanges = analyses.flatMap((analysis) =>
    changed.has(analysis)
      ? ordersAndQuestions(outcomesOfMessage(outcomes, analysis), analysis, [{ start: 0, end: analysis.text.length }])
      : outcomesOfMessage(outcomes, analysis),
  )
  const ofMessages = grouped(afterChanges, ({ sourceMessageGroupId }) => sourceMessageGroupId)
  return segments.flatMap((segment) => {
    const parts = ofMessages.get(segment.sourceMessageGroupId) ?? []
    const [{ sourceMessageId } = segment] = parts
    return ordersAndQuestions(parts, { ...segment, sourceMessageId }, segment.turningRemarks)
  })
}

/** 05 17各10，05改06, 大数各10，除48, 05 17各10，只要05: which orders a later part of their message speaks of. */
function changedOrders(
  change: SemanticMessageAnalysis,
  place: number,
  analyses: readonly SemanticMessageAnalysis[],
): readonly SemanticMessageAnalysis[] {
  const { evidence, sourceMessageGroupId } = change
  const word = evidence.find(({ kind, raw }) => kind === '噪声' && CHANGE.test(raw))
  const before = evidence.filter(({ start }) => !word || start < word.start)
  // 鸡狗各50，其中狗100
  if (before.some(({ kind }) => kind === '金额' || (!word && kind === '玩法'))) return word ? [change] : []

  const orders = analyses.slice(0, place).filter((order) => order.sourceMessageGroupId === sourceMessageGroupId)
  const isTaken = word !== undefined && TAKES_AWAY.test(word.raw)
  const named = isTaken ? evidence.filter(isSelectionToken).slice(0, 1) : before.filter(isSelectionToken)
  // 都改成20 speaks of all before it.
  if (named.length === 0) return word ? [...orders, change] : []

  const holding = orders.findLast((order) => named.every((selection) => holds(order, selection)))
  return [holding ?? (isTaken ? orders.at(-1) : undefined), word && change].filter((order) => order !== undefined)
}

const TAKES_AWAY = /^(?:除|例外|减|扣|剔|排除|去掉|撇|丢|拿[走掉]|不含|不包|没有|其中|当中)|^(?:不对|应该是?|应为)$/
const CHANGE = new RegExp(`[改换]|到$|${TAKES_AWAY.source}`, 'u')

const holds = ({ evidence }: SemanticMessageAnalysis, named: SemanticEvidence): boolean =>
  evidence.some(
    (token) =>
      isSelectionToken(token) &&
      (token.normalized === named.normalized ||
        selectionSource(token)?.expandedValues.includes(named.normalized) === true),
  )

function ordersAndQuestions(
  outcomes: readonly SemanticClauseOutcome[],
  analysis: SemanticMessageSegment,
  remarks: readonly SourceRange[] = [],
): readonly SemanticClauseOutcome[] {
  const { text } = analysis
  return remarks.reduce((left, remark) => {
    if (!left.some(({ projection }) => projection.ok)) return left
    const line = lineAround(text, remark)
    const placeOf = (outcome: SemanticClauseOutcome): SourceRange => writtenPlace(outcome, analysis)
    const onLine = left.filter((outcome) => shares(placeOf(outcome), line))
    const isOfLine = onLine.length > 0 && left.some((outcome) => placeOf(outcome).start > remark.start)
    const said = text.slice(line.start, remark.end + 1)
    const ofLine =
      opensCorrection(said) || CORRECTS_ABOVE.test(said)
        ? left.filter((outcome) => placeOf(outcome).start < line.end)
        : onLine
    const turned = isOfLine ? ofLine : left
    if (!turned.some(({ projection }) => projection.ok)) return left

    // An order may go on below the line.
    const asked = isOfLine ? [line, ...turned.map(placeOf)] : [{ start: 0, end: text.length }]
    const start = Math.min(...asked.map((range) => range.start))
    const end = Math.max(...asked.map((range) => range.end))
    return [
      ...left.filter((outcome) => !turned.includes(outcome)),
      turnedOutcome(analysis, lineAround(text, { start, end })),
    ]
  }, outcomes)
}

/** 打错了 平特狗100 and 不要，平特狗100 below 平特鸡100. But 不要平特狗100 speaks of itself. */
const CORRECTS_ABOVE = /^(?:其中.*|\D*(?:\d\d?(?:号|那个)?)?)(?:错|改|换|不对|[是就只少])|^\s*(?:不要?|算)了?[\s，,。]/u

/** Where an order stands in its message, without the blanks that talk has left around it. */
const writtenPlace = oncePer(
  ({ sourceRange }: SemanticClauseOutcome, { sourceOffset, analysisText }: SemanticMessageSegment): SourceRange => {
    const start = sourceRange.start - sourceOffset
    const written = analysisText.slice(start, sourceRange.end - sourceOffset)
    return { start: start + written.length - written.trimStart().length, end: start + written.trimEnd().length }
  },
)

/** The whole line, without the blanks around it. */
function lineAround(text: string, { start, end }: SourceRange): SourceRange {
  const above = text.slice(0, start)
  const before = above.slice(Math.max(above.lastIndexOf('\r'), above.lastIndexOf('\n')) + 1).trimStart()
  const behind = /^[^\r\n]*/u.exec(text.slice(end))?.[0].trimEnd() ?? ''
  return { start: start - before.length, end: end + behind.length }
}
