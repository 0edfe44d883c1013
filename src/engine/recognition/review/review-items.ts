// Not built yet.
import type { SemanticGateCategory } from '../../readings/audit/gate-audit'
import type { SemanticMessageUnderstanding } from '../../readings/message-understanding'
import type {
  CompletedPrimaryRecognition,
  SemanticClauseOutcome,
  SemanticNonBusinessEntry,
  UnknownSurfaceDiagnostic,
} from '../recognition-records'
import type { ClassifiedMessage, SemanticOrder } from '../session-records'
import type { LineResolver } from '../source-positions'

/** Questions as the items that the user works through. */

/** What review items are made from: a whole recognition, or what was kept of one message of it. */
export interface SemanticPendingDiagnosticContext {
  readonly pipeline: {
    readonly clauses: readonly SemanticClauseOutcome[]
    readonly gateAudit: {
      readonly counts: Readonly<
        Record<Extract<SemanticGateCategory, 'layer-contract-conflict' | 'false-secondary-gate'>, number>
      >
    }
    readonly nonBusiness: {
      readonly messages: readonly Pick<SemanticNonBusinessEntry, 'sourceMessageId' | 'reasonCode'>[]
    }
    readonly scope: { readonly unknownSurfaceDiagnostics: readonly UnknownSurfaceDiagnostic[] }
    readonly understanding: {
      readonly messages: readonly (Pick<SemanticMessageUnderstanding, 'sourceMessageId' | 'roleFrame'> & {
        readonly candidateIR: {
          readonly tokens: readonly { readonly evidenceTokenId: string; readonly raw: string }[]
        }
      })[]
    }
  }
}

export function pendingClassified(
  result: SemanticPendingDiagnosticContext,
  sourceText: string,
  orders: readonly SemanticOrder[],
  lineNumber: LineResolver,
): readonly ClassifiedMessage[] {
  return []
}

/** One item where several clauses ask the same. */
export function normalizePendingClassified(
  result: SemanticPendingDiagnosticContext,
  pendingReviews: readonly ClassifiedMessage[],
  sourceText: string,
  lineNumber: LineResolver,
): readonly ClassifiedMessage[] {
  return pendingReviews
}

/** By message id, for the messages with failed clauses. */
export function createSemanticPendingDiagnosticContextIndex(
  result: CompletedPrimaryRecognition,
): ReadonlyMap<string, SemanticPendingDiagnosticContext> {
  return new Map()
}

/** The items of one message again, once its clauses were looked at more closely. */
export function renderSemanticPendingDiagnosticMessage(
  context: SemanticPendingDiagnosticContext,
  clauses: readonly SemanticClauseOutcome[],
  sourceText: string,
  orders: readonly SemanticOrder[],
  lineNumber?: LineResolver,
): readonly ClassifiedMessage[] {
  return []
}
