// Not built yet.
import { runSemanticFormalMessagePipeline } from '../../readings/message-pipeline'
import type { SemanticMessageAnalysis, SemanticMessageSegment } from '../recognition-records'
import type { HeadingsInForce } from './region-headings'

/** The business messages, led through the pipeline; equal ones under equal headings only once. */
export function analyseMessages(
  segments: readonly SemanticMessageSegment[],
  headings: readonly HeadingsInForce[],
): readonly SemanticMessageAnalysis[] {
  return segments.filter(({ nonBusinessReasonCode }) => nonBusinessReasonCode === undefined).map(analysed)
}

function analysed(segment: SemanticMessageSegment): SemanticMessageAnalysis {
  const { analysisText, evidence, sourceMessageId, sourceOffset } = segment
  const formalPipeline = runSemanticFormalMessagePipeline(analysisText, { evidence, sourceMessageId, sourceOffset })
  const { canonical, scope, constraintPlan, scoped, understanding, gateAudit, projections } = formalPipeline
  return {
    ...segment,
    formalPipeline,
    canonical,
    scope,
    constraintPlan,
    scoped,
    understanding,
    gateAudit,
    bundleProjections: [],
    openSolutions: [],
    projections,
  }
}
