// Not built yet.
import type { DeclaredTotalDiagnostic, SemanticClauseOutcome, SemanticMessageAnalysis } from '../recognition-records'

/** 共计50 under orders of 40: reported, not corrected. */
export function auditDeclaredTotals(
  sourceText: string,
  analyses: readonly SemanticMessageAnalysis[],
  outcomes: readonly SemanticClauseOutcome[],
): readonly DeclaredTotalDiagnostic[] {
  return []
}
