// Not built yet.
import type {
  SemanticClauseOutcome,
  SemanticMessageAnalysis,
  SemanticNonBusinessEntry,
  SemanticProjectionVerdict,
} from '../recognition-records'

/** Whether everything closed, or all that did not stands well apart from the rest. */
export function projectionVerdict(
  sourceText: string,
  analyses: readonly SemanticMessageAnalysis[],
  outcomes: readonly SemanticClauseOutcome[],
  nonBusiness: readonly SemanticNonBusinessEntry[],
): SemanticProjectionVerdict {
  return { succeeded: false, reasonCodes: [] }
}
