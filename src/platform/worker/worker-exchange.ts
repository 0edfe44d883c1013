import type { Recognition } from '../../ledger/drafts/fresh-recognition'
import { intakeClock } from '../../ledger/records/clock-and-ids'
import type { DraftFields, WorkspaceState } from '../../ledger/records/workspace-records'
import type { IntakeCapture } from './intake-context'
import {
  type ContextStamp,
  type IntakeRequestPacket,
  type IntakeTask,
  type IntakeWorker,
  type IntakeWorkerReply,
  isSameContext,
} from './intake-protocol'
import { isConfirmed, type RequestTimings, recognitionAnswer, replyTimings } from './worker-replies'
import { changeSince } from './workspace-change'

/** What recognitions and commands have in common on their way to the worker. */
export interface WorkerRequest {
  readonly generation: number
  readonly queuedAt: number
  readonly state: WorkspaceState
  readonly text: string
  /** Absent when it was not taken of `state`; then the workspace always travels whole. */
  readonly context?: IntakeCapture
  readonly stamp?: ContextStamp
  /** Set on what is sent again after a crash. */
  readonly retryCount?: 1
  readonly forceFull?: true
  readonly resetRecognition?: true
}

/** The controller's record of a recognition; it comes back with the answer. */
export interface IntakeRequest extends WorkerRequest {
  readonly revision: number
  readonly inputStartedAt?: number
  readonly timings?: RequestTimings
  readonly task?: undefined
}

interface CommandRequest extends WorkerRequest {
  readonly task: IntakeTask
  readonly options: unknown
  answer(reply: IntakeWorkerReply): void
  reject(error: Error): void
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
  readonly timings: RequestTimings
}

export interface ControllerOptions {
  createWorker?(): IntakeWorker
  onResult?(answer: { request: IntakeRequest; result: Recognition; mode: 'worker' }): void
  onError?(answer: { request: IntakeRequest; error: Error; mode: RecognitionErrorMode }): void
  onBusyChange?(busy: boolean): void
  onWorkerUnavailable?(error: unknown): void
  onMetric?(metric: RequestMetric): void
}

/** What a controller knows from one call to the next: one worker, one request that it has, and two places to wait in. */
export interface ExchangeMemory {
  readonly session: string
  readonly on: ControllerOptions
  worker?: IntakeWorker | undefined
  /** What the worker holds. */
  acknowledged?: { readonly stamp: ContextStamp; readonly state: WorkspaceState } | undefined
  /** With the worker at this moment. */
  active?: Posted | undefined
  /** Only the newest recognition waits. */
  recognition?: IntakeRequest | undefined
  command?: CommandRequest | undefined
  /** Ends an active request that takes too long. */
  deadline?: Timer | undefined
  /** Ends an active recognition that a newer one waits for. */
  supersession?: Timer | undefined
  /** Counts recognitions and formal commands; only the latest recognition is answered. */
  generation: number
  views: number
  /** Counts invalidations. */
  epoch: number
  resetsRecognition: boolean
  isBusy: boolean
  isDestroyed: boolean
}

export type Posted = (IntakeRequest | CommandRequest) & { readonly started: number }
type Timer = ReturnType<typeof setTimeout>

/** Sends what waits. Where no worker can be had nothing is left waiting, or its sender would wait for ever. */
export function proceed(memory: ExchangeMemory): boolean {
  if (startWorker(memory)) {
    setBusy(memory, true)
    dispatch(memory)
    return true
  }
  const error = new Error(UNAVAILABLE)
  const { command } = memory
  memory.command = undefined
  setBusy(memory, false)
  command?.reject(error)
  giveUp(memory, error, 'worker-unavailable')
  return false
}

export const UNAVAILABLE = 'Recognition worker unavailable'

export const isNewest = (memory: ExchangeMemory, { generation }: WorkerRequest): boolean =>
  generation === memory.generation

