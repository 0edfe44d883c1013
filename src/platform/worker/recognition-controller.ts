/*
 * Gives the page one object through which a worker reads texts and prepares commands. Its methods
 * work on one shared memory with a place for a waiting recognition and one for a waiting command;
 * they fill a place and let proceed send what can go. Results of texts come back through the
 * callbacks, those of commands through promises. Two counters decide what still counts: a newer
 * text or a write raises the generation, which makes a running recognition stale, and invalidate
 * raises the epoch, which makes commands stale.
 */
import { intakeClock } from '../../ledger/records/clock-and-ids'
import type { WorkspaceState } from '../../ledger/records/workspace-records'
import type { OrderMutationOptions, RiskRoundingOptions } from '../../ledger/session/prepared-transactions'
import type { SubmissionOptions } from '../../ledger/submission/submission-facts'
import type { WorkspaceView, WorkspaceViewSelectors } from '../../ledger/views/workspace-view'
import { consumePrepared } from '../store/prepared-tickets'
import { createContext, type IntakeCapture, isCaptureOf, isCurrentCapture } from './intake-context'
import type { IntakeTask, IntakeWorkerReply } from './intake-protocol'
import {
  type ControllerOptions,
  dispatch,
  dropWorker,
  type ExchangeMemory,
  isNewest,
  type Posted,
  proceed,
  setBusy,
  startWorker,
  UNAVAILABLE,
  type WorkerRequest,
} from './worker-exchange'
import {
  type CommandQuestion,
  orderMutationAnswer,
  type PreparedAnswer,
  riskRoundingAnswer,
  type SubmissionAnswer,
  submissionAnswer,
  viewAnswer,
} from './worker-replies'

export type { ControllerOptions, IntakeRequest, RecognitionErrorMode, RequestMetric } from './worker-exchange'
export type { PreparedAnswer } from './worker-replies'

/**
 * State and context belong together: the context counts only as the capture of this very state,
 * and otherwise the request travels without a stamp.
 */
interface IntakeInput {
  readonly state: WorkspaceState
  readonly context: IntakeCapture
  readonly text: string
  readonly revision: number
  /** When the user touched the text. */
  readonly startedAt?: number
}

/**
 * Says at once whether the text could be taken on; what was read from it follows through the
 * callbacks.
 */
export type RequestAnswer = { readonly mode: 'worker' | 'error'; readonly generation: number }

