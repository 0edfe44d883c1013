/*
 * Decides whether a pasted text counts as projected although some clauses failed. With no failures
 * it needs only a projection or an entry of chat; otherwise some projection must have succeeded,
 * and each failed clause must be isolated by its reason codes and its place in the text. The two
 * exported isolation checks work on offsets into that same source text.
 */
import type { PastedRange } from '../../language/source-text'
import {
  outcomesOfMessage,
  type SemanticClauseOutcome,
  type SemanticMessageAnalysis,
  type SemanticNonBusinessEntry,
} from '../recognition-records'
import { isOpen, projectionFailureReasonCodes } from './message-analyses'

/** Whether everything closed, or all that did not stands well apart from the rest. */
export function isProjected(
  sourceText: string,
  analyses: readonly SemanticMessageAnalysis[],
  outcomes: readonly SemanticClauseOutcome[],
  nonBusiness: readonly SemanticNonBusinessEntry[],
): boolean {
  const projections = analyses.flatMap((analysis) => analysis.projections)
  const failureCount = projections.filter(({ ok }) => !ok).length
  if (failureCount === 0) return projections.length > 0 || nonBusiness.length > 0
  return failureCount < projections.length && areFailuresIsolated(sourceText, analyses, outcomes, failureCount)
}

/** Failures that leave the orders around them alone. */
function areFailuresIsolated(
  sourceText: string,
  analyses: readonly SemanticMessageAnalysis[],
  outcomes: readonly SemanticClauseOutcome[],
  failureCount: number,
): boolean {
  const failed = outcomes.filter(({ projection }) => !projection.ok)
  // A failure without an outcome has no range to judge, so differing counts refuse the whole text.
  if (failed.length !== failureCount) return false

  const solverCodes = solverProjectionReasonCodes(analyses)
  // An empty list would pass every(), so the length is asked for first.
  const onlyAmountsAreMissing = solverCodes.length > 0 && solverCodes.every((code) => code === 'pricing-incomplete')
  return failed.every((outcome) => {
    const codes = projectionFailureReasonCodes(outcome.projection)
    // Inside its own angles a clause may also lack its gameplay, whatever the solver left open.
    // This answer is final: other codes are not given a second chance below.
    if (hasClosedAngleGroupIsolation(sourceText, outcome.sourceRange)) {
      return codes.every((code) => code === 'pricing-incomplete' || code === 'gameplay-unresolved')
    }
    if (!onlyAmountsAreMissing || codes.some((code) => code !== 'pricing-incomplete')) return false

    const standsAlone = !outcomesOfMessage(outcomes, outcome).some(({ projection }) => projection.ok)
    return standsAlone || hasStrongClauseIsolation(sourceText, outcome.sourceRange)
  })
}

/** A strong mark, a line feed or an end of the text on either side. */
export function hasStrongClauseIsolation(sourceText: string, { start, end }: PastedRange): boolean {
  const isBoundary = (place: number): boolean => STRONG_BOUNDARIES.has(sourceText.charAt(place))
  // charAt gives an empty string beyond either end, which is no boundary, so both ends of the text
  // are tested by position.
  const isOpenBefore = start > 0 && !isBoundary(start - 1)
  // The range may include its own mark, as in 05； before 02.
  const endsWithBoundary = end > start && isBoundary(end - 1)
  return !isOpenBefore && (end === sourceText.length || endsWithBoundary || isBoundary(end))
}

const STRONG_BOUNDARIES: ReadonlySet<string> = new Set('。;；!！\n')

/** <01.02>: the range lies in one pair, without another angle between. */
export function hasClosedAngleGroupIsolation(sourceText: string, { start, end }: PastedRange): boolean {
  return ANGLES.some(([left, right]) => {
    const opener = sourceText.lastIndexOf(left, start)
    const closer = sourceText.indexOf(right, end)
    // Without this, a text with no angles would pass, as -1 equals -1 in both comparisons below.
    if (opener < 0 || closer < 0) return false
    return sourceText.indexOf(right, opener) === closer && sourceText.lastIndexOf(left, closer) === opener
  })
}

const ANGLES = [
  ['<', '>'],
  ['＜', '＞'],
] as const

const solverProjectionReasonCodes = (analyses: readonly SemanticMessageAnalysis[]): readonly string[] => {
  const openSolutions = analyses.flatMap(({ constraintPlan }) => constraintPlan.solutions.filter(isOpen))
  return [...new Set(openSolutions.flatMap(({ projectionFailureReasonCode }) => projectionFailureReasonCode ?? []))]
}
