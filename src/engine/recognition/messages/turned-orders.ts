import { holdsSelection } from '../../clauses/passes/changed-orders'
import { isSelectionToken } from '../../evidence/evidence-token'
import { shares } from '../../evidence/scan-text'
import { oncePer } from '../../language/once-per'
import type { SourceRange } from '../../language/source-text'
import { opensCorrection } from '../../language/talk'
import { outcomesOfMessage, type SemanticClauseOutcome, type SemanticMessageAnalysis } from '../recognition-records'
import { turnedOutcome } from './clause-outcomes'

/**
 * 平特鸡100先不写: what turns an order around speaks of the orders on its line. Behind the last order, or on a line of its
 * own, it speaks of the whole message.
 */
export function withTurnedOrders(
  outcomes: readonly SemanticClauseOutcome[],
  analyses: readonly SemanticMessageAnalysis[],
): readonly SemanticClauseOutcome[] {
  const changed = new Set(analyses.flatMap((analysis, place) => changedBy(analysis, analyses.slice(0, place))))
  if (changed.size === 0 && analyses.every(({ turningRemarks = [] }) => turningRemarks.length === 0)) return outcomes
  return analyses.flatMap((analysis) => {
    const remarks = changed.has(analysis) ? [{ start: 0, end: analysis.text.length }] : analysis.turningRemarks
    return ordersAndQuestions(outcomesOfMessage(outcomes, analysis), analysis, remarks)
  })
}

/** 05 17各10，05改06, or only 05 again: the last order that holds what is named. 都改成20 speaks of all before it. */
function changedBy(
  { evidence, sourceMessageGroupId }: SemanticMessageAnalysis,
  before: readonly SemanticMessageAnalysis[],
): readonly SemanticMessageAnalysis[] {
  const word = evidence.find(({ kind, raw }) => kind === '噪声' && CHANGE.test(raw))
  if (!word && evidence.some(({ kind }) => kind === '金额' || kind === '玩法')) return []
  const orders = before.filter((order) => order.sourceMessageGroupId === sourceMessageGroupId)
  const selections = evidence.filter(isSelectionToken)
  const named = word ? selections.filter(({ start }) => start < word.start) : selections
  if (named.length === 0) return word ? orders : []
  const holding = orders.findLast((order) =>
    named.every((one) => order.evidence.some((other) => isSelectionToken(other) && holdsSelection(other, one))),
  )
  return holding ? [holding] : []
}

const CHANGE = /[改换]/u

function ordersAndQuestions(
  outcomes: readonly SemanticClauseOutcome[],
  analysis: SemanticMessageAnalysis,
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
const CORRECTS_ABOVE = /^(?:其中.*|\D*(?:\d\d?(?:号|那个)?)?)(?:错|改|换|不对|是)|^\s*(?:不要?|算)了?[\s，,。]/u

/** Where an order stands in its message, without the blanks that talk has left around it. */
const writtenPlace = oncePer(
  ({ sourceRange }: SemanticClauseOutcome, { sourceOffset, analysisText }: SemanticMessageAnalysis): SourceRange => {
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
