import type { SourceRange } from '../../language/source-text'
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
  if (analyses.every(({ turningRemarks = [] }) => turningRemarks.length === 0)) return outcomes
  return analyses.flatMap((analysis) => ordersAndQuestions(outcomesOfMessage(outcomes, analysis), analysis))
}

function ordersAndQuestions(
  outcomes: readonly SemanticClauseOutcome[],
  analysis: SemanticMessageAnalysis,
): readonly SemanticClauseOutcome[] {
  const { turningRemarks = [], sourceOffset, text } = analysis
  return turningRemarks.reduce((left, remark) => {
    const line = lineAround(text, remark)
    const start = sourceOffset + line.start
    const end = sourceOffset + line.end
    const onLine = left.filter(({ sourceRange }) => sourceRange.start < end && sourceRange.end > start)
    const isOfLine =
      onLine.length > 0 && left.some(({ sourceRange }) => sourceRange.start > sourceOffset + remark.start)
    const turned = isOfLine ? onLine : left
    if (!turned.some(({ projection }) => projection.ok)) return left

    const question = turnedOutcome(analysis, isOfLine ? line : lineAround(text, { start: 0, end: text.length }))
    return [...left.filter((outcome) => !turned.includes(outcome)), question]
  }, outcomes)
}

/** The whole line, without the blanks around it. */
function lineAround(text: string, { start, end }: SourceRange): SourceRange {
  const before = /[^\r\n]*$/u.exec(text.slice(0, start))?.[0].trimStart() ?? ''
  const behind = /^[^\r\n]*/u.exec(text.slice(end))?.[0].trimEnd() ?? ''
  return { start: start - before.length, end: end + behind.length }
}
