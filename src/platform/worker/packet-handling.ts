import type { Recognition } from '../../ledger/drafts/fresh-recognition'
import { intakeClock } from '../../ledger/records/clock-and-ids'
import type { DraftContinuation } from '../../ledger/records/continuation-records'
import { frozen, frozenWorkspace } from '../../ledger/records/frozen-records'
import type { WorkspaceState } from '../../ledger/records/workspace-records'
import { createIntakeSession, type IntakeSession } from '../../ledger/session/intake-session'
import type {
  OrderMutationOptions,
  PreparedTransaction,
  RiskRoundingOptions,
} from '../../ledger/session/prepared-transactions'
import type { SubmissionOptions } from '../../ledger/submission/submission-facts'
import { type WorkspaceViewSelectors, workspaceViewProjection } from '../../ledger/views/workspace-view'
import {
  annualContexts,
  type ContextStamp,
  ENGINE_BUILD,
  type IntakeRequestPacket,
  type IntakeWorkerReply,
  isSameContext,
  WORKER_TIMINGS,
  type WorkerTimings,
} from './intake-protocol'
import { changed, changeSince } from './workspace-change'

/** What a reply says besides its number and its times. */
type Answer = Omit<IntakeWorkerReply, 'id' | 'timings' | 'computeMs'>

/** A packet in, a reply out; between them the session keeps what it has read. */
export function startAnswering(): (packet: IntakeRequestPacket) => IntakeWorkerReply {
  let timings = noTimings()
  const session = createIntakeSession({
    isolatedTransport: true,
    onTiming(timing) {
      timings = { ...timings, ...timing }
    },
  })
  const findWorkspace = workspaceFinder()

  return (packet) => {
    const receivedAt = intakeClock()
    const passedMs = (): number => intakeClock() - receivedAt
    let contextMs: number | undefined
    timings = noTimings()

    const answer = answerOrError(() => {
      if (packet.resetRecognition) session.clear()
      const state = findWorkspace(packet)
      contextMs = passedMs()
      if (!state) return { contextMissing: true }
      return { ...(packet.context && { contextAck: packet.context }), ...runTask(session, packet, state) }
    })
    const computeMs = passedMs()
    return { id: packet.id, ...answer, timings: { ...timings, contextMs: contextMs ?? computeMs }, computeMs }
  }
}

const noTimings = (): WorkerTimings =>
  Object.fromEntries(WORKER_TIMINGS.map((name) => [name, 0])) as Record<(typeof WORKER_TIMINGS)[number], number>

function answerOrError(answer: () => Answer): Answer {
  try {
    return answer()
  } catch (error) {
    return { error: error instanceof Error ? error.message : String(error) }
  }
}

/** The last workspace that came whole, and what is left over of the message in the editor. */
interface HeldWorkspace {
  readonly context: ContextStamp
  readonly state: WorkspaceState
  readonly continuation: DraftContinuation | null
}

/** Finds the workspace that a packet means; nothing when it brings only a draft and the rest is not held. */
function workspaceFinder(): (packet: IntakeRequestPacket) => WorkspaceState | undefined {
  let held: HeldWorkspace | undefined

  return (packet) => {
    const { context } = packet
    if (!context) {
      held = undefined
      return 'state' in packet ? packet.state : undefined
    }
    expectOwnProtocol(context)
    if ('state' in packet) {
      held = heldWorkspace(context, packet.state)
      return held.state
    }
    const isHeld = held && isSameContext(held.context, 'since' in packet ? packet.since : context)
    if (!held || !isHeld) return undefined
    if ('change' in packet) {
      held = heldWorkspace(context, changed(held.state, packet.change))
      return held.state
    }

    const draft = frozen(packet.draft)
    const { draftContinuation = null } = draft
    // The session knows by identity what has not changed.
    const isUnchanged = JSON.stringify(draftContinuation) === JSON.stringify(held.continuation)
    if (!isUnchanged) held = { ...held, continuation: draftContinuation }
    return { ...held.state, ...draft, draftContinuation: held.continuation }
  }
}

function expectOwnProtocol({ protocol, engine, version, annual }: ContextStamp): void {
  const isOwn = protocol === 'intake-context.v1' && engine === ENGINE_BUILD
  if (!isOwn || !Number.isSafeInteger(version) || !Array.isArray(annual)) {
    throw new Error('Recognition protocol mismatch')
  }
}

function heldWorkspace(context: ContextStamp, state: WorkspaceState): HeldWorkspace {
  if (!isSameContext(context, { ...context, annual: annualContexts(state) })) {
    throw new Error('Recognition annual context mismatch')
  }
  return { context, state: frozenWorkspace(state), continuation: state.draftContinuation ?? null }
}

/** The page is of the same build, so its options are those of the task. */
function runTask(session: IntakeSession, { task, text, options }: IntakeRequestPacket, state: WorkspaceState): Answer {
  switch (task) {
    case 'workspace-view': {
      const projection = workspaceViewProjection(state, options as WorkspaceViewSelectors)
      return { viewVersion: 'workspace-view.v1', projection }
    }
    case 'submit':
      return preparedAnswer(state, session.prepare(state, text, options as SubmissionOptions))
    case 'order-mutation':
      return preparedAnswer(state, session.prepareOrderMutation(state, text, options as OrderMutationOptions))
    case 'risk-rounding':
      return preparedAnswer(state, session.prepareRiskRounding(state, options as RiskRoundingOptions))
    default:
      return recognitionAnswer(session.recognize(state, text))
  }
}

/** The page holds the same workspace, so what was booked before need not travel back. */
const preparedAnswer = (state: WorkspaceState, { next, result }: PreparedTransaction): Answer => ({
  ...(next && { preparedVersion: 'intake-transaction.v1', next: changeSince(state, next) }),
  result,
})

/** A recognition changes only the draft, so the ledger need not travel back. */
function recognitionAnswer(recognition: Recognition): Answer {
  const { state, ...result } = recognition
  if (!result.ok) return { result }
  const { draft, draftContext, pending, draftContinuation = null } = state
  return {
    stateKind: 'draft-patch.v1',
    result: { ...result, state: { draft, draftContext, pending, draftContinuation } },
  }
}
