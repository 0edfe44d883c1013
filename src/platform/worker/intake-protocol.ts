import type { DraftFields, WorkspaceState } from '../../ledger/records/workspace-records'
import type { PreparedResult } from '../../ledger/session/prepared-transactions'
import type { WorkspaceView } from '../../ledger/views/workspace-view'
import type { WorkspaceChange } from './workspace-change'

declare global {
  interface ImportMetaEnv {
    readonly ENGINE_BUILD?: string
  }
}

/** Page and worker work together only when they are of one build, for they compare records as texts. */
export const ENGINE_BUILD: string = import.meta.env.ENGINE_BUILD || '0'.repeat(64)

/** What the worker does besides recognising. */
export type IntakeTask = 'submit' | 'order-mutation' | 'risk-rounding' | 'workspace-view'

/** Tells which workspace a packet means. */
export interface ContextStamp {
  readonly protocol: 'intake-context.v1'
  readonly session: string
  readonly version: number
  readonly engine: string
  /** The zodiac tables of the ledger's orders. */
  readonly annual: readonly string[]
}

/** Whether two stamps mean the same workspace. */
export function isSameContext(one: ContextStamp | undefined, other: ContextStamp | undefined): boolean {
  return (
    one !== undefined &&
    other !== undefined &&
    one.session === other.session &&
    one.version === other.version &&
    one.engine === other.engine &&
    one.annual.length === other.annual.length &&
    one.annual.every((id, index) => id === other.annual[index])
  )
}

/** The zodiac tables by which a ledger's orders were read. A damaged ledger has those that can be found. */
export function annualContexts({ ledger }: WorkspaceState): readonly string[] {
  const orders = Array.isArray(ledger?.orders) ? ledger.orders : []
  const ids = orders.map((order) => order?.attributeContextId).filter((id) => typeof id === 'string' && id !== '')
  return [...new Set(ids)].sort()
}

/** The whole workspace travels once, then only what has changed of it; while its version stands, only the draft does. */
export type IntakeRequestPacket = {
  readonly id: number
  readonly text: string
  readonly resetRecognition?: true
  /** Absent for a recognition. */
  readonly task?: IntakeTask
  readonly options?: unknown
  readonly context?: ContextStamp
} & (
  | { readonly state: WorkspaceState }
  | { readonly draft: Partial<DraftFields> }
  /** `since` tells which workspace the worker holds. */
  | { readonly change: WorkspaceChange; readonly since: ContextStamp }
)

export const WORKER_TIMINGS = [
  ...(['contextMs', 'dependencyMs', 'semanticMs', 'formalAuditMs', 'domainMs'] as const),
  ...(['formalAuditCalls', 'formalAuditCacheHits', 'semanticCalls', 'semanticCacheHits'] as const),
  ...(['changedMessages', 'reusedMessages', 'totalMessages', 'fullRecognitionFallbacks'] as const),
] as const

export type WorkerTimings = Readonly<Record<(typeof WORKER_TIMINGS)[number], number>>

/** Which members there are depends on the task; `worker-replies` tells them apart. */
export interface IntakeWorkerReply {
  readonly id: number
  readonly timings: WorkerTimings
  readonly computeMs: number
  readonly contextAck?: ContextStamp
  /** The worker does not hold that workspace: send it whole. */
  readonly contextMissing?: true
  readonly error?: string
  readonly stateKind?: 'draft-patch.v1'
  readonly result?: PreparedResult & { readonly state?: Partial<DraftFields> }
  readonly preparedVersion?: 'intake-transaction.v1'
  /** What is to be saved, as a change of the workspace that the request was for. */
  readonly next?: WorkspaceChange
  readonly viewVersion?: 'workspace-view.v1'
  readonly projection?: WorkspaceView
}

/** As much of a worker as the controller uses. */
export type IntakeWorker = Pick<Worker, 'postMessage' | 'terminate' | 'addEventListener'>
