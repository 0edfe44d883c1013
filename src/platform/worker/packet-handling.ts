// Not built yet.
import type { IntakeRequestPacket, IntakeWorkerReply, WorkerTimings } from './intake-protocol'
import { WORKER_TIMINGS } from './intake-protocol'

/** A packet in, a reply out; between them the session keeps what it has read. */
export function startAnswering(): (packet: IntakeRequestPacket) => IntakeWorkerReply {
  return ({ id }) => ({ id, error: 'Recognition worker unavailable', timings: noTimings(), computeMs: 0 })
}

const noTimings = (): WorkerTimings =>
  Object.fromEntries(WORKER_TIMINGS.map((name) => [name, 0])) as Record<(typeof WORKER_TIMINGS)[number], number>