/** One worker, one recognition waiting, one command waiting. */
export interface RecognitionController {
  request(input: IntakeInput): RequestAnswer
  submit(input: IntakeInput, options: SubmissionOptions): Promise<SubmissionAnswer>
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

/**
 * Numbers the controllers of this module, so that each puts its own session name into its stamps,
 * such as intake-1 and intake-2.
 */
let sessions = 0

function create(on: ControllerOptions = {}): RecognitionController {
  sessions += 1
  const memory: ExchangeMemory = {
    session: `intake-${sessions}`,
    on,
    generation: 0,
    views: 0,
    epoch: 0,
    resetsRecognition: false,
    isBusy: false,
    isDestroyed: false,
  }
  // The worker is started before there is anything to do. A failure is not reported to the caller
  // here, since a command tries again and refuses if there is still none.
  startWorker(memory)
  return Object.freeze<RecognitionController>({
    request: (input) => requestRecognition(memory, input),
    submit: (input, options) => runCommand(memory, 'submit', input, options, submissionAnswer),
    // The members are picked by name, so anything else on the caller's object stays on the page.
    prepareOrderMutation(input, { mode, orderId, expectedSnapshot, position, batchId }) {
      const options = given({ mode, orderId, expectedSnapshot, position, batchId })
      return runCommand(memory, 'order-mutation', input, options, orderMutationAnswer)
    },
    prepareRiskRounding({ state, context }, { unit, region, page, scope, ratioPoints }) {
      const options = given({ unit, region, page, scope, ratioPoints })
      return runCommand(memory, 'risk-rounding', { state, context, text: '' }, options, riskRoundingAnswer)
    },
    projectWorkspaceView({ state, context }, { includeCurrentDraws, list, detail }) {
      const selectors = given({ includeCurrentDraws, list, detail })
      return runCommand(memory, 'workspace-view', { state, context, text: '' }, selectors, viewAnswer)
    },
    flush: () => flush(memory),
    invalidate: () => invalidate(memory),
    destroy: () => destroy(memory),
    hasWorker: () => memory.worker !== undefined,
    isBusy: () => memory.isBusy,
  })
}

/** A copy of the members that have a value: it may wait, and meanwhile the page goes on with its own. */
const given = (options: object): object =>
  structuredClone(Object.fromEntries(Object.entries(options).filter(([, value]) => value !== undefined)))

function requestRecognition(memory: ExchangeMemory, input: IntakeInput): RequestAnswer {
  const { state, text, startedAt } = input
  // NaN is unequal to itself, so without the fallback a repeated text with such a revision would
  // look new each time.
  const revision = input.revision || 0
  const { active } = memory
  // An equal text is skipped only while the running one is still the newest. After a submission or
  // an invalidate its answer goes to nobody, and the text has to be sent again.
  if (active && !active.task && isNewest(memory, active)) {
    const isSame = active.state === state && active.text === text && active.revision === revision
    if (isSame) return { mode: 'worker', generation: active.generation }
  }

  memory.generation += 1
  const { generation } = memory
  // There is one place, so a text that was still waiting is overwritten and never sent.
  memory.recognition = {
    generation,
    ...admitted(memory, input),
    revision,
    ...(startedAt !== undefined && Number.isFinite(startedAt) && { inputStartedAt: startedAt }),
  }
  // A running command is not cut short for a text. This comes before proceed, because it may drop
  // the worker and proceed then has to start the next one.
  if (active && !active.task) supersede(memory, active)
  return { mode: proceed(memory) ? 'worker' : 'error', generation }
}

/** Short bursts of letters stay with one worker, whose caches are warm; a long recognition is not waited for. */
function supersede(memory: ExchangeMemory, { started }: Posted): void {
  // Counted from the start of the running recognition, not from the last letter: started at 0 with
  // a new text at 100, 150 ms are left.
  const leftMs = started + SUPERSESSION_MS - intakeClock()
  if (leftMs <= 0) dropWorker(memory)
  else {
    // A timer that already runs is kept, so fast typing cannot push the limit further away. When
    // it fires, the text waiting at that moment is sent.
    memory.supersession ??= setTimeout(() => {
      dropWorker(memory)
      proceed(memory)
    }, leftMs)
  }
}

const SUPERSESSION_MS = 250

/** Why a command is refused before it gets a place. */
const REFUSALS: Record<IntakeTask, { readonly running: string; readonly context?: string }> = {
  submit: { running: 'Submission already running' },
  'order-mutation': { running: 'Formal transaction already running', context: '原单上下文无效，原文已保留' },
  'risk-rounding': { running: 'Formal transaction already running', context: '风控上下文无效，未修改数据' },
  'workspace-view': { running: 'Workspace command already running', context: '显示上下文已失效，请重新核对' },
}

async function runCommand<Answer>(
  memory: ExchangeMemory,
  task: IntakeTask,
  input: Pick<IntakeInput, 'state' | 'context' | 'text'>,
  options: unknown,
  read: (question: CommandQuestion, reply: IntakeWorkerReply) => Answer,
): Promise<Answer> {
  // Up to the place where the command is stored nothing is awaited, so two calls in a row see each
  // other. Being async, the function turns each refusal into a rejected promise.
  const request = admitted(memory, input)
  const isView = task === 'workspace-view'
  const refusal = REFUSALS[task]
  if (memory.isDestroyed) throw new Error(CLOSED)
  if (hinders(task, memory.command) || hinders(task, memory.active)) throw new Error(refusal.running)
  // A write needs a capture of its own state; a look also needs that capture to be current. A
  // submission has no context message in the table and passes without either.
  const isFitting = request.context && (!isView || isCurrentCapture(request.context))
  if (refusal.context && !isFitting) throw new Error(refusal.context)

  const hasWorker = startWorker(memory)
  // A look leaves the generation alone, so a running text is still answered. It is numbered
  // downwards from -1, which keeps it apart from texts and writes, whose numbers are positive.
  if (isView) memory.views += 1
  else dropRecognitions(memory)
  if (!hasWorker) throw new Error(UNAVAILABLE)

  // Remembered now and compared later: an invalidate in between raises the counter, and the answer
  // is then no longer current.
  const { epoch } = memory
  const isCurrent = (): boolean =>
    !memory.isDestroyed && memory.epoch === epoch && request.context !== undefined && isCurrentCapture(request.context)
  // Whatever still waits here must be a look, since a waiting write would have refused this
  // command above. That is why the message for looks fits.
  memory.command?.reject(new Error(REFUSALS['workspace-view'].context))
  return new Promise<Answer>((resolve, reject) => {
    memory.command = {
      generation: isView ? -memory.views : memory.generation,
      ...request,
      task,
      options,
      // The reader may throw on a reply it does not accept; caught here, that rejects the promise
      // of this command.
      answer(reply) {
        try {
          resolve(read({ ...request, isCurrent }, reply))
        } catch (error) {
          reject(error)
        }
      },
      reject,
    }
    proceed(memory)
  })
}

/** A look at the workspace keeps no write away: what runs is waited for, what waits gives up its place. */
const hinders = (task: IntakeTask, other?: WorkerRequest & { readonly task?: IntakeTask | undefined }): boolean =>
  other?.task !== undefined && (task === 'workspace-view' || other.task !== 'workspace-view')

const CLOSED = 'Recognition session closed'

function admitted(
  { session }: ExchangeMemory,
  { state, context, text }: Pick<IntakeInput, 'state' | 'context' | 'text'>,
): Omit<WorkerRequest, 'generation'> {
  const request = { queuedAt: intakeClock(), state, text }
  // Without a fitting capture the request has no stamp, and the worker, given no context, forgets
  // the workspace it held.
  if (!isCaptureOf(context, state)) return request

  const { version, engine, annual } = context
  return { ...request, context, stamp: { protocol: 'intake-context.v1', session, version, engine, annual } }
}

/** The recognition that waits is dropped, and the one that runs is answered to nobody. */
function dropRecognitions(memory: ExchangeMemory): void {
  // A timer left running would later drop the worker while it is busy with the command.
  clearTimeout(memory.supersession)
  memory.supersession = undefined
  memory.recognition = undefined
  memory.generation += 1
}

function flush(memory: ExchangeMemory): ReturnType<RecognitionController['flush']> {
  if (memory.isDestroyed) return { mode: 'destroyed' }
  // Kept before proceed is called, so its generation can still be named if no worker is to be had.
  const { recognition } = memory
  if (recognition && !proceed(memory)) return { mode: 'error', generation: recognition.generation }

  dispatch(memory)
  // What runs now may be a command instead of the text, so the number can be that of a look and
  // negative.
  return memory.active ? { mode: 'worker', generation: memory.active.generation } : { mode: 'idle' }
}

/** A submission goes on: it books what the user has already confirmed. */
function invalidate(memory: ExchangeMemory): void {
  dropRecognitions(memory)
  // A command already with the worker is not rejected here; its answer finds another epoch and is
  // refused then.
  memory.epoch += 1
  memory.resetsRecognition = true
  const { command } = memory
  if (command && command.task !== 'submit') {
    memory.command = undefined
    command.reject(new Error('原单操作已失效，原文已保留'))
  }
  setBusy(memory, false)
}

function destroy(memory: ExchangeMemory): void {
  // Both are taken out before the places are emptied, for their promises still have to be
  // rejected.
  const { active, command } = memory
  memory.isDestroyed = true
  memory.command = undefined
  memory.recognition = undefined
  dropWorker(memory)
  // A running text has no promise to reject; a running command has one, and a submission is no
  // exception here.
  if (active?.task) active.reject(new Error(CLOSED))
  command?.reject(new Error(CLOSED))
  setBusy(memory, false)
}
