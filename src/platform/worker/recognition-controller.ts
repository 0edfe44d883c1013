// Not built yet.
import type { Recognition } from '../../ledger/drafts/fresh-recognition'
import type { WorkspaceState } from '../../ledger/records/workspace-records'
import type {
  OrderMutationOptions,
  PreparedResult,
  RiskRoundingOptions,
} from '../../ledger/session/prepared-transactions'
import type { SubmissionOptions } from '../../ledger/submission/submission-facts'
import type { WorkspaceView, WorkspaceViewSelectors } from '../../ledger/views/workspace-view'
import { consumePrepared, type PreparedTicket } from '../store/prepared-tickets'
import { createContext, type IntakeCapture } from './intake-context'
import type { IntakeTask, IntakeWorker, WorkerTimings } from './intake-protocol'

export interface IntakeInput {
  readonly state: WorkspaceState
  readonly context: IntakeCapture
  readonly text: string
  readonly revision: number
  /** When the user touched the text. */
  readonly startedAt?: number
}

/** The controller's record of a request; it comes back with the answer. */
export interface IntakeRequest {
  readonly generation: number
  readonly queuedAt: number
  readonly inputStartedAt?: number
  readonly state: WorkspaceState
  readonly text: string
  readonly revision: number
  readonly context?: IntakeCapture
  readonly task?: IntakeTask
  readonly timings?: Partial<WorkerTimings & Record<'queueWaitMs' | 'roundTripMs' | 'transportAndWaitMs', number>>
}

export type RecognitionErrorMode = 'worker' | 'worker-timeout' | 'worker-unavailable' | 'result-render'

/** One for every request posted, and one for every answer. */
export interface RequestMetric {
  readonly link: 'recognition' | IntakeTask
  readonly stage: 'request' | 'compute'
  readonly milliseconds: number
  readonly orders: number
  readonly characters: number
  readonly queue: number
  readonly timings: NonNullable<IntakeRequest['timings']>
}

export interface ControllerOptions {
  createWorker?(): IntakeWorker
  onResult?(answer: { request: IntakeRequest; result: Recognition; mode: 'worker' }): void
  onError?(answer: { request: IntakeRequest; error: Error; mode: RecognitionErrorMode }): void
  onBusyChange?(busy: boolean): void
  onWorkerUnavailable?(error: unknown): void
  onMetric?(metric: RequestMetric): void
}

export type RequestAnswer = { readonly mode: 'worker' | 'error'; readonly generation: number }

/** What the worker answered to a command; with a ticket when there is something to save. */
export type PreparedAnswer = PreparedResult & { readonly prepared?: PreparedTicket }

/** One worker, one recognition waiting, one command waiting. */
export interface RecognitionController {
  request(input: IntakeInput): RequestAnswer
  /** On success `state` is the workspace that will be saved. */
  submit(input: IntakeInput, options: SubmissionOptions): Promise<PreparedAnswer & { readonly state?: WorkspaceState }>
  prepareOrderMutation(input: IntakeInput, options: OrderMutationOptions): Promise<PreparedAnswer>
  prepareRiskRounding(input: Omit<IntakeInput, 'text'>, options: RiskRoundingOptions): Promise<PreparedAnswer>
  projectWorkspaceView(
    input: Pick<IntakeInput, 'state' | 'context'>,
    selectors: WorkspaceViewSelectors,
  ): Promise<WorkspaceView>
  flush(): { readonly mode: 'destroyed' | 'worker' | 'idle' | 'error'; readonly generation?: number }
  invalidate(): void
  destroy(): void
  hasWorker(): boolean
  isBusy(): boolean
}

export const AndroidIntakeRecognitionController = Object.freeze({ createContext, create, consumePrepared })

function create(options: ControllerOptions): RecognitionController {
  const unavailable = async (): Promise<never> => {
    throw new Error('Recognition worker unavailable')
  }
  return {
    request: () => ({ mode: 'error', generation: 0 }),
    submit: unavailable,
    prepareOrderMutation: unavailable,
    prepareRiskRounding: unavailable,
    projectWorkspaceView: unavailable,
    flush: () => ({ mode: 'idle' }),
    invalidate: () => {},
    destroy: () => {},
    hasWorker: () => false,
    isBusy: () => false,
  }
}