export function startWorker(memory: ExchangeMemory): boolean {
  if (memory.worker || memory.isDestroyed) return memory.worker !== undefined
  try {
    const worker = memory.on.createWorker?.()
    if (worker) listen(memory, worker)
    memory.worker = worker
  } catch (error) {
    memory.on.onWorkerUnavailable?.(error)
  }
  return memory.worker !== undefined
}

/** A worker that has been replaced may still have something to say. */
function listen(memory: ExchangeMemory, worker: IntakeWorker): void {
  const isOurs = (): boolean => memory.worker === worker
  worker.addEventListener('message', ({ data }: MessageEvent<IntakeWorkerReply>) => {
    if (isOurs()) receive(memory, data)
  })
  worker.addEventListener('error', ({ error, message }) => {
    if (isOurs()) recover(memory, error ?? new Error(message || 'recognition worker failed'))
  })
  worker.addEventListener('messageerror', () => {
    if (isOurs()) recover(memory, new Error('Recognition result could not be read'))
  })
}

export function dropWorker(memory: ExchangeMemory): void {
  const { worker } = memory
  endTimers(memory)
  memory.worker = undefined
  memory.active = undefined
  memory.acknowledged = undefined
  quietly(() => worker?.terminate())
}

function endTimers(memory: ExchangeMemory): void {
  clearTimeout(memory.deadline)
  clearTimeout(memory.supersession)
  memory.supersession = undefined
}

const TIMEOUT_MS = 30_000

/** Gives an idle worker the next request; commands go first. */
export function dispatch(memory: ExchangeMemory): void {
  const { worker, command, recognition } = memory
  const next = command ?? recognition
  if (!worker || memory.active || !next) return
  if (command) memory.command = undefined
  else memory.recognition = undefined

  const started = intakeClock()
  const request: Posted = { ...next, started, ...(memory.resetsRecognition && { resetRecognition: true }) }
  memory.resetsRecognition = false
  memory.active = request
  memory.deadline = setTimeout(() => recover(memory, new Error('Recognition worker timeout'), true), TIMEOUT_MS)
  setBusy(memory, true)
  try {
    worker.postMessage(packetOf(memory, request))
  } catch (error) {
    recover(memory, asError(error))
    return
  }
  measure(memory, request, 'request', intakeClock() - started, { queueWaitMs: Math.max(0, started - next.queuedAt) })
}

function packetOf({ acknowledged }: ExchangeMemory, request: Posted): IntakeRequestPacket {
  const { generation: id, text, stamp, resetRecognition } = request
  return {
    id,
    text,
    ...(resetRecognition && { resetRecognition }),
    ...(request.task && { task: request.task, options: request.options }),
    ...(stamp && { context: stamp }),
    ...workspaceFor(acknowledged, request),
  }
}

/** As little of a workspace as the worker needs to know it. */
function workspaceFor(held: ExchangeMemory['acknowledged'], { state, stamp, forceFull }: WorkerRequest) {
  if (!held || !stamp || forceFull) return { state }
  if (isSameContext(held.stamp, stamp)) return { draft: draftOf(state) }
  return { change: changeSince(held.state, state), since: held.stamp }
}

/** All six fields, always: what is left out would stay as the worker has it. */
const draftOf = (state: WorkspaceState): DraftFields => ({
  draft: state.draft,
  draftContext: state.draftContext,
  pending: state.pending,
  draftContinuation: state.draftContinuation ?? null,
  draftShareHandoffId: state.draftShareHandoffId ?? null,
  draftCheckpointId: state.draftCheckpointId ?? null,
})

function receive(memory: ExchangeMemory, reply: IntakeWorkerReply): void {
  const request = memory.active
  if (request?.generation !== reply.id) return
  endTimers(memory)
  memory.active = undefined

  const timings = replyTimings(request, reply, intakeClock())
  measure(memory, request, 'compute', timings.workerMs, timings)
  const { stamp, state } = request
  if (stamp) memory.acknowledged = isConfirmed(request, reply) ? { stamp, state } : undefined

  // A look at the workspace is not sent again where a write waits behind it.
  const isAwaited = request.task ? !memory.command : isNewest(memory, request)
  if (reply.contextMissing && !request.forceFull && isAwaited) queue(memory, { ...request, forceFull: true })
  else if (request.task) request.answer(reply)
  else if (isAwaited) answerRecognition(memory, { ...request, timings }, reply)
  goOn(memory)
}

