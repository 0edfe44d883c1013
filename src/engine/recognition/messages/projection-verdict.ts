import type { PastedRange } from '../../language/source-text'
import { coalesceNumberAmountPairStructures } from '../../readings/projection/selection-semantics'
import {
  outcomesOfMessage,
  type SemanticClauseOutcome,
  type SemanticMessageAnalysis,
  type SemanticNonBusinessEntry,
  type SemanticProjectionVerdict,
} from '../recognition-records'
import { isOpen, projectionFailureReasonCodes } from './message-analyses'

/** Whether everything closed, or all that did not stands well apart from the rest. */
export function projectionVerdict(
  sourceText: string,
  analyses: readonly SemanticMessageAnalysis[],
  outcomes: readonly SemanticClauseOutcome[],
  nonBusiness: readonly SemanticNonBusinessEntry[],
): SemanticProjectionVerdict {
  const projections = analyses.flatMap((analysis) => analysis.projections)
  const structures = coalesceNumberAmountPairStructures(
    projections.flatMap((projection) => (projection.ok ? [projection.structure] : [])),
  )
  const failureCount = projections.filter(({ ok }) => !ok).length

  const succeeded =
    failureCount === 0
      ? structures.length > 0 || nonBusiness.length > 0
      : structures.length > 0 && areFailuresIsolated(sourceText, analyses, outcomes, failureCount)
  return succeeded ? { succeeded, structures } : { succeeded, reasonCodes: projectionReasonCodes(analyses) }
}

// Failures that leave the orders around them alone

function areFailuresIsolated(
  sourceText: string,
  analyses: readonly SemanticMessageAnalysis[],
  outcomes: readonly SemanticClauseOutcome[],
  failureCount: number,
): boolean {
  const failed = outcomes.filter(({ projection }) => !projection.ok)
  if (failed.length !== failureCount) return false

  const solverCodes = solverProjectionReasonCodes(analyses)
  const onlyAmountsAreMissing = solverCodes.length > 0 && solverCodes.every((code) => code === 'pricing-incomplete')
  return failed.every((outcome) => {
    const codes = projectionFailureReasonCodes(outcome.projection)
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
  const isOpenBefore = start > 0 && !isBoundary(start - 1)
  const endsWithBoundary = end > start && isBoundary(end - 1)
  return !isOpenBefore && (end === sourceText.length || endsWithBoundary || isBoundary(end))
}

const STRONG_BOUNDARIES: ReadonlySet<string> = new Set('。;；!！\n')

/** <01.02>: the range lies in one pair, without another angle between. */
export function hasClosedAngleGroupIsolation(sourceText: string, { start, end }: PastedRange): boolean {
  return ANGLES.some(([left, right]) => {
    const opener = sourceText.lastIndexOf(left, start)
    const closer = sourceText.indexOf(right, end)
    if (opener < 0 || closer < 0) return false
    return sourceText.indexOf(right, opener) === closer && sourceText.lastIndexOf(left, closer) === opener
  })
}

const ANGLES = [
  ['<', '>'],
  ['＜', '＞'],
] as const

// Why something stays open

function projectionReasonCodes(analyses: readonly SemanticMessageAnalysis[]): readonly string[] {
  const solverCodes = solverProjectionReasonCodes(analyses)
  if (solverCodes.includes(UNKNOWN_SURFACE)) return [UNKNOWN_SURFACE]

  const hasNoClause = analyses.length > 0 && analyses.every(({ scoped }) => scoped.scopedBundles.length === 0)
  const projections = analyses.flatMap((analysis) => analysis.projections)
  return [
    ...new Set([
      ...(hasNoClause ? ['semantic-clause-missing'] : []),
      ...projections.flatMap(projectionFailureReasonCodes),
      ...solverCodes,
    ]),
  ]
}

const UNKNOWN_SURFACE = 'unknown-business-surface'

const solverProjectionReasonCodes = (analyses: readonly SemanticMessageAnalysis[]): readonly string[] => {
  const openSolutions = analyses.flatMap(({ constraintPlan }) => constraintPlan.solutions.filter(isOpen))
  return [...new Set(openSolutions.flatMap(({ projectionFailureReasonCode }) => projectionFailureReasonCode ?? []))]
}
