import type { IncrementalRecognitionSession } from '../../engine/orders/wire-records'
import type { DraftContext } from '../records/order-records'
import type { RecognitionView } from '../records/workspace-records'
import type { PresentationCache } from './presentation-patterns'

/** What an intake session lends to the operations for one call. Without a session all of it is absent. */
interface IntakeScope {
  /** The last recognition, from which the same text may be answered. */
  readonly activeRecognitionReuse?: ReusableRecognition | undefined
  /** Set when the draft may be laid over the workspace as it is. */
  readonly activeRecognitionReadonly?: boolean | undefined
  readonly activeSemanticCache?: SemanticReadRecord | undefined
  readonly activeSemanticSession?: IncrementalRecognitionSession | undefined
  readonly activeIntakeTiming?: IntakeTiming | undefined
  readonly activeRecognitionPresentationCache?: PresentationCache | undefined
}

export interface ReusableRecognition {
  readonly view: RecognitionView
  readonly context: DraftContext | null
  readonly recognitionSignature: string
  readonly rulesVersion: string
}

/** The engine's last answer and what it was asked. */
export interface SemanticReadRecord {
  text?: string
  annual?: string | undefined
  senderSignature?: string
  raw?: string
  totalMessages?: number
}

/** Where the time of one call went, in the order in which it is reported. */
export interface IntakeTiming {
  dependencyMs: number
  semanticMs: number
  formalAuditMs: number
  /** The whole call, the three above included. */
  domainMs: number
  formalAuditCalls: number
  formalAuditCacheHits: number
  semanticCalls: number
  semanticCacheHits: number
  changedMessages: number
  reusedMessages: number
  totalMessages: number
  fullRecognitionFallbacks: number
}

let lent: IntakeScope = {}

/** What is lent to the running call. */
export const intakeScope = (): IntakeScope => lent

/** Lends more for as long as `run` takes, which must not wait for anything, and takes it back whatever happens. */
export function withIntakeScope<Result>(patch: IntakeScope, run: () => Result): Result {
  const before = lent
  lent = { ...before, ...patch }
  try {
    return run()
  } finally {
    lent = before
  }
}