function queue(memory: ExchangeMemory, request: IntakeRequest | CommandRequest): void {
  if (request.task) memory.command = request
  else memory.recognition = request
}

/** The page may have asked for something new while it was told the answer. */
function goOn(memory: ExchangeMemory): void {
  dispatch(memory)
  if (!memory.active) setBusy(memory, false)
}

function answerRecognition({ on }: ExchangeMemory, request: IntakeRequest, reply: IntakeWorkerReply): void {
  let mode: RecognitionErrorMode = 'worker'
  try {
    const result = recognitionAnswer(request, reply)
    mode = 'result-render'
    on.onResult?.({ request, result, mode: 'worker' })
  } catch (error) {
    quietly(() => on.onError?.({ request, error: asError(error), mode }))
  }
}

/**
 * The worker has crashed, or has not answered in time. What a crash has cut short is sent once more, to a new worker and
 * with the whole workspace. What took too long would take too long again; only those that waited behind it go on.
 */
function recover(memory: ExchangeMemory, error: Error, hasTimedOut = false): void {
  const { active } = memory
  const command = memory.command ?? (active?.task ? active : undefined)
  const latest = memory.recognition ?? (active?.task ? undefined : active)
  dropWorker(memory)
  memory.command = undefined
  memory.recognition = latest && isNewest(memory, latest) ? latest : undefined
  setBusy(memory, false)
  memory.on.onWorkerUnavailable?.(error)

  if (active?.task && active !== command) active.reject(error)
  if (hasTimedOut && latest === active) giveUp(memory, error, 'worker-timeout')
  if (command) {
    const next = hasTimedOut ? command !== active && command : again(command)
    if (next && restart(memory, next)) return
    command.reject(error)
  }
  const { recognition } = memory
  if (recognition) {
    const next = hasTimedOut ? recognition : recognition.context && again(recognition)
    if (next && restart(memory, next)) return
    giveUp(memory, error, hasTimedOut && active?.task ? 'worker-timeout' : 'worker-unavailable')
  }
}

const again = <Request extends WorkerRequest>(request: Request): Request | undefined =>
  request.retryCount ? undefined : { ...request, retryCount: 1, forceFull: true }

function restart(memory: ExchangeMemory, request: IntakeRequest | CommandRequest): boolean {
  if (!startWorker(memory)) return false
  queue(memory, request)
  dispatch(memory)
  return true
}

/** Takes the waiting recognition out and tells the page. */
function giveUp(memory: ExchangeMemory, error: Error, mode: RecognitionErrorMode): void {
  const { on, recognition: request } = memory
  memory.recognition = undefined
  if (request) quietly(() => on.onError?.({ request, error, mode }))
}

export function setBusy(memory: ExchangeMemory, busy: boolean): void {
  if (memory.isBusy === busy) return
  memory.isBusy = busy
  quietly(() => memory.on.onBusyChange?.(busy))
}

function measure(
  { on, command, recognition }: ExchangeMemory,
  { task, state, text }: Posted,
  stage: RequestMetric['stage'],
  milliseconds: number,
  timings: RequestTimings,
): void {
  quietly(() =>
    on.onMetric?.({
      link: task ?? 'recognition',
      stage,
      milliseconds,
      orders: state.ledger?.orders?.length ?? 0,
      characters: text.length,
      queue: command || recognition ? 1 : 0,
      timings,
    }),
  )
}

/** Whatever the page makes of a message, requests go on. */
function quietly(tell: () => void): void {
  try {
    tell()
  } catch {
    // Nobody is left to hear of it.
  }
}

const asError = (error: unknown): Error => (error instanceof Error ? error : new Error(String(error)))
