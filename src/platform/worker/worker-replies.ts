import type { Recognition } from '../../ledger/drafts/fresh-recognition'
import type { WorkspaceState } from '../../ledger/records/workspace-records'
import type { PreparedResult } from '../../ledger/session/prepared-transactions'
import type { WorkspaceView } from '../../ledger/views/workspace-view'
import { issueTicket, type PreparedTicket } from '../store/prepared-tickets'
import {
  type ContextStamp,
  type IntakeWorkerReply,
  isSameContext,
  WORKER_TIMINGS,
  type WorkerTimings,
} from './intake-protocol'
import { changed } from './workspace-change'

/** What was asked, as far as a reply has to fit it. */
interface Question {
  readonly state: WorkspaceState
  /** Absent when the workspace went without one. */
  readonly stamp?: ContextStamp
}

export interface CommandQuestion extends Question {
  /** Whether the page still wants to know. */
  isCurrent(): boolean
}

/** What the worker answered to a command; with a ticket when there is something to save. */
export type PreparedAnswer = PreparedResult & { readonly prepared?: PreparedTicket }

/** On success `state` is the workspace that will be saved. */
export type SubmissionAnswer = PreparedAnswer & { readonly state?: WorkspaceState }

/** Whether the worker spoke of the workspace that it was asked about. */
export const isConfirmed = ({ stamp }: Question, { contextAck }: IntakeWorkerReply): boolean =>
  !stamp || isSameContext(contextAck, stamp)

/** What a recognition found, in the workspace that it was asked for; the draft is all that the worker has changed. */
export function recognitionAnswer(question: Question, reply: IntakeWorkerReply): Recognition {
  expectAnswer(question, reply)
  const { state } = question
  const { result, stateKind } = reply
  if (stateKind !== 'draft-patch.v1') return { ...result, state } as Recognition
  if (!result?.state) throw new Error('Recognition result is missing draft state')

  const { draft = '', draftContext = null, pending = [], draftContinuation = null } = result.state
  return { ...result, state: { ...state, draft, draftContext, pending, draftContinuation } } as Recognition
}

/** Its write may be saved for as long as the store holds what it held; a new letter in the draft does not hinder it. */
export function submissionAnswer(question: CommandQuestion, reply: IntakeWorkerReply): SubmissionAnswer {
  expectAnswer(question, reply)
  const result = resultOf(reply)
  const state = preparedWorkspace(question, reply)
  if (!result.ok || !state) return result
  return { ...result, state, prepared: issueTicket({ expected: question.state, next: state }) }
}

/** Its write may be saved only while the page holds the very workspace that it was prepared for. */
export function orderMutationAnswer(question: CommandQuestion, reply: IntakeWorkerReply): PreparedAnswer {
  expectAnswer(question, reply)
  if (!question.isCurrent()) throw new Error('原单操作已失效，原文已保留')

  const result = resultOf(reply)
  if (!result.ok) return result
  const next = preparedWorkspace(question, reply)
  if (!next) throw new Error('原单事务准备失败，原文已保留')

  const { state: expected, isCurrent } = question
  return { ...result, prepared: issueTicket({ expected, next, isCurrent }) }
}

export function riskRoundingAnswer(question: CommandQuestion, reply: IntakeWorkerReply): PreparedAnswer {
  const answer = orderMutationAnswer(question, reply)
  if (answer.ok && answer.projection?.workspace?.ok !== true) throw new Error('风控投影准备失败，未修改数据')
  return answer
}

export function viewAnswer(question: CommandQuestion, reply: IntakeWorkerReply): WorkspaceView {
  expectAnswer(question, reply)
  if (!question.isCurrent()) throw new Error('显示上下文已失效，请重新核对')

  const { viewVersion, projection } = reply
  if (viewVersion !== 'workspace-view.v1' || !isView(projection)) throw new Error('工作区显示投影失败，请重新核对')
  return projection
}

function expectAnswer(question: Question, reply: IntakeWorkerReply): void {
  const { error, contextMissing } = reply
  if (error === undefined && !contextMissing && isConfirmed(question, reply)) return
  throw new Error(error || 'Recognition context unavailable')
}

function resultOf({ result }: IntakeWorkerReply): PreparedResult {
  const { state, ...answer } = result ?? { ok: false }
  return answer
}

const preparedWorkspace = (
  { state }: Question,
  { preparedVersion, next }: IntakeWorkerReply,
): WorkspaceState | undefined =>
  preparedVersion === 'intake-transaction.v1' && next ? changed(state, next) : undefined

const VIEW_FIELDS: ReadonlySet<string> = new Set<keyof WorkspaceView>([
  ...(['health', 'declarants', 'pricing', 'scope', 'gameplays', 'currentDraws'] as const),
  ...(['listScope', 'filteredDeclarants', 'detailScope', 'detail'] as const),
])

function isView(projection: WorkspaceView | undefined): projection is WorkspaceView {
  return (
    typeof projection?.health?.ok === 'boolean' &&
    Array.isArray(projection.declarants) &&
    Array.isArray(projection.gameplays) &&
    Boolean(projection.pricing && projection.scope) &&
    Object.keys(projection).every((field) => VIEW_FIELDS.has(field))
  )
}

/** How long a request took, and where. */
export type RequestTimings = Partial<
  WorkerTimings & Record<'workerMs' | 'queueWaitMs' | 'roundTripMs' | 'transportAndWaitMs', number>
>

/** The worker has another clock, so only what it measured itself is taken from it. */
export function replyTimings(
  { queuedAt, started }: { readonly queuedAt: number; readonly started: number },
  { timings, computeMs }: IntakeWorkerReply,
  nowMs: number,
): RequestTimings & { readonly workerMs: number } {
  const measured = WORKER_TIMINGS.map(
    (name) => [name, timings[name], name.endsWith('Ms') ? MOST_MS : MOST_COUNTED] as const,
  )
  const workerMs = isMeasure(computeMs) ? Math.min(computeMs, MOST_MS) : 0
  const roundTripMs = Math.max(0, nowMs - started)
  return {
    ...Object.fromEntries(
      measured.filter(([, value]) => isMeasure(value)).map(([name, value, most]) => [name, Math.min(value, most)]),
    ),
    workerMs,
    queueWaitMs: Math.max(0, started - queuedAt),
    roundTripMs,
    transportAndWaitMs: Math.max(0, roundTripMs - workerMs),
  }
}

const MOST_MS = 3_600_000
const MOST_COUNTED = 10_000_000

const isMeasure = (value: unknown): boolean => typeof value === 'number' && Number.isFinite(value) && value >= 0
